import type { Game } from '../gamekit/game.ts';

export const mainStory = {
  id: 'main',
  route: { name: 'journey' },
  needsProfile: true,
  page: {
    path: 'games/bexi-story/',
    title: 'قصه‌های بکسی: داستان دوبعدی | بیتویل',
    description: 'یک داستان تعاملی با تمرین‌های کدنویسی و شخصیت‌های دوست‌داشتنی.',
  },
  card: {
    img: 'illustrations/home-bexi-stories.png',
    tone: '#be123c',
    tag: { fa: '📖 داستان دوبعدی', en: '📖 2D story' },
    title: { fa: 'قصه‌های بکسی', en: 'Bexi stories' },
    desc: {
      fa: 'داستان تعاملی با تمرین‌های کدنویسی و شخصیت‌های دوست‌داشتنی.',
      en: 'Interactive stories with coding challenges and lovable characters.',
    },
  },
} as const satisfies Game;

export const secondChapter = {
  id: 'bexi-ch2',
  route: { name: 'journey', track: 'bexi-ch2' },
  needsProfile: true,
  isSequel: true,
  card: {
    ...mainStory.card,
    tag: { fa: '📖 داستان دوبعدی · فصل ۲', en: '📖 2D story · ch. 2' },
    title: { fa: 'ماجرای بکسی (فصل ۲)', en: 'Bexi’s adventure (chapter 2)' },
    desc: {
      fa: 'داستان دوبعدی، ادامه: دوست‌های تازه، کشف‌های تازه.',
      en: '2D story continued: new friends and discoveries.',
    },
  },
} as const satisfies Game;
