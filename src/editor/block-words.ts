/** The words that blocks generate, in Persian and English. */
import { PAINT_COLORS } from '../engine/paint-colors.ts';
import { type BilingualText, makeText } from '../kit/text.ts';

/** The command each "cmd" block names. */
export const COMMAND_WORDS = {
  forward: makeText('جلو', 'forward'),
  backward: makeText('عقب', 'backward'),
  forwardRight: makeText('جلو_راست', 'forwardRight'),
  forwardLeft: makeText('جلو_چپ', 'forwardLeft'),
  backRight: makeText('عقب_راست', 'backRight'),
  backLeft: makeText('عقب_چپ', 'backLeft'),
  jump: makeText('بپر', 'jump'),
  left: makeText('چپ', 'left'),
  right: makeText('راست', 'right'),
  pick_up: makeText('بردار', 'pick_up'),
  put_down: makeText('بگذار', 'put_down'),
  erase_paint: makeText('پاک_رنگ', 'erase_paint'),
  defuse: makeText('خنثی_کن', 'defuse'),
} satisfies Record<string, BilingualText>;

export type CommandName = keyof typeof COMMAND_WORDS;

/** The four directions a diagonal block offers, in the order of its buttons. */
export const DIAGONAL_COMMANDS = ['forwardLeft', 'forwardRight', 'backLeft', 'backRight'] as const;
type DiagonalCommand = (typeof DIAGONAL_COMMANDS)[number];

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
  paint: makeText('رنگ_کن', 'paint'),
  startPaint: makeText('شروع_رنگ', 'start_paint'),
  stopPaint: makeText('توقف_رنگ', 'stop_paint'),
  repeat: makeText('تکرار', 'repeat'),
  if: makeText('اگر', 'if'),
  else: makeText('وگرنه', 'else'),
  while: makeText('تا_وقتی', 'while'),
  not: makeText('نه', 'not'),
} satisfies Record<string, BilingualText>;

/** The colour words inside generated paint commands, by paint colour id. */
export const PAINT_COLOR_WORDS: ReadonlyMap<string, BilingualText> = new Map(
  PAINT_COLORS.map(({ id, fa, en }) => [id, makeText(fa, en)]),
);
