import { expect, test } from 'vitest';
import { DEFAULT_ROBOT_CUSTOMIZATION } from '../../looks/robot-customization.ts';
import { leavesOf } from '../parts/leaves.ts';
import { robotParts } from './robot-parts.ts';

const piecesOf = (accessory: string, hasPhoto: boolean) =>
  leavesOf(robotParts({ ...DEFAULT_ROBOT_CUSTOMIZATION, accessory }, hasPhoto)).length;

test('a photo takes the place of the face, but not of the sunglasses', () => {
  expect(piecesOf('none', true)).toBeLessThan(piecesOf('none', false));
  expect(piecesOf('sunglasses', true)).toBeGreaterThan(piecesOf('none', true));
});
