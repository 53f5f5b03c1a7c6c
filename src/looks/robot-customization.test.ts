import { expect, test, vi } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { hexToInt } from './hex-color.ts';
import { nameFontStyle } from './robot-choices.ts';
import {
  bodyTextureOf,
  DEFAULT_ROBOT_CUSTOMIZATION,
  isTextureDataUrl,
  loadRobotCustomization,
  type RobotCustomization,
  robotNameOf,
  saveRobotCustomization,
  winMessageOf,
} from './robot-customization.ts';

const ROBOT = 'bexi:robot-custom:v1';

const device = fakeStorage();
const { stored } = device;

test('a stored robot customization overrides the defaults, unchanged', () => {
  expect(loadRobotCustomization()).toEqual(DEFAULT_ROBOT_CUSTOMIZATION);
  stored.set(ROBOT, '{"bodyTint":"#f97316","pet":"cat","accessory":"jetpack"}');
  expect(loadRobotCustomization()).toEqual({
    ...DEFAULT_ROBOT_CUSTOMIZATION,
    bodyTint: '#f97316',
    pet: 'cat',
    accessory: 'jetpack',
  });
  for (const damaged of ['', '{"pet":', 'null', '"cat"', '["cat"]']) {
    stored.set(ROBOT, damaged);
    expect(loadRobotCustomization(), damaged).toEqual(DEFAULT_ROBOT_CUSTOMIZATION);
  }
});

test('a saved robot customization is announced, even when storage is full', () => {
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  const pets: (string | undefined)[] = [];
  page.addEventListener('bexi:custom-changed', () => pets.push(loadRobotCustomization().pet));
  const dressed = { ...DEFAULT_ROBOT_CUSTOMIZATION, pet: 'dog' };
  saveRobotCustomization(dressed);
  expect(JSON.parse(stored.get(ROBOT)!)).toEqual(dressed);
  device.canStore = false;
  saveRobotCustomization({ ...DEFAULT_ROBOT_CUSTOMIZATION, pet: 'bird' });
  expect(pets).toEqual(['dog', 'dog']);
});

test('readers of a damaged robot customization fall back', () => {
  const junk = [undefined, null, 7, {}, [], 'constructor'];
  for (const value of junk) {
    const customization = {
      robotName: value,
      winMessage: value,
      bodyTexture: value,
    } as RobotCustomization;
    const text = typeof value === 'string' ? value : '';
    expect([robotNameOf(customization), winMessageOf(customization)]).toEqual([text, text]);
    expect(bodyTextureOf(customization)).toBeUndefined();
    expect(hexToInt(value)).toBe(0xffffff);
    expect(hexToInt(value, 0xfde047)).toBe(0xfde047);
    expect(nameFontStyle(value)).toEqual({ css: 'Vazirmatn, Tahoma, sans-serif', weight: '700' });
  }
  const name = `  ${'a'.repeat(17)}🤖 `;
  expect(robotNameOf({ ...DEFAULT_ROBOT_CUSTOMIZATION, robotName: name })).toBe('a'.repeat(17));
});

test('a body texture is a small picture', () => {
  const picture = (head: string, length: number) => head.padEnd(length, 'A');
  const cases: [url: string, accepted: boolean][] = [
    [picture('data:image/webp;base64,', 300_000), true],
    [picture('data:image/webp;base64,', 300_001), false],
    [picture('DATA:IMAGE/JPG;BASE64,', 40), true],
    [picture('data:image/gif;base64,', 40), false],
    [picture('https://example.com/data:image/png;base64,', 60), false],
  ];
  for (const [url, accepted] of cases)
    expect(isTextureDataUrl(url), url.slice(0, 30)).toBe(accepted);
});
