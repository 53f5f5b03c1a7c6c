import { useState } from 'react';
import { copyText } from '../../kit/copy-text.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { ToastKind } from '../../kit/Toast.tsx';
import { EditorPanel } from './EditorPanel.tsx';
import type { MapFile } from './map-file.ts';
import { decodeMapCode, encodeMapCode } from './share-code.ts';

const TEXTS = {
  title: { fa: '🔗 نقشه با دوستت', en: '🔗 Share with a friend' },
  copy: { fa: 'کپیِ کدِ نقشه', en: 'Copy map code' },
  copied: {
    fa: 'کدِ نقشه کپی شد — برای دوستت بفرست 📋',
    en: 'Map code copied — send it to a friend 📋',
  },
  notCopied: { fa: 'کپی نشد؛ مرورگر اجازه نداد.', en: 'Copy was blocked by the browser.' },
  paste: {
    fa: 'کدِ نقشه‌ی دوستت را این‌جا بچسبان (BX1-…)',
    en: "Paste a friend's map code (BX1-…)",
  },
  notValid: { fa: 'این کدِ نقشه درست نیست 🤔', en: 'That map code is not valid 🤔' },
  play: { fa: 'بازی کن', en: 'Play it' },
  open: { fa: 'باز کن', en: 'Open' },
};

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
  const [code, setCode] = useState('');
  const isEmpty = code.trim() === '';

  const copy = async () => {
    const isCopied = await copyText(encodeMapCode(map.name, map.config));
    if (isCopied) onToast(TEXTS.copied[lang], 'ok');
    else onToast(TEXTS.notCopied[lang], 'error');
  };
  const readInto = (take: (friendsMap: MapFile) => void) => () => {
    let friendsMap: MapFile;
    try {
      friendsMap = decodeMapCode(code);
    } catch {
      onToast(TEXTS.notValid[lang], 'error');
      return;
    }
    take(friendsMap);
  };

  return (
    <EditorPanel className={className} title={TEXTS.title[lang]}>
      <div className="grid grid-cols-2 gap-2">
        <button type="button" onClick={copy} className="btn-quiet col-span-2">
          📋 {TEXTS.copy[lang]}
        </button>
        <textarea
          dir="ltr"
          rows={2}
          value={code}
          onChange={(event) => setCode(event.target.value)}
          placeholder={TEXTS.paste[lang]}
          className="col-span-2 resize-none rounded-2xl border-2 border-ink/15 p-2 leading-6"
        />
        <button
          type="button"
          disabled={isEmpty}
          onClick={readInto(onPlay)}
          className="btn-quiet px-2"
        >
          ▶ {TEXTS.play[lang]}
        </button>
        <button
          type="button"
          disabled={isEmpty}
          onClick={readInto(onOpen)}
          className="btn-quiet px-2"
        >
          ✏️ {TEXTS.open[lang]}
        </button>
      </div>
    </EditorPanel>
  );
}
