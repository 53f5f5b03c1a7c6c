import { makeQuizQuestion } from '../../quiz.ts';
import type { Quizzes } from '../league-week.ts';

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
      'ستون‌های نقشه شماره دارن. بکسی توی ستون ۲ وایساده و گوشه‌ی بعدی توی ستون ۷ه. عدد توی «جلو» چنده؟',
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
};
