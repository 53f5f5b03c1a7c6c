import {
  type PointerEvent as ReactPointerEvent,
  type RefObject,
  useEffect,
  useRef,
  useState,
} from 'react';
import { type BlockList, findBlock, isContainer } from './block.ts';
import {
  canDrop,
  type DragSource,
  type DropTarget,
  positionInRow,
  type Slot,
  sameTarget,
} from './drop.ts';

/** How far a mouse or pen goes before a press becomes a drag. */
const POINTER_DRAG_PX = 5;
/** How far a finger may tremble, and how long it rests, before it drags rather than scrolls. */
const TOUCH_SLOP_PX = 12;
const TOUCH_HOLD_MS = 220;
const VIBRATE_MS = 20;

/** Near its edges the program list scrolls along, this much for every move. */
const SCROLL_BAND_PX = 44;
const SCROLL_STEP_PX = 10;

interface Options {
  /** The scrolling program list. */
  list: RefObject<HTMLElement | null>;
  /** The picture that follows the pointer while something is dragged. */
  ghost: RefObject<HTMLElement | null>;
  program: BlockList;
  disabled: boolean;
  onDrop: (source: DragSource, target: DropTarget) => void;
}

export interface BlockDrag {
  /** What is being dragged, once a press has become a drag. */
  dragged: DragSource | null;
  /** Where the dragged block would land now. */
  target: DropTarget | null;
  press: (event: ReactPointerEvent, source: DragSource) => void;
  /** True for the click that the end of a drag produces. */
  endedJustNow: () => boolean;
}

/** Turns presses on blocks and palette buttons into drags, for mouse, pen and finger alike. */
export function useBlockDrag(options: Options): BlockDrag {
  const [dragged, setDragged] = useState<DragSource | null>(null);
  const [target, setTarget] = useState<DropTarget | null>(null);
  const justEnded = useRef(false);
  const endPress = useRef<(() => void) | null>(null);
  const latest = useRef(options);
  latest.current = options;

  useEffect(() => () => endPress.current?.(), []);

  function press(event: ReactPointerEvent, source: DragSource) {
    if (latest.current.disabled || endPress.current) return;
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    const { pointerId, pointerType, clientX: startX, clientY: startY } = event;
    const isTouch = pointerType === 'touch';
    let dragging = false;
    let landing: DropTarget | null = null;

    const follow = (x: number, y: number) => {
      const { ghost, list, program } = latest.current;
      ghost.current?.style.setProperty('translate', `${x + 12}px ${y + 12}px`);
      const found = hitTestDrop(x, y, list.current, program);
      landing = found && canDrop(program, source, found) ? found : null;
      setTarget((last) => (sameTarget(last, landing) ? last : landing));
    };
    const begin = (x: number, y: number) => {
      dragging = true;
      document.body.style.userSelect = 'none';
      navigator.vibrate?.(VIBRATE_MS);
      setDragged(source);
      follow(x, y);
    };
    const hold = isTouch ? setTimeout(begin, TOUCH_HOLD_MS, startX, startY) : undefined;

    const onMove = (move: PointerEvent) => {
      if (move.pointerId !== pointerId) return;
      if (!dragging) {
        const way = Math.hypot(move.clientX - startX, move.clientY - startY);
        if (way <= (isTouch ? TOUCH_SLOP_PX : POINTER_DRAG_PX)) return;
        // A finger that sets off at once is scrolling.
        if (isTouch) end();
        else begin(move.clientX, move.clientY);
        return;
      }
      autoScroll(latest.current.list.current, move.clientY);
      follow(move.clientX, move.clientY);
    };
    const onUp = (up: PointerEvent) => {
      if (up.pointerId !== pointerId) return;
      if (dragging) {
        follow(up.clientX, up.clientY);
        if (landing && !latest.current.disabled) latest.current.onDrop(source, landing);
      }
      end();
    };
    const onCancel = (cancel: PointerEvent) => {
      if (cancel.pointerId === pointerId) end();
    };
    const keepStill = (event: Event) => {
      if (dragging) event.preventDefault();
    };

    function end() {
      clearTimeout(hold);
      endPress.current = null;
      window.removeEventListener('pointermove', onMove);
      window.removeEventListener('pointerup', onUp);
      window.removeEventListener('pointercancel', onCancel);
      window.removeEventListener('touchmove', keepStill);
      window.removeEventListener('contextmenu', keepStill);
      if (!dragging) return;
      document.body.style.userSelect = '';
      setDragged(null);
      setTarget(null);
      justEnded.current = true;
      setTimeout(() => {
        justEnded.current = false;
      });
    }

    endPress.current = end;
    window.addEventListener('pointermove', onMove);
    window.addEventListener('pointerup', onUp);
    window.addEventListener('pointercancel', onCancel);
    window.addEventListener('touchmove', keepStill, { passive: false });
    window.addEventListener('contextmenu', keepStill);
  }

  return { dragged, target, press, endedJustNow: () => justEnded.current };
}

function autoScroll(list: HTMLElement | null, y: number): void {
  if (!list) return;
  const { top, bottom } = list.getBoundingClientRect();
  if (y < top + SCROLL_BAND_PX) list.scrollTop -= SCROLL_STEP_PX;
  else if (y > bottom - SCROLL_BAND_PX) list.scrollTop += SCROLL_STEP_PX;
}

/**
 * The place under the pointer. Rows and slots leave no gaps between them, so that an imprecise
 * drop lands beside the nearest block and not at the end.
 */
function hitTestDrop(
  x: number,
  y: number,
  list: HTMLElement | null,
  program: BlockList,
): DropTarget | null {
  const element = document.elementFromPoint(x, y);
  if (!element || !list?.contains(element)) return null;
  const place = element.closest<HTMLElement>('[data-block-row], [data-block-slot]');
  const { blockRow, blockSlot, slot = 'body' } = place?.dataset ?? {};
  if (place && blockRow) {
    const { top, height } = place.getBoundingClientRect();
    const block = findBlock(program, blockRow);
    const fraction = (y - top) / Math.max(1, height);
    const container = block !== undefined && isContainer(block);
    return { type: 'block', id: blockRow, position: positionInRow(fraction, container) };
  }
  return blockSlot ? { type: 'slot', id: blockSlot, slot: slot as Slot } : { type: 'end' };
}
