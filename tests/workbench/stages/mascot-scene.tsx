/*
 * Shows the mascot playground with its 3D scene, whose module is imported only when the playground
 * calls loadScene.
 */
import { MascotPlayground } from '../../../src/hub/MascotPlayground.tsx';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';

/** The playground with its real scene. */
export default function MascotSceneStage() {
  return (
    <I18nProvider>
      <Playground />
    </I18nProvider>
  );
}

/**
 * Defined outside the component, so each render passes the same function.
 */
const loadScene = async () =>
  (await import('../../../src/models3d/mascot/MascotScene.tsx')).default;

function Playground() {
  const { lang } = useI18n();
  return (
    <main className="grid min-h-dvh place-items-center">
      <MascotPlayground fa={lang === 'fa'} loadScene={loadScene} />
    </main>
  );
}
