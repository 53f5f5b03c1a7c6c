/*
 * Holds the courses of the forest game as comma-separated words and turns them into level sources
 * once, while the module loads. For each position in a chapter's list the sign and owl texts are
 * looked up first, then passed with the way to segmentsOf, which returns the segments in walking
 * order. The way itself is dropped from the result; the other fields are copied as they are.
 * Object.entries yields the chapters as strings, so the lookup converts them back to numbers.
 * Since all this runs on import, one misspelt word or one absent text entry makes the import
 * itself fail.
 */
import { type BilingualText, makeText } from '../../kit/text.ts';
import { forestLevelKey } from '../../progress/forest-progress.ts';
import type { ForestLevelSource } from './level-source.ts';
import { FOREST_SIGNS, type LevelSigns } from './sign-texts.ts';
import { segmentsOf } from './written-way.ts';

/**
 * The form in which a level is typed by hand, before its words are parsed. It has no number or
 * chapter of its own: both come from where it stands in the table. On the way to a
 * ForestLevelSource, `way` is taken out by destructuring and replaced by `segments`, while a rest
 * spread carries over whatever else is here. A field added to this type therefore reaches the
 * exported sources without further code, so it should be one that ForestLevelSource knows: the
 * type checker does not report excess keys that arrive through a spread.
 */
interface WrittenLevel {
  /**
   * Persian first, then English, in the order the makeText calls below use. Both arguments are
   * plain strings, so a swapped pair is easy to overlook. The name is only carried along to the
   * source: neither the sign lookup nor the parser reads it, so renaming a level breaks no key,
   * unlike moving it.
   */
  readonly name: BilingualText;
  /**
   * Set on one level in each chapter: the seventh of chapters 1 and 4, the sixth of chapters 2 and
   * 3. The others leave it out rather than write false, and the rest spread copies only keys that
   * exist, so their sources have no `dark` key at all. Code that reads it has to treat undefined
   * like false; a check with `=== false` would pass over those levels. The flag has no effect on
   * the parsing of `way`.
   */
  readonly dark?: boolean;
  /** From the start to the flag. */
  readonly way: string;
}

/**
 * The place in a list is the level number less one, so a level put in the middle shifts the later
 * ones onto other sign texts. Each way ends with `goal` and no comma, since an empty last piece
 * would name no segment and throw. Line breaks do no harm, as pieces are trimmed. The first nine
 * levels of each chapter have one `sign` and gates with slots 0 to 5; the tenth has neither, but a
 * `boss` just before the goal. Two gates may share a slot, as with `gate 3` twice: the later one
 * starts from another seed.
 */
const WRITTEN_LEVELS: Readonly<Record<number, readonly WrittenLevel[]>> = {
  1: [
    {
      name: makeText('ورود به جنگل', 'Into the forest'),
      way: `run 6, sign steps, run 4, gap 2, run 5, gem, stairs 2, run 4, gap 3, run 4,
        platforms 2 1, run 3, gate 0, run 4, stairs -2, gem 3, run 5, owl, run 4, gap 3, run 4,
        gate 1, run 5, gem, goal`,
    },
    {
      name: makeText('پل چوبی', 'Wooden bridge'),
      way: `run 5, sign steps, run 3, gap 3, run 3, gap 3, run 2, gem, platforms 3, run 3, gate 2,
        run 4, gap 4, run 4, stairs 3, run 3, gem 3, stairs -3, run 3, owl, gap 3, run 3, gap 3,
        run 3, gate 0, run 4, platforms 2 1, run 2, gem, goal`,
    },
    {
      name: makeText('باغ قارچ', 'Mushroom garden'),
      way: `run 5, sign, run 3, mushroom 4, run 3, gem 3, gap 3, run 3, mushroom 5, run 4, gate 2,
        run 3, secret, run 3, stairs -3, run 4, mushroom 4, run 3, owl, run 3, gap 3, run 3,
        gate 0, run 4, platforms 2, gem, goal`,
    },
    {
      name: makeText('لانه‌ی باگ‌ها', "The bugs' nest"),
      way: `run 5, sign, ammo, run 2, enemy bug, run 3, gem, ammo, enemy bug 3, run 3, gap 3, run 3,
        gate 3, run 4, enemy bug, stairs 2, ammo, run 4, gem 3, fly bee, run 4, owl, ammo,
        enemy bug, enemy bug 3, run 3, gate 3, run 4, gem, goal`,
    },
    {
      name: makeText('رودخانه', 'The river'),
      way: `run 5, sign, run 3, water 8 logs, run 3, gem, gate 4, run 4, water 6, run 3, enemy bug,
        ammo, run 3, water 10 logs, run 3, gem 3, owl, run 3, gate 4, run 4, water 5 logs,
        run 3, gem, goal`,
    },
    {
      name: makeText('درخت بلند', 'The tall tree'),
      way: `run 5, sign, run 3, ladder 3, run 3, gem 3, platforms 3 1, run 3, gate 1, run 3,
        ladder 4, run 3, fly bee, run 3, stairs -3, run 3, secret, owl, run 3, platforms 3 1,
        run 3, gate 1, run 4, stairs -2, gem, goal`,
    },
    {
      name: makeText('غار تاریک', 'The dark cave'),
      dark: true,
      way: `run 5, sign, ammo, run 3, enemy bug, gap 3, run 3, gem, stairs 2, run 3, gate 5, run 4,
        platforms 3, run 3, enemy bug 3, ammo, run 3, spikes 2, run 3, gem 3, owl, run 3, gap 3,
        run 3, gate 5, run 4, gem, goal`,
    },
    {
      name: makeText('مرداب', 'The swamp'),
      way: `run 5, sign, run 2, mud 6, run 3, fly bee, run 3, gem, mud 5, gate 5, run 4, fly bee 2,
        ammo, run 3, water 6 logs, run 3, gem 3, owl, mud 4, run 3, gate 4, run 4, fly bee,
        run 3, gem, goal`,
    },
    {
      name: makeText('مسیر مخفی', 'The secret path'),
      way: `run 5, sign, run 3, secret, run 3, key, run 3, enemy bug, ammo, platforms 3 1, run 3,
        gate 0, run 3, stairs -3, run 3, door, run 3, gem 3, enemy bug 3, run 3, owl, run 3,
        gate 4, run 4, mushroom 5, run 3, gate 5, run 3, gem, goal`,
    },
    {
      name: makeText('غول جنگل', 'The forest giant'),
      way: `run 5, owl, ammo, run 4, gap 3, run 3, platforms 2, run 3, enemy bug, ammo, run 3,
        boss 5 4 3, goal`,
    },
  ],
  2: [
    {
      name: makeText('دامنه‌ی برفی', 'Snowy slopes'),
      way: `run 5, sign, run 3, ice 6, gap 3, run 3, gem, stairs 2, run 3, gate 0, run 4, ice 5,
        enemy snowball, ammo, run 3, gem 3, owl, run 3, gap 3, run 3, gate 4, run 4, gem, goal`,
    },
    {
      name: makeText('قندیل‌ها', 'Icicles'),
      way: `run 5, sign, run 3, icicles 6, run 3, gem, gate 1, run 4, icicles 8, run 3,
        enemy snowball, ammo, run 3, stairs 3, gem 3, owl, stairs -3, icicles 6, run 3, gate 1,
        run 4, gem, goal`,
    },
    {
      name: makeText('گلوله‌های برفی', 'Snowballs'),
      way: `run 5, sign, ammo, run 2, enemy snowball 3, run 3, gem, enemy snowball, ammo, gap 3,
        run 3, gate 2, run 4, ice 6, enemy snowball 3, run 3, gem 3, secret, owl, run 3, gate 2,
        run 4, fly drone, run 3, goal`,
    },
    {
      name: makeText('صخره‌نوردی', 'Rock climbing'),
      way: `run 5, sign, run 3, ladder 3, run 3, ladder 3, gem 3, platforms 3 1, run 3, gate 3,
        run 3, stairs -4, run 3, ladder 4, fly drone, run 3, gem, owl, run 3, gate 3, run 4,
        stairs -3, gem, goal`,
    },
    {
      name: makeText('پل یخی', 'Ice bridge'),
      way: `run 5, sign, run 3, ice 4, gap 3, ice 4, gap 3, run 3, gem, gate 4, run 4, platforms 3,
        run 3, enemy snowball, ammo, ice 6, gap 4, run 3, gem 3, owl, run 3, gate 0, run 4, gem,
        goal`,
    },
    {
      name: makeText('کولاک', 'The blizzard'),
      dark: true,
      way: `run 5, sign, run 3, icicles 6, fly drone, run 3, gem, gate 5, run 4, ice 5,
        enemy snowball 3, ammo, run 3, spikes 2, run 3, gem 3, owl, run 3, gap 3, run 3, gate 5,
        run 4, gem, goal`,
    },
    {
      name: makeText('غار یخی', 'Ice cave'),
      way: `run 5, sign, run 3, key, enemy snowball, ammo, run 3, gem, stairs 2, run 3, gate 1,
        run 3, door, run 3, ice 5, gem 3, secret, owl, run 3, gate 2, run 4, goal`,
    },
    {
      name: makeText('بهمن', 'Avalanche'),
      way: `run 5, sign, ammo, run 2, enemy snowball 3, enemy snowball 3, run 3, gem, clouds 3,
        run 3, gate 3, run 4, icicles 8, run 3, gem 3, owl, ladder 4, run 3, gate 4, run 4,
        stairs -4, gem, goal`,
    },
    {
      name: makeText('قله', 'The summit'),
      way: `run 5, sign, run 3, ladder 3, run 3, ladder 3, gem 3, platforms 3 1, run 3, gate 2,
        run 3, clouds 3, run 3, gate 0, run 3, fly drone, run 3, gem, owl, run 3, gate 5, run 4,
        stairs -4, gem, goal`,
    },
    {
      name: makeText('یتی برفی', 'The snow yeti'),
      way: `run 5, owl, ammo, run 4, ice 5, gap 3, run 3, platforms 2, run 3, enemy snowball, ammo,
        run 3, boss 2 3 0, goal`,
    },
  ],
  3: [
    {
      name: makeText('ساحل', 'The beach'),
      way: `run 5, sign loop, run 3, enemy crab, ammo, run 3, gem, gap 3, run 3, gate 3, run 4,
        water 6, run 3, enemy crab 3, run 3, gem 3, owl, run 3, gap 3, run 3, gate 3, run 4,
        gem, goal`,
    },
    {
      name: makeText('جزر و مد', 'The tide'),
      way: `run 5, sign loop, run 3, water 8, run 3, gem, gate 0, run 4, water 10 logs, run 3,
        enemy crab, ammo, run 3, gem 3, owl, water 6, run 3, gate 0, run 4, gem, goal`,
    },
    {
      name: makeText('جریان آب', 'Currents'),
      way: `run 5, sign loop, run 3, water 8 right, run 3, gem, gate 2, run 4, water 8 left, run 3,
        fly jelly 2, ammo, run 3, gem 3, secret, owl, run 3, gate 2, run 4, goal`,
    },
    {
      name: makeText('خرچنگ‌ها', 'The crabs'),
      way: `run 5, sign loop, ammo, run 2, enemy crab 3, run 3, enemy crab, ammo, gem, stairs 2,
        run 3, gate 1, run 4, enemy crab 3, enemy crab 3, run 3, gem 3, owl, ammo, run 3,
        gate 1, run 4, platforms 2, gem, goal`,
    },
    {
      name: makeText('حباب‌ها', 'Bubbles'),
      way: `run 5, sign loop, run 3, water 8, fly jelly 2, run 3, gem, gate 2, run 4, clouds 3,
        run 3, water 6 logs, run 3, gem 3, owl, run 3, gate 2, run 4, gem, goal`,
    },
    {
      name: makeText('غار مرجانی', 'Coral cave'),
      dark: true,
      way: `run 5, sign loop, run 3, water 6, run 3, enemy crab, ammo, gem, gate 5, run 4, ladder 3,
        run 3, spikes 2, run 3, stairs -3, gem 3, owl, run 3, gap 3, run 3, gate 5, run 4, gem,
        goal`,
    },
    {
      name: makeText('کشتی غرق‌شده', 'The shipwreck'),
      way: `run 5, sign loop, run 3, key, water 8 logs, run 3, gem, gate 4, run 3, door, run 3,
        enemy crab 3, ammo, run 3, ladder 3, gem 3, owl, stairs -3, run 3, gate 4, run 4, gem,
        goal`,
    },
    {
      name: makeText('طوفان دریا', 'Sea storm'),
      way: `run 5, sign loop, run 3, water 8 right, fly jelly 2, run 3, gem, gate 1, run 4,
        clouds 3, run 3, water 8 left logs, run 3, gem 3, owl, run 3, gate 3, run 4, gem, goal`,
    },
    {
      name: makeText('فانوس دریایی', 'The lighthouse'),
      way: `run 5, sign loop, run 3, ladder 3, run 3, ladder 3, gem 3, platforms 3 1, run 3, gate 0,
        run 3, ladder 3, run 3, gate 1, run 3, stairs -4, fly jelly, run 3, gem, owl, run 3,
        gate 2, run 4, stairs -4, gem, goal`,
    },
    {
      name: makeText('هشت‌پای غول', 'The giant octopus'),
      way: `run 5, owl, ammo, run 4, water 6 logs, run 3, platforms 2, run 3, enemy crab, ammo,
        run 3, boss 0 1 4, goal`,
    },
  ],
  4: [
    {
      name: makeText('دروازه‌ی شهر', 'City gate'),
      way: `run 5, sign list, run 3, belt 5 right, run 3, gem, gap 3, run 3, gate 1, run 4,
        belt 5 left, enemy bot, ammo, run 3, gem 3, owl, run 3, gap 3, run 3, gate 1, run 4,
        gem, goal`,
    },
    {
      name: makeText('آسانسور', 'The elevator'),
      way: `run 5, sign list, run 3, elevator 4, run 3, gem, stairs -2, run 3, gate 0, run 4,
        elevator 3, run 3, fly drone, run 3, stairs -4, gem 3, owl, run 3, gate 0, run 4, gem,
        goal`,
    },
    {
      name: makeText('نوار نقاله', 'Conveyor belts'),
      way: `run 5, sign list, run 3, belt 6 left, gap 3, belt 5 right, run 3, gem, gate 1, run 4,
        enemy bot 3, ammo, belt 6 right, gap 3, run 3, gem 3, secret, owl, run 3, gate 1, run 4,
        goal`,
    },
    {
      name: makeText('درهای لیزری', 'Laser doors'),
      way: `run 5, sign list, run 3, laser, run 3, laser, run 3, gem, gate 2, run 4, enemy bot,
        ammo, run 3, laser, run 3, laser, run 3, gem 3, owl, run 3, gate 2, run 4, gem, goal`,
    },
    {
      name: makeText('قطار شهری', 'City train'),
      way: `run 5, sign loop, run 3, train 8, run 3, gem, gate 3, run 4, train 10, run 3, fly drone,
        ammo, run 3, gem 3, owl, run 3, train 8, run 3, gate 3, run 4, gem, goal`,
    },
    {
      name: makeText('کارخانه', 'The factory'),
      way: `run 5, sign list, run 3, belt 5 right, laser, run 3, gem, gate 4, run 4, elevator 3,
        run 3, enemy bot 3, ammo, run 3, stairs -3, gem 3, owl, run 3, gate 4, run 4, gem, goal`,
    },
    {
      name: makeText('برج تاریک', 'The dark tower'),
      dark: true,
      way: `run 5, sign loop, run 3, ladder 3, run 3, laser, run 3, gem 3, gate 5, run 3,
        elevator 4, run 3, fly drone, run 3, stairs -4, gem, owl, run 3, gate 3, run 4,
        stairs -3, gem, goal`,
    },
    {
      name: makeText('پارک ربات‌ها', 'Robot park'),
      way: `run 5, sign list, ammo, run 2, enemy bot 3, enemy bot 3, run 3, gem, gate 2, run 4,
        train 8, run 3, enemy bot, ammo, run 3, gem 3, owl, run 3, gate 1, run 4, gem, goal`,
    },
    {
      name: makeText('مرکز کنترل', 'Control centre'),
      way: `run 5, sign list, run 3, key, laser, run 3, door, run 3, gem 3, gate 0, run 3,
        elevator 3, run 3, gate 4, run 3, train 8, run 3, stairs -3, gem, owl, run 3, gate 5,
        run 4, gem, goal`,
    },
    {
      name: makeText('مگاربات', 'Mega Bot'),
      way: `run 5, owl, ammo, run 4, belt 5 right, gap 3, run 3, platforms 2, run 3, enemy bot,
        ammo, run 3, boss 0 2 3, goal`,
    },
  ],
};

/**
 * Finds the sign and owl texts of one level. `level` counts from 1, so the caller adds 1 to the
 * array index: the first level of chapter 2 is looked up with forestLevelKey(2, 1). The cast tells
 * the compiler that the key exists, so it will not point out a gap: with no entry the result is
 * undefined, and segmentsOf throws when it destructures it. An entry without `sign` goes through,
 * which suits the tenth levels; in a way that does contain the word `sign`, the segment would get
 * an undefined text.
 */
const signsOf = (chapter: string, level: number): LevelSigns =>
  FOREST_SIGNS[forestLevelKey(Number(chapter), level) as keyof typeof FOREST_SIGNS];

/** By chapter; level 1 first. */
export const FOREST_LEVEL_SOURCES: Readonly<Record<number, readonly ForestLevelSource[]>> =
  Object.fromEntries(
    Object.entries(WRITTEN_LEVELS).map(([chapter, levels]) => [
      chapter,
      levels.map(({ way, ...level }, index) => ({
        ...level,
        segments: segmentsOf(way, signsOf(chapter, index + 1)),
      })),
    ]),
  );
