import { makeText } from '../../../../kit/text.ts';
import type { StoryAct } from '../../story.ts';

export const CITY_ACT: StoryAct = {
  number: 11,
  title: makeText('بکسی و شهر', 'Bexi and the City'),
  description: makeText(
    'صاعقه کامپیوترِ مرکزیِ شهر رو سوزونده و همه‌ی ربات‌ها خوابیدن — یکی‌یکی بیدارشون کن',
    "Lightning fried the city's central computer and every robot fell asleep — wake them one by one",
  ),
  emoji: '🌧️',
  themeColor: '#075985',
};
