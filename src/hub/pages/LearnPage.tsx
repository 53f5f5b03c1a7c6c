import { useI18n } from '../../kit/i18n.tsx';
import type { HubPageProps } from '../hub-props.ts';
import { LevelCards } from '../LevelCards.tsx';
import { Banner } from './Banner.tsx';

export function LearnPage(hub: HubPageProps) {
  const fa = useI18n().lang === 'fa';
  return (
    <>
      <Banner
        icon="learn"
        text={
          fa
            ? 'از سطح مناسب خودت شروع کن. هر قدم، یک مهارت تازه!'
            : 'Start at your level. Every step brings a new skill!'
        }
      />
      <LevelCards {...hub} isMain />
      <Banner
        icon="help"
        text={
          fa
            ? 'نمی‌دونی از کجا شروع کنی؟ «تازه‌وارد» برای اولین تجربهٔ کدنویسی ساخته شده.'
            : 'New to coding? First steps is a great place to begin.'
        }
      >
        {hub.isViewOpen('plan') && (
          <button type="button" onClick={() => hub.onView('plan')} className="btn-quiet bg-white">
            {fa ? '📘 طرح درس کامل' : '📘 Full lesson plan'}
          </button>
        )}
      </Banner>
    </>
  );
}
