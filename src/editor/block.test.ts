import { expect, test } from 'vitest';
import {
  appendToBody,
  appendToElse,
  type BlockList,
  type BlockNode,
  countBlocks,
  findBlock,
  insertNextTo,
  moveBlock,
  removeBlock,
} from './block.ts';

const cmd = (id: string): BlockNode => ({ id, kind: 'cmd', name: 'forward' });
const repeat = (id: string, body: BlockList): BlockNode => ({ id, kind: 'repeat', count: 4, body });

const PROGRAM: BlockList = [
  repeat('r', [cmd('a'), cmd('b')]),
  {
    id: 'i',
    kind: 'if',
    condition: 'on_item',
    not: false,
    body: [],
    elseBody: [repeat('w', [cmd('c')])],
  },
  cmd('s'),
];

test('a new block is placed exactly once, where the anchor is', () => {
  const inserted = insertNextTo(PROGRAM, 'a', cmd('new'), 'after');
  expect(countBlocks(inserted)).toBe(countBlocks(PROGRAM) + 1);
  expect(findBlock(inserted, 'r')).toEqual(repeat('r', [cmd('a'), cmd('new'), cmd('b')]));
  expect(insertNextTo(PROGRAM, 'gone', cmd('new'), 'before').at(-1)?.id).toBe('new');
});

test('a container moves with all it holds, and the old program stays as it was', () => {
  const before = JSON.stringify(PROGRAM);
  const moved = moveBlock(PROGRAM, 'r', 'w', 'before');
  expect(moved.map(({ id }) => id)).toEqual(['i', 's']);
  expect(findBlock(moved, 'b')).toBeDefined();
  expect(JSON.stringify(PROGRAM)).toBe(before);
  expect(moveBlock(PROGRAM, 'gone', 'a', 'after')).toBe(PROGRAM);
});

test('the program is unchanged where a block cannot go', () => {
  expect(appendToBody(PROGRAM, cmd('new'), 'a')).toEqual(PROGRAM);
  expect(appendToElse(PROGRAM, cmd('new'), 'r')).toEqual(PROGRAM);
  expect(appendToBody(PROGRAM, cmd('new'), 'gone')).toBe(PROGRAM);
  expect(removeBlock(PROGRAM, 'gone')).toBe(PROGRAM);
});
