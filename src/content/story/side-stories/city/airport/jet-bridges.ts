/*
 * Defines three coding puzzles in which the player writes a program that walks through a bent
 * corridor one tile wide. Each corridor is a list of path cells; wallsExceptPath turns it into
 * walls, which are laid over a drawn map holding the start and the target. Path, drawn map and
 * grid size describe the same grid, so they have to change together. All three puzzles share
 * WALL_FOLLOWER_PROGRAM as their solution, so each corridor must be solvable by asking front, then
 * left, and otherwise turning right.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { wallsExceptPath } from '../../cells.ts';
import { starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';
import { cells, WALL_FOLLOWER_PROGRAM } from './tasks.ts';

/**
 * The act number comes from the act itself, so all three scenes move with it if the act is
 * renumbered.
 */
const ACT = CITY_ACT.number;

/**
 * Cells are "x,y" with y growing downwards, in walking order, parted by exactly one space because
 * cells() splits on it. From 0,0 facing right, the program goes 3 tiles to 3,0. There 4,0 is a
 * wall and the left side lies off the map, so it turns right, goes 3 tiles down to 3,3, finds 4,3
 * open on its left and reaches the target. The map edge has to count as not clear for this to
 * work.
 */
const JET_BRIDGE_A = cells('0,0 1,0 2,0 3,0 3,1 3,2 3,3 4,3');
/**
 * Mirrors the bends of bridge A: left first, then right. The walk starts at the bottom, 0,3. After
 * 2 tiles 3,3 is a wall and 2,2 on the left is open, so the program turns left. At 2,0 the front
 * is off the map and 1,0 on the left is a wall, which leaves right, and 3 more tiles end on 5,0.
 */
const JET_BRIDGE_B = cells('0,3 1,3 2,3 2,2 2,1 2,0 3,0 4,0 5,0');
/**
 * Bends right at 5,0, right at 5,2, left at 1,2 and left at 1,4, so both turning branches are used
 * twice. The 17 cells take 16 steps and 4 turns, which makes 20 rounds of the loop, since a round
 * either moves or turns. The horizontal runs lie in rows 0, 2 and 4; the rows between them stay
 * walls except where the path crosses, and that keeps the corridor one tile wide.
 */
const JET_BRIDGE_C = cells('0,0 1,0 2,0 3,0 4,0 5,0 5,1 5,2 4,2 3,2 2,2 1,2 1,3 1,4 2,4 3,4 4,4');

/**
 * In each world the walls key stands after the spread of drawnMap, so it replaces whatever walls
 * the drawing yields. The starter code of A lacks the else branch: at 3,0 no condition holds and
 * the loop changes nothing. The starter code of B is the exact step count for bridge A (3, right,
 * 3, left, 1), and that of C is the count for bridge B (2, left, 3, right, 3). Changing one path
 * therefore affects the next puzzle's starter code. The outro of B also speaks of nine lines, the
 * length of the shared solution.
 */
export const JET_BRIDGES_SCENES: readonly StoryScene[] = [
  {
    id: 'city3-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('پلِ هواییِ الف — یه برنامه برای همه', 'Jet bridge A — one program for all'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا پل هوایی می‌رسن به هواپیماها. هر کدوم یه جور می‌پیچه.',
        en: 'Three jet bridges lead to the planes. Each bends in its own way.',
      },
      {
        speaker: 'bird',
        fa: 'سه تا پل، سه تا برنامه؟ من که پیرم. یکی بس نیست؟',
        en: 'Three bridges, three programs? I am an old bird. Will one not do?',
      },
      {
        speaker: 'bexi',
        fa: 'یکی که به همه بخوره! الان جلو و چپ رو بلده. برای راست هنوز هیچی نداره.',
        en: 'One that fits them all! So far it knows ahead and left. For right it has nothing.',
      },
    ],
    challenge: {
      world: {
        ...drawnMap('>.... / ..... / ..... / ....*'),
        walls: wallsExceptPath(5, 4, JET_BRIDGE_A),
      },
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_clear {
            forward()
          } elif left_is_clear {
            left()
          }
        }
      `),
      hint: makeText(
        'اگه نه جلو بازه و نه چپ، فقط یه طرف می‌مونه: else با right().',
        'If neither the front nor the left is clear, one side remains: else with right().',
      ),
      solution: WALL_FOLLOWER_PROGRAM,
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پل الف وصل شد. چراغ سبزش برای پل ب چشمک می‌زنه.',
        en: 'Bridge A is in place. Its green light winks at bridge B.',
      },
      {
        speaker: 'pigeon',
        fa: 'برنامه رو نگه دار. یه حسی بهم می‌گه دوباره لازمت می‌شه.',
        en: 'Keep that program. I have a feeling that you will need it again.',
      },
    ],
  },
  {
    id: 'city3-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('پلِ هواییِ ب — همون برنامه', 'Jet bridge B — the same program'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'پل ب برعکس می‌پیچه. یکی راهش رو قدم‌به‌قدم شمرده، و بد شمرده.',
        en: 'Bridge B bends the other way. Somebody counted its steps, and counted badly.',
      },
      {
        speaker: 'bird',
        fa: 'اون یکی من بودم. برنامه‌ی پل الف رو یادته؟ نپرس چرا می‌پرسم.',
        en: "That somebody was me. Do you remember the program of bridge A? Don't ask why I ask.",
      },
    ],
    challenge: {
      world: {
        ...drawnMap('.....* / ...... / ...... / >.....'),
        walls: wallsExceptPath(6, 4, JET_BRIDGE_B),
      },
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        forward(3)
        right()
        forward(3)
        left()
        forward()
      `),
      hint: makeText(
        'این عددها رو پاک کن و همون برنامه‌ی پل الف رو بنویس: جلو؟ چپ؟ وگرنه راست.',
        'Delete these numbers and write the program of bridge A: ahead? Left? Else right.',
      ),
      solution: WALL_FOLLOWER_PROGRAM,
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'همون نه خط، یه پل دیگه. پل ب هم سبز شد.',
        en: 'The same nine lines, another bridge. Bridge B is green, too.',
      },
      {
        speaker: 'bexi',
        fa: 'حتی یه حرفش رو عوض نکردیم! این بهترین جور تنبلیه.',
        en: "We didn't change a single letter! That is the best way to be lazy.",
      },
    ],
  },
  {
    id: 'city3-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('پلِ هواییِ ج — چهار پیچ', 'Jet bridge C — four bends'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'پل ج چهار تا پیچ داره. از بالا مثل یه مار خوابه.',
        en: 'Bridge C has four bends. From above it looks like a sleeping snake.',
      },
      {
        speaker: 'beep',
        fa: 'مار؟! کجا؟! …آها، پل. از بالا نگاه نکن، پس.',
        en: "A snake?! Where?! …Oh, the bridge. Then don't look from above.",
      },
      {
        speaker: 'bexi',
        fa: 'چهار تا پیچ یا چهل تا، برنامه‌ی ما نمی‌شمره. فقط هر بار می‌پرسه.',
        en: 'Four bends or forty, our program never counts. It only asks, each time.',
      },
    ],
    challenge: {
      world: {
        ...drawnMap('>..... / ...... / ...... / ...... / ....*.'),
        walls: wallsExceptPath(6, 5, JET_BRIDGE_C),
      },
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        forward(2)
        left()
        forward(3)
        right()
        forward(3)
      `),
      hint: makeText(
        'همون برنامه، بار سوم: while not on_target، و توش سه تا سؤال.',
        'The same program, for the third time: while not on_target, with its three questions.',
      ),
      solution: WALL_FOLLOWER_PROGRAM,
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا پل، سه تا چراغ سبز، یه برنامه.',
        en: 'Three bridges, three green lights, one program.',
      },
      {
        speaker: 'bird',
        beat: 'laugh',
        fa: 'هه! این رو به کلاغ‌ها نشون بدم. اون‌ها هنوز می‌شمرن.',
        en: 'Ha! I must show the crows. They still count.',
      },
    ],
  },
];
