import { expect, test } from 'vitest';
import { runForOutput } from './output-run.ts';

test('a program is run for what it prints', async () => {
  const seen: string[] = [];
  const text = 'forward\nprint("سلام", 2)\nrepeat 2 { print("hi") }';
  expect(await runForOutput(text, (line) => seen.push(line))).toEqual({
    output: ['سلام 2', 'hi', 'hi'],
  });
  expect(seen).toHaveLength(3);
});

test('an error comes with its line and the output before it', async () => {
  expect(await runForOutput('print("a")\npickUp')).toMatchObject({
    output: ['a'],
    error: { en: 'There is nothing to pick up here.', line: 2 },
  });
  expect(await runForOutput('print("a")\nrepeat x {')).toMatchObject({
    output: [],
    error: { line: 2 },
  });
});

test('endless output and endless loops end as errors', async () => {
  const printing = await runForOutput('repeat 999999 { print("again") }');
  expect(printing.output).toHaveLength(1000);
  expect(printing.error?.line).toBe(1);
  const silent = await runForOutput('repeat 999999999 { x = 1 }');
  expect(silent.error?.en).toContain('does not come to an end');
});
