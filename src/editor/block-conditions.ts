/** The conditions of "if" and "while" blocks, in the words that they generate. */
import { type BilingualText, makeText } from '../kit/text.ts';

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
type ColorCondition =
  `${'frontIs' | 'leftIs' | 'rightIs' | 'on'}${(typeof COLOR_SENSOR_COLORS)[number]}`;

export type ConditionName = keyof typeof NAMED_CONDITIONS | ColorCondition;

/** The colour conditions are written the same in both languages, as in `frontIsRed`. */
function colorConditionWords(): Record<ColorCondition, BilingualText> {
  const words: Partial<Record<ColorCondition, BilingualText>> = {};
  for (const color of COLOR_SENSOR_COLORS) {
    for (const prefix of ['frontIs', 'leftIs', 'rightIs', 'on'] as const) {
      const name: ColorCondition = `${prefix}${color}`;
      words[name] = makeText(name, name);
    }
  }
  return words as Record<ColorCondition, BilingualText>;
}

/** Every condition an "if" or "while" block can carry. */
export const CONDITION_WORDS: Record<ConditionName, BilingualText> = {
  ...NAMED_CONDITIONS,
  ...colorConditionWords(),
};

const BLOCK_CONDITION_COLORS = ['White', 'Black', 'Red', 'Green', 'Blue', 'Yellow'] as const;

/** The conditions the condition chooser offers, in its order. */
export const BLOCK_CONDITIONS: readonly ConditionName[] = [
  ...(['frontIsObstacle', 'rightIsObstacle', 'leftIsObstacle'] as const),
  ...(['frontIsClear', 'rightIsClear', 'leftIsClear'] as const),
  ...(['frontIsBeacon', 'rightIsBeacon', 'leftIsBeacon'] as const),
  ...(['frontIs', 'rightIs', 'leftIs'] as const).flatMap((side) =>
    BLOCK_CONDITION_COLORS.map((color): ConditionName => `${side}${color}`),
  ),
];
