import { useI18n } from '../../kit/i18n.tsx';
import type { HubPageProps } from '../hub-props.ts';
import { ToolCards } from '../ToolCards.tsx';
import { Banner } from './Banner.tsx';

const TEXTS = {
  chooseMap: { fa: 'انتخاب نقشهٔ آماده', en: 'Choose a map' },
  account: { fa: 'حساب کاربری', en: 'Account' },
  tour: { fa: 'راهنمای شروع', en: 'Getting started' },
  plan: { fa: 'طرح درس', en: 'Lesson plan' },
  reset: { fa: 'بازنشانی تنظیمات', en: 'Reset settings' },
  about: {
    fa: 'فکرش رو بکن، بسازش، امتحانش کن. این‌جا برای ایده‌های تو جا هست!',
    en: 'Imagine it. Build it. Try it. There’s room for your ideas here!',
  },
  settings: { fa: 'تنظیمات و راهنمای برنامه', en: 'App settings & support' },
};

export function WorkshopPage(hub: HubPageProps) {
  const { lang } = useI18n();
  const settings = [
    { text: TEXTS.chooseMap[lang], onClick: hub.onMapPicker },
    { text: TEXTS.account[lang], onClick: hub.onAccount },
    { text: TEXTS.tour[lang], onClick: hub.onHelp },
    { text: TEXTS.plan[lang], onClick: () => hub.onView('plan') },
    { text: TEXTS.reset[lang], onClick: hub.onReset },
  ];

  return (
    <>
      <Banner icon="tools" text={TEXTS.about[lang]} />
      <ToolCards {...hub} atLength />
      <section className="flex flex-wrap items-center gap-2 rounded-card bg-white p-5 shadow-card">
        <h2 className="me-auto text-lg font-extrabold">{TEXTS.settings[lang]}</h2>
        {settings.map(({ text, onClick }) => (
          <button key={text} type="button" onClick={onClick} className="btn-quiet">
            {text}
          </button>
        ))}
      </section>
    </>
  );
}
