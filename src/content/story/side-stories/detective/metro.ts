/** The Moon Jewel vanishes into the night metro, with a passenger whom nobody sees. */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { DETECTIVE_CH2_LEVEL } from '../scrollers/metro.ts';
import { BRIDGE_AND_TUNNEL_SCENES } from './metro/bridge-and-tunnel.ts';
import { ENTRANCE_SCENES } from './metro/entrance.ts';
import { OLD_CARRIAGES_SCENES } from './metro/old-carriages.ts';
import { SIGNAL_ROOM_SCENES } from './metro/signal-room-and-lost-property.ts';
import { TRAIN_DEPOT_SCENES } from './metro/train-depot.ts';

/**
 * The groups stand in story order, from det2-intro to det2-finale. The sections below mark their
 * starts within this order, so moving a group here means moving its section too.
 */
export const DETECTIVE_CH2_SCENES: readonly StoryScene[] = [
  ...ENTRANCE_SCENES,
  ...BRIDGE_AND_TUNNEL_SCENES,
  ...SIGNAL_ROOM_SCENES,
  ...TRAIN_DEPOT_SCENES,
  ...OLD_CARRIAGES_SCENES,
];

/**
 * A section names its first scene and has no end, so its extent follows from the order of the
 * scenes: the one that starts at det2-g03 runs up to det2-g06. The ids are repeated here as plain
 * text. Renaming a scene, or putting a new one in front of it, means changing startId as well.
 */
export const DETECTIVE_CH2_SECTIONS: readonly StorySection[] = [
  {
    startId: 'det2-intro',
    title: makeText('ورودیِ مترو', 'The metro entrance'),
    emoji: '🚇',
    themeColor: '#0f172a',
    accentColor: '#22d3ee',
  },
  {
    startId: 'det2-g03',
    title: makeText('سکو و تونل', 'The platform and the tunnel'),
    emoji: '🚉',
    themeColor: '#1e1b4b',
    accentColor: '#f87171',
  },
  {
    startId: 'det2-g06',
    title: makeText('اتاقِ علامت و انبار', 'The signal room and the storeroom'),
    emoji: '🚦',
    themeColor: '#422006',
    accentColor: '#facc15',
  },
  {
    startId: 'det2-g09',
    title: makeText('پارکینگِ قطارها', 'The train depot'),
    emoji: '🛤️',
    themeColor: '#14532d',
    accentColor: '#4ade80',
  },
  {
    startId: 'det2-g11',
    title: makeText('واگن‌های کهنه', 'The old carriages'),
    emoji: '🐭',
    themeColor: '#3b0764',
    accentColor: '#e879f9',
  },
];

/**
 * Holds neither scenes nor sections, which are exported on their own above; the level comes
 * ready-made from the scrollers folder.
 */
export const DETECTIVE_CH2: StoryChapter = {
  id: 'ch2',
  title: makeText('مسافرِ ناپیدای مترو', 'The Invisible Passenger'),
  blurb: makeText(
    'جواهرِ ماه توی متروی شبانه گم شده — یه مسافرِ خیلی کوچولو بردتش. مواظبِ لیزرها باش!',
    'The Moon Jewel vanished into the night metro — a very small passenger took it. Mind the lasers!',
  ),
  emoji: '💎',
  level: DETECTIVE_CH2_LEVEL,
};
