/*
 * Builds the league's 36 weeks from three sources that are kept apart: the lesson table, the
 * quizzes, and the bilingual titles and goals written here. joinWeeks receives all three in one
 * call while the module loads, so both imported constants have to be evaluated before this one.
 * The texts are keyed by week number, while the lesson table gives a week by its row, which means
 * that the two must be changed together. Moving week 12, for example, means moving row 12 of the
 * table as well as key 12 here, or the title would describe other lessons.
 */
import { joinWeeks } from '../league-week.ts';
import { LEAGUE3_QUIZZES } from './quizzes.ts';
import { LEAGUE3_WEEK_LESSONS } from './week-lessons.ts';

/**
 * Keys run from 1 to 36 without a gap, one for each row of the lesson table. JavaScript lists
 * integer keys in ascending order wherever they stand in the literal, so a week is moved by
 * changing its number, not its place. Each title and goal needs both fa and en. English goals
 * start with a verb and no subject ("Types commands"), while Persian ones say "we". Goals build on
 * earlier weeks: 33 mirrors the right-hand rule of 24, and 28 adds flags after the variables of
 * 25, so reordering weeks can break what a goal takes for granted.
 */
export const LEAGUE3_WEEKS = joinWeeks(LEAGUE3_WEEK_LESSONS, LEAGUE3_QUIZZES, {
  1: {
    title: { fa: 'اولین برنامه‌های تایپی', en: 'The first typed programs' },
    goal: {
      fa: 'دستورها را به ترتیب بنویسیم و چند قدم پشت سر هم را با یک عدد در پرانتز کوتاه کنیم.',
      en: 'Types commands in order and shortens several steps in a row to a number in parentheses.',
    },
  },
  2: {
    title: { fa: 'نیم‌دور و راه‌های چندتکه', en: 'Half-turns and routes of many legs' },
    goal: {
      fa: 'بکسی را با یک خط برگردانیم و در یک اجرا چند جواهر را به ترتیب مناسب برداریم.',
      en: 'Turns Bexi round in one line and collects several gems in a sensible order, all in one run.',
    },
  },
  3: {
    title: { fa: 'حلقه به جای کپی کردن', en: 'Loops instead of copied lines' },
    goal: {
      fa: 'خط‌های تکراری را پیدا کنیم و آن‌ها را با «تکرار»، دونقطه و تورفتگی کوتاه بنویسیم.',
      en: 'Finds repeated lines and shortens them with "repeat", a colon and an indented body.',
    },
  },
  4: {
    title: { fa: 'خواندن هزارتو', en: 'Reading a maze' },
    goal: {
      fa: 'پیش از نوشتن برنامه، گوشه‌های راه را علامت بزنیم و قدم‌های بینشان را بشماریم.',
      en: 'Marks the corners of a route and counts the steps between them before typing anything.',
    },
  },
  5: {
    title: { fa: 'حلقه‌ی تودرتو', en: 'Loops inside loops' },
    goal: {
      fa: 'پله و مربع را با حلقه‌ی تودرتو بنویسیم و بدانیم که حلقه‌ی داخلی در هر دور کامل اجرا می‌شود.',
      en: 'Writes stairs and squares with nested loops and knows that the inner loop is completed in every round.',
    },
  },
  6: {
    title: { fa: 'همه در یک برنامه', en: 'One longer program' },
    goal: {
      fa: 'راه، حلقه‌ی تودرتو و برداشتن جواهر را در یک برنامه‌ی بلندتر کنار هم بگذاریم.',
      en: 'Combines routes, nested loops and pick-ups in one longer program.',
    },
  },
  7: {
    title: { fa: 'تکرار به شکل پایتون', en: 'The for loop' },
    goal: {
      fa: 'حلقه‌ی شمارشی را به شکل پایتون بنویسیم و یک حلقه را بدنه‌ی حلقه‌ی دیگری کنیم.',
      en: 'Writes counted loops as Python does and makes one loop the body of another.',
    },
  },
  8: {
    title: { fa: 'مربع‌ها و گوشه‌هایشان', en: 'Squares and their corners' },
    goal: {
      fa: 'اندازه‌ی مربع را با عدد حلقه‌ی داخلی تعیین کنیم و سر هر گوشه یک کار را تکرار کنیم.',
      en: 'Sets the size of a square by the count of the inner loop and repeats a job at every corner.',
    },
  },
  9: {
    title: { fa: 'خط‌های مورب', en: 'Diagonal lines and stairs' },
    goal: {
      fa: 'خط مورب و پله را از قدم و پیچ بسازیم و بدانیم که حرکت‌ها یکی کمتر از خانه‌ها هستند.',
      en: 'Builds diagonals and stairs from steps and turns and knows that they take one move fewer than they have tiles.',
    },
  },
  10: {
    title: { fa: 'مسئله‌ی بزرگ، تکه‌های کوچک', en: 'Big problems, small parts' },
    goal: {
      fa: 'مسئله را به چند تکه‌ی نام‌دار تقسیم کنیم، هر تکه را با حلقه‌ای کوچک بنویسیم و به ترتیب اجرا کنیم.',
      en: 'Divides a problem into parts with names, writes a small loop for each and runs them in order.',
    },
  },
  11: {
    title: { fa: 'یک خانه در میان', en: 'Every other tile' },
    goal: {
      fa: 'با قدم دوتایی یک خانه در میان کار کنیم و با جابه‌جا کردن ردیف‌ها نقش شطرنجی بسازیم.',
      en: 'Works on every other tile with double steps and makes a checked pattern by shifting rows.',
    },
  },
  12: {
    title: { fa: 'نقش‌های بزرگ', en: 'Large patterns' },
    goal: {
      fa: 'در یک نقش بزرگ تکه‌ی تکراری را پیدا کنیم و بخش‌های جدا از هم را در یک برنامه بکشیم.',
      en: 'Finds the piece that repeats in a large pattern and draws independent parts in one program.',
    },
  },
  13: {
    title: { fa: 'اولین حسگر', en: 'The first sensor' },
    goal: {
      fa: 'پیش از قدم برداشتن با «اگر» بپرسیم که جلو دیوار هست یا نه، و لبه‌ی نقشه را هم دیوار حساب کنیم.',
      en: 'Uses "if" to ask for a wall before taking a step and counts the edge of the map as a wall.',
    },
  },
  14: {
    title: { fa: 'حلقه‌ی «تا_وقتی»', en: 'The while loop' },
    goal: {
      fa: 'به جای شمردن قدم‌ها، حلقه‌ای بنویسیم که شرطش پیش از هر دور از نو پرسیده می‌شود.',
      en: 'Writes a loop whose condition is asked anew before every round, instead of counting steps.',
    },
  },
  15: {
    title: { fa: 'جای ایستادن', en: 'Where to stop' },
    goal: {
      fa: 'شرط حلقه را از روی جایی انتخاب کنیم که بکسی باید آن‌جا بایستد.',
      en: 'Chooses the condition of a loop by the place where Bexi has to stop.',
    },
  },
  16: {
    title: { fa: 'حلقه‌هایی که گیر می‌کنند', en: 'Loops that hang' },
    goal: {
      fa: 'بفهمیم که یک حلقه چرا تمام نمی‌شود و در بدنه‌اش چیزی بنویسیم که شرط را عوض کند.',
      en: 'Sees why a loop never ends and puts something into its body that changes the condition.',
    },
  },
  17: {
    title: { fa: 'قلم‌مو روی زمین', en: 'The brush stays down' },
    goal: {
      fa: 'قلم‌مو را یک بار پایین بگذاریم و طول هر خط را به حلقه‌ای با حسگر بسپاریم.',
      en: 'Puts the brush down once and lets sensor loops decide how long each line gets.',
    },
  },
  18: {
    title: { fa: 'برنامه‌ی بدون عدد', en: 'Programs without numbers' },
    goal: {
      fa: 'با «اگر» و «وگرنه» در هر دور یکی از دو کار را انتخاب کنیم و حلقه را تا هدف ادامه بدهیم.',
      en: 'Chooses one of two actions a round with "if" and "else" and keeps the loop going until the target.',
    },
  },
  19: {
    title: { fa: 'زیر پا و توی دست', en: 'Underfoot and in the hand' },
    goal: {
      fa: 'با حسگر بپرسیم که زیر پای بکسی چیزی هست یا نه و دستش پر است یا خالی.',
      en: 'Asks sensors whether something lies under Bexi and whether she is holding anything.',
    },
  },
  20: {
    title: { fa: 'شرط توی حلقه', en: 'An if inside a while' },
    goal: {
      fa: 'در هر دور حلقه یک شرط را بسنجیم و خانه‌ی آخر را بعد از حلقه جدا بررسی کنیم.',
      en: 'Tests a condition in every round of a loop and checks the last tile separately after it.',
    },
  },
  21: {
    title: { fa: 'برو تا نشانه', en: 'Drive until the sign' },
    goal: {
      fa: 'حلقه را با یک نشانه تمام کنیم: جواهر، رنگ یا هدف.',
      en: 'Ends a loop at a sign: a gem, a colour or the target.',
    },
  },
  22: {
    title: { fa: 'سه حالت یا بیشتر', en: 'Three cases or more' },
    goal: {
      fa: 'شرط‌ها را تودرتو بنویسیم و بعد آن‌ها را با «وگرنه اگر» به یک زنجیره تبدیل کنیم.',
      en: 'Nests conditions and then turns them into a chain with "elif".',
    },
  },
  23: {
    title: { fa: 'ترکیب حلقه و شرط', en: 'Combining loops and tests' },
    goal: {
      fa: 'حلقه‌های پشت سر هم و حلقه‌های تودرتو را با حسگر و شرط ترکیب کنیم.',
      en: 'Combines loops in a row and nested loops with sensors and conditions.',
    },
  },
  24: {
    title: { fa: 'دست راست روی دیوار', en: 'The right hand on the wall' },
    goal: {
      fa: 'با قانون دست راست از هزارتویی بیرون بیاییم که نقشه‌اش را نمی‌دانیم.',
      en: 'Gets out of an unknown maze by the right-hand rule.',
    },
  },
  25: {
    title: { fa: 'متغیرها', en: 'Variables' },
    goal: {
      fa: 'متغیر بسازیم، مقدارش را چاپ کنیم و با آن در یک شرط تصمیم بگیریم.',
      en: 'Creates a variable, prints its value and lets it decide a condition.',
    },
  },
  26: {
    title: { fa: 'شمردن با متغیر', en: 'Counting with a variable' },
    goal: {
      fa: 'بعد از هر جواهر شمارنده را یکی بیشتر کنیم و در پایان گزارش بدهیم.',
      en: 'Raises a counter after every gem and reports the total at the end.',
    },
  },
  27: {
    title: { fa: 'حسگرهایی که عدد می‌دهند', en: 'Sensors that give numbers' },
    goal: {
      fa: 'حلقه را با شماره‌ی ستون، شماره‌ی ردیف یا فاصله تا مانع بعدی تمام کنیم.',
      en: 'Ends loops by the number of the column, the number of the row or the distance ahead.',
    },
  },
  28: {
    title: { fa: 'پرچم و رد رنگ', en: 'Flags and painted tracks' },
    goal: {
      fa: 'با پرچم ۰ و ۱ و با رنگ روی زمین به یاد بسپاریم که چه کاری انجام شده و بکسی کجا بوده است.',
      en: 'Uses flags of 0 and 1 and paint on the floor to remember what is done and where Bexi has been.',
    },
  },
  29: {
    title: { fa: 'خطایابی با پیام', en: 'Debugging with messages' },
    goal: {
      fa: 'با چاپ کردن پیام بفهمیم که کدام شاخه اجرا شده و برنامه تا کجا پیش رفته است.',
      en: 'Finds out by printed messages which branch ran and how far the program got.',
    },
  },
  30: {
    title: { fa: 'مأموریت بزرگ فصل', en: 'One mission with everything' },
    goal: {
      fa: 'متغیر، شمارنده، پرچم، حسگرهای عددی و پیام را در یک مأموریت به کار بگیریم.',
      en: 'Uses variables, counters, flags, number sensors and messages in a single mission.',
    },
  },
  31: {
    title: { fa: 'از حفظ', en: 'From memory' },
    goal: {
      fa: 'حلقه‌های ساده و تودرتو را بدون کمک و بدون نگاه کردن به نمونه بنویسیم.',
      en: 'Writes simple and nested loops without help and without looking at an example.',
    },
  },
  32: {
    title: { fa: 'فرمان رنگ‌ها', en: 'Colours give the orders' },
    goal: {
      fa: 'با رنگ زیر پای بکسی یکی از چند شاخه را انتخاب کنیم.',
      en: 'Chooses between several branches by the colour under Bexi.',
    },
  },
  33: {
    title: { fa: 'دست چپ روی دیوار', en: 'The left hand on the wall' },
    goal: {
      fa: 'قانون دست راست را قرینه کنیم و سر راه همه‌ی جواهرها را برداریم.',
      en: 'Mirrors the right-hand rule and picks up every gem on the way.',
    },
  },
  34: {
    title: { fa: 'یک مرحله، چند بار', en: 'One stage, many times' },
    goal: {
      fa: 'مأموریت بلند را به یک مرحله خلاصه کنیم و آن را با حلقه تکرار کنیم.',
      en: 'Reduces a long mission to one stage and repeats it with a loop.',
    },
  },
  35: {
    title: { fa: 'نقاشی خط به خط', en: 'Pictures line by line' },
    goal: {
      fa: 'یک تصویر را به خط‌های راست و مورب تقسیم کنیم و برای هر کدام یک حلقه بنویسیم.',
      en: 'Divides a picture into straight and diagonal lines and writes one loop for each.',
    },
  },
  36: {
    title: { fa: 'پروژه‌ی پایانی', en: 'The final project' },
    goal: {
      fa: 'حلقه‌ی شمارشی، حلقه‌ی حسگردار و شرط را در یک برنامه‌ی بزرگ کنار هم بگذاریم و آن را روی هدف تمام کنیم.',
      en: 'Puts a counted loop, sensor loops and tests together in one large program and ends it on the target.',
    },
  },
});
