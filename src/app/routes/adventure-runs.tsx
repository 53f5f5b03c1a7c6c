import { RUNNER_LEVELS } from '../../action3d/runner/levels.ts';
import { Bexi3DRunner } from '../../action3d/runner/RunnerScreen.tsx';
import type { LevelScreenProps } from '../../adventure3d/level-screens.ts';
import { useI18n } from '../../kit/i18n.tsx';

/** A run on the adventure's road, by the record that its level names. */
export function RunnerLevel({ level, ...ways }: LevelScreenProps) {
  const { lang } = useI18n();
  return <Bexi3DRunner {...ways} lang={lang} config={RUNNER_LEVELS[level.sceneId!]!} />;
}
