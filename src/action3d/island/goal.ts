import { FIRST_ARROWS, ISLAND_ITEMS } from './code-lines.ts';
import { linesFound } from './rules.ts';
import type { IslandWorld, Spot } from './state.ts';

/** What there is to do next on the island. */
export type IslandTask = 'arrows' | 'boulder' | 'roam' | 'gate';

export function taskOf(world: Pick<IslandWorld, 'program' | 'abilities' | 'items'>): IslandTask {
  if (world.program.length === 0) return 'arrows';
  if (!world.abilities.has('jump')) return 'boulder';
  return linesFound(world) === ISLAND_ITEMS.length ? 'gate' : 'roam';
}

interface Goal {
  readonly at: Spot;
  /** The radius of the light there, wide enough to show around something large. */
  readonly width?: number;
}

/** Where the next task is; undefined while the child only has to look around. */
export function nextGoal(world: IslandWorld): Goal | undefined {
  const task = taskOf(world);
  if (task === 'gate') return { at: world.gates[0]!.pos };
  // Without arrows nothing else can be opened.
  const arrows = world.items.find(({ id }) => id === FIRST_ARROWS.id);
  if (arrows && world.vars.tir <= 0) return { at: arrows.pos };
  if (task !== 'boulder') return undefined;
  const { pos, hp, r } = world.boulders[0]!;
  return { at: pos, width: hp > 0 ? 1.5 * r : undefined };
}
