import { choiceOf, type LabelledChoice, type NamedChoice, type NamedColor } from './choice.ts';

/**
 * What a child can choose for the robot, its sounds and the blocks, in the order the customizer
 * offers it. A table's first entry is its default and stands in for ids no table knows. The robot's
 * colours are in robot-colors.ts, what a map can look like in map-choices.ts.
 */

export interface NameFont {
  readonly id: string;
  readonly fa: string;
  readonly en: string;
  /** The font-family list. */
  readonly css: string;
  readonly weight: string;
}

/** `css` is the background of the customizer's swatch. */
export interface AnimatedSkin extends NamedChoice {
  readonly css: string;
}

export interface BlockThemeChoice {
  readonly id: string;
  readonly fa: string;
  readonly en: string;
  /** A colour for each block group: move, turn, action, paint, flow. */
  readonly swatch: readonly string[];
}

// The robot

export const BODY_SHAPES = [
  { id: 'classic', emoji: '🤖', label: { fa: 'کلاسیک', en: 'Classic' } },
  { id: 'round', emoji: '⚪', label: { fa: 'گرد', en: 'Round' } },
  { id: 'lego', emoji: '🧱', label: { fa: 'لگو', en: 'Lego' } },
  { id: 'hex', emoji: '⬡', label: { fa: 'شش‌ضلعی', en: 'Hex' } },
  { id: 'dome', emoji: '🛸', label: { fa: 'گنبدی', en: 'Dome' } },
  { id: 'box', emoji: '⬛', label: { fa: 'مکعبی', en: 'Box' } },
  { id: 'capsule', emoji: '💊', label: { fa: 'کپسولی', en: 'Capsule' } },
  { id: 'gem', emoji: '💎', label: { fa: 'الماسی', en: 'Gem' } },
  { id: 'shield', emoji: '🛡️', label: { fa: 'سپری', en: 'Shield' } },
] as const satisfies readonly LabelledChoice[];

export const ACCESSORIES = [
  { id: 'none', emoji: '✖', label: { fa: 'بدون', en: 'None' } },
  { id: 'cap', emoji: '🧢', label: { fa: 'کلاه', en: 'Cap' } },
  { id: 'crown', emoji: '👑', label: { fa: 'تاج', en: 'Crown' } },
  { id: 'wizard', emoji: '🧙', label: { fa: 'جادو', en: 'Wizard' } },
  { id: 'bow', emoji: '🎀', label: { fa: 'پاپیون', en: 'Bow' } },
  { id: 'sunglasses', emoji: '🕶', label: { fa: 'عینک', en: 'Shades' } },
  { id: 'scarf', emoji: '🧣', label: { fa: 'شال', en: 'Scarf' } },
  { id: 'headphones', emoji: '🎧', label: { fa: 'هدفون', en: 'Headphones' } },
  { id: 'flower', emoji: '🌼', label: { fa: 'گل سر', en: 'Flower' } },
  { id: 'party', emoji: '🎉', label: { fa: 'کلاه جشن', en: 'Party hat' } },
  { id: 'halo', emoji: '😇', label: { fa: 'حلقه‌ی نور', en: 'Halo' } },
  { id: 'ninja', emoji: '🥷', label: { fa: 'نوار نینجا', en: 'Ninja band' } },
  { id: 'viking', emoji: '⛑️', label: { fa: 'کلاه وایکینگ', en: 'Viking helm' } },
] as const satisfies readonly LabelledChoice[];

export const EXPRESSIONS = [
  { id: 'smile', emoji: '🙂', fa: 'لبخند', en: 'Smile' },
  { id: 'happy', emoji: '😄', fa: 'خوشحال', en: 'Happy' },
  { id: 'wink', emoji: '😉', fa: 'چشمک', en: 'Wink' },
  { id: 'cool', emoji: '😎', fa: 'عینکی', en: 'Cool' },
  { id: 'surprised', emoji: '😮', fa: 'متعجب', en: 'Surprised' },
  { id: 'love', emoji: '😍', fa: 'عاشق', en: 'In love' },
  { id: 'sleepy', emoji: '😴', fa: 'خواب‌آلود', en: 'Sleepy' },
] as const satisfies readonly NamedChoice[];

export const NAME_FONTS = [
  { id: 'vazir', fa: 'وزیر', en: 'Vazir', css: 'Vazirmatn, Tahoma, sans-serif', weight: '700' },
  {
    id: 'round',
    fa: 'گرد',
    en: 'Round',
    css: '"Baloo Bhaijaan 2", Vazirmatn, sans-serif',
    weight: '800',
  },
  { id: 'bold', fa: 'درشت', en: 'Heavy', css: 'Vazirmatn, Tahoma, sans-serif', weight: '900' },
  { id: 'mono', fa: 'کدی', en: 'Code', css: 'ui-monospace, Consolas, monospace', weight: '700' },
  {
    id: 'serif',
    fa: 'کلاسیک',
    en: 'Classic',
    css: 'Georgia, "Times New Roman", serif',
    weight: '700',
  },
] as const satisfies readonly NameFont[];

/** The font of a name or a body text. */
export const nameFontStyle = (id: unknown): Pick<NameFont, 'css' | 'weight'> => {
  const { css, weight } = choiceOf(NAME_FONTS, id);
  return { css, weight };
};

export const NAME_COLORS = [
  { hex: '#ffffff', fa: 'سفید', en: 'White' },
  { hex: '#fde047', fa: 'زرد', en: 'Yellow' },
  { hex: '#22d3ee', fa: 'فیروزه‌ای', en: 'Cyan' },
  { hex: '#a3e635', fa: 'لیمویی', en: 'Lime' },
  { hex: '#fb7185', fa: 'صورتی', en: 'Pink' },
  { hex: '#c084fc', fa: 'بنفش', en: 'Purple' },
  { hex: '#fb923c', fa: 'نارنجی', en: 'Orange' },
  { hex: '#0f172a', fa: 'سرمه‌ای تیره', en: 'Dark navy' },
] as const satisfies readonly NamedColor[];

/** Who walks beside the robot. */
export const PETS = [
  { id: 'none', emoji: '🚫', fa: 'بدون همراه', en: 'No pet' },
  { id: 'cat', emoji: '🐱', fa: 'گربه', en: 'Cat' },
  { id: 'dog', emoji: '🐶', fa: 'سگ', en: 'Dog' },
  { id: 'bird', emoji: '🐦', fa: 'پرنده', en: 'Bird' },
  { id: 'drone', emoji: '🛸', fa: 'پهپاد', en: 'Drone' },
  { id: 'slime', emoji: '🟢', fa: 'ژله‌ای', en: 'Slime' },
  { id: 'star', emoji: '🌟', fa: 'ستاره', en: 'Star' },
] as const satisfies readonly NamedChoice[];

/** What the robot leaves on the cells it crosses. */
export const TRAILS = [
  { id: 'none', emoji: '🚫', fa: 'بدون ردپا', en: 'None' },
  { id: 'stars', emoji: '⭐', fa: 'ستاره', en: 'Stars' },
  { id: 'hearts', emoji: '💗', fa: 'قلب', en: 'Hearts' },
  { id: 'sparkle', emoji: '✨', fa: 'درخشش', en: 'Sparkle' },
  { id: 'rainbow', emoji: '🌈', fa: 'رنگین‌کمان', en: 'Rainbow' },
  { id: 'paws', emoji: '🐾', fa: 'جای پا', en: 'Paw prints' },
] as const satisfies readonly NamedChoice[];

/** A moving shine on the body. */
export const ANIMATED_SKINS = [
  { id: 'none', emoji: '🚫', fa: 'ساده', en: 'Plain', css: '#334155' },
  {
    id: 'rainbow',
    emoji: '🌈',
    fa: 'رنگین‌کمان',
    en: 'Rainbow',
    css: 'linear-gradient(90deg, #f43f5e, #f59e0b, #fde047, #22c55e, #3b82f6, #8b5cf6)',
  },
  {
    id: 'glow',
    emoji: '✨',
    fa: 'درخشان',
    en: 'Glow',
    css: 'radial-gradient(circle, #fef9c3, #facc15 45%, #a16207)',
  },
  {
    id: 'metallic',
    emoji: '🪙',
    fa: 'فلزی',
    en: 'Metallic',
    css: 'linear-gradient(135deg, #94a3b8, #f8fafc 45%, #64748b 55%, #cbd5e1)',
  },
  {
    id: 'neon',
    emoji: '💡',
    fa: 'نئون',
    en: 'Neon',
    css: 'linear-gradient(135deg, #0f172a, #22d3ee 50%, #f0abfc)',
  },
] as const satisfies readonly AnimatedSkin[];

// Sounds, celebration and blocks

/** What plays over the screen after a win. */
export const CELEBRATIONS = [
  { id: 'confetti', emoji: '🎊', fa: 'کاغذرنگی', en: 'Confetti' },
  { id: 'fireworks', emoji: '🎆', fa: 'آتش‌بازی', en: 'Fireworks' },
  { id: 'hearts', emoji: '💖', fa: 'قلب‌ها', en: 'Hearts' },
  { id: 'stars', emoji: '⭐', fa: 'ستاره‌باران', en: 'Star shower' },
  { id: 'balloons', emoji: '🎈', fa: 'بادکنک', en: 'Balloons' },
  { id: 'emoji', emoji: '🤖', fa: 'بکسی‌باران', en: 'Robot rain' },
  { id: 'snow', emoji: '❄️', fa: 'برف', en: 'Snowfall' },
  { id: 'candy', emoji: '🍭', fa: 'آبنبات‌باران', en: 'Candy rain' },
  { id: 'bubbles', emoji: '🫧', fa: 'حباب', en: 'Bubbles' },
  { id: 'rings', emoji: '🌀', fa: 'موج نور', en: 'Light rings' },
  { id: 'trophy', emoji: '🏆', fa: 'جام قهرمانی', en: 'Trophy' },
  { id: 'none', emoji: '🚫', fa: 'هیچی', en: 'None' },
] as const satisfies readonly NamedChoice[];

/** The click of every robot command. */
export const ROBOT_SOUNDS = [
  { id: 'none', emoji: '🔇', fa: 'بی‌صدا', en: 'Silent' },
  { id: 'beep', emoji: '🤖', fa: 'بیپ ربات', en: 'Robot beep' },
  { id: 'chirp', emoji: '🐦', fa: 'جیک‌جیک', en: 'Chirp' },
  { id: 'arcade', emoji: '🕹️', fa: 'آتاری', en: 'Arcade' },
  { id: 'bubble', emoji: '🫧', fa: 'حباب', en: 'Bubble' },
  { id: 'drum', emoji: '🥁', fa: 'طبل', en: 'Drum' },
] as const satisfies readonly NamedChoice[];

/** "auto" is the jingle that belongs to the robot sound. */
export const WIN_SOUNDS = [
  { id: 'auto', emoji: '🤖', fa: 'مثل صدای ربات', en: 'Same as robot' },
  { id: 'none', emoji: '🔇', fa: 'بی‌صدا', en: 'Silent' },
  { id: 'fanfare', emoji: '🎺', fa: 'شیپور', en: 'Fanfare' },
  { id: 'levelup', emoji: '🆙', fa: 'لول‌آپ', en: 'Level up' },
  { id: 'coins', emoji: '🪙', fa: 'سکه', en: 'Coins' },
  { id: 'tada', emoji: '🥳', fa: 'تادا!', en: 'Ta-da!' },
  { id: 'chime', emoji: '🔔', fa: 'زنگوله', en: 'Chime' },
  { id: 'magic', emoji: '🪄', fa: 'جادو', en: 'Magic' },
] as const satisfies readonly NamedChoice[];

export const MUSIC_CHOICES = [
  { id: 'none', emoji: '🔇', fa: 'بی‌موسیقی', en: 'Off' },
  { id: 'calm', emoji: '🌙', fa: 'آرام', en: 'Calm' },
  { id: 'happy', emoji: '🎈', fa: 'شاد', en: 'Happy' },
  { id: 'space', emoji: '🚀', fa: 'فضایی', en: 'Space' },
] as const satisfies readonly NamedChoice[];

/** Colour themes of the block editor, which holds their full colours under the same ids. */
export const BLOCK_THEME_CHOICES = [
  {
    id: 'classic',
    fa: 'کلاسیک',
    en: 'Classic',
    swatch: ['#06b6d4', '#f59e0b', '#10b981', '#f43f5e', '#8b5cf6'],
  },
  {
    id: 'pastel',
    fa: 'پاستلی',
    en: 'Pastel',
    swatch: ['#7dd3fc', '#fcd34d', '#86efac', '#f9a8d4', '#c4b5fd'],
  },
  {
    id: 'neon',
    fa: 'نئون',
    en: 'Neon',
    swatch: ['#22d3ee', '#facc15', '#4ade80', '#f472b6', '#a78bfa'],
  },
  {
    id: 'ocean',
    fa: 'اقیانوسی',
    en: 'Ocean',
    swatch: ['#0ea5e9', '#0891b2', '#14b8a6', '#6366f1', '#3b82f6'],
  },
  {
    id: 'mono',
    fa: 'تک‌رنگ',
    en: 'Mono',
    swatch: ['#64748b', '#475569', '#334155', '#1e293b', '#0f172a'],
  },
] as const satisfies readonly BlockThemeChoice[];
