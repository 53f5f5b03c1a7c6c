import { type PointerEvent, useRef } from 'react';

/** A press that wanders less than this many pixels, across and down together, is no drag. */
const SLACK = 3;

interface Press {
  x: number;
  y: number;
  moved: boolean;
}

/**
 * The handlers of an element whose content is dragged with the primary button or a finger.
 * `takes` tells whether a press on this target is one; `onDrag` gets every move in pixels.
 */
export function useDrag(
  takes: (target: EventTarget) => boolean,
  onDrag: (dx: number, dy: number) => void,
) {
  const press = useRef<Press>(null);

  const release = ({ currentTarget, pointerId }: PointerEvent<HTMLElement>) => {
    if (!press.current) return;
    press.current = null;
    currentTarget.style.cursor = '';
    if (currentTarget.hasPointerCapture(pointerId)) currentTarget.releasePointerCapture(pointerId);
  };

  return {
    onPointerDown: (event: PointerEvent<HTMLElement>) => {
      if (event.button !== 0 || !takes(event.target)) return;
      press.current = { x: event.clientX, y: event.clientY, moved: false };
      event.currentTarget.setPointerCapture(event.pointerId);
    },
    onPointerMove: ({ clientX, clientY, currentTarget }: PointerEvent<HTMLElement>) => {
      const from = press.current;
      if (!from) return;
      const dx = clientX - from.x;
      const dy = clientY - from.y;
      if (!from.moved && Math.abs(dx) + Math.abs(dy) < SLACK) return;
      press.current = { x: clientX, y: clientY, moved: true };
      currentTarget.style.cursor = 'grabbing';
      onDrag(dx, dy);
    },
    onPointerUp: release,
    onPointerCancel: release,
  };
}
