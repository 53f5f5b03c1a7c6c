import type { BilingualText } from '../../kit/text.ts';

/** Side of a cell in pixels of the level. */
export const TILE = 48;
export const FOREST_ROWS = 16;
export const FOREST_GROUND_BOTTOM = FOREST_ROWS - 1;

/**
 * The characters of a level's rows:
 * `.` air, `#` ground, `M` mushroom, `m` mud, `i` ice, `>` `<` belts, `/` `\` slopes,
 * `=` a platform to pass from below, `c` coin, `*` gem, `a` shots, `k` key, `D` door,
 * `H` ladder, `~` water, `{` `}` water that flows left or right, `^` spikes, `L` laser, `G` flag.
 */

/** The ground among them; a closed door is solid, too. */
export const FOREST_SOLID_CELLS = '#Mmi><';

export interface Cell {
  readonly x: number;
  readonly y: number;
}

export type WalkerKind = 'bug' | 'snowball' | 'crab' | 'bot';
export type FlyerKind = 'bee' | 'jelly' | 'drone';
export type ForestEnemyKind = WalkerKind | FlyerKind | 'icicle';

export interface ForestEnemyDef extends Cell {
  readonly kind: ForestEnemyKind;
  /** How many columns a walker strays to each side; the height of a flyer's bob in tiles. */
  readonly range: number;
}

export type ForestMoverKind = 'log' | 'elevator' | 'train' | 'cloud';

/** A platform that goes back and forth along one axis. */
export interface ForestMoverDef extends Cell {
  readonly kind: ForestMoverKind;
  /** In tiles. */
  readonly w: number;
  readonly axis: 'x' | 'y';
  /** How far it goes, in tiles; negative is left or up. */
  readonly range: number;
  /** Tiles a second. */
  readonly speed: number;
  /** Where in its round it starts, 0 to 1. */
  readonly phase?: number;
}

export type SignDiagram = 'steps' | 'loop' | 'list';

export interface ForestSign {
  readonly x: number;
  /** The row of the ground it stands on. */
  readonly y: number;
  readonly kind: 'sign' | 'owl';
  readonly text: BilingualText;
  /** The owl's second line. */
  readonly extra?: BilingualText;
  readonly diagram?: SignDiagram;
}

export interface ForestGate {
  readonly x: number;
  /** Where in the question bank its question comes from. */
  readonly slot: number;
}

export interface ForestBossDef {
  readonly x: number;
  /** One question for each hit point, in the order in which they are asked. */
  readonly slots: readonly number[];
}

/** A level as it is played; nothing changes it. */
export interface ForestLevel {
  /** 1 to 4. */
  readonly chapter: number;
  /** 1 to 10. */
  readonly index: number;
  readonly name: BilingualText;
  /** One character a cell. */
  readonly rows: readonly string[];
  readonly width: number;
  readonly height: number;
  readonly start: Cell;
  readonly enemies: readonly ForestEnemyDef[];
  readonly movers: readonly ForestMoverDef[];
  readonly signs: readonly ForestSign[];
  readonly gates: readonly ForestGate[];
  readonly boss?: ForestBossDef;
  readonly dark?: boolean;
  readonly coins: number;
  readonly gems: number;
}
