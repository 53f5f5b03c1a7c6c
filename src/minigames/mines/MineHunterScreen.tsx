import { makeText } from '../../kit/text.ts';
import { LessonPlayer } from '../../lesson/player/LessonPlayer.tsx';
import { HunterGame } from '../hunters/HunterGame.tsx';
import type { HunterTexts } from '../hunters/HunterMap.tsx';
import { mines } from './game.ts';
import { MINE_LEVELS, nextMineLevel } from './levels.ts';

const TEXTS: HunterTexts = {
  icon: '🧨',
  title: mines.card.title,
  introIcon: '🤖',
  intro: makeText(
    'مین‌ها زیر زمین قایم شدن. بکسی باید همه رو پیدا و خنثی کنه!',
    'Mines are hiding under the ground. Bexi must find and defuse them all!',
  ),
  points: [
    {
      icon: '🔎',
      fa: 'حسگر «جلو_مین» می‌گه خونه‌ی جلویی مین داره یا نه.',
      en: 'The "frontIsMine" sensor says if the next tile has a mine.',
    },
    {
      icon: '🧨',
      fa: '«خنثی_کن» مینِ جلو رو خنثی می‌کنه — بعدش می‌تونی روش راه بری.',
      en: '"defuse" disarms the mine ahead — then you can walk on it.',
    },
    {
      icon: '🔢',
      fa: 'روی هر خونه‌ای که وایسی، عددش می‌گه چند تا مین دور و برشه (مثل بازی مین‌یاب!).',
      en: 'Every tile you stand on shows how many mines touch it (like Minesweeper!).',
    },
    {
      icon: '💥',
      fa: 'اگه روی مینِ روشن پا بذاری، باختی — ولی مین‌ها رو می‌بینی و دوباره امتحان می‌کنی.',
      en: 'Step on a live mine and you lose — but you see where they were and try again.',
    },
  ],
};
const HIDDEN = makeText(
  'مین‌ها پنهان — با حسگر پیداشون کن',
  'Hidden mines — find them with the sensor',
);
const SHOWN = makeText('مین‌ها دیده می‌شن', 'Mines are visible');

interface Props {
  onExit: () => void;
}

/** Thirteen lessons with mines; the lesson screen plays them. */
export const MineHunter = ({ onExit }: Props) => (
  <HunterGame
    texts={TEXTS}
    levels={MINE_LEVELS}
    nextLevel={nextMineLevel}
    cardOf={({ world }) =>
      world.minesVisible ? { icon: '💣', line: SHOWN } : { icon: '🕵️', line: HIDDEN }
    }
    onExit={onExit}
  >
    {(level, ways) => <LessonPlayer key={level.id} lesson={level} skin="city" {...ways} />}
  </HunterGame>
);
