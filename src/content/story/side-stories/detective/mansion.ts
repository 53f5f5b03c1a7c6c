/** The ghost of an old captain's mansion leaves paw prints, orange fur and empty saucers of milk. */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { DETECTIVE_CH3_LEVEL } from '../scrollers/mansion.ts';
import { BEHIND_THE_WALL_SCENES } from './mansion/behind-the-wall.ts';
import { CORRIDORS_AND_CELLAR_SCENES } from './mansion/corridors-and-cellar.ts';
import { HALL_AND_PANTRY_SCENES } from './mansion/hall-and-pantry.ts';
import { LIBRARY_AND_CHIMNEY_SCENES } from './mansion/library-and-chimney.ts';
import { MUSIC_AND_STAIRS_SCENES } from './mansion/music-and-stairs.ts';

/**
 * The order of the spreads is the order of the story: the intro comes first and det3-finale ends
 * the last group. Moving a group also moves the scenes that the section boundaries below refer to.
 */
export const DETECTIVE_CH3_SCENES: readonly StoryScene[] = [
  ...HALL_AND_PANTRY_SCENES,
  ...CORRIDORS_AND_CELLAR_SCENES,
  ...MUSIC_AND_STAIRS_SCENES,
  ...BEHIND_THE_WALL_SCENES,
  ...LIBRARY_AND_CHIMNEY_SCENES,
];

/**
 * A section names just its first scene, so startId has to match a scene id exactly. The first one,
 * for example, starts at det3-intro and takes in det3-g01 and det3-g02 before det3-g03 opens the
 * next. Renaming or reordering a boundary scene means changing its startId as well.
 */
export const DETECTIVE_CH3_SECTIONS: readonly StorySection[] = [
  {
    startId: 'det3-intro',
    title: makeText('باغ و سرسرا', 'The garden and the hall'),
    emoji: '🏚️',
    themeColor: '#1e1030',
    accentColor: '#fcd34d',
  },
  {
    startId: 'det3-g03',
    title: makeText('بالِ شرقی و زیرزمین', 'The east wing and the cellar'),
    emoji: '🕯️',
    themeColor: '#292524',
    accentColor: '#fb923c',
  },
  {
    startId: 'det3-g05',
    title: makeText('اتاقِ موسیقی و پلکان', 'The music room and the stairs'),
    emoji: '🎼',
    themeColor: '#3b0764',
    accentColor: '#c084fc',
  },
  {
    startId: 'det3-g08',
    title: makeText('پشتِ دیوارها', 'Behind the walls'),
    emoji: '🧶',
    themeColor: '#422006',
    accentColor: '#fbbf24',
  },
  {
    startId: 'det3-g10',
    title: makeText('کتابخونه و دودکش', 'The library and the chimney'),
    emoji: '🐈',
    themeColor: '#7c2d12',
    accentColor: '#fdba74',
  },
];

/**
 * The chapter record carries the scroller level and the card texts but no scenes; those travel in
 * the separate lists above, which the track joins.
 */
export const DETECTIVE_CH3: StoryChapter = {
  id: 'ch3',
  title: makeText('عمارتِ کاپیتان مروارید', "Captain Pearl's Mansion"),
  blurb: makeText(
    'صداهای عجیب توی عمارتِ ناخدای پیر — مواظبِ تخته‌های ترک‌دار باش!',
    "Strange noises in the old captain's mansion — mind the cracked boards!",
  ),
  emoji: '🏚️',
  level: DETECTIVE_CH3_LEVEL,
};
