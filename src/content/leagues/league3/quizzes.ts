/*
 * Builds a fixed table of bilingual multiple-choice questions, keyed by the numbers 1 to 36, with
 * three questions under each key. Every entry goes through `makeQuizQuestion`, which receives the
 * Persian prompt, the English prompt and a list of three or four options. An option is a Persian
 * and English pair, and a third element `true` marks the one correct answer. The calls run once,
 * when the module is first loaded, so the table is plain data from then on and keeps no state
 * between questions.
 */
import { makeQuizQuestion } from '../../quiz.ts';
import type { Quizzes } from '../league-week.ts';

/**
 * Each question carries exactly one `true`, written on its first option, so reordering options
 * must move the flag with its text. Both languages state the same numbers, so change them
 * together. Keep the order within a key where a prompt leans on the one before: 14, 20, 22 and 30
 * say "again", "the same" or "now". Wrong options are often near miscounts: under 35, a column and
 * a row of five share one tile, giving 5 + 5 - 1 = 9, while 10 counts the crossing twice. If a
 * number in a prompt changes, recompute the wrong options too, so none becomes correct.
 */
export const LEAGUE3_QUIZZES: Quizzes = {
  1: [
    makeQuizQuestion(
      'بکسی روی خونه‌ی اول یه ردیفه و جواهر روی خونه‌ی چهارم. قبل از «بردار» چی می‌نویسی؟',
      'Bexi is on the first tile of a row, and a gem lies on the fourth. What do you write before "pick_up"?',
      [
        ['جلو(۳)', 'forward(3)', true],
        ['جلو(۴)', 'forward(4)'],
        ['جلو(۲)', 'forward(2)'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رو به بالای نقشه‌ست. می‌نویسی «جلو(۲)»، بعد «چپ»، بعد «جلو(۳)». آخرش نسبت به جای اولش کجاست؟',
      'Bexi is facing up. You write "forward(2)", then "left", then "forward(3)". Where does she end, seen from her first tile?',
      [
        ['۲ خونه بالاتر، ۳ خونه چپ‌تر', '2 tiles up, 3 to the left', true],
        ['۳ خونه بالاتر، ۲ خونه چپ‌تر', '3 tiles up, 2 to the left'],
        ['۵ خونه بالاتر، توی همون ستون', '5 tiles up, in the same column'],
      ],
    ),
    makeQuizQuestion(
      'یه جواهر دو قدم جلوتر از بکسیه. کدوم برنامه برش می‌داره؟',
      'A gem lies two steps ahead of Bexi. Which program picks it up?',
      [
        ['جلو(۲) بردار', 'forward(2) pick_up', true],
        ['بردار جلو(۲)', 'pick_up forward(2)'],
        ['جلو بردار جلو', 'forward pick_up forward'],
      ],
    ),
  ],
  2: [
    makeQuizQuestion(
      'روی نقشه، بکسی رو به بالاست و «راست(۲)» رو اجرا می‌کنه. حالا رو به کدوم طرف نقشه‌ست؟',
      'On the map, Bexi is facing up and runs "right(2)". Which side of the map does she face now?',
      [
        ['پایین', 'Down', true],
        ['راست', 'Right'],
        ['بالا', 'Up'],
      ],
    ),
    makeQuizQuestion(
      'بکسی روی خونه‌ی اول یه ردیف درازه. چهار قدم می‌ره، نیم‌دور می‌زنه و سه قدم دیگه می‌ره. حالا روی چندمین خونه‌ست؟',
      'Bexi is on the first tile of a long row. She takes four steps, makes a half-turn and takes three more. Which tile is she on now?',
      [
        ['دومی', 'The 2nd', true],
        ['اولی', 'The 1st'],
        ['هشتمی', 'The 8th'],
      ],
    ),
    makeQuizQuestion(
      'اولین جواهر سه قدم جلوتره و دومی دو قدم بعد از اون. کدوم برنامه هر دو رو برمی‌داره؟',
      'The first gem is three steps ahead, the second two steps beyond it. Which program picks up both?',
      [
        ['جلو(۳) بردار جلو(۲) بردار', 'forward(3) pick_up forward(2) pick_up', true],
        ['جلو(۳) بردار جلو(۵) بردار', 'forward(3) pick_up forward(5) pick_up'],
        ['جلو(۳) جلو(۲) بردار بردار', 'forward(3) forward(2) pick_up pick_up'],
      ],
    ),
  ],
  3: [
    makeQuizQuestion(
      'توی بدنه‌ی «تکرار ۳:» دو خط هست: «جلو(۲)» و «چپ». بکسی روی هم چند قدم می‌ره؟',
      'The body of "repeat 3:" has two lines, "forward(2)" and "left". How many steps does Bexi take in all?',
      [
        ['۶', '6', true],
        ['۵', '5'],
        ['۹', '9'],
      ],
    ),
    makeQuizQuestion(
      'زیر «تکرار ۴:» دو خط نوشتی. «جلو» تو رفته، ولی «چپ» سر خطه. بکسی چند بار می‌پیچه؟',
      'You wrote two lines below "repeat 4:". "forward" is indented, but "left" is not. How many times does Bexi turn?',
      [
        ['۱', '1', true],
        ['۴', '4'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'برنامه‌ات شش تا «جلو» داره و آخرش یه «بردار». «جلو»ها رو می‌بری توی یه حلقه. «بردار» کجا می‌ره؟',
      'Your program has six lines of "forward" and a "pick_up" at the end. You put the steps into a loop. Where does "pick_up" go?',
      [
        ['بعد از حلقه، سر خط', 'After the loop, not indented', true],
        ['توی حلقه، زیر «جلو»', 'Inside the loop, indented'],
        ['قبل از حلقه، سر خط', 'Before the loop, not indented'],
      ],
    ),
  ],
  4: [
    makeQuizQuestion(
      'یه راه چهار تا تکه‌ی صاف داره و بکسی از همین حالا رو به تکه‌ی اوله. چند بار باید بپیچه؟',
      'A route has four straight stretches, and Bexi is already facing along the first. How many turns does it take?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'ستون‌های نقشه شماره دارن. بکسی توی ستون ۲ وایساده و گوشه‌ی بعدی توی ستون ۷. عدد توی «جلو» چنده؟',
      'The columns of the map are numbered. Bexi is in column 2, and the next corner is in column 7. Which number does "forward" get?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رو به بالای نقشه می‌ره. راهرو می‌پیچه به طرف چپ نقشه و بعد دوباره به بالا. کدوم پیچ‌ها رو می‌نویسی؟',
      'Bexi is driving up the map. The corridor bends to the left and then leads up again. Which turns do you write?',
      [
        ['چپ، بعد راست', 'left, then right', true],
        ['چپ، بعد چپ', 'left, then left'],
        ['راست، بعد چپ', 'right, then left'],
      ],
    ),
  ],
  5: [
    makeQuizQuestion(
      'حلقه‌ی بیرونی چهار دوره و حلقه‌ی داخلیش سه دور. توی حلقه‌ی داخلی یه «جلو» هست. بکسی چند قدم می‌ره؟',
      'The outer loop has four rounds, the loop inside it has three. In the inner loop there is one "forward". How many steps does Bexi take?',
      [
        ['۱۲', '12', true],
        ['۷', '7'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'حلقه‌ی بیرونی دو دوره. توش یه حلقه‌ی سه‌دوره با «جلو» هست و بعد از اون حلقه، یه «چپ». بکسی چند بار می‌پیچه؟',
      'The outer loop has two rounds. Inside it, a loop of three rounds drives forward, and after that loop comes one "left". How many times does Bexi turn?',
      [
        ['۲', '2', true],
        ['۶', '6'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'بکسی دور مربعی می‌ره که هر ضلعش پنج خونه‌ست. حلقه‌ی داخلی برای هر ضلع چند تا «جلو» لازم داره؟',
      'Bexi drives around a square whose sides are five tiles long. How many times does the inner loop need "forward" for one side?',
      [
        ['۴', '4', true],
        ['۵', '5'],
        ['۳', '3'],
      ],
    ),
  ],
  6: [
    makeQuizQuestion(
      'اولین جواهر سه قدم جلوتره و دو تای بعدی هر کدوم سه قدم بعد از قبلی. توی بدنه‌ی «تکرار ۳:» چی می‌نویسی؟',
      'The first gem is three steps ahead, and two more follow, each three steps after the one before. What is the body of "repeat 3:"?',
      [
        ['جلو(۳) بردار', 'forward(3) pick_up', true],
        ['بردار جلو(۳)', 'pick_up forward(3)'],
        ['جلو(۹) بردار', 'forward(9) pick_up'],
      ],
    ),
    makeQuizQuestion(
      'هر پله دو قدم به جلو و یه قدم به بالاست. بکسی سه تا پله می‌ره. روی هم چند قدم برمی‌داره؟',
      'Each stair is two steps along and one step up. Bexi climbs three stairs. How many steps does she take in all?',
      [
        ['۹', '9', true],
        ['۶', '6'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'حلقه‌ات باید با حرکت به طرف چپ نقشه شروع بشه، ولی بکسی رو به بالاست. قبل از حلقه چی می‌نویسی؟',
      'Your loop has to begin with a drive towards the left side of the map, but Bexi is facing up. What do you write before the loop?',
      [
        ['چپ', 'left', true],
        ['راست', 'right'],
        ['چپ(۲)', 'left(2)'],
      ],
    ),
  ],
  7: [
    makeQuizQuestion(
      'بدنه‌ی «تکرار(۴):» فقط یه خط داره: «جلو(۲)». بکسی چند قدم می‌ره؟',
      'The body of "for i in range(4):" is a single line, "forward(2)". How many steps does Bexi take?',
      [
        ['۸', '8', true],
        ['۶', '6'],
        ['۴', '4'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'می‌خوای سه تا ردیف رنگ کنی، هر کدوم چهار خونه. حلقه‌ها چند دور دارن؟',
      'You want to paint three rows of four tiles each. How many rounds do the loops have?',
      [
        ['بیرونی ۳، داخلی ۴', 'Outer 3, inner 4', true],
        ['بیرونی ۴، داخلی ۳', 'Outer 4, inner 3'],
        ['بیرونی ۳، داخلی ۱۲', 'Outer 3, inner 12'],
      ],
    ),
    makeQuizQuestion(
      'بکسی از ستون ۰ راه افتاده و چهار بار یه خونه رو رنگ کرده و یه قدم رفته. تا ستون ۰ چند قدم باید برگرده؟',
      'Bexi set out in column 0. Four times she painted a tile and took one step. How many steps back is column 0?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۵', '5'],
        ['۸', '8'],
      ],
    ),
  ],
  8: [
    makeQuizQuestion(
      'چهار بار این کار رو می‌کنی: پنج بار «رنگ کن و یه قدم برو»، بعد بپیچ به راست. مربعت چند تا خونه‌ی رنگی داره؟',
      'Four times you do this: "paint a tile, take a step" five times over, then turn right. How many painted tiles does your square have?',
      [
        ['۲۰', '20', true],
        ['۲۴', '24'],
        ['۱۶', '16'],
        ['۹', '9'],
      ],
    ),
    makeQuizQuestion(
      'فقط سر گوشه‌های مربع جواهر هست. «بردار» رو اشتباهی توی حلقه‌ی داخلی نوشتی، قبل از «جلو». چی می‌شه؟',
      'There are gems on the corners of a square, and nowhere else. By mistake you wrote "pick_up" in the inner loop, before "forward". What happens?',
      [
        ['بعد از جواهر اول خطا می‌ده', 'It fails after the first gem', true],
        ['هر چهار تا رو برمی‌داره', 'It picks up all four gems'],
        ['فقط جواهر آخر جا می‌مونه', 'It misses only the last gem'],
      ],
    ),
    makeQuizQuestion(
      'ضلع مربعت پنج خونه‌ست و حلقه‌ی داخلی چهار دور داره. حالا ضلع هشت‌خونه‌ای می‌خوای. چی عوض می‌شه؟',
      'The sides of your square are five tiles long, and the inner loop has four rounds. Now you want sides of eight tiles. What changes?',
      [
        ['حلقه‌ی داخلی، به ۷', 'The inner loop, to 7', true],
        ['حلقه‌ی داخلی، به ۸', 'The inner loop, to 8'],
        ['حلقه‌ی بیرونی، به ۷', 'The outer loop, to 7'],
      ],
    ),
  ],
  9: [
    makeQuizQuestion(
      'یه خط مورب هفت تا خونه داره. بکسی از خونه‌ی اول تا آخر چند تا حرکت مورب می‌کنه؟',
      'A diagonal line has seven tiles. How many diagonal moves take Bexi from the first tile to the last?',
      [
        ['۶', '6', true],
        ['۷', '7'],
        ['۵', '5'],
        ['۱۲', '12'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رو به بالاست. باید یه خونه مورب بره، به بالا و چپ، و باز رو به بالا باشه. کدوم برنامه؟',
      'Bexi is facing up. She has to move one tile diagonally, up and to the left, and face up again. Which program does it?',
      [
        ['جلو چپ جلو راست', 'forward left forward right', true],
        ['جلو چپ جلو چپ', 'forward left forward left'],
        ['جلو راست جلو چپ', 'forward right forward left'],
      ],
    ),
    makeQuizQuestion(
      'توی یه زمین ۵ در ۵، هر دور حلقه اول رنگ می‌زنه، بعد یه حرکت مورب می‌کنه. به جای چهار دور، پنج دور نوشتی. دور پنجم چی می‌شه؟',
      'The field is 5 by 5. Each round paints a tile, then makes a diagonal move. You wrote five rounds instead of four. What happens in the fifth?',
      [
        ['گوشه رنگ می‌شه و بکسی می‌خوره به لبه', 'It paints the corner and runs into the edge', true],
        [
          'گوشه بی‌رنگ می‌مونه و بکسی می‌خوره به لبه',
          'It runs into the edge, and the corner stays blank',
        ],
        ['یه خونه‌ی ششم بیرون زمین رنگ می‌شه', 'It paints a sixth tile outside the field'],
        ['بکسی برمی‌گرده و خونه‌ی اول رنگ می‌شه', 'It goes back and paints the first tile again'],
      ],
    ),
  ],
  10: [
    makeQuizQuestion(
      'سه تا کمد مثل همن و کار هر کدوم پنج خطه. با حلقه، برنامه‌ات روی هم چند خط می‌شه؟',
      'Three lockers are all alike, and each takes five lines. With a loop, how many lines does your program have in all?',
      [
        ['۶', '6', true],
        ['۵', '5'],
        ['۸', '8'],
        ['۱۵', '15'],
      ],
    ),
    makeQuizQuestion(
      'هر دور حلقه با رفتن به جلو توی راهرو شروع می‌شه. وقتی کار یه کمد تموم شد، بکسی باید کجا باشه؟',
      'Each round of your loop begins with a drive along the corridor. Where must Bexi be when she has finished a locker?',
      [
        ['توی راهرو، رو به ته راهرو', 'In the corridor, facing along it', true],
        ['توی راهرو، رو به همین کمد', 'In the corridor, facing this locker'],
        ['توی راهرو، پشت به همین کمد', 'In the corridor, facing away from this locker'],
        ['توی همین کمد، رو به درش', 'In this locker, facing its door'],
      ],
    ),
    makeQuizQuestion(
      'دو تا قاب ۳ در ۳ کنار همن و بینشون یه ستون خالیه. از گوشه‌ی اول این قاب تا همون گوشه‌ی قاب بعدی چند قدمه؟',
      'Two frames of 3 by 3 tiles stand side by side, with one free column between them. How many steps is it from the first corner of one to the same corner of the other?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۵', '5'],
        ['۱', '1'],
      ],
    ),
  ],
  11: [
    makeQuizQuestion(
      'شش تا صدف یه خونه در میون افتاده‌ن و اولی زیر پای بکسیه. چند بار «جلو(۲)» لازمه تا به آخری برسه؟',
      'Six shells lie on every other tile, and the first is under Bexi. How many times does she need "forward(2)" to reach the last?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۱۰', '10'],
        ['۱۲', '12'],
      ],
    ),
    makeQuizQuestion(
      'یه ردیف نُه تا خونه داره. از خونه‌ی اول، یکی در میون رنگشون می‌کنی. چند تا رنگی می‌شه؟',
      'A row has nine tiles. You paint every other one, beginning with the first. How many tiles are painted?',
      [
        ['۵', '5', true],
        ['۴', '4'],
        ['۳', '3'],
        ['۹', '9'],
      ],
    ),
    makeQuizQuestion(
      'توی ردیف بالا ستون‌های ۰ و ۲ و ۴ رنگی‌ان. ردیف پایین همون الگو رو داره، یه خونه جلوتر. کدوم ستون‌هاش رنگی‌ان؟',
      'In the upper row, columns 0, 2 and 4 are painted. The lower row has the same pattern, moved on by one tile. Which of its columns are painted?',
      [
        ['۱ و ۳ و ۵', '1, 3 and 5', true],
        ['۰ و ۲ و ۴', '0, 2 and 4'],
        ['۲ و ۴ و ۶', '2, 4 and 6'],
        ['۱ و ۲ و ۳', '1, 2 and 3'],
      ],
    ),
  ],
  12: [
    makeQuizQuestion(
      'بکسی اول یه قاب آبی می‌کشه، بعد یه خط نارنجی از گوشه تا گوشه‌ی همون قاب. گوشه‌ای که خط ازش شروع شده چه رنگیه؟',
      'Bexi paints a blue frame first, then an orange line from corner to corner of it. Which colour is the corner where the line begins?',
      [
        ['نارنجی', 'Orange', true],
        ['آبی', 'Blue'],
        ['نصف آبی، نصف نارنجی', 'Half blue, half orange'],
        ['بی‌رنگ', 'No colour'],
      ],
    ),
    makeQuizQuestion(
      'سینما هفت تا ردیف داره و حلقه‌ات توی هر دور دو تا ردیف می‌کشه. چند دور می‌نویسی و چند ردیف بعد از حلقه؟',
      'A cinema has seven rows, and your loop paints two rows a round. How many rounds do you write, and how many rows after the loop?',
      [
        ['۳ دور و ۱ ردیف', '3 rounds and 1 row', true],
        ['۴ دور و ۰ ردیف', '4 rounds and 0 rows'],
        ['۳ دور و ۲ ردیف', '3 rounds and 2 rows'],
        ['۷ دور و ۰ ردیف', '7 rounds and 0 rows'],
      ],
    ),
    makeQuizQuestion(
      'یه صفحه‌ی شطرنجی پنج تا ردیف شش‌خونه‌ای داره و توی هر ردیف سه تا خونه قرمزه. روی هم چند تا خونه قرمزه؟',
      'A checkerboard has five rows of six tiles, and three tiles in each row are red. How many red tiles are there in all?',
      [
        ['۱۵', '15', true],
        ['۱۸', '18'],
        ['۱۲', '12'],
        ['۳۰', '30'],
      ],
    ),
  ],
  13: [
    makeQuizQuestion(
      'بکسی رو به بالاست و جلوش سه تا خونه‌ی بازه، بعد دیوار. توی هر دور اگه جلوش دیوار بود می‌پیچه به چپ، بعد یه قدم می‌ره. بعد از چهار دور کجاست؟',
      'Bexi is facing up. Ahead are three free tiles, then a wall. In each round she turns left if a wall is ahead, then takes one step. Where is she after four rounds?',
      [
        ['۳ خونه بالاتر، ۱ خونه چپ‌تر', '3 tiles up, 1 to the left', true],
        ['۳ خونه بالاتر، ۰ خونه چپ‌تر', '3 tiles up, 0 to the left'],
        ['۲ خونه بالاتر، ۲ خونه چپ‌تر', '2 tiles up, 2 to the left'],
        ['۴ خونه بالاتر، ۰ خونه چپ‌تر', '4 tiles up, 0 to the left'],
      ],
    ),
    makeQuizQuestion(
      'یه ردیف خالی ستون‌های ۰ تا ۴ رو داره. بکسی از ستون ۰ راه می‌افته و هر وقت «جلو_دیوار» درست بود، می‌پیچه. توی کدوم ستون می‌پیچه؟',
      'An empty row has the columns 0 to 4. Bexi sets out in column 0 and turns as soon as "front_is_wall" is true. In which column does she turn?',
      [
        ['ستون ۴', 'Column 4', true],
        ['ستون ۳', 'Column 3'],
        ['ستون ۵', 'Column 5'],
        ['هیچ ستونی', 'No column'],
      ],
    ),
    makeQuizQuestion(
      'جلوی بکسی بازه. زیر «اگر جلو_دیوار:» یه «راست» تو رفته و بعدش، سر خط، یه «جلو» هست. بکسی چی کار می‌کنه؟',
      'The way ahead is clear. "right" is indented below "if front_is_wall:", and "forward" follows, not indented. What does Bexi do?',
      [
        ['فقط می‌ره جلو', 'She only drives forward', true],
        ['می‌پیچه و می‌ره جلو', 'She turns and drives forward'],
        ['هیچ کاری نمی‌کنه', 'She does nothing at all'],
      ],
    ),
  ],
  14: [
    makeQuizQuestion(
      'جلوی بکسی پنج تا خونه‌ی بازه، بعد دیوار. «تا_وقتی جلو_باز:» با یه «جلو» اجرا می‌شه. شرطش چند بار پرسیده می‌شه؟',
      'There are five free tiles ahead of Bexi, then a wall. "while front_is_clear:" runs with one "forward" in its body. How many times is the condition asked?',
      [
        ['۶', '6', true],
        ['۵', '5'],
        ['۴', '4'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'باز هم پنج خونه‌ی باز و بعد دیوار، ولی این بار توی بدنه‌ی «تا_وقتی جلو_باز:» دو تا «جلو» هست. بکسی چند بار می‌خوره به دیوار؟',
      'Five free tiles again, then a wall, but this time the body of "while front_is_clear:" has two lines of "forward". How many times does Bexi run into the wall?',
      [
        ['۱', '1', true],
        ['۰', '0'],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'بکسی سر یه ردیف وایساده. بدنه‌ی «تا_وقتی جلو_باز:» اول «جلو» داره، بعد «رنگ_کن». کدوم خونه‌ی ردیف بی‌رنگ می‌مونه؟',
      'Bexi is at the beginning of a row. The body of "while front_is_clear:" is "forward", then "paint". Which tile of the row stays unpainted?',
      [
        ['فقط اولی', 'Only the first', true],
        ['فقط آخری', 'Only the last'],
        ['اولی و آخری', 'The first and the last'],
        ['هیچ‌کدوم', 'None of them'],
      ],
    ),
  ],
  15: [
    makeQuizQuestion(
      'هدف وسط یه راهروی درازه و بکسی سر راهرو وایساده. با کدوم حلقه درست روی هدف می‌مونه؟',
      'The target is in the middle of a long corridor, and Bexi is at one end. Which loop stops her on the target?',
      [
        ['تا_وقتی نه روی_هدف:', 'while not on_target:', true],
        ['تا_وقتی روی_هدف:', 'while on_target:'],
        ['تا_وقتی جلو_باز:', 'while front_is_clear:'],
        ['تا_وقتی نه جلو_باز:', 'while not front_is_clear:'],
      ],
    ),
    makeQuizQuestion(
      'هدف سه قدم جلوتر از بکسیه. یکی «نه» رو جا انداخته و نوشته «تا_وقتی روی_هدف: جلو». بکسی آخرش کجاست؟',
      'The target is three steps ahead of Bexi. Somebody forgot the "not" and wrote "while on_target: forward". Where does Bexi end?',
      [
        ['همون‌جا که بود', 'Where she was before', true],
        ['روی هدف', 'On the target'],
        ['یه خونه بعد از هدف', 'One tile past the target'],
        ['ته راهرو', 'At the end of the corridor'],
      ],
    ),
    makeQuizQuestion(
      'جلوی بکسی هفت تا خونه‌ی بازه و هدف سومیشه. با «تا_وقتی جلو_باز:» چند خونه از هدف رد می‌شه؟',
      'There are seven free tiles ahead of Bexi, and the third of them is the target. How far past the target does "while front_is_clear:" take her?',
      [
        ['۴ خونه', '4 tiles', true],
        ['۳ خونه', '3 tiles'],
        ['۵ خونه', '5 tiles'],
        ['۷ خونه', '7 tiles'],
      ],
    ),
  ],
  16: [
    makeQuizQuestion(
      'جلوی بکسی دیواره و بقیه‌ی دورش بازه. با کدوم بدنه بعد از «تا_وقتی جلو_دیوار:» می‌تونه راه بیفته؟',
      'There is a wall ahead of Bexi, and all her other sides are clear. Which body of "while front_is_wall:" lets her drive on afterwards?',
      [
        ['راست', 'right', true],
        ['راست(۴)', 'right(4)'],
        ['جلو', 'forward'],
        ['رنگ_کن("آبی")', 'paint("blue")'],
      ],
    ),
    makeQuizQuestion(
      'بکسی توی گوشه‌ی بالا و چپ نقشه‌ست، رو به بالا. توی بدنه‌ی «تا_وقتی جلو_دیوار:» فقط یه «چپ» هست. چند بار می‌پیچه؟',
      'Bexi is in the top left corner of the map, facing up. The body of "while front_is_wall:" is just "left". How many times does she turn?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۳', '3'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'هدف پنج قدم جلوتره. بدنه‌ی «تا_وقتی نه روی_هدف:» اول «رنگ_کن» داره، بعد «جلو». چند تا خونه رنگ می‌شه؟',
      'The target is five steps ahead. The body of "while not on_target:" is "paint", then "forward". How many tiles get painted?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۴', '4'],
        ['۱', '1'],
      ],
    ),
  ],
  17: [
    makeQuizQuestion(
      'بکسی «شروع_رنگ» رو اجرا می‌کنه و چهار قدم می‌ره. چند تا خونه رنگ می‌شه؟',
      'Bexi runs "start_paint" and takes four steps. How many tiles get painted?',
      [
        ['۵', '5', true],
        ['۴', '4'],
        ['۳', '3'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'قلم‌مو از خونه‌ی اول روی زمینه. بکسی چهار قدم می‌ره، می‌پیچه و سه قدم دیگه می‌ره. چند تا خونه رنگ می‌شه؟',
      'The brush is down from the first tile on. Bexi takes four steps, turns and takes three more. How many tiles get painted?',
      [
        ['۸', '8', true],
        ['۷', '7'],
        ['۹', '9'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'راهت دو تا ضلع داره و هر ضلع یه حلقه. فقط ضلع دوم و گوشه‌ی بینشون باید رنگ بشه. «شروع_رنگ» رو کجا می‌نویسی؟',
      'Your way has two sides, with one loop for each. Only the second side and the corner between them should be painted. Where does "start_paint" go?',
      [
        ['بین دو تا حلقه', 'Between the two loops', true],
        ['قبل از حلقه‌ی اول', 'Before the first loop'],
        ['توی حلقه‌ی اول', 'Inside the first loop'],
        ['بعد از حلقه‌ی دوم', 'After the second loop'],
      ],
    ),
  ],
  18: [
    makeQuizQuestion(
      'جلوی بکسی سه تا خونه‌ی بازه، بعد دیوار. توی هر دور اگه راه باز بود یه قدم می‌ره، وگرنه می‌پیچه. توی چهار دور چند قدم می‌ره؟',
      'There are three free tiles ahead of Bexi, then a wall. In each round she takes a step if the way is clear, else she turns. How many steps does she take in four rounds?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'تا هدف شش قدم و دو تا پیچه. توی هر دور بکسی یا یه قدم می‌ره یا می‌پیچه. چند دور لازمه؟',
      'The way to the target has six steps and two turns. In each round Bexi either steps or turns. How many rounds does it take?',
      [
        ['۸', '8', true],
        ['۶', '6'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'بکسی داره می‌ره به طرف چپ نقشه. «چپ_باز» کدوم خونه رو نگاه می‌کنه؟',
      'Bexi is driving towards the left side of the map. Which tile does "left_is_clear" look at?',
      [
        ['خونه‌ی پایینی', 'The tile below her', true],
        ['خونه‌ی بالایی', 'The tile above her'],
        ['خونه‌ی جلویی', 'The tile ahead of her'],
      ],
    ),
  ],
  19: [
    makeQuizQuestion(
      'سر یه راه هشت‌قدمی سه تا جواهر افتاده. بکسی بعد از هر قدم «اگر روی_آیتم:» رو می‌پرسه. روی هم چند بار می‌پرسه؟',
      'Three gems lie on a way of eight steps. Bexi asks "if on_item:" after every step. How many times does she ask in all?',
      [
        ['۸', '8', true],
        ['۳', '3'],
        ['۹', '9'],
        ['۱۱', '11'],
      ],
    ),
    makeQuizQuestion(
      'بکسی روی یه جواهره و همین الان برش داشت. حالا کدوم حسگر درسته؟',
      'Bexi was on a gem and has just picked it up. Which sensor is true now?',
      [
        ['دست_پر', 'holding', true],
        ['روی_آیتم', 'on_item'],
        ['هر دو', 'Both'],
      ],
    ),
    makeQuizQuestion(
      'یه جواهر دو قدم جلوتره و یکی پنج قدم. «تا_وقتی نه دست_پر:» یه قدم می‌ره و اگه جواهری بود برش می‌داره. حلقه کجا تموم می‌شه؟',
      'One gem is two steps ahead, another is five. "while not holding:" takes a step and picks up a gem if there is one. Where does the loop end?',
      [
        ['۲ قدم جلوتر', '2 steps ahead', true],
        ['۳ قدم جلوتر', '3 steps ahead'],
        ['۵ قدم جلوتر', '5 steps ahead'],
      ],
    ),
  ],
  20: [
    makeQuizQuestion(
      'خونه‌های ۱ و ۳ و ۶ یه ردیف شش‌خونه‌ای جواهر دارن و بکسی روی اولین خونه‌ست. تا وقتی جلوش بازه، اول زیر پاش رو نگاه می‌کنه، بعد یه قدم می‌ره. کدوم جواهر جا می‌مونه؟',
      'In a row of six tiles there are gems on tiles 1, 3 and 6. Bexi is on tile 1. While the way is clear, she looks under herself, then takes a step. Which gem does she miss?',
      [
        ['جواهر خونه‌ی ۶', 'The one on tile 6', true],
        ['جواهر خونه‌ی ۳', 'The one on tile 3'],
        ['جواهر خونه‌ی ۱', 'The one on tile 1'],
        ['هیچ‌کدوم', 'None of them'],
      ],
    ),
    makeQuizQuestion(
      'همون ردیف، ولی این بار توی هر دور اول یه قدم می‌ره، بعد زیر پاش رو نگاه می‌کنه. حالا کدوم جا می‌مونه؟',
      'The same row, but now she takes a step first and looks under herself afterwards. Which gem does she miss this time?',
      [
        ['جواهر خونه‌ی ۱', 'The one on tile 1', true],
        ['جواهر خونه‌ی ۳', 'The one on tile 3'],
        ['جواهر خونه‌ی ۶', 'The one on tile 6'],
        ['هیچ‌کدوم', 'None of them'],
      ],
    ),
    makeQuizQuestion(
      'راهت دو تا ضلع داره، هر کدوم با یه حلقه: زیر پات رو نگاه کن، بعد یه قدم برو. جواهر سر گوشه رو کدوم حلقه برمی‌داره؟',
      'Your way has two sides with a loop for each: look under Bexi, then take a step. Which loop picks up the gem on the corner?',
      [
        ['حلقه‌ی دوم', 'The second loop', true],
        ['حلقه‌ی اول', 'The first loop'],
        ['هر دو حلقه', 'Both loops'],
        ['هیچ‌کدوم', 'Neither of them'],
      ],
    ),
  ],
  21: [
    makeQuizQuestion(
      'جلوی بکسی این‌ها هست: جواهر دو قدم جلوتر، خونه‌ی آبی چهار قدم، هدف شش قدم و بعد از هشت قدم دیوار. با «تا_وقتی نه روی_رنگ: جلو» چند قدم می‌ره؟',
      'Ahead of Bexi there is a gem after two steps, a blue tile after four, the target after six and a wall after eight. How many steps does "while not on_paint: forward" take?',
      [
        ['۴', '4', true],
        ['۲', '2'],
        ['۶', '6'],
        ['۸', '8'],
      ],
    ),
    makeQuizQuestion(
      'یه جواهر دو قدم جلوتره و یکی پنج قدم. «تا_وقتی نه روی_آیتم: جلو» رو دو بار پشت هم نوشتی، بدون «بردار». بکسی آخرش چند قدم جلوتره؟',
      'One gem is two steps ahead, another is five. You wrote "while not on_item: forward" two times in a row, without a "pick_up". How far ahead does Bexi end?',
      [
        ['۲ قدم', '2 steps', true],
        ['۵ قدم', '5 steps'],
        ['۳ قدم', '3 steps'],
        ['۷ قدم', '7 steps'],
      ],
    ),
    makeQuizQuestion(
      'جواهر سه قدم جلوتره. توی بدنه‌ی «تا_وقتی نه روی_آیتم:» هم «جلو» نوشتی، هم «بردار». چی می‌شه؟',
      'A gem is three steps ahead. In the body of "while not on_item:" you wrote "forward" and also "pick_up". What happens?',
      [
        ['بعد از قدم اول خطا می‌ده', 'It fails after the first step', true],
        ['جواهر رو برمی‌داره و وایمیسته', 'It takes the gem and stops'],
        ['جواهر رو برمی‌داره و باز می‌ره', 'It takes the gem and drives on'],
        ['یه خونه قبل از جواهر وایمیسته', 'It stops one tile before the gem'],
      ],
    ),
  ],
  22: [
    makeQuizQuestion(
      'زنجیره‌ات اول می‌پرسه جلو بازه، بعد راست؛ وگرنه می‌پیچه به چپ. الان هم جلوی بکسی بازه، هم سمت راستش. چی کار می‌کنه؟',
      'Your chain asks first for the way ahead, then for the right side, else it turns left. Just now, both ahead and the right side are clear. What does Bexi do?',
      [
        ['یه قدم می‌ره جلو', 'She takes a step', true],
        ['می‌پیچه به راست', 'She turns right'],
        ['یه قدم می‌ره و می‌پیچه', 'She takes a step and turns'],
      ],
    ),
    makeQuizQuestion(
      'همون زنجیره توی یه حلقه‌ست. فقط سمت چپ بکسی بازه. چند دور طول می‌کشه تا بره توی خونه‌ی سمت چپش؟',
      "The same chain is in a loop. Only the tile on Bexi's left is clear. How many rounds does it take until she is on it?",
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'به جای زنجیره دو تا «اگر» جدا نوشتی: جلو باز بود، برو؛ راست باز بود، بپیچ به راست. بکسی وسط یه اتاق بزرگ و خالیه. توی یه دور چی کار می‌کنه؟',
      'Instead of a chain you wrote two separate ifs: ahead is clear, take a step; the right side is clear, turn right. Bexi is in the middle of a big empty room. What does she do in one round?',
      [
        ['یه قدم می‌ره و می‌پیچه', 'She takes a step and turns', true],
        ['فقط یه قدم می‌ره', 'She only takes a step'],
        ['فقط می‌پیچه', 'She only turns'],
      ],
    ),
  ],
  23: [
    makeQuizQuestion(
      'از هشت تا صندوق سه تاش جواهر داره. هر صندوق یا خالی می‌شه یا، اگه چیزی توش نبود، قرمز. چند تا قرمز می‌شه؟',
      'Three of eight boxes hold a gem. Each box either gets emptied or, if there is nothing in it, painted red. How many turn red?',
      [
        ['۵', '5', true],
        ['۴', '4'],
        ['۳', '3'],
        ['۸', '8'],
      ],
    ),
    makeQuizQuestion(
      'یه اتاق خالی پنج خونه پهنا و سه خونه بلندی داره و بکسی توی یه گوشه‌شه. چهار بار تا دیوار می‌ره و می‌پیچه، یعنی یه دور کامل. چند قدم می‌شه؟',
      'An empty room is five tiles wide and three tiles high, and Bexi is in a corner. Four times she drives up to the wall and turns, which takes her once around. How many steps is that?',
      [
        ['۱۲', '12', true],
        ['۱۶', '16'],
        ['۸', '8'],
        ['۱۵', '15'],
      ],
    ),
    makeQuizQuestion(
      'توی یه «تکرار(۴):» نوشتی: تا وقتی جلوت بازه برو، بعد بپیچ. حالا اتاق دو برابر بزرگ‌تره. چی رو عوض می‌کنی تا باز یه دور کامل بزنه؟',
      'Inside "for i in range(4):" you wrote: drive while the way is clear, then turn. Now the room is twice as big. What do you change so that Bexi still goes once around?',
      [
        ['هیچی رو', 'Nothing', true],
        ['عدد ۴ رو به ۸', 'The 4, to 8'],
        ['تعداد پیچ‌ها رو', 'The number of turns'],
        ['شرط «تا_وقتی» رو', 'The condition of the while'],
      ],
    ),
  ],
  24: [
    makeQuizQuestion(
      'بکسی با قانون دست راست می‌ره و می‌رسه به یه چهارراه: چپ، جلو و راستش همه بازن. کدوم راه رو می‌ره؟',
      'Bexi follows the right-hand rule and comes to a crossing: left, ahead and right are all clear. Which way does she take?',
      [
        ['راست', 'Right', true],
        ['جلو', 'Ahead'],
        ['چپ', 'Left'],
      ],
    ),
    makeQuizQuestion(
      'بکسی ته یه بن‌بسته: جلو و هر دو طرفش دیواره. قانون دست راست چند بار می‌پیچونتش تا بتونه برگرده؟',
      'Bexi is in a dead end, with walls ahead and on both sides. How many times does the right-hand rule turn her before she can drive out?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'یکی ترتیب رو عوض کرده: اول جلو رو می‌پرسه، بعد راست رو. راهرو صافه و هدف توی یه راه فرعی سمت راسته. سر راه فرعی چی می‌شه؟',
      'Somebody changed the order: first ahead, then the right side. The corridor is straight, and the target is in a side passage on the right. What happens at the passage?',
      [
        ['بکسی از جلوش رد می‌شه', 'Bexi drives past it', true],
        ['بکسی می‌پیچه توش', 'Bexi turns into it'],
        ['بکسی جلوش وایمیسته', 'Bexi stops in front of it'],
      ],
    ),
  ],
  25: [
    makeQuizQuestion(
      'بالای برنامه نوشتی «راه = ۱» و خط بعدش «راه = ۲». بعد «چاپ(راه)» اجرا می‌شه. چی چاپ می‌شه؟',
      'At the top you wrote "way = 1" and on the next line "way = 2". Then "print(way)" runs. What does it print?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'مقدار «راه» ۲ شده. برنامه می‌گه اگه راه ۱ بود از بالای دیوار برو، وگرنه از پایینش. بکسی از کجا می‌ره؟',
      'The variable "way" is 2. The program says: if way is 1, pass above the wall, else below it. Where does Bexi go?',
      [
        ['از پایین دیوار', 'Below the wall', true],
        ['از بالای دیوار', 'Above the wall'],
        ['اول بالا، بعد پایین', 'First above, then below'],
      ],
    ),
    makeQuizQuestion(
      'مقدار «جواهر» ۳ شده. «چاپ("تعداد:", جواهر)» چی چاپ می‌کنه؟',
      'The variable "gems" is 3. What does "print("count:", gems)" print?',
      [
        ['تعداد: ۳', 'count: 3', true],
        ['تعداد: جواهر', 'count: gems'],
        ['فقط ۳', 'only 3'],
      ],
    ),
  ],
  26: [
    makeQuizQuestion(
      'بکسی سه تا جواهر برداشت. بعد از اولی نوشتی «امتیاز = ۱» و بعد از دومی «امتیاز = ۲». بعد از سومی یادت رفت. امتیاز آخر چنده؟',
      'Bexi picked up three gems. After the first you wrote "score = 1", after the second "score = 2". After the third you forgot. What is the final score?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'چهار تا جواهر سر راهه و بعد از هر کدوم همین خط هست: «امتیاز = ۱». امتیاز آخر چنده؟',
      'There are four gems on the way, and each is followed by the same line, "score = 1". What is the final score?',
      [
        ['۱', '1', true],
        ['۴', '4'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'برنامه اول صفر رو چاپ می‌کنه، بعد از هر جواهر مقدار تازه رو و آخر سر نتیجه رو. سه تا جواهر هست. روی هم چند خط چاپ می‌شه؟',
      'A program prints the 0 at first, the new value after each gem, and the result at the end. There are three gems. How many lines does it print in all?',
      [
        ['۵', '5', true],
        ['۴', '4'],
        ['۳', '3'],
      ],
    ),
  ],
  27: [
    makeQuizQuestion(
      'نقشه شش تا ردیف داره و بکسی توی بالاترین ردیفه. «positionY» چنده؟',
      'A map has six rows, and Bexi is in the top one. What is "positionY"?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'بکسی از ستون ۳ داره می‌ره به طرف ستون ۹. با «تا_وقتی positionX < ۷: جلو» چند قدم می‌ره؟',
      'Bexi is in column 3 and drives towards column 9. How many steps does "while positionX < 7: forward" take?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'بین بکسی و دیوار سه تا خونه‌ی خالیه. «جلو_فاصله» چنده؟',
      'There are three empty tiles between Bexi and the wall. What is "distanceFront"?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۲', '2'],
      ],
    ),
  ],
  28: [
    makeQuizQuestion(
      'پرچم «کلید» با برداشتن جواهر از ۰ می‌شه ۱. بکسی از کنار جواهر رد شد و برش نداشت. رسید به «اگر کلید == ۱:» که زیرش نوشته «چپ». چی کار می‌کنه؟',
      'The flag "key" goes from 0 to 1 when the gem is picked up. Bexi drove past the gem without taking it. Now she comes to "if key == 1:" with "left" below it. What does she do?',
      [
        ['نمی‌پیچه و ادامه می‌ده', 'She goes on without a turn', true],
        ['می‌پیچه به چپ', 'She turns left'],
        ['برمی‌گرده سراغ جواهر', 'She goes back for the gem'],
      ],
    ),
    makeQuizQuestion(
      'دو تا پرچم داری و هر کدوم یا ۰ می‌شه یا ۱، یعنی چهار حالت. در فقط وقتی باز می‌شه که هر دو ۱ باشن. توی چند حالت باز می‌شه؟',
      'Each of your two flags is 0 or 1, which makes four cases. The door opens only if both are 1. In how many cases does it open?',
      [
        ['۱', '1', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'یه دور زمین ۱۶ تا خونه داره. بکسی خونه‌ی زیر پاش رو رنگ کرد و همون‌جا رسید به «تا_وقتی نه روی_رنگ:». حلقه چند دور اجرا می‌شه؟',
      'A lap around the field has 16 tiles. Bexi paints the tile under her and, still on it, comes to "while not on_paint:". How many rounds does the loop run?',
      [
        ['۰', '0', true],
        ['۱', '1'],
        ['۱۶', '16'],
      ],
    ),
  ],
  29: [
    makeQuizQuestion(
      'راه سه تا تکه داره و سر هر تکه شماره‌اش چاپ می‌شه. فقط ۱ و ۲ چاپ شد و بکسی وایساد. توی کدوم تکه گیر کرده؟',
      'A route has three legs, and each prints its number when it begins. Only 1 and 2 were printed, then Bexi stopped. On which leg is she stuck?',
      [
        ['دومی', 'The second', true],
        ['اولی', 'The first'],
        ['سومی', 'The third'],
      ],
    ),
    makeQuizQuestion(
      'بکسی هفت قدم می‌ره و بعد از هر قدم یا «جواهر» چاپ می‌شه یا «خالی». سر راه دو تا جواهره. «خالی» چند بار چاپ می‌شه؟',
      'Bexi takes seven steps, and each one prints either "gem" or "empty". There are two gems on the way. How many times is "empty" printed?',
      [
        ['۵', '5', true],
        ['۷', '7'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'شمارنده باید بعد از هر جواهر یکی بیشتر بشه. این‌ها چاپ شد: ۱، ۲، ۲، ۳. بعد از کدوم جواهر عوض نشده؟',
      'A counter should grow by one after every gem. This was printed: 1, 2, 2, 3. After which gem did it stay the same?',
      [
        ['سومی', 'The third', true],
        ['دومی', 'The second'],
        ['چهارمی', 'The fourth'],
      ],
    ),
  ],
  30: [
    makeQuizQuestion(
      'شمارنده از ۰ شروع می‌شه. بعد از هر جواهر دو تا «اگر» جدا پشت هم میان: اگه ۰ بود بشه ۱؛ اگه ۱ بود بشه ۲. بعد از اولین جواهر چنده؟',
      'The counter is 0. Each gem is followed by two separate ifs: if it is 0, make it 1; if it is 1, make it 2. What is it after the first gem?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'حالا یه زنجیره‌ست: اگه ۰ بود بشه ۱، وگرنه اگه ۱ بود بشه ۲. ولی سر راه سه تا جواهره. شمارنده آخرش چنده؟',
      'Now it is a chain: if it is 0, make it 1, else if it is 1, make it 2. But there are three gems on the way. What is the counter in the end?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'تا دیوار شش تا خونه‌ی خالیه. بکسی با «تا_وقتی جلو_فاصله > ۱: جلو» می‌ره. وقتی وایمیسته، چند تا خونه‌ی خالی تا دیوار مونده؟',
      'There are six empty tiles up to the wall. Bexi runs "while distanceFront > 1: forward". When she stops, how many empty tiles are there between her and the wall?',
      [
        ['۱', '1', true],
        ['۰', '0'],
        ['۲', '2'],
      ],
    ),
  ],
  31: [
    makeQuizQuestion(
      'یه ردیف هشت تا خونه داره و بکسی روی اولیه. هشت بار خونه رو رنگ می‌کنه و یه قدم می‌ره. آخرش کجاست؟',
      'A row has eight tiles, and Bexi is on the first. Eight times she paints a tile and takes a step. Where does she end?',
      [
        ['روی خونه‌ی ۸', 'On tile 8', true],
        ['روی خونه‌ی ۷', 'On tile 7'],
        ['روی خونه‌ی ۱', 'On tile 1'],
        ['بیرون نقشه', 'Off the map'],
      ],
    ),
    makeQuizQuestion(
      'توی یه زمین ۵ در ۵، بکسی فقط خونه‌های کنار لبه رو رنگ می‌کنه. چند تا خونه می‌شه؟',
      'The field is 5 by 5, and Bexi paints only the tiles along the edge. How many are there?',
      [
        ['۱۶', '16', true],
        ['۲۰', '20'],
        ['۱۲', '12'],
        ['۲۵', '25'],
      ],
    ),
    makeQuizQuestion(
      'ضلع قاب بیرونی هفت تا خونه‌ست. قاب بعدی درست توی همونه. ضلع اون چند تا خونه‌ست؟',
      'The sides of the outer frame are seven tiles long. The next frame lies just inside it. How long are its sides?',
      [
        ['۵ خونه', '5 tiles', true],
        ['۶ خونه', '6 tiles'],
        ['۴ خونه', '4 tiles'],
        ['۷ خونه', '7 tiles'],
      ],
    ),
  ],
  32: [
    makeQuizQuestion(
      'روی قرمز می‌پیچی به راست، روی آبی به چپ. بکسی رو به بالاست. اول از روی یه خونه‌ی قرمز رد می‌شه، بعد از روی یه خونه‌ی آبی. حالا رو به کدوم طرفه؟',
      'Red means turn right, blue means turn left. Bexi is facing up. She crosses a red tile first, then a blue one. Which way does she face now?',
      [
        ['بالا', 'Up', true],
        ['پایین', 'Down'],
        ['راست', 'Right'],
        ['چپ', 'Left'],
      ],
    ),
    makeQuizQuestion(
      'از ده تا خونه‌ی یه راه، دو تا قرمزه و یکی آبی. شاخه‌ی «وگرنه» بقیه رو زرد می‌کنه. چند تا زرد می‌شه؟',
      'Of the ten tiles of a way, two are red and one is blue. The "else" paints the others yellow. How many turn yellow?',
      [
        ['۷', '7', true],
        ['۸', '8'],
        ['۳', '3'],
        ['۱۰', '10'],
      ],
    ),
    makeQuizQuestion(
      '«جلو» رو اشتباهی زیر «اگر روی_قرمز:» نوشتی، نه بعد از شرط‌ها. بکسی روی یه خونه‌ی بی‌رنگه. توی این دور چی کار می‌کنه؟',
      'By mistake you wrote "forward" below "if on_red:" and not after the conditions. Bexi is on a tile without paint. What does she do in this round?',
      [
        ['از جاش تکون نمی‌خوره', 'She does not move', true],
        ['یه قدم می‌ره جلو', 'She takes a step'],
        ['می‌پیچه به راست', 'She turns right'],
        ['می‌پیچه به چپ', 'She turns left'],
      ],
    ),
  ],
  33: [
    makeQuizQuestion(
      'بکسی با قانون دست چپ می‌ره. سمت چپش دیواره، ولی جلو و راستش بازن. کدوم راه رو می‌ره؟',
      'Bexi follows the left-hand rule. There is a wall on her left, but ahead and the right side are clear. Which way does she take?',
      [
        ['جلو', 'Ahead', true],
        ['راست', 'Right'],
        ['چپ', 'Left'],
        ['عقب', 'Back'],
      ],
    ),
    makeQuizQuestion(
      'برنامه‌ی دست راستت رو کپی کردی و فقط حسگر رو عوض کردی: «چپ_باز». زیرش هنوز نوشته «راست». سر یه راه فرعی سمت چپ، بکسی چی کار می‌کنه؟',
      'You copied your right-hand program and changed only the sensor, to "left_is_clear". Below it, there is still "right". What does Bexi do at a side passage on her left?',
      [
        ['می‌پیچه به راست', 'She turns right', true],
        ['می‌پیچه به چپ', 'She turns left'],
        ['صاف می‌ره جلو', 'She drives straight on'],
        ['همون‌جا وایمیسته', 'She stops there'],
      ],
    ),
    makeQuizQuestion(
      'حلقه‌ات تا هدف ادامه داره و اول هر دور زیر پای بکسی رو نگاه می‌کنه. یه جواهر درست روی خود هدفه. چی می‌شه؟',
      'Your loop runs until the target and looks under Bexi at the top of each round. One gem lies on the target itself. What happens to it?',
      [
        ['جا می‌مونه', 'It stays there', true],
        ['برداشته می‌شه', 'It gets picked up'],
        ['دو بار برداشته می‌شه', 'It gets picked up two times'],
        ['باعث خطا می‌شه', 'It causes an error'],
      ],
    ),
  ],
  34: [
    makeQuizQuestion(
      'چهار تا دودکش کنار همن، هر کدوم سه قدم بلندی. از زیر هر کدوم تا زیر بعدی دو قدمه. بکسی همه رو بالا و پایین می‌ره و زیر آخری تموم می‌کنه. چند قدم می‌شه؟',
      'Four chimneys stand in a row, each three steps high. From below one to below the next it is two steps. Bexi goes up and down all of them and finishes below the last. How many steps is that?',
      [
        ['۳۰', '30', true],
        ['۳۲', '32'],
        ['۲۴', '24'],
        ['۱۸', '18'],
      ],
    ),
    makeQuizQuestion(
      'از زیر هر دودکش تا زیر بعدی دو قدمه، ولی تو آخر مرحله فقط یه قدم نوشتی. مرحله‌ی دوم کجا شروع می‌شه؟',
      'From below one chimney to below the next it is two steps, but you wrote only one at the end of the stage. Where does the second stage begin?',
      [
        ['زیر دیوار بینشون', 'Below the wall between them', true],
        ['زیر دودکش اول', 'Below the first chimney'],
        ['زیر دودکش دوم', 'Below the second chimney'],
        ['زیر دودکش سوم', 'Below the third chimney'],
      ],
    ),
    makeQuizQuestion(
      'جاده چهار تا ردیف داره که یکی در میون از دو سر به هم وصلن. برای رفتن از هر ردیف به بعدی دو بار می‌پیچی. از اول تا آخر جاده چند تا پیچه؟',
      'A road has four rows, joined at one end and then the other. Going from one row to the next takes two turns. How many turns are there from beginning to end?',
      [
        ['۶', '6', true],
        ['۸', '8'],
        ['۴', '4'],
        ['۳', '3'],
      ],
    ),
  ],
  35: [
    makeQuizQuestion(
      'یه ستون پنج‌خونه‌ای و یه ردیف پنج‌خونه‌ای وسط باغ از هم رد می‌شن. روی هم چند تا خونه رنگی می‌شه؟',
      'A column of five tiles and a row of five tiles cross in the middle of a garden. How many tiles are painted in all?',
      [
        ['۹', '9', true],
        ['۱۰', '10'],
        ['۸', '8'],
        ['۲۵', '25'],
      ],
    ),
    makeQuizQuestion(
      'توی یه زمین ۷ در ۷ یه ضربدر از گوشه تا گوشه می‌کشی. چند تا خونه رنگی می‌شه؟',
      'On a field of 7 by 7 tiles you paint an X from corner to corner. How many tiles are painted?',
      [
        ['۱۳', '13', true],
        ['۱۴', '14'],
        ['۱۲', '12'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'بین خط اول و خط دوم چهار تا خونه‌ی خالیه. یادت رفته قبل از رد شدن از اون‌ها «توقف_رنگ» رو بنویسی. چند تا خونه‌ی اضافه رنگ می‌شه؟',
      'There are four empty tiles between the first line and the second. You forgot to write "stop_paint" before crossing them. How many tiles get painted by mistake?',
      [
        ['۴', '4', true],
        ['۵', '5'],
        ['۳', '3'],
        ['۰', '0'],
      ],
    ),
  ],
  36: [
    makeQuizQuestion(
      'بکسی توی هر دور یه ردیف می‌ره و از ردیف بعدی برمی‌گرده. برای شش تا ردیف چند دور لازمه؟',
      'In each round, Bexi goes along one row and comes back along the next. How many rounds do six rows take?',
      [
        ['۳', '3', true],
        ['۶', '6'],
        ['۲', '2'],
        ['۱۲', '12'],
      ],
    ),
    makeQuizQuestion(
      'بکسی از گوشه‌ی بالا و چپ شروع می‌کنه و شش تا ردیف رو یکی می‌ره و یکی برمی‌گرده. آخر کار توی کدوم گوشه‌ست؟',
      'Bexi sets out in the top left corner and sweeps six rows, one there and one back. In which corner does she end?',
      [
        ['پایین و چپ', 'Bottom left', true],
        ['پایین و راست', 'Bottom right'],
        ['بالا و چپ', 'Top left'],
        ['بالا و راست', 'Top right'],
      ],
    ),
    makeQuizQuestion(
      'حلقه‌ات هر خونه رو رنگ می‌کنه و می‌ره جلو تا راه بسته بشه. یادت رفته خونه‌ی آخر رو بعد از حلقه رنگ کنی. توی شش تا ردیف چند تا خونه بی‌رنگ می‌مونه؟',
      'Your loop paints a tile and drives on until the way is blocked. You forgot to paint the last tile after the loop. How many tiles stay blank in six rows?',
      [
        ['۶', '6', true],
        ['۱', '1'],
        ['۳', '3'],
        ['۱۲', '12'],
      ],
    ),
  ],
};
