import { makeQuizQuestion } from '../../quiz.ts';
import type { Quizzes } from '../league-week.ts';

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
};
