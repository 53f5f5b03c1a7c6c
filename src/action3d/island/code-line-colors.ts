import type { EffectKind } from './state.ts';

const KIND_COLORS: Readonly<Record<EffectKind, string>> = {
  arrows: '#f59e0b',
  ability: '#22d3ee',
  speed: '#a855f7',
  multiJump: '#f472b6',
  gate: '#4ade80',
  gems: '#38bdf8',
};

/** The same on the island, in messages and in the bag. */
export const itemKindColor = ({ effect }: { effect: { kind: EffectKind } }): string =>
  KIND_COLORS[effect.kind];
