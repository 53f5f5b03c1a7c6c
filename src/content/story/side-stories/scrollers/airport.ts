/*
 * Builds the airport level of the city journey once, at import, from a list of rooms. Each room is
 * a set of short marks that room() takes together, a gate that closes it and sometimes a sign;
 * gatedRooms joins them into chunks and buildScrollerLevel adds the theme and the scenes before
 * and after. A mark reads as symbol, column or column range, colon, row or row range:
 * '#14-15:6-11' covers columns 14 to 15 and rows 6 to 11. Rows count downwards, so things on the
 * ground are in row 11 and belts lie in row 12.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { gatedRooms, room, wallOver } from './room.ts';

/**
 * wallOver gets the same column as the room's gate, so moving a gate means changing both. Rooms
 * with a '?' mark are exactly those with a sign text; add or remove the two together. The square
 * at the end has no gate and no wall, and holds the F mark. Distances carry the puzzles: on the
 * taxiway the belt ends at column 9, the vent fills column 10 and the wall starts at 11. At the
 * security check the belt is in row 12 and the spikes in row 9, which leaves rows 10 and 11 free
 * for walking.
 */
export const CITY_CH3_LEVEL = buildScrollerLevel({
  theme: 'airport',
  introSceneId: 'city3-intro',
  outroSceneId: 'city3-finale',
  chunks: gatedRooms(
    'city3',
    [
      {
        title: makeText('ترمینال', 'The terminal'),
        rows: room('S2:11', '?4:11', '=10-12:10', '$11:9', '*17:11', wallOver(26)),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('درهای خودکار', 'Automatic doors') },
        sign: makeText(
          'مسافرها نامه‌هاشون رو گم کردن. ✉ها رو پیدا کن.',
          'The passengers lost their letters. Find every ✉.',
        ),
      },
      {
        title: makeText('دریچه‌های هوا', 'Air vents'),
        rows: room(
          ...['?2:11', '*4:11', '*23:11', 'U13:5-11', '#14-15:6-11', '$13:4', wallOver(26)],
        ),
        gate: {
          kind: 'dark',
          x: 26,
          y: 11,
          width: 12,
          title: makeText('باند تاریک', 'The dark runway'),
        },
        sign: makeText(
          'دریچه‌ی هوا می‌بردت بالا. با ← و → ازش بیا بیرون.',
          'Air vents lift you up. Steer out of them with ← and →.',
        ),
      },
      {
        title: makeText('نوار چمدان', 'Baggage belts'),
        rows: room(...['*2:11', '*25:11', 'H4:8-11', '>5-14:8', '$9:7', '<5-14:12', wallOver(27)]),
        gate: { kind: 'machine', x: 27, y: 11, title: makeText('قطار چمدان', 'Baggage train') },
      },
      {
        title: makeText('باند تاکسی', 'The taxiway'),
        rows: room(
          ...['?2:11', '*4:11', '*22:11', '>5-9:12', 'U10:4-11', '#11-12:5-11', '$10:3'],
          wallOver(26),
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('خط تاکسی', 'The taxi line') },
        sign: makeText(
          'نوار می‌بردت تا دریچه. اون بالا برو روی دیوار.',
          'The belt takes you to the vent. At the top, steer onto the wall.',
        ),
      },
      {
        title: makeText('سالن چمدان‌ها', 'Baggage hall'),
        rows: room(
          ...['?2:11', '*4:11', '*22:11', 'K9-11:11', 'K13-16:11', 'U12:6-11', '=13-16:7'],
          ...['$15:6', wallOver(27)],
        ),
        gate: {
          kind: 'machine',
          x: 27,
          y: 11,
          title: makeText('چرخ‌وفلک چمدان', 'Baggage carousel'),
        },
        sign: makeText(
          'به تیغ‌های امنیتی بخوری، برمی‌گردی به پرچم.',
          'Touch the security spikes and you are back at the flag.',
        ),
      },
      {
        title: makeText('بازرسی امنیتی', 'Security check'),
        rows: room(
          ...['?2:11', '*4:11', '*23:11', '>6-13:12', '#8-11:8', 'K8-11:9', 'K16-17:11', '$17:8'],
          wallOver(26),
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('اسکنر', 'The scanner') },
        sign: makeText(
          'زیر اسکنر تیغ آویزونه. روی نوار نپر.',
          'Spikes hang under the scanner. No jumping on the belt.',
        ),
      },
      {
        title: makeText('پل هوایی الف', 'Jet bridge A'),
        rows: room(
          ...['*2:11', '*23:11', '*9:5', 'U7:5-11', '#8-19:6', '#18-19:7-11', 'K12:5', '$14:5'],
          wallOver(26),
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('پل هوایی الف', 'Jet bridge A') },
      },
      {
        title: makeText('پل هوایی ب', 'Jet bridge B'),
        rows: room(
          ...['*2:11', '*22:11', 'U6:8-11', '#7-10:9', 'U10:4-8', '>11-16:5', '#15-16:6-11'],
          ...['$10:3', 'K12-13:11', wallOver(26)],
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('پل هوایی ب', 'Jet bridge B') },
      },
      {
        title: makeText('پل هوایی ج', 'Jet bridge C'),
        rows: room(
          ...['*1:11', '*23:11', '<3-12:12', 'K6:11', 'K10:11', 'U14:5-11', '#15-20:6'],
          ...['#19-20:7-11', '$17:5', wallOver(26)],
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('پل هوایی ج', 'Jet bridge C') },
      },
      {
        title: makeText('سالن انتظار', 'Waiting hall'),
        rows: room(
          ...['*2:11', '*12:11', '*24:11', '>3-9:12', '<15-21:12', '=11-14:9', '$12:8', 'K18:11'],
          wallOver(27),
        ),
        gate: { kind: 'machine', x: 27, y: 11, title: makeText('بچه‌ی گمشده', 'The lost boy') },
      },
      {
        title: makeText('آشیانه', 'The hangar'),
        rows: room(
          ...['*2:11', '*23:11', 'U5:6-11', '=6-8:7', '=11-12:7', 'K7-13:11', '$10:5'],
          wallOver(26),
        ),
        gate: { kind: 'door', x: 26, y: 11, title: makeText('جای پارک', 'The parking stand') },
      },
      {
        title: makeText('باند فرود', 'The runway'),
        rows: room(
          ...['*2:11', '*22:11', 'U7:6-11', '$7:5', '>9-18:12', 'K11-12:11', 'K17-18:11'],
          wallOver(26),
        ),
        gate: { kind: 'machine', x: 26, y: 11, title: makeText('فرود', 'The landing') },
      },
      {
        title: makeText('میدون جشن', 'Festival square'),
        rows: room('*2:11', '#18-25:9-11', 'F24:8', '$20:7'),
      },
    ],
    'trackCityCh3',
  ),
});
