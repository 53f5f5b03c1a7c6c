/** The cards of the two hunters: Bexi follows a bug through a program, and feels for mines. */
import { part, scene } from './parts.ts';
import { cardPicture, glow, sky, standing } from './scenery.ts';

/** A command of the program on its sheet. */
const line = (y: number, width: number, color: string, indent = 0) => `
  <rect x="${318 + indent}" y="${y}" width="${width}" height="26" rx="9" fill="${color}"/><rect x="${330 + indent}" y="${y + 8}" width="${width - 44}" height="9" rx="4.500" fill="#fff" opacity=".8"/>`;

/**
 * Drawn around (0, 0) with no position of its own, so the card and the meadow can place, turn and
 * scale it by a group around it. The legs come first and the body covers their inner ends. The
 * dark ellipse reaches down to 26 and the red one on it to 20, while both end at -34 on top, so
 * the shade shows as a rim below.
 */
const LADYBIRD = `
  <path d="M-26 8l-14 8M-30-6h-16M-24-20l-12-10M26 8l14 8M30-6h16M24-20l12-10" stroke="#2b2150" stroke-width="5" stroke-linecap="round"/>
  <ellipse rx="31" ry="30" cy="-4" fill="#9f1239"/><ellipse rx="31" ry="27" cy="-7" fill="#f43f5e"/><path d="M0-34v57" stroke="#2b2150" stroke-width="4"/>
  <g fill="#2b2150"><circle cx="-15" cy="-16" r="5.500"/><circle cx="15" cy="-16" r="5.500"/><circle cx="-14" cy="4" r="6.500"/><circle cx="14" cy="4" r="6.500"/></g>
  <path d="M-20-30q20-22 40 0q-20 8-40 0z" fill="#2b2150"/><path d="M-9-42l-8-12M9-42l8-12" stroke="#2b2150" stroke-width="4" stroke-linecap="round"/>
  <circle cx="-8" cy="-35" r="4.500" fill="#fff"/><circle cx="8" cy="-35" r="4.500" fill="#fff"/><circle cx="-7" cy="-34" r="2" fill="#2b2150"/><circle cx="9" cy="-34" r="2" fill="#2b2150"/>
  <path d="M-22-18q2-9 10-12" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".7"/>`;

/**
 * The origin is the middle of the lens, so x and y aim the glass and the handle swings around it.
 * A negative turn moves the handle's end to the right: with -24 at (302, 238), the end at 100
 * below comes to about (343, 329). The disc under the pale glass is opaque, so what lies behind
 * does not show through. There is no size here; the meadow wraps the result in a scaled group.
 */
const magnifier = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M0 46v54" stroke="#7c2d12" stroke-width="19" stroke-linecap="round"/><path d="M0 50v48" stroke="#b45309" stroke-width="11" stroke-linecap="round"/><circle r="48" fill="#2b2150"/><circle r="44" fill="#64748b"/><circle r="35" fill="#dff4ff" opacity=".82"/><path d="M-22-8q4-15 18-18" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round"/></g>`;

/**
 * The layers are listed from far to near. The program's lines are 38 apart and 26 high, which
 * leaves a gap of 12. The red wave fills the gap under the third line, from 194 to 206, and runs
 * from 340 to 520, where the ladybird sits. Wave and bug have fixed numbers, so they must be moved
 * by hand when that line moves.
 */
const BUG_CARD = cardPicture(
  sky('#84cc16', '#d9f99d', '#f7fee7'),
  `${part('cloud', 96, 78, { size: 0.6, opacity: 0.9 })}<path d="M-20 246q160-56 340-24t340-16v210H-20z" fill="#a3d977"/><path d="M-20 302q200-34 380-8t300-12v130H-20z" fill="#79c25a"/>
  ${part('tree', 52, 268, { size: 1, color: '#4ca64c' })}${part('flower', 596, 376, { size: 0.56, color: '#fb7185' })}`,
  `<rect x="290" y="40" width="292" height="282" rx="20" fill="#8ea36b"/><rect x="290" y="34" width="292" height="278" rx="20" fill="#fffdf5"/><path d="M312 64h76" stroke="#d6d3c4" stroke-width="9" stroke-linecap="round"/>
  ${line(92, 168, '#f59e0b')}${line(130, 138, '#0ea5e9', 30)}${line(168, 190, '#f43f5e', 30)}${line(206, 138, '#0ea5e9', 30)}${line(244, 150, '#0ea5e9')}
  <path d="M340 198q10 9 20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0" fill="none" stroke="#f43f5e" stroke-width="5" stroke-linecap="round"/>
  <g transform="translate(520 170) rotate(14)">${LADYBIRD}</g>`,
  standing(178, 384, 218, { arms: [18, 96], gaze: [1, -0.7], antenna: -14 }),
  magnifier(302, 238, -24),
);

/** The meadow under a program with a bug, which peeps out of the grass while Bexi looks for it. */
const BUG_MEADOW = scene(
  420,
  250,
  `<path d="M0 116q110-44 230-18t190-14v170H0z" fill="#e3f6d6"/><path d="M0 156q130-34 240-12t180-10v120H0z" fill="#c8ecb6"/>
  ${part('tree', 384, 150, { size: 0.7, color: '#a5dca0' })}${part('bush', 30, 150, { size: 0.5, color: '#a5dca0' })}
  <path d="M262 190q-42-30-84-8t-78-14" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-dasharray="1 15"/>
  <g transform="translate(286 176) rotate(16) scale(1.050)">${LADYBIRD}</g>
  ${standing(92, 226, 136, { arms: [18, 92], gaze: [1, 0], antenna: -14 })}${`<g transform="translate(168 148) scale(.62)">${magnifier(0, 0, -28)}</g>`}
  <path d="M0 214q120-20 230-8t190-6v50H0z" fill="#a9dc92"/>
  ${part('flower', 352, 234, { size: 0.44, color: '#fb9bb4' })}${part('flower', 384, 242, { size: 0.32, color: '#fdba74' })}${part('bush', 250, 240, { size: 0.5, color: '#86c96f' })}${part('flower', 26, 240, { size: 0.36, color: '#b9a2fb' })}`,
);

/** A tile of the field, seen from a little above. */
const tile = (x: number, y: number, content = '') => `
  <g transform="translate(${x} ${y})"><path d="M-52 0l14-34h76l14 34v12h-104z" fill="#7f1d1d" opacity=".45"/><path d="M-52 0l14-34h76l14 34z" fill="#fbd0a8"/><path d="M-46-3l12-28h68l12 28z" fill="#fde4c8"/>${content}</g>`;

/**
 * The shift stands outside the scale, so the middle stays 24 above the tile's near edge at
 * whatever size. The size stands for distance: 0.72 in the back row and 0.92 in the middle one.
 */
const mine = (size: number) => `<g transform="translate(0 -24) scale(${size})">
  <path d="M0-32v64M-32 0h64M-22-22l44 44M22-22l-44 44" stroke="#1e1b4b" stroke-width="9" stroke-linecap="round"/><circle r="25" fill="#1e1b4b"/><circle r="23" cx="-1" cy="-2" fill="#4338ca"/><path d="M-14-8q3-9 12-11" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".8"/><circle r="6.500" fill="#fb7185"/></g>`;

/**
 * The digit is real text, so its look depends on the fonts at hand, with sans-serif as the
 * fallback. It is centred on the tile's middle and keeps one size in all rows, unlike the mines.
 */
const count = (number: number, color: string) =>
  `<text y="-8" text-anchor="middle" font-family="Vazirmatn, sans-serif" font-weight="800" font-size="31" fill="${color}">${number}</text>`;

/**
 * Tiles are not scaled, so depth comes from their spacing: 110 in the back row, then 118 and 126.
 * Rows must run from back to front, because the mine at 330 rises to about 272 and overlaps the
 * row behind it. The detector's plate shares that mine's x of 368, so the two move together.
 */
const MINE_CARD = cardPicture(
  sky('#b91c1c', '#f97316', '#fed7aa'),
  `<circle cx="486" cy="120" r="46" fill="#ffe9a8"/>${glow(486, 120, 130, '#ffe9a8')}
  <path d="M-20 216q150-46 330-18t350-18v240H-20z" fill="#d97742"/><path d="M-20 252h680v170H-20z" fill="#c2613a"/>`,
  `${tile(268, 274, count(1, '#0369a1'))}${tile(378, 274)}${tile(488, 274, mine(0.72))}${tile(598, 274, count(1, '#0369a1'))}
  ${tile(250, 330, count(2, '#15803d'))}${tile(368, 330, mine(0.92))}${tile(486, 330, count(2, '#15803d'))}${tile(604, 330)}
  ${tile(232, 392, count(1, '#0369a1'))}${tile(358, 392, count(2, '#15803d'))}${tile(484, 392)}${tile(610, 392, count(1, '#0369a1'))}`,
  `<path d="M232 318L350 268" stroke="#334155" stroke-width="11" stroke-linecap="round"/><ellipse cx="368" cy="266" rx="36" ry="12" fill="#334155"/><ellipse cx="368" cy="261" rx="36" ry="12" fill="#cbd5e1"/><ellipse cx="368" cy="261" rx="21" ry="6" fill="#334155"/>
  <g fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".9"><path d="M414 246q10 9 9 24M430 232q17 15 15 42"/></g>`,
  standing(150, 390, 226, { arms: [16, 72], gaze: [1, 0.7], antenna: -10 }),
);

/**
 * Keys are the paths of the pictures and values are the drawings, built once when the module
 * loads.
 */
export const HUNTER_PICTURES = {
  'illustrations/home-bug-hunter.svg': BUG_CARD,
  'illustrations/home-mine-hunter.svg': MINE_CARD,
  'illustrations/bug-meadow.svg': BUG_MEADOW,
};
