import { expect, test } from 'vitest';
import { fakeStorage } from '../../kit/fake-storage.ts';
import {
  DEFAULT_SCENE_SETTINGS,
  loadSceneSettings,
  type SceneSettings,
  saveSceneSettings,
} from './scene-settings.ts';

const device = fakeStorage();

test('what the child has chosen comes back', () => {
  const chosen: SceneSettings = { env: 'night', weather: 'snow', camera: 'top', trail: true };
  saveSceneSettings(chosen);
  expect(loadSceneSettings()).toEqual(chosen);
});

test.each([
  ['{"env":"dawn","trail":"yes"}', DEFAULT_SCENE_SETTINGS],
  ['{"env":"sunset","camera":7}', { ...DEFAULT_SCENE_SETTINGS, env: 'sunset' }],
  ['[1]', DEFAULT_SCENE_SETTINGS],
  ['{', DEFAULT_SCENE_SETTINGS],
])('%s is read as far as it makes sense', (stored, settings) => {
  device.stored.set('bexi3d:scene-settings:v1', stored);
  expect(loadSceneSettings()).toEqual(settings);
});
