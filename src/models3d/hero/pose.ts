import type { HeroAnimState } from './anim.ts';

interface Foot {
  /** Above the ground. */
  readonly height: number;
  readonly turn: number;
}

/** Where a hero's parts are at one moment. In pairs, the one at -x is first. Angles are radians. */
interface HeroPose {
  readonly isShown: boolean;
  /** Turns the whole hero, feet included, about its middle. */
  readonly somersault: number;
  readonly body: {
    readonly width: number;
    readonly height: number;
    readonly lean: number;
    readonly turn: number;
    readonly waddle: number;
    readonly lift: number;
  };
  readonly feet: readonly [Foot, Foot];
  /** Below 0 an arm is lifted to the front. */
  readonly arms: readonly [number, number];
  /** How far both arms are spread. */
  readonly spread: number;
  readonly elbows: number;
  /** How far the eyes are open. */
  readonly eyes: number;
  /** How far the pupils look aside. */
  readonly glance: number;
  readonly mouth: number;
  readonly hasJets: boolean;
}

export function heroPose(anim: HeroAnimState): HeroPose {
  const { run, air, vy, flip, slide, spin, pound, squash, hurt, t } = anim;
  const isRunning = run > 0.05;
  const step = Math.sin(14 * t);
  const swing = run * step;
  const breath = isRunning || air ? 0 : 0.012 * Math.sin(2.2 * t);
  const lean = slide > 0 ? -0.95 * slide : 0.22 * run - (air ? 0.012 * vy : 0);
  const lifted = air ? -2 + Math.min(0.6, Math.max(-0.6, 0.05 * vy)) : slide > 0 ? -1.3 : undefined;
  const foot = (share: number, turn: number): Foot => ({
    height: 0.1 + (air ? 0.1 : 0.18 * run * Math.max(0, share)),
    turn,
  });
  return {
    isShown: hurt <= 0 || Math.floor(18 * t) % 2 === 0,
    somersault: pound ? 0 : -2 * Math.PI * flip,
    body: {
      width: 1 / Math.sqrt(squash),
      height: squash + breath,
      lean: pound ? 0.45 : lean,
      turn: 4 * Math.PI * spin,
      waddle: isRunning ? 0.05 * swing : 0,
      // Leaning back brings it down far enough; lower, it would sink into the ground.
      lift: slide > 0 ? 0 : 0.07 * Math.abs(swing),
    },
    feet: [foot(step, -0.5 * swing), foot(-step, 0.5 * swing)],
    arms: [lifted ?? swing, lifted ?? -swing],
    spread: spin > 0 ? 1.4 : air ? 0.45 : 0.22,
    elbows: air ? -0.9 : isRunning ? -0.5 - 0.3 * Math.abs(swing) : -0.25,
    eyes: Math.sin(1.3 * t) > 0.985 ? 0.12 : hurt > 0 ? 0.35 : 1,
    glance: isRunning ? 0 : 0.025 * Math.sin(0.7 * t),
    mouth: air && vy > 2 ? 1.4 : hurt > 0 ? 0.6 : 1,
    hasJets: air && (vy > 1 || flip > 0),
  };
}
