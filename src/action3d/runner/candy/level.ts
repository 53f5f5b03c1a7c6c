import { makeText } from '../../../kit/text.ts';
import type { DecorRow, Placed, RunnerLevelConfig, RunnerOwn } from '../level-record.ts';
import { RUNNER_LEVELS } from '../levels.ts';
import { CANDY_FIGURES } from '../models/candy-figures.ts';

const ROAD = RUNNER_LEVELS['c2-dogs']!;

const row = (
  kind: DecorRow[0],
  places: readonly number[],
  at: (index: number) => readonly [x: number, scale: number],
): DecorRow => [
  kind,
  places.map((z, index): Placed => {
    const [x, scale] = at(index);
    return [x, z, scale];
  }),
];

// biome-ignore format: each row in its line
const DECOR: readonly DecorRow[] = [
  row('candytree', [2, -14, -32, -48, -66, -84, -100, -116], (i) => [-7.5 - (i % 2), 1.15 + 0.15 * (i % 3)]),
  row('candytree', [-6, -22, -40, -58, -74, -92, -110, -122], (i) => [7.5 + (i % 2), 1.1 + 0.15 * ((i + 1) % 3)]),
  row('lollipop', [-10, -36, -62, -88, -114], (i) => [i % 2 ? 6.6 : -6.6, 1 + 0.3 * (i % 2)]),
  row('gumdrop', [-18, -54, -98], (i) => [i % 2 ? -6.2 : 6.2, 0.9]),
  row('donut', [-28, -78], (i) => [i % 2 ? 7 : -7, 1]),
];

const OWN: RunnerOwn = {
  characterKey: 'bexi3d:candyChar',
  signs: { coin: '🍎', freed: '♟', boss: '👑', gate: '🍫' },
  figures: CANDY_FIGURES,
  decor: DECOR,

  gear: ['jump', 'gun', 'open', 'friend'],
  examples: ['print("jump") · print("gun")', 'bullet = 40 · print("friend")', 'print("open")'],
  replies: {
    gun: (ammo) =>
      makeText(
        `🔫 تفنگِ آبنباتی اومد تو دستت! ${ammo} تیر داری — با «bullet = 40» بیشترش کن.`,
        `🔫 The candy blaster is in your hand! ${ammo} bullets — top up with "bullet = 40".`,
      ),
    open: makeText('🍫 درِ شکلاتی باز شد!', '🍫 The chocolate gate opens!'),
    friend: makeText(
      '🤝 یه سربازِ دوست اومد کنارت (25 ثانیه)!',
      '🤝 A friendly pawn runs beside you (25s)!',
    ),
  },
  hints: {
    gate: makeText(
      'درِ شکلاتی بسته‌ست! نزدیکش شو و بنویس:  print("open")',
      'The gate is shut! Get close and type:  print("open")',
    ),
    boss: makeText(
      'شاه این‌جاست! تفنگ لازم داری:  print("gun")',
      'The King is HERE! You need the gun:  print("gun")',
    ),
    gun: makeText('نگهبان‌ها جلوترن! بنویس:  print("gun")', 'Guards ahead! Type:  print("gun")'),
  },

  freedLabel: makeText('مهره‌های آزادشده', 'Freed pieces'),
  introTitle: makeText('🍬 دنیای کندی', '🍬 Candy World'),
  lostText: makeText(
    'اشکال نداره — از آخرین پرچمِ آبنباتی ادامه بده. کدهات سرِ جاشونه!',
    'No worries — continue from the last candy flag. Your code stays unlocked!',
  ),
  wonTitle: makeText('🎉 مرحله‌ی ۱ فصل ۲ تمام شد!', '🎉 Chapter 2, Level 1 complete!'),
  freedToo: (count) =>
    makeText(
      `${count} تا مهره هم آزاد کردی که پشت سرت صف کشیدن.`,
      `You freed ${count} piece${count === 1 ? '' : 's'} too, lined up behind you.`,
    ),
  farewell: makeText(
    'ولی اون یه بمبِ آبنباتی انداخت و در رفت، ته دنیای کندی. تعقیب ادامه داره!',
    'But he dropped a candy bomb and fled deeper into Candy World. The chase goes on!',
  ),
};

/** The False King flees along the road of the jelly dogs, past guards of his own. */
export const CANDY_LEVEL: RunnerLevelConfig = {
  ...ROAD,
  id: 'candy',
  chapterLabel: makeText('فصل ۲ — دنیای کندی', 'Chapter 2 — Candy World'),
  title: makeText('تعقیبِ شاه', 'Chase the King'),
  intro: makeText(
    'شاهِ قلابی از روی پل در رفت و مهره‌های سفید رو توی قفس انداخت. این‌جا اول هیچی کار نمی‌کنه. هرچی لازم داری با کد صدا بزن: پرش، تفنگ، تیر و یه دوست. بعد بدو دنبالش!',
    'The False King fled over the bridge and locked the white pieces in cages. At first nothing works here. Call what you need by code: a jump, a gun, bullets and a friend. Then run after him!',
  ),
  enemies: ROAD.enemies.map(({ x, z }) => ({ x, z })),
  boss: {
    kind: ROAD.boss.kind,
    hp: 10,
    name: makeText('شاهِ قلابی', 'The False King'),
    taunt: makeText(
      'گرفتیم؟ به این زودی؟ تازه اول فصله! تاجم رو هنوز صاف نکردم.\nولی بازی تموم نشده. این بمبِ آبنباتی مال تو. من رفتم ته دنیای کندی!',
      "Caught? Already? The chapter has only just begun! My crown isn't even straight.\nBut the game isn't over. Have a candy bomb. I'm off, deeper into Candy World!",
    ),
  },
  winText: makeText('شاهِ قلابی رو شکست دادی.', 'You beat the False King.'),
  coinLabel: makeText('سیب', 'Apples'),
  own: OWN,
};
