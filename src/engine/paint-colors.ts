const PAINTS = [
  // The basic colours.
  { id: 'red', hex: '#ef4444', fa: 'قرمز' },
  { id: 'green', hex: '#22c55e', fa: 'سبز' },
  { id: 'blue', hex: '#3b82f6', fa: 'آبی' },
  { id: 'yellow', hex: '#facc15', fa: 'زرد' },
  { id: 'orange', hex: '#fb923c', fa: 'نارنجی' },
  { id: 'purple', hex: '#a855f7', fa: 'بنفش' },
  { id: 'pink', hex: '#f472b6', fa: 'صورتی' },
  { id: 'cyan', hex: '#22d3ee', fa: 'فیروزه‌ای' },
  { id: 'brown', hex: '#a16207', fa: 'قهوه‌ای' },
  { id: 'gray', hex: '#9ca3af', fa: 'خاکستری', aliases: ['طوسی', 'grey'] },
  { id: 'black', hex: '#111827', fa: 'سیاه', aliases: ['مشکی'] },
  { id: 'white', hex: '#f1f5f9', fa: 'سفید' },
  // More shades.
  { id: 'teal', hex: '#0d9488', fa: 'سبزآبی' },
  { id: 'lime', hex: '#84cc16', fa: 'لیمویی' },
  { id: 'navy', hex: '#1e3a8a', fa: 'سرمه‌ای' },
  { id: 'maroon', hex: '#7f1d1d', fa: 'زرشکی' },
  { id: 'gold', hex: '#eab308', fa: 'طلایی' },
  { id: 'silver', hex: '#cbd5e1', fa: 'نقره‌ای' },
  { id: 'violet', hex: '#8b5cf6', fa: 'یاسی' },
  { id: 'magenta', hex: '#d946ef', fa: 'سرخابی' },
  { id: 'coral', hex: '#fb7185', fa: 'مرجانی' },
  { id: 'mint', hex: '#6ee7b7', fa: 'نعنایی' },
  { id: 'sky', hex: '#7dd3fc', fa: 'آسمانی' },
  { id: 'olive', hex: '#65a30d', fa: 'زیتونی' },
  { id: 'beige', hex: '#f5e1b8', fa: 'کرم' },
  { id: 'indigo', hex: '#4f46e5', fa: 'نیلی' },
  { id: 'peach', hex: '#fdba74', fa: 'هلویی' },
  { id: 'turquoise', hex: '#2dd4bf', fa: 'فیروزه' },
  { id: 'lavender', hex: '#c4b5fd', fa: 'اسطوخودوسی' },
  { id: 'crimson', hex: '#be123c', fa: 'لاکی' },
  // Patterns, drawn over their base colour.
  { id: 'rainbow', hex: '#f43f5e', fa: 'رنگین‌کمان', special: true, aliases: ['رنگین_کمان'] },
  { id: 'glitter', hex: '#fde68a', fa: 'اکلیلی', special: true, aliases: ['sparkle', 'اکلیل'] },
  { id: 'neon', hex: '#39ff14', fa: 'نئون', special: true, aliases: ['glow', 'نورانی'] },
  { id: 'gradient', hex: '#8b5cf6', fa: 'گرادیان', special: true, aliases: ['طیف'] },
  { id: 'stripes', hex: '#f97316', fa: 'راه‌راه', special: true, aliases: ['striped', 'pattern'] },
] as const;

/** The colour id that worlds, goals, programs and painted cells hold. */
export type PaintColorId = (typeof PAINTS)[number]['id'];

/** What the robot paints with where no colour is named. */
export const DEFAULT_PAINT: PaintColorId = 'orange';

/** A paint that a program can put on the floor. */
export interface PaintColor {
  readonly id: PaintColorId;
  readonly fa: string;
  /** The English name, which is the id itself. */
  readonly en: string;
  /** As #rrggbb; for a pattern, the base under it. */
  readonly hex: string;
  readonly special?: true;
  /** Further words that name the colour in programs. */
  readonly aliases: readonly string[];
}

/** Children often leave out the half-space (U+200C) inside a word. */
const withoutHalfSpaces = (word: string): string => word.replaceAll('\u200C', '');

export const PAINT_COLORS: readonly PaintColor[] = PAINTS.map((paint) => {
  const joined = withoutHalfSpaces(paint.fa);
  const aliases: string[] = joined === paint.fa ? [] : [joined];
  if ('aliases' in paint) aliases.push(...paint.aliases);
  return { ...paint, en: paint.id, aliases };
});

/** Every word that names a paint in programs, exactly as it must be written, with its colour id. */
export const COLOR_NAME_TO_ID: ReadonlyMap<string, PaintColorId> = new Map(
  PAINT_COLORS.flatMap(({ id, fa, en, aliases }) =>
    [fa, en, ...aliases].map((word) => [word, id] as const),
  ),
);
