import { BISHOP, FLYING, HOUSE, ROOK } from './by-home.ts';
import {
  at,
  backdrop,
  bird,
  bloom,
  boardFloor,
  bunting,
  cloud,
  cottage,
  halo,
  land,
  leaves,
  mirrored,
  shaded,
  sky,
  tree,
} from './kit.ts';

const BLOSSOMS = tree('#ffc9da', '#e88fb0', '#fff');

const HILLS = `<path d="M0 486q220-84 460-30q280-66 560 0q300-64 580 6v160H0z" fill="#bfe6d2"/>
  <path d="M0 540q240-50 500-14q300-36 560 0q280-40 540 8v90H0z" fill="#9ddc9a"/>`;

/** A puff of dust, as from a beaten carpet. */
const DUST = `<g fill="#fff7e6"><circle r="34" opacity=".8"/><circle cx="-38" cy="12" r="22" opacity=".7"/><circle cx="36" cy="14" r="26" opacity=".7"/><circle cx="8" cy="-30" r="18" opacity=".6"/></g>`;

const CUSHION = (color: string, rim: string) =>
  `<path d="M-44-26q44 10 88 0q-10 26 0 52q-44-10-88 0q10-26 0-52z" fill="${color}" stroke="${rim}" stroke-width="6" stroke-linejoin="round"/><path d="M-26-12q26 6 52 0" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".6"/>`;

/** One half of the house, which has burst along a crack. */
const half = (side: 'left' | 'right') => {
  const edge = side === 'left' ? -300 : 300;
  return `<clipPath id="${side}"><path d="M${edge}-460H-6l26 70l-40 60l34 74l-30 66l34 60l-24 60V20H${edge}z"/></clipPath>
  <g clip-path="url(#${side})">${cottage(300, 150, HOUSE)}</g>`;
};

/** A carpet over a line, with its pattern. */
const CARPET = `<path d="M-96 0h192v190H-96z" fill="#e0526e"/><path d="M-78 18h156v150H-78z" fill="none" stroke="#ffd27a" stroke-width="8"/><path d="M0 42l44 50l-44 50l-44-50z" fill="#2dd4bf"/><path d="M0 66l22 26l-22 26l-22-26z" fill="#fff2c9"/>${shaded('M50 0h46v190H50z')}<path d="M-90 190v16M-60 190v16M-30 190v16M0 190v16M30 190v16M60 190v16M90 190v16" stroke="#fff2c9" stroke-width="6" stroke-linecap="round"/>`;

/** Somebody grey, who has taken his cushion and is on his way out. */
const LEAVING = `<path d="M-40 0q-10-44 30-48q42-2 46 48z" fill="#9aa0b4"/><path d="M-34-10q-30-6-30-44" fill="none" stroke="#9aa0b4" stroke-width="11" stroke-linecap="round"/>
  <path d="M12-40q-4-28 6-46l12 12h14l12-12q10 20 0 46q-22 14-44 0z" fill="#9aa0b4"/>${shaded('M8 0q20-20 12-46q18 12 16 46z')}<path d="M-26 0v10M-6 0v10M12 0v10M28 0v10" stroke="#7d8398" stroke-width="10" stroke-linecap="round"/>`;

/** Spring cleaning: a house that is shaken too well. */
export const R1_SHATTER = backdrop(
  sky([0, '#6fc9f2'], [0.5, '#c4ecf4'], [0.85, '#fff1c9']),
  halo(320, 190, 360, '#fffbe0'),
  '<circle cx="320" cy="190" r="56" fill="#fffdf0"/>',
  cloud(560, 110, 0.6),
  cloud(1330, 150, 0.9),
  HILLS,
  land('566q400-24 800-10t800 8', '#7fd491'),
  at(150, 600, 1, BLOSSOMS),
  at(1470, 596, 0.94, BLOSSOMS),
  boardFloor(590, ['#fff3dc', '#dc9468'], (row, column) =>
    [3, 8, 14, 19].includes((row * 5 + (column + 12) * 7) % 24) ? '#8a5a78' : undefined,
  ),
  // The washing line, with all that has been beaten.
  '<path d="M236 640V380h12v260zM500 640V380h12v260z" fill="#a8653f"/><path d="M242 392q132 26 264 0" fill="none" stroke="#5b4a6c" stroke-width="5"/>',
  at(340, 402, 0.82, CARPET),
  at(458, 430, 0.62, CUSHION('#fde047', '#d99a1e')),
  halo(800, 470, 330, '#fff6d8', 0.95),
  at(596, 566, 0.86, ROOK('#fff7e6', '#14b8a6', '#ffd84d'), -17),
  at(1050, 560, 0.88, BISHOP('#fff7e6', '#1fb8a8', '#ffd84d'), 16),
  at(768, 566, 1.14, half('left'), -9),
  at(838, 562, 1.14, half('right'), 10),
  at(800, 584, 1.5, DUST),
  at(660, 590, 1.1, DUST),
  at(948, 588, 1.2, DUST),
  at(810, 310, 0.8, DUST),
  FLYING(560, 300, 1, -24, '#f7e6d0', '#a88ac0'),
  FLYING(700, 220, 0.7, 30, '#dc9468', '#8a5a78'),
  FLYING(930, 230, 0.9, -18, '#f7e6d0', '#a88ac0'),
  FLYING(1110, 320, 1.2, 20, '#dc9468', '#8a5a78'),
  FLYING(1230, 210, 0.7, -34, '#f7e6d0', '#a88ac0'),
  FLYING(1260, 440, 1.5, 12, '#f7e6d0', '#a88ac0'),
  at(1040, 210, 0.7, CUSHION('#fb7185', '#be3a5c'), 24),
  at(600, 400, 0.6, CUSHION('#a78bfa', '#6d4fc4'), -20),
  at(1222, 650, 0.8, CUSHION('#b8bccb', '#868ba0')),
  at(1180, 676, 0.86, LEAVING),
  '<path d="M0 900V760q110-20 150 50t100 90zM1600 900V740q-130 10-160 80t-90 80z" fill="#2f9e5f"/>',
  at(90, 880, 1.8, bloom('#fb7185')),
  mirrored(1520, 890, 1.3, leaves('#46b06f', '#23784d')),
);

/** A plate on the table, for what the guests bring. */
const PLATE = (x: number, content = '') =>
  at(
    x,
    0,
    1,
    `<ellipse cy="3" rx="38" ry="9" fill="#6b2a7a" opacity=".2"/><ellipse rx="36" ry="9" fill="#fff"/><ellipse cy="-2" rx="26" ry="6" fill="#dff3f0"/>${content}`,
  );

const CANDLE =
  '<path d="M-9 0v-44h18V0z" fill="#fff7e6"/><path d="M2-44h7V0H2z" fill="#e3c3a8"/><path d="M0-46q-10-10 0-28q10 18 0 28z" fill="#fbbf24"/><circle cy="-58" r="22" fill="#ffe08a" opacity=".35"/>';
const BOWL =
  '<circle cy="-26" r="27" fill="#bfe9f6"/><path d="M-26-30q26 8 52 0q0 31-26 31t-26-31z" fill="#6cc8ea"/><path d="M-10-18q10-9 18 0q-8 9-18 0l-8-6v12z" fill="#fb923c"/><path d="M-16-44q4-6 10-7" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>';
const SAMOVAR =
  '<path d="M-26-10h52l8 12h-68z" fill="#b4791e"/><path d="M-30-66q-4 40 16 56h28q20-16 16-56z" fill="#f5c542"/><path d="M8-66h22q4 40-16 56H4q12-24 4-56z" fill="#c98a1e" opacity=".6"/><path d="M-34-74h68v10h-68zM-12-92h24v18h-24z" fill="#e0a92e"/><path d="M-10-92q0-20 20-20q14 2 12 20z" fill="#fff"/><path d="M30-42h16v8H30z" fill="#b4791e"/>';

/** The evening before New Year: the board is whole, and the table waits for its guests. */
export const R1_PEACEFUL = backdrop(
  sky([0, '#7f8fe0'], [0.45, '#f3b6c8'], [0.85, '#ffe9b8']),
  halo(1290, 260, 380, '#fff1c4'),
  '<circle cx="1290" cy="260" r="56" fill="#fffbe6"/>',
  cloud(420, 130, 0.8, '#fff0f2', '#e6a5c4'),
  cloud(1080, 110, 0.6, '#fff0f2', '#e6a5c4'),
  '<path d="M0 480q220-84 460-30q280-66 560 0q300-64 580 6v160H0z" fill="#d9a5c9"/><path d="M0 536q240-50 500-14q300-36 560 0q280-40 540 8v90H0z" fill="#a9c98a"/>',
  land('562q400-24 800-10t800 8', '#8ccf86'),
  at(210, 610, 1.06, BLOSSOMS),
  at(1400, 606, 1, BLOSSOMS),
  boardFloor(584, ['#fff3dc', '#5b5180']),
  '<path d="M430 600h740l70 24H370z" fill="#3a2a6c" opacity=".2"/>',
  at(560, 604, 0.94, ROOK('#fff7e6', '#14b8a6', '#ffd84d')),
  at(1040, 604, 0.98, BISHOP('#fff7e6', '#1fb8a8', '#ffd84d')),
  at(800, 606, 1.14, cottage(300, 150, HOUSE)),
  bunting(600, 300, 1000, 300, 46),
  // The table.
  '<ellipse cx="800" cy="716" rx="400" ry="20" fill="#3a2a6c" opacity=".22"/><path d="M470 640v74h16v-74zM1114 640v74h16v-74z" fill="#a8653f"/><path d="M430 626h740l16 20H414z" fill="#fff"/><path d="M414 646h772v26q-16 12-32 0q-16 12-32 0q-16 12-32 0q-17 12-33 0q-16 12-32 0q-16 12-32 0q-16 12-32 0q-17 12-33 0q-16 12-32 0q-16 12-32 0q-16 12-32 0q-17 12-33 0q-16 12-32 0q-16 12-32 0q-16 12-32 0q-17 12-33 0q-16 12-32 0q-16 12-32 0q-16 12-32 0q-17 12-33 0q-16 12-32 0q-16 12-32 0q-16 12-32 0q-17 12-33 0z" fill="#fb8fa5"/>',
  at(
    0,
    632,
    1,
    [
      PLATE(500),
      PLATE(596, CANDLE),
      PLATE(700),
      PLATE(960, BOWL),
      PLATE(1050, CANDLE),
      PLATE(1120),
    ].join(''),
  ),
  at(860, 632, 0.9, SAMOVAR),
  '<path d="M0 900V750q110-20 150 60t100 90zM1600 900V740q-130 10-160 80t-90 80z" fill="#3b7f5c"/>',
  at(90, 876, 1.8, bloom('#a78bfa', '#fde047', '#2c5a40')),
  mirrored(1520, 890, 1.3, leaves('#4f9a70', '#2c5a40')),
  at(1330, 850, 1, bird('#fde68a', '#e0a92e')),
);
