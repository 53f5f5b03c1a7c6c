/*
 * Describes the subway level as twelve rooms whose difficulty comes largely from beams and their
 * timing. Tiles say where a beam stands, and the optional `lasers` list gives some beams a phase,
 * so that neighbouring beams don't all have to switch together. `room` draws the marks,
 * `gatedRooms` adds the gate ids and sign positions in room order, and `buildScrollerLevel`
 * receives the finished chunks along with the theme and the framing scenes. The sign texts explain
 * the timing to the player, so a changed phase may also need a changed sign.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { beam, gatedRooms, pit, room, wallOver } from './room.ts';

/**
 * The old carriage sets beams at columns 3, 7, 11 and 15; `flatMap` is needed because `beam`
 * returns two marks each, giving eight flat strings. The last three have phases 0.76, 0.52 and
 * 0.28, an even step of 0.24 down, which is what makes the wave the sign describes. In the old
 * train the beams lie flat, so the entry at `x: 21, y: 7` names the leftmost cell of `L21-25:7`.
 * Bridges must span their pits: the depot's starts at column 21 with width 7 and reaches column
 * 27, the end of `pit(21, 27)`.
 */
export const DETECTIVE_CH2_LEVEL = buildScrollerLevel({
  theme: 'subway',
  introSceneId: 'det2-intro',
  outroSceneId: 'det2-finale',
  chunks: gatedRooms('det2', [
    {
      title: makeText('ورودیِ مترو', 'The metro entrance'),
      rows: room(
        'S2:11',
        '?5:11',
        '#10-11:11',
        '=13-15:9',
        '$14:8',
        '$18:9',
        '*22:11',
        wallOver(26),
      ),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('کرکره‌ی مترو', 'Metro shutter') },
      sign: makeText(
        'هر 🔍 یه سرنخه. همه‌ی سرنخ‌های مترو رو جمع کن.',
        'Every 🔍 is a clue. Collect all the clues of the metro.',
      ),
    },
    {
      title: makeText('سالنِ بلیت', 'The ticket hall'),
      rows: room('?2:11', '*4:11', ...beam(12), '#18-20:11', '$18:9', '*24:11', wallOver(27)),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('گیت‌های بلیت', 'Ticket gates') },
      sign: makeText(
        'پرتوی قرمز خاموش و روشن می‌شه. صبر کن خاموش بشه، بعد بدو.',
        'The red beam blinks on and off. Wait until it is off, then run.',
      ),
    },
    {
      title: makeText('پلِ روی ریل', 'The footbridge'),
      rows: room(
        ...['*1:11', '?3:11', ...beam(5), ...beam(10), '$8:10', '$21:9', '*16:11'],
        ...pit(19, 25),
      ),
      gate: { kind: 'bridge', x: 19, y: 12, width: 7, title: makeText('پلِ ژتونی', 'Token bridge') },
      sign: makeText(
        'این دو تا پرتو نوبتی روشن می‌شن. بینشون امنه، همون‌جا صبر کن.',
        'These two beams take turns. The place between them is safe, so wait there.',
      ),
      lasers: [{ x: 10, y: 9, phase: 0.5 }],
    },
    {
      title: makeText('سکوی قطار', 'The platform'),
      rows: room(
        ...['*1:11', '?2:11', ...beam(4), ...beam(9), ...beam(14)],
        ...['=17-19:10', '$18:9', '*24:11', wallOver(27)],
      ),
      gate: { kind: 'dark', x: 27, y: 11, width: 13, title: makeText('تونلِ تاریک', 'Dark tunnel') },
      sign: makeText(
        'پرتو قبل از روشن شدن یه کم می‌لرزه. لرزید؟ صبر کن.',
        'A beam flickers just before it turns on. When you see a flicker, wait.',
      ),
      lasers: [
        { x: 9, y: 9, phase: 0.75 },
        { x: 14, y: 9, phase: 0.5 },
      ],
    },
    {
      title: makeText('تونل', 'The tunnel'),
      rows: room(...['#0-26:0-5', '#26:6-9', 'L15:6-11', '$6:8', '*2:11', '*10:11'], ...pit(5, 7)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('شبکه‌ی لیزری', 'Laser grid') },
    },
    {
      title: makeText('اتاقِ علامت', 'The signal room'),
      rows: room(
        ...['#18:0-3', '#26:0-3', 'L18:4-5', '*11:5', '$23:5', '#10-29:6', '#26-29:7-11'],
        ...['H9:6-11', '=14-18:10', '$16:9'],
      ),
      gate: { kind: 'machine', x: 26, y: 5, title: makeText('تابلوی علامت', 'Signal board') },
    },
    {
      title: makeText('راهِ انبار', 'To the storeroom'),
      rows: room(
        ...['#0-2:6-11', '*4:11', '?5:11', 'M7:9', '$9:7', '*14:11', ...beam(16), wallOver(26)],
        ...pit(6, 13),
      ),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('انبارِ نگهبان', 'Guard’s storeroom') },
      sign: makeText(
        'سوار سکوی متحرک شو و از روی ریل‌ها رد شو.',
        'Ride the moving platform across the tracks.',
      ),
    },
    {
      title: makeText('اشیای گمشده', 'Lost and found'),
      rows: room(
        ...['*2:11', '?4:11', 'L10-12:9', '#13-16:10-11', '=14-17:7', '$15:6', '*22:11'],
        wallOver(26),
      ),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('اشیای گمشده', 'Lost and found') },
      sign: makeText(
        'وقتی پرتوی بالای سرت خاموشه، برو روی پیشخون.',
        'Climb onto the counter while the beam above you is off.',
      ),
    },
    {
      title: makeText('پارکینگِ قطارها', 'The train depot'),
      rows: room(
        ...['*1:11', '?3:11', ...beam(9), ...beam(17), '$14:9', '*19:11'],
        ...[...pit(5, 6), ...pit(13, 14), ...pit(21, 27)],
      ),
      gate: {
        kind: 'bridge',
        x: 21,
        y: 12,
        width: 7,
        title: makeText('خط‌های فرعی', 'Side tracks'),
      },
      sign: makeText(
        'فقط وقتی پرتوی بعدی خاموشه بپر. جای فرود کوچیکه.',
        'Jump only while the next beam is off. The landing place is small.',
      ),
      lasers: [{ x: 17, y: 9, phase: 0.5 }],
    },
    {
      title: makeText('برجِ سوزن‌بان', 'The switch tower'),
      rows: room(
        ...['#18:0-1', '#26:0-1', 'L18:2-3', '*10:3', '$22:3', '#9-29:4', '#26-29:5-11'],
        ...['V6:8', '*2:11'],
      ),
      gate: { kind: 'machine', x: 26, y: 3, title: makeText('نقشه‌ی سوزن‌بان', 'Switch map') },
    },
    {
      title: makeText('قطارِ کهنه', 'The old train'),
      rows: room(
        ...['?0:11', '*2:11', '#4-10:10-11', '#14-21:10-11', 'L10-14:7', 'L21-25:7', '$12:8'],
        ...['*25:11', wallOver(27), ...pit(11, 13), ...pit(22, 24)],
      ),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('قطارِ ماری', 'Snake train') },
      sign: makeText(
        'پرتوهای بالای سرت رو بپا و وقتی خاموشن بپر.',
        'Watch the beams overhead and jump while they are off.',
      ),
      lasers: [{ x: 21, y: 7, phase: 0.5 }],
    },
    {
      title: makeText('واگنِ کهنه', 'The old carriage'),
      rows: room(
        ...['?0:11', '*1:11', ...[3, 7, 11, 15].flatMap((x) => beam(x)), '$9:9', '*18:11'],
        ...[wallOver(21), 'F26:11'],
      ),
      gate: { kind: 'machine', x: 21, y: 11, title: makeText('لانه‌ی موش', 'The mouse’s nest') },
      sign: makeText(
        'پرتوها موج می‌زنن، یکی بعد از قبلی خاموش می‌شه. با موج بدو.',
        'A wave of beams, each going off just after the one before. Run with the wave.',
      ),
      lasers: [
        { x: 7, y: 9, phase: 0.76 },
        { x: 11, y: 9, phase: 0.52 },
        { x: 15, y: 9, phase: 0.28 },
      ],
    },
  ]),
});
