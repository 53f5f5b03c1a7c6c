import { useState } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import type { ToastKind } from '../../kit/Toast.tsx';
import { copyText } from './copy-text.ts';
import { EditorPanel } from './EditorPanel.tsx';
import type { MapFile } from './map-file.ts';
import { decodeMapCode, encodeMapCode } from './share-code.ts';

interface Props {
  className: string;
  /** The map on the drawing board, as it is now. */
  map: MapFile;
  onPlay: (friendsMap: MapFile) => void;
  onOpen: (friendsMap: MapFile) => void;
  onToast: (text: string, kind: ToastKind) => void;
}

/** Sends a map to a friend as a line of text, and takes theirs. */
export function ShareBox({ className, map, onPlay, onOpen, onToast }: Props) {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  const [code, setCode] = useState('');
  const isEmpty = code.trim() === '';

  const copy = async () => {
    if (await copyText(encodeMapCode(map.name, map.config))) {
      const sent = 'Map code copied — send it to a friend 📋';
      onToast(fa ? 'کدِ نقشه کپی شد — برای دوستت بفرست 📋' : sent, 'ok');
    } else {
      onToast(fa ? 'کپی نشد؛ مرورگر اجازه نداد.' : 'Copy was blocked by the browser.', 'error');
    }
  };
  const readInto = (take: (friendsMap: MapFile) => void) => () => {
    let friendsMap: MapFile;
    try {
      friendsMap = decodeMapCode(code);
    } catch {
      onToast(fa ? 'این کدِ نقشه درست نیست 🤔' : 'That map code is not valid 🤔', 'error');
      return;
    }
    take(friendsMap);
  };

  return (
    <EditorPanel className={className} title={`🔗 ${fa ? 'نقشه با دوستت' : 'Share with a friend'}`}>
      <div className="grid grid-cols-2 gap-2">
        <button type="button" onClick={copy} className="btn-quiet col-span-2">
          📋 {fa ? 'کپیِ کدِ نقشه' : 'Copy map code'}
        </button>
        <textarea
          dir="ltr"
          rows={2}
          value={code}
          onChange={(event) => setCode(event.target.value)}
          placeholder={
            fa ? 'کدِ نقشه‌ی دوستت را این‌جا بچسبان (BX1-…)' : "Paste a friend's map code (BX1-…)"
          }
          className="col-span-2 resize-none rounded-2xl border-2 border-ink/15 p-2 leading-6"
        />
        <button
          type="button"
          disabled={isEmpty}
          onClick={readInto(onPlay)}
          className="btn-quiet px-2"
        >
          ▶ {fa ? 'بازی کن' : 'Play it'}
        </button>
        <button
          type="button"
          disabled={isEmpty}
          onClick={readInto(onOpen)}
          className="btn-quiet px-2"
        >
          ✏️ {fa ? 'باز کن' : 'Open'}
        </button>
      </div>
    </EditorPanel>
  );
}
