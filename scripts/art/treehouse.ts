/** Where Bexi lives: a house in a tree, and stairs of program blocks that lead up to it. */
import { part, scene } from './parts.ts';

const WIDTH = 720;
const HEIGHT = 540;
/** Where everything stands. */
const GROUND = 500;

const TRUNK = `
  <path d="M-78 0q52-60 40-210h76q-12 150 46 210q-26 10-46-8q-34 18-64 0q-24 18-52 8z" fill="#92400e"/>
  <path d="M-78 0q52-60 40-210h46q-12 150 8 204q-20 2-42-2q-24 18-52 8z" fill="#b45309"/>
  <path d="M-18-176q4 74-12 124M8-130q-2 50 10 90" fill="none" stroke="#92400e" stroke-width="7" stroke-linecap="round"/>`;

const LEAVES = [
  [-118, -292, 68],
  [-82, -366, 78],
  [4, -408, 84],
  [90, -360, 78],
  [122, -286, 66],
  [0, -310, 110],
]
  .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`)
  .join('');

/** A cord of lamps between the roof and the leaves. */
const LAMPS = [
  [-118, -254, '#ffd23f'],
  [-90, -244, '#ff5c8a'],
  [-62, -246, '#38bdf8'],
  [66, -246, '#ffd23f'],
  [94, -244, '#ff5c8a'],
  [120, -254, '#38bdf8'],
]
  .map(([x, y, color]) => `<circle cx="${x}" cy="${y}" r="7" fill="${color}"/>`)
  .join('');

const TREE = `${TRUNK}
  <g fill="#15803d" transform="translate(5 8)">${LEAVES}</g><g fill="#22c55e">${LEAVES}</g>
  <path d="M-140-390q12-38 50-48M-38-470q22-16 50-14M-172-300q2-18 12-28" fill="none" stroke="#86efac" stroke-width="10" stroke-linecap="round"/>
  <path d="M-134-262q40 30 84 8M50-254q44 22 86-8" fill="none" stroke="#166534" stroke-width="3.500"/>${LAMPS}
  <path d="M0-388v-34" stroke="#9a3412" stroke-width="6"/><circle cy="-428" r="17" fill="#fde047" opacity=".35"/><circle cy="-428" r="10" fill="#fde047"/><circle cx="-3" cy="-431" r="3" fill="#fff"/>
  ${part('house', 0, -204, { size: 1.9, color: '#fb7185' })}
  <rect x="-112" y="-208" width="224" height="22" rx="11" fill="#92400e"/><rect x="-112" y="-210" width="220" height="17" rx="8" fill="#d97706"/>`;

/** The stairs, from the ground up, as distances from the tree's middle. */
const STAIRS = [
  ['#ff5c8a', 236, -4, 0.78],
  ['#ffd23f', 206, -44, 0.74],
  ['#2dd4a7', 180, -84, 0.7],
  ['#8b5cf6', 158, -124, 0.66],
  ['#38bdf8', 138, -164, 0.62],
] as const;

/** `side` is where the tree stands; Bexi's place is on the other side. */
function treehouse(side: 'left' | 'right'): string {
  const away = side === 'left' ? 1 : -1;
  const middle = side === 'left' ? 200 : WIDTH - 200;
  const at = (distance: number) => middle + away * distance;
  const stairs = STAIRS.toReversed().map(([color, distance, y, size]) =>
    part('block', at(distance), GROUND + y, { size, color }),
  );
  return scene(
    WIDTH,
    HEIGHT,
    `${part('bush', at(-120), GROUND + 2, { size: 0.9, color: '#16a34a' })}
    <g transform="translate(${middle} ${GROUND})">${TREE}</g>
    ${stairs.join('')}
    ${part('mushroom', at(96), GROUND + 14, { size: 0.5, color: '#f43f5e' })}
    ${part('flower', at(-84), GROUND + 22, { size: 0.55, color: '#f472b6' })}
    ${part('flower', at(-140), GROUND + 28, { size: 0.42, color: '#fb923c' })}
    ${part('cat', at(474), GROUND + 12, { size: 0.86, color: '#fb923c' })}`,
  );
}

/** What drifts beside the treehouse; above Bexi the sky stays free for what she says. */
const AIR = scene(
  420,
  170,
  `${part('cloud', 30, 46, { size: 0.5, opacity: 0.85 })}${part('cloud', 152, 104, { size: 0.84 })}
  ${part('balloon', 270, 116, { size: 0.66, color: '#f43f5e' })}`,
);

export const TREEHOUSE_PICTURES = {
  'illustrations/treehouse-left.svg': treehouse('left'),
  'illustrations/treehouse-right.svg': treehouse('right'),
  'illustrations/air.svg': AIR,
};
