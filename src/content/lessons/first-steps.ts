import type { Lesson } from '../lesson.ts';
import { drawnMap } from './drawn-map.ts';
import { sampleSolution } from './sample-solution.ts';

/** Single commands first, then mazes and larger maps, and last the "repeat" loop. */
export const FIRST_STEPS_LESSONS: readonly Lesson[] = [
  {
    id: 'fs-01',
    order: 1,
    chapter: 1,
    mode: 'firstStep',
    title: { fa: 'اولین قدم‌ها', en: 'First steps' },
    concept: {
      fa: '«جلو» ربات را یک خانه جلو می‌برد.',
      en: '"forward" moves the robot one tile.',
    },
    description: {
      fa: 'هدف سه خانه جلوتر است. ربات را با سه تا «جلو» به آن برسان.',
      en: 'The target is three tiles ahead. Take the robot there with three "forward" commands.',
    },
    hint: sampleSolution('forward(); forward(); forward()'),
    world: drawnMap('>..*'),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward'],
  },
];
