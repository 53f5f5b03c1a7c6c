import { type BilingualText, makeText } from '../../kit/text.ts';
import type { TURRET_THEMES } from './themes.ts';

interface TurretWave {
  readonly count: number;
  /** The bots' speed, in scene units a second. */
  readonly speed: number;
  /** How many of them take two hits. */
  readonly tough: number;
}

export interface TurretLevelConfig {
  readonly id: string;
  readonly title: BilingualText;
  readonly intro: BilingualText;
  readonly waves: readonly TurretWave[];
  readonly theme: keyof typeof TURRET_THEMES;
}

/** By the scene id of their level. */
export const TURRET_LEVELS: Readonly<Record<string, TurretLevelConfig>> = {
  'c7-turret': {
    id: 'c7-turret',
    title: makeText('برجکِ آهنی', 'The Iron Turret'),
    intro: makeText(
      'ربات‌های نگهبان از سه طرف میان! بکسی پریده توی یه برجک آهنی وسط بیابون. دستش بنده، پس کد باید نشونه بگیره.',
      'Guard bots come from three sides! Bexi has jumped into an old iron turret in the desert. Her hands are full, so the code must aim.',
    ),
    waves: [
      { count: 5, speed: 2.1, tough: 0 },
      { count: 7, speed: 2.7, tough: 2 },
      { count: 9, speed: 3.3, tough: 3 },
    ],
    theme: 'scrap',
  },
};
