/** The four levels, each in a light of its own: morning, sunset, a green dusk and a clear night. */
import { BEXI_VARIANTS } from './bexi.ts';
import { part } from './parts.ts';
import { cardPicture, glow, sky, standing } from './scenery.ts';

/** A stepping stone that shows the next move; `turn` is the arrow's direction, 0 to the right. */
const stone = (x: number, y: number, color: string, turn = 0) => `
  <g transform="translate(${x} ${y})">
    <rect x="-38" y="-11" width="76" height="38" rx="15" fill="#166534" opacity=".35"/>
    <rect x="-38" y="-16" width="76" height="38" rx="15" fill="${color}"/><rect x="-38" y="-16" width="76" height="38" rx="15" fill="#172554" opacity=".3"/>
    <rect x="-38" y="-20" width="76" height="34" rx="15" fill="${color}"/>
    <path d="M-15 0h26M2-11l11 11l-11 11" transform="translate(0 -3) scale(1 .62) rotate(${turn})" fill="none" stroke="#fff" stroke-width="7.5" stroke-linecap="round" stroke-linejoin="round"/>
  </g>`;

/**
 * Painted from back to front: the chick, the lower shell with its jagged edge, the cap on its head
 * and then the nest. The shell ends at 16, but the nest's front covers its lower part, so the
 * chick seems to sit inside. Lighter shapes lie on slightly wider dark ones, which leaves the
 * shade on the right. The nest's bottom is at 36, and whoever places the drawing has to count from
 * there to set it on the ground.
 */
const HATCHING_CHICK = `
  <path d="M-32-26q0-42 32-42t32 42v16h-64z" fill="#f59e0b"/><path d="M-32-28q0-40 30-40t28 40v16h-58z" fill="#fde047"/>
  <ellipse cx="-11" cy="-42" rx="4.5" ry="5.5" fill="#2b2150"/><ellipse cx="12" cy="-42" rx="4.5" ry="5.5" fill="#2b2150"/>
  <circle cx="-12.4" cy="-44" r="1.8" fill="#fff"/><circle cx="10.6" cy="-44" r="1.8" fill="#fff"/>
  <path d="M-6-35h13l-6.500 8z" fill="#f97316"/><circle cx="-20" cy="-34" r="4" fill="#fb7185" opacity=".6"/><circle cx="21" cy="-34" r="4" fill="#fb7185" opacity=".6"/>
  <path d="M-36-24l11 9l12-10l13 10l13-10l11 10l12-9q3 30-8 40h-56q-11-10-8-40z" fill="#fff7ed"/>
  <path d="M36-24q3 30-8 40h-14q12-10 14-33z" fill="#fed7aa"/>
  <path d="M-27-60l9 6l10-9l10 9l10-8l9 6q-6-28-24-27q-18 1-24 23z" fill="#fff7ed"/>
  <path d="M-54-12q-12 2-10 14q4 32 40 34h50q36-2 40-34q2-12-10-14q-55 22-110 0z" fill="#92400e"/>
  <path d="M-54-12q-12 2-10 14q4 28 38 28h46q34 0 42-38q-60 20-116-4z" fill="#d97706"/>
  <path d="M-52-2l20 14M-34 6l22 18M-6 8l20 14M20 6l16 10M-48 18l22-12M-20 26l24-16M12 24l26-16" stroke="#fbbf24" stroke-width="4.5" stroke-linecap="round"/>`;

/**
 * Hills and plants alternate from far to near, so a nearer hill can cover the foot of what stands
 * behind it; moving a hill in the list changes what it hides. The stones climb from (298, 340) to
 * (456, 296) and lead from Bexi to the nest. The last arrow is turned by -35 and then flattened,
 * so it appears to rise by about 23 degrees. The nest ends at 262 + 36 * 1.08, about 301, within
 * its shadow from 286 to 306.
 */
const FIRST_STEP = cardPicture(
  sky('#7dd3fc', '#e0f2fe', '#fef9c3'),
  `${glow(108, 92, 120, '#fef08a')}<circle cx="108" cy="92" r="34" fill="#fde047"/>
  ${part('cloud', 300, 92, { size: 0.8 })}${part('cloud', 520, 132, { size: 0.62, opacity: 0.85 })}
  <path d="M0 232q120-74 260-32q150 40 250-14q70-34 130-8v240H0z" fill="#bbf7d0"/>
  ${part('pine', 352, 220, { size: 0.62, color: '#34d399' })}${part('pine', 386, 222, { size: 0.46, color: '#10b981' })}
  ${part('house', 440, 218, { size: 0.62, color: '#fb7185' })}
  ${part('tree', 590, 214, { size: 1, color: '#4ade80' })}
  <path d="M0 258q170-56 330-22q170 32 310-10v190H0z" fill="#86efac"/>
  ${part('tree', 40, 262, { size: 1.15, color: '#34d399' })}
  <path d="M0 300q200-50 400-20q140 18 240-10v140H0z" fill="#4ade80"/>
  ${stone(456, 296, '#a78bfa', -35)}${stone(380, 320, '#fb923c')}${stone(298, 340, '#38bdf8')}
  <ellipse cx="562" cy="296" rx="62" ry="10" fill="#166534" opacity=".35"/>
  <g transform="translate(560 262) scale(1.08)">${HATCHING_CHICK}</g>
  <path d="M0 372q160-16 330 0q170 14 310-6v40H0z" fill="#22c55e"/>`,
  standing(176, 358, 216, { arms: [14, 96], gaze: [0.9, 0.1], antenna: 5 }),
  `${part('flower', 60, 392, { size: 0.62, color: '#f472b6' })}${part('flower', 330, 398, { size: 0.42, color: '#a78bfa' })}
  ${part('flower', 598, 390, { size: 0.56, color: '#fb923c' })}${part('mushroom', 520, 396, { size: 0.42, color: '#f43f5e' })}`,
);

/** The bridge as far as it goes; Bexi carries the next piece. */
const BRIDGE = ['#38bdf8', '#ffd23f', '#ff5c8a']
  .map((color, index) => part('block', 118 + index * 78, 334, { size: 0.9, color }))
  .join('');

/**
 * The water is painted before both cliffs, so their edges at about 88 and 496 bound the gap. The
 * blocks of `BRIDGE` stand at 118, 196 and 274, and a fourth would follow at 352. The block in
 * Bexi's hands hangs near that place, at 340, and comes after Bexi in the list. It is no part of
 * `BRIDGE`, so a change to the spacing there has to be repeated here.
 */
const PRIMARY = cardPicture(
  sky('#a78bfa', '#f9a8d4', '#fed7aa', '#fef3c7'),
  `${glow(392, 176, 180, '#fef08a')}<circle cx="392" cy="176" r="46" fill="#fef9c3"/>
  <path d="M50 92q60-16 130 0M440 60q50-12 96 0M300 84q40-10 80 0" stroke="#fff" stroke-opacity=".55" stroke-width="12" stroke-linecap="round" fill="none"/>
  <path d="M0 250l70-74q14-14 28 0l70 60l62-46q12-8 24 0l60 50l56-40q14-12 28 0l76 42l60-48q12-8 24 0l82 62v150H0z" fill="#e2a3d8"/>
  <path d="M70 176q14-14 28 0l24 20q-18 10-30-2q-18 16-40 0z" fill="#fdf2f8"/>
  <path d="M0 322q320-30 640 0v82H0z" fill="#7dd3fc"/>
  <path d="M130 382h60M270 368h90M380 384h46M400 346h40" stroke="#e0f2fe" stroke-width="7" stroke-linecap="round"/>
  <path d="M0 304h74q16 0 14 16l-14 84H0z" fill="#b45309"/><path d="M44 304h30q16 0 14 16l-14 84H40q16-50 4-100z" fill="#92400e"/>
  <path d="M0 290q50-8 80 2q16 4 14 18q-2 12-14 12q-10 0-14 10q-8 12-18 0q-8-12-20 0q-10 10-20 0q-6-8-8-4z" fill="#a3e635"/>
  <path d="M640 300H508q-14 0-12 16l18 88h126z" fill="#b45309"/><path d="M640 304v100h-42q10-60 2-100z" fill="#92400e"/>
  <path d="M640 286q-80-10-140 4q-14 4-12 18q2 12 12 12q10 0 14 10q8 12 18 0q8-12 20 0q8 10 18 4q12-14 24-2q10 10 20 0q10-10 26 0z" fill="#a3e635"/>
  ${part('tree', 24, 296, { size: 1.05, color: '#f472b6' })}${part('bush', 508, 294, { size: 0.5, color: '#84cc16' })}
  ${part('castle', 582, 292, { size: 1, color: '#8b5cf6' })}`,
  BRIDGE,
  standing(208, 308, 208, {
    colors: BEXI_VARIANTS.primary,
    arms: [20, 84],
    gaze: [1, 0.5],
    antenna: -5,
  }),
  part('block', 340, 240, { size: 0.9, color: '#fb923c', turn: 6 }),
);

/** A round of the snake's coil, lying on the ones below. */
const coil = (width: number, y: number) => `
  <rect x="${-width / 2}" y="${y}" width="${width}" height="44" rx="22" fill="#166534"/>
  <rect x="${-width / 2}" y="${y}" width="${width - 5}" height="39" rx="19.500" fill="#4ade80"/>
  <path d="M${-width / 2 + 26} ${y + 21}h${width - 54}" stroke="#fde047" stroke-width="13" stroke-linecap="round" stroke-dasharray="1 31"/>`;

/**
 * Kept apart because `SNAKE` draws it twice, as a dark line moved by (4, 5) and as the green one
 * on top, and both must follow one curve. It starts at (30, -110) inside the top coil and ends at
 * (6, -210) inside the head. The yellow spots on the neck have a path of their own, which needs
 * the same change when this curve is bent.
 */
const NECK = 'M30-110q52-20 34-68q-16-40-58-32';

/**
 * The lowest coil ends at 0, so the snake stands on its origin. The coils start at -44, -82 and
 * -118 and are 44 high, so they overlap by 6 and 8. Order matters: the tail goes behind the coils,
 * and the neck comes before the top coil, so that it rises from behind it. Spots are dashes
 * repeating every 32 units, so their number follows from the width: five, four and two.
 */
const SNAKE = `
  <path d="M84-20q40 6 50-20" fill="none" stroke="#166534" stroke-width="22" stroke-linecap="round"/><path d="M84-22q38 4 48-20" fill="none" stroke="#4ade80" stroke-width="17" stroke-linecap="round"/>
  ${coil(190, -44)}${coil(152, -82)}
  <path d="${NECK}" transform="translate(4 5)" fill="none" stroke="#166534" stroke-width="40" stroke-linecap="round"/>
  <path d="${NECK}" fill="none" stroke="#4ade80" stroke-width="38" stroke-linecap="round"/>
  <path d="M66-126q12-24-2-52" fill="none" stroke="#fde047" stroke-width="12" stroke-linecap="round" stroke-dasharray="1 26"/>
  ${coil(112, -118)}
  <path d="M-54-196q-16 2-22 12m6-7l-10-4" fill="none" stroke="#fb7185" stroke-width="5" stroke-linecap="round"/>
  <path d="M-56-208q0-40 46-40t50 38q0 36-46 38t-50-36z" fill="#166534"/><path d="M-56-210q0-38 44-38t48 35q0 34-44 36t-48-33z" fill="#4ade80"/>
  <ellipse cx="-30" cy="-224" rx="11" ry="13" fill="#fff"/><ellipse cx="2" cy="-224" rx="11" ry="13" fill="#fff"/>
  <ellipse cx="-33" cy="-222" rx="6" ry="8" fill="#2b2150"/><ellipse cx="-1" cy="-222" rx="6" ry="8" fill="#2b2150"/>
  <circle cx="-35" cy="-226" r="2.400" fill="#fff"/><circle cx="-3" cy="-226" r="2.400" fill="#fff"/>
  <path d="M-44-198q22 14 46 0" fill="none" stroke="#166534" stroke-width="4" stroke-linecap="round"/><circle cx="16" cy="-204" r="6" fill="#fb7185" opacity=".55"/>`;

/** Lines of a program: indentation, length and colour. */
const CODE = [
  [0, 62, '#c084fc'],
  [0, 96, '#67e8f9'],
  [22, 70, '#fde047'],
  [22, 48, '#86efac'],
  [0, 40, '#fda4af'],
]
  .map(
    ([indent, length, color], line) =>
      `<path d="M${-66 + Number(indent)} ${-26 + line * 19}h${length}" stroke="${color}"/>`,
  )
  .join('');

/** A palm's leaves, hanging into the picture from a corner. */
const leaves = (x: number, y: number, size: number) =>
  [-84, -62, -38, -14, 12, 38, 62, 84]
    .map(
      (turn) =>
        `<path d="M0 0q30 44 0 104q-30-60 0-104z" fill="${turn % 4 ? '#134e4a' : '#115e59'}" transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"/>`,
    )
    .join('');

/**
 * Positions in the picture's own coordinates. Two circles on one point, a faint wide one and a
 * solid small one, make the glow without a gradient. They follow the leaves in the last layer, so
 * a light near a leaf stays in front of it.
 */
const FIREFLIES = [
  [214, 66],
  [96, 116],
  [420, 50],
  [36, 210],
  [586, 96],
  [388, 300],
]
  .map(
    ([x, y]) =>
      `<circle cx="${x}" cy="${y}" r="10" fill="#fef08a" opacity=".3"/><circle cx="${x}" cy="${y}" r="4" fill="#fef08a"/>`,
  )
  .join('');

/**
 * The posts begin at 210, behind the board, which reaches down to 242 and hides their tops. `CODE`
 * sets just the colours of its strokes; width and round ends come from the group around it, and
 * without that group the lines would be thin. With the shifts of 168 and -5, the first line lies
 * at 137 and the last at 213, inside the screen from 116 to 227.
 */
const SECONDARY = cardPicture(
  sky('#115e59', '#0d9488', '#5eead4', '#d9f99d'),
  `${glow(320, 250, 250, '#fef9c3')}
  <path d="M0 200q50-60 120-16q50-70 130-16q60-50 130 4q60-70 130-6q70-50 130 6v240H0z" fill="#2dd4bf" opacity=".55"/>
  <path d="M0 262q50-50 110-16q60-50 130-4q70-40 140 4q60-50 130-6q70-40 130 10v160H0z" fill="#14b8a6"/>
  <path d="M0 318q160-34 320-14q180 20 320-12v120H0z" fill="#0f766e"/>`,
  `<path d="M282 210v130M370 210v130" stroke="#92400e" stroke-width="13" stroke-linecap="round"/>
  <g transform="translate(326 168)"><rect x="-92" y="-62" width="184" height="136" rx="18" fill="#78350f"/><rect x="-92" y="-62" width="179" height="131" rx="17" fill="#b45309"/>
    <rect x="-82" y="-52" width="159" height="111" rx="11" fill="#0f172a"/><g stroke-width="9" stroke-linecap="round" transform="translate(0 -5)">${CODE}</g></g>
  <path d="M0 350q160-30 320-8q180 22 320-10v70H0z" fill="#115e59"/>`,
  `<ellipse cx="524" cy="372" rx="112" ry="12" fill="#042f2e" opacity=".45"/><g transform="translate(520 374)">${SNAKE}</g>`,
  standing(146, 376, 214, {
    colors: BEXI_VARIANTS.secondary,
    arms: [14, 112],
    gaze: [1, -0.3],
    antenna: 6,
  }),
  `${leaves(-20, -30, 1.5)}${leaves(668, -40, 1.7)}${FIREFLIES}`,
);

/**
 * Each entry is x, y and radius. The stars have to be painted before the moon: the one at (130,
 * 120) is about 31 from the moon's middle at (150, 96), whose radius is 36, and would otherwise
 * show on its face.
 */
const STARS = [
  [60, 60, 3],
  [130, 120, 2.2],
  [210, 44, 2.6],
  [300, 96, 2],
  [380, 36, 3],
  [92, 190, 2],
  [330, 170, 2.4],
  [606, 40, 2.4],
  [590, 150, 2],
  [250, 150, 1.8],
]
  .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#e0e7ff"/>`)
  .join('');

/** An open field of cells, seen from its edge. */
const FIELD = [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5]
  .map((column) => `M${320 + column * 44} 292L${320 + column * 108} 400`)
  .join('');

/**
 * The telescope's tube is painted before the dome, which covers its lower end. `FIELD` and the
 * cross lines share one path, which works because each piece starts with its own move. Its lines
 * spread from 44 apart at the horizon to 108 at the front, and the gaps between the cross lines
 * grow from 26 to 36. The three waves are centred on a height of 260 and get taller and fainter
 * towards the crate.
 */
const ADVANCED = cardPicture(
  sky('#1e1b4b', '#3730a3', '#6366f1', '#a5b4fc'),
  `${STARS}${glow(150, 96, 110, '#c7d2fe')}<circle cx="150" cy="96" r="36" fill="#eef2ff"/><circle cx="140" cy="86" r="8" fill="#c7d2fe"/><circle cx="162" cy="104" r="5.500" fill="#c7d2fe"/><circle cx="146" cy="114" r="4" fill="#c7d2fe"/>
  <path d="M0 290l110-70q14-8 28 0l90 50l120-60q12-6 24 0l110 54l90-40q10-4 20 0l60 30v150H0z" fill="#4338ca"/>
  <g transform="translate(500 284)">
    <rect x="-66" y="-74" width="132" height="80" fill="#e0e7ff"/><rect x="34" y="-74" width="32" height="80" fill="#a5b4fc"/>
    <path d="M-14-112L62-196" stroke="#f472b6" stroke-width="30" stroke-linecap="round"/><path d="M-8-104L70-190" stroke="#be185d" stroke-width="8" stroke-linecap="round" opacity=".6"/><path d="M48-180l26-29" stroke="#fdf2f8" stroke-width="34"/>
    <path d="M-74-74a74 74 0 0 1 148 0z" fill="#818cf8"/><path d="M-74-74a74 74 0 0 1 70-74q-40 20-44 74z" fill="#a5b4fc"/><path d="M74-74a74 74 0 0 0-30-60q14 30 8 60z" fill="#4f46e5"/>
    <rect x="-78" y="-80" width="156" height="14" rx="7" fill="#6366f1"/>
    <circle cx="-34" cy="-42" r="13" fill="#fde047"/><circle cx="0" cy="-42" r="13" fill="#fde047"/><path d="M24 6v-34a13 13 0 0 1 26 0v34z" fill="#312e81"/>
  </g>
  <path d="M0 292h640v110H0z" fill="#312e81"/><path d="M0 292h640" stroke="#818cf8" stroke-width="4"/>
  <path d="${FIELD}M0 318h640M0 354h640" stroke="#6366f1" stroke-width="3"/>`,
  `<g fill="none" stroke="#67e8f9" stroke-linecap="round" stroke-width="7"><path d="M284 236q16 24 0 48"/><path d="M312 222q26 38 0 76" opacity=".75"/><path d="M340 208q36 52 0 104" opacity=".5"/></g>`,
  `<g transform="translate(420 356)"><path d="M-38-66h76q10 0 10 10v50q0 10-10 10h-76q-10 0-10-10v-50q0-10 10-10z" fill="#9a3412"/><path d="M-38-66h70q10 0 10 10v44q0 10-10 10h-70q-10 0-10-10v-44q0-10 10-10z" fill="#fb923c"/><path d="M-48-40h90M-20-66v26M16-40v38M-26-16v14" stroke="#fdba74" stroke-width="5"/></g>`,
  standing(186, 376, 218, { arms: [22, 62], gaze: [1, 0.2], antenna: 8 }),
);

/**
 * File names and the keys of `BEXI_VARIANTS` are written separately, so renaming a level means
 * changing both. The first and last levels pass no colours to `standing`; the two in the middle
 * do.
 */
export const LEVEL_PICTURES = {
  'illustrations/level-firstStep.svg': FIRST_STEP,
  'illustrations/level-primary.svg': PRIMARY,
  'illustrations/level-secondary.svg': SECONDARY,
  'illustrations/level-advanced.svg': ADVANCED,
};
