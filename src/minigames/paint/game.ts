import type { Game } from '../../gamekit/game.ts';

export const paint = {
  id: 'paint',
  route: { name: 'paint' },
  page: {
    path: 'games/team-painting/',
    title: 'نقاشی تیمی با ربات | بیتویل',
    description:
      'هر ربات یک رنگ! با جلو، عقب، چپ و راست با هم یک شکل بکشید؛ رنگ‌ها قاطی می‌شن و امتیاز، درصد شباهت به طرحه.',
  },
  card: {
    img: 'illustrations/home-team-painting.svg',
    tone: '#be185d',
    tag: { fa: '🎨 تیمی · ۱ تا ۴ نفر · آنلاین', en: '🎨 Team · 1–4 players · online' },
    title: { fa: 'نقاشی تیمی', en: 'Team Painting' },
    desc: {
      fa: 'هر ربات یه رنگ، هر جا رد شه رنگ می‌ذاره. با هم قلب، خونه یا ستاره بکشید؛ رنگ‌ها قاطی می‌شن. امتیاز = درصد تطابق. حالت آزاد هم داره.',
      en: 'One colour per robot; every cell it crosses gets painted. Paint a heart, a house or a star together; colours mix. Score = how well it matches. Free mode too.',
    },
  },
} as const satisfies Game;
