/*
 * Composes one picture as SVG text, in layers from the sky to the bubbles and Bexi. The helper
 * functions turn positions and sizes into fragments, and the constants join these once on import,
 * each after the helpers it calls. The heights hang together: the left ground has its top at y 350
 * and carries Bexi at 352, the right one has it at 326 and carries the tree, so raising a piece of
 * ground means moving what stands on it.
 */
import { part } from './parts.ts';
import { cardPicture, glow, sky, standing } from './scenery.ts';

/**
 * The card of the forest story, seen from the side like the game: across a gap in the ground, Bexi
 * blows bubbles at a grumpy tree.
 */

const pine = (x: number, y: number, size: number, color: string) => `
  <g transform="translate(${x} ${y}) scale(${size})" fill="${color}">
    <path d="M0-150q10 40 34 58q-10 8-17 0q-9 10-17 0q-8 10-17 0q-7 8-17 0q24-18 34-58z"/>
    <path d="M0-112q14 44 46 66q-12 10-23 0q-12 12-23 0q-11 12-23 0q-11 10-23 0q32-22 46-66z"/>
    <path d="M0-68q18 44 58 68H-58q40-24 58-68z"/>
  </g>`;

/**
 * The pines stand between two hills. The nearer hill is painted after them and covers their feet,
 * for instance at x 40, where it rises to about y 294 and the pine ends at 300.
 */
const LAND = `
  ${part('cloud', 236, 66, { size: 0.6, opacity: 0.8 })}
  <path d="M-20 250q110-66 240-30t200-20t240 8v80H-20z" fill="#a9dfb4"/>
  ${[
    [40, 300, 0.9],
    [236, 306, 1.1],
    [316, 300, 0.8],
    [612, 306, 1.2],
  ]
    .map(([x, y, size]) => pine(x!, y!, size!, '#7fc69a'))
    .join('')}
  <path d="M-20 318q60-40 130-20t150 0t140-14t260 10v120H-20z" fill="#3f9a62"/>`;

/** The lower edge of the grass, hanging in tips. */
const hem = (width: number) =>
  Array.from(
    { length: Math.round(width / 15) },
    (_, tip) => `q-7.5 ${tip % 3 ? 16 : 22}-15 0`,
  ).join('');

/**
 * The y given is the top of the grass. The hem runs back from right to left in tips 15 wide, with
 * a longer one at the start of each three. For a width of 306 it has to cover 326, which rounds to
 * 22 tips or 330; the closing line takes up the difference of 4. The same grass in dark green, 5
 * lower, comes first and serves as its shadow.
 */
const slab = (x: number, y: number, width: number) => `
  <path d="M${x} ${y + 8}h${width}v120h-${width}z" fill="#8a5a3c"/>
  <path d="M${x} ${y + 62}q${width / 4}-12 ${width / 2} 0t${width / 2} 0v60h-${width}z" fill="#6b4636"/>
  <path d="M${x - 5} ${y + 21}v-11q0-10 10-10h${width}q10 0 10 10v11${hem(width + 20)}z" fill="#2f7d3c" transform="translate(0 5)"/>
  <path d="M${x - 5} ${y + 16}v-6q0-10 10-10h${width}q10 0 10 10v6${hem(width + 20)}z" fill="#6bbf59"/>
  <path d="M${x + 4} ${y + 4}h${width - 10}" stroke="#b7ec9d" stroke-width="5" stroke-linecap="round"/>`;

/**
 * Flattened to two thirds of its width, so r 11 gives a height radius of 7.26.
 */
const stone = (x: number, y: number, r: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.66}" fill="#a67a58"/>`;

/**
 * The left piece ends at x 276 and the right one begins at 366. The dark strip painted first fills
 * the gap between them.
 */
const GROUND = `
  <path d="M-20 330h700v90h-700z" fill="#164e4a"/>
  ${slab(-30, 350, 306)}${slab(366, 326, 320)}
  ${stone(396, 372, 11)}${stone(590, 380, 14)}${stone(470, 388, 8)}`;

/**
 * Middle and radius of each ball of leaves. The const assertion makes the rows tuples, so leaves
 * can take them apart without exclamation marks.
 */
const CROWN = [
  [424, 148, 50],
  [562, 144, 52],
  [452, 96, 48],
  [534, 92, 50],
  [494, 122, 62],
  [492, 72, 40],
] as const;
/**
 * Grows and shifts the whole crown at once. From (424, 148) with radius 50, the dark layer becomes
 * y 152 and radius 55, the light one y 143 and radius 43. That leaves a dark rim, mostly below,
 * and light on top.
 */
const leaves = (color: string, by: number, down: number) =>
  CROWN.map(
    ([x, y, r]) => `<circle cx="${x}" cy="${y + down}" r="${r + by}" fill="${color}"/>`,
  ).join('');

/**
 * The branches are drawn twice, 21 wide in dark and 14 wide in light, which leaves an edge of 3.5.
 * The crown has to follow trunk and branches to hide where they meet, and the face has to follow
 * the crown. The pupils sit about 10 left of the middle of the eyes, so the tree looks at Bexi.
 */
const GIANT = `
  ${glow(492, 150, 190, '#fff6c9')}
  <ellipse cx="492" cy="330" rx="96" ry="9" fill="#172554" opacity=".3"/>
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="M446 236q-44 16-66-24m0 0l-18-3m18 3l3-20" stroke="#5c3524" stroke-width="21"/>
    <path d="M446 236q-44 16-66-24m0 0l-18-3m18 3l3-20" stroke="#9a5f3c" stroke-width="14"/>
    <path d="M540 236q46 12 64-26m0 0l18-2m-18 2l-2-20" stroke="#5c3524" stroke-width="21"/>
    <path d="M540 236q46 12 64-26m0 0l18-2m-18 2l-2-20" stroke="#7d4a33" stroke-width="14"/>
  </g>
  <path d="M442 150q4 120-36 176q30-8 44 6q40-14 80 2q18-16 50-6q-42-60-34-178z" fill="#9a5f3c"/>
  <path d="M520 150q-4 120 6 184q22-18 54-8q-42-60-34-178z" fill="#6b2a4a" opacity=".3"/>
  ${leaves('#0f5238', 5, 4)}${leaves('#1f7a45', 0, 2)}${leaves('#2f9e58', -7, -5)}
  <g fill="#7fd88f"><ellipse cx="436" cy="80" rx="17" ry="9"/><ellipse cx="478" cy="50" rx="15" ry="8"/><ellipse cx="404" cy="126" rx="11" ry="7"/></g>
  <g fill="#ef4444">${[
    [420, 172],
    [560, 84],
    [586, 158],
    [508, 62],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="9"/>`)
    .join('')}</g>
  <circle cx="456" cy="148" r="24" fill="#fff"/><circle cx="508" cy="148" r="27" fill="#fff"/>
  <circle cx="447" cy="153" r="12" fill="#dc2626"/><circle cx="498" cy="153" r="13" fill="#dc2626"/>
  <circle cx="446" cy="153" r="5" fill="#1f0a12"/><circle cx="497" cy="153" r="5.5" fill="#1f0a12"/>
  <path d="M428 114l44 18M538 110l-50 22" stroke="#0c3d24" stroke-width="13" stroke-linecap="round"/>
  <path d="M446 208q40 12 82-4q-4 48-40 50q-36 0-42-46z" fill="#2a0f1c"/><path d="M466 246q20-16 42-2q-18 16-42 2z" fill="#f87171"/>
  <path d="M460 212h15v16h-15zM496 212h15v15h-15z" fill="#fff"/>`;

/**
 * The highlight scales with r, but the line widths stay the same. The minus signs are part of the
 * template, so r must be positive; a negative one would produce a double minus and break the path.
 */
const bubble = (x: number, y: number, r: number) => `
  <circle cx="${x}" cy="${y}" r="${r}" fill="#a5f3fc" opacity=".55"/><circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#fff" stroke-width="4"/>
  <path d="M${x - r * 0.56} ${y - r * 0.2}q${r * 0.1}-${r * 0.36} ${r * 0.42}-${r * 0.42}" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`;

/**
 * The bubbles rise and swell on their way across the gap, from radius 13 at x 268 to 24 at x 356.
 */
export const FOREST_CARD = cardPicture(
  sky('#56b6d8', '#a8e2dc', '#e6f7cf'),
  LAND,
  GROUND,
  GIANT,
  bubble(268, 226, 13),
  bubble(306, 196, 18),
  bubble(356, 176, 24),
  standing(132, 352, 216, { arms: [24, 122], gaze: [1, -0.6], antenna: -10 }),
);
