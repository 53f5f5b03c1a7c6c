import { expect, test } from 'vitest';
import { describeGoal, describeProgress } from './goal-texts.ts';
import type { Goal, GoalProgress } from './goal-types.ts';

const at = (x: number, y = 0) => ({ x, y });

test('goals are described in one line', () => {
  const cells = [at(0), at(1)];
  const colored = [
    { ...at(0), color: 'red' },
    { ...at(1), color: 'blue' },
  ] as const;
  const deliver: Goal = { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'red' };
  const cases: [goal: Goal, fa: string, en: string][] = [
    [{ kind: 'reachTarget' }, 'ربات روی هدف برسه', 'Reach the target'],
    [{ kind: 'collectAllItems' }, 'همه‌ی آیتم‌ها رو جمع کن', 'Collect all items'],
    [
      { kind: 'reachTargetAndCollect' },
      'آیتم را بردار و به هدف برس',
      'Pick up the item and reach the target',
    ],
    [
      { kind: 'followerReachTarget' },
      'دوستت رو دنبال خودت تا مقصد ببر',
      'Lead your friend to the goal tile',
    ],
    [{ kind: 'paintTilesAt', positions: cells }, '2 خانه را رنگ کن', 'Paint 2 tiles'],
    [deliver, 'آیتم رو بردار و روی هدف بذار', 'Pick up the item and put it down on the target'],
    [
      { ...deliver, paintPositions: cells },
      'هم آیتم رو ببر، هم خونه‌های مشخص‌شده رو رنگ کن',
      'Deliver the item AND paint the highlighted tiles',
    ],
    [
      { kind: 'paintPattern', cells: [colored[0], at(1)], color: 'blue' },
      'شکل کم‌رنگ را رنگ کن (2 خانه)',
      'Paint the ghost shape (2 cells)',
    ],
    [
      { kind: 'paintPattern', cells: colored, exact: true, reachTarget: true },
      'شکل کم‌رنگ را دقیقاً با همان رنگ‌ها رنگ کن (2 خانه) — و هیچ خانه‌ی دیگری نه، بعد روی هدف بایست',
      'Paint the ghost shape in exactly those colours (2 cells) — and nothing else, then stand on the target',
    ],
    [
      { kind: 'visitCells', cells },
      'از همه‌ی 2 خانه‌ی علامت‌دار رد شو',
      'Pass through all 2 marked cells',
    ],
    [
      { kind: 'visitCells', cells, reachTarget: true },
      'از همه‌ی 2 خانه‌ی علامت‌دار رد شو، بعد به هدف برس',
      'Pass through all 2 marked cells, then reach the target',
    ],
    [{ kind: 'defuseAllMines' }, 'همه‌ی مین‌ها رو خنثی کن', 'Defuse every mine'],
    [
      { kind: 'defuseAllMines', reachTarget: true },
      'همه‌ی مین‌ها رو خنثی کن و به پرچم برس',
      'Defuse every mine and reach the flag',
    ],
    [{ kind: 'endAt' }, '', ''],
    [{ kind: 'endAt', direction: 'north' }, 'رو به بالا تمام کن', 'finish facing north'],
    [
      { kind: 'endAt', position: at(2, 3), direction: 'west' },
      'روی خانه‌ی (2, 3) بایست و رو به چپ تمام کن',
      'Stop on cell (2, 3) and finish facing west',
    ],
    [
      { kind: 'all', goals: [{ kind: 'reachTarget' }, { kind: 'defuseAllMines' }] },
      'ربات روی هدف برسه + همه‌ی مین‌ها رو خنثی کن',
      'Reach the target + Defuse every mine',
    ],
  ];
  for (const [goal, fa, en] of cases) {
    expect([describeGoal(goal, 'fa'), describeGoal(goal, 'en')]).toEqual([fa, en]);
  }
});

test('progress names what is counted', () => {
  const cases: [unit: GoalProgress['unit'], fa: string, en: string][] = [
    ['cells', 'خانه‌های رنگ‌شده: 1 از 3', 'cells painted: 1/3'],
    ['visited', 'خانه‌های دیده‌شده: 1 از 3', 'cells visited: 1/3'],
    ['items', 'آیتم‌های جمع‌شده: 1 از 3', 'items collected: 1/3'],
  ];
  for (const [unit, fa, en] of cases) {
    const progress = { done: 1, total: 3, unit };
    expect([describeProgress(progress, 'fa'), describeProgress(progress, 'en')]).toEqual([fa, en]);
  }
});
