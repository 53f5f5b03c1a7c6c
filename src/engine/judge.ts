import { type BilingualText, type Lang, makeText } from '../kit/text.ts';
import type { Goal, GoalProgress, PatternCell, SolutionConstraints } from './goal.ts';
import type { PaintColorId } from './paint-colors.ts';
import type { Program, ProgramNode } from './syntax.ts';
import { isPickable } from './tables.ts';
import type { GridWorld } from './world.ts';
import type { Direction, GridPos } from './world-config.ts';

/**
 * Judges a run: the world by the goal, and the program by the constraints. Also puts goals and
 * progress into words.
 */

const isTarget = (world: GridWorld, { x, y }: GridPos): boolean =>
  world.getTile(x, y)?.type === 'target';

const isOnTarget = (world: GridWorld): boolean => isTarget(world, world.robot.position);

/** Nothing is left to pick up; baskets, animals and what the robot holds don't count. */
const isAllCollected = (world: GridWorld): boolean =>
  !Array.from(world.items.values()).some(isPickable);

/** Wants the cell's own colour, failing that the goal's, failing that any. False off the grid. */
function isPainted(world: GridWorld, cell: PatternCell, goalColor?: PaintColorId): boolean {
  const paint = world.getTile(cell.x, cell.y)?.paint;
  const color = cell.color ?? goalColor;
  return paint !== undefined && (color === undefined || paint === color);
}

function isNothingElsePainted(world: GridWorld, cells: readonly GridPos[]): boolean {
  const pattern = new Set(cells.map(({ x, y }) => world.getTile(x, y)));
  return world.tiles.flat().every((tile) => !tile.paint || pattern.has(tile));
}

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
      return world.follower !== undefined && isTarget(world, world.follower.position);
    case 'paintTilesAt':
      return goal.positions.every((cell) => isPainted(world, cell, goal.color));
    case 'deliverAndPaint':
      return (
        isOnTarget(world) &&
        isAllCollected(world) &&
        !carrying &&
        goal.paintPositions.every((cell) => isPainted(world, cell, goal.paintColor))
      );
    case 'paintPattern':
      return (
        goal.cells.every((cell) => isPainted(world, cell, goal.color)) &&
        (!goal.exact || isNothingElsePainted(world, goal.cells)) &&
        (!goal.reachTarget || isOnTarget(world))
      );
    case 'visitCells':
      return (
        goal.cells.every(({ x, y }) => world.hasVisited(x, y)) &&
        (!goal.reachTarget || isOnTarget(world))
      );
    case 'defuseAllMines':
      return world.liveMineCount === 0 && (!goal.reachTarget || isOnTarget(world));
    case 'endAt': {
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
      const total = world.mineCount;
      return { done: total - world.liveMineCount, total, unit: 'items' };
    }
    case 'all':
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
  const painted = cells.filter((cell) => isPainted(world, cell, color));
  return { done: painted.length, total: cells.length, unit: 'cells' };
}

/** A cell to paint, as the world view hints at it; without a colour any paint will do. */
export interface GhostCell extends GridPos {
  readonly color: PaintColorId | undefined;
}

/** The cells a painting goal asks for; nothing for goals that ask for no paint. */
export function goalGhostCells(goal: Goal): GhostCell[] | undefined {
  switch (goal.kind) {
    case 'paintPattern':
      return ghostCells(goal.cells, goal.color);
    case 'paintTilesAt':
      return ghostCells(goal.positions, goal.color);
    case 'deliverAndPaint':
      return ghostCells(goal.paintPositions, goal.paintColor);
    case 'all': {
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

const ghostCells = (
  cells: readonly PatternCell[],
  goalColor: PaintColorId | undefined,
): GhostCell[] => cells.map(({ x, y, color }) => ({ x, y, color: color ?? goalColor }));

/** The colours that the cells name themselves, in the order of their first use. */
export const distinctCellColors = (cells: readonly PatternCell[]): PaintColorId[] => [
  ...new Set(cells.flatMap(({ color }) => color ?? [])),
];

const DIRECTION_NAMES: Readonly<Record<Direction, BilingualText>> = {
  north: makeText('بالا', 'north'),
  east: makeText('راست', 'east'),
  south: makeText('پایین', 'south'),
  west: makeText('چپ', 'west'),
};

/** The task in one line. */
export const describeGoal = (goal: Goal, lang: Lang): string => pick(goalText(goal), lang);

const pick = (text: BilingualText, lang: Lang): string => (lang === 'fa' ? text.fa : text.en);

const joinTexts = (parts: readonly BilingualText[], fa: string, en: string): BilingualText =>
  makeText(parts.map((part) => part.fa).join(fa), parts.map((part) => part.en).join(en));

function goalText(goal: Goal): BilingualText {
  switch (goal.kind) {
    case 'reachTarget':
      return makeText('ربات روی هدف برسه', 'Reach the target');
    case 'collectAllItems':
      return makeText('همه‌ی آیتم‌ها رو جمع کن', 'Collect all items');
    case 'reachTargetAndCollect':
      return makeText('آیتم را بردار و به هدف برس', 'Pick up the item and reach the target');
    case 'followerReachTarget':
      return makeText('دوستت رو دنبال خودت تا مقصد ببر', 'Lead your friend to the goal tile');
    case 'paintTilesAt': {
      const count = goal.positions.length;
      return makeText(`${count} خانه را رنگ کن`, `Paint ${count} tiles`);
    }
    case 'deliverAndPaint':
      return goal.paintPositions.length === 0
        ? makeText('آیتم رو بردار و روی هدف بذار', 'Pick up the item and put it down on the target')
        : makeText(
            'هم آیتم رو ببر، هم خونه‌های مشخص‌شده رو رنگ کن',
            'Deliver the item AND paint the highlighted tiles',
          );
    case 'paintPattern': {
      const count = goal.cells.length;
      const parts = [
        distinctCellColors(goal.cells).length > 1
          ? makeText(
              `شکل کم‌رنگ را دقیقاً با همان رنگ‌ها رنگ کن (${count} خانه)`,
              `Paint the ghost shape in exactly those colours (${count} cells)`,
            )
          : makeText(
              `شکل کم‌رنگ را رنگ کن (${count} خانه)`,
              `Paint the ghost shape (${count} cells)`,
            ),
      ];
      if (goal.exact) parts.push(makeText(' — و هیچ خانه‌ی دیگری نه', ' — and nothing else'));
      if (goal.reachTarget) {
        parts.push(makeText('، بعد روی هدف بایست', ', then stand on the target'));
      }
      return joinTexts(parts, '', '');
    }
    case 'visitCells': {
      const count = goal.cells.length;
      const parts = [
        makeText(`از همه‌ی ${count} خانه‌ی علامت‌دار رد شو`, `Pass through all ${count} marked cells`),
      ];
      if (goal.reachTarget) parts.push(makeText('، بعد به هدف برس', ', then reach the target'));
      return joinTexts(parts, '', '');
    }
    case 'defuseAllMines':
      return goal.reachTarget
        ? makeText('همه‌ی مین‌ها رو خنثی کن و به پرچم برس', 'Defuse every mine and reach the flag')
        : makeText('همه‌ی مین‌ها رو خنثی کن', 'Defuse every mine');
    case 'endAt': {
      const parts: BilingualText[] = [];
      if (goal.position) {
        const { x, y } = goal.position;
        parts.push(makeText(`روی خانه‌ی (${x}, ${y}) بایست`, `Stop on cell (${x}, ${y})`));
      }
      if (goal.direction) {
        const side = DIRECTION_NAMES[goal.direction];
        parts.push(makeText(`رو به ${side.fa} تمام کن`, `finish facing ${side.en}`));
      }
      return joinTexts(parts, ' و ', ' and ');
    }
    case 'all':
      return joinTexts(goal.goals.map(goalText), ' + ', ' + ');
  }
}

const PROGRESS_LABELS: Readonly<Record<GoalProgress['unit'], BilingualText>> = {
  cells: makeText('خانه‌های رنگ‌شده', 'cells painted'),
  visited: makeText('خانه‌های دیده‌شده', 'cells visited'),
  items: makeText('آیتم‌های جمع‌شده', 'items collected'),
};

export function describeProgress({ done, total, unit }: GoalProgress, lang: Lang): string {
  const label = PROGRESS_LABELS[unit];
  return pick(makeText(`${label.fa}: ${done} از ${total}`, `${label.en}: ${done}/${total}`), lang);
}

/** Visits every statement, outer before inner, function bodies included whether called or not. */
export function walkStatements(program: Program, visit: (statement: ProgramNode) => void): void {
  for (const statement of program) {
    visit(statement);
    switch (statement.kind) {
      case 'Repeat':
      case 'While':
      case 'Def':
        walkStatements(statement.body, visit);
        break;
      case 'If':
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

export type ConstraintResult =
  { readonly ok: true } | { readonly ok: false; readonly reason: BilingualText };

/** The first rule that the program breaks, in the order a child should hear of them. */
export function checkConstraints(
  program: Program,
  constraints: SolutionConstraints | undefined,
): ConstraintResult {
  if (!constraints) return { ok: true };
  const kinds = new Set<ProgramNode['kind']>();
  walkStatements(program, ({ kind }) => kinds.add(kind));
  const broken = (fa: string, en: string) => ({ ok: false, reason: makeText(fa, en) }) as const;

  if (constraints.requiresLoop && !kinds.has('Repeat') && !kinds.has('While')) {
    return broken(
      'این درس باید با حلقه‌ی «تکرار» حل بشه — بدون حلقه قبول نیست!',
      'This lesson must be solved with a "repeat" loop — no loop, no pass!',
    );
  }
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
  if (limit !== undefined && size > limit) {
    return broken(
      `برنامه‌ات ${size} دستور داره؛ باید با حداکثر ${limit} دستور حلش کنی.`,
      `Your program has ${size} instructions; solve it with at most ${limit}.`,
    );
  }
  return { ok: true };
}
