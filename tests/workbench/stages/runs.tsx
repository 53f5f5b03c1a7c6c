import { CANDY_LEVEL } from '../../../src/action3d/runner/candy/level.ts';
import type { RunnerLevelConfig } from '../../../src/action3d/runner/level-record.ts';
import { RUNNER_LEVELS } from '../../../src/action3d/runner/levels.ts';
import { Bexi3DRunner } from '../../../src/action3d/runner/RunnerScreen.tsx';
import { useGamepadNavigation } from '../../../src/kit/gamepad.ts';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';

const search = new URLSearchParams(location.search);

/** A run whose road is moved towards its start, so that the child begins that much further on. */
function movedRun(by: number): RunnerLevelConfig {
  const id = search.get('run') ?? 'c2-dogs';
  const run = id === CANDY_LEVEL.id ? CANDY_LEVEL : RUNNER_LEVELS[id]!;
  const move = <Thing extends { readonly z: number }>(thing: Thing): Thing => ({
    ...thing,
    z: thing.z + by,
  });
  return {
    ...run,
    endZ: run.endZ + by,
    pits: run.pits
      .map(([near, far]) => [near + by, far + by] as const)
      .filter(([near]) => near < 6),
    platforms: run.platforms.map(move),
    coins: run.coins.map(move),
    rescues: run.rescues.map(move),
    enemies: run.enemies.map(move).filter(({ z }) => z < 2),
    gate: run.gate && run.gate.z + by < 4 ? move(run.gate) : undefined,
    checkpoints: run.checkpoints.map((z) => z + by),
    own: run.own && {
      ...run.own,
      decor: run.own.decor.map(
        ([kind, places]) =>
          [kind, places.map(([x, z, scale]) => [x, z + by, scale] as const)] as const,
      ),
    },
    boss: { ...run.boss, hp: Number(search.get('hp') ?? run.boss.hp) },
  };
}

const config = movedRun(Number(search.get('on') ?? 0));

/**
 * One run by itself: `&run=` is its id (`candy` for the False King's), `&on=` how far on it begins,
 * `&hp=` how many hits its boss can take.
 */
function Stage() {
  const { lang } = useI18n();
  useGamepadNavigation();
  return (
    <Bexi3DRunner
      lang={lang}
      config={config}
      onWin={() => {
        const { dataset } = document.body;
        dataset.won = String(Number(dataset.won ?? 0) + 1);
      }}
      onExit={() => document.body.replaceChildren('out')}
    />
  );
}

export default () => (
  <I18nProvider>
    <Stage />
  </I18nProvider>
);
