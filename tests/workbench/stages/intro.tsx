/*
 * Shows the intro first, then a page with the About dialog and, if no language was chosen before,
 * the language picker. Entering does not leave the intro: it raises a count, and the first start
 * brings up the button that swaps the pages.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { AboutModal } from '../../../src/app/AboutModal.tsx';
import { IntroScreen } from '../../../src/app/IntroScreen.tsx';
import { LanguagePicker } from '../../../src/app/LanguagePicker.tsx';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import { hasChosenLanguage } from '../../../src/kit/language.ts';

/** The intro, then the language picker over a page that counts the starts. */
export default function IntroStage() {
  // A count rather than a flag, so a second call of onEnter for one start would show.
  const [starts, setStarts] = useState(0);
  const [left, setLeft] = useState(false);
  const [about, setAbout] = useState(false);
  // The function form asks only on the first render; afterwards onChosen closes the picker.
  const [asks, setAsks] = useState(() => !hasChosenLanguage());
  return (
    <I18nProvider>
      {left ? (
        <main className="p-20">
          <button type="button" onClick={() => setAbout(true)}>
            About
          </button>
          {asks && <LanguagePicker onChosen={() => setAsks(false)} />}
          {about && <AboutModal onClose={() => setAbout(false)} />}
        </main>
      ) : (
        <IntroScreen onEnter={() => setStarts((count) => count + 1)} />
      )}
      {starts > 0 && (
        <button type="button" className="fixed top-0 left-0" onClick={() => setLeft(true)}>
          {`starts: ${starts}`}
        </button>
      )}
    </I18nProvider>
  );
}
