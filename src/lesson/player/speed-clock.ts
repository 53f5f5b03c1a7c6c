/**
 * The clock of the speed runs: it runs while the lesson is open and stops at the first success.
 * Changes to the device's time don't affect it.
 */
export class SpeedClock {
  private start = performance.now();
  private final: number | undefined;

  /** The time it shows, in whole milliseconds. */
  get elapsed(): number {
    return this.final ?? Math.round(performance.now() - this.start);
  }

  get isStopped(): boolean {
    return this.final !== undefined;
  }

  /** Stops the clock and returns its time. */
  stop(): number {
    this.final = this.elapsed;
    return this.final;
  }

  restart(): void {
    this.start = performance.now();
    this.final = undefined;
  }
}
