/** The meadow behind the pages of the hub. Both pictures are as wide as the window. */
import { part, scene } from './parts.ts';

/** Wider windows show more land on both sides. */
const land = (path: string, color: string) => `<path d="M-400 ${path}z" fill="${color}"/>`;

const fill = (picture: string, edge: 'xMidYMin' | 'xMidYMax') =>
  picture.replace('<svg', `<svg preserveAspectRatio="${edge} slice"`);

const PALE_TREE = '#8fd69b';

/** The far land, under the sky. The house gives way where texts need the room. */
const MEADOW = fill(
  scene(
    1200,
    300,
    `<style>@media(width&lt;1150px),(height&lt;200px){.home{display:none}}@media(width&lt;1400px){.edge{display:none}}</style>
    ${land('60q260-60 520-20t430 8q230-44 450-4t600-10v300H-400', '#d3efdc')}
    ${land('106q260-44 520-14q260 26 470-6q230-32 440 4q240 30 570-8v240H-400', '#bfe8c4')}
    <g class="home">${part('tree', 540, 122, { size: 0.66, color: PALE_TREE })}
      ${part('house', 592, 120, { size: 0.6, color: '#f9b56b' })}</g>
    <g class="edge">${part('tree', 8, 126, { size: 0.8, color: PALE_TREE })}
      ${part('tree', 1192, 126, { size: 0.8, color: PALE_TREE })}</g>
    ${land('126q300-20 600-4t600-4q360-14 800 6v200H-400', '#a9dfae')}
    ${land('214q360-30 700-8t620-6q280-14 680 10v100H-400', '#93d79d')}`,
  ),
  'xMidYMin',
);

/** The near land, at the end of a page. A phone shows its middle third. */
const MEADOW_NEAR = fill(
  scene(
    1200,
    130,
    `${land('70q300-50 620-26q280 26 560 2q260-22 820 18v90H-400', '#7fcf90')}
    ${part('bush', 40, 80, { color: '#62c07e' })}
    ${part('bush', 1170, 80, { size: 1.1, color: '#62c07e' })}
    ${part('flower', 430, 112, { size: 0.7, color: '#fb9bb4' })}
    ${part('flower', 472, 122, { size: 0.5, color: '#b9a2fb' })}
    ${part('mushroom', 716, 118, { size: 0.4, color: '#f98a8a' })}
    ${part('flower', 764, 112, { size: 0.6, color: '#fdba74' })}`,
  ),
  'xMidYMax',
);

export const MEADOW_PICTURES = {
  'illustrations/meadow.svg': MEADOW,
  'illustrations/meadow-near.svg': MEADOW_NEAR,
};
