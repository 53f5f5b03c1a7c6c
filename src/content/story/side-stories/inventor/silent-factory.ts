/** The battery of a small drone runs low, and the machine that could fill it sleeps behind 14 doors. */
import { drawnMap } from '../../../../engine/drawn-map.ts';
import { makeText } from '../../../../kit/text.ts';
import type { StoryAct, StoryScene } from '../../story.ts';
import { journeyProgram, starter } from '../program.ts';

const ACT = 9;

export const INVENTOR_ACT: StoryAct = {
  number: ACT,
  title: makeText('بکسی مخترع', 'Bexi the Inventor'),
  description: makeText(
    'باتری بیپ داره تموم می‌شه — کارخانه‌ی خاموش رو اتاق به اتاق روشن کن',
    "Beep's battery is dying — wake the silent factory, room by room",
  ),
  emoji: '🔧',
  themeColor: '#7c2d12',
};

export const INVENTOR_CH1_SCENES: readonly StoryScene[] = [
  {
    id: 'inv-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/old-house.svg',
    title: makeText('کارخونه‌ی پشت تپه', 'The factory behind the hill'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'پشت تپه یه کارخونه هست که سال‌هاست خوابه. جلوی درش یه پهپاد کوچولو نشسته.',
        en: 'Behind the hill stands a factory that has slept for years. On its doorstep sits a small drone.',
      },
      {
        speaker: 'beep',
        beat: 'cry',
        fa: 'بیپ! سه درصد! فقط سه درصد باتری دارم! ببین، پروانه‌ام دیگه نمی‌چرخه!',
        en: "Beep! Three per cent! That's all I have left! Look, my propeller won't even turn!",
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'با سه درصد این‌قدر بلند جیغ می‌زنی؟ بیا، یه جا برات باتری پیدا می‌کنیم.',
        en: "You scream that loudly on three per cent? Come on, we'll find you a battery.",
      },
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'یهو یه صفحه روی دیوار روشن می‌شه. خاکش می‌ریزه.',
        en: 'All at once a screen on the wall lights up. Dust falls off it.',
      },
      {
        speaker: 'pixel',
        fa: 'من پیکسلم، کامپیوتر کارخونه. ماشین باتری ته کارخونه‌ست. چهارده تا در جلوشه.',
        en: "I am Pixel, the factory's computer. The battery machine is at the far end. There are fourteen doors in between.",
      },
      {
        speaker: 'pixel',
        fa: 'قانون یک: هر در با یه برنامه باز می‌شه. برنامه‌ی درست. در زدن فایده نداره.',
        en: 'Rule one: each door opens for a program. The right program. Knocking does nothing.',
      },
      {
        speaker: 'beep',
        fa: 'چهارده تا در و سه درصد… من آروم نفس می‌کشم. اگه نفس بکشم.',
        en: "Fourteen doors and three per cent… I'll breathe slowly. If I breathe.",
      },
    ],
  },
  {
    id: 'inv-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('در اول — سه قدم', 'The first door — three steps'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'قانون دو: در فقط قدم‌هایی رو می‌شنوه که نوشته شدن.',
        en: 'Rule two: a door hears only the steps that are written down.',
      },
      {
        speaker: 'beep',
        fa: 'تا دکمه‌ی در سه قدمه. من شمردم، با چشم بسته!',
        en: "It's three steps to the button. I counted, with my eyes shut!",
      },
    ],
    challenge: {
      world: drawnMap('>..*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward'],
      hint: makeText('هر «جلو» یه قدمه.', 'Each "forward" is one step.'),
      solution: journeyProgram(`
        forward()
        forward()
        forward()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در یه عالمه جیرجیر می‌کنه و کنار می‌ره. بوی روغن و بیسکویت کهنه میاد.',
        en: 'The door creaks a great deal and slides away. It smells of oil and old biscuits.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'یکی باز شد، سیزده تا موند. اون بیسکویت مال کیه؟',
        en: 'One open, thirteen to go. Whose biscuit is that?',
      },
    ],
  },
  {
    id: 'inv-g02',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('اتاق ابزار — پیچ', 'The tool room — turn'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'قانون سه: از وسط میز کسی رد نمی‌شه. از کنارش برو.',
        en: 'Rule three: nobody drives through the table. Go round it.',
      },
      {
        speaker: 'beep',
        fa: 'وای، یه اره! …اِ، شونه‌ست. کی موهاش رو اره می‌کنه؟',
        en: "Eek, a saw! …Oh. It's a comb. Who saws their hair?",
      },
    ],
    challenge: {
      world: drawnMap('>.. / .#. / ..*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnLeft', 'turnRight'],
      hint: makeText(
        'دو قدم برو تا گوشه، بعد رو به پایین بپیچ.',
        'Two steps to the corner, then turn to face down.',
      ),
      solution: journeyProgram(`
        forward()
        forward()
        right()
        forward()
        forward()
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'روی این آچار نوشته «مال مادربزرگ». این‌جا کارگاه مادربزرگه!',
        en: "This spanner says “Grandma's”. So this is Grandma's workshop!",
      },
      {
        speaker: 'pixel',
        fa: 'درسته. قرار بود پنج دقیقه بره چای دم کنه. بیست سال پیش.',
        en: 'Correct. She went to make tea for five minutes. Twenty years ago.',
      },
    ],
  },
  {
    id: 'inv-g03',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('پل شکسته — تکرار', 'The broken bridge — repeat'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'پل تکه‌تکه‌ست. هر تکه وقتی بکسی می‌رسه بهش، سر جاش می‌ره.',
        en: 'The bridge is in pieces. Each piece slides into place just as Bexi gets to it.',
      },
      {
        speaker: 'beep',
        fa: 'هفت بار «جلو»؟ تا من بگمش باتریم تموم شده!',
        en: 'Seven times "forward"? By the time I\'ve said that, I\'ll be empty!',
      },
      {
        speaker: 'pixel',
        fa: 'قانون چهار: کاری که تکرار می‌شه، یه بار نوشته می‌شه.',
        en: 'Rule four: what happens again and again is written once.',
      },
    ],
    challenge: {
      world: drawnMap('>......*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'repeat'],
      hint: makeText(
        'یه «جلو» بذار توی «تکرار» و بگو چند بار.',
        'Put one "forward" inside "repeat" and say how often.',
      ),
      solution: journeyProgram(`
        repeat 7 {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'تق، تق، تق… هفت تکه، هفت قدم. پل درست شد.',
        en: 'Click, click, click… seven pieces, seven steps. The bridge is whole.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'سه خط نوشتم و هفت قدم رفتم! بقیه‌اش مجانی بود؟',
        en: 'I wrote three lines and went seven steps! Were the others free?',
      },
    ],
  },
  {
    id: 'inv-g04',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText('قفسه‌ها — بردار و بذار', 'The shelves — pick up and put down'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'لامپ این اتاق روی زمین افتاده. جاش توی جعبه‌ی ته قفسه‌ست.',
        en: 'The lamp of this room lies on the floor. It belongs in the box at the end of the shelves.',
      },
      {
        speaker: 'beep',
        fa: 'تاریکه! یه چیزی به پام خورد! …آها. پای خودمه.',
        en: "It's dark! Something touched my foot! …Oh. It was my other foot.",
      },
    ],
    challenge: {
      world: drawnMap('>g..B', { signs: { B: ['box', 'target'] } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      allowedBlocks: ['forward', 'pickUp', 'putDown', 'repeat'],
      hint: makeText(
        'لامپ رو بردار، ببر تا جعبه و همون‌جا بذارش.',
        'Pick the lamp up, take it to the box and put it down there.',
      ),
      solution: journeyProgram(`
        forward()
        pick_up()
        repeat 3 {
          forward()
        }
        put_down()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'لامپ توی جعبه گرم می‌شه و روشن. قفسه‌ها پر از اسباب‌بازی نصفه‌ست.',
        en: 'In its box the lamp grows warm and bright. The shelves are full of half-made toys.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'اون یکی شکل منه! فقط سه تا گوش داره.',
        en: 'That one looks like me! Only with three ears.',
      },
    ],
  },
  {
    id: 'inv-g05',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText('بالکن — نوار نقاله', 'The balcony — the conveyor belt'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'نوار نقاله فقط روی خونه‌های زرد راه می‌ره. رنگ زردش رفته.',
        en: 'The belt runs on yellow tiles only. Its yellow has worn off.',
      },
      {
        speaker: 'beep',
        fa: 'سه تا خونه! من برات سطل رو نگه می‌دارم. سنگینه. بیپ. نگه نمی‌دارم.',
        en: "Three tiles! I'll hold the bucket. It's heavy. Beep. I won't hold the bucket.",
      },
    ],
    challenge: {
      world: drawnMap('>...'),
      goal: {
        kind: 'paintTilesAt',
        positions: [
          { x: 0, y: 0 },
          { x: 1, y: 0 },
          { x: 2, y: 0 },
        ],
        color: 'yellow',
      },
      allowedBlocks: ['forward', 'paint', 'repeat'],
      paintColor: 'yellow',
      hint: makeText(
        'اول جایی رو رنگ کن که وایسادی، بعد برو جلو.',
        'First paint the tile you stand on, then move.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          paint("yellow")
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'نوار راه می‌افته و یه لنگه جوراب میاره. بعد هیچی. بعد همون جوراب رو دوباره.',
        en: 'The belt starts and brings one sock. Then nothing. Then the same sock again.',
      },
      {
        speaker: 'bexi',
        fa: 'این جوراب بیست ساله داره دور می‌زنه!',
        en: 'That sock has been going round for twenty years!',
      },
    ],
  },
  {
    id: 'inv-g06',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('اتاق حسگرها — اگر', 'The sensor room — if'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'قانون پنج: اول بپرس، بعد بپیچ. حسگر جواب می‌ده.',
        en: 'Rule five: ask first, then turn. The sensor answers.',
      },
      {
        speaker: 'beep',
        fa: 'حسگر جون، من چند درصد دارم؟ …نه، نگو!',
        en: "Dear sensor, how much battery do I have? …No, don't tell me!",
      },
    ],
    challenge: {
      world: drawnMap('>.# / .*.'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnLeft', 'turnRight', 'if'],
      hint: makeText(
        'یه قدم برو. حالا «اگر» جلوت دیوار بود، چی کار می‌کنی؟',
        'Take a step. Now "if" there\'s a wall ahead, what do you do?',
      ),
      solution: journeyProgram(`
        forward()
        if front_is_wall {
          right()
        }
        forward()
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'دیوار نگفت «مواظب باش». خودم پرسیدم!',
        en: "The wall didn't say “look out”. I asked it myself!",
      },
      {
        speaker: 'pixel',
        fa: 'دیوارها کم حرف می‌زنن. من ازشون خوشم میاد.',
        en: 'Walls say little. I like them.',
      },
    ],
  },
  {
    id: 'inv-g07',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('راهروی دراز — تا وقتی', 'The long hall — while'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'این راهرو تهش پیدا نیست! اگه اصلاً ته نداشته باشه چی؟',
        en: "I can't see the end of this hall! What if it hasn't got one?",
      },
      {
        speaker: 'pixel',
        fa: 'قانون شش: کسی که تهش رو نمی‌بینه، لازم نیست بشمره. تا دیوار برو.',
        en: "Rule six: if you can't see the end, you needn't count. Go on until the wall.",
      },
    ],
    challenge: {
      world: drawnMap('>....*#'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'while'],
      hint: makeText(
        '«تا وقتی» جلوت دیوار نیست، برو جلو.',
        'Go on "while" there is no wall ahead.',
      ),
      solution: journeyProgram(`
        while not front_is_wall {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'راهرو یه ته داره. روش نوشته «ته».',
        en: 'The hall does have an end. A sign on it says “End”.',
      },
      {
        speaker: 'bexi',
        fa: 'چند قدم شد؟ نمی‌دونم! چه کیفی داره ندونی و برسی.',
        en: "How many steps was that? No idea! It's lovely to get there without knowing.",
      },
    ],
  },
  {
    id: 'inv-g08',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('جرثقیل — تکرار توی تکرار', 'The crane — repeat inside repeat'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'جرثقیل از روی دو ردیف خونه‌ی آبی رد می‌شه: سه تا رفت، سه تا برگشت.',
        en: 'The crane needs two rows of blue tiles: three there and three back.',
      },
      {
        speaker: 'beep',
        fa: 'رفت و برگشت مثل همن؟ پس یکیش رو بنویس، من اون یکی رو تصور می‌کنم!',
        en: "There and back are alike? Then write one of them, and I'll imagine the other!",
      },
    ],
    challenge: {
      world: drawnMap('>... / ....'),
      goal: {
        kind: 'paintTilesAt',
        positions: [
          { x: 0, y: 0 },
          { x: 1, y: 0 },
          { x: 2, y: 0 },
          { x: 3, y: 1 },
          { x: 2, y: 1 },
          { x: 1, y: 1 },
        ],
        color: 'blue',
      },
      allowedBlocks: ['forward', 'turnRight', 'paint', 'repeat'],
      paintColor: 'blue',
      hint: makeText(
        'یه ردیف سه تایی رو بنویس، بعد دور زدن رو. همه‌اش رو دو بار بگو.',
        'Write a row of three, then the turn round. Say all of that twice.',
      ),
      solution: journeyProgram(`
        repeat 2 {
          repeat 3 {
            paint("blue")
            forward()
          }
          right()
          forward()
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'جرثقیل قلابش رو پایین میاره و بیپ رو از روی زمین برمی‌داره. یواش.',
        en: 'The crane lowers its hook and picks Beep off the floor. Gently.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'وای! وای… اِ، دارم پرواز می‌کنم! بدون باتری!',
        en: "Help! Hel… oh, I'm flying! On no battery at all!",
      },
    ],
  },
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
  {
    id: 'inv-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('آب‌پاش — و / یا', 'The sprinkler — and / or'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'دکمه وسط راهه، نه جلوی دیوار. برنامه‌ی قدیمی ازش رد می‌شه و همه خیس می‌شن.',
        en: 'The button is on the way, not at the wall. The old program drives past it, and everybody gets wet.',
      },
      {
        speaker: 'beep',
        fa: 'خیس؟ من و آب؟ بیپ! یه شرط دیگه هم بذار، زود!',
        en: 'Wet? Me and water? Beep! Add another condition, quick!',
      },
    ],
    challenge: {
      world: drawnMap('>...*.#'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not front_is_wall {
          forward()
        }
      `),
      hint: makeText(
        'تا وقتی برو که جلوت دیوار نیست و هنوز روی هدف هم نیستی: not on_target',
        "Go on while there's no wall ahead and you're not on the target yet: not on_target",
      ),
      solution: journeyProgram(`
        while not front_is_wall and not on_target {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'بکسی درست روی دکمه وایمیسته. آب‌پاش فقط یه گلدون رو آب می‌ده. گلدون عطسه می‌کنه.',
        en: 'Bexi stops right on the button. The sprinkler waters one flowerpot. The pot sneezes.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'من خشکم! خشکِ خشک! فقط یه قطره. دو قطره.',
        en: "I'm dry! Bone dry! Just one drop. Two drops.",
      },
    ],
  },
  {
    id: 'inv-g13',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('دستگاه خراب — باگ‌یابی', 'The broken machine — debugging'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'این دستگاه خراب نیست. یه عدد توی برنامه‌اش خرابه.',
        en: 'This machine is not broken. One number in its program is.',
      },
      {
        speaker: 'beep',
        fa: 'یعنی بیست ساله به خاطر یه عدد همه‌چی خوابیده؟',
        en: 'You mean everything has been asleep for twenty years because of one number?',
      },
    ],
    challenge: {
      world: drawnMap('>... / ...*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        repeat 2 {
          forward()
        }
        right()
        forward()
      `),
      hint: makeText(
        'اجراش کن و ببین بکسی کجا زودتر می‌پیچه. چند قدم مونده بود؟',
        'Run it and see where Bexi turns too soon. How many steps were left?',
      ),
      solution: journeyProgram(`
        repeat 3 {
          forward()
        }
        right()
        forward()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دستگاه آروغ می‌زنه، سوت می‌کشه و یه فنجون چای می‌ده. هنوز داغه.',
        en: 'The machine burps, whistles and hands out a cup of tea. It is still hot.',
      },
      {
        speaker: 'bexi',
        fa: 'چایِ مادربزرگ! پس می‌خواست از این‌جا چای برداره!',
        en: "Grandma's tea! So this is where she was going to get it!",
      },
    ],
  },
  {
    id: 'inv-g14',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: makeText('ماشین پرنده — همه با هم', 'The flying machine — all together'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'در آخر. دو تا پیچ سر راهه. بدون اون‌ها ماشین باتری راه نمی‌افته.',
        en: 'The last door. Two bolts lie on the way. Without them the battery machine will not start.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'یه درصد… بکسی، اگه خوابم برد، بگو شجاع بودم.',
        en: 'One per cent… Bexi, if I fall asleep, tell them I was brave.',
      },
    ],
    challenge: {
      world: drawnMap('>g.g. / ....*'),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def step {
          if on_item {
            pick_up()
          }
          forward()
        }
        n = 4
      `),
      hint: makeText(
        'step خودش پیچ‌ها رو برمی‌داره. چهار بار صداش کن، بعد بپیچ به راست.',
        'step picks the bolts up by itself. Call it four times, then turn right.',
      ),
      solution: journeyProgram(
        `
        def step {
          if on_item {
            pick_up()
          }
          forward()
        }
        n = 4
        repeat 4 {
          step()
        }
        right()
        forward(1)
      `,
        { step: 'قدم' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا پیچ سر جاشون می‌رن. ماشین باتری یه چشمش رو باز می‌کنه. بعد اون یکی رو.',
        en: 'Both bolts go in. The battery machine opens one eye. Then the other.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'دو درصد! ده! پنجاه! بیپ بیپ بیپ! قلقلکم میاد!',
        en: 'Two per cent! Ten! Fifty! Beep beep beep! It tickles!',
      },
    ],
  },
  {
    id: 'inv-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/home-rebuilt.svg',
    title: makeText('کارخونه بیدار می‌شه', 'The factory wakes'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'چراغ‌ها یکی‌یکی روشن می‌شن. جوراب بالاخره از نوار پیاده می‌شه.',
        en: 'One by one the lights come on. At last the sock gets off the belt.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'صد درصد! من می‌تونم پرواز کنم! می‌تونم تا ماه… آخ. سقف.',
        en: 'A hundred per cent! I can fly! I could fly to the m… ow. Ceiling.',
      },
      {
        speaker: 'pixel',
        fa: 'چهارده در، چهارده برنامه‌ی درست. بایگانی شد.',
        en: 'Fourteen doors, fourteen right programs. Filed.',
      },
      {
        speaker: 'bexi',
        fa: 'مادربزرگ می‌گه هر چی ساختی، باید به یکی نشونش بدی!',
        en: 'Grandma says that whatever you make, you must show it to somebody!',
      },
      {
        speaker: 'pixel',
        beat: 'whisper',
        fa: 'توی شهر نمایشگاه اختراعاته. من یه دعوت‌نامه دارم. بیست ساله‌ست، ولی تمیزه.',
        en: 'There is an invention fair in town. I have an invitation. It is twenty years old, but clean.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: 'بیرون، پشت تپه، یکی داره یه چرخ‌دنده‌ی طلایی رو برق می‌اندازه.',
        en: 'Outside, beyond the hill, somebody is polishing a golden gear.',
      },
    ],
  },
];
