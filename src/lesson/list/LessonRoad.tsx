import './road.css';
import type { Lesson } from '../../content/lesson.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { LessonCard } from './LessonCard.tsx';
import type { LearnTheme } from './learn-theme.ts';

/** How far a child is on its way through a level. */
export interface Progress {
  /** The best stars of a lesson; 0 when it was never solved. */
  starsOf: (lesson: Lesson) => number;
  isLocked: (lesson: Lesson) => boolean;
  /** The first open lesson that isn't solved. */
  next?: Lesson;
}

interface Props {
  lessons: readonly Lesson[];
  progress: Progress;
  theme: LearnTheme;
  /** Whether the child has come this far. */
  isReached: boolean;
  /** Whether another chapter follows. */
  leadsOn: boolean;
  onChoose: (lesson: Lesson) => void;
}

/** The lessons of a chapter, as stops on a road. */
export function LessonRoad({ lessons, progress, theme, isReached, leadsOn, onChoose }: Props) {
  const { starsOf, isLocked, next } = progress;
  const stateOf = (lesson: Lesson) => {
    if (isLocked(lesson)) return 'locked';
    if (lesson === next) return 'next';
    return starsOf(lesson) > 0 ? 'solved' : 'later';
  };

  return (
    <ol className="lesson-road">
      {lessons.map((lesson, index) => {
        const state = stateOf(lesson);
        const isLast = index === lessons.length - 1;
        return (
          <li key={lesson.id} data-state={state} className="road-stop">
            {index === 0 && <RoadPiece isGold={isReached} className="road-in" />}
            {(!isLast || leadsOn) && (
              <RoadPiece isGold={state === 'solved'} className={isLast ? 'road-out' : ''} />
            )}
            <LessonCard
              lesson={lesson}
              theme={theme}
              stars={starsOf(lesson)}
              locked={state === 'locked'}
              isNext={state === 'next'}
              onClick={() => onChoose(lesson)}
            />
            {state === 'next' && <BexiOnTheRoad isBeforeRoad={index % 2 === 0} />}
          </li>
        );
      })}
    </ol>
  );
}

const RoadPiece = ({ isGold, className }: { isGold: boolean; className: string }) => (
  <svg
    aria-hidden="true"
    viewBox="0 0 100 100"
    preserveAspectRatio="none"
    data-gold={isGold || undefined}
    className={`road-piece ${className}`}
  >
    <path d="M0 0C0 60 100 40 100 100" />
    <path d="M0 0C0 60 100 40 100 100" />
  </svg>
);

/** Points at the card, which can be on either side of the road in a wide window. */
function BexiOnTheRoad({ isBeforeRoad }: { isBeforeRoad: boolean }) {
  const onward = useI18n().lang === 'fa' ? 'left' : 'right';
  const back = onward === 'left' ? 'right' : 'left';
  const picture = (side: string) => `sprites/bexi-points-${side}.svg`;
  return (
    <picture>
      <source media="(min-width: 60rem)" srcSet={picture(isBeforeRoad ? back : onward)} />
      <img src={picture(onward)} alt="" width={120} height={108} className="road-bexi" />
    </picture>
  );
}
