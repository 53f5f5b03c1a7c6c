import { PAINT_COLORS, type PaintColorId } from '../engine/paint-colors.ts';

/** How the patterns look on a swatch; every other colour is its own fill. */
const PATTERNS: Partial<Record<PaintColorId, string>> = {
  rainbow: 'conic-gradient(#f43f5e, #f59e0b, #fde047, #22c55e, #3b82f6, #8b5cf6, #f43f5e)',
  glitter:
    'radial-gradient(circle at 30% 30%, #fff 15%, transparent 16%), radial-gradient(circle at 70% 65%, #fff 10%, transparent 11%), #fbbf24',
  neon: 'radial-gradient(#d9f99d, #39ff14 55%, #14532d)',
  gradient: 'linear-gradient(135deg, #22d3ee, #8b5cf6, #ec4899)',
  stripes: 'repeating-linear-gradient(45deg, #f97316 0 4px, #fde047 4px 8px)',
};

const SWATCHES: ReadonlyMap<string, string> = new Map(
  PAINT_COLORS.map(({ id, hex }) => [id, PATTERNS[id] ?? hex]),
);

/** The fill of a paint colour's swatch, as a page background. */
export const paintSwatchCss = (color: string): string => SWATCHES.get(color) ?? 'transparent';

/** The colours a child looks for first, in the order of the rainbow. */
export const BLOCK_BASIC_COLORS: readonly PaintColorId[] = [
  ...(['red', 'orange', 'yellow', 'green', 'cyan', 'blue'] as const),
  ...(['purple', 'pink', 'brown', 'gray', 'black', 'white'] as const),
];

export const BLOCK_MORE_COLORS: readonly PaintColorId[] = PAINT_COLORS.map(({ id }) => id).filter(
  (id) => !BLOCK_BASIC_COLORS.includes(id),
);
