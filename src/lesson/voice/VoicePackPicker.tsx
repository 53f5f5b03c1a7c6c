import { useState } from 'react';
import { useChildState } from '../../account/use-child-state.ts';
import type { Lang } from '../../kit/text.ts';
import {
  loadSpeakPrint,
  loadVoicePack,
  saveSpeakPrint,
  saveVoicePack,
  speakPrinted,
  VOICE_PACKS,
  type VoicePack,
} from './voice-pack.ts';

const TEXTS = {
  title: { fa: '🗣️ صدای ربات برای «چاپ»', en: '🗣️ Robot voice for print' },
  readAloud: {
    fa: 'ربات هر چیزی را که چاپ می‌کند بلند بگوید',
    en: 'Robot reads aloud everything it prints',
  },
  hello: { fa: 'سلام! من بکسی هستم.', en: 'Hello! I am Bexi.' },
};

/** How the robot sounds when it reads aloud what a program prints. */
export function VoicePackPicker({ lang }: { lang: Lang }) {
  const [readsAloud, setReadsAloud] = useState(loadSpeakPrint);
  const [chosen, setChosen] = useChildState(() => loadVoicePack().id);

  function choose(pack: VoicePack) {
    saveVoicePack(pack.id);
    setChosen(pack.id);
    speakPrinted(TEXTS.hello[lang], lang, pack, true);
  }

  return (
    <section>
      <h3 className="font-extrabold">{TEXTS.title[lang]}</h3>
      <label className="flex min-h-12 items-center gap-3">
        <input
          type="checkbox"
          className="size-5"
          checked={readsAloud}
          onChange={(event) => {
            setReadsAloud(event.target.checked);
            saveSpeakPrint(event.target.checked);
          }}
        />
        {TEXTS.readAloud[lang]}
      </label>
      <div className="mt-2 grid grid-cols-3 gap-2">
        {VOICE_PACKS.map((pack) => (
          <button
            key={pack.id}
            type="button"
            aria-pressed={pack.id === chosen}
            onClick={() => choose(pack)}
            className={`min-h-20 rounded-2xl border-2 p-2 font-semibold ${pack.id === chosen ? 'border-amber-500 bg-amber-100' : 'border-ink/10 hover:border-amber-300'}`}
          >
            <span aria-hidden className="block text-2xl">
              {pack.emoji}
            </span>
            {pack[lang]}
          </button>
        ))}
      </div>
    </section>
  );
}
