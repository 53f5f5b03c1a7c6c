/*
 * Decides which badges a set of counters earns. Each entry of `BADGES` joins its texts in Persian
 * and English to a rule, built by `atLeast` or `fullWeekIn` or, for the first win, written out as
 * `hasWon`. `earnedBadgeIds` runs every rule over the same counters and gives the ids that hold,
 * in catalogue order; `findBadge` leads from an id back to its texts. Nothing is remembered
 * between calls, so a result reflects only the counters passed in: with a streak of 2, neither
 * streak badge is in it, even if an earlier call gave both.
 */
import type { LeagueId } from '../content/leagues/league-id.ts';

/** What a child has achieved, as the rules of the badges count it. */
export interface BadgeStats {
  lessons: number;
  challenges: number;
  /**
   * Passed quizzes count towards `quiz-5` only; `hasWon` leaves them out, so a quiz alone is no
   * first win.
   */
  quizzes: number;
  /** Full weeks over all leagues, and by league. */
  weeks: number;
  /**
   * A league without a full week may be absent, which `fullWeekIn` reads as 0. Being an object and
   * not a number, this is the one field that `atLeast` refuses.
   */
  leagueWeeks: Partial<Record<LeagueId, number>>;
  /** Levels solved with three stars. */
  threeStars: number;
  /** Lessons solved after `COMEBACK_FAILS` failed runs or more. */
  comebacks: number;
  /** Story scenes completed, and pieces collected in the 3D adventure. */
  scenes: number;
  pieces: number;
  /** Play days in a row. */
  streak: number;
  /**
   * Read by two rules, at 1 and at 10, so the tenth win adds a badge and keeps the first.
   */
  noHintWins: number;
  speedRuns: number;
  /**
   * This and the next two carry the names that `forestBadgeStats` returns. Each counts chapters,
   * not levels, so with four chapters none of them exceeds 4.
   */
  forestChapters: number;
  /**
   * Chapters whose tenth level is won, whether or not the levels before it are.
   */
  forestBosses: number;
  /**
   * Chapters with all 30 stars, three for each of ten levels; 29 stars leave a chapter out.
   */
  forestAllStars: number;
}

/** How many failed runs before the success make it a comeback. */
export const COMEBACK_FAILS = 5;

/** A counter that is missing counts as 0. */
type Rule = (stats: Partial<BadgeStats>) => boolean;

export interface BadgeDefinition {
  /**
   * Must be unique in the catalogue, because `findBadge` stops at the first match and a second
   * badge with the same id could not be reached.
   */
  readonly id: string;
  readonly emoji: string;
  readonly fa: string;
  readonly en: string;
  /**
   * Both descriptions spell out the threshold as plain text, as do some ids. Changing the number
   * in `test` doesn't change them, so they have to be edited together.
   */
  readonly descFa: string;
  readonly descEn: string;
  /**
   * Has to cope with missing counters, since `earnedBadgeIds` accepts partial stats.
   */
  readonly test: Rule;
}

/**
 * Builds a rule from a counter and its threshold. The threshold itself is enough, and higher
 * counts keep lower badges: a streak of 7 passes both `atLeast('streak', 3)` and
 * `atLeast('streak', 7)`. Without the fallback to 0, a missing counter would not compile as a
 * number to compare.
 */
const atLeast =
  (counter: Exclude<keyof BadgeStats, 'leagueWeeks'>, least: number): Rule =>
  (stats) =>
    (stats[counter] ?? 0) >= least;

/**
 * Builds the rule for one league. Both the record and the league's entry may be missing, and
 * either gap counts as 0 weeks. `{ league3: 1 }` earns the badge of league 3 and no other
 * league's; the badges for weeks overall read `weeks`, which is not derived from this record.
 */
const fullWeekIn =
  (league: LeagueId): Rule =>
  ({ leagueWeeks }) =>
    (leagueWeeks?.[league] ?? 0) >= 1;

/**
 * Adds up three kinds of wins, so one of any kind is enough: `{ scenes: 1 }` gives 0 + 0 + 1 and
 * passes. Full weeks and forest chapters are not part of the sum, so stats that hold only those
 * don't earn the first win.
 */
const hasWon: Rule = ({ lessons = 0, challenges = 0, scenes = 0 }) =>
  lessons + challenges + scenes >= 1;

/** In the order in which they are tested, announced and shown. */
export const BADGES: readonly BadgeDefinition[] = [
  {
    id: 'first-win',
    emoji: '🎉',
    fa: 'اولین برد',
    en: 'First win',
    descFa: 'اولین درس رو حل کردی',
    descEn: 'Solved your first lesson',
    test: hasWon,
  },
  {
    id: 'lessons-10',
    emoji: '📘',
    fa: 'ده‌تایی',
    en: 'Ten lessons',
    descFa: '۱۰ درس حل کردی',
    descEn: 'Solved 10 lessons',
    test: atLeast('lessons', 10),
  },
  {
    id: 'lessons-50',
    emoji: '📚',
    fa: 'کتاب‌خوان',
    en: 'Bookworm',
    descFa: '۵۰ درس حل کردی',
    descEn: 'Solved 50 lessons',
    test: atLeast('lessons', 50),
  },
  {
    id: 'lessons-100',
    emoji: '🎓',
    fa: 'استاد کد',
    en: 'Code master',
    descFa: '۱۰۰ درس حل کردی',
    descEn: 'Solved 100 lessons',
    test: atLeast('lessons', 100),
  },
  {
    id: 'week-1',
    emoji: '📅',
    fa: 'هفته‌ی کامل',
    en: 'Full week',
    descFa: 'یک هفته رو کامل تموم کردی',
    descEn: 'Finished a whole week',
    test: atLeast('weeks', 1),
  },
  {
    id: 'weeks-5',
    emoji: '🗓️',
    fa: 'پنج هفته',
    en: 'Five weeks',
    descFa: '۵ هفته‌ی کامل',
    descEn: '5 full weeks',
    test: atLeast('weeks', 5),
  },
  {
    id: 'weeks-12',
    emoji: '🏰',
    fa: 'یک فصل کامل',
    en: 'Full season',
    descFa: '۱۲ هفته‌ی کامل',
    descEn: '12 full weeks',
    test: atLeast('weeks', 12),
  },
  {
    id: 'quiz-5',
    emoji: '🧠',
    fa: 'باهوش',
    en: 'Quiz whiz',
    descFa: '۵ آزمون قبول شدی',
    descEn: 'Passed 5 quizzes',
    test: atLeast('quizzes', 5),
  },
  {
    id: 'challenge-5',
    emoji: '⚔️',
    fa: 'چالش‌باز',
    en: 'Challenger',
    descFa: '۵ چالش رو بردی',
    descEn: 'Beat 5 challenges',
    test: atLeast('challenges', 5),
  },
  {
    id: 'stars-1',
    emoji: '⭐',
    fa: 'سه‌ستاره',
    en: 'Three stars',
    descFa: 'یک درس رو سه‌ستاره حل کردی',
    descEn: 'A 3-star solution',
    test: atLeast('threeStars', 1),
  },
  {
    id: 'stars-10',
    emoji: '🌟',
    fa: 'کد تمیز',
    en: 'Clean coder',
    descFa: '۱۰ درس سه‌ستاره',
    descEn: '10 three-star lessons',
    test: atLeast('threeStars', 10),
  },
  {
    id: 'stars-30',
    emoji: '💫',
    fa: 'کد طلایی',
    en: 'Golden code',
    descFa: '۳۰ درس سه‌ستاره',
    descEn: '30 three-star lessons',
    test: atLeast('threeStars', 30),
  },
  {
    id: 'comeback',
    emoji: '💪',
    fa: 'پشتکار',
    en: 'Never give up',
    descFa: 'بعد از ۵ بار تلاش بالاخره حلش کردی',
    descEn: 'Solved it after 5+ tries',
    test: atLeast('comebacks', 1),
  },
  {
    id: 'streak-3',
    emoji: '🔥',
    fa: 'سه روز پشت‌سرهم',
    en: '3-day streak',
    descFa: '۳ روز پشت‌سرهم بازی کردی',
    descEn: 'Played 3 days in a row',
    test: atLeast('streak', 3),
  },
  {
    id: 'streak-7',
    emoji: '🚀',
    fa: 'یک هفته پشت‌سرهم',
    en: '7-day streak',
    descFa: '۷ روز پشت‌سرهم بازی کردی',
    descEn: 'Played 7 days in a row',
    test: atLeast('streak', 7),
  },
  {
    id: 'story-10',
    emoji: '📖',
    fa: 'قصه‌گو',
    en: 'Storyteller',
    descFa: '۱۰ صحنه‌ی داستان',
    descEn: '10 story scenes',
    test: atLeast('scenes', 10),
  },
  {
    id: 'pieces-20',
    emoji: '🧩',
    fa: 'جمع‌کننده',
    en: 'Collector',
    descFa: '۲۰ قطعه در بکسی سه‌بعدی',
    descEn: '20 pieces in Bexi 3D',
    test: atLeast('pieces', 20),
  },
  {
    id: 'no-hint-1',
    emoji: '🙈',
    fa: 'بی‌راهنما',
    en: 'No hints',
    descFa: 'یک درس رو بدون راهنما حل کردی',
    descEn: 'Solved a lesson with hints off',
    test: atLeast('noHintWins', 1),
  },
  {
    id: 'no-hint-10',
    emoji: '🦉',
    fa: 'خودم بلدم',
    en: 'Self-taught',
    descFa: '۱۰ درس بدون راهنما',
    descEn: '10 lessons with hints off',
    test: atLeast('noHintWins', 10),
  },
  {
    id: 'speed-5',
    emoji: '⏱️',
    fa: 'سرعتی',
    en: 'Speedster',
    descFa: '۵ درس در چالش سرعتی',
    descEn: '5 lessons in speed mode',
    test: atLeast('speedRuns', 5),
  },
  {
    id: 'forest-chapter',
    emoji: '🌲',
    fa: 'قهرمان جنگل',
    en: 'Forest hero',
    descFa: 'یک فصل از «بکسی و داستان جنگل» رو تموم کردی',
    descEn: 'Finished a chapter of Bexi’s Forest Story',
    test: atLeast('forestChapters', 1),
  },
  {
    id: 'forest-boss',
    emoji: '🌳',
    fa: 'غول‌شکن',
    en: 'Giant slayer',
    descFa: 'یک غول فصل رو شکست دادی',
    descEn: 'Beat a chapter boss',
    test: atLeast('forestBosses', 1),
  },
  {
    id: 'forest-stars',
    emoji: '🌠',
    fa: 'جنگل طلایی',
    en: 'Golden forest',
    descFa: 'یک فصل رو با همه‌ی ستاره‌ها تموم کردی',
    descEn: 'All stars in a forest chapter',
    test: atLeast('forestAllStars', 1),
  },
  {
    id: 'league1-start',
    emoji: '🥉',
    fa: 'لیگ یک',
    en: 'League 1',
    descFa: 'اولین هفته‌ی کامل در لیگ 1',
    descEn: 'First full week in league 1',
    test: fullWeekIn('league1'),
  },
  {
    id: 'league2-start',
    emoji: '🥈',
    fa: 'لیگ دو',
    en: 'League 2',
    descFa: 'اولین هفته‌ی کامل در لیگ 2',
    descEn: 'First full week in league 2',
    test: fullWeekIn('league2'),
  },
  {
    id: 'league3-start',
    emoji: '🥇',
    fa: 'لیگ سه',
    en: 'League 3',
    descFa: 'اولین هفته‌ی کامل در لیگ 3',
    descEn: 'First full week in league 3',
    test: fullWeekIn('league3'),
  },
  {
    id: 'league4-start',
    emoji: '🏆',
    fa: 'لیگ چهار',
    en: 'League 4',
    descFa: 'اولین هفته‌ی کامل در لیگ 4',
    descEn: 'First full week in league 4',
    test: fullWeekIn('league4'),
  },
];

/**
 * Gives `undefined` for an id that is not in the catalogue, so callers must handle that case.
 */
export const findBadge = (id: string): BadgeDefinition | undefined =>
  BADGES.find((badge) => badge.id === id);

/** The badges that such achievements earn, in the order of the catalogue. */
export const earnedBadgeIds = (stats: Partial<BadgeStats>): string[] =>
  BADGES.filter((badge) => badge.test(stats)).map(({ id }) => id);
