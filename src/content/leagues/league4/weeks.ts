/*
 * Builds the weekly programme of league 4 by joining three sources: the lesson table, the quizzes,
 * and the titles and goals written out here. The entries hold only text, in Persian and English
 * side by side; which lessons a week contains and what its quiz asks are settled in the two
 * imported modules. The three have to agree on the week, so a topic that moves to another week
 * takes its table row and its quiz along. The join happens once, when the module loads.
 */
import { joinWeeks } from '../league-week.ts';
import { LEAGUE4_QUIZZES } from './quizzes.ts';
import { LEAGUE4_WEEK_LESSONS } from './week-lessons.ts';

/**
 * Keys run from 1 to 36 without a gap, and leagues.test.ts takes six of them to a chapter: week 7
 * opens chapter 2, since 7 / 6 rounds up to 2. A title or goal may not repeat another text of the
 * league, including lesson titles and quiz questions. Persian text must stay free of Latin letters
 * and of the digits 0 to 9, so numbers there are spelt out or set in Persian digits; English text
 * may use plain digits, as the goal of week 22 does, but no Persian letters.
 */
export const LEAGUE4_WEEKS = joinWeeks(LEAGUE4_WEEK_LESSONS, LEAGUE4_QUIZZES, {
  1: {
    title: { fa: 'اندازه‌ی برنامه', en: 'How long is a program?' },
    goal: {
      fa: 'طول کوتاه‌ترین برنامه را پیش از نوشتن حساب کنیم: یک دستور برای هر تکه‌ی صاف و یکی برای هر پیچ.',
      en: 'Works out the length of the shortest program before writing it: one command for each straight stretch and one for each turn.',
    },
  },
  2: {
    title: { fa: 'شکار تکرار', en: 'Hunting for loops' },
    goal: {
      fa: 'در یک برنامه‌ی بلند تکه‌ی تکراری را پیدا کنیم و جایی ببُریم که کمترین خط بیرون حلقه بماند.',
      en: 'Finds the piece that repeats in a long program and cuts it so that as little as possible remains outside the loop.',
    },
  },
  3: {
    title: { fa: 'عددهای حلقه', en: 'The numbers of a loop' },
    goal: {
      fa: 'با یک عدد شکل راه را عوض کنیم و ببینیم کدام تکه‌ها در یک حلقه‌ی ساده جا نمی‌شوند.',
      en: 'Changes the shape of a way with one number and sees which pieces do not fit into a single plain loop.',
    },
  },
  4: {
    title: { fa: 'قدم‌ها و دستورها', en: 'Steps and commands' },
    goal: {
      fa: 'پیش از انتخاب راه، دو خرج را جدا بشماریم: قدم‌های ربات و دستورهای برنامه.',
      en: 'Counts two costs separately before choosing a way: the steps of the robot and the commands of the program.',
    },
  },
  5: {
    title: { fa: 'زور حلقه', en: 'The power of a loop' },
    goal: {
      fa: 'بسنجیم که هر خط حلقه چقدر کار می‌کند و خط‌های کار را از خط‌های رفت‌وآمد جدا کنیم.',
      en: 'Weighs how much each line of a loop gets done and tells the working lines from those that only carry the robot.',
    },
  },
  6: {
    title: { fa: 'برنامه‌ی بی‌عدد', en: 'Programs without numbers' },
    goal: {
      fa: 'به جای شمردن قدم‌ها تا دیوار برویم، تا برنامه روی نقشه‌های دیگر هم کار کند.',
      en: 'Drives up to the wall instead of counting steps, so that the same program works on other maps.',
    },
  },
  7: {
    title: { fa: 'دست به دیوار', en: 'A hand on the wall' },
    goal: {
      fa: 'با قانون دست راست دیواری ناشناخته را دنبال کنیم و بدانیم هر شاخه‌ی قانون کجا اجرا می‌شود.',
      en: 'Follows an unknown wall with the right-hand rule and knows where each of its branches runs.',
    },
  },
  8: {
    title: { fa: 'ته کوچه', en: 'Dead ends' },
    goal: {
      fa: 'بن‌بست را با حسگرها بشناسیم، دور بزنیم و همه‌ی قانون را برای دست چپ از نو بنویسیم.',
      en: 'Recognises a dead end with the sensors, turns round, and mirrors the whole rule for the left hand.',
    },
  },
  9: {
    title: { fa: 'رنگ یعنی حافظه', en: 'Paint is memory' },
    goal: {
      fa: 'با یک علامت رنگی جایی را به یاد بسپاریم، به آن برگردیم و بن‌بست‌ها را نشان کنیم.',
      en: 'Remembers a place by a painted mark, returns to it and marks dead ends.',
    },
  },
  10: {
    title: { fa: 'جاروی اتاق', en: 'Sweeping a room' },
    goal: {
      fa: 'به همه‌ی خانه‌های اتاق سر بزنیم، قدم‌های بیهوده را بشماریم و با ردیف تکی کنار بیاییم.',
      en: 'Visits every tile of a room, counts the wasted steps and deals with an odd row.',
    },
  },
  11: {
    title: { fa: 'حلقه کی تموم می‌شه؟', en: 'When does a loop end?' },
    goal: {
      fa: 'عددی را پیدا کنیم که در هر دور کم می‌شود، و با آن توضیح بدهیم که چرا حلقه تمام می‌شود.',
      en: 'Finds a number that falls in every round and explains with it why the loop must end.',
    },
  },
  12: {
    title: { fa: 'نقشه یا قانون؟', en: 'A plan or a rule?' },
    goal: {
      fa: 'برنامه‌ای را که فقط برای یک نقشه است، با قانونی بسنجیم که از هر هزارتویی راه پیدا می‌کند.',
      en: 'Compares a plan made for one map with a rule that finds its way through any maze.',
    },
  },
  13: {
    title: { fa: 'تا کجا برم؟', en: 'How far?' },
    goal: {
      fa: 'هر تکه‌ی راه را با علامتی تمام کنیم که ربات خودش می‌بیند: دیوار، آب، جواهر یا هدف.',
      en: 'Ends each stretch on a signal that the robot sees for itself: a wall, water, a gem or the target.',
    },
  },
  14: {
    title: { fa: 'خونه‌ی اول و آخر', en: 'The first tile and the last' },
    goal: {
      fa: 'بدانیم که جای نگاه کردن در حلقه تعیین می‌کند کدام خانه جا می‌ماند، و همان یکی را جدا نگاه کنیم.',
      en: 'Knows that the place of a test inside a loop decides which tile is missed, and tests that one separately.',
    },
  },
  15: {
    title: { fa: 'درهای کنار راه', en: 'Doors along the way' },
    goal: {
      fa: 'درهای کنار راه را با حسگر پیدا کنیم و هر دور حلقه را همان‌طور تمام کنیم که شروع شده بود.',
      en: 'Finds openings beside the way with a sensor and ends each round of the loop as it began.',
    },
  },
  16: {
    title: { fa: 'قاب بی‌اندازه', en: 'Frames of any size' },
    goal: {
      fa: 'قابی بکشیم که طول ضلع‌هایش در برنامه نیست، و از هر جای زمین اول به یک گوشه برسیم.',
      en: 'Paints a frame whose sides are not in the program, and first gets to a corner from anywhere in the field.',
    },
  },
  17: {
    title: { fa: 'علامت خونه', en: 'A mark for home' },
    goal: {
      fa: 'با رنگ جایی را نشان کنیم که دیواری کنارش نیست، و بعد با همان رنگ بایستیم.',
      en: 'Marks with paint a place that has no wall nearby, and later stops by that very paint.',
    },
  },
  18: {
    title: { fa: 'گشت کامل', en: 'The full round' },
    goal: {
      fa: 'علامت‌های ایست، خانه‌ی اول و خانه‌ی آخر را در یک گشت کامل کنار هم به کار ببریم.',
      en: 'Puts stop signals, the first tile and the last tile together in one full round.',
    },
  },
  19: {
    title: { fa: 'رنگ‌های خبردار', en: 'Colours that speak' },
    goal: {
      fa: 'با رنگ خبر بنویسیم و بخوانیم، تا پیچ‌های راه روی زمین باشند و نه در برنامه.',
      en: 'Writes and reads messages in paint, so that the turns stand on the floor and not in the program.',
    },
  },
  20: {
    title: { fa: 'رنگ به جای دیوار', en: 'Paint as a wall' },
    goal: {
      fa: 'با یک شرط از رنگ دیوار بسازیم و پیش‌بینی کنیم که ربات کجا گیر می‌افتد.',
      en: 'Turns paint into a wall with one condition and predicts where the robot will be shut in.',
    },
  },
  21: {
    title: { fa: 'یادت بمونه', en: 'Keep it in mind' },
    goal: {
      fa: 'جواب یک حسگر را در متغیر نگه داریم و بعداً، جای دیگری از راه، با آن تصمیم بگیریم.',
      en: 'Keeps the answer of a sensor in a variable and decides by it later, elsewhere on the way.',
    },
  },
  22: {
    title: { fa: 'صفر یا یک', en: 'Zero or one' },
    goal: {
      fa: 'با متغیری که فقط صفر یا یک است، نوبت را نگه داریم و زمین را رفت و برگشت طی کنیم.',
      en: 'Remembers whose turn it is with a variable that is only 0 or 1, and covers a field back and forth.',
    },
  },
  23: {
    title: { fa: 'زوج یا فرد', en: 'Even or odd' },
    goal: {
      fa: 'بدون شمردن بفهمیم تعداد زوج است یا فرد، و با همین یک جواب شکل پر کنیم و خطا پیدا کنیم.',
      en: 'Finds out without counting whether a number is even or odd, and uses that one answer to fill shapes and find mistakes.',
    },
  },
  24: {
    title: { fa: 'داده‌های رنگی', en: 'Data on the floor' },
    goal: {
      fa: 'رنگ‌های روی زمین را مثل داده بخوانیم، با هم بسنجیم و مرتب کنیم.',
      en: 'Reads the colours on the floor as data, compares them and puts them in order.',
    },
  },
  25: {
    title: { fa: 'هر اندازه‌ای که باشه', en: 'Whatever the size' },
    goal: {
      fa: 'برنامه‌ای بنویسیم که اندازه‌ی نقشه در آن نیست، و با این حال وسط، مارپیچ و گوشه را پیدا کنیم.',
      en: 'Writes programs that hold no size of the map and still find its middle, its spirals and its corners.',
    },
  },
  26: {
    title: { fa: 'حالت‌های مرزی', en: 'Edge cases' },
    goal: {
      fa: 'پیش از اجرا دنبال حالت‌هایی بگردیم که برنامه را خراب می‌کنند: صفر، یکی، یا دو چیز با هم.',
      en: 'Looks beforehand for the cases that break a program: none, only one, or two things at once.',
    },
  },
  27: {
    title: { fa: 'فرض‌های پنهان', en: 'Hidden assumptions' },
    goal: {
      fa: 'فرض‌هایی را که در برنامه نوشته نشده‌اند پیدا کنیم و نقشه‌ای بسازیم که خلافشان باشد.',
      en: 'Finds what a program assumes without saying so, and a map that proves it wrong.',
    },
  },
  28: {
    title: { fa: 'نصف، و باز هم نصف', en: 'Half, and half again' },
    goal: {
      fa: 'ببینیم که با نصف کردن، کارهای بزرگ در چند دور تمام می‌شوند و دو برابر شدن فقط یک دور می‌افزاید.',
      en: 'Sees how halving ends large jobs in a few rounds, and that twice as much costs only one round more.',
    },
  },
  29: {
    title: { fa: 'شمردن با رنگ', en: 'Counting in colours' },
    goal: {
      fa: 'عدد دودویی را با خانه‌های رنگی بنویسیم، یکی به آن بیفزاییم و با آن بشماریم.',
      en: 'Writes a binary number in coloured tiles, adds one to it and counts with it.',
    },
  },
  30: {
    title: { fa: 'قانون کوچیک، شکل بزرگ', en: 'Small rules, large pictures' },
    goal: {
      fa: 'قانونی را که فقط به همسایه‌ها نگاه می‌کند، اول روی کاغذ اجرا کنیم و بعد شکل بزرگش را ببینیم.',
      en: 'Plays a rule that looks only at neighbours through on paper first, and then sees its large picture.',
    },
  },
  31: {
    title: { fa: 'کوتاه‌تر بنویس', en: 'Write it shorter' },
    goal: {
      fa: 'در برنامه‌ای که کار می‌کند چیزهای تکراری را پیدا کنیم و همان کار را با دستورهای کمتر بنویسیم.',
      en: 'Finds what is repeated in a working program and writes the same job with fewer commands.',
    },
  },
  32: {
    title: { fa: 'راه برگشت', en: 'The way back' },
    goal: {
      fa: 'از روی برنامه‌ی رفت، برنامه‌ی برگشت را بنویسیم: از آخر به اول، با چپ و راستِ جابه‌جا.',
      en: 'Derives the way back from the way there: from the last line to the first, with left and right swapped.',
    },
  },
  33: {
    title: { fa: 'نخ و هزارتو', en: 'Thread and labyrinth' },
    goal: {
      fa: 'راه رفته را طوری علامت بزنیم که بن‌بست‌ها از راه درست جدا بمانند، و با همان علامت برگردیم.',
      en: 'Marks the way so that dead ends stand apart from the true path, and returns by those marks.',
    },
  },
  34: {
    title: { fa: 'وقتی قانون گیر می‌کنه', en: 'When the rule fails' },
    goal: {
      fa: 'بدانیم قانون دست راست کجا شکست می‌خورد، و چیزی به آن اضافه کنیم که ربات را از آن‌جا بیرون بیاورد.',
      en: 'Knows where the right-hand rule fails and adds what gets the robot out of there.',
    },
  },
  35: {
    title: { fa: 'کوتاه‌ترین راه', en: 'The shortest way' },
    goal: {
      fa: 'ترتیب‌ها و راه‌ها را با شمردن قدم‌ها بسنجیم و ببینیم که انتخاب نزدیک‌ترین همیشه بهترین نیست.',
      en: 'Compares orders and ways by their steps and sees that taking the nearest is not always best.',
    },
  },
  36: {
    title: { fa: 'آخرین مأموریت', en: 'The last mission' },
    goal: {
      fa: 'قانون، رنگ و متغیر را در یک برنامه کنار هم بگذاریم و هر تکه را جدا امتحان کنیم.',
      en: 'Puts rules, colours and variables together in one program and tests each part by itself.',
    },
  },
});
