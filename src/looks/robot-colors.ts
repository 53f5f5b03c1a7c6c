import type { LabelledColor, NamedColor } from './choice.ts';
import { hexToInt, intToHex } from './hex-color.ts';
import { DEFAULT_ROBOT_CUSTOMIZATION, type RobotCustomization } from './robot-customization.ts';

export const BODY_COLORS = [
  { id: 'white', hex: '#ffffff', label: { fa: 'سفید', en: 'White' } },
  { id: 'pink', hex: '#fb7185', label: { fa: 'صورتی', en: 'Pink' } },
  { id: 'amber', hex: '#fbbf24', label: { fa: 'کهربایی', en: 'Amber' } },
  { id: 'lime', hex: '#a3e635', label: { fa: 'لیمویی', en: 'Lime' } },
  { id: 'emerald', hex: '#10b981', label: { fa: 'زمردی', en: 'Emerald' } },
  { id: 'violet', hex: '#a78bfa', label: { fa: 'بنفش', en: 'Violet' } },
  { id: 'rose', hex: '#f43f5e', label: { fa: 'گل سرخ', en: 'Rose' } },
] as const satisfies readonly (LabelledColor & { id: string })[];

/** Body colours that the weekly challenges award. */
export const REWARD_TINTS = [
  { hex: '#4ade80', label: { fa: 'نئونی', en: 'Neon' } },
  { hex: '#f97316', label: { fa: 'گدازه‌ای', en: 'Lava' } },
  { hex: '#f9a8d4', label: { fa: 'آبنباتی', en: 'Candy' } },
  { hex: '#0ea5e9', label: { fa: 'اقیانوسی', en: 'Ocean' } },
  { hex: '#334155', label: { fa: 'نیمه‌شب', en: 'Midnight' } },
  { hex: '#166534', label: { fa: 'جنگلی', en: 'Forest' } },
  { hex: '#dc2626', label: { fa: 'آلبالویی', en: 'Cherry' } },
  { hex: '#b45309', label: { fa: 'مسی', en: 'Copper' } },
  { hex: '#e2e8f0', label: { fa: 'نقره‌ای', en: 'Silver' } },
  { hex: '#fde047', label: { fa: 'طلایی', en: 'Gold' } },
  { hex: '#67e8f9', label: { fa: 'یخی', en: 'Ice' } },
  { hex: '#c084fc', label: { fa: 'کهکشانی', en: 'Galaxy' } },
  { hex: '#7c3aed', label: { fa: 'بنفش کوانتومی', en: 'Quantum violet' } },
  { hex: '#14b8a6', label: { fa: 'فیروزه‌ای', en: 'Teal' } },
  { hex: '#f43f5e', label: { fa: 'رز', en: 'Rose' } },
  { hex: '#84cc16', label: { fa: 'لیمویی', en: 'Lime' } },
  { hex: '#06b6d4', label: { fa: 'سایبری', en: 'Cyber' } },
  { hex: '#a16207', label: { fa: 'برنزی', en: 'Bronze' } },
  { hex: '#1e3a8a', label: { fa: 'نیلی', en: 'Navy' } },
  { hex: '#be123c', label: { fa: 'یاقوتی', en: 'Garnet' } },
  { hex: '#65a30d', label: { fa: 'زیتونی', en: 'Olive' } },
  { hex: '#0f766e', label: { fa: 'کاج', en: 'Pine' } },
  { hex: '#9333ea', label: { fa: 'پلاسما', en: 'Plasma' } },
  { hex: '#facc15', label: { fa: 'خورشیدی', en: 'Solar' } },
] as const satisfies readonly LabelledColor[];

export const ANTENNA_COLORS = [
  { hex: '#fde047', label: { fa: 'زرد', en: 'Yellow' } },
  { hex: '#fb923c', label: { fa: 'نارنجی', en: 'Orange' } },
  { hex: '#22d3ee', label: { fa: 'فیروزه‌ای', en: 'Cyan' } },
  { hex: '#a855f7', label: { fa: 'بنفش', en: 'Purple' } },
  { hex: '#22c55e', label: { fa: 'سبز', en: 'Green' } },
  { hex: '#f43f5e', label: { fa: 'گل سرخ', en: 'Rose' } },
] as const satisfies readonly LabelledColor[];

export const WHEEL_COLORS = [
  { hex: '#1f2937', label: { fa: 'خاکستری', en: 'Gray' } },
  { hex: '#000000', label: { fa: 'مشکی', en: 'Black' } },
  { hex: '#dc2626', label: { fa: 'قرمز', en: 'Red' } },
  { hex: '#2563eb', label: { fa: 'آبی', en: 'Blue' } },
  { hex: '#f59e0b', label: { fa: 'نارنجی', en: 'Orange' } },
  { hex: '#7c3aed', label: { fa: 'بنفش', en: 'Purple' } },
] as const satisfies readonly LabelledColor[];

export const EYE_COLORS = [
  { hex: '#082f49', fa: 'سرمه‌ای', en: 'Navy' },
  { hex: '#16a34a', fa: 'سبز', en: 'Green' },
  { hex: '#7c3aed', fa: 'بنفش', en: 'Purple' },
  { hex: '#b45309', fa: 'قهوه‌ای', en: 'Brown' },
  { hex: '#dc2626', fa: 'قرمز', en: 'Red' },
  { hex: '#0ea5e9', fa: 'آبی', en: 'Blue' },
  { hex: '#db2777', fa: 'صورتی', en: 'Pink' },
  { hex: '#111827', fa: 'مشکی', en: 'Black' },
] as const satisfies readonly NamedColor[];

/** Bexi's own cyan, until the child chooses a tint: the same on every page and in 3D. */
export const OWN_BODY = 0x22d3ee;

type ColorField = 'bodyTint' | 'antennaTint' | 'wheelColor' | 'eyeColor';

const defaultColor = (field: ColorField) => hexToInt(DEFAULT_ROBOT_CUSTOMIZATION[field]);

/** A colour of the look; a damaged one counts as the default. */
export const lookColor = (look: RobotCustomization, field: ColorField): number =>
  hexToInt(look[field], defaultColor(field));

/** A tint that the child has chosen: none for the default, which stands for Bexi's own colour. */
export function chosenTint(look: RobotCustomization, field: ColorField): number | undefined {
  const color = lookColor(look, field);
  return color === defaultColor(field) ? undefined : color;
}

/** The body tint that stands for Bexi's own colour: it is stored as white. */
export const OWN_TINT = DEFAULT_ROBOT_CUSTOMIZATION.bodyTint;

/** Real white, one step off so that it isn't taken for `OWN_TINT`. */
const WHITE = '#fffffe';

/** The tint to store for a colour that the child has chosen. */
export const tintOf = (color: string): string => (color === OWN_TINT ? WHITE : color);

/** The colour in which a stored tint shows. */
export const shownTint = (tint: string): string => (tint === OWN_TINT ? intToHex(OWN_BODY) : tint);
