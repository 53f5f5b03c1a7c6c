import type { BilingualText } from '../../kit/text.ts';
import { type LevelAction, levelTitle } from './level.ts';

/** A level played by a game other than the puzzle. */
interface ChapterAction {
  readonly kind: LevelAction | 'mini';
  /** Which of the game's records it plays. */
  readonly id: string;
  readonly title: BilingualText;
}

type ActionRow = readonly [
  number: number,
  kind: ChapterAction['kind'],
  id: string,
  fa: string,
  en: string,
];

/** By the level's index; the rows count from 1, as children do. */
const actions = (...rows: readonly ActionRow[]): Readonly<Partial<Record<number, ChapterAction>>> =>
  Object.fromEntries(
    rows.map(([number, kind, id, fa, en]) => [
      number - 1,
      { kind, id, title: levelTitle(number, fa, en) },
    ]),
  );

// biome-ignore format: a level on each line
export const CHAPTER_ACTIONS: Readonly<Record<number, ReturnType<typeof actions>>> = {
  2: actions(
    [1, 'runner', 'c2-dogs', 'فرار از سگ‌های ژله‌ای', 'Run from the Jelly Dogs'],
    [5, 'lane', 'c2-guards', 'نگهبان‌های ژله‌ای', 'The Jelly Guards'],
    [8, 'mini', 'jellyDog', 'باسِ کوچک: سگِ ژله‌ایِ غول‌پیکر', 'Mini-boss: The Giant Jelly Dog'],
    [11, 'runner', 'c2-factory', 'تسمه‌ی کارخانه‌ی شکلات', 'The Factory Conveyor Belt'],
    [12, 'arena', 'c2-wolf', 'باسفایت: گرگِ شکمو', 'Boss: The Greedy Wolf'],
  ),
  3: actions(
    [1, 'runner', 'c3-chase', 'تعقیبِ کشتیِ بادی', 'Chase the Sky Ship'],
    [5, 'lane', 'c3-bridge', 'دزدان روی پل', 'Pirates on the Bridge'],
    [8, 'mini', 'parrot', 'باسِ کوچک: طوطیِ غول‌پیکر', 'Mini-boss: The Giant Parrot'],
    [11, 'runner', 'c3-cart', 'واگنِ معدن', 'The Mine Cart'],
    [12, 'arena', 'c3-captain', 'باسفایت: کاپیتان', 'Boss: The Captain'],
  ),
  4: actions(
    [1, 'runner', 'c4-train', 'ماشینِ اسباب‌بازی', 'The Toy Car'],
    [5, 'lane', 'c4-soldiers', 'سربازهای کوکی', 'The Wind-up Soldiers'],
    [8, 'mini', 'jackInBox', 'باسِ کوچک: عروسکِ فنری', 'Mini-boss: The Jack-in-the-box'],
    [11, 'runner', 'c4-night', 'شبِ اسباب‌بازی‌ها', 'Night of the Toys'],
    [12, 'arena', 'c4-bear', 'باسفایت: خرسِ بدخلق', 'Boss: The Grumpy Bear'],
  ),
  5: actions(
    [1, 'runner', 'c5-slope', 'دامنه‌ی یخی', 'The Icy Slope'],
    [4, 'lane', 'c5-guards', 'نگهبان‌های پنگوئن', 'The Penguin Guards'],
    [6, 'mini', 'penguin', 'باسِ کوچک: پنگوئنِ غول‌پیکر', 'Mini-boss: The Giant Penguin'],
    [9, 'runner', 'c5-sled', 'سورتمه‌ی یخی', 'The Ice Sled'],
    [10, 'arena', 'c5-penguin', 'باسفایت: شاه‌پنگوئنِ مغرور', 'Boss: The Proud Penguin King'],
  ),
  6: actions(
    [1, 'runner', 'c6-dive', 'شیرجه', 'The Dive'],
    [4, 'lane', 'c6-guards', 'ماهی‌های نگهبان', 'The Fish Guards'],
    [6, 'mini', 'fishSoldier', 'باسِ کوچک: ماهیِ غول‌پیکر', 'Mini-boss: The Giant Fish'],
    [9, 'runner', 'c6-current', 'جریانِ بزرگ', 'The Great Current'],
    [10, 'arena', 'c6-octopus', 'باسفایت: اختاپوسِ فراموشکار', 'Boss: The Forgetful Octopus'],
  ),
  7: actions(
    [1, 'runner', 'c7-hover', 'هاوربورد', 'The Hoverboard'],
    [4, 'lane', 'c7-guards', 'ربات‌های نگهبان', 'The Guard Bots'],
    [5, 'turret', 'c7-turret', 'برجکِ آهنی', 'The Iron Turret'],
    [6, 'mini', 'guardBot', 'باسِ کوچک: نگهبانِ غول‌پیکر', 'Mini-boss: The Giant Guard'],
    [9, 'runner', 'c7-storm', 'طوفانِ شن', 'The Sandstorm'],
    [10, 'arena', 'c7-rusty', 'باسفایت: رباتِ زنگ‌زده', 'Boss: The Rusty Robot'],
  ),
  8: actions(
    [1, 'runner', 'c8-jetpack', 'جتپک', 'The Jetpack'],
    [4, 'lane', 'c8-shadows', 'ربات‌های سایه', 'The Shadow Bots'],
    [6, 'mini', 'moonBot', 'باسِ کوچک: سایه‌ی غول‌پیکر', 'Mini-boss: The Giant Shadow Bot'],
    [9, 'runner', 'c8-escape', 'فرار از ایستگاه', 'Escape the Station'],
    [10, 'arena', 'c8-shadow', 'باسفایت: سایه‌ی بزرگ', 'Boss: The Big Shadow'],
  ),
};
