/*
 * Lays out the twelve rooms of the mansion level, where cracked boards and timed beams are the
 * main obstacles. The marks for boards and beams come from small helpers that return several marks
 * at once, so they are spread into the argument list of `room`. `gatedRooms` turns the rooms into
 * chunks with numbered gates and placed signs, and passes each `lasers` list through unchanged.
 * `buildScrollerLevel` joins them with the theme and the scenes that frame the chapter. Tiles and
 * laser entries are written separately and have to be kept in step by hand.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { beam, gatedRooms, pit, room, wallOver } from './room.ts';

/** Cracked boards over a hole in the floor. */
const boards = (from: number, to: number): string[] => [`X${from}-${to}:12`, `.${from}-${to}:13`];

/**
 * A laser entry names the top cell of its beam: in the cellar `L14:8-11` goes with `x: 14, y: 8`,
 * while a beam made by `beam` starts at row 9. Moving a beam means moving its entry too, since the
 * level test wants an `L` at that cell. In the east wing `boards` covers columns 3-4, 6-7 and
 * 9-10, so columns 5 and 8 keep solid floor to rest on. The attic's floor is raised to row 8, so
 * its `X` cells stand there and `pit` opens the ground far below them, at columns 5-6 and 19-20.
 */
export const DETECTIVE_CH3_LEVEL = buildScrollerLevel({
  theme: 'mansion',
  introSceneId: 'det3-intro',
  outroSceneId: 'det3-finale',
  chunks: gatedRooms('det3', [
    {
      title: makeText('باغِ عمارت', 'The mansion garden'),
      rows: room('S2:11', '?5:11', '$12:10', '$19:9', '*19:11', 'X12-13:12', wallOver(26)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('درِ عمارت', 'Mansion door') },
      sign: makeText(
        'روی تخته‌ی ترک‌خورده وایسی، می‌شکنه. تند رد شو.',
        'Cracked boards give way if you stand still. Hurry across.',
      ),
    },
    {
      title: makeText('سرسرا', 'The hall'),
      rows: room(
        ...['*2:11', '?4:11', ...boards(5, 6), 'X13-14:9', '$13:8', '*18:11', wallOver(27)],
      ),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('انباری', 'The pantry') },
      sign: makeText(
        'روی پل ترک‌خورده واینسا. یه‌نفس رد شو.',
        "Don't stop on the cracked bridge. Cross it in one run.",
      ),
    },
    {
      title: makeText('آشپزخونه', 'The kitchen'),
      rows: room(
        ...['*1:11', '?3:11', ...beam(9), ...boards(13, 14), '$14:10', '*23:11', wallOver(26)],
      ),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('بالِ شرقی', 'East wing') },
      sign: makeText(
        'یه پرتوی قدیمی دزدگیر. صبر کن خاموش بشه، بعد بدو.',
        'An old alarm beam. Wait until it is off, then run.',
      ),
    },
    {
      title: makeText('بالِ شرقی', 'The east wing'),
      rows: room(
        ...['*1:11', '?2:11', ...boards(3, 4), ...boards(6, 7), ...boards(9, 10), '$8:9'],
        ...['*20:11', wallOver(27)],
      ),
      gate: { kind: 'dark', x: 27, y: 11, width: 12, title: makeText('زیرزمین', 'The cellar') },
      sign: makeText(
        'ستون‌های سنگی بین تخته‌ها محکمن. روشون نفس بگیر.',
        'The stone posts between the cracked boards are safe. Rest on them.',
      ),
    },
    {
      title: makeText('زیرزمین', 'The cellar'),
      rows: room('#0-26:0-7', '#26:8-9', 'L10:8-11', 'L14:8-11', '*1:11', '$12:11'),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('اتاقِ موسیقی', 'Music room') },
      lasers: [{ x: 14, y: 8, phase: 0.75 }],
    },
    {
      title: makeText('اتاقِ موسیقی', 'The music room'),
      rows: room(
        ...['#18:0-2', '#26:0-3', 'L18:3-5', '*11:5', '$22:5', '#10-29:6', '#26-29:7-11'],
        ...['$8:6', 'X7-8:8', '#4-5:10', '*1:11'],
      ),
      gate: {
        kind: 'machine',
        x: 26,
        y: 5,
        title: makeText('پلکانِ کج‌وکوله', 'Crooked stairs'),
      },
    },
    {
      title: makeText('پاگرد', 'The landing'),
      rows: room(
        ...['#0-2:6-11', '*4:11', '?5:11', 'L6-11:9', '*13:11', ...boards(15, 16), '$16:8'],
        ...['*23:11', wallOver(26)],
      ),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('اتاقِ فرش‌ها', 'Rug room') },
      sign: makeText('پرتو هم‌قد سرته. راه برو، نپر.', 'A beam at head height. Walk, do not jump.'),
    },
    {
      title: makeText('اتاقِ فرش‌ها', 'The rug room'),
      rows: room(
        ...['*1:11', '.4-11:12-13', 'M6:9', '$8:7', '*12:11', ...beam(15), '*17:11'],
        ...[...pit(19, 20), wallOver(27)],
      ),
      gate: {
        kind: 'dark',
        x: 27,
        y: 11,
        width: 12,
        title: makeText('دریچه‌ی پشتِ دیوار', 'Hatch in the wall'),
      },
    },
    {
      title: makeText('پشتِ دیوارها', 'Behind the walls'),
      rows: room(
        ...['#0-26:0-7', '#27:8-9', 'L5:8-11', 'L10:8-11', 'L15:8-11'],
        ...['*1:11', '?3:11', '$8:11', '*18:11'],
      ),
      gate: { kind: 'machine', x: 26, y: 11, title: makeText('برنامه‌ی بیپ', 'Beep’s program') },
      sign: makeText(
        'پرتوها نوبتی خاموش می‌شن. بینشون صبر کن، بعد بدو.',
        'The beams switch off in turns. Wait between them, then run.',
      ),
      lasers: [
        { x: 10, y: 8, phase: 0.5 },
        { x: 15, y: 8, phase: 0.25 },
      ],
    },
    {
      title: makeText('زیرِ شیروونی', 'The attic'),
      rows: room(
        ...['#2-26:0-4', '#27:5', 'L11:5-7', 'L15:5-7', '*3:7', '*9:7', '*17:7', '$19:7'],
        ...['H1:8-11', '#2-4:8-11', 'X5-6:8', '#7-18:8-11', 'X19-20:8', '#21-29:8-11'],
        ...[...pit(5, 6), ...pit(19, 20)],
      ),
      gate: { kind: 'door', x: 26, y: 7, title: makeText('کتابخونه', 'The library') },
      lasers: [{ x: 15, y: 5, phase: 0.5 }],
    },
    {
      title: makeText('کتابخونه', 'The library'),
      rows: room(
        ...['#5-11:0-8', 'L6:9-11', 'L10:9-11', '$8:10', '*1:11', '?2:11', '*22:11'],
        ...[...boards(7, 9), wallOver(26)],
      ),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('راهروی بالا', 'Upstairs hallway') },
      sign: makeText(
        'بین دو تا پرتو فقط تخته‌ی ترک‌خورده‌ست. جای صبر نیست، یه‌نفس بدو.',
        'Between the two beams there are only cracked boards. No place to wait: cross in one run.',
      ),
      lasers: [{ x: 10, y: 9, phase: 0.76 }],
    },
    {
      title: makeText('اتاق‌خواب و دودکش', 'The bedroom and the chimney'),
      rows: room(
        ...['*1:11', ...boards(4, 5), ...beam(10), '*13:11', '$15:10', ...boards(15, 16)],
        ...['#18-22:0-8', 'L21:9-11', 'F27:11', wallOver(24)],
      ),
      gate: { kind: 'machine', x: 24, y: 11, title: makeText('دودکش', 'The chimney') },
      lasers: [{ x: 21, y: 9, phase: 0.5 }],
    },
  ]),
});
