import { GameCard } from '../../gamekit/GameCard.tsx';
import { formatFaNumber } from '../../kit/digits.ts';
import { useKeyNames } from './finger-signs.ts';
import { courseStarsForCoins } from './rules/stars.ts';
import type { CourseState } from './state.ts';

export const COURSE_NAME = 'بازی سه‌بعدی بکسی';

const KEYS = [
  [['W', 'A', 'S', 'D'], 'حرکت'],
  [['Space'], 'پرش / دوبار: پشتک'],
  [['Shift'], 'سُر خوردن'],
  [['E'], 'حمله'],
  [['Q'], 'عوض کردن سلاح'],
] as const;

interface CourseStartSheetProps {
  title: string;
  onStart: () => void;
  onLevels: () => void;
}

export function CourseStartSheet({ title, onStart, onLevels }: CourseStartSheetProps) {
  const nameKeys = useKeyNames();
  return (
    <GameCard
      kind="intro"
      where={COURSE_NAME}
      title={title}
      way={{ label: 'بزن بریم! ▶', onPress: onStart }}
      onEscape={onLevels}
    >
      <p className="text">
        با بکسی برو جلو، بپر، پشتک بزن، سُر بخور و صندوق‌ها رو بشکن. تابلوهای کنار راه یادت می‌دن چی
        کار کنی.
      </p>
      <ul className="course-keys">
        {KEYS.map(([keys, meaning]) => (
          <li key={meaning}>
            <span dir="ltr">
              {keys.map((key) => (
                <kbd key={key}>{nameKeys(key)}</kbd>
              ))}
            </span>
            {meaning}
          </li>
        ))}
      </ul>
    </GameCard>
  );
}

export const CourseStars = ({ count }: { count: number }) => (
  // They fill from the left, as in every game.
  <span
    dir="ltr"
    role="img"
    aria-label={`${formatFaNumber(count)} ستاره از ۳`}
    className="course-stars"
  >
    {[1, 2, 3].map((star) => (star <= count ? <span key={star}>★</span> : <s key={star}>★</s>))}
  </span>
);

interface CourseFinishSheetProps {
  finished: NonNullable<CourseState['finished']>;
  deaths: number;
  onRetry: () => void;
  onNext?: () => void;
  onLevels: () => void;
}

export function CourseFinishSheet(props: CourseFinishSheetProps) {
  const { finished, deaths, onRetry, onNext, onLevels } = props;
  const again = { label: 'دوباره ↻', onPress: onRetry };
  const levels = { label: 'مرحله‌ها', onPress: onLevels };
  // The way on points to the left.
  const next = (
    <>
      مرحله‌ی بعد <span className="inline-block -scale-x-100">▶</span>
    </>
  );
  const figures = [
    ['سکه', formatFaNumber(finished.coins)],
    ['زمان', `${formatFaNumber(Math.round(finished.time))}s`],
    ['افتادن', formatFaNumber(deaths)],
  ];
  return (
    <GameCard
      kind="won"
      where="مرحله تموم شد"
      title="آفرین بکسی! 🏆"
      way={onNext ? { label: next, onPress: onNext } : again}
      other={onNext ? again : levels}
      also={onNext && levels}
      onEscape={onLevels}
    >
      <div className="course-figures">
        <CourseStars count={courseStarsForCoins(finished.coins)} />
        <dl>
          {figures.map(([name, figure]) => (
            <div key={name}>
              <dt>{name}</dt>
              <dd>{figure}</dd>
            </div>
          ))}
        </dl>
      </div>
    </GameCard>
  );
}
