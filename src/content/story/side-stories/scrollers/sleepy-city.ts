/*
 * Sets up the rainy street level, thirteen rooms that together hold fourteen gates. Each room
 * pairs its painted tiles with the gate or gates that stand in them, and `gatedRooms` gives those
 * gates their scene ids by counting through the list. `buildScrollerLevel` gets the chunks in the
 * same order, so moving a room changes both the path through the city and the scene its gate
 * opens. No room has a sign text, and so none carries a `?` mark.
 */
import { makeText } from '../../../../kit/text.ts';
import { buildScrollerLevel } from '../../scroller.ts';
import { gatedRooms, pit, room, wallOver } from './room.ts';

/**
 * The park has two gates in one room, the pond bridge as `city-g11` and the shed door as
 * `city-g12`, so the strike tent after it opens `city-g13` and the square `city-g14`. A bridge
 * gate sits at row 12, the upper floor row, and its cell has to be empty: `pit(14, 20)` clears it
 * and the six cells beside it, matching the width of 7. The crosswalk's smaller gap at columns 11
 * to 13 has no bridge gate.
 */
export const CITY_CH1_LEVEL = buildScrollerLevel({
  theme: 'rainy-street',
  introSceneId: 'city-intro',
  outroSceneId: 'city-finale',
  chunks: gatedRooms('city', [
    {
      title: makeText('ایستگاه قطار', 'Train station'),
      rows: room('S2:11', '*18:11', wallOver(26)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('دفتر شهردار', "Mayor's office") },
    },
    {
      title: makeText('کوچه‌ی بسته‌ها', 'Parcel alley'),
      rows: room('=13-16:9', ...pit(8, 10), '*22:11', wallOver(27)),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('کوچه‌ی بسته‌ها', 'Parcel alley') },
    },
    {
      title: makeText('خط عابر', 'The crosswalk'),
      rows: room('C4:11', ...pit(11, 13), '=17-20:9', '*18:11', wallOver(25)),
      gate: { kind: 'machine', x: 25, y: 11, title: makeText('ماشین رنگ', 'Paint machine') },
    },
    {
      title: makeText('سه خونه', 'Three houses'),
      rows: room('=6-12:7', 'H13:7-11', '*22:11', wallOver(27)),
      gate: { kind: 'door', x: 27, y: 11, title: makeText('سه خونه', 'Three houses') },
    },
    {
      title: makeText('پل کانال', 'Canal bridge'),
      rows: room(...pit(10, 16), '*19:11'),
      gate: { kind: 'bridge', x: 10, y: 12, width: 7, title: makeText('پل کانال', 'Canal bridge') },
    },
    {
      title: makeText('تونل راه‌آهن', 'Railway tunnel'),
      rows: room('=14-18:8', '=9-12:10', '*25:11', wallOver(7)),
      gate: { kind: 'dark', x: 7, y: 11, width: 14, title: makeText('تونل', 'The tunnel') },
    },
    {
      title: makeText('اداره‌ی پست', 'Post office'),
      rows: room('M8:9', ...pit(5, 12), '*18:11', wallOver(26)),
      gate: { kind: 'door', x: 26, y: 11, title: makeText('اداره‌ی پست', 'Post office') },
    },
    {
      title: makeText('ایستگاه اتوبوس', 'Bus stop'),
      rows: room('=7-11:8', '=14-18:10', '*21:11', wallOver(26)),
      gate: { kind: 'machine', x: 26, y: 11, title: makeText('اتوبوس', 'The bus') },
    },
    {
      title: makeText('چهارراه', 'The crossing'),
      rows: room('C4:11', 'H10:8-11', '#11:8-11', '*20:11', wallOver(26)),
      gate: { kind: 'machine', x: 26, y: 11, title: makeText('چراغ راهنما', 'Traffic light') },
    },
    {
      title: makeText('نانوایی', 'The bakery'),
      rows: room('V6:8', '#10-29:4', '#26-29:5-11', wallOver(26, 3)),
      gate: { kind: 'door', x: 26, y: 3, title: makeText('نانوایی', 'The bakery') },
    },
    {
      title: makeText('پارک', 'The park'),
      rows: room('#0-7:4-11', ...pit(14, 20), '*22:11', wallOver(27)),
      gate: [
        { kind: 'bridge', x: 14, y: 12, width: 7, title: makeText('پل حوض', 'Pond bridge') },
        { kind: 'door', x: 27, y: 11, title: makeText('انبار پارک', 'Park shed') },
      ],
    },
    {
      title: makeText('چادر اعتصاب', 'The strike tent'),
      rows: room('C8:11', '*17:11', wallOver(25)),
      gate: { kind: 'door', x: 25, y: 11, title: makeText('چادر اعتصاب', 'Strike tent') },
    },
    {
      title: makeText('میدون شهر', 'City square'),
      rows: room('*21:11', 'F26:11', wallOver(13)),
      gate: { kind: 'machine', x: 13, y: 11, title: makeText('صحنه‌ی جشن', 'Festival stage') },
    },
  ]),
});
