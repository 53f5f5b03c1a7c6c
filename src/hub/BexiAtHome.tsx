import { useEffect, useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { MASCOT_SPEECH } from './mascot.ts';

/** How long Bexi cheers after a tap. */
const CHEER_MS = 2400;

/** Bexi greeting, in the pieces that move, and Bexi cheering, which takes their place. */
const PIECES = ['antenna', 'arm', 'body', 'blink', 'cheer'] as const;

/** Bexi in front of its house: it waves, and hops for joy when it is tapped. */
export function BexiAtHome() {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  const [cheers, setCheers] = useState(false);
  useEffect(() => {
    if (!cheers) return;
    const timer = setTimeout(() => setCheers(false), CHEER_MS);
    return () => clearTimeout(timer);
  }, [cheers]);

  return (
    <div className="relative mx-auto mb-2 w-full max-w-[600px]">
      {/* Two drawings: the light stays on the same side when the house changes places. */}
      <img
        src={`illustrations/treehouse-${fa ? 'left' : 'right'}.svg`}
        alt=""
        width={720}
        height={540}
        className="h-auto w-full"
      />
      <button
        type="button"
        aria-label={fa ? 'بکسی' : 'Bexi'}
        onClick={() => setCheers(true)}
        className={`absolute start-0 bottom-[5.5%] aspect-[136/110] w-[47%] rounded-card focus-visible:outline-ink ${cheers ? 'hub-hop' : ''}`}
      >
        {PIECES.map((piece) => (
          <img
            key={piece}
            src={`sprites/bexi-${piece}.svg`}
            alt=""
            className={`bexi-${piece} absolute inset-0 size-full ${cheers === (piece === 'cheer') ? '' : 'invisible'}`}
          />
        ))}
      </button>
      <p
        role="status"
        className="absolute start-4 top-[22%] rounded-2xl bg-white px-4 py-2 font-bold shadow-card empty:hidden"
      >
        {cheers && MASCOT_SPEECH.jump[lang]}
      </p>
    </div>
  );
}
