import { LEVEL_NAMES } from '../content/lesson.ts';
import { type BilingualText, makeText } from '../kit/text.ts';
import type { HubIconName } from './hub-icons.ts';
import type { HubView } from './hub-view.ts';

interface HubNavItem {
  readonly id: HubView;
  readonly icon: HubIconName;
  readonly label: BilingualText;
}

export const HUB_NAV: readonly HubNavItem[] = [
  { id: 'choice', icon: 'home', label: makeText('خانه', 'Home') },
  { id: 'learn', icon: 'learn', label: makeText('آموزش', 'Learn') },
  { id: 'stories', icon: 'story', label: makeText('بازی‌ها', 'Games') },
  { id: 'leaderboard', icon: 'trophy', label: makeText('لیدربورد', 'Leaderboard') },
  { id: 'settings', icon: 'tools', label: makeText('کارگاه من', 'My workshop') },
  { id: 'plan', icon: 'plan', label: makeText('طرح درس', 'Lesson plan') },
];

interface LevelCard {
  readonly id: string;
  readonly emoji: string;
  readonly name: BilingualText;
  readonly age: BilingualText;
  readonly tag: BilingualText;
  readonly desc: BilingualText;
}

/** The four levels in their order, which the cards show as a number. */
export const LEVEL_CARDS = [
  {
    id: 'firstStep',
    emoji: '🐣',
    name: LEVEL_NAMES.firstStep,
    age: makeText('۵ تا ۸ سال', 'Ages 5–8'),
    tag: makeText('جلو، چپ، راست', 'Move, turn, explore'),
    desc: makeText(
      'با چند دستور ساده، بکسی رو راه بنداز.',
      'Get Bexi moving with simple commands.',
    ),
  },
  {
    id: 'primary',
    emoji: '🧩',
    name: LEVEL_NAMES.primary,
    age: makeText('۹ تا ۱۳ سال', 'Ages 9–13'),
    tag: makeText('پل به پایتون', 'A bridge to Python'),
    desc: makeText(
      'با حلقه‌ها و شرط‌ها، راه‌حل خودت رو بساز.',
      'Build solutions with loops and conditions.',
    ),
  },
  {
    id: 'secondary',
    emoji: '🐍',
    name: LEVEL_NAMES.secondary,
    age: makeText('۱۴ تا ۱۶ سال', 'Ages 14–16'),
    tag: makeText('پایتون واقعی', 'Real Python'),
    desc: makeText('پایتون بنویس و ایده‌هات رو اجرا کن.', 'Write Python and bring ideas to life.'),
  },
  {
    id: 'advanced',
    emoji: '🔬',
    name: makeText('ادونس', 'Advanced'),
    age: makeText('برای حرفه‌ای‌ها', 'For experienced coders'),
    tag: makeText('آزمایشگاه آزاد', 'Open laboratory'),
    desc: makeText(
      'با سنسورها توی زمین آزاد آزمایش کن.',
      'Experiment with sensors in the sandbox.',
    ),
  },
] as const satisfies readonly LevelCard[];
export type LevelId = (typeof LEVEL_CARDS)[number]['id'];

export interface GameCard {
  readonly id: string;
  /** Names the card's colour in hub.css. */
  readonly cls: string;
  readonly img: string;
  readonly tag: BilingualText;
  readonly title: BilingualText;
  readonly desc: BilingualText;
}

export const GAME_CARDS = [
  {
    id: 'treasure',
    cls: 'game-treasure',
    img: 'illustrations/home-treasure-race.svg',
    tag: makeText('💎 تیمی · ۱ تا ۱۰ نفر · آنلاین', '💎 Team · 1–10 players · online'),
    title: makeText('مسابقه‌ی گنج', 'Treasure Race'),
    desc: makeText(
      'ماز بزرگ، یک گنج، هر کس از یک گوشه. کل برنامه‌ات رو بنویس، بعد همه با هم پلی! اولین ربات سر گنج برنده‌ست. کنار هم روی تاچ بزرگ یا آنلاین با کد اتاق.',
      'A big maze, one treasure, everyone from a corner. Write your whole program, then all play at once! First robot at the treasure wins. On one big touch screen or online with a room code.',
    ),
  },
  {
    id: 'football',
    cls: 'game-football',
    img: 'illustrations/home-robot-football.svg',
    tag: makeText('⚽ تیمی · ۲ یا ۴ نفر · آنلاین', '⚽ Team · 2 or 4 players · online'),
    title: makeText('فوتبال ربات‌ها', 'Robot Football'),
    desc: makeText(
      'هر دور ۴ دستور، همه همزمان. ربات رو ببر پشت توپ و با «جلو» هلش بده تا گل. برنامه‌ی حریف رو نمی‌بینی؛ حدس بزن!',
      '4 commands a round, all at once. Get behind the ball and push it with Forward until it’s a goal. You never see the other team’s program — guess!',
    ),
  },
  {
    id: 'paint',
    cls: 'game-paint',
    img: 'illustrations/home-team-painting.svg',
    tag: makeText('🎨 تیمی · ۱ تا ۴ نفر · آنلاین', '🎨 Team · 1–4 players · online'),
    title: makeText('نقاشی تیمی', 'Team Painting'),
    desc: makeText(
      'هر ربات یه رنگ، هر جا رد شه رنگ می‌ذاره. با هم قلب، خونه یا ستاره بکشید؛ رنگ‌ها قاطی می‌شن. امتیاز = درصد تطابق. حالت آزاد هم داره.',
      'One colour per robot; every cell it crosses gets painted. Paint a heart, a house or a star together; colours mix. Score = how well it matches. Free mode too.',
    ),
  },
  {
    id: 'blink',
    cls: 'game-blink',
    img: 'illustrations/home-blink-memory.svg',
    tag: makeText('👀 حافظه · ۱ تا ۱۰ نفر · آنلاین', '👀 Memory · 1–10 players · online'),
    title: makeText('چشمک بزن، حفظ کن', 'Blink & Remember'),
    desc: makeText(
      'مسیر درست ۱ تا ۵ ثانیه روشن می‌شه و خاموش. از حفظ همون مسیر رو با دستور برو. دقیقاً رفتی؟ برنده‌ای!',
      'The right path lights up for 1–5 seconds, then goes dark. Rebuild it from memory with commands. Walked it exactly? You win!',
    ),
  },
  {
    id: 'island',
    cls: 'game-island',
    img: 'illustrations/bexi-play-world.png',
    tag: makeText('🏝️ سه‌بعدی · دنیای باز', '🏝️ 3D · open world'),
    title: makeText('جزیره‌ی متغیرها', 'Variable Island'),
    desc: makeText(
      'جزیره‌ی سه‌بعدی باز با تم خود بکسی. خط‌های کد توی جزیره افتادن: هر کدوم رو برداری یه قدرت تازه می‌گیری. کوله‌پشتیت همون برنامه‌ته.',
      'An open 3D island in Bexi’s own look. Lines of code lie around the island: pick one up and you gain a new power. Your backpack is your program.',
    ),
  },
  {
    id: '3d',
    cls: 'game-3d',
    img: 'illustrations/home-3d-adventure.png',
    tag: makeText('🧊 بازی سه‌بعدی', '🧊 3D game'),
    title: makeText('ماجراجویی سه‌بعدی', '3D adventure'),
    desc: makeText(
      'مأموریت، حرکت و مبارزه در دنیایی بزرگ با ۹۲ مرحله.',
      'Missions, movement and battles across a 92-level world.',
    ),
  },
  {
    id: 'main',
    cls: 'game-story',
    img: 'illustrations/home-bexi-stories.png',
    tag: makeText('📖 داستان دوبعدی', '📖 2D story'),
    title: makeText('قصه‌های بکسی', 'Bexi stories'),
    desc: makeText(
      'داستان تعاملی با تمرین‌های کدنویسی و شخصیت‌های دوست‌داشتنی.',
      'Interactive stories with coding challenges and lovable characters.',
    ),
  },
  {
    id: 'journeys',
    cls: 'game-run',
    img: 'illustrations/home-run-and-code.png',
    tag: makeText('🌲 پلتفرمر دوبعدی', '🌲 2D platformer'),
    title: makeText('بکسی و داستان جنگل', 'Bexi’s Forest Story'),
    desc: makeText(
      'بدو، بپر، قارچ‌ها رو فنر کن و باگ‌ها رو با حباب کد بترکون — ۴ فصل، ۴۰ مرحله.',
      'Run, jump, bounce on mushrooms and pop bugs with code bubbles — 4 chapters, 40 levels.',
    ),
  },
  {
    id: 'vimby3d',
    cls: 'game-vimby3d',
    img: 'illustrations/bexi-activities.png',
    tag: makeText('🏃 رانر سه‌بعدی', '🏃 3D runner'),
    title: makeText('بکسی می‌دوه', 'Bexi Runs'),
    desc: makeText(
      'بدو، بپر، پشتک بزن، سُر بخور و صندوق‌های «؟» رو با سؤال پایتون بشکن — ۳ مرحله: میدان تمرین، دره‌ی بشکه‌ها، قله‌ی ابرها.',
      'Run, jump, flip, slide and smash “?” crates with Python questions — 3 tracks: training ground, barrel valley, cloud peak.',
    ),
  },
  {
    id: 'crashball',
    cls: 'game-crashball',
    img: 'illustrations/bexi-play-world.png',
    tag: makeText('⚽ سه‌بعدی · ۴ دروازه‌بان', '⚽ 3D · 4 keepers'),
    title: makeText('توپ‌بازی بکسی', 'Bexi Crash Ball'),
    desc: makeText(
      'چهار ربات، چهار دروازه، توپ‌هایی که تندتر می‌شن. تو دروازه‌بانی، سه تا ربات حریفن؛ هر کی ۵ گل بخوره حذف می‌شه.',
      'Four robots, four goals, balls that keep speeding up. You keep one goal against three bots; five goals and you’re out.',
    ),
  },
  {
    id: 'party',
    cls: 'game-party',
    img: 'illustrations/bexi-play-world.png',
    tag: makeText('🎉 ۱ تا ۴ نفر · یک کامپیوتر', '🎉 1–4 players · one PC'),
    title: makeText('دورهمی بکسی', 'Bexi Party'),
    desc: makeText(
      'ماز ۱ تا ۴ نفره پای یک کامپیوتر: تک‌نفره «حل ماز» و «تاس تک‌نفره»، چندنفره «راهبند» (قدم یا دیوار) و «تاس و ماز». نقشه رو خودت بساز.',
      'Maze games for 1–4 kids at one computer: solo maze solving and solo dice, or multiplayer Roadblock (step or wall) and Dice Maze. Build your own maps.',
    ),
  },
  {
    id: 'mines',
    cls: 'game-mine',
    img: 'illustrations/home-mine-hunter.svg',
    tag: makeText('🧨 مین‌یاب', '🧨 Minesweeper'),
    title: makeText('بکسی مین‌یاب', 'Bexi the Mine Hunter'),
    desc: makeText(
      'مین‌ها زیر زمین قایم شدن. با حسگر و «اگه» پیداشون کن و خنثی کن — ۱۳ مرحله.',
      'Mines hide under the ground. Find and defuse them with the sensor and "if" — 13 levels.',
    ),
  },
  {
    id: 'bugs',
    cls: 'game-bug',
    img: 'illustrations/home-bug-hunter.svg',
    tag: makeText('🐞 شکارچی باگ', '🐞 Bug hunter'),
    title: makeText('بکسی شکارچی باگ', 'Bexi the Bug Hunter'),
    desc: makeText(
      'یه خط از کد خرابه و بکسی گم می‌شه. ببین کجا اشتباه می‌ره، خط خراب رو پیدا کن و درستش کن — ۱۲ مرحله.',
      'One line of code is broken and Bexi gets lost. Watch where she goes wrong, find the line and fix it — 12 levels.',
    ),
  },
] as const satisfies readonly GameCard[];
export type GameId = (typeof GAME_CARDS)[number]['id'];

interface StoryCard {
  readonly id: string;
  /** The story's background. */
  readonly art: string;
  readonly tag: BilingualText;
  readonly title: BilingualText;
  readonly desc: BilingualText;
}

/** The stories by themselves. Most of them have a game card; the second chapter has only this. */
export const STORY_CARDS = [
  {
    id: '3d',
    art: 'toy-room',
    tag: makeText('🧊 سه‌بعدی', '🧊 3D'),
    title: makeText('بکسی سه‌بعدی', 'Bexi 3D'),
    desc: makeText(
      'دنیای سه‌بعدی: کشف کن، بازی کن و مهره‌ها رو پیدا کن.',
      'A 3D world: explore, play and find the missing pieces.',
    ),
  },
  {
    id: 'main',
    art: 'garden-village',
    tag: makeText('📖 داستان دوبعدی', '📖 2D story'),
    title: makeText('ماجرای بکسی (فصل ۱)', 'Bexi’s adventure (chapter 1)'),
    desc: makeText(
      'داستان دوبعدی: با کدهای کوچیک، قهرمان یک داستان بزرگ شو.',
      '2D story: become the hero of a big story with little bits of code.',
    ),
  },
  {
    id: 'bexi-ch2',
    art: 'village-day',
    tag: makeText('📖 داستان دوبعدی · فصل ۲', '📖 2D story · ch. 2'),
    title: makeText('ماجرای بکسی (فصل ۲)', 'Bexi’s adventure (chapter 2)'),
    desc: makeText(
      'داستان دوبعدی، ادامه: دوست‌های تازه، کشف‌های تازه.',
      '2D story continued: new friends and discoveries.',
    ),
  },
  {
    id: 'journeys',
    art: 'city-plaza',
    tag: makeText('🌲 پلتفرمر دوبعدی', '🌲 2D platformer'),
    title: makeText('بکسی و داستان جنگل', 'Bexi’s Forest Story'),
    desc: makeText(
      'پلتفرمر دوبعدی: جنگل، کوهستان، دریا و شهر ربات‌ها — بدو، بپر و باگ‌ها رو بترکون.',
      '2D platformer: forest, mountains, sea and robot city — run, jump and pop the bugs.',
    ),
  },
  {
    id: 'party',
    art: 'toy-room',
    tag: makeText('🎉 چندنفره', '🎉 Multiplayer'),
    title: makeText('دورهمی بکسی', 'Bexi Party'),
    desc: makeText(
      '۲ تا ۴ نفر پای یک کامپیوتر: «راهبند» و «تاس و ماز». نوبتی برسین به پرچم وسط ماز.',
      '2–4 kids at one computer: Roadblock and Dice Maze. Take turns racing to the flag in the middle.',
    ),
  },
  {
    id: 'mines',
    art: 'city-plaza',
    tag: makeText('🧨 مین‌یاب', '🧨 Minesweeper'),
    title: makeText('بکسی مین‌یاب', 'Bexi the Mine Hunter'),
    desc: makeText(
      'مین‌ها قایم شدن! با حسگر و «اگه» پیداشون کن و خنثی کن — مثل بازی مین‌یاب، ولی با کد.',
      'The mines are hiding! Find and defuse them with the sensor and "if" — Minesweeper, but with code.',
    ),
  },
  {
    id: 'bugs',
    art: 'city-plaza',
    tag: makeText('🐞 شکارچی باگ', '🐞 Bug hunter'),
    title: makeText('بکسی شکارچی باگ', 'Bexi the Bug Hunter'),
    desc: makeText(
      'یه خط از کد خرابه و بکسی گم می‌شه. کارآگاه باش: باگ رو پیدا کن و درستش کن.',
      'One line of code is broken and Bexi gets lost. Be the detective: find the bug and fix it.',
    ),
  },
] as const satisfies readonly StoryCard[];
