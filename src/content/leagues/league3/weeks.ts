import { joinWeeks } from '../league-week.ts';
import { LEAGUE3_QUIZZES } from './quizzes.ts';
import { LEAGUE3_WEEK_LESSONS } from './week-lessons.ts';

export const LEAGUE3_WEEKS = joinWeeks(LEAGUE3_WEEK_LESSONS, LEAGUE3_QUIZZES, {
  1: {
    title: { fa: 'اولین برنامه‌های تایپی', en: 'The first typed programs' },
    goal: {
      fa: 'دستورها را به ترتیب می‌نویسد و چند قدم پشت سر هم را با یک عدد در پرانتز کوتاه می‌کند.',
      en: 'Types commands in order and shortens several steps in a row to a number in parentheses.',
    },
  },
  2: {
    title: { fa: 'نیم‌دور و راه‌های چندتکه', en: 'Half-turns and routes of many legs' },
    goal: {
      fa: 'بکسی را با یک خط برمی‌گرداند و در یک اجرا چند جواهر را به ترتیب مناسب برمی‌دارد.',
      en: 'Turns Bexi round in one line and collects several gems in a sensible order, all in one run.',
    },
  },
  3: {
    title: { fa: 'حلقه به جای کپی کردن', en: 'Loops instead of copied lines' },
    goal: {
      fa: 'خط‌های تکراری را پیدا می‌کند و آن‌ها را با «تکرار»، دونقطه و تورفتگی کوتاه می‌نویسد.',
      en: 'Finds repeated lines and shortens them with "repeat", a colon and an indented body.',
    },
  },
  4: {
    title: { fa: 'خواندن هزارتو', en: 'Reading a maze' },
    goal: {
      fa: 'پیش از نوشتن برنامه، گوشه‌های راه را علامت می‌زند و قدم‌های بینشان را می‌شمارد.',
      en: 'Marks the corners of a route and counts the steps between them before typing anything.',
    },
  },
  5: {
    title: { fa: 'حلقه‌ی تودرتو', en: 'Loops inside loops' },
    goal: {
      fa: 'پله و مربع را با حلقه‌ی تودرتو می‌نویسد و می‌داند که حلقه‌ی داخلی در هر دور کامل اجرا می‌شود.',
      en: 'Writes stairs and squares with nested loops and knows that the inner loop is completed in every round.',
    },
  },
  6: {
    title: { fa: 'همه در یک برنامه', en: 'One longer program' },
    goal: {
      fa: 'راه، حلقه‌ی تودرتو و برداشتن جواهر را در یک برنامه‌ی بلندتر کنار هم می‌گذارد.',
      en: 'Combines routes, nested loops and pick-ups in one longer program.',
    },
  },
});
