import type { Direction, GridPos, WorldConfig } from '../../engine/world-config.ts';
import { isRecord } from '../../kit/storage.ts';
import { cutText } from '../../kit/text.ts';
import { MAX_NAME_LENGTH, type MapFile } from './map-file.ts';
import { MAP_SIZES } from './map-sizes.ts';

/**
 * A small map as one line of text, which children send each other through any chat: the prefix and
 * then a terse JSON record in base64url. Codes live on in old messages, so the order of the two
 * tables and the names of the fields stay as they are.
 *
 * What a code has no place for is left out: paint, mines, a follower and all other items.
 */
export const MAP_CODE_PREFIX = 'BX1-';

/** A code stores directions and items as their indexes in these lists. */
export const SHARE_DIRECTIONS = [
  'north',
  'east',
  'south',
  'west',
] as const satisfies readonly Direction[];

export const SHARE_ITEM_TYPES = [
  'gem',
  'ball',
  'box',
  'apple',
  'carrot',
  'flower',
  'star',
  'candy',
  'fish',
  'cherry',
  'egg',
] as const;

/** The cell lists of a map, each with its field, in the order they are written and checked. */
const CELL_FIELDS = [
  ['wa', 'walls'],
  ['wt', 'water'],
  ['t', 'targets'],
  ['tr', 'trees'],
  ['sn', 'snow'],
  ['cr', 'crates'],
  ['ro', 'rocks'],
] as const satisfies readonly (readonly [string, keyof WorldConfig])[];

/** Longer codes aren't read: the largest map, with something on every cell, takes a third. */
const MAX_CODE_LENGTH = 40_000;

/** Says what is wrong with a code, in words for developers. */
export class MapCodeError extends Error {}

export function encodeMapCode(name: string, config: WorldConfig): string {
  const { width, height, robot, items = [] } = config;
  const shared = items.flatMap(({ position, item }) => {
    const type = (SHARE_ITEM_TYPES as readonly string[]).indexOf(item.type);
    return type < 0 ? [] : [[position.x, position.y, type]];
  });
  // JSON leaves out what is undefined.
  const record = {
    v: 1,
    n: cutText(name, MAX_NAME_LENGTH) || undefined,
    w: width,
    h: height,
    r: [robot.position.x, robot.position.y, Math.max(0, SHARE_DIRECTIONS.indexOf(robot.direction))],
    ...Object.fromEntries(CELL_FIELDS.map(([field, list]) => [field, flattenCells(config[list])])),
    i: shared.length > 0 ? shared : undefined,
  };
  return MAP_CODE_PREFIX + base64UrlEncode(JSON.stringify(record));
}

/** Reads a code from anywhere; fails with a `MapCodeError` unless all of it is sound. */
export function decodeMapCode(text: string): MapFile {
  // Chats break lines and slip in invisible marks of the writing direction.
  const code = text.replace(/[\s\p{Cf}]/gu, '');
  if (!code.startsWith(MAP_CODE_PREFIX)) throw new MapCodeError('not a map code');
  const record = readRecord(code);
  if (!isRecord(record) || record.v !== 1) throw new MapCodeError('unknown map code version');

  const { w: width, h: height, r: robot, n: name } = record;
  if (!isWithin(width, MAP_SIZES.width) || !isWithin(height, MAP_SIZES.height)) {
    throw new MapCodeError('bad size');
  }
  const readCell = (x: unknown, y: unknown): GridPos | undefined =>
    isWithin(x, { min: 0, max: width - 1 }) && isWithin(y, { min: 0, max: height - 1 })
      ? { x, y }
      : undefined;

  const [x, y, facing] = Array.isArray(robot) ? robot : [];
  const position = readCell(x, y);
  const direction = entryAt(SHARE_DIRECTIONS, facing);
  if (!position || !direction) throw new MapCodeError('bad robot');

  const readItem = (entry: unknown) => {
    const [x, y, kind] = Array.isArray(entry) ? entry : [];
    const position = readCell(x, y);
    const type = entryAt(SHARE_ITEM_TYPES, kind);
    if (!position || !type) throw new MapCodeError('bad item');
    return { position, item: { type } };
  };
  const items = record.i ?? [];
  if (!Array.isArray(items)) throw new MapCodeError('bad item');

  const readCells = (flat: unknown = []): GridPos[] => {
    if (!Array.isArray(flat) || flat.length % 2 !== 0) throw new MapCodeError('bad cell list');
    return Array.from({ length: flat.length / 2 }, (_, index) => {
      const cell = readCell(flat[2 * index], flat[2 * index + 1]);
      if (!cell) throw new MapCodeError('cell out of bounds');
      return cell;
    });
  };
  return {
    name: typeof name === 'string' ? cutText(name, MAX_NAME_LENGTH) : '',
    config: {
      width,
      height,
      robot: { position, direction },
      items: items.map(readItem),
      ...Object.fromEntries(CELL_FIELDS.map(([field, list]) => [list, readCells(record[field])])),
    },
  };
}

function readRecord(code: string): unknown {
  try {
    if (code.length > MAX_CODE_LENGTH) throw new Error('too long');
    return JSON.parse(base64UrlDecode(code.slice(MAP_CODE_PREFIX.length)));
  } catch {
    throw new MapCodeError('corrupt map code');
  }
}

/** The coordinates of cells one after the other; undefined for none. */
export const flattenCells = (cells: readonly GridPos[] = []): number[] | undefined =>
  cells.length > 0 ? cells.flatMap(({ x, y }) => [x, y]) : undefined;

export const isWholeNumber = (value: unknown): value is number => Number.isInteger(value);

const isWithin = (value: unknown, range: { min: number; max: number }): value is number =>
  isWholeNumber(value) && value >= range.min && value <= range.max;

const entryAt = <Entry>(list: readonly Entry[], index: unknown): Entry | undefined =>
  isWholeNumber(index) ? list[index] : undefined;

export function base64UrlEncode(text: string): string {
  const bytes = Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte));
  return btoa(bytes.join('')).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}

/** Fails on anything but base64url; invalid UTF-8 becomes replacement characters. */
export function base64UrlDecode(code: string): string {
  const bytes = atob(code.replaceAll('-', '+').replaceAll('_', '/'));
  return new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
}
