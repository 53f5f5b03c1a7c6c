import type { PaintColorId } from './paint-colors.ts';
import type { Direction, GridPos } from './world-config.ts';

/** A cell of a pattern to paint; without a colour of its own it takes the goal's. */
export interface PatternCell extends GridPos {
  readonly color?: PaintColorId;
}

/** What the world must look like when the program has ended. */
export type Goal =
  | { readonly kind: 'reachTarget' }
  | { readonly kind: 'collectAllItems' }
  | { readonly kind: 'reachTargetAndCollect' }
  | { readonly kind: 'followerReachTarget' }
  | {
      readonly kind: 'paintTilesAt';
      readonly positions: readonly GridPos[];
      /** The colour asked for; without one any paint counts. */
      readonly color?: PaintColorId;
    }
  | {
      /** Every item is delivered and the robot ends on a target with an empty hand. */
      readonly kind: 'deliverAndPaint';
      readonly paintPositions: readonly GridPos[];
      readonly paintColor: PaintColorId;
    }
  | {
      readonly kind: 'paintPattern';
      readonly cells: readonly PatternCell[];
      readonly color?: PaintColorId;
      /** No other cell of the whole grid may be painted. */
      readonly exact?: boolean;
      readonly reachTarget?: boolean;
    }
  | {
      readonly kind: 'visitCells';
      readonly cells: readonly GridPos[];
      readonly reachTarget?: boolean;
    }
  | { readonly kind: 'defuseAllMines'; readonly reachTarget?: boolean }
  | { readonly kind: 'endAt'; readonly position?: GridPos; readonly direction?: Direction }
  | { readonly kind: 'all'; readonly goals: readonly Goal[] };

/** How much of a missed goal was done. */
export interface GoalProgress {
  readonly done: number;
  readonly total: number;
  readonly unit: 'cells' | 'visited' | 'items';
}

/** What the program itself must look like, whatever the world shows. */
export interface SolutionConstraints {
  /** The program must hold a "repeat" or a "while". */
  readonly requiresLoop?: boolean;
  readonly requiresWhile?: boolean;
  readonly requiresIf?: boolean;
  /** The most statements allowed, nested ones included. */
  readonly maxInstructions?: number;
}
