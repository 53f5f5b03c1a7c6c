import { type BilingualText, makeText } from '../../kit/text.ts';
import { CANVAS_SIZE } from './canvas.ts';

export interface PaintTemplate {
  readonly name: BilingualText;
  readonly emoji: string;
  /** `cells[y][x]`; true belongs to the shape. */
  readonly cells: readonly (readonly boolean[])[];
}

/** Reads a shape drawn with `#`; short rows are filled with empty cells, long ones are cut. */
export const parseTemplate = (rows: readonly string[]): boolean[][] =>
  rows.map((row) =>
    Array.from(row.padEnd(CANVAS_SIZE, '.').slice(0, CANVAS_SIZE), (cell) => cell === '#'),
  );

export const PAINT_TEMPLATES: Readonly<Record<string, PaintTemplate>> = {
  heart: {
    name: makeText('قلب', 'Heart'),
    emoji: '❤️',
    cells: parseTemplate([
      '............',
      '..###..###..',
      '.#####.####.',
      '.##########.',
      '.##########.',
      '..########..',
      '...######...',
      '....####....',
      '.....##.....',
      '............',
      '............',
      '............',
    ]),
  },
  house: {
    name: makeText('خونه', 'House'),
    emoji: '🏠',
    cells: parseTemplate([
      '............',
      '.....##.....',
      '....####....',
      '...######...',
      '..########..',
      '.##########.',
      '..#......#..',
      '..#..##..#..',
      '..#..##..#..',
      '..#......#..',
      '..########..',
      '............',
    ]),
  },
  star: {
    name: makeText('ستاره', 'Star'),
    emoji: '⭐',
    cells: parseTemplate([
      '.....##.....',
      '.....##.....',
      '....####....',
      '############',
      '.##########.',
      '..########..',
      '...######...',
      '..###..###..',
      '.##......##.',
      '............',
      '............',
      '............',
    ]),
  },
  robot: {
    name: makeText('بکسی', 'Bexi'),
    emoji: '🤖',
    cells: parseTemplate([
      '.....#......',
      '...######...',
      '..#......#..',
      '..#.##.##.#.',
      '..#......#..',
      '..#.####.#..',
      '...######...',
      '.####.######',
      '.#.######.#.',
      '...#....#...',
      '...#....#...',
      '..##....##..',
    ]),
  },
  letter: {
    name: makeText('حرف R', 'Letter R'),
    emoji: '🔤',
    cells: parseTemplate([
      '............',
      '..######....',
      '..##...##...',
      '..##....##..',
      '..##...##...',
      '..######....',
      '..##..##....',
      '..##...##...',
      '..##....##..',
      '..##.....##.',
      '............',
      '............',
    ]),
  },
};
