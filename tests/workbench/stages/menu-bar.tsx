/*
 * Shows the app's menu bar with the props of either of two screens and logs what it asks for. A
 * button switches between them, and both report through the same noteAction. The zoom area writes
 * the directions it receives into the same log.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { useEffect, useRef, useState } from 'react';
import { PalettePicker } from '../../../src/account/PalettePicker.tsx';
import { registerZoomTarget } from '../../../src/editor/zoom-router.ts';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';
import { AppMenuBar } from '../../../src/lesson/menu/AppMenuBar.tsx';
import type { MenuAction } from '../../../src/lesson/menu/menu-action.ts';

/** The menu bar as the practice screen and the map editor show it, and what it asked for. */
export default function MenuBarStage() {
  return (
    <I18nProvider>
      <Bars />
    </I18nProvider>
  );
}

function Bars() {
  const { t } = useI18n();
  // Both branches render AppMenuBar in the same position, so React keeps one instance and changes
  // its props; state inside the bar outlives the switch.
  const [editor, setEditor] = useState(false);
  const [log, setLog] = useState<string[]>([]);
  const note = (text: string) => setLog((lines) => [...lines, text]);
  // Actions that carry a file or a map are noted with its name, the rest by type alone. Testing
  // the type first is what lets TypeScript reach those fields.
  const noteAction = (action: MenuAction) => {
    if (action.type === 'openMap') note(`openMap ${action.file.name}`);
    else if (action.type === 'loadRecent') note(`loadRecent ${action.map.name}`);
    else note(action.type);
  };
  return (
    <div className="flex flex-col gap-4">
      {editor ? (
        <AppMenuBar
          onAction={noteAction}
          enabledMenus={{ file: true, saveMap: true, view: false }}
          title={t('editorTitleMain')}
        />
      ) : (
        <AppMenuBar
          onAction={noteAction}
          enabledMenus={{ file: false, view: true }}
          title={t('demoTitle')}
          subtitle={t('lessonFreePractice')}
        />
      )}
      <div className="flex justify-end gap-8 px-8">
        <button type="button" onClick={() => setEditor(!editor)}>
          Other screen
        </button>
        <output className="whitespace-pre">{log.join('\n')}</output>
        <ZoomArea onZoom={(direction) => note(`zoomed ${direction}`)} />
        <PalettePicker />
      </div>
    </div>
  );
}

/**
 * Registers its element as the 'code' zoom target once, after mounting, when the ref is already
 * filled. The onZoom of the first render stays in use; that is enough here, because note appends
 * through an updater and reads no state from its render.
 */
function ZoomArea({ onZoom }: { onZoom: (direction: string) => void }) {
  const area = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only notes what it hears
  useEffect(() => registerZoomTarget('code', area.current!, onZoom), []);
  return <div ref={area} className="h-24 w-24 rounded-card bg-white" />;
}
