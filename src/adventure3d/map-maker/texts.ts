/*
 * Holds the wording of the map maker in Persian and English; the components pick one with
 * `[lang]`. Entries whose text depends on a value are functions that return such a pair. The keys
 * `light` and `dark` match the tones of the pieces, which the tool panel uses to look them up.
 */
import type { Direction } from '../../engine/world-config.ts';
import type { BilingualText } from '../../kit/text.ts';

/**
 * Directions as seen from the south side of the board, where north is up.
 */
const FACING: Readonly<Record<Direction, BilingualText>> = {
  north: { fa: 'بالا', en: 'up' },
  east: { fa: 'راست', en: 'right' },
  south: { fa: 'پایین', en: 'down' },
  west: { fa: 'چپ', en: 'left' },
};

export const TEXTS = {
  game: { fa: 'بکسی سه‌بعدی', en: 'Bexi 3D' },
  title: { fa: 'ساخت نقشه', en: 'Map Maker' },
  test: { fa: 'تست / بازی', en: 'Test / Play' },
  size: { fa: 'اندازه‌ی صفحه', en: 'Board size' },
  width: { fa: 'عرض', en: 'W' },
  height: { fa: 'ارتفاع', en: 'H' },
  tools: { fa: 'ابزارها', en: 'Tools' },
  // Names where the robot faces now, not where it will face after the press: facing north gives
  // "Rotate robot (up)".
  turn: (facing: Direction): BilingualText => ({
    fa: `چرخاندنِ جهتِ ربات (${FACING[facing].fa})`,
    en: `Rotate robot (${FACING[facing].en})`,
  }),
  pieces: { fa: 'مهره‌های شطرنج', en: 'Chess pieces' },
  light: { fa: 'روشن', en: 'Light' },
  dark: { fa: 'تیره', en: 'Dark' },
  count: (pieces: number): BilingualText => ({
    fa: `مهره‌ها: ${pieces}`,
    en: `Pieces: ${pieces}`,
  }),
  clear: { fa: 'پاک‌کردن همه', en: 'Clear all' },
  undo: { fa: 'برگردون', en: 'Undo' },
  how: {
    fa: 'روی خانه‌ها کلیک کن تا بذاری — برای چرخش، صفحه رو بکش',
    en: 'Click squares to place — drag to orbit',
  },
  needsPiece: {
    fa: 'یه مهره هم بذار تا بکسی چیزی برای پیدا کردن داشته باشه',
    en: 'Add a chess piece too, so Bexi has something to find',
  },
  inHand: { fa: 'توی دستت:', en: 'In your hand:' },
};
