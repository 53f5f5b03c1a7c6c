/** Long levels that run from the left to the right, put together from chunks of text rows. */
import type { GridPos } from '../../engine/world-config.ts';
import type { BilingualText } from '../../kit/text.ts';

/** Bars the way until its scene is solved. */
export interface ScrollerGate extends GridPos {
  readonly id: string;
  readonly kind: 'door' | 'machine' | 'bridge' | 'dark';
  /** The cells that a bridge or a dark stretch covers. */
  readonly width?: number;
  readonly sceneId: string;
  readonly title: BilingualText;
}

export interface ScrollerSign extends GridPos {
  readonly text: BilingualText;
}

export interface ScrollerLaser extends GridPos {
  /** Where in its cycle the beam begins, 0 to 1. */
  readonly phase: number;
}

/** The things in a chunk or in a level, apart from its cells. */
interface ScrollerThings {
  readonly gates: readonly ScrollerGate[];
  readonly signs: readonly ScrollerSign[];
  readonly lasers: readonly ScrollerLaser[];
}

export interface ScrollerChunk extends Partial<ScrollerThings> {
  readonly title: BilingualText;
  /** One character a cell. `S` is the start, `F` the finish, `*` a flag to come back to. */
  readonly rows: readonly string[];
}

interface ScrollerFrame {
  /** Names the look of the level. */
  readonly theme: string;
  /** The scenes told before and after it. */
  readonly introSceneId: string;
  readonly outroSceneId: string;
}

export interface ScrollerSpec extends ScrollerFrame {
  readonly chunks: readonly ScrollerChunk[];
}

export interface ScrollerSection {
  readonly fromX: number;
  readonly title: BilingualText;
}

export interface ScrollerLevel extends ScrollerFrame, ScrollerThings {
  readonly tiles: readonly string[];
  readonly start: GridPos;
  readonly finish: GridPos;
  readonly checkpoints: readonly GridPos[];
  readonly sections: readonly ScrollerSection[];
}

const fail = (problem: string): never => {
  throw new Error(`scroller: ${problem}`);
};

/** The cells of a chunk that hold a sign, row by row. */
const cellsOf = (sign: string, { rows }: ScrollerChunk): GridPos[] =>
  rows.flatMap((row, y) => [...row].flatMap((cell, x) => (cell === sign ? [{ x, y }] : [])));

/** Joins the chunks from left to right. A level whose rows don't fit together is an error. */
export function buildScrollerLevel({ chunks, ...frame }: ScrollerSpec): ScrollerLevel {
  const [first] = chunks;
  if (!first) return fail('no chunks');
  const height = first.rows.length;

  let width = 0;
  const placed = chunks.map((chunk) => {
    const name = `chunk "${chunk.title.en}"`;
    const { rows } = chunk;
    if (rows.length !== height) fail(`${name} has ${rows.length} rows, expected ${height}`);
    const chunkWidth = rows[0]?.length ?? 0;
    rows.forEach((row, index) => {
      if (row.length === chunkWidth) return;
      fail(`${name} row ${index} has width ${row.length}, expected ${chunkWidth}`);
    });
    const fromX = width;
    width += chunkWidth;
    return { chunk, fromX };
  });

  /** The things of all chunks, where they stand in the level. */
  const inLevel = <Thing extends GridPos>(list: (chunk: ScrollerChunk) => readonly Thing[]) =>
    placed.flatMap(({ chunk, fromX }) =>
      list(chunk).map((thing) => ({ ...thing, x: fromX + thing.x })),
    );
  // Of several, the last one counts.
  const start = inLevel((chunk) => cellsOf('S', chunk)).at(-1) ?? fail('no start marker (S)');
  const finish = inLevel((chunk) => cellsOf('F', chunk)).at(-1) ?? fail('no finish marker (F)');

  return {
    ...frame,
    tiles: first.rows.map((_, row) => chunks.map(({ rows }) => rows[row]).join('')),
    gates: inLevel(({ gates = [] }) => gates),
    signs: inLevel(({ signs = [] }) => signs),
    lasers: inLevel(({ lasers = [] }) => lasers),
    start,
    finish,
    checkpoints: inLevel((chunk) => cellsOf('*', chunk)),
    sections: placed.map(({ chunk, fromX }) => ({ fromX, title: chunk.title })),
  };
}
