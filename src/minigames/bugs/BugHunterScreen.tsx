import { formatCount } from '../../kit/digits.ts';
import { makeText } from '../../kit/text.ts';
import { HunterGame } from '../hunters/HunterGame.tsx';
import type { HunterTexts } from '../hunters/HunterMap.tsx';
import { BugLevelScreen } from './BugLevelScreen.tsx';
import { bugs } from './game.ts';
import { BUG_LEVELS, nextBugLevel } from './levels.ts';

const TEXTS: HunterTexts = {
  icon: '🐞',
  title: bugs.card.title,
  introIcon: '🔍',
  intro: makeText(
    'یه جای کد خرابه! بکسی گم می‌شه. تو کارآگاهی — باگ رو پیدا کن و درستش کن.',
    'Somewhere the code is broken and Bexi gets lost. You are the detective: find the bug and fix it.',
  ),
  points: [
    {
      icon: '👀',
      fa: 'اول بکسی برنامه رو اجرا می‌کنه — ببین کجا اشتباه می‌ره.',
      en: 'First Bexi runs the program — watch where she goes wrong.',
    },
    {
      icon: '👆',
      fa: 'روی خطی که فکر می‌کنی خرابه بزن.',
      en: 'Tap the line you think is broken.',
    },
    {
      icon: '🛠️',
      fa: 'از بین گزینه‌ها، خط درست رو انتخاب کن تا بکسی دوباره بدوئه.',
      en: 'Pick the right line from the choices and Bexi runs again.',
    },
    {
      icon: '⭐',
      fa: 'اولین حدس درست = ۳ ستاره. هر حدس اشتباه یه ستاره کم می‌کنه.',
      en: 'First guess right = 3 stars. Every wrong guess costs one.',
    },
  ],
};

interface Props {
  onExit: () => void;
}

/** Twelve programs with one wrong line each. */
export const BugHunter = ({ onExit }: Props) => (
  <HunterGame
    texts={TEXTS}
    levels={BUG_LEVELS}
    nextLevel={nextBugLevel}
    cardOf={({ lines }, stars) => ({
      icon: stars === 3 ? '🏆' : '🐞',
      line: makeText(
        `${formatCount(lines.length, 'fa')} خط کد · یه باگ`,
        `${lines.length} line${lines.length === 1 ? '' : 's'} · one bug`,
      ),
    })}
    onExit={onExit}
  >
    {(level, ways) => (
      <BugLevelScreen
        key={level.id}
        level={level}
        index={BUG_LEVELS.indexOf(level)}
        hasNext={ways.skipButton !== undefined}
        {...ways}
      />
    )}
  </HunterGame>
);
