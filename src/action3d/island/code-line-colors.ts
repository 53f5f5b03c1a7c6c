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

const LINE_COLORS: readonly (readonly [beginning: string, color: string])[] = [
  ['tir', KIND_COLORS.arrows],
  ['jump', KIND_COLORS.ability],
  ['dash', KIND_COLORS.ability],
  ['sorat', KIND_COLORS.speed],
  ['repeat', KIND_COLORS.multiJump],
  ['dar', KIND_COLORS.gate],
];

/** In the bag a line has the colour that it had on the island. */
export const programLineColor = (line: string): string =>
  LINE_COLORS.find(([beginning]) => line.startsWith(beginning))?.[1] ?? KIND_COLORS.gems;
