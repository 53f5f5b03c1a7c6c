/*
 * Feeds program texts through the real parser into an interpreter on a real grid world, and checks
 * what comes out. Almost everything is observed through a flat list of strings: the view, the
 * screen handlers and the announcer push to the same kind of log, so the order of calls can be
 * compared as well as their content. Tests that don't care about the view use the null renderer.
 * The later tests turn to stopping, deep nesting and randomly generated programs, where the
 * question is how a run ends.
 */
import fc from 'fast-check';
import { describe, expect, test } from 'vitest';
import { setCommandAnnouncer } from './announcer.ts';
import { Interpreter, type InterpreterHandlers } from './interpreter.ts';
import { parseProgram } from './parser.ts';
import { GridWorld } from './world.ts';
import type { WorldConfig } from './world-config.ts';
import { NULL_RENDERER, type WorldRenderer } from './world-renderer.ts';

/** Six cells by four, the robot in the second row facing east; a wall and water further down. */
const FIELD: WorldConfig = {
  width: 6,
  height: 4,
  robot: { position: { x: 1, y: 1 }, direction: 'east' },
  walls: [{ x: 0, y: 3 }],
  water: [{ x: 1, y: 3 }],
};

/** Logs every call to the view and returns what `answer` gives. */
function recordingRenderer(
  log: string[],
  answer: () => Promise<void> | undefined = () => undefined,
): WorldRenderer {
  // The call is logged before the answer is asked for, so an answer can look at the last log entry
  // to learn which method was called. The stop tests depend on that order.
  const record =
    (name: string) =>
    (...args: unknown[]) => {
      log.push([name, ...args].join(' '));
      return answer();
    };
  // The method names come from the null renderer, so a method added there is recorded without a
  // change here. The cast is needed because building from entries loses the exact type.
  return Object.fromEntries(
    Object.keys(NULL_RENDERER).map((name) => [name, record(name)]),
  ) as unknown as WorldRenderer;
}

/** Writes down what the screen is told. */
const recordingHandlers = (log: string[]): InterpreterHandlers => ({
  onComplete: () => log.push('done'),
  onError: ({ en }, line) => log.push(`error ${line}: ${en}`),
  onPrint: (text, line) => log.push(`print ${line}: ${text}`),
  onBump: ({ en }, line) => log.push(`bump ${line}: ${en}`),
});

/** Runs a program without a view. Returns where the robot ends, then what the screen was told. */
async function play(program: string, config = FIELD): Promise<string[]> {
  const log: string[] = [];
  const world = new GridWorld(config);
  // The log is read only after the run has settled. The robot's final place and facing go in front
  // of it, so a test can compare movement and messages in one list.
  await new Interpreter(world, NULL_RENDERER, recordingHandlers(log)).run(parseProgram(program));
  const { position, direction } = world.robot;
  return [`${position.x},${position.y} ${direction}`, ...log];
}

describe('every command acts, is shown and is reported in its order', () => {
  // The gem lies one step ahead and the mine one cell further, so after the first step the robot
  // can pick up, defuse and put down without moving.
  const config: WorldConfig = {
    ...FIELD,
    items: [{ position: { x: 2, y: 1 }, item: { type: 'gem' } }],
    mines: [{ x: 3, y: 1 }],
  };
  // The numbers after the "start" names are source lines. Facing east from 2,1, the jump lands on
  // 4,1, backward gives 3,1, and the four diagonal steps pass 4,2, 5,1 and 4,2 to end on 3,1, the
  // cell that is then painted.
  const expected = `
    start forward 1, say forward, animateMove 2 1, after
    start pickUp 1, say pickUp, refreshItems, spawnSparkle gold, animateBounce, after
    start defuse 1, say defuse, refreshItems, spawnSparkle teal, animateBounce, after
    start putDown 1, say putDown, refreshItems, spawnSparkle teal, animateBounce, after
    start turnLeft 2, say turnLeft, animateTurn left, after
    start turnRight 2, say turnRight, animateTurn right, after
    start jump 2, say jump, animateJump 4 1, after
    start backward 2, say backward, animateMove 3 1, after
    start forwardRight 3, say forwardRight, animateMove 4 2, after
    start forwardLeft 3, say forwardLeft, animateMove 5 1, after
    start backRight 3, say backRight, animateMove 4 2, after
    start backLeft 3, say backLeft, animateMove 3 1, after
    start paint 4 teal, say paint, may 3 1, refreshTiles, spawnSparkle orange, after
    start erasePaint 4, say erasePaint, refreshTiles, after`;

  // Both programs share one expected log, because it holds action names and not the words typed.
  // They must therefore keep the same commands on the same lines.
  test.each([
    [
      'English',
      `forward pickUp defuse put_down
       left right jump back
       forwardRight forwardLeft backRight backLeft
       paint("teal") erase_paint`,
    ],
    [
      'Persian',
      `جلو بردار خنثی_کن بگذار
       چپ راست بپر عقب
       جلو_راست جلو_چپ عقب_راست عقب_چپ
       رنگ_کن("سبزآبی") پاک_رنگ`,
    ],
  ])('%s', async (_, program) => {
    const log: string[] = [];
    // The announcer is set for the whole module rather than for this interpreter, so it is taken
    // away again after the run.
    setCommandAnnouncer((action) => log.push(`say ${action}`));
    const run = new Interpreter(new GridWorld(config), recordingRenderer(log), {
      onCommandStart: (action, color, line) =>
        log.push(`start ${action} ${line}${color ? ` ${color}` : ''}`),
      // Pushing returns the new length, which is at least 1. So this comparison yields false and
      // the run goes on, while the one for painting yields true and allows the cell.
      onAfterCommand: () => log.push('after') === 0,
      canPaintAt: (x, y) => log.push(`may ${x} ${y}`) > 0,
    });
    await run.run(parseProgram(program));
    setCommandAnnouncer(undefined);
    // Entries are parted by a comma with a space or by a line break with its indentation, so no
    // entry may contain a comma followed by a space.
    expect(log).toEqual(expected.trim().split(/,\s|\n\s+/));
  });
});

describe('programs and their outcome', () => {
  const EDGE = 'You are about to leave the grid!';
  // The first outcome is the final place and facing, the rest is the log. In the first row the
  // robot goes from 1,1 to 3,1, turns west, and needs three of its four steps to reach 0,1; the
  // fourth bumps. In the second, the counts 0, 1001 and the double argument each fall back to one
  // step, giving 4,1, and the jump happens once.
  test.each<[program: string, ...outcome: string[]]>([
    // Counts
    ['جلو(۲) left(2) forward(٤)', '0,1 west', `bump 1: ${EDGE}`, 'done'],
    ['forward(0) forward(1001) forward(2, 3) jump(9)', '4,1 east', `bump 1: ${EDGE}`, 'done'],
    ['forward(front) n = "۲" left(n) forward(n)', '3,1 west', 'done'],
    // Loops
    ['repeat 3:\n  forward\nleft', '4,1 north', 'done'],
    ['while frontIsClear { forward }', '5,1 east', 'done'],
    ['while not frontIsClear { left } while frontIsClear { }', '1,1 east', 'done'],
    [
      'while true {\nprint(1) while true { forward backward } forward(4)\nprint(2) pickup }',
      '5,1 east',
      'print 2: 1',
      'print 3: 2',
      'error 3: There is nothing to pick up here.',
    ],
    [
      'repeat 9 { repeat 0 { pickUp } }\nleft\n\nwhile true { left }',
      '1,1 north',
      'error 4: Loop ran more than 1000 times. Too long!',
    ],
    // Variables and output
    [
      'x = red y = x print(x, y, "z", 5, free)\nx = 7 چاپ(x)',
      '1,1 east',
      'print 1: red red z 5 free',
      'print 2: 7',
      'done',
    ],
    // Functions
    [
      'def go(n) { forward(n) print(n) } n = 1 GO(3) print(n)',
      '4,1 east',
      'print 1: 3',
      'print 1: 1',
      'done',
    ],
    [
      'def f(a, b) { print(a, b) } def g(a, b) { f(b, a) } g(1, 2)',
      '1,1 east',
      'print 1: 2 1',
      'done',
    ],
    [
      'n = 1 def f(n) { if n = gone { print(unset) } n = 5 } f print(n)',
      '1,1 east',
      'print 1: unset',
      'print 1: 1',
      'done',
    ],
    ['def f(x, y) { print(x, y) } front = 8 f(front, back)', '1,1 east', 'print 1: 8 1', 'done'],
    ['def forward { left }\nforward', '1,1 north', 'done'],
    ['go\ndef go { forward }', '1,1 east', 'error 1: Unknown command: "go"'],
    [
      'def f(n) {\nprint(n) F(x) }\nrepeat 1 { f(1) }',
      '1,1 east',
      'print 2: 1',
      ...Array<string>(39).fill('print 2: x'),
      'error 2: Function "F" calls itself endlessly',
    ],
  ])('%j', async (program, ...outcome) => {
    // The whole list is compared, so an extra or missing message fails too. In the last row, 40
    // nested calls are allowed: the first prints 1, the other 39 print x, and the next one is the
    // error.
    expect(await play(program)).toEqual(outcome);
  });
});

test('a while loop goes on only as long as its rounds change something', async () => {
  const withGem = { ...FIELD, items: [{ position: { x: 1, y: 1 }, item: { type: 'gem' } }] };
  // Each of these bodies changes the facing or raises the count of side effects in its rounds,
  // even where the world looks the same afterwards, as with picking up and putting down.
  const endless = ['left', 'print(x)', 'pickUp putDown', 'x = 1 x = 2', 'paint(red) erase_paint'];
  // These settle. With "x = 1" only the first round changes something; the states before rounds
  // three, four and five equal the one before them, and the third such match ends the loop without
  // an error.
  const idle = ['', 'x = 1', 'paint(red)', 'forward back', 'left(4)', 'start_paint'];
  for (const body of [...endless, ...idle]) {
    const [, end] = (await play(`while true { ${body} }`, withGem)).filter(
      (line) => !/^print/.test(line),
    );
    // The body is part of the compared pair only so that a failure shows which one it was.
    expect([body, end]).toEqual([
      body,
      endless.includes(body) ? expect.stringMatching(/^error 1: Loop/) : 'done',
    ]);
  }
});

describe('conditions', () => {
  // On a red cell facing east, with a free cell ahead, after a bump; x is 3 and word is "hi".
  const prepare = 'jump(1) backward(9) paint("red") x = ۳ word = "hi" zero = 0 empty = ""\n';
  // The jump lands on 3,1; backward(9) then reaches 0,1 and bumps, and no later move clears the
  // bump. The rows also pin down that a bare name after a single equals sign is looked up while
  // quoted text is not, and that "and" and "or" are read from left to right: "x or x and zero" is
  // false because it means "(x or x) and zero".
  test.each<[holds: boolean, ...conditions: string[]]>([
    [true, 'True', 'x', 'word', 'onRed', 'روی_قرمز', 'front_is_clear', 'Bumper', 'front'],
    [false, 'false', 'zero', 'empty', 'نه x', 'wallAhead', 'back'],
    [true, 'x == 3', 'x >= 3', 'x != 4', 'x < 4', 'bumped == 1', 'front > 4', 'empty == 0'],
    [false, 'x > 3', 'x <= 2', 'x != 3', 'positionY == 1'],
    [true, 'x = 3', 'x = "3"', 'x = x', 'colorsensor = "red"', 'bump = 1', 'unset = missing'],
    [
      false,
      'colorsensor = none',
      'colorsensor = red',
      'x = unset',
      'unset = 3',
      'unset = "undefined"',
      'word = hi',
    ],
    [true, 'zero and zero or x', 'x or x and not zero', 'not zero and not empty'],
    [false, 'x or x and zero', 'not not zero'],
  ])('all %s', async (holds, ...conditions) => {
    const tests = conditions.map(
      (condition) => `if ${condition} { print(true) } else { print(false) }`,
    );
    const printed = (await play(prepare + tests.join('\n'))).filter((line) => /^print/.test(line));
    expect(printed).toEqual(conditions.map((_, index) => `print ${index + 2}: ${holds}`));
  });
});

test('every error ends the run and is explained in both languages', async () => {
  // Words such as "constructor" and "toString" exist on ordinary JavaScript objects, so these rows
  // make sure that looking up a colour, command or variable does not find them. "Red" fails
  // because colour words, unlike commands, are matched with their case.
  const errors: [program: string, en: string, fa: string][] = [
    [
      'while true { left }',
      'Loop ran more than 1000 times. Too long!',
      'حلقه بیش از 1000 بار اجرا شد. خیلی طولانیه!',
    ],
    ['def f { f } f', 'Function "f" calls itself endlessly', 'تابع «f» خودش را بی‌نهایت صدا می‌زند'],
    ['paint("Red")', 'Unknown color: "Red"', 'رنگ «Red» شناخته نشده'],
    ['start_paint(constructor)', 'Unknown color: "constructor"', 'رنگ «constructor» شناخته نشده'],
    ['constructor', 'Unknown command: "constructor"', 'دستور «constructor» شناخته نشده'],
    ['رنگ_کن', '"paint" needs a color', 'دستور «رنگ_کن» نیاز به یک رنگ داره'],
    ['paint(5)', 'Invalid color value', 'مقدار رنگ نامعتبر است'],
    ['if word == 1 { }', 'Unknown numeric sensor: "word"', 'حسگر عددی «word» شناخته نشده'],
    [
      'if frontIsClear or toString { }',
      'Unknown sensor or variable: "toString"',
      'حسگر یا متغیر «toString» شناخته نشده',
    ],
    [
      'while not ghost { }',
      'Unknown sensor or variable: "ghost"',
      'حسگر یا متغیر «ghost» شناخته نشده',
    ],
    [
      'putDown',
      'You are not carrying anything to put down.',
      'دستت خالیه، چیزی برای زمین گذاشتن نداری.',
    ],
    [
      'defuse',
      'No mine ahead! Check with the sensor first, then defuse.',
      'جلوت مینی نیست! اول با حسگر چک کن، بعد خنثی کن.',
    ],
  ];
  for (const [program, en, fa] of errors) {
    const told: unknown[] = [];
    const run = new Interpreter(new GridWorld(FIELD), NULL_RENDERER, {
      onError: (message, line) => told.push(message, line),
      onPrint: () => told.push('went on'),
      onComplete: () => told.push('completed'),
    });
    await run.run(parseProgram(`word = "hi"\n${program}\nprint(on)`));
    expect(told).toEqual([{ en, fa }, 2]);
  }
});

describe('the paint mode', () => {
  const painted = async (program: string, canPaintAt?: InterpreterHandlers['canPaintAt']) => {
    const world = new GridWorld(FIELD);
    await new Interpreter(world, NULL_RENDERER, { canPaintAt }).run(parseProgram(program));
    // Lists the painted cells row by row, not in the order of painting.
    return world.tiles.flatMap((row, y) =>
      row.flatMap(({ paint }, x) => (paint ? [`${x},${y} ${paint}`] : [])),
    );
  };

  test('paints the cell it starts on and every cell the robot enters', async () => {
    // Starting purple on 3,1 repaints the orange there. The jump south lands on 3,3 and leaves 3,2
    // bare, and stepping back onto 3,2 leaves it so because the mode is off by then.
    const program = 'start_paint forward(2) شروع_رنگ("بنفش") right jump توقف_رنگ forward back';
    expect(await painted(program)).toEqual([
      '1,1 orange',
      '2,1 orange',
      '3,1 purple',
      '3,3 purple',
    ]);
  });

  test('and the paint command leave out the cells that the screen forbids', async () => {
    // Only even columns are allowed. The start in column 1 and the step into column 3 are skipped
    // without an error, and column 4 is painted red on arrival and then blue.
    const program = 'start_paint(red) forward(3) paint("blue")';
    expect(await painted(program, (x) => x % 2 === 0)).toEqual(['2,1 red', '4,1 blue']);
  });
});

describe('a stop', () => {
  /** Runs until the first animation of that name, stops there and lets it end. */
  async function stopDuring(animation: string, program: string) {
    const log: string[] = [];
    const world = new GridWorld(FIELD);
    const renderer = recordingRenderer(log, () => {
      if (!log.at(-1)!.startsWith(animation)) return undefined;
      // The interpreter is declared further down, which works because this callback first runs
      // once the program has started. The promise resolves on a later timer turn, so the stop is
      // already set while the interpreter waits for the animation.
      run.stop();
      return new Promise((resolve) => setTimeout(resolve));
    });
    const run = new Interpreter(world, renderer, recordingHandlers(log));
    await run.run(parseProgram(program));
    return { log, world };
  }

  test('lets the command under way end, and nothing else', async () => {
    const { log, world } = await stopDuring(
      'animateMove',
      'start_paint(red) repeat 2 { forward(2) }',
    );
    // The step under way still arrives and paints its cell, hence the refresh after the move. The
    // second step, the next round and the "done" message are all missing.
    expect(log.slice(-2)).toEqual(['animateMove 2 1', 'refreshTiles']);
    expect(world.getTile(2, 1)?.paint).toBe('red');
  });

  test('during a bump or a shake is silent', async () => {
    expect((await stopDuring('animateBump', 'left backward(9)')).log.at(-1)).toBe(
      'animateBump backward',
    );
    // The failed pick-up would normally be reported as an error, but a failure after a stop is
    // dropped.
    expect((await stopDuring('animateBlocked', 'pickUp')).log).toEqual(['animateBlocked']);
  });

  test('comes from the screen too, after a command', async () => {
    const log: string[] = [];
    const world = new GridWorld(FIELD);
    const handlers = {
      ...recordingHandlers(log),
      // Turns true after the second step, from 1 to 3. The run then ends like any stop, so the log
      // stays empty without even a "done".
      onAfterCommand: () => world.robot.position.x === 3,
    };
    await new Interpreter(world, NULL_RENDERER, handlers).run(
      parseProgram('repeat 9 { forward(9) }'),
    );
    expect([world.robot.position.x, ...log]).toEqual([3]);
  });

  // Without giving way to the timer, these would run for minutes.
  test.each([
    'x = 1',
    'print(x)',
    'forward(1000)',
    'while true { }',
    'repeat 999999999 { }',
    'if front == 3 { }',
    'f(1)',
  ])('reaches a long run of "%s"', async (statement) => {
    const run = new Interpreter(new GridWorld(FIELD), NULL_RENDERER);
    // The timer can fire only if the interpreter gives control back to the event loop now and
    // then; awaiting settled promises would not be enough. The nested repeats keep even a quickly
    // ending statement busy far beyond these 5 milliseconds.
    setTimeout(() => run.stop(), 5);
    await run.run(
      parseProgram(`def f(x) { y = x }\nrepeat 999999999 { repeat 999999999 { ${statement} } }`),
    );
    expect(run.stopRequested).toBe(true);
  });
});

test('blocks and calls run however deeply they can be nested', async () => {
  // Each call opens its body and 99 blocks, so about 4000 parts are open when the 41st call is
  // refused. They wait in the interpreter's own list and not on the JavaScript call stack.
  const deep = `${'if true { '.repeat(99)}f${'}'.repeat(99)}`;
  expect(await play(`def f { ${deep} } f`)).toEqual([
    '1,1 east',
    'error 1: Function "f" calls itself endlessly',
  ]);
});

test('every program ends exactly once: completed, failed or stopped', async () => {
  // Split at spaces, so no statement here may contain one. The headers below are split at commas,
  // which is why their parameters are parted by a space.
  const plain =
    'forward left(2) jump pickUp putDown paint(x) start_paint print(x) x=3 x=front f f(x,1)';
  const headers = 'repeat 7,while true,while not x,if onRed,if x = 3,def f,def f(x y)';
  // Programs and statements refer to each other: a statement is a plain one or a header with a
  // whole program in braces. The depth limit keeps that recursion finite.
  const { program } = fc.letrec<{ program: string; statement: string }>((tie) => ({
    program: fc.array(tie('statement'), { maxLength: 6 }).map((lines) => lines.join('\n')),
    statement: fc.oneof(
      { maxDepth: 4 },
      fc.constantFrom(...plain.split(' ')),
      fc
        .tuple(fc.constantFrom(...headers.split(',')), tie('program'))
        .map((parts) => `${parts.join(' {\n')}\n}`),
    ),
  }));
  const ends = async (text: string) => {
    const log: string[] = [];
    const { onComplete, onError } = recordingHandlers(log);
    const run = new Interpreter(new GridWorld(FIELD), NULL_RENDERER, { onComplete, onError });
    // Random loops can run very long, so a run is cut off after 20 milliseconds. The entry is
    // pushed before the stop, and a stopped run reports neither completion nor error, so the log
    // still holds exactly one.
    const timer = setTimeout(() => {
      log.push('stopped');
      run.stop();
    }, 20);
    await run.run(parseProgram(text));
    clearTimeout(timer);
    expect(log).toHaveLength(1);
    // Holds after errors and stops too, because open calls are still resumed to their end and
    // lower the depth again.
    expect(run.callDepth).toBe(0);
  };
  await fc.assert(fc.asyncProperty(program, ends), { numRuns: 300 });
});
