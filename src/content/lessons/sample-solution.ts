import { PAINT_COLORS } from '../../engine/paint-colors.ts';
import type { BilingualText } from '../../kit/text.ts';

const PERSIAN_WORDS = new Map([
  ['forward', 'جلو'],
  ['left', 'چپ'],
  ['right', 'راست'],
  ['pick_up', 'بردار'],
  ['put_down', 'بذار'],
  ['paint', 'رنگ_کن'],
  ['start_paint', 'شروع_رنگ'],
  ['repeat', 'تکرار'],
  ['while', 'تا_وقتی'],
  ['if', 'اگر'],
  ['elif', 'وگرنه_اگر'],
  ['else', 'وگرنه'],
  ['not', 'نه'],
  ['on_target', 'روی_هدف'],
  ['on_item', 'روی_آیتم'],
  ['wall_ahead', 'جلو_دیوار'],
  ['water_ahead', 'جلو_آب'],
  ['front_is_clear', 'جلو_باز'],
  ['right_is_clear', 'راست_باز'],
  ['front_is_blue', 'جلو_آبی'],
  ...PAINT_COLORS.map(({ en, fa }) => [en, fa] as const),
]);

/**
 * A lesson's sample solution, written once, in English; the Persian program has the same words in
 * the same places. Children read one command a line. Here commands that belong together, such as
 * one stretch of the way, may share a line, parted by a semicolon.
 */
export function sampleSolution(program: string): BilingualText {
  const lines = program.split('\n').filter((line) => line.trim());
  const margin = lines[0].search(/\S/);
  const en = lines
    .flatMap((line) => {
      const indent = ' '.repeat(line.search(/\S/) - margin);
      const commands = line.trim().split('; ');
      return commands.map((command) => indent + command);
    })
    .join('\n');
  return { fa: en.replace(/[a-z_]+/g, (word) => PERSIAN_WORDS.get(word) ?? `?${word}`), en };
}
