import type { ComponentType, ReactNode } from 'react';
import type { AdventureLevel } from './levels/level.ts';

/** The games that play levels other than puzzles. */
type LevelGame = 'runner' | 'lane' | 'arena' | 'turret' | 'duel' | 'falseKing';

interface PlayedLevel {
  readonly game: LevelGame;
  /** The end of the key under which the won piece is stored; the great bosses give none. */
  readonly award?: 'runner' | 'lane' | 'turret' | 'miniboss';
}

/** The game that a level of the road belongs to; none for a puzzle. */
export function gameOfLevel({ action, miniBoss, boss }: AdventureLevel): PlayedLevel | undefined {
  if (action === 'arena') return { game: action };
  if (action) return { game: action, award: action };
  if (miniBoss) return { game: 'duel', award: 'miniboss' };
  return boss ? { game: 'falseKing' } : undefined;
}

export interface LevelScreenProps {
  level: AdventureLevel;
  /** Called once, when nothing can take the victory away any more. */
  onWin: () => void;
  onExit: () => void;
  /** The button that skips the level, for the place beside Back; none once it is done. */
  skip: ReactNode;
}

/**
 * The screens of these games. No game knows another, so the adventure is handed them; a level whose
 * game is missing here is played as the puzzle on its map.
 */
export type LevelScreens = { readonly [Game in LevelGame]?: ComponentType<LevelScreenProps> };
