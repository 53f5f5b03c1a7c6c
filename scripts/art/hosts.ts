/** Bexi as a page's host: she shows the next level, opens the day's sheet, teaches, invents. */
import { type BexiPose, bexi } from './bexi.ts';
import { svg } from './icon.ts';
import { part, scene } from './parts.ts';

/** Looking and pointing at a card beside her. */
const towards = (side: 'left' | 'right'): BexiPose =>
  side === 'left'
    ? { arms: [64, 12], gaze: [-1, 0.2], antenna: -6 }
    : { arms: [12, 64], gaze: [1, 0.2], antenna: 6 };

/**
 * The box reaches 60 to each side, so one box fits both directions. Turning from left to right
 * swaps the arms and flips the signs of the sideways gaze and the antenna.
 */
const points = (side: 'left' | 'right') => svg('-60 -6 120 108', bexi(towards(side)));

/** The days of a month; the one in the middle is Bexi's door. */
const DAYS = [36, 56, 76]
  .flatMap((y) => [-38, -16, 6, 28].map((x) => [x, y] as const))
  .map(([x, y]) => `<rect x="${x}" y="${y}" width="14" height="12" rx="4"/>`)
  .join('');

/**
 * The orange sheet behind ends 5 lower than the page and shows as its edge. The rings come after
 * the red head to lie over it. The days carry no fill of their own and take it from the group
 * around them; they form three rows of four, 22 apart and 14 wide, which leaves gaps of 8.
 */
const CALENDAR = `
  <rect x="-50" y="3" width="106" height="104" rx="13" fill="#c2410c"/><rect x="-50" y="-6" width="106" height="108" rx="13" fill="#fffdf6"/>
  <path d="M-50 26V7q0-13 13-13h80q13 0 13 13v19z" fill="#fb5f5f"/><path d="M30-6h13q13 0 13 13v19H30z" fill="#6b1a5a" opacity=".2"/>
  <path d="M-42 8q0-7 8-7h26" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".5"/>
  <g fill="#3b2350"><rect x="-30" y="-18" width="10" height="26" rx="5"/><rect x="26" y="-18" width="10" height="26" rx="5"/></g>
  <g fill="#dcd5ee">${DAYS}</g>`;

/**
 * The page spans x -50 to 56, so its middle is 3, and the shadow, Bexi and the box are all
 * centered there. At 0.84 Bexi's feet come to about 20 + 84 = 104, next to the shadow at 103. She
 * follows the calendar and hides the days in the middle.
 */
const today = (side: 'left' | 'right') =>
  svg(
    '-56 -20 118 130',
    `${CALENDAR}<ellipse cx="3" cy="103" rx="34" ry="5" fill="#172554" opacity=".25"/>
    <g transform="translate(3 20) scale(.84)">${bexi(towards(side))}</g>`,
  );

/**
 * Has no cx, which SVG takes as 0, the middle of HOST_VIEW. It goes before Bexi, or it would lie
 * across her feet.
 */
const SHADOW = '<ellipse cy="99" rx="40" ry="5" fill="#172554" opacity=".25"/>';

/** Room for both arms and what they hold. */
const HOST_VIEW = '-66 -4 132 110';

/** A scholar's cap over the antenna's foot, its tassel hanging down the side. */
const CAP = `
  <path d="M-23 27v7q23 7 46 0v-7z" fill="#312e81"/><path d="M-39 25l39-9l39 9l-39 9z" fill="#3730a3"/><path d="M-39 25l39-9v3l-33 8z" fill="#818cf8"/>
  <path d="M0 25l28 4v13" fill="none" stroke="#fde047" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/><path d="M24.5 41h7l1.5 9h-10z" fill="#facc15"/>`;

/**
 * The cover is 17 wide to each side and the pages 14, which leaves a red edge. Turned and placed
 * at x -45, the book reaches to about -64, close to the left border of HOST_VIEW at -66; moved
 * farther out, it would be cut.
 */
const BOOK = `
  <g transform="translate(-45 74) rotate(-8)"><path d="M-17-13q9-4 17 1q8-5 17-1v24q-9-4-17 1q-8-5-17-1z" fill="#be123c"/>
  <path d="M-14-14q8-3 14 2v22q-6-5-14-2zM14-14q-8-3-14 2v22q6-5 14-2z" fill="#fff7ed"/><path d="M14-14q-8-3-14 2v22q6-5 14-2z" fill="#fed7aa" opacity=".6"/>
  <path d="M-10-8q4-1 7 1M-10-3q4-1 7 1M-10 2q4-1 7 1M10-8q-4-1-7 1M10-3q-4-1-7 1" fill="none" stroke="#a78bfa" stroke-width="1.8" stroke-linecap="round"/></g>`;

/**
 * The cap must follow Bexi to cover the foot of the antenna, and the book comes last so that it
 * lies in front of her.
 */
const TEACHER = `${SHADOW}${bexi({ arms: [40, 126], antenna: 4, eyes: 'open', gaze: [0.4, -0.2] })}${CAP}${BOOK}`;

/** Goggles pushed up on the forehead. */
const GOGGLES = `
  <path d="M-25 33q25-9 50 0" fill="none" stroke="#92400e" stroke-width="5"/>
  ${[-12, 12]
    .map(
      (x) =>
        `<circle cx="${x}" cy="29" r="10" fill="#b45309"/><circle cx="${x - 0.8}" cy="28.2" r="8.6" fill="#f59e0b"/><circle cx="${x - 0.4}" cy="28.6" r="6" fill="#7dd3fc"/><path d="M${x - 4} 28q0-3.500 3.500-3.500" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round"/>`,
    )
    .join('')}`;

/**
 * The large arc leaves an opening of 10 at the top, and the notch cut into it forms the jaw. The
 * light shape covers the left half of the dark one, so the right half remains as shade.
 */
const SPANNER = `
  <g transform="translate(49 45) rotate(16)"><path d="M-4-10v28a4 4 0 0 0 8 0v-28z" fill="#94a3b8"/><path d="M-4-10v28q0 3 3 4v-32z" fill="#f1f5f9"/>
  <path d="M-5-25a11 11 0 1 0 10 0v8l-5 4l-5-4z" fill="#94a3b8"/><path d="M-5-25a11 11 0 0 0 5 20v-8l-5-4z" fill="#f1f5f9"/></g>`;

/**
 * The goggles are painted over the head after Bexi. Their lenses sit at x -12 and 12 with a radius
 * of 10, so 4 units of strap stay visible between them.
 */
const INVENTOR = `${SHADOW}${bexi({ arms: [20, 128], antenna: -6, gaze: [0.6, -0.4] })}${GOGGLES}${SPANNER}`;

/** She has planted her flag where the last boss stood. */
const CONQUEROR = scene(
  500,
  130,
  `<ellipse cx="250" cy="122" rx="196" ry="8" fill="#1c1942" opacity=".5"/>
  ${part('castle', 346, 120, { size: 0.72, color: '#fb7185' })}${part('tree', 424, 122, { size: 0.6, color: '#8a5fb0' })}${part('bush', 84, 122, { size: 0.5, color: '#7a529f' })}
  <path d="M238 122V30" stroke="#92400e" stroke-width="5" stroke-linecap="round"/><path d="M240 30q22-9 42 1q-7 9 0 19q-20-9-42-1z" fill="#ffd23f"/><path d="M262 27q10 0 20 4q-7 9 0 19q-9-4-20-4z" fill="#b45309" opacity=".25"/>
  <g transform="translate(184 18) scale(1.040)">${bexi({ arms: [18, 100], gaze: [1, -0.3], antenna: 6, eyes: 'happy' })}</g>`,
);

/**
 * The three sprites with HOST_VIEW show Bexi at the same size and place, so one can replace
 * another without a jump; the pointing ones have a tighter box. In the last picture she stands at
 * 18 + 100 * 1.04 = 122, level with the middle of the ground shadow and the foot of the flagpole.
 */
export const HOST_PICTURES: Readonly<Record<string, string>> = {
  'sprites/bexi-points-left.svg': points('left'),
  'sprites/bexi-points-right.svg': points('right'),
  'sprites/bexi-teaches.svg': svg(HOST_VIEW, TEACHER),
  'sprites/bexi-invents.svg': svg(HOST_VIEW, INVENTOR),
  'sprites/bexi-waves.svg': svg(HOST_VIEW, bexi({ arms: [14, 128], antenna: 5 })),
  'illustrations/today-left.svg': today('left'),
  'illustrations/today-right.svg': today('right'),
  'illustrations/bexi-conquers.svg': CONQUEROR,
};
