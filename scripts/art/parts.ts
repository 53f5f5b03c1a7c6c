/**
 * The things that stand in Bexi's world, each drawn once. Light comes from the upper left: every
 * shape shows a darker rim on its lower right, as Bexi does, and at most one highlight.
 *
 * A part is about 100 units high and stands on (0, 0). `currentColor` is its main colour; what is
 * shaded or lit lies over it in dark blue or white, so one drawing serves every colour.
 */

import { LANDMARKS } from './landmarks.ts';

type Circle = readonly [x: number, y: number, radius: number];

const circles = (list: readonly Circle[]) =>
  list.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('');

/** A shape with its rim: the same outline twice, the lit one moved up and to the left. */
const rimmed = (shape: string, [dx, dy] = [-3, -3.5]) =>
  `<g fill="currentColor">${shape}</g><g fill="#172554" opacity=".3">${shape}</g>
  <g fill="currentColor" transform="translate(${dx} ${dy})">${shape}</g>`;

const SHINE = 'fill="none" stroke="#fff" stroke-linecap="round" opacity=".45"';

const CROWN = circles([
  [-21, -58, 20],
  [20, -56, 19],
  [-11, -80, 20],
  [13, -78, 18],
  [0, -60, 24],
]);
const BUSH = circles([
  [-26, -12, 16],
  [0, -22, 22],
  [27, -13, 17],
]);
const CLOUD = circles([
  [-42, -17, 17],
  [-18, -31, 25],
  [14, -27, 27],
  [42, -16, 16],
]);

const window = (x: number, y: number, size = 12) =>
  `<rect x="${x - size / 2}" y="${y}" width="${size}" height="${size * 1.2}" rx="${size / 2.4}" fill="#fde047"/>`;

const tower = (x: number, width: number, height: number, roof: number) => `
  <rect x="${x - width / 2}" y="${-height}" width="${width}" height="${height}" fill="#fff7ed"/>
  <rect x="${x + width * 0.2}" y="${-height}" width="${width * 0.3}" height="${height}" fill="#fed7aa"/>
  <path d="M${x - width * 0.68} ${-height}L${x} ${-height - roof}L${x + width * 0.68} ${-height}z" fill="currentColor" stroke="currentColor" stroke-width="3" stroke-linejoin="round"/>
  <path d="M${x + width * 0.2} ${-height}L${x} ${-height - roof}L${x + width * 0.68} ${-height}z" fill="#172554" opacity=".25"/>`;

export const PARTS = {
  ...LANDMARKS,

  tree: `<path d="M-6 0q3-22 1-44h10q-2 22 1 44z" fill="#92400e"/>
    <path d="M-6 0q3-22 1-44h4q0 22-1 44z" fill="#b45309"/>
    ${rimmed(CROWN)}<path d="M-34-66q3-20 19-26" ${SHINE} stroke-width="5"/>`,

  pine: `<path d="M-5 0v-34h10v34z" fill="#92400e"/>
    ${rimmed('<path d="M0-100q6 0 9 8l11 24q3 7-3 8l12 22q4 8-4 9h-50q-8-1-4-9l12-22q-6-1-3-8l11-24q3-8 9-8z"/>', [-2.5, -2])}
    <path d="M-13-66l9-19" ${SHINE} stroke-width="4"/>`,

  bush: `${rimmed(`${BUSH}<rect x="-42" y="-16" width="86" height="18" rx="9"/>`, [-2, -3])}<path d="M-15-28q5-9 15-10" ${SHINE} stroke-width="4"/>`,

  cloud: `<g fill="#bfdbfe">${CLOUD}<rect x="-58" y="-24" width="116" height="24" rx="12"/></g>
    <g fill="#fff" transform="translate(-2 -5)">${CLOUD}<rect x="-57" y="-23" width="114" height="22" rx="11"/></g>`,

  house: `<rect x="14" y="-88" width="12" height="30" rx="3" fill="#9a3412"/>
    <rect x="-32" y="-56" width="64" height="56" rx="6" fill="#fff7ed"/>
    <path d="M16-56h16v50a6 6 0 0 1-6 6h-10z" fill="#fed7aa"/>
    <path d="M-38-50q-8 0-4-6l36-38q6-6 12 0l36 38q4 6-4 6z" fill="currentColor"/>
    <path d="M10-50l-8-48q2 0 4 4l36 38q4 6-4 6z" fill="#172554" opacity=".25"/>
    <path d="M-10 0v-20a10 10 0 0 1 20 0v20z" fill="#b45309"/>
    ${window(-21, -38, 12)}${window(21, -38, 12)}<circle cy="-66" r="7" fill="#fde047"/>`,

  castle: `${tower(-34, 22, 52, 34)}${tower(34, 22, 58, 34)}
    <path d="M0-134v-20" stroke="#92400e" stroke-width="3"/><path d="M1-154q10-5 20 1q-9 3-6 9q-8-4-14 0z" fill="#facc15"/>
    ${tower(0, 34, 88, 46)}
    <path d="M-46 0v-34h10v6h10v-6h10v6h10v-6h12v6h10v-6h10v6h10v-6h10v34z" fill="#ffedd5"/>
    <path d="M22 0v-28h6v-6h8v6h2v-6h8v34z" fill="#fdba74" opacity=".7"/>
    <path d="M-10 0v-14a10 10 0 0 1 20 0v14z" fill="#9a3412"/>
    ${window(0, -72, 11)}${window(-34, -46, 8)}${window(34, -50, 8)}`,

  mushroom: `<path d="M-13 0q-4-20 2-44h22q6 24 2 44q-13 5-26 0z" fill="#fff7ed"/>
    <path d="M4 2q3-22 0-46h7q6 24 2 44q-4 2-9 2z" fill="#fed7aa"/>
    ${rimmed('<path d="M-42-38q0-46 42-46t42 46q0 8-10 7q-32-6-64 0q-10 1-10-7z"/>', [-2, -3])}
    <g fill="#fff"><ellipse cx="-18" cy="-58" rx="8" ry="7"/><circle cx="8" cy="-72" r="6"/><ellipse cx="24" cy="-52" rx="6" ry="7"/><circle cx="0" cy="-48" r="4"/></g>`,

  flower: `<path d="M0-18q16-2 22-18q-19 0-22 18z" fill="#15803d"/><path d="M0-10q-16-2-22-16q19-2 22 16z" fill="#16a34a"/>
    <path d="M0 0q-3-30 0-62" fill="none" stroke="#15803d" stroke-width="5" stroke-linecap="round"/>
    ${rimmed(
      circles([
        [0, -94, 13],
        [19, -80, 13],
        [12, -58, 13],
        [-12, -58, 13],
        [-19, -80, 13],
      ]),
      [-1.5, -2],
    )}<circle cy="-74" r="11" fill="#fef08a"/>`,

  balloon: `<path d="M-10-16L-22-52M10-16L22-52" stroke="#92400e" stroke-width="2"/>
    <rect x="-12" y="-18" width="24" height="18" rx="5" fill="#d97706"/><path d="M5-18h2a5 5 0 0 1 5 5v8a5 5 0 0 1-5 5h-2z" fill="#92400e"/>
    <path d="M-42-102a42 42 0 0 1 84 0c0 24-18 36-22 52h-40c-4-16-22-28-22-52z" fill="currentColor"/>
    <path d="M-18-138q18-10 36 0q8 20 6 44q-3 26-10 44h-28q-7-18-10-44q-2-24 6-44z" fill="#fff7ed"/>
    <path d="M-8-143q8-2 16 0q3 22 3 49q-1 26-4 44h-14q-3-18-4-44q0-27 3-49z" fill="currentColor"/>
    <path d="M16-141a42 42 0 0 1 26 39c0 24-18 36-22 52h-10c14-20 26-54 6-91z" fill="#172554" opacity=".2"/>
    <path d="M-34-104q1-20 14-29" ${SHINE} stroke-width="5"/>`,

  star: `${rimmed('<path d="M0-100q6 0 9 7l10 22l24 3q16 3 5 15l-18 17l5 24q2 15-12 8l-23-12l-23 12q-14 7-12-8l5-24l-18-17q-11-12 5-15l24-3l10-22q3-7 9-7z"/>')}
    <path d="M-11-80l-5 12" fill="none" stroke="#fff" stroke-linecap="round" stroke-width="7" opacity=".8"/>`,

  cat: `<path d="M20-8q26 2 24-20q-2-14-10-12" fill="none" stroke="currentColor" stroke-width="8" stroke-linecap="round"/>
    ${rimmed('<path d="M-24 0q-6-46 24-48q30 2 24 48q-24 5-48 0z"/>', [-2, -2])}
    <path d="M-11 0q-2-28 11-28t11 28q-11 3-22 0z" fill="#fff7ed"/>
    ${rimmed('<path d="M-32-58q0-18 1-32q1-8 8-4l13 9q10-2 20 0l13-9q7-4 8 4q1 14 1 32q-2 22-32 22t-32-22z"/>', [-1.5, -2.5])}
    <ellipse cx="-13" cy="-62" rx="5" ry="6.5" fill="#2b2150"/><ellipse cx="12" cy="-62" rx="5" ry="6.5" fill="#2b2150"/>
    <circle cx="-14.5" cy="-65" r="2" fill="#fff"/><circle cx="10.5" cy="-65" r="2" fill="#fff"/>
    <path d="M-6-50q3 4 5.5 0q2.5 4 5.5 0" fill="none" stroke="#2b2150" stroke-width="2.5" stroke-linecap="round"/>
    <circle cx="-22" cy="-52" r="4" fill="#fb7185" opacity=".6"/><circle cx="21" cy="-52" r="4" fill="#fb7185" opacity=".6"/>`,

  /** A command of a program, as a step to walk on. */
  block: `<path d="M-50-26a8 8 0 0 1 8-8h14q4 0 5 4q2 6 9 6t9-6q1-4 5-4h42a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-42q-4 0-5 4q-2 5-9 5t-9-5q-1-4-5-4h-14a8 8 0 0 1-8-8z" transform="translate(0 7)" fill="currentColor"/>
    <path d="M-50-26a8 8 0 0 1 8-8h14q4 0 5 4q2 6 9 6t9-6q1-4 5-4h42a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-42q-4 0-5 4q-2 5-9 5t-9-5q-1-4-5-4h-14a8 8 0 0 1-8-8z" transform="translate(0 7)" fill="#172554" opacity=".35"/>
    <path d="M-50-26a8 8 0 0 1 8-8h14q4 0 5 4q2 6 9 6t9-6q1-4 5-4h42a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8h-42q-4 0-5 4q-2 5-9 5t-9-5q-1-4-5-4h-14a8 8 0 0 1-8-8z" fill="currentColor"/>
    <rect x="2" y="-22" width="34" height="10" rx="5" fill="#fff" opacity=".75"/>`,
} as const;

export type PartName = keyof typeof PARTS;

/** How a part is placed: its size (1 is about 100 units high), colour and strength. */
interface Placing {
  size?: number;
  color?: string;
  turn?: number;
  opacity?: number;
}

/** A part standing at a point of the scene. */
export function part(name: PartName, x: number, y: number, placing: Placing = {}): string {
  const { size = 1, color = '#22c55e', turn, opacity } = placing;
  const spin = turn ? ` rotate(${turn})` : '';
  const strength = opacity ? ` opacity="${opacity}"` : '';
  return `<use href="#${name}" transform="translate(${x} ${y})${spin} scale(${size})" color="${color}"${strength}/>`;
}

/** A whole picture, which defines each part that it uses just once. */
export function scene(width: number, height: number, content: string): string {
  const used = Object.entries(PARTS).filter(([name]) => content.includes(`"#${name}"`));
  const symbols = used.map(([name, drawing]) => `<g id="${name}">${drawing}</g>`).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><defs>${symbols}</defs>${content}</svg>`;
}
