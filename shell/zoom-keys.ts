import type { Input } from 'electron';

/**
 * Each direction's physical keys and characters. The physical keys cover Persian layouts and the
 * number pad; the characters cover layouts that have the sign on another key.
 */
const ZOOM_KEYS = {
  in: ['Equal', 'NumpadAdd', '+', '='],
  out: ['Minus', 'NumpadSubtract', '-', '_'],
  reset: ['Digit0', 'Numpad0', '0'],
};

type ZoomDirection = keyof typeof ZOOM_KEYS;
const DIRECTIONS = Object.keys(ZOOM_KEYS) as ZoomDirection[];

/** The zoom that a key asks for, if any: Ctrl or Cmd with one of the keys above. */
export function zoomDirection(input: Input): ZoomDirection | undefined {
  if (input.type !== 'keyDown' || !(input.control || input.meta) || input.alt) return undefined;
  return DIRECTIONS.find(
    (direction) =>
      ZOOM_KEYS[direction].includes(input.code) || ZOOM_KEYS[direction].includes(input.key),
  );
}
