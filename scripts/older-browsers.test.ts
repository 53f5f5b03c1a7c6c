import postcss from 'postcss';
import { expect, test } from 'vitest';
import { olderBrowsers } from './older-browsers.ts';

/** The value that a browser shows which can't mix colours. */
async function unmixed(value: string): Promise<string | undefined> {
  const { root } = await postcss(olderBrowsers).process(`a { color: ${value} }`, {
    from: undefined,
  });
  let found: string | undefined;
  root.walkAtRules('supports', (rule) =>
    rule.walkDecls((declaration) => {
      found = declaration.value;
    }),
  );
  return found;
}

test.each([
  ['color-mix(in srgb, var(--to), #172554 45%)', 'var(--to)'],
  ['color-mix(in srgb, var(--player) 34%, #fff)', '#fff'],
  ['color-mix(in oklab, var(--chip, #67e8f9), var(--to))', 'var(--chip, #67e8f9)'],
  [
    'linear-gradient(color-mix(\n in srgb, currentColor 8%, transparent\n) 0 0)',
    'linear-gradient(transparent 0 0)',
  ],
  ['color-mix(in srgb, #2b2150 10%, transparent)', undefined], // the build works it out
])('%s is shown as %s', async (mix, color) => {
  expect(await unmixed(mix)).toBe(color);
});

test("Tailwind's answer for browsers that can't mix gives way to the main color", async () => {
  const pill = (color: string) =>
    `a { color: ${color}; @supports (color: color-mix(in lab, red, red)) { color: color-mix(in oklab, currentcolor 10%, transparent) } }`;
  const { css } = await postcss(olderBrowsers).process(pill('currentcolor'), { from: undefined });
  expect(css).toBe(pill('transparent'));
});
