/** What scrolls an element up and down: something around it, or the page. */
export function scrollerOf(element: HTMLElement): HTMLElement {
  for (let around = element.parentElement; around; around = around.parentElement) {
    const overflows = around.scrollHeight > around.clientHeight + 1;
    if (overflows && /auto|scroll/.test(getComputedStyle(around).overflowY)) return around;
  }
  return document.documentElement;
}

/**
 * Whether the blocks can scroll without taking the robot out of sight: by themselves, or with the
 * page while something stays pinned before them.
 */
export function scrollsAlone(element: HTMLElement): boolean {
  if (scrollerOf(element) !== document.documentElement) return true;
  for (let around: Element | null = element; around; around = around.parentElement) {
    for (let before = around.previousElementSibling; before; ) {
      if (getComputedStyle(before).position === 'sticky') return true;
      before = before.previousElementSibling;
    }
  }
  return false;
}

/**
 * Where a part of the program is on the page. Chrome before 128 and Safari before 26.4 measure what is
 * zoomed by another scale, and from another point.
 */
export function placeOf(part: Element): DOMRect {
  const zoomed = part.closest('.block-list')!;
  const from = zoomed.getBoundingClientRect();
  const to = zoomed.parentElement!.getBoundingClientRect(); // The same place, but not zoomed.
  const scale = to.width / from.width;
  const { x, y, width, height } = part.getBoundingClientRect();
  const left = to.x + (x - from.x) * scale;
  const top = to.y + (y - from.y) * scale;
  return new DOMRect(left, top, width * scale, height * scale);
}

/** Whether an element shows at this height, or something lies over it: a header, a pinned board. */
export function showsAt(element: HTMLElement, y: number): boolean {
  const { left, width } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(left + width / 2, y));
}

const PROBE_PX = 8;

/** The vertical range in which an element is visible; undefined when none of it is. */
export function visibleSpan(element: HTMLElement): { top: number; bottom: number } | undefined {
  const whole = element.getBoundingClientRect();
  let top = Math.max(whole.top, 0);
  let bottom = Math.min(whole.bottom, innerHeight) - 1;
  while (top < bottom && !showsAt(element, top)) top += PROBE_PX;
  while (top < bottom && !showsAt(element, bottom)) bottom -= PROBE_PX;
  return top < bottom ? { top, bottom } : undefined;
}
