import { expect, test } from 'vitest';
import { GridWorld } from '../../engine/world.ts';
import type { Direction } from '../../engine/world-config.ts';
import { drawnBoard, puzzleToLevelMap } from '../levels/puzzle-record.ts';
import { mapToWorldConfig, targetFiles } from './rules.ts';
import { nextTutorialStep } from './tutorial.ts';

const NO_TEXT = { fa: '', en: '' };
const PAWN = { type: 'pawn', tone: 'dark' } as const;

/** The step on a drawn board; with `carried`, the piece is already on the robot's head. */
function stepOn(drawing: string, carried: boolean, dir?: Direction) {
  const texts = { title: NO_TEXT, question: NO_TEXT, hint: NO_TEXT };
  const board = { ...drawnBoard(drawing), ...texts, theme: 'forest', solution: '' } as const;
  const map = puzzleToLevelMap(board);
  const world = new GridWorld(mapToWorldConfig(map));
  if (dir) world.robot.direction = dir;
  const state = { world, carried: carried ? PAWN : null, delivered: [] };
  return nextTutorialStep(targetFiles(map), state)?.next;
}

test.each([
  ['goes straight to the piece', '>..o b...', false, 'forward'],
  ['takes it when it stands before it', '..>o b...', false, 'pickUp'],
  ['turns round to the left', 'o.>. ...b', false, 'turnLeft'],
  ['turns to the side of the slot', '..>. ..b.', true, 'turnRight'],
  ['puts the piece down', '..>b ....', true, 'putDown'],
  ['goes round what is in the way', '>#.o ....', false, 'turnRight'],
  ['steps off the slot it stands beside', '..v. .b..', true, 'turnRight'],
] as const)('a tutorial %s', (_, drawing, carried, next) => {
  expect(stepOn(drawing, carried)).toBe(next);
});

test('a tutorial has no next step when no piece and no slot is left', () => {
  expect(stepOn('>... ....', false)).toBeUndefined();
  expect(stepOn('>... ....', true)).toBeUndefined();
});
