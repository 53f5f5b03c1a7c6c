/*
 * Holds the act record of the detective story in a module with no scene imports, so scene modules
 * can read it without an import cycle.
 */
import { makeText } from '../../../../kit/text.ts';
import type { StoryAct } from '../../story.ts';

/**
 * Scenes copy number into their act field, so a change here reaches them too.
 */
export const DETECTIVE_ACT: StoryAct = {
  number: 10,
  title: makeText('بکسی کارآگاه', 'Bexi the Detective'),
  description: makeText(
    'عقربه‌های طلاییِ برجِ ساعت غیب شدن — سرنخ‌ها رو از بام‌ها تا نوکِ برج دنبال کن',
    "The clock tower's golden hands are gone — follow the clues from the rooftops to the top of the tower",
  ),
  emoji: '🔍',
  themeColor: '#1e1b4b',
};
