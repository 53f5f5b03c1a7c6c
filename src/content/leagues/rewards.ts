import type { BilingualText } from '../../kit/text.ts';
import { LEAGUE_IDS, type LeagueId } from './league-id.ts';

/** A look that a week's challenge awards. */
export interface WeeklyReward {
  readonly week: number;
  /** The part of the look. */
  readonly kind: 'accessory' | 'bodyTint' | 'bodyShape' | 'mapPalette';
  /** Its id in the customizer's catalogue; the id of a tint is its colour. */
  readonly id: string;
  readonly emoji: string;
  readonly label: BilingualText;
}

const makeWeeklyReward = (
  week: number,
  kind: WeeklyReward['kind'],
  id: string,
  emoji: string,
  fa: string,
  en: string,
): WeeklyReward => ({ week, kind, id, emoji, label: { fa, en } });

const REWARDS: readonly (readonly [
  kind: WeeklyReward['kind'],
  id: string,
  emoji: string,
  fa: string,
  en: string,
])[] = [
  ['accessory', 'cap', '🧢', 'کلاه نقاب‌دار', 'Cap'],
  ['accessory', 'sunglasses', '🕶', 'عینک آفتابی', 'Sunglasses'],
  ['accessory', 'headphones', '🎧', 'هدفون', 'Headphones'],
  ['accessory', 'ninja', '🥷', 'نوار نینجا', 'Ninja band'],
  ['accessory', 'bow', '🎀', 'پاپیون', 'Bow'],
  ['accessory', 'scarf', '🧣', 'شال‌گردن', 'Scarf'],
  ['accessory', 'flower', '🌼', 'گل سر', 'Flower'],
  ['accessory', 'viking', '⛑️', 'کلاه وایکینگ', 'Viking helm'],
  ['accessory', 'party', '🎉', 'کلاه جشن', 'Party hat'],
  ['accessory', 'halo', '😇', 'حلقه‌ی نور', 'Halo'],
  ['accessory', 'wizard', '🧙', 'کلاه جادوگر', 'Wizard hat'],
  ['accessory', 'crown', '👑', 'تاج پادشاهی', 'Royal crown'],
  ['bodyTint', '#0ea5e9', '🌊', 'رنگ اقیانوسی', 'Ocean tint'],
  ['bodyTint', '#06b6d4', '🛰️', 'رنگ سایبری', 'Cyber tint'],
  ['bodyTint', '#9333ea', '⚡', 'رنگ پلاسما', 'Plasma tint'],
  ['bodyTint', '#4ade80', '🟢', 'رنگ نئونی', 'Neon tint'],
  ['bodyTint', '#1e3a8a', '🌑', 'رنگ نیلی', 'Navy tint'],
  ['bodyTint', '#f97316', '🌋', 'رنگ گدازه‌ای', 'Lava tint'],
  ['bodyTint', '#be123c', '💠', 'رنگ یاقوتی', 'Garnet tint'],
  ['bodyTint', '#14b8a6', '🧊', 'رنگ فیروزه‌ای', 'Teal tint'],
  ['bodyTint', '#f9a8d4', '🍬', 'رنگ آبنباتی', 'Candy tint'],
  ['bodyTint', '#7c3aed', '🔮', 'رنگ بنفش کوانتومی', 'Quantum violet'],
  ['bodyTint', '#a16207', '🥉', 'رنگ برنزی', 'Bronze tint'],
  ['bodyTint', '#0f766e', '🌲', 'رنگ کاج', 'Pine tint'],
  ['bodyTint', '#334155', '🌃', 'رنگ نیمه‌شب', 'Midnight tint'],
  ['bodyTint', '#166534', '🌲', 'رنگ جنگلی', 'Forest tint'],
  ['bodyTint', '#65a30d', '🫒', 'رنگ زیتونی', 'Olive tint'],
  ['bodyTint', '#dc2626', '🍒', 'رنگ آلبالویی', 'Cherry tint'],
  ['bodyTint', '#b45309', '🥉', 'رنگ مسی', 'Copper tint'],
  ['bodyTint', '#f43f5e', '🌹', 'رنگ رز', 'Rose tint'],
  ['bodyTint', '#e2e8f0', '🩶', 'رنگ نقره‌ای', 'Silver tint'],
  ['bodyTint', '#84cc16', '🍋', 'رنگ لیمویی', 'Lime tint'],
  ['bodyTint', '#fde047', '⭐', 'رنگ طلایی', 'Gold tint'],
  ['bodyTint', '#67e8f9', '❄️', 'رنگ یخی', 'Ice tint'],
  ['bodyTint', '#facc15', '☀️', 'رنگ خورشیدی', 'Solar tint'],
  ['bodyTint', '#c084fc', '🌌', 'رنگ کهکشانی', 'Galaxy tint'],
  ['bodyShape', 'hex', '⬡', 'بدنه‌ی شش‌ضلعی', 'Hex body'],
  ['bodyShape', 'round', '⚪', 'بدنه‌ی گرد', 'Round body'],
  ['bodyShape', 'lego', '🧱', 'بدنه‌ی لگویی', 'Lego body'],
  ['bodyShape', 'box', '⬛', 'بدنه‌ی مکعبی', 'Box body'],
  ['bodyShape', 'capsule', '💊', 'بدنه‌ی کپسولی', 'Capsule body'],
  ['bodyShape', 'dome', '🛸', 'بدنه‌ی گنبدی', 'Dome body'],
  ['bodyShape', 'gem', '💎', 'بدنه‌ی الماسی', 'Gem body'],
  ['bodyShape', 'shield', '🛡️', 'بدنه‌ی سپری', 'Shield body'],
  ['mapPalette', 'meadow', '🌿', 'نقشه‌ی چمنزار', 'Meadow map'],
  ['mapPalette', 'twilight', '🌆', 'نقشه‌ی گرگ‌ومیش', 'Twilight map'],
  ['mapPalette', 'sand', '🏜️', 'نقشه‌ی شنی', 'Sand map'],
  ['mapPalette', 'paper', '📃', 'نقشه‌ی کاغذی', 'Paper map'],
];

/** The ids of the looks from week 1 to 36, six weeks a line. */
const REWARD_ORDER: Readonly<Record<LeagueId, string>> = {
  league1: `
    cap #4ade80 bow #f97316 scarf round
    #f9a8d4 sunglasses #0ea5e9 headphones meadow lego
    #334155 flower #166534 party sand hex
    #dc2626 halo #b45309 ninja paper dome
    #e2e8f0 viking #fde047 capsule twilight box
    #67e8f9 wizard #c084fc gem shield crown
  `,
  league2: `
    #0ea5e9 sunglasses meadow #4ade80 headphones lego
    #f97316 cap sand #f9a8d4 scarf round
    #166534 bow twilight #334155 flower hex
    #b45309 party paper #dc2626 ninja capsule
    #e2e8f0 halo dome #67e8f9 viking box
    #fde047 wizard #c084fc shield gem crown
  `,
  league3: `
    #06b6d4 headphones #1e3a8a sunglasses #14b8a6 hex
    #7c3aed ninja twilight #a16207 scarf capsule
    #0f766e cap #65a30d sand viking dome
    #be123c halo #f43f5e meadow bow box
    #84cc16 party #9333ea paper flower round
    #facc15 lego wizard shield gem crown
  `,
  league4: `
    #9333ea ninja hex #be123c sunglasses twilight
    #1e3a8a box headphones #0f766e paper capsule
    #a16207 viking #06b6d4 sand cap dome
    #65a30d halo #14b8a6 meadow scarf round
    #f43f5e bow #84cc16 flower #7c3aed lego
    #facc15 party wizard gem shield crown
  `,
};

const rewardsInOrder = (ids: string): WeeklyReward[] =>
  ids
    .trim()
    .split(/\s+/)
    .map((id, index) =>
      makeWeeklyReward(index + 1, ...REWARDS.find((reward) => reward[1] === id)!),
    );

/** In the order of the weeks. */
export const WEEKLY_REWARDS: Readonly<Record<LeagueId, readonly WeeklyReward[]>> = {
  league1: rewardsInOrder(REWARD_ORDER.league1),
  league2: rewardsInOrder(REWARD_ORDER.league2),
  league3: rewardsInOrder(REWARD_ORDER.league3),
  league4: rewardsInOrder(REWARD_ORDER.league4),
};

/** Names a look whichever league awards it: `accessory:cap`, `bodyTint:#0ea5e9`. */
export const rewardKey = ({ kind, id }: Pick<WeeklyReward, 'kind' | 'id'>): string =>
  `${kind}:${id}`;

/** By reward key, the first week in which any league awards the look. */
export function rewardUnlockWeeks(): Map<string, number> {
  const weeks = new Map<string, number>();
  for (const reward of LEAGUE_IDS.flatMap((league) => WEEKLY_REWARDS[league])) {
    const key = rewardKey(reward);
    weeks.set(key, Math.min(reward.week, weeks.get(key) ?? reward.week));
  }
  return weeks;
}
