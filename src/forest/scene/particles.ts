import type { ForestEvent, ForestEventKind } from '../state.ts';
import { type Brush, disc, write } from './brush.ts';

export interface Particle {
  x: number;
  y: number;
  vx: number;
  vy: number;
  /** Seconds left, and how many there were. */
  life: number;
  readonly max: number;
  /** The radius, or the height of a text. */
  size: number;
  readonly color: string;
  readonly kind: 'dust' | 'spark' | 'ring' | 'drop' | 'text';
  readonly text?: string;
}

/** Makes the particles for an event at this place. */
type Maker = (x: number, y: number) => Particle[];

const r = () => Math.random();
const many = (n: number, make: () => Particle) => Array.from({ length: n }, make);

const puff =
  (n: number, color: string): Maker =>
  (x, y) =>
    many(n, () => ({
      x: x + 16 * (r() - 0.5),
      y: y - 2,
      vx: 90 * (r() - 0.5),
      vy: -20 - 40 * r(),
      life: 0.4,
      max: 0.4,
      size: 4 + 5 * r(),
      color,
      kind: 'dust',
    }));

const sparks =
  (n: number, color: string): Maker =>
  (x, y) =>
    many(n, () => {
      const [angle, speed] = [2 * Math.PI * r(), 80 + 200 * r()];
      return {
        x,
        y,
        vx: speed * Math.cos(angle),
        vy: speed * Math.sin(angle) - 60,
        life: 0.6,
        max: 0.6,
        size: 2 + 3 * r(),
        color,
        kind: 'spark',
      };
    });

const ring =
  (color: string): Maker =>
  (x, y) => [{ x, y, vx: 0, vy: 0, life: 0.35, max: 0.35, size: 10, color, kind: 'ring' }];

const drops: Maker = (x, y) =>
  many(12, () => ({
    x: x + 30 * (r() - 0.5),
    y,
    vx: 160 * (r() - 0.5),
    vy: -120 - 160 * r(),
    life: 0.6,
    max: 0.6,
    size: 3,
    color: '#bae6fd',
    kind: 'drop',
  }));

const float =
  (text: string, color: string): Maker =>
  (x, y) => [{ x, y, vx: 0, vy: -60, life: 0.7, max: 0.7, size: 14, color, kind: 'text', text }];

const aside =
  (by: number, make: Maker): Maker =>
  (x, y) =>
    make(x + by, y);

/** Written from the left on Persian pages, too. */
const PLUS_ONE = '\u200e+1';
const DUST = 'rgba(255,255,255,.55)';

const EFFECTS: Partial<Record<ForestEventKind, readonly Maker[]>> = {
  dust: [puff(3, DUST)],
  skid: [puff(6, DUST)],
  land: [aside(-10, puff(3, 'rgba(255,255,255,.5)')), aside(10, puff(3, 'rgba(255,255,255,.5)'))],
  jump: [puff(4, 'rgba(255,255,255,.45)')],
  bump: [puff(3, 'rgba(255,255,255,.5)')],
  coin: [sparks(8, '#fde047'), float(PLUS_ONE, '#fde047')],
  gem: [sparks(18, '#f472b6'), ring('#f9a8d4')],
  ammo: [sparks(10, '#67e8f9')],
  key: [sparks(12, '#fbbf24'), ring('#fde68a')],
  stomp: [sparks(12, '#ffffff'), ring('#ffffff')],
  pop: [sparks(14, '#a5f3fc'), ring('#a5f3fc')],
  hurt: [sparks(10, '#f87171')],
  bounce: [ring('#fca5a5')],
  gateOpen: [sparks(24, '#86efac'), ring('#86efac')],
  win: [sparks(40, '#fde047'), ring('#fde047')],
  bossHit: [sparks(10, '#ffffff')],
  bossDead: [sparks(60, '#fde047'), ring('#ffffff')],
  splash: [drops],
};

export const particlesOf = ({ kind, x, y }: ForestEvent): Particle[] =>
  (EFFECTS[kind] ?? []).flatMap((make) => make(x, y));

const FALL = 600;

/** Moves the particles on by `dt` seconds and returns those that are still there. */
export function moveParticles(particles: readonly Particle[], dt: number): Particle[] {
  const living = particles.filter((particle) => {
    particle.life -= dt;
    return particle.life > 0;
  });
  for (const particle of living) {
    const { kind } = particle;
    if (kind === 'ring') continue;
    particle.x += particle.vx * dt;
    particle.y += particle.vy * dt;
    if (kind === 'spark' || kind === 'drop') particle.vy += FALL * dt;
    if (kind === 'dust') {
      // A tenth less with each sixtieth of a second.
      particle.vx *= 0.9 ** (60 * dt);
      particle.size += 10 * dt;
    }
  }
  return living;
}

export function drawParticles(c: Brush, particles: readonly Particle[]): void {
  for (const { x, y, size, color, kind, text = '', life, max } of particles) {
    const left = life / max;
    c.globalAlpha = left;
    if (kind === 'ring') {
      for (const [width, paint] of [
        [5, 'rgba(26,20,70,.35)'],
        [3, color],
      ] as const) {
        c.lineWidth = width;
        c.strokeStyle = paint;
        c.beginPath();
        c.arc(x, y, size + 40 * (1 - left), 0, 2 * Math.PI);
        c.stroke();
      }
    } else if (kind === 'text') write(c, text, x, y, size, color, '#7c2d12');
    else {
      // Without their dark edge white sparks vanish on snow.
      if (kind !== 'dust') disc(c, x, y, size + 1.1, 'rgba(26,20,70,.45)');
      disc(c, x, y, Math.max(0.1, size), color);
    }
  }
  c.globalAlpha = 1;
}
