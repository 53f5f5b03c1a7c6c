/*
 * Builds the quiz table of league 4 as one constant object, keyed by the numbers 1 to 36, with
 * three questions under each key. Every entry goes through makeQuizQuestion, which receives the
 * question in Persian, the same question in English, and three answer options. An option is a pair
 * of Persian and English text, and a third element of true marks the correct one. The calls run
 * once, when the module is first loaded, so importers share the same finished object. The Quizzes
 * annotation lets the compiler check the table's shape, but nothing here checks that the marked
 * answer fits the puzzle.
 */
import { makeQuizQuestion } from '../../quiz.ts';
import type { Quizzes } from '../league-week.ts';

/**
 * Each list has exactly one option flagged true, written first; the others omit the flag. Edit
 * both languages together, since numbers and turns are repeated in each, and rework the wrong
 * options too, as many are results of a typical slip. In the first question, three straight
 * stretches plus two turns give 5 commands, while 13 counts every step (4+1+2+1+5) and 3 forgets
 * the turns. Order within a key matters: under 6 and 14 the second question refers back to the
 * corridor or lane of the first, so moving or removing that one leaves the second without its
 * setting.
 */
export const LEAGUE4_QUIZZES: Quizzes = {
  1: [
    makeQuizQuestion(
      'راهت اینه: چهار قدم، پیچ به راست، دو قدم، پیچ به چپ، پنج قدم. کوتاه‌ترین برنامه چند تا دستور داره؟',
      'Your way is four steps, a right turn, two steps, a left turn and five steps. How many commands does the shortest program have?',
      [
        ['۵', '5', true],
        ['۱۳', '13'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'یه راه با یه تکه‌ی صاف شروع می‌شه، چهار بار می‌پیچه و با یه تکه‌ی صاف تموم می‌شه. کوتاه‌ترین برنامه‌اش چند تا دستور داره؟',
      'A way begins with a straight stretch, turns four times and ends with a straight stretch. How many commands does its shortest program have?',
      [
        ['۹', '9', true],
        ['۸', '8'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'برنامه‌ات اینه: «جلو(۶) راست جلو(۲)». حالا هدف توی همون تکه‌ی آخر سه خونه دورتر می‌ره. برنامه‌ی جدید چند تا دستور داره؟',
      'Your program is "forward(6) right forward(2)". Now the target moves three tiles further along the last stretch. How many commands does the new program have?',
      [
        ['۳', '3', true],
        ['۶', '6'],
        ['۴', '4'],
      ],
    ),
  ],
  2: [
    makeQuizQuestion(
      'برنامه اینه: «جلو راست جلو چپ جلو راست جلو چپ». تکه‌ای که تکرار می‌شه چند تا دستور داره؟',
      'The program is "forward right forward left forward right forward left". How many commands are in the piece that repeats?',
      [
        ['۴', '4', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'برنامه اینه: «بردار جلو بردار جلو بردار». حلقه دو بار «بردار جلو» رو تکرار می‌کنه. چی بیرون می‌مونه؟',
      'The program is "pick_up forward pick_up forward pick_up". A loop repeats "pick_up forward" two times. What remains outside?',
      [
        ['«بردار» بعد از حلقه', '"pick_up" after the loop', true],
        ['«بردار» قبل از حلقه', '"pick_up" before the loop'],
        ['«جلو» بعد از حلقه', '"forward" after the loop'],
      ],
    ),
    makeQuizQuestion(
      'توی برنامه‌ات دو تا دستور پنج بار پشت هم اومده. اون‌ها رو توی یه حلقه می‌ذاری و خط «تکرار» رو هم می‌شمری. چند تا خط کم می‌شه؟',
      'In your program, the same two commands come five times in a row. You put them into a loop, and the "repeat" line counts, too. How many lines do you save?',
      [
        ['۷', '7', true],
        ['۸', '8'],
        ['۵', '5'],
      ],
    ),
  ],
  3: [
    makeQuizQuestion(
      'بکسی با «تکرار ۴ { جلو(۳) راست }» یه مربع می‌ره. به جای ۴ می‌نویسی ۲. حالا کجای مربع وایمیسته؟',
      'With "repeat 4 { forward(3) right }" Bexi drives around a square. You change the 4 to 2. At which corner does she stop now?',
      [
        ['گوشه‌ی روبه‌رو', 'The opposite corner', true],
        ['گوشه‌ی بعدی', 'The next corner'],
        ['گوشه‌ی اول', 'The first corner'],
      ],
    ),
    makeQuizQuestion(
      'می‌خوای نُه تا خونه‌ی پشت هم رو رنگ کنی. توی حلقه «رنگ_کن» و بعد «جلو» میاد، و بعد از حلقه یه «رنگ_کن» دیگه. عدد حلقه چنده؟',
      'You want to paint nine tiles in a row. The loop holds "paint" and then "forward", and one more "paint" comes after it. What is the number of the loop?',
      [
        ['۸', '8', true],
        ['۹', '9'],
        ['۱۰', '10'],
      ],
    ),
    makeQuizQuestion(
      'یه راه ضلع‌هایی با ۶، ۶، ۶ و ۴ قدم داره و بین هر دو ضلع به راست می‌پیچه. کدوم برنامه درست روی خونه‌ی آخر تموم می‌شه؟',
      'A path has sides of 6, 6, 6 and 4 steps, with a right turn between them. Which program ends exactly on its last tile?',
      [
        ['«تکرار ۳ { جلو(۶) راست } جلو(۴)»', '"repeat 3 { forward(6) right } forward(4)"', true],
        ['«تکرار ۴ { جلو(۶) راست }»', '"repeat 4 { forward(6) right }"'],
        ['«تکرار ۳ { جلو(۶) راست جلو(۴) }»', '"repeat 3 { forward(6) right forward(4) }"'],
      ],
    ),
  ],
  4: [
    makeQuizQuestion(
      'بکسی رو به بالای نقشه‌ست. هدف سه خونه بالاتر و سه خونه سمت راسته و هیچ دیواری نیست. کدوم راه برنامه‌ی کوتاه‌تری داره؟',
      'Bexi is facing up. The target is three tiles further up and three tiles to the right, with no walls around. Which way has the shorter program?',
      [
        ['اول بالا، بعد راست', 'Up first, then right', true],
        ['اول راست، بعد بالا', 'Right first, then up'],
        ['هر دو یه اندازه‌ان', 'They are the same'],
      ],
    ),
    makeQuizQuestion(
      'راه اول دوازده قدم و دو تا پیچ داره، راه دوم هشت قدم و پنج تا پیچ. هر دو با یه تکه‌ی صاف شروع و تموم می‌شن. برنامه‌ی کوتاه‌تر چند تا دستور داره؟',
      'The first way has twelve steps and two turns, the second has eight steps and five turns. Both begin and end with a straight stretch. How many commands does the shorter program have?',
      [
        ['۵', '5', true],
        ['۱۱', '11'],
        ['۸', '8'],
      ],
    ),
    makeQuizQuestion(
      'توی یه راهرو، یه جواهر دو خونه پشت بکسیه و یکی پنج خونه جلوش. برای برداشتن هر دو، دست کم چند قدم لازمه؟',
      'In a corridor, one gem is two tiles behind Bexi and another is five tiles ahead of her. What is the smallest number of steps for fetching both?',
      [
        ['۹', '9', true],
        ['۷', '7'],
        ['۱۲', '12'],
      ],
    ),
  ],
  5: [
    makeQuizQuestion(
      'بکسی با «تکرار ۳ { تکرار ۴ { رنگ_کن جلو } راست }» چند بار رنگ می‌زنه؟',
      'How many times does Bexi paint with "repeat 3 { repeat 4 { paint forward } right }"?',
      [
        ['۱۲', '12', true],
        ['۷', '7'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'روی نقشه، بکسی رفت سمت راست، دور زد و برگشت وسط. جواهر بعدی پایینه. حالا کدوم پیچ لازمه؟',
      'On the map, Bexi went to the right, turned round and came back to the middle. The next gem is below her. Which turn does she need now?',
      [
        ['چپ', 'left', true],
        ['راست', 'right'],
        ['هیچ‌کدوم', 'None'],
      ],
    ),
    makeQuizQuestion(
      'حلقه‌ی اول سه خط داره و بکسی رو ۱۲ قدم می‌بره. حلقه‌ی دوم شش خط داره و ۱۸ قدم می‌بره. کدوم با هر خطش قدم‌های بیشتری می‌بره؟',
      'The first loop has three lines and takes Bexi 12 steps. The second has six lines and takes her 18 steps. Which one gets more steps out of each line?',
      [
        ['حلقه‌ی اول', 'The first loop', true],
        ['حلقه‌ی دوم', 'The second loop'],
        ['هر دو یه اندازه', 'They are the same'],
      ],
    ),
  ],
  6: [
    makeQuizQuestion(
      'یه راهرو هفت تا خونه داره و تهش دیواره. بکسی روی خونه‌ی اوله. با «تا_وقتی جلو_باز { جلو }» چند قدم می‌ره؟',
      'A corridor has seven tiles and a wall at its end. Bexi is on the first tile. How many steps does she take with "while front_is_clear { forward }"?',
      [
        ['۶', '6', true],
        ['۷', '7'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'اون راهرو درازتر می‌شه، از هفت تا خونه به هفتاد تا. چند خط از «تا_وقتی جلو_باز { جلو }» باید عوض بشه؟',
      'That corridor grows from seven tiles to seventy. How many lines of "while front_is_clear { forward }" have to change?',
      [
        ['۰', '0', true],
        ['۱', '1'],
        ['۲', '2'],
      ],
    ),
    makeQuizQuestion(
      'بکسی گوشه‌ی بالا و چپ یه اتاق خالیه، رو به راست. بعد از «تکرار ۲ { تا_وقتی جلو_باز { جلو } راست }» توی کدوم گوشه‌ست؟',
      'Bexi is in the top left corner of an empty room, facing right. In which corner is she after "repeat 2 { while front_is_clear { forward } right }"?',
      [
        ['پایین و راست', 'Bottom right', true],
        ['بالا و راست', 'Top right'],
        ['پایین و چپ', 'Bottom left'],
      ],
    ),
  ],
  7: [
    makeQuizQuestion(
      'دست راست بکسی روی دیوار بالای نقشه‌ست و کنار دیوار جلو می‌ره. رو به کدوم طرف نقشه می‌ره؟',
      'Bexi drives along the wall at the top of the map, with her right hand on it. Which way is she going on the map?',
      [
        ['چپ', 'Left', true],
        ['راست', 'Right'],
        ['پایین', 'Down'],
      ],
    ),
    makeQuizQuestion(
      'هم سمت راست بکسی بازه، هم جلوش. با قانون دست راست چی کار می‌کنه؟',
      'Both the tile ahead of Bexi and the one on her right are clear. What does she do by the right-hand rule?',
      [
        ['می‌پیچه به راست و می‌ره جلو', 'She turns right and drives on', true],
        ['نمی‌پیچه و می‌ره جلو', 'She drives on without a turn'],
        ['می‌پیچه به چپ و می‌ره جلو', 'She turns left and drives on'],
      ],
    ),
    makeQuizQuestion(
      'یه اتاق خالی پنج در پنجه. بکسی با دست راست روی دیوار یه دور کامل می‌زنه و رنگ می‌کنه. چند تا خونه رنگی می‌شه؟',
      'An empty room has five by five tiles. Bexi drives one full lap with her right hand on the wall and paints her way. How many tiles does she paint?',
      [
        ['۱۶', '16', true],
        ['۲۰', '20'],
        ['۲۵', '25'],
      ],
    ),
  ],
  8: [
    makeQuizQuestion(
      'یه کوچه‌ی بن‌بست سه تا خونه داره. بکسی از خیابون تا تهش می‌ره و برمی‌گرده به خیابون. چند قدم می‌شه؟',
      'A blind alley is three tiles long. Bexi drives from the road to its end and back to the road. How many steps is that?',
      [
        ['۶', '6', true],
        ['۳', '3'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'قانون دست راست با «اگر راست_باز: راست جلو» شروع می‌شه. قانون دست چپ با چی شروع می‌شه؟',
      'The right-hand rule begins with "if right_is_clear: right forward". What does the left-hand rule begin with?',
      [
        ['«اگر چپ_باز: چپ جلو»', '"if left_is_clear: left forward"', true],
        ['«اگر چپ_باز: راست جلو»', '"if left_is_clear: right forward"'],
        ['«اگر راست_باز: چپ جلو»', '"if right_is_clear: left forward"'],
      ],
    ),
    makeQuizQuestion(
      'بکسی وسط یه میدون خالیه و قانون دست راست رو شروع می‌کنه. بعد از چند قدم دوباره روی خونه‌ی اولشه؟',
      'Bexi is in the middle of an empty square and begins with the right-hand rule. After how many steps is she back on her first tile?',
      [
        ['۴', '4', true],
        ['۸', '8'],
        ['هیچ‌وقت', 'Never'],
      ],
    ),
  ],
  9: [
    makeQuizQuestion(
      'بکسی خونه‌ی زیرش رو قرمز می‌کنه، پنج قدم می‌ره و دور می‌زنه. با «تا_وقتی نه روی_قرمز: جلو» چند قدم برمی‌گرده؟',
      'Bexi paints the tile under her red, takes five steps and turns round. How many steps does she take with "while not on_red: forward"?',
      [
        ['۵', '5', true],
        ['۴', '4'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'بکسی با «شروع_رنگ» رد سبز می‌ذاره. ته کوچه خونه‌ی زیرش رو قرمز می‌کنه، دور می‌زنه و می‌ره. اون خونه آخرش چه رنگیه؟',
      'Bexi leaves a green trail with "start_paint". At the end of a blind alley she paints the tile red, turns round and leaves. What colour is that tile now?',
      [
        ['قرمز', 'Red', true],
        ['سبز', 'Green'],
        ['بی‌رنگ', 'Unpainted'],
      ],
    ),
    makeQuizQuestion(
      'یادت رفته سر دوراهی علامت بذاری. بکسی با «تا_وقتی نه روی_قرمز: جلو» برمی‌گرده و سه خونه بعد از دوراهی دیواره. کجا وایمیسته؟',
      'You forgot to leave a mark at the junction. Bexi comes back with "while not on_red: forward", and there is a wall three tiles past the junction. Where does she stop?',
      [
        ['جلوی دیوار', 'In front of the wall', true],
        ['سر دوراهی', 'At the junction'],
        ['همون‌جا که بود', 'Where she was'],
      ],
    ),
  ],
  10: [
    makeQuizQuestion(
      'یه اتاق چهار تا ردیف پنج‌خونه‌ای داره. بکسی از گوشه شروع می‌کنه و از هر خونه یه بار رد می‌شه. چند قدم می‌ره؟',
      'A room has four rows of five tiles. Bexi begins in a corner and visits every tile once. How many steps does she take?',
      [
        ['۱۹', '19', true],
        ['۲۰', '20'],
        ['۱۶', '16'],
      ],
    ),
    makeQuizQuestion(
      'بکسی از گوشه‌ی بالا و چپ شروع می‌کنه و اتاق رو رفت و برگشت جارو می‌کنه. اتاق شش تا ردیف داره. توی کدوم گوشه تموم می‌شه؟',
      'Bexi begins in the top left corner and sweeps the room back and forth, row by row. There are six rows. In which corner does she finish?',
      [
        ['پایین و چپ', 'Bottom left', true],
        ['پایین و راست', 'Bottom right'],
        ['بالا و راست', 'Top right'],
      ],
    ),
    makeQuizQuestion(
      'هر دور حلقه دو تا ردیف رو جارو می‌کنه و اتاق هفت تا ردیف داره. کدوم برنامه درست درمیاد؟',
      'Each round of a loop sweeps two rows, and the room has seven of them. Which program is correct?',
      [
        ['سه دور، و یه ردیف بعد از حلقه', 'Three rounds, and one row after the loop', true],
        ['سه دور، و هیچی بعد از حلقه', 'Three rounds, and nothing after the loop'],
        ['هفت دور، و هیچی بعد از حلقه', 'Seven rounds, and nothing after the loop'],
      ],
    ),
  ],
  11: [
    makeQuizQuestion(
      'هدف چهار خونه راست‌تر و سه خونه پایین‌تره. توی هر دور، بکسی یا یه خونه می‌ره راست یا یه خونه پایین. چند دور طول می‌کشه؟',
      'The target is four tiles to the right and three tiles down. In each round, Bexi moves one tile either right or down. How many rounds does it take?',
      [
        ['۷', '7', true],
        ['۱۲', '12'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      '«جلو_فاصله» الان ۵ رو نشون می‌ده. بکسی دو قدم می‌ره جلو. حالا چند رو نشون می‌ده؟',
      '"distance_front" is 5 now. Bexi drives two steps ahead. What is it now?',
      [
        ['۳', '3', true],
        ['۷', '7'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'تا دیوار چهار قدم جا هست و حلقه می‌گه «تکرار(۶): جلو». بکسی چند بار می‌خوره به دیوار؟',
      'There is room for four steps before the wall, and the loop says "repeat 6: forward". How many times does Bexi bump into the wall?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۰', '0'],
      ],
    ),
  ],
  12: [
    makeQuizQuestion(
      'برنامه‌ات برای راهی با چهار تا پله‌ست و درست روی هدف تموم می‌شه. توی نقشه‌ی جدید پنج تا پله هست. بکسی کجا وایمیسته؟',
      'Your plan is made for four stairs and ends exactly on the target. The new map has five stairs. Where does Bexi stop?',
      [
        ['یه پله قبل از هدف', 'One stair before the target', true],
        ['روی هدف', 'On the target'],
        ['یه پله بعد از هدف', 'One stair past the target'],
      ],
    ),
    makeQuizQuestion(
      'ده تا هزارتو داری. برنامه‌ی هر کدوم هشت خط می‌شه، ولی یه قانون نُه‌خطی از همه‌شون رد می‌شه. با قانون چند خط کمتر می‌نویسی؟',
      'You have ten mazes. A plan for each of them takes eight lines, but one rule of nine lines gets through them all. How many lines does the rule save?',
      [
        ['۷۱', '71', true],
        ['۸۰', '80'],
        ['۷۲', '72'],
      ],
    ),
    makeQuizQuestion(
      'بکسی روی یه جواهره و سمت راستش بازه. حلقه اول می‌گه «اگر روی_آیتم: بردار» و بعد، جدا، «اگر راست_باز: راست جلو». توی همین دور چی کار می‌کنه؟',
      'Bexi is on a gem, and her right side is clear. The loop says "if on_item: pick_up" and then, separately, "if right_is_clear: right forward". What does she do in this round?',
      [
        ['هم برمی‌داره، هم می‌پیچه', 'She picks up and turns', true],
        ['فقط برمی‌داره', 'She only picks up'],
        ['فقط می‌پیچه', 'She only turns'],
      ],
    ),
  ],
  13: [
    makeQuizQuestion(
      'جواهر چهار خونه جلوتر از بکسیه و خونه‌ی هفتم دیواره. با «تا_وقتی نه روی_آیتم: جلو» چند قدم می‌ره؟',
      'A gem lies four tiles ahead of Bexi, and the seventh tile is a wall. How many steps does she take with "while not on_item: forward"?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'پنج تا خونه جلوی بکسی بازه. «تا_وقتی جلو_باز: جلو» دو بار پشت هم توی برنامه‌ست، بی‌هیچ پیچی بینشون. دومی چند قدم می‌ره؟',
      'Five tiles ahead of Bexi are clear. The program has "while front_is_clear: forward" two times in a row, with no turn between them. How many steps does the second one take?',
      [
        ['۰', '0', true],
        ['۵', '5'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'جلوی بکسی سه تا خونه بازه، بعد یه خونه آبه و بعدش دیوار. با «تا_وقتی جلو_باز: جلو» کجا وایمیسته؟',
      'Ahead of Bexi are three clear tiles, then one tile of water, then a wall. Where does she stop with "while front_is_clear: forward"?',
      [
        ['درست قبل از آب', 'Just before the water', true],
        ['روی خونه‌ی آب', 'On the water tile'],
        ['یه خونه قبل‌تر از اون', 'One tile earlier'],
      ],
    ),
  ],
  14: [
    makeQuizQuestion(
      'یه راه شش تا خونه داره و روی هر کدوم یه جواهره. بکسی روی اولیه. با «تا_وقتی جلو_باز: جلو، اگر روی_آیتم: بردار» چند تا برمی‌داره؟',
      'A lane has six tiles with a gem on each, and Bexi is on the first. How many gems does she take with "while front_is_clear: forward, if on_item: pick_up"?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'همون راه، همون جواهرها. حالا بکسی توی حلقه اول نگاه می‌کنه و بعد می‌ره جلو. کدوم جواهر جا می‌مونه؟',
      'The same lane and the same gems. Now Bexi looks first in each round and then drives on. Which gem remains?',
      [
        ['آخری', 'The last one', true],
        ['اولی', 'The first one'],
        ['هیچ‌کدوم', 'None'],
      ],
    ),
    makeQuizQuestion(
      'بکسی چسبیده به دیوار جلوشه و سمت راستش سه تا خونه بازه. حلقه‌ی «تا_وقتی جلو_باز: جلو» میاد، بعد «راست» و بعد همون حلقه. روی هم چند قدم می‌ره؟',
      'Bexi is facing a wall, with three clear tiles on her right. The program is "while front_is_clear: forward", then "right", then the same loop again. How many steps does she take in all?',
      [
        ['۳', '3', true],
        ['۰', '0'],
        ['۶', '6'],
      ],
    ),
  ],
  15: [
    makeQuizQuestion(
      'یه راهرو سمت راستش دو تا در داره: کنار خونه‌ی سوم و کنار خونه‌ی پنجم. بکسی روی خونه‌ی اوله. با «تا_وقتی نه راست_باز: جلو» روی کدوم خونه وایمیسته؟',
      'A corridor has two doors on the right: one beside the third tile, one beside the fifth. Bexi is on the first tile. On which tile does she stop with "while not right_is_clear: forward"?',
      [
        ['سومی', 'The third', true],
        ['دومی', 'The second'],
        ['پنجمی', 'The fifth'],
      ],
    ),
    makeQuizQuestion(
      'بکسی از یه در بیرون اومده و در هنوز سمت راستشه. در بعدی دو خونه جلوتره. حالا با «تا_وقتی نه راست_باز: جلو» چند قدم می‌ره؟',
      'Bexi has come out of a door, and it is still on her right. The next door is two tiles further. How many steps does she take now with "while not right_is_clear: forward"?',
      [
        ['۰', '0', true],
        ['۲', '2'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'راه روی نقشه از چپ به راست می‌ره و یه کوچه از پایین بهش می‌رسه. بکسی از کوچه میاد بیرون و می‌خواد راهش رو به سمت راست نقشه ادامه بده. کدوم پیچ؟',
      'On the map, a road runs from left to right, and an alley joins it from below. Bexi comes out of the alley and wants to go on to the right side of the map. Which turn?',
      [
        ['راست', 'right', true],
        ['چپ', 'left'],
        ['هیچ‌کدوم', 'None'],
      ],
    ),
  ],
  16: [
    makeQuizQuestion(
      'یه حیاط خالی هفت در چهار خونه‌ست. بکسی دورتادورش رو کنار دیوار رنگ می‌کنه. چند تا خونه رنگی می‌شه؟',
      'An empty yard has seven by four tiles. Bexi paints all the way round along its walls. How many tiles does she paint?',
      [
        ['۱۸', '18', true],
        ['۲۲', '22'],
        ['۲۸', '28'],
      ],
    ),
    makeQuizQuestion(
      'بکسی وسط دیوار بالای حیاطه، رو به راست نقشه. چهار بار تا دیوار می‌ره و به راست می‌پیچه و همه‌ی راهش رو رنگ می‌کنه. کدوم تکه‌ی قاب بی‌رنگ می‌مونه؟',
      'Bexi is in the middle of the top wall, facing the right side of the map. Four times she drives up to a wall and turns right, painting all her way. Which part of the frame remains unpainted?',
      [
        ['نصفه‌ی چپ دیوار بالا', 'The left half of the top wall', true],
        ['نصفه‌ی راست دیوار بالا', 'The right half of the top wall'],
        ['هیچ تکه‌ای', 'No part of it'],
      ],
    ),
    makeQuizQuestion(
      'بکسی وسط یه اتاق خالیه و جاش رو نمی‌دونی. پشت سر هم به چند تا دیوار باید برسه تا مطمئن باشی توی یه گوشه‌ست؟',
      'Bexi is in the middle of an empty room, and you do not know where. How many walls does she have to reach, one after another, until you are sure that she is in a corner?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۴', '4'],
      ],
    ),
  ],
  17: [
    makeQuizQuestion(
      'یه راه حلقه‌ای دوازده تا خونه داره. بکسی از خونه‌ی اول رنگ می‌کنه و می‌ره، تا وقتی که روی رنگ خودش برسه. چند قدم می‌ره؟',
      'A ring has twelve tiles. Bexi paints her first tile and goes on painting and driving until she stands on her own paint. How many steps does she take?',
      [
        ['۱۲', '12', true],
        ['۱۱', '11'],
        ['۱۳', '13'],
      ],
    ),
    makeQuizQuestion(
      'بکسی جای شروعش رو رنگ کرد و شش قدم تا جواهر رفت. اون‌جا رو هم اشتباهی رنگ کرد و دور زد. حالا با «تا_وقتی نه روی_رنگ: جلو» چند قدم برمی‌گرده؟',
      'Bexi painted the tile where she began and took six steps to a gem. By mistake she painted that tile, too, and turned round. How many steps back does she take now with "while not on_paint: forward"?',
      [
        ['۰', '0', true],
        ['۶', '6'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'بعد از این‌ها «تا_وقتی نه روی_رنگ: جلو» میاد. کدوم یکی بکسی رو برمی‌گردونه خونه؟',
      'Each of these is followed by "while not on_paint: forward". Which one brings Bexi back home?',
      [
        ['«رنگ_کن جلو(۵) راست(۲)»', '"paint forward(5) right(2)"', true],
        ['«جلو(۵) رنگ_کن راست(۲)»', '"forward(5) paint right(2)"'],
        ['«رنگ_کن جلو(۵) راست(۱)»', '"paint forward(5) right(1)"'],
      ],
    ),
  ],
  18: [
    makeQuizQuestion(
      'توی هر گوشه‌ی اتاق یه جواهره و بکسی توی یکی از گوشه‌هاست. یه دور کامل می‌زنه و هر خونه رو قبل از رد شدن نگاه می‌کنه. چند تا جواهر جا می‌مونه؟',
      'There is a gem in every corner of a room, and Bexi is in one of them. She drives one full round and looks at each tile before leaving it. How many gems remain?',
      [
        ['۰', '0', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'هفت تا جواهر روی راهه و آخری روی خود هدفه. حلقه اینه: «تا_وقتی نه روی_هدف: اگر روی_آیتم: بردار، جلو». بکسی چند تا برمی‌داره؟',
      'Seven gems lie on the way, the last one on the target itself. The loop is "while not on_target: if on_item: pick_up, forward". How many does Bexi take?',
      [
        ['۶', '6', true],
        ['۷', '7'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'ضلع‌های یه مارپیچ ۶، ۶، ۶، ۴، ۴ و ۲ قدمن و هدف ته ضلع آخره. بکسی توی راه چند بار می‌پیچه؟',
      'The sides of a spiral are 6, 6, 6, 4, 4 and 2 steps long, and the target is at the end of the last one. How many turns does Bexi make on the way?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۲۸', '28'],
      ],
    ),
  ],
  19: [
    makeQuizQuestion(
      'یه ردیف نُه تا خونه داره و روی چهار تاش جواهره. بکسی همه رو قرمز می‌کنه و بعد جای جواهرها رو سبز. آخرش چند تا خونه قرمزه؟',
      'A row has nine tiles, and four of them hold a gem. Bexi paints every tile red and then those with a gem green. How many tiles are red in the end?',
      [
        ['۵', '5', true],
        ['۹', '9'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'سبز یعنی بپیچ به راست، قرمز یعنی به چپ. بکسی رو به بالای نقشه می‌ره و اول به قرمز می‌رسه، بعد به سبز. حالا رو به کدوم طرفه؟',
      'Green means turn right, red means turn left. Bexi is going up on the map and comes to a red mark, then to a green one. Which way is she facing now?',
      [
        ['بالا', 'Up', true],
        ['چپ', 'Left'],
        ['راست', 'Right'],
      ],
    ),
    makeQuizQuestion(
      'برنامه می‌گه «اگر روی_سبز: راست، وگرنه: چپ». یکی رنگ سر دوراهی رو پاک کرده. بکسی چی کار می‌کنه؟',
      'The program says "if on_green: right, else: left". Somebody has wiped the paint off the fork. What does Bexi do there?',
      [
        ['می‌پیچه به چپ', 'She turns left', true],
        ['می‌پیچه به راست', 'She turns right'],
        ['اصلاً نمی‌پیچه', 'She does not turn'],
      ],
    ),
  ],
  20: [
    makeQuizQuestion(
      'خونه‌ی ششم جلوی بکسی قرمزه. با «تا_وقتی نه جلو_قرمز: جلو» چند قدم می‌ره؟',
      'The sixth tile ahead of Bexi is red. How many steps does she take with "while not front_is_red: forward"?',
      [
        ['۵', '5', true],
        ['۶', '6'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'بکسی کنار دیوار یه دور کامل توی یه اتاق خالی پنج در پنج می‌زنه و رنگ می‌کنه. چند تا خونه هنوز بی‌رنگه؟',
      'Bexi paints one full lap along the walls of an empty room of five by five tiles. How many tiles are still unpainted?',
      [
        ['۹', '9', true],
        ['۸', '8'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رد آبی می‌ذاره، سه قدم می‌ره و دور می‌زنه. حالا با «تا_وقتی نه جلو_آبی: جلو» چند قدم می‌ره؟',
      'Bexi leaves a blue trail, takes three steps and turns round. How many steps does she take now with "while not front_is_blue: forward"?',
      [
        ['۰', '0', true],
        ['۳', '3'],
        ['۲', '2'],
      ],
    ),
  ],
  21: [
    makeQuizQuestion(
      'بکسی روی یه خونه‌ی سبزه و اون رو آبی می‌کنه. بعدش میاد «اگر روی_سبز: راست، وگرنه: چپ». کدوم طرف می‌پیچه؟',
      'Bexi is on a green tile and paints it blue. Then comes "if on_green: right, else: left". Which way does she turn?',
      [
        ['چپ', 'Left', true],
        ['راست', 'Right'],
        ['هیچ طرفی', 'Neither way'],
      ],
    ),
    makeQuizQuestion(
      'توی هر قدم برنامه می‌گه «اگر چپ_باز: دیده = ۱، وگرنه: دیده = ۰». پنجره کنار خونه‌ی سوم بود و راه پنج تا خونه داره. آخرش «دیده» چنده؟',
      'At every step the program says "if left_is_clear: seen = 1, else: seen = 0". The window was beside the third tile, and the way has five. What is "seen" at the end?',
      [
        ['۰', '0', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'برنامه می‌گه «اگر علامت: اگر شکاف: راست». «علامت» یکه و «شکاف» صفر. بکسی چی کار می‌کنه؟',
      'The program says "if mark: if gap: right". The mark is 1 and the gap is 0. What does Bexi do?',
      [
        ['نمی‌پیچه', 'She does not turn', true],
        ['می‌پیچه به راست', 'She turns right'],
        ['می‌پیچه به چپ', 'She turns left'],
      ],
    ),
  ],
  22: [
    makeQuizQuestion(
      '«نوبت» اول صفره و ته هر ردیف عوض می‌شه. بعد از پنج تا ردیف چنده؟',
      '"way" is 0 at first and flips at the end of each row. What is it after five rows?',
      [
        ['۱', '1', true],
        ['۰', '0'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      '«نوبت» الان یکه. ته ردیف می‌گی «اگر نوبت: دور بزن، نوبت = ۰» و بعد، به جای «وگرنه»، «اگر نه نوبت: دور بزن، نوبت = ۱». بکسی چند بار دور می‌زنه؟',
      '"way" is 1 now. At the end of the row you say "if way: turn round, way = 0" and then, instead of "else", "if not way: turn round, way = 1". How many times does Bexi turn round?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۰', '0'],
      ],
    ),
    makeQuizQuestion(
      'بکسی یه زمین پنج در پنج رو رفت و برگشت طی می‌کنه. از همون خونه‌ی اول، یه خونه در میون آبی می‌کنه. چند تا خونه آبی می‌شه؟',
      'Bexi covers a field of five by five tiles back and forth and paints every other tile blue, beginning with the first. How many tiles turn blue?',
      [
        ['۱۳', '13', true],
        ['۱۲', '12'],
        ['۱۵', '15'],
      ],
    ),
  ],
  23: [
    makeQuizQuestion(
      'این بار «لامپ» از یک شروع می‌شه و با هر جواهر عوض می‌شه. بکسی شش تا جواهر برمی‌داره. حالا «لامپ» چنده؟',
      'This time "lamp" begins with 1 and flips with every gem. Bexi picks up six gems. What is "lamp" now?',
      [
        ['۱', '1', true],
        ['۰', '0'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'توی یه ردیف، خونه‌های ۲ و ۵ و ۷ و ۸ سبزن. بکسی از چپ میاد و با هر سبز جواب «داخل» رو عوض می‌کنه. چند تا خونه رو قرمز می‌کنه؟',
      'In a row, the tiles 2, 5, 7 and 8 are green. Bexi comes from the left, and each green tile flips the answer to “Am I inside?”. How many tiles does she paint red?',
      [
        ['۲', '2', true],
        ['۳', '3'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'همه‌ی ردیف‌ها و ستون‌های یه بارکد باید زوج باشن. فقط ردیف سوم و ستون دوم فردن. کدوم خونه خراش برداشته؟',
      'All rows and columns of a barcode should be even. Only the third row and the second column are odd. Which tile is scratched?',
      [
        ['ردیف سوم، ستون دوم', 'Third row, second column', true],
        ['ردیف دوم، ستون سوم', 'Second row, third column'],
        ['ردیف سوم، ستون سوم', 'Third row, third column'],
      ],
    ),
  ],
  24: [
    makeQuizQuestion(
      'سه تا پیام می‌گن سبز، قرمز، قرمز. اولین سبز پرچم اول رو بالا می‌بره و دومی پرچم دوم رو. آخرش چند تا پرچم بالاست؟',
      'Three messages say green, red and red. The first green raises one flag, a second green would raise the other. How many flags are up in the end?',
      [
        ['۱', '1', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'روی بند قرمز، آبی، آبی آویزونه. بکسی یه بار از اول تا آخر می‌ره و هر جا قرمز درست قبل از آبی بود، جابه‌جاشون می‌کنه. حالا ترتیب چیه؟',
      'On the line hang red, blue, blue. Bexi goes along it once and swaps two neighbours wherever red comes just before blue. What is the order now?',
      [
        ['آبی، آبی، قرمز', 'Blue, blue, red', true],
        ['آبی، قرمز، آبی', 'Blue, red, blue'],
        ['قرمز، آبی، آبی', 'Red, blue, blue'],
      ],
    ),
    makeQuizQuestion(
      'یه خونه قرمزه و بغلیش آبی. بکسی اول قرمزه رو مثل بغلی رنگ می‌کنه، بعد بغلی رو مثل اولی. حالا چه رنگی‌ان؟',
      'One tile is red, the next one is blue. Bexi paints the first like the second, and then the second like the first. What colours are they now?',
      [
        ['هر دو آبی', 'Both are blue', true],
        ['هر دو قرمز', 'Both are red'],
        ['آبی و قرمز', 'Blue and red'],
      ],
    ),
  ],
  25: [
    makeQuizQuestion(
      'بین دو تا خونه‌ی قرمز نُه تا خونه‌ی بی‌رنگ هست. بکسی از هر سر یکیشون رو قرمز می‌کنه. حالا چند تا بی‌رنگ مونده؟',
      'Between two red tiles there are nine unpainted ones. Bexi paints one of them red at each end. How many are still unpainted?',
      [
        ['۷', '7', true],
        ['۸', '8'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'کلاف از یه خونه شروع می‌شه و ضلع‌هاش یک، یک، دو، دو، سه و سه قدمن. بعد از شش تا ضلع چند تا خونه آبیه؟',
      'A spiral begins on one tile, and its sides are one, one, two, two, three and three steps long. How many tiles are blue after these six sides?',
      [
        ['۱۳', '13', true],
        ['۱۲', '12'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'یه توپ از گوشه‌ی بالا و چپ یه میز چهار در چهار راه می‌افته: یه خونه راست، یه خونه پایین، و همین‌طور تا آخر. به کدوم گوشه می‌رسه؟',
      'A ball sets off from the top left corner of a table of four by four: one tile right, one tile down, and so on. Which corner does it reach?',
      [
        ['پایین و راست', 'Bottom right', true],
        ['پایین و چپ', 'Bottom left'],
        ['بالا و راست', 'Top right'],
      ],
    ),
  ],
  26: [
    makeQuizQuestion(
      'چهار تا خونه جلوی بکسی بازه و بعدش دیواره. با «تا_وقتی جلو_فاصله > ۱: جلو» چند قدم می‌ره؟',
      'Four tiles ahead of Bexi are clear, then comes a wall. How many steps does she take with "while distance_front > 1: forward"?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۱', '1'],
      ],
    ),
    makeQuizQuestion(
      'توی هر دور: «اگر روی_آیتم: بردار، وگرنه اگر راست_باز: راست» و بعد «جلو». بکسی روی یه جواهره و هم جلوش بازه، هم راستش. کجا می‌ره؟',
      'Each round is "if on_item: pick_up, elif right_is_clear: right", then "forward". Bexi is on a gem, with clear tiles ahead and on her right. Where does she go?',
      [
        ['به جلو', 'Straight ahead', true],
        ['به راست', 'To the right'],
        ['هیچ‌جا', 'Nowhere'],
      ],
    ),
    makeQuizQuestion(
      'بکسی ته یه اتاق دوخونه‌ایه. اون طرف راهرو، روبه‌روی در، یه اتاق سه‌خونه‌ای هست. با «تا_وقتی جلو_باز: جلو» بیرون میاد. چند قدم می‌ره؟',
      'Bexi is at the far end of a room two tiles long. Straight across the corridor is a room three tiles long. She comes out with "while front_is_clear: forward". How many steps does she take?',
      [
        ['۵', '5', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
  ],
  27: [
    makeQuizQuestion(
      'برنامه باور داره که همه‌ی پیچ‌ها به راستن. پیچ‌های این راه به ترتیب راست، راست، چپ و راستن. بکسی سر کدوم پیچ اشتباه می‌کنه؟',
      'A program believes that every bend is a right bend. The bends of this way are right, right, left and right. At which bend does Bexi go wrong?',
      [
        ['سومی', 'The third', true],
        ['اولی', 'The first'],
        ['چهارمی', 'The fourth'],
      ],
    ),
    makeQuizQuestion(
      'جلوی بکسی سه تا خونه بازه و بعدش آبه. برنامه می‌گه «تا_وقتی نه جلو_دیوار: جلو». چی می‌شه؟',
      'Ahead of Bexi are three clear tiles and then water. The program says "while not front_is_wall: forward". What happens?',
      [
        ['سه قدم می‌ره و می‌خوره به آب', 'She takes three steps and bumps into the water', true],
        ['سه قدم می‌ره و می‌پیچه', 'She takes three steps and turns'],
        ['چهار قدم می‌ره، تا توی آب', 'She takes four steps, into the water'],
      ],
    ),
    makeQuizQuestion(
      'یه جاروی رفت و برگشت، هر دور دو تا ردیف می‌ره. توی اتاق‌های چهار، شش و هشت ردیفی درست کار کرده. توی کدوم اتاق کم میاره؟',
      'A sweep takes two rows in each round. It has worked in rooms with four, six and eight rows. In which room will it fall short?',
      [
        ['پنج ردیفی', 'Five rows', true],
        ['دو ردیفی', 'Two rows'],
        ['ده ردیفی', 'Ten rows'],
      ],
    ),
  ],
  28: [
    makeQuizQuestion(
      'نوار کاغذ رو سه بار از وسط تا کردی و هفت تا پیچ داره. یه بار دیگه تاش می‌کنی. حالا چند تا پیچ داره؟',
      'You have folded a strip of paper in half three times, and it has seven bends. You fold it once more. How many bends are there now?',
      [
        ['۱۵', '15', true],
        ['۱۴', '14'],
        ['۸', '8'],
      ],
    ),
    makeQuizQuestion(
      'هشت نفر دور میز نشستن و توی هر دور، نصفشون بیرون می‌رن. بعد از چند دور فقط یه نفر مونده؟',
      'Eight players sit around a table, and in each lap half of them go out. After how many laps is only one of them there?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۷', '7'],
      ],
    ),
    makeQuizQuestion(
      'یه جواهر زیر یکی از شونزده تا خونه‌ی یه ردیفه. هر بار می‌پرسی «توی نصفه‌ی چپه یا راست؟» با چند تا سؤال حتماً پیداش می‌کنی؟',
      'A gem is hidden under one of the sixteen tiles of a row. Each time you ask: “Is it in the left half or the right half?” How many questions are sure to find it?',
      [
        ['۴', '4', true],
        ['۸', '8'],
        ['۱۵', '15'],
      ],
    ),
  ],
  29: [
    makeQuizQuestion(
      'سبز یعنی یک و قرمز یعنی صفر. روی زمین، از چپ، سبز، قرمز، سبزه. این عدد دودویی چنده؟',
      'Green means 1 and red means 0. From the left, the tiles are green, red, green. What is this binary number?',
      [
        ['۵', '5', true],
        ['۲', '2'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'عدد روی زمین قرمز، سبز، سبز، سبزه و بکسی یکی بهش اضافه می‌کنه. چند تا خونه رنگشون عوض می‌شه؟',
      'The number on the floor is red, green, green, green, and Bexi adds one to it. How many tiles change their colour?',
      [
        ['۴', '4', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'یه حلقه دوازده تا خونه داره. بکسی خونه‌ی زیرش رو رنگ می‌کنه و چهار تا خونه جلو می‌ره، بارها و بارها. آخرش چند تا خونه رنگیه؟',
      'A ring has twelve tiles. Again and again, Bexi paints a tile and drives four tiles on. How many tiles will ever be painted?',
      [
        ['۳', '3', true],
        ['۱۲', '12'],
        ['۴', '4'],
      ],
    ),
  ],
  30: [
    makeQuizQuestion(
      'مورچه روی زمین بی‌رنگ همیشه به راست می‌پیچه و یه قدم می‌ره. اولش رو به بالاست. بعد از دو دور رو به کدوم طرفه؟',
      'On unpainted floor, the ant always turns right and takes one step. It faces up at first. Which way does it face after two rounds?',
      [
        ['پایین', 'Down', true],
        ['راست', 'Right'],
        ['چپ', 'Left'],
      ],
    ),
    makeQuizQuestion(
      'یه خونه فقط وقتی آبی می‌شه که از خونه‌ی بالا و خونه‌ی چپش درست یکی آبی باشه. ردیف بالا سه تا آبی داره. ردیف بعد از چپ چی می‌شه؟',
      'A tile turns blue only if exactly one of two neighbours is blue: the one above and the one on its left. The upper row has three blue tiles. What is the next row, from the left?',
      [
        ['آبی، خالی، آبی', 'Blue, empty, blue', true],
        ['آبی، آبی، آبی', 'Blue, blue, blue'],
        ['خالی، آبی، خالی', 'Empty, blue, empty'],
      ],
    ),
    makeQuizQuestion(
      'ردیف اول تپه‌ی چای یه بوته داره و هر ردیف یکی بیشتر از ردیف قبل. توی هفت تا ردیف روی هم چند تا بوته هست؟',
      'The first row of a tea hill has one bush, and each row has one more than the row before. How many bushes are there in seven rows?',
      [
        ['۲۸', '28', true],
        ['۲۱', '21'],
        ['۴۹', '49'],
      ],
    ),
  ],
  31: [
    makeQuizQuestion(
      'هر چهار تا شاخه‌ی یه برنامه با همون دو تا خط تموم می‌شن. اون دو تا خط رو فقط یه بار، بعد از شاخه‌ها می‌نویسی. چند خط کم می‌شه؟',
      'All four branches of a program end with the same two lines. You write these two lines just once, after the branches. How many lines do you save?',
      [
        ['۶', '6', true],
        ['۸', '8'],
        ['۴', '4'],
      ],
    ),
    makeQuizQuestion(
      'سمت راست بکسی و جلوش دیواره، سمت چپش بازه. برنامه می‌گه «راست» و بعد «تا_وقتی نه جلو_باز: چپ». چند بار به چپ می‌پیچه؟',
      'There are walls ahead of Bexi and on her right, but her left side is clear. The program says "right", then "while not front_is_clear: left". How many times does she turn left?',
      [
        ['۲', '2', true],
        ['۱', '1'],
        ['۳', '3'],
      ],
    ),
    makeQuizQuestion(
      'بکسی از گوشه‌ی بالا و چپ شروع می‌کنه، رو به راست. یه ربع کاشی رو می‌کشه و به گوشه‌ی بالا و راست می‌رسه. رو به کدوم طرف باشه تا همون حلقه ربع بعدی رو بکشه؟',
      'Bexi begins in the top left corner, facing right. She draws a quarter of a tile and reaches the top right corner. Which way must she face for the same loop to draw the next quarter?',
      [
        ['پایین', 'Down', true],
        ['راست', 'Right'],
        ['چپ', 'Left'],
      ],
    ),
  ],
  32: [
    makeQuizQuestion(
      'راه رفت «جلو(۳) چپ جلو(۲)» بود. بکسی ته راه دور زده. راه برگشت کدومه؟',
      'The way there was "forward(3) left forward(2)". Bexi has turned round at its end. Which is the way back?',
      [
        ['«جلو(۲) راست جلو(۳)»', '"forward(2) right forward(3)"', true],
        ['«جلو(۲) چپ جلو(۳)»', '"forward(2) left forward(3)"'],
        ['«جلو(۳) راست جلو(۲)»', '"forward(3) right forward(2)"'],
      ],
    ),
    makeQuizQuestion(
      'کدوم راه از آخر به اول، با چپ و راست جابه‌جا، باز همون برنامه‌ست؟',
      'Which of these is the same program again when you read it from its end and swap left and right?',
      [
        ['«جلو(۳) چپ جلو راست جلو(۳)»', '"forward(3) left forward right forward(3)"', true],
        ['«جلو(۳) چپ جلو چپ جلو(۳)»', '"forward(3) left forward left forward(3)"'],
        ['«جلو(۳) چپ جلو راست جلو(۲)»', '"forward(3) left forward right forward(2)"'],
      ],
    ),
    makeQuizQuestion(
      'بکسی رو به راست نقشه از خونه راه افتاد. ته راه دور زد و از همون راه برگشت خونه. حالا رو به کدوم طرفه؟',
      'Bexi set off from home facing the right side of the map. At the end of her way she turned round and came home the same way. Which way does she face now?',
      [
        ['چپ', 'Left', true],
        ['راست', 'Right'],
        ['بالا', 'Up'],
      ],
    ),
  ],
  33: [
    makeQuizQuestion(
      'بکسی با نخ آبی وارد یه کوچه‌ی بن‌بست سه‌خونه‌ای می‌شه و برمی‌گرده سر دوراهی. حالا چند تا خونه قرمزه؟',
      'With her blue thread, Bexi enters a blind alley three tiles long and comes back to the fork. How many tiles are red now?',
      [
        ['۳', '3', true],
        ['۲', '2'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'بکسی به هدف رسیده. پشت سرش ۱۴ تا خونه آبیه و ۹ تا قرمز. از هدف تا خونه‌ی شروع، از راه نخ، چند قدمه؟',
      'Bexi has reached the target. There are 14 blue tiles behind her and 9 red ones. How many steps is it along the thread, from the target back to where she began?',
      [
        ['۱۴', '14', true],
        ['۲۳', '23'],
        ['۵', '5'],
      ],
    ),
    makeQuizQuestion(
      'نخ آبی پشت سر بکسی و سمت چپشه، و جلوش و سمت راستش دیواره. با «تا_وقتی نه جلو_آبی: راست» رو به کجا وایمیسته؟',
      'There is blue thread behind Bexi and on her left, and walls ahead of her and on her right. Where does she face after "while not front_is_blue: right"?',
      [
        ['به پشت سرش', 'Back where she came from', true],
        ['به سمت چپش', 'To her left side'],
        ['هنوز به دیوار جلو', 'Still at the wall ahead'],
      ],
    ),
  ],
  34: [
    makeQuizQuestion(
      'یه سنگ یه‌خونه‌ای روی خط سبزه. بدون سنگ، از خونه‌ی قبلش تا خونه‌ی بعدش دو قدم بود. دور زدنش چند قدمه؟',
      'A boulder covers one tile of the green line. Without it, the tile before it and the tile after it would be two steps apart. How many steps is the way around?',
      [
        ['۴', '4', true],
        ['۳', '3'],
        ['۶', '6'],
      ],
    ),
    makeQuizQuestion(
      'دست راست بکسی روی دیوار یه قلعه وسط حیاطه و هدف کنار دیوار بیرونی حیاطه. با قانون دست راست کی به هدف می‌رسه؟',
      "Bexi's right hand is on a castle in the middle of a yard, and the target lies by the outer wall. When does she get there by the right-hand rule?",
      [
        ['هیچ‌وقت', 'Never', true],
        ['بعد از یه دور', 'After one lap'],
        ['بعد از دو دور', 'After two laps'],
      ],
    ),
    makeQuizQuestion(
      'بکسی زیر دیوار پایین قلعه‌ست، دست راستش روی دیواره و رو به چپ نقشه می‌ره. با کدوم پیچ از قلعه دور می‌شه؟',
      'On the map, Bexi is just below a castle and drives to the left, with her right hand on its wall. Which turn takes her away from the castle?',
      [
        ['چپ', 'left', true],
        ['راست', 'right'],
        ['راست(۲)', 'right(2)'],
      ],
    ),
  ],
  35: [
    makeQuizQuestion(
      'توی یه راهرو سه تا جواهره: یکی یه خونه جلوی بکسی، یکی پنج خونه جلوش و یکی دو خونه پشتش. کمترین تعداد قدم برای هر سه تا چنده؟',
      'There are three gems in a corridor: one tile ahead of Bexi, five tiles ahead, and two tiles behind her. What is the smallest number of steps for all three?',
      [
        ['۹', '9', true],
        ['۱۱', '11'],
        ['۱۲', '12'],
      ],
    ),
    makeQuizQuestion(
      'اولین خونه بعد از هدف آبیه، بعدی قرمز، بعد سبز، و باز از اول. خونه‌ای که هشت قدم با هدف فاصله داره چه رنگیه؟',
      'The first tile after the target is blue, the next one red, then green, and over again. What colour is a tile eight steps from the target?',
      [
        ['قرمز', 'Red', true],
        ['آبی', 'Blue'],
        ['سبز', 'Green'],
      ],
    ),
    makeQuizQuestion(
      'راه هدف از سبز به قرمز، از قرمز به آبی و از آبی به سبز می‌ره. بکسی روی قرمزه؛ جلوش سبزه و سمت راستش آبی. کجا می‌ره؟',
      'The way to the target goes from green to red, from red to blue and from blue to green. Bexi is on red, with green ahead of her and blue on her right. Where does she go?',
      [
        ['به راست', 'To the right', true],
        ['به جلو', 'Straight ahead'],
        ['به عقب', 'Back'],
      ],
    ),
  ],
  36: [
    makeQuizQuestion(
      'هر اتاق هزارتو یه راه باز کرده، به بالا یا به راست؛ آخرین اتاق هر ردیف همیشه به بالا. تو از هر اتاق همون راه رو می‌ری. آخرش چی می‌شه؟',
      'In a maze, each room has opened one passage, up or to the right. The last room of a row always opens it upwards. You keep taking that passage. What happens in the end?',
      [
        ['می‌رسی به خیابون بالا', 'You reach the road at the top', true],
        ['برمی‌گردی به اتاق اول', 'You come back to the first room'],
        ['توی یه بن‌بست گیر می‌کنی', 'You get stuck in a dead end'],
      ],
    ),
    makeQuizQuestion(
      'کلید می‌گه سبز و قرمز یه ستون جابه‌جا بشن. یکی اشتباهی برنامه رو دو بار اجرا می‌کنه. خونه‌ای که اول سبز بود حالا چه رنگیه؟',
      'The key says that green and red are to be swapped in a column. By mistake, somebody runs the program two times. What colour is a tile now that was green at first?',
      [
        ['سبز', 'Green', true],
        ['قرمز', 'Red'],
        ['بی‌رنگ', 'Unpainted'],
      ],
    ),
    makeQuizQuestion(
      '«فرد» با هر جواهری که بکسی برمی‌داره عوض می‌شه. سر راه بن‌بست دو بار از خونه‌ی یه جواهر رد می‌شه. «فرد» سر این خونه چند بار عوض می‌شه؟',
      '"odd" flips with every gem that Bexi picks up. On her way into a dead end and out again, she passes the tile of a gem two times. How many times does "odd" flip there?',
      [
        ['۱', '1', true],
        ['۲', '2'],
        ['۰', '0'],
      ],
    ),
  ],
};
