import { joinWeeks } from '../league-week.ts';
import { LEAGUE4_QUIZZES } from './quizzes.ts';
import { LEAGUE4_WEEK_LESSONS } from './week-lessons.ts';

export const LEAGUE4_WEEKS = joinWeeks(LEAGUE4_WEEK_LESSONS, LEAGUE4_QUIZZES, {
  1: {
    title: { fa: 'اندازه‌ی برنامه', en: 'How long is a program?' },
    goal: {
      fa: 'طول کوتاه‌ترین برنامه را پیش از نوشتن حساب می‌کند: یک دستور برای هر تکه‌ی صاف و یکی برای هر پیچ.',
      en: 'Works out the length of the shortest program before writing it: one command for each straight stretch and one for each turn.',
    },
  },
  2: {
    title: { fa: 'شکار تکرار', en: 'Hunting for loops' },
    goal: {
      fa: 'در یک برنامه‌ی بلند تکه‌ی تکراری را پیدا می‌کند و جایی می‌بُرد که کمترین خط بیرون حلقه بماند.',
      en: 'Finds the piece that repeats in a long program and cuts it so that as little as possible remains outside the loop.',
    },
  },
  3: {
    title: { fa: 'عددهای حلقه', en: 'The numbers of a loop' },
    goal: {
      fa: 'با یک عدد شکل راه را عوض می‌کند و می‌بیند کدام تکه‌ها در یک حلقه‌ی ساده جا نمی‌شوند.',
      en: 'Changes the form of a way with one number and sees which pieces do not fit into a single plain loop.',
    },
  },
  4: {
    title: { fa: 'قدم‌ها و دستورها', en: 'Steps and commands' },
    goal: {
      fa: 'پیش از انتخاب راه، دو خرج را جدا می‌شمارد: قدم‌های ربات و دستورهای برنامه.',
      en: 'Counts two costs separately before choosing a way: the steps of the robot and the commands of the program.',
    },
  },
  5: {
    title: { fa: 'زور حلقه', en: 'The power of a loop' },
    goal: {
      fa: 'می‌سنجد که هر خط حلقه چقدر کار می‌کند و خط‌های کار را از خط‌های رفت‌وآمد جدا می‌کند.',
      en: 'Weighs how much each line of a loop gets done and tells the working lines from those that only carry the robot.',
    },
  },
  6: {
    title: { fa: 'برنامه‌ی بی‌عدد', en: 'Programs without numbers' },
    goal: {
      fa: 'به جای شمردن قدم‌ها تا دیوار می‌رود، و برنامه‌اش روی نقشه‌های دیگر هم کار می‌کند.',
      en: 'Drives up to the wall instead of counting steps, so that the same program works on other maps.',
    },
  },
});
