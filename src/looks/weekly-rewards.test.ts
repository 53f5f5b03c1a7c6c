import { expect, test } from 'vitest';
import { rewardUnlockWeeks } from '../content/leagues/rewards.ts';
import { MAP_PALETTES } from './map-choices.ts';
import { ACCESSORIES, BODY_SHAPES } from './robot-choices.ts';
import { REWARD_TINTS } from './robot-colors.ts';

test('the weeks award every look but the ones that a robot and a map begin with', () => {
  const free = ['none', 'classic', 'night', 'default'];
  const keys = (kind: string, looks: readonly { id: string }[]) =>
    looks.filter(({ id }) => !free.includes(id)).map(({ id }) => `${kind}:${id}`);
  expect([...rewardUnlockWeeks().keys()].sort()).toEqual(
    [
      ...keys('accessory', ACCESSORIES),
      ...keys('bodyShape', BODY_SHAPES),
      ...keys('mapPalette', MAP_PALETTES),
      ...REWARD_TINTS.map(({ hex }) => `bodyTint:${hex}`),
    ].sort(),
  );
});
