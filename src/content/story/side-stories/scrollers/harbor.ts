/*
 * Builds the harbor level of the city journey from rooms of belts, pits, spikes and stacked
 * blocks. A room's marks and its gate use the same column and row numbers, which is how an
 * obstacle and the puzzle that clears the way line up. The first room alone has an S mark and the
 * last alone an F mark, so rooms added at either end must take these over. The string 'city2'
 * given to gatedRooms is also the start of both scene ids, and the three are best changed
 * together.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { gatedRooms, pit, room, wallOver } from './room.ts';

/**
 * The big crane has a bridge in place of a wall: pit(14, 20) leaves out seven columns, so the gate
 * starts at x 14 with width 7, and its y is 12, the floor row, not 11. In the warehouse the belt
 * stops at column 16 and the pit begins at 17, which is why the sign says to jump at the end. The
 * lighthouse is left along blocks in row 4, so the cargo ship opens with blocks from row 4 too,
 * then steps down two rows and two columns at a time to column 9.
 */
export const CITY_CH2_LEVEL = buildScrollerLevel({
  theme: 'harbor',
  introSceneId: 'city2-intro',
  outroSceneId: 'city2-finale',
  chunks: gatedRooms(
    'city2',
    [
      {
        title: makeText('دروازه‌ی بندر', 'Harbor gate'),
        rows: room('S2:11', '?4:11', '#9-11:10-11', '$10:9', '*17:11', wallOver(26)),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('فانوس‌های حوضچه', 'Basin lamps') },
        sign: makeText(
          'کیسه‌ی پست پاره شده! همه‌ی ✉ها رو جمع کن.',
          'The mailbag tore open! Collect every ✉.',
        ),
      },
      {
        title: makeText('بازار ماهی', 'Fish market'),
        rows: room('?2:11', '>6-13:12', '<16-19:12', '$9:9', '*21:11', wallOver(27)),
        gate: { kind: 'machine', x: 27, y: 11, title: makeText('جعبه‌های ماهی', 'Fish crates') },
        sign: makeText(
          'نوار نقاله می‌بردت. برعکسش هم می‌شه راه رفت.',
          'The belts carry you along. You can walk against them, too.',
        ),
      },
      {
        title: makeText('انبار', 'The warehouse'),
        rows: room(
          ...['=3-7:8', 'H8:8-11', '$4:7', '*10:11', '*23:11', '?12:11', '>11-16:12'],
          ...[...pit(17, 19), wallOver(26)],
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('لیفتراک', 'The forklift') },
        sign: makeText(
          'نوار می‌ره توی چاله. تهش بپر.',
          'The belt runs into the pit. Jump at its end.',
        ),
      },
      {
        title: makeText('حیاط کانتینرها', 'Container yard'),
        rows: room(
          ...['?2:11', '*4:11', '*22:11', 'K7-8:11', 'K13-15:11', '#11-12:10-11', '#16-17:10-11'],
          ...['$14:8', wallOver(27)],
        ),
        gate: { kind: 'machine', x: 27, y: 11, title: makeText('مهر گمرک', 'Customs stamps') },
        sign: makeText(
          'به تیغ‌ها بخوری، برمی‌گردی به پرچم.',
          'Touch the spikes and you are back at the flag.',
        ),
      },
      {
        title: makeText('جرثقیل بزرگ', 'The big crane'),
        rows: room(...['=1-4:6', 'H5:6-11', '<6-9:6', '$9:5', '*10:11', '*21:11', ...pit(14, 20)]),
        gate: { kind: 'bridge', x: 14, y: 12, width: 7, title: makeText('جرثقیل', 'The crane') },
      },
      {
        title: makeText('اسکله‌ها', 'The piers'),
        rows: room(
          ...['*2:11', '*10:11', '*22:11', '>4-8:12', 'K7-8:11', '$17:8'],
          ...[...pit(11, 13), ...pit(16, 18), wallOver(26)],
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('اسکله‌ها', 'The piers') },
      },
      {
        title: makeText('سالن مرتب‌سازی', 'Sorting hall'),
        rows: room(
          ...['?2:11', '*4:11', '*22:11', 'H10:7-11', '>11-20:7', '#14-15:4', 'K14-15:5', '$12:5'],
          ...['#16-17:8-11', wallOver(27)],
        ),
        gate: { kind: 'machine', x: 27, y: 11, title: makeText('قرمز یا آبی', 'Red or blue') },
        sign: makeText(
          'بالای نوار بالایی تیغ آویزونه. اون‌جا نپر.',
          'Spikes hang over the upper belt. No jumping up there.',
        ),
      },
      {
        title: makeText('حیاط سوزن‌بانی', 'Switch yard'),
        rows: room(
          ...['*2:11', '*23:11', '>4-8:12', '<11-15:12', 'K9-10:11'],
          ...['#16-21:11', '#17-21:10', '#18-21:9', '#19-21:8', '$20:6', wallOver(26)],
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('سوزن‌بانی', 'Switch yard') },
      },
      {
        title: makeText('تپه‌ی کانتینرها', 'Container hill'),
        rows: room(
          ...['*2:11', '*23:11', '#5-6:9-11', '#10-11:8-11', '#15-16:9-11'],
          ...['K7-9:11', 'K12-14:11', 'K17-18:11', '$13:6', '$15:8', wallOver(26)],
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('لونه‌ی جوجه', "The chick's nest") },
      },
      {
        title: makeText('تورهای ماهی‌گیری', 'Fishing nets'),
        rows: room(
          ...['*2:11', '*19:11', '*25:11', '<4-9:12', '<12-17:12', '<20-22:12'],
          ...['=6-9:9', '=17-20:9', 'K7:11', 'K15:11', 'K21:11', '$17:8', wallOver(27)],
        ),
        gate: {
          kind: 'machine',
          x: 27,
          y: 11,
          title: makeText('صبحانه‌ی ناخدا', "The Captain's breakfast"),
        },
      },
      {
        title: makeText('فانوس دریایی', 'The lighthouse'),
        rows: room(
          ...['*2:11', '=4-9:8', '$5:7', 'H10:4-11', '#11-29:4', '#24-29:5-11', '$21:3'],
          wallOver(26, 3),
        ),
        gate: { kind: 'door', x: 26, y: 3, title: makeText('فانوس دریایی', 'The lighthouse') },
      },
      {
        title: makeText('کشتی باری', 'The cargo ship'),
        rows: room(
          ...['#0-3:4-5', '#0-5:6-7', '#0-7:8-9', '#0-9:10-11', '*12:11', '$24:11', 'F27:11'],
          wallOver(15),
        ),
        gate: { kind: 'machine', x: 15, y: 11, title: makeText('قطار جشن', 'The festival train') },
      },
    ],
    'trackCityCh2',
  ),
});
