/*
 * Supplies multiple-choice questions in Persian and English, grouped under the numeric keys 1 to
 * 36 with three questions to a key. It is plain data built once when the module loads: each
 * makeQuizQuestion call takes the Persian prompt, the English prompt and a list of answers, and
 * its result goes straight into the array for that key. An answer is a Persian text, its English
 * counterpart and, on the correct one only, a third element of true. Both languages share that
 * single mark, so the two texts of an answer must keep the same meaning and the two prompts must
 * describe the same situation.
 */
import { makeQuizQuestion } from '../../quiz.ts';
import type { Quizzes } from '../league-week.ts';

/**
 * Keys 31 to 36 line up with the number in the chapter 6 lesson ids: key 33 asks about parcels and
 * the rabbit, as w1-33a to w1-33c do. Changing a number in a prompt means working the marked
 * answer out again, and checking that neither wrong answer becomes right. Under key 31, "repeat 3
 * { paint forward paint forward forward }" moves three tiles a round, so it paints tiles 1 and 2,
 * 4 and 5, 7 and 8, which gives the marked 6. Persian number answers use Persian digits, while
 * repeat counts inside Persian programs stay in Latin digits.
 */
export const LEAGUE1_QUIZZES: Quizzes = {
  1: [
    makeQuizQuestion(
      'یه جاده پنج تا خونه داره. بکسی روی اولیه و هدف روی آخری. چند تا «جلو» لازمه؟',
      'A road has five tiles. Bexi is on the first one and the target is on the last. How many "forward" commands does it take?',
      [
        ['۴', '4', true],
        ['۵', '5'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'هدف چهار قدم جلوتره، ولی تو پنج تا «جلو» گذاشتی. جاده هنوز ادامه داره. بکسی کجا وایمیسته؟',
      'The target is four steps away, but you used "forward" five times. The road goes on and on. Where does Bexi stop?',
      [
        ['یه خونه بعد از هدف', 'One tile past the target', true],
        ['روی هدف', 'On the target'],
        ['یه خونه قبل از هدف', 'One tile before the target'],
      ],
    ),
    makeQuizQuestion(
      'بکسی سه قدم رفت و هنوز دو قدم تا هدف مونده. از اول تا هدف چند قدمه؟',
      'Bexi has taken three steps, and there are two more to go. How many steps is the whole way?',
      [
        ['۵', '5', true],
        ['۳', '3'],
        ['۲', '2'],
      ],
    ),
  ],
  2: [
    makeQuizQuestion(
      'به بکسی می‌گی «راست». کجا می‌ره؟',
      'You tell Bexi "right". Where does she go?',
      [
        ['هیچ‌جا، فقط می‌چرخه', 'Nowhere, she only turns', true],
        ['یه خونه به راست', 'One tile to the right'],
        ['یه خونه به جلو', 'One tile ahead'],
      ],
    ),
    makeQuizQuestion(
      'روی نقشه، بکسی رو به پایین وایساده و به راست می‌پیچه. حالا رو به کدوم طرف نقشه‌ست؟',
      'On the map, Bexi is facing down and turns right. Which side of the map does she face now?',
      [
        ['چپ', 'Left', true],
        ['راست', 'Right'],
        ['بالا', 'Up'],
      ],
    ),
    makeQuizQuestion(
      'چند تا «راست» پشت سر هم بگیم تا بکسی دوباره رو به همون طرف اول باشه؟',
      'How many times in a row do we say "right" until Bexi faces the same way as before?',
      [
        ['۴', '4', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
  ],
  3: [
    makeQuizQuestion(
      'بکسی رو به بالای نقشه‌ست و هدف درست سمت چپشه. اول چی بهش بگیم؟',
      'Bexi is facing up and the target is just beside her, on her left. What do we tell her first?',
      [
        ['چپ', 'left', true],
        ['راست', 'right'],
        ['جلو', 'forward'],
      ],
    ),
    makeQuizQuestion(
      'بکسی می‌پیچه به راست و بعد به چپ، بی‌اون‌که قدمی برداره. حالا رو به کدوم طرفه؟',
      'Bexi turns right and then left, without taking a step. Which way is she facing now?',
      [
        ['همون طرف اول', 'The same way as before', true],
        ['سمت راست', 'To the right'],
        ['سمت چپ', 'To the left'],
      ],
    ),
    makeQuizQuestion(
      'جلوی بکسی دیواره، ولی سمت چپش بازه. با کدوم برنامه می‌ره توی خونه‌ی سمت چپ؟',
      'There is a wall ahead of Bexi, but her left side is open. Which program takes her to the tile on her left?',
      [
        ['چپ جلو', 'left forward', true],
        ['جلو چپ', 'forward left'],
        ['چپ', 'left'],
      ],
    ),
  ],
  4: [
    makeQuizQuestion(
      'یه پله ساختی: «جلو چپ جلو». برای پله‌ی بعدی، بکسی اول باید به کدوم طرف بپیچه؟',
      'You have built one stair: "forward left forward". Which turn does Bexi need before the next stair?',
      [
        ['راست', 'right', true],
        ['چپ', 'left'],
        ['هیچ‌کدوم', 'None'],
      ],
    ),
    makeQuizQuestion(
      'توی هر پله بکسی دو قدم می‌ره. سه تا پله چند قدم می‌شه؟',
      'Bexi takes two steps on every stair. How many steps are three stairs?',
      [
        ['۶', '6', true],
        ['۵', '5'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رسیده به ته خیابون و می‌خواد از ردیف بغلی برگرده. با کدوم برنامه دور می‌زنه؟',
      'Bexi is at the end of the street and wants to come back along the next row. Which program is her U-turn?',
      [
        ['چپ جلو چپ', 'left forward left', true],
        ['چپ جلو راست', 'left forward right'],
        ['چپ چپ', 'left left'],
      ],
    ),
  ],
  5: [
    makeQuizQuestion(
      'از بکسی به جلو بشمر: خونه‌ی اول و دوم بازن و سومی دیواره. چند قدم می‌تونه بره؟',
      'Count the tiles ahead of Bexi: the first and the second are open, the third is a wall. How many steps can she take?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'بکسی می‌خوره به دیوار. بعدش چی می‌شه؟',
      'Bexi runs into a wall. What happens next?',
      [
        [
          'سر جاش می‌مونه و برنامه ادامه پیدا می‌کنه',
          'She stays there and the program goes on',
          true,
        ],
        ['خودش دیوار رو دور می‌زنه و ادامه می‌ده', 'She drives around the wall and goes on'],
        ['برمی‌گرده سر جای اولش و صبر می‌کنه', 'She goes back to the beginning and waits'],
      ],
    ),
    makeQuizQuestion(
      'یه راه پنج قدم و سه تا پیچ داره. راه دوم شش قدم و یه پیچ داره. برنامه‌ی کدوم کوتاه‌تره؟',
      'One way has five steps and three turns. The second way has six steps and one turn. Which one has the shorter program?',
      [
        ['راه دوم', 'The second way', true],
        ['راه اول', 'The first way'],
        ['هر دو یه اندازه‌ان', 'They are the same'],
      ],
    ),
  ],
  6: [
    makeQuizQuestion(
      'بکسی با «جلو جلو راست جلو» چند قدم می‌ره؟',
      'How many steps does Bexi take with "forward forward right forward"?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'روی نقشه، بکسی رو به بالاست و دو بار می‌پیچه به چپ. حالا رو به کدوم طرف نقشه‌ست؟',
      'On the map, Bexi is facing up and turns left two times. Which side of the map does she face now?',
      [
        ['پایین', 'Down', true],
        ['چپ', 'Left'],
        ['بالا', 'Up'],
      ],
    ),
    makeQuizQuestion(
      'برنامه‌ات فقط یه اشتباه داره: یه جا به جای «چپ» گذاشتی «راست». چی رو باید عوض کنی؟',
      'There is just one mistake in your program: in one place you used "right" where "left" belongs. What do you have to change?',
      [
        ['همون یه دستور', 'Only that command', true],
        ['هر چی بعد از اونه', 'Everything after it'],
        ['همه‌ی برنامه', 'The whole program'],
      ],
    ),
  ],
  7: [
    makeQuizQuestion(
      'جواهر سه قدم جلوتره. قبل از «بردار» چند تا «جلو» می‌ذاری؟',
      'A gem is three steps away. How many "forward" commands come before "pick_up"?',
      [
        ['۳', '3', true],
        ['۲', '2'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'جواهر روی خونه‌ی بعدیه. با کدوم برنامه بکسی برش می‌داره؟',
      'There is a gem on the next tile. Which program picks it up?',
      [
        ['جلو بردار', 'forward pick_up', true],
        ['بردار جلو', 'pick_up forward'],
        ['بردار', 'pick_up'],
      ],
    ),
    makeQuizQuestion(
      'بکسی روی خونه‌ی اول یه ردیفه. با «جلو جلو بردار» یه جواهر برمی‌داره. جواهر روی کدوم خونه بوده؟',
      'Bexi is on the first tile of a row. With "forward forward pick_up" she takes a gem. Which tile was it on?',
      [
        ['سومی', 'The third', true],
        ['دومی', 'The second'],
        ['چهارمی', 'The fourth'],
      ],
    ),
  ],
  8: [
    makeQuizQuestion(
      'روی زمین پنج تا سیبه. بکسی دو تا از ردیف بالا برمی‌داره و یکی از ردیف پایین. چند تا هنوز روی زمینه؟',
      'There are five apples on the ground. Bexi takes two from the top row and one from the bottom row. How many are still there?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'توی یه ردیف، یه سیب روی خونه‌ی دومه و یکی روی خونه‌ی چهارم. از یکی تا اون یکی چند قدمه؟',
      'In a row, one apple is on the second tile and one is on the fourth. How many steps is it from one to the other?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'بکسی سر گوشه‌ست و یه جواهر زیر پاشه. کدوم برنامه جواهر رو جا می‌ذاره؟',
      'Bexi is in a corner, and there is a gem under her. Which program leaves the gem behind?',
      [
        ['راست جلو بردار', 'right forward pick_up', true],
        ['راست بردار جلو', 'right pick_up forward'],
        ['بردار راست جلو', 'pick_up right forward'],
      ],
    ),
  ],
  9: [
    makeQuizQuestion(
      'جواهر یه قدم جلوتره و خرگوش دو قدم بعد از اون. با کدوم برنامه جواهر می‌رسه به خرگوش؟',
      'A gem is one step away, and the rabbit is two steps beyond it. Which program brings him the gem?',
      [
        ['جلو بردار جلو جلو بگذار', 'forward pick_up forward forward put_down', true],
        ['بردار جلو جلو جلو بگذار', 'pick_up forward forward forward put_down'],
        ['جلو بردار جلو بگذار جلو', 'forward pick_up forward put_down forward'],
      ],
    ),
    makeQuizQuestion(
      'یه سیب توی دست بکسیه. روی یه هویج وایمیسته و می‌گی «بردار». حالا چی توی دستشه؟',
      'Bexi is holding an apple. She stops on a carrot, and you say "pick_up". What is she holding now?',
      [
        ['هویج', 'The carrot', true],
        ['سیب', 'The apple'],
        ['هر دو', 'Both'],
      ],
    ),
    makeQuizQuestion(
      'سبد چهار قدم جلوتره، ولی بکسی بعد از سه قدم سیب رو گذاشت زمین. سیب کجاست؟',
      'The basket is four steps away, but Bexi put the apple down after three. Where is the apple?',
      [
        ['یه خونه قبل از سبد', 'One tile before the basket', true],
        ['توی سبد', 'In the basket'],
        ['یه خونه بعد از سبد', 'One tile past the basket'],
      ],
    ),
  ],
  10: [
    makeQuizQuestion(
      'بکسی روی خونه‌ی سوم یه ردیفه و می‌گی «رنگ_کن». کدوم خونه رنگی می‌شه؟',
      'Bexi is on the third tile of a row, and you say "paint". Which tile gets the colour?',
      [
        ['سومی', 'The third', true],
        ['چهارمی', 'The fourth'],
        ['اولی', 'The first'],
      ],
    ),
    makeQuizQuestion(
      'با «رنگ_کن جلو جلو رنگ_کن» چند تا خونه رنگی می‌شه؟',
      'How many tiles does "paint forward forward paint" colour?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'خونه‌ی زیر بکسی قرمزه. حالا آبیش می‌کنی. خونه چه رنگی می‌شه؟',
      'The tile under Bexi is red. Now you paint it blue. What colour is it in the end?',
      [
        ['آبی', 'Blue', true],
        ['بنفش', 'Purple'],
        ['قرمز', 'Red'],
      ],
    ),
  ],
  11: [
    makeQuizQuestion(
      'بکسی سه تا خونه رو زرد کرده و روی آخری وایساده. می‌گی «پاک_رنگ». حالا چند تا خونه زرده؟',
      'Bexi has painted three tiles yellow and is on the last one. You say "erase_paint". How many tiles are yellow now?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'دورتادور یه زمین ۳ در ۳ سبزه، ولی وسطش نه. چند تا خونه سبزه؟',
      'A field of 3 by 3 tiles is green all around, but not in the middle. How many tiles are green?',
      [
        ['۸', '8', true],
        ['۹', '9'],
        ['۱۲', '12'],
      ],
    ),
    makeQuizQuestion(
      'یه مربع کوچولو چهار تا خونه داره و بکسی روی یکیشه. چند قدم می‌ره تا همه رو رنگ کنه؟',
      'A little square has four tiles, and Bexi is on one of them. How many steps does she take to paint them all?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۲', '2'],
      ],
    ),
  ],
  12: [
    makeQuizQuestion(
      'بکسی روی یه سیبه. برنامه‌اش اینه: «بردار جلو جلو بگذار». آخرش سیب کجاست؟',
      'Bexi is on an apple. Her program is "pick_up forward forward put_down". Where is the apple in the end?',
      [
        ['دو خونه جلوتر', 'Two tiles further on', true],
        ['سر جای اولش', 'Where it was before'],
        ['یه خونه جلوتر', 'One tile further on'],
      ],
    ),
    makeQuizQuestion(
      'خونه‌ی زیر بکسی باید قرمز بشه و روی خونه‌ی بعدی یه سیبه. کدوم برنامه هر دو کار رو می‌کنه؟',
      'The tile under Bexi should be red, and there is an apple on the next one. Which program does both jobs?',
      [
        ['رنگ_کن جلو بردار', 'paint forward pick_up', true],
        ['جلو رنگ_کن بردار', 'forward paint pick_up'],
        ['رنگ_کن بردار جلو', 'paint pick_up forward'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رسیده به ته کوچه و باید برگرده. با کدوم برنامه رو به راه برگشت می‌شه؟',
      'Bexi has come to the end of a lane and has to go back. Which program makes her face the other way?',
      [
        ['راست راست', 'right right', true],
        ['راست', 'right'],
        ['راست چپ', 'right left'],
      ],
    ),
  ],
  13: [
    makeQuizQuestion(
      'کدوم برنامه همون کار «جلو جلو جلو» رو می‌کنه؟',
      'Which program does the same as "forward forward forward"?',
      [
        ['تکرار 3 { جلو }', 'repeat 3 { forward }', true],
        ['تکرار 2 { جلو }', 'repeat 2 { forward }'],
        ['تکرار 3 { جلو جلو }', 'repeat 3 { forward forward }'],
      ],
    ),
    makeQuizQuestion(
      'با «تکرار 2 { جلو جلو جلو }» بکسی چند قدم می‌ره؟',
      'How many steps does Bexi take with "repeat 2 { forward forward forward }"?',
      [
        ['۶', '6', true],
        ['۵', '5'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'با «تکرار 5 { جلو } راست» بکسی چند بار می‌پیچه؟',
      'How many times does Bexi turn with "repeat 5 { forward } right"?',
      [
        ['۱', '1', true],
        ['۵', '5'],
        ['۶', '6'],
      ],
    ),
  ],
  14: [
    makeQuizQuestion(
      'هر سه قدم یه جواهر هست. توی «تکرار»، قبل از «بردار» چند تا «جلو» می‌ذاری؟',
      'There is a gem at every third step. In the repeat, how many "forward" commands come before "pick_up"?',
      [
        ['۳', '3', true],
        ['۲', '2'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'روی هر خونه‌ی راه یه جواهره. با «تکرار 4 { جلو بردار }» بکسی چند تا برمی‌داره؟',
      'There is a gem on every tile of the road. How many does Bexi take with "repeat 4 { forward pick_up }"?',
      [
        ['۴', '4', true],
        ['۱', '1'],
        ['۸', '8'],
      ],
    ),
    makeQuizQuestion(
      'بکسی روی خونه‌ی اوله و هر دور «تکرار» اینه: «جلو بردار جلو». دور دوم از کدوم خونه شروع می‌شه؟',
      'Bexi is on the first tile, and each round of her repeat is "forward pick_up forward". On which tile does the second round begin?',
      [
        ['سومی', 'The third', true],
        ['دومی', 'The second'],
        ['چهارمی', 'The fourth'],
      ],
    ),
  ],
  15: [
    makeQuizQuestion(
      'با «رنگ_کن تکرار 3 { جلو رنگ_کن }» چند تا خونه رنگی می‌شه؟',
      'How many tiles does "paint repeat 3 { forward paint }" colour?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'با «تکرار 5 { رنگ_کن جلو }» خطت پنج تا خونه داره. حالا هشت تا می‌خوای. عدد «تکرار» چند می‌شه؟',
      'With "repeat 5 { paint forward }" your line has five tiles. Now you want eight. What is the new number?',
      [
        ['۸', '8', true],
        ['۳', '3'],
        ['۱۳', '13'],
      ],
    ),
    makeQuizQuestion(
      'جاده درازه و بکسی «تکرار 4 { رنگ_کن جلو }» رو اجرا می‌کنه. آخرش روی چه خونه‌ای وایمیسته؟',
      'The road is long, and Bexi runs "repeat 4 { paint forward }". What does she stand on in the end?',
      [
        ['یه خونه‌ی بی‌رنگ', 'A tile without paint', true],
        ['آخرین خونه‌ی رنگی', 'The last painted tile'],
        ['اولین خونه‌ی رنگی', 'The first painted tile'],
      ],
    ),
  ],
  16: [
    makeQuizQuestion(
      'هر طرف یه قاب پنج تا خونه داره. از یه گوشه تا گوشه‌ی بعدی چند قدمه؟',
      'Each side of a frame is five tiles long. How many steps is it from one corner to the next?',
      [
        ['۴', '4', true],
        ['۵', '5'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'با «تکرار 4 { تکرار 2 { جلو } چپ }» بکسی چند بار می‌پیچه؟',
      'How many times does Bexi turn with "repeat 4 { repeat 2 { forward } left }"?',
      [
        ['۴', '4', true],
        ['۸', '8'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'می‌خواستی یه مربع بکشی، ولی «چپ» یادت رفت: «تکرار 4 { تکرار 3 { رنگ_کن جلو } }». زمین هم بزرگه. چی کشیدی؟',
      'You wanted a square, but you forgot "left": "repeat 4 { repeat 3 { paint forward } }". The field is big. What did you draw?',
      [
        ['یه خط دراز', 'One long line', true],
        ['چهار تا خط جدا', 'Four separate lines'],
        ['یه پله', 'A staircase'],
      ],
    ),
  ],
  17: [
    makeQuizQuestion(
      'هر پله بکسی رو یه خونه جلو و یه خونه بالا می‌بره. بعد از چهار تا پله، چند خونه بالاتره؟',
      'Each stair takes Bexi one tile ahead and one tile up. How many tiles further up is she after four stairs?',
      [
        ['۴', '4', true],
        ['۸', '8'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رو به بالای نقشه‌ست. «راست» از پله‌هاش افتاده: «تکرار 2 { جلو چپ جلو }». آخرش رو به کدوم طرف نقشه‌ست؟',
      'Bexi is facing up. The "right" is missing from her stairs: "repeat 2 { forward left forward }". Which side of the map does she face in the end?',
      [
        ['پایین', 'Down', true],
        ['بالا', 'Up'],
        ['چپ', 'Left'],
      ],
    ),
    makeQuizQuestion(
      'اول یه خونه رو سبز می‌کنی. بعد سه تا پله می‌کشی، هر کدوم با دو تا خونه. چند تا خونه سبزه؟',
      'First you paint one tile green. Then you draw three stairs of two tiles each. How many tiles are green?',
      [
        ['۷', '7', true],
        ['۶', '6'],
        ['۳', '3'],
      ],
    ),
  ],
  18: [
    makeQuizQuestion(
      'کدوم برنامه همون کار «جلو راست جلو راست» رو می‌کنه؟',
      'Which program does the same as "forward right forward right"?',
      [
        ['تکرار 2 { جلو راست }', 'repeat 2 { forward right }', true],
        ['تکرار 4 { جلو راست }', 'repeat 4 { forward right }'],
        ['تکرار 2 { جلو } راست', 'repeat 2 { forward } right'],
      ],
    ),
    makeQuizQuestion(
      'با «تکرار 4 { جلو } چپ تکرار 2 { جلو }» بکسی چند قدم می‌ره؟',
      'How many steps does Bexi take with "repeat 4 { forward } left repeat 2 { forward }"?',
      [
        ['۶', '6', true],
        ['۸', '8'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'فقط یه جواهر هست، پنج قدم جلوتر. کدوم برنامه برش می‌داره؟',
      'There is only one gem, five steps away. Which program picks it up?',
      [
        ['تکرار 5 { جلو } بردار', 'repeat 5 { forward } pick_up', true],
        ['تکرار 5 { جلو بردار }', 'repeat 5 { forward pick_up }'],
        ['بردار تکرار 5 { جلو }', 'pick_up repeat 5 { forward }'],
      ],
    ),
  ],
  19: [
    makeQuizQuestion(
      'قرمز، زرد، قرمز، زرد… خونه‌ی پنجم چه رنگیه؟',
      'Red, yellow, red, yellow… What colour is the fifth tile?',
      [
        ['قرمز', 'Red', true],
        ['زرد', 'Yellow'],
        ['نارنجی', 'Orange'],
      ],
    ),
    makeQuizQuestion(
      'هر دور «تکرار» یه خونه رو قرمز می‌کنه و خونه‌ی بعدی رو آبی. بعد از سه دور چند تا خونه آبیه؟',
      'Each round of a repeat paints one tile red and the next one blue. How many tiles are blue after three rounds?',
      [
        ['۳', '3', true],
        ['۶', '6'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'قرمز و آبی باید نوبتی بیان. بکسی کشیده: قرمز، آبی، قرمز، قرمز، قرمز، آبی. کدوم خونه اشتباهه؟',
      'Red and blue should take turns. Bexi has painted red, blue, red, red, red, blue. Which tile is wrong?',
      [
        ['چهارمی', 'The fourth', true],
        ['سومی', 'The third'],
        ['پنجمی', 'The fifth'],
      ],
    ),
  ],
  20: [
    makeQuizQuestion(
      'یه پرچم سه تا ردیف داره و هر ردیف چهار تا خونه. بکسی چند تا خونه رو رنگ می‌کنه؟',
      'A flag has three rows of four tiles each. How many tiles does Bexi paint?',
      [
        ['۱۲', '12', true],
        ['۷', '7'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'توی یه صفحه‌ی شطرنجی، ردیف اول با قرمز شروع می‌شه و ردیف دوم با آبی. ردیف سوم با چه رنگی شروع می‌شه؟',
      'On a checkerboard, the first row begins with red and the second with blue. Which colour begins the third row?',
      [
        ['قرمز', 'Red', true],
        ['آبی', 'Blue'],
        ['زرد', 'Yellow'],
      ],
    ),
    makeQuizQuestion(
      'یه ردیف شش تا خونه داره. اولی رو قبل از «تکرار» رنگ می‌کنی و توی هر دور یکی دیگه رو. چند دور لازمه؟',
      'A row has six tiles. You paint the first one before the repeat, and each round paints one more. How many rounds does it take?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۷', '7'],
      ],
    ),
  ],
  21: [
    makeQuizQuestion(
      'طرف دراز یه مستطیل پنج قدمه و طرف کوتاهش دو قدم. یه دور کامل چند قدمه؟',
      'The long side of a rectangle takes five steps and the short side takes two. How many steps is it all the way around?',
      [
        ['۱۴', '14', true],
        ['۷', '7'],
        ['۱۲', '12'],
      ],
    ),
    makeQuizQuestion(
      'مستطیل چهار طرف داره و برنامه‌ات با «تکرار 2» دورش می‌ره. توی هر دور چند طرف رو می‌کشه؟',
      'A rectangle has four sides, and your program goes around it with "repeat 2". How many sides does each round draw?',
      [
        ['۲', '2', true],
        ['۴', '4'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'طول یه قاب چهار تا خونه‌ست و عرضش سه تا. وسطش خالیه. خود قاب چند تا خونه‌ست؟',
      'A frame is four tiles long and three tiles wide, with nothing in the middle. How many tiles is the frame itself?',
      [
        ['۱۰', '10', true],
        ['۱۲', '12'],
        ['۱۴', '14'],
      ],
    ),
  ],
  22: [
    makeQuizQuestion(
      'خط‌های یه مارپیچ هی کوتاه‌تر می‌شن: پنج قدم، چهار قدم، سه قدم. خط بعدی چند قدمه؟',
      'The lines of a spiral get shorter and shorter: five steps, four steps, three steps. How many steps is the next one?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'روی نقشه، بکسی رو به بالاست و توی مارپیچ سه بار می‌پیچه به راست. حالا رو به کدوم طرف نقشه‌ست؟',
      'On the map, Bexi is facing up. In her spiral she turns right three times. Which side of the map does she face now?',
      [
        ['چپ', 'Left', true],
        ['پایین', 'Down'],
        ['بالا', 'Up'],
      ],
    ),
    makeQuizQuestion(
      'یه مارپیچ سه تا پیچ داره. چند تا خط داره؟',
      'A spiral has three turns. How many lines does it have?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۲', '2'],
      ],
    ),
  ],
  23: [
    makeQuizQuestion(
      'خط بالای T پنج تا خونه داره. پایه‌اش زیر کدوم خونه‌ست؟',
      'The top line of a T has five tiles. Under which one does its leg begin?',
      [
        ['سومی', 'The third', true],
        ['پنجمی', 'The fifth'],
        ['اولی', 'The first'],
      ],
    ),
    makeQuizQuestion(
      'بکسی داره از بالا یه L می‌کشه و رسیده به پایین. حالا کدوم دستور میاد؟',
      'Bexi is drawing an L from the top, and she has reached the bottom. Which command comes now?',
      [
        ['چپ', 'left', true],
        ['راست', 'right'],
        ['جلو', 'forward'],
      ],
    ),
    makeQuizQuestion(
      'علامت به‌علاوه دو تا خط داره، هر کدوم با پنج تا خونه. روی هم چند تا خونه رنگی می‌شه؟',
      'A plus sign has two lines of five tiles each. How many tiles are painted in all?',
      [
        ['۹', '9', true],
        ['۱۰', '10'],
        ['۸', '8'],
      ],
    ),
  ],
  24: [
    makeQuizQuestion(
      'یه فرش سه تا ردیف داره و هر ردیف پنج تا خونه. دو ردیف رو رنگ کردی. چند تا خونه هنوز بی‌رنگه؟',
      'A carpet has three rows of five tiles each. You have painted two rows. How many tiles still need paint?',
      [
        ['۵', '5', true],
        ['۱۰', '10'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'بکسی با «راست جلو راست» از ردیف اول رفت توی ردیف دوم. ته ردیف دوم، با کدوم برنامه می‌ره توی ردیف سوم؟',
      'With "right forward right", Bexi drove from the first row into the second. At its end, which program takes her into the third?',
      [
        ['چپ جلو چپ', 'left forward left', true],
        ['راست جلو راست', 'right forward right'],
        ['چپ جلو راست', 'left forward right'],
      ],
    ),
    makeQuizQuestion(
      'بکسی روی یه گوشه‌ست و می‌خواد هر چهار گوشه رو رنگ کنه. از چند طرف زمین باید رد بشه تا برسه به گوشه‌ی آخر؟',
      'Bexi is in one corner and wants to paint all four. How many sides of the field does she drive along to reach the last one?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۲', '2'],
      ],
    ),
  ],
  25: [
    makeQuizQuestion(
      'طول یه دیوار چهار تا خونه‌ست و بکسی کنار خونه‌ی اولشه. چند قدم می‌ره تا از ته دیوار رد بشه؟',
      'A wall is four tiles long, and Bexi is beside its first tile. How many steps does she take to get past its end?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'بکسی دیوار رو با «چپ»، «راست» و باز «راست» دور می‌زنه. با کدوم پیچ دوباره رو به همون طرف اوله؟',
      'Bexi gets around a wall with "left", "right" and "right" again. Which turn makes her face the same way as before?',
      [
        ['چپ', 'left', true],
        ['راست', 'right'],
        ['هیچ‌کدوم', 'Neither'],
      ],
    ),
    makeQuizQuestion(
      'جلوی بکسی دیواره و بقیه‌ی خونه‌ها بازن. می‌گی «جلو راست جلو». چند قدم می‌ره؟',
      'There is a wall just ahead of Bexi, and all other tiles are open. You say "forward right forward". How many steps does she take?',
      [
        ['۱', '1', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
  ],
  26: [
    makeQuizQuestion(
      'تا جواهر اول دو قدمه. از اون تا جواهر دوم سه قدمه و بعد تا هدف یه قدم. همه‌ی راه چند قدمه؟',
      'It is two steps to the first gem. Then it is three steps to the second gem and one to the target. How many steps is the whole way?',
      [
        ['۶', '6', true],
        ['۵', '5'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'یه جواهر یه قدم پشت سر بکسیه. یکی دو قدم جلوتره و بعدش هدفه. بکسی همه رو می‌خواد. کوتاه‌ترین راه از کجا شروع می‌شه؟',
      'One gem is a step behind Bexi. Another is two steps ahead, and the target comes after it. She wants both gems. Where does the shortest way begin?',
      [
        ['با جواهر پشت سر', 'With the gem behind her', true],
        ['با جواهر جلو', 'With the gem ahead of her'],
        ['با هدف', 'With the target'],
      ],
    ),
    makeQuizQuestion(
      'روی یه جاده‌ی صاف، جواهر اول دو قدم از بکسی دوره و جواهر دوم پنج قدم. از یه جواهر تا اون یکی چند قدمه؟',
      'On a straight road, the first gem is two steps from Bexi and the second is five. How many steps is it from gem to gem?',
      [
        ['۳', '3', true],
        ['۵', '5'],
        ['۷', '7'],
      ],
    ),
  ],
  27: [
    makeQuizQuestion(
      'بکسی وسط پل وایساده و دو طرفش آبه. می‌گی «راست جلو». چی می‌شه؟',
      'Bexi is halfway across a bridge, with water on both sides. You say "right forward". What happens?',
      [
        ['می‌پیچه و روی پل می‌مونه', 'She turns and stays on the bridge', true],
        ['می‌پیچه و می‌افته توی آب', 'She turns and falls into the water'],
        ['می‌پیچه و از پل رد می‌شه', 'She turns and crosses the bridge'],
      ],
    ),
    makeQuizQuestion(
      'رودخونه کنار راهه و خونه‌ی چهارمش یه پل داره. بکسی کنار خونه‌ی اوله. چند قدم می‌ره تا کنار پل؟',
      'A river runs along the road, and its fourth tile is a bridge. Bexi is beside the first tile. How many steps is it to the bridge?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'هدف درست روبه‌روی بکسیه، ولی اون‌ور رودخونه. بکسی دو قدم تا پل می‌ره و از پل رد می‌شه. حالا چند قدم تا هدفه؟',
      'The target is just opposite Bexi, across the river. She takes two steps to the bridge and crosses it. How many steps is the target away now?',
      [
        ['۲', '2', true],
        ['۰', '0'],
        ['۴', '4'],
      ],
    ),
  ],
  28: [
    makeQuizQuestion(
      'بکسی چهار قدم رفت ته یه بن‌بست و جواهر رو برداشت. چند قدم باید برگرده تا بیاد بیرون؟',
      'Bexi took four steps into a dead end and picked up a gem there. How many steps does she take to get out again?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'سه تا خونه‌ی پشت سر هم رنگ می‌خوان و بکسی یه خونه قبل از اولیه. چند قدم می‌ره تا هر سه رو رنگ کنه؟',
      'Three tiles in a row need paint, and Bexi is one tile before the first. How many steps does she take to paint them all?',
      [
        ['۳', '3', true],
        ['۲', '2'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'جواهر پشت دیواره، و بعد از جواهر یه خونه‌ست که رنگ می‌خواد. کدوم کار آخر میاد؟',
      'There is a gem behind the wall, and beyond the gem there is a tile to paint. Which job comes last?',
      [
        ['رنگ کردن خونه', 'Painting the tile', true],
        ['برداشتن جواهر', 'Picking up the gem'],
        ['رد شدن از دیوار', 'Getting past the wall'],
      ],
    ),
  ],
  29: [
    makeQuizQuestion(
      'برنامه‌ات سه تا تکه داره: تا جواهر اول، تا جواهر دوم، تا هدف. بکسی جواهر اول رو برداشت و بعد گم شد. اشتباه توی کدوم تکه‌ست؟',
      'Your program has three parts: to the first gem, to the second gem, to the target. Bexi picked up the first gem and then got lost. Which part has the mistake?',
      [
        ['دومی', 'The second', true],
        ['اولی', 'The first'],
        ['سومی', 'The third'],
      ],
    ),
    makeQuizQuestion(
      'هر تکه از راه اینه: «جلو جلو رنگ_کن». سه تا تکه داری. چند تا خونه رنگی می‌شه؟',
      'Each part of the way is "forward forward paint", and there are three parts. How many tiles are painted?',
      [
        ['۳', '3', true],
        ['۶', '6'],
        ['۹', '9'],
      ],
    ),
    makeQuizQuestion(
      'بکسی چهار قدم جلو می‌ره، برمی‌گرده و یه قدم میاد. حالا چند قدم از جای اولش دوره؟',
      'Bexi takes four steps ahead, turns around and takes one step back. How many steps is she from her first tile now?',
      [
        ['۳', '3', true],
        ['۵', '5'],
        ['۴', '4'],
      ],
    ),
  ],
  30: [
    makeQuizQuestion(
      'توی یه خونه دیواره، توی یکی آبه و توی یکی جواهره. بکسی توی چند تاشون می‌تونه بره؟',
      'One tile is a wall, one is water, and on one there is a gem. How many of the three can Bexi drive onto?',
      [
        ['۱', '1', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'جلوی بکسی آبه و پل دو خونه سمت چپشه. با کدوم برنامه می‌رسه جلوی پل و رو بهش وایمیسته؟',
      'There is water ahead of Bexi, and the bridge is two tiles to her left. Which program takes her there, facing the bridge?',
      [
        ['چپ جلو جلو راست', 'left forward forward right', true],
        ['چپ جلو جلو چپ', 'left forward forward left'],
        ['راست جلو جلو چپ', 'right forward forward left'],
      ],
    ),
    makeQuizQuestion(
      'جواهر اول نزدیکه، ولی پشت دیواره و راهش هفت قدمه. جواهر دوم پنج قدم جلوتره و راهش بازه. بکسی زودتر به کدوم می‌رسه؟',
      'The first gem is near but behind a wall, and the way there takes seven steps. The second gem is five open steps away. Which one can Bexi reach sooner?',
      [
        ['دومی', 'The second', true],
        ['اولی', 'The first'],
        ['هر دو با هم', 'Both at once'],
      ],
    ),
  ],
  31: [
    makeQuizQuestion(
      'سقف‌های قرمز روی خونه‌ی اول، سوم و پنجم‌ان. سقف بعدی روی کدوم خونه‌ست؟',
      'There are red roofs on the first, the third and the fifth tile. Where does the next one belong?',
      [
        ['هفتمی', 'On the seventh', true],
        ['ششمی', 'On the sixth'],
        ['هشتمی', 'On the eighth'],
      ],
    ),
    makeQuizQuestion(
      'با «تکرار 3 { رنگ_کن جلو رنگ_کن جلو جلو }» پنجره می‌کشی. چند تا پنجره می‌شه؟',
      'You paint windows with "repeat 3 { paint forward paint forward forward }". How many windows are there?',
      [
        ['۶', '6', true],
        ['۳', '3'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'خیابون تا لبه‌ی نقشه می‌ره و بکسی روی خونه‌ی آخره. یه بار دیگه می‌گی «جلو». حالا کجاست؟',
      'The street ends at the edge of the map, and Bexi is on its last tile. You say "forward" once more. Where is she now?',
      [
        ['روی خونه‌ی آخر', 'On the last tile', true],
        ['بیرون نقشه', 'Outside the map'],
        ['روی خونه‌ی اول', 'On the first tile'],
      ],
    ),
  ],
  32: [
    makeQuizQuestion(
      'اسم پارسا پنج تا حرف داره. اگه هر حرف دو تا خط داشته باشه، بکسی چند تا خط می‌کشه؟',
      "Parsa's name has five letters. If each letter has two lines, how many lines does Bexi paint?",
      [
        ['۱۰', '10', true],
        ['۷', '7'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'بکسی داره یه کاسه می‌کشه: پایین، کنار، بالا. بعد از خط اول پیچید به چپ. بعد از خط دوم کدوم پیچ میاد؟',
      'Bexi is painting a U: down, along and up. After the first line she turned left. Which turn comes after the second?',
      [
        ['چپ', 'left', true],
        ['راست', 'right'],
        ['هیچ‌کدوم', 'Neither'],
      ],
    ),
    makeQuizQuestion(
      'حرف اول سه تا ستون داره و بعدش یه ستون خالی میاد. حرف دوم از کدوم ستون شروع می‌شه؟',
      'The first letter is three columns wide, and one empty column comes after it. In which column does the next letter begin?',
      [
        ['پنجمی', 'The fifth', true],
        ['چهارمی', 'The fourth'],
        ['سومی', 'The third'],
      ],
    ),
  ],
  33: [
    makeQuizQuestion(
      'توی یه ردیف، خرگوش روی خونه‌ی اوله و بکسی روی سومی. بسته‌ی خرگوش روی خونه‌ی پنجمه. بکسی چند قدم می‌ره تا بسته رو بهش برسونه؟',
      'In a row, the rabbit is on the first tile and Bexi is on the third. His parcel is on the fifth. How many steps does Bexi take to bring it to him?',
      [
        ['۶', '6', true],
        ['۴', '4'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'سه تا هویج باید برسن به خرگوش و بکسی هر بار فقط یکی رو می‌بره. چند بار می‌ره پیش خرگوش؟',
      'Three carrots have to get to the rabbit, and Bexi can carry only one at a time. How many times does she visit him?',
      [
        ['۳', '3', true],
        ['۱', '1'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'بسته توی دست بکسیه و جلوش دیواره. می‌گی «جلو بگذار». بسته کجا می‌مونه؟',
      'Bexi is holding a parcel, and there is a wall just ahead. You say "forward put_down". Where is the parcel now?',
      [
        ['این‌ور دیوار', 'On this side of the wall', true],
        ['اون‌ور دیوار', 'On the other side of the wall'],
        ['بالای دیوار', 'On top of the wall'],
      ],
    ),
  ],
  34: [
    makeQuizQuestion(
      'شش تا جواهر پشت سر هم‌ان و برنامه‌ات اینه: «تکرار 6 { جلو }». بکسی چند تا برمی‌داره؟',
      'Six gems lie in a row, and your program is "repeat 6 { forward }". How many gems does Bexi pick up?',
      [
        ['۰', '0', true],
        ['۶', '6'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'توی هر چهار گوشه‌ی نقشه یه جواهره. وسط هر طرف هم یکی هست. روی هم چند تا جواهره؟',
      'There is a gem in each of the four corners of the map. There is also one halfway along each side. How many gems are there?',
      [
        ['۸', '8', true],
        ['۴', '4'],
        ['۱۲', '12'],
      ],
    ),
    makeQuizQuestion(
      'یه ردیف هشت تا خونه داره. بکسی روی اولیه و روی همه‌ی بقیه جواهر هست. چند تا جواهر داریم؟',
      'A row has eight tiles. Bexi is on the first, and there is a gem on each of the others. How many gems are there?',
      [
        ['۷', '7', true],
        ['۸', '8'],
        ['۶', '6'],
      ],
    ),
  ],
  35: [
    makeQuizQuestion(
      'یه نخ هفت تا خونه داره. از خونه‌ی اول، یکی در میون یه بادکنک می‌کشی. چند تا بادکنک می‌شه؟',
      'A string is seven tiles long. You paint a balloon on the first tile and then on every second one. How many balloons are there?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'شش تا مهمون داریم و برای هر کدوم یه صندلی آبی می‌کشی. چهار تا کشیدی. چند بار دیگه «رنگ_کن» لازمه؟',
      'Six guests are coming, and you paint a blue chair for each. Four are done. How many more times do you need "paint"?',
      [
        ['۲', '2', true],
        ['۶', '6'],
        ['۱۰', '10'],
      ],
    ),
    makeQuizQuestion(
      'بکسی روی خونه‌ی اوله و با «تکرار 3 { رنگ_کن جلو جلو }» سه تا چراغ می‌کشه. چراغ آخر روی کدوم خونه‌ست؟',
      'Bexi is on the first tile and paints three lights with "repeat 3 { paint forward forward }". Which tile is the last light on?',
      [
        ['پنجمی', 'The fifth', true],
        ['سومی', 'The third'],
        ['ششمی', 'The sixth'],
      ],
    ),
  ],
  36: [
    makeQuizQuestion(
      'ستاره دو قدم جلوتره و مدال دو قدم بعد از اون. کدوم برنامه هر دو رو برمی‌داره؟',
      'A star is two steps away, and a medal is two steps beyond it. Which program picks up both?',
      [
        ['تکرار 2 { جلو جلو بردار }', 'repeat 2 { forward forward pick_up }', true],
        ['تکرار 2 { جلو بردار جلو }', 'repeat 2 { forward pick_up forward }'],
        ['تکرار 2 { جلو جلو } بردار', 'repeat 2 { forward forward } pick_up'],
      ],
    ),
    makeQuizQuestion(
      'کدوم برنامه درازترین خط رو رنگ می‌کنه؟',
      'Which program paints the longest line?',
      [
        ['تکرار 5 { رنگ_کن جلو }', 'repeat 5 { paint forward }', true],
        ['رنگ_کن جلو رنگ_کن جلو رنگ_کن', 'paint forward paint forward paint'],
        ['تکرار 2 { رنگ_کن جلو رنگ_کن جلو }', 'repeat 2 { paint forward paint forward }'],
      ],
    ),
    makeQuizQuestion(
      'زمین بازه. با کدوم برنامه بکسی برمی‌گرده سر جای اولش؟',
      'The field is open. Which program brings Bexi back to her first tile?',
      [
        ['تکرار 4 { جلو راست }', 'repeat 4 { forward right }', true],
        ['تکرار 4 { جلو جلو }', 'repeat 4 { forward forward }'],
        ['تکرار 2 { جلو راست }', 'repeat 2 { forward right }'],
      ],
    ),
  ],
};
