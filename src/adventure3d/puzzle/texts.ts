import { type BilingualText, makeText } from '../../kit/text.ts';

/** What stands on the screen of a puzzle, whatever happens on its board. */
export const TEXTS = {
  game: makeText('بکسی سه‌بعدی — بازی', 'Bexi 3D — Play'),
  firstDelivery: makeText('پرده‌ی چهارم — اولین تحویل', 'Act Four — First Delivery'),
  back: makeText('بازگشت', 'Back'),
  placeholder: makeText('این‌جا کد بنویس…', 'Write your code here…'),

  forward: makeText('جلو', 'Forward'),
  backward: makeText('عقب', 'Back'),
  turnLeft: makeText('چپ', 'Left'),
  turnRight: makeText('راست', 'Right'),
  pickUp: makeText('بردار', 'Pick up'),
  putDown: makeText('بگذار', 'Put down'),
  paint: makeText('رنگ کن', 'Paint'),
  keys: makeText('یا با کلیدهای جهت‌نما + Space/Enter/P', 'or arrows + Space/Enter/P'),

  nextStep: makeText('راهنما — قدمِ بعدی', 'How to play — next step'),
  goal: makeText('سؤال', 'Goal'),
  hint: makeText('راهنما', 'Hint'),
  help: makeText('راهنما', 'Help'),
  getHelp: makeText('ازش کمک بگیر!', 'Get help here!'),
  show: makeText('نشونم بده — بکسی آروم اجراش می‌کنه', 'Show me — Bexi plays it slowly'),
  stuck: makeText('گیر کردی؟ 🎬 نشونم بده', 'Stuck? 🎬 Show me'),
  demo: makeText(
    'بکسی داره راهِ درست رو نشونت می‌ده… به خطِ روشنِ کد نگاه کن',
    'Bexi is showing you the way… watch the highlighted line',
  ),

  won: makeText('مرحله تمام شد!', 'Level complete!'),
  next: makeText('مرحله بعد', 'Next'),
  map: makeText('نقشه', 'Map'),

  backpack: makeText('کوله‌پشتی', 'Backpack'),
} as const satisfies Record<string, BilingualText>;
