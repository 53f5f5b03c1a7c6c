/*
 * Opens the robot customizer over a plain page as soon as it loads. Closing unmounts it and the
 * button mounts a new one, so its component state starts afresh.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { RobotCustomizer } from '../../../src/customizer/RobotCustomizer.tsx';
import { I18nProvider } from '../../../src/kit/i18n.tsx';

/** Everything Bexi can wear. */
export default function CustomizerStage() {
  const [open, setOpen] = useState(true);
  return (
    <I18nProvider>
      <div className="min-h-dvh bg-linear-to-b from-sky-200 to-green-300 p-4">
        <button type="button" onClick={() => setOpen(true)} className="btn-main">
          🎨
        </button>
      </div>
      {open && <RobotCustomizer onClose={() => setOpen(false)} />}
    </I18nProvider>
  );
}
