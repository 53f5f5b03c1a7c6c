/** The words that blocks generate, in Persian and English. */
import { PAINT_COLORS } from '../../customize/paint-colors.ts';
import type { BilingualText } from '../../kit/text.ts';

const word = (fa: string, en: string): BilingualText => ({ fa, en });

/** The command each "cmd" block names. */
export const COMMAND_WORDS = {
  forward: word('جلو', 'forward'),
  backward: word('عقب', 'backward'),
  forwardRight: word('جلو_راست', 'forwardRight'),
  forwardLeft: word('جلو_چپ', 'forwardLeft'),
  backRight: word('عقب_راست', 'backRight'),
  backLeft: word('عقب_چپ', 'backLeft'),
  jump: word('بپر', 'jump'),
  left: word('چپ', 'left'),
  right: word('راست', 'right'),
  pick_up: word('بردار', 'pick_up'),
  put_down: word('بگذار', 'put_down'),
  erase_paint: word('پاک_رنگ', 'erase_paint'),
  defuse: word('خنثی_کن', 'defuse'),
} satisfies Record<string, BilingualText>;

export type CommandName = keyof typeof COMMAND_WORDS;

/** The four directions a diagonal block offers, in the order of its buttons. */
export const DIAGONAL_COMMANDS = ['forwardLeft', 'forwardRight', 'backLeft', 'backRight'] as const;
export type DiagonalCommand = (typeof DIAGONAL_COMMANDS)[number];

export const DIAGONAL_ARROWS: Record<DiagonalCommand, string> = {
  forwardRight: '↗',
  forwardLeft: '↖',
  backRight: '↘',
  backLeft: '↙',
};

export const isDiagonal = (name: CommandName): name is DiagonalCommand =>
  (DIAGONAL_COMMANDS as readonly CommandName[]).includes(name);

/** The words of the other statements. */
export const BLOCK_KEYWORDS = {
  paint: word('رنگ_کن', 'paint'),
  startPaint: word('شروع_رنگ', 'start_paint'),
  stopPaint: word('توقف_رنگ', 'stop_paint'),
  repeat: word('تکرار', 'repeat'),
  if: word('اگر', 'if'),
  else: word('وگرنه', 'else'),
  while: word('تا_وقتی', 'while'),
  not: word('نه', 'not'),
} satisfies Record<string, BilingualText>;

const NAMED_CONDITIONS = {
  frontIsObstacle: word('جلو_مانع', 'frontIsObstacle'),
  leftIsObstacle: word('چپ_مانع', 'leftIsObstacle'),
  rightIsObstacle: word('راست_مانع', 'rightIsObstacle'),
  frontIsClear: word('جلو_باز', 'frontIsClear'),
  leftIsClear: word('چپ_باز', 'leftIsClear'),
  rightIsClear: word('راست_باز', 'rightIsClear'),
  frontIsBeacon: word('جلو_نشونه', 'frontIsBeacon'),
  leftIsBeacon: word('چپ_نشونه', 'leftIsBeacon'),
  rightIsBeacon: word('راست_نشونه', 'rightIsBeacon'),
  frontIsMine: word('جلو_مین', 'frontIsMine'),
  leftIsMine: word('چپ_مین', 'leftIsMine'),
  rightIsMine: word('راست_مین', 'rightIsMine'),
  mineNear: word('مین_نزدیک', 'mine_near'),
  wall_ahead: word('جلو_دیوار', 'wall_ahead'),
  on_target: word('روی_هدف', 'on_target'),
  on_item: word('روی_آیتم', 'on_item'),
  water_ahead: word('جلو_آب', 'water_ahead'),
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
      words[name] = word(name, name);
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

/** The colour words inside generated paint commands, by paint colour id. */
export const PAINT_COLOR_WORDS: ReadonlyMap<string, BilingualText> = new Map(
  PAINT_COLORS.map(({ id, fa, en }) => [id, word(fa, en)]),
);
