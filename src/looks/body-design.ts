/*
 * Defines the choices, limits and defaults for decorating the robot's body, and rebuilds a valid
 * design from unknown data. The tables are the source of both the id types and the checks at run
 * time, so the two cannot drift apart. `normalizeBodyDesign` reads each known field by itself and
 * falls back to `DEFAULT_BODY_DESIGN`, so one bad field does not cost the rest.
 * `isBlankBodyDesign` takes such a complete design and looks only at the layers, not at colours or
 * placement.
 */
import { clampNumber } from '../kit/clamp-number.ts';
import { isAvatarDataUrl } from '../kit/picture-url.ts';
import { isRecord } from '../kit/storage.ts';
import { cutText } from '../kit/text.ts';
import type { NamedChoice, NamedColor } from './choice.ts';
import { hexColorOr } from './hex-color.ts';
import { NAME_FONTS } from './robot-choices.ts';

/**
 * What a child puts on the robot's body: a pattern, a drawing, a photo, stickers and a short text.
 * All places and sizes are fractions of the body's square, angles are degrees clockwise.
 */

export const BODY_PATTERNS = [
  { id: 'none', emoji: '⬜', fa: 'یک‌رنگ', en: 'Solid' },
  { id: 'stripes', emoji: '🦓', fa: 'راه‌راه', en: 'Stripes' },
  { id: 'dots', emoji: '🔵', fa: 'خال‌خالی', en: 'Dots' },
  { id: 'camo', emoji: '🪖', fa: 'چریکی', en: 'Camo' },
  { id: 'flames', emoji: '🔥', fa: 'شعله', en: 'Flames' },
  { id: 'checkers', emoji: '🏁', fa: 'شطرنجی', en: 'Checkers' },
  { id: 'gradient', emoji: '🌅', fa: 'گرادیان', en: 'Gradient' },
] as const satisfies readonly NamedChoice[];

/** The colours of a pattern. */
export const BODY_COLOR_SWATCHES = [
  { hex: '#ffffff', fa: 'سفید', en: 'White' },
  { hex: '#0f172a', fa: 'سرمه‌ای تیره', en: 'Dark navy' },
  { hex: '#ef4444', fa: 'قرمز', en: 'Red' },
  { hex: '#f97316', fa: 'نارنجی', en: 'Orange' },
  { hex: '#facc15', fa: 'زرد', en: 'Yellow' },
  { hex: '#22c55e', fa: 'سبز', en: 'Green' },
  { hex: '#06b6d4', fa: 'فیروزه‌ای', en: 'Cyan' },
  { hex: '#3b82f6', fa: 'آبی', en: 'Blue' },
  { hex: '#8b5cf6', fa: 'بنفش', en: 'Purple' },
  { hex: '#ec4899', fa: 'صورتی', en: 'Pink' },
  { hex: '#a16207', fa: 'قهوه‌ای', en: 'Brown' },
  { hex: '#64748b', fa: 'خاکستری', en: 'Grey' },
] as const satisfies readonly NamedColor[];

/**
 * Derived from the table: a new row widens this union and is accepted by the normalizer at once.
 */
export type BodyPatternId = (typeof BODY_PATTERNS)[number]['id'];

export interface BodySticker {
  readonly id: string;
  /** An emoji, a character in a colour of its own, or a picture made of shapes. */
  readonly kind: 'emoji' | 'glyph' | 'draw';
  /** The emoji or character; for a drawn sticker, the emoji on its button. */
  readonly shows: string;
  /**
   * Set on the glyph rows alone.
   */
  readonly color?: string;
  readonly fa: string;
  readonly en: string;
}

/**
 * A placed sticker keeps only the id from here. Renaming or removing one makes `normalizeSticker`
 * drop it from designs that already use it.
 */
export const BODY_STICKERS = [
  { id: 'star', kind: 'emoji', shows: '⭐', fa: 'ستاره', en: 'Star' },
  { id: 'heart', kind: 'emoji', shows: '❤️', fa: 'قلب', en: 'Heart' },
  { id: 'bolt', kind: 'emoji', shows: '⚡', fa: 'رعد', en: 'Lightning' },
  { id: 'flag-ir', kind: 'draw', shows: '🇮🇷', fa: 'پرچم ایران', en: 'Iran flag' },
  { id: 'school', kind: 'draw', shows: '🏫', fa: 'لوگوی مدرسه', en: 'School logo' },
  { id: 'fire', kind: 'emoji', shows: '🔥', fa: 'آتش', en: 'Fire' },
  { id: 'rocket', kind: 'emoji', shows: '🚀', fa: 'موشک', en: 'Rocket' },
  { id: 'crown', kind: 'emoji', shows: '👑', fa: 'تاج', en: 'Crown' },
  { id: 'ball', kind: 'emoji', shows: '⚽', fa: 'توپ', en: 'Ball' },
  { id: 'smile', kind: 'emoji', shows: '😀', fa: 'خنده', en: 'Smile' },
  { id: 'rainbow', kind: 'emoji', shows: '🌈', fa: 'رنگین‌کمان', en: 'Rainbow' },
  { id: 'flower', kind: 'emoji', shows: '🌸', fa: 'گل', en: 'Flower' },
  { id: 'paw', kind: 'emoji', shows: '🐾', fa: 'جای پا', en: 'Paw' },
  { id: 'music', kind: 'emoji', shows: '🎵', fa: 'نت', en: 'Music' },
  { id: 'trophy', kind: 'emoji', shows: '🏆', fa: 'جام', en: 'Trophy' },
  { id: 'robot', kind: 'emoji', shows: '🤖', fa: 'ربات', en: 'Robot' },
  { id: 'sparkles', kind: 'emoji', shows: '✨', fa: 'درخشش', en: 'Sparkles' },
  { id: 'n1', kind: 'glyph', shows: '1', color: '#facc15', fa: 'عدد ۱', en: 'Number 1' },
  { id: 'n7', kind: 'glyph', shows: '7', color: '#22d3ee', fa: 'عدد ۷', en: 'Number 7' },
  { id: 'n10', kind: 'glyph', shows: '10', color: '#f97316', fa: 'عدد ۱۰', en: 'Number 10' },
  { id: 'fa1', kind: 'glyph', shows: '۱', color: '#a3e635', fa: 'عدد فارسی ۱', en: 'Persian 1' },
  { id: 'lA', kind: 'glyph', shows: 'A', color: '#f472b6', fa: 'حرف A', en: 'Letter A' },
  { id: 'lR', kind: 'glyph', shows: 'R', color: '#ef4444', fa: 'حرف R', en: 'Letter R' },
  { id: 'faR', kind: 'glyph', shows: 'ر', color: '#8b5cf6', fa: 'حرف ر', en: 'Letter ر' },
  { id: 'faB', kind: 'glyph', shows: 'ب', color: '#3b82f6', fa: 'حرف ب', en: 'Letter ب' },
] as const satisfies readonly BodySticker[];

export type BodyStickerId = (typeof BODY_STICKERS)[number]['id'];

/**
 * Where one sticker lies and how it is turned; its looks are found in `BODY_STICKERS` by `id`. The
 * same id may appear more than once, as nothing removes duplicates.
 */
export interface PlacedSticker {
  id: BodyStickerId;
  /** The centre. */
  x: number;
  y: number;
  size: number;
  /**
   * From -180 to 180. A larger angle is clamped, not wrapped.
   */
  rot: number;
}

/**
 * In a normalized design every field is valid, and only `drawing` and `image` may be undefined.
 * Code that reads one can therefore do without checks of its own for ranges and ids.
 */
export interface BodyDesign {
  pattern: BodyPatternId;
  /** The colours are #rrggbb. */
  color1: string;
  color2: string;
  /** The freehand layer over the whole square, a PNG data URL. */
  drawing?: string;
  /** A photo or logo, an image data URL. */
  image?: string;
  /**
   * Anything but the exact word 'cover' becomes 'contain', so 'COVER' does too.
   */
  imageFit: 'contain' | 'cover';
  imageX: number;
  imageY: number;
  imageScale: number;
  imageRot: number;
  /** Painted in this order. */
  stickers: PlacedSticker[];
  /**
   * After normalizing, free of control characters and angle brackets and cut to
   * `BODY_TEXT_LENGTH`. It may still be nothing but spaces, which `isBlankBodyDesign` counts as no
   * text.
   */
  text: string;
  textFont: (typeof NAME_FONTS)[number]['id'];
  textColor: string;
  textY: number;
  textSize: number;
}

/**
 * `Readonly` guards the fields but not the inside of `stickers`, which is one array shared by
 * whoever reads this object. Copy it before adding to it; `normalizeBodyDesign` hands out a fresh
 * array instead.
 */
export const DEFAULT_BODY_DESIGN: Readonly<BodyDesign> = {
  pattern: 'none',
  color1: '#06b6d4',
  color2: '#ffffff',
  imageFit: 'contain',
  imageX: 0.5,
  imageY: 0.55,
  imageScale: 0.7,
  imageRot: 0,
  stickers: [],
  text: '',
  textFont: 'bold',
  textColor: '#ffffff',
  textY: 0.82,
  textSize: 0.2,
};

/**
 * Counts the stickers that pass the check, not the entries that came in.
 */
export const MOST_STICKERS = 5;
export const BODY_TEXT_LENGTH = 12;

/**
 * A tuple of exactly two, so that it can be spread into `clampNumber` between the value and its
 * fallback.
 */
type Limits = readonly [least: number, most: number];

/**
 * The fallback for a damaged value must lie within its pair too: stickers use 0.25, the other
 * limits the defaults above.
 */
export const STICKER_SIZES: Limits = [0.08, 0.6];
export const IMAGE_SCALES: Limits = [0.2, 2];
export const TEXT_SIZES: Limits = [0.08, 0.4];
/** The middle of the text, from the upper edge down. */
export const TEXT_HEIGHTS: Limits = [0.1, 0.95];

/**
 * A picture that `isAvatarDataUrl` refuses is dropped rather than replaced, as there is no default
 * picture. An ordinary web address ends up as undefined this way.
 */
const pictureOrNone = (value: unknown): string | undefined =>
  isAvatarDataUrl(value) ? value : undefined;

/**
 * Gives undefined for an entry that is no record or names an unknown sticker, and the caller
 * filters those out. A known sticker survives damaged numbers: x -1 becomes 0, size 2 becomes 0.6,
 * and a rotation given as the string '9' falls back to 0.
 */
function normalizeSticker(value: unknown): PlacedSticker | undefined {
  if (!isRecord(value)) return undefined;
  const sticker = BODY_STICKERS.find(({ id }) => id === value.id);
  // Built field by field, so extra keys of the input do not get through. The id comes from the
  // table, which gives it the narrow type.
  return (
    sticker && {
      id: sticker.id,
      x: clampNumber(value.x, 0, 1, 0.5),
      y: clampNumber(value.y, 0, 1, 0.5),
      size: clampNumber(value.size, ...STICKER_SIZES, 0.25),
      rot: clampNumber(value.rot, -180, 180, 0),
    }
  );
}

/** A complete design from anything: what is missing or damaged takes its default. */
export function normalizeBodyDesign(value: unknown): BodyDesign {
  // Input that is no record is read as an empty one, so every field below takes its default by the
  // usual path.
  const design = isRecord(value) ? value : {};
  const base = DEFAULT_BODY_DESIGN;
  const stickers = Array.isArray(design.stickers) ? design.stickers : [];
  // The order of steps matters twice. Stickers are checked and filtered before the slice, so with
  // null, star, an unknown id and five more known ones, the first five known stay. The text loses
  // its forbidden characters before it is cut, so these use up none of the 12: '<b>Team</b>'
  // becomes 'bTeam/b', whole. The input itself is left unchanged.
  return {
    pattern: BODY_PATTERNS.find(({ id }) => id === design.pattern)?.id ?? base.pattern,
    color1: hexColorOr(design.color1, base.color1),
    color2: hexColorOr(design.color2, base.color2),
    drawing: pictureOrNone(design.drawing),
    image: pictureOrNone(design.image),
    imageFit: design.imageFit === 'cover' ? 'cover' : 'contain',
    imageX: clampNumber(design.imageX, 0, 1, base.imageX),
    imageY: clampNumber(design.imageY, 0, 1, base.imageY),
    imageScale: clampNumber(design.imageScale, ...IMAGE_SCALES, base.imageScale),
    imageRot: clampNumber(design.imageRot, -180, 180, base.imageRot),
    stickers: stickers
      .map(normalizeSticker)
      .filter((sticker) => sticker !== undefined)
      .slice(0, MOST_STICKERS),
    text:
      typeof design.text === 'string'
        ? cutText(design.text.replace(/[\p{Cc}<>]/gu, ''), BODY_TEXT_LENGTH)
        : '',
    textFont: NAME_FONTS.find(({ id }) => id === design.textFont)?.id ?? base.textFont,
    textColor: hexColorOr(design.textColor, base.textColor),
    textY: clampNumber(design.textY, ...TEXT_HEIGHTS, base.textY),
    textSize: clampNumber(design.textSize, ...TEXT_SIZES, base.textSize),
  };
}

/** Whether the body is bare. A plain fill alone counts as bare: the robot keeps its body tint. */
export const isBlankBodyDesign = (design: BodyDesign): boolean =>
  design.pattern === 'none' &&
  !design.drawing &&
  !design.image &&
  design.stickers.length === 0 &&
  design.text.trim() === '';
