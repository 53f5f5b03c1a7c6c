/** Lightning puts a whole city's robots to sleep, and a mail pigeon knows every door. */
import { drawnMap } from '../../../../engine/drawn-map.ts';
import { makeText } from '../../../../kit/text.ts';
import type { StoryAct, StoryScene, StorySection } from '../../story.ts';
import { ringCells } from '../cells.ts';
import { journeyProgram, starter } from '../program.ts';

const ACT = 11;

export const CITY_ACT: StoryAct = {
  number: ACT,
  title: makeText('بکسی و شهر', 'Bexi and the City'),
  description: makeText(
    'صاعقه کامپیوترِ مرکزیِ شهر رو سوزونده و همه‌ی ربات‌ها خوابیدن — یکی‌یکی بیدارشون کن',
    "Lightning fried the city's central computer and every robot fell asleep — wake them one by one",
  ),
  emoji: '🌧️',
  themeColor: '#075985',
};

export const CITY_CH1_SCENES: readonly StoryScene[] = [
  {
    id: 'city-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('شهر زیر بارون', 'The city in the rain'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'قطار توی ایستگاه وایمیسته. بارون میاد و هیچ چراغی روشن نیست.',
        en: 'The train pulls into the station. It is raining, and not one light is on.',
      },
      {
        speaker: 'beep',
        fa: 'اون رباته خروپف می‌کنه! اون یکی هم! توی شهر همه با هم خوابیدن؟!',
        en: 'That robot is snoring! So is that one! Is the whole city having a nap?!',
      },
      {
        speaker: 'pigeon',
        fa: 'صاعقه زد به کامپیوتر مرکزی. فِششش! من کبوتر پستم. از دیروز همه‌ی نامه‌ها رو خودم می‌برم.',
        en: 'Lightning hit the central computer. Fizzz! I am the mail pigeon. Since yesterday I carry every letter myself.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'فردا جشن روز بارونیه. بدون ربات‌ها نه نون هست، نه اتوبوس، نه چراغ.',
        en: 'Tomorrow is the rainy-day festival. Without the robots there is no bread, no bus and no light.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'پس بیدارشون می‌کنیم! یکی‌یکی. یواش، شاید یکی‌شون بداخلاق باشه.',
        en: "Then we'll wake them! One by one. Gently, one of them may be grumpy.",
      },
      {
        speaker: 'pigeon',
        fa: 'من راه هر دری رو بلدم. تو برنامه بنویس. اول، دفتر شهردار.',
        en: "I know the way to every door. You write the programs. First, the mayor's office.",
      },
    ],
  },
  {
    id: 'city-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('دفتر شهردار — گرم کردن', "The mayor's office — warm-up"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ربات منشی جلوی در خوابیده، با مهر توی دستش.',
        en: 'The secretary robot sleeps by the door with a stamp in its hand.',
      },
      {
        speaker: 'pigeon',
        fa: 'سه قدم صاف، یه پیچ، یه قدم دیگه. من هر روز همین راه رو پرواز می‌کنم.',
        en: 'Three steps straight on, one turn, one step. I fly it every day.',
      },
    ],
    challenge: {
      world: drawnMap('>... / ...*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'repeat'],
      hint: makeText(
        'سه قدم اول یه شکلن. اون‌ها رو بذار توی «تکرار».',
        'The first three steps are the same. Put them in a "repeat".',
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
        fa: 'ربات منشی یه چشمش رو باز می‌کنه و مهر رو می‌زنه روی دماغ بیپ.',
        en: "The secretary robot opens one eye and stamps Beep's nose.",
      },
      {
        speaker: 'beep',
        fa: 'چی نوشته؟! «تأیید شد»؟ …خب، خوبه که تأیید شدم.',
        en: 'What does it say?! “Approved”? …Well, good to know.',
      },
    ],
  },
  {
    id: 'city-g02',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-fire.svg',
    title: makeText('کوچه‌ی بسته‌ها — الگو رو پیدا کن', 'Parcel alley — find the pattern'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بسته‌ها تا سقف چیده شدن و فقط یه راه پله‌پله مونده.',
        en: 'Parcels are piled to the roof. Only a path in steps is left.',
      },
      {
        speaker: 'pigeon',
        fa: 'هر پله مثل قبلیه. پستچی‌ها راه رو حفظ نمی‌کنن، الگو رو حفظ می‌کنن.',
        en: 'Each step is like the last. Postmen learn the pattern, not the way.',
      },
      {
        speaker: 'bexi',
        fa: 'جلو، راست، جلو، چپ… و دوباره همون.',
        en: 'Forward, right, forward, left… and the same again.',
      },
    ],
    challenge: {
      world: drawnMap('>.## / #..# / ##.. / ###*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnLeft', 'turnRight', 'repeat'],
      hint: makeText(
        'یه پله رو بنویس، طوری که آخرش بکسی مثل اولش وایسه. بعد تکرارش کن.',
        'Write one step so that Bexi ends up facing as she began. Then repeat it.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          forward()
          right()
          forward()
          left()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ربات بسته‌بر بیدار می‌شه و می‌پرسه: «امضا می‌کنین؟»',
        en: 'The parcel robot wakes up and asks: “Sign here, please?”',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'یه بسته برای من! توش چیه؟ …یه بسته‌ی کوچیک‌تر!',
        en: "A parcel for me! What's in it? …A smaller parcel!",
      },
    ],
  },
  {
    id: 'city-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('خط عابر — تکرار توی تکرار', 'The crosswalk — repeat inside repeat'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بارون خط‌های عابر رو شسته. بچه‌ها اون طرف خیابون وایسادن.',
        en: 'The rain has washed the crosswalk away. Children wait on the far side.',
      },
      {
        speaker: 'pigeon',
        fa: 'سه تا خط سفید، هر کدوم سه خونه. بدون خط، من هم رد نمی‌شم. و من پرواز می‌کنم.',
        en: 'Three white stripes, three tiles each. Without them not even I would cross. And I can fly.',
      },
      {
        speaker: 'bexi',
        fa: 'برنامه یه خط رو بلده و بعد می‌ره سر خط بعدی. پس همه‌اش رو تکرار می‌کنم.',
        en: 'The program paints one stripe and goes on to the next. So I repeat all of it.',
      },
    ],
    challenge: {
      world: drawnMap('v...... / ....... / ....... / .......'),
      goal: {
        kind: 'paintTilesAt',
        positions: [0, 2, 4].flatMap((x) => [0, 1, 2].map((y) => ({ x, y }))),
        color: 'white',
      },
      paintColor: 'white',
      starterCode: starter(`
        repeat 3 {
          paint("white")
          forward()
        }
        backward(3)
        left()
        forward(2)
        right()
      `),
      hint: makeText(
        'یه تکرار دیگه دور همه‌ی خط‌ها بذار: repeat 3.',
        'Put another loop around all the lines: repeat 3.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          repeat 3 {
            paint("white")
            forward()
          }
          backward(3)
          left()
          forward(2)
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'خط‌ها برق می‌زنن. بچه‌ها از روی سفیدها می‌پرن، هیچ‌کس روی سیاه پا نمی‌ذاره.',
        en: 'The stripes shine. The children hop from white to white, and nobody steps on black.',
      },
      {
        speaker: 'child',
        beat: 'laugh',
        fa: 'سیاه‌ها گدازه‌ان! بدو، بکسی!',
        en: 'The black bits are lava! Run, Bexi!',
      },
    ],
  },
  {
    id: 'city-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-fire.svg',
    title: makeText('سه تا خونه — یه تابع', 'Three houses — one function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا خونه، سه تا صندوق پست و سه تا بسته که وسط راه افتادن.',
        en: 'Three houses, three letter boxes, and three parcels lying in the road.',
      },
      {
        speaker: 'pigeon',
        fa: 'یه تحویل، هشت تا کاره. سه تا تحویل، بیست و چهار تا. بال‌هام درد گرفت.',
        en: 'One delivery is eight moves. Three deliveries are twenty-four. My wings ache.',
      },
      {
        speaker: 'bexi',
        fa: 'به اون هشت تا یه اسم می‌دم: deliver. بعد سه بار صداش می‌کنم.',
        en: 'I give those eight a name: deliver. Then I call it three times.',
      },
    ],
    challenge: {
      world: drawnMap('.B.B.B. / >g.g.g* / .......', { signs: { B: 'box' } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        forward()
        pick_up()
        left()
        forward()
        put_down()
        backward()
        right()
        forward()
      `),
      hint: makeText(
        'هشت خط رو بذار توی def deliver { … } و زیرش سه بار بنویس deliver().',
        'Put the eight lines into def deliver { … } and write deliver() three times below.',
      ),
      solution: journeyProgram(
        `
        def deliver {
          forward()
          pick_up()
          left()
          forward()
          put_down()
          backward()
          right()
          forward()
        }

        deliver()
        deliver()
        deliver()
      `,
        { deliver: 'تحویل' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا زنگ، سه تا «ممنون!» و یه بوی کتلت.',
        en: 'Three bells, three times “Thank you!”, and a smell of pancakes.',
      },
      {
        speaker: 'pigeon',
        fa: 'یه بار نوشتی و سه بار کار کرد. کاش بال‌های من هم این‌جوری بود.',
        en: 'Written once, worked three times. If only my wings did that.',
      },
    ],
  },
  {
    id: 'city-g05',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('پل کانال — تابع با یه عدد', 'The canal bridge — a function with a number'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ربات پل‌بان خوابه و راه کانال، دور خونه‌ها می‌پیچه.',
        en: 'The bridge robot is asleep, and the way along the canal winds round the houses.',
      },
      {
        speaker: 'pigeon',
        fa: 'خیابون‌ها یه اندازه نیستن: سه تا، دو تا، سه تا. ولی ته همه‌شون می‌پیچی به راست.',
        en: 'Each street has its own length: three, two, three. But at the end you always turn right.',
      },
      {
        speaker: 'bexi',
        fa: 'پس street(n) یه تابعه که طولش رو من می‌گم.',
        en: 'So street(n) is one function, and I tell it how long.',
      },
    ],
    challenge: {
      world: drawnMap('>... / .##. / *...'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def street(n) {
          forward(n)
          right()
        }

        street(3)
      `),
      hint: makeText(
        'دو تا خیابون مونده. خونه‌هاشون رو بشمر و street رو با همون عدد صدا کن.',
        'Two streets are left. Count their tiles and call street with that number.',
      ),
      solution: journeyProgram(
        `
        def street(n) {
          forward(n)
          right()
        }

        street(3)
        street(2)
        street(3)
      `,
        { street: 'خیابون' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پل‌بان بیدار می‌شه، کلاهش رو صاف می‌کنه و پل رو پایین میاره.',
        en: 'The bridge robot wakes, straightens its cap and lowers the bridge.',
      },
      {
        speaker: 'beep',
        fa: 'ماهی‌ها هم خوابن! …ماهی‌ها با چشم باز می‌خوابن؟ وای.',
        en: 'The fish are asleep, too! …Fish sleep with their eyes open? Eek.',
      },
    ],
  },
  {
    id: 'city-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('تونل — یه متغیر، دو تا راه', 'The tunnel — one variable, two routes'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'تونل راه‌آهن دو تا تکه داره، هر دو یه اندازه.',
        en: 'The railway tunnel has two stretches, both of the same length.',
      },
      {
        speaker: 'pigeon',
        fa: 'نقشه می‌گه سه. نقشه پارساله. پارسال تونل کوتاه‌تر بود.',
        en: "The map says three. It is last year's map. The tunnel was shorter then.",
      },
      {
        speaker: 'bexi',
        fa: 'طولش رو توی n نوشتن. یه جا عوضش می‌کنم و هر دو تا راه درست می‌شن.',
        en: 'The length is in n. I change it in one place, and both stretches are right.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ####. / ####. / ####. / ####*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        n = 3
        forward(n)
        right()
        forward(n)
      `),
      hint: makeText(
        'خونه‌های تا پیچ رو بشمر و همون رو بده به n.',
        'Count the tiles to the bend and give that number to n.',
      ),
      solution: journeyProgram(`
        n = 4
        forward(n)
        right()
        forward(n)
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ‌های تونل یکی‌یکی روشن می‌شن. یه قطار سوت می‌زنه و خمیازه می‌کشه.',
        en: 'The lamps of the tunnel come on one after the other. A train whistles and yawns.',
      },
      {
        speaker: 'bexi',
        fa: 'یه عدد عوض شد و دو تا راه درست شد. متغیرها تنبل‌ها رو دوست دارن!',
        en: 'One number changed and two ways came right. Variables are kind to lazy people!',
      },
    ],
  },
  {
    id: 'city-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-fire.svg',
    title: makeText('اداره‌ی پست — حس کن، نشمار', "The post office — sense, don't count"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'روی نوار اداره‌ی پست دو تا بسته مونده، هر کدوم یه جا.',
        en: 'Two parcels are left on the post office belt, each in a place of its own.',
      },
      {
        speaker: 'pigeon',
        fa: 'هر روز یه جای دیگه‌ان. کسی که بشمره، فردا اشتباه می‌کنه.',
        en: 'They lie somewhere else every day. If you count today, you are wrong tomorrow.',
      },
      {
        speaker: 'bexi',
        fa: 'می‌رم تا جلوم یه چیزی باشه. بعد؟ یه قدم دیگه و برش می‌دارم.',
        en: 'I go until something is ahead. And then? One more step, and I pick it up.',
      },
    ],
    challenge: {
      world: drawnMap('>..g...g.'),
      goal: { kind: 'collectAllItems' },
      starterCode: starter(`
        repeat 2 {
          while not front_is_item {
            forward()
          }

        }
      `),
      hint: makeText(
        'خط خالی جای دو تا دستوره: forward() و pick_up().',
        'The empty line wants two commands: forward() and pick_up().',
      ),
      solution: journeyProgram(`
        repeat 2 {
          while not front_is_item {
            forward()
          }
          forward()
          pick_up()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'نوار راه می‌افته. ربات پست تمبر می‌چسبونه: یکی روی نامه، یکی روی خودش.',
        en: 'The belt starts. The post robot sticks on stamps: one on a letter, one on itself.',
      },
      {
        speaker: 'pigeon',
        fa: 'بالاخره یکی هست که کمک کنه. من یه چرت می‌زنم. پنج ثانیه.',
        en: "At last somebody to help. I'll take a nap. Five seconds.",
      },
    ],
  },
  {
    id: 'city-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('اتوبوس — دنبال خط زرد', 'The bus — follow the yellow line'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'اتوبوس بیداره، ولی راه گاراژ رو یادش رفته. خط زرد می‌رسه همون‌جا.',
        en: 'The bus is awake but has forgotten the way to its garage. The yellow line leads there.',
      },
      {
        speaker: 'pigeon',
        fa: 'جلو زرده؟ صاف برو. چپ زرده؟ بپیچ به چپ. وگرنه فقط راست می‌مونه.',
        en: 'Yellow ahead: straight on. Yellow on the left: left. Else only right remains.',
      },
      {
        speaker: 'bexi',
        fa: 'برنامه فقط جلو رو نگاه می‌کنه. سر پیچ اول وایمیسته و بوق می‌زنه.',
        en: 'The program only looks ahead. At the first bend it stops and honks.',
      },
    ],
    challenge: {
      world: drawnMap('SYYY.. / ...Y.. / ...YYE', {
        signs: { S: ['east', 'yellow'], Y: 'yellow', E: ['yellow', 'target'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_yellow {
            forward()
          }
        }
      `),
      hint: makeText(
        'به if دو تا شاخه بده: elif left_is_yellow و else.',
        'Give the if two more branches: elif left_is_yellow, and else.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_yellow {
            forward()
          } elif left_is_yellow {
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
        fa: 'اتوبوس سوت‌زنان می‌ره. سه تا گربه هم سوارش شدن.',
        en: 'The bus drives off, humming. Three cats got on, too.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'من هم سوار شدم! …یه ایستگاه. بعد ترسیدم و پیاده شدم.',
        en: 'I got on as well! …For one stop. Then I was afraid and got off.',
      },
    ],
  },
  {
    id: 'city-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-fire.svg',
    title: makeText('چهارراه — و / یا', 'The crossing — and / or'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'چراغ راهنما فقط قرمز می‌زنه. یه خونه جلوتر از قرمز، آبه.',
        en: 'The traffic light shows only red. One tile past the red there is water.',
      },
      {
        speaker: 'pigeon',
        fa: 'قرمز دیوار نیست. برنامه از روش رد می‌شه. برنامه گواهینامه نداره.',
        en: 'Red is no wall. The program drives right over it. The program has no licence.',
      },
      {
        speaker: 'bexi',
        fa: 'دیوار یا قرمز: بپیچ. باز و نه قرمز: برو. دو تا قانون، دو تا کلمه‌ی کوچیک.',
        en: 'A wall or red: turn. Clear and not red: go. Two rules, two little words.',
      },
    ],
    challenge: {
      world: drawnMap('>..R~ / ##.## / *..##', { signs: { R: 'red' } }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_wall {
            right()
          }
          if front_is_clear {
            forward()
          }
        }
      `),
      hint: makeText(
        'شرط اول or front_is_red می‌خواد و شرط دوم and not front_is_red.',
        'The first condition wants or front_is_red, the second and not front_is_red.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_wall or front_is_red {
            right()
          }
          if front_is_clear and not front_is_red {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ پلک می‌زنه و سبز می‌شه. یه صف اردک از خیابون رد می‌شه.',
        en: 'The light blinks and turns green. A row of ducks crosses the road.',
      },
      {
        speaker: 'pigeon',
        fa: 'اردک‌ها همیشه منتظر سبز می‌مونن. از کبوترها باادب‌ترن.',
        en: 'Ducks always wait for green. They have better manners than pigeons.',
      },
    ],
  },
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

export const CITY_CH1_SECTIONS: readonly StorySection[] = [
  {
    startId: 'city-intro',
    title: makeText('رسیدن به شهر', 'Arriving in the city'),
    emoji: '🌧️',
    themeColor: '#075985',
    accentColor: '#38bdf8',
  },
  {
    startId: 'city-g04',
    title: makeText('الگو و تابع', 'Patterns & functions'),
    emoji: '📦',
    themeColor: '#3f6212',
    accentColor: '#a3e635',
  },
  {
    startId: 'city-g07',
    title: makeText('حس کن، نشمار', "Sense, don't count"),
    emoji: '🚌',
    themeColor: '#92400e',
    accentColor: '#fbbf24',
  },
  {
    startId: 'city-g10',
    title: makeText('کد تمیز', 'Clean code'),
    emoji: '🎉',
    themeColor: '#6b21a8',
    accentColor: '#e879f9',
  },
];
