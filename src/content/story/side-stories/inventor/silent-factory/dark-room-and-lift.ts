/*
 * Defines three coding challenges that lead from a named number to a function, and from calling a
 * function twice to calling it in a loop. Each one pairs a drawn map and a goal with an unfinished
 * starter program, a hint in Persian and English, and a solution that reaches the goal on that
 * map. Map, goal and programs depend on one another only through their numbers, so moving a target
 * or resizing a map means working out the steps again. The array is plain data, built when the
 * module loads; silent-factory.ts places it between the sensor room and the machines.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * One source for the act number, so these scenes stay in the same act as the others that read
 * INVENTOR_ACT.
 */
const ACT = INVENTOR_ACT.number;

/**
 * In inv-g09 the target is five tiles from the start, so n = 2 stops three short and n = 5
 * arrives. In inv-g10 one go() ends at (2,0) facing south; the second, with the same body, ends on
 * the target at (2,2). In inv-g11 side() paints the tile it stands on before each step, so it
 * colours two tiles and leaves the corner it reaches to the next call: 4 times 2 gives the eight
 * listed positions, and the centre (1,1) stays out. Solutions that define functions also pass
 * journeyProgram a Persian word for each function name; inv-g09 defines none and passes nothing.
 */
export const LIFT_SCENES: readonly StoryScene[] = [
  {
    id: 'inv-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('اتاق تاریک — متغیر', 'The dark room — a variable'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'این اتاق حتی از تاریک هم تاریک‌تره. یه برنامه روی در مونده، با یه عدد توش.',
        en: 'This room is darker than dark. A program still hangs on the door, with a number in it.',
      },
      {
        speaker: 'pixel',
        fa: 'قانون هفت: عددی که اسم داره، فقط یه جا عوض می‌شه.',
        en: 'Rule seven: a number with a name is changed in one place only.',
      },
      {
        speaker: 'beep',
        fa: 'بهش می‌گن n. سلام، n! …جواب نمی‌ده. خجالتیه.',
        en: "Its name is n. Hello, n! …It doesn't answer. It's shy.",
      },
    ],
    challenge: {
      world: drawnMap('>....*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        n = 2
        forward(n)
      `),
      hint: makeText(
        'بکسی به اندازه‌ی n قدم می‌ره. تا هدف چند قدمه؟',
        'Bexi takes n steps. How many are there to the target?',
      ),
      solution: journeyProgram(`
        n = 5
        forward(n)
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پنج قدم توی تاریکی، و بعد کلید برق زیر دست بکسیه.',
        en: "Five steps through the dark, and there's the light switch, right under Bexi's hand.",
      },
      {
        speaker: 'bexi',
        beat: 'shock',
        fa: 'این همه در… روی همه‌شون نوشته «برای بکسی»!',
        en: 'All these doors… and each of them says “For Bexi”!',
      },
    ],
  },
  {
    id: 'inv-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('بالابر — تابع', 'The lift — a function'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'بالابر یه کار بلده به اسم go. یه بارش بس نیست.',
        en: 'The lift knows one trick, and it is called go. Once is not enough.',
      },
      {
        speaker: 'beep',
        fa: 'بیرون رعد و برقه! می‌شه لطفاً زودتر go؟',
        en: "There's thunder outside! Could we please go sooner?",
      },
    ],
    challenge: {
      world: drawnMap('>.. / ... / ..*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def go {
          forward()
          forward()
          right()
        }
        go()
      `),
      hint: makeText(
        'تابع آماده‌ست. فقط باید یه بار دیگه صداش کنی.',
        'The function is ready. It only wants to be called once more.',
      ),
      solution: journeyProgram(
        `
        def go {
          forward()
          forward()
          right()
        }
        go()
        go()
      `,
        { go: 'برو' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'بالابر دو بار go می‌گه و می‌ره بالا. توش آهنگ پخش می‌شه.',
        en: 'The lift says go twice, and up it goes. There is music in it.',
      },
      {
        speaker: 'bexi',
        fa: 'یه کلمه گفتم و سه تا کار کرد! می‌شه برای مشق هم تابع نوشت؟',
        en: 'I said one word and it did three things! Can I write one for homework?',
      },
    ],
  },
  {
    id: 'inv-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('پل بالا — دوباره همون تابع', 'The upper bridge — reuse'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'دور این سکو باید نرده‌ی قرمز باشه. چهار تا ضلع. یکیش نوشته شده.',
        en: 'This platform needs a red rail all round. Four sides. One of them is written.',
      },
      {
        speaker: 'beep',
        fa: 'نرده لازمه! من پایین رو نگاه کردم. نباید نگاه می‌کردم.',
        en: "Yes, a rail! I looked down. I shouldn't have looked down.",
      },
    ],
    challenge: {
      world: drawnMap('>.. / ... / ...'),
      goal: {
        kind: 'paintTilesAt',
        positions: [
          { x: 0, y: 0 },
          { x: 1, y: 0 },
          { x: 2, y: 0 },
          { x: 2, y: 1 },
          { x: 2, y: 2 },
          { x: 1, y: 2 },
          { x: 0, y: 2 },
          { x: 0, y: 1 },
        ],
        color: 'red',
      },
      starterCode: starter(`
        def side {
          paint("red")
          forward()
          paint("red")
          forward()
          right()
        }
        side()
      `),
      hint: makeText(
        'سکو چهار ضلع داره. side() رو بذار توی یه تکرار.',
        'The platform has four sides. Put side() inside a repeat.',
      ),
      solution: journeyProgram(
        `
        def side {
          paint("red")
          forward()
          paint("red")
          forward()
          right()
        }
        repeat 4 {
          side()
        }
      `,
        { side: 'ضلع' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'نرده دورتادور سکو برق می‌زنه. بیپ با هر دو دستش می‌چسبه بهش.',
        en: 'The rail shines all round the platform. Beep holds on to it with both hands.',
      },
      {
        speaker: 'pixel',
        fa: 'یادآوری: تو پهپادی. می‌تونی پرواز کنی.',
        en: 'Reminder: you are a drone. You can fly.',
      },
    ],
  },
];
