import { type PointerEvent, useRef } from 'react';

/** A press that wanders less than this many pixels, across and down together, is no drag. */
const SLACK = 3;

interface Press {
  x: number;
  y: number;
  moved: boolean;
}

interface Drag {
  /** Tells whether a press on this target takes hold of the content. */
  takes: (target: EventTarget) => boolean;
  /** Gets every move in pixels. */
  onDrag: (dx: number, dy: number) => void;
  /** Two fingers part by this factor about a point of the page, where one of them rests. */
  onPinch: (factor: number, x: number, y: number) => void;
}

/** The handlers of an element whose content is held by the primary button or by fingers. */
export function useDrag({ takes, onDrag, onPinch }: Drag) {
  /** The presses that hold the content, by the id of their pointer. */
  const presses = useRef(new Map<number, Press>());

  const release = ({ currentTarget, pointerId }: PointerEvent<HTMLElement>) => {
    if (!presses.current.delete(pointerId)) return;
    currentTarget.style.cursor = '';
    if (currentTarget.hasPointerCapture(pointerId)) currentTarget.releasePointerCapture(pointerId);
  };

  return {
    onPointerDown: (event: PointerEvent<HTMLElement>) => {
      if (event.button !== 0 || !takes(event.target)) return;
      presses.current.set(event.pointerId, { x: event.clientX, y: event.clientY, moved: false });
      event.currentTarget.setPointerCapture(event.pointerId);
    },
    onPointerMove: ({ pointerId, clientX, clientY, currentTarget }: PointerEvent<HTMLElement>) => {
      const from = presses.current.get(pointerId);
      if (!from) return;
      const dx = clientX - from.x;
      const dy = clientY - from.y;
      if (!from.moved && Math.abs(dx) + Math.abs(dy) < SLACK) return;
      presses.current.set(pointerId, { x: clientX, y: clientY, moved: true });
      const other = [...presses.current].find(([id]) => id !== pointerId)?.[1];
      if (other) {
        const apart = Math.hypot(from.x - other.x, from.y - other.y);
        const now = Math.hypot(clientX - other.x, clientY - other.y);
        if (apart > 0 && now > 0) onPinch(now / apart, other.x, other.y);
      } else {
        currentTarget.style.cursor = 'grabbing';
        onDrag(dx, dy);
      }
    },
    onPointerUp: release,
    onPointerCancel: release,
  };
}
