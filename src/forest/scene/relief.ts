import { FOREST_SOLID_CELLS, type ForestLevel, TILE } from '../levels/level.ts';
import { cellAt } from '../rules/queries.ts';
import { isWater } from '../rules/swim.ts';
import type { Point } from './brush.ts';

/**
 * What lies on the ground: the character of its uppermost cell, `~` for the bed of a water, or
 * nothing, where it gives way for spikes or a mushroom.
 */
export type CoverKind = '#' | 'm' | 'i' | '>' | '<' | '~' | '';

interface Column {
  /** The height of the ground at its two edges; they differ on slopes. */
  readonly left: number;
  readonly right: number;
  readonly cover: CoverKind;
}

/** A stretch with one cover and no step in it. */
export interface Cover {
  readonly kind: CoverKind;
  readonly from: number;
  readonly to: number;
  /** Whether the ground falls off steeply at its ends. */
  readonly isEdge: readonly [left: boolean, right: boolean];
  readonly heightAt: (x: number) => number;
}

/** Rock that hangs in the air: over doors, icicles and lasers. */
export interface Block {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
}

interface Pit {
  readonly from: number;
  readonly to: number;
  /** The lower one of its two edges. */
  readonly edge: number;
}

/** The ground of a level as one shape, instead of tiles. */
export interface Relief {
  readonly columns: readonly (Column | undefined)[];
  /** Its outlines from left to right, from one pit to the next; they end below the picture. */
  readonly outlines: readonly (readonly Point[])[];
  readonly covers: readonly Cover[];
  readonly blocks: readonly Block[];
  readonly pits: readonly Pit[];
}

const T = TILE;
/** Deeper than the camera ever looks. */
export const RELIEF_FOOT = 18 * T;

const isSolid = (cell: string) => FOREST_SOLID_CELLS.includes(cell);

function columnOf(level: ForestLevel, x: number): Column | undefined {
  let top = level.height - 1;
  if (!isSolid(cellAt(level, x, top))) return undefined;
  while (isSolid(cellAt(level, x, top - 1)) && cellAt(level, x, top - 1) !== 'M') top--;
  const above = cellAt(level, x, top - 1);
  const y = top * T;
  const coverOf = (): CoverKind => {
    if (isWater(above)) return '~';
    return above === 'M' || above === '^' ? '' : (cellAt(level, x, top) as CoverKind);
  };
  return {
    left: above === '\\' ? y - T : y,
    right: above === '/' ? y - T : y,
    cover: coverOf(),
  };
}

function outlineOf(columns: readonly (Column | undefined)[], from: number, to: number): Point[] {
  const points: Point[] = [[from * T, RELIEF_FOOT]];
  const add = (x: number, y: number) => {
    const [lastX, lastY] = points.at(-1)!;
    if (lastX === x && lastY === y) return;
    // A straight stretch has no points in its middle.
    if (points.length > 1 && points.at(-2)![1] === y && lastY === y) points.pop();
    points.push([x, y]);
  };
  for (let x = from; x < to; x++) {
    add(x * T, columns[x]!.left);
    add((x + 1) * T, columns[x]!.right);
  }
  points.push([to * T, RELIEF_FOOT]);
  return points;
}

function coversOf(columns: readonly (Column | undefined)[]): Cover[] {
  const heightAt = (from: number, to: number) => (x: number) => {
    const at = Math.min(to - 1, Math.max(from, Math.floor(x / T)));
    const { left, right } = columns[at]!;
    return left + (right - left) * Math.min(1, Math.max(0, x / T - at));
  };
  /** Whether the neighbour lies so much lower that the ground ends there. */
  const isEdge = (own: number, neighbour: number | undefined) =>
    neighbour === undefined || neighbour > own + 2;
  const covers: Cover[] = [];
  for (let from = 0; from < columns.length; from++) {
    const first = columns[from];
    if (!first) continue;
    let to = from + 1;
    while (columns[to]?.left === columns[to - 1]!.right && columns[to]!.cover === first.cover) to++;
    covers.push({
      kind: first.cover,
      from: from * T,
      to: to * T,
      isEdge: [
        from > 0 && isEdge(first.left, columns[from - 1]?.right),
        to < columns.length && isEdge(columns[to - 1]!.right, columns[to]?.left),
      ],
      heightAt: heightAt(from, to),
    });
    from = to - 1;
  }
  return covers;
}

function blocksOf(level: ForestLevel, columns: readonly (Column | undefined)[]): Block[] {
  const blocks: { x: number; y: number; w: number; h: number }[] = [];
  for (let x = 0; x < level.width; x++) {
    const column = columns[x];
    const end = column ? Math.min(column.left, column.right) / T : level.height;
    for (let y = 0; y < end; y++) {
      if (cellAt(level, x, y) !== '#') continue;
      let foot = y;
      while (foot < end && cellAt(level, x, foot) === '#') foot++;
      const before = blocks.findLast(
        (block) => block.x + block.w === x * T && block.y === y * T && block.h === (foot - y) * T,
      );
      if (before) before.w += T;
      else blocks.push({ x: x * T, y: y * T, w: T, h: (foot - y) * T });
      y = foot;
    }
  }
  return blocks;
}

export function reliefOf(level: ForestLevel): Relief {
  const columns = Array.from({ length: level.width }, (_, x) => columnOf(level, x));
  const outlines: Point[][] = [];
  const pits: Pit[] = [];
  for (let from = 0; from < columns.length; ) {
    const isGround = Boolean(columns[from]);
    let to = from;
    while (to < columns.length && Boolean(columns[to]) === isGround) to++;
    if (isGround) outlines.push(outlineOf(columns, from, to));
    else {
      const edge = Math.max(columns[from - 1]?.right ?? 0, columns[to]?.left ?? 0);
      pits.push({ from: from * T, to: to * T, edge });
    }
    from = to;
  }
  return { columns, outlines, covers: coversOf(columns), blocks: blocksOf(level, columns), pits };
}
