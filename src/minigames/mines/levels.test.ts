import { expect, test } from 'vitest';
import type { Lesson } from '../../content/lesson.ts';
import { attempt } from '../../content/trial-run.ts';
import { Interpreter } from '../../engine/interpreter.ts';
import { parseProgram } from '../../engine/parser.ts';
import { GridWorld } from '../../engine/world.ts';
import { NULL_RENDERER } from '../../engine/world-renderer.ts';
import { MINE_LEVELS, nextMineLevel } from './levels.ts';

const SIZES = [3, 5, 5, 7, 4, 4, 9, 6, 12, 24, 19, 12, 19];

/** A step onto a live mine loses the level, whatever the program does after it. */
async function stepsOnMine({ world: config }: Lesson, text: string): Promise<boolean> {
  const world = new GridWorld(config);
  let isHit = false;
  const look = () => {
    const { x, y } = world.robot.position;
    isHit ||= world.hasLiveMine(x, y);
  };
  await new Interpreter(world, NULL_RENDERER, { onCommandStart: look }).run(parseProgram(text));
  look();
  return isHit;
}

test.each(MINE_LEVELS.map((level, index) => ({ ...level, size: SIZES[index] })))(
  '$id is solved by its sample in both languages, without a step onto a mine',
  async ({ size, ...level }) => {
    for (const lang of ['fa', 'en'] as const) {
      const program = level.hint![lang];
      expect(program).not.toContain('?');
      const { troubles, size: found } = await attempt(level, program);
      expect({ troubles, found }).toEqual({ troubles: [], found: size });
      expect(await stepsOnMine(level, program)).toBe(false);
      expect((await attempt(level, '')).troubles).not.toEqual([]);
    }
  },
);

test('the program to finish lacks one line, whose place is kept', () => {
  const starter = MINE_LEVELS[4]!.starterCode!;
  expect(starter.en).toBe('repeat 6:\n  if frontIsMine:\n    \n  forward');
  expect(starter.fa.split('\n')[2]).toBe('    ');
  expect(nextMineLevel('mine-12')?.id).toBe('mine-13');
  expect(nextMineLevel('mine-13') ?? nextMineLevel('none')).toBeUndefined();
});
