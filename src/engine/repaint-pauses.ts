/** How long a run keeps the page waiting: about one frame. */
const SLICE_MS = 12;

/** Reading the clock costs as much as a step of a program, so not every step does it. */
const STEPS_PER_CLOCK_READ = 32;

/**
 * Lets a run without animations pause now and then, so that the page can repaint and handle a click
 * on Stop.
 */
export class RepaintPauses {
  private steps = 0;
  private sliceEnd = performance.now() + SLICE_MS;

  /** Asked before every step of a program. */
  isDue(): boolean {
    if (++this.steps < STEPS_PER_CLOCK_READ) return false;
    this.steps = 0;
    return performance.now() >= this.sliceEnd;
  }

  async take(): Promise<void> {
    await nextTask();
    this.sliceEnd = performance.now() + SLICE_MS;
  }
}

/** Not a timer: browsers delay each repeated timer by 4 ms, a quarter of a frame. */
const nextTask = (): Promise<void> =>
  new Promise((resolve) => {
    if (typeof setImmediate === 'function') {
      setImmediate(resolve);
      return;
    }
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });
