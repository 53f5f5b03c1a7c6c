/*
 * Builds the week list of league 1 once, when the module loads, from three sources that are kept
 * apart: the lessons, the quizzes and the wording written here. The wording is a table keyed by
 * week number, in which each entry pairs a short title with a learning goal, both in Persian and
 * English. All three go to joinWeeks in a single call, and its result is the sole export. No
 * lesson or quiz content is held here, so a change to the table alters what a week is called and
 * what it promises, not the tasks or questions themselves.
 */
import { joinWeeks } from '../league-week.ts';
import { LEAGUE1_QUIZZES } from './quizzes.ts';
import { LEAGUE1_WEEK_LESSONS } from './week-lessons.ts';

/**
 * Keys run from 1 to 36 without a gap, and the number alone ties an entry to its week: JavaScript
 * enumerates integer keys in ascending order, so moving a block within the literal changes
 * nothing, while renumbering it does. The goals build on each other: steps and turns up to week 6,
 * gems and carrying from 7, paint from 10, repeats from 13. Swapping 13 and 16, for example, would
 * ask for a frame drawn with a repeat before the first repeat is introduced. English goals leave
 * out the subject ("Counts the steps"), whereas the Persian ones speak as "we"; new entries need
 * both forms.
 */
export const LEAGUE1_WEEKS = joinWeeks(LEAGUE1_WEEK_LESSONS, LEAGUE1_QUIZZES, {
  1: {
    title: { fa: 'قدم به قدم', en: 'Step by step' },
    goal: {
      fa: 'قدم‌ها را بشماریم و بکسی را درست روی هدف برسانیم.',
      en: 'Counts the steps and brings Bexi exactly to the target.',
    },
  },
  2: {
    title: { fa: 'پیچ به راست', en: 'Turning right' },
    goal: {
      fa: 'بکسی را به راست بپیچانیم و بدانیم که پیچیدن قدم نیست.',
      en: 'Turns Bexi to the right and knows that a turn is not a step.',
    },
  },
  3: {
    title: { fa: 'پیچ به چپ', en: 'Turning left' },
    goal: {
      fa: 'چپ و راست بکسی را بشناسیم و با هر دو از گوشه‌ها و دیوارها رد شویم.',
      en: "Tells Bexi's left from her right and gets around corners and walls with both.",
    },
  },
  4: {
    title: { fa: 'زیگزاگ و پله', en: 'Zigzags and stairs' },
    goal: {
      fa: 'از قدم و پیچ زیگزاگ و پله بسازیم.',
      en: 'Builds zigzags and stairs from steps and turns.',
    },
  },
  5: {
    title: { fa: 'اولین هزارتوها', en: 'The first mazes' },
    goal: {
      fa: 'راه یک هزارتوی کوچک را اول با چشم پیدا کنیم و بعد برنامه را بچینیم.',
      en: 'Finds the way through a small maze by eye before building the program.',
    },
  },
  6: {
    title: { fa: 'همه‌ی حرکت‌ها', en: 'All the moves' },
    goal: {
      fa: 'قدم و پیچ را با هم به کار ببریم و از یک هزارتوی پیچ‌درپیچ بیرون بیاییم.',
      en: 'Puts steps and turns together and gets through a winding maze.',
    },
  },
  7: {
    title: { fa: 'جمع کردن جواهر', en: 'Picking up gems' },
    goal: {
      fa: 'بکسی را درست روی جواهر نگه داریم، آن را برداریم و راه را ادامه بدهیم.',
      en: 'Stops Bexi exactly on a gem, picks it up and drives on.',
    },
  },
  8: {
    title: { fa: 'همه در یک اجرا', en: 'Everything in one run' },
    goal: {
      fa: 'همه‌ی چیزهای یک نقشه را در یک اجرا جمع کنیم و هیچ‌کدام را جا نگذاریم.',
      en: 'Collects everything on a map in one run and leaves nothing behind.',
    },
  },
  9: {
    title: { fa: 'بردار، ببر، بگذار', en: 'Fetch and deliver' },
    goal: {
      fa: 'چیزی را برداریم، ببریم و سر جای درستش بگذاریم.',
      en: 'Picks something up, carries it and puts it down where it belongs.',
    },
  },
  10: {
    title: { fa: 'اولین رنگ‌ها', en: 'The first colours' },
    goal: {
      fa: 'خانه‌ی زیر بکسی را رنگ کنیم و بدانیم که رنگ کردن قدم نیست.',
      en: 'Paints the tile under Bexi and knows that painting is not a step.',
    },
  },
  11: {
    title: { fa: 'پاک کردن و شکل‌ها', en: 'Erasing and shapes' },
    goal: {
      fa: 'خانه‌ای را که اشتباهی رنگ شده پاک کنیم و مربع‌های کوچک و مرتب بکشیم.',
      en: 'Erases a tile painted by mistake and draws small, tidy squares.',
    },
  },
  12: {
    title: { fa: 'هر کار، یک دستور', en: 'Which command fits?' },
    goal: {
      fa: 'برای هر کار دستور درست را انتخاب کنیم: برداشتن، گذاشتن یا رنگ کردن.',
      en: 'Chooses the command that fits each job: picking up, putting down or painting.',
    },
  },
  13: {
    title: { fa: 'اولین «تکرار»', en: 'The first repeats' },
    goal: {
      fa: 'به جای چند «جلو» پشت سر هم، یک «جلو» در «تکرار» بگذاریم و عدد درستش را پیدا کنیم.',
      en: 'Puts one step into a repeat instead of building many, and finds the correct number for it.',
    },
  },
  14: {
    title: { fa: 'تکرار و جواهر', en: 'Repeats for gems' },
    goal: {
      fa: 'جواهرهایی را که فاصله‌شان یکی است با یک «تکرار» جمع کنیم.',
      en: 'Collects evenly spaced gems with one repeat.',
    },
  },
  15: {
    title: { fa: 'خط‌های بلند رنگی', en: 'Long painted lines' },
    goal: {
      fa: 'با رنگ و قدم در یک «تکرار»، خطی به هر درازا بکشیم.',
      en: 'Draws a line of any length from paint and a step in one repeat.',
    },
  },
  16: {
    title: { fa: 'قاب و مربع', en: 'Frames and squares' },
    goal: {
      fa: 'یک طرف قاب را بسازیم و با «تکرار» هر چهار طرف را بکشیم.',
      en: 'Builds one side of a frame and draws all four with a repeat.',
    },
  },
  17: {
    title: { fa: 'یک پله، چند بار', en: 'One stair, many times' },
    goal: {
      fa: 'یک پله را درست بسازیم و با «تکرار» از آن راه‌پله درست کنیم.',
      en: 'Builds one stair well and turns it into a staircase with a repeat.',
    },
  },
  18: {
    title: { fa: 'تکرار در همه‌جا', en: 'Repeats everywhere' },
    goal: {
      fa: 'تشخیص بدهیم کدام دستور داخل «تکرار» جا دارد و کدام بیرون آن.',
      en: 'Tells which commands belong inside a repeat and which outside.',
    },
  },
  19: {
    title: { fa: 'الگوی دو رنگ', en: 'Patterns of two colours' },
    goal: {
      fa: 'دو رنگ را یکی در میان بزنیم و بدانیم رنگ بعدی کدام است.',
      en: 'Lets two colours take turns and knows which one comes next.',
    },
  },
  20: {
    title: { fa: 'پرچم و صفحه‌ی شطرنجی', en: 'Flags and checkerboards' },
    goal: {
      fa: 'ردیف‌های رنگی را زیر هم بکشیم و از آن‌ها پرچم و صفحه‌ی شطرنجی بسازیم.',
      en: 'Paints coloured rows below each other and makes flags and checkerboards of them.',
    },
  },
  21: {
    title: { fa: 'دور مستطیل', en: 'Around a rectangle' },
    goal: {
      fa: 'طرف دراز و طرف کوتاه را از هم جدا بشماریم و دور مستطیل را رنگ کنیم.',
      en: 'Counts long and short sides separately and paints around a rectangle.',
    },
  },
  22: {
    title: { fa: 'مارپیچ، خط به خط', en: 'Spirals, line by line' },
    goal: {
      fa: 'هر خط را از ته خط قبلی شروع کنیم و خط به خط مارپیچ بکشیم.',
      en: 'Begins each line where the last one ended and so draws a spiral.',
    },
  },
  23: {
    title: { fa: 'حرف‌های بزرگ', en: 'Big letters' },
    goal: {
      fa: 'حرف را به خط‌های ایستاده و خوابیده تقسیم کنیم و آن‌ها را یکی‌یکی بکشیم.',
      en: 'Sees the straight lines in a letter and paints them one by one.',
    },
  },
  24: {
    title: { fa: 'پروژه‌ی نقاشی', en: 'The painting project' },
    goal: {
      fa: 'همه‌ی زمین، گوشه‌ها یا دور آن را رنگ کنیم و برای هر کدام راه مناسبی پیدا کنیم.',
      en: 'Paints a whole field, its corners or its edge and chooses a fitting way for each.',
    },
  },
  25: {
    title: { fa: 'دیوار سر راه', en: 'Walls in the way' },
    goal: {
      fa: 'طرف باز دیوار را پیدا کنیم و دیوار را از همان‌جا دور بزنیم.',
      en: 'Finds the open end of a wall and gets around it there.',
    },
  },
  26: {
    title: { fa: 'اول همه‌ی نقشه', en: 'The whole map first' },
    goal: {
      fa: 'پیش از حرکت همه‌ی نقشه را نگاه کنیم و بگوییم کدام جواهر اول می‌آید.',
      en: 'Looks at the whole map before setting off and says which gem comes first.',
    },
  },
  27: {
    title: { fa: 'رودخانه و پل', en: 'Rivers and bridges' },
    goal: {
      fa: 'بدانیم که آب راه را می‌بندد و بکسی را از روی پل رد کنیم.',
      en: 'Knows that water blocks the way and takes Bexi across the bridge.',
    },
  },
  28: {
    title: { fa: 'چند کار با هم', en: 'Several jobs in one' },
    goal: {
      fa: 'در یک مأموریت هم از کنار دیوارها راه پیدا کنیم، هم جواهر برداریم یا رنگ بزنیم.',
      en: 'Gets past walls and also picks up gems or paints, all in one mission.',
    },
  },
  29: {
    title: { fa: 'تکه به تکه', en: 'Part by part' },
    goal: {
      fa: 'راه دراز را چند تکه کنیم و هر تکه را جدا بسازیم و امتحان کنیم.',
      en: 'Cuts a long way into parts, then builds and tries out each of them.',
    },
  },
  30: {
    title: { fa: 'آزمون راه‌یابی', en: 'The pathfinder test' },
    goal: {
      fa: 'روی نقشه‌ای با دیوار، آب و جواهر، تنها راهش را پیدا کنیم.',
      en: 'Finds the way alone on a map full of walls, water and gems.',
    },
  },
  31: {
    title: { fa: 'شهر بکسی', en: "Bexi's city" },
    goal: {
      fa: 'یک کار بزرگ را به چند کار کوچک تقسیم کنیم: خیابان، سقف‌ها و دیوار شهر.',
      en: 'Turns one big project into small ones: a street, the roofs and the city wall.',
    },
  },
  32: {
    title: { fa: 'حرف اول اسم من', en: 'My own first letter' },
    goal: {
      fa: 'حرف اول یک اسم را با خط‌های راست بکشیم.',
      en: 'Paints the first letter of a name with straight lines.',
    },
  },
  33: {
    title: { fa: 'بکسی، پیک شهر', en: 'Bexi the courier' },
    goal: {
      fa: 'بسته را برداریم، از کنار دیوارها بگذرانیم و به صاحبش برسانیم.',
      en: 'Picks up a parcel, gets it past the walls and delivers it.',
    },
  },
  34: {
    title: { fa: 'جواهر در همه‌جا', en: 'Gems everywhere' },
    goal: {
      fa: 'جواهرهای یک ردیف، چند گوشه و سرانجام همه‌ی نقشه را با ترتیبی مناسب جمع کنیم.',
      en: 'Collects the gems of a row, of the corners and at last of a whole map, in a sensible order.',
    },
  },
  35: {
    title: { fa: 'آماده برای جشن', en: 'Ready for the party' },
    goal: {
      fa: 'خط و الگوهای یک‌درمیان را به کار ببریم و رومیزی، بادکنک و چراغ بکشیم.',
      en: 'Uses lines and patterns with gaps to paint a tablecloth, balloons and lights.',
    },
  },
  36: {
    title: { fa: 'جشن پایان سال', en: 'The grand finale' },
    goal: {
      fa: 'قدم، پیچ، برداشتن و «تکرار» را در یک مأموریت بزرگ کنار هم بگذاریم.',
      en: 'Puts steps, turns, pick-ups and repeats together in one big mission.',
    },
  },
});
