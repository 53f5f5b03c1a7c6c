/** The ghost of an old captain's mansion leaves paw prints, orange fur and empty saucers of milk. */
import { drawnMap } from '../../../../engine/drawn-map.ts';
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { ringCells } from '../cells.ts';
import { journeyProgram, starter } from '../program.ts';
import { DETECTIVE_CH3_LEVEL } from '../scrollers/mansion.ts';
import { DETECTIVE_ACT } from './stopped-clocks.ts';

const ACT = DETECTIVE_ACT.number;

/** The right-hand rule, which leads through any maze whose walls are connected. */
const HUG_WALL = `
        def hug_wall {
          if right_is_clear {
            right()
            forward()
          }
          elif front_is_clear {
            forward()
          }
          else {
            left()
          }
        }`;

/** Looks into a shelf on the left, n deep, and comes back. */
const SHELF = `
        def shelf(n) {
          left()
          forward(n)
          if on_item {
            pick_up()
          }
          backward(n)
          right()
        }`;

/** What the children's own functions are called in Persian. */
const NAMES = { hug_wall: 'دست_به_دیوار', shelf: 'قفسه', hall: 'راهرو' };

export const DETECTIVE_CH3_SCENES: readonly StoryScene[] = [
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
  {
    id: 'det3-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText(
      'راهروهای جابه‌جاشونده — حس کن، نشمر',
      "The shifting corridors — sense, don't count",
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'راهروهای بال شرقی با دیروز فرق دارن. عددهای دیروز به درد امروز نمی‌خورن.',
        en: "The corridors of the east wing have changed since yesterday. Yesterday's numbers are no good.",
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'دیوارها راه می‌رن! شب‌ها! با پا! …پاشون کو؟',
        en: 'The walls walk! At night! On feet! …Where are their feet?',
      },
      {
        speaker: 'bexi',
        fa: 'پس نمی‌شمرم. تا وقتی بازه می‌رم، بعد می‌پیچم. این هر روز درسته.',
        en: "Then I don't count. While it is clear I go, then I turn. That is right on any day.",
      },
    ],
    challenge: {
      world: drawnMap('>..... / #####. / ...*#. / .####. / ......'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def hall(n) {
          forward(n)
          right()
        }

        hall(3)
        hall(2)
        hall(3)
        hall(1)
        hall(2)
      `),
      hint: makeText(
        'hall عدد لازم نداره، اگه توش while front_is_clear باشه. بعد تا هدف صداش کن.',
        'hall needs no number if it has while front_is_clear inside. Then call it until the target.',
      ),
      solution: journeyProgram(
        `
        def hall {
          while front_is_clear {
            forward()
          }
          right()
        }

        while not on_target {
          hall()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ته راهرو در زیرزمینه. لاش یه کم بازه، اندازه‌ی یه گربه… یا یه روح لاغر.',
        en: 'At the end is the cellar door. It stands open a little, wide enough for a cat… or a thin ghost.',
      },
      {
        speaker: 'bexi',
        fa: 'راهروها که عوض شدن، برنامه همون موند. خوشم اومد.',
        en: 'The corridors changed and the program did not. I like that.',
      },
    ],
  },
  {
    id: 'det3-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText(
      'زیرزمین تاریک — دست به دیوار، توی تابع',
      'The dark cellar — hand on the wall, inside a function',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'زیرزمین مثل هزارتوئه و چراغش سوخته.',
        en: 'The cellar is a maze, and its lamp is dead.',
      },
      {
        speaker: 'bexi',
        fa: 'این رو از فاضلاب یادمه: دست راست به دیوار. این بار یه اسم داره، hug_wall.',
        en: 'I remember this from the sewer: right hand on the wall. Now it has a name, hug_wall.',
      },
      {
        speaker: 'beep',
        fa: 'شش بار بسه؟ بس نیست! و اگه همه‌جا بسته بود چی؟ هیچ‌کس ننوشته!',
        en: 'Is six times enough? No! And what if every way is shut? Nobody wrote that!',
      },
    ],
    challenge: {
      world: drawnMap('>..#. / ##.#. / ..... / .###. / ...#*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def hug_wall {
          if right_is_clear {
            right()
            forward()
          }
          elif front_is_clear {
            forward()
          }
        }

        repeat 6 {
          hug_wall()
        }
      `),
      hint: makeText(
        'اگه راست و جلو بسته‌ان، else باید بپیچه به چپ. و به جای شش بار، تا هدف.',
        'If right and front are shut, else has to turn left. And go on until the target, not six times.',
      ),
      solution: journeyProgram(
        `${HUG_WALL}

        while not on_target {
          hug_wall()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'روی خاک زیرزمین جای پنجه‌ست. روی یه میخ هم یه دسته موی نارنجی.',
        en: 'There are paw prints in the cellar dust. And on a nail hangs a tuft of orange fur.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'روح‌ها سفیدن. این نارنجیه. یعنی… روحِ پرتقال؟',
        en: 'Ghosts are white. This one is orange. So it is… the ghost of an orange?',
      },
    ],
  },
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
  {
    id: 'det3-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/maze-dark.svg',
    title: makeText(
      'راه پشت دیوار — تابع رو خودت بنویس',
      'The passage behind the wall — write the function yourself',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'پشت دیوار راه‌های باریکه، با کلی بن‌بست. توی بن‌بست‌ها گلوله‌ی کامواست.',
        en: 'Behind the wall run narrow passages with many dead ends. In them lie balls of wool.',
      },
      {
        speaker: 'beep',
        fa: 'hug_wall خالیه! یکی همه‌ی خط‌هاش رو خورده! …شاید همون روح.',
        en: 'hug_wall is empty! Somebody ate all its lines! …The ghost, perhaps.',
      },
      {
        speaker: 'bexi',
        fa: 'توی زیرزمین یادش گرفتیم. سه تا سؤال بود: راست؟ جلو؟ وگرنه؟',
        en: 'We learned it in the cellar. It had three questions: right? Ahead? Else?',
      },
    ],
    challenge: {
      world: drawnMap('>...o. / #.#.#. / #.#o#. / #o###*', { signs: { o: 'ball' } }),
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
        'همون سه شاخه‌ی زیرزمین: راست بازه، جلو بازه، وگرنه بپیچ به چپ.',
        'The three branches from the cellar: right is clear, front is clear, else turn left.',
      ),
      solution: journeyProgram(
        `${HUG_WALL}

        while not on_target {
          hug_wall()
          if on_item {
            pick_up()
          }
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا گلوله کاموا. یکی هنوز یواش قل می‌خوره.',
        en: 'Three balls of wool. One of them is still rolling a little.',
      },
      {
        speaker: 'bexi',
        fa: 'یکی همین الان این‌جا بازی می‌کرد. و از ما فرار کرد.',
        en: 'Somebody was playing here just now. And ran away from us.',
      },
    ],
  },
  {
    id: 'det3-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText('برنامه‌ی بیپ — اگر یا تا وقتی؟', "Beep's program — if or while?"),
    dialogue: [
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'این یکی رو خودم نوشتم! تا دیوار برو، بپیچ، تا دیوار برو! من برنامه‌نویسم!',
        en: 'I wrote this one myself! Go to the wall, turn, go to the wall! I am a programmer!',
      },
      {
        speaker: 'narrator',
        fa: 'برنامه‌ی بیپ اجرا می‌شه. یه قدم می‌ره و همون‌جا می‌پیچه.',
        en: "Beep's program runs. Bexi takes a single step, and then she turns.",
      },
      {
        speaker: 'bexi',
        fa: 'خیلی خوبه، بیپ. فقط یه کلمه‌اش یه بار می‌پرسه، ولی باید هی بپرسه.',
        en: 'Very good, Beep. Only one word asks once, and it should keep asking.',
      },
    ],
    challenge: {
      world: drawnMap('####### / ####### / ###.... / ###.##. / ###.##* / >...###'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def to_wall {
          if front_is_clear {
            forward()
          }
        }

        to_wall()
        left()
        to_wall()
        right()
        to_wall()
        right()
        to_wall()
      `),
      hint: makeText(
        'if یه بار می‌پرسه. کدوم کلمه تا آخر راه می‌پرسه؟',
        'if asks once. Which word asks all the way?',
      ),
      solution: journeyProgram(
        `
        def to_wall {
          while front_is_clear {
            forward()
          }
        }

        to_wall()
        left()
        to_wall()
        right()
        to_wall()
        right()
        to_wall()
      `,
        { to_wall: 'تا_دیوار' },
      ),
    },
    outro: [
      {
        speaker: 'beep',
        fa: 'کار کرد! برنامه‌ی من! با یه کلمه‌ی تو! شریک شدیم!',
        en: 'It works! My program! With one word of yours! We are partners!',
      },
      {
        speaker: 'narrator',
        fa: 'در مخفی باز می‌شه. پشتش بوی کتاب کهنه و شیر تازه میاد.',
        en: 'A secret door opens. It smells of old books and fresh milk.',
      },
    ],
  },
  {
    id: 'det3-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText(
      'کتابخونه — عدد برای عمق، حسگر برای جا',
      'The library — a number for the depth, sensing for the place',
    ),
    dialogue: [
      {
        speaker: 'captain',
        fa: 'مدال‌هام توی این قفسه‌هان. کدوم‌ها؟ یادم نیست. همه‌شون دو خونه گودن.',
        en: "My medals are in these shelves. Which ones? I forget. They're all two tiles deep.",
      },
      {
        speaker: 'bexi',
        fa: 'عمق رو می‌دونم، پس عدد می‌دم. جاشون رو نمی‌دونم، پس حس می‌کنم: چپ بازه؟',
        en: "I know the depth, so I give a number. I don't know the places, so I sense: clear on my left?",
      },
      {
        speaker: 'beep',
        fa: 'برنامه جاها رو حفظ کرده، اون هم غلط! من هم اسمم رو یه بار غلط حفظ کردم.',
        en: 'The program learned the places by heart, and got them wrong! I once did that with my name.',
      },
    ],
    challenge: {
      world: drawnMap('#m##.#m# / #.##.#.# / >......*', { signs: { m: 'medal' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`${SHELF}

        forward()
        shelf(2)
        forward(2)
        shelf(2)
      `),
      hint: makeText(
        'تا وقتی جلو بازه برو، و هر جا چپ باز بود، قفسه رو بگرد.',
        'Go on while the way is clear, and search the shelf wherever the left is clear.',
      ),
      solution: journeyProgram(
        `${SHELF}

        while front_is_clear {
          forward()
          if left_is_clear {
            shelf(2)
          }
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پشت مدال‌ها یه عکس کهنه‌ست: کاپیتان جوون، و یه گربه‌ی نارنجی روی شونه‌اش.',
        en: 'Behind the medals is an old photo: the captain, young, with an orange cat on his shoulder.',
      },
      {
        speaker: 'captain',
        beat: 'cry',
        fa: 'زنجبیل… یه شب گم شد. هنوز هر شب براش شیر می‌ذارم. صبح‌ها خالیه. فکر کردم موشه.',
        en: 'Ginger… One night he was gone. I still put out milk for him. By morning it is empty. Mice, I thought.',
      },
    ],
  },
  {
    id: 'det3-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('کدوم در؟ — و', 'Which door? — and'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'راهروی بالا سه تا در داره. جلوی بعضی‌ها پادری سبزه، جلوی بعضی‌ها یه نعلبکی شیر.',
        en: 'Upstairs are three doors. Some have a green doormat, some a saucer of milk.',
      },
      {
        speaker: 'captain',
        fa: 'زنجبیل پادری سبز دوست داشت. و شیر. هر دوش با هم، وگرنه قهر می‌کرد.',
        en: 'Ginger liked green doormats. And milk. Both together, or he would sulk.',
      },
      {
        speaker: 'bexi',
        fa: 'پس یه سرنخ بس نیست. سبز باشه و شیر هم باشه. شیر رو هم برنمی‌دارم، مال اونه.',
        en: "So one clue isn't enough. It must be green and have milk. And I leave the milk, it is his.",
      },
    ],
    challenge: {
      world: drawnMap('#.#.#*## / #G#Y#M## / >.......', {
        signs: { G: 'green', Y: ['yellow', 'milk'], M: ['green', 'milk'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if left_is_green {
            left()
          }
          forward()
        }
      `),
      hint: makeText(
        'در اول سبزه، ولی شیر نداره. شرط باید هر دو رو بپرسه.',
        'The first door is green but has no milk. The condition has to ask about both.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if left_is_green and left_is_item {
            left()
          }
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در باز می‌شه. اتاق خالیه. ولی از دودکش یه دم نارنجی آویزونه.',
        en: 'The door opens. The room is empty. But out of the chimney hangs an orange tail.',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'روح دم داره! دمش تکون می‌خوره! دمش قشنگه!',
        en: 'The ghost has a tail! It twitches! It is a nice tail!',
      },
    ],
  },
  {
    id: 'det3-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('نجات زنجبیل — نتیجه‌گیری بزرگ', 'Rescuing Ginger — the big deduction'),
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'پنجه، موی نارنجی، کاموا، شیر، میو. روح نیست، زنجبیله! توی لوله‌های دودکش گیر کرده.',
        en: 'Paws, orange hair, wool, milk, meow. No ghost, it is Ginger! He is stuck in the chimney pipes.',
      },
      {
        speaker: 'bexi',
        fa: 'یه ماهی از قفسه برمی‌دارم، دست به دیوار تا بالا می‌رم و می‌ذارمش جلوش.',
        en: 'I take a fish from the shelf, follow the wall all the way up and put it down before him.',
      },
      {
        speaker: 'beep',
        fa: 'هر دو تا تابع آماده‌ان! فقط برنامه‌ی اصلی نیست. یکی باید بنویسدش. من ماهی رو بو می‌کشم.',
        en: "Both functions are ready! Only the main program is missing. Somebody has to write it. I'll smell the fish.",
      },
    ],
    challenge: {
      world: drawnMap('####E..# / ######.# / ####.... / ##f#.##. / ##.####. / >.......', {
        signs: { f: 'fish', E: ['cat', 'target'] },
      }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`${SHELF}
${HUG_WALL}
      `),
      hint: makeText(
        'اول تا جایی برو که چپ بازه و قفسه رو بگرد. بعد تا ته راهرو، بعد دست به دیوار تا هدف. آخرش ماهی رو بذار.',
        'Go until the left is clear and search the shelf. Then to the end, then along the wall to the target. Last, put the fish down.',
      ),
      solution: journeyProgram(
        `${SHELF}
${HUG_WALL}

        while not left_is_clear {
          forward()
        }
        shelf(2)
        while front_is_clear {
          forward()
        }
        while not on_target {
          hug_wall()
        }
        put_down()
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'یه دماغ. یه سبیل پر از دوده. زنجبیل میاد بیرون و ماهی رو با یه لقمه می‌خوره.',
        en: 'A nose. Whiskers full of soot. Ginger comes out and eats the fish in one bite.',
      },
      {
        speaker: 'narrator',
        fa: 'بعد می‌ره روی شونه‌ی کاپیتان، درست همون‌جا که توی عکس بود.',
        en: "Then he climbs onto the captain's shoulder, just where he sat in the photo.",
      },
      {
        speaker: 'beep',
        fa: 'من گریه نمی‌کنم. دوده رفته توی چشمم. بیپ.',
        en: 'I am not crying. There is soot in my eye. Beep.',
      },
    ],
  },
  {
    id: 'det3-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/home-rebuilt.svg',
    title: makeText('روح عمارت یه گربه بود', "The mansion's ghost was a cat"),
    dialogue: [
      {
        speaker: 'captain',
        beat: 'cry',
        fa: 'این همه سال… توی دیوارهای خودم بودی، وروجک؟',
        en: 'All this time… inside my own walls, you rascal?',
      },
      {
        speaker: 'narrator',
        fa: 'زنجبیل دنبال یه موش رفته بود پشت دیوار و راه برگشت رو گم کرده بود. شب‌ها برای شیر میومد.',
        en: 'Ginger had followed a mouse behind the wall and lost the way back. At night he came for the milk.',
      },
      {
        speaker: 'bexi',
        fa: 'پس روح عمارت گرسنه بود. روح‌ها معمولاً ماهی نمی‌خورن.',
        en: "So the mansion's ghost was hungry. Ghosts don't usually eat fish.",
      },
      {
        speaker: 'captain',
        beat: 'laugh',
        fa: 'هوم. فردا هم بیاین. چای می‌خرم. سه تا فنجون… نه، چهار تا.',
        en: "Hmph. Come again tomorrow. I'll buy tea. Three cups… No, four.",
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'من از روح نترسیدم! فقط از صدا، تاریکی، پله و صدف!',
        en: 'I was not afraid of the ghost! Only of the noise, the dark, the stairs and the shell!',
      },
      {
        speaker: 'moon',
        beat: 'whisper',
        fa: 'امشب از عمارت فقط یه صدا میاد: خرخر.',
        en: 'Tonight only one sound comes from the mansion: purring.',
      },
      {
        speaker: 'bexi',
        fa: 'تابع با عدد، حس کردن به جای شمردن، و «و» برای وقتی یه سرنخ بس نیست.',
        en: 'Functions with numbers, sensing in place of counting, and "and" for when one clue is not enough.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🔍 سه تا پرونده، سه تا دوست تازه. ذره‌بین دم دست می‌مونه.',
        en: '🔍 Three cases, three new friends. The magnifying glass stays within reach.',
      },
    ],
  },
];

export const DETECTIVE_CH3_SECTIONS: readonly StorySection[] = [
  {
    startId: 'det3-intro',
    title: makeText('باغ و سرسرا', 'The garden and the hall'),
    emoji: '🏚️',
    themeColor: '#1e1030',
    accentColor: '#fcd34d',
  },
  {
    startId: 'det3-g03',
    title: makeText('بالِ شرقی و زیرزمین', 'The east wing and the cellar'),
    emoji: '🕯️',
    themeColor: '#292524',
    accentColor: '#fb923c',
  },
  {
    startId: 'det3-g05',
    title: makeText('اتاقِ موسیقی و پلکان', 'The music room and the stairs'),
    emoji: '🎼',
    themeColor: '#3b0764',
    accentColor: '#c084fc',
  },
  {
    startId: 'det3-g08',
    title: makeText('پشتِ دیوارها', 'Behind the walls'),
    emoji: '🧶',
    themeColor: '#422006',
    accentColor: '#fbbf24',
  },
  {
    startId: 'det3-g10',
    title: makeText('کتابخونه و دودکش', 'The library and the chimney'),
    emoji: '🐈',
    themeColor: '#7c2d12',
    accentColor: '#fdba74',
  },
];

export const DETECTIVE_CH3: StoryChapter = {
  id: 'ch3',
  title: makeText('عمارتِ کاپیتان مروارید', "Captain Pearl's Mansion"),
  blurb: makeText(
    'صداهای عجیب توی عمارتِ ناخدای پیر — مواظبِ تخته‌های ترک‌دار باش!',
    "Strange noises in the old captain's mansion — mind the cracked boards!",
  ),
  emoji: '🏚️',
  level: DETECTIVE_CH3_LEVEL,
};
