import { formatFaNumber } from '../../kit/digits.ts';

/** The weeks of a session, one or two. */
export const weeksText = ([first, second]: readonly number[]): string =>
  second === undefined
    ? `هفته‌ی ${formatFaNumber(first!)}`
    : `هفته‌های ${formatFaNumber(first!)} و ${formatFaNumber(second)}`;
