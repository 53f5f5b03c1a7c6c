/** The commands that the palette under the code editor offers, as they are put into the text. */

interface ReferenceForm {
  /** What is inserted. */
  readonly syntax: string;
  /** The button's caption. */
  readonly short: string;
  readonly desc: string;
}

interface ReferenceEntry {
  readonly icon: string;
  readonly fa: ReferenceForm;
  readonly en: ReferenceForm;
}

/** What the robot does: offered in every mode. */
export const COMMAND_REFERENCE: readonly ReferenceEntry[] = [
  {
    icon: '↑',
    fa: { syntax: 'جلو()', short: 'جلو', desc: 'یک خانه جلو می‌رود' },
    en: { syntax: 'forward()', short: 'forward', desc: 'Move one tile forward' },
  },
  {
    icon: '↓',
    fa: { syntax: 'عقب()', short: 'عقب', desc: 'یک خانه عقب می‌رود' },
    en: { syntax: 'backward()', short: 'back', desc: 'Move one tile back' },
  },
  {
    icon: '↗',
    fa: { syntax: 'جلو_راست()', short: 'جلو-راست', desc: 'مورب: یک خانه جلو و راست' },
    en: { syntax: 'forwardRight()', short: 'fwd right', desc: 'Diagonal: one tile forward-right' },
  },
  {
    icon: '↖',
    fa: { syntax: 'جلو_چپ()', short: 'جلو-چپ', desc: 'مورب: یک خانه جلو و چپ' },
    en: { syntax: 'forwardLeft()', short: 'fwd left', desc: 'Diagonal: one tile forward-left' },
  },
  {
    icon: '↘',
    fa: { syntax: 'عقب_راست()', short: 'عقب-راست', desc: 'مورب: یک خانه عقب و راست' },
    en: { syntax: 'backRight()', short: 'back right', desc: 'Diagonal: one tile back-right' },
  },
  {
    icon: '↙',
    fa: { syntax: 'عقب_چپ()', short: 'عقب-چپ', desc: 'مورب: یک خانه عقب و چپ' },
    en: { syntax: 'backLeft()', short: 'back left', desc: 'Diagonal: one tile back-left' },
  },
  {
    icon: '↺',
    fa: { syntax: 'چپ()', short: 'چپ', desc: 'به چپ می‌چرخد' },
    en: { syntax: 'left()', short: 'left', desc: 'Turn left' },
  },
  {
    icon: '↻',
    fa: { syntax: 'راست()', short: 'راست', desc: 'به راست می‌چرخد' },
    en: { syntax: 'right()', short: 'right', desc: 'Turn right' },
  },
  {
    icon: '✊',
    fa: { syntax: 'بردار()', short: 'بردار', desc: 'آیتم را برمی‌دارد' },
    en: { syntax: 'pick_up()', short: 'pick', desc: 'Pick up item' },
  },
  {
    icon: '🖐',
    fa: { syntax: 'بگذار()', short: 'بگذار', desc: 'آیتم را زمین می‌گذارد' },
    en: { syntax: 'put_down()', short: 'put', desc: 'Put down item' },
  },
  {
    icon: '🎨',
    fa: { syntax: 'رنگ_کن("نارنجی")', short: 'رنگ', desc: 'این خانه را رنگ می‌کند' },
    en: { syntax: 'paint("orange")', short: 'paint', desc: 'Paint this tile' },
  },
  {
    icon: '🧽',
    fa: { syntax: 'پاک_رنگ()', short: 'پاک', desc: 'رنگ را پاک می‌کند' },
    en: { syntax: 'erase_paint()', short: 'erase', desc: 'Erase paint' },
  },
  {
    icon: '🧨',
    fa: { syntax: 'خنثی_کن()', short: 'خنثی', desc: 'مینِ خانه‌ی جلو را خنثی می‌کند (مین‌یاب)' },
    en: {
      syntax: 'defuse()',
      short: 'defuse',
      desc: 'Defuse the mine on the tile ahead (mine hunter)',
    },
  },
  {
    icon: '⟳',
    fa: { syntax: 'تکرار 4 {\n  جلو()\n}', short: 'تکرار', desc: 'بلوک را N بار تکرار می‌کند' },
    en: { syntax: 'repeat 4 {\n  forward()\n}', short: 'repeat', desc: 'Repeat block N times' },
  },
];

/** Decisions and sensors: offered from the primary level on. */
export const FLOW_REFERENCE: readonly ReferenceEntry[] = [
  {
    icon: '❓',
    fa: {
      syntax: 'اگر جلو_دیوار {\n  راست()\n} وگرنه {\n  جلو()\n}',
      short: 'اگر',
      desc: 'شرط: اگر این، آن؛ وگرنه چیز دیگر',
    },
    en: {
      syntax: 'if wall_ahead {\n  right()\n} else {\n  forward()\n}',
      short: 'if',
      desc: 'Condition: if this, then that; else something',
    },
  },
  {
    icon: '♾️',
    fa: {
      syntax: 'تا_وقتی نه روی_هدف {\n  جلو()\n}',
      short: 'تا_وقتی',
      desc: 'تا وقتی شرط برقراره، تکرار کن',
    },
    en: {
      syntax: 'while not on_target {\n  forward()\n}',
      short: 'while',
      desc: 'Repeat while condition is true',
    },
  },
  {
    icon: '🧱',
    fa: { syntax: 'جلو_دیوار', short: 'جلو_دیوار', desc: 'حسگر: آیا جلوی ربات دیوار است؟' },
    en: { syntax: 'wall_ahead', short: 'wall_ahead', desc: 'Sensor: is there a wall ahead?' },
  },
  {
    icon: '🎯',
    fa: { syntax: 'روی_هدف', short: 'روی_هدف', desc: 'حسگر: آیا ربات روی هدف ایستاده؟' },
    en: { syntax: 'on_target', short: 'on_target', desc: 'Sensor: is the robot on a target?' },
  },
  {
    icon: '💎',
    fa: { syntax: 'روی_آیتم', short: 'روی_آیتم', desc: 'حسگر: آیا روی یک آیتم ایستاده؟' },
    en: { syntax: 'on_item', short: 'on_item', desc: 'Sensor: standing on an item?' },
  },
  {
    icon: '🌊',
    fa: { syntax: 'جلو_آب', short: 'جلو_آب', desc: 'حسگر: آیا جلوی ربات آب است؟ (نباید توش بره!)' },
    en: {
      syntax: 'water_ahead',
      short: 'water_ahead',
      desc: 'Sensor: is there water ahead? (the robot must not enter)',
    },
  },
  {
    icon: '🔵',
    fa: {
      syntax: 'frontIsBlue',
      short: 'frontIsBlue',
      desc: 'حسگر رنگ: خونه‌ی جلو آبیه؟ (برای همه‌ی رنگ‌ها: frontIsRed, frontIsGreen…)',
    },
    en: {
      syntax: 'frontIsBlue',
      short: 'frontIsBlue',
      desc: 'Colour sensor: is the tile ahead blue? (works for all colours: frontIsRed, frontIsGreen…)',
    },
  },
  {
    icon: '🔴',
    fa: {
      syntax: 'onRed',
      short: 'onRed',
      desc: 'حسگر رنگ: ربات روی خونه‌ی قرمز ایستاده؟ (onBlue, onGreen…)',
    },
    en: {
      syntax: 'onRed',
      short: 'onRed',
      desc: 'Colour sensor: is the robot standing on a red tile? (onBlue, onGreen…)',
    },
  },
  {
    icon: '🎨',
    fa: {
      syntax: 'frontIsPaint',
      short: 'frontIsPaint',
      desc: 'حسگر رنگ: خونه‌ی جلو هر رنگی داره؟ (leftIsPaint, rightIsPaint, onPaint)',
    },
    en: {
      syntax: 'frontIsPaint',
      short: 'frontIsPaint',
      desc: 'Colour sensor: is the tile ahead painted any colour? (leftIsPaint, rightIsPaint, onPaint)',
    },
  },
];
