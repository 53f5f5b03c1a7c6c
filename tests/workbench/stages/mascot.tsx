/*
 * Runs the mascot playground with a scene made of plain buttons and text. The buttons report that
 * drawing began or that it failed, and a timer takes the place of each motion, after which the
 * scene reports it done.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { useEffect, useEffectEvent, useState } from 'react';
import { MascotPlayground } from '../../../src/hub/MascotPlayground.tsx';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';
import type { MascotSceneProps } from '../../../src/models3d/mascot/mascot-pose.ts';

const MOTION_MS = 1100;

/** The playground with a scene that the stage steers: it draws nothing before "Start drawing". */
export default function MascotStage() {
  return (
    <I18nProvider>
      <Playground />
    </I18nProvider>
  );
}

const loadScene = async () => SteeredScene;

function Playground() {
  const { lang } = useI18n();
  return (
    <main className="grid min-h-dvh place-items-center">
      <MascotPlayground fa={lang === 'fa'} loadScene={loadScene} />
    </main>
  );
}

function SteeredScene({ action, active, reduced, onReady, onDone, onFail }: MascotSceneProps) {
  const [played, setPlayed] = useState<string[]>([]);
  // Calls the newest onDone without being a dependency, so a new callback from the parent does not
  // restart the motion.
  const done = useEffectEvent(onDone);
  useEffect(() => {
    // Id 0 stands for no action yet, so nothing is played on mounting.
    if (action.id === 0) return;
    setPlayed((list) => [...list, action.type]);
    // Even with a wait of 0, done comes from a timer and not from within the effect.
    const motion = setTimeout(() => done(), reduced ? 0 : MOTION_MS);
    // An action that arrives early cancels the timer of the one before, which then never reports
    // done.
    return () => clearTimeout(motion);
  }, [action, reduced]);
  return (
    <>
      <button type="button" onClick={onReady}>
        Start drawing
      </button>
      <button type="button" onClick={onFail}>
        Lose the surface
      </button>
      <output>{`${active ? 'active' : 'still'}: ${played.join()}`}</output>
    </>
  );
}
