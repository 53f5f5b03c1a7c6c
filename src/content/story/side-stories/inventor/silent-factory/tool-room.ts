/*
 * The opening of the silent factory: a scene of pure dialogue, then three grid puzzles that teach
 * single steps, turning and repeat. Dialogue and puzzle data sit side by side, and the story's
 * numbers are tied to the maps, so a longer corridor also means new spoken lines, a new hint or a
 * new sample program. The solutions are written once with English words and pass through
 * journeyProgram; none defines a name of its own, so its second argument is left out. The list is
 * in story order, from the meeting at the door to the mended bridge.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * The property is read when this module is first imported, not when a scene is shown, so a later
 * change to INVENTOR_ACT.number would not reach these scenes. An import cycle that ran this module
 * before act.ts had set up its constant would fail at this line. The cinematic needs the number
 * just as the puzzles do, although it has no challenge and no outro.
 */
const ACT = INVENTOR_ACT.number;

/**
 * Counts to keep in step: '>..*' has three cells after the start, so three forward() calls;
 * '>......*' has seven, so repeat 7, and Beep and the narrator both say seven. In '>.. / .#. /
 * ..*' two steps reach (2,0), right() turns from facing right to facing down, and two more reach
 * (2,2), going round the table at (1,1). Pixel announces fourteen doors in the intro, and Bexi's
 * "thirteen to go" after the first depends on that. Rules one to four are numbered across the
 * scenes, so moving a scene breaks their order.
 */
export const TOOL_ROOM_SCENES: readonly StoryScene[] = [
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
];
