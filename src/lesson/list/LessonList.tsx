import { useEffect, useRef, useState } from 'react';
import { LoginDialog } from '../../account/LoginDialog.tsx';
import { isSignedIn, SERVICE_BASE_URL } from '../../account/session.ts';
import type { Lesson, LessonMode } from '../../content/lesson.ts';
import { chaptersForMode, lessonsForMode } from '../../content/lessons/catalogue.ts';
import type { LessonChapter } from '../../content/lessons/chapters.ts';
import { ACADEMY } from '../../kit/academy.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf } from '../../kit/text.ts';
import type { UiStringKey } from '../../kit/ui-strings.ts';
import { getStars } from '../../progress/star-store.ts';
import { FloatingParticles } from './FloatingParticles.tsx';
import { CardArrow, LessonCard } from './LessonCard.tsx';
import { type LearnTheme, learnTheme } from './learn-theme.ts';

const MODE_EMOJI: Record<LessonMode, string> = { firstStep: '🌱', primary: '🚀', secondary: '🐍' };

const MODE_TITLE_KEYS: Record<LessonMode, UiStringKey> = {
  firstStep: 'modeFirstStep',
  primary: 'modePrimary',
  secondary: 'modeSecondary',
};

/** The first lessons of each level are open to everyone. */
const OPEN_LESSONS = 2;

export type LessonChoice =
  { type: 'lesson'; lesson: Lesson } | { type: 'practice' } | { type: 'special' };

interface Props {
  mode: LessonMode;
  onSelect: (choice: LessonChoice) => void;
  onBack?: () => void;
}

const SPECIAL_LEVELS = {
  title: { fa: 'مراحل ویژه', en: 'Special levels' },
  description: {
    fa: 'مرحله‌های دست‌ساز و سخت‌تر، برای وقتی که دنبال چالشی',
    en: 'Hand-made, harder levels for when you want a challenge',
  },
};

/** The lessons of one level, chapter by chapter. */
export function LessonList({ mode, onSelect, onBack }: Props) {
  const { lang, t } = useI18n();
  const theme = learnTheme(mode);
  const [wasSignedIn, setSignedIn] = useState(isSignedIn);
  // The child may also sign in through the dialog that the page opens with.
  const signedIn = wasSignedIn || isSignedIn();
  const [loginOpen, setLoginOpen] = useState(false);
  const page = useRef<HTMLDivElement>(null);

  const lessons = lessonsForMode(mode);
  const chapters = chaptersForMode(mode);
  const isLocked = (lesson: Lesson) => !signedIn && lesson.order > OPEN_LESSONS;
  const next = lessons.find((lesson) => !isLocked(lesson) && getStars(lesson.id) === 0);

  // Whoever comes back finds the next lesson without scrolling.
  useEffect(() => {
    const card = page.current?.querySelector('[data-next]');
    if (card && card.getBoundingClientRect().bottom > window.innerHeight) {
      card.scrollIntoView({ block: 'center' });
    }
  }, []);

  const cards = (shown: readonly Lesson[]) => (
    <div className="grid gap-4 md:grid-cols-2">
      {shown.map((lesson) => (
        <LessonCard
          key={lesson.id}
          lesson={lesson}
          theme={theme}
          locked={isLocked(lesson)}
          isNext={lesson === next}
          onClick={() =>
            isLocked(lesson) ? setLoginOpen(true) : onSelect({ type: 'lesson', lesson })
          }
        />
      ))}
    </div>
  );

  return (
    <div
      ref={page}
      dir={directionOf(lang)}
      className={`min-h-dvh ${theme.page}`}
      style={theme.pageStyle}
    >
      <FloatingParticles key={theme.kind} emoji={theme.particles} />
      <header
        className={`sticky top-0 z-10 flex items-center justify-between gap-4 px-4 py-2 ${theme.headerBar}`}
      >
        {onBack ? <BackButton onClick={onBack} /> : <span />}
        <span className="flex items-center gap-2 text-2xl">
          {MODE_EMOJI[mode]}
          <span className={`rounded-full px-4 py-1 text-base font-extrabold ${theme.badge}`}>
            {t(MODE_TITLE_KEYS[mode])}
          </span>
        </span>
      </header>

      <main className="relative mx-auto flex max-w-5xl flex-col gap-6 px-4 py-6">
        <div className="text-center">
          <p aria-hidden="true" className="text-5xl motion-safe:animate-bob">
            {MODE_EMOJI[mode]}
          </p>
          <h1
            className={`mx-auto w-fit bg-clip-text py-1 text-4xl font-extrabold text-transparent ${theme.titleGrad}`}
          >
            {t('lessonsTitle')}
          </h1>
          <p className={`text-lg ${theme.subtitle}`}>{t('lessonsSubtitle')}</p>
        </div>

        {!signedIn && lessons.some(isLocked) && <SignInBanner onOpen={() => setLoginOpen(true)} />}

        <div className="grid gap-4 md:grid-cols-2">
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

        {chapters.length === 0
          ? cards(lessons)
          : chapters.map((chapter) => {
              const own = lessons.filter((lesson) => lesson.chapter === chapter.number);
              return (
                own.length > 0 && (
                  <section key={chapter.number} className="flex flex-col gap-4">
                    <ChapterHeading chapter={chapter} theme={theme} />
                    {cards(own)}
                  </section>
                )
              );
            })}
      </main>

      <footer className={`relative flex flex-col items-center p-6 ${theme.subtitle}`}>
        <img src="sprites/robot.svg" alt={ACADEMY[lang]} width={56} height={56} />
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
    <section className="flex flex-col items-center gap-3 rounded-card bg-white p-5 text-center text-ink shadow-card ring-4 ring-sun md:flex-row md:text-start">
      <span className="text-5xl">🎉</span>
      <div className="flex-1">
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
      className={`flex items-center gap-4 rounded-card p-4 text-start shadow-card ${theme.practiceCard}`}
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

function ChapterHeading({ chapter, theme }: { chapter: LessonChapter; theme: LearnTheme }) {
  const { lang, t } = useI18n();
  return (
    <header className="mt-4 flex items-center gap-4">
      <span aria-hidden="true" className="text-5xl motion-safe:animate-bob">
        {chapter.emoji}
      </span>
      <div>
        <p className={`font-extrabold ${theme.chapterTag}`}>
          {t('chapterLabel')} {chapter.number}
        </p>
        <h2 className={`text-2xl font-extrabold ${theme.chapterTitle}`}>{chapter.title[lang]}</h2>
        <p className={theme.chapterDesc}>{chapter.description[lang]}</p>
      </div>
    </header>
  );
}
