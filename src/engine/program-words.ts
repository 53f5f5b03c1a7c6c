/**
 * The words of the language, Persian and English side by side. The lexer knows none of them: the
 * parser looks up the keywords, the interpreter the commands, and everything else a child writes
 * is a name of its own.
 */

const CAPITAL = /[A-Z\u0080-\u058f]/;
const CAPITALS = new RegExp(CAPITAL, 'g');

/**
 * Folds the letter case of Latin words and leaves every script from Hebrew on as it is, so that
 * `Forward` is `forward` while Persian words are compared by their exact characters. It goes letter
 * by letter, because a Greek sigma has another lower case at the end of a word. The test comes
 * first because every step of a run calls this, and most words have no capitals.
 */
export const lowerLatin = (text: string): string =>
  CAPITAL.test(text) ? text.replace(CAPITALS, (letter) => letter.toLowerCase()) : text;

/** Sensor names also ignore underscores and half-spaces: `Front_Is_Clear` is `frontisclear`. */
export const normalizeSensorName = (name: string): string =>
  lowerLatin(name).replace(/[_\u200c]/g, '');

/**
 * The same entries under normalized names, in a `Map`, so that `constructor` is not a sensor. If
 * two names become the same text, the later one counts.
 */
export const normalizeSensorTable = <Value>(
  table: Iterable<readonly [name: string, value: Value]>,
): ReadonlyMap<string, Value> =>
  new Map(Array.from(table, ([name, value]) => [normalizeSensorName(name), value]));

/** The ids of a table by their words, in a `Map`, so that `constructor` is not a word. */
const idsByWord = <Id extends string>(
  table: Record<Id, readonly string[]>,
): ReadonlyMap<string, Id> =>
  new Map(
    (Object.keys(table) as Id[]).flatMap((id) => table[id].map((word) => [word, id] as const)),
  );

const KEYWORDS = {
  // Only at the start of a statement:
  repeat: ['تکرار', 'repeat'],
  if: ['اگر', 'اگه', 'if'],
  while: ['تا_وقتی', 'وقتی', 'while'],
  def: ['تعریف', 'def'],
  // Only after the block of an if:
  else: ['وگرنه', 'else'],
  elif: ['وگرنه_اگر', 'elif'],
  // Only in a condition:
  not: ['نه', 'not'],
  and: ['و', 'and'],
  or: ['یا', 'or'],
} satisfies Record<string, readonly string[]>;

export type Keyword = keyof typeof KEYWORDS;

/** By word, folded with `lowerLatin`. Where the keyword does not fit, the word is a name. */
export const LANGUAGE_KEYWORDS = idsByWord<Keyword>(KEYWORDS);

const ACTIONS = {
  forward: ['جلو', 'forward', 'fd'],
  backward: ['عقب', 'backward', 'back', 'bk'],
  forwardRight: ['جلو_راست', 'forwardright'],
  forwardLeft: ['جلو_چپ', 'forwardleft'],
  backRight: ['عقب_راست', 'backright'],
  backLeft: ['عقب_چپ', 'backleft'],
  jump: ['بپر', 'پرش', 'jump', 'hop'],
  turnLeft: ['چپ', 'left', 'turnleft', 'lt'],
  turnRight: ['راست', 'right', 'turnright', 'rt'],
  pickUp: ['بردار', 'pickup', 'pick_up', 'grab'],
  putDown: ['بگذار', 'بذار', 'putdown', 'put_down', 'drop'],
  paint: ['رنگ_کن', 'رنگ', 'paint'],
  erasePaint: ['پاک_رنگ', 'erase_paint', 'erasepaint', 'unpaint'],
  defuse: ['خنثی_کن', 'خنثی', 'defuse', 'disarm'],
} satisfies Record<string, readonly string[]>;

/** What the robot can be told to do; the handlers of a run and the speech get these ids. */
export type ActionId = keyof typeof ACTIONS;

/** By command word, folded with `lowerLatin`. */
export const COMMAND_ALIASES = idsByWord<ActionId>(ACTIONS);

/** Words of the language that are not robot commands, matched after `lowerLatin`. */
export const START_PAINT_WORDS: ReadonlySet<string> = new Set([
  'شروع_رنگ',
  'start_paint',
  'startpaint',
  'painting',
]);
export const STOP_PAINT_WORDS: ReadonlySet<string> = new Set([
  'توقف_رنگ',
  'stop_paint',
  'stoppaint',
  'stoppainting',
]);
export const PRINT_WORDS: ReadonlySet<string> = new Set(['چاپ', 'بنویس', 'print']);
