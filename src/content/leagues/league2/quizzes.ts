/*
 * Holds the league's quiz questions as plain data, built once when the module loads. The record is
 * keyed by the numbers 1 to 36, and under each key stand three makeQuizQuestion calls. Each call
 * takes the question in Persian, then the same question in English, then three answers written as
 * Persian and English pairs. The answer to be counted as right carries a third element, true,
 * while the other two leave it out. Both languages share that one flag, so a changed number or
 * direction has to be changed in both texts and checked against the flagged answer.
 */
import { makeQuizQuestion } from '../../quiz.ts';
import type { Quizzes } from '../league-week.ts';

/**
 * Keep exactly one true per question. Many answers rest on how programs run, so changing a
 * command's behaviour can make them wrong. Under 14, "repeat 3 { forward pick_up }" counts 1 step,
 * because pick_up on the first, empty tile ends the run. Under 20, "while not front_is_water"
 * leaves Bexi at the wall, since the water is never directly ahead. Others turn on counting: nine
 * tiles need 8 steps, and under 22 five look-then-step rounds from tile 1 check tiles 1 to 5,
 * missing the gem on 6. Under 26, the plus tour costs 2 + 4 + 4 + 4 = 14, with no return.
 */
export const LEAGUE2_QUIZZES: Quizzes = {
  1: [
    makeQuizQuestion(
      'روی نقشه، بکسی رو به بالاست و دو بار می‌پیچه به راست. حالا رو به کدوم طرفه؟',
      'On the map, Bexi is facing up. She turns right two times. Which way is she facing now?',
      [
        ['پایین', 'Down', true],
        ['راست', 'Right'],
        ['بالا', 'Up'],
      ],
    ),
    makeQuizQuestion(
      'بکسی با «جلو(2) چپ جلو(3)» چند قدم می‌ره؟',
      'How many steps does Bexi take with "forward(2) left forward(3)"?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'هدف سه ستون اون‌طرف‌تر و دو ردیف بالاتره و دیواری نیست. بکسی دست‌کم چند قدم می‌ره؟',
      'The target is three columns over and two rows up, with no walls. How many steps is it at least?',
      [
        ['۵', '5', true],
        ['۳', '3'],
        ['۶', '6'],
      ],
    ),
  ],
  2: [
    makeQuizQuestion(
      'یه جواهر سه قدم جلوتر از بکسیه. کدوم برنامه برش می‌داره؟',
      'There is a gem three steps ahead of Bexi. Which program picks it up?',
      [
        ['جلو(3) بردار', 'forward(3) pick_up', true],
        ['بردار جلو(3)', 'pick_up forward(3)'],
        ['جلو(2) بردار', 'forward(2) pick_up'],
      ],
    ),
    makeQuizQuestion(
      'بکسی دو قدم رفته توی یه بن‌بست. کدوم برنامه از اون‌جا درش میاره؟',
      'Bexi has driven two steps into a dead end. Which program gets her out again?',
      [
        ['چپ چپ جلو(2)', 'left left forward(2)', true],
        ['چپ جلو(2)', 'left forward(2)'],
        ['جلو(2) چپ چپ', 'forward(2) left left'],
      ],
    ),
    makeQuizQuestion(
      'جواهر اول دو قدم جلوتره و دومی سه قدم بعد از اون. از این‌جا تا دومی چند قدمه؟',
      'The first gem is two steps ahead, the second three steps after it. How many steps to the second?',
      [
        ['۵', '5', true],
        ['۳', '3'],
        ['۶', '6'],
      ],
    ),
  ],
  3: [
    makeQuizQuestion(
      'یه جاده نُه تا خونه داره و بکسی روی اولیه. کدوم حلقه می‌رسونتش به آخری؟',
      'A road has nine tiles, and Bexi is on the first. Which loop takes her to the last?',
      [
        ['تکرار 8 { جلو }', 'repeat 8 { forward }', true],
        ['تکرار 9 { جلو }', 'repeat 9 { forward }'],
        ['تکرار 7 { جلو }', 'repeat 7 { forward }'],
      ],
    ),
    makeQuizQuestion(
      'بکسی باید سه قدم بره و بعد یه بار بپیچه. کدوم برنامه درسته؟',
      'Bexi should take three steps and then turn once. Which program does that?',
      [
        ['تکرار 3 { جلو } راست', 'repeat 3 { forward } right', true],
        ['تکرار 3 { جلو راست }', 'repeat 3 { forward right }'],
        ['راست تکرار 3 { جلو }', 'right repeat 3 { forward }'],
      ],
    ),
    makeQuizQuestion(
      'با «تکرار 4 { رنگ_کن جلو } رنگ_کن» چند تا خونه رنگی می‌شه؟',
      'How many tiles does "repeat 4 { paint forward } paint" colour?',
      [
        ['۵', '5', true],
        ['۴', '4'],
        ['۹', '9'],
      ],
    ),
  ],
  4: [
    makeQuizQuestion(
      'می‌خوای «جلو جلو چپ جلو جلو چپ» رو کوتاه کنی. توی «تکرار 2 { }» چی می‌ذاری؟',
      'You shorten "forward forward left forward forward left". What goes into "repeat 2 { }"?',
      [
        ['جلو جلو چپ', 'forward forward left', true],
        ['جلو جلو', 'forward forward'],
        ['جلو چپ', 'forward left'],
      ],
    ),
    makeQuizQuestion(
      'روی خونه‌ی ۳، ۵ و ۷ جواهره. اگه همین‌طور ادامه پیدا کنه، بعدی روی کدومه؟',
      'There are gems on tiles 3, 5 and 7. If it goes on like that, where is the next one?',
      [
        ['۹', '9', true],
        ['۸', '8'],
        ['۱۰', '10'],
      ],
    ),
    makeQuizQuestion(
      'بکسی سه بار دو قدم می‌ره و یه جواهر برمی‌داره. بعد دو قدم دیگه تا هدفه. چند قدم شد؟',
      'Three times, Bexi takes two steps and picks up a gem. Then come two more steps. How many is that?',
      [
        ['۸', '8', true],
        ['۶', '6'],
        ['۷', '7'],
      ],
    ),
  ],
  5: [
    makeQuizQuestion(
      'الگو اینه: قرمز، قرمز، خالی، و باز از اول. از نُه تا خونه چند تا قرمز می‌شه؟',
      'The pattern is red, red, empty, over and over again. How many of nine tiles are red?',
      [
        ['۶', '6', true],
        ['۳', '3'],
        ['۹', '9'],
      ],
    ),
    makeQuizQuestion(
      'بکسی با «تکرار 4 { تکرار 2 { جلو } راست }» چند قدم می‌ره؟',
      'How many steps does Bexi take with "repeat 4 { repeat 2 { forward } right }"?',
      [
        ['۸', '8', true],
        ['۶', '6'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'یه قاب مربع می‌کشی که هر طرفش چهار تا خونه‌ست. قاب چند تا خونه داره؟',
      'You paint a square frame, four tiles long on each side. How many tiles does it have?',
      [
        ['۱۲', '12', true],
        ['۱۶', '16'],
        ['۸', '8'],
      ],
    ),
  ],
  6: [
    makeQuizQuestion(
      'تونل اول ده قدم می‌خواد و تونل دوم دو برابرش. عدد حلقه برای تونل دوم چنده؟',
      'The first tunnel takes ten steps, the second twice as many. What number does its loop need?',
      [
        ['۲۰', '20', true],
        ['۱۲', '12'],
        ['۱۱', '11'],
      ],
    ),
    makeQuizQuestion(
      'بکسی با «چپ جلو» رفت به ردیف بالایی. با کدوم پیچ دوباره رو به همون طرف اول می‌شه؟',
      'With "left forward", Bexi got into the next row. Which turn makes her face the same way as before?',
      [
        ['راست', 'right', true],
        ['چپ', 'left'],
        ['هیچ‌کدوم', 'Neither'],
      ],
    ),
    makeQuizQuestion(
      'هدف روی خونه‌ی ۵ هست و بکسی روی خونه‌ی ۸، کنار آخرین جواهر. تا هدف چند قدم برمی‌گرده؟',
      'The target is on tile 5. Bexi found the last gem on tile 8. How many steps back is the target?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۸', '8'],
      ],
    ),
  ],
  7: [
    makeQuizQuestion(
      'خونه‌ی شروع رنگیه و هر پله دو تا خونه‌ی دیگه رنگ می‌کنه. بعد از چهار پله چند تا خونه رنگیه؟',
      'The first tile is painted, and each stair paints two more. How many are painted after four stairs?',
      [
        ['۹', '9', true],
        ['۸', '8'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رو به بالاست و سه بار «جلو چپ جلو راست» رو اجرا می‌کنه. آخرش رو به کدوم طرفه؟',
      'Bexi is facing up and does "forward left forward right" three times. Which way is she facing then?',
      [
        ['بالا', 'Up', true],
        ['چپ', 'Left'],
        ['پایین', 'Down'],
      ],
    ),
    makeQuizQuestion(
      'بکسی توی یه مارپیچ ۶ قدم، بعد ۵ قدم و بعد ۴ قدم رفته. تا این‌جا چند بار پیچیده؟',
      'On a spiral, Bexi has driven 6 steps, then 5, then 4. How many times has she turned so far?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۱۵', '15'],
      ],
    ),
  ],
  8: [
    makeQuizQuestion(
      'یه مستطیل ۵ در ۳ خونه داری و فقط دورش رو رنگ می‌کنی. چند تا خونه رنگی می‌شه؟',
      'You paint only the border of a rectangle of 5 by 3 tiles. How many tiles is that?',
      [
        ['۱۲', '12', true],
        ['۱۶', '16'],
        ['۱۵', '15'],
      ],
    ),
    makeQuizQuestion(
      'کدوم برنامه درست یه بار دور مستطیل می‌ره؟',
      'Which program goes around a rectangle exactly once?',
      [
        ['تکرار 2 { جلو(5) چپ جلو(3) چپ }', 'repeat 2 { forward(5) left forward(3) left }', true],
        ['تکرار 4 { جلو(5) چپ جلو(3) چپ }', 'repeat 4 { forward(5) left forward(3) left }'],
        ['تکرار 2 { جلو(5) چپ جلو(3) }', 'repeat 2 { forward(5) left forward(3) }'],
      ],
    ),
    makeQuizQuestion(
      '«تکرار 4 { جلو(3) چپ }» یه مربعه. کدوم برنامه هر طرفش رو دو قدم درازتر می‌کنه؟',
      'With "repeat 4 { forward(3) left }" you get a square. Which one has sides two steps longer?',
      [
        ['تکرار 4 { جلو(5) چپ }', 'repeat 4 { forward(5) left }', true],
        ['تکرار 6 { جلو(3) چپ }', 'repeat 6 { forward(3) left }'],
        ['تکرار 4 { جلو(2) چپ }', 'repeat 4 { forward(2) left }'],
      ],
    ),
  ],
  9: [
    makeQuizQuestion(
      'دو تا خط پنج‌خونه‌ای از وسط هم رد می‌شن. روی هم چند تا خونه رنگی می‌شه؟',
      'Two lines of five tiles each cross in the middle. How many tiles are painted in all?',
      [
        ['۹', '9', true],
        ['۱۰', '10'],
        ['۸', '8'],
      ],
    ),
    makeQuizQuestion(
      'سه تا ستون داریم و هر کدوم چهار تا خونه‌ست. بکسی چند بار «رنگ_کن» رو اجرا می‌کنه؟',
      'There are three pillars, each four tiles tall. How many times does Bexi run "paint"?',
      [
        ['۱۲', '12', true],
        ['۷', '7'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'ستون‌ها روی خونه‌های ۲، ۴ و ۶ هستن. بکسی از یه ستون تا بعدی چند قدم می‌ره؟',
      'The pillars stand on tiles 2, 4 and 6. How many steps is it from one pillar to the next?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
  ],
  10: [
    makeQuizQuestion(
      'بکسی ته ردیفه و می‌خواد از ردیف بغلی برگرده. «راست جلو» رو رفته. بعدش چی میاد؟',
      'At the end of a row, Bexi wants to come back along the next. She did "right forward". What now?',
      [
        ['راست', 'right', true],
        ['چپ', 'left'],
        ['جلو', 'forward'],
      ],
    ),
    makeQuizQuestion(
      'بکسی هفت قدم می‌ره، یه ردیف میاد پایین و هفت قدم برمی‌گرده. حالا کجاست؟',
      'Bexi drives seven steps, moves down one row and drives seven steps back. Where is she now?',
      [
        ['یه خونه زیر خونه‌ی اولش', 'One tile below her first tile', true],
        ['روی همون خونه‌ی اولش', 'On her first tile again'],
        ['هفت خونه دورتر از خونه‌ی اولش', 'Seven tiles from her first tile'],
      ],
    ),
    makeQuizQuestion(
      'نردبون دو تا میله‌ی پنج‌خونه‌ای داره و بینشون دو تا پله‌ی یه‌خونه‌ای. چند تا خونه‌ست؟',
      'A ladder has two poles of five tiles and two rungs of one tile. How many tiles is that?',
      [
        ['۱۲', '12', true],
        ['۱۰', '10'],
        ['۷', '7'],
      ],
    ),
  ],
  11: [
    makeQuizQuestion(
      'سه تا رنگ نوبتی میان: قرمز، سفید، سبز، و باز از اول. خونه‌ی هشتم چه رنگیه؟',
      'Three colours take turns: red, white, green, and over again. What colour is the eighth tile?',
      [
        ['سفید', 'White', true],
        ['قرمز', 'Red'],
        ['سبز', 'Green'],
      ],
    ),
    makeQuizQuestion(
      'توی ردیف اول، خونه‌های ۱، ۳ و ۵ سبزن. ردیف بعدی یه خونه جابه‌جا می‌شه. اون‌جا کدوم‌ها سبزن؟',
      'In row one, tiles 1, 3 and 5 are green. Row two is shifted by one. Which are green there?',
      [
        ['۲، ۴ و ۶', '2, 4 and 6', true],
        ['۱، ۳ و ۵', '1, 3 and 5'],
        ['۳، ۵ و ۷', '3, 5 and 7'],
      ],
    ),
    makeQuizQuestion(
      'یه گل یه خونه وسط داره و چهار تا گلبرگ سه‌خونه‌ای. روی هم چند تا خونه‌ست؟',
      'A flower has one tile in the middle and four petals of three tiles each. How many tiles is it?',
      [
        ['۱۳', '13', true],
        ['۱۲', '12'],
        ['۸', '8'],
      ],
    ),
  ],
  12: [
    makeQuizQuestion(
      'بکسی چهار تا خونه رو به پایین رنگ می‌کنه و از همون پایین، دو تا به پهلو. کدوم حرف شد؟',
      'Bexi paints four tiles straight down and from there two more to the side. Which letter is that?',
      [
        ['L', 'L', true],
        ['T', 'T'],
        ['I', 'I'],
      ],
    ),
    makeQuizQuestion(
      'روی یه صفحه‌ی ۴ در ۴، آبی و سبز نوبتی میان. چند تا خونه آبیه؟',
      'On a board of 4 by 4 tiles, blue and green take turns. How many tiles are blue?',
      [
        ['۸', '8', true],
        ['۱۶', '16'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'بکسی یه زمین چهار ردیفی رو پشت سر هم رنگ می‌کنه. چند بار از یه ردیف می‌ره به بعدی؟',
      'Bexi paints a field of four rows, one after the other. How many times does she change rows?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۶', '6'],
      ],
    ),
  ],
  13: [
    makeQuizQuestion(
      'جلوی بکسی بازه. با «اگر جلو_مانع { راست } جلو» چی کار می‌کنه؟',
      'The way ahead is clear. What does Bexi do with "if front_is_obstacle { right } forward"?',
      [
        ['فقط می‌ره جلو', 'She only drives forward', true],
        ['می‌پیچه و می‌ره جلو', 'She turns and drives forward'],
        ['هیچ کاری نمی‌کنه', 'She does nothing at all'],
      ],
    ),
    makeQuizQuestion(
      'دیوار سومین خونه‌ی جلوی بکسیه. بعد از چند قدم «جلو_مانع» درست می‌شه؟',
      'The third tile ahead of Bexi is a wall. After how many steps is "front_is_obstacle" true?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'روی نقشه، بکسی رو به پایینه و جلوش دیواره. بعد از «اگر جلو_مانع { راست }» رو به کدوم طرفه؟',
      'On the map, Bexi faces down, to a wall. Which way after "if front_is_obstacle { right }"?',
      [
        ['چپ', 'Left', true],
        ['راست', 'Right'],
        ['پایین', 'Down'],
      ],
    ),
  ],
  14: [
    makeQuizQuestion(
      'فقط دومین خونه‌ی جلویی جواهر داره. بکسی با «تکرار 3 { جلو بردار }» چند قدم می‌ره؟',
      'Only the second tile ahead has a gem. How many steps does "repeat 3 { forward pick_up }" take?',
      [
        ['۱', '1', true],
        ['۳', '3'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'روی خونه‌های ۱، ۳ و ۴ جواهره. بکسی از ۱ راه می‌افته و بعد از هر قدم نگاه می‌کنه. چند تا می‌بینه؟',
      'Gems are on tiles 1, 3 and 4. From tile 1, Bexi looks after each step. How many does she find?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'بکسی روی شش تا خونه «روی_آیتم» رو می‌پرسه و دو تاشون جواهر دارن. چند بار می‌شنوه نه؟',
      'Bexi asks "on_item" on each of six tiles. Two of them have gems. How many times is the answer no?',
      [
        ['۴', '4', true],
        ['۲', '2'],
        ['۶', '6'],
      ],
    ),
  ],
  15: [
    makeQuizQuestion(
      'جلوی بکسی بسته‌ست. با «اگر جلو_باز { جلو } وگرنه { راست }» چی کار می‌کنه؟',
      'The way ahead is blocked. What does Bexi do with "if front_is_clear { forward } else { right }"?',
      [
        ['می‌پیچه به راست', 'She turns right', true],
        ['می‌ره جلو', 'She drives forward'],
        ['اول می‌ره، بعد می‌پیچه', 'She drives and then turns'],
      ],
    ),
    makeQuizQuestion(
      'شش تا خونه، دو تا جواهر. بکسی روی هر خونه یا جواهر برمی‌داره، وگرنه رنگ می‌زنه. چند تا رنگیه؟',
      'Six tiles, two gems. On each tile Bexi takes the gem, or else she paints. How many does she paint?',
      [
        ['۴', '4', true],
        ['۶', '6'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'خونه‌ی جلوی بکسی قرمزه. بعد از «اگر جلو_آبی { راست } جلو» کجاست؟',
      'The tile ahead of Bexi is red. Where is she after "if front_is_blue { right } forward"?',
      [
        ['روی خونه‌ی قرمز', 'On the red tile', true],
        ['کنار خونه‌ی قرمز', 'Beside the red tile'],
        ['روی خونه‌ی اولش', 'On her first tile'],
      ],
    ),
  ],
  16: [
    makeQuizQuestion(
      'بکسی چشم‌بسته با چهار قدم از این سر راهرو رفت به اون سرش. راهرو چند تا خونه داره؟',
      'With her eyes shut, Bexi took four steps from end to end of a corridor. How many tiles is that?',
      [
        ['۵', '5', true],
        ['۴', '4'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'جلوی بکسی دیواره و سمت چپش هم دیواره. با کدوم برنامه راهش رو ادامه می‌ده؟',
      'There is a wall ahead of Bexi and another on her left. Which program takes her on?',
      [
        ['راست جلو', 'right forward', true],
        ['چپ جلو', 'left forward'],
        ['جلو راست', 'forward right'],
      ],
    ),
    makeQuizQuestion(
      'بکسی توی هر دور زیگزاگ دو تا ستون جلو می‌ره. برای شش تا ستون چند دور لازمه؟',
      'In each round of her zigzag, Bexi gets two columns further. How many rounds are six columns?',
      [
        ['۳', '3', true],
        ['۶', '6'],
        ['۴', '4'],
      ],
    ),
  ],
  17: [
    makeQuizQuestion(
      'دیوار سمت چپ بکسیه. دور می‌زنه و از همون راه برمی‌گرده. حالا دیوار کدوم طرفشه؟',
      "A wall is on Bexi's left. She turns round and drives back the same way. Where is the wall now?",
      [
        ['سمت راستش', 'On her right', true],
        ['سمت چپش', 'On her left'],
        ['پشت سرش', 'Behind her'],
      ],
    ),
    makeQuizQuestion(
      'نگهبان دور یه حیاط مربع می‌گرده و هر طرف سه قدمه. یه دور کامل چند قدم می‌شه؟',
      'A guard walks around a square yard, three steps along each side. How many steps is a full round?',
      [
        ['۱۲', '12', true],
        ['۷', '7'],
        ['۱۶', '16'],
      ],
    ),
    makeQuizQuestion(
      'بکسی با «چپ چپ» دور می‌زنه. با چند تا «راست» هم همین‌طور می‌شه؟',
      'Bexi turns round with "left left". How many times "right" would do the same?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۴', '4'],
      ],
    ),
  ],
  18: [
    makeQuizQuestion(
      'جلوی بکسی آبه. کدوم حسگر می‌گه بله؟',
      'There is water ahead of Bexi. Which sensor says yes?',
      [
        ['جلو_آب', 'front_is_water', true],
        ['جلو_مانع', 'front_is_obstacle'],
        ['جلو_باز', 'front_is_clear'],
      ],
    ),
    makeQuizQuestion(
      'یه خونه آبه. بکسی می‌ره ردیف بالا، از کنارش رد می‌شه و برمی‌گرده پایین. چند قدم شد؟',
      'One tile is water. Bexi goes up a row, past the water and down again. How many steps is that?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'بکسی جلوی هر آب یه ردیف می‌ره بالا و جلوی هر دیوار یه ردیف پایین. بعد از سه آب و یه دیوار کجاست؟',
      'Bexi goes up a row at water and down a row at a wall. Where is she after three waters and one wall?',
      [
        ['دو ردیف بالاتر', 'Two rows up', true],
        ['سه ردیف بالاتر', 'Three rows up'],
        ['چهار ردیف بالاتر', 'Four rows up'],
      ],
    ),
  ],
  19: [
    makeQuizQuestion(
      'جلوی بکسی پنج تا خونه‌ی بازه و بعدش دیوار. با «تا_وقتی جلو_باز { جلو }» چند قدم می‌ره؟',
      'Five clear tiles ahead, then a wall. How many steps does "while front_is_clear { forward }" take?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'هیچ‌کس نمی‌دونه این راهرو چقدر درازه. کدوم برنامه بکسی رو می‌رسونه به تهش؟',
      'Nobody knows how long this corridor is. Which program takes Bexi to its end?',
      [
        ['تا_وقتی جلو_باز { جلو }', 'while front_is_clear { forward }', true],
        ['اگر جلو_باز { جلو }', 'if front_is_clear { forward }'],
        ['تکرار 9 { جلو }', 'repeat 9 { forward }'],
      ],
    ),
    makeQuizQuestion(
      'بکسی گوشه‌ی پایین و چپ یه اتاق خالیه، رو به بالا. «تا_وقتی جلو_باز { جلو }» می‌برتش کجا؟',
      'In an empty room, Bexi drives up from the bottom left corner until a wall stops her. Where is she?',
      [
        ['گوشه‌ی بالا و چپ', 'The top left corner', true],
        ['گوشه‌ی بالا و راست', 'The top right corner'],
        ['گوشه‌ی پایین و راست', 'The bottom right corner'],
      ],
    ),
  ],
  20: [
    makeQuizQuestion(
      'جلوی بکسی چهار تا خونه‌ی بازه و بعدش آب. «تا_وقتی نه جلو_آب { جلو }» کجا نگهش می‌داره؟',
      'Four clear tiles, then water. Where does "while not front_is_water { forward }" stop Bexi?',
      [
        ['لب آب', 'Just before the water', true],
        ['توی خود آب', 'In the water'],
        ['روی خونه‌ی اولش', 'On her first tile'],
      ],
    ),
    makeQuizQuestion(
      'جواهر سه قدم جلوتره. بکسی با «تا_وقتی نه روی_آیتم { جلو }» چند قدم می‌ره؟',
      'A gem is three steps ahead. How many steps does "while not on_item { forward }" take?',
      [
        ['۳', '3', true],
        ['۲', '2'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'بین بکسی و آب یه دیواره. با «تا_وقتی نه جلو_آب { جلو }» آخرش کجا می‌مونه؟',
      'A wall stands before the water. Where does "while not front_is_water { forward }" leave Bexi?',
      [
        ['جلوی دیوار', 'In front of the wall', true],
        ['لب آب', 'Just before the water'],
        ['روی خونه‌ی اولش', 'On her first tile'],
      ],
    ),
  ],
  21: [
    makeQuizQuestion(
      'بکسی توی پنج دور به دو تا سنگ می‌رسه و جلوی هر کدوم یه ردیف می‌ره بالا. چند ردیف بالاتره؟',
      'In five rounds Bexi meets two rocks and goes up one row at each. How many rows up is she then?',
      [
        ['۲', '2', true],
        ['۵', '5'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'کوهی که شش ستون داره پنج دور می‌خواد. کوهی با نُه تا ستون چند دور می‌خواد؟',
      'A mountain of six columns takes five rounds. How many rounds does one of nine columns take?',
      [
        ['۸', '8', true],
        ['۹', '9'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'دور زدن هر برکه دو قدم بیشتر از راه صافه. سر راه سه تا برکه‌ست. روی هم چند قدم بیشتر می‌شه؟',
      'Driving around a pond takes two extra steps. How many extra steps are three ponds?',
      [
        ['۶', '6', true],
        ['۵', '5'],
        ['۲', '2'],
      ],
    ),
  ],
  22: [
    makeQuizQuestion(
      'بکسی روی یه جواهر وایساده و جلوش دیواره. کدوم حسگر می‌گه بله؟',
      'Bexi is on a gem, and there is a wall ahead. Which sensor says yes?',
      [
        ['فقط «روی_آیتم»', 'Only "on_item"', true],
        ['فقط «جلو_باز»', 'Only "front_is_clear"'],
        ['هر دو تاشون', 'Both of them'],
      ],
    ),
    makeQuizQuestion(
      'روی خونه‌های ۲، ۴ و ۶ جواهره. بکسی از ۱ راه می‌افته و پنج بار این کار رو می‌کنه: نگاه، بعد یه قدم. چند تا می‌گیره؟',
      'From tile 1, Bexi looks, then steps, five times. Gems are on 2, 4 and 6. How many does she get?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'فرش سه تا ردیف هفت‌تایی داره. بکسی همه‌ی خونه‌ها رو می‌گرده. چند تا خونه‌ست؟',
      'A carpet has three rows of seven tiles. Bexi searches every tile. How many are there?',
      [
        ['۲۱', '21', true],
        ['۱۰', '10'],
        ['۱۴', '14'],
      ],
    ),
  ],
  23: [
    makeQuizQuestion(
      'جاده هفت تا خونه داره. «رنگ_کن تا_وقتی جلو_باز { جلو رنگ_کن }» چند تاشون رو رنگ می‌کنه؟',
      'A road has seven tiles. How many does "paint while front_is_clear { forward paint }" colour?',
      [
        ['۷', '7', true],
        ['۶', '6'],
        ['۸', '8'],
      ],
    ),
    makeQuizQuestion(
      'بکسی سر جاده‌ست. «تا_وقتی جلو_باز { جلو رنگ_کن }» کدوم خونه رو جا می‌ندازه؟',
      'Which tile of a road does "while front_is_clear { forward paint }" leave without paint?',
      [
        ['خونه‌ی اول', 'The first', true],
        ['خونه‌ی آخر', 'The last'],
        ['هیچ‌کدوم', 'None'],
      ],
    ),
    makeQuizQuestion(
      'یه حوض فقط یه خونه‌ست. دورتادورش، با گوشه‌ها، چند تا کاشی می‌خوره؟',
      'A small pond covers one tile. How many tiles are all around it, corners included?',
      [
        ['۸', '8', true],
        ['۴', '4'],
        ['۹', '9'],
      ],
    ),
  ],
  24: [
    makeQuizQuestion(
      'یه هزارتو پنج تا راهروی صاف داره، یکی بعد از اون یکی. بینشون چند بار می‌پیچی؟',
      'A maze has five straight corridors, one after the other. How many turns are there between them?',
      [
        ['۴', '4', true],
        ['۵', '5'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'بکسی توی هر دور یا یه قدم می‌ره، یا می‌پیچه. توی هشت دور سه بار پیچیده. چند قدم رفته؟',
      'In each round Bexi takes a step or else turns. In 8 rounds she turned 3 times. How many steps?',
      [
        ['۵', '5', true],
        ['۸', '8'],
        ['۱۱', '11'],
      ],
    ),
    makeQuizQuestion(
      'بکسی کنار دیوارهای یه اتاق خالی می‌گرده و سر هر گوشه می‌پیچه به چپ. دیوار کدوم طرفشه؟',
      'Bexi drives along the walls of an empty room and turns left at each corner. Where is the wall?',
      [
        ['سمت راستش', 'On her right', true],
        ['سمت چپش', 'On her left'],
        ['پشت سرش', 'Behind her'],
      ],
    ),
  ],
  25: [
    makeQuizQuestion(
      'برنامه‌ی «رنگ_کن جلو بردار جلو رنگ_کن» درست کار کرد. جواهر روی کدوم خونه بود؟',
      'The program "paint forward pick_up forward paint" worked well. On which tile was the gem?',
      [
        ['دومی', 'The second', true],
        ['اولی', 'The first'],
        ['سومی', 'The third'],
      ],
    ),
    makeQuizQuestion(
      'بکسی یه خونه رو قرمز می‌کنه و بعد همون خونه رو قهوه‌ای. حالا چه رنگیه؟',
      'Bexi paints a tile red and then paints the same tile brown. What colour is it now?',
      [
        ['قهوه‌ای', 'Brown', true],
        ['قرمز', 'Red'],
        ['قرمز و قهوه‌ای', 'Red and brown'],
      ],
    ),
    makeQuizQuestion(
      'سه جا جواهر قایم کرده بودیم و یکی رو بردن. بکسی هر سه جا رو نگاه می‌کنه. چند تا برمی‌داره؟',
      'Three gems were hidden, and one is gone. Bexi looks in all three places. How many does she get?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۱', '1'],
      ],
    ),
  ],
  26: [
    makeQuizQuestion(
      'هویج‌ها روی خونه‌های ۲ و ۷ هستن و بکسی روی ۴. کوتاه‌ترین راه برای هر دو چند قدمه؟',
      'Carrots are on tiles 2 and 7, and Bexi is on tile 4. How long is the shortest way to get both?',
      [
        ['۷', '7', true],
        ['۸', '8'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'سه تا گل روی خونه‌های ۳، ۵ و ۸ هستن. بکسی از خونه‌ی ۱ همه رو جمع می‌کنه. چند قدم می‌ره؟',
      'Three flowers are on tiles 3, 5 and 8. Bexi collects them all from tile 1. How many steps is that?',
      [
        ['۷', '7', true],
        ['۸', '8'],
        ['۱۳', '13'],
      ],
    ),
    makeQuizQuestion(
      'هر بازوی یه به‌علاوه دو قدمه. از وسط، کوتاه‌ترین گشت هر چهار نوک چند قدمه؟',
      'Each arm of a plus is two steps long. From the middle, how short can a tour of all four tips be?',
      [
        ['۱۴', '14', true],
        ['۱۶', '16'],
        ['۸', '8'],
      ],
    ),
  ],
  27: [
    makeQuizQuestion(
      '«تکرار 3 { جلو } چاپ("هورا")» چند بار هورا می‌نویسه؟',
      'How many times does "repeat 3 { forward } print("hurrah")" write hurrah?',
      [
        ['۱', '1', true],
        ['۳', '3'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'بکسی «چاپ("یک") جلو چاپ("دو")» رو اجرا می‌کنه. وقتی «دو» رو می‌نویسه کجاست؟',
      'Bexi runs "print("one") forward print("two")". Where is she when she writes two?',
      [
        ['یه خونه جلوتر', 'One tile ahead', true],
        ['دو خونه جلوتر', 'Two tiles ahead'],
        ['روی خونه‌ی اولش', 'On her first tile'],
      ],
    ),
    makeQuizQuestion(
      '«چاپ("جلو")» رو اجرا می‌کنی. چی می‌شه؟',
      'You run "print("forward")". What happens?',
      [
        ['کلمه‌ی «جلو» نوشته می‌شه', 'The word forward appears', true],
        ['بکسی یه قدم می‌ره جلو', 'Bexi takes a step forward'],
        ['هم نوشته می‌شه، هم می‌ره جلو', 'The word appears and Bexi drives'],
      ],
    ),
  ],
  28: [
    makeQuizQuestion(
      '«یه کوچه» یعنی هفت قدم. بکسی دو تا کوچه می‌ره. چند قدم می‌شه؟',
      'One “lane” means seven steps. Bexi drives two lanes. How many steps is that?',
      [
        ['۱۴', '14', true],
        ['۹', '9'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'عدد «سکه‌ها» شده ۲ و بکسی یه سکه‌ی دیگه برمی‌داره. حالا «سکه‌ها» چنده؟',
      'The number called “coins” is 2. Bexi picks up one more coin. What is “coins” now?',
      [
        ['۳', '3', true],
        ['۲', '2'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      '«کوچه» دیروز ۷ بود و امروز شده ۵. حالا بکسی با «جلو(کوچه)» چند قدم می‌ره؟',
      'Yesterday "lane" was 7, and today it is 5. How many steps does "forward(lane)" take today?',
      [
        ['۵', '5', true],
        ['۷', '7'],
        ['۱۲', '12'],
      ],
    ),
  ],
  29: [
    makeQuizQuestion(
      'بکسی هر خونه‌ای رو که می‌ره رنگ می‌کنه. سر دوراهی یه راه رنگیه و یکی نه. کدوم رو هنوز نرفته؟',
      'Bexi paints every tile she visits. At a fork, one way is painted, one is not. Which is new to her?',
      [
        ['راه بی‌رنگ', 'The way without paint', true],
        ['راه رنگی', 'The painted way'],
        ['هیچ‌کدوم', 'Neither'],
      ],
    ),
    makeQuizQuestion(
      'بکسی اگه جلوش باز باشه می‌ره، وگرنه می‌پیچه به راست. حالا کوچه به چپ می‌پیچه. چی می‌شه؟',
      'If the way is clear, Bexi drives, else she turns right. Now her lane bends left. What happens?',
      [
        ['از همون راه برمی‌گرده', 'She drives back again', true],
        ['با کوچه می‌پیچه به چپ', 'She follows it to the left'],
        ['سر پیچ می‌مونه', 'She stays at the bend'],
      ],
    ),
    makeQuizQuestion(
      'از درِ هزارتو تا ته بن‌بست، هفت تا خونه رنگیه. بکسی ته بن‌بسته. تا در چند قدمه؟',
      'Seven tiles are painted, from the gate to a dead end. How many steps is it back to the gate?',
      [
        ['۶', '6', true],
        ['۷', '7'],
        ['۸', '8'],
      ],
    ),
  ],
  30: [
    makeQuizQuestion(
      'راه چهار تا تکه داره: ۳، ۲، ۴ و ۱ قدم. بکسی دو تکه‌ی اول رو رفته. چند قدم دیگه مونده؟',
      'A way has four legs: 3, 2, 4 and 1 steps. Bexi has done the first two. How many steps are to come?',
      [
        ['۵', '5', true],
        ['۱۰', '10'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'بکسی یه خونه قبل از هدف وایساد. دستور آخرش «جلو(3)» بود. باید چی می‌نوشتی؟',
      'Bexi stopped one tile before the target. Her last command was "forward(3)". What should it be?',
      [
        ['جلو(4)', 'forward(4)', true],
        ['جلو(2)', 'forward(2)'],
        ['جلو(1)', 'forward(1)'],
      ],
    ),
    makeQuizQuestion(
      'بکسی چهار جا دنبال ستاره می‌گرده و هر جا نبود می‌نویسه «خالی». یه بار نوشت. چند تا ستاره بود؟',
      'Bexi checks four places and writes “empty” if there is no star. It came up once. How many stars?',
      [
        ['۳', '3', true],
        ['۱', '1'],
        ['۴', '4'],
      ],
    ),
  ],
  31: [
    makeQuizQuestion(
      'یه فانوس دریایی سکوی چهارخونه‌ای داره و روش یه برج پنج‌خونه‌ای. روی هم چند تا خونه‌ست؟',
      'A lighthouse has a base of four tiles and a tower of five tiles on top. How many tiles is that?',
      [
        ['۹', '9', true],
        ['۲۰', '20'],
        ['۸', '8'],
      ],
    ),
    makeQuizQuestion(
      'قلعه سه تا برج داره و از هر برج تا بعدی سه قدمه. از برج اول تا آخری چند قدمه؟',
      'A castle has three towers, three steps apart. How many steps is it from the first to the last?',
      [
        ['۶', '6', true],
        ['۹', '9'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'دست راست بکسی روی دیواره. دیوار هنوز ادامه داره و جلوش بازه. حالا کدوم دستور میاد؟',
      'Bexi keeps her right hand on the wall. The wall goes on, and the way ahead is clear. What now?',
      [
        ['جلو', 'forward', true],
        ['راست', 'right'],
        ['چپ', 'left'],
      ],
    ),
  ],
  32: [
    makeQuizQuestion(
      'یه نقشه ۹ در ۹ خونه‌ست. از یه گوشه تا گوشه‌ی روبه‌رو دست‌کم چند قدمه؟',
      'A map is 9 by 9 tiles. How many steps is it at least from one corner to the opposite one?',
      [
        ['۱۶', '16', true],
        ['۱۸', '18'],
        ['۹', '9'],
      ],
    ),
    makeQuizQuestion(
      'روی نقشه، بکسی رو به پایینه. بعد از «راست جلو(5) راست جلو(2) چپ» رو به کدوم طرفه؟',
      'On the map, Bexi faces down. Which way after "right forward(5) right forward(2) left"?',
      [
        ['چپ', 'Left', true],
        ['راست', 'Right'],
        ['بالا', 'Up'],
      ],
    ),
    makeQuizQuestion(
      'ردیف نُه تا خونه داره. بکسی از خونه‌ی ۳ چهار قدم می‌ره. چند قدم دیگه می‌تونه بره؟',
      'A row has nine tiles. From tile 3, Bexi takes four steps. How many more steps can she take?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۵', '5'],
      ],
    ),
  ],
  33: [
    makeQuizQuestion(
      'هر سه تا برنامه بکسی رو چهار قدم می‌برن. کدوم کمترین دستور رو داره؟',
      'All three programs take Bexi four steps ahead. Which one has the fewest commands?',
      [
        ['جلو(4)', 'forward(4)', true],
        ['تکرار 4 { جلو }', 'repeat 4 { forward }'],
        ['جلو(2) جلو(2)', 'forward(2) forward(2)'],
      ],
    ),
    makeQuizQuestion(
      '«تکرار 8 { رنگ_کن جلو }» با خود «تکرار» چند تا دستوره؟',
      'How many commands are in "repeat 8 { paint forward }", if "repeat" counts as one?',
      [
        ['۳', '3', true],
        ['۲', '2'],
        ['۱۷', '17'],
      ],
    ),
    makeQuizQuestion(
      'حاشیه‌ی یه زمین ۷ در ۷ پنج تا دستور می‌خواد. حاشیه‌ی یه زمین ۲۰ در ۲۰ چند تا می‌خواد؟',
      'Five commands paint the border of a 7 by 7 field. How many does a 20 by 20 field take?',
      [
        ['۵', '5', true],
        ['۱۵', '15'],
        ['۱۸', '18'],
      ],
    ),
  ],
  34: [
    makeQuizQuestion(
      'زیر «repeat(3):» فقط «forward()» تو رفته و خط بعدی، «right()»، نه. بکسی چند بار می‌پیچه؟',
      'Under "repeat(3):" only "forward()" is indented. Then comes "right()". How many turns is that?',
      [
        ['۱', '1', true],
        ['۳', '3'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'زیر «repeat(2):» دو تا خط «forward()» تو رفته. بکسی چند قدم می‌ره؟',
      'Two lines of "forward()" are indented under "repeat(2):". How many steps does Bexi take?',
      [
        ['۴', '4', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'می‌خوای «repeat 5 {» رو به شکل تازه بنویسی. کدوم خط درسته؟',
      'You want to write "repeat 5 {" in the new form. Which line is correct?',
      [
        ['repeat(5):', 'repeat(5):', true],
        ['repeat(5): {', 'repeat(5): {'],
        ['repeat: 5', 'repeat: 5'],
      ],
    ),
  ],
  35: [
    makeQuizQuestion(
      'از خونه‌ی ۲، بکسی با «repeat(2):» خط‌های «forward(3)» و «paint("red")» رو می‌ره. آخرین قرمز کدومه؟',
      'From tile 2, "repeat(2):" runs "forward(3)" and "paint("red")". Which is the last red tile?',
      [
        ['۸', '8', true],
        ['۵', '5'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'زیر «repeat(4):» خط‌های «paint("blue")» و «forward()» تو رفتن. برج چند طبقه می‌شه؟',
      'Under "repeat(4):" are "paint("blue")" and "forward()". How many storeys does the tower get?',
      [
        ['۴', '4', true],
        ['۸', '8'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'سه تا گل جلوته. زیر «repeat(3):» فقط «forward()» تو رفته و «pick_up()» نه. کدوم رو برمی‌داره؟',
      'Three flowers ahead. Only "forward()" is in "repeat(3):", and "pick_up()" follows. Which is taken?',
      [
        ['فقط سومی', 'Only the third', true],
        ['هر سه تا', 'All three'],
        ['فقط اولی', 'Only the first'],
      ],
    ),
  ],
  36: [
    makeQuizQuestion(
      'روی خونه‌های ۴ و ۷ جواهره. بکسی از ۱ با «تا_وقتی نه روی_آیتم { جلو }» تا کجا می‌ره؟',
      'Gems are on tiles 4 and 7. Where does "while not on_item { forward }" take Bexi from tile 1?',
      [
        ['خونه‌ی ۴', 'Tile 4', true],
        ['خونه‌ی ۷', 'Tile 7'],
        ['خونه‌ی ۳', 'Tile 3'],
      ],
    ),
    makeQuizQuestion(
      'بکسی از یه گوشه کنار دیوارهای یه اتاق خالی می‌ره و چهار بار می‌پیچه. حالا کجاست؟',
      'From a corner, Bexi drives along the walls of an empty room and turns four times. Where is she?',
      [
        ['توی همون گوشه', 'In the same corner', true],
        ['توی گوشه‌ی روبه‌رو', 'In the opposite corner'],
        ['توی گوشه‌ی بعدی', 'In the next corner'],
      ],
    ),
    makeQuizQuestion(
      'کار بکسی اینه: چهار تا جواهر، بعد هدف. با سه تا جواهر روی هدف وایساده. چی کم داره؟',
      'The task is four gems, then the target. Bexi is on the target with three gems. What is missing?',
      [
        ['یه جواهر', 'A gem', true],
        ['یه قدم', 'A step'],
        ['هیچی', 'Nothing'],
      ],
    ),
  ],
};
