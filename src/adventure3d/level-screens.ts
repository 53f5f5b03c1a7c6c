import type { ComponentType, ReactNode } from 'react';
import type { AdventureLevel } from './levels/level.ts';

/** The games that play levels other than puzzles. */
export type LevelGame = 'runner' | 'lane' | 'arena' | 'turret' | 'duel' | 'falseKing';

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
