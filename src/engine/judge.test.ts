/*
 * Checks the judging of goals and program constraints on small worlds drawn as strings and on
 * short program texts. The helpers build worlds already in their end state, since no program is
 * run here: paint, carried items, visits and defused mines are set by hand. Most tests are tables
 * whose rows pair a goal or a program with what must come out, and a loop below each table does
 * the asserting. Some worlds and goals are shared between rows, which works because judging only
 * reads them.
 */
import { expect, test } from 'vitest';
import { drawnWorld } from './drawn-map.ts';
import type { Goal, GoalProgress } from './goal-types.ts';
import { checkConstraints, goalGhostCells, goalProgress, isGoalMet } from './judge.ts';
import { parseProgram } from './parser.ts';
import type { GridWorld } from './world.ts';
import type { WorldConfig } from './world-config.ts';

/**
 * The row defaults to the first, so `at(1)` is the second cell of a one-line map.
 */
const at = (x: number, y = 0) => ({ x, y });
/**
 * Puts a target on the first cell, which is where maps starting with `>` or `<` place the robot,
 * so it stands on target from the outset.
 */
const HERE_TARGET: Partial<WorldConfig> = { targets: [at(0)] };

/** Paints cells of the first row: 'r' red, 'b' blue, anything else leaves the cell. */
function painted(row: string, more: Partial<WorldConfig> = {}): GridWorld {
  const colors = { r: 'red', b: 'blue' } as const;
  // The index in the row is the column: 'r.' gives a single entry, red at x = 0, and the dot adds
  // none.
  const paint = [...row].flatMap((sign, x) =>
    sign === 'r' || sign === 'b' ? [{ position: at(x), color: colors[sign] }] : [],
  );
  // The robot's sign takes up the first cell, so one dot fewer than the row is long fills the
  // width: 'rb.' is drawn as '>..'. The row needs at least one character, as `repeat(-1)` throws.
  return drawnWorld(`>${'.'.repeat(row.length - 1)}`, { ...more, paint });
}

/**
 * Changes the world it is given and returns that same world, so that it can be wrapped around a
 * new one inside a table row.
 */
function carrying(world: GridWorld): GridWorld {
  world.robot.carrying = { type: 'gem' };
  return world;
}

// Each row lists worlds that must meet the goal, then worlds that must miss it. Near misses matter
// most: they differ from a met world in one condition, so a dropped check shows up.
test('every kind of goal is met by the worlds it asks for, and by no others', () => {
  const follower = (x: number) => ({ position: at(x), item: { type: 'chick' } });
  const pattern = [at(0), at(1)];
  const twoColors = [
    { ...at(0), color: 'red' },
    { ...at(1), color: 'blue' },
  ] as const;
  // The four missed worlds for this goal break one condition each: no target under the robot, the
  // wrong colour, an item still in hand, and a gem left on the map.
  const deliver: Goal = { kind: 'deliverAndPaint', paintPositions: [at(1)], paintColor: 'red' };
  const defused = drawnWorld('>m');
  // The mine stays in the world's total but is no longer live. The goal must treat this world like
  // '>', which has no mine at all.
  defused.defuseMine(1, 0);
  const walked = drawnWorld('>..');
  // Only the second cell is marked, yet the pattern also names the first, so the row relies on the
  // starting cell counting as visited.
  walked.markVisited(1, 0);

  // An empty list asserts nothing for its side. Cell 5 lies outside the two-cell map, so that goal
  // has no met world; a bare `endAt` and an empty `all` have no missed one.
  const cases: [goal: Goal, met: GridWorld[], missed: GridWorld[]][] = [
    [{ kind: 'reachTarget' }, [drawnWorld('>g', HERE_TARGET)], [drawnWorld('>*')]],
    [{ kind: 'collectAllItems' }, [carrying(drawnWorld('>b'))], [drawnWorld('>bg')]],
    [
      { kind: 'reachTargetAndCollect' },
      [drawnWorld('>b', HERE_TARGET)],
      [drawnWorld('>g', HERE_TARGET), drawnWorld('>*')],
    ],
    [
      { kind: 'followerReachTarget' },
      [drawnWorld('>*', { follower: follower(1) })],
      [drawnWorld('>*', { follower: follower(0) }), drawnWorld('>', HERE_TARGET)],
    ],
    [
      { kind: 'paintTilesAt', positions: pattern },
      [painted('rb'), painted('bbb')],
      [painted('r.')],
    ],
    [{ kind: 'paintTilesAt', positions: pattern, color: 'red' }, [painted('rrb')], [painted('rb')]],
    [{ kind: 'paintTilesAt', positions: [at(5)] }, [], [painted('rr')]],
    [
      deliver,
      [painted('.r', HERE_TARGET)],
      [
        painted('.r'),
        painted('.b', HERE_TARGET),
        carrying(painted('.r', HERE_TARGET)),
        painted('.r.', { ...HERE_TARGET, items: [{ position: at(2), item: { type: 'gem' } }] }),
      ],
    ],
    [{ ...deliver, paintPositions: [] }, [drawnWorld('>', HERE_TARGET)], [drawnWorld('>')]],
    [{ kind: 'paintPattern', cells: pattern }, [painted('rb'), painted('rrr')], [painted('.r')]],
    [{ kind: 'paintPattern', cells: pattern, color: 'red' }, [painted('rr')], [painted('rb')]],
    [
      // A cell's own colour overrides the goal's.
      { kind: 'paintPattern', cells: [at(0), twoColors[1]], color: 'red' },
      [painted('rb')],
      [painted('rr'), painted('bb')],
    ],
    [
      { kind: 'paintPattern', cells: pattern, exact: true, reachTarget: true },
      [painted('rr.', HERE_TARGET)],
      [painted('rrr', HERE_TARGET), painted('rr.')],
    ],
    [{ kind: 'visitCells', cells: pattern }, [walked], [drawnWorld('>.')]],
    [{ kind: 'visitCells', cells: pattern, reachTarget: true }, [], [walked]],
    [{ kind: 'defuseAllMines' }, [defused, drawnWorld('>')], [drawnWorld('>m')]],
    [
      { kind: 'defuseAllMines', reachTarget: true },
      [drawnWorld('>', HERE_TARGET)],
      [defused, drawnWorld('>m', HERE_TARGET)],
    ],
    [{ kind: 'endAt' }, [drawnWorld('>')], []],
    [{ kind: 'endAt', position: at(1) }, [drawnWorld('.<')], [drawnWorld('<.'), drawnWorld('./<')]],
    [{ kind: 'endAt', position: at(0), direction: 'west' }, [drawnWorld('<')], [drawnWorld('>')]],
    [{ kind: 'all', goals: [] }, [drawnWorld('>')], []],
    [
      { kind: 'all', goals: [{ kind: 'reachTarget' }, { kind: 'collectAllItems' }] },
      [drawnWorld('>', HERE_TARGET)],
      [drawnWorld('>'), drawnWorld('>g', HERE_TARGET)],
    ],
  ];
  for (const [goal, met, missed] of cases) {
    // Used as the failure message, since a row has no name of its own.
    const what = JSON.stringify(goal);
    // Comparing whole lists shows by index which world of the row went wrong.
    expect(
      met.map((world) => isGoalMet(world, goal)),
      what,
    ).toEqual(met.map(() => true));
    expect(
      missed.map((world) => isGoalMet(world, goal)),
      what,
    ).toEqual(missed.map(() => false));
  }
});

test('progress is counted for the goals that can be counted', () => {
  const cells = [at(0), at(1), at(2)];
  const mines = drawnWorld('>mm');
  mines.defuseMine(1, 0);
  // Of 'rb.' only the first cell is red, hence 1 of 3. The visit row counts the starting cell, and
  // one of two mines is defused.
  const cases: [world: GridWorld, goal: Goal, progress: GoalProgress][] = [
    [
      painted('rb.'),
      { kind: 'paintTilesAt', positions: cells, color: 'red' },
      { done: 1, total: 3, unit: 'cells' },
    ],
    [drawnWorld('>..'), { kind: 'visitCells', cells }, { done: 1, total: 3, unit: 'visited' }],
    [mines, { kind: 'defuseAllMines' }, { done: 1, total: 2, unit: 'items' }],
  ];
  for (const [world, goal, progress] of cases) expect(goalProgress(world, goal)).toEqual(progress);

  const deliver: Goal = { kind: 'deliverAndPaint', paintPositions: cells, paintColor: 'blue' };
  const pattern: Goal = { kind: 'paintPattern', cells };
  // With no cells to paint, the delivery goal has nothing to count and must give undefined, not 0
  // of 0.
  const uncounted: Goal[] = [
    { kind: 'reachTarget' },
    { kind: 'collectAllItems' },
    { kind: 'endAt' },
    { ...deliver, paintPositions: [] },
  ];
  const done = (goal: Goal) => goalProgress(painted('rb.'), goal)?.done;
  // On 'rb.' the blue goal finds one cell, while the pattern without a colour accepts both painted
  // ones.
  expect([deliver, pattern, ...uncounted].map(done)).toEqual([
    1,
    2,
    ...uncounted.map(() => undefined),
  ]);
  // The first part that can be counted wins: the pattern's 2, neither the later 1 nor a sum of 3.
  expect(done({ kind: 'all', goals: [...uncounted, pattern, deliver] })).toBe(2);
  expect(done({ kind: 'all', goals: uncounted })).toBeUndefined();
});

test('painting goals show their cells, each in its colour', () => {
  const red = { kind: 'paintTilesAt', positions: [at(0)], color: 'red' } as const;
  const mixed: Goal = {
    kind: 'paintPattern',
    cells: [at(1), { ...at(2), color: 'blue' }],
    color: 'green',
  };
  // Cells come in the order of the parts. The second takes green from its goal, the third keeps
  // its own blue.
  expect(goalGhostCells({ kind: 'all', goals: [{ kind: 'reachTarget' }, red, mixed] })).toEqual([
    { ...at(0), color: 'red' },
    { ...at(1), color: 'green' },
    { ...at(2), color: 'blue' },
  ]);
  // Without a painting part the answer is undefined, not an empty list, and cells to visit are no
  // cells to paint.
  expect(goalGhostCells({ kind: 'all', goals: [{ kind: 'reachTarget' }] })).toBeUndefined();
  expect(goalGhostCells({ kind: 'visitCells', cells: [at(0)] })).toBeUndefined();
});

test('only the first constraint that a program breaks is reported', () => {
  const loop = 'with a "repeat" loop';
  // A row without a reason expects the program to pass.
  const cases: [
    program: string,
    constraints: Parameters<typeof checkConstraints>[1],
    reason?: string,
  ][] = [
    ['forward', undefined],
    ['forward', {}],
    ['forward(3)', { requiresLoop: true, requiresIf: true }, loop],
    ['repeat 2 { forward }', { requiresLoop: true }],
    ['while on_target { }', { requiresLoop: true, requiresWhile: true }],
    ['def never { if on_item { repeat 2 { } } }', { requiresLoop: true, requiresIf: true }],
    ['repeat 2 { forward }', { requiresLoop: true, requiresWhile: true }, 'a "while" loop'],
    ['while on_target { }', { requiresIf: true, maxInstructions: 0 }, 'with an "if"'],
    ['if on_target { } else { repeat 2 { left } }', { requiresLoop: true, maxInstructions: 3 }],
    [
      'repeat 2 { if wall_ahead { left } forward }',
      { maxInstructions: 3 },
      'Your program has 4 instructions; solve it with at most 3.',
    ],
    ['if a { x = 1 } elif b { } else { left }', { maxInstructions: 3 }, 'has 4 instructions'],
  ];
  // The counts behind the limits: repeat, if, left and forward make 4; if, repeat and left make 3,
  // which a limit of 3 allows. An `elif` counts as an `if` of its own, so the last program has 4.
  for (const [program, constraints, reason] of cases) {
    const result = checkConstraints(parseProgram(program), constraints);
    expect(result.ok, program).toBe(reason === undefined);
    // Only a part of the English text is compared, and it also tells which of several broken rules
    // was reported.
    if (!result.ok) expect(result.reason.en).toContain(reason);
  }
});
