/** The clock of the speed runs: it runs while the lesson is open and stops at the first success. */
export class SpeedClock {
  private start = Date.now();
  private final: number | undefined;

  get elapsed(): number {
    return this.final ?? Date.now() - this.start;
  }

  get isStopped(): boolean {
    return this.final !== undefined;
  }

  /** Gives the time that it now stands at. */
  stop(): number {
    this.final = this.elapsed;
    return this.final;
  }

  restart(): void {
    this.start = Date.now();
    this.final = undefined;
  }
}
