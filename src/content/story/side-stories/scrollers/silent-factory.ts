/*
 * Defines the workshop level as thirteen rooms drawn with marks, with no signs and no laser
 * entries. The rooms pass through `gatedRooms`, which numbers their gates from left to right, and
 * then into `buildScrollerLevel` with the theme and the intro and outro scenes. One room holds two
 * gates, so the number of a room and the number of its gate drift apart near the end. Most of the
 * care needed is in keeping each gate's cell in line with the marks around it.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { gatedRooms, pit, room, wallOver } from './room.ts';

/**
 * The rain machine room lists its gates as an array, and the array order counts: the machine at
 * column 12 becomes `inv-g12`, the door at column 27 `inv-g13`, and the flying machine in the next
 * room `inv-g14`. Where the ground is raised, `wallOver` needs the gate's row as well. On the
 * balcony the floor is row 7 and the gate stands in row 6, so `wallOver(26, 6)` fills rows 0 to 4
 * and leaves rows 5 and 6 open.
 */
export const INVENTOR_CH1_LEVEL = buildScrollerLevel({
  theme: 'workshop',
  introSceneId: 'inv-intro',
  outroSceneId: 'inv-finale',
  chunks: gatedRooms('inv', [
    {
      title: makeText('ورودی کارگاه', 'Workshop entrance'),
      rows: room('S2:11', '*18:11', wallOver(26)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('در اول', 'First door') },
    },
    {
      title: makeText('اتاق ابزار', 'Tool room'),
      rows: room('=13-16:9', ...pit(8, 10), '*22:11', wallOver(27)),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('اتاق ابزار', 'Tool room') },
    },
    {
      title: makeText('پل شکسته', 'Broken bridge'),
      rows: room(...pit(10, 16), '*19:11'),
      gate: {
        kind: 'bridge',
        x: 10,
        y: 12,
        width: 7,
        title: makeText('پل شکسته', 'Broken bridge'),
      },
    },
    {
      title: makeText('قفسه‌ها', 'The shelves'),
      rows: room('=6-12:7', 'H13:7-11', '*22:11', wallOver(27)),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('لامپ', 'The lamp') },
    },
    {
      title: makeText('بالکن', 'The balcony'),
      rows: room('H9:7-11', '#10-29:7', '#26-29:8-11', '*20:6', wallOver(26, 6)),
      gate: { kind: 'machine', x: 26, y: 6, title: makeText('نوار نقاله', 'Conveyor belt') },
    },
    {
      title: makeText('اتاق حسگرها', 'Sensor room'),
      rows: room('#0-5:7-11', '*18:11', wallOver(25)),
      gate: { kind: 'door', x: 25, y: 11, title: makeText('اتاق حسگرها', 'Sensor room') },
    },
    {
      title: makeText('راهروی دراز', 'The long hall'),
      rows: room('M8:9', ...pit(5, 12), '*18:11', wallOver(26)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('راهرو', 'The hall') },
    },
    {
      title: makeText('جرثقیل', 'The crane'),
      rows: room('C4:11', 'H10:8-11', '#11:8-11', '*20:11', wallOver(26)),
      gate: { kind: 'machine', x: 26, y: 11, title: makeText('جرثقیل', 'The crane') },
    },
    {
      title: makeText('اتاق تاریک', 'The dark room'),
      rows: room('=14-18:8', '=9-12:10', '*25:11', wallOver(7)),
      gate: {
        kind: 'dark',
        x: 7,
        y: 11,
        width: 14,
        title: makeText('اتاق تاریک', 'The dark room'),
      },
    },
    {
      title: makeText('بالابر', 'The lift'),
      rows: room('V6:8', '#10-29:4', '#26-29:5-11', wallOver(26, 3)),
      gate: { kind: 'door', x: 26, y: 3, title: makeText('بالابر', 'The lift') },
    },
    {
      title: makeText('پل بالا', 'The upper bridge'),
      rows: room('#0-7:4-11', ...pit(14, 20), '*23:11'),
      gate: {
        kind: 'bridge',
        x: 14,
        y: 12,
        width: 7,
        title: makeText('پل بالا', 'Upper bridge'),
      },
    },
    {
      title: makeText('ماشین باران', 'The rain machine'),
      rows: room('*17:11', wallOver(12), wallOver(27)),
      gate: [
        { kind: 'machine', x: 12, y: 11, title: makeText('ماشین باران', 'Rain machine') },
        { kind: 'door', x: 27, y: 11, title: makeText('دستگاه خراب', 'Broken machine') },
      ],
    },
    {
      title: makeText('ماشین پرنده', 'The flying machine'),
      rows: room('*21:11', 'F26:11', wallOver(13)),
      gate: {
        kind: 'machine',
        x: 13,
        y: 11,
        title: makeText('ماشین پرنده', 'Flying machine'),
      },
    },
  ]),
});
