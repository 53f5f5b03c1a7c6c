import type { AdventureTheme } from '../../models3d/adventure-theme.ts';
import type { GroundColors } from '../../models3d/ground.ts';
import { WORLDS } from '../../models3d/worlds.ts';

/** The land around an arena, in a tone that lets its floor and its boss stand out. */
const ARENA_LAND: Readonly<
  Partial<Record<AdventureTheme, readonly [color: string, patch: string]>>
> = {
  // A night colour, like its sky.
  forest: ['#2b7c84', '#37909a'],
  candy: ['#b56a93', '#c27da3'],
  mountain: ['#b9dcf5', '#cbe6f9'],
  toyland: ['#8ed3a0', '#a1dcb0'],
  ice: ['#d4ebfa', '#e3f3fd'],
  sea: ['#1b8f9c', '#249fab'],
  scrap: ['#e2a55c', '#eab473'],
  moon: ['#5b6484', '#677093'],
};

export function arenaGround(theme: AdventureTheme): GroundColors {
  const { ground } = WORLDS[theme];
  const [color, patch] = ARENA_LAND[theme] ?? [ground.color, ground.patch];
  return { ...ground, color, patch };
}
