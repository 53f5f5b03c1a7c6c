/*
 * Opens the mansion chapter with a cinematic and two challenges that teach searching to the side
 * of a corridor and coming back. Both solutions rest on one rule: turn left, go in, pick up, back
 * out, then turn right, which restores the tile and the heading so that the walk can go on as if
 * nothing had happened. The first challenge finds its alcoves by colour and is limited to a list
 * of blocks; the second has starter code and passes the depth as a number. The cinematic has
 * dialogue but neither a challenge nor an outro.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';
import { NAMES } from './tasks.ts';

/**
 * Used by the cinematic and the two challenges alike. It is a plain number taken from the act
 * record, not the record itself, which is what the act field of a scene holds.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * The intro speaks of twelve doors and the chapter's last challenge is det3-g12, so adding or
 * dropping a challenge means changing that line in both languages. In det3-g01 the alcoves stand
 * at columns 2 and 5, counting from 0; their sign is both black and a shell, so the colour that is
 * sensed marks the item to collect. In det3-g02 the shelves are 2, 3 and 1 tiles deep at columns
 * 1, 3 and 5. The solution therefore steps 1, 2, 2 and 1 tiles between them, and pick_up needs no
 * guard because each given depth ends on a fish.
 */
export const HALL_AND_PANTRY_SCENES: readonly StoryScene[] = [
  {
    id: 'det3-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/forest-dark.svg',
    title: makeText('صداهای عجیب عمارت', 'Strange noises in the mansion'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'پاییزه. بالای تپه یه عمارت کهنه‌ست و توش یه ناخدای پیر، تنها.',
        en: 'Autumn. On the hill stands an old mansion, and in it lives an old sea captain, alone.',
      },
      {
        speaker: 'moon',
        fa: 'شب‌ها ازش صدا میاد: خش‌خش. تق‌تق. و یه چیزی مثل… میو.',
        en: 'Noises come from it at night: rustle, rustle. Knock, knock. And something like… meow.',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'روحه! روحی که در می‌زنه! روحِ باادب!',
        en: 'A ghost! A ghost that knocks! A polite ghost!',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'کارآگاه‌ها به سرنخ گوش می‌دن، نه به ترس. بریم در بزنیم؟ باادب.',
        en: 'Detectives listen to clues, not to fear. Shall we knock? Politely.',
      },
      {
        speaker: 'narrator',
        fa: 'کف عمارت ترک‌خورده‌ست و لیزرهای قدیمی دزدگیر هنوز چشمک می‌زنن.',
        en: 'The floorboards are cracked, and the old burglar lasers still wink.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'دوازده تا در هست و پشت هر کدوم یه سرنخ. هر در وقتی باز می‌شه که برنامه‌اش درست باشه.',
        en: 'There are twelve doors, with a clue behind each. A door opens when its program is right.',
      },
    ],
  },
  {
    id: 'det3-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('تاقچه‌های تاریک — ببین و بردار', 'The dark alcoves — look and pick up'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سمت چپ سرسرا دو تا تاقچه‌ی سیاهه. توی هر کدوم یه چیزی هست.',
        en: 'On the left of the hall are two black alcoves. Something lies in each.',
      },
      {
        speaker: 'beep',
        fa: 'من توی جای تاریک دست نمی‌کنم! دست هم ندارم، ولی نمی‌کنم!',
        en: "I won't put my hand in the dark! I have no hands, but I won't!",
      },
      {
        speaker: 'bexi',
        fa: 'هر قدم می‌پرسم: چپم سیاهه؟ اگه بود: تو، بردار، عقب‌عقب بیرون.',
        en: 'At each step I ask: is it black on my left? If so: in, pick up, and back out again.',
      },
    ],
    challenge: {
      world: drawnMap('##S##S# / >.....*', { signs: { S: ['black', 'shell'] } }),
      goal: { kind: 'reachTargetAndCollect' },
      allowedBlocks: ['forward', 'backward', 'turnLeft', 'turnRight', 'pickUp', 'while', 'if'],
      hint: makeText(
        'بعد از «بردار» با «عقب» بیا بیرون. پس فقط یه پیچ به راست مونده.',
        'After picking up, come out with "backward". Then a single right turn is all you need.',
      ),
      solution: journeyProgram(
        `
        while frontIsClear {
          forward()
          if leftIsBlack {
            left()
            forward()
            pick_up()
            backward()
            right()
          }
        }
      `,
        { leftIsBlack: 'leftIsBlack' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا صدف، تمیز و براق. یکی هر روز گردشون رو می‌گیره.',
        en: 'Two seashells, clean and shiny. Somebody dusts them every day.',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'از توی صدف صدا میاد! هوووو! …اون دریاست؟ توی صدف؟',
        en: 'There is a noise in the shell! Hooo! …That is the sea? In a shell?',
      },
      {
        speaker: 'bexi',
        fa: 'سرنخ اول: این‌جا یکی دلش برای دریا تنگ شده.',
        en: 'First clue: somebody here misses the sea.',
      },
    ],
  },
  {
    id: 'det3-g02',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('انباری — تابع با یه عدد', 'The pantry — a function with a number'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'ماهی خشک! سه تا! بوش… اَه! بوش هم سه تاست!',
        en: 'Dried fish! Three of them! The smell… Ugh! There are three smells, too!',
      },
      {
        speaker: 'bexi',
        fa: 'برای این روح طعمه لازم داریم. گودی قفسه‌ها با هم فرق داره.',
        en: 'For this ghost we need bait. Each shelf has a depth of its own.',
      },
      {
        speaker: 'bexi',
        fa: 'shelf(n) بلده بره و برگرده. من فقط می‌گم چقدر: shelf(2) یعنی دو خونه.',
        en: 'shelf(n) knows how to go in and out. I only say how far: shelf(2) means two tiles.',
      },
    ],
    challenge: {
      world: drawnMap('###f### / #f#.### / #.#.#f# / >.....*', { signs: { f: 'fish' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def shelf(n) {
          left()
          forward(n)
          pick_up()
          backward(n)
          right()
        }

        forward()
        shelf(2)
      `),
      hint: makeText(
        'قفسه‌ی بعدی دو خونه جلوتره و گودتر. عمق هر کدوم رو بشمر.',
        'The next shelf is two tiles on, and deeper. Count the depth of each.',
      ),
      solution: journeyProgram(
        `
        def shelf(n) {
          left()
          forward(n)
          pick_up()
          backward(n)
          right()
        }

        forward()
        shelf(2)
        forward(2)
        shelf(3)
        forward(2)
        shelf(1)
        forward()
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا ماهی توی کیسه. از ته راهرو یکی بو می‌کشه: فین، فین.',
        en: 'Three fish in the bag. At the end of the corridor somebody sniffs: sniff, sniff.',
      },
      {
        speaker: 'bexi',
        fa: 'روحی که ماهی دوست داره؟ پرونده داره خوشمزه می‌شه.',
        en: 'A ghost that likes fish? This case is getting tasty.',
      },
    ],
  },
];
