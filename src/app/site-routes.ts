import { GAMES } from '../hub/games.ts';
import type { SitePage } from '../kit/site-page.ts';

/** The games that have an address. */
export const SITE_GAMES = GAMES.filter((game) => 'page' in game);
type GameKey = `games/${(typeof SITE_GAMES)[number]['id']}`;

const GAME_PAGES = Object.fromEntries(
  SITE_GAMES.map(({ id, page, card }) => [`games/${id}`, { ...page, h1: card.title.fa }]),
) as Record<GameKey, SitePage>;

/**
 * Every address of the web site. The page itself reads this table, and the build makes one page per
 * row and the site map from it. Where a path appears twice, the first row counts.
 */
export const SITE_ROUTES = {
  home: {
    path: '',
    title: 'بیتویل | آموزش برنامه‌نویسی با ربات برای بچه‌ها',
    description:
      'برنامه‌نویسی رو با ربات بکسی یاد بگیر: درس‌های قدم‌به‌قدم از اولین دستور تا پایتون، بازی‌های تیمی، ماجراجویی سه‌بعدی و لیدربورد.',
    h1: 'آموزش برنامه‌نویسی با ربات بکسی',
  },
  learn: {
    path: 'learn/',
    title: 'آموزش برنامه‌نویسی کودکان | بیتویل',
    description:
      'درس‌های برنامه‌نویسی در چهار سطح: تازه‌وارد (۵ تا ۸ سال)، پرایمری (۹ تا ۱۳ سال)، متوسطه (پایتون) و ادونس. قدم‌به‌قدم با بکسی کد بنویس.',
    h1: 'آموزش برنامه‌نویسی',
  },
  'learn/firstStep': {
    path: 'learn/first-steps/',
    title: 'درس‌های تازه‌وارد (۵ تا ۸ سال) | بیتویل',
    description:
      'اولین قدم‌های برنامه‌نویسی برای بچه‌های ۵ تا ۸ سال: جلو، چپ، راست و اولین حلقه‌ها با ربات بکسی.',
    h1: 'تازه‌وارد: اولین دستورها',
  },
  'learn/primary': {
    path: 'learn/primary/',
    title: 'درس‌های پرایمری (۹ تا ۱۳ سال) | بیتویل',
    description: 'حلقه، شرط و حسگر برای بچه‌های ۹ تا ۱۳ سال؛ پلی به پایتون با ربات بکسی.',
    h1: 'پرایمری: حلقه و شرط',
  },
  'learn/secondary': {
    path: 'learn/secondary/',
    title: 'درس‌های متوسطه و پایتون | بیتویل',
    description: 'پایتون واقعی برای نوجوان‌های ۱۴ تا ۱۶ سال: بکسی رو با کد پایتون هدایت کن.',
    h1: 'متوسطه: پایتون واقعی',
  },
  plan: {
    path: 'lesson-plan/',
    title: 'طرح درس کامل برنامه‌نویسی کودکان | بیتویل',
    description:
      'طرح درس کامل بیتویل برای معلم‌ها و پدر و مادرها: هفته‌به‌هفته، از اولین دستور تا پایتون.',
    h1: 'طرح درس کامل',
  },
  games: {
    path: 'games/',
    title: 'بازی‌های برنامه‌نویسی برای بچه‌ها | بیتویل',
    description:
      'بازی‌های برنامه‌نویسی: مسابقه‌ی گنج، فوتبال ربات‌ها، نقاشی تیمی، چشمک بزن و حفظ کن، ماجراجویی سه‌بعدی، مین‌یاب، شکارچی باگ و بیشتر؛ کنار هم یا آنلاین.',
    h1: 'بازی‌ها و ماجراجویی‌ها',
  },
  ...GAME_PAGES,
  workshop: {
    path: 'workshop/',
    title: 'کارگاه من: شخصی‌سازی و نقشه‌سازی | بیتویل',
    description: 'ربات خودت رو طراحی کن، نقشه‌ی خودت رو بساز و توی آزمایشگاه آزاد کد بنویس.',
    h1: 'کارگاه من',
  },
  leaderboard: {
    path: 'leaderboard/',
    title: 'لیدربورد و ایکسپی | بیتویل',
    description: 'بازی کن، ایکسپی بگیر و توی لیدربورد بیتویل بالا برو.',
    h1: 'لیدربورد',
  },
  classroom: {
    path: 'classroom/',
    title: 'کلاس من | بیتویل',
    description: 'کلاس مدرسه در بیتویل: پنل معلم و عضویت دانش‌آموزها.',
    h1: 'کلاس من',
  },
} as const satisfies Record<string, SitePage>;

export type SiteKey = keyof typeof SITE_ROUTES;

/** The keys in table order. */
export const SITE_KEYS = Object.keys(SITE_ROUTES) as SiteKey[];
