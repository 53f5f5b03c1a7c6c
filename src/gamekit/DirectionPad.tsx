import './game.css';
import { useI18n } from '../kit/i18n.tsx';
import type { BilingualText } from '../kit/text.ts';
import { HoldButton } from './HoldButton.tsx';
import type { PressedFlags } from './held-flags.ts';

type Direction = 'up' | 'left' | 'down' | 'right';

interface Arrow {
  readonly flag: Direction;
  readonly sign: string;
  readonly place: string;
  readonly name: BilingualText;
}

const ARROWS: readonly Arrow[] = [
  { flag: 'up', sign: '▲', place: 'col-start-2', name: { fa: 'بالا', en: 'Up' } },
  { flag: 'left', sign: '◄', place: 'col-start-1', name: { fa: 'چپ', en: 'Left' } },
  { flag: 'down', sign: '▼', place: 'col-start-2', name: { fa: 'پایین', en: 'Down' } },
  { flag: 'right', sign: '►', place: 'col-start-3', name: { fa: 'راست', en: 'Right' } },
];

interface DirectionPadProps {
  flags: PressedFlags<Direction>;
  /** The signs and names of arrows that do something special in a game. */
  own?: Partial<Record<Direction, { readonly sign: string; readonly name: BilingualText }>>;
}

/** Four arrows under a thumb. Left stays left in both languages. */
export function DirectionPad({ flags, own = {} }: DirectionPadProps) {
  const { lang } = useI18n();
  return (
    <div dir="ltr" className="game-pad">
      {ARROWS.map(({ flag, place, ...arrow }) => {
        const { sign, name } = own[flag] ?? arrow;
        return (
          <HoldButton
            key={flag}
            flags={flags}
            flag={flag}
            label={name[lang]}
            slides
            className={place}
          >
            <span className="game-key">{sign}</span>
          </HoldButton>
        );
      })}
    </div>
  );
}
