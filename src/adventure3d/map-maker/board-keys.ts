import type { FocusEvent, KeyboardEvent, RefObject } from 'react';
import { DIRECTION_DELTA } from '../../engine/directions.ts';
import { DIRECTIONS, type GridPos } from '../../engine/world-config.ts';
import type { PuzzleMap } from '../levels/level.ts';

/** In the order of the directions, as seen from the south. */
const ARROWS = ['ArrowUp', 'ArrowRight', 'ArrowDown', 'ArrowLeft'];

interface BoardKeys {
  map: PuzzleMap;
  pointed: GridPos | null;
  /** From which of the board's sides the child looks: 0 for the south, 1 for the east. */
  side: RefObject<number>;
  onPoint: (square: GridPos | null) => void;
  onPaint: (square: GridPos) => void;
}

/** The arrows go from square to square, as the child sees the board; Enter and Space use the tool. */
export function useBoardKeys({ map, pointed, side, onPoint, onPaint }: BoardKeys) {
  const middle = { x: Math.floor(map.width / 2), y: Math.floor(map.height / 2) };
  return {
    role: 'application',
    tabIndex: 0,
    onFocus: ({ target }: FocusEvent<HTMLElement>) => {
      if (target.matches(':focus-visible')) onPoint(pointed ?? middle);
    },
    onBlur: () => onPoint(null),
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      const arrow = ARROWS.indexOf(event.key);
      const from = pointed ?? middle;
      if (arrow >= 0) {
        const step = DIRECTION_DELTA[DIRECTIONS[(arrow - side.current + 4) % 4]!];
        const [x, y] = [from.x + step.x, from.y + step.y];
        if (x >= 0 && x < map.width && y >= 0 && y < map.height) onPoint({ x, y });
      } else if (event.key === 'Enter' || event.key === ' ') {
        if (!event.repeat) onPaint(from);
      } else return;
      event.preventDefault();
    },
  };
}
