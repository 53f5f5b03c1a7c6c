import { starText } from '../../engine/stars.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import type { GridRun } from '../run/grid-run.ts';
import { SPRING, SuccessCard } from '../run/SuccessCard.tsx';
import { useRunState } from '../run/use-grid-run.ts';
import type { LessonWin } from './lesson-result.ts';
import { winLines } from './lesson-texts.ts';

const NEXT: BilingualText = { fa: 'مرحله‌ی بعد ▶', en: 'Next level ▶' };

interface Props {
  run: GridRun<LessonWin>;
  onNext: () => void;
}

/** What a solved lesson has earned. */
export function LessonSuccess({ run, onNext }: Props) {
  const { lang } = useI18n();
  const status = useRunState(run, (state) => state.status);
  if (status.kind !== 'success') return null;
  const [size, ...others] = winLines(status).map((line) => line[lang]);
  return (
    <SuccessCard onNext={onNext} nextLabel={NEXT[lang]} onStay={() => run.stay()}>
      <StarRow stars={status.stars} />
      <p className="text-lg font-semibold text-balance">{size}</p>
      {others.map((line) => (
        <p key={line} className="text-balance text-ink-soft">
          {line}
        </p>
      ))}
    </SuccessCard>
  );
}

/** The stars land one after the other. */
function StarRow({ stars }: { stars: number }) {
  return (
    <p role="img" aria-label={`${stars}/3`} dir="ltr" className="flex text-7xl leading-tight">
      {[...starText(stars)].map((star, place) => (
        <span
          // biome-ignore lint/suspicious/noArrayIndexKey: the row never changes
          key={place}
          style={{ transitionDelay: `${200 + place * 180}ms` }}
          className={`transition duration-500 motion-safe:starting:-rotate-90 motion-safe:starting:scale-0 ${SPRING} ${place < stars ? '' : 'text-ink/20'}`}
        >
          {star}
        </span>
      ))}
    </p>
  );
}
