import { asTextList, readJson, writeJson } from '../../kit/storage.ts';
import type { CollectedPiece } from '../../progress/won-chess-pieces.ts';

/** Which pieces the child has already seen on its board, by where they were won. */
const STORAGE_KEY = 'bexi3d:backpack-seen:v1';

/** The pieces won since the child last looked into its backpack. */
export function newPieces(pieces: readonly CollectedPiece[]): ReadonlySet<string> {
  const seen = new Set(readJson(STORAGE_KEY, asTextList));
  return new Set(pieces.map(({ level }) => level).filter((level) => !seen.has(level)));
}

export const rememberPieces = (pieces: readonly CollectedPiece[]): boolean =>
  writeJson(
    STORAGE_KEY,
    pieces.map(({ level }) => level),
  );
