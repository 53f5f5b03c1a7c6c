import { expect, test } from 'vitest';
import { isSkinId } from './skin-id.ts';

test('only the ids of the table are skins', () => {
  const ids = ['none', 'snow', 'Snow', 'constructor', undefined];
  expect(ids.filter(isSkinId)).toEqual(['none', 'snow']);
});
