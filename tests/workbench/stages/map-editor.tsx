import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import { MapEditor } from '../../../src/lesson/maps/MapEditor.tsx';

/** The map editor alone; what it asks of the root is listed beneath it. */
export default function MapEditorStage() {
  const [asked, setAsked] = useState<unknown>();
  return (
    <I18nProvider>
      <MapEditor onMenuAction={setAsked} onTest={setAsked} />
      <pre dir="ltr" data-testid="asked">
        {JSON.stringify(asked)}
      </pre>
    </I18nProvider>
  );
}
