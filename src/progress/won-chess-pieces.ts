/** The chess pieces that the child has won back in the 3D adventure. */
import { isRecord, readJson, readText, writeJson, writeText } from '../kit/storage.ts';

export const PIECE_TYPES = ['pawn', 'rook', 'knight', 'bishop', 'queen', 'king'] as const;
export type PieceType = (typeof PIECE_TYPES)[number];
export type PieceTone = 'light' | 'dark';

export interface CollectedPiece {
  readonly type: PieceType;
  readonly tone: PieceTone;
  /** Where and how it was won: "c1-3:5,2", "c2-5:lane". No two pieces share one. */
  readonly level: string;
  /** The column, 0 to 7, of a pawn that was put on its square. */
  readonly file?: number;
}

const PIECES_KEY = 'bexi3d:collected';
const VERSION_KEY = 'bexi3d:collectedVersion';
/** From this version on, pieces of both colours are won on the road. */
const VERSION = '2';

const isFile = (value: unknown): boolean =>
  value === undefined || (Number.isInteger(value) && Number(value) >= 0 && Number(value) < 8);

const isPiece = (value: unknown): value is CollectedPiece =>
  isRecord(value) &&
  PIECE_TYPES.includes(value.type as PieceType) &&
  (value.tone === 'light' || value.tone === 'dark') &&
  typeof value.level === 'string' &&
  isFile(value.file);

/**
 * In the order in which they were won, without damaged entries. A child who won a piece again while
 * signed out has it stored twice; it counts once.
 */
export const loadCollected = (): CollectedPiece[] =>
  readJson(PIECES_KEY, (stored) => {
    const pieces = Array.isArray(stored) ? stored.filter(isPiece) : [];
    const places = new Set<string>();
    return pieces.filter(({ level }) => !places.has(level) && places.add(level));
  });

export const saveCollected = (pieces: readonly CollectedPiece[]): boolean =>
  writeJson(PIECES_KEY, pieces);

/** Removes, once, the pieces of an older adventure that this one awards again. */
export function migrateCollectedPieces(): void {
  if (readText(VERSION_KEY, VERSION) === VERSION) return;
  const isKept = ({ tone, level }: CollectedPiece) =>
    tone !== 'light' && !level.startsWith('starter:');
  const stored = readText(PIECES_KEY);
  if (stored === null || saveCollected(loadCollected().filter(isKept))) {
    writeText(VERSION_KEY, VERSION);
  }
}

/** Adds a piece, unless one was won in this place before. A skipped level awards none. */
export function awardPiece(
  { type, tone }: Pick<CollectedPiece, 'type' | 'tone'>,
  level: string,
  file?: number,
): void {
  // If this ran later, it would remove the new piece too.
  migrateCollectedPieces();
  const pieces = loadCollected();
  if (pieces.some((piece) => piece.level === level)) return;
  saveCollected([...pieces, { type, tone, level, ...(file !== undefined && { file }) }]);
}
