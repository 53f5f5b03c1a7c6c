/** How far the code editor and the game view can be zoomed, and how the child has left them. */
import { readText, writeText } from '../kit/storage.ts';
import type { StorageKey } from '../kit/storage-keys.ts';
import type { ZoomDirection } from './zoom-router.ts';

export const CODE_ZOOM_MIN = 0.6;
export const CODE_ZOOM_MAX = 2.6;
export const CODE_ZOOM_STEP = 0.1;

/** The game view's zoom as a multiple of the zoom that shows its whole world. */
export const GAME_ZOOM_MIN = 0.5;
export const GAME_ZOOM_MAX = 3;

const CODE_ZOOM_KEY = 'bexi:code-zoom:v1';
const GAME_ZOOM_KEY = 'bexi:game-zoom:v1';

/** A stored zoom; 1 when there is none or it is out of range. */
function loadZoom(key: StorageKey, min: number, max: number): number {
  const zoom = Number(readText(key) ?? 1);
  return zoom >= min && zoom <= max ? zoom : 1;
}

export const loadCodeZoom = (): number => loadZoom(CODE_ZOOM_KEY, CODE_ZOOM_MIN, CODE_ZOOM_MAX);
export const saveCodeZoom = (zoom: number): boolean => writeText(CODE_ZOOM_KEY, String(zoom));

/** The code zoom one step on, always a whole number of tenths. */
export function stepCodeZoom(current: number, direction: ZoomDirection): number {
  if (direction === 'reset') return 1;
  const next = current + (direction === 'in' ? CODE_ZOOM_STEP : -CODE_ZOOM_STEP);
  return Math.min(CODE_ZOOM_MAX, Math.max(CODE_ZOOM_MIN, Math.round(next * 10) / 10));
}

export const loadGameZoom = (): number => loadZoom(GAME_ZOOM_KEY, GAME_ZOOM_MIN, GAME_ZOOM_MAX);
export const saveGameZoom = (zoom: number): boolean => writeText(GAME_ZOOM_KEY, String(zoom));
