import type { Part } from '../../../models3d/parts/part.ts';
import { itemKindColor } from '../code-line-colors.ts';
import type { EffectKind } from '../state.ts';

/** What a line of code looks like on the island: its shape tells what it does. */

const GLOW = { glow: 0.8, rough: 0.25 } as const;

const CRYSTAL: readonly Part[] = [
  { gem: 0.36, scale: [1, 1.55, 1], opacity: 0.9 },
  { gem: 0.17, at: [0.3, -0.24, 0.08], turn: [0, 0.6, -0.3], scale: [1, 1.5, 1] },
  { gem: 0.14, at: [-0.27, -0.28, -0.06], turn: [0, 1, 0.3], scale: [1, 1.5, 1] },
];

const SHAPES: Readonly<Record<EffectKind, readonly Part[]>> = {
  arrows: CRYSTAL,
  speed: CRYSTAL,
  ability: [
    { capsule: [0.26, 0.42], turn: [0, 0, 0.35] },
    { parts: [{ tube: [0.275, 0.275, 0.1] }], turn: [0, 0, 0.35], color: '#ffffff' },
  ],
  multiJump: [{ ring: [0.34, 0.1] }, { ball: 0.11, at: [0, 0, 0], color: '#ffffff' }],
  gate: [
    { ring: [0.2, 0.07], at: [0, 0.28, 0] },
    { tube: [0.06, 0.06, 0.6], sides: 8, at: [0, -0.2, 0] },
    { box: [0.2, 0.08, 0.08], at: [0.12, -0.3, 0] },
    { box: [0.15, 0.08, 0.08], at: [0.1, -0.44, 0] },
  ],
  gems: [
    { cone: [0.36, 0.46], sides: 8, turn: [Math.PI, 0, 0], at: [0, -0.14, 0], flat: true },
    { tube: [0.2, 0.36, 0.18], sides: 8, at: [0, 0.18, 0], flat: true },
  ],
};

const tokenOf = (kind: EffectKind): readonly Part[] => [
  { parts: SHAPES[kind], color: itemKindColor({ effect: { kind } }), ...GLOW },
];

export const TOKENS: Readonly<Record<EffectKind, readonly Part[]>> = {
  arrows: tokenOf('arrows'),
  speed: tokenOf('speed'),
  ability: tokenOf('ability'),
  multiJump: tokenOf('multiJump'),
  gate: tokenOf('gate'),
  gems: tokenOf('gems'),
};
