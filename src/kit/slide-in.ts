interface Slide {
  /** Where it comes from and goes back to, out of sight. */
  readonly hidden: string;
  readonly shown: string;
  readonly hidesMs: number;
  readonly goneMs: number;
}

/** Puts a notice on the page that slides in, stays for a while and slides out again. */
export function slideIn(notice: HTMLElement, { hidden, shown, hidesMs, goneMs }: Slide): void {
  notice.style.transform = hidden;
  document.body.append(notice);
  requestAnimationFrame(() => {
    notice.getBoundingClientRect(); // Without a first layout there is nothing to slide from.
    notice.style.transform = shown;
  });
  setTimeout(() => {
    notice.style.transform = hidden;
  }, hidesMs);
  setTimeout(() => notice.remove(), goneMs);
}
