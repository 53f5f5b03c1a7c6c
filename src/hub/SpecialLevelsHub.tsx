import '../lesson/list/level-key.css';
import './special-levels.css';
import { useReducer } from 'react';
import type { Lesson } from '../content/lesson.ts';
import { bossTargetTime, LEVEL_PACKS, type SpecialLevelPack } from '../content/special/packs.ts';
import { BackButton } from '../kit/BackButton.tsx';
import { useI18n } from '../kit/i18n.tsx';
import { directionOf } from '../kit/text.ts';
import { type LearnTheme, learnTheme } from '../lesson/list/learn-theme.ts';
import { Place, type PlaceId } from '../lesson/list/Place.tsx';
import { Stars } from '../lesson/list/Stars.tsx';
import { type MapLook, SmallMap } from '../lesson/maps/SmallMap.tsx';
import {
  dailyLevel,
  dailyStreak,
  loadDailyWins,
  localDayNumber,
} from '../progress/daily-challenge.ts';
import { bestTime, formatRunTime, hasNoHintWin } from '../progress/play-records.ts';
import { getStars } from '../progress/star-store.ts';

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
  /** Shown above the boss levels: a level is timed in only one of its modes. */
  raceAdvice: {
    fa: 'توی مرحله «⏱️ چالش سرعتی» رو انتخاب کن و زودتر از زمان هدف برس!',
    en: 'Choose “⏱️ Speed run” in the level and beat the target time!',
  },
};

/** The land of each pack, and its small maps; no wall has the colour of a paint. */
const PACK_LOOKS: Record<SpecialLevelPack['id'], { place: PlaceId; map: MapLook }> = {
  classic: {
    place: 'village',
    map: { ground: 'bg-amber-100', floor: 'fill-white', wall: 'fill-slate-400' },
  },
  space: {
    place: 'space',
    map: { ground: 'bg-indigo-950', floor: 'fill-indigo-800', wall: 'fill-slate-300' },
  },
  ocean: {
    place: 'coast',
    map: { ground: 'bg-cyan-200', floor: 'fill-white', wall: 'fill-cyan-800' },
  },
  boss: {
    place: 'castle',
    map: { ground: 'bg-rose-950', floor: 'fill-rose-900', wall: 'fill-rose-200' },
  },
};

interface Props {
  onBack: () => void;
  onSelect: (level: Lesson) => void;
}

/** Today's challenge and the packs of special levels, with what the child has achieved on each. */
export function SpecialLevelsHub({ onBack, onSelect }: Props) {
  const { lang } = useI18n();
  const theme = learnTheme('primary');
  // Stars, times and even the day may have changed since, so coming back draws the page anew.
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only hears of the buttons inside
    <div
      dir={directionOf(lang)}
      onFocus={redraw}
      className={`places min-h-dvh ${theme.page}`}
      style={theme.pageStyle}
    >
      <header
        className={`sticky top-0 z-10 grid grid-cols-[1fr_auto_1fr] items-center gap-2 px-3 py-2 md:px-6 ${theme.headerBar}`}
      >
        <BackButton onClick={onBack} className="justify-self-start" />
        <h1 className="text-xl font-extrabold sm:text-2xl">⭐ {TEXTS.title[lang]}</h1>
      </header>
      <main>
        <div className="place-sky px-3 pt-5 pb-28 md:px-6 lg:pb-32">
          <TodaysChallenge onSelect={onSelect} />
        </div>
        {LEVEL_PACKS.map((pack) => (
          <Place key={pack.id} id={PACK_LOOKS[pack.id].place}>
            <div className="relative z-2 mx-auto max-w-[66rem]">
              <h2 className="relative -top-3 mx-auto w-fit rounded-3xl bg-white px-6 py-2 text-center text-xl font-extrabold text-balance text-ink shadow-[0_0.375rem_0_rgb(43_33_80/0.16)] sm:text-2xl">
                {pack.emoji} {pack.title[lang]}
              </h2>
              {pack.id === 'boss' && (
                <p className="mb-4 text-center text-lg text-balance text-white">
                  {TEXTS.raceAdvice[lang]}
                </p>
              )}
              <div className="grid grid-cols-2 gap-x-3 gap-y-5 pt-2 sm:gap-x-4 lg:grid-cols-4">
                {pack.levels.map((level) => (
                  <LevelKey key={level.id} {...{ level, pack, theme, onSelect }} />
                ))}
                {pack.id === 'boss' && (
                  <img
                    src="illustrations/bexi-conquers.svg"
                    alt=""
                    width={500}
                    height={130}
                    className="col-span-2 h-auto w-full self-end max-lg:hidden"
                  />
                )}
              </div>
            </div>
          </Place>
        ))}
      </main>
    </div>
  );
}

/** The one level a day that keeps a streak alive. */
function TodaysChallenge({ onSelect }: Pick<Props, 'onSelect'>) {
  const { lang } = useI18n();
  const level = dailyLevel();
  const pack = LEVEL_PACKS.find(({ levels }) => levels.includes(level))!;
  const look = PACK_LOOKS[pack.id];
  const streak = dailyStreak();
  const isDone = loadDailyWins().includes(localDayNumber());

  return (
    <button
      type="button"
      onClick={() => onSelect(level)}
      className="level-key level-gold z-2 mx-auto flex w-full max-w-[52rem] items-center gap-4 px-4 py-3 text-start sm:gap-7 sm:px-7 sm:py-4"
    >
      <span className="today-scene">
        <img src={`illustrations/place-${look.place}.svg`} alt="" className="today-land" />
      </span>
      {/* She turns to the words beside her. */}
      <img
        src={`illustrations/today-${lang === 'fa' ? 'left' : 'right'}.svg`}
        alt="📅"
        width={118}
        height={130}
        className="relative h-auto w-26 shrink-0 sm:w-32"
      />
      <span className="relative flex flex-1 flex-col leading-normal md:pe-32">
        <span className="font-semibold text-orange-800">{TEXTS.today[lang]}</span>
        <strong className="text-2xl leading-snug font-extrabold sm:text-3xl">
          {level.title[lang]}
        </strong>
        <span className="flex flex-wrap gap-x-4">
          <span>{(isDone ? TEXTS.doneToday : TEXTS.everyDay)[lang]}</span>
          <span className="font-extrabold">🔥 {TEXTS.streak(streak)[lang]}</span>
        </span>
      </span>
      <SmallMap
        config={level.world}
        goal={level.goal}
        look={look.map}
        className="relative hidden size-28 rotate-3 rounded-2xl border-4 border-white p-1 shadow-card md:block"
      />
    </button>
  );
}

interface LevelKeyProps extends Pick<Props, 'onSelect'> {
  level: Lesson;
  pack: SpecialLevelPack;
  theme: LearnTheme;
}

function LevelKey({ level, pack, theme, onSelect }: LevelKeyProps) {
  const { lang } = useI18n();
  const stars = getStars(level.id);
  const best = bestTime(level.id);

  return (
    <button
      type="button"
      onClick={() => onSelect(level)}
      className={`level-key flex flex-col p-3 text-start leading-normal ${stars > 0 ? 'level-gold level-solved' : ''}`}
    >
      <SmallMap
        config={level.world}
        goal={level.goal}
        look={PACK_LOOKS[pack.id].map}
        className="mb-2 h-28 w-full rounded-2xl p-2"
      />
      <span className={theme.lessonDesc}>
        {pack.emoji} {TEXTS.level[lang]} {level.order}
        {hasNoHintWin(level.id) && <span title={TEXTS.noHints[lang]}> 🙈</span>}
      </span>
      <strong className={`text-lg leading-snug font-extrabold ${theme.lessonTitle}`}>
        {level.title[lang]}
      </strong>
      {(stars > 0 || best !== undefined) && (
        <span className="mt-1 flex flex-wrap items-center gap-x-3">
          {stars > 0 && <Stars count={stars} />}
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
