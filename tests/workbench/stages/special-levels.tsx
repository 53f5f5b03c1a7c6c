import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { WeekendStarsChip } from '../../../src/classroom/school/WeekendStarsChip.tsx';
import type { Lesson } from '../../../src/content/lesson.ts';
import { SpecialLevelsHub } from '../../../src/hub/SpecialLevelsHub.tsx';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';

/** The special levels; choosing one names it at the page's end. */
export default function SpecialLevelsStage() {
  return (
    <I18nProvider>
      <Levels />
    </I18nProvider>
  );
}

function Levels() {
  const fa = useI18n().lang === 'fa';
  const [chosen, setChosen] = useState<Lesson>();
  return (
    <>
      <SpecialLevelsHub onBack={() => setChosen(undefined)} onSelect={setChosen} />
      <footer>
        <output>{chosen?.id}</output> <WeekendStarsChip fa={fa} />
      </footer>
    </>
  );
}
