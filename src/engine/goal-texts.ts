/*
 * Turns a goal, or the progress made on one, into a short Persian or English text. The path is the
 * same for both: build the pair of wordings first, then pick the asked language at the very end,
 * so the two languages cannot take different branches. Goals with optional parts gather fragments
 * in a list and merge them, and a compound goal calls the same function for its members. No state
 * is kept between calls.
 */
import { type BilingualText, type Lang, makeText } from '../kit/text.ts';
import type { Goal, GoalProgress, PatternCell } from './goal-types.ts';
import type { PaintColorId } from './paint-colors.ts';
import type { Direction } from './world-config.ts';

/** Goals, and how far a run has come, in words for the child. */

/** The colours that the cells name themselves, in the order of their first use. */
const distinctCellColors = (cells: readonly PatternCell[]): PaintColorId[] => [
  ...new Set(cells.flatMap(({ color }) => color ?? [])),
];

/**
 * Typed as a full record, so a direction added to the type does not compile until it has a name
 * here.
 */
const DIRECTION_NAMES: Readonly<Record<Direction, BilingualText>> = {
  north: makeText('بالا', 'north'),
  east: makeText('راست', 'east'),
  south: makeText('پایین', 'south'),
  west: makeText('چپ', 'west'),
};

/** The task in one line. */
export const describeGoal = (goal: Goal, lang: Lang): string => goalText(goal)[lang];

/**
 * Joins the two languages separately, so their separators may differ. A single part comes back
 * without a separator, and an empty list gives two empty texts.
 */
const joinTexts = (parts: readonly BilingualText[], fa: string, en: string): BilingualText =>
  makeText(parts.map((part) => part.fa).join(fa), parts.map((part) => part.en).join(en));

/**
 * There is no default case: with strict checks, a new kind of goal stops this function from
 * compiling until it has its wording.
 */
function goalText(goal: Goal): BilingualText {
  switch (goal.kind) {
    case 'reachTarget':
      return makeText('ربات روی هدف برسه', 'Reach the target');
    case 'collectAllItems':
      return makeText('همه‌ی آیتم‌ها رو جمع کن', 'Collect all items');
    case 'reachTargetAndCollect':
      return makeText('آیتم را بردار و به هدف برس', 'Pick up the item and reach the target');
    case 'followerReachTarget':
      return makeText('دوستت رو دنبال خودت تا مقصد ببر', 'Lead your friend to the goal tile');
    case 'paintTilesAt': {
      const count = goal.positions.length;
      return makeText(`${count} خانه را رنگ کن`, `Paint ${count} tiles`);
    }
    case 'deliverAndPaint':
      return goal.paintPositions.length === 0
        ? makeText('آیتم رو بردار و روی هدف بذار', 'Pick up the item and put it down on the target')
        : makeText(
            'هم آیتم رو ببر، هم خونه‌های مشخص‌شده رو رنگ کن',
            'Deliver the item AND paint the highlighted tiles',
          );
    case 'paintPattern': {
      const count = goal.cells.length;
      // Only colours set on the cells themselves count here. Cells of red, blue and red give two
      // distinct colours and so the stricter wording; cells without a colour add nothing to the
      // count.
      const parts = [
        distinctCellColors(goal.cells).length > 1
          ? makeText(
              `شکل کم‌رنگ را دقیقاً با همان رنگ‌ها رنگ کن (${count} خانه)`,
              `Paint the ghost shape in exactly those colours (${count} cells)`,
            )
          : makeText(
              `شکل کم‌رنگ را رنگ کن (${count} خانه)`,
              `Paint the ghost shape (${count} cells)`,
            ),
      ];
      // The added fragments carry their own leading space or comma, which is why they are joined
      // with nothing between. Four cells of one colour with both flags read "Paint the ghost shape
      // (4 cells) — and nothing else, then stand on the target".
      if (goal.exact) parts.push(makeText(' — و هیچ خانه‌ی دیگری نه', ' — and nothing else'));
      if (goal.reachTarget) {
        parts.push(makeText('، بعد روی هدف بایست', ', then stand on the target'));
      }
      return joinTexts(parts, '', '');
    }
    case 'visitCells': {
      const count = goal.cells.length;
      const parts = [
        makeText(`از همه‌ی ${count} خانه‌ی علامت‌دار رد شو`, `Pass through all ${count} marked cells`),
      ];
      if (goal.reachTarget) parts.push(makeText('، بعد به هدف برس', ', then reach the target'));
      return joinTexts(parts, '', '');
    }
    case 'defuseAllMines':
      return goal.reachTarget
        ? makeText('همه‌ی مین‌ها رو خنثی کن و به پرچم برس', 'Defuse every mine and reach the flag')
        : makeText('همه‌ی مین‌ها رو خنثی کن', 'Defuse every mine');
    case 'endAt': {
      const parts: BilingualText[] = [];
      // Either half may be absent. Position (2, 1) with north gives "Stop on cell (2, 1) and
      // finish facing north". The test is on the object, so cell (0, 0) counts as given.
      if (goal.position) {
        const { x, y } = goal.position;
        parts.push(makeText(`روی خانه‌ی (${x}, ${y}) بایست`, `Stop on cell (${x}, ${y})`));
      }
      if (goal.direction) {
        const side = DIRECTION_NAMES[goal.direction];
        parts.push(makeText(`رو به ${side.fa} تمام کن`, `finish facing ${side.en}`));
      }
      return joinTexts(parts, ' و ', ' and ');
    }
    case 'all':
      // Recurses, so a compound goal inside another is flattened into one line of texts with plus
      // signs between.
      return joinTexts(goal.goals.map(goalText), ' + ', ' + ');
  }
}

const PROGRESS_LABELS: Readonly<Record<GoalProgress['unit'], BilingualText>> = {
  cells: makeText('خانه‌های رنگ‌شده', 'cells painted'),
  visited: makeText('خانه‌های دیده‌شده', 'cells visited'),
  items: makeText('آیتم‌های جمع‌شده', 'items collected'),
};

export function describeProgress({ done, total, unit }: GoalProgress, lang: Lang): string {
  const label = PROGRESS_LABELS[unit];
  // With 3 of 5 cells painted, the English text is "cells painted: 3/5".
  return makeText(`${label.fa}: ${done} از ${total}`, `${label.en}: ${done}/${total}`)[lang];
}
