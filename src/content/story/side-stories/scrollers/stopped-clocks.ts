/*
 * Composes the night-time city level from thirteen rooms with a single gate each, so here the
 * number of a room is also the number of its gate. The tiles of a room are painted first, then
 * `gatedRooms` attaches scene ids under the `det` prefix, and `buildScrollerLevel` combines the
 * chunks with the theme and the two framing scenes. The other detective chapters use their own
 * prefixes, `det2` and `det3`, which keeps their gate scene ids apart from these.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { gatedRooms, pit, room, wallOver } from './room.ts';

/**
 * The gates run from `det-g01` on the rooftops to `det-g13` at the clock face, and the track needs
 * its scenes in that same order between the intro and the outro. In the sewer maze the shelves
 * `=5-6:8` and `=8-9:8` end on either side of column 7, where `wallOver(7)` comes down through
 * rows 0 to 9 and leaves rows 10 and 11 open for the gate. The tower stairs gate stands in row 3
 * on ground at row 4, so its wall fills only rows 0 and 1.
 */
export const DETECTIVE_CH1_LEVEL = buildScrollerLevel({
  theme: 'city-night',
  introSceneId: 'det-intro',
  outroSceneId: 'det-finale',
  chunks: gatedRooms('det', [
    {
      title: makeText('بام‌ها', 'The rooftops'),
      rows: room('S2:11', '*18:11', wallOver(26)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('در پشت‌بام', 'Rooftop door') },
    },
    {
      title: makeText('پله‌ی اضطراری', 'The fire escape'),
      rows: room('=4-8:8', ...pit(10, 16), '*19:11'),
      gate: {
        kind: 'bridge',
        x: 10,
        y: 12,
        width: 7,
        title: makeText('پله‌ی اضطراری', 'Fire escape'),
      },
    },
    {
      title: makeText('ورودی موزه', 'Museum entrance'),
      rows: room('=6-12:7', 'H13:7-11', '*22:11', wallOver(27)),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('در موزه', 'Museum door') },
    },
    {
      title: makeText('تالار موزه', 'The museum hall'),
      rows: room('=14-18:8', '=9-12:10', '*25:11', wallOver(7)),
      gate: { kind: 'dark', x: 7, y: 11, width: 14, title: makeText('تالار تاریک', 'Dark hall') },
    },
    {
      title: makeText('کوچه‌ی پشتی', 'The back street'),
      rows: room('=13-16:9', ...pit(8, 10), '*22:11', wallOver(27)),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('کوچه‌ی پشتی', 'Back street') },
    },
    {
      title: makeText('کوچه‌ی دراز', 'The long alley'),
      rows: room('M8:9', ...pit(5, 12), '*18:11', wallOver(26)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('کوچه‌ی دراز', 'Long alley') },
    },
    {
      title: makeText('ایستگاه قطار', 'The train station'),
      rows: room('H9:7-11', '#10-29:7', '#26-29:8-11', '*20:6', wallOver(26, 6)),
      gate: { kind: 'machine', x: 26, y: 6, title: makeText('تابلوی ایستگاه', 'Station board') },
    },
    {
      title: makeText('پل کانال', 'The canal bridge'),
      rows: room(...pit(14, 20), '*24:11'),
      gate: { kind: 'bridge', x: 14, y: 12, width: 7, title: makeText('پل کانال', 'Canal bridge') },
    },
    {
      title: makeText('دریچه‌ی فاضلاب', 'The sewer hatch'),
      rows: room('C4:11', 'H10:8-11', '#11:8-11', '*20:11', wallOver(26)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('دریچه‌ی فاضلاب', 'Sewer hatch') },
    },
    {
      title: makeText('هزارتوی فاضلاب', 'The sewer maze'),
      rows: room('=5-6:8', '=8-9:8', '=14-17:10', '*25:11', wallOver(7)),
      gate: { kind: 'dark', x: 7, y: 11, width: 14, title: makeText('هزارتو', 'The maze') },
    },
    {
      title: makeText('کلبه‌ی نگهبان', 'The watchman’s hut'),
      rows: room('=7-10:9', '*17:11', wallOver(27)),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('کلبه‌ی نگهبان', 'Watchman’s hut') },
    },
    {
      title: makeText('پله‌های برج', 'The tower stairs'),
      rows: room('V6:8', '#10-29:4', '#26-29:5-11', wallOver(26, 3)),
      gate: { kind: 'machine', x: 26, y: 3, title: makeText('پله‌های برج', 'Tower stairs') },
    },
    {
      title: makeText('نوک برج ساعت', 'Top of the clock tower'),
      rows: room('#0-7:4-11', '*17:11', 'F26:11', wallOver(21)),
      gate: { kind: 'machine', x: 21, y: 11, title: makeText('صفحه‌ی ساعت', 'The clock face') },
    },
  ]),
});
