import type { Stars } from '../../engine/stars.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import type { GridRun } from '../run/grid-run.ts';
import { SuccessCard } from '../run/SuccessCard.tsx';
import { useRunState } from '../run/use-grid-run.ts';
import type { LessonWin } from './lesson-result.ts';
import { winLines } from './lesson-texts.ts';

const NEXT: BilingualText = { fa: 'مرحله‌ی بعد', en: 'Next level' };

interface Props {
  run: GridRun<LessonWin>;
  onNext: () => void;
}

/** What a solved lesson has earned. */
export function LessonSuccess({ run, onNext }: Props) {
  const { lang } = useI18n();
  const status = useRunState(run, (state) => state.status);
  if (status.kind !== 'success') return null;
  return (
    <SuccessCard
      onNext={onNext}
      nextLabel={NEXT[lang]}
      onStay={() => run.stay()}
      stars={<StarRow stars={status.stars} />}
    >
      {winLines(status).map((line) => (
        <p key={line.en}>{line[lang]}</p>
      ))}
    </SuccessCard>
  );
}

const StarRow = ({ stars }: { stars: Stars }) => (
  <div role="img" aria-label={`${stars}/3`} dir="ltr" className="win-stars">
    {[1, 2, 3].map((place) => (
      <img
        key={place}
        src="sprites/star.svg"
        alt=""
        className={place > stars ? 'missed' : undefined}
      />
    ))}
  </div>
);
