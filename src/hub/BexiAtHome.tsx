import { useEffect, useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { MASCOT_SPEECH } from './mascot.ts';

/** How long Bexi cheers after a tap. */
const CHEER_MS = 2400;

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
        className={`absolute start-0 bottom-[5.5%] w-[47%] rounded-card ${cheers ? 'hub-hop' : ''}`}
      >
        {cheers ? (
          <img src="sprites/bexi-cheering.svg" alt="" className="w-full" />
        ) : (
          <picture>
            <source media="(prefers-reduced-motion: reduce)" srcSet="sprites/bexi-still.svg" />
            <img src="sprites/bexi-greeting.svg" alt="" className="w-full" />
          </picture>
        )}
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
