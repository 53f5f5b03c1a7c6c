/** A short Python program and what the child is asked about it. */
export interface CourseQuestion {
  readonly code: string;
  readonly ask: string;
  /**
   * The texts within one question must differ, because the right one is found again by its text
   * after the shuffle.
   */
  readonly options: readonly string[];
  /** The index of the right option. */
  readonly answer: number;
  readonly why: string;
}

const PRINTS = 'این کد چی چاپ می‌کنه؟';

/**
 * Each answer counts in the order the options have here, and drawing works it out anew. The list
 * must not be empty, or a refilled deck would have nothing to give.
 */
export const COURSE_QUESTIONS: readonly CourseQuestion[] = [
  {
    code: 'print(2 + 3)',
    ask: PRINTS,
    options: ['5', '23', '2 + 3'],
    answer: 0,
    why: 'پایتون اول جمع می‌زنه، بعد جواب رو چاپ می‌کنه.',
  },
  {
    code: 'a = 4\nprint(a * 2)',
    ask: PRINTS,
    options: ['6', '8', '42'],
    answer: 1,
    why: 'توی a عدد 4 هست. ستاره یعنی ضرب، پس می‌شه 8.',
  },
  {
    code: "print('گل' + 'دان')",
    ask: PRINTS,
    options: ['گلدان', 'گل دان', 'گل + دان'],
    answer: 0,
    why: 'بین دو تا کلمه، + اون‌ها رو بدون فاصله به هم می‌چسبونه.',
  },
  {
    code: "for i in range(3):\n    print('بوق')",
    ask: 'چند بار «بوق» چاپ می‌شه؟',
    options: ['1', '3', '2'],
    answer: 1,
    why: 'حلقه با range(3) سه دور می‌زنه: 0، 1 و 2.',
  },
  {
    code: 'print(7 // 2)',
    ask: PRINTS,
    options: ['3.5', '3', '1'],
    answer: 1,
    why: 'دو تا خط کج یعنی تقسیم بدون اعشار. از 3.5 فقط 3 می‌مونه.',
  },
  {
    code: "print(len('گربه'))",
    ask: PRINTS,
    options: ['4', 'گربه', '1'],
    answer: 0,
    why: 'دستور len حرف‌ها رو می‌شمره: گ، ر، ب، ه.',
  },
  {
    code: "a = ['سیب', 'موز', 'انار']\nprint(a[0])",
    ask: PRINTS,
    options: ['موز', 'سیب', 'انار'],
    answer: 1,
    why: 'پایتون از صفر می‌شمره. شماره‌ی 0 اولین چیزِ فهرسته.',
  },
  {
    code: 'print(7 % 3)',
    ask: PRINTS,
    options: ['2', '1', '4'],
    answer: 1,
    why: 'علامت % باقی‌مونده رو می‌ده. دو تا 3 می‌شه 6 و 1 می‌مونه.',
  },
  {
    code: "if 5 > 8:\n    print('بزرگ')\nelse:\n    print('کوچک')",
    ask: PRINTS,
    options: ['کوچک', 'بزرگ', 'هر دو'],
    answer: 0,
    why: 'عدد 5 از 8 بزرگ‌تر نیست. پس خطِ زیر else اجرا می‌شه.',
  },
  {
    code: "print('ها' * 3)",
    ask: PRINTS,
    options: ['ها3', 'هاهاها', 'ها ها ها'],
    answer: 1,
    why: 'کلمه ضربدر 3 یعنی سه بار پشت سر هم، بدون فاصله.',
  },
  {
    code: 'x = 6\nx = x + 1\nprint(x)',
    ask: PRINTS,
    options: ['6', '7', '61'],
    answer: 1,
    why: 'خط دوم یکی به x اضافه می‌کنه و نتیجه رو توی خودش می‌ذاره.',
  },
  {
    code: 'print(type(5))',
    ask: 'عدد 5 توی پایتون از چه نوعیه؟',
    options: ['str', 'int', 'float'],
    answer: 1,
    why: 'به عددِ بدون اعشار می‌گن int. عددِ اعشاری float می‌شه.',
  },
];

type Chance = () => number;

/**
 * Moves random elements out of a copy until none is left, so the list itself keeps its order. The
 * chance must stay below 1, as that of Math.random does: at 1 the index would equal the length,
 * splice would remove nothing and the result would hold undefined.
 */
function shuffled<T>(list: readonly T[], chance: Chance): T[] {
  const rest = [...list];
  // With a chance of 0.5 each time, a, b, c gives index 1 of three, then 1 of two, then 0: b, c,
  // a.
  return list.map(() => rest.splice(Math.floor(chance() * rest.length), 1)[0]!);
}

/** The questions left before all come round again, whatever the level. */
let deck: CourseQuestion[] = [];

/** The next question, its options in a new order. */
export function drawCourseQuestion(chance: Chance = Math.random): CourseQuestion {
  // Refilled only when empty, so no question repeats within a round, though the last of one round
  // may also be the first of the next.
  if (deck.length === 0) deck = shuffled(COURSE_QUESTIONS, chance);
  const question = deck.pop()!;
  const options = shuffled(question.options, chance);
  // When '6', '8', '42' with answer 1 becomes '42', '6', '8', the answer becomes 2. The spread
  // makes a new object, so the shared question keeps the index that fits its own order.
  return { ...question, options, answer: options.indexOf(question.options[question.answer]!) };
}
