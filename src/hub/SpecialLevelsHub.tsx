import { useReducer } from 'react';
import type { Lesson } from '../content/lesson.ts';
import { bossTargetTime, LEVEL_PACKS, type SpecialLevelPack } from '../content/special/packs.ts';
import { starText } from '../engine/stars.ts';
import { BackButton } from '../kit/BackButton.tsx';
import { useI18n } from '../kit/i18n.tsx';
import { directionOf } from '../kit/text.ts';
import { type LearnTheme, learnTheme } from '../lesson/list/learn-theme.ts';
import {
  dailyLevel,
  dailyStreak,
  loadDailyWins,
  localDayNumber,
} from '../progress/daily-challenge.ts';
import { bestTime, formatRunTime, hasNoHintWin } from '../progress/play-records.ts';
import { getStars } from '../progress/star-store.ts';
import { LevelMap, type MapLook } from './LevelMap.tsx';

const TEXTS = {
  title: { fa: 'مراحل ویژه', en: 'Special levels' },
  today: { fa: 'چالش امروز', en: "Today's challenge" },
  doneToday: { fa: '✅ امروز حلش کردی!', en: '✅ Done today!' },
  everyDay: { fa: 'هر روز یک مرحله‌ی تازه', en: 'A fresh level every day' },
  streak: (streak: number) => ({
    fa: `استریک: ${streak} روز`,
    en: `Streak: ${streak} day${streak === 1 ? '' : 's'}`,
  }),
  level: { fa: 'مرحله', en: 'Level' },
  noHints: { fa: 'بدون راهنما برده شد', en: 'Won with no hints' },
  bossBeaten: { fa: '🏆 باس شکست خورد!', en: '🏆 Boss beaten!' },
  target: { fa: 'زمان هدف', en: 'Target' },
  /** Stands over the bosses: a level is timed in one of its modes only. */
  raceAdvice: {
    fa: 'توی مرحله «⏱️ چالش سرعتی» رو انتخاب کن و زمان هدف رو شکست بده!',
    en: 'Choose “⏱️ Speed run” in the level and beat the target time!',
  },
};

/** How the small maps of each pack look; no wall has the colour of a paint. */
const MAP_LOOKS: Record<SpecialLevelPack['id'], MapLook> = {
  classic: { ground: 'bg-amber-100', floor: 'fill-white', wall: 'fill-slate-400' },
  space: { ground: 'bg-indigo-950', floor: 'fill-indigo-800', wall: 'fill-slate-300' },
  ocean: { ground: 'bg-cyan-200', floor: 'fill-white', wall: 'fill-cyan-800' },
  boss: { ground: 'bg-rose-950', floor: 'fill-rose-900', wall: 'fill-rose-200' },
};

interface Props {
  onBack: () => void;
  onSelect: (level: Lesson) => void;
}

/** Today's challenge and the packs of special levels, with what the child has achieved on each. */
export function SpecialLevelsHub({ onBack, onSelect }: Props) {
  const { lang } = useI18n();
  const theme = learnTheme('primary');
  // Stars, times and even the day may have changed since; whoever comes back sees them afresh.
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only hears of the buttons inside
    <div
      dir={directionOf(lang)}
      onFocus={redraw}
      className={`min-h-dvh ${theme.page}`}
      style={theme.pageStyle}
    >
      <header className={`sticky top-0 z-10 flex items-center gap-4 px-4 py-2 ${theme.headerBar}`}>
        <BackButton onClick={onBack} />
        <h1 className="text-xl font-extrabold">⭐ {TEXTS.title[lang]}</h1>
      </header>
      <main className="mx-auto flex max-w-5xl flex-col gap-8 px-4 py-6">
        <ChallengeCard onSelect={onSelect} />
        {LEVEL_PACKS.map((pack) => (
          <section key={pack.id} className="flex flex-col gap-4">
            <div>
              <h2 className={`text-2xl font-extrabold ${theme.chapterTitle}`}>
                {pack.emoji} {pack.title[lang]}
              </h2>
              {pack.id === 'boss' && <p>{TEXTS.raceAdvice[lang]}</p>}
            </div>
            <div className="grid grid-cols-2 gap-4 lg:grid-cols-4">
              {pack.levels.map((level) => (
                <LevelButton key={level.id} {...{ level, pack, theme, onSelect }} />
              ))}
            </div>
          </section>
        ))}
      </main>
    </div>
  );
}

/** The one level a day that keeps a streak alive. */
function ChallengeCard({ onSelect }: Pick<Props, 'onSelect'>) {
  const { lang } = useI18n();
  const level = dailyLevel();
  const streak = dailyStreak();
  const isDone = loadDailyWins().includes(localDayNumber());

  return (
    <button
      type="button"
      onClick={() => onSelect(level)}
      className="flex items-center gap-4 rounded-card bg-sun p-5 pb-6 text-start text-ink shadow-card inset-shadow-[0_-6px_0_rgb(43_33_80/0.2)] active:inset-shadow-[0_-2px_0_rgb(43_33_80/0.2)] sm:gap-6"
    >
      <span className="text-6xl">📅</span>
      <span className="flex flex-1 flex-col">
        <span className="font-semibold">{TEXTS.today[lang]}</span>
        <strong className="text-2xl font-extrabold sm:text-3xl">{level.title[lang]}</strong>
        <span className="flex flex-wrap gap-x-4">
          <span>{(isDone ? TEXTS.doneToday : TEXTS.everyDay)[lang]}</span>
          <span>🔥 {TEXTS.streak(streak)[lang]}</span>
        </span>
      </span>
      <span className="hidden w-40 sm:block">
        <LevelMap level={level} look={MAP_LOOKS.classic} />
      </span>
    </button>
  );
}

interface LevelButtonProps extends Pick<Props, 'onSelect'> {
  level: Lesson;
  pack: SpecialLevelPack;
  theme: LearnTheme;
}

function LevelButton({ level, pack, theme, onSelect }: LevelButtonProps) {
  const { lang } = useI18n();
  const stars = getStars(level.id);
  const best = bestTime(level.id);

  return (
    <button
      type="button"
      onClick={() => onSelect(level)}
      className={`flex flex-col rounded-card p-3 text-start shadow-card ${theme.lessonCard}`}
    >
      <LevelMap level={level} look={MAP_LOOKS[pack.id]} />
      <span className={`mt-2 ${theme.lessonDesc}`}>
        {pack.emoji} {TEXTS.level[lang]} {level.order}
        {hasNoHintWin(level.id) && <span title={TEXTS.noHints[lang]}> 🙈</span>}
      </span>
      <strong className={`text-lg leading-snug font-extrabold ${theme.lessonTitle}`}>
        {level.title[lang]}
      </strong>
      {(stars > 0 || best !== undefined) && (
        <span className="flex flex-wrap gap-x-3">
          {stars > 0 && <span>{starText(stars)}</span>}
          {best !== undefined && <span>⏱️ {formatRunTime(best, lang)}</span>}
        </span>
      )}
      <BossLine target={bossTargetTime(level.id)} best={best} />
    </button>
  );
}

/** A boss level's target time, until the child has beaten it. */
function BossLine({ target, best }: { target?: number; best?: number }) {
  const { lang } = useI18n();
  if (target === undefined) return null;
  return best !== undefined && best <= target ? (
    <span className="font-semibold text-emerald-700">{TEXTS.bossBeaten[lang]}</span>
  ) : (
    <span className="font-semibold text-rose-700">
      🎯 {TEXTS.target[lang]} {formatRunTime(target, lang)}
    </span>
  );
}
