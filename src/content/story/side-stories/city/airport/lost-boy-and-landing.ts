/*
 * Defines the last three airport puzzles and the closing festival scene. The puzzles build on the
 * loop that follows a way by asking front, left, else right: first it leads a follower, at the end
 * it follows a painted line while picking up stones, and between them a small function draws a
 * figure. Cell lists feed both the worlds and the goals, while start, target and items come from
 * drawn maps, so a changed path has to be matched in the map by hand. Solutions that define
 * functions pass NAMES to journeyProgram, whose keys have to cover those function names.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { parseCells, wallsExceptPath } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';
import { cells, NAMES, WALL_FOLLOWER_PROGRAM, whiteLine } from './tasks.ts';

/**
 * Read while this module loads, so the act module must already have been evaluated. If that module
 * ever imported this one, directly or through others, the cycle could leave CITY_ACT not yet
 * initialised at this point.
 */
const ACT = CITY_ACT.number;

/**
 * The path runs one cell past the mother, who stands on the target at 5,2, and that last cell 5,3
 * is what makes the puzzle solvable. Bexi starts at 1,0 with the child behind her at 0,0. When she
 * steps from 5,2 to 5,3, the child, one tile behind, arrives at 5,2. At 5,3 the front and left are
 * off the map and 4,3 on the right is a wall, so the loop over the three or-conditions ends.
 * Without 5,3 she would stop on the target herself, with the child at 4,2.
 */
const WAY_TO_MOTHER = cells('0,0 1,0 2,0 3,0 3,1 3,2 4,2 5,2 5,3');

/**
 * One list serves as the white line in the world and as the tiles that must turn yellow, so the
 * two can't drift apart. Its 21 cells take 20 steps and 6 turns, hence 26 rounds of the loop.
 * Separate stretches must not touch where the program asks its questions. At 4,2, for example, it
 * faces down, 4,3 is bare and so is 5,2 on its left, so it turns right to 3,2. If 5,2 were white,
 * it would turn left there and leave the intended order.
 */
const LANDING = cells(
  '0,0 1,0 2,0 3,0 4,0 4,1 4,2 3,2 2,2 1,2 1,3 1,4 2,4 3,4 4,4 5,4 6,4 6,3 6,2 6,1 7,1',
);

/**
 * The lost boy starts with WALL_FOLLOWER_PROGRAM, which halts Bexi on the target and so leaves the
 * child one tile short. In the parking puzzle, arm returns to 3,2 with its heading unchanged, so
 * one right() aims the next arm: 2 tiles up, then 3 each right, down and left, 12 tiles with the
 * middle. In the landing, start_paint comes before the first move because 0,0 belongs to the goal.
 * step asks on_item before moving, which catches the stones at 3,0, 2,2, 4,4 and 6,2, and a single
 * put_down follows once the loop has reached the target.
 */
export const LOST_BOY_AND_LANDING_SCENES: readonly StoryScene[] = [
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
