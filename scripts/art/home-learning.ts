/*
 * Paints a tall landscape as one SVG string, from the sky through far hills, a floating island and
 * a village to the foreground. The constants are layers, built once on import and joined at the
 * end in the order in which they cover each other. All but the sky sit in a group that is moved
 * down by AIR, so a y inside them is 100 less than in the finished picture. The branch in FRAME
 * takes that shift back.
 */
import { bexi } from './bexi.ts';
import { part, scene } from './parts.ts';

/** The first picture a child sees: Bexi, and steps of code that lead up to a castle in the air. */

const WIDTH = 1280;
/**
 * Includes AIR, so inside the shifted group the visible part runs from y -100 to 1120. The front
 * hill goes down to 1170 and leaves no bare strip at the bottom.
 */
const HEIGHT = 1220;
/** Room for the sky above everything else. */
const AIR = 100;

/**
 * Stays outside the shifted group and fills the whole picture; inside it, the upper 100 units
 * would be empty. The last color is reached at 0.66 of the height, about y 805, and stays the same
 * below.
 */
const SKY = `
  <linearGradient id="sky" x2="0" y2="1">
    <stop stop-color="#60c5fa"/><stop offset=".38" stop-color="#a5e3fd"/><stop offset=".66" stop-color="#fef3c7"/>
  </linearGradient>
  <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
`;

/**
 * The halo fades to the same color at zero opacity, which it reaches at its rim of 230, so no edge
 * shows. Both circles share a middle and have to move together.
 */
const SUN = `
  <radialGradient id="glow"><stop stop-color="#fef9c3"/><stop offset="1" stop-color="#fef9c3" stop-opacity="0"/></radialGradient>
  <circle cx="196" cy="222" r="230" fill="url(#glow)"/>
  <circle cx="196" cy="222" r="70" fill="#fde047"/>`;

/**
 * The radii shrink by 22 from 560 to 450, while the bands are 22.5 wide: the small overlap closes
 * the seams. These are full circles, whose lower parts the hills of VILLAGE cover later.
 */
const RAINBOW = ['#fda4af', '#fdba74', '#fde68a', '#a7f3d0', '#bae6fd', '#ddd6fe']
  .map(
    (color, band) =>
      `<circle cx="560" cy="800" r="${560 - band * 22}" fill="none" stroke="${color}" stroke-width="22.5"/>`,
  )
  .join('');

/**
 * The opacity is set on the group and not on the bands, so their overlaps do not show as darker
 * lines. The snow repeats the first curve of the mountain's peak; whoever moves one must move the
 * other.
 */
const FAR = `
  <g opacity=".7">${RAINBOW}</g>
  <path d="M-20 700L130 470q22-30 46 0l120 170l110-130q20-22 42 0l180 210z" fill="#c4b5fd" opacity=".75"/>
  <path d="M130 470q22-30 46 0l44 62q-22 14-38-4q-18 20-34 0q-20 16-54 0z" fill="#f5f3ff"/>
  <path d="M760 720L960 520q20-20 42 0l110 110l76-70q18-16 36 0l90 90v90z" fill="#a5b4fc" opacity=".7"/>
  ${part('cloud', 120, 640, { size: 1.1, opacity: 0.8 })}
  ${part('cloud', 700, 640, { size: 0.9, opacity: 0.8 })}`;

/** An island that floats: grass on top, earth hanging down. */
const island = (x: number, y: number, size: number, top: string) => `
  <g transform="translate(${x} ${y}) scale(${size})">
    <path d="M-150 0q20 70 70 84q16 50 56 66q20 34 44 0q34-20 46-62q62-24 84-88z" fill="#b45309"/>
    <path d="M30 0h120q-22 64-84 88q-12 42-46 62q-12 17-24 12q30-70 34-162z" fill="#92400e"/>
    <path d="M-88 30q-4 26 12 40M-30 50q-2 30 8 46M44 44q2 22-6 36" fill="none" stroke="#d97706" stroke-width="9" stroke-linecap="round"/>
    <path d="M-164-2q0-26 40-26h250q40 0 40 26q0 22-24 22q-10 0-16 14q-14 22-28 0q-8-14-22-8q-10 26-28 8q-8-18-24-10q-12 30-32 6q-8-14-24-8q-12 24-30 4q-10-14-26-10q-12 18-26 2q-8-14-22-14q-28 0-28-6z" fill="#16a34a"/>
    <path d="M-164-6q0-26 40-26h250q40 0 40 26q0 12-20 12h-290q-20 0-20-12z" fill="#4ade80"/>
    ${top}
  </g>`;

/**
 * What stands on the island is given in the island's own units and scaled with it. The castle at
 * (4, -14) with size 1.5 ends up near (989, 384) with size 1.68. Trees come before the castle and
 * bushes after it, which puts the castle between them.
 */
const IN_THE_AIR = `
  ${island(
    985,
    400,
    1.12,
    `${part('tree', -112, -16, { size: 0.8, color: '#34d399' })}
    ${part('tree', 118, -18, { size: 0.66, color: '#22c55e' })}
    ${part('castle', 4, -14, { size: 1.5, color: '#f472b6' })}
    ${part('bush', -66, -6, { size: 0.5, color: '#16a34a' })}
    ${part('bush', 84, -4, { size: 0.55, color: '#10b981' })}`,
  )}
  ${part('balloon', 560, 330, { size: 1.25, color: '#f43f5e' })}
  ${part('balloon', 715, 200, { size: 0.62, color: '#8b5cf6' })}
  ${part('cloud', 420, 180, { size: 1.05 })}
  ${part('cloud', 1190, 560, { size: 1.1 })}
  `;

/**
 * Used twice in VILLAGE: first in pale green, moved up and to the left, as the shore, then in blue
 * on top. One outline keeps the two in step.
 */
const LAKE =
  'M800 716q-90 16-40 56q190 50 90 130q-110 70-110 170h460q-30-90 20-150q90-100-130-146q-100-20-160-50q-60-24-130-10z';

/**
 * The lake begins at y 716, above the edge of the nearer hill, so it must be painted after both
 * hills or its upper part would vanish. The ripples follow the water for the same reason.
 */
const VILLAGE = `
  <path d="M-20 760q180-130 420-60q240 66 460-20q240-80 440 40v500H-20z" fill="#86efac"/>
  ${part('pine', 60, 742, { size: 0.95, color: '#34d399' })}
  ${part('pine', 118, 726, { size: 1.2, color: '#10b981' })}
  ${part('house', 214, 726, { size: 1.05, color: '#f97316' })}
  ${part('tree', 292, 722, { size: 0.95, color: '#4ade80' })}
  ${part('house', 1140, 728, { size: 1.15, color: '#38bdf8' })}
  ${part('tree', 1232, 742, { size: 1.25, color: '#34d399' })}
  ${part('pine', 1050, 712, { size: 0.9, color: '#10b981' })}
  <path d="M-20 850q220-110 480-40q260 60 480-10q200-50 360 30v400H-20z" fill="#4ade80"/>
  <path d="${LAKE}" fill="#d9f99d" transform="translate(-8 -12)"/>
  <path d="${LAKE}" fill="#38bdf8"/>
  <path d="M790 752h44M900 800h60M930 838h26M850 930h34M1010 950h50" stroke="#bae6fd" stroke-width="9" stroke-linecap="round"/>
  ${part('bush', 70, 850, { size: 1.3, color: '#22c55e' })}
  ${part('mushroom', 112, 912, { size: 1.15, color: '#f43f5e' })}
  ${part('mushroom', 46, 934, { size: 0.72, color: '#fb923c' })}
  ${part('bush', 1200, 880, { size: 1.5, color: '#22c55e' })}`;

/** From Bexi's hill up to the island. */
const STEPS = [
  [846, 968, 1.5, '#ff5c8a'],
  [986, 892, 1.3, '#ffd23f'],
  [1040, 810, 1.12, '#8b5cf6'],
  [1010, 734, 0.95, '#2dd4a7'],
  [916, 672, 0.82, '#fb923c'],
  [826, 612, 0.7, '#ff5c8a'],
  [764, 548, 0.6, '#ffd23f'],
  [752, 484, 0.52, '#8b5cf6'],
  [776, 424, 0.45, '#2dd4a7'],
] as const;

/** What waits on the way. */
const STARS = [
  [850, 904, 0.5],
  [916, 634, 0.3],
  [753, 460, 0.2],
] as const;

/**
 * Three blades from one foot, bent left, straight and bent right, all gathered in a single path
 * that needs one stroke setting. The row [700, 1066] starts with "M700 1066q-2-18-12-24".
 */
const TUFTS = [
  [700, 1066],
  [800, 1040],
  [900, 1040],
  [420, 1070],
  [30, 1004],
  [1150, 1020],
]
  .map(([x, y]) => `M${x} ${y}q-2-18-12-24M${x} ${y}v-30M${x} ${y}q2-18 12-24`)
  .join('');

/**
 * STEPS runs from the nearest and largest block to the farthest, so it is painted in reverse to
 * let near blocks cover far ones. toReversed returns a copy, which the readonly list requires.
 * Each star hovers over a step, as (850, 904) does over (846, 968), and must be moved by hand with
 * it. Bexi, about 100 units tall, is scaled by 4.8 from y 530, which puts its feet at 1010, on the
 * middle of its shadow.
 */
const NEAR = `
  ${STEPS.toReversed()
    .map(([x, y, size, color]) => part('block', x, y, { size, color }))
    .join('')}
  ${STARS.map(([x, y, size]) => part('star', x, y, { size, color: '#facc15' })).join('')}
  <path d="M-20 1010q240-100 560-60q420 50 760 20v200H-20z" fill="#22c55e"/>
  <path d="${TUFTS}" fill="none" stroke="#16a34a" stroke-width="7" stroke-linecap="round"/>
  <ellipse cx="500" cy="1010" rx="180" ry="24" fill="#166534" opacity=".45"/>
  <g transform="translate(500 530) scale(4.8)">${bexi({ arms: [16, 128], antenna: 6 })}</g>
  <ellipse cx="246" cy="1052" rx="70" ry="13" fill="#166534" opacity=".45"/>
  ${part('cat', 240, 1052, { size: 1.7, color: '#fb923c' })}`;

/** Leaves of a tree that the onlooker stands under. */
const LEAVES = [
  [1262, 96, 40],
  [1196, 60, 62],
  [1130, 24, 76],
  [1240, 16, 30],
  [1172, -10, 66],
  [1060, -8, 84],
  [1284, 168, 24],
]
  .map(
    ([x, y, turn]) =>
      `<path d="M0-44q34 26 22 66q-10 22-22 30q-12-8-22-30q-12-40 22-66z" transform="translate(${x} ${y}) rotate(${turn})"/>`,
  )
  .join('');

/**
 * Moving up by AIR cancels the shift of the outer group, so the branch and its leaves count from
 * the picture's real top edge. The flowers and bushes keep the shift: a bush at 1130 stands at
 * 1230, 10 below the lower edge. The leaves appear twice, the dark copy slightly offset as a
 * shadow.
 */
const FRAME = `
  <g transform="translate(0 -${AIR})">
    <path d="M1300-30q-30 70-150 50M1300-30q10 90-40 150" fill="none" stroke="#78350f" stroke-width="12" stroke-linecap="round"/>
    <g fill="#166534" transform="translate(5 6)">${LEAVES}</g>
    <g fill="#16a34a">${LEAVES}</g>
  </g>
  ${part('flower', 92, 1090, { size: 1.3, color: '#f472b6' })}
  ${part('flower', 372, 1110, { size: 0.9, color: '#a78bfa' })}
  ${part('flower', 1130, 1080, { size: 1.25, color: '#fb923c' })}
  ${part('flower', 1040, 1100, { size: 0.9, color: '#f472b6' })}
  ${part('bush', 30, 1130, { size: 2.4, color: '#15803d' })}
  ${part('bush', 1250, 1130, { size: 2.6, color: '#15803d' })}`;

/**
 * Width and height travel with the drawing, so a user of it need not repeat the numbers.
 */
export const HOME_LEARNING = {
  width: WIDTH,
  height: HEIGHT,
  drawing: scene(
    WIDTH,
    HEIGHT,
    `${SKY}<g transform="translate(0 ${AIR})">${SUN}${FAR}${IN_THE_AIR}${VILLAGE}${NEAR}${FRAME}</g>`,
  ),
};
