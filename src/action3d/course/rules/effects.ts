/*
 * Lets the rules say what should be heard and seen without playing or drawing it: sounds, bursts
 * and rings are queued in run.events, while speech and shaking are kept as state of the run.
 */
import type { CourseSound } from '../sounds.ts';
import type { CourseRun, Point } from '../state.ts';

/**
 * A new line replaces the one still showing.
 */
export function courseSay(run: CourseRun, text: string, seconds = 2.6): void {
  run.state.speech = { text, until: run.time + seconds };
}

export function play(run: CourseRun, sound: CourseSound, step?: number): void {
  run.events.push({ type: 'sound', sound, step });
}

export function burst(
  run: CourseRun,
  { x, y, z }: Readonly<Point>,
  color: string,
  count = 14,
  speed = 5,
  up = 5,
): void {
  run.events.push({ type: 'burst', x, y, z, color, count, speed, up });
}

export function ring(run: CourseRun, { x, y, z }: Readonly<Point>, color: string, size = 3): void {
  run.events.push({ type: 'ring', x, y, z, color, size });
}

/**
 * The stronger shake wins: 0.15 during one of 0.35 changes nothing.
 */
export function shake({ hero }: CourseRun, strength: number): void {
  hero.shake = Math.max(hero.shake, strength);
}

export const raised = ({ x, y, z }: Readonly<Point>, height: number): Point => ({
  x,
  y: y + height,
  z,
});

/** Picks what the hero says. */
export const oneOf = (...lines: readonly string[]) =>
  lines[Math.floor(lines.length * Math.random())]!;
