/** A classroom: Bexi with a piece of chalk, and the room before the children come. */
import { bexi } from './bexi.ts';
import { svg } from './icon.ts';
import { part, scene } from './parts.ts';

/**
 * The box reaches from x -70 to 70, equally far on both sides, because withChalk uses it for
 * either hand. With side 1 the chalk runs from (56, 44) to (68, 38), with side -1 from (-56, 44)
 * to (-68, 38), so a narrower box would cut its tip. Multiplying by side mirrors the chalk, the
 * sideways gaze and the antenna; the second gaze value is the same for both.
 */
const VIEW = '-70 -4 140 104';

/** Bexi pointing to one side with a piece of chalk; -1 is the left. */
const withChalk = (side: -1 | 1) =>
  svg(
    VIEW,
    `${bexi({ arms: side < 0 ? [112, 16] : [16, 112], gaze: [side * 0.9, -0.4], antenna: side * 7 })}
    <path d="M${side * 56} 44l${side * 12}-6" stroke="#fff" stroke-width="5.5" stroke-linecap="round"/>`,
  );

/** A desk with its chair, placed by the upper left corner of the desktop. */
const desk = (x: number, y: number, size: number, chair: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M22 40V18q0-6 6-6h26q6 0 6 6v22" fill="none" stroke="#0e7490" stroke-width="6" stroke-linecap="round"/><rect x="24" y="14" width="34" height="12" rx="6" fill="${chair}"/>
    <path d="M10 10v38M72 10v38" stroke="#8a5a2b" stroke-width="5" stroke-linecap="round"/><rect width="82" height="13" rx="6.5" fill="#a9713a"/><rect width="79" height="9.500" rx="4.750" fill="#f0c184"/></g>`;

/**
 * The back row comes first, since SVG paints later shapes over earlier ones. Its legs end near y
 * 160 + 48 * 0.78 = 197, a little below the front desktops that begin at 193, so the front row has
 * to cover them. Desks grow from their upper left corner: at size 1.1 a desktop is 90 wide, and
 * the last one ends at x 402, still inside the 432 of the room.
 */
const DESKS = [
  desk(112, 160, 0.78, '#38bdf8'),
  desk(256, 160, 0.78, '#fb9bb4'),
  desk(30, 193, 1.1, '#38bdf8'),
  desk(171, 193, 1.1, '#fb9bb4'),
  desk(312, 193, 1.1, '#38bdf8'),
];

/**
 * Painted from back to front: wall, floor, light on the floor, window, board, pot, desks, animal.
 * The hills and the tree in the window are drawn wider than the glass and cut by the clip path,
 * whose id has to match the url(#pane) below it; the white bars follow outside that group. The
 * animal with closed eyes must come after the desks, because its base at y 194 rests on the middle
 * front desktop, which starts at 193.
 */
const ROOM = scene(
  432,
  232,
  `<path fill="#fff1d2" d="M0 0h432v232H0z"/><path fill="#f3dcae" d="M0 140h432v12H0z"/><path fill="#e6b67c" d="M0 152h432v80H0z"/>
  <path fill="#f6d3a0" d="M96 152h96l70 80H130z" opacity=".75"/>
  <rect x="30" y="22" width="104" height="94" rx="12" fill="#fff"/><clipPath id="pane"><rect x="38" y="30" width="88" height="78" rx="6"/></clipPath>
  <g clip-path="url(#pane)"><path fill="#b5e4fb" d="M38 30h88v78H38z"/><circle cx="60" cy="50" r="11" fill="#fff4bf"/><path fill="#8fd69b" d="M30 92q26-22 54-8q24-14 52 2v30H30z"/>${part('tree', 104, 100, { size: 0.42, color: '#62c07e' })}</g>
  <path d="M82 30v78M38 69h88" stroke="#fff" stroke-width="5"/><rect x="24" y="112" width="116" height="10" rx="5" fill="#f0d3a0"/>
  <rect x="170" y="20" width="168" height="96" rx="10" fill="#b97f42"/><rect x="170" y="20" width="165" height="92" rx="10" fill="#d9a05f"/><rect x="179" y="29" width="147" height="74" rx="5" fill="#1d5a4f"/>
  <path d="M206 78q12-30 30-8t32-14" fill="none" stroke="#d3efe3" stroke-width="4" stroke-linecap="round"/><path d="M290 48l4 9 10 1-7 7 2 10-9-5-9 5 2-10-7-7 10-1z" fill="none" stroke="#ffe27a" stroke-width="3.5" stroke-linejoin="round"/>
  <rect x="196" y="111" width="20" height="5" rx="2.5" fill="#fff"/><rect x="366" y="118" width="38" height="34" rx="7" fill="#c2613f"/><rect x="366" y="118" width="30" height="34" rx="7" fill="#e07a52"/>${part('bush', 384, 123, { size: 0.62, color: '#4fae6e' })}
  ${DESKS.join('')}
  <g transform="translate(212 194)"><path d="M26-3q14-1 10-12" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/><path d="M-18 0q-3-20 18-20t28 20z" fill="#e9ddf2"/><path d="M-18 0q-3-19 16-20t24 20z" fill="#fff"/><path d="M-28-12l1-9 7 4h5l7-4 1 9q1 12-11 12t-10-12z" fill="#fff"/><path d="M-23-7q2 2 4 0M-14-7q2 2 4 0" fill="none" stroke="#5b5180" stroke-width="1.800" stroke-linecap="round"/></g>`,
);

/** Bexi with a letter, at the post box before the first message. */
const POST = scene(
  360,
  200,
  `<path d="M14 172q40-42 112-34t118-6t102 34q12 22-26 24H44q-44 0-30-18z" fill="#e0f5e4"/><path d="M26 180q60-22 154-14t152 10q-8 18-40 18H66q-38 0-40-14z" fill="#bfe8c4"/>
  ${part('tree', 322, 168, { size: 0.72, color: '#8fd69b' })}${part('flower', 40, 180, { size: 0.34, color: '#fb9bb4' })}
  <ellipse cx="238" cy="181" rx="42" ry="6" fill="#172554" opacity=".2"/><path d="M230 110h16v70h-16z" fill="#7c4a1e"/><path d="M230 110h9v70h-9z" fill="#a9713a"/>
  <path d="M198 118V82a32 32 0 0 1 32-32h26a32 32 0 0 1 32 32v36z" fill="#9f1239"/><path d="M198 115V82a32 32 0 0 1 32-32h22a32 32 0 0 1 32 32v33z" fill="#f43f5e"/><path d="M206 82a24 24 0 0 1 20-24" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".5"/>
  <rect x="216" y="80" width="50" height="10" rx="5" fill="#4c0519"/><path d="M280 87h14V56h20v15h-13v23h-21z" fill="#fbbf24"/>
  <ellipse cx="126" cy="183" rx="46" ry="6" fill="#172554" opacity=".2"/><g transform="translate(126 66) scale(1.180)">${bexi({ arms: [18, 104], gaze: [1, -0.4], antenna: -10 })}</g>
  <g transform="translate(192 112) rotate(-14)"><rect x="-21" y="-14" width="42" height="29" rx="4" fill="#c7b9ee"/><rect x="-21" y="-14" width="40" height="27" rx="4" fill="#fff"/><path d="M-19-11L-1 3l18-14" fill="none" stroke="#a78bfa" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/><circle cx="-1" cy="4" r="4" fill="#ff5c8a"/></g>`,
);

/**
 * The keys are relative paths, the values finished SVG text that is built once when the module
 * loads. Both chalk sprites come from one function, so a change to the pose reaches left and right
 * together: -1 gives arms [112, 16] and an antenna of -7, 1 gives [16, 112] and 7.
 */
export const CLASSROOM_PICTURES = {
  'sprites/bexi-chalk-left.svg': withChalk(-1),
  'sprites/bexi-chalk-right.svg': withChalk(1),
  'illustrations/empty-classroom.svg': ROOM,
  'illustrations/first-letter.svg': POST,
};
