/*
 * Answers three questions about a goal: whether a world meets it, how far the world has come, and
 * which cells it wants painted. Each answer is a switch over the goal's kind that calls itself for
 * the parts of an `all` goal, and the painting kinds share one test for a cell, so verdict and
 * progress agree. The constraint check is separate: it walks the parsed program without running it
 * and knows nothing of the world. The world is only read, so the functions can be called at any
 * time during a run.
 */
import { type BilingualText, makeText } from '../kit/text.ts';
import type { Goal, GoalProgress, PatternCell, SolutionConstraints } from './goal-types.ts';
import { isPickable } from './item-types.ts';
import type { PaintColorId } from './paint-colors.ts';
import type { Program, ProgramNode } from './syntax.ts';
import type { GridWorld } from './world.ts';
import type { GridPos } from './world-config.ts';

/** Judges a run: the world by the goal, and the program by the constraints. */

const isTarget = (world: GridWorld, { x, y }: GridPos): boolean =>
  world.getTile(x, y)?.type === 'target';

/**
 * Looks at where the robot stands now; having crossed a target earlier does not count.
 */
const isOnTarget = (world: GridWorld): boolean => isTarget(world, world.robot.position);

/** Nothing is left to pick up; baskets, animals and what the robot holds don't count. */
const isAllCollected = (world: GridWorld): boolean =>
  !Array.from(world.items.values()).some(isPickable);

/** Wants the cell's own colour, failing that the goal's, failing that any. False off the grid. */
function isPainted(world: GridWorld, cell: PatternCell, goalColor?: PaintColorId): boolean {
  // Off the grid there is no tile, so the paint is undefined and the cell counts as unpainted.
  const paint = world.getTile(cell.x, cell.y)?.paint;
  const color = cell.color ?? goalColor;
  return paint !== undefined && (color === undefined || paint === color);
}

/**
 * Compares tiles by identity, so `getTile` must return the same objects that `world.tiles` holds;
 * with copies, every painted tile would look like a stray one.
 */
function isNothingElsePainted(world: GridWorld, cells: readonly GridPos[]): boolean {
  const pattern = new Set(cells.map(({ x, y }) => world.getTile(x, y)));
  return world.tiles.flat().every((tile) => !tile.paint || pattern.has(tile));
}

/**
 * Conditions over a list use `every`, so an empty list of cells or parts is met at once.
 */
export function isGoalMet(world: GridWorld, goal: Goal): boolean {
  const { position, direction, carrying } = world.robot;
  switch (goal.kind) {
    case 'reachTarget':
      return isOnTarget(world);
    case 'collectAllItems':
      return isAllCollected(world);
    case 'reachTargetAndCollect':
      return isOnTarget(world) && isAllCollected(world);
    case 'followerReachTarget':
      // A world without a follower cannot meet this goal.
      return world.follower !== undefined && isTarget(world, world.follower.position);
    case 'paintTilesAt':
      return goal.positions.every((cell) => isPainted(world, cell, goal.color));
    case 'deliverAndPaint':
      // What the robot holds is not among the items left in the world, so `!carrying` is needed to
      // demand that the last one has been put down.
      return (
        isOnTarget(world) &&
        isAllCollected(world) &&
        !carrying &&
        goal.paintPositions.every((cell) => isPainted(world, cell, goal.paintColor))
      );
    case 'paintPattern':
      // `exact` also forbids paint elsewhere: with two cells asked for, 'rrr' fails where 'rr.'
      // passes.
      return (
        goal.cells.every((cell) => isPainted(world, cell, goal.color)) &&
        (!goal.exact || isNothingElsePainted(world, goal.cells)) &&
        (!goal.reachTarget || isOnTarget(world))
      );
    case 'visitCells':
      // The order of the visits plays no part.
      return (
        goal.cells.every(({ x, y }) => world.hasVisited(x, y)) &&
        (!goal.reachTarget || isOnTarget(world))
      );
    case 'defuseAllMines':
      // A world that never had a mine passes too.
      return world.liveMineCount === 0 && (!goal.reachTarget || isOnTarget(world));
    case 'endAt': {
      // What the goal leaves out falls back to the robot's own value and so compares equal. With
      // neither position nor direction the goal is met anywhere.
      const cell = goal.position ?? position;
      const facing = goal.direction ?? direction;
      return cell.x === position.x && cell.y === position.y && facing === direction;
    }
    case 'all':
      return goal.goals.every((part) => isGoalMet(world, part));
  }
}

/** How far the run has come, for the goals that can be counted. */
export function goalProgress(world: GridWorld, goal: Goal): GoalProgress | undefined {
  // The count covers cells or mines alone, not `exact`, `reachTarget` or delivery, so a full count
  // does not yet mean that the goal is met.
  switch (goal.kind) {
    case 'paintPattern':
      return paintProgress(world, goal.cells, goal.color);
    case 'paintTilesAt':
      return paintProgress(world, goal.positions, goal.color);
    case 'deliverAndPaint':
      return goal.paintPositions.length > 0
        ? paintProgress(world, goal.paintPositions, goal.paintColor)
        : undefined;
    case 'visitCells': {
      const visited = goal.cells.filter(({ x, y }) => world.hasVisited(x, y));
      return { done: visited.length, total: goal.cells.length, unit: 'visited' };
    }
    case 'defuseAllMines': {
      // The total still includes defused mines: two mines with one live give 1 of 2.
      const total = world.mineCount;
      return { done: total - world.liveMineCount, total, unit: 'items' };
    }
    case 'all':
      // Reports the first part that can be counted and ignores the rest, so the order of the parts
      // decides what is shown.
      for (const part of goal.goals) {
        const progress = goalProgress(world, part);
        if (progress) return progress;
      }
      return undefined;
    case 'reachTarget':
    case 'collectAllItems':
    case 'reachTargetAndCollect':
    case 'followerReachTarget':
    case 'endAt':
      return undefined;
  }
}

function paintProgress(
  world: GridWorld,
  cells: readonly PatternCell[],
  color: PaintColorId | undefined,
): GoalProgress {
  // Uses the same test as the verdict. A cell listed twice counts twice in both numbers.
  const painted = cells.filter((cell) => isPainted(world, cell, color));
  return { done: painted.length, total: cells.length, unit: 'cells' };
}

/** A cell to paint, as the world view hints at it; without a colour any paint will do. */
interface GhostCell extends GridPos {
  readonly color: PaintColorId | undefined;
}

/** The cells a painting goal asks for; nothing for goals that ask for no paint. */
export function goalGhostCells(goal: Goal): GhostCell[] | undefined {
  // No world is consulted, so cells that are already painted are included.
  switch (goal.kind) {
    case 'paintPattern':
      return ghostCells(goal.cells, goal.color);
    case 'paintTilesAt':
      return ghostCells(goal.positions, goal.color);
    case 'deliverAndPaint':
      return ghostCells(goal.paintPositions, goal.paintColor);
    case 'all': {
      // Parts without paint add nothing. If no cell is left, the result is undefined, so a caller
      // need not tell an empty list apart here.
      const cells = goal.goals.flatMap((part) => goalGhostCells(part) ?? []);
      return cells.length > 0 ? cells : undefined;
    }
    case 'reachTarget':
    case 'collectAllItems':
    case 'reachTargetAndCollect':
    case 'followerReachTarget':
    case 'visitCells':
    case 'defuseAllMines':
    case 'endAt':
      return undefined;
  }
}

/**
 * Settles the colour per cell: under a green goal, a cell marked blue stays blue and an unmarked
 * one becomes green.
 */
const ghostCells = (
  cells: readonly PatternCell[],
  goalColor: PaintColorId | undefined,
): GhostCell[] => cells.map(({ x, y, color }) => ({ x, y, color: color ?? goalColor }));

/** Visits every statement, outer before inner, function bodies included whether called or not. */
export function walkStatements(program: Program, visit: (statement: ProgramNode) => void): void {
  // Follows the nesting of the text, not calls, so a function that calls itself cannot cause an
  // endless walk.
  for (const statement of program) {
    visit(statement);
    switch (statement.kind) {
      case 'Repeat':
      case 'While':
      case 'Def':
        walkStatements(statement.body, visit);
        break;
      case 'If':
        // An `elif` arrives as an `If` inside the else body and is visited as a statement of its
        // own.
        walkStatements(statement.thenBody, visit);
        if (statement.elseBody) walkStatements(statement.elseBody, visit);
        break;
      case 'Command':
      case 'Assign':
        break;
    }
  }
}

/** Every statement counts as one, however deeply nested; conditions and values do not count. */
export function countInstructions(program: Program): number {
  let count = 0;
  walkStatements(program, () => count++);
  return count;
}

/**
 * `ok` tells the two shapes apart, so the reason can be read only once `ok` is known to be false.
 */
type ConstraintResult =
  { readonly ok: true } | { readonly ok: false; readonly reason: BilingualText };

/** The first rule that the program breaks, in the order a child should hear of them. */
export function checkConstraints(
  program: Program,
  constraints: SolutionConstraints | undefined,
): ConstraintResult {
  if (!constraints) return { ok: true };
  // The requirements ask only whether a kind occurs, so a set is enough. A loop inside a function
  // that is never called satisfies them too.
  const kinds = new Set<ProgramNode['kind']>();
  walkStatements(program, ({ kind }) => kinds.add(kind));
  // `as const` keeps `ok` as the literal false, which the result type needs.
  const broken = (fa: string, en: string) => ({ ok: false, reason: makeText(fa, en) }) as const;

  // Either kind of loop will do; insisting on `while` is left to the next check.
  if (constraints.requiresLoop && !kinds.has('Repeat') && !kinds.has('While')) {
    return broken(
      'این درس باید با حلقه‌ی «تکرار» حل بشه — بدون حلقه قبول نیست!',
      'This lesson must be solved with a "repeat" loop — no loop, no pass!',
    );
  }
  // Reached by a program with only a `repeat`, which has already passed the loop rule.
  if (constraints.requiresWhile && !kinds.has('While')) {
    return broken(
      'این درس باید با حلقه‌ی «تا_وقتی» حل بشه.',
      'This lesson must be solved with a "while" loop.',
    );
  }
  if (constraints.requiresIf && !kinds.has('If')) {
    return broken(
      'این درس باید با دستور «اگر» حل بشه — ربات باید خودش تصمیم بگیره.',
      'This lesson must be solved with an "if" — the robot has to decide by itself.',
    );
  }
  const size = countInstructions(program);
  const limit = constraints.maxInstructions;
  // Compared with undefined because 0 is a real limit. A program of exactly the limit's size
  // passes: 3 of 3 is fine, 4 is not.
  if (limit !== undefined && size > limit) {
    return broken(
      `برنامه‌ات ${size} دستور داره؛ باید با حداکثر ${limit} دستور حلش کنی.`,
      `Your program has ${size} instructions; solve it with at most ${limit}.`,
    );
  }
  return { ok: true };
}
