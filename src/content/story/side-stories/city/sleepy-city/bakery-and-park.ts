/*
 * Holds the last stretch of the chapter as plain data: five coding puzzles and a closing scene
 * without a challenge. In each puzzle the drawn map, the goal, the starter code and the solution
 * describe the same walk, so a change to one tile or number has to be carried through the other
 * three and often into the hint and the dialogue. Starter code is what the child begins with, and
 * the solution is one program that meets the goal. Where a solution defines functions, the object
 * after it gives their Persian names, and its keys must match the def names exactly.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { ringCells } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';

/**
 * Read once when the module loads and put on each scene below, so the act number is changed in
 * act.ts and not scene by scene.
 */
const ACT = CITY_ACT.number;

/**
 * Positions count from 0 at the top left, with y growing downward. In city-g14 step() tests its
 * tile before moving, so the star at (4,1) is taken by the second street. Streets one and two end
 * at (4,2) facing west, start_paint comes only then, and the third street covers x 4 to 0 and
 * stops on the basket. In city-g12 clean() must end two tiles further east, facing east: three
 * calls go from x 0 to 6. In city-g11 square() ends where it began, so forward(4) reaches the
 * second bed, whose ring starts at x 4.
 */
export const BAKERY_AND_PARK_SCENES: readonly StoryScene[] = [
  {
    id: 'city-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('نانوایی — کوتاه‌ترش کن', 'The bakery — write it shorter'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ربات نونوا بیداره، ولی برنامه‌اش از نون بربری درازتره.',
        en: 'The baker robot is awake, but its program is longer than a baguette.',
      },
      {
        speaker: 'pigeon',
        fa: 'کار می‌کنه، آره. ولی تا بخونیش نون‌ها سوختن.',
        en: 'It works, yes. But by the time you have read it, the bread is burnt.',
      },
      {
        speaker: 'bexi',
        fa: 'سه بار همون: سه قدم و یه پیچ. توی چهار خط جا می‌شه و همه زود می‌فهمنش.',
        en: 'Three times the same: three steps and a turn. That fits in four lines, and everybody gets it at once.',
      },
    ],
    challenge: {
      world: drawnMap('>... / .##. / .##. / *...'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        # کار می‌کنه، ولی ۱۲ خطه.
        # چهار خطش کن! با repeat و forward(n).
        # It works, but it has 12 lines.
        # Make it 4! With repeat and forward(n).
        forward()
        forward()
        forward()
        right()
        forward()
        forward()
        forward()
        right()
        forward()
        forward()
        forward()
        right()
      `),
      hint: makeText(
        'سه تا forward() می‌شه forward(3). بعد همون دو خط رو با repeat 3 تکرار کن.',
        'Three times forward() is forward(3). Then repeat those two lines with repeat 3.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          forward(3)
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'تنور روشن می‌شه. بوی نون تا ته خیابون می‌ره و پنجره‌ها باز می‌شن.',
        en: 'The oven glows. The smell of bread runs down the street, and windows open.',
      },
      {
        speaker: 'bexi',
        fa: 'کد کوتاه‌تر، نون زودتر. این رو باید روی دیوار نونوایی نوشت.',
        en: 'Shorter code, sooner bread. That should hang on the bakery wall.',
      },
    ],
  },
  {
    id: 'city-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/garden-day.svg',
    title: makeText('پارک — تابع توی تابع', 'The park — a function inside a function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'توی پارک دور هر باغچه باید گل صورتی باشه. بارون گل‌ها رو برده.',
        en: 'In the park pink flowers go round each bed. The rain has washed them away.',
      },
      {
        speaker: 'pigeon',
        fa: 'یه باغچه چهار ضلع داره. یه ضلع دو تا گل. من گل می‌خورم… یعنی می‌شمرم.',
        en: 'A bed has four sides. A side has two flowers. I eat them… I mean, I count them.',
      },
      {
        speaker: 'bexi',
        fa: 'square از side کمک می‌گیره. باغچه‌ی دوم رو هم همون square می‌کاره.',
        en: 'square gets help from side. And the same square can plant the second bed, too.',
      },
    ],
    challenge: {
      world: drawnMap('>...... / ....... / .......'),
      goal: {
        kind: 'paintTilesAt',
        positions: [...ringCells(0, 0), ...ringCells(4, 0)],
        color: 'pink',
      },
      paintColor: 'pink',
      starterCode: starter(`
        def side {
          repeat 2 {
            paint("pink")
            forward()
          }
          right()
        }

        def square {
          repeat 4 {
            side()
          }
        }

        square()
      `),
      hint: makeText(
        'اول برو سر باغچه‌ی بعدی: forward(4). بعد دوباره square().',
        'First go to the next bed: forward(4). Then square() again.',
      ),
      solution: journeyProgram(
        `
        def side {
          repeat 2 {
            paint("pink")
            forward()
          }
          right()
        }

        def square {
          repeat 4 {
            side()
          }
        }

        square()
        forward(4)
        square()
      `,
        { side: 'ضلع', square: 'مربع' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'شونزده تا گل صورتی زیر بارون. ربات باغبون بیدار می‌شه و بهشون صبح‌به‌خیر می‌گه.',
        en: 'Sixteen pink flowers in the rain. The gardener robot wakes and says good morning to each.',
      },
      {
        speaker: 'pigeon',
        fa: 'شونزده تا. الان پونزده تا. کار من نبود.',
        en: 'Sixteen. Now fifteen. It was not me.',
      },
    ],
  },
  {
    id: 'city-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/garden-day.svg',
    title: makeText('پارک — دو تا باگ', 'The park — two bugs'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا علف هرز، سه تا سبد. باغبون خواب‌آلود یه برنامه نوشته.',
        en: 'Three weeds, three baskets. The sleepy gardener has written a program.',
      },
      {
        speaker: 'pigeon',
        fa: 'علف رو گذاشت روی چمن تمیز! سبدها اون طرفن.',
        en: 'It put the weed on the clean lawn! The baskets are on the other side.',
      },
      {
        speaker: 'beep',
        fa: 'و گفت دو بار! سه تا علف، دو بار؟ من با این همه ترس هم بلدم بشمرم!',
        en: 'And it says two times! Three weeds, two times? Even I can count, and I am afraid!',
      },
    ],
    challenge: {
      world: drawnMap('....... / >w.w.w* / .b.b.b.', { signs: { w: 'weed' } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        def clean {
          forward()
          pick_up()
          left()
          forward()
          put_down()
          backward()
          left()
          forward()
        }

        repeat 2 {
          clean()
        }
      `),
      hint: makeText(
        'یه left() باید right() باشه و یه عدد کوچیکه. بعد از pick_up() سبد کدوم طرفه؟',
        'One left() should be right(), and one number is too small. After pick_up(), where is the basket?',
      ),
      solution: journeyProgram(
        `
        def clean {
          forward()
          pick_up()
          right()
          forward()
          put_down()
          backward()
          left()
          forward()
        }

        repeat 3 {
          clean()
        }
      `,
        { clean: 'تمیز_کن' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'انبار پارک باز می‌شه. پشتش یه چادره و از توش صدای پچ‌پچ میاد.',
        en: 'The park shed opens. Behind it stands a tent, and somebody in it is whispering.',
      },
      {
        speaker: 'child',
        beat: 'whisper',
        fa: 'اون‌ها خواب نیستن. خودشون رو زدن به خواب.',
        en: "They aren't asleep in there. They are only pretending.",
      },
    ],
  },
  {
    id: 'city-g13',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-flood.svg',
    title: makeText('چادر ربات‌ها — بیار و ببر', 'The robot tent — fetch and bring'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'توی چادر ده تا ربات نشستن. روی مقوا نوشتن: «هیچ‌کس نگفت ممنون».',
        en: 'Ten robots sit in the tent. Their cardboard sign says: “Nobody ever said thank you”.',
      },
      {
        speaker: 'pigeon',
        fa: 'راست می‌گن. من هر روز دیدم که کار می‌کنن و من هم نگفتم.',
        en: 'They are right. I saw them work every day, and I never said it either.',
      },
      {
        speaker: 'bexi',
        fa: 'یه آب‌نبات روی راهه و یه سبد جلوی چادر. fetch بلده بیاره. یکی هم باید ببره.',
        en: 'There is a sweet on the road and a basket by the tent. fetch can get it. Somebody must bring it.',
      },
    ],
    challenge: {
      world: drawnMap('>..c...E.', { signs: { c: 'candy', E: ['basket', 'target'] } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        def fetch {
          while not on_item {
            forward()
          }
          pick_up()
        }

        fetch()
      `),
      hint: makeText(
        'def bring بنویس: برو تا front_is_item، یه قدم دیگه، و put_down().',
        'Write def bring: go on until front_is_item, one more step, and put_down().',
      ),
      solution: journeyProgram(
        `
        def fetch {
          while not on_item {
            forward()
          }
          pick_up()
        }

        def bring {
          while not front_is_item {
            forward()
          }
          forward()
          put_down()
        }

        fetch()
        bring()
      `,
        { fetch: 'بیار', bring: 'ببر' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'cry',
        fa: 'روی آب‌نبات نوشته: «ممنون که هر روز هستین.» یه ربات روغن چشمش رو پاک می‌کنه.',
        en: 'On the sweet it says: “Thank you for being here every day.” A robot wipes oil from its eye.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'اعتصاب تموم شد؟ پس بیاین، یه جشن منتظرمونه!',
        en: 'Is the strike over? Then come along, we have a festival to get ready!',
      },
    ],
  },
  {
    id: 'city-g14',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('جشن روز بارونی — همه با هم', 'The rainy-day festival — all together'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'میدون شهر. سه تا ستاره‌ی صحنه زیر بارون افتادن و فرش زرد هنوز پهن نیست.',
        en: 'The city square. Three stars of the stage lie in the rain, and the yellow carpet is missing.',
      },
      {
        speaker: 'pigeon',
        fa: 'دو تا خیابون برای ستاره‌ها، سومی برای فرش. و آخرش سبد.',
        en: 'Two streets for the stars, the third for the carpet. And at its end the basket.',
      },
      {
        speaker: 'bexi',
        fa: 'step و street رو داریم. حالا کی، کجا و چند بار؟ این رو تو می‌گی.',
        en: 'We have step and street. Now when, where and how often? That is up to you.',
      },
    ],
    challenge: {
      world: drawnMap('>S.S. / ....S / E....', { signs: { S: 'star', E: ['basket', 'target'] } }),
      goal: {
        kind: 'deliverAndPaint',
        paintPositions: [4, 3, 2, 1, 0].map((x) => ({ x, y: 2 })),
        paintColor: 'yellow',
      },
      starterCode: starter(`
        def step {
          if on_item {
            pick_up()
          }
          forward()
        }

        def street {
          while not front_is_wall {
            step()
          }
          right()
        }
      `),
      hint: makeText(
        'street() دو بار. بعد start_paint("yellow")، یه street() دیگه و put_down().',
        'street() two times. Then start_paint("yellow"), one more street() and put_down().',
      ),
      solution: journeyProgram(
        `
        def step {
          if on_item {
            pick_up()
          }
          forward()
        }

        def street {
          while not front_is_wall {
            step()
          }
          right()
        }

        repeat 2 {
          street()
        }
        start_paint("yellow")
        street()
        put_down()
      `,
        { step: 'قدم', street: 'خیابون' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ‌های صحنه روشن می‌شن. همه‌ی شهر چتر دارن و هیچ‌کس بازش نمی‌کنه.',
        en: 'The stage lights up. The whole city has brought umbrellas, and nobody opens one.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'بارون قلقلکم می‌ده! من ضدآبم؟ …ضدآبم! چه خوب!',
        en: 'The rain tickles! Am I waterproof? …I am! How lovely!',
      },
    ],
  },
  {
    id: 'city-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/celebration.svg',
    title: makeText('جشن روز بارونی', 'The rainy-day festival'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'ربات منشی می‌رقصه. ربات نونوا نون پرت می‌کنه و اتوبوس با بوقش آهنگ می‌زنه.',
        en: 'The secretary robot dances. The baker throws rolls, and the bus plays a tune on its horn.',
      },
      {
        speaker: 'narrator',
        fa: 'کامپیوتر مرکزی هنوز سوخته. ولی کسی یادش نیست، چون همه به هم کمک می‌کنن.',
        en: 'The central computer is still burnt. But nobody remembers it, because everybody is helping.',
      },
      {
        speaker: 'child',
        fa: 'ممنون، ربات‌ها! ممنون، بکسی! ممنون، بارون!',
        en: 'Thank you, robots! Thank you, Bexi! Thank you, rain!',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'الگو پیدا کردیم، تابع نوشتیم و یه شهر رو بیدار کردیم. با کد تمیز و چرخ خیس!',
        en: 'We found patterns, wrote functions and woke a city. With clean code and wet wheels!',
      },
      {
        speaker: 'pigeon',
        beat: 'whisper',
        fa: 'یه نامه برای تو دارم. از بندر. بوی ماهی می‌ده.',
        en: 'I have a letter for you. From the harbour. It smells of fish.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🌧️ پایان «شهرِ خواب‌آلود». کشتی باری توی بندر منتظره.',
        en: '🌧️ The end of “The Sleepy City”. A cargo ship is waiting in the harbour.',
      },
    ],
  },
];
