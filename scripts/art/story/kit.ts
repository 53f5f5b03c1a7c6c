/**
 * What the backdrops of the stories are built from. A backdrop is 1600 by 900. Two faces stand at its
 * upper middle and words cover all below 700, so its main thing stands between 240 and 620, and phones
 * show only the part from 590 to 1010. Light comes from the upper left.
 */

export const backdrop = (...layers: readonly string[]): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1600 900">${layers.join('')}</svg>`;

/** Colours from top to bottom, each with its place from 0 to 1. */
export const shades = (id: string, ...stops: readonly (readonly [number, string])[]): string =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops
    .map(([offset, color]) => `<stop offset="${offset}" stop-color="${color}"/>`)
    .join('')}</linearGradient>`;

/** The sky, down to below the horizon. */
export const sky = (...stops: readonly (readonly [number, string])[]): string =>
  `${shades('sky', ...stops)}<path d="M0 0h1600v620H0z" fill="url(#sky)"/>`;

let halos = 0;

/** Light that fades without a rim. */
export function halo(x: number, y: number, radius: number, color: string, strength = 1): string {
  const id = `h${halos++}`;
  const stops = [1, 0.62, 0.3, 0.09, 0].map(
    (opacity, index) =>
      `<stop offset="${index / 4}" stop-color="${color}" stop-opacity="${+(opacity * strength).toFixed(3)}"/>`,
  );
  return `<radialGradient id="${id}">${stops.join('')}</radialGradient><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`;
}

/** Anything, placed and sized. */
export const at = (x: number, y: number, size: number, content: string, turn = 0): string =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''} scale(${size})">${content}</g>`;

export const mirrored = (x: number, y: number, size: number, content: string): string =>
  `<g transform="translate(${x} ${y}) scale(${-size} ${size})">${content}</g>`;

/** Land or water from a line down to the lower edge. */
export const land = (line: string, fill: string): string =>
  `<path d="M0 ${line}V900H0z" fill="${fill}"/>`;

const CLOUD =
  'M-118 6q-26-2-26-20t28-18q4-34 44-30q18-44 68-32q36 8 40 44q34-10 52 14q38-4 40 22q0 18-26 20z';
const CLOUD_FOOT = 'M-118 6q-26-2-26-20q8 12 60 9q90-6 120 2q50 9 86-7q0 14-26 16z';

export const cloud = (x: number, y: number, size: number, color = '#fff', foot = '#cfe3f5') =>
  at(
    x,
    y,
    size,
    `<path d="${CLOUD}" fill="${color}" opacity=".92"/><path d="${CLOUD_FOOT}" fill="${foot}"/>`,
  );

type Disc = readonly [x: number, y: number, radius: number];

/** Discs in the edge's colour, under smaller ones moved towards the light. */
export const crown = (discs: readonly Disc[], color: string, edge: string): string => {
  const draw = (move: number, share: number) =>
    discs
      .map(
        ([x, y, r]) =>
          `<circle cx="${+(x - r * move).toFixed(1)}" cy="${+(y - r * move * 1.25).toFixed(1)}" r="${+(r * share).toFixed(1)}"/>`,
      )
      .join('');
  return `<g fill="${edge}">${draw(0, 1)}</g><g fill="${color}">${draw(0.085, 0.95)}</g>`;
};

/** A tree some 350 high, standing on (0, 0). */
export const tree = (color: string, edge: string, shine = '#fff', trunk = ['#a8653f', '#7a452d']) =>
  `<path d="M-18 0q14-90 2-190h34q-8 100 8 190z" fill="${trunk[0]}"/><path d="M4 0q6-100 0-190h14q-8 100 8 190z" fill="${trunk[1]}"/>
  ${crown(
    [
      [-60, -254, 84],
      [62, -274, 72],
      [6, -342, 92],
      [-118, -204, 46],
      [100, -208, 44],
      [-4, -208, 60],
    ],
    color,
    edge,
  )}<path d="M-72-342q16-44 62-58" fill="none" stroke="${shine}" stroke-width="12" stroke-linecap="round" opacity=".55"/>`;

/** A slim fir some 240 high. */
export const fir = (color: string, edge: string) =>
  `<path d="M-9 0v-50h18v50z" fill="#7a452d"/>
  <path d="M0-250q8 0 14 14l34 66q6 14-8 14l30 56q6 14-10 14l26 46q6 18-16 18h-140q-22 0-16-18l26-46q-16 0-10-14l30-56q-14 0-8-14l34-66q6-14 14-14z" fill="${color}"/>
  <path d="M0-250q8 0 14 14l34 66q6 14-8 14l30 56q6 14-10 14l26 46q6 18-16 18H6q26-130-6-292z" fill="${edge}"/>`;

/** A tuft of grass. */
export const tuft = (color: string) =>
  `<path d="M0 0q-2-26-18-42M0 0q0-30 2-52M0 0q4-24 22-38" fill="none" stroke="${color}" stroke-width="7" stroke-linecap="round"/>`;

/** Large leaves that frame a lower corner. */
export const leaves = (color: string, edge: string) =>
  [-34, -8, 20, 46]
    .map(
      (turn, index) =>
        `<g transform="rotate(${turn}) scale(${1 - index * 0.08})"><path d="M0 0q-46-64 0-170q46 106 0 170z" fill="${color}"/><path d="M0 0q46-64 0-170q4 110 0 170z" fill="${edge}"/></g>`,
    )
    .join('');

/** A flower some 60 high. */
export const bloom = (color: string, middle = '#fde047', stem = '#23784d') =>
  `<path d="M0 0q-3-24 0-44" fill="none" stroke="${stem}" stroke-width="6" stroke-linecap="round"/>
  <path d="M0-12q-18-2-22-18q18 0 22 18zM0-18q18-2 20-18q-18 0-20 18z" fill="${stem}"/>
  <g fill="${color}">${[0, 72, 144, 216, 288]
    .map((turn) => `<circle cy="-14" r="10" transform="translate(0 -52) rotate(${turn})"/>`)
    .join('')}</g><circle cy="-52" r="8" fill="${middle}"/>`;

/** A little bird looking right. */
export const bird = (color: string, wing: string) =>
  `<path d="M-24 4q-8-30 18-30q20 0 22 20q-2 22-24 20q-12 0-16-10z" fill="${color}"/><path d="M-16-2q14-8 24 4q-6 14-20 8z" fill="${wing}"/>
  <circle cx="6" cy="-16" r="2.8" fill="#2b2150"/><path d="M15-14l11 4l-12 5z" fill="#f59e0b"/>`;

/** A lantern that hangs from (0, 0). */
export const lantern = (color: string, light = '#fff2b8') =>
  `<path d="M0 0v14" stroke="#4a2a5c" stroke-width="3"/><rect x="-16" y="14" width="32" height="38" rx="12" fill="${color}"/>
  <path d="M6 14q10 0 10 12v14q0 12-10 12z" fill="#3b1d6e" opacity=".25"/><rect x="-7" y="20" width="10" height="26" rx="5" fill="${light}"/>
  <path d="M-9 12h18M-9 54h18" stroke="#4a2a5c" stroke-width="4" stroke-linecap="round"/>`;

/** Small lights in the sky, spread without a pattern that shows. */
export const stars = (count: number, below: number, color = '#fff'): string => {
  const dots = Array.from({ length: count }, (_, index) => {
    const x = (index * 988.87) % 1600;
    const y = (index * index * 17.3 + index * 41) % below;
    return `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="${(1.4 + (index % 4) * 0.7).toFixed(1)}"/>`;
  });
  return `<g fill="${color}" opacity=".85">${dots.join('')}</g>`;
};

/** Bright lines on water, each row longer and further apart. */
export const ripples = (top: number, color: string, rows = 7): string => {
  const lines = Array.from({ length: rows * 4 }, (_, index) => {
    const row = Math.floor(index / 4);
    const y = top + row * row * 5 + row * 14;
    const length = 40 + row * 18;
    const x = ((index * 431 + row * 97) % 1700) - 60;
    return `M${x} ${y}q${length / 4}-${3 + row} ${length / 2} 0t${length / 2} 0`;
  });
  return `<path d="${lines.join('')}" fill="none" stroke="${color}" stroke-width="4" stroke-linecap="round" opacity=".55"/>`;
};
