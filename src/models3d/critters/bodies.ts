import type { Part } from '../parts/part.ts';
import * as candy from './candy.ts';
import type { Body } from './features.ts';
import * as ice from './ice.ts';
import type { CritterKind } from './kinds.ts';
import * as moon from './moon.ts';
import * as mountain from './mountain.ts';
import * as scrap from './scrap.ts';
import * as sea from './sea.ts';
import * as toyland from './toyland.ts';

const BODIES: Readonly<Record<CritterKind, Body>> = {
  ...candy,
  ...mountain,
  ...toyland,
  ...ice,
  ...sea,
  ...scrap,
  ...moon,
};

interface Moods {
  readonly calm: readonly Part[];
  readonly angry: readonly Part[];
}

/** Each creature with both of its faces; those of the friendly ones are the same. */
export const CRITTERS = Object.fromEntries(
  Object.entries(BODIES).map(([kind, body]) => [kind, { calm: body(false), angry: body(true) }]),
) as Readonly<Record<CritterKind, Moods>>;
