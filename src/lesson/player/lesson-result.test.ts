import { expect, test, vi } from 'vitest';
import { fakeDevice } from '../../account/fake-device.ts';
import type { Lesson } from '../../content/lesson.ts';
import { parseProgram } from '../../engine/parser.ts';
import { referenceProgramSize } from '../../engine/stars.ts';
import { GridWorld } from '../../engine/world.ts';
import type { PlayModeId } from '../../progress/play-modes.ts';
import type { RunStatus } from '../run/run-status.ts';
import { finishLesson, type LessonStatus } from './lesson-result.ts';
import { lessonLine, winLines } from './lesson-texts.ts';
import { SpeedClock } from './speed-clock.ts';

const device = fakeDevice();

const steps = (count: number) => 'forward() '.repeat(count);

/** Solved by every program that runs to its end. */
const LESSON = {
  id: 'fs-01',
  order: 1,
  chapter: 1,
  mode: 'firstStep',
  title: { fa: '', en: '' },
  description: { fa: '', en: '' },
  hint: { fa: '', en: steps(5) },
  world: { width: 1, height: 1, robot: { position: { x: 0, y: 0 }, direction: 'east' } },
  goal: { kind: 'endAt' },
} satisfies Lesson;

interface Play {
  code?: string;
  lesson?: Lesson;
  playMode?: PlayModeId;
  clock?: SpeedClock;
  status?: RunStatus;
  lost?: boolean;
}

function play({ code = steps(5), lesson = LESSON, ...rest }: Play = {}): LessonStatus {
  const { playMode = 'normal', clock = new SpeedClock(), lost = false } = rest;
  return finishLesson(
    {
      program: parseProgram(code),
      world: new GridWorld(lesson.world),
      status: rest.status ?? { kind: 'running' },
      lost,
    },
    { lesson, par: referenceProgramSize(lesson.hint), playMode, clock, lang: 'en' },
  );
}

const linesOf = (status: LessonStatus) =>
  status.kind === 'success'
    ? winLines(status).map(({ en }) => en)
    : [lessonLine(status, null, 'en').text];

test.each([
  [4, 3, 'Solved with 4 commands — even shorter than the model answer (5)! 🔥'],
  [5, 3, 'Solved with 5 commands — the model answer has 5.'],
  [8, 2, 'Solved with 8 commands — the model answer has 5.'],
  [10, 1, 'Solved with 10 commands — the model answer has 5.'],
])('%i commands earn %i stars', (size, stars, line) => {
  const status = play({ code: steps(size) });
  expect(status).toMatchObject({ kind: 'success', size, par: 5, stars, best: stars });
  expect(linesOf(status)).toEqual([line, expect.stringMatching(stars === 3 ? /^Perfect/ : /loop/)]);
  expect(device.json('bitvale:attempts:v1')).toEqual({ 'fs-01': { f: 0, s: 1, st: stars } });
  expect(device.stored.get('bitvale:starWallet:v1')).toBe(`${stars}`);
});

test('the best stars stay, and are named when this run earned fewer', () => {
  play();
  const status = play({ code: steps(9) });
  expect(status).toMatchObject({ stars: 2, best: 3 });
  expect(linesOf(status).at(-1)).toBe('Your best: ⭐⭐⭐');
  expect(device.json('bitvale:stars:v1')).toEqual({ 'fs-01': 3 });
});

test('the child is told when the device has no room for the stars', () => {
  play();
  device.canStore = false;
  expect(linesOf(play({ code: steps(8) }))).not.toContainEqual(expect.stringMatching(/no room/));
  expect(linesOf(play({ lesson: { ...LESSON, id: 'fs-02' } }))).toContain(
    'This device has no room left to keep your stars. But you solved it!',
  );
});

test('a speed run is timed from the opening of the lesson to its first success', () => {
  const clock = new SpeedClock();
  const speedRun = () => linesOf(play({ playMode: 'speed', clock }))[1];
  vi.advanceTimersByTime(65_432);
  expect(speedRun()).toBe('⏱️ 1:05.4 — new record! 🏆');
  vi.advanceTimersByTime(5000);
  expect(clock.elapsed).toBe(65_432);
  expect(speedRun()).toMatch(/^Perfect/);
  clock.restart();
  vi.advanceTimersByTime(70_000);
  expect(speedRun()).toBe('⏱️ 1:10.0 · best: 1:05.4');
});

test('the first success without hints is marked', () => {
  const marks = [1, 2].map(() => linesOf(play({ playMode: 'noHint' }))[1]);
  expect(marks).toEqual([
    '🙈 Solved with no hints! Special mark earned ✨',
    '🙈 Solved with no hints!',
  ]);
});

test.each<[string, Play, string]>([
  [
    'a goal that was missed',
    {
      lesson: {
        ...LESSON,
        goal: { kind: 'paintTilesAt', positions: [{ x: 0, y: 0 }] },
      },
    },
    'Goal not yet met — try again — cells painted: 0/1',
  ],
  [
    'a broken rule',
    { lesson: { ...LESSON, constraints: { maxInstructions: 4 } } },
    'Goal not yet met — try again — Your program has 5 instructions; solve it with at most 4.',
  ],
  [
    'a command that failed',
    { status: { kind: 'error', line: 3, msg: { fa: '', en: 'Nothing to pick up' } } },
    'Error at line 3 — Nothing to pick up',
  ],
  [
    'a mine, even on the target',
    { lost: true },
    '💥 Boom! You stepped on a mine — you lose! Look where they are and try again 💪',
  ],
])('%s counts as a failed run', (_case, failed, line) => {
  expect(linesOf(play(failed))).toEqual([line]);
  expect(device.json('bitvale:attempts:v1')).toEqual({ 'fs-01': { f: 1, s: 0 } });
  expect(device.stored.has('bitvale:stars:v1')).toBe(false);
});

test('what the robot ran into shows unless there is a better reason', () => {
  const bump = { fa: '', en: 'A wall!' };
  const reason = { fa: '', en: 'too long' };
  const texts = (
    [
      { kind: 'idle' },
      { kind: 'running' },
      { kind: 'goalMissed' },
      { kind: 'goalMissed', reason },
    ] satisfies RunStatus[]
  ).map((status) => lessonLine(status, bump, 'en').text);
  expect(texts).toEqual([
    'Ready — awaiting next command',
    '💥 A wall!',
    '💥 A wall!',
    'Goal not yet met — try again — too long',
  ]);
});
