import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { MapEditor3D } from '../../../src/adventure3d/map-maker/MapMakerScreen.tsx';
import { I18nProvider } from '../../../src/kit/i18n.tsx';

/** The 3D map maker alone; once it asks for something, that shows in its place. */
export default function MapMakerStage() {
  const [asked, setAsked] = useState<unknown>();
  return (
    <I18nProvider>
      {asked === undefined ? (
        <MapEditor3D onExit={() => setAsked('exit')} onPlay={setAsked} />
      ) : (
        <pre data-testid="asked">{JSON.stringify(asked)}</pre>
      )}
    </I18nProvider>
  );
}
