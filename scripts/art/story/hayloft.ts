/** The farm by night, seen from the hayloft. */
import { MOON } from './by-night.ts';
import {
  at,
  backdrop,
  cottage,
  halo,
  lantern,
  NIGHT_HOUSE,
  shaded,
  shades,
  sky,
  stars,
  tree,
} from './kit.ts';

/** The one thing that the farmer talks to, with straw for hands. */
const SCARECROW = `<path d="M-5 0v-150h11V0z" fill="#6b4a6c"/><path d="M-78-106l-16-8M-80-100l-18 2M-78-94l-14 10M78-106l16-8M80-100l18 2M78-94l14 10" stroke="#f3cf8b" stroke-width="5" stroke-linecap="round"/>
  <path d="M-80-112h160v24H34l6 62h-80l6-62h-46z" fill="#5a6fd0"/><path d="M34-112h46v24H34l6 62H14q14-40 6-86z" fill="#17154a" opacity=".28"/><path d="M-22-74h18v18h-18z" fill="#fb923c"/>
  <circle cy="-134" r="25" fill="#efc27a"/><path d="M8-158q17 5 17 24t-17 24q12-24 0-48z" fill="#a8603a" opacity=".4"/><path d="M-13-136h.1M5-136h.1" stroke="#6b3f2a" stroke-width="6" stroke-linecap="round"/><path d="M-14-125q9 8 19 0" fill="none" stroke="#6b3f2a" stroke-width="4" stroke-linecap="round"/>
  <path d="M-38-148q38-14 76 0q2 8-6 8q-32-10-64 0q-8 0-6-8z" fill="#8a5a92"/><path d="M-22-150l8-34q14-8 28 2l8 32q-22-8-44 0z" fill="#a878b0"/>`;

/** The farmer, who has come out once more with his lantern. */
const FARMER = `<path d="M-30 0v-62h26v62zM4 0v-62h26v62z" fill="#2d2a78"/><path d="M-36-4h32v10h-36zM4-4h32l4 10H4z" fill="#4a2a5c"/>
  <path d="M-38-50q-6-66 14-76h48q20 10 14 76z" fill="#d9647a"/><path d="M-24-50v-42h48v42z" fill="#3f4aa8"/><path d="M-20-92v-32M20-92v-32" stroke="#3f4aa8" stroke-width="9"/><path d="M14-126h10q20 10 14 76H18q10-36-4-76z" fill="#17154a" opacity=".28"/>
  <path d="M26-112q22-2 50-18" fill="none" stroke="#d9647a" stroke-width="19" stroke-linecap="round"/><circle cx="80" cy="-132" r="10" fill="#f7b93f"/>
  <path d="M-30-112q-18 16-22 42" fill="none" stroke="#b94c6c" stroke-width="19" stroke-linecap="round"/><circle cx="-53" cy="-64" r="10" fill="#f7b93f"/>
  <circle cy="-146" r="26" fill="#f7b93f"/><path d="M-6-134q5-8 16-5q10-4 16 4q-6 8-16 3q-10 6-16-2z" fill="#7c2d12"/><path d="M4-127q6 5 13 0" fill="none" stroke="#7c2d12" stroke-width="4" stroke-linecap="round"/><path d="M6-148h.1M19-148h.1" stroke="#5a3426" stroke-width="6" stroke-linecap="round"/>
  <path d="M-44-158q44-18 88 0q0 9-8 8q-36-12-72 0q-8 1-8-8z" fill="#e0ab45"/><path d="M-24-162q0-30 12-34q12 6 24 0q12 4 12 34q-24-9-48 0z" fill="#c08a2c"/>`;

/** A crow, which will have told forty others by the morning. */
const CROW = `<path d="M-24 0q-6-30 12-36q20-4 24 12q4 16-4 24z" fill="#1d1a55"/><path d="M-8 0l34 8l-20-20z" fill="#1d1a55"/><path d="M-22-26l-18 6l18 4z" fill="#fbbf24"/><circle cx="-12" cy="-25" r="4" fill="#fff"/>`;

const MILL = `<path d="M-34 0l12-120h44L34 0z" fill="#c9b8ee"/>${shaded('M10-120h12L34 0H8z', true)}<path d="M-28-116q28-58 56 0z" fill="#8f4a84"/><path d="M-9 0v-26q9-12 18 0V0z" fill="#ffd98a"/>
  <g transform="translate(0 -122) rotate(24)">${[0, 90, 180, 270]
    .map(
      (turn) =>
        `<path d="M-3 0v-84h6V0zM3-82h20v58H3z" transform="rotate(${turn})" fill="#e6dcff"/>`,
    )
    .join('')}<circle r="8" fill="#6b4a6c"/></g>`;

/** Blades of straw, one in each cell of a grid, so that they neither line up nor clump. */
const straws = (color: string, seed: number): string => {
  const blades = Array.from({ length: 51 }, (_, index) => {
    const x = (index % 17) * 96 + (((index + seed) * 67) % 83);
    const y = 600 + Math.floor(index / 17) * 96 + (((index + seed) * 41) % 71);
    const rise = (((index + seed) * 53) % 44) - 22;
    return `M${x} ${y}q34 ${rise - 8} 78 ${rise}`;
  });
  return `<path d="${blades.join('')}" fill="none" stroke="${color}" stroke-width="5" stroke-linecap="round" opacity=".38"/>`;
};

/** Somebody has slept here, wheels, arms, antenna and all. */
const DENT =
  '<circle cy="8" r="8.500"/><path d="M-3 8h6v22h-6z"/><rect x="-31" y="25" width="62" height="66" rx="21"/><rect x="-41" y="50" width="16" height="32" rx="8" transform="rotate(14 -33 52)"/><rect x="25" y="50" width="16" height="32" rx="8" transform="rotate(-14 33 52)"/><rect x="-27" y="84" width="22" height="17" rx="7"/><rect x="5" y="84" width="22" height="17" rx="7"/>';

export const HAYLOFT = backdrop(
  sky([0, '#1d1f66'], [0.36, '#4549a6'], [0.58, '#a08fe0']),
  stars(110, 300),
  MOON(506, 176, 48),
  // The farm, far below.
  '<path d="M0 360q260-70 520-26t560-16t520 20v200H0z" fill="#6a68c4"/>',
  at(1136, 356, 0.8, MILL),
  '<path d="M0 384q400-44 800-16t800-10v300H0z" fill="#5f5aa8"/>',
  halo(520, 380, 150, '#f97316', 0.5),
  at(520, 402, 0.42, cottage(300, 130, NIGHT_HOUSE)),
  at(400, 424, 0.46, tree('#4a7fa0', '#2f5a84', '#a9d6ee', ['#6b4a6c', '#4a3058'])),
  shades('field', [0, '#8b78b8'], [0.5, '#5f4f98']),
  '<path d="M0 420q400-30 800-20t800 0v300H0z" fill="url(#field)"/>',
  '<path d="M620 406L300 620M700 402L520 620M770 400L720 620M850 400l90 220M930 401l240 219M1010 404l340 216" stroke="#4a3d86" stroke-width="9" opacity=".32"/>',
  // The farmer says good night to the scarecrow.
  halo(690, 460, 260, '#f97316', 0.65),
  '<ellipse cx="772" cy="537" rx="66" ry="9" fill="#17154a" opacity=".32"/><ellipse cx="900" cy="534" rx="60" ry="8" fill="#17154a" opacity=".32"/>',
  at(886, 534, 1.04, SCARECROW),
  at(744, 536, 1, FARMER),
  halo(691, 498, 90, '#ffdf9a', 0.9),
  at(691, 472, 1, lantern('#fbbf24')),
  // The crows on the fence hear everything.
  '<path d="M1016 462h250M1016 486h250" stroke="#d9c9f0" stroke-width="8"/><path d="M1034 520v-76l8-8l8 8v76zM1114 520v-76l8-8l8 8v76zM1194 520v-76l8-8l8 8v76z" fill="#efe4ff"/>',
  at(1084, 459, 0.8, CROW),
  at(1160, 459, 0.9, CROW),
  // The loft: its boards, and the hatch in them.
  shades('boards', [0, '#3a2758'], [1, '#6b4468']),
  '<path d="M0 0h1600v900H0zM352 700V176L470 24h660l118 152v524z" fill="url(#boards)" fill-rule="evenodd"/>',
  '<path d="M70 0v700M170 0v700M270 0v700M1330 0v700M1430 0v700M1530 0v700" stroke="#2c1d48" stroke-width="7" opacity=".7"/>',
  '<path d="M352 700V176L470 24h660l118 152v524" fill="none" stroke="#54345f" stroke-width="32" stroke-linejoin="round"/>',
  // The moon shines on this side of the frame.
  '<path d="M1126 34l112 146v520" fill="none" stroke="#c59ab0" stroke-width="12" stroke-linejoin="round" stroke-linecap="round"/>',
  // The hay, with a dent.
  shades('hay', [0, '#f3cf92'], [0.3, '#cf9a78'], [1, '#5a3a66']),
  '<path d="M0 500q90-60 190-10t190 44q120 34 230 22t190-8t200 8q120 14 210-24t180-60t210 18V900H0z" fill="url(#hay)"/>',
  '<path d="M0 500q90-60 190-10t190 44q120 34 230 22t190-8t200 8q120 14 210-24t180-60t210 18" fill="none" stroke="#ffe9b8" stroke-width="9"/>',
  straws('#ffe3a8', 0),
  straws('#8a5a66', 7),
  ...[
    [794, 563, '#ffe9b8'],
    [789, 558, '#7a4f68'],
  ].map(
    ([x, y, color]) =>
      `<g transform="translate(${x} ${y}) rotate(-10) scale(1.46 1.34)" fill="${color}">${DENT}</g>`,
  ),
  '<rect x="-25" y="33" width="50" height="37" rx="16" fill="#5a3a5c" transform="translate(789 558) rotate(-10) scale(1.46 1.34)"/>',
);
