import { formatFaNumber } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { HubIcon } from '../HubIcon.tsx';
import type { HubPageProps } from '../hub-props.ts';

const TEXTS = {
  story: { fa: 'ماجرای بکسی', en: 'Bexi’s adventure' },
  title: { fa: 'قصه‌مون هنوز ادامه داره!', en: 'Our story isn’t over yet!' },
  progress: (completed: number, pieces: number) => ({
    fa: `${formatFaNumber(completed)} مرحله رفتی و ${formatFaNumber(pieces)} تکه جمع کردی. آماده‌ای ادامه بدیم؟`,
    en: `${completed} missions completed and ${pieces} pieces collected. Ready to continue?`,
  }),
  goOn: { fa: 'ادامهٔ ماجراجویی', en: 'Continue adventure' },
  startAgain: { fa: 'شروع دوباره و پاک کردن پیشرفت', en: 'Start again and clear progress' },
};

/** The main story's gate, for a child who is in the middle of it. */
export function StoryGatePage({ completed, pieces, onContinue, onRestart }: HubPageProps) {
  const { lang } = useI18n();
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
        <p className="rounded-full bg-sun/50 px-4 py-1 font-semibold">{TEXTS.story[lang]}</p>
        <h2 className="text-3xl leading-tight font-extrabold">{TEXTS.title[lang]}</h2>
        <p className="text-lg text-ink-soft">{TEXTS.progress(completed, pieces)[lang]}</p>
        <button type="button" onClick={onContinue} className="btn-main min-h-16 text-xl">
          {TEXTS.goOn[lang]}
          <HubIcon name="arrow" />
        </button>
        <button type="button" onClick={onRestart} className="btn-quiet">
          {TEXTS.startAgain[lang]}
        </button>
      </div>
    </section>
  );
}
