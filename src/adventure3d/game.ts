/*
 * Describes the adventure to the rest of the site: its id, route, page texts and card. `as const
 * satisfies Game` checks the shape and still keeps the literal types.
 */
import type { Game } from '../gamekit/game.ts';

/**
 * The number of levels is written out by hand in the page description and in both card texts, so a
 * longer or shorter road means changing all three.
 */
export const adventure3d = {
  id: '3d',
  route: { name: 'bexi3d' },
  page: {
    path: 'games/3d-adventure/',
    title: 'ماجراجویی سه‌بعدی بکسی | بیتویل',
    description: 'یک دنیای سه‌بعدی با ۹۲ مرحله: مأموریت، حرکت و مبارزه با کد.',
  },
  card: {
    img: 'illustrations/home-3d-adventure.png',
    tone: '#4338ca',
    tag: { fa: '🧊 بازی سه‌بعدی', en: '🧊 3D game' },
    title: { fa: 'ماجراجویی سه‌بعدی', en: '3D adventure' },
    desc: {
      fa: 'مأموریت، حرکت و مبارزه در دنیایی بزرگ با ۹۲ مرحله.',
      en: 'Missions, movement and battles across a 92-level world.',
    },
  },
} as const satisfies Game;
