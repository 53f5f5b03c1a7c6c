import type { LevelGame } from './level-screens.ts';
import type { AdventureLevel } from './levels/level.ts';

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
