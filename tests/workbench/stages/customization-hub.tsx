/*
 * Shows the customization hub dialog by itself and writes the callback it last used, close or
 * open, into an output; the dialog stays mounted after both.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { CustomizationHubDialog } from '../../../src/customizer/CustomizationHubDialog.tsx';
import { I18nProvider } from '../../../src/kit/i18n.tsx';

export default function CustomizationHubStage() {
  const [asked, setAsked] = useState('');
  return (
    <I18nProvider>
      <CustomizationHubDialog onClose={() => setAsked('close')} onOpen={() => setAsked('open')} />
      <output data-testid="asked">{asked}</output>
    </I18nProvider>
  );
}
