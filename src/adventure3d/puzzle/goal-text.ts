import { type BilingualText, makeText } from '../../kit/text.ts';
import { type PuzzleMap, placedCells } from '../levels/level.ts';

/** What there is to do on a board. */
export function goalText(map: PuzzleMap): BilingualText {
  const { question, paintGoal, theme } = map;
  if (question) return question;
  if (paintGoal) {
    return makeText('همه‌ی خانه‌های مشخص‌شده را رنگ کن', 'Paint all the highlighted tiles');
  }
  if (theme === 'trash') {
    return makeText('همه‌ی کاغذها را توی سطل بینداز', 'Put every paper into the bin');
  }
  const hasSlots = placedCells(map).some(({ cell }) => cell.kind === 'target');
  if (theme) {
    return hasSlots
      ? makeText('همه را بردار و توی جعبه بگذار', 'Pick everything up and put it in the box')
      : makeText('همه را پیدا کن و بردار', 'Find and pick up everything');
  }
  return hasSlots
    ? makeText(
        'مهره را بردار، روبه‌روی خانه‌ی نارنجی بایست و بگذار',
        'Pick up the piece, face the orange slot and put it down',
      )
    : makeText('مهره را پیدا کن و بردار', 'Find the piece and pick it up');
}

export const hintText = ({ hint, paintGoal }: PuzzleMap): BilingualText =>
  hint ??
  (paintGoal
    ? makeText(
        'دستور «رنگ کن» را بده تا کل مسیر رنگ شود',
        'Give the Paint command and the whole path is painted',
      )
    : makeText(
        'قدم‌به‌قدم جلو برو و دستورها را امتحان کن',
        'Move step by step and try the commands',
      ));
