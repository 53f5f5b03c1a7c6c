/**
 * The places that lists of levels lead through: the border to the place above, and the scenery
 * beside the levels. All are paler than the cards in front of them.
 */
import { type PartName, part, scene } from './parts.ts';

/** Name, x, y, size and colour of a part. */
type Thing = readonly [name: PartName, x: number, y: number, size: number, color?: string];

const stand = (things: readonly Thing[]): string =>
  things.map(([name, x, y, size, color]) => part(name, x, y, { size, color })).join('');

/**
 * A strip of land across the window, as wide as most windows are. Its middle, from 330 to 870,
 * lies behind a sign or a heading. Things reach above 0; the ground of the place begins at 150.
 */
const BORDER = { left: 400, above: 60, width: 2000, height: 210 };

const border = (content: string): string =>
  scene(
    BORDER.width,
    BORDER.height,
    `<g transform="translate(${BORDER.left} ${BORDER.above})">${content}</g>`,
  );

/** Land from one end of a strip to the other, down to its lower edge. */
const land = (y: number, line: string, color: string): string =>
  `<path d="M-400 ${y}${line}V151H-400z" fill="${color}"/>`;

const waves = (y: number, color: string): string =>
  land(y, `q50-16 100 0${'t100 0'.repeat(19)}`, color);

const SUN = `<radialGradient id="sun"><stop stop-color="#fff4bf"/><stop offset=".3" stop-color="#fff4bf" stop-opacity=".62"/><stop offset=".6" stop-color="#fff4bf" stop-opacity=".25"/><stop offset="1" stop-color="#fff4bf" stop-opacity="0"/></radialGradient>
  <circle cx="250" cy="58" r="112" fill="url(#sun)"/><circle cx="250" cy="64" r="36" fill="#fffdf0"/>`;

const VILLAGE = border(`${SUN}
  ${land(84, 'q200-56 420-20t330 12q170-40 330 0q160 34 330-4q190-40 590 10', '#d3efdc')}
  ${land(114, 'q260-44 520-14q260 26 470-6q230-32 440 4q240 30 570-8', '#bfe8c4')}
  ${stand([
    ['tree', -330, 134, 0.8, '#a3dfab'],
    ['house', -250, 136, 0.66, '#8fb4f5'],
    ['pine', -176, 134, 0.76, '#86d0a3'],
    ['bush', -70, 136, 0.5, '#a3dfab'],
    ['pine', 58, 132, 0.7, '#86d0a3'],
    ['house', 132, 134, 0.72, '#f7988b'],
    ['tree', 202, 136, 0.86, '#8fd69b'],
    ['house', 282, 136, 0.6, '#f9b56b'],
    ['cat', 316, 138, 0.2, '#f0a05a'],
    ['tree', 862, 134, 0.7, '#a3dfab'],
    ['house', 934, 136, 0.82, '#8fb4f5'],
    ['pine', 1002, 136, 0.8, '#86d0a3'],
    ['pine', 1044, 138, 0.62, '#93d8ae'],
    ['house', 1120, 138, 0.64, '#f7988b'],
    ['tree', 1190, 140, 0.9, '#8fd69b'],
    ['bush', 1300, 138, 0.5, '#a3dfab'],
    ['house', 1392, 138, 0.62, '#f9b56b'],
    ['pine', 1462, 138, 0.78, '#86d0a3'],
    ['tree', 1540, 140, 0.82, '#8fd69b'],
  ])}
  ${land(132, 'q300-14 600-2t600-2q360-14 800 4', '#b2e3b4')}`);

const FARM = border(`
  ${land(92, 'q330-50 640-14q290 34 560-4q280-40 800 12', '#dbe79a')}
  ${stand([
    ['tree', -330, 112, 0.7, '#a6d37c'],
    ['hay', -240, 114, 0.8],
    ['fence', -150, 118, 0.8],
    ['fence', 20, 120, 0.8],
    ['windmill', 176, 118, 0.98, '#f7988b'],
    ['tree', 262, 116, 0.7, '#a6d37c'],
    ['fence', 294, 122, 0.8],
    ['fence', 790, 122, 0.8],
    ['hay', 968, 118, 0.7],
    ['hay', 1022, 120, 0.84],
    ['house', 1112, 120, 0.84, '#f08a7c'],
    ['tree', 1184, 120, 0.76, '#a6d37c'],
    ['fence', 1250, 120, 0.8],
    ['windmill', 1440, 118, 0.8, '#8fb4f5'],
    ['tree', 1530, 118, 0.7, '#a6d37c'],
  ])}
  ${land(112, 'q300 16 640 6t560 4q360-10 800-2', '#f4e3a1')}`);

const COAST = border(`
  ${land(76, 'q320-30 640-6t620-8q260-18 740 12', '#fdeec6')}
  ${stand([
    ['palm', -300, 104, 0.8, '#5fbf8a'],
    ['palm', -160, 108, 0.6, '#6cc996'],
    ['palm', 108, 104, 0.92, '#5fbf8a'],
    ['palm', 166, 106, 0.66, '#6cc996'],
    ['star', 236, 112, 0.2, '#fb8a5c'],
    ['lighthouse', 1078, 108, 0.84, '#f7806f'],
    ['palm', 1150, 110, 0.7, '#5fbf8a'],
    ['palm', 1420, 106, 0.86, '#6cc996'],
  ])}
  ${waves(110, '#fff')}${waves(120, '#a8e0f5')}`);

const SPACE = border(`
  ${land(70, 'q260-54 560-14q200 30 420-10q300-50 620 14q200 30 400 0', '#8f86dd')}
  ${land(104, 'q300-40 600-6q320 30 600-2q340-30 800 8', '#6a62c4')}
  ${stand([
    ['planet', -220, 74, 0.6, '#7dd3fc'],
    ['rocket', 150, 112, 0.84, '#fb7185'],
    ['planet', 1074, 60, 0.9, '#f9a8d4'],
    ['rocket', 1440, 112, 0.7, '#fbbf24'],
  ])}
  ${land(122, 'q300-14 600-2t600-2q360-14 800 4', '#4a45a3')}`);

const PEAKS =
  'q90-8 140-50q16-12 32 0q40 34 88 40q70-6 128-66q18-16 36 0q40 48 104 60q60-2 104-34q16-10 32 0q50 40 122 44q80-4 150-52q16-10 32 0q50 40 120 40q60-6 116-62q18-16 36 0q40 52 108 64q80-4 140-48q16-10 32 0q50 40 120 50q140 0 360-20';

const CASTLE = border(`
  ${land(96, PEAKS, '#a86fb0')}${land(112, 'q260-34 560-8t560-6t480 4t400 0', '#8a5299')}
  ${stand([
    ['castle', -200, 112, 0.6, '#a79bf5'],
    ['castle', 150, 114, 0.7, '#fbbf24'],
    ['castle', 1060, 112, 1.05, '#fb7185'],
    ['castle', 1430, 112, 0.74, '#a79bf5'],
  ])}
  ${land(122, 'q300-14 600-2t600-2q360-14 800 4', '#6b3f86')}`);

/** A strip down the page, which repeats itself. */
const beside = (content: string): string => scene(200, 620, content);

const ripples = (...points: readonly (readonly [x: number, y: number])[]): string =>
  `<path d="${points.map(([x, y]) => `M${x} ${y}q12-9 24 0t24 0`).join('')}" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8"/>`;

const BESIDE = {
  village: beside(
    stand([
      ['tree', 70, 120, 1, '#7fce8e'],
      ['flower', 150, 160, 0.5, '#fb9bb4'],
      ['flower', 176, 170, 0.38, '#fdba74'],
      ['bush', 60, 330, 0.8, '#86d194'],
      ['mushroom', 128, 340, 0.4, '#f98a8a'],
      ['pine', 152, 520, 0.9, '#74c48e'],
      ['pine', 104, 534, 0.66, '#86d0a3'],
      ['flower', 40, 560, 0.46, '#b9a2fb'],
    ]),
  ),
  farm: beside(
    stand([
      ...[90, 150].flatMap((y) => [36, 96, 156].map((x): Thing => ['wheat', x, y, 1])),
      ['hay', 90, 320, 1.1],
      ...[36, 96, 156].map((x): Thing => ['flower', x, 500, 0.9, '#fbbf24']),
    ]),
  ),
  coast: beside(
    `${ripples([30, 60], [120, 96], [60, 300], [130, 460], [20, 560])}
    ${stand([['boat', 92, 220, 1, '#fb7185']])}<ellipse cx="96" cy="420" rx="62" ry="17" fill="#fdeec6"/>
    ${stand([['palm', 90, 420, 0.9, '#5fbf8a']])}`,
  ),
  space: beside(
    `<g fill="#5b55b8"><ellipse cx="70" cy="330" rx="40" ry="14"/><ellipse cx="150" cy="386" rx="24" ry="9"/><ellipse cx="110" cy="560" rx="50" ry="16"/></g>
    ${stand([
      ['star', 60, 60, 0.26, '#fde68a'],
      ['star', 170, 210, 0.2, '#fde68a'],
      ['star', 34, 420, 0.2, '#fde68a'],
      ['planet', 104, 220, 1, '#7dd3fc'],
      ['rocket', 120, 520, 0.7, '#fbbf24'],
    ])}`,
  ),
  castle: beside(
    stand([
      ['star', 60, 80, 0.22, '#fde68a'],
      ['castle', 96, 280, 0.9, '#a79bf5'],
      ['star', 150, 360, 0.18, '#fde68a'],
      ['tree', 70, 520, 0.8, '#8a5fb0'],
      ['bush', 140, 530, 0.6, '#7a529f'],
    ]),
  ),
};

export const PLACE_PICTURES: Readonly<Record<string, string>> = {
  'illustrations/place-village.svg': VILLAGE,
  'illustrations/place-farm.svg': FARM,
  'illustrations/place-coast.svg': COAST,
  'illustrations/place-space.svg': SPACE,
  'illustrations/place-castle.svg': CASTLE,
  ...Object.fromEntries(
    Object.entries(BESIDE).map(([place, picture]) => [
      `illustrations/beside-${place}.svg`,
      picture,
    ]),
  ),
};
