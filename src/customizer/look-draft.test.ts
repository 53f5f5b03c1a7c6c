import { beforeEach, expect, test, vi } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { loadMapCustomization } from '../looks/map-customization.ts';
import {
  DEFAULT_ROBOT_CUSTOMIZATION,
  loadRobotCustomization,
  ROBOT_CUSTOMIZATION_EVENT,
} from '../looks/robot-customization.ts';
import { LookDraft } from './look-draft.ts';

/** Textures take a while to draw, and say which text the design held. */
const drawn: string[] = [];
vi.mock('../looks/body-texture.ts', () => ({
  renderBodyTexture: async ({ text }: { text: string }) => {
    drawn.push(text);
    await new Promise((resolve) => setTimeout(resolve, 50));
    return text && `texture of ${text}`;
  },
}));

const device = fakeStorage();

beforeEach(() => {
  drawn.length = 0;
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

/** A world that remembers what it was last given. */
const makeView = () => {
  const view = {
    robot: undefined as unknown,
    map: undefined as unknown,
    setCustomization(robot: unknown) {
      view.robot = robot;
    },
    setMapCustomization(map: unknown) {
      view.map = map;
    },
  };
  return view;
};

test('changes show at once, and reach the device only when they are saved', async () => {
  const draft = new LookDraft();
  const view = makeView();
  draft.show(view);
  draft.changeRobot({ pet: 'cat' });
  draft.changeMap({ floor: 'grass' });
  expect(view).toMatchObject({ robot: { pet: 'cat' }, map: { floor: 'grass' } });
  expect(draft.isChanged).toBe(true);
  expect(device.stored.size).toBe(0);

  expect(await draft.save()).toBe(true);
  expect(draft.isChanged).toBe(false);
  expect(loadRobotCustomization().pet).toBe('cat');
  expect(loadMapCustomization().floor).toBe('grass');
});

test('leaving discards every change, even with a photo still loading', async () => {
  const draft = new LookDraft();
  const view = makeView();
  draft.show(view);
  const photo = new Promise<string>((resolve) => setTimeout(() => resolve('me'), 700));
  void draft.take(photo, (facePhoto) => draft.changeRobot({ facePhoto }));
  const saved = draft.save();
  draft.leave();
  await vi.runAllTimersAsync();
  expect(await saved).toBeUndefined();
  expect(view.robot).toEqual(DEFAULT_ROBOT_CUSTOMIZATION);
  expect(device.stored.size).toBe(0);
});

test('the sound fields of a damaged look are still used', () => {
  const damaged = { robotName: null, winMessage: {}, facePhoto: 5, pet: 'cat', bodyDesign: [] };
  device.stored.set('bexi:robot-custom:v1', JSON.stringify(damaged));
  const draft = new LookDraft();
  expect(draft.state.robot).toEqual({ ...DEFAULT_ROBOT_CUSTOMIZATION, pet: 'cat', bodyDesign: [] });
  draft.changeDesign({ text: '7' });
  expect(draft.state.robot.bodyDesign).toMatchObject({ text: '7', pattern: 'none' });
});

test('a new design takes the body’s colour and follows its changes', async () => {
  const draft = new LookDraft();
  const fill = () => draft.state.robot.bodyDesign?.color1;
  draft.changeTint('#a78bfa');
  expect(fill()).toBeUndefined();
  draft.changeDesign({ text: '7' });
  expect(fill()).toBe('#a78bfa');
  draft.changeTint('#4ade80');
  expect(fill()).toBe('#4ade80');
  // A colour of its own stays.
  draft.changeDesign({ color1: '#ef4444' });
  draft.changeTint('#a78bfa');
  expect(fill()).toBe('#ef4444');
  expect(draft.state.robot.bodyTint).toBe('#a78bfa');
});

test('quick changes of the body make one texture, for the last of them', async () => {
  const draft = new LookDraft();
  for (const text of ['B', 'Be', 'Bex']) {
    draft.changeDesign({ text });
    await vi.advanceTimersByTimeAsync(100);
  }
  expect(drawn).toEqual([]);
  await vi.advanceTimersByTimeAsync(100);
  expect(drawn).toEqual(['Bex']);
  expect(draft.state.robot.bodyTexture).toBe('texture of Bex');
});

test('a texture that is overtaken by a change is dropped', async () => {
  const draft = new LookDraft();
  draft.changeDesign({ text: 'old' });
  await vi.advanceTimersByTimeAsync(130);
  draft.changeDesign({ text: 'new' });
  await vi.advanceTimersByTimeAsync(100);
  expect(drawn).toEqual(['old']);
  expect(draft.state.robot.bodyTexture).toBeUndefined();
});

test('saving waits for the texture of the last stroke and for a photo that is being read', async () => {
  const draft = new LookDraft();
  const photo = new Promise<string>((resolve) => setTimeout(() => resolve('me'), 700));
  void draft.take(photo, (facePhoto) => draft.changeRobot({ facePhoto }));
  draft.changeDesign({ text: '10' });
  const saved = draft.save();
  await vi.runAllTimersAsync();
  expect(await saved).toBe(true);
  expect(loadRobotCustomization()).toMatchObject({ facePhoto: 'me', bodyTexture: 'texture of 10' });
});

test('with storage full, the device keeps both old looks and the views show the new ones', async () => {
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  const draft = new LookDraft();
  draft.changeMap({ palette: 'night' });
  await draft.save();

  const view = makeView();
  page.addEventListener(ROBOT_CUSTOMIZATION_EVENT, () =>
    view.setCustomization(loadRobotCustomization()),
  );
  draft.show(view);
  draft.changeMap({ palette: 'default' });
  draft.changeRobot({ pet: 'dog' });
  const { setItem } = localStorage;
  localStorage.setItem = (key, text) => {
    if (text.includes('dog')) throw new Error('full');
    setItem(key, text);
  };
  expect(await draft.save()).toBe(false);
  localStorage.setItem = setItem;
  expect(loadMapCustomization().palette).toBe('night');
  expect(loadRobotCustomization().pet).toBeUndefined();
  expect(view.robot).toMatchObject({ pet: 'dog' });
  expect(draft.isChanged).toBe(true);
});

test('a reset is saved at once and leaves no unsaved changes', () => {
  const draft = new LookDraft();
  draft.changeRobot({ robotName: 'Hazel', facePhoto: 'me' });
  expect(draft.reset()).toBe(true);
  expect(loadRobotCustomization()).toEqual(DEFAULT_ROBOT_CUSTOMIZATION);
  expect(draft.state.robot.facePhoto).toBeUndefined();
  expect(draft.isChanged).toBe(false);
});
