import { useEffect, useRef, useState } from 'react';
import { LoginDialog } from '../../account/LoginDialog.tsx';
import { SERVICE_BASE_URL } from '../../account/service-call.ts';
import { isLetIn, isSignedIn } from '../../account/session.ts';
import type { Lesson, LessonMode } from '../../content/lesson.ts';
import type { LessonChapter } from '../../content/lessons/chapters.ts';
import { chaptersForMode, lessonsForMode } from '../../content/lessons/level-lessons.ts';
import { ACADEMY } from '../../kit/academy.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf } from '../../kit/text.ts';
import type { UiStringKey } from '../../kit/ui-strings.ts';
import { loadStars } from '../../progress/star-store.ts';
import { FloatingParticles } from './FloatingParticles.tsx';
import { CardArrow } from './LessonCard.tsx';
import { LessonRoad } from './LessonRoad.tsx';
import { type LearnTheme, learnTheme } from './learn-theme.ts';
import { isOpenToAll } from './open-lessons.ts';
import { Place, type PlaceId } from './Place.tsx';

const MODE_EMOJI: Record<LessonMode, string> = { firstStep: '🌱', primary: '🚀', secondary: '🐍' };

const MODE_TITLE_KEYS: Record<LessonMode, UiStringKey> = {
  firstStep: 'modeFirstStep',
  primary: 'modePrimary',
  secondary: 'modeSecondary',
};

type LessonChoice = { type: 'lesson'; lesson: Lesson } | { type: 'practice' } | { type: 'special' };

interface Props {
  mode: LessonMode;
  onSelect: (choice: LessonChoice) => void;
  onBack?: () => void;
}

const SPECIAL_LEVELS = {
  title: { fa: 'مراحل ویژه', en: 'Special levels' },
  description: {
    fa: 'مرحله‌های دست‌ساز و سخت‌تر',
    en: 'Hand-made, harder levels',
  },
};

/** The places that the chapters lead through, in order. */
const PLACES: readonly PlaceId[] = ['village', 'farm', 'coast', 'space'];
const placeOf = (chapter: number): PlaceId => PLACES[chapter % PLACES.length]!;

/** The lessons of one level: a road that leads through its chapters. */
export function LessonList({ mode, onSelect, onBack }: Props) {
  const { lang, t } = useI18n();
  const theme = learnTheme(mode);
  const [wasSignedIn, setSignedIn] = useState(isLetIn);
  // The child may also sign in through the dialog that the page opens with.
  const signedIn = wasSignedIn || isSignedIn();
  const [loginOpen, setLoginOpen] = useState(false);
  const page = useRef<HTMLDivElement>(null);

  const lessons = lessonsForMode(mode);
  const chapters = chaptersWithLessons(mode);
  const stars = loadStars();
  const starsOf = (lesson: Lesson) => stars.get(lesson.id) ?? 0;
  const isLocked = (lesson: Lesson) => !signedIn && !isOpenToAll(lesson);
  const next = lessons.find((lesson) => !isLocked(lesson) && starsOf(lesson) === 0);

  // A returning child finds the next lesson without scrolling.
  useEffect(() => {
    const card = page.current?.querySelector('[aria-current=step]');
    if (card && card.getBoundingClientRect().bottom > window.innerHeight) {
      card.scrollIntoView({ block: 'center' });
    }
  }, []);

  return (
    <div
      ref={page}
      dir={directionOf(lang)}
      className={`places min-h-dvh ${theme.kind === 'pro' ? 'places-dark' : ''} ${theme.page}`}
      style={theme.pageStyle}
    >
      <FloatingParticles key={theme.kind} emoji={theme.particles} />
      <header
        className={`sticky top-0 z-10 flex items-center justify-between gap-4 px-3 py-2 md:px-6 ${theme.headerBar}`}
      >
        {onBack ? <BackButton onClick={onBack} /> : <span />}
        <span className="flex items-center gap-2 text-2xl">
          {MODE_EMOJI[mode]}
          <span className={`rounded-full px-4 py-1 text-base font-extrabold ${theme.badge}`}>
            {t(MODE_TITLE_KEYS[mode])}
          </span>
        </span>
      </header>

      <main>
        <div className="place-sky">
          <div className="relative z-2 mx-auto grid max-w-[69rem] items-center gap-3 px-3 pt-3 pb-26 md:px-6 lg:grid-cols-[auto_minmax(0,1fr)] lg:gap-x-8 lg:pb-30">
            <div className="text-center lg:text-start">
              <h1 className="text-3xl leading-normal font-extrabold">
                <span aria-hidden="true" className="inline-block motion-safe:animate-bob">
                  {MODE_EMOJI[mode]}
                </span>{' '}
                <span className={`bg-clip-text text-transparent ${theme.titleGrad}`}>
                  {t('lessonsTitle')}
                </span>
              </h1>
              <p className={theme.subtitle}>{t('lessonsSubtitle')}</p>
            </div>
            {!signedIn && lessons.some(isLocked) && (
              <SignInBanner onOpen={() => setLoginOpen(true)} />
            )}
            <div className="grid gap-3 md:grid-cols-2">
              <FreePlayCard
                theme={theme}
                emoji="🛠️"
                title={t('practiceCardTitle')}
                description={t('practiceCardDesc')}
                onClick={() => onSelect({ type: 'practice' })}
              />
              <FreePlayCard
                theme={theme}
                emoji="⭐"
                title={SPECIAL_LEVELS.title[lang]}
                description={SPECIAL_LEVELS.description[lang]}
                onClick={() => onSelect({ type: 'special' })}
              />
            </div>
          </div>
        </div>

        {chapters.map(({ chapter, own }, index) => (
          <Place key={chapter?.number ?? 0} id={placeOf(index)}>
            {chapter && <ChapterSign chapter={chapter} theme={theme} />}
            <LessonRoad
              lessons={own}
              progress={{ starsOf, isLocked, next }}
              theme={theme}
              isReached={index === 0 || starsOf(chapters[index - 1]!.own.at(-1)!) > 0}
              leadsOn={index < chapters.length - 1}
              onChoose={(lesson) =>
                isLocked(lesson) ? setLoginOpen(true) : onSelect({ type: 'lesson', lesson })
              }
            />
            {index === chapters.length - 1 && (
              <img
                src="illustrations/bexi-conquers.svg"
                alt=""
                loading="lazy"
                width={500}
                height={130}
                className="road-end"
              />
            )}
          </Place>
        ))}
      </main>

      <footer
        className={`place-foot place-${placeOf(chapters.length - 1)} flex flex-col items-center p-6`}
      >
        <img src="sprites/robot.svg" alt={ACADEMY[lang]} width={64} height={64} />
        <strong>{ACADEMY[lang]}</strong>
        <span dir="ltr">{new URL(SERVICE_BASE_URL).host}</span>
      </footer>

      {loginOpen && (
        <LoginDialog
          initialMode="signup"
          onClose={() => setLoginOpen(false)}
          onActivated={() => setSignedIn(isSignedIn())}
        />
      )}
    </div>
  );
}

/** A level's chapters that have lessons; a level without chapters is a single one. */
function chaptersWithLessons(
  mode: LessonMode,
): readonly { chapter?: LessonChapter; own: readonly Lesson[] }[] {
  const lessons = lessonsForMode(mode);
  const chapters = chaptersForMode(mode);
  if (chapters.length === 0) return [{ own: lessons }];
  return chapters
    .map((chapter) => ({
      chapter,
      own: lessons.filter((lesson) => lesson.chapter === chapter.number),
    }))
    .filter(({ own }) => own.length > 0);
}

const SIGN_IN = {
  title: {
    fa: 'همه‌ی درس‌ها رایگانه! فقط وارد شو یا ثبت‌نام کن',
    en: 'Every lesson is free! Just log in or sign up',
  },
  description: {
    fa: 'با ثبت‌نام، همه‌ی درس‌های ۴ لیگ برای همیشه باز می‌شن.',
    en: 'Sign up and every lesson in all 4 leagues is yours, forever.',
  },
  button: { fa: '🔑 ورود / ثبت‌نام', en: '🔑 Log in / Sign up' },
};

function SignInBanner({ onOpen }: { onOpen: () => void }) {
  const { lang } = useI18n();
  return (
    <section className="flex flex-wrap items-center justify-center gap-x-4 gap-y-2 rounded-card bg-white px-5 py-3 text-ink ring-4 ring-sun lg:col-span-2">
      <span className="text-4xl">🎉</span>
      <div className="flex-1 basis-56 leading-normal">
        <h2 className="text-xl font-extrabold">{SIGN_IN.title[lang]}</h2>
        <p className="text-ink-soft">{SIGN_IN.description[lang]}</p>
      </div>
      <button type="button" onClick={onOpen} className="btn-main">
        {SIGN_IN.button[lang]}
      </button>
    </section>
  );
}

interface FreePlayProps {
  theme: LearnTheme;
  emoji: string;
  title: string;
  description: string;
  onClick: () => void;
}

function FreePlayCard({ theme, emoji, title, description, onClick }: FreePlayProps) {
  return (
    <button
      type="button"
      onClick={onClick}
      className={`flex items-center gap-4 rounded-card p-4 text-start shadow-card forced-colors:border-2 ${theme.practiceCard}`}
    >
      <span className="text-4xl">{emoji}</span>
      <span className="flex-1">
        <span className={`block text-lg font-extrabold ${theme.practiceTitle}`}>{title}</span>
        <span className={theme.practiceDesc}>{description}</span>
      </span>
      <span aria-hidden="true" className="text-2xl">
        <CardArrow />
      </span>
    </button>
  );
}

function ChapterSign({ chapter, theme }: { chapter: LessonChapter; theme: LearnTheme }) {
  const { lang, t } = useI18n();
  return (
    <header className="road-sign">
      <span aria-hidden="true" className="text-5xl leading-none motion-safe:animate-bob">
        {chapter.emoji}
      </span>
      <div className="leading-normal">
        <p className={`font-semibold ${theme.chapterTag}`}>
          {t('chapterLabel')} {chapter.number}
        </p>
        <h2 className={`text-2xl leading-normal font-extrabold ${theme.chapterTitle}`}>
          {chapter.title[lang]}
        </h2>
      </div>
      <p className={`col-span-2 leading-normal text-pretty ${theme.chapterDesc}`}>
        {chapter.description[lang]}
      </p>
    </header>
  );
}
