import type { WorldConfig } from '../../engine/world-config.ts';

/** The sizes of maps that a child can make, in cells. */
export const MAP_SIZES = { width: { min: 2, max: 30 }, height: { min: 1, max: 20 } } as const;

/** The empty map with which the editor opens. */
export const DEFAULT_MAP: WorldConfig = {
  width: 8,
  height: 6,
  robot: { position: { x: 0, y: 0 }, direction: 'east' },
};
