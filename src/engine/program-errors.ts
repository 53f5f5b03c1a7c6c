import { type BilingualText, makeText } from '../kit/text.ts';

/**
 * Everything that can be wrong with a program, in the words the child reads. The lexer and the
 * parser throw these with their line; the interpreter reports them through `onError`.
 */
export const PROGRAM_ERRORS = {
  // The lexer
  unknownCharacter: (char: string) =>
    makeText(`کاراکتر ناشناخته: «${char}»`, `Unexpected character: "${char}"`),
  openString: makeText('رشته بسته نشده', 'Unterminated string'),

  // The parser. Children write the indented form, so errors call a missing brace a missing colon.
  noCommand: (got: string) =>
    makeText(`یک دستور انتظار می‌رفت ولی «${got}» اومد`, `Expected a command but got "${got}"`),
  noNumber: (after: string) =>
    makeText(`بعد از «${after}» باید یک عدد بیاد`, `Expected a number after "${after}"`),
  noFunctionName: (after: string) =>
    makeText(`بعد از «${after}» باید اسمِ تابع بیاد`, `Expected a function name after "${after}"`),
  noRepeatBlock: makeText(
    'بعد از تکرار باید « : » بذاری و خط بعد رو با چند فاصله جلو ببری',
    'After repeat add ":" and indent the next line with spaces',
  ),
  noConditionBlock: makeText(
    'بعد از شرط باید « : » بذاری و خط بعد رو indent کنی',
    'After the condition add ":" and indent the next line',
  ),
  noElseBlock: makeText(
    'بعد از else باید « : » بذاری و خط بعد رو indent کنی',
    'After else add ":" and indent the next line',
  ),
  noFunctionBlock: makeText(
    'بعد از اسمِ تابع باید « : » بذاری و خط بعد رو با چند فاصله جلو ببری',
    'After the function name add ":" and indent the next line',
  ),
  openBlock: makeText(
    'بدنه‌ی بلوک کامل نیست — indent خط‌های داخل بلوک رو چک کن',
    "Block body isn't complete — check the indent of inner lines",
  ),
  openParenthesis: makeText('« ) » بسته نشده', 'Missing ")"'),
  noCondition: makeText('یک شرط یا حسگر انتظار می‌رفت', 'Expected a sensor or condition'),
  noValue: makeText('مقدار نامعتبر', 'Invalid value'),
  numberTooLarge: makeText(
    'این عدد خیلی بزرگه! یک عدد کوچک‌تر بنویس.',
    'This number is too large! Write a smaller one.',
  ),
  blocksTooDeep: (limit: number) =>
    makeText(
      `بیش از ${limit} بلوک توی هم رفته. با «تعریف» برنامه رو به تابع‌های کوچک‌تر تقسیم کن.`,
      `More than ${limit} blocks inside one another. Split the program into functions with "def".`,
    ),
  conditionTooLong: (limit: number) =>
    makeText(
      `این شرط خیلی طولانیه: بیش از ${limit} «نه»، «و» یا «یا» داره.`,
      `This condition is too long: it has more than ${limit} "not", "and" or "or".`,
    ),

  // The run
  loopTooLong: (limit: number) =>
    makeText(
      `حلقه بیش از ${limit} بار اجرا شد. خیلی طولانیه!`,
      `Loop ran more than ${limit} times. Too long!`,
    ),
  endlessRecursion: (name: string) =>
    makeText(
      `تابع «${name}» خودش را بی‌نهایت صدا می‌زند`,
      `Function "${name}" calls itself endlessly`,
    ),
  unknownColor: (word: string) => makeText(`رنگ «${word}» شناخته نشده`, `Unknown color: "${word}"`),
  unknownCommand: (name: string) =>
    makeText(`دستور «${name}» شناخته نشده`, `Unknown command: "${name}"`),
  noColor: makeText('دستور «رنگ_کن» نیاز به یک رنگ داره', '"paint" needs a color'),
  invalidColor: makeText('مقدار رنگ نامعتبر است', 'Invalid color value'),
  unknownNumber: (name: string) =>
    makeText(`حسگر عددی «${name}» شناخته نشده`, `Unknown numeric sensor: "${name}"`),
  unknownSensor: (name: string) =>
    makeText(`حسگر یا متغیر «${name}» شناخته نشده`, `Unknown sensor or variable: "${name}"`),
} satisfies Record<string, BilingualText | ((inserted: never) => BilingualText)>;

/** Why the robot could not do what it was told, as the child reads it. */
export const ACTION_ERRORS = {
  WALL_AHEAD: makeText('جلویت دیواره! نمی‌تونی جلو بری.', 'There is a wall ahead!'),
  WATER_AHEAD: makeText(
    'جلویت آبه! ربات نمی‌تونه توی آب بره.',
    'There is water ahead! The robot cannot enter water.',
  ),
  OUT_OF_BOUNDS: makeText('داری از زمین بیرون می‌ری!', 'You are about to leave the grid!'),
  NO_MINE_AHEAD: makeText(
    'جلوت مینی نیست! اول با حسگر چک کن، بعد خنثی کن.',
    'No mine ahead! Check with the sensor first, then defuse.',
  ),
  NO_ITEM_HERE: makeText('این‌جا چیزی برای برداشتن نیست.', 'There is nothing to pick up here.'),
  /** Only 3D puzzles say so: elsewhere, picking up with a full hand replaces what it held. */
  ALREADY_CARRYING: makeText('الان داری یه چیزی حمل می‌کنی!', 'You are already carrying something!'),
  NOT_CARRYING: makeText(
    'دستت خالیه، چیزی برای زمین گذاشتن نداری.',
    'You are not carrying anything to put down.',
  ),
  TILE_OCCUPIED: makeText('این خانه قبلاً یه آیتم داره!', 'This tile already has an item on it!'),
} satisfies Record<string, BilingualText>;

export type ActionError = keyof typeof ACTION_ERRORS;

/** A program text that cannot be read: thrown as a `LexError` or a `ParseError`. */
export abstract class ProgramTextError extends Error {
  readonly msgFa: string;
  readonly msgEn: string;
  /** Counted from 1. */
  readonly line: number;

  constructor({ fa, en }: BilingualText, line: number) {
    super(en);
    this.msgFa = fa;
    this.msgEn = en;
    this.line = line;
  }
}
