import { drawnMap } from '../../engine/drawn-map.ts';
import type { Lesson } from '../lesson.ts';
import { PRIMARY_LESSONS } from './primary.ts';
import { sampleSolution } from './sample-solution.ts';

/** The world and the rules of a primary lesson, for a new task about the same idea. */
function taskOf(primaryId: string) {
  const { hint, world, goal, constraints, allowedCommands } = PRIMARY_LESSONS.find(
    ({ id }) => id === primaryId,
  )!;
  return { hint, world, goal, constraints, allowedCommands };
}

/** Chapters 3 and 4: the robot finds its way by conditions, in counted loops and then in "while". */
export const RULE_LESSONS: readonly Lesson[] = [
  {
    id: 'sc-i1',
    order: 29,
    chapter: 3,
    mode: 'secondary',
    title: { fa: 'زیردریایی توی تاریکی', en: 'A submarine in the dark' },
    concept: {
      fa: '«اگر» توی حلقه، توی هر دور از نو پرسیده می‌شه.',
      en: 'An "if" inside a loop is asked again in every round.',
    },
    description: {
      fa: 'تو ناخدای یه زیردریایی هستی و بیرون تاریکه. شش دور برو؛ توی هر دور، «اگر» جلوت دیوار بود اول به راست بپیچ، بعد یه قدم برو.',
      en: 'You steer a submarine, and it is dark outside. Go six rounds. In each one, turn right "if" a wall is ahead, then take one step.',
    },
    ...taskOf('pr-04'),
  },
  {
    id: 'sc-i2',
    order: 30,
    chapter: 3,
    mode: 'secondary',
    title: { fa: 'دنبال کشتی گنج', en: 'Behind the treasure ship' },
    concept: {
      fa: 'وقتی نمی‌دونی چیزی کجاست، بذار حسگر پیداش کنه.',
      en: 'When you do not know where something is, let a sensor find it.',
    },
    description: {
      fa: 'از این کشتی سه تا جواهر افتاده. هشت قدم دنبالش برو و بعد از هر قدم، «اگر» چیزی زیر پات بود، برش دار.',
      en: 'This ship has lost three gems on its way. Follow it for eight steps. After each step, "if" something is under Bexi, pick it up.',
    },
    ...taskOf('pr-05'),
  },
  {
    id: 'sc-i3',
    order: 31,
    chapter: 3,
    mode: 'secondary',
    title: { fa: 'کف استخر', en: 'The floor of the pool' },
    concept: {
      fa: 'با «اگر» و «وگرنه» همیشه فقط یکی از دو تا کار انجام می‌شه.',
      en: 'With "if" and "else", exactly one of two things gets done.',
    },
    description: {
      fa: 'تا هدف برو و کف استخر رو آبی کن. ولی «اگر» جایی جواهر بود، رنگ نزن، فقط جواهر رو بردار. خود هدف هم بی‌رنگ می‌مونه.',
      en: 'Drive to the target and paint the floor of this pool blue. But if a tile has a gem, use no paint: just pick up the gem. The target stays unpainted, too.',
    },
    ...taskOf('pr-06'),
  },
  {
    id: 'sc-i4',
    order: 32,
    chapter: 3,
    mode: 'secondary',
    title: { fa: 'گوی شناور', en: 'The blue buoy' },
    concept: {
      fa: '«جلو_آبی» خونه‌ی جلویی رو نگاه می‌کنه، نه خونه‌ی زیر پای بکسی رو.',
      en: '"front_is_blue" looks at the tile ahead, not at the tile under Bexi.',
    },
    description: {
      fa: 'هر ناخدایی می‌دونه: قبل از گوی شناور آبی باید به راست پیچید! تا هدف شش قدمه. بکسی با «اگر» خودش می‌بینه کی بپیچه.',
      en: 'Every captain knows it: turn right before the blue buoy! The target is six steps away. With an "if", let Bexi see for herself when it is time to turn.',
    },
    ...taskOf('pr-color'),
  },
  {
    id: 'sc-i5',
    order: 33,
    chapter: 3,
    mode: 'secondary',
    title: { fa: 'گودال بعد از بارون', en: 'A puddle after the rain' },
    concept: {
      fa: 'توی «اگر» چند تا دستور هم جا می‌شه؛ این‌جا همه‌شون با هم یعنی «دور بزن».',
      en: 'An "if" has room for many commands. Here, all of them together mean "drive around".',
    },
    description: {
      fa: 'سر راه یه گودال پر از آبه. توی هر دور، «اگر» جلوت آب بود از بالا دورش بزن، وگرنه یه قدم برو. پنج دور کافیه.',
      en: 'There is a puddle in your way. In each round, "if" water is ahead, drive around it on the upper side; else take one step. Five rounds are enough.',
    },
    ...taskOf('pr-17'),
  },
  {
    id: 'sc-i6',
    order: 34,
    chapter: 3,
    mode: 'secondary',
    title: { fa: 'مه توی جنگل', en: 'Fog in the forest' },
    concept: {
      fa: 'یه قانون خوب همه‌جا کار می‌کنه، حتی جایی که راه رو نمی‌بینی.',
      en: 'A good rule works everywhere, even where you cannot see the way.',
    },
    description: {
      fa: 'مه اومده و چشم چشم رو نمی‌بینه! «اگر» راه بسته بود، برو یه ردیف پایین‌تر و دوباره به همون طرف قبلی نگاه کن. بعد یه قدم برو. این کار رو پنج بار بکن.',
      en: 'The fog is so thick that you cannot see your own hand! "If" the way is blocked, move down one row and face the same way as before. Then take one step. Do all this five times.',
    },
    ...taskOf('pr-20'),
  },
  {
    id: 'sc-i7',
    order: 35,
    chapter: 3,
    mode: 'secondary',
    title: { fa: 'دو تا دیده‌بان', en: 'Two lookouts' },
    concept: {
      fa: 'دو تا «اگر» پشت سر هم یعنی دو تا سؤال جدا، هر دو توی هر دور.',
      en: 'Two ifs in a row are two separate questions, and both get asked in every round.',
    },
    description: {
      fa: 'دیده‌بان اول داد زد «آب!»؟ یه ردیف برو بالاتر. دومی داد زد «دیوار!»؟ بپیچ به چپ. بعدش یه قدم برو. دو تا «اگر»، هفت دور!',
      en: 'The first lookout calls “Water!”? Move up one row. The second one calls “Wall!”? Turn left. Then take one step. Two ifs, seven rounds!',
    },
    ...taskOf('pr-21'),
  },
  {
    id: 'sc-01',
    order: 36,
    chapter: 4,
    mode: 'secondary',
    title: { fa: 'گم‌شده روی ماه', en: 'Lost on the moon' },
    concept: {
      fa: 'ترتیب سؤال‌ها مهمه: اول «راست_باز»، بعد «جلو_باز»، آخر از همه پیچیدن به چپ.',
      en: 'The order of the questions matters: "right_is_clear" first, then "front_is_clear", and a left turn last.',
    },
    description: {
      fa: 'توی یه غار ماه گم شدی و چراغت خاموش شده! دیوار رو همیشه سمت راستت نگه دار تا به هدف برسی. «تا_وقتی» و «اگر» و «وگرنه» لازم داری.',
      en: 'You are lost in a cave on the moon, and your lamp has gone out! Keep the wall on your right side, all the way to the target. You need "while", "if" and "else".',
    },
    ...taskOf('pr-28'),
  },
  {
    id: 'sc-04',
    order: 37,
    chapter: 4,
    mode: 'secondary',
    title: { fa: 'یه قانون برای همه‌چیز', en: 'One rule for everything' },
    concept: {
      fa: '«جلو_باز» هم دیوار رو می‌بینه، هم آب رو؛ پس یه شرط به جای دو تا بسه.',
      en: '"front_is_clear" notices both walls and water, so one condition does the work of two.',
    },
    description: {
      fa: 'این جزیره پر از صخره و آبه و تو فقط یه قانون داری. اگر راه باز بود، برو؛ وگرنه بپیچ به راست. با «تا_وقتی» تکرارش کن تا هدف!',
      en: 'This island is full of rocks and water, and you have just one rule. If the way is clear, go on; else turn right. Use "while" to reach the target!',
    },
    hint: sampleSolution(`
      while not on_target {
        if front_is_clear {
          forward()
        } else {
          right()
        }
      }
    `),
    world: drawnMap(`
      ########
      #>....~#
      #.....~#
      #.~~..~#
      #....*.#
      ########
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
];
