import type { Lesson } from '../../content/lesson.ts';
import { starText } from '../../engine/stars.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { getStars } from '../../progress/star-store.ts';
import type { LearnTheme } from './learn-theme.ts';

const LOG_IN_FIRST: BilingualText = {
  fa: 'برای بازی کردن لاگین کنید 🔑',
  en: 'Log in to play 🔑',
};

interface Props {
  lesson: Lesson;
  theme: LearnTheme;
  /** Only for signed-in children. */
  locked?: boolean;
  /** The one to play next stands out. */
  isNext?: boolean;
  onClick: () => void;
}

/** A lesson to choose, with the best stars it has earned. */
export function LessonCard({ lesson, theme, locked = false, isNext = false, onClick }: Props) {
  const { lang } = useI18n();
  const stars = locked ? 0 : getStars(lesson.id);

  return (
    <button
      type="button"
      data-next={isNext || undefined}
      onClick={onClick}
      className={`group flex w-full items-center gap-4 rounded-card p-4 text-start shadow-card ${theme.lessonCard} ${locked ? 'opacity-80 saturate-50' : ''} ${isNext ? 'outline-4 outline-sun' : ''}`}
    >
      <span
        className={`grid size-14 shrink-0 place-items-center text-2xl font-extrabold ${theme.lessonNum}`}
      >
        {locked ? '🔒' : lesson.order}
      </span>
      <span className="min-w-0 flex-1">
        <span className={`block text-lg font-extrabold ${theme.lessonTitle}`}>
          {lesson.title[lang]}
          {stars > 0 && <span className="ms-2 whitespace-nowrap">{starText(stars)}</span>}
        </span>
        <span className={`line-clamp-2 ${theme.lessonDesc}`}>
          {(locked ? LOG_IN_FIRST : lesson.description)[lang]}
        </span>
      </span>
      <span
        aria-hidden="true"
        className={`grid size-12 shrink-0 place-items-center rounded-full text-2xl transition group-hover:opacity-100 group-focus-visible:opacity-100 ${isNext ? 'bg-sun font-extrabold text-ink' : 'opacity-0 pointer-coarse:hidden'}`}
      >
        {locked ? '🔑' : <CardArrow />}
      </span>
    </button>
  );
}

/** Points the way the page is read. */
export const CardArrow = () => <span className="inline-block ltr:rotate-180">←</span>;
