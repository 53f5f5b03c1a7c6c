/*
 * Sets up three code puzzles for the detective story: a spiral walked by a function with one
 * number, a crooked staircase climbed by a loop, and two rug borders painted by a function with
 * two numbers. Each scene is plain data: the dialogue leads in, the challenge holds a map, a goal,
 * a starting program that falls short, a hint and a solution, and the outro tells what follows.
 * Map, goal and solution have to change together, because the turns and lengths in a solution fit
 * only the tiles as drawn. Persian and English texts stand side by side and must tell the same
 * puzzle.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { ringCells } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * Goes into all three scenes below. The metro scenes read their act from DETECTIVE_ACT too, so the
 * act alone does not tell the two groups apart. The prefixes det2 and det3 in the ids do that;
 * they are written by hand and do not follow this number.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det3-g05 the nine lengths add up to 24 steps, which cover the 5 by 5 map from the corner to
 * the middle. The stars lie where phrases two, four, six and eight end; on_item keeps the other
 * five from picking up nothing. In det3-g06 each climb ends with right(), so the heading is east
 * again before the next question, and the tile above must be free wherever the way is blocked. In
 * det3-g07 lengths count steps, not tiles: rug(3, 2) borders 4 by 3 tiles, matching ringCells(5,
 * 0, 4, 3), and forward(5) follows stop_paint(), so the gap stays unpainted.
 */
export const MUSIC_AND_STAIRS_SCENES: readonly StoryScene[] = [
  {
    id: 'det3-g05',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('جعبه‌ی موسیقی — دو تا باگ', 'The music box — two bugs'),
    dialogue: [
      {
        speaker: 'captain',
        fa: 'کی اون‌جاست؟ کارآگاه؟ هوم. من کاپیتان مرواریدم. چایی ندارم.',
        en: "Who's there? A detective? Hmph. I am Captain Pearl. I have no tea.",
      },
      {
        speaker: 'captain',
        fa: 'این جعبه قبلاً آهنگ دریا رو می‌زد. حالا فقط قیژقیژ می‌کنه. مثل خودم.',
        en: 'This box used to play the song of the sea. Now it only creaks. Like me.',
      },
      {
        speaker: 'bexi',
        fa: 'سوزنش باید مارپیچ بره تا وسط. یه جا عددش ثابت مونده، یه جا هم برعکس می‌پیچه.',
        en: 'Its needle has to wind into the middle. One number never changes, and one turn is the wrong way.',
      },
      {
        speaker: 'beep',
        fa: 'دو تا باگ! کجان؟ گاز می‌گیرن؟ …آها، از اون باگ‌ها.',
        en: 'Two bugs! Where? Do they bite? …Oh. That kind of bug.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / S.... / .S*.. / ...S. / ....S', { signs: { S: 'star' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def phrase(n) {
          forward(3)
          if on_item {
            pick_up()
          }
          left()
        }

        phrase(4)
        phrase(4)
        phrase(4)
        phrase(3)
        phrase(3)
        phrase(2)
        phrase(2)
        phrase(1)
        phrase(1)
      `),
      hint: makeText(
        'تابع عدد n رو می‌گیره، ولی ازش استفاده نمی‌کنه. بعد ببین مارپیچ به کدوم طرف می‌پیچه.',
        'The function is given n but never uses it. Then look which way the spiral turns.',
      ),
      solution: journeyProgram(
        `
        def phrase(n) {
          forward(n)
          if on_item {
            pick_up()
          }
          right()
        }

        phrase(4)
        phrase(4)
        phrase(4)
        phrase(3)
        phrase(3)
        phrase(2)
        phrase(2)
        phrase(1)
        phrase(1)
      `,
        { phrase: 'آهنگ' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'جعبه آهنگ دریا رو می‌زنه. از توی دیوار یکی باهاش می‌خونه: میووو.',
        en: 'The box plays the song of the sea. Inside the wall somebody sings along: meooow.',
      },
      {
        speaker: 'captain',
        beat: 'pause',
        fa: 'این صدا… نه. پیر شدم، همین.',
        en: 'That voice… No. I am getting old, that is all.',
      },
      {
        speaker: 'bexi',
        fa: 'دو تا باگ، دو تا کلمه. و یه آواز از توی دیوار!',
        en: 'Two bugs, two words. And a song from inside the wall!',
      },
    ],
  },
  {
    id: 'det3-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('پلکان کج‌وکوله — برای هر پلکانی', 'The crooked staircase — for any staircase'),
    dialogue: [
      {
        speaker: 'captain',
        fa: 'این پله‌ها رو خودم ساختم. توی طوفان. با یه دست.',
        en: 'I built these stairs myself. In a storm. With one hand.',
      },
      {
        speaker: 'beep',
        fa: 'معلومه! یه پله درازه، یکی کوتاه! برنامه همون اول می‌خوره به دیوار!',
        en: 'It shows! One step is long, the next is short! The program hits a wall on its first move!',
      },
      {
        speaker: 'bexi',
        fa: 'نقشه‌ی این پله رو نمی‌خوام. یه قانون می‌خوام که از هر پله‌ای بالا بره.',
        en: "I don't want a plan of this staircase. I want a rule that climbs any staircase.",
      },
    ],
    challenge: {
      world: drawnMap('#####.* / ###...# / #...### / #.##### / ..##### / >######'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        forward()
        left()
        forward()
        right()
        forward(2)
        left()
        forward()
        right()
        forward(2)
      `),
      hint: makeText(
        'جلو بازه؟ برو. وگرنه یه پله بالا: چپ، جلو، راست. تا هدف.',
        'Is the way clear? Go. Else climb one step: left, forward, right. Until the target.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_clear {
            forward()
          }
          else {
            left()
            forward()
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پله‌ها همه با هم می‌گن: قیژ. بعد ساکت می‌شن، انگار راضی‌ان.',
        en: 'All the stairs creak at once. Then they fall silent, as if they were content.',
      },
      {
        speaker: 'captain',
        beat: 'laugh',
        fa: 'هه! بیست ساله کسی تا این بالا نیومده بود.',
        en: 'Ha! Nobody has come up here for twenty years.',
      },
    ],
  },
  {
    id: 'det3-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText(
      'فرش‌های رنگ‌پریده — تابع با دو تا عدد',
      'The faded rugs — a function with two numbers',
    ),
    dialogue: [
      {
        speaker: 'captain',
        beat: 'whisper',
        fa: 'این دو تا فرش قرمز بودن. یکی همیشه روشون می‌خوابید.',
        en: 'These two rugs were red once. Somebody always slept on them.',
      },
      {
        speaker: 'bexi',
        fa: 'دورشون رو قرمز می‌کنم. یکی مربعه، یکی نه. پس دو تا عدد لازمه: پهنا و بلندی.',
        en: "I'll paint their borders red. One is square and one isn't. So it takes two numbers: width and height.",
      },
      {
        speaker: 'beep',
        fa: 'rug(n) فقط فرش مربع بلده! فرش دومی بهش برمی‌خوره!',
        en: 'rug(n) can only do square rugs! The second rug will be offended!',
      },
    ],
    challenge: {
      world: drawnMap('>........ / ......... / ......... / .........'),
      goal: {
        kind: 'paintTilesAt',
        positions: [...ringCells(0, 0), ...ringCells(5, 0, 4, 3)],
        color: 'red',
      },
      starterCode: starter(`
        def rug(n) {
          start_paint("red")
          repeat 4 {
            forward(n)
            right()
          }
          stop_paint()
        }

        rug(2)
      `),
      hint: makeText(
        'تابع رو با دو تا عدد بنویس: rug(w, h). دو بار w و h، نه چهار بار n.',
        'Write the function with two numbers: rug(w, h). Twice w and h in place of four times n.',
      ),
      solution: journeyProgram(
        `
        def rug(w, h) {
          start_paint("red")
          repeat 2 {
            forward(w)
            right()
            forward(h)
            right()
          }
          stop_paint()
        }

        rug(2, 2)
        forward(5)
        rug(3, 2)
      `,
        { rug: 'فرش', w: 'w', h: 'h' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'وسط هر دو تا فرش یه گودی گرده، پر از موی نارنجی.',
        en: 'In the middle of each rug is a round hollow, full of orange hair.',
      },
      {
        speaker: 'bexi',
        beat: 'shock',
        fa: 'این جای خوابه! روح ما چرت می‌زنه!',
        en: 'Somebody naps here! Our ghost takes naps!',
      },
    ],
  },
];
