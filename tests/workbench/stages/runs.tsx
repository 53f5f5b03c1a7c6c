import { Bexi3DRunner } from '../../../src/action3d/runner/Bexi3DRunner.tsx';
import { RUNNER_LEVELS } from '../../../src/action3d/runner/levels.ts';
import { useGamepadNavigation } from '../../../src/kit/gamepad.ts';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';

const id = new URLSearchParams(location.search).get('run') ?? 'c2-dogs';

/** One run by itself: `&run=` its id. */
function Stage() {
  const { lang } = useI18n();
  useGamepadNavigation();
  return (
    <Bexi3DRunner
      lang={lang}
      config={RUNNER_LEVELS[id]!}
      onWin={() => document.body.setAttribute('data-won', 'yes')}
      onExit={() => document.body.replaceChildren('out')}
    />
  );
}

export default () => (
  <I18nProvider>
    <Stage />
  </I18nProvider>
);
