import { expect, test } from 'vitest';
import { STORY_TRACKS } from '../content/story/tracks.ts';
import { BLOCK_CONDITIONS } from '../editor/block-conditions.ts';

/** The commands of a program and the blocks that write them; painting is always on offer. */
const BLOCK_WORDS: Readonly<Record<string, string>> = {
  forward: 'forward',
  backward: 'backward',
  left: 'turnLeft',
  right: 'turnRight',
  jump: 'jump',
  pick_up: 'pickUp',
  put_down: 'putDown',
  repeat: 'repeat',
  if: 'if',
  while: 'while',
};

const TASKS = Object.values(STORY_TRACKS).flatMap((track) =>
  track!.scenes.flatMap(({ id, challenge }) =>
    challenge?.allowedBlocks && challenge.solution
      ? [{ id, program: challenge.solution.en, offered: challenge.allowedBlocks }]
      : [],
  ),
);

test.each(TASKS)('$id can be solved with the blocks that it offers', ({ program, offered }) => {
  const used = Object.keys(BLOCK_WORDS).filter((word) => RegExp(`\\b${word}\\b`).test(program));
  expect(used.filter((word) => !offered.includes(BLOCK_WORDS[word]!))).toEqual([]);
  // Blocks ask for obstacles; a wall is one.
  const asked = [...program.matchAll(/\b(?:if|while) (?:not )?(\w+)/g)].map(([, name]) =>
    name!.replace(/_([a-z])/g, (_, letter) => letter.toUpperCase()).replace('IsWall', 'IsObstacle'),
  );
  expect(asked.filter((name) => !(BLOCK_CONDITIONS as readonly unknown[]).includes(name))).toEqual(
    [],
  );
});
