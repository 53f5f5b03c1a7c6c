import { expect, test } from 'vitest';
import { balanceLight, type Light } from './light.ts';

const WHITE: Light = {
  sun: '#ffffff',
  sunPower: 2.5,
  sunFrom: [-3, 7, 5],
  sky: '#ffffff',
  ground: '#729258',
  skyPower: 1.4,
  fillPower: 1.3,
};

test('strong light is shown no brighter than weak light, but a dark place stays dark', () => {
  expect(balanceLight(WHITE).exposure).toBeCloseTo(0.68);
  expect(balanceLight({ ...WHITE, sunPower: 1, skyPower: 0.7 }).exposure).toBeGreaterThan(1);
  expect(balanceLight({ ...WHITE, sunPower: 0.2, exposure: 1.25 }).exposure).toBe(1.25);
});

test('without a tint the fill brings the colours that the sun lacks', () => {
  const warm = { ...WHITE, sun: '#ffb070', skyPower: 0 };
  const { sky } = balanceLight({ ...warm, tint: 0 });
  expect(sky.b).toBeGreaterThan(sky.r);
  expect(balanceLight(warm).sky.b).toBeCloseTo(1.3);
});
