/*
 * Holds the possible looks as literal tables and turns a stored id into one of their entries.
 * `choiceOf` does the search, and `nameFontStyle` and `getMapPalette` wrap it for one table each.
 * An id that isn't found gives the first entry instead of an error, so putting another entry at
 * the front changes what unknown ids turn into. Tables marked `as const satisfies` are checked
 * against their interface and still keep ids and colours as literal types; the map palettes get
 * their literal ids from a helper. No function here changes a table.
 */
import type { BilingualText } from '../kit/text.ts';

/**
 * Everything a child can choose, in the order the customizer offers it. A table's first entry is
 * its default and stands in for ids no table knows (the map palette's default is "default").
 */

export interface NamedChoice {
  /**
   * Compared with `===` in `choiceOf`, so stored records depend on its exact text: if 'cat' were
   * renamed, a record that still holds 'cat' would get the first pet, 'none'. It has to be unique
   * only within its own table, as 'none' and 'hearts' occur in several. Of two equal ids in one
   * table, the search would find just the earlier one.
   */
  readonly id: string;
  /**
   * Text of varying length, not one character: '🙂' takes two UTF-16 units, and '❄️' is a snowflake
   * followed by a variation selector. Cutting it by index can break the symbol or change how it
   * looks.
   */
  readonly emoji: string;
  readonly fa: string;
  readonly en: string;
}

/**
 * The same facts as `NamedChoice`, but with both names inside `label`, so one value can be handed
 * to code that takes a `BilingualText`. The two forms can't be swapped: a reader of `label` finds
 * nothing on an expression or a pet, and a reader of `fa` finds nothing on a body shape.
 */
export interface LabelledChoice {
  readonly id: string;
  readonly emoji: string;
  readonly label: BilingualText;
}

/** Colours are #rrggbb in lower case: stored choices and rewards are compared as text. */
export interface LabelledColor {
  /**
   * Stands in for an id, so these entries don't fit `choiceOf`, which asks for an `id` field; the
   * body colours add one of their own. The type is a plain string and can't check the form:
   * '#FB7185' would compile, yet it is not equal to the stored '#fb7185'.
   */
  readonly hex: string;
  readonly label: BilingualText;
}

/**
 * The flat form of `LabelledColor`, used for eyes, names, grounds and walls. The rule of lower
 * case #rrggbb holds for its `hex` too.
 */
export interface NamedColor {
  readonly hex: string;
  readonly fa: string;
  readonly en: string;
}

/**
 * Has no emoji, so it doesn't extend `NamedChoice`; an `id` is all that `choiceOf` needs. Only
 * `css` and `weight` reach the drawing code, through `nameFontStyle`.
 */
export interface NameFont {
  readonly id: string;
  readonly fa: string;
  readonly en: string;
  /** The font-family list. */
  readonly css: string;
  /**
   * Text, because it is put in front of the size in a canvas font string, such as `700 36px
   * Georgia, "Times New Roman", serif`. It has to be a weight that CSS accepts, as a canvas
   * ignores a font string it can't parse and keeps the font it had.
   */
  readonly weight: string;
}

/** `css` is the background of the customizer's swatch. */
export interface AnimatedSkin extends NamedChoice {
  /**
   * May be a plain colour as well as a gradient: 'none' has '#334155'. It therefore suits the
   * `background` property but not `background-image`, which takes no plain colour.
   */
  readonly css: string;
}

/**
 * A theme has a row of colours where other choices have an emoji. The meaning of a colour comes
 * from its position alone, and the type doesn't fix the length, so a new theme with four colours
 * would still compile. In 'classic' the third one, '#10b981', is the colour for actions.
 */
export interface BlockThemeChoice {
  readonly id: string;
  readonly fa: string;
  readonly en: string;
  /** A colour for each block group: move, turn, action, paint, flow. */
  readonly swatch: readonly string[];
}

/** `base` and `alt` are the 24-bit colours of the checkerboard, `css` the customizer's swatch. */
export interface FloorTexture extends NamedChoice {
  /**
   * A number, where the colour lists hold text: 0x4ade80 is the colour '#4ade80'. The floor 'none'
   * has the same pair as the map palette 'default', 0x1e293b and 0x172033, written out in both
   * tables, so changing one doesn't change the other.
   */
  readonly base: number;
  readonly alt: number;
  /**
   * Needs the whole `background` shorthand. For 'sand' it is a dot image at 0 0, repeated every 6
   * pixels, over the colour #fde68a. It isn't computed from `base` and `alt`, so a new floor
   * colour has to be entered in both forms.
   */
  readonly css: string;
}

/**
 * The type parameter keeps the literal id, such as 'meadow', of a palette made by the helper
 * below. Without an argument it means a palette with any id, which is what `getMapPalette`
 * returns.
 */
export interface MapPalette<Id extends string = string> {
  readonly id: Id;
  readonly label: BilingualText;
  /**
   * This and the next two fields are 24-bit numbers with red in the highest byte: 0x86efac is red
   * 0x86, green 0xef and blue 0xac.
   */
  readonly tileFill: number;
  readonly tileFillAlt: number;
  readonly tileBorder: number;
  /**
   * CSS text, unlike the three numbers before it. The helper fills in 'transparent' when it gets
   * no background; of the six palettes only 'night' passes one.
   */
  readonly background: string;
}

/** The entry with this id; for anything else, a damaged record's value included, the first. */
export const choiceOf = <Choice extends { readonly id: string }>(
  table: readonly Choice[],
  id: unknown,
): Choice => table.find((choice) => choice.id === id) ?? table[0]!;

// The robot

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

/**
 * The name of a colour belongs to its table, not to its value: '#fde047' is 'Yellow' here and
 * 'Gold' among the reward tints. To show a name, look the colour up in the table it was chosen
 * from.
 */
export const ANTENNA_COLORS = [
  { hex: '#fde047', label: { fa: 'زرد', en: 'Yellow' } },
  { hex: '#fb923c', label: { fa: 'نارنجی', en: 'Orange' } },
  { hex: '#22d3ee', label: { fa: 'فیروزه‌ای', en: 'Cyan' } },
  { hex: '#a855f7', label: { fa: 'بنفش', en: 'Purple' } },
  { hex: '#22c55e', label: { fa: 'سبز', en: 'Green' } },
  { hex: '#f43f5e', label: { fa: 'گل سرخ', en: 'Rose' } },
] as const satisfies readonly LabelledColor[];

/**
 * `satisfies` checks the entries without widening them, so each `hex` stays a literal type. A type
 * annotation on the constant would turn them all into plain strings. The same holds for the other
 * tables written this way.
 */
export const WHEEL_COLORS = [
  { hex: '#1f2937', label: { fa: 'خاکستری', en: 'Gray' } },
  { hex: '#000000', label: { fa: 'مشکی', en: 'Black' } },
  { hex: '#dc2626', label: { fa: 'قرمز', en: 'Red' } },
  { hex: '#2563eb', label: { fa: 'آبی', en: 'Blue' } },
  { hex: '#f59e0b', label: { fa: 'نارنجی', en: 'Orange' } },
  { hex: '#7c3aed', label: { fa: 'بنفش', en: 'Purple' } },
] as const satisfies readonly LabelledColor[];

/**
 * Names are flat here, unlike those of the antenna and wheel colours, so code that lists all three
 * has to read two forms.
 */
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

/**
 * Some Persian labels hold an invisible zero-width non-joiner, as between the two parts of the
 * label of 'hex'. If an edit drops it, the letters on either side join up and the word looks
 * wrong.
 */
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

/**
 * Wearing nothing is an entry of its own rather than a missing value. Since 'none' comes first, an
 * id that isn't in the table leaves the robot bare instead of giving it a hat.
 */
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

/**
 * There is no 'none' here: a face is always found, and an unknown id gives 'smile'.
 */
export const EXPRESSIONS = [
  { id: 'smile', emoji: '🙂', fa: 'لبخند', en: 'Smile' },
  { id: 'happy', emoji: '😄', fa: 'خوشحال', en: 'Happy' },
  { id: 'wink', emoji: '😉', fa: 'چشمک', en: 'Wink' },
  { id: 'cool', emoji: '😎', fa: 'عینکی', en: 'Cool' },
  { id: 'surprised', emoji: '😮', fa: 'متعجب', en: 'Surprised' },
  { id: 'love', emoji: '😍', fa: 'عاشق', en: 'In love' },
  { id: 'sleepy', emoji: '😴', fa: 'خواب‌آلود', en: 'Sleepy' },
] as const satisfies readonly NamedChoice[];

/**
 * 'vazir' and 'bold' have the same font list and differ only in weight, 700 against 900, so the
 * list alone doesn't identify a font. Each list ends in a generic family, which the browser uses
 * when none of the named fonts is there. A name with a part that starts with a digit, like "Baloo
 * Bhaijaan 2", must stay in quotes to be valid CSS.
 */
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
  // Takes any value, since `choiceOf` only compares it: undefined, a number or an old id gives the
  // first font, 'vazir', with weight '700'.
  const { css, weight } = choiceOf(NAME_FONTS, id);
  // Only the two style fields are passed on, in a new object, so a caller can't change the table
  // through it. For 'mono' it is the list 'ui-monospace, Consolas, monospace' with weight '700'.
  return { css, weight };
};

/**
 * White comes first and so is the default of this table. These entries have no id, so a stored
 * name colour is the `hex` text itself.
 */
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

/**
 * With 'none' in front, an unknown id means silence. The position matters: among the celebrations
 * 'none' is last, and there an unknown id gives 'confetti'.
 */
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

// The map (its backgrounds are in map-backgrounds.ts)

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

/**
 * CSS paints the first background in a list on top, so the three stars must come before the dark
 * gradient, which is opaque and would hide them. Each star is a white dot that fades out within
 * one pixel, and the rest of its layer is transparent. The last two hex digits are the opacity: e6
 * is 230 / 255, about 0.9, then cc is 0.8 and b3 about 0.7. The layers are joined with commas, as
 * the `background` property expects.
 */
const NIGHT_SKY = [
  'radial-gradient(1px 1px at 20% 15%, #ffffffe6, transparent)',
  'radial-gradient(1px 1px at 70% 30%, #ffffffcc, transparent)',
  'radial-gradient(1px 1px at 40% 80%, #ffffffb3, transparent)',
  'linear-gradient(#020617, #0b1437)',
].join(', ');

/** Tile colours of the grid; "default" leaves the floor to the skin of the world. */
export const MAP_PALETTES = [
  palette('night', 'شب پرستاره', 'Starry night', 0x0b1437, 0x0f1b4a, 0x3b4a8f, NIGHT_SKY),
  palette('default', 'پیش‌فرض', 'Default', 0x1e293b, 0x172033, 0x334155),
  palette('meadow', 'چمنزار', 'Meadow', 0x86efac, 0x65d97a, 0x16a34a),
  palette('sand', 'شنی', 'Sand', 0xfde68a, 0xfcd34d, 0xb45309),
  palette('twilight', 'گرگ‌ومیش', 'Twilight', 0x3730a3, 0x4338ca, 0x7c3aed),
  palette('paper', 'کاغذی', 'Paper', 0xf8fafc, 0xe2e8f0, 0x94a3b8),
];

/**
 * An id that no palette has gives the first entry, 'night', along with its starry background; the
 * 'default' palette is second and is found only by its own id. The type argument makes the result
 * a `MapPalette` with a plain string id, so callers don't depend on the list of known ids.
 */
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
