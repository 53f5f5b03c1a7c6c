/*
 * Builds the League 2 year by handing three sources to joinWeeks: the lesson table, the quizzes
 * and the texts written out here. The texts are keyed by week number, and each week has a title
 * and a goal in Persian (fa) and English (en). The join runs once, when the module is first
 * loaded, so importers share one result and both imported constants must be ready by then. The
 * lesson ids stay in their own table, so a lesson can be swapped without touching the wording, but
 * a change to what a week teaches concerns both places.
 */
import { joinWeeks } from '../league-week.ts';
import { LEAGUE2_QUIZZES } from './quizzes.ts';
import { LEAGUE2_WEEK_LESSONS } from './week-lessons.ts';

/**
 * The week number is the key, not the position: JavaScript lists integer keys in ascending order
 * however they are written. Keys run from 1 to 36 without a gap, one for each row of the lesson
 * table, so a new week needs a row there as well as an entry here. The order also carries the
 * teaching: week 3 brings the first loop, week 5 nests one in another, and week 8 relies on that
 * for its inner and outer loops. Persian goals speak as "we", while English ones start with a verb
 * and leave out the subject, as in "Counts steps".
 */
export const LEAGUE2_WEEKS = joinWeeks(LEAGUE2_WEEK_LESSONS, LEAGUE2_QUIZZES, {
  1: {
    title: { fa: 'دوباره در راه', en: 'On the road again' },
    goal: {
      fa: 'قدم‌ها و پیچ‌ها را روی نقشه بشماریم و از بین دیوارها رد شویم.',
      en: 'Counts steps and turns on the map and gets past walls.',
    },
  },
  2: {
    title: { fa: 'هزارتو و برداشتن', en: 'Mazes and pick-ups' },
    goal: {
      fa: 'راه هزارتو را با چشم پیدا کنیم و هر چیز را سر جای خودش برداریم.',
      en: 'Finds the way through a maze by eye and picks things up where they lie.',
    },
  },
  3: {
    title: { fa: 'اولین حلقه', en: 'The first loop' },
    goal: {
      fa: 'به جای دستورهای تکراری یک حلقه بنویسیم و عدد آن را پیدا کنیم.',
      en: 'Writes a loop in place of repeated commands and finds its number.',
    },
  },
  4: {
    title: { fa: 'شکار تکرار', en: 'Spot what repeats' },
    goal: {
      fa: 'تکه‌ای از راه را که تکرار می‌شود پیدا کنیم و در حلقه بگذاریم.',
      en: 'Finds the part of a way that repeats and puts it into a loop.',
    },
  },
  5: {
    title: { fa: 'حلقه در حلقه', en: 'A loop inside a loop' },
    goal: {
      fa: 'الگوهای رنگی را تکرار کنیم و با حلقه‌ای درون حلقه‌ی دیگر قاب بکشیم.',
      en: 'Repeats painted patterns and draws a frame with a loop inside a loop.',
    },
  },
  6: {
    title: { fa: 'زمین‌های بزرگ‌تر', en: 'Bigger fields' },
    goal: {
      fa: 'قدم، پیچ، برداشتن و حلقه را روی نقشه‌های بزرگ‌تر مرور کنیم.',
      en: 'Goes over steps, turns, pick-ups and loops on larger maps.',
    },
  },
  7: {
    title: { fa: 'پله و مارپیچ', en: 'Stairs and spirals' },
    goal: {
      fa: 'پله را با یک حلقه بکشیم و ضلع‌های مارپیچ را که کوتاه می‌شوند بشماریم.',
      en: 'Draws stairs with one loop and counts the shrinking sides of a spiral.',
    },
  },
  8: {
    title: { fa: 'دور مربع و مستطیل', en: 'Around a rectangle' },
    goal: {
      fa: 'هر ضلع را با حلقه‌ی درونی بکشیم و با حلقه‌ی بیرونی شکل را ببندیم.',
      en: 'Draws a side with the inner loop and closes the shape with the outer one.',
    },
  },
  9: {
    title: { fa: 'شکل‌های چندتکه', en: 'Shapes made of parts' },
    goal: {
      fa: 'شکل را به خط‌ها و ستون‌هایی ببُریم که برنامه‌ی یکسانی دارند.',
      en: 'Cuts a shape into lines and columns that share one program.',
    },
  },
  10: {
    title: { fa: 'رفت و برگشت', en: 'There and back' },
    goal: {
      fa: 'ردیف دوم را در راه برگشت بکشیم و همان تکه برنامه را به کار ببریم.',
      en: 'Paints the second row on the way back, with the same piece of program.',
    },
  },
  11: {
    title: { fa: 'رنگ‌های نوبتی', en: 'Colours take turns' },
    goal: {
      fa: 'رنگ‌ها را نوبتی بزنیم و الگو را در هر ردیف یک خانه جابه‌جا کنیم.',
      en: 'Lets colours take turns and shifts the pattern by one tile in each row.',
    },
  },
  12: {
    title: { fa: 'نقاشی خانه به خانه', en: 'Pictures tile by tile' },
    goal: {
      fa: 'تصویر را روی کاغذ شطرنجی طرح بزنیم و بعد خانه به خانه بکشیم.',
      en: 'Plans a picture on squared paper and then paints it tile by tile.',
    },
  },
  13: {
    title: { fa: 'اولین «اگر»', en: 'The first if' },
    goal: {
      fa: 'پیش از قدم بعدی جلوی بکسی را با حسگر نگاه کنیم و تصمیم بگیریم.',
      en: 'Looks ahead with a sensor and decides before taking the next step.',
    },
  },
  14: {
    title: { fa: 'حسگر زیر پا', en: 'The item sensor' },
    goal: {
      fa: 'پیش از برداشتن از حسگر بپرسیم که چیزی زیر پای بکسی هست یا نه.',
      en: 'Asks the sensor whether something is there before picking it up.',
    },
  },
  15: {
    title: { fa: 'اگر و وگرنه', en: 'If and else' },
    goal: {
      fa: 'برای هر دو حالت برنامه بنویسیم: وقتی شرط درست است و وقتی نیست.',
      en: 'Writes a program for both cases: the condition holds, or it does not.',
    },
  },
  16: {
    title: { fa: 'راه‌یابی چشم‌بسته', en: 'Finding the way blind' },
    goal: {
      fa: 'راه و چیزهای سر راه را با حسگر پیدا کنیم، نه با نگاه به نقشه.',
      en: 'Finds the way and what lies on it by sensors, not from the map.',
    },
  },
  17: {
    title: { fa: 'کنار دیوار', en: 'Along the wall' },
    goal: {
      fa: 'کنار دیوار بمانیم و سر هر ایستگاه گشت از حسگر کمک بگیریم.',
      en: 'Keeps close to a wall and asks the sensor at each stop of a patrol.',
    },
  },
  18: {
    title: { fa: 'آب، دیوار، جواهر', en: 'Water, walls and gems' },
    goal: {
      fa: 'برای آب، دیوار و جواهر حسگر درست را برداریم و کنار هم بگذاریم.',
      en: 'Chooses the sensor for water, walls and gems and uses them together.',
    },
  },
  19: {
    title: { fa: 'حلقه‌ی «تا_وقتی»', en: 'The while loop' },
    goal: {
      fa: 'بکسی را بدون شمردن قدم‌ها تا ته راه ببریم، حتی اگر راه بپیچد.',
      en: 'Takes Bexi to the end of a way without counting, even around a corner.',
    },
  },
  20: {
    title: { fa: 'برو تا لب آب', en: 'Up to the water' },
    goal: {
      fa: 'با «نه» بگوییم بکسی کجا بایستد و پیش از هر قدم آب را ببینیم.',
      en: 'Says with “not” where Bexi stops and looks out for water before each step.',
    },
  },
  21: {
    title: { fa: 'شرط در حلقه', en: 'An if inside a loop' },
    goal: {
      fa: 'قانونی بنویسیم که در هر دور حلقه از نو پرسیده می‌شود.',
      en: 'Writes a rule that is asked again in every round of the loop.',
    },
  },
  22: {
    title: { fa: 'هر چه سر راه است', en: 'Whatever lies ahead' },
    goal: {
      fa: 'تا ته راه برویم، هر خانه را نگاه کنیم و هر چه بود برداریم.',
      en: 'Drives to the end, checks every tile and picks up whatever is there.',
    },
  },
  23: {
    title: { fa: 'رنگ تا ته جاده', en: 'Paint to the end' },
    goal: {
      fa: 'جاده را بدون شمردن رنگ کنیم و خانه‌ی اول و آخر را جا نگذاریم.',
      en: 'Paints a road to its end without counting and misses no tile.',
    },
  },
  24: {
    title: { fa: 'هزارتوی بی‌عدد', en: 'Mazes without numbers' },
    goal: {
      fa: 'با حلقه و شرط از هزارتو رد شویم، بی‌آن‌که قدم‌ها را بشماریم.',
      en: 'Gets through mazes with loops and conditions, without counting steps.',
    },
  },
  25: {
    title: { fa: 'رفتن، برداشتن، رنگ', en: 'Drive, collect, paint' },
    goal: {
      fa: 'چند کار را در یک برنامه پشت سر هم بچینیم: رفتن، برداشتن و رنگ.',
      en: 'Puts several jobs into one program: driving, collecting and painting.',
    },
  },
  26: {
    title: { fa: 'کوتاه‌ترین گشت', en: 'The shortest tour' },
    goal: {
      fa: 'پیش از راه افتادن ترتیبی را پیدا کنیم که قدم‌های کمتری می‌خواهد.',
      en: 'Finds the order that takes the fewest steps before setting off.',
    },
  },
  27: {
    title: { fa: 'بکسی پیام می‌دهد', en: 'Bexi has a message' },
    goal: {
      fa: 'با «چاپ» پیام بنویسیم و بدانیم پیام کی و چند بار می‌آید.',
      en: 'Writes messages with “print” and knows when and how often they appear.',
    },
  },
  28: {
    title: { fa: 'اسمی برای یک عدد', en: 'A name for a number' },
    goal: {
      fa: 'به یک عدد اسم بدهیم و تغییرش را در ذهن دنبال کنیم.',
      en: 'Gives a number a name and follows its changes in the head.',
    },
  },
  29: {
    title: { fa: 'علامت در هزارتو', en: 'Marks in a maze' },
    goal: {
      fa: 'جاهایی را که بکسی رفته رنگ کنیم و با یک قانون از هزارتو رد شویم.',
      en: 'Paints the places already visited and gets through a maze with one rule.',
    },
  },
  30: {
    title: { fa: 'راه دراز، تکه‌تکه', en: 'A long way, in legs' },
    goal: {
      fa: 'راه دراز را تکه‌تکه بنویسیم و هر تکه را پیش از بعدی امتحان کنیم.',
      en: 'Writes a long way leg by leg and tries out each leg before the next.',
    },
  },
  31: {
    title: { fa: 'برج و قلعه', en: 'Towers and castles' },
    goal: {
      fa: 'ساختمان را اول به خط‌های صاف ببُریم و بعد برنامه‌ی هر خط را بنویسیم.',
      en: 'Cuts a building into straight lines first and then writes each of them.',
    },
  },
  32: {
    title: { fa: 'سفر روی نقشه‌ی بزرگ', en: 'Crossing large maps' },
    goal: {
      fa: 'از نقشه‌ی ۹ در ۹ مرحله به مرحله رد شویم و هر مرحله را جدا بنویسیم.',
      en: 'Crosses a map of 9 by 9 tiles in stages and writes one stage at a time.',
    },
  },
  33: {
    title: { fa: 'کوتاه‌ترین برنامه', en: 'The shortest program' },
    goal: {
      fa: 'همان کار را با دستورهای کمتر بنویسیم و خط‌های تکراری را پیدا کنیم.',
      en: 'Gets the same job done with fewer commands and spots repeated lines.',
    },
  },
  34: {
    title: { fa: 'دونقطه و تورفتگی', en: 'Colon and indentation' },
    goal: {
      fa: 'بلوک را به شکل پایتون بنویسیم: با دونقطه و تورفتگی، بدون آکولاد.',
      en: 'Writes blocks the Python way, with a colon and indentation, not braces.',
    },
  },
  35: {
    title: { fa: 'پروژه‌های شهر', en: 'Projects for the city' },
    goal: {
      fa: 'برج، پارک و سکوی قهرمانی را طراحی کنیم و به شکل تازه بنویسیم.',
      en: 'Plans a skyline, a park and a podium and writes them in the new form.',
    },
  },
  36: {
    title: { fa: 'امتحان‌های پایان سال', en: 'The final tests' },
    goal: {
      fa: 'بدون شمردن قدم‌ها از نقشه‌های بزرگ رد شویم و همه‌ی جواهرها را بیاوریم.',
      en: 'Crosses large maps without counting steps and brings every gem.',
    },
  },
});
