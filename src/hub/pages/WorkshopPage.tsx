import { useI18n } from '../../kit/i18n.tsx';
import type { HubPageProps } from '../hub-props.ts';
import { ToolCards } from '../ToolCards.tsx';
import { Banner } from './Banner.tsx';

export function WorkshopPage(hub: HubPageProps) {
  const fa = useI18n().lang === 'fa';
  const settings = [
    hub.isOpen('mapPicker') && {
      text: fa ? 'انتخاب نقشهٔ آماده' : 'Choose a map',
      onClick: hub.onMapPicker,
    },
    { text: fa ? 'حساب کاربری' : 'Account', onClick: hub.onAccount },
    { text: fa ? 'راهنمای شروع' : 'Getting started', onClick: hub.onHelp },
    hub.isViewOpen('plan') && {
      text: fa ? 'طرح درس' : 'Lesson plan',
      onClick: () => hub.onView('plan'),
    },
    { text: fa ? 'بازنشانی تنظیمات' : 'Reset settings', onClick: hub.onReset },
  ].filter((setting) => setting !== false);

  return (
    <>
      <Banner
        icon="tools"
        text={
          fa
            ? 'فکرش رو بکن، بسازش، امتحانش کن. این‌جا برای ایده‌های تو جا هست!'
            : 'Imagine it. Build it. Try it. There’s room for your ideas here!'
        }
      />
      <ToolCards {...hub} atLength />
      <section className="flex flex-wrap items-center gap-2 rounded-card bg-white p-5 shadow-card">
        <h2 className="me-auto text-lg font-extrabold">
          {fa ? 'تنظیمات و راهنمای برنامه' : 'App settings & support'}
        </h2>
        {settings.map(({ text, onClick }) => (
          <button key={text} type="button" onClick={onClick} className="btn-quiet">
            {text}
          </button>
        ))}
      </section>
    </>
  );
}
