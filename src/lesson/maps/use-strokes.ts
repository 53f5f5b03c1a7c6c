import { type KeyboardEvent, type PointerEvent, useRef } from 'react';
import type { GridPos } from '../../engine/world-config.ts';
import { cellsOnWay } from './stroke.ts';

interface StrokeHandlers {
  /** The mouse or the arrow keys have gone to another cell, or have left the grid. */
  onPoint: (cell: GridPos | null) => void;
  /** A press begins a stroke; the further cells the pointer enters belong to it. */
  onPaint: (cell: GridPos, begins: boolean) => void;
  /** The press was the first of two fingers: what it painted is undone. */
  onTakeBack: () => void;
}

interface Grid {
  readonly width: number;
  readonly height: number;
  /** The distance from one cell to the next, in pixels. */
  readonly pitch: number;
  /** The cell that the arrow keys have reached. */
  readonly pointed: GridPos | null;
}

const ARROWS: Record<string, GridPos> = {
  ArrowUp: { x: 0, y: -1 },
  ArrowRight: { x: 1, y: 0 },
  ArrowDown: { x: 0, y: 1 },
  ArrowLeft: { x: -1, y: 0 },
};

/**
 * Drawing on a grid of cells with mouse, pen, finger or keys; two fingers scroll instead. The grid
 * captures a pressed pointer and finds cells by its position, not by enter events: a finger only
 * ever enters the element it came down on.
 */
export function useStrokes(grid: Grid, { onPoint, onPaint, onTakeBack }: StrokeHandlers) {
  /** The current stroke: where it has got to, in cells, and the last cell it painted. */
  const stroke = useRef<{ at: GridPos; last: GridPos }>(null);
  const fingers = useRef(new Map<number, { x: number; y: number }>());

  const isInside = ({ x, y }: GridPos) => x >= 0 && x < grid.width && y >= 0 && y < grid.height;

  const placeOf = ({ currentTarget, clientX, clientY }: PointerEvent<HTMLElement>): GridPos => {
    const { left, top } = currentTarget.getBoundingClientRect();
    return { x: (clientX - left) / grid.pitch, y: (clientY - top) / grid.pitch };
  };

  const point = (event: PointerEvent<HTMLElement>) => {
    if (event.pointerType === 'touch') return;
    const place = placeOf(event);
    onPoint(isInside(place) ? { x: Math.floor(place.x), y: Math.floor(place.y) } : null);
  };

  /** Moves the page along with two fingers. */
  const scroll = ({ currentTarget, pointerId, clientX: x, clientY: y }: PointerEvent) => {
    const { size } = fingers.current;
    const from = fingers.current.get(pointerId);
    if (!from) return;
    fingers.current.set(pointerId, { x, y });
    if (size < 2) return;
    currentTarget.closest('[data-scroller]')?.scrollBy((from.x - x) / size, 0);
    window.scrollBy(0, (from.y - y) / size);
  };

  const release = (event: PointerEvent<HTMLElement>) => {
    fingers.current.delete(event.pointerId);
    stroke.current = null;
  };

  return {
    onPointerDown: (event: PointerEvent<HTMLElement>) => {
      if (event.pointerType === 'mouse' && event.button !== 0) return;
      event.currentTarget.setPointerCapture(event.pointerId);
      if (event.pointerType === 'touch') {
        fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
        if (fingers.current.size > 1) {
          if (stroke.current) onTakeBack();
          stroke.current = null;
          return;
        }
      }
      const at = placeOf(event);
      if (!isInside(at)) return;
      const last = { x: Math.floor(at.x), y: Math.floor(at.y) };
      stroke.current = { at, last };
      onPaint(last, true);
    },
    onPointerMove: (event: PointerEvent<HTMLElement>) => {
      point(event);
      scroll(event);
      if (!stroke.current) return;
      const { at } = stroke.current;
      let { last } = stroke.current;
      const next = placeOf(event);
      for (const cell of cellsOnWay(at, next)) {
        if (!isInside(cell) || (cell.x === last.x && cell.y === last.y)) continue;
        last = cell;
        onPaint(cell, false);
      }
      stroke.current = { at: next, last };
    },
    onPointerUp: release,
    onPointerCancel: release,
    onPointerLeave: () => onPoint(null),
    onBlur: () => onPoint(null),
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      const cell = grid.pointed ?? { x: 0, y: 0 };
      const step = ARROWS[event.key];
      const next = step && { x: cell.x + step.x, y: cell.y + step.y };
      if (next && isInside(next)) onPoint(next);
      else if (event.key === 'Enter' || event.key === ' ') onPaint(cell, true);
      else return;
      event.preventDefault();
    },
  };
}
