import { Container, Graphics, GraphicsContext } from 'pixi.js';
import type { SparkleColor } from '../engine/world-renderer.ts';
import type { Point } from './camera.ts';

export const SPARKLE_COLORS: Readonly<Record<SparkleColor, readonly number[]>> = {
  gold: [0xfde047, 0xfbbf24, 0xfacc15],
  teal: [0x6ee7b7, 0x10b981, 0x34d399],
  orange: [0xfdba74, 0xfb923c, 0xf97316],
};

const PARTICLES = 10;
/** A loop that paints on the spot takes no time, and would throw up thousands in one frame. */
const MOST_LIVING = 200;
/** Speeds are renderer units a second; gravity adds `GRAVITY` to them each second. */
const START_SPEED = 70;
const EXTRA_SPEED = 80;
const LIFT = 90;
const GRAVITY = 240;

interface Particle {
  readonly disc: Graphics;
  radius: number;
  /** The speed, in renderer units a second. */
  vx: number;
  vy: number;
  /** The seconds that the spark has left, and those it had at its start. */
  life: number;
  maxLife: number;
}

/** The sparks that fly up where the robot picks up, puts down or paints. Dead ones fly again. */
export class Sparkles {
  readonly container = new Container({ isRenderGroup: true });
  private readonly living: Particle[] = [];
  private readonly resting: Particle[] = [];
  /** One drawing for every spark: each scales and tints it. */
  private readonly unitDisc = new GraphicsContext().circle(0, 0, 1).fill(0xffffff);

  spawn(kind: SparkleColor, at: Point): void {
    if (this.living.length >= MOST_LIVING) return;
    const colors = SPARKLE_COLORS[kind];
    for (let index = 0; index < PARTICLES; index++) {
      const particle = this.resting.pop() ?? this.makeParticle();
      const angle = (2 * Math.PI * index) / PARTICLES + (Math.random() - 0.5) * 0.4;
      const speed = START_SPEED + EXTRA_SPEED * Math.random();
      particle.radius = 2.5 + 2 * Math.random();
      particle.vx = speed * Math.cos(angle);
      particle.vy = speed * Math.sin(angle) - LIFT;
      particle.maxLife = 0.55 + 0.25 * Math.random();
      particle.life = particle.maxLife;
      const { disc } = particle;
      disc.tint = colors[Math.floor(Math.random() * colors.length)]!;
      disc.position.copyFrom(at);
      disc.scale.set(particle.radius);
      disc.alpha = 1;
      disc.visible = true;
      this.living.push(particle);
    }
  }

  private makeParticle(): Particle {
    const disc = new Graphics(this.unitDisc);
    this.container.addChild(disc);
    return { disc, radius: 1, vx: 0, vy: 0, life: 0, maxLife: 1 };
  }

  update(dt: number): void {
    let kept = 0;
    for (const particle of this.living) {
      particle.life -= dt;
      if (particle.life <= 0) {
        particle.disc.visible = false;
        this.resting.push(particle);
        continue;
      }
      this.living[kept++] = particle;
      const { disc, radius } = particle;
      disc.x += particle.vx * dt;
      disc.y += particle.vy * dt;
      particle.vy += GRAVITY * dt;
      const left = particle.life / particle.maxLife;
      disc.alpha = left;
      disc.scale.set(radius * (0.5 + 0.5 * left));
    }
    this.living.length = kept;
  }

  /** The container and its discs are destroyed with the stage; their common drawing isn't. */
  destroy(): void {
    this.unitDisc.destroy();
  }
}
