/** The conditions of "if" and "while" blocks, in the words that they generate. */
import { type BilingualText, makeText } from '../kit/text.ts';
import { PAINT_COLOR_WORDS } from './block-words.ts';

const NAMED_CONDITIONS = {
  frontIsObstacle: makeText('جلو_مانع', 'frontIsObstacle'),
  leftIsObstacle: makeText('چپ_مانع', 'leftIsObstacle'),
  rightIsObstacle: makeText('راست_مانع', 'rightIsObstacle'),
  frontIsClear: makeText('جلو_باز', 'frontIsClear'),
  leftIsClear: makeText('چپ_باز', 'leftIsClear'),
  rightIsClear: makeText('راست_باز', 'rightIsClear'),
  frontIsBeacon: makeText('جلو_نشونه', 'frontIsBeacon'),
  leftIsBeacon: makeText('چپ_نشونه', 'leftIsBeacon'),
  rightIsBeacon: makeText('راست_نشونه', 'rightIsBeacon'),
  frontIsMine: makeText('جلو_مین', 'frontIsMine'),
  leftIsMine: makeText('چپ_مین', 'leftIsMine'),
  rightIsMine: makeText('راست_مین', 'rightIsMine'),
  mineNear: makeText('مین_نزدیک', 'mine_near'),
  wall_ahead: makeText('جلو_دیوار', 'wall_ahead'),
  on_target: makeText('روی_هدف', 'on_target'),
  on_item: makeText('روی_آیتم', 'on_item'),
  water_ahead: makeText('جلو_آب', 'water_ahead'),
} satisfies Record<string, BilingualText>;

const COLOR_SENSOR_COLORS = [
  ...['Red', 'Green', 'Blue', 'Yellow', 'Orange', 'Purple'],
  ...['Pink', 'Cyan', 'Brown', 'Gray', 'Black', 'White'],
] as const;

/** Where the robot looks for a colour, and how Persian lessons name that place. */
const COLOR_PLACES = { frontIs: 'جلو', leftIs: 'چپ', rightIs: 'راست', on: 'روی' };
type ColorCondition = `${keyof typeof COLOR_PLACES}${(typeof COLOR_SENSOR_COLORS)[number]}`;

export type ConditionName = keyof typeof NAMED_CONDITIONS | ColorCondition;

/** A text for each colour condition, made from its name and what Persian lessons call it. */
function colorConditions(
  text: (name: string, persian: string) => BilingualText,
): Record<ColorCondition, BilingualText> {
  const texts: Partial<Record<ColorCondition, BilingualText>> = {};
  for (const color of COLOR_SENSOR_COLORS) {
    const { fa } = PAINT_COLOR_WORDS.get(color.toLowerCase())!;
    for (const [look, place] of Object.entries(COLOR_PLACES)) {
      const name = `${look}${color}` as ColorCondition;
      texts[name] = text(name, `${place}_${fa}`);
    }
  }
  return texts as Record<ColorCondition, BilingualText>;
}

/** Every condition an "if" or "while" block can carry, in the words that the block generates. */
export const CONDITION_WORDS: Record<ConditionName, BilingualText> = {
  ...NAMED_CONDITIONS,
  // Written the same in both languages, as in `frontIsRed`.
  ...colorConditions((name) => makeText(name, name)),
};

/** The same in the words of the chooser, where colours read as in the lessons: «جلو_آبی». */
export const CONDITION_LABELS: Record<ConditionName, BilingualText> = {
  ...NAMED_CONDITIONS,
  ...colorConditions((name, persian) => makeText(persian, name)),
};

const BLOCK_CONDITION_COLORS = ['White', 'Black', 'Red', 'Green', 'Blue', 'Yellow'] as const;

/** The questions about the cells around the robot. */
export const BLOCK_CONDITIONS: readonly ConditionName[] = [
  ...(['frontIsObstacle', 'rightIsObstacle', 'leftIsObstacle'] as const),
  ...(['frontIsClear', 'rightIsClear', 'leftIsClear'] as const),
  ...(['frontIsBeacon', 'rightIsBeacon', 'leftIsBeacon'] as const),
  ...(['frontIs', 'rightIs', 'leftIs'] as const).flatMap((side) =>
    BLOCK_CONDITION_COLORS.map((color): ConditionName => `${side}${color}`),
  ),
];

/** What else the lessons teach to ask. */
const LESSON_CONDITIONS = ['on_target', 'on_item', 'wall_ahead', 'water_ahead'] as const;
const MINE_CONDITIONS = ['frontIsMine', 'rightIsMine', 'leftIsMine'] as const;

/** The conditions that the chooser offers, in its order. */
export const offeredConditions = (hasMines = false): readonly ConditionName[] => [
  ...(hasMines ? MINE_CONDITIONS : []),
  ...LESSON_CONDITIONS,
  ...BLOCK_CONDITIONS,
];
