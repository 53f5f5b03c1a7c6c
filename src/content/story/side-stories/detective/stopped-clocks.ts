/** At midnight the hands of the clock tower are gone, and grey feathers lead over the rooftops. */
import { drawnMap } from '../../../../engine/drawn-map.ts';
import { makeText } from '../../../../kit/text.ts';
import type { StoryAct, StoryScene, StorySection } from '../../story.ts';
import { journeyProgram, starter } from '../program.ts';

const ACT = 10;

export const DETECTIVE_ACT: StoryAct = {
  number: ACT,
  title: makeText('بکسی کارآگاه', 'Bexi the Detective'),
  description: makeText(
    'عقربه‌های طلاییِ برجِ ساعت غیب شدن — سرنخ‌ها رو از بام‌ها تا نوکِ برج دنبال کن',
    "The clock tower's golden hands are gone — follow the clues from the rooftops to the top of the tower",
  ),
  emoji: '🔍',
  themeColor: '#1e1b4b',
};

export const DETECTIVE_CH1_SCENES: readonly StoryScene[] = [
  {
    id: 'det-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('شبی که ساعت‌ها وایسادن', 'The night the clocks stopped'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: 'نصفه‌شبه. همه‌ی ساعت‌های شهر با هم ساکت می‌شن.',
        en: 'Midnight. All at once every clock in the city falls silent.',
      },
      {
        speaker: 'moon',
        beat: 'shock',
        fa: 'بکسی! عقربه‌های طلایی برج ساعت نیستن! یه لحظه رفتم پشت ابر، همین!',
        en: "Bexi! The clock tower's golden hands are gone! I went behind one cloud. One!",
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'پس هنوز نصفه‌شبه و تا صبح نصفه‌شب می‌مونه؟ این پرونده مال منه.',
        en: 'So it is midnight, and it will stay midnight till morning? This case is mine.',
      },
      {
        speaker: 'beep',
        fa: 'دزد؟! کجا؟ پشت سرم؟! …آها. دستیار می‌خوای؟ دستیار منم.',
        en: 'A thief?! Where? Behind me?! …Oh. You need an assistant? That would be me.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'روی لبه‌ی بام یه پر خاکستری افتاده. هنوز گرمه.',
        en: 'On the edge of the roof lies a grey feather. It is still warm.',
      },
      {
        speaker: 'narrator',
        fa: 'رد پرها از سیزده تا در رد می‌شه. هر در وقتی باز می‌شه که برنامه‌اش درست باشه.',
        en: 'The feathers lead through thirteen doors. Each opens when its program is right.',
      },
    ],
  },
  {
    id: 'det-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('لبه‌ی بام — جلو و بپیچ', 'The rooftop ledge — forward and turn'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'لبه باریکه! پایین رو نگاه نکن! من نگاه کردم! نگاه نکن!',
        en: "The ledge is narrow! Don't look down! I looked down! Don't!",
      },
      {
        speaker: 'bexi',
        fa: 'سه قدم تا گوشه، یه پیچ، یه قدم. کارآگاه‌ها اول می‌شمرن.',
        en: 'Three steps to the corner, one turn, one step. Detectives count first.',
      },
    ],
    challenge: {
      world: drawnMap('>... / ###*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnLeft', 'turnRight'],
      hint: makeText(
        'بعد از ۳ تا «جلو» لبه تموم می‌شه. حالا هدف کدوم طرفه؟',
        'The ledge ends after 3 steps "forward". Which side is the target on now?',
      ),
      solution: journeyProgram(`
        forward()
        forward()
        forward()
        right()
        forward()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در پشت‌بام باز می‌شه. پشتش یه پر دیگه‌ست، خاکستری و نرم.',
        en: 'The rooftop door swings open. Behind it lies another feather, grey and soft.',
      },
      {
        speaker: 'bexi',
        beat: 'whisper',
        fa: 'سرنخ اول: دزدمون پر داره. کبوتر؟ یا یه بالش؟',
        en: 'First clue: our thief has feathers. A pigeon? Or a pillow?',
      },
    ],
  },
  {
    id: 'det-g02',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('پله‌ی اضطراری — تکرار', 'The fire escape — repeat'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'پله‌ی اضطراری هشت تا میله داره. هر میله زیر پای بکسی سفت می‌شه.',
        en: 'The fire escape has eight bars. Each one locks in place under Bexi.',
      },
      {
        speaker: 'beep',
        fa: 'هشت بار «جلو»؟ یه بار بنویس و بگو ۸ بار تکرار بشه. من هم نمی‌ترسم، فقط می‌لرزم.',
        en: 'Eight times "forward"? Write it once and repeat it. I\'m not afraid. I only wobble.',
      },
    ],
    challenge: {
      world: drawnMap('>.......*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'repeat'],
      hint: makeText(
        'یه «جلو» توی «تکرار» بسه. خونه‌های تا هدف رو بشمر.',
        'One "forward" inside "repeat" is enough. Count the tiles to the target.',
      ),
      solution: journeyProgram(`
        repeat 8 {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پله تلق‌تلق پایین می‌ره. روی میله‌ی آخر یه چرخ‌دنده‌ی طلایی گیر کرده.',
        en: 'The stairs rattle down. A small golden gear is stuck on the last bar.',
      },
      {
        speaker: 'bexi',
        fa: 'این مال برج ساعته! سه خط نوشتم و یه سرنخ گرفتم.',
        en: 'That belongs to the clock tower! Three lines of code, one clue.',
      },
    ],
  },
  {
    id: 'det-g03',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('ورودی موزه — سرنخ رو بردار', 'Museum entrance — pick up the clue'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'یه چیزی جلوی موزه برق می‌زنه! چشمه؟! …نه، یه سنگ قشنگه.',
        en: 'Something glitters outside the museum! An eye?! …No. A pretty stone.',
      },
      {
        speaker: 'bexi',
        fa: 'وقتی رسیدم روش، برش می‌دارم. از کنارش رد بشم، مدرک جا می‌مونه.',
        en: "I'll pick it up when I'm right on it. A clue left behind proves nothing.",
      },
    ],
    challenge: {
      world: drawnMap('>.g..*'),
      goal: { kind: 'reachTargetAndCollect' },
      allowedBlocks: ['forward', 'pickUp', 'repeat'],
      hint: makeText(
        'سنگ ۲ قدم جلوتره. همون‌جا «بردار»، بعد برو تا در.',
        'The stone is 2 steps away. Use "pick up" there, then go on to the door.',
      ),
      solution: journeyProgram(`
        forward()
        forward()
        pick_up()
        repeat 3 {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در موزه باز می‌شه. روی گردوخاک زمین جای یه پنجه‌ست: سه تا ناخن جلو، یکی عقب.',
        en: 'The museum door opens. There is a print in the dust: three claws in front, one behind.',
      },
      {
        speaker: 'bexi',
        fa: 'بالش پنجه نداره. پس بالش بی‌گناهه.',
        en: 'Pillows have no claws. The pillow is free to go.',
      },
    ],
  },
  {
    id: 'det-g04',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText(
      'تالار تاریک — اگر خونه‌ی جلو قرمزه',
      'The dark hall — if the tile ahead is red',
    ),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'چراغ نیست! فقط دو تا خونه‌ی قرمز برق می‌زنن. جلوشون باید بپیچی.',
        en: 'No lights! Only two red tiles glow. You have to turn in front of them.',
      },
      {
        speaker: 'bexi',
        fa: 'پس هر قدم یه سؤال داره: جلوم قرمزه؟ اگه آره، می‌پیچم به راست.',
        en: 'So each step has a question: is it red ahead? If so, I turn right.',
      },
      {
        speaker: 'beep',
        fa: 'بلوک «اگر» رو بذار و از فهرستش frontIsRed رو انتخاب کن. توش یه «راست» بذار و زیرش یه «جلو». همه‌اش ۶ بار تکرار!',
        en: 'Take the "if" block and pick frontIsRed from its list. Put a right turn inside and a step below it. Repeat it all 6 times!',
      },
    ],
    challenge: {
      world: drawnMap('>..R / ##.# / *..# / ##R#', { signs: { R: 'red' } }),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'repeat', 'if'],
      hint: makeText(
        '«جلو» بیرون «اگر» می‌مونه، چون هر بار لازمه. ۶ بار تکرارش کن.',
        '"forward" stays outside "if", as every round needs it. Repeat it 6 times.',
      ),
      solution: journeyProgram(
        `
        repeat 6 {
          if frontIsRed {
            right()
          }
          forward()
        }
      `,
        { frontIsRed: 'frontIsRed' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ‌های تالار روشن می‌شن. جای ساعت جیبی توی ویترین خالیه.',
        en: 'The lights of the hall come on. In a glass case a pocket watch is missing.',
      },
      {
        speaker: 'bexi',
        fa: 'دزدمون فقط چیزهایی رو می‌بره که تیک‌تاک می‌کنن. چه عجیب.',
        en: 'Our thief only takes what ticks. How odd.',
      },
    ],
  },
  {
    id: 'det-g05',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('کوچه‌ی پشتی — وگرنه', 'The back street — else'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'یه سایه‌ی دراز با دو تا گوش! …سایه‌ی خودمه. گوش‌هام قشنگن.',
        en: 'A long shadow with two ears! …It is mine. I have nice ears.',
      },
      {
        speaker: 'bexi',
        fa: 'اگه جلوم بازه، می‌رم. وگرنه می‌پیچم. یکی از این دو تا همیشه جوابه.',
        en: 'If the way is clear, I go. Else I turn. One of the two always fits.',
      },
    ],
    challenge: {
      world: drawnMap('>... / ###. / ###*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'repeat', 'if'],
      hint: makeText(
        'پیچیدن هم یه دور می‌خواد: ۵ قدم و ۱ پیچ. چند دور می‌شه؟',
        'A turn takes a round, too: 5 steps and 1 turn. How many rounds is that?',
      ),
      solution: journeyProgram(`
        repeat 6 {
          if front_is_clear {
            forward()
          }
          else {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در کوچه باز می‌شه. سه تا پر به یه سیم گیر کردن، خیلی بالا.',
        en: 'The gate opens. Three feathers hang from a wire, very high up.',
      },
      {
        speaker: 'bexi',
        fa: 'تا اون بالا کسی راه نمی‌ره. دزدمون پرواز می‌کنه!',
        en: 'Nobody walks up there. Our thief flies!',
      },
    ],
  },
  {
    id: 'det-g06',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('کوچه‌ی دراز — تا وقتی', 'The long alley — while'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'تهش پیدا نیست! اگه ته نداشته باشه چی؟!',
        en: "I can't see the end! What if there is none?!",
      },
      {
        speaker: 'bexi',
        fa: 'لازم نیست بشمرم. تا وقتی جلوم بازه، می‌رم. دیوار خودش خبرم می‌کنه.',
        en: "I needn't count. While the way is clear, I go. The wall will let me know.",
      },
    ],
    challenge: {
      world: drawnMap('######* / ######. / >......'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnLeft', 'while'],
      hint: makeText(
        'این‌جا ۲ تا راه درازه و بینشون یه پیچ. هر کدوم یه «تا وقتی» می‌خواد.',
        'There are 2 long stretches with a turn between them. Each needs its own "while".',
      ),
      solution: journeyProgram(`
        while front_is_clear {
          forward()
        }
        left()
        while front_is_clear {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ته کوچه یه در آهنیه. پشتش بوی قطار میاد و ذرت بوداده.',
        en: 'At the end an iron gate gives way. It smells of trains and popcorn.',
      },
      {
        speaker: 'bexi',
        fa: 'روی در یه خراش تازه‌ست، سه تا ناخن. داریم نزدیک می‌شیم.',
        en: 'Fresh scratches on the gate, three claws. We are getting close.',
      },
    ],
  },
  {
    id: 'det-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('ایستگاه قطار — رد زرد', 'The train station — the yellow trail'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'یه چیز زرد ریخته روی زمین! خون طلا؟! …روغن ساعته.',
        en: "Something yellow on the floor! Golden blood?! …It's clock oil.",
      },
      {
        speaker: 'bexi',
        fa: 'از چرخ‌دنده چکیده. جلو زرده؟ می‌رم. چپ زرده؟ می‌پیچم به چپ. وگرنه راست.',
        en: 'It dripped from the gears. Yellow ahead? I go. Yellow on my left? I turn left. Else, right.',
      },
      {
        speaker: 'beep',
        fa: 'الان برنامه فقط سؤال اول رو بلده. سر پیچ گیج می‌شه، مثل من.',
        en: 'So far the program knows only the first question. At the bend it gets lost, like me.',
      },
    ],
    challenge: {
      world: drawnMap('>YY.. / ..Y.. / ..YYE', {
        signs: { Y: 'yellow', E: ['yellow', 'target'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        repeat 10 {
          if front_is_yellow {
            forward()
          }
        }
      `),
      hint: makeText(
        'دو تا شاخه کمه: elif left_is_yellow و else.',
        'Two branches are missing: elif left_is_yellow, and else.',
      ),
      solution: journeyProgram(`
        repeat 10 {
          if front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          else {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'تابلوی ایستگاه روشن می‌شه: «قطار نصفه‌شب، تأخیر: تا ابد».',
        en: 'The station board lights up: “Midnight train, delayed: for ever”.',
      },
      {
        speaker: 'bexi',
        fa: 'رد روغن می‌ره طرف کانال. جلو، چپ، وگرنه راست: رد رو گم نمی‌کنیم.',
        en: "The oil leads to the canal. Ahead, left, else right: we won't lose it.",
      },
    ],
  },
  {
    id: 'det-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('پل کانال — آب یا دیوار', 'The canal bridge — water or wall'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'کنار کانال یه راه باریکه. یه طرفش آبه، یه طرفش دیوار.',
        en: 'A narrow path runs along the canal. Water on one side, walls on the other.',
      },
      {
        speaker: 'beep',
        fa: 'آب! من با آب حرف نمی‌زنم، آب هم با من حرف نزنه!',
        en: "Water! I don't speak to water, and water shouldn't speak to me!",
      },
      {
        speaker: 'bexi',
        fa: 'جلوم آبه؟ به چپ. دیواره؟ به راست. وگرنه صاف می‌رم.',
        en: 'Water ahead? Left. A wall? Right. Else straight on.',
      },
    ],
    challenge: {
      world: drawnMap('###. / #..* / #.~# / >.~~'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        repeat 8 {
          if front_is_water {
            left()
          }
          else {
            forward()
          }
        }
      `),
      hint: makeText(
        'برنامه از دیوار خبر نداره. بین دو تا شاخه یه elif front_is_wall بذار.',
        'The program knows nothing of walls. Put elif front_is_wall between the two branches.',
      ),
      solution: journeyProgram(`
        repeat 8 {
          if front_is_water {
            left()
          }
          elif front_is_wall {
            right()
          }
          else {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پل پایین میاد. وسطش یه دریچه‌ست و از زیرش صدا میاد: هو… هو…',
        en: 'The bridge comes down. In its middle is a hatch, and from below comes: hoo… hoo…',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'روح! روحِ پردار! …روح‌ها پر دارن؟',
        en: 'A ghost! A ghost with feathers! …Do ghosts have feathers?',
      },
    ],
  },
  {
    id: 'det-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('دریچه‌ی فاضلاب — و، نه', 'The sewer hatch — and / not'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'دو تا دریچه‌ست! قرمز بوی جوراب می‌ده. آبی بوی هیچی.',
        en: 'Two hatches! The red one smells of socks. The blue one smells of nothing.',
      },
      {
        speaker: 'bexi',
        fa: 'پس آبی. می‌رم تا وقتی راه بازه، و هنوز روی آبی نیستم.',
        en: 'Blue, then. I go while the way is clear and I am not on blue.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه‌ی الان از روی هر دو رد می‌شه. دماغم هم با من موافقه.',
        en: 'As it stands, the program drives over both. My nose agrees with me.',
      },
    ],
    challenge: {
      world: drawnMap('>.R.E.#', { signs: { R: 'red', E: ['blue', 'target'] } }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while front_is_clear {
          forward()
        }
      `),
      hint: makeText(
        'شرط یه تکه‌ی دیگه می‌خواد: and not on_blue.',
        'The condition needs another piece: and not on_blue.',
      ),
      solution: journeyProgram(`
        while front_is_clear and not on_blue {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دریچه‌ی آبی بالا می‌پره. روی نردبونش یه پر خیسه.',
        en: 'The blue hatch pops up. A wet feather sticks to its ladder.',
      },
      {
        speaker: 'bexi',
        fa: 'با «و» باید هر دو درست باشن. یکی غلط شد، وایمیستم.',
        en: 'With "and", both must be true. As soon as one isn\'t, I stop.',
      },
    ],
  },
  {
    id: 'det-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/maze-dark.svg',
    title: makeText(
      'هزارتوی فاضلاب — دست راست به دیوار',
      'The sewer maze — right hand on the wall',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'لوله‌ها پیچ‌درپیچن. هیچ‌کس نقشه‌شون رو نداره، حتی موش‌ها.',
        en: 'The pipes twist and turn. Nobody has a map of them, not even the rats.',
      },
      {
        speaker: 'bexi',
        fa: 'یه حقه بلدم: دست راستم رو از دیوار برنمی‌دارم. راست بازه؟ می‌رم راست.',
        en: 'I know a trick: my right hand never leaves the wall. Right is clear? I go right.',
      },
      {
        speaker: 'beep',
        fa: 'و اگه راست بسته بود؟ صاف! صاف هم بسته بود؟ به چپ! من دست ندارم، بالم رو می‌ذارم.',
        en: "And if right is shut? Straight on! Shut, too? Turn left! I have no hands. I'll use a wing.",
      },
    ],
    challenge: {
      world: drawnMap('>..#. / ##.#. / ..... / .###. / ....*'),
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
        'راست بسته بود چی؟ elif front_is_clear و بعدش else.',
        'What if right is shut? elif front_is_clear, and after it else.',
      ),
      solution: journeyProgram(`
        while not on_target {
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
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'نور ماه. یه نردبون. یه حیاط کوچیک با یه کلبه‌ی خواب‌آلود.',
        en: 'Moonlight. A ladder. A little yard with a sleepy hut.',
      },
      {
        speaker: 'bexi',
        fa: 'دست راست به دیوار، و از هر هزارتویی مثل این درمیای. فقط بعدش دستت رو بشور.',
        en: 'Right hand on the wall gets you out of a maze like this. Just wash it afterwards.',
      },
    ],
  },
  {
    id: 'det-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('کلبه‌ی نگهبان — حرف شاهد', "The watchman's hut — the witness's words"),
    dialogue: [
      {
        speaker: 'pigeon',
        fa: 'من همه‌چی رو دیدم! تا وقتی دیواره برو، بعد بپیچ به چپ! یا… برعکس؟',
        en: 'I saw it all! Go on while there is a wall, then turn left! Or… the other way round?',
      },
      {
        speaker: 'beep',
        fa: 'شاهد! شاهد داریم! …شاهدمون داره خواب می‌بینه.',
        en: 'A witness! We have a witness! …Our witness is half asleep.',
      },
      {
        speaker: 'bexi',
        fa: 'دو تا کلمه‌اش غلطه. به نقشه نگاه کن، نه فقط به حرف.',
        en: 'Two of his words are wrong. Look at the map, not only at what is said.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ####*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while front_is_wall {
          forward()
        }
        left()
        forward()
      `),
      hint: makeText(
        'جلوی بکسی دیوار نیست، بازه: front_is_clear. در هم سمت راستشه: right().',
        'There is no wall ahead of Bexi: front_is_clear. And the door is on her right: right().',
      ),
      solution: journeyProgram(`
        while front_is_clear {
          forward()
        }
        right()
        forward()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در کلبه باز می‌شه. نگهبان خوابه و روغن‌دونش پر و دست‌نخورده‌ست.',
        en: "The hut's door opens. The watchman sleeps, his oil can full and untouched.",
      },
      {
        speaker: 'bexi',
        fa: 'پس ساعت رو ماه‌هاست کسی روغن نزده. حتماً خیلی بلند تیک‌تاک می‌کرده.',
        en: 'So nobody has oiled that clock for months. It must have ticked very loudly.',
      },
    ],
  },
  {
    id: 'det-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('پله‌های برج — تابع', 'The tower stairs — a function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'برج ساعت. پله‌ها توی تاریکی بالا می‌رن، همه یه شکل.',
        en: 'The clock tower. The stairs climb into the dark, each like the last.',
      },
      {
        speaker: 'bexi',
        fa: 'یه پله رو یاد می‌گیرم و اسمش رو می‌ذارم stair. بعد فقط صداش می‌کنم.',
        en: 'I learn one stair and name it stair. After that I only call it.',
      },
      {
        speaker: 'beep',
        fa: 'پله! پله! …چرا نمیاد؟ آها، تو باید صداش کنی.',
        en: "Stair! Stair! …Why won't it come? Oh. You have to call it.",
      },
    ],
    challenge: {
      world: drawnMap('###* / ##.. / #..# / >.##'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def stair {
          forward()
          left()
          forward()
          right()
        }

        stair()
      `),
      hint: makeText(
        'یه stair() یه پله بالا می‌ره. پله‌ها رو بشمر و repeat رو بیار.',
        'One stair() climbs one stair. Count the stairs and bring in repeat.',
      ),
      solution: journeyProgram(
        `
        def stair {
          forward()
          left()
          forward()
          right()
        }

        repeat 3 {
          stair()
        }
      `,
        { stair: 'پله' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در بالای برج باز می‌شه. پشت صفحه‌ی ساعت یه چیزی خش‌خش می‌کنه.',
        en: 'The door at the top opens. Something rustles behind the clock face.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'من پشتت وایمیستم. نه که بترسم. پشتت گرم‌تره.',
        en: "I'll stand behind you. Not because I'm afraid. It's warmer there.",
      },
    ],
  },
  {
    id: 'det-g13',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('پشت صفحه‌ی ساعت — همه با هم', 'Behind the clock face — all together'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'رد روغن زرد بین چرخ‌دنده‌ها می‌پیچه. یه چیز طلایی روش برق می‌زنه.',
        en: 'The yellow oil winds between the gears. Something golden gleams on it.',
      },
      {
        speaker: 'bexi',
        fa: 'یه قدم بلدم و اسمش رو گذاشتم step. تا وقتی به هدف نرسیدم، قدم. چیزی زیر پام بود؟ برش می‌دارم.',
        en: 'I know one step, and I call it step. Until I am there: step. Something under me? I pick it up.',
      },
      {
        speaker: 'beep',
        fa: 'تابع و حلقه و حسگر، همه با هم! و یه خش‌خش! خش‌خش توی برنامه نبود!',
        en: "A function, a loop and sensors, all together! And a rustle! The rustle wasn't in the program!",
      },
    ],
    challenge: {
      world: drawnMap('>YYY. / ...S. / .YYY. / .E...', {
        signs: { Y: 'yellow', S: ['yellow', 'star'], E: ['yellow', 'target'] },
      }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def step {
          if front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          else {
            right()
          }
        }
      `),
      hint: makeText(
        'while not on_target، و توش step(). اگه on_item بود، pick_up().',
        'while not on_target, and inside it step(). If on_item, then pick_up().',
      ),
      solution: journeyProgram(
        `
        def step {
          if front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          else {
            right()
          }
        }

        while not on_target {
          step()
          if on_item {
            pick_up()
          }
        }
      `,
        { step: 'قدم' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'صفحه‌ی ساعت کنار می‌ره. توی لونه‌ای از پر خاکستری سه تا جوجه چشم باز می‌کنن.',
        en: 'The clock face swings aside. In a nest of grey feathers three chicks open their eyes.',
      },
      {
        speaker: 'bird',
        beat: 'whisper',
        fa: '🦉 هیس! من جغد برجم. عقربه‌ها رو من برداشتم. تیک‌تاک نمی‌ذاشت بچه‌هام بخوابن.',
        en: '🦉 Hush! I am the owl of this tower. I took the hands. The ticking kept my little ones awake.',
      },
      {
        speaker: 'bexi',
        fa: 'یه مادر خسته… این که دزد نیست.',
        en: "A tired mother… That's no thief.",
      },
    ],
  },
  {
    id: 'det-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/celebration.svg',
    title: makeText('آشتی با جغد', 'Peace with the owl'),
    dialogue: [
      {
        speaker: 'bird',
        beat: 'cry',
        fa: 'سه شبه نخوابیدن. من هم نخوابیدم. جغدها روز می‌خوابن، ولی روز هم تیک‌تاک بود!',
        en: "They haven't slept for three nights. Nor have I. Owls sleep by day, but it ticked by day, too!",
      },
      {
        speaker: 'beep',
        fa: 'گریه نکن! اگه تو گریه کنی من هم… بیپ… گریه می‌کنم.',
        en: "Don't cry! If you cry, I will… beep… cry as well.",
      },
      {
        speaker: 'bexi',
        fa: 'ساعت فقط روغن می‌خواد. نگهبان روغنش بزنه، یواش تیک‌تاک می‌کنه.',
        en: 'The clock only wants oil. If the watchman oils it, it will tick softly.',
      },
      {
        speaker: 'bird',
        beat: 'laugh',
        fa: 'یواش، مثل لالایی؟ پس عقربه‌ها رو بگیر. زیر جوجه‌ی وسطی‌ان.',
        en: 'Softly, like a lullaby? Then take the hands. They are under the middle chick.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'عقربه‌ها سر جاشون برمی‌گردن. تیک. تاک. جوجه‌ها خوابن.',
        en: 'The hands go back to their place. Tick. Tock. The chicks are asleep.',
      },
      {
        speaker: 'bexi',
        fa: 'شما که شب‌ها بیدارین، نگهبان شب برج می‌شین؟',
        en: "You're up at night anyway. Will you be the tower's night guards?",
      },
      {
        speaker: 'moon',
        beat: 'whisper',
        fa: 'آخیش. حالا می‌تونم برم پشت ابر.',
        en: 'At last. Now I can go behind my cloud.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🔍 پایان «شبی که ساعت‌ها ایستادند». پرونده‌ی بعدی زیر زمینه: توی مترو.',
        en: '🔍 The end of “The Night the Clocks Stopped”. The next case waits underground: in the metro.',
      },
    ],
  },
];

export const DETECTIVE_CH1_SECTIONS: readonly StorySection[] = [
  {
    startId: 'det-intro',
    title: makeText('بام‌های شهر', 'The rooftops'),
    emoji: '🌃',
    themeColor: '#1e1b4b',
    accentColor: '#a5b4fc',
  },
  {
    startId: 'det-g03',
    title: makeText('موزه و کوچه‌ها', 'The museum and the alleys'),
    emoji: '🏛️',
    themeColor: '#312e81',
    accentColor: '#fbbf24',
  },
  {
    startId: 'det-g07',
    title: makeText('ایستگاه و کانال', 'The station and the canal'),
    emoji: '🚉',
    themeColor: '#0c4a6e',
    accentColor: '#38bdf8',
  },
  {
    startId: 'det-g09',
    title: makeText('فاضلاب', 'The sewer'),
    emoji: '🕳️',
    themeColor: '#14532d',
    accentColor: '#4ade80',
  },
  {
    startId: 'det-g11',
    title: makeText('برج ساعت', 'The clock tower'),
    emoji: '🕰️',
    themeColor: '#4c1d95',
    accentColor: '#e879f9',
  },
];
