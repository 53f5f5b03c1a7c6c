import type { Lesson } from '../../content/lesson.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import type { LearnTheme } from './learn-theme.ts';
import { Stars } from './Stars.tsx';

const LOG_IN_FIRST: BilingualText = {
  fa: 'برای بازی کردن لاگین کنید 🔑',
  en: 'Log in to play 🔑',
};

interface Props {
  lesson: Lesson;
  theme: LearnTheme;
  /** The most stars it has earned; 0 when it was never solved. */
  stars: number;
  /** Only for signed-in children. */
  locked?: boolean;
  /** The one to play next: Bexi stands there. */
  isNext?: boolean;
  onClick: () => void;
}

/** A lesson to choose: its coin on the road and the card that describes it. */
export function LessonCard({ lesson, theme, stars, locked, isNext, onClick }: Props) {
  const { lang } = useI18n();
  return (
    <button
      type="button"
      aria-current={isNext ? 'step' : undefined}
      onClick={onClick}
      className={`road-lesson group ${locked ? 'grayscale' : ''}`}
    >
      <span className={`road-coin ${theme.lessonNum}`}>{locked ? '🔒' : lesson.order}</span>
      <span className={`road-card ${theme.lessonCard}`}>
        <span
          className={`flex flex-wrap items-center gap-x-2.5 text-lg leading-normal font-extrabold ${theme.lessonTitle}`}
        >
          {lesson.title[lang]}
          {stars > 0 && !locked && <Stars count={stars} />}
        </span>
        <span className={`line-clamp-2 leading-normal ${theme.lessonDesc}`}>
          {(locked ? LOG_IN_FIRST : lesson.description)[lang]}
        </span>
        <span aria-hidden="true" className="road-arrow">
          {locked ? '🔑' : <CardArrow />}
        </span>
      </span>
    </button>
  );
}

/** Points in the reading direction. */
export const CardArrow = () => <span className="inline-block ltr:rotate-180">←</span>;
