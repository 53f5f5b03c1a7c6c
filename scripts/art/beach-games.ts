import { BEXI_VARIANTS, bexi } from './bexi.ts';
import { scene } from './parts.ts';

/**
 * Three games share the picture of the beach and its crystal. On the cards of these two, what they
 * are played with covers the crystal, which belongs to the third.
 */

const net = (from: number, to: number, step: number, line: (at: number) => string) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, index) =>
    line(from + index * step),
  ).join('');

const GOAL = `
  <ellipse cx="446" cy="352" rx="170" ry="18" fill="#b7793f" opacity=".45"/>
  <path d="M300 350v-190q0-92 92-92h108q92 0 92 92v190z" fill="#17154a"/>
  <clipPath id="net"><path d="M312 350v-188q0-82 82-82h104q82 0 82 82v188z"/></clipPath>
  <g clip-path="url(#net)"><rect x="300" y="60" width="300" height="300" fill="#2c3a9e"/>
    <path d="M300 318h300v40H300z" fill="#1f2a7a"/>
    <path d="${net(320, 580, 26, (x) => `M${x} 60v300`)}${net(92, 340, 26, (y) => `M300 ${y}h300`)}" stroke="#a5b4fc" stroke-width="2.5" opacity=".55"/></g>
  <path d="M300 350v-190q0-92 92-92h108q92 0 92 92v190" fill="none" stroke="#b91c5c" stroke-width="22" stroke-linecap="round"/>
  <path d="M298 348v-188q0-92 92-92h108q92 0 92 92v188" fill="none" stroke="#ff5c8a" stroke-width="16" stroke-linecap="round"/>`;

/** The ball comes from Bexi's hand. */
const BALL = `
  <g fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".9"><path d="M268 232l34-8M262 258l38-2M274 286l28 2"/></g>
  <g transform="translate(346 252)"><circle r="33" cx="3" cy="3" fill="#c2760c"/><circle r="32" fill="#ffd23f"/>
    <path d="M-32-4q30 18 64 2M-8-31q-14 30 2 63" fill="none" stroke="#f59e0b" stroke-width="6"/>
    <path d="M-18-12q3-10 13-13" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round"/></g>`;

const CRASH_BALL = `${GOAL}
  <ellipse cx="470" cy="346" rx="62" ry="9" fill="#0b0a30" opacity=".5"/>
  <g transform="translate(470 182) scale(1.66)">${bexi({ colors: BEXI_VARIANTS.secondary, arms: [112, 96], gaze: [-1, 0.3], antenna: 14 })}</g>
  ${BALL}`;

const FACES = {
  five: [
    [-20, -20],
    [20, -20],
    [0, 0],
    [-20, 20],
    [20, 20],
  ],
  three: [
    [-20, -20],
    [0, 0],
    [20, 20],
  ],
};

const die = (x: number, y: number, size: number, turn: number, face: keyof typeof FACES) => `
  <ellipse cx="${x + 4}" cy="${y + 46 * size}" rx="${52 * size}" ry="${9 * size}" fill="#b7793f" opacity=".45"/>
  <g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><rect x="-38" y="-36" width="82" height="82" rx="20" fill="#b8aee0"/>
    <rect x="-42" y="-42" width="82" height="82" rx="20" fill="#fff"/>
    <g fill="#7c3aed" transform="translate(-1 -1)">${FACES[face].map(([dx, dy]) => `<circle cx="${dx}" cy="${dy}" r="8.5"/>`).join('')}</g></g>`;

/** A maze from above, with the flag in its middle. */
const MAZE = `
  <ellipse cx="446" cy="346" rx="160" ry="16" fill="#b7793f" opacity=".45"/>
  <rect x="318" y="72" width="264" height="272" rx="34" fill="#4c1d95"/><rect x="314" y="64" width="264" height="268" rx="34" fill="#7c3aed"/>
  <rect x="332" y="82" width="228" height="232" rx="20" fill="#ede9fe"/>
  <path d="M370 82v42h44M332 162h38v76M560 124h-64v40M456 82v42M406 164h-2v74h44M496 204h64M496 204v74h-50M370 314v-40h38M522 314v-38" fill="none" stroke="#7c3aed" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M449 222v-62" stroke="#92400e" stroke-width="7" stroke-linecap="round"/><path d="M452 158q20-10 40 2q-14 6-10 18q-16-8-30 2z" fill="#ff5c8a"/>`;

const CONFETTI = [
  [296, 60, '#2dd4a7', 20],
  [330, 34, '#ff5c8a', -30],
  [404, 28, '#ffd23f', 48],
  [486, 40, '#38bdf8', 12],
  [566, 30, '#ff9f43', -20],
  [604, 92, '#9b7bff', 62],
  [286, 130, '#ffd23f', -12],
]
  .map(
    ([x, y, color, turn]) =>
      `<rect x="-9" y="-5" width="18" height="10" rx="4" fill="${color}" transform="translate(${x} ${y}) rotate(${turn})"/>`,
  )
  .join('');

const PARTY = `${MAZE}${CONFETTI}${die(338, 322, 0.92, -12, 'five')}${die(546, 334, 0.74, 16, 'three')}`;

export const BEACH_GAME_PICTURES = {
  'illustrations/play-crash-ball.svg': scene(640, 400, CRASH_BALL),
  'illustrations/play-party.svg': scene(640, 400, PARTY),
};
