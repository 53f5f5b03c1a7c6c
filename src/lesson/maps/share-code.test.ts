import fc from 'fast-check';
import { expect, test } from 'vitest';
import { checkWorldConfig, DIRECTIONS, type WorldConfig } from '../../engine/world-config.ts';
import {
  base64UrlEncode,
  decodeMapCode,
  encodeMapCode,
  MapCodeError,
  SHARE_ITEM_TYPES,
} from './share-code.ts';

const EMPTY_MAP: WorldConfig = {
  width: 8,
  height: 6,
  robot: { position: { x: 0, y: 0 }, direction: 'east' },
};
const EMPTY_CODE = 'BX1-eyJ2IjoxLCJ3Ijo4LCJoIjo2LCJyIjpbMCwwLDFdfQ';

test('the code of an empty map is the one that old messages hold', () => {
  expect(encodeMapCode('', EMPTY_MAP)).toBe(EMPTY_CODE);
  const { name, config } = decodeMapCode(EMPTY_CODE);
  expect(name).toBe('');
  expect(config).toEqual({
    ...EMPTY_MAP,
    ...{ walls: [], water: [], targets: [], trees: [], snow: [], crates: [], rocks: [], items: [] },
  });
});

const anyMap = fc.record({ width: fc.nat(28), height: fc.nat(19) }).chain((size) => {
  const [width, height] = [size.width + 2, size.height + 1];
  const cell = fc.record({ x: fc.nat(width - 1), y: fc.nat(height - 1) });
  const cells = fc.array(cell, { maxLength: 9 });
  const type = fc.constantFrom(...SHARE_ITEM_TYPES);
  return fc.record({
    width: fc.constant(width),
    height: fc.constant(height),
    robot: fc.record({ position: cell, direction: fc.constantFrom(...DIRECTIONS) }),
    ...{ walls: cells, water: cells, targets: cells, trees: cells },
    ...{ snow: cells, crates: cells, rocks: cells },
    items: fc.array(fc.record({ position: cell, item: fc.record({ type }) }), { maxLength: 9 }),
  });
});

test('every map comes back as it was, even from a code that a chat has broken up', () => {
  const anyName = fc.string({ unit: 'grapheme', maxLength: 20 }).filter((it) => it.length <= 40);
  fc.assert(
    fc.property(anyMap, anyName, (config, name) => {
      const code = encodeMapCode(name, config);
      expect(code).toMatch(/^BX1-[\w-]+$/);
      const broken = `\u200e ${code.slice(0, 9)}\n${code.slice(9)}\t`;
      expect(decodeMapCode(broken)).toEqual({ name, config });
      expect(checkWorldConfig(config)).toEqual(config);
    }),
  );
});

test('paint, mines and unknown items stay behind, and long names are cut', () => {
  const config: WorldConfig = {
    ...EMPTY_MAP,
    mines: [{ x: 1, y: 1 }],
    paint: [{ position: { x: 1, y: 1 }, color: 'red' }],
    items: [{ position: { x: 2, y: 2 }, item: { type: 'zombie' } }],
  };
  expect(encodeMapCode('', config)).toBe(EMPTY_CODE);
  const nameOf = (name: string) => decodeMapCode(encodeMapCode(name, config)).name;
  expect(nameOf('x'.repeat(50))).toBe('x'.repeat(40));
  expect(nameOf(`${'x'.repeat(39)}🤖`)).toBe('x'.repeat(39));
});

const codeOf = (record: unknown) => `BX1-${base64UrlEncode(JSON.stringify(record))}`;
const changed = (change: object) => codeOf({ v: 1, w: 8, h: 6, r: [0, 0, 1], ...change });

test.each([
  ['not a map code', '', 'hello', EMPTY_CODE.toLowerCase()],
  ['corrupt map code', 'BX1-', 'BX1-###', `${EMPTY_CODE}A`, `BX1-${'A'.repeat(100_000)}`],
  ['unknown map code version', codeOf(null), codeOf([1]), changed({ v: 2 }), changed({ v: '1' })],
  ['bad size', changed({ w: 1 }), changed({ w: 31 }), changed({ h: 21 }), changed({ h: 1.5 })],
  ['bad robot', changed({ r: null }), changed({ r: [8, 0, 1] }), changed({ r: [0, 0, 4] })],
  ['bad robot', changed({ r: [0, 0, 'length'] }), changed({ r: [0, 0] }), changed({ r: 'abc' })],
  ['bad item', changed({ i: 5 }), changed({ i: [[0, 0, 11]] }), changed({ i: [[0, 6, 0]] })],
  ['bad item', changed({ i: [7] }), changed({ i: [[0, 0, 'at']] })],
  [
    'bad cell list',
    changed({ wa: [1, 2, 3] }),
    changed({ ro: null }),
    changed({ t: { length: 2 } }),
  ],
  [
    'cell out of bounds',
    changed({ wa: [0, -1] }),
    changed({ sn: [0.5, 0] }),
    changed({ t: ['0', 0] }),
  ],
])('%s', (message, ...codes) => {
  for (const code of codes) expect(() => decodeMapCode(code)).toThrow(new MapCodeError(message));
});
