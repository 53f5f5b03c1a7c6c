import { type OwnWords, sampleSolution } from '../../content/lessons/sample-solution.ts';
import type { Goal } from '../../engine/goal-types.ts';
import type { Direction, GridPos, WorldConfig } from '../../engine/world-config.ts';
import { type BilingualText, type Lang, makeText } from '../../kit/text.ts';

/** A program with one wrong line. */
export interface BugLevel {
  readonly id: string;
  readonly order: number;
  readonly title: BilingualText;
  /** What Bexi should do, and what goes wrong. */
  readonly story: BilingualText;
  /** The idea behind the bug; it names no line. */
  readonly clue: BilingualText;
  readonly world: WorldConfig;
  readonly goal: Goal;
  readonly lines: readonly BilingualText[];
  /** The wrong one of `lines`. */
  readonly bugLine: number;
  /** What could replace that line, without its indent; the first one is right. */
  readonly choices: readonly BilingualText[];
}

/** Words that these programs write differently from the lessons. */
const WORDS: OwnWords = { if: 'اگه', rightIsWall: 'راست_دیوار', leftIsWall: 'چپ_دیوار' };

const linesOf = (program: string): BilingualText[] => {
  const { fa, en } = sampleSolution(program, WORDS);
  const persian = fa.split('\n');
  return en.split('\n').map((line, index) => makeText(persian[index] as string, line));
};

/** The cells around the edge of a world: both rows, then what is left of both columns. */
export function borderWalls(width: number, height: number): GridPos[] {
  const columns = Array.from({ length: width }, (_, x) => x);
  const rows = Array.from({ length: height - 2 }, (_, row) => row + 1);
  return [
    ...columns.map((x) => ({ x, y: 0 })),
    ...columns.map((x) => ({ x, y: height - 1 })),
    ...rows.map((y) => ({ x: 0, y })),
    ...rows.map((y) => ({ x: width - 1, y })),
  ];
}

type Cell = readonly [x: number, y: number];
const place = ([x, y]: Cell): GridPos => ({ x, y });

interface Drawing {
  size: Cell;
  robot: Cell;
  facing?: Direction;
  target: Cell;
  walls?: readonly Cell[];
  gems?: readonly Cell[];
}

const drawn = ({ size: [width, height], robot, facing, target, walls, gems }: Drawing) => ({
  world: {
    width,
    height,
    robot: { position: place(robot), direction: facing ?? 'east' },
    targets: [place(target)],
    walls: [...borderWalls(width, height), ...(walls ?? []).map(place)],
    ...(gems && { items: gems.map((gem) => ({ position: place(gem), item: { type: 'gem' } })) }),
  } satisfies WorldConfig,
  goal: { kind: gems ? 'reachTargetAndCollect' : 'reachTarget' } satisfies Goal,
});

interface Source extends Drawing {
  title: BilingualText;
  story: BilingualText;
  clue: BilingualText;
  program: string;
  /** The wrong line, counted from 1 as children do. */
  bug: number;
  choices: string;
}

const SOURCES: readonly Source[] = [
  {
    title: makeText('یه قدم کم', 'One step short'),
    story: makeText(
      'بکسی داره می‌ره سر هدف. ولی درست قبل از هدف وایمیسته!',
      'Bexi is on her way to the target. But she stops just before it!',
    ),
    clue: makeText(
      'با انگشت بشمار: از بکسی تا هدف چند تا قدمه؟ خونه‌ی خودش قدم نیست.',
      'Count with your finger: how many steps to the target? Her own tile isn’t one.',
    ),
    size: [6, 3],
    robot: [1, 1],
    target: [4, 1],
    program: 'forward(2)',
    bug: 1,
    choices: 'forward(3); forward(1); backward(3)',
  },
  {
    title: makeText('چپ یا راست؟', 'Left or right?'),
    story: makeText(
      'هدف بالاست، ولی بکسی می‌پیچه رو به پایین و می‌خوره به دیوار.',
      'The target is up there, but Bexi turns down and bumps into the wall.',
    ),
    clue: makeText(
      'مثل بکسی وایسا و دست‌هات رو باز کن. کدوم دستت طرف هدفه؟',
      'Stand the way Bexi stands and stretch out your arms. Which hand points to the target?',
    ),
    size: [5, 4],
    robot: [1, 2],
    target: [3, 1],
    walls: [[2, 1]],
    program: `
      forward(2)
      right
      forward
    `,
    bug: 2,
    choices: 'left; backward; forward',
  },
  {
    title: makeText('خیلی زیاد', 'Way too far'),
    story: makeText(
      'بکسی از روی هدف رد می‌شه و بوم! می‌خوره به دیوار.',
      'Bexi drives right over the target and… bump! There’s the wall.',
    ),
    clue: makeText(
      'بکسی بلد نیست خودش وایسه. عدد بهش می‌گه کجا بسه.',
      'Bexi doesn’t stop by herself. The number tells her when it’s enough.',
    ),
    size: [7, 3],
    robot: [1, 1],
    target: [3, 1],
    walls: [[5, 1]],
    program: 'forward(4)',
    bug: 1,
    choices: 'forward(2); forward(5); forward(1)',
  },
  {
    title: makeText('پله‌ی خراب', 'The broken stair'),
    story: makeText(
      'بکسی از پله‌ها بالا می‌ره. یه جا اشتباه می‌پیچه و دیگه به هدف نمی‌رسه.',
      'Bexi climbs the stairs. At one of them she turns the wrong way and never gets to the top.',
    ),
    clue: makeText(
      'پله‌ها همه مثل همن: یه بار این‌ور، یه بار اون‌ور. کجا این نظم به هم می‌خوره؟',
      'All stairs are alike: one turn this way, one turn that way. Where does the pattern break?',
    ),
    size: [6, 5],
    robot: [1, 3],
    target: [4, 1],
    walls: [
      [3, 3],
      [4, 3],
      [2, 1],
      [4, 2],
    ],
    program: `
      forward
      left
      forward
      right
      forward
      right
      forward
      right
      forward
    `,
    bug: 6,
    choices: 'left; forward; backward',
  },
  {
    title: makeText('تکرارِ کم', 'Not enough repeats'),
    story: makeText(
      'بکسی دور دیوار وسط می‌چرخه تا به هدف برسه. ولی یه تیکه از راه می‌مونه.',
      'Bexi drives round the wall to the target. But a piece of the way is still left.',
    ),
    clue: makeText(
      'هر دور تکرار یه ضلع راهه. بشمار راه چند تا ضلع داره.',
      'Each repeat is one side of the way. How many sides are there?',
    ),
    size: [5, 5],
    robot: [1, 3],
    target: [1, 1],
    walls: [[2, 2]],
    program: `
      repeat 2:
        forward(2)
        left
    `,
    bug: 1,
    choices: 'repeat 3:; repeat 4:; repeat 1:',
  },
  {
    title: makeText('توی حلقه', 'Inside the loop'),
    story: makeText(
      'دو تا جواهر سر راهن. بکسی اولی رو برمی‌داره و بعد انگار راهش رو گم می‌کنه.',
      'Two gems lie on the way. Bexi takes the first one, and then she seems to lose her way.',
    ),
    clue: makeText(
      'یه دور حلقه رو با انگشت برو. باید برسی درست قبل از جواهر بعدی.',
      'Play one round of the loop with your finger. It should end just before the next gem.',
    ),
    size: [8, 3],
    robot: [1, 1],
    target: [6, 1],
    gems: [
      [2, 1],
      [4, 1],
    ],
    program: `
      repeat 2:
        forward
        pickUp
        backward
      forward
    `,
    bug: 4,
    choices: 'forward; left; pickUp',
  },
  {
    title: makeText('برعکس', 'Backwards'),
    story: makeText(
      'هدف پشت سر بکسیه، ولی اون هی ازش دورتر می‌شه.',
      'The target is behind Bexi, but she keeps getting further away from it.',
    ),
    clue: makeText(
      'برای رسیدن به پشت سرت لازم نیست بپیچی.',
      'You can get to what’s behind you without a turn.',
    ),
    size: [6, 3],
    robot: [3, 1],
    target: [1, 1],
    program: 'forward(2)',
    bug: 1,
    choices: 'backward(2); backward(1); forward(1)',
  },
  {
    title: makeText('جواهر جامونده', 'The forgotten gem'),
    story: makeText(
      'بکسی باید هر دو تا جواهر رو برداره و بره سر هدف. یکی جا می‌مونه!',
      'Bexi should take both gems and go on to the target. One of them is left behind!',
    ),
    clue: makeText(
      'روی جواهر رفتن کافی نیست. بکسی سر جواهر اول چی‌کار کرد که سر دومی نکرد؟',
      'Driving onto a gem isn’t enough. What did she do at the first one, and not at the second?',
    ),
    size: [7, 3],
    robot: [1, 1],
    target: [5, 1],
    gems: [
      [2, 1],
      [4, 1],
    ],
    program: `
      forward
      pickUp
      forward(2)
      left
      forward
    `,
    bug: 4,
    choices: 'pickUp; right; forward',
  },
  {
    title: makeText('حسگر اشتباه', 'The wrong sensor'),
    story: makeText(
      'بکسی باید مستقیم بره و فقط جلوی دیوار بپیچه. ولی از همون اول می‌پیچه!',
      'Bexi should drive on and turn only when a wall is in her way. But she turns at once!',
    ),
    clue: makeText(
      'بکسی دیوار رو می‌بینه، ولی به کدوم طرف نگاه می‌کنه؟',
      'Bexi does see a wall. But which way is she looking?',
    ),
    size: [6, 4],
    robot: [1, 2],
    target: [4, 1],
    program: `
      repeat 4:
        if rightIsWall:
          left
        forward
    `,
    bug: 2,
    choices: 'if frontIsWall:; if leftIsWall:; if onTarget:',
  },
  {
    title: makeText('تا وقتی… چی؟', 'While… what?'),
    story: makeText(
      'بکسی باید تا ته راهرو بره. ولی از جاش تکون نمی‌خوره.',
      'Bexi should drive to the end of the corridor. But she doesn’t move at all.',
    ),
    clue: makeText(
      'اول کار جلوش دیوار هست؟ «تا_وقتی» فقط وقتی شرط درسته راه می‌افته.',
      'Is there a wall ahead of her at the start? "while" only goes as long as it’s true.',
    ),
    size: [7, 3],
    robot: [1, 1],
    target: [5, 1],
    program: `
      while frontIsWall:
        forward
    `,
    bug: 1,
    choices: 'while not frontIsWall:; while onTarget:; while frontIsWater:',
  },
  {
    title: makeText('مارپیچ', 'The zigzag'),
    story: makeText(
      'بکسی توی مارپیچ بالا و پایین می‌ره. سر یه پیچ گیج می‌شه و برمی‌گرده.',
      'Bexi drives up and down through the zigzag. At one bend she gets muddled and turns back.',
    ),
    clue: makeText(
      'وقتی بکسی رو به پایینه، چپ و راستش جابه‌جا می‌شن. پشتت رو به صفحه کن و دست‌هات رو باز کن.',
      'When Bexi faces down, her left is on your right. Turn your back to the screen and stretch out your arms.',
    ),
    size: [7, 5],
    robot: [1, 3],
    facing: 'north',
    target: [4, 1],
    walls: [
      [3, 1],
      [3, 2],
      [5, 2],
      [5, 3],
    ],
    program: `
      forward(2)
      right
      forward
      right
      forward(2)
      right
      forward(2)
      left
      forward(2)
    `,
    bug: 6,
    choices: 'left; backward; forward',
  },
  {
    title: makeText('دزد جواهر', 'The gem thief'),
    story: makeText(
      'سه تا جواهر توی راهرو قایم شدن. بکسی از کنار اولی رد می‌شه و دستش خالی می‌مونه.',
      'A thief has left three gems in the corridor. Bexi drives past the first one and grabs at nothing.',
    ),
    clue: makeText(
      'فاصله‌ی جواهرها یکیه. از یکی تا بعدی رو بشمار.',
      'The gems lie equally far apart. Count from one to the next.',
    ),
    size: [9, 3],
    robot: [1, 1],
    target: [7, 1],
    gems: [
      [3, 1],
      [5, 1],
      [7, 1],
    ],
    program: `
      repeat 3:
        forward(3)
        pickUp
    `,
    bug: 2,
    choices: 'forward(2); forward(1); forward(4)',
  },
];

export const BUG_LEVELS: readonly BugLevel[] = SOURCES.map((source, index) => ({
  id: `bug-${`${index + 1}`.padStart(2, '0')}`,
  order: index + 1,
  title: source.title,
  story: source.story,
  clue: source.clue,
  ...drawn(source),
  lines: linesOf(source.program),
  bugLine: source.bug - 1,
  choices: linesOf(source.choices),
}));

/** The level's program, with `replacement` in place of its wrong line. */
export const programText = (
  { lines, bugLine }: BugLevel,
  lang: Lang,
  replacement?: string,
): string =>
  lines
    .map((line, index) =>
      index === bugLine && replacement !== undefined ? replacement : line[lang],
    )
    .join('\n');

/** A choice, indented like the wrong line. */
export const withIndent = ({ lines, bugLine }: BugLevel, lang: Lang, text: string): string =>
  `${(lines[bugLine] as BilingualText)[lang].match(/^\s*/)?.[0] ?? ''}${text}`;

export const nextBugLevel = (id: string): BugLevel | undefined => {
  const index = BUG_LEVELS.findIndex((level) => level.id === id);
  return index === -1 ? undefined : BUG_LEVELS[index + 1];
};
