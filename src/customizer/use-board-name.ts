import { useState } from 'react';
import { loadFlair, loadFrame, saveFlair, saveFrame } from '../account/name-look.ts';
import { sessionAuth } from '../account/session.ts';
import { type BilingualText, makeText } from '../kit/text.ts';

const FLAIR_SAVED = makeText('ذخیره شد ✓', 'Saved ✓');
const FRAME_SAVED = makeText('قاب ذخیره شد ✓', 'Frame saved ✓');
const NOT_SAVED = makeText('ذخیره نشد — اینترنت رو چک کن', 'Not saved');
const NOT_SIGNED_IN = makeText(
  'ذخیره نشد — وارد حسابت شو و دوباره انتخاب کن',
  'Not saved — sign in and choose it again',
);

/** What to tell the child about a choice, depending on whether the leaderboards took it. */
const statusOf = (isTaken: boolean, saved: BilingualText): BilingualText => {
  if (isTaken) return saved;
  return sessionAuth() ? NOT_SAVED : NOT_SIGNED_IN;
};

/** How the child's name looks on the leaderboards. A choice is saved and sent to them at once. */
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
      setStatus(statusOf(await saveFlair(id), FLAIR_SAVED));
    },
    async chooseFrame(id) {
      setFrame(id);
      setStatus(statusOf(await saveFrame(id), FRAME_SAVED));
    },
  };
}
