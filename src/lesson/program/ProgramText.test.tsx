import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { ProgramText } from './ProgramText.tsx';

/** The text with each isolated piece in brackets. */
const show = (code: string) =>
  renderToStaticMarkup(<ProgramText code={code} />)
    .replaceAll('<bdi>', '[')
    .replaceAll('</bdi>', ']')
    .replaceAll('&quot;', '"');

test.each([
  ['جلو(4)\n  راست()', '[جلو](4)\n  [راست]()'],
  ['تا_وقتی نه روی_هدف:', '[تا_وقتی] [نه] [روی_هدف]:'],
  ['رنگ_کن("فیروزه‌ای")', '[رنگ_کن](["فیروزه‌ای"])'],
  ['print("سلام دنیا") # برو خونه', 'print(["سلام دنیا"]) # [برو خونه]'],
  ['چاپ("سلام دنیا)', '[چاپ](["سلام دنیا])'],
  ['خانه2 = ۳؛ جلو(12)', '[خانه2] = [۳][؛] [جلو](12)'],
  ['repeat 4 { forward() }', 'repeat 4 { forward() }'],
])('%j keeps its order', (code, shown) => {
  expect(show(code)).toBe(shown);
});
