import { type Lang, makeText } from '../../kit/text.ts';
import type { PartyWay } from './state.ts';

const WAYS = [
  { way: 'up', name: makeText('بالا', 'Up'), arrow: 'M16 27V6M7 14l9-9 9 9' },
  { way: 'left', name: makeText('چپ', 'Left'), arrow: 'M27 16H6M14 7l-9 9 9 9' },
  { way: 'down', name: makeText('پایین', 'Down'), arrow: 'M16 5v21M7 18l9 9 9-9' },
  { way: 'right', name: makeText('راست', 'Right'), arrow: 'M5 16h21M18 7l9 9-9 9' },
] as const satisfies readonly { way: PartyWay; [field: string]: unknown }[];

export const WayArrow = ({ way }: { way: PartyWay }) => (
  <svg viewBox="0 0 32 32" aria-hidden="true" className="sign">
    <path d={WAYS.find((entry) => entry.way === way)?.arrow} />
  </svg>
);

interface Props {
  lang: Lang;
  onWay: (way: PartyWay) => void;
}

/** Left is left in every language. */
export const PartyDirectionPad = ({ lang, onWay }: Props) => (
  <div className="pad">
    {WAYS.map(({ way, name }) => (
      <button key={way} type="button" aria-label={name[lang]} onClick={() => onWay(way)}>
        <WayArrow way={way} />
      </button>
    ))}
  </div>
);
