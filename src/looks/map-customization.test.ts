/*
 * Tests loading a damaged map customization and looking up unknown ids. Raw JSON goes into the
 * fake storage under the loader's key, and the mended result is compared field by field.
 */
import { expect, test } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { backgroundCss } from './map-backgrounds.ts';
import { getMapPalette } from './map-choices.ts';
import { DEFAULT_MAP_CUSTOMIZATION, loadMapCustomization } from './map-customization.ts';

const { stored } = fakeStorage();

test('a stored map customization is mended field by field', () => {
  expect(loadMapCustomization()).toEqual(DEFAULT_MAP_CUSTOMIZATION);
  // Every id here is known, so these fields must come through untouched while the strength of 7 is
  // clamped to 1.
  const sound = { palette: 'sand', background: 'city', dayNight: 'auto', floor: 'ice' };
  const plain = { palette: 'default', background: 'none', dayNight: 'day', floor: 'none' };
  // A strength of the wrong type falls back to 1 instead of being parsed. "red" is dropped for not
  // being #rrggbb, and `toEqual` treats the resulting undefined as absent.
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
    stored.set('bexi:map-custom:v1', JSON.stringify(customization));
    expect(loadMapCustomization()).toEqual(loaded);
  }
});

test('an unknown palette or background shows the first', () => {
  expect(getMapPalette('lava').id).toBe('night');
  expect(getMapPalette('paper').id).toBe('paper');
  expect(backgroundCss(undefined, false)).toBe('');
  expect(backgroundCss('lava', true)).toBe(backgroundCss('none', true));
  // The stars come first and the gradient closes the list.
  expect(backgroundCss('none', true)).toMatch(/^url\(.*linear-gradient\(#020617, #0b1437\)$/);
});
