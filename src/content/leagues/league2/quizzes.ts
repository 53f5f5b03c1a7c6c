import { makeQuizQuestion } from '../../quiz.ts';
import type { Quizzes } from '../league-week.ts';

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
      'هدف سه خونه جلوتر و دو ردیف بالاتره و دیواری نیست. بکسی دست‌کم چند قدم می‌ره؟',
      'The target is three tiles ahead and two rows up, with no walls. How many steps is it at least?',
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
      'The first gem is two steps ahead, the second three steps after it. How far is the second from here?',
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
      'از تونل اول با ده قدم رد می‌شی و تونل دوم دو برابر قدم داره. عدد حلقه‌ی دومی چنده؟',
      'The first tunnel takes ten steps, the second twice as many. What is the number of its loop?',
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
      'هدف روی خونه‌ی ۵ه. بکسی آخرین جواهر رو از خونه‌ی ۸ برداشته. تا هدف چند قدم برمی‌گرده؟',
      'The target is on tile 5. Bexi has taken the last gem, on tile 8. How many steps back is the target?',
      [
        ['۳', '3', true],
        ['۴', '4'],
        ['۸', '8'],
      ],
    ),
  ],
};
