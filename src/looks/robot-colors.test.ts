import { expect, test } from 'vitest';
import { chosenTint, lookColor } from './robot-colors.ts';
import { DEFAULT_ROBOT_CUSTOMIZATION } from './robot-customization.ts';

test('a default tint leaves the robot its own colour, a damaged one counts as the default', () => {
  const tint = (bodyTint: string) =>
    chosenTint({ ...DEFAULT_ROBOT_CUSTOMIZATION, bodyTint }, 'bodyTint');
  expect([tint('#FFFFFF'), tint('#fff'), tint('no colour')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(tint('#F43f5e')).toBe(0xf43f5e);
  const damaged = { ...DEFAULT_ROBOT_CUSTOMIZATION, wheelColor: '#12' };
  expect(lookColor(damaged, 'wheelColor')).toBe(0x1f2937);
});
