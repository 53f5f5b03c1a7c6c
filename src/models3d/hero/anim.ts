/** What a hero is doing. The game owns the record and changes it; the model reads it each frame. */
export interface HeroAnimState {
  /** Share of the full running speed. */
  run: number;
  /** Off the ground. */
  air: boolean;
  /** Upward speed, cells a second. */
  vy: number;
  /** How much of a somersault is done; 0 without one. */
  flip: number;
  /** How far it leans back into a slide, from 0 to 1. */
  slide: number;
  /** How much of a spin attack is done; 0 without one. */
  spin: number;
  /** Falls on purpose, to stamp the ground. */
  pound: boolean;
  /** Below 1 squashed, above 1 stretched. */
  squash: number;
  /** Seconds for which nothing can hurt it again. */
  hurt: number;
  /** 0 looks towards +z. */
  yaw: number;
  /** The game's seconds, from which every movement follows. */
  t: number;
  /** Seconds since the child last steered; for the game alone. */
  idle: number;
}

export const createHeroAnim = (): HeroAnimState => ({
  run: 0,
  air: false,
  vy: 0,
  flip: 0,
  slide: 0,
  spin: 0,
  pound: false,
  squash: 1,
  hurt: 0,
  yaw: Math.PI,
  t: 0,
  idle: 0,
});
