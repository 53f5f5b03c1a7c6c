import { expect, test } from 'vitest';
import { BLOCK_CONDITIONS, CONDITION_WORDS } from './block-conditions.ts';

test('the chooser offers some of the conditions that a block can carry', () => {
  expect(BLOCK_CONDITIONS).toHaveLength(27);
  expect(Object.keys(CONDITION_WORDS)).toHaveLength(65);
});
