import { describe, expect, test } from 'vitest';
import { blinkXp, rankBlink, runBlink } from '../blink/rules.ts';
import { type BlinkWorld, createBlinkWorld } from '../blink/state.ts';
import { runFootballRound } from '../football/rules.ts';
import {
  createFootballWorld,
  type FootballState,
  initialFootballState,
} from '../football/state.ts';
import { createPaintWorld, mixColours, runPaint, scorePainting } from '../paint/rules.ts';
import { PAINT_TEMPLATES } from '../paint/templates.ts';
import { rankTreasure, runTreasure, treasureXp } from '../treasure/rules.ts';
import { createTreasureWorld } from '../treasure/state.ts';
import { sanitizeProgram, type TeamCommand } from './commands.ts';
import {
  facingToward,
  pathToCommands,
  type TeamBot,
  teamDistanceField,
  type WallGrid,
} from './grid.ts';
import { makeTeamRng } from './seeded-random.ts';
import { sharedRanks } from './winners.ts';

const program = (letters: string) => sanitizeProgram([...letters], 99);
const drawn = (walls: WallGrid) =>
  walls.map((row) => row.map((wall) => (wall ? '#' : '.')).join('')).join('\n');

describe('what all team games share', () => {
  test('the generator always gives the same numbers', () => {
    const random = makeTeamRng(0);
    const states = [random(), random(), random()].map((number) => number * 2 ** 32);
    expect(states).toEqual([270369, 67634689, 2647435461]);
    expect(makeTeamRng(-1)()).toBe(makeTeamRng(4294967295)());
  });

  test.each([
    [4, 0, 1],
    [2, 2, 1],
    [2, 5, 2],
    [0, 1, 3],
    [1, 0, 0],
  ])('from (2, 2), (%i, %i) lies in direction %i', (x, y, dir) => {
    expect(facingToward({ x: 2, y: 2 }, { x, y })).toBe(dir);
  });

  test('a path becomes a program, and a program from outside is cut to its valid commands', () => {
    const there = { x: 1, y: 2 };
    const path = [{ x: 1, y: 1 }, there, { x: 1, y: 1 }];
    expect(pathToCommands(path, 0).join('')).toBe('RRFRRF');
    expect(sanitizeProgram(['F', 'x', 'L', 'F'], 2)).toEqual(['F', 'L']);
    expect(sanitizeProgram('FF', 2)).toEqual([]);
  });

  test('distances go round walls; the rest is out of reach', () => {
    const walls = ['..#', '.#.', '...'].map((row) => Array.from(row, (cell) => cell === '#'));
    expect(teamDistanceField(walls, { x: 0, y: 0 })).toEqual([
      [0, 1, -1],
      [1, -1, 5],
      [2, 3, 4],
    ]);
    expect(teamDistanceField(walls, { x: 2, y: 0 }).flat()).toEqual(new Array(9).fill(-1));
  });

  test('tied players share a rank, and the next rank counts them all', () => {
    expect(sharedRanks([5, 9, 9, 1, 5], (one, other) => other - one)).toEqual([3, 1, 1, 5, 3]);
  });
});

describe('Blink and remember', () => {
  test('a seed gives the same path on every device, now and later', () => {
    const world = createBlinkWorld(42, 9, 3);
    expect(world.path.map(({ x, y }) => `${x}${y}`).join(' ')).toBe(
      '05 04 03 13 12 11 10 20 21 31',
    );
    expect(world.answer.join('')).toBe('FFRFLFFFRFRFLF');
    expect(createBlinkWorld(42, 8, 4)).toEqual(world);
  });

  /** A path around a corner that can be cut: (0,2) north, then east, then back south. */
  const world: BlinkWorld = {
    size: 3,
    walls: ['...', '...', '...'].map((row) => Array.from(row, () => false)),
    start: { x: 0, y: 2, dir: 0 },
    target: { x: 1, y: 2 },
    path: [
      { x: 0, y: 2 },
      { x: 0, y: 1 },
      { x: 1, y: 1 },
      { x: 1, y: 2 },
    ],
    answer: program('FRFRF'),
    seconds: 3,
  };

  test.each([
    ['the answer', 'FRFRF', true, 5],
    ['the same cells by other commands', 'FRFLB', true, 3],
    ['a short cut, filled up with turns', 'RFLLL', false, 0],
    ['a longer program', 'FRFRFF', false, 5],
    ['a step beside the path', 'FFRRF', false, 1],
    ['nothing', '', false, 0],
  ])('%s', (_, letters, exact, correctSteps) => {
    const programs = [program(letters)];
    const frames = runBlink(world, programs);
    const [entry] = rankBlink(world, frames.at(-1)!, programs);
    expect(entry).toMatchObject({ exact, correctSteps, rank: 1 });
  });

  test('a robot that leaves the path is reported once and never arrives', () => {
    const frames = runBlink(world, [program('RFFLF'), undefined]);
    const kinds = frames.flatMap(({ events }) => events.filter(({ slot }) => slot === 0));
    expect(kinds.map(({ kind }) => kind)).toEqual([
      'turn',
      'step',
      'arrive',
      'idle',
      'idle',
      'idle',
    ]);
    const lost = runBlink(world, [program('FFRFRFF')]);
    const wrong = lost.flatMap(({ events }) => events).filter(({ kind }) => kind === 'wrong');
    expect(wrong).toHaveLength(1);
    expect(lost.at(-1)).toMatchObject({ arrived: [-1], bots: [{ x: 1, y: 2 }] });
  });

  test('points depend on how much of the path is right', () => {
    expect(blinkXp({ exact: true, correctSteps: 20 }, 14)).toBe(44);
    expect(blinkXp({ exact: false, correctSteps: 7 }, 14)).toBe(15);
    expect(blinkXp({ exact: false, correctSteps: 6 }, 14)).toBe(8);
  });
});

describe('Robot football', () => {
  const world = createFootballWorld(2);
  const state = (bots: TeamBot[], x: number, y: number): FootballState => ({
    ...initialFootballState(world),
    bots,
    ball: { x, y },
  });
  const east = (x: number, y: number): TeamBot => ({ x, y, dir: 1 });
  const west = (x: number, y: number): TeamBot => ({ x, y, dir: 3 });
  const kinds = (frame: { events: readonly { kind: string }[] }) =>
    frame.events.map(({ kind }) => kind).join(' ');

  test.each([
    ['pushes the ball', [east(3, 3), west(8, 3)], 'F', '', [4, 3, 8, 3], [5, 3], 'idle kick step'],
    ['backs into it', [west(3, 3), west(8, 3)], 'B', '', [3, 3, 8, 3], [4, 3], 'idle bump'],
    ['not into a robot', [east(3, 3), west(5, 3)], 'F', 'B', [3, 3, 6, 3], [4, 3], 'bump step'],
    ['both want it', [east(3, 3), west(5, 3)], 'F', 'F', [3, 3, 5, 3], [4, 3], 'bump bump'],
    ['swap cells', [east(7, 3), west(8, 3)], 'F', 'F', [7, 3, 8, 3], [4, 3], 'collide collide'],
    ['into a wall', [east(9, 1), west(8, 5)], 'F', '', [9, 1, 8, 5], [4, 3], 'idle bump'],
    ['follows', [east(7, 3), east(8, 3)], 'F', 'F', [8, 3, 9, 3], [4, 3], 'step step'],
    [
      'follows a bump',
      [east(8, 1), east(9, 1)],
      'F',
      'F',
      [8, 1, 9, 1],
      [4, 3],
      'bump collide collide',
    ],
  ])('%s', (_, bots, blue, red, cells, ball, events) => {
    const frames = runFootballRound(world, state(bots, 4, 3), [program(blue), program(red)]);
    const after = frames[1]!;
    expect(after.bots.flatMap(({ x, y }) => [x, y])).toEqual(cells);
    expect([after.ball.x, after.ball.y]).toEqual(ball);
    expect(kinds(after)).toBe(events);
  });

  test('a goal counts for the team that attacks it, ends the round and leads to a kickoff', () => {
    const own = state([west(2, 3), west(8, 3)], 1, 3);
    const frames = runFootballRound(world, own, [program('FFFF'), program('FFFF')]);
    expect(frames.map(({ score }) => score.join(':'))).toEqual(['0:0', '0:1', '0:1']);
    expect(frames[1]).toMatchObject({ ball: { x: 0, y: 3 } });
    expect(frames[1]!.events).toContainEqual({ kind: 'goal', team: 1 });
    expect(frames[2]).toMatchObject({ ...initialFootballState(world), round: 1, score: [0, 1] });
  });

  test('a ball that nobody can push back leads to a kickoff, without a goal', () => {
    const up: TeamBot = { x: 4, y: 2, dir: 0 };
    const frames = runFootballRound(world, state([up, west(8, 3)], 4, 1), [
      program('F'),
      undefined,
    ]);
    expect(frames.map(({ ball }) => ball.y)).toEqual([1, 0, 3]);
    expect(frames[2]).toMatchObject({ score: [0, 0], events: [] });
  });
});

describe('Team painting', () => {
  test('shapes have the cells they were drawn with, none in a corner', () => {
    const sizes = Object.values(PAINT_TEMPLATES).map(({ cells }) => cells.flat());
    expect(sizes.map((cells) => cells.filter(Boolean).length)).toEqual([55, 50, 54, 55, 40]);
    expect(sizes.every((cells) => !(cells[0] || cells[11] || cells[132] || cells[143]))).toBe(true);
  });

  test('robots that arrive together mix colours; one that comes later covers them', () => {
    const colours = ['#22d3ee', '#fb7185'];
    expect(mixColours('#22d3ee', '#fb7185')).toBe('#8fa2ba');
    const world = createPaintWorld(2, 'none such');
    expect(world).not.toHaveProperty('template');
    // From the corners (0, 11) and (11, 0), both reach (5, 5) in the same step.
    const ways = [program('FFFFFFRFFFFF'), program('FFFFFRFFFFFF')];
    const met = runPaint(world, ways, colours).at(-1)!;
    expect(met.cells[5]?.[5]).toBe('#8fa2ba');
    const later = runPaint(
      world,
      [[...ways[0]!], [...program('L'), ...program('R'), ...ways[1]!]],
      colours,
    );
    expect(later.at(-1)!.cells[5]?.[5]).toBe('#fb7185');
  });

  test('a stray cell costs half of what a right one earns', () => {
    const world = createPaintWorld(1, 'heart');
    const cells = world.template!.map((row, y) =>
      row.map((shape, x) => (shape || (y === 0 && x < 10) ? '#22d3ee' : undefined)),
    );
    expect(scorePainting(world, cells)).toEqual({
      percent: 91,
      hit: 55,
      miss: 0,
      extra: 10,
      total: 55,
    });
  });
});

describe('Treasure race', () => {
  test('a seed gives the same maze on every device, now and later', () => {
    expect(drawn(createTreasureWorld(7, 15, 2).walls)).toMatchInlineSnapshot(`
      "###############
      #.....###.....#
      ##.##.###.##.##
      #.....###.....#
      #.###########.#
      #.............#
      #####.....#####
      #####.....#####
      #####.....#####
      #.............#
      #.###########.#
      #.....###.....#
      ##.##.###.##.##
      #.....###.....#
      ###############"
    `);
  });

  /** The commands of a shortest way, found by going downhill. */
  function wayDown(walls: WallGrid, dist: readonly (readonly number[])[], start: TeamBot) {
    const path = [{ x: start.x, y: start.y }];
    for (let cell = path[0]!; dist[cell.y]![cell.x] !== 0; cell = path.at(-1)!) {
      const { x, y } = cell;
      const around = [
        { x, y: y - 1 },
        { x: x + 1, y },
        { x, y: y + 1 },
        { x: x - 1, y },
      ].filter((next) => !walls[next.y]![next.x]);
      path.push(around.find((next) => dist[next.y]![next.x] === dist[y]![x]! - 1)!);
    }
    return pathToCommands(path, start.dir);
  }

  test.each([15, 21, 27, 35])('mazes of size %i are fair, and can be solved', (size) => {
    for (let seed = 1; seed <= 20; seed++) {
      const { walls, dist, starts } = createTreasureWorld(seed, size, 4);
      const last = size - 1;
      expect(walls).toEqual(walls.map((_, y) => walls[last - y]!));
      expect(walls.every((row) => row.every((wall, x) => wall === row[last - x]))).toBe(true);
      expect(walls[0]!.every(Boolean)).toBe(true);
      expect(new Set(starts.map(({ x, y }) => dist[y]![x])).size).toBe(1);
    }
  });

  test('ten robots start spread around the maze', () => {
    const { starts, dist } = createTreasureWorld(3, 21, 10);
    const steps = starts.map(({ x, y }) => dist[y]![x]!);
    expect(new Set(starts.map(({ x, y }) => `${x} ${y}`)).size).toBe(10);
    expect(Math.min(...steps)).toBeGreaterThan(Math.max(...steps) / 2);
  });

  test('the first robot to arrive wins, otherwise the nearest by steps', () => {
    const world = createTreasureWorld(7, 15, 3);
    const ways = world.starts.map((start) => wayDown(world.walls, world.dist, start));
    const late: TeamCommand[] = ['L', 'R', ...ways[2]!];
    const frames = runTreasure(world, [ways[0], [...ways[1]!, 'F'], late]);
    const ranks = rankTreasure(world, frames.at(-1)!);
    const first = Math.min(ways[0]!.length, ways[1]!.length);
    expect(Math.min(...ranks.map(({ arrivedAt }) => arrivedAt))).toBe(first);
    expect(ranks.every(({ arrivedAt, distance }) => arrivedAt > 0 && distance === 0)).toBe(true);
    const idle = rankTreasure(world, runTreasure(world, [program('F'), undefined, []]).at(-1)!);
    expect(idle.map(({ rank }) => rank).toSorted()).toEqual([1, 2, 2]);
    expect(treasureXp({ rank: 3, arrivedAt: 12 })).toBe(25);
  });
});
