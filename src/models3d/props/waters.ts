import { ADVENTURE_THEMES, type AdventureTheme } from '../adventure-theme.ts';
import { mixedColor } from '../mixed-color.ts';
import type { Part } from '../parts/part.ts';
import { isForest, WORLDS } from '../worlds.ts';

/** Water on one cell of a board, in the colours of its world. */

const wave = (x: number, z: number): Part => ({
  ring: [0.1, 0.016],
  arc: 2,
  at: [x, 0.225, z],
  turn: [-Math.PI / 2, 0, 0.6],
  color: '#f0f9ff',
});

/**
 * A little wider than the square in which it lies, so that it covers the square's sides. It glows a
 * little, or the evening light would turn it grey.
 */
const waterIn = (color: string, deep: string): readonly Part[] => [
  { box: [0.99, 0.42, 0.99], color: deep, rough: 0.15, metal: 0.35, opacity: 0.92 },
  { box: [0.9, 0.01, 0.9], at: [0, 0.22, 0], color, rough: 0.1, opacity: 0.85, glow: 0.35 },
  // Without waves it could be taken for a tile painted blue.
  wave(-0.2, -0.12),
  wave(0.02, -0.08),
  wave(0.2, 0.24),
];

const FOREST = waterIn('#7cc3ff', '#2f6fd6');
const CLEAR = '#5fd0f5';

const waterOf = (theme: AdventureTheme): readonly Part[] => {
  if (isForest(theme)) return FOREST;
  const { water } = WORLDS[theme];
  return waterIn(mixedColor(water, CLEAR, 0.55), water);
};

export const WATERS = Object.fromEntries(
  ADVENTURE_THEMES.map((theme) => [theme, waterOf(theme)]),
) as Readonly<Record<AdventureTheme, readonly Part[]>>;
