import { isHostileItem } from './item-types.ts';
import type { PaintColorId } from './paint-colors.ts';
import type { TileType } from './tile-types.ts';
import {
  type Direction,
  type GridItem,
  type GridPos,
  TILE_LISTS,
  type WorldConfig,
} from './world-config.ts';

export interface GridTile {
  type: TileType;
  paint: PaintColorId | undefined;
}

export interface RobotState {
  position: GridPos;
  direction: Direction;
  /** What the robot holds in its hand. */
  carrying: GridItem | undefined;
}

/** The companion that comes along behind the robot. */
export interface Follower {
  position: GridPos;
  readonly item: GridItem;
  readonly hostile: boolean;
  readonly dropsBombs: boolean;
}

export interface MineState {
  defused: boolean;
}

/** A copy of everything in a world; changing it changes nothing there. */
export interface WorldSnapshot {
  width: number;
  height: number;
  /** The cells by row, then by column. */
  tiles: GridTile[][];
  items: { x: number; y: number; item: GridItem }[];
  robot: RobotState;
  follower: Follower | undefined;
  mines: { x: number; y: number; defused: boolean }[];
  minesVisible: boolean;
  /** The cells the robot has stood on, in the order of their first visits. */
  revealed: GridPos[];
}

/**
 * The world of one run: built afresh from its configuration for every run and every reset. It
 * offers queries and plain setters and never refuses a change: actions.ts decides what the robot
 * may do. Maps and sets are keyed by `GridWorld.key`.
 */
export class GridWorld {
  readonly width: number;
  readonly height: number;
  /** The cells by row, then by column. */
  readonly tiles: GridTile[][];
  /** At most one item per cell. Items may also lie outside the grid. */
  readonly items = new Map<string, GridItem>();
  /** The cells the robot has stood on, in the order of their first visits. */
  readonly visited = new Set<string>();
  readonly mines = new Map<string, MineState>();
  readonly minesVisible: boolean;
  readonly robot: RobotState;
  readonly follower: Follower | undefined;

  constructor(config: WorldConfig) {
    this.width = config.width;
    this.height = config.height;
    this.tiles = Array.from({ length: config.height }, () =>
      Array.from({ length: config.width }, () => ({ type: 'empty', paint: undefined })),
    );
    for (const [list, type] of TILE_LISTS) {
      for (const { x, y } of config[list] ?? []) this.setTileType(x, y, type);
    }
    for (const { position, item } of config.items ?? []) {
      this.setItem(position.x, position.y, { ...item });
    }
    for (const { position, color } of config.paint ?? []) {
      const tile = this.getTile(position.x, position.y);
      if (tile?.type === 'empty' || tile?.type === 'target') tile.paint = color;
    }
    for (const { x, y } of config.mines ?? []) {
      if (this.isInBounds(x, y)) this.mines.set(GridWorld.key(x, y), { defused: false });
    }
    this.minesVisible = config.minesVisible ?? false;
    this.robot = {
      position: { ...config.robot.position },
      direction: config.robot.direction,
      carrying: undefined,
    };
    this.markVisited(this.robot.position.x, this.robot.position.y);
    this.follower = config.follower && {
      position: { ...config.follower.position },
      item: { ...config.follower.item },
      hostile: config.follower.hostile ?? false,
      dropsBombs: config.follower.dropsBombs ?? false,
    };
  }

  /** The key of a cell: the text "x,y". */
  static key(x: number, y: number): string {
    return `${x},${y}`;
  }

  /** The cell that a key stands for. */
  static cellOf(key: string): GridPos {
    const comma = key.indexOf(',');
    return { x: Number(key.slice(0, comma)), y: Number(key.slice(comma + 1)) };
  }

  isInBounds(x: number, y: number): boolean {
    return x >= 0 && x < this.width && y >= 0 && y < this.height;
  }

  /** The tile of a cell; nothing outside the grid. */
  getTile(x: number, y: number): GridTile | undefined {
    return this.isInBounds(x, y) ? this.tiles[y][x] : undefined;
  }

  /** Paints a cell of any type, or clears its paint; does nothing outside the grid. */
  setPaint(x: number, y: number, paint: PaintColorId | undefined): void {
    const tile = this.getTile(x, y);
    if (tile) tile.paint = paint;
  }

  /** Changes a cell's type and keeps its paint; does nothing outside the grid. */
  setTileType(x: number, y: number, type: TileType): void {
    const tile = this.getTile(x, y);
    if (tile) tile.type = type;
  }

  getItem(x: number, y: number): GridItem | undefined {
    return this.items.get(GridWorld.key(x, y));
  }

  /** Places or replaces the cell's item, or removes it. */
  setItem(x: number, y: number, item: GridItem | undefined): void {
    const key = GridWorld.key(x, y);
    if (item) this.items.set(key, item);
    else this.items.delete(key);
  }

  markVisited(x: number, y: number): void {
    this.visited.add(GridWorld.key(x, y));
  }

  hasVisited(x: number, y: number): boolean {
    return this.visited.has(GridWorld.key(x, y));
  }

  get visitedCount(): number {
    return this.visited.size;
  }

  /** A mine lies there, live or defused. */
  hasMine(x: number, y: number): boolean {
    return this.mines.has(GridWorld.key(x, y));
  }

  hasLiveMine(x: number, y: number): boolean {
    return this.mines.get(GridWorld.key(x, y))?.defused === false;
  }

  isMineDefused(x: number, y: number): boolean {
    return this.mines.get(GridWorld.key(x, y))?.defused === true;
  }

  /** Defuses the mine of a cell; true when a live one lay there. */
  defuseMine(x: number, y: number): boolean {
    const mine = this.mines.get(GridWorld.key(x, y));
    if (!mine || mine.defused) return false;
    mine.defused = true;
    return true;
  }

  /** The mines on the eight neighbouring cells, defused ones included. */
  minesAround(x: number, y: number): number {
    let count = 0;
    for (let dy = -1; dy <= 1; dy++) {
      for (let dx = -1; dx <= 1; dx++) {
        if ((dx !== 0 || dy !== 0) && this.hasMine(x + dx, y + dy)) count++;
      }
    }
    return count;
  }

  get mineCount(): number {
    return this.mines.size;
  }

  get liveMineCount(): number {
    let count = 0;
    for (const mine of this.mines.values()) if (!mine.defused) count++;
    return count;
  }

  isOnHostileItem(): boolean {
    const { x, y } = this.robot.position;
    const item = this.getItem(x, y);
    return item !== undefined && isHostileItem(item);
  }

  isOnLiveMine(): boolean {
    return this.hasLiveMine(this.robot.position.x, this.robot.position.y);
  }

  snapshot(): WorldSnapshot {
    const { robot, follower } = this;
    return {
      width: this.width,
      height: this.height,
      tiles: this.tiles.map((row) => row.map((tile) => ({ ...tile }))),
      items: Array.from(this.items, ([key, item]) => ({
        ...GridWorld.cellOf(key),
        item: { ...item },
      })),
      robot: {
        position: { ...robot.position },
        direction: robot.direction,
        carrying: robot.carrying && { ...robot.carrying },
      },
      follower: follower && {
        ...follower,
        position: { ...follower.position },
        item: { ...follower.item },
      },
      mines: Array.from(this.mines, ([key, { defused }]) => ({
        ...GridWorld.cellOf(key),
        defused,
      })),
      minesVisible: this.minesVisible,
      revealed: Array.from(this.visited, GridWorld.cellOf),
    };
  }
}
