/** A page of the web site: its address below the site's base, and what search results show. */
export interface SiteRoute {
  /** Ends with "/"; empty for the start page. */
  readonly path: string;
  readonly title: string;
  readonly description: string;
  readonly h1: string;
}

/**
 * Every address of the web site. The page itself reads this table, and the build writes one page a
 * row and the site map from it. Where a path appears twice, the first row answers.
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
      'طرح درس کامل ویمبی برای معلم‌ها و پدر و مادرها: هفته‌به‌هفته، از اولین دستور تا پایتون.',
    h1: 'طرح درس کامل',
  },
  games: {
    path: 'games/',
    title: 'بازی‌های برنامه‌نویسی برای بچه‌ها | بیتویل',
    description:
      'بازی‌های برنامه‌نویسی: مسابقه‌ی گنج، فوتبال ربات‌ها، نقاشی تیمی، چشمک بزن و حفظ کن، ماجراجویی سه‌بعدی، مین‌یاب، شکارچی باگ و بیشتر؛ کنار هم یا آنلاین.',
    h1: 'بازی‌ها و ماجراجویی‌ها',
  },
  'games/treasure': {
    path: 'games/treasure-race/',
    title: 'مسابقه‌ی گنج: بازی تیمی برنامه‌نویسی | بیتویل',
    description:
      'یک ماز بزرگ، یک گنج و تا ۱۰ ربات! هر کس با جلو، عقب، چپ و راست برنامه می‌نویسه و همه با هم اجرا می‌شن؛ کنار هم روی صفحه‌ی لمسی بزرگ یا آنلاین.',
    h1: 'مسابقه‌ی گنج',
  },
  'games/football': {
    path: 'games/robot-football/',
    title: 'فوتبال ربات‌ها: بازی برنامه‌نویسی | بیتویل',
    description:
      'هر دور ۴ دستور، همه هم‌زمان. با ربات توپ رو هل بده و گل بزن؛ یک‌به‌یک یا دو‌به‌دو، کنار هم یا آنلاین.',
    h1: 'فوتبال ربات‌ها',
  },
  'games/paint': {
    path: 'games/team-painting/',
    title: 'نقاشی تیمی با ربات | بیتویل',
    description:
      'هر ربات یک رنگ! با جلو، عقب، چپ و راست با هم یک شکل بکشید؛ رنگ‌ها قاطی می‌شن و امتیاز، درصد شباهت به طرحه.',
    h1: 'نقاشی تیمی',
  },
  'games/blink': {
    path: 'games/blink-memory/',
    title: 'چشمک بزن، حفظ کن: بازی حافظه و کد | بیتویل',
    description: 'مسیر چند ثانیه روشن می‌شه و بعد خاموش. از حفظ، با دستورها همون مسیر رو برو.',
    h1: 'چشمک بزن، حفظ کن',
  },
  'games/party': {
    path: 'games/party/',
    title: 'دورهمی بکسی: بازی ماز ۱ تا ۴ نفره | بیتویل',
    description:
      'بازی‌های ماز برای ۱ تا ۴ نفر پای یک کامپیوتر: راهبند، تاس و ماز. نقشه‌ی خودت رو هم بساز.',
    h1: 'دورهمی بکسی',
  },
  'games/mines': {
    path: 'games/mine-hunter/',
    title: 'بکسی مین‌یاب: مین‌یاب با کد | بیتویل',
    description: 'مین‌ها قایم شدن! با حسگر و شرط پیداشون کن و خنثی‌شون کن؛ ۱۳ مرحله.',
    h1: 'بکسی مین‌یاب',
  },
  'games/bugs': {
    path: 'games/bug-hunter/',
    title: 'بکسی شکارچی باگ: پیدا کردن باگ | بیتویل',
    description: 'یک خط از کد خرابه. مثل یک کارآگاه پیداش کن و درستش کن؛ ۱۲ مرحله‌ی رفع باگ.',
    h1: 'بکسی شکارچی باگ',
  },
  'games/3d': {
    path: 'games/3d-adventure/',
    title: 'ماجراجویی سه‌بعدی بکسی | بیتویل',
    description: 'یک دنیای سه‌بعدی با ۹۲ مرحله: مأموریت، حرکت و مبارزه با کد.',
    h1: 'ماجراجویی سه‌بعدی',
  },
  'games/vimby3d': {
    path: 'games/bexi-runs/',
    title: 'بکسی می‌دوه: رانر سه‌بعدی | بیتویل',
    description: 'بدو، بپر، سُر بخور و صندوق‌های «؟» رو با سؤال پایتون بشکن؛ ۳ مرحله‌ی سه‌بعدی.',
    h1: 'بکسی می‌دوه',
  },
  'games/island': {
    path: 'games/variable-island/',
    title: 'جزیره‌ی متغیرها: بازی سه‌بعدی | بیتویل',
    description:
      'یک جزیره‌ی سه‌بعدی باز که خط‌های کد توش پخش شدن؛ هر کدوم رو برداری، یک قدرت تازه می‌گیری.',
    h1: 'جزیره‌ی متغیرها',
  },
  'games/crashball': {
    path: 'games/crash-ball/',
    title: 'توپ‌بازی بکسی | بیتویل',
    description:
      'چهار ربات، چهار دروازه و توپ‌هایی که تندتر می‌شن؛ تنها یا آنلاین با دوست‌هات بازی کن.',
    h1: 'توپ‌بازی بکسی',
  },
  'games/main': {
    path: 'games/bexi-story/',
    title: 'قصه‌های بکسی: داستان دوبعدی | بیتویل',
    description: 'یک داستان تعاملی با تمرین‌های کدنویسی و شخصیت‌های دوست‌داشتنی.',
    h1: 'قصه‌های بکسی',
  },
  'games/journeys': {
    path: 'games/forest-story/',
    title: 'بکسی و داستان جنگل: پلتفرمر | بیتویل',
    description: 'یک پلتفرمر دوبعدی: بدو، بپر و باگ‌ها رو با حباب کد بترکون؛ ۴ فصل و ۴۰ مرحله.',
    h1: 'بکسی و داستان جنگل',
  },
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
} as const satisfies Record<string, SiteRoute>;

export type SiteKey = keyof typeof SITE_ROUTES;

/** The keys in table order. */
export const SITE_KEYS = Object.keys(SITE_ROUTES) as SiteKey[];
