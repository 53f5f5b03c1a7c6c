/** What the program list of the block editor does by itself, so that the child keeps its place. */
import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';

type List = RefObject<HTMLElement | null>;

/** The list's header, under which rows disappear. */
const HEADER_PX = 48;

const findRow = (list: List, id: string) =>
  list.current?.querySelector<HTMLElement>(`[data-block-row="${id}"]`);

/** Scrolls the list to its end when blocks were added. */
export function useScrollToNewBlock(list: List, count: number) {
  const lastCount = useRef(0);
  useEffect(() => {
    const grown = count > lastCount.current;
    lastCount.current = count;
    if (!grown) return;
    const frame = requestAnimationFrame(() =>
      list.current?.scrollTo({ top: list.current.scrollHeight, behavior: 'smooth' }),
    );
    return () => cancelAnimationFrame(frame);
  }, [list, count]);
}

/** Brings the block that runs to the middle when it is out of sight, as the code editor does. */
export function useRunningBlockInView(list: List, id: string | null | undefined) {
  useEffect(() => {
    const row = id && findRow(list, id);
    if (!row || !list.current) return;
    const view = list.current.getBoundingClientRect();
    const { top, bottom, height } = row.getBoundingClientRect();
    if (top >= view.top + HEADER_PX && bottom <= view.bottom) return;
    list.current.scrollTop += top - view.top - (view.height + HEADER_PX - height) / 2;
  }, [list, id]);
}

/** Keeps the focus on a block's grip when a key moves the block into another list. */
export function useHeldGrip(list: List) {
  const held = useRef<string | null>(null);
  // Not a plain effect: one still due from the drawing before would run first and let go.
  useLayoutEffect(() => {
    if (held.current === null) return;
    findRow(list, held.current)?.querySelector<HTMLElement>('[data-grip]')?.focus();
    held.current = null;
  });
  return (id: string) => {
    held.current = id;
  };
}
