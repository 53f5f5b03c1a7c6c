import { PAINT_COLORS } from '../../engine/paint-colors.ts';
import { normalizeSensorName, normalizeSensorTable } from '../../engine/program-words.ts';
import type { BilingualText } from '../../kit/text.ts';

/** By the English word; sensors are found in every spelling, `onItem` like `on_item`. */
const PERSIAN_WORDS = normalizeSensorTable([
  ['forward', 'جلو'],
  ['backward', 'عقب'],
  ['jump', 'بپر'],
  ['left', 'چپ'],
  ['right', 'راست'],
  ['pick_up', 'بردار'],
  ['put_down', 'بگذار'],
  ['paint', 'رنگ_کن'],
  ['start_paint', 'شروع_رنگ'],
  ['stop_paint', 'توقف_رنگ'],
  ['print', 'چاپ'],
  ['repeat', 'تکرار'],
  ['while', 'تا_وقتی'],
  ['if', 'اگر'],
  ['elif', 'وگرنه_اگر'],
  ['else', 'وگرنه'],
  ['not', 'نه'],
  ['and', 'و'],
  ['def', 'تعریف'],
  ['on_target', 'روی_هدف'],
  ['on_item', 'روی_آیتم'],
  ['on_paint', 'روی_رنگ'],
  ['holding', 'دست_پر'],
  ['wall_ahead', 'جلو_دیوار'],
  ['front_is_wall', 'جلو_دیوار'],
  ['front_is_obstacle', 'جلو_مانع'],
  ['left_is_obstacle', 'چپ_مانع'],
  ['right_is_obstacle', 'راست_مانع'],
  ['front_is_beacon', 'جلو_نشونه'],
  ['left_is_beacon', 'چپ_نشونه'],
  ['right_is_beacon', 'راست_نشونه'],
  ['water_ahead', 'جلو_آب'],
  ['front_is_water', 'جلو_آب'],
  ['front_is_clear', 'جلو_باز'],
  ['left_is_clear', 'چپ_باز'],
  ['right_is_clear', 'راست_باز'],
  ['distance_front', 'جلو_فاصله'],
  // These two have no Persian name.
  ['position_x', 'positionX'],
  ['position_y', 'positionY'],
  ...PAINT_COLORS.flatMap(({ en, fa }): [string, string][] => [
    [en, fa],
    [`on_${en}`, `روی_${fa}`],
    [`front_is_${en}`, `جلو_${fa}`],
    [`left_is_${en}`, `چپ_${fa}`],
    [`right_is_${en}`, `راست_${fa}`],
  ]),
]);

/** Persian words for a single program or list of lessons, by the English ones. */
export type OwnWords = Readonly<Record<string, string>>;

/** A comment, a text in quotes or a word. */
const TRANSLATED = /# (.+)|"(.+?)"|[a-z_]\w*/gi;

/**
 * A lesson's sample solution, written once, in English; the Persian program has the same words in
 * the same places. `own` translates its variables, and its messages and comments as a whole; a word
 * without a translation gets a question mark. Children read one command per line. Here, commands
 * that belong together, such as one stretch of the way, may share a line, separated by semicolons.
 */
export function sampleSolution(program: string, own: OwnWords = {}): BilingualText {
  const lines = program
    .replace(/^\s*\n/, '')
    .trimEnd()
    .split('\n');
  const margin = lines[0].search(/\S/);
  const en = lines
    .flatMap((line) => {
      const indent = line.slice(margin, line.search(/\S|$/));
      return line
        .trim()
        .split('; ')
        .map((command) => indent + command);
    })
    .join('\n');
  const persian = (text: string) =>
    own[text] ?? PERSIAN_WORDS.get(normalizeSensorName(text)) ?? `?${text}`;
  const fa = en
    .replace(/for \w+ in range\((\d+)\)/g, 'repeat($1)')
    .replace(TRANSLATED, (part, comment = '', message = '') => {
      const text = comment || message || part;
      return part.replace(text, persian(text));
    });
  return { fa, en };
}
