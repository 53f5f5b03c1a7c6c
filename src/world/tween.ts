/** Shows an animation at the progress `eased`; the last call always gets exactly 1. */
export type TweenUpdate = (eased: number) => void;

interface Running {
  start: number;
  duration: number;
  update: TweenUpdate;
  complete: () => void;
}

/**
 * Plays one animation at a time. Its promise resolves exactly when its last picture is set. A new
 * animation first brings the running one to its end, so that none starts from half a pose.
 */
export class TweenPlayer {
  private running: Running | undefined;

  constructor(private readonly ease: (progress: number) => number) {}

  /** Plays `update` over so many milliseconds, beginning with the next `step`. */
  play(duration: number, update: TweenUpdate, now: number): Promise<void> {
    this.finish();
    return new Promise((complete) => {
      this.running = { start: now, duration, update, complete };
    });
  }

  step(now: number): void {
    const { running } = this;
    if (!running) return;
    const progress = Math.min(1, (now - running.start) / running.duration);
    if (progress < 1) running.update(this.ease(Math.max(0, progress)));
    else this.finish();
  }

  /** Jumps to the end of the running animation. */
  finish(): void {
    const { running } = this;
    this.running = undefined;
    try {
      running?.update(1);
    } finally {
      running?.complete();
    }
  }

  /** Resolves the promise of the running animation without touching a picture again. */
  abandon(): void {
    this.running?.complete();
    this.running = undefined;
  }
}
