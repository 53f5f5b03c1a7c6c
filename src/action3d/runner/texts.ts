/*
 * Holds the words of a run in Persian and English, with the signs for its special ways of moving.
 * Entries keep both languages side by side, and whoever shows one picks the language. Texts that
 * depend on a name or a number are functions which return such a pair. The line of key hints is
 * put together from parts, by the run's mode and by whether there is a knife.
 */
import type { BilingualText } from '../../kit/text.ts';
import type { RunnerMode } from './level-record.ts';

/**
 * The record type demands a line for each mode, so a new `RunnerMode` doesn't compile until it has
 * one here.
 */
const MOVE_KEYS: Readonly<Record<RunnerMode, BilingualText>> = {
  swim: { fa: 'شنا: ▲ بالا · ▼ پایین · ◄► جاخالی', en: 'Swim: ▲ up · ▼ down · ◄► dodge' },
  jetpack: { fa: 'پرواز: Space رو نگه دار · ◄► جاخالی', en: 'Fly: hold Space · ◄► dodge' },
  autoRun: {
    fa: 'خودش می‌دوه! جاخالی: ◄► یا A/D',
    en: 'She runs by herself! Dodge: ◄► or A/D',
  },
  drive: {
    fa: 'خودش می‌رونه! ▲ گاز · ▼ ترمز · ◄► فرمون',
    en: 'It drives itself! ▲ burst · ▼ brake · ◄► steer',
  },
  run: { fa: 'حرکت: ▲▼◄► یا WASD', en: 'Move: WASD/arrows' },
};

/**
 * Arrows are mirrored between the languages, since Persian reads from right to left: going on
 * points left there and right in English.
 */
export const TEXTS = {
  map: { fa: '→ نقشه', en: '← Map' },
  start: { fa: 'بزن بریم با بکسی!', en: "Let's go with Bexi!" },
  startHearts: { fa: '۵ جان', en: '5 HP' },
  next: { fa: 'ادامه ←', en: 'Continue →' },
  // Takes the name in both languages and gives back both sentences, so the language can still be
  // chosen afterwards.
  won: ({ fa, en }: BilingualText) => ({
    fa: `🎉 «${fa}» تمام شد!`,
    en: `🎉 "${en}" complete!`,
  }),
  // Just the English noun changes with the number: 1 gives "1 friend", 0 and 3 give "0 friends"
  // and "3 friends". The Persian noun stays the same after a number.
  freedToo: (count: number) => ({
    fa: `${count} نفر رو هم آزاد کردی که پشت سرت صف کشیدن!`,
    en: `You also freed ${count} friend${count === 1 ? '' : 's'} — they're lined up behind you!`,
  }),
  toMap: { fa: 'برگشت به نقشه', en: 'Back to the map' },
  lost: { fa: 'آخ! جان‌هات تموم شد', en: 'Ouch! Out of hearts' },
  lostText: {
    fa: 'اشکال نداره — از آخرین پرچم ادامه بده. کدهات سرِ جاشونه!',
    en: 'No worries — continue from the last flag. Your code stays unlocked!',
  },
  goOn: { fa: 'ادامه از پرچم', en: 'Continue' },
  leave: { fa: 'نقشه', en: 'Map' },

  hearts: { fa: 'جان', en: 'HP' },
  rescued: { fa: 'نجات‌داده‌شده‌ها', en: 'Rescued' },
  bullets: { fa: 'تیر', en: 'Bullets' },
  knives: { fa: 'چاقو', en: 'Knives' },
  fuel: { fa: 'سوخت جت‌پک', en: 'Jetpack fuel' },
  speed: { fa: 'سرعت', en: 'Speed' },
};

/** The badge beside the child's gear that tells how this run moves. */
export const BADGES = {
  autoRun: {
    sign: '🏃',
    short: { fa: 'خودکار', en: 'auto' },
    name: { fa: 'دویدنِ خودکار', en: 'Auto-run' },
  },
  swim: { sign: '🏊', short: { fa: 'شنا', en: 'swim' }, name: { fa: 'شنا', en: 'Swim' } },
  hover: {
    sign: '🛹',
    short: { fa: 'هاوربورد', en: 'hover' },
    name: { fa: 'هاوربورد', en: 'Hoverboard' },
  },
} as const;

/**
 * Left out by `keyLine` for swimming and the jetpack, whose own lines already say how to go up. So
 * "run" with a knife gives four hints, and "swim" without one gives two.
 */
const JUMP = { fa: 'پرش: Space', en: 'Jump: Space' };
const FIRE = { fa: 'شلیک: F', en: 'Fire: F' };
const KNIFE = { fa: 'چاقو: K', en: 'Knife: K' };

/** The keys of a run, in one line. */
export const keyLine = (mode: RunnerMode, hasKnife: boolean): readonly BilingualText[] => [
  MOVE_KEYS[mode],
  ...(mode === 'swim' || mode === 'jetpack' ? [] : [JUMP]),
  FIRE,
  ...(hasKnife ? [KNIFE] : []),
];

/** What the keys under the thumbs are called. */
export const KEY_NAMES = {
  swimUp: { fa: 'شنا به بالا', en: 'Swim up' },
  swimDown: { fa: 'شنا به پایین', en: 'Swim down' },
  burst: { fa: 'گاز', en: 'Burst' },
  brake: { fa: 'ترمز', en: 'Brake' },
  knife: { fa: 'پرتابِ چاقو (K)', en: 'Throw knife (K)' },
  fire: { fa: 'شلیک (F)', en: 'Fire (F)' },
  thrust: { fa: 'پرواز — نگه دار (Space)', en: 'Thrust — hold (Space)' },
  noThrust: {
    fa: 'فعلاً فقط می‌پری — برای پرواز: print("jetpack")',
    en: 'You can only hop — to fly: print("jetpack")',
  },
  jump: { fa: 'پرشِ بلند (Space)', en: 'Big jump (Space)' },
  hop: {
    fa: 'پرشِ کوچیک (Space) — برای پرشِ بلند: print("jump")',
    en: 'Small hop (Space) — for the big jump: print("jump")',
  },
} as const satisfies Record<string, BilingualText>;
