/** Above the clouds: ways whose length nobody knows, and the right hand on the wall. */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * One number for all four scenes, the opening cinematic as well as the challenges. This list comes
 * first in INVENTOR_CH3_SCENES, and its first id, 'inv3-intro', is the startId of the chapter's
 * first section, "Above the clouds". A scene put before it would stand ahead of every section of
 * this chapter, so new scenes belong after the intro.
 */
const ACT = INVENTOR_ACT.number;

/**
 * inv3-g01 offers allowedBlocks instead of starter code, so its solution must manage with those
 * three; both loops end at the map's edge, the second one on the target. In inv3-g02 the route
 * enters a dead end at row 4, column 2, where two left turns in a row, one per pass, turn Bexi
 * round. In inv3-g03 hug_wall() takes at most one step per call, so on_item is asked after each
 * step. With a loop inside it, the star at row 4, column 4 could be passed unasked. That star is
 * reached first; the way then leads back past the start to the target.
 */
export const MAZE_SCENES: readonly StoryScene[] = [
  {
    id: 'inv3-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/birds-hills.svg',
    title: makeText('بالای ابرها', 'Above the clouds'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'قلب کارخونه می‌زنه. بالای ابرها هم یه چراغ روشن شده: ایستگاه ابری.',
        en: "The factory's heart is beating. And above the clouds a light has come on: the Cloud Station.",
      },
      {
        speaker: 'pixel',
        fa: 'مادربزرگ اون بالا ماشین پرنده می‌ساخت. باد قطعه‌هاش رو پخش کرده روی ابرها.',
        en: 'Grandma was building a flying machine up there. The wind has scattered its parts over the clouds.',
      },
      {
        speaker: 'bexi',
        beat: 'shock',
        fa: 'مادربزرگ خلبانه؟ …پس برای همین عینکش همیشه بالای سرشه!',
        en: "Grandma is a pilot? …So that's why her glasses are always up on her head!",
      },
      {
        speaker: 'narrator',
        fa: 'بالابر کارخونه بالا می‌ره، از سقف رد می‌شه و هنوز می‌ره. اون بالا یکی زودتر رسیده.',
        en: "The factory's lift goes up, out through the roof, and on. At the top, somebody has got there first.",
      },
      {
        speaker: 'pich',
        fa: 'دکتر پیچ همیشه اوله! این ماشین رو من می‌سازم. تنها. من به کسی احتیاج ندارم.',
        en: 'Dr. Screw is always first! I shall build that machine. Alone. I need nobody.',
      },
      {
        speaker: 'beep',
        fa: 'این‌جا هم هر دری با برنامه‌ی درست باز می‌شه. من با چشم بسته کمک می‌کنم.',
        en: "Up here, too, each door opens when its program is right. I'll help with my eyes shut.",
      },
    ],
  },
  {
    id: 'inv3-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: makeText('آسانسور باد — تا وقتی', 'The wind lift — while'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'راه آسانسور باد از توی ابر می‌گذره. صاف می‌ره، بعد می‌پیچه پایین.',
        en: 'The way to the wind lift leads through a cloud. It runs straight on, then turns down.',
      },
      {
        speaker: 'pixel',
        fa: 'قانون هشت: توی ابر نشمر. تا جلوت بازه، برو.',
        en: 'Rule eight: do not count inside a cloud. Go on while the way is clear.',
      },
      {
        speaker: 'beep',
        fa: 'جورابم سیخ وایساده! یعنی باد رو به بالاست. چه جوراب باسوادی.',
        en: 'My sock is standing on end! So the wind blows upwards. What a clever sock.',
      },
    ],
    challenge: {
      world: drawnMap('>..... / #####. / #####*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'while'],
      hint: makeText(
        '«تا_وقتی جلو_باز» برو جلو، بعد بپیچ به راست. بعد از پیچ چی لازمه؟',
        'Go forward "while front_is_clear", then turn right. What do you need after the turn?',
      ),
      solution: journeyProgram(`
        while front_is_clear {
          forward()
        }
        right()
        while front_is_clear {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'هوووش! باد هر سه‌تاشون رو بلند می‌کنه: بکسی، بیپ و جوراب.',
        en: 'Whoosh! The wind lifts all three of them: Bexi, Beep and the sock.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'من نمی‌دونستم چقدر راهه. برنامه هم نمی‌دونست. ولی رسیدیم!',
        en: "I didn't know how far it was. Neither did the program. And here we are!",
      },
    ],
  },
  {
    id: 'inv3-g02',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/hedge-maze.svg',
    title: makeText('هزارتوی ابر — دست راست به دیوار', 'The cloud maze — right hand on the wall'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ته این هزارتو اولین قطعه افتاده: پروانه. دیوارهاش از ابره، ولی ابر سفت.',
        en: 'At the end of this maze lies the first part, the propeller. The walls are cloud, but hard cloud.',
      },
      {
        speaker: 'pixel',
        fa: 'قانون نه: دست راستت رو بذار به دیوار و برندار. این‌جوری کسی گم نمی‌شه.',
        en: 'Rule nine: put your right hand on the wall and leave it there. Nobody gets lost that way.',
      },
      {
        speaker: 'beep',
        fa: 'دست راستم کدومه؟ …اون یکی. بیپ.',
        en: 'Which one is my right hand? …The other one. Beep.',
      },
    ],
    challenge: {
      world: drawnMap('>..#.. / ##.#.# / .....# / .###.. / ...##*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if right_is_clear {
            right()
            forward()
          }
        }
      `),
      hint: makeText(
        'اگه راست بسته بود ولی جلو باز، چی؟ با «elif» بپرس. و اگه هر دو بسته بودن؟',
        'What if the right is blocked, but not the way ahead? Ask with "elif". And if both are blocked?',
      ),
      solution: journeyProgram(`
        while not on_target {
          if right_is_clear {
            right()
            forward()
          } elif front_is_clear {
            forward()
          } else {
            left()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پروانه پیدا شد. یه پروانه هم روش نشسته.',
        en: 'There is the propeller. A butterfly is sitting on it.',
      },
      {
        speaker: 'bexi',
        fa: 'نقشه نداشتم. دیوار به دستم گفت کجا برم.',
        en: 'I had no map. The wall told my hand where to go.',
      },
    ],
  },
  {
    id: 'inv3-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/maze-dark.svg',
    title: makeText('هزارتوی مه — قانون توی تابع', 'The fog maze — the rule inside a function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'توی این مه بکسی دست خودش رو هم نمی‌بینه. پیچ بدنه توی یه بن‌بست برق می‌زنه.',
        en: "In this fog Bexi can't even see her own hand. The bolt for the body glitters in some dead end.",
      },
      {
        speaker: 'bexi',
        fa: 'قانون دست راست رو می‌ذارم توی hug_wall(). دیگه لازم نیست بهش فکر کنم.',
        en: "I'll put the right-hand rule into hug_wall(). Then I needn't think about it any more.",
      },
      {
        speaker: 'beep',
        fa: 'من همیشه دیوارها رو بغل می‌کنم! نمی‌دونستم قانونه.',
        en: "I always hug walls! I didn't know it was a rule.",
      },
    ],
    challenge: {
      world: drawnMap('....* / .#### / .#... / .#.#. / >..#S', { signs: { S: 'star' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def hug_wall {

        }

        while not on_target {
          hug_wall()
          if on_item {
            pick_up()
          }
        }
      `),
      hint: makeText(
        'hug_wall() همون سه تا سؤال هزارتوی قبلی رو می‌خواد. این دفعه بدون حلقه.',
        'hug_wall() wants the three questions of the last maze. This time without the loop.',
      ),
      solution: journeyProgram(
        `
        def hug_wall {
          if right_is_clear {
            right()
            forward()
          } elif front_is_clear {
            forward()
          } else {
            left()
          }
        }

        while not on_target {
          hug_wall()
          if on_item {
            pick_up()
          }
        }
      `,
        { hug_wall: 'دیوار_به_دیوار' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'بالاخره یه بن‌بست به درد خورد: پیچ بدنه اون‌جا بود.',
        en: 'For once a dead end was good for something: there lay the bolt.',
      },
      {
        speaker: 'pixel',
        fa: 'دو قطعه. بایگانی شد. یه پیچ دیگه هم همین نزدیکی‌هاست، ولی اون حرف می‌زنه.',
        en: 'Two parts. Filed. There is another screw nearby, but that one talks.',
      },
    ],
  },
];
