import { useState } from 'react';
import { MINE_LEVELS, type MineLevel, nextMineLevel } from '../../content/mine-levels.ts';
import { useAppBack } from '../../kit/app-back.ts';
import { SkipButton } from '../../kit/SkipButton.tsx';
import { makeText } from '../../kit/text.ts';
import { usePageStart } from '../../kit/use-page-start.ts';
import { LessonPlayer } from '../../lesson/player/LessonPlayer.tsx';
import { getStars } from '../../progress/star-store.ts';
import { HunterMap, type HunterTexts } from '../hunters/HunterMap.tsx';
import { mines } from './game.ts';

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
export function MineHunter({ onExit }: Props) {
  const [level, setLevel] = useState<MineLevel>();
  const toMap = () => setLevel(undefined);
  usePageStart(level);
  useAppBack(() => {
    if (level) toMap();
    return level !== undefined;
  });
  if (!level) {
    return (
      <HunterMap
        texts={TEXTS}
        levels={MINE_LEVELS}
        cardOf={({ world }) =>
          world.minesVisible ? { icon: '💣', line: SHOWN } : { icon: '🕵️', line: HIDDEN }
        }
        onPick={setLevel}
        onExit={onExit}
      />
    );
  }
  const next = nextMineLevel(level.id);
  const toNext = () => setLevel(next);
  return (
    <LessonPlayer
      key={level.id}
      lesson={level}
      skin="city"
      onBack={toMap}
      onNext={toNext}
      skipButton={
        next && (
          <SkipButton
            id={level.id}
            onSkip={toNext}
            isSolved={() => getStars(level.id) > 0}
            inline
          />
        )
      }
    />
  );
}
