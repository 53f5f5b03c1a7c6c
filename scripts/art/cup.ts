/** Bexi with a cup, for those who want one too. */
import { bexi } from './bexi.ts';
import { part, scene } from './parts.ts';

/**
 * Its foot stands on y 0 and its middle on x 0. The yellow shape repeats the amber one 8 units
 * narrower, which leaves a shaded strip along the right side.
 */
const CUP = `<path d="M-22-60h-14q-8 0-7 9q3 22 25 25M22-60h14q8 0 7 9q-3 22-25 25" fill="none" stroke="#f59e0b" stroke-width="7" stroke-linecap="round"/>
  <path d="M-27-68h54q0 50-20 54v6h14q5 0 5 5v7h-52v-7q0-5 5-5h14v-6q-20-4-20-54z" fill="#f59e0b"/>
  <path d="M-27-68h46q0 48-17 54v6h8v12h-36v-7q0-5 5-5h14v-6q-20-4-20-54z" fill="#fde047"/>
  <ellipse cy="-68" rx="27" ry="6" fill="#fef3c7"/>
  <path d="M-17-56q1 18 8 26" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".8"/>`;

/**
 * The cup follows Bexi in the string and so lies in front of it. Its foot at y 246 and the ground
 * shadow at 248 belong together.
 */
export const CUP_PICTURES = {
  'illustrations/bexi-cup.svg': scene(
    300,
    260,
    `<ellipse cx="160" cy="248" rx="120" ry="9" fill="#172554" opacity=".14"/>
    ${part('star', 40, 92, { size: 0.32, color: '#fbbf24', turn: -14 })}
    ${part('star', 262, 70, { size: 0.24, color: '#38bdf8', turn: 12 })}
    ${part('star', 222, 36, { size: 0.17, color: '#ff5c8a' })}
    <g transform="translate(124 34) scale(2.14)">${bexi({ arms: [30, 96], eyes: 'happy', antenna: -6 })}</g>
    <g transform="translate(222 246) scale(1.28)">${CUP}</g>`,
  ),
};
