import { expect, test } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { loadProfile, saveProfile } from './profile.ts';

const { stored } = fakeStorage();

test('a profile needs both parts of a name', () => {
  const child = { firstName: 'سارا', lastName: '-', ageGroup: 'young' };
  saveProfile(child);
  expect(loadProfile()).toMatchObject(child);
  for (const text of ['{"firstName":"Sara","lastName":""}', '{"firstName":"Sara"}', '[]', 'Sara']) {
    stored.set('vorel-dune:profile', text);
    expect(loadProfile(), text).toBeNull();
  }
});
