import { formatFaNumber } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { HubIcon } from '../HubIcon.tsx';
import type { HubPageProps } from '../hub-props.ts';

/** For a child who is in the middle of the main story. */
export function StoryGatePage({ completed, pieces, onContinue, onRestart }: HubPageProps) {
  const fa = useI18n().lang === 'fa';
  return (
    <section className="grid items-center gap-6 overflow-hidden rounded-card bg-white p-4 shadow-card sm:p-6 md:grid-cols-2 md:gap-10">
      <img
        src="illustrations/bexi-explores.svg"
        alt=""
        width={640}
        height={400}
        className="h-auto w-full rounded-2xl"
      />
      <div className="flex flex-col items-start gap-4">
        <p className="rounded-full bg-sun/50 px-4 py-1 font-bold">
          {fa ? 'ماجرای بکسی' : 'Bexi’s adventure'}
        </p>
        <h2 className="text-3xl leading-tight font-extrabold">
          {fa ? 'قصه‌مون هنوز ادامه داره!' : 'Our story isn’t over yet!'}
        </h2>
        <p className="text-lg text-ink-soft">
          {fa
            ? `${formatFaNumber(completed)} مرحله رفتی و ${formatFaNumber(pieces)} تکه جمع کردی. آماده‌ای ادامه بدیم؟`
            : `${completed} missions completed and ${pieces} pieces collected. Ready to continue?`}
        </p>
        <button type="button" onClick={onContinue} className="btn-main min-h-16 text-xl">
          {fa ? 'ادامهٔ ماجراجویی' : 'Continue adventure'}
          <HubIcon name="arrow" />
        </button>
        <button type="button" onClick={onRestart} className="btn-quiet">
          {fa ? 'شروع دوباره و پاک کردن پیشرفت' : 'Start again and clear progress'}
        </button>
      </div>
    </section>
  );
}
