import { useI18n } from '../../kit/i18n.tsx';
import { makeText } from '../../kit/text.ts';
import { SuccessCard } from '../run/SuccessCard.tsx';

const NEXT_QUESTION = makeText('آماده‌ای بری نقشه‌ی بعدی؟', 'Ready for the next map?');
const LAST_MAP = makeText('آخرین نقشه بود — عالی بودی!', 'That was the last map — great job!');

interface Props {
  onNextMap?: () => void;
  onPickMap?: () => void;
  onStay: () => void;
}

export function PracticeSuccess({ onNextMap, onPickMap, onStay }: Props) {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  return (
    <SuccessCard
      onNext={onNextMap}
      nextLabel={fa ? 'نقشه‌ی بعد ▶' : 'Next map ▶'}
      onStay={onStay}
      others={
        onPickMap && (
          <button type="button" onClick={onPickMap} className="btn-quiet w-full">
            🗺️ {fa ? 'نقشه‌ها' : 'Maps'}
          </button>
        )
      }
    >
      <p className="text-lg">{(onNextMap ? NEXT_QUESTION : LAST_MAP)[lang]}</p>
    </SuccessCard>
  );
}
