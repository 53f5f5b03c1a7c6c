import { beforeAll, expect, test } from 'vitest';
import { heldFlags } from '../../../gamekit/held-flags.ts';
import { COURSE_FLAGS, type CourseFlag } from '../keys.ts';
import { type CourseDef, itemsOf } from '../level-record.ts';
import { COURSE_LEVELS } from '../levels/levels.ts';
import type { CourseRun, Point } from '../state.ts';
import { answerCourseQuestion, piecesOf } from './pieces.ts';
import { advanceCourse, closeCourseRun, openCourseRun, startCourseRun } from './run.ts';
import { loadPhysics, PLATFORM } from './track.ts';

beforeAll(loadPhysics);

/** A road or platform on the way: where its middle is now, and half its length. */
interface Surface {
  readonly at: () => Readonly<Point>;
  readonly half: number;
  readonly isRoad: boolean;
}

/** Every surface on the way, from the start to the finish. */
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

/** Where things that can't be broken yet block a road: from z, to z, and an x that is free. */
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

const isNear = (z: number, pos: Point, reach: number) => z < pos.z + 0.5 && z > pos.z - reach;

/** Runs on, jumps at each edge, waits for what moves, slides under bars and spins through crates. */
function makeBot(run: CourseRun): () => Set<CourseFlag> {
  const way = wayThrough(run);
  const springs = piecesOf(run, 'spring');
  const crates = piecesOf(run, 'crate');
  const bars = itemsOf(run.level, 'bar');
  /** The index of the surface it stood on last. */
  let last = 0;

  return () => {
    const { pos, vy, grounded, jumps } = run.hero;
    const keys = new Set<CourseFlag>();
    const goTo = (x: number, z: number) => {
      if (Math.abs(x - pos.x) > 0.15) keys.add(x > pos.x ? 'right' : 'left');
      if (Math.abs(z - pos.z) > 0.2) keys.add(z > pos.z ? 'down' : 'up');
    };
    // It may also land on a flying piece of a crate, and jumps on from there.
    const under = way.findIndex(({ at, half }) => Math.abs(pos.z - at().z) < half + 0.4);
    if (grounded && under >= 0) last = under;
    const next = way[last + 1];
    const target = next?.at();
    const landing = next && target ? target.z + (next.isRoad ? next.half - 1 : 0) : pos.z - 5;
    if (!grounded) {
      goTo(target?.x ?? 0, landing);
      // The second jump comes as late as possible; the key must be released before it.
      const isShort = target && (pos.y < target.y + 0.6 || Math.abs(pos.z - landing) > 1.5);
      if (vy > 0 || (jumps < 2 && vy < -2 && isShort && !run.previous.jump)) keys.add('jump');
      return keys;
    }
    const spring = springs.find(({ z }) => isNear(z, pos, 3));
    if (spring && target && target.y > pos.y + 4) {
      goTo(spring.x, spring.z);
      return keys;
    }
    const now = way[last]!;
    const edge = now.at().z - now.half + 0.4;
    if (pos.z < edge + 0.3) {
      const isHere = next?.isRoad || !target || Math.abs(target.x - pos.x) < 6;
      if (isHere && (!target || target.y < pos.y + 1.7) && !run.previous.jump) keys.add('jump');
      goTo(now.at().x, keys.has('jump') ? landing : edge);
      return keys;
    }
    const detour = DETOURS[run.level.id]!.find(([from, to]) => pos.z < from && pos.z > to);
    goTo(now.isRoad ? (detour?.[2] ?? 0) : now.at().x, edge);
    if (bars.some(({ z }) => isNear(z, pos, 2))) keys.add('slide');
    const isBlocked = crates.some(
      ({ alive, x, z }) => alive && Math.abs(x - pos.x) < 1.2 && isNear(z, pos, 1.6),
    );
    if (isBlocked && !run.previous.attack) keys.add('attack');
    return keys;
  };
}

function play(level: CourseDef, framesASecond: number): CourseRun {
  const run = openCourseRun(level);
  const flags = heldFlags(COURSE_FLAGS);
  const steer = makeBot(run);
  startCourseRun(run);
  while (!run.state.finished && run.time < 200) {
    const keys = steer();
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
