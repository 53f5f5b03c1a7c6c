import { expect, test } from 'vitest';
import { programLineColor } from './code-line-colors.ts';

test.each([
  ['tir = tir + 5', '#f59e0b'],
  ['repeat 3 { jump() }', '#f472b6'],
  ['javaher = javaher + 1', '#38bdf8'],
])('%s has its own colour in the bag', (line, color) => {
  expect(programLineColor(line)).toBe(color);
});
