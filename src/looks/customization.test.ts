/*
 * Tests how stored looks and the run speed cope with missing, damaged or extreme values, along
 * with the colour, clock and background helpers. A Map stands behind a stubbed `localStorage`: a
 * test puts raw text under a storage key, calls a loader and compares the result, or saves and
 * looks into the Map. The Map is emptied before each test, so a first load meets empty storage and
 * gives the defaults.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { isNightNow } from './day-night.ts';
import { hexToInt, mixHexColors } from './hex-color.ts';
import { backgroundCss } from './map-backgrounds.ts';
import { getMapPalette } from './map-choices.ts';
import { DEFAULT_MAP_CUSTOMIZATION, loadMapCustomization } from './map-customization.ts';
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
import { loadRunSpeed, saveRunSpeed } from './run-speed.ts';

/**
 * The keys must equal those the loaders read; otherwise a test would fill an entry that is never
 * looked up.
 */
const ROBOT = 'bexi:robot-custom:v1';
const MAP = 'bexi:map-custom:v1';
const SPEED = 'bexi:run-speed:v1';

const stored = new Map<string, string>();
const storage = {
  // `localStorage` answers null for a missing key, where a Map gives undefined.
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, text: string) => void stored.set(key, text),
};

beforeEach(() => {
  stored.clear();
  vi.stubGlobal('localStorage', storage);
  // Vitest runs a function returned from `beforeEach` after the test, so a `window` stubbed inside
  // a test goes away too.
  return () => vi.unstubAllGlobals();
});

test('a stored robot customization overrides the defaults, unchanged', () => {
  expect(loadRobotCustomization()).toEqual(DEFAULT_ROBOT_CUSTOMIZATION);
  stored.set(ROBOT, '{"bodyTint":"#f97316","pet":"cat","accessory":"jetpack"}');
  expect(loadRobotCustomization()).toEqual({
    ...DEFAULT_ROBOT_CUSTOMIZATION,
    bodyTint: '#f97316',
    pet: 'cat',
    accessory: 'jetpack',
  });
  // The first two are not valid JSON; the other three parse, but not to an object with named
  // fields.
  for (const damaged of ['', '{"pet":', 'null', '"cat"', '["cat"]']) {
    stored.set(ROBOT, damaged);
    expect(loadRobotCustomization(), damaged).toEqual(DEFAULT_ROBOT_CUSTOMIZATION);
  }
});

test('a saved robot customization is announced, even when storage is full', () => {
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  const pets: (string | undefined)[] = [];
  // The listener loads during the event, so it records what storage holds at that moment; "dog" at
  // the first save shows that writing comes before announcing.
  page.addEventListener('bexi:custom-changed', () => pets.push(loadRobotCustomization().pet));
  saveRobotCustomization({ ...DEFAULT_ROBOT_CUSTOMIZATION, pet: 'dog' });
  vi.stubGlobal('localStorage', {
    ...storage,
    // Reading still works through the spread `getItem`. The second save therefore throws inside,
    // is announced all the same, and the listener finds the earlier "dog" instead of "bird".
    setItem: () => {
      throw new Error('full');
    },
  });
  saveRobotCustomization({ ...DEFAULT_ROBOT_CUSTOMIZATION, pet: 'bird' });
  expect(pets).toEqual(['dog', 'dog']);
});

test('readers of a damaged robot customization fall back', () => {
  // "constructor" is a fair name for a robot, but also a property every plain object inherits, so
  // a font lookup must not take it for a known choice.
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
  // The emoji takes two UTF-16 units, so the trimmed name has 19. Shortening must drop it whole:
  // half a pair would show as a broken character.
  const name = `  ${'a'.repeat(17)}🤖 `;
  expect(robotNameOf({ ...DEFAULT_ROBOT_CUSTOMIZATION, robotName: name })).toBe('a'.repeat(17));
});

test('a body texture is a small picture', () => {
  // `length` counts the head as well, so the first two cases sit on both sides of the 300,000
  // character limit.
  const picture = (head: string, length: number) => head.padEnd(length, 'A');
  const cases: [url: string, accepted: boolean][] = [
    [picture('data:image/webp;base64,', 300_000), true],
    [picture('data:image/webp;base64,', 300_001), false],
    [picture('DATA:IMAGE/JPG;BASE64,', 40), true],
    [picture('data:image/gif;base64,', 40), false],
    [picture('https://example.com/data:image/png;base64,', 60), false],
  ];
  // The url is cut for the failure message, which would otherwise run to 300,000 characters.
  for (const [url, accepted] of cases)
    expect(isTextureDataUrl(url), url.slice(0, 30)).toBe(accepted);
});

test('colour texts become numbers', () => {
  expect([hexToInt('#abc'), hexToInt('AABBCC'), hexToInt('#aabbc')]).toEqual([
    0xaabbcc, 0xaabbcc, 0xffffff,
  ]);
  // Red is (6 + 255) / 2 = 130.5, rounded up to 131, which is 83 in hex.
  expect(mixHexColors('#06b6d4', '#ffffff')).toBe('#83dbea');
  expect(mixHexColors('#000000', '#010101')).toBe('#010101');
});

test('a stored map customization is mended field by field', () => {
  expect(loadMapCustomization()).toEqual(DEFAULT_MAP_CUSTOMIZATION);
  const sound = { palette: 'sand', background: 'city', dayNight: 'auto', floor: 'ice' };
  // What a stored object without usable fields loads as. Unlike the defaults, it names a floor,
  // since mending fills that in.
  const plain = { palette: 'default', background: 'none', dayNight: 'day', floor: 'none' };
  const cases: [customization: object, loaded: object][] = [
    [
      { ...sound, gridStrength: 7 },
      { ...sound, gridStrength: 1 },
    ],
    [{ gridStrength: -3 }, { ...plain, gridStrength: 0 }],
    [
      {
        palette: 'lava',
        gridStrength: '0.5',
        background: 'constructor',
        dayNight: 'noon',
        groundColor: 'red',
        wallColor: '#ABCDEF',
      },
      { ...plain, gridStrength: 1, wallColor: '#ABCDEF' },
    ],
    [[], { ...plain, gridStrength: 1 }],
  ];
  for (const [customization, loaded] of cases) {
    stored.set(MAP, JSON.stringify(customization));
    expect(loadMapCustomization()).toEqual(loaded);
  }
});

test('an unknown palette or background shows the first', () => {
  // "lava" is a floor, not a palette. The lookup gives the table's first entry, while loading a
  // customization would mend the same id to "default".
  expect(getMapPalette('lava').id).toBe('night');
  expect(getMapPalette('paper').id).toBe('paper');
  expect(backgroundCss(undefined, false)).toBe('');
  expect(backgroundCss('lava', true)).toBe(backgroundCss('none', true));
  expect(backgroundCss('none', true)).toMatch(/^url\(.*linear-gradient\(#020617, #0b1437\)$/);
});

test('night lasts from seven in the evening until six', () => {
  // Months count from zero, so 5 is June. The date is built in local time and `isNightNow` reads
  // local hours, so the device's time zone doesn't matter.
  const at = (hour: number, minute: number) => new Date(2024, 5, 1, hour, minute);
  const times = [at(5, 59), at(6, 0), at(18, 59), at(19, 0)];
  expect(times.map((time) => isNightNow('auto', time))).toEqual([true, false, false, true]);
  expect([isNightNow('night', at(12, 0)), isNightNow('day', at(0, 0))]).toEqual([true, false]);
});

test('the run speed stays usable', () => {
  // Numbers are held between 0.25 and 50, but zero counts as unusable and gives 1 rather than the
  // lower limit. Digits before other letters still count, as in "2x".
  const loads = { '0.1': 0.25, '100': 50, '0': 1, fast: 1, '2x': 2, ' 1.5': 1.5, '': 1 };
  for (const [text, speed] of Object.entries(loads)) {
    stored.set(SPEED, text);
    expect(loadRunSpeed(), text).toBe(speed);
  }
  // Saving applies the limits too, so the stored text is already in range: 75 is written as "50".
  const saves: [speed: number, text: string][] = [
    [0, '1'],
    [75, '50'],
    [Number.NaN, '1'],
    [1.5, '1.5'],
  ];
  for (const [speed, text] of saves) {
    saveRunSpeed(speed);
    expect(stored.get(SPEED)).toBe(text);
  }
});
