import { joinWeeks } from '../league-week.ts';
import { LEAGUE2_QUIZZES } from './quizzes.ts';
import { LEAGUE2_WEEK_LESSONS } from './week-lessons.ts';

export const LEAGUE2_WEEKS = joinWeeks(LEAGUE2_WEEK_LESSONS, LEAGUE2_QUIZZES, {
  1: {
    title: { fa: 'دوباره در راه', en: 'On the road again' },
    goal: {
      fa: 'قدم‌ها و پیچ‌ها را روی نقشه می‌شمارد و از بین دیوارها رد می‌شود.',
      en: 'Counts steps and turns on the map and gets past walls.',
    },
  },
  2: {
    title: { fa: 'هزارتو و برداشتن', en: 'Mazes and pick-ups' },
    goal: {
      fa: 'راه هزارتو را با چشم پیدا می‌کند و هر چیز را سر جای خودش برمی‌دارد.',
      en: 'Finds the way through a maze by eye and picks things up on their tile.',
    },
  },
  3: {
    title: { fa: 'اولین حلقه', en: 'The first loop' },
    goal: {
      fa: 'به جای دستورهای تکراری یک حلقه می‌نویسد و عدد آن را پیدا می‌کند.',
      en: 'Writes a loop in place of repeated commands and finds its number.',
    },
  },
  4: {
    title: { fa: 'شکار تکرار', en: 'Spot what repeats' },
    goal: {
      fa: 'تکه‌ای از راه را که تکرار می‌شود پیدا می‌کند و در حلقه می‌گذارد.',
      en: 'Finds the part of a way that repeats and puts it into a loop.',
    },
  },
  5: {
    title: { fa: 'حلقه در حلقه', en: 'A loop inside a loop' },
    goal: {
      fa: 'الگوهای رنگی را تکرار می‌کند و با حلقه‌ای درون حلقه‌ی دیگر قاب می‌کشد.',
      en: 'Repeats painted patterns and draws a frame with a loop inside a loop.',
    },
  },
  6: {
    title: { fa: 'زمین‌های بزرگ‌تر', en: 'Bigger fields' },
    goal: {
      fa: 'قدم، پیچ، برداشتن و حلقه را روی نقشه‌های بزرگ‌تر مرور می‌کند.',
      en: 'Goes over steps, turns, pick-ups and loops on larger maps.',
    },
  },
});
