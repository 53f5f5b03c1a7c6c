import { useI18n } from '../../kit/i18n.tsx';
import { SuccessCard } from '../run/SuccessCard.tsx';

const TEXTS = {
  question: { fa: 'آماده‌ای بری نقشه‌ی بعدی؟', en: 'Ready for the next map?' },
  lastMap: { fa: 'آخرین نقشه بود — عالی بودی!', en: 'That was the last map — great job!' },
  next: { fa: 'نقشه‌ی بعد', en: 'Next map' },
  maps: { fa: '🗺️ نقشه‌ها', en: '🗺️ Maps' },
};

interface Props {
  onNextMap?: () => void;
  onPickMap?: () => void;
  onStay: () => void;
}

export function PracticeSuccess({ onNextMap, onPickMap, onStay }: Props) {
  const { lang } = useI18n();
  return (
    <SuccessCard
      onNext={onNextMap}
      nextLabel={TEXTS.next[lang]}
      onStay={onStay}
      others={
        onPickMap && (
          <button type="button" onClick={onPickMap} className="stay">
            {TEXTS.maps[lang]}
          </button>
        )
      }
    >
      <p>{(onNextMap ? TEXTS.question : TEXTS.lastMap)[lang]}</p>
    </SuccessCard>
  );
}
