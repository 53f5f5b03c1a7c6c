import { HERO_PALETTE } from '../../models3d/hero/look.ts';
import type { CrateKind } from './level-record.ts';

const { sun, orange, grape, grapeLight, bubble, bubbleLight } = HERO_PALETTE;

interface CrateLook {
  readonly color: string;
  /** The colour of its four sides. */
  readonly face: string;
  readonly size: number;
  /** How many it holds. */
  readonly coins: number;
}

export const COURSE_CRATE_KINDS: Readonly<Record<CrateKind, CrateLook>> = {
  coin: { color: sun, face: orange, size: 1, coins: 3 },
  question: { color: grape, face: grapeLight, size: 1, coins: 5 },
  iron: { color: '#b8c0d6', face: '#8f9ab8', size: 1, coins: 0 },
  big: { color: bubble, face: bubbleLight, size: 1.5, coins: 8 },
};

/** What a question crate holds after a wrong answer. */
export const COINS_IF_WRONG = 1;
