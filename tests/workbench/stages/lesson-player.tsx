/*
 * Opens the lesson player on one lesson picked by the query. The stage's own lessons are searched
 * first, then the level lessons and the special ones, once on load, so each render passes the same
 * object. Going back and going on do nothing here.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import type { Lesson } from '../../../src/content/lesson.ts';
import { LEVEL_LESSONS } from '../../../src/content/lessons/level-lessons.ts';
import { ALL_SPECIAL_LEVELS } from '../../../src/content/special/packs.ts';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import { makeText } from '../../../src/kit/text.ts';
import { LessonPlayer } from '../../../src/lesson/player/LessonPlayer.tsx';

/**
 * Each stage lesson spreads this first, so its own keys win: mines replaces the goal and spreads
 * the common world again to keep its size, robot and target. The robot faces east from x 0 and the
 * target is at x 8 in the same row, hence the 8 steps in the hint of typed. `as const` keeps words
 * such as 'east' as literal types instead of string.
 */
const COMMON = {
  order: 7,
  chapter: 1,
  world: {
    width: 12,
    height: 7,
    robot: { position: { x: 0, y: 3 }, direction: 'east' },
    targets: [{ x: 8, y: 3 }],
  },
  goal: { kind: 'reachTarget' },
} as const;

/** Lessons of this stage alone, such as `&lesson=mines`; real ones open by their id. */
const LESSONS: Record<string, Lesson> = {
  loop: {
    ...COMMON,
    id: 'stage-loop',
    mode: 'firstStep',
    title: makeText('جاده‌ی دراز', 'The long road'),
    description: makeText('با «تکرار» تا هدف برو.', 'Repeat a step until you are there.'),
    constraints: { requiresLoop: true },
  },
  mines: {
    ...COMMON,
    id: 'stage-mines',
    mode: 'primary',
    title: makeText('میدان مین', 'The minefield'),
    description: makeText('مین را پیدا و خنثی کن.', 'Find the mine and defuse it.'),
    world: { ...COMMON.world, mines: [{ x: 3, y: 3 }] },
    goal: { kind: 'defuseAllMines' },
    skin: 'city',
  },
  typed: {
    ...COMMON,
    id: 'stage-typed',
    mode: 'secondary',
    title: makeText('ربات را بشنو', 'Listen to the robot'),
    concept: makeText('print حرف می‌زند', '"print" makes the robot talk'),
    description: makeText(
      'سلام کن و تا هدف برو، ولی حواست به دیوار باشد.',
      'Say hello and drive to the target, but mind the wall.',
    ),
    hint: makeText('repeat 8:\n    جلو()', 'repeat 8:\n    forward()'),
    starterCode: makeText('print("سلام")\n', 'print("hello")\n'),
  },
};

const chosen = new URLSearchParams(location.search).get('lesson') ?? 'mines';
/**
 * Stage lessons go by their key, `loop`, not by their id, `stage-loop`. The `!` rests on the query
 * naming a lesson that exists.
 */
const lesson =
  LESSONS[chosen] ?? [...LEVEL_LESSONS, ...ALL_SPECIAL_LEVELS].find(({ id }) => id === chosen)!;

export default function LessonPlayerStage() {
  return (
    <I18nProvider>
      <LessonPlayer lesson={lesson} onBack={() => {}} onNext={() => {}} />
    </I18nProvider>
  );
}
