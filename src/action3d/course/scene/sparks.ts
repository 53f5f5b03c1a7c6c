import type { CourseEvent, Point } from '../state.ts';

export const COURSE_PARTICLE_LIMIT = 400;

export interface Spark extends Point {
  vx: number;
  vy: number;
  vz: number;
  age: number;
  readonly life: number;
  readonly size: number;
  readonly color: string;
}

const GRAVITY = 18;
const WHITE = '#ffffff';

export function addBurst(
  sparks: Spark[],
  { x, y, z, color, count, speed, up }: Extract<CourseEvent, { type: 'burst' }>,
): void {
  for (let index = 0; index < count; index++) {
    const angle = 2 * Math.PI * Math.random();
    const pace = speed * (0.4 + 0.8 * Math.random());
    sparks.push({
      x,
      y,
      z,
      vx: pace * Math.cos(angle),
      vy: up * (0.5 + Math.random()),
      vz: pace * Math.sin(angle),
      age: 0,
      life: 0.6 + 0.5 * Math.random(),
      size: 0.08 + 0.14 * Math.random(),
      color: Math.random() < 0.25 ? WHITE : color,
    });
  }
  sparks.splice(0, sparks.length - COURSE_PARTICLE_LIMIT);
}

/** They fall, and bounce off the ground. */
export function stepSparks(sparks: Spark[], seconds: number, floor: number): void {
  for (const spark of sparks) {
    spark.age += seconds;
    spark.vy -= GRAVITY * seconds;
    spark.x += spark.vx * seconds;
    spark.y += spark.vy * seconds;
    spark.z += spark.vz * seconds;
    if (spark.y > floor + 0.05 || spark.vy > 0 || spark.y < floor - 0.5) continue;
    spark.y = floor + 0.05;
    spark.vy *= -0.4;
    spark.vx *= 0.7;
    spark.vz *= 0.7;
  }
  for (let index = sparks.length - 1; index >= 0; index--) {
    if (sparks[index]!.age >= sparks[index]!.life) sparks.splice(index, 1);
  }
}
