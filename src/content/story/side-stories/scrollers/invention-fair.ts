/*
 * Builds the fair-themed side-scrolling level from twelve hand-drawn rooms and exports it as one
 * constant, worked out once when the module loads. Each room lists short marks that `room` paints
 * into a grid of 14 rows by 30 columns, next to a gate and, in most rooms, a sign text.
 * `gatedRooms` checks the row widths, numbers the gates and finds the cell for each sign, and
 * `buildScrollerLevel` then takes the resulting chunks with the theme and the intro and outro
 * scene ids. The order of the rooms matters, because it decides which story scene a gate opens.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { gatedRooms, pit, room, wallOver } from './room.ts';

/**
 * Gate ids come from position alone: the rooms yield `inv2-g01` to `inv2-g12`, so a room added in
 * the middle renumbers the gates after it and the track's scenes must follow. Marks are painted in
 * order and later ones win, which is why `J9:7` has to come after the shelf `=5-13:7` it sits in.
 * A sign text needs a `?` mark in the same room, or the lookup of its row fails while loading; the
 * awning and the golden gear have neither. The rail bridge starts at column 18 with width 7,
 * exactly the columns 18 to 24 that `pit(18, 24)` clears.
 */
export const INVENTOR_CH2_LEVEL = buildScrollerLevel({
  theme: 'fair',
  introSceneId: 'inv2-intro',
  outroSceneId: 'inv2-finale',
  chunks: gatedRooms('inv2', [
    {
      title: makeText('دروازه‌ی نمایشگاه', 'The fair gate'),
      rows: room(...['S2:11', '?4:11', '>7-14:12', '=15-17:9', '$16:8', '*18:11', wallOver(26)]),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('دروازه‌ی بلیت', 'Ticket gate') },
      sign: makeText('این تسمه خودش تو رو می‌بره.', 'This belt carries you by itself.'),
    },
    {
      title: makeText('قطارِ اسباب‌بازی', 'The toy train'),
      rows: room(...['?1:11', '$6:5', '=5-7:6', 'J6:12', '#9-13:7-11', '*16:11', ...pit(18, 24)]),
      gate: { kind: 'bridge', x: 18, y: 12, width: 7, title: makeText('پلِ ریل', 'Rail bridge') },
      sign: makeText('روی فنر بپر تا از جعبه رد بشی.', 'Jump on the spring to get over the box.'),
    },
    {
      title: makeText('غرفه‌ی جایزه', 'The prize stand'),
      rows: room(
        ...['?3:11', '>6-11:12', 'J12:12', '$12:3', '#14-29:7-11', '*21:6', wallOver(26, 6)],
      ),
      gate: { kind: 'machine', x: 26, y: 6, title: makeText('غرفه‌ی جایزه', 'Prize stand') },
      sign: makeText('تسمه می‌رسه به فنر. آماده باش.', 'The belt ends at a spring. Be ready.'),
    },
    {
      title: makeText('باجه‌ی عکس', 'The photo booth'),
      rows: room(
        ...['#0-5:7-11', 'H6:8-11', '*7:11', '?8:11', ...pit(10, 12), '<14-17:12'],
        ...[...pit(18, 20), '$19:9', '<22-25:12', wallOver(27)],
      ),
      gate: { kind: 'machine', x: 27, y: 11, title: makeText('باجه‌ی عکس', 'Photo booth') },
      sign: makeText('این تسمه‌ها برعکس می‌رن. تند بدو.', 'These belts run backwards. Run fast.'),
    },
    {
      title: makeText('چرخ‌وفلک', 'The Ferris wheel'),
      rows: room(
        ...['*1:11', '?3:11', 'J4:12', '=5-13:7', 'J9:7', '=11-15:4', '$13:3'],
        ...['#17-18:5-11', '*21:11', wallOver(26)],
      ),
      gate: {
        kind: 'machine',
        x: 26,
        y: 11,
        title: makeText('چراغ‌های چرخ‌وفلک', 'Ferris wheel lights'),
      },
      sign: makeText('یه فنر این‌جاست، یکی هم بالاتر.', 'One spring is here, another further up.'),
    },
    {
      title: makeText('پرتابِ توپ', 'The ball toss'),
      rows: room(
        ...['*1:11', '?3:11', '>5-8:12', 'J9-14:12', '$11:5', '#16-17:7-11', '*22:11'],
        wallOver(27),
      ),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('پرتابِ توپ', 'Ball toss') },
      sign: makeText(
        'شش تا فنر پشت هم. حالا توپ تویی.',
        'Six springs in a row. Now you are the ball.',
      ),
    },
    {
      title: makeText('سایبانِ راه‌راه', 'The striped awning'),
      rows: room(
        ...['*2:11', 'V6:8', '$6:2', '<10-20:4', '$13:3', '#21-29:4', '#26-29:5-11'],
        wallOver(26, 3),
      ),
      gate: { kind: 'machine', x: 26, y: 3, title: makeText('سایبانِ راه‌راه', 'Striped awning') },
    },
    {
      title: makeText('صحنه‌ی رقص', 'The dance stage'),
      rows: room(
        ...['#0-3:4-11', '=4-7:7', '=8-11:10', '?11:11', '*13:11', 'J14:12', '$14:9'],
        ...[...pit(15, 17), '#18-22:7-11', wallOver(27)],
      ),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('صحنه‌ی رقص', 'Dance stage') },
      sign: makeText('فنر از روی چاله ردت می‌کنه.', 'The spring takes you over the pit.'),
    },
    {
      title: makeText('قطارِ ارواح', 'The ghost train'),
      rows: room(
        ...['*3:11', '?4:11', ...pit(6, 13), 'M9:9', '$11:6', '>15-22:12', '*24:11'],
        wallOver(27),
      ),
      gate: {
        kind: 'dark',
        x: 27,
        y: 11,
        width: 12,
        title: makeText('تونلِ قطارِ ارواح', 'Ghost train tunnel'),
      },
      sign: makeText('واگن میاد و می‌ره. سوارش شو.', 'The cart comes and goes. Hop on.'),
    },
    {
      title: makeText('رژه‌ی ربات‌ها', 'The robot parade'),
      rows: room(
        ...['?8:11', '*10:11', 'J12:12', '=13-15:6', '$14:5', '<13-19:12', ...pit(20, 22)],
        ...['*24:11', wallOver(27)],
      ),
      gate: { kind: 'machine', x: 27, y: 11, title: makeText('رژه‌ی ربات‌ها', 'Robot parade') },
      sign: makeText(
        'تسمه برعکس می‌ره. با فنر از روش بپر.',
        'The belt runs backwards. Let the spring take you over it.',
      ),
    },
    {
      title: makeText('غرفه‌ی دکتر پیچ', "Dr. Screw's booth"),
      rows: room(
        ...['*1:11', '?3:11', '>4-11:12', '#8:11', '$8:6', '*13:11', '>15-21:12', '#18:11'],
        ...['$18:8', ...pit(22, 24), wallOver(27)],
      ),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('غرفه‌ی دکتر پیچ', "Dr. Screw's booth") },
      sign: makeText(
        'روی تسمه مانع هست. به‌موقع بپر.',
        'There are hurdles on the belt. Jump in time.',
      ),
    },
    {
      title: makeText('چرخ‌دنده‌ی طلایی', 'The golden gear'),
      rows: room(
        ...['*2:11', 'J6:12', '=8-10:6', '$9:5', '*10:11', '>15-22:12', 'F25:11', wallOver(13)],
      ),
      gate: {
        kind: 'machine',
        x: 13,
        y: 11,
        title: makeText('ماشینِ چرخ‌دنده‌ی طلایی', 'Golden gear machine'),
      },
    },
  ]),
});
