import { around, type Part } from '../../../models3d/parts/part.ts';
import { TUFT } from '../../../models3d/props/props.ts';
import { ISLAND_TERRACES, type IslandTerrace } from '../layout.ts';

/** What stands on the beach. The origin of each is its middle, on the sand. */

/** A leaf that rises a little and then hangs down. */
const frond = (droop: number): Part => ({
  parts: [
    { gem: 1, at: [0, 0.06, 0.6], turn: [-0.05, 0, 0], scale: [0.3, 0.09, 0.75] },
    { gem: 1, at: [0, -0.28, 1.6], turn: [droop, 0, 0], scale: [0.26, 0.07, 0.8] },
  ],
});

const TRUNK_STEP = 0.75;
const bend = (segment: number) => 0.035 * segment ** 2;

export const PALM: readonly Part[] = [
  {
    parts: Array.from(
      { length: 5 },
      (_, segment): Part => ({
        tube: [0.2 - 0.012 * segment, 0.15 - 0.012 * segment, 0.86],
        sides: 8,
        at: [bend(segment), 0.4 + TRUNK_STEP * segment, 0],
        turn: [0, 0, -0.09 * segment],
        color: segment % 2 ? '#b98250' : '#a8703f',
      }),
    ),
    flat: true,
    grounded: true,
  },
  {
    parts: [
      { parts: around(3, frond(0.55)), color: '#3fb866' },
      {
        parts: around(3, frond(0.7)),
        turn: [0, Math.PI / 3, 0],
        at: [0, -0.08, 0],
        color: '#2f9f5b',
      },
      {
        parts: around(3, { ball: 0.17, at: [0, -0.2, 0.2], sides: 8 }),
        turn: [0, 0.5, 0],
        color: '#7a4a2b',
      },
    ],
    at: [0.62, 4.0, 0],
    flat: true,
    airy: true,
  },
];

export const STONES: readonly Part[] = [
  {
    parts: [
      { stone: 0.78, at: [0, 0.36, 0], turn: [0.3, 0.7, 0.2], color: '#98a0ad' },
      { stone: 0.36, at: [0.72, 0.14, 0.32], turn: [0.6, 0.2, 0.4], color: '#b3bac6' },
    ],
    grounded: true,
  },
];

/** White ones take the colour of their place. */
export const PEBBLE: readonly Part[] = [{ stone: 1, scale: [1, 0.6, 1], color: '#ffffff' }];

const GOLD = '#f6b73c';
const band = (x: number): Part => ({
  parts: [
    { box: [0.13, 0.6, 0.86], at: [x, 0.3, 0] },
    { tube: [0.43, 0.43, 0.13], sides: 14, at: [x, 0.6, 0], turn: [0, 0, Math.PI / 2] },
  ],
  color: GOLD,
  rough: 0.4,
});

export const CHEST: readonly Part[] = [
  {
    parts: [
      { box: [1.3, 0.6, 0.8], at: [0, 0.3, 0], color: '#a8633a' },
      {
        tube: [0.4, 0.4, 1.28],
        sides: 14,
        at: [0, 0.6, 0],
        turn: [0, 0, Math.PI / 2],
        color: '#c07a48',
      },
      band(-0.42),
      band(0.42),
      { box: [0.24, 0.26, 0.1], at: [0, 0.58, 0.42], color: GOLD, rough: 0.4 },
      { box: [0.06, 0.1, 0.04], at: [0, 0.56, 0.47], color: '#5b3420' },
    ],
    grounded: true,
  },
];

/** How high the middle of the sign's board is, and how far in front its face. */
export const SIGN_FACE = { height: 1.25, front: 0.1 };

export const SIGN: readonly Part[] = [
  {
    parts: [
      { tube: [0.07, 0.09, 1.3], sides: 7, at: [0, 0.65, -0.04], color: '#8a5a34' },
      { box: [1.9, 0.62, 0.12], corner: 0.05, at: [0, SIGN_FACE.height, 0], color: '#a96f42' },
      { box: [1.7, 0.44, 0.04], at: [0, SIGN_FACE.height, 0.06], color: '#8a5a34' },
    ],
    grounded: true,
  },
];

const tuft = (x: number, y: number, z: number, scale: number): Part => ({
  // The shared tuft is white, to be tinted by its place; here it has its own colour.
  parts: TUFT.map((part) => ({ ...part, color: '#4fae62' }) as Part),
  at: [x, y + 0.2 * scale, z],
  scale,
});

/** A block of sandstone in layers, with grass on top. */
const terrace = ({ hw, hd, h }: IslandTerrace): readonly Part[] => [
  {
    parts: [
      { box: [2 * hw, h, 2 * hd], corner: 0.1, at: [0, h / 2 - 0.16, 0], color: '#e3b071' },
      ...Array.from(
        { length: Math.floor(h / 0.9) },
        (_, layer): Part => ({
          box: [2 * hw + 0.05, 0.16, 2 * hd + 0.05],
          at: [0, 0.42 + 0.9 * layer, 0],
          color: '#cf9557',
        }),
      ),
    ],
    grounded: true,
  },
  { box: [2 * hw + 0.12, 0.2, 2 * hd + 0.12], corner: 0.08, at: [0, h - 0.1, 0], color: '#fbe0a6' },
  tuft(0.68 * hw, h, -0.6 * hd, 0.8),
  tuft(-0.72 * hw, h, 0.62 * hd, 0.62),
];

/** In the order of the terraces. */
export const TERRACES = ISLAND_TERRACES.map(terrace);
