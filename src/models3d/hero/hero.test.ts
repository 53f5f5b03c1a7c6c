import { expect, test } from 'vitest';
import { fakeStorage } from '../../kit/fake-storage.ts';
import { createHeroAnim, type HeroAnimState } from './anim.ts';
import { DEFAULT_HERO_LOOK, loadHeroLook, saveHeroLook } from './look.ts';
import { heroPose } from './pose.ts';

const poseOf = (anim: Partial<HeroAnimState>) => heroPose({ ...createHeroAnim(), ...anim });

test('a fresh hero stands with hanging arms and open eyes', () => {
  expect(poseOf({})).toMatchObject({
    isShown: true,
    body: { width: 1, height: 1, lean: 0, turn: 0, waddle: 0, lift: 0 },
    feet: [{ height: 0.1 }, { height: 0.1 }],
    spread: 0.22,
    elbows: -0.25,
    eyes: 1,
    hasJets: false,
  });
});

test.each([
  ['squashed', { squash: 0.25 }, { body: { width: 2 } }],
  ['head down in a somersault', { flip: 0.5 }, { somersault: -Math.PI }],
  [
    'stamping, not turning over',
    { flip: 0.5, pound: true },
    { somersault: 0, body: { lean: 0.45 } },
  ],
  ['half round in a spin', { spin: 0.25 }, { spread: 1.4, body: { turn: Math.PI } }],
  ['sliding', { slide: 1 }, { arms: [-1.3, -1.3], body: { lean: -0.95, lift: 0 } }],
  ['flying up fast', { air: true, vy: 30 }, { arms: [-1.4, -1.4], mouth: 1.4, hasJets: true }],
  ['falling fast', { air: true, vy: -30 }, { arms: [-2.6, -2.6], mouth: 1, hasJets: false }],
  ['falling in a somersault', { air: true, vy: -30, flip: 0.1 }, { hasJets: true }],
  ['hurt, and seen', { hurt: 1, t: 0.03 }, { isShown: true, eyes: 0.35 }],
  ['hurt, and unseen', { hurt: 1, t: 0.06 }, { isShown: false }],
])('a hero %s', (_, anim, expected) => {
  expect(poseOf(anim)).toMatchObject(expected);
});

test('a running hero lifts one foot, then the other', () => {
  const [first, second] = [poseOf({ run: 1, t: 0.11 }).feet, poseOf({ run: 1, t: 0.33 }).feet];
  expect(first[0].height).toBeGreaterThan(0.2);
  expect(first[1].height).toBe(0.1);
  expect(second[0].height).toBe(0.1);
  expect(second[1].height).toBeGreaterThan(0.2);
});

const device = fakeStorage();

test.each([
  ['nothing', undefined, {}],
  ['no JSON', '{"body"', {}],
  ['no record', '7', {}],
  ['one colour', '{"body":"#ff6b6b"}', { body: '#ff6b6b' }],
  [
    'damaged fields',
    '{"body":5,"eyes":"red","hat":"constructor","arms":"#9b7bff"}',
    { arms: '#9b7bff' },
  ],
])('with %s stored, the look takes only the sound fields', (_, text, own) => {
  if (text !== undefined) device.stored.set('vimby3d:hero', text);
  expect(loadHeroLook()).toEqual({ ...DEFAULT_HERO_LOOK, ...own });
});

test('a saved look comes back', () => {
  const look = { ...DEFAULT_HERO_LOOK, hat: 'crown', heart: '#2dd4a7' } as const;
  saveHeroLook(look);
  expect(loadHeroLook()).toEqual(look);
});
