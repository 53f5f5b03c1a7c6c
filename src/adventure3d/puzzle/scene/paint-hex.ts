import { PAINT_COLORS, type PaintColorId } from '../../../engine/paint-colors.ts';

/** How paints look on the board's stone. */
export const PUZZLE_PAINT_HEX: Readonly<Record<string, string>> = {
  ...Object.fromEntries(PAINT_COLORS.map(({ id, hex }) => [id, hex])),
  ...({
    yellow: '#eab308',
    orange: '#f97316',
    black: '#1f2937',
    white: '#f8fafc',
  } satisfies Partial<Record<PaintColorId, string>>),
};
