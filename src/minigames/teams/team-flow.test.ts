import { expect, test } from 'vitest';
import { fakeStorage } from '../../kit/fake-storage.ts';
import { footballSetup } from '../football/setup.ts';
import { createFootballWorld, initialFootballState } from '../football/state.ts';
import { loadTeamPrefs, saveTeamPrefs } from './prefs.ts';
import { TeamFlow } from './team-flow.ts';
import type { TeamGameDef } from './team-game.ts';

fakeStorage();

/** Football without its board, which needs a page. */
const football = {
  ...footballSetup,
  create: (_seed: number, _options: object, { length }: readonly unknown[]) =>
    createFootballWorld(length),
  initCarry: initialFootballState,
} as unknown as TeamGameDef;

test('a phone begins with hidden turns, without changing the stored choice', () => {
  saveTeamPrefs({ entry: 'corners' });
  const flow = new TeamFlow(football, true);
  expect(flow.state.entry).toBe('turns');
  flow.startLocalGame();
  flow.destroy();
  expect(loadTeamPrefs().entry).toBe('corners');
});
