/*
 * Describes the inventor act; scene modules copy its number into their scenes, so a renumbering
 * starts here.
 */
import { makeText } from '../../../../kit/text.ts';
import type { StoryAct } from '../../story.ts';

export const INVENTOR_ACT: StoryAct = {
  number: 9,
  title: makeText('بکسی مخترع', 'Bexi the Inventor'),
  description: makeText(
    'باتری بیپ داره تموم می‌شه — کارخانه‌ی خاموش رو اتاق به اتاق روشن کن',
    "Beep's battery is dying — wake the silent factory, room by room",
  ),
  emoji: '🔧',
  themeColor: '#7c2d12',
};
