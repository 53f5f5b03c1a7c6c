import { LESSON_INDEX } from '../../src/content/lesson-index.ts';
import { attempt } from '../../src/content/trial-run.ts';
import type { Figure } from '../bench.ts';

/** Every lesson solved by its sample solution, once with Persian and once with English words. */
export async function measure(): Promise<Figure[]> {
  const start = performance.now();
  let solved = 0;
  for (const lesson of LESSON_INDEX.values()) {
    for (const program of [lesson.hint!.fa, lesson.hint!.en]) {
      const { troubles } = await attempt(lesson, program);
      if (troubles.length === 0) solved++;
    }
  }
  const seconds = (performance.now() - start) / 1000;
  return [
    {
      what: `${LESSON_INDEX.size} lessons solved in both languages`,
      measured: `${solved} in ${seconds.toFixed(2)} s`,
      goal: 'at most 2 s',
    },
  ];
}
