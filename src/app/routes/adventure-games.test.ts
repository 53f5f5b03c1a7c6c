import { expect, test } from 'vitest';
import { RUNNER_LEVELS } from '../../action3d/runner/levels.ts';
import { ALL_LEVELS } from '../../adventure3d/levels/all-levels.ts';
import { ARENA_BOSSES } from '../../fights3d/arena/bosses.ts';
import { LANE_SKINS } from '../../fights3d/lane-rescue/levels.ts';
import { MINI_BOSS_SKINS } from '../../fights3d/mini-boss/bosses.ts';
import { TURRET_LEVELS } from '../../fights3d/turret/levels.ts';

test('each fight and run on the road finds its record, and each record its level', () => {
  const named = (action: string) =>
    ALL_LEVELS.flatMap((level) => (level.action === action ? [level.sceneId] : []));
  const duels = ALL_LEVELS.flatMap(({ miniBoss }) => miniBoss ?? []);
  expect(named('arena')).toEqual(Object.keys(ARENA_BOSSES));
  expect(named('lane')).toEqual(Object.keys(LANE_SKINS));
  expect(named('runner')).toEqual(Object.keys(RUNNER_LEVELS));
  expect(named('turret')).toEqual(Object.keys(TURRET_LEVELS));
  expect(duels).toEqual(['rook', ...Object.keys(MINI_BOSS_SKINS)]);
});
