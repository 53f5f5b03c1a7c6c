/** A plane full of guests circles over a dark runway, and the festival waits for it. */
import { drawnMap } from '../../../../engine/drawn-map.ts';
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { parseCells, ringCells, wallsExceptPath } from '../cells.ts';
import { journeyProgram, starter } from '../program.ts';
import { CITY_CH3_LEVEL } from '../scrollers/airport.ts';
import { CITY_ACT } from './sleepy-city.ts';

const ACT = CITY_ACT.number;

/** What the children's own functions are called in Persian. */
const NAMES = {
  grab: 'بگیر',
  unload: 'خالی_کن',
  trolley: 'واگن',
  check: 'بازرسی',
  arm: 'بازو',
  follow: 'دنبال_خط',
  step: 'قدم',
};

const cells = (path: string) => path.split(' ');

const JET_BRIDGE_A = cells('0,0 1,0 2,0 3,0 3,1 3,2 3,3 4,3');
const JET_BRIDGE_B = cells('0,3 1,3 2,3 2,2 2,1 2,0 3,0 4,0 5,0');
const JET_BRIDGE_C = cells('0,0 1,0 2,0 3,0 4,0 5,0 5,1 5,2 4,2 3,2 2,2 1,2 1,3 1,4 2,4 3,4 4,4');
const WAY_TO_MOTHER = cells('0,0 1,0 2,0 3,0 3,1 3,2 4,2 5,2 5,3');
const LANDING = cells(
  '0,0 1,0 2,0 3,0 4,0 4,1 4,2 3,2 2,2 1,2 1,3 1,4 2,4 3,4 4,4 5,4 6,4 6,3 6,2 6,1 7,1',
);

const TAXI_LINE = cells('0,1 1,1 2,1 2,0 3,0 4,0 4,1 4,2 4,3 5,3');
const whiteLine = (path: readonly string[]) =>
  parseCells(path).map((position) => ({ position, color: 'white' as const }));

const LAMP = 'paint("yellow"); forward()';
/** The border of the runway, line by line. One lamp of the third side stays dark. */
const RUNWAY_BY_HAND = `${[
  '# توی این ۲۰ خط یکی غلطه.',
  '# همه‌اش رو توی ۷ خط بنویس!',
  '# One of these 20 lines is wrong.',
  '# Write it all in 7, with repeat!',
  ...[LAMP, LAMP, LAMP, LAMP, 'right()'],
  ...[LAMP, LAMP, LAMP, LAMP, 'right()'],
  ...[LAMP, 'forward()', LAMP, LAMP, 'right()'],
  ...[LAMP, LAMP, LAMP, LAMP, 'right()'],
].join('\n')}\n`;

/** Finds the way through any corridor one tile wide, whatever its bends. */
export const WALL_FOLLOWER_PROGRAM = journeyProgram(`
  while not on_target {
    if front_is_clear {
      forward()
    } elif left_is_clear {
      left()
    } else {
      right()
    }
  }
`);

export const CITY_CH3_SCENES: readonly StoryScene[] = [
  {
    id: 'city3-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('فرودگاه بعد از طوفان', 'The airport after the storm'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'فرودگاه تاریکه. بالای ابرها یه هواپیما دور می‌زنه، پر از مهمون‌های جشن.',
        en: 'The airport is dark. Above the clouds a plane goes round and round, full of festival guests.',
      },
      {
        speaker: 'pigeon',
        fa: 'دور هفتمشه. خلبان نوشته: «مسافرها بیسکویت‌ها رو تموم کردن.»',
        en: 'This is its seventh round. The pilot writes: “The passengers have finished the biscuits.”',
      },
      {
        speaker: 'bird',
        fa: 'من چهل سال بدون باند نشستم! روی میله! …ولی من چرخ ندارم.',
        en: 'For forty years I have landed without a runway! On a pole! …But then I have no wheels.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'پس یه باند روشن می‌خوایم، چمدون‌های مرتب و درهایی که باز بشن. بریم!',
        en: 'So we need a bright runway, tidy luggage and doors that open. Off we go!',
      },
      {
        speaker: 'beep',
        fa: 'دریچه‌های هوا فوت می‌کنن! من رو برد بالا! …باحاله. دوباره!',
        en: 'The air vents are blowing! They took me up! …That was fun. Again!',
      },
      {
        speaker: 'narrator',
        fa: 'در ترمینال بسته‌ست. باید بهش یاد داد کِی باز بشه.',
        en: 'The door of the terminal is shut. Somebody has to teach it when to open.',
      },
    ],
  },
  {
    id: 'city3-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('درهای خودکار — اگر، وگرنه', 'Automatic doors — if, else'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'راهروی ترمینال دو بار می‌پیچه و ته هر تکه یه دیوار شیشه‌ایه.',
        en: 'The hall of the terminal bends twice, and each stretch ends at a wall of glass.',
      },
      {
        speaker: 'pigeon',
        fa: 'شیشه رو نمی‌بینی، تا وقتی بخوری بهش. من می‌دونم. دو بار می‌دونم.',
        en: "You don't see glass until you hit it. I know that. I know it twice.",
      },
    ],
    challenge: {
      world: drawnMap('>... / ###. / #*..'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'repeat', 'if'],
      hint: makeText(
        'جلو دیواره؟ بپیچ. وگرنه برو. هر پیچ هم یه دور از تکرار می‌خواد.',
        'A wall ahead? Turn. Else go. Each turn takes one round of the repeat, too.',
      ),
      solution: journeyProgram(`
        repeat 9 {
          if front_is_wall {
            right()
          } else {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'درها باز می‌شن، بسته می‌شن و دوباره باز می‌شن. خوششون اومده.',
        en: 'The doors open, close and open again. They like it.',
      },
      {
        speaker: 'bexi',
        fa: 'هر در خودکاری همین رو بلده: اگه یکی اومد، باز. وگرنه بسته.',
        en: 'That is all an automatic door knows: if somebody comes, open. Else, shut.',
      },
    ],
  },
  {
    id: 'city3-g02',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('چراغ‌های باند — کوتاه‌ترین برنامه', 'Runway lights — the shortest program'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'دور باند باید شونزده تا چراغ زرد روشن بشه. یه جاش همیشه خاموش می‌مونه.',
        en: 'Sixteen yellow lamps have to shine round the runway. One of them always stays dark.',
      },
      {
        speaker: 'bird',
        fa: 'بیست خط! توی بیست خط یه باگ مثل یه ماهی توی دریاست. پیداش کن، اگه تونستی.',
        en: 'Twenty lines! A bug in twenty lines is a fish in the sea. Find it if you can.',
      },
      {
        speaker: 'bexi',
        fa: 'نمی‌گردم. از نو می‌نویسم، این‌قدر کوتاه که باگ جا نشه.',
        en: "I won't look for it. I'll write it anew, so short that no bug fits in.",
      },
    ],
    challenge: {
      world: drawnMap('>.... / ..... / ..... / ..... / .....'),
      goal: { kind: 'paintTilesAt', positions: ringCells(0, 0, 5), color: 'yellow' },
      paintColor: 'yellow',
      starterCode: RUNWAY_BY_HAND,
      hint: makeText(
        'یه ضلع: repeat 4 با paint و forward، بعد right(). دور همه‌اش یه repeat 4 دیگه.',
        'One side: repeat 4 with paint and forward, then right(). Around it all another repeat 4.',
      ),
      solution: journeyProgram(`
        repeat 4 {
          repeat 4 {
            paint("yellow")
            forward()
          }
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'باند مثل یه گردنبند زرد برق می‌زنه. هواپیما بال تکون می‌ده.',
        en: 'The runway shines like a yellow necklace. The plane waves with its wings.',
      },
      {
        speaker: 'pigeon',
        fa: 'هفت خط. همه‌اش رو توی یه نامه جا کردم و هنوز جای تمبر مونده.',
        en: 'Seven lines. They fit into one letter, and there is still room for the stamp.',
      },
    ],
  },
  {
    id: 'city3-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('قطارِ چمدان — تابع توی تابع', 'The baggage train — functions in functions'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'شش تا چمدون روی خطه و سه تا واگن منتظرن.',
        en: 'Six bags lie on the line, and three wagons are waiting.',
      },
      {
        speaker: 'pigeon',
        fa: 'grab برمی‌داره، unload خالی می‌کنه. برای یه واگن: دو تا grab و یه unload.',
        en: 'grab picks up, unload puts away. One wagon takes two grabs and one unload.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'پس trolley این دو تا رو صدا می‌کنه، و من trolley رو. من رئیس رئیس‌ها شدم!',
        en: 'So trolley calls those two, and I call trolley. I am the boss of the bosses!',
      },
    ],
    challenge: {
      world: drawnMap('>gggggE / ..B.B.B', { signs: { B: 'box', E: ['gem', 'target'] } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        def grab {
          forward()
          pick_up()
        }

        def unload {
          right()
          forward()
          put_down()
          backward()
          left()
        }

        grab()
        grab()
        unload()
      `),
      hint: makeText(
        'سه خط آخر رو بذار توی def trolley { … } و بعد repeat 3.',
        'Put the last three lines into def trolley { … }, then repeat 3.',
      ),
      solution: journeyProgram(
        `
        def grab {
          forward()
          pick_up()
        }

        def unload {
          right()
          forward()
          put_down()
          backward()
          left()
        }

        def trolley {
          grab()
          grab()
          unload()
        }

        repeat 3 {
          trolley()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'قطار چمدون راه می‌افته. از یه چمدون صدای عطسه میاد.',
        en: 'The baggage train sets off. One of the bags sneezes.',
      },
      {
        speaker: 'bexi',
        fa: 'کار بزرگ، از کارهای کوچیک درست شده. هر کدوم هم یه اسم خوب داره.',
        en: 'A big job is made of small ones, and each has a good name.',
      },
    ],
  },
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
  {
    id: 'city3-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('بچه‌ی گمشده — یا، یا، یا', 'The lost boy — or, or, or'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'یه پسربچه توی سالن انتظار تنها وایساده. مادرش ته راهروئه و صداش می‌زنه.',
        en: 'A little boy stands alone in the waiting hall. His mother calls from the end of the corridor.',
      },
      {
        speaker: 'child',
        beat: 'cry',
        fa: 'من فقط هواپیماها رو نگاه کردم… بعد همه رفته بودن.',
        en: 'I only looked at the planes… and then everybody was gone.',
      },
      {
        speaker: 'bexi',
        fa: 'پشت سرم بیا، یه قدم عقب‌تر. من از کنار مادرت رد می‌شم، تا جایی که هیچ راهی باز نباشه.',
        en: 'Walk behind me, one step back. I go past your mother, on until no way is open.',
      },
    ],
    challenge: {
      world: {
        ...drawnMap('.>.... / ...... / .....M / ......', { signs: { M: ['mother', 'target'] } }),
        walls: wallsExceptPath(6, 4, WAY_TO_MOTHER),
        follower: { position: { x: 0, y: 0 }, item: { type: 'child' } },
      },
      goal: { kind: 'followerReachTarget' },
      starterCode: `${WALL_FOLLOWER_PROGRAM.en}\n`,
      hint: makeText(
        'بکسی نباید روی هدف وایسه. تا وقتی جلو یا چپ یا راست بازه، بره: or.',
        'Bexi must not stop on the target. She goes on while front or left or right is clear: or.',
      ),
      solution: journeyProgram(`
        while front_is_clear or left_is_clear or right_is_clear {
          if front_is_clear {
            forward()
          } elif left_is_clear {
            left()
          } else {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'mother',
        beat: 'cry',
        fa: 'این‌جایی! عزیز دلم، این‌جایی!',
        en: 'There you are! Oh, my love, there you are!',
      },
      {
        speaker: 'narrator',
        fa: 'پسربچه بغل مادرشه و هنوز دست بیپ رو ول نکرده.',
        en: "The boy is in his mother's arms. He still hasn't let go of Beep.",
      },
    ],
  },
  {
    id: 'city3-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('جای پارک — یه هواپیما بکش', 'The parking stand — draw a plane'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'هواپیما باید بدونه کجا پارک کنه. پس روی زمین یه هواپیما می‌کشیم.',
        en: 'The plane has to know where to park. So we draw a plane on the ground.',
      },
      {
        speaker: 'pigeon',
        fa: 'دماغش دو خونه‌ست، بال‌ها و دم سه خونه. من مدل وایسادم.',
        en: 'Its nose is two tiles long, the wings and the tail three. I posed for it.',
      },
      {
        speaker: 'bird',
        fa: 'arm(n) می‌کشه و برمی‌گرده وسط. مثل من: می‌رم، ماهی می‌گیرم، برمی‌گردم.',
        en: 'arm(n) draws and comes back to the middle. As I do: out, a fish, and back.',
      },
    ],
    challenge: {
      world: drawnMap('....... / ....... / ...^... / ....... / ....... / .......'),
      goal: {
        kind: 'paintTilesAt',
        positions: parseCells(cells('3,0 3,1 3,2 4,2 5,2 6,2 3,3 3,4 3,5 2,2 1,2 0,2')),
        color: 'white',
      },
      paintColor: 'white',
      starterCode: starter(`
        def arm(n) {
          start_paint("white")
          forward(n)
          stop_paint()
          backward(n)
        }

        arm(2)
      `),
      hint: makeText(
        'دماغ کشیده شد. حالا right() و arm(3)، برای بال، دم و بال دیگه.',
        'The nose is drawn. Now right() and arm(3) for a wing, the tail and the other wing.',
      ),
      solution: journeyProgram(
        `
        def arm(n) {
          start_paint("white")
          forward(n)
          stop_paint()
          backward(n)
        }

        arm(2)
        right()
        arm(3)
        right()
        arm(3)
        right()
        arm(3)
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'یه هواپیمای سفید روی زمین. از بالا خلبان دست تکون می‌ده.',
        en: 'A white plane lies on the ground. High up, the pilot waves.',
      },
      {
        speaker: 'bird',
        beat: 'laugh',
        fa: 'شبیه منه! فقط کلاه نداره.',
        en: 'It looks like me! Only without the cap.',
      },
    ],
  },
  {
    id: 'city3-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('فرود — همه با هم', 'The landing — all together'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'وقت فروده. خط سفید باید زرد بشه تا از بالا دیده بشه و چهار تا سنگ هم روشه.',
        en: 'Time to land. The white line has to turn yellow to be seen from above, and four stones lie on it.',
      },
      {
        speaker: 'bird',
        fa: 'من جلوی هواپیما پرواز می‌کنم. اگه تو راه رو روشن کنی، من نشونش می‌دم.',
        en: 'I fly ahead of the plane. You light the way, and I show it.',
      },
      {
        speaker: 'bexi',
        fa: 'follow دنبال خط می‌ره. step اول سنگ رو برمی‌داره، بعد follow رو صدا می‌کنه. و رنگ، از اول تا آخر روشن.',
        en: 'follow keeps to the line. step picks up a stone first, then calls follow. And the paint stays on all the way.',
      },
    ],
    challenge: {
      world: {
        ...drawnMap('>..g.... / .......E / ..g...g. / ........ / ....g...', {
          signs: { E: ['box', 'target'] },
        }),
        paint: whiteLine(LANDING),
      },
      goal: {
        kind: 'deliverAndPaint',
        paintPositions: parseCells(LANDING),
        paintColor: 'yellow',
      },
      starterCode: starter(`
        def follow {
          if front_is_white {
            forward()
          } elif left_is_white {
            left()
          } else {
            right()
          }
        }

        while not on_target {
          follow()
        }
      `),
      hint: makeText(
        'def step بنویس: if on_item با pick_up()، بعد follow(). اول برنامه start_paint("yellow") و آخرش put_down().',
        'Write def step: if on_item, pick_up(), then follow(). Begin with start_paint("yellow") and end with put_down().',
      ),
      solution: journeyProgram(
        `
        def follow {
          if front_is_white {
            forward()
          } elif left_is_white {
            left()
          } else {
            right()
          }
        }

        def step {
          if on_item {
            pick_up()
          }
          follow()
        }

        start_paint("yellow")
        while not on_target {
          step()
        }
        put_down()
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چرخ‌ها زمین رو می‌گیرن. یه بار، دو بار، و هواپیما آروم روی جای خودش وایمیسته.',
        en: 'The wheels touch the ground, once, twice, and the plane rolls gently to its place.',
      },
      {
        speaker: 'pich',
        beat: 'laugh',
        fa: 'دکتر پیچ رسید! بزرگ‌ترین مخترع… خب، یکی از مهمون‌ها. سلام، بکسی!',
        en: 'Dr. Screw has arrived! The greatest inventor… well, one of the guests. Hello, Bexi!',
      },
      {
        speaker: 'captain',
        fa: 'هوم. زنجبیل هم هست. هواپیما رو دوست نداشت. ماهیش رو دوست داشت.',
        en: 'Hmph. Ginger came, too. He did not like the plane. He liked its fish.',
      },
      {
        speaker: 'bexi',
        beat: 'shock',
        fa: 'دکتر پیچ! کاپیتان! شما مهمون‌های جشنین؟!',
        en: 'Dr. Screw! Captain! You are the festival guests?!',
      },
    ],
  },
  {
    id: 'city3-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/festival-night.svg',
    title: makeText('جشنِ بزرگِ شهر', "The city's great festival"),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'شب جشن. هر چراغ شهر روشنه و هیچ کامپیوتری بهشون دستور نداده.',
        en: 'Festival night. Every lamp in the city is lit, and no central computer told them to.',
      },
      {
        speaker: 'narrator',
        fa: 'یکی پیانوی توی چمدون رو می‌زنه. سه تا جوجه‌تیغی می‌رقصن و همه بهشون جا می‌دن.',
        en: 'Somebody plays the piano from the suitcase. Three hedgehogs dance, and everybody gives them room.',
      },
      {
        speaker: 'child',
        beat: 'laugh',
        fa: 'بیپ، بیا! این بار من جلو می‌رم، تو دنبالم بیا!',
        en: 'Come on, Beep! This time I go first, and you follow me!',
      },
      {
        speaker: 'bird',
        fa: 'نوه‌ام امشب پرواز کرد. سه متر. چهار تا، اگه افتادن رو هم حساب کنیم.',
        en: 'My grandchild flew tonight. Three metres. Four, if falling counts.',
      },
      {
        speaker: 'pich',
        fa: 'من یه ماشین ساختم که می‌گه «ممنون». برای ربات‌ها. …زیاد بلنده؟',
        en: 'I built a machine that says “thank you”. For the robots. …Is it too loud?',
      },
      {
        speaker: 'captain',
        beat: 'whisper',
        fa: 'این همه آدم. فکر می‌کردم دوست ندارم. اشتباه می‌کردم.',
        en: 'So many people. I thought I would not like it. I was wrong.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'یه مخترع، یه کارآگاه و یه شهر! همه‌اش رو با هم نوشتیم، خط به خط.',
        en: 'An inventor, a detective and a city! We wrote it all together, line by line.',
      },
      {
        speaker: 'beep',
        fa: 'من امشب از هیچی نترسیدم! …اون چی بود؟! آها. آتیش‌بازی. قشنگه.',
        en: 'Tonight I was afraid of nothing! …What was that?! Oh. Fireworks. How pretty.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🎉 جشن تا صبح ادامه داره. و شهری که بیداره، همیشه یه کار تازه داره.',
        en: '🎉 They dance till morning. And a city that is awake always has something new to do.',
      },
    ],
  },
];

export const CITY_CH3_SECTIONS: readonly StorySection[] = [
  {
    startId: 'city3-intro',
    title: makeText('ترمینال', 'The terminal'),
    emoji: '✈️',
    themeColor: '#1e1b4b',
    accentColor: '#818cf8',
  },
  {
    startId: 'city3-g04',
    title: makeText('خط و چمدان', 'Lines & luggage'),
    emoji: '🧳',
    themeColor: '#7c2d12',
    accentColor: '#fb923c',
  },
  {
    startId: 'city3-g07',
    title: makeText('پل‌های هوایی', 'Jet bridges'),
    emoji: '🛫',
    themeColor: '#0f766e',
    accentColor: '#2dd4bf',
  },
  {
    startId: 'city3-g10',
    title: makeText('فرود و جشن', 'Landing & festival'),
    emoji: '🎉',
    themeColor: '#6b21a8',
    accentColor: '#e879f9',
  },
];

export const CITY_CH3: StoryChapter = {
  id: 'ch3',
  title: makeText('فرودگاه و جشن', 'The Airport and the Festival'),
  blurb: makeText(
    'باند رو روشن کن، چمدون‌ها رو برسون و هواپیمای مهمون‌ها رو تا زمین راهنمایی کن',
    "Light the runway, sort the luggage and guide the guests' plane in",
  ),
  emoji: '✈️',
  level: CITY_CH3_LEVEL,
};
