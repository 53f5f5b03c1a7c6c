import type { BilingualText } from '../kit/text.ts';
import { choiceOf, type NamedChoice, type NamedColor } from './choice.ts';

/**
 * What a child can choose for its maps, in the order the customizer offers it. The backgrounds are
 * in map-backgrounds.ts.
 */

/** `base` and `alt` are the 24-bit colours of the checkerboard, `css` the customizer's swatch. */
export interface FloorTexture extends NamedChoice {
  readonly base: number;
  readonly alt: number;
  readonly css: string;
}

export interface MapPalette<Id extends string = string> {
  readonly id: Id;
  readonly label: BilingualText;
  readonly tileFill: number;
  readonly tileFillAlt: number;
  readonly tileBorder: number;
  readonly background: string;
}

const palette = <Id extends string>(
  id: Id,
  fa: string,
  en: string,
  tileFill: number,
  tileFillAlt: number,
  tileBorder: number,
  background = 'transparent',
): MapPalette<Id> => ({
  id,
  label: { fa, en },
  tileFill,
  tileFillAlt,
  tileBorder,
  background,
});

const NIGHT_SKY = [
  'radial-gradient(1px 1px at 20% 15%, #ffffffe6, transparent)',
  'radial-gradient(1px 1px at 70% 30%, #ffffffcc, transparent)',
  'radial-gradient(1px 1px at 40% 80%, #ffffffb3, transparent)',
  'linear-gradient(#020617, #0b1437)',
].join(', ');

/**
 * Tile colours of the grid. A map begins with "default", which leaves the floor to the skin of the
 * world; an id that the table doesn't know shows the first.
 */
export const MAP_PALETTES = [
  palette('night', 'شب پرستاره', 'Starry night', 0x0b1437, 0x0f1b4a, 0x3b4a8f, NIGHT_SKY),
  palette('default', 'پیش‌فرض', 'Default', 0x1e293b, 0x172033, 0x334155),
  palette('meadow', 'چمنزار', 'Meadow', 0x86efac, 0x65d97a, 0x16a34a),
  palette('sand', 'شنی', 'Sand', 0xfde68a, 0xfcd34d, 0xb45309),
  palette('twilight', 'گرگ‌ومیش', 'Twilight', 0x3730a3, 0x4338ca, 0x7c3aed),
  palette('paper', 'کاغذی', 'Paper', 0xf8fafc, 0xe2e8f0, 0x94a3b8),
];

export const getMapPalette = (id: unknown): MapPalette => choiceOf<MapPalette>(MAP_PALETTES, id);

/** "auto" follows the clock. */
export const DAY_NIGHT_OPTIONS = [
  { id: 'day', emoji: '☀️', fa: 'روز', en: 'Day' },
  { id: 'night', emoji: '🌙', fa: 'شب', en: 'Night' },
  { id: 'auto', emoji: '🕒', fa: 'خودکار', en: 'Auto' },
] as const satisfies readonly NamedChoice[];

/** A textured floor takes the place of the palette's two tile colours. */
export const FLOOR_TEXTURES = [
  {
    id: 'none',
    emoji: '⬜',
    fa: 'ساده',
    en: 'Plain',
    base: 0x1e293b,
    alt: 0x172033,
    css: '#1e293b',
  },
  {
    id: 'grass',
    emoji: '🌿',
    fa: 'چمن',
    en: 'Grass',
    base: 0x4ade80,
    alt: 0x22c55e,
    css: 'repeating-linear-gradient(80deg, #4ade80 0 3px, #22c55e 3px 6px)',
  },
  {
    id: 'sand',
    emoji: '🏖️',
    fa: 'شن',
    en: 'Sand',
    base: 0xfde68a,
    alt: 0xfcd34d,
    css: 'radial-gradient(#d97706 1px, transparent 1px) 0 0 / 6px 6px #fde68a',
  },
  {
    id: 'ice',
    emoji: '🧊',
    fa: 'یخ',
    en: 'Ice',
    base: 0xbae6fd,
    alt: 0xe0f2fe,
    css: 'linear-gradient(135deg, #e0f2fe, #7dd3fc 60%, #e0f2fe)',
  },
  {
    id: 'wood',
    emoji: '🪵',
    fa: 'چوب',
    en: 'Wood',
    base: 0xb45309,
    alt: 0x92400e,
    css: 'repeating-linear-gradient(#b45309 0 5px, #92400e 5px 7px)',
  },
  {
    id: 'stone',
    emoji: '🪨',
    fa: 'سنگ',
    en: 'Stone',
    base: 0x78716c,
    alt: 0x57534e,
    css: 'linear-gradient(135deg, #a8a29e, #57534e)',
  },
  {
    id: 'space',
    emoji: '🌌',
    fa: 'کاشی فضایی',
    en: 'Space tiles',
    base: 0x1e1b4b,
    alt: 0x312e81,
    css: 'radial-gradient(#ffffff 0.5px, transparent 0.5px) 0 0 / 7px 7px #1e1b4b',
  },
  {
    id: 'lava',
    emoji: '🌋',
    fa: 'گدازه',
    en: 'Lava',
    base: 0x7f1d1d,
    alt: 0x991b1b,
    css: 'radial-gradient(circle at 30% 40%, #fb923c, transparent 40%) #7f1d1d',
  },
] as const satisfies readonly FloorTexture[];

/** A plain ground takes the place of palette and texture colours. */
export const GROUND_COLORS = [
  { hex: '#0f766e', fa: 'زمردی', en: 'Emerald' },
  { hex: '#1d4ed8', fa: 'آبی تیره', en: 'Deep blue' },
  { hex: '#7c2d12', fa: 'آجری', en: 'Brick' },
  { hex: '#4c1d95', fa: 'بنفش شاهانه', en: 'Royal purple' },
  { hex: '#be185d', fa: 'تمشکی', en: 'Raspberry' },
  { hex: '#a3e635', fa: 'لیمویی', en: 'Lime' },
  { hex: '#fef3c7', fa: 'کرم', en: 'Cream' },
  { hex: '#fecdd3', fa: 'صورتی ملایم', en: 'Blush' },
  { hex: '#99f6e4', fa: 'نعنایی', en: 'Mint' },
  { hex: '#e9d5ff', fa: 'یاسی', en: 'Lilac' },
  { hex: '#334155', fa: 'زغالی', en: 'Charcoal' },
  { hex: '#ca8a04', fa: 'خردلی', en: 'Mustard' },
] as const satisfies readonly NamedColor[];

/** Colours of walls and obstacles. */
export const WALL_COLORS = [
  { hex: '#64748b', fa: 'سنگی', en: 'Slate' },
  { hex: '#b91c1c', fa: 'آجر قرمز', en: 'Red brick' },
  { hex: '#15803d', fa: 'پرچین سبز', en: 'Hedge' },
  { hex: '#7c3aed', fa: 'کریستال', en: 'Crystal' },
  { hex: '#0e7490', fa: 'یخی', en: 'Ice' },
  { hex: '#a16207', fa: 'چوبی', en: 'Wooden' },
  { hex: '#111827', fa: 'شب', en: 'Night' },
  { hex: '#f59e0b', fa: 'طلایی', en: 'Gold' },
] as const satisfies readonly NamedColor[];
