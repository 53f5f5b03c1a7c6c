import { beforeAll, expect, test } from 'vitest';
import { heldFlags } from '../../../gamekit/held-flags.ts';
import { COURSE_FLAGS, type CourseDef, type CourseFlag, itemsOf } from '../course.ts';
import { COURSE_LEVELS } from '../levels/levels.ts';
import { answerCourseQuestion } from './pieces.ts';
import { type CourseRun, type Point, piecesOf } from './run.ts';
import { advanceCourse, closeCourseRun, openCourseRun, startCourseRun } from './step.ts';
import { loadPhysics, PLATFORM } from './track.ts';

beforeAll(loadPhysics);

/** A road or a platform of the way: its middle now, and its half length. */
interface Surface {
  readonly at: () => Readonly<Point>;
  readonly half: number;
  readonly isRoad: boolean;
}

/** All that one has to hop over, from the start to the finish. */
function wayThrough({ level, track }: CourseRun): Surface[] {
  const roads = itemsOf(level, 'ground');
  const beside = (z: number) => roads.some((road) => Math.abs(road.z - z) < road.l / 2);
  const slabs = itemsOf(level, 'platform').filter(({ z }) => !beside(z));
  return [
    ...roads.map(({ z, y = 0, l }): Surface => {
      return { at: () => ({ x: 0, y, z }), half: l / 2, isRoad: true };
    }),
    ...slabs.map((item): Surface => {
      const moving = track.platforms.find((platform) => platform.item === item);
      return { at: () => moving?.pos ?? item, half: (item.l ?? PLATFORM.side) / 2, isRoad: false };
    }),
  ].sort((one, other) => other.at().z - one.at().z);
}

/** Where a road is blocked by what can't be broken yet: between which places, and what is free. */
const DETOURS: Readonly<Record<string, readonly (readonly [number, number, number])[]>> = {
  tutorial: [[-149, -157, 3.4]],
  'barrel-valley': [
    [-16, -23, 1.6],
    [-86, -95, 5],
    [-164, -173, 3.6],
  ],
  'cloud-peak': [
    [-96.2, -101, 1.6],
    [-135, -143, 3.2],
  ],
};

/** Runs on, jumps at each edge, waits for what moves, slides under bars and spins through crates. */
function steer(run: CourseRun, way: readonly Surface[]): Set<CourseFlag> {
  const { pos, vy, grounded, jumps } = run.hero;
  const keys = new Set<CourseFlag>();
  const here = way.findLastIndex(({ at, half }) => pos.z < at().z + half + 0.3);
  const now = way[Math.max(0, here)]!;
  const next = way[here + 1];
  const spring = piecesOf(run, 'spring').find(
    ({ y, z }) =>
      now.isRoad && next && next.at().y - pos.y > 4 && pos.y > y - 1 && Math.abs(pos.z - z) < 3,
  );
  const goTo = ({ x, z }: { x: number; z: number }) => {
    if (Math.abs(x - pos.x) > 0.15) keys.add(x > pos.x ? 'right' : 'left');
    if (Math.abs(z - pos.z) > 0.2) keys.add(z > pos.z ? 'down' : 'up');
  };
  if (!grounded) {
    const goal = next && jumps > 0 && pos.z < now.at().z - now.half + 1.2 ? next : now;
    const { x, y, z } = goal.at();
    const landing = goal.isRoad ? z + goal.half - 1 : z;
    goTo({ x, z: Math.min(pos.z, landing) === pos.z && goal.isRoad ? pos.z - 1 : landing });
    const isFar = Math.abs(pos.z - landing) > 1.2 || pos.y < y;
    if (vy > 0 || (jumps < 2 && isFar && vy < 0)) keys.add('jump');
    // The key has to come up before it counts again.
    if (run.previous.jump && vy <= 0) keys.delete('jump');
    return keys;
  }
  if (spring) {
    goTo(spring);
    return keys;
  }
  const edge = now.at().z - now.half + 0.4;
  const detour = DETOURS[run.level.id]!.find(([from, to]) => pos.z < from && pos.z > to);
  const target = next?.at();
  const isClose = pos.z < edge + 0.3;
  if (!now.isRoad || isClose) {
    const isReady =
      !target || next?.isRoad || (Math.abs(target.x - pos.x) < 6 && target.y < pos.y + 1.7);
    goTo({ x: now.at().x, z: edge });
    if (isClose && isReady) {
      keys.add('up');
      if (!run.previous.jump) keys.add('jump');
    }
    return keys;
  }
  goTo({ x: detour?.[2] ?? 0, z: pos.z - 1 });
  const isNear = (z: number, reach: number) => z < pos.z + 0.5 && z > pos.z - reach;
  if (itemsOf(run.level, 'bar').some(({ z }) => isNear(z, 2))) keys.add('slide');
  const crate = piecesOf(run, 'crate').some(
    ({ alive, x, z }) => alive && Math.abs(x - pos.x) < 1.2 && isNear(z, 1.6),
  );
  if (crate && !run.previous.attack) keys.add('attack');
  return keys;
}

function play(level: CourseDef, framesASecond: number): CourseRun {
  const run = openCourseRun(level);
  const flags = heldFlags(COURSE_FLAGS);
  const way = wayThrough(run);
  startCourseRun(run);
  while (!run.state.finished && run.time < 200) {
    const keys = steer(run, way);
    for (const flag of COURSE_FLAGS) {
      if (keys.has(flag)) flags.press(flag);
      else flags.release(flag);
    }
    advanceCourse(run, flags, 1 / framesASecond);
    if (run.state.question) answerCourseQuestion(run, run.state.question.q.answer);
  }
  return run;
}

/** Barrels and cans come by chance, and a hop must not depend on it. */
const LEVELS = COURSE_LEVELS.map((level): CourseDef => {
  return { ...level, items: level.items.filter(({ t }) => t !== 'barrels') };
});

test.each(
  LEVELS.flatMap((level) => [30, 60, 144].map((frames) => [level.id, frames, level] as const)),
)('every hop of %s can be done at %i frames a second', (_id, frames, level) => {
  const run = play(level, frames);
  const { pos } = run.hero;
  expect(
    run.state,
    `came to ${pos.x.toFixed(1)} ${pos.y.toFixed(1)} ${pos.z.toFixed(1)}`,
  ).toMatchObject({
    finished: { time: expect.any(Number) },
    hearts: 3,
    deaths: 0,
  });
  closeCourseRun(run);
});
