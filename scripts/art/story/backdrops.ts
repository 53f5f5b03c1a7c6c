import { BIRDS_HILLS, GARDEN_BLOOM, GARDEN_DAY, OCEAN_REEF, RIVER_BRIDGE } from './by-day.ts';
import { CAVE_DARK, FESTIVAL_NIGHT, FOREST_DARK, NIGHT_LAWN } from './by-night.ts';

/** Where the stories play. */
export const STORY_BACKDROPS: Record<string, string> = {
  'sprites/story/ocean-reef.svg': OCEAN_REEF,
  'sprites/story/river-bridge.svg': RIVER_BRIDGE,
  'sprites/story/birds-hills.svg': BIRDS_HILLS,
  'sprites/story/garden-day.svg': GARDEN_DAY,
  'sprites/story/garden-bloom.svg': GARDEN_BLOOM,
  'sprites/story/cave-dark.svg': CAVE_DARK,
  'sprites/story/forest-dark.svg': FOREST_DARK,
  'sprites/story/night-lawn.svg': NIGHT_LAWN,
  'sprites/story/festival-night.svg': FESTIVAL_NIGHT,
};
