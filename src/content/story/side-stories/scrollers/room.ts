import type { BilingualText } from '../../../../kit/text.ts';
import type { ScrollerChunk, ScrollerGate, ScrollerLaser } from '../../scroller.ts';

/** The size of a room; its last two rows are the floor. */
const HEIGHT = 14;
const FLOOR = 2;
const WIDTH = 30;

const range = (text: string): [from: number, to: number] => {
  const [from, to = from] = text.split('-').map(Number) as [number, number?];
  return [from, to];
};

/**
 * The rows of a room, put together from its marks: `=6-12:7` is a shelf from column 6 to 12 in row
 * 7, `H13:7-11` a ladder. Later marks cover earlier ones.
 */
export function room(...marks: readonly string[]): string[] {
  const cells = Array.from({ length: HEIGHT }, (_, y) =>
    new Array<string>(WIDTH).fill(y < HEIGHT - FLOOR ? '.' : '#'),
  );
  for (const mark of marks) {
    const [columns = '', rows = ''] = mark.slice(1).split(':');
    const [left, right] = range(columns);
    const [top, bottom] = range(rows);
    for (let y = top; y <= bottom; y++) cells[y]?.fill(mark[0] as string, left, right + 1);
  }
  return cells.map((row) => row.join(''));
}

/** A pit in the floor, with spikes below. */
export const pit = (from: number, to: number): string[] => [
  `.${from}-${to}:12`,
  `^${from}-${to}:13`,
];

/** The wall over a door in a row, which leaves the door's cell and the one above it open. */
export const wallOver = (x: number, y = 11): string => `#${x}:0-${y - 2}`;

/** A column hanging from above, with a beam below it down to the floor. */
export const beam = (x: number): string[] => [`#${x}:0-8`, `L${x}:9-11`];

/** Fills short rows with empty cells. */
export const padRows = (rows: readonly string[]): string[] =>
  rows.map((row) => row.padEnd(WIDTH, '.'));

/** The rows as they are, or an error that names the row that would shift a whole level. */
export function checkRowWidth<Rows extends readonly string[]>(rows: Rows, data: string): Rows {
  const wrong = rows.findIndex((row) => row.length !== WIDTH);
  if (wrong !== -1) {
    const row = rows[wrong] as string;
    throw new Error(`${data}: row ${wrong} is ${row.length} wide, expected ${WIDTH}: "${row}"`);
  }
  return rows;
}

type Gate = Omit<ScrollerGate, 'id' | 'sceneId'>;

/** A room of a level; its sign is on the cell marked `?`. */
interface GatedRoom {
  readonly title: BilingualText;
  readonly rows: readonly string[];
  readonly gate?: Gate | readonly Gate[];
  readonly sign?: BilingualText;
  readonly lasers?: readonly ScrollerLaser[];
}

/**
 * The rooms of a level, whose gates open the chapter's tasks one after the other, as `det-g01`. The
 * error about a row of the wrong width names `data`.
 */
export function gatedRooms(
  chapter: string,
  rooms: readonly GatedRoom[],
  data = chapter,
): ScrollerChunk[] {
  let gates = 0;
  return rooms.map(({ gate = [], sign: text, rows, ...room }) => {
    const y = rows.findIndex((row) => row.includes('?'));
    return {
      ...room,
      rows: checkRowWidth(padRows(rows), data),
      gates: [gate].flat().map((each) => {
        const id = `g${String(++gates).padStart(2, '0')}`;
        return { ...each, id, sceneId: `${chapter}-${id}` };
      }),
      signs: text ? [{ x: rows[y]!.indexOf('?'), y, text }] : [],
    };
  });
}
