import { expect, test } from 'vitest';
import { CRITTERS } from './bodies.ts';
import { Critter } from './Critter.tsx';
import { type CritterKind, FRIENDLY_KINDS } from './kinds.ts';

test.each([
  ['wolf', undefined, 'angry'],
  ['wolf', '', 'angry'],
  ['wolf', 'angry', 'angry'],
  ['wolf', 'happy', 'calm'],
  ['duck', undefined, 'calm'],
] as const)('a %s in the mood "%s" looks %s', (kind, mood, face) => {
  expect(Critter({ kind, mood })).toMatchObject({ props: { parts: CRITTERS[kind][face] } });
});

test('only the friendly kinds look the same in every mood', () => {
  const oneFaced = Object.entries(CRITTERS)
    .filter(([, { calm, angry }]) => JSON.stringify(calm) === JSON.stringify(angry))
    .map(([kind]) => kind);
  expect(oneFaced.sort()).toEqual([...FRIENDLY_KINDS].sort());
});

test.each(['dragon', 'constructor'])('nothing is drawn for the unknown kind %s', (kind) => {
  expect(Critter({ kind: kind as CritterKind })).toBeNull();
});
