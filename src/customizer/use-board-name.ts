import { useState } from 'react';
import { loadFlair, loadFrame, saveFlair, saveFrame } from '../account/board-name.ts';
import { type BilingualText, makeText } from '../kit/text.ts';

const FLAIR_SAVED = makeText('ذخیره شد ✓', 'Saved ✓');
const FRAME_SAVED = makeText('قاب ذخیره شد ✓', 'Frame saved ✓');
const NOT_SAVED = makeText('ذخیره نشد — اینترنت رو چک کن', 'Not saved');

/** How the child's name stands on the boards. A choice is kept and told to them at once. */
export interface BoardName {
  readonly flair: string;
  readonly frame: string;
  /** What became of the last choice. */
  readonly status?: BilingualText;
  readonly chooseFlair: (id: string) => void;
  readonly chooseFrame: (id: string) => void;
}

export function useBoardName(): BoardName {
  const [flair, setFlair] = useState(loadFlair);
  const [frame, setFrame] = useState(loadFrame);
  const [status, setStatus] = useState<BilingualText>();
  return {
    flair,
    frame,
    status,
    async chooseFlair(id) {
      setFlair(id);
      setStatus((await saveFlair(id)) ? FLAIR_SAVED : NOT_SAVED);
    },
    async chooseFrame(id) {
      setFrame(id);
      setStatus((await saveFrame(id)) ? FRAME_SAVED : NOT_SAVED);
    },
  };
}
