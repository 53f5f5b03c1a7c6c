/*
 * Opens the case with a scene of pure talk and then two short block puzzles that teach moving,
 * turning and repeating. The opening scene has no challenge and no outro, while each puzzle pairs
 * its map with the blocks allowed, a hint and a solution. Clues are handed out in the outros, and
 * later scenes lean on them: the feather found here leads to the guess about a pillow, which the
 * claw print in the museum then rules out. Changing a clue here therefore means reading on through
 * the chapter.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * Read from the act once, so that the opening talk and the puzzles cannot end up with different
 * act numbers.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * The talk in det-intro promises thirteen doors, which matches puzzle ids running up to det-g13,
 * so adding or dropping a puzzle makes that line wrong in both languages. In det-g01 the ledge
 * gives 3 steps east and the target lies below its end, hence a right turn and 1 more step; both
 * turns are allowed, so the player has to choose the side. In det-g02 the target is 8 tiles from
 * the start, and that 8 appears again in the talk and in the solution's repeat, so the row cannot
 * change length alone.
 */
export const ROOFTOPS_SCENES: readonly StoryScene[] = [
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
];
