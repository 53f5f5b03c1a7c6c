import './course.css';
import { formatFaNumber } from '../../kit/digits.ts';
import { COURSE_NAME, CourseStars } from './CourseSheets.tsx';
import { COURSE_LEVELS } from './levels/levels.ts';
import { type CourseProgress, isCourseLevelOpen } from './progress.ts';

interface CoursePickerProps {
  progress: CourseProgress;
  onOpen: (index: number) => void;
  onExit?: () => void;
}

export const CoursePicker = ({ progress, onOpen, onExit }: CoursePickerProps) => (
  <main lang="fa" dir="rtl" className="course-picker">
    <header>
      {onExit && (
        <button type="button" onClick={onExit} className="home">
          <span className="inline-block -scale-x-100">←</span> خانه
        </button>
      )}
      <p className="where">{COURSE_NAME}</p>
      <h1>کدوم مرحله؟</h1>
      <p>هر مرحله با یک‌بار تموم کردنِ مرحله‌ی قبلی باز می‌شه. سکه‌ی بیشتر، ستاره‌ی بیشتر!</p>
    </header>
    <ol>
      {COURSE_LEVELS.map(({ id, emoji, title, blurb, tone }, index) => {
        const isOpen = isCourseLevelOpen(index, progress);
        const result = progress[id];
        return (
          <li key={id}>
            <button
              type="button"
              disabled={!isOpen}
              onClick={() => onOpen(index)}
              className={`level ${tone}`}
            >
              <img src={`illustrations/course-${id}.svg`} alt="" width={640} height={400} />
              <span className="number">{formatFaNumber(index + 1)}</span>
              <span className="emoji">{isOpen ? emoji : '🔒'}</span>
              <strong>{title}</strong>
              <span className="blurb">{isOpen ? blurb : 'اول مرحله‌ی قبلی رو تموم کن.'}</span>
              <CourseStars count={result?.stars ?? 0} />
              {result && (
                <span>
                  🪙 {formatFaNumber(result.coins)} · ⏱ {formatFaNumber(result.time)}s
                </span>
              )}
              <span className="go">{result ? 'دوباره' : isOpen ? 'بزن بریم' : 'قفله'}</span>
            </button>
          </li>
        );
      })}
    </ol>
  </main>
);
