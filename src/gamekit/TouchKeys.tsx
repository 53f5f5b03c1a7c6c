import './game.css';
import './panels.css';
import { useI18n } from '../kit/i18n.tsx';
import type { BilingualText } from '../kit/text.ts';
import { HoldButton } from './HoldButton.tsx';
import type { HeldFlags } from './held-flags.ts';

const SIDES = [
  { flag: 'left', sign: '◄', name: { fa: 'چپ', en: 'Left' } },
  { flag: 'right', sign: '►', name: { fa: 'راست', en: 'Right' } },
] as const;

/** The two arrows for games along a line. Left stays left in both languages. */
export function SideKeys({ flags }: { flags: HeldFlags<'left' | 'right'> }) {
  const { lang } = useI18n();
  return (
    <div className="game-hands way">
      {SIDES.map(({ flag, sign, name }) => (
        <HoldButton key={flag} flags={flags} flag={flag} label={name[lang]} slides>
          <span className="game-key">{sign}</span>
        </HoldButton>
      ))}
    </div>
  );
}

const ACTS = {
  jump: { fa: 'پرش', en: 'JUMP' },
  fire: { fa: 'شلیک', en: 'FIRE' },
} as const satisfies Record<string, BilingualText>;

interface ActKeyProps<Flag extends string> {
  flags: HeldFlags<Flag>;
  flag: Flag & keyof typeof ACTS;
  /** Sun yellow while it does something, grey while it would do nothing. */
  look?: 'ready' | 'idle';
}

/** What Bexi does; firing has the largest key. */
export function ActKey<Flag extends string>({ flags, flag, look }: ActKeyProps<Flag>) {
  const { lang } = useI18n();
  return (
    <HoldButton flags={flags} flag={flag} className={look}>
      <span className={`game-key ${flag === 'fire' ? 'large' : ''}`}>{ACTS[flag][lang]}</span>
    </HoldButton>
  );
}
