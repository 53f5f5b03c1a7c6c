import { Interpreter } from '../../src/engine/interpreter.ts';
import { parseProgram } from '../../src/engine/parser.ts';
import { GridWorld } from '../../src/engine/world.ts';
import { NULL_RENDERER } from '../../src/engine/world-renderer.ts';
import type { Figure } from '../bench.ts';

/** Ten lines with what children use: every command here moves or turns the robot. */
const SAMPLE = `repeat 2 {
  forward()
  left()
}
if front_is_clear and not on_target {
  forward(2)  # two steps
} else {
  right()
}
steps = 3
`;

const WORLD = {
  width: 12,
  height: 8,
  robot: { position: { x: 5, y: 4 }, direction: 'north' },
} as const;

export async function measure(): Promise<Figure[]> {
  const commands = await median(9, async () => {
    let count = 0;
    const run = new Interpreter(new GridWorld(WORLD), NULL_RENDERER, {
      onCommandStart: () => {
        count++;
      },
    });
    const program = parseProgram(`repeat 50000 {\n${SAMPLE}}`);
    const start = performance.now();
    await run.run(program);
    return (count / (performance.now() - start)) * 1000;
  });

  const text = SAMPLE.repeat(100);
  const parsing = await median(25, () => {
    const start = performance.now();
    parseProgram(text);
    return performance.now() - start;
  });

  return [
    {
      what: 'robot commands run without a view',
      measured: `${Math.round(commands).toLocaleString('en')} a second`,
      goal: 'at least 2,000,000 a second',
    },
    {
      what: 'program of 1,000 lines parsed',
      measured: `${parsing.toFixed(1)} ms`,
      goal: 'under 10 ms',
    },
  ];
}

async function median(times: number, take: () => number | Promise<number>): Promise<number> {
  const values: number[] = [];
  while (values.length < times) values.push(await take());
  return values.sort((a, b) => a - b)[times >> 1]!;
}
