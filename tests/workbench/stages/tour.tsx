import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { GuidedTour } from '../../../src/app/GuidedTour.tsx';
import { TOUR_STEPS } from '../../../src/app/tour.ts';
import { I18nProvider } from '../../../src/kit/i18n.tsx';

const CONTROL = 'min-h-12 rounded-full bg-white px-6 shadow-card';

/** The tour over a page with three of its four controls: one high, one low, one far down. */
export default function TourStage() {
  const [open, setOpen] = useState(true);
  const [pressed, setPressed] = useState(0);
  return (
    <I18nProvider>
      <main className="flex h-[220vh] flex-col items-start justify-between">
        <button
          type="button"
          data-tour="learn"
          onClick={() => setPressed((count) => count + 1)}
          className={CONTROL}
        >
          {`Learn ${pressed}`}
        </button>
        <button type="button" data-tour="story" className={`${CONTROL} self-center`}>
          Story
        </button>
        <button type="button" data-tour="menu" className={`${CONTROL} self-end`}>
          Menu
        </button>
      </main>
      {open && <GuidedTour steps={TOUR_STEPS} onClose={() => setOpen(false)} />}
    </I18nProvider>
  );
}
