/*
 * Builds the sky level of the inventor journey, where columns of rising air carry the player over
 * walls and gaps. The rooms go through gatedRooms in playing order and the result becomes the
 * chunks of one level when the module loads. Unlike the two city levels, it passes no third
 * argument to gatedRooms. pit() gives several marks and is therefore spread into the list, while
 * wallOver() is handed over as one. The inner arrays merely group marks over several lines; after
 * spreading, room() gets one flat run of arguments.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { gatedRooms, pit, room, wallOver } from './room.ts';

/**
 * On raised ground the gate rises too, and wallOver takes that row as its second argument: blocks
 * from row 7 down put the gate in row 6, as on the cloud conveyor. The cloud steps end on blocks
 * from row 8 and the assembly line begins on '#0-4:8-11', so the two rooms meet at one height. In
 * the sky spring, J and U share column 9, or the throw would miss the wind. The launch pad keeps
 * its gate at column 19 and F behind it at 25, so the gate comes first.
 */
export const INVENTOR_CH3_LEVEL = buildScrollerLevel({
  theme: 'sky',
  introSceneId: 'inv3-intro',
  outroSceneId: 'inv3-finale',
  chunks: gatedRooms('inv3', [
    {
      title: makeText('سکوی باد', 'The wind pad'),
      rows: room(...['S2:11', '?4:11', 'U10:6-11', '#11-15:6-11', '$13:5', '*21:11', wallOver(26)]),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('آسانسورِ باد', 'Wind lift') },
      sign: makeText(
        'باد این‌جا رو به بالاست. برو توش.',
        'Here the wind blows upwards. Step into it.',
      ),
    },
    {
      title: makeText('جزیره‌ی شناور', 'The floating island'),
      rows: room(
        ...['?3:11', '*5:11', ...pit(8, 19), 'U11:9-12', '$11:6', '#14-21:8', '$19:7', '*23:11'],
        wallOver(27),
      ),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('هزارتوی ابرها', 'Cloud maze') },
      sign: makeText(
        'از لبه بپر توی ستونِ باد. می‌برتت تا جزیره.',
        'Jump off the edge into the wind. It takes you to the island.',
      ),
    },
    {
      title: makeText('پلکانِ باد', 'The wind staircase'),
      rows: room(
        ...['*1:11', 'U5:8-11', '#6-10:8-11', 'U10:4-7', '#11-13:4-11', '$12:3', '*20:11'],
        wallOver(26),
      ),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('هزارتوی مه', 'Fog maze') },
    },
    {
      title: makeText('تسمه‌ی ابری', 'The cloud conveyor'),
      rows: room(
        ...['?2:11', '>4-10:12', 'U11:7-11', '<12-19:7', '$14:4', '*20:6'],
        ...['#20-29:7', '#21-29:8-11', wallOver(26, 6)],
      ),
      gate: { kind: 'machine', x: 26, y: 6, title: makeText('ردِ آبی', 'Blue trail') },
      sign: makeText(
        'تسمه‌ی پایین کمکت می‌کنه. تسمه‌ی بالا نه.',
        'The lower belt helps you. The upper one does not.',
      ),
    },
    {
      title: makeText('فنرِ آسمونی', 'The sky spring'),
      rows: room(
        ...['?7:11', 'J9:12', 'U9:4-6', '$10:3', '#10-14:4-11', '#15-17:7-11', '*20:11'],
        wallOver(27),
      ),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('پلِ رنگین‌کمون', 'Rainbow bridge') },
      sign: makeText('فنر پرتت می‌کنه توی باد.', 'The spring throws you up into the wind.'),
    },
    {
      title: makeText('جزیره‌پَری', 'Island hopping'),
      rows: room(
        ...['*2:11', '?4:11', ...pit(6, 19), 'U7:8-12', '#8-11:8', 'U13:6-12', '#14-17:6'],
        ...['$15:4', '#18-21:8', '*21:11', wallOver(26)],
      ),
      gate: {
        kind: 'dark',
        x: 26,
        y: 11,
        width: 10,
        title: makeText('ابرهای مه‌آلود', 'Foggy clouds'),
      },
      sign: makeText(
        'دو تا ستونِ باد، سه تا جزیره. بینشون نفس بگیر.',
        'Two columns of wind, three islands. Rest on each of them.',
      ),
    },
    {
      title: makeText('ابرِ طوفانی', 'The storm cloud'),
      rows: room(
        ...['*2:11', 'U6:5-11', '?7:4', '#7-15:5-11', '<8-14:5', '$11:2', '*21:11'],
        wallOver(27),
      ),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('نجاتِ دکتر پیچ', 'Rescuing Dr. Screw') },
      sign: makeText('بادِ مخالف! تند بدو تا عقب نری.', 'Headwind! Run fast, or it blows you back.'),
    },
    {
      title: makeText('آشیانه‌ی بال‌ها', 'The wing hangar'),
      rows: room(
        ...['*2:11', ...pit(6, 13), 'M9:9', '$9:6', '*15:11', 'U17:7-11', '#18-29:7-11'],
        ...['*21:6', wallOver(26, 6)],
      ),
      gate: { kind: 'machine', x: 26, y: 6, title: makeText('بال‌ها', 'The wings') },
    },
    {
      title: makeText('موتورخانه', 'The engine room'),
      rows: room(
        ...['U5:7-11', '#6-7:7-11', 'J8:12', '#9-13:7-11', 'J14:12', '$14:6', '*21:11'],
        wallOver(26),
      ),
      gate: { kind: 'machine', x: 26, y: 11, title: makeText('موتور', 'The engine') },
    },
    {
      title: makeText('پله‌های ابری', 'The cloud steps'),
      rows: room(
        ...['*2:11', ...pit(5, 6), '#7-9:10-11', ...pit(10, 11), '#12-14:8-11', ...pit(15, 16)],
        ...['U15:4-12', '=16-18:4', '$17:3', ...pit(20, 21), '#22-29:8-11', '*22:7'],
        wallOver(26, 7),
      ),
      gate: { kind: 'door', x: 26, y: 7, title: makeText('سکان', 'The rudder') },
    },
    {
      title: makeText('خطِ مونتاژ', 'The assembly line'),
      rows: room(
        ...['#0-4:8-11', '>5-8:8', '$8:7', '*9:11', '>10-14:12', ...pit(15, 17), '>18-22:12'],
        ...[...pit(23, 25), 'U24:9-12', '$24:8', wallOver(27)],
      ),
      gate: { kind: 'machine', x: 27, y: 11, title: makeText('خطِ مونتاژ', 'Assembly line') },
    },
    {
      title: makeText('سکوی پرواز', 'The launch pad'),
      rows: room(
        ...['*3:11', ...pit(6, 8), 'U10:6-11', '#11-29:6-11', '$12:2', '*15:5', 'F25:5'],
        wallOver(19, 5),
      ),
      gate: { kind: 'machine', x: 19, y: 5, title: makeText('ماشینِ پرنده', 'The flying machine') },
    },
  ]),
});
