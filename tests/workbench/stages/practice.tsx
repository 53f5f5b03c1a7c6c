import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import type { LessonMode } from '../../../src/content/lesson.ts';
import type { WorldConfig } from '../../../src/engine/world-config.ts';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import { PracticeScreen } from '../../../src/lesson/practice/PracticeScreen.tsx';

const WORLD: WorldConfig = {
  width: 5,
  height: 3,
  robot: { position: { x: 0, y: 1 }, direction: 'east' },
  targets: [{ x: 3, y: 1 }],
  mines: [{ x: 1, y: 1 }],
};

const query = new URLSearchParams(location.search);
const mode = (query.get('mode') as LessonMode) ?? undefined;

/** Free practice: with `&goal` on a small map with a goal, otherwise on the empty field. */
export default function PracticeStage() {
  const [asked, setAsked] = useState('');
  const hasGoal = query.has('goal');
  return (
    <I18nProvider>
      <PracticeScreen
        config={hasGoal ? WORLD : undefined}
        goal={hasGoal ? { kind: 'reachTarget' } : undefined}
        mode={mode}
        showSensors={mode === 'secondary'}
        onMenuAction={({ type }) => setAsked(type)}
        onBack={() => setAsked('back')}
        onEditWorld={() => setAsked('edit')}
        onNextMap={query.has('last') ? undefined : () => setAsked('next')}
        onPickMap={() => setAsked('pick')}
      />
      <output data-testid="asked">{asked}</output>
    </I18nProvider>
  );
}
