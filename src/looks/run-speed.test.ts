import { expect, test } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { loadRunSpeed, saveRunSpeed } from './run-speed.ts';

const SPEED = 'bexi:run-speed:v1';
const { stored } = fakeStorage();

test('the run speed stays usable', () => {
  const loads = { '0.1': 0.25, '100': 50, '0': 1, fast: 1, '2x': 2, ' 1.5': 1.5, '': 1 };
  for (const [text, speed] of Object.entries(loads)) {
    stored.set(SPEED, text);
    expect(loadRunSpeed(), text).toBe(speed);
  }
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
