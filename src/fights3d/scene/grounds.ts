import type { AdventureTheme } from '../../models3d/adventure-theme.ts';
import type { GroundColors } from '../../models3d/ground.ts';
import type { InstancePlace, Part } from '../../models3d/parts/part.ts';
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

/** Round hills behind the boss, half lost in the haze, so that its outline stays clear. */
export const MOUND: readonly Part[] = [{ dome: 1, open: true, color: '#ffffff', airy: true }];

/** How far from a floor's middle the scenery reaches, which no hill may bury. */
const SCENERY = 14.5;

/** The hills, none nearer to the middle of the place than `nearest`. */
export const moundsOf = (color: string, nearest = 15): InstancePlace[] =>
  Array.from({ length: 15 }, (_, index) => {
    const angle = Math.PI * (0.06 + (0.88 * index) / 14);
    const size = 2.4 + 0.9 * ((index * 5) % 4);
    const away = Math.max(nearest + 3.5 * ((index * 7) % 3), SCENERY + size);
    return {
      at: [-Math.cos(angle) * away, -0.3, -Math.sin(angle) * away],
      scale: [size, 0.55 * size, size],
      color,
    };
  });
