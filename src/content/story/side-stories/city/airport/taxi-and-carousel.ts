/*
 * Defines three airport puzzles that each combine a loop with questions about the tile ahead or
 * underfoot. The first follows painted tiles over open floor, the second walks round a block of
 * walls collecting items, and the third calls a function that moves and then checks a colour.
 * Drawn maps give the start, walls and items, and only the first puzzle adds its paint from a
 * separate cell list. Starter code holds part of the answer or a variant of it, and the solution
 * shows the complete program for the same world.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';
import { cells, NAMES, whiteLine } from './tasks.ts';

/**
 * Each scene below carries this number, so the scenes stay tied to the act object and hold no copy
 * of their own.
 */
const ACT = CITY_ACT.number;

/**
 * The line has to begin on the map's start tile 0,1 and end on its target 5,3, with neighbouring
 * cells sharing an edge, because the program looks just one tile ahead or aside. From 0,1 it goes
 * 2 tiles, turns left to 2,0, right along the top, right again at 4,0, down 3 tiles and left onto
 * 5,3: 9 steps and 4 turns. The map has no walls, so asking front_is_clear wouldn't work here. At
 * 2,1 the tile ahead is open floor, and only its missing paint tells the program to turn.
 */
const TAXI_LINE = cells('0,1 1,1 2,1 2,0 3,0 4,0 4,1 4,2 4,3 5,3');

/**
 * The carousel is a 6 by 4 ring, so its sides take 5, 3, 5 and 3 steps. Looping while the front is
 * clear copes with both lengths, where a fixed count would not. Each side has one bag between its
 * corners (2,0, 5,1, 3,3 and 0,2), so on_item must be asked inside the loop after each step; asked
 * only at the corners, it would find none. In the scanner, the starter code differs from the
 * solution in on_green for on_red and left() for right(). The path is 3 steps right to 3,0 and 3
 * down, with gems on the red tiles 1,0, 3,2 and 3,3.
 */
export const TAXI_AND_CAROUSEL_SCENES: readonly StoryScene[] = [
  {
    id: 'city3-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('خطِ تاکسی — دنبالِ خطِ سفید', 'The taxi line — follow the white line'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'هواپیماها روی زمین دنبال خط سفید می‌رن. این یکی پیچ‌وتاب داره.',
        en: 'On the ground, planes follow a white line. This one bends and bends.',
      },
      {
        speaker: 'bird',
        fa: 'کی این خط رو کشیده؟ یه ماهی گیج؟ …من بودم. باد میومد.',
        en: 'Who drew this line? A dizzy fish? …It was me. There was a wind.',
      },
      {
        speaker: 'bexi',
        fa: 'جلو سفیده؟ برو. چپ سفیده؟ چپ. وگرنه راست. این رو از اتوبوس بلدیم.',
        en: 'White ahead? Go. White on the left? Left. Else right. We know that from the bus.',
      },
    ],
    challenge: {
      world: {
        ...drawnMap('...... / >..... / ...... / .....*'),
        paint: whiteLine(TAXI_LINE),
      },
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_white {
            forward()
          }
        }
      `),
      hint: makeText(
        'سر پیچ برنامه وایمیسته. elif left_is_white و else رو اضافه کن.',
        'At the bend the program stops. Add elif left_is_white, and else.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_white {
            forward()
          } elif left_is_white {
            left()
          } else {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'یه هواپیمای کوچیک دنبال بکسی میاد، درست روی خط. انگار جوجه‌ی مرغابیه.',
        en: 'A little plane follows Bexi along the line, just like a duckling.',
      },
      {
        speaker: 'pigeon',
        fa: 'کد اتوبوس توی فرودگاه هم کار کرد. کد خوب بلیت نمی‌خواد.',
        en: 'The code of the bus worked at the airport, too. Good code travels free.',
      },
    ],
  },
  {
    id: 'city3-g05',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('چرخ‌وفلکِ چمدان — سه طبقه', 'The baggage carousel — three levels'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'نوار چمدون دور یه دیوار می‌چرخه. چهار تا چمدون جا مونده.',
        en: 'The baggage belt runs round a wall. Four bags were left behind.',
      },
      {
        speaker: 'beep',
        fa: 'من یه بار روی این نوار خوابم برد! بیدار که شدم یه برچسب داشتم: شکستنی!',
        en: 'I once fell asleep on a belt like this! I woke up with a label: fragile!',
      },
      {
        speaker: 'bexi',
        fa: 'سه طبقه: چهار ضلع، توی هر ضلع تا دیوار، و توی هر قدم یه سؤال.',
        en: 'Three levels: four sides, in each side up to the wall, and in each step one question.',
      },
    ],
    challenge: {
      world: drawnMap('>.g... / .####g / g####. / ...g..'),
      goal: { kind: 'collectAllItems' },
      starterCode: starter(`
        while front_is_clear {
          forward()
        }
        right()
      `),
      hint: makeText(
        'توی while بعد از forward() بپرس: if on_item. بعد repeat 4 دور همه‌اش.',
        'Inside while, after forward(), ask: if on_item. Then repeat 4 around it all.',
      ),
      solution: journeyProgram(`
        repeat 4 {
          while front_is_clear {
            forward()
            if on_item {
              pick_up()
            }
          }
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چهار تا چمدون پیدا شدن. توی یکی‌شون یه پیانوی کوچیکه.',
        en: 'Four bags are found. In one of them is a small piano.',
      },
      {
        speaker: 'bird',
        fa: 'برای سفر یه پیانو میارن و یه ماهی نمیارن. آدم‌ها عجیبن.',
        en: 'They travel with a piano and without a fish. People are odd.',
      },
      {
        speaker: 'bexi',
        fa: 'برای جشن خوبه! کی بلده بزنه؟',
        en: 'Just right for the festival! Who can play?',
      },
    ],
  },
  {
    id: 'city3-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('اسکنرِ چمدان — دو تا اشکال', 'The bag scanner — two bugs'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'اسکنر زیر هر چمدون یه رنگ می‌ندازه: قرمز یعنی بازش کن، سبز یعنی خوبه.',
        en: 'The scanner puts a colour under each bag: red means open it, green means fine.',
      },
      {
        speaker: 'pigeon',
        fa: 'الان برعکسه. سبزها رو باز می‌کنه. یکی فقط جوراب داشت. چهل تا.',
        en: 'It does it the wrong way round. It opens the green ones. One held only socks. Forty of them.',
      },
      {
        speaker: 'beep',
        fa: 'و سر پیچ می‌ره توی دیوار! دو تا اشکال! من هیچ‌کدومشون نیستم!',
        en: 'And at the corner it drives into the wall! Two bugs! Neither of them is me!',
      },
    ],
    challenge: {
      world: drawnMap('>RG. / ###G / ###R / ###R', {
        signs: { R: ['red', 'gem'], G: ['green', 'box'] },
      }),
      goal: { kind: 'collectAllItems' },
      starterCode: starter(`
        def check {
          forward()
          if on_green {
            pick_up()
          }
        }

        repeat 2 {
          repeat 3 {
            check()
          }
          left()
        }
      `),
      hint: makeText(
        'یه رنگ غلطه و یه پیچ. از نقشه بپرس: راه سر گوشه کدوم طرف می‌ره؟',
        'One colour is wrong, and one turn. Ask the map: which way does the path go at the corner?',
      ),
      solution: journeyProgram(
        `
        def check {
          forward()
          if on_red {
            pick_up()
          }
        }

        repeat 2 {
          repeat 3 {
            check()
          }
          right()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'laugh',
        fa: 'توی چمدون‌های قرمز سه تا جوجه‌تیغی بود، با بلیت.',
        en: 'In the red bags were three hedgehogs. They had tickets.',
      },
      {
        speaker: 'beep',
        fa: 'سلام! تیغ دارین؟ …من از دور سلام می‌کنم.',
        en: "Hello! Are those spikes? …I'll say hello from over here.",
      },
    ],
  },
];
