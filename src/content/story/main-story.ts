/**
 * The main story. Bexi's home stands on a chess board. On the evening on which she counts to twenty,
 * the board bursts, and its pieces fly out into the world.
 *
 * What nobody knows yet: twenty years ago Grandpa and Noghreh, the silver robot, played hide-and-seek.
 * He peeked and never said "twenty", so she stayed hidden, under the board, and he went to look for
 * her. When Bexi says the word, Noghreh jumps out. She is the sister whose tracks Bexi follows from
 * the farm to the mountain, and the second glass of tea that Grandma pours each night is Grandpa's.
 *
 * - Every piece has landed where somebody can use it, as a lid, a roof or a seat. It is given back
 *   when Bexi has found them something better: that is why each task is a favour.
 * - Bexi is warm, literal and afraid of water. She learns to speak with the story, from single words
 *   to whole sentences. Didirud the cat is brave from behind, and always looks for a soft seat. The
 *   piece he has sat on since the first evening is the last one. Grandma has her glasses on her head
 *   and says "dear". The crow can't keep a secret, and has no home; his story ends with the last word.
 * - The acts teach steps (1), blocks (2), repeat in repeat (4), paint, jump and a number with a name
 *   (5), if (6), all of it together (7) and while (8).
 */
import { AWAKENING_SCENES } from './main/awakening.ts';
import { FARM_SCENES } from './main/farm.ts';
import { GARDEN_SCENES } from './main/garden.ts';
import { MOUNTAIN_SCENES } from './main/mountain.ts';
import { RESCUE_SCENES } from './main/rescue.ts';
import { RIVER_SCENES } from './main/river.ts';
import { STORM_SCENES } from './main/storm.ts';
import { VILLAGE_SCENES } from './main/village.ts';
import type { StoryAct, StoryScene } from './story.ts';

const VILLAGE_ACT: StoryAct = {
  number: 2,
  title: { fa: 'روستای بکسی', en: "Bexi's Village" },
  description: { fa: 'با بلوک‌ها به اهالی روستا کمک کن', en: 'Help the villagers with blocks' },
  emoji: '🏘️',
  themeColor: '#22c55e',
};

const RESCUE_ACT: StoryAct = {
  number: 7,
  title: { fa: 'بکسی امدادگر', en: 'Bexi the Rescuer' },
  description: {
    fa: 'بکسی به تیم نجات می‌پیونده و به مردم کمک می‌کنه',
    en: 'Bexi joins the rescue team and helps people',
  },
  emoji: '🚑',
  themeColor: '#dc2626',
};

export const MAIN_ACTS: readonly StoryAct[] = [
  {
    number: 0,
    title: { fa: 'پیش‌درآمد', en: 'Prologue' },
    description: { fa: 'صفحه‌ی شطرنجی بکسی می‌شکنه', en: "Bexi's chess board shatters" },
    emoji: '💥',
    themeColor: '#1e1b4b',
  },
  {
    number: 1,
    title: { fa: 'بیداری', en: 'Awakening' },
    description: {
      fa: 'بکسی یاد می‌گیره حرف بزنه و راه بیافته',
      en: 'Bexi learns to talk and find her way',
    },
    emoji: '🌅',
    themeColor: '#0e7490',
  },
  VILLAGE_ACT,
  {
    number: 3,
    title: { fa: 'شب طوفانی', en: 'Stormy Night' },
    description: {
      fa: 'بکسی توی غار. زوزه‌ی گرگ از دور',
      en: 'Bexi in a cave. Distant wolf howl.',
    },
    emoji: '⛈️',
    themeColor: '#1e1b4b',
  },
  {
    number: 4,
    title: { fa: 'مزرعه‌ی پیر', en: 'The Old Farm' },
    description: {
      fa: 'کشاورز سؤالش رو می‌پرسه. خیانت کلاغ.',
      en: 'The farmer asks. The crow betrays.',
    },
    emoji: '🌾',
    themeColor: '#a16207',
  },
  {
    number: 5,
    title: { fa: 'رودخانه و چرخ پنچر', en: 'The River and the Punctured Wheel' },
    description: {
      fa: 'بکسی زخمی می‌شه ولی هرگز ول نمی‌کنه',
      en: 'Bexi gets hurt but never gives up',
    },
    emoji: '🌊',
    themeColor: '#075985',
  },
  {
    number: 6,
    title: { fa: 'کوه پدربزرگ', en: "Grandpa's Mountain" },
    description: {
      fa: 'پانچ‌لاین‌های نهایی. خواهر گمشده. خانه',
      en: 'Final reveals. The lost sister. Home.',
    },
    emoji: '🏔️',
    themeColor: '#7c2d12',
  },
  RESCUE_ACT,
  {
    number: 8,
    title: { fa: 'باغ آرام', en: 'The Quiet Garden' },
    description: {
      fa: 'پشمک گم می‌شه. اولین تصمیم‌ها',
      en: 'Didirud goes missing. First decisions.',
    },
    emoji: '🌳',
    themeColor: '#15803d',
  },
];

/** By act. Each act has a file of its own; the prologue stands with the first one. */
export const MAIN_SCENES: readonly StoryScene[] = [
  ...AWAKENING_SCENES,
  ...VILLAGE_SCENES,
  ...STORM_SCENES,
  ...FARM_SCENES,
  ...RIVER_SCENES,
  ...MOUNTAIN_SCENES,
  ...RESCUE_SCENES,
  ...GARDEN_SCENES,
];
