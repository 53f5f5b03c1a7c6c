/**
 * The land around the board of the 2D world, by the world's skin: the horizon above its upper edge,
 * and the near ground below it. Everything is paler than the blocks of a program.
 */
import { type PartName, part, scene } from './parts.ts';

/** Name, x, y, size and colour of a part. */
type Thing = readonly [name: PartName, x: number, y: number, size: number, color?: string];

const stand = (...things: readonly Thing[]): string =>
  things.map(([name, x, y, size, color]) => part(name, x, y, { size, color })).join('');

/** The horizon: the ground begins at y 150, and things and light reach far above 0. */
const FAR = { width: 1200, above: 130, height: 300 };
/** The near edge, whose ground fills all below y 90. */
const NEAR = { width: 1200, height: 150 };

const far = (...content: readonly string[]): string =>
  scene(FAR.width, FAR.height, `<g transform="translate(0 ${FAR.above})">${content.join('')}</g>`);
const near = (...content: readonly string[]): string =>
  scene(NEAR.width, NEAR.height, content.join(''));

/** Land from edge to edge and down to the lower end of the picture. */
const land = (y: number, line: string, color: string): string =>
  `<path d="M0 ${y}${line}V200H0z" fill="${color}"/>`;

const HILLS = 'q150-46 320-20t300 6q150-34 300-4t280-6';
const LOW_HILLS = 'q200-36 400-10t400-2t400 4';
const GROUND = 'q300-14 600-2t600-2';
const NEAR_LINE = 'q300-60 620-32t580 16';

/** Sun or moon with its light, which fades in steps so that no rim shows. */
const glowing = (x: number, y: number, radius: number, light: string, disc: string): string => `
  <radialGradient id="light"><stop stop-color="${light}"/><stop offset=".3" stop-color="${light}" stop-opacity=".62"/><stop offset=".6" stop-color="${light}" stop-opacity=".25"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient>
  <circle cx="${x}" cy="${y}" r="${radius * 4.8}" fill="url(#light)"/><circle cx="${x}" cy="${y}" r="${radius}" fill="${disc}"/>`;

const clouds = (...places: readonly (readonly [x: number, y: number, size: number])[]): string =>
  places.map(([x, y, size]) => part('cloud', x, y, { size, opacity: 0.9 })).join('');

const SUN = glowing(452, 96, 40, '#fff4bf', '#fffdf0');

const PLAIN = far(
  SUN,
  clouds([150, 40, 0.5], [700, 62, 0.5], [1074, 74, 0.44]),
  land(112, HILLS, '#d3efdc'),
  stand(['balloon', 930, 96, 0.62, '#f9a8b8'], ['pine', 118, 128, 0.5, '#a3dfb8']),
  land(134, LOW_HILLS, '#c3ead0'),
  stand(
    ['bush', 64, 150, 0.5, '#a3dfab'],
    ['tree', 216, 150, 0.8, '#97d9a3'],
    ['bush', 640, 150, 0.42, '#a3dfab'],
    ['tree', 1010, 152, 0.9, '#97d9a3'],
    ['tree', 1078, 152, 0.64, '#a8e0b0'],
  ),
  land(146, GROUND, '#bce8c4'),
);

const FARM = far(
  SUN,
  clouds([690, 62, 0.5], [1074, 74, 0.44]),
  land(100, HILLS, '#d3efdc'),
  land(128, LOW_HILLS, '#bfe8c4'),
  stand(
    ['pine', 150, 146, 0.68, '#93d8ae'],
    ['pine', 196, 150, 0.86, '#86d0a3'],
    ['tree', 266, 152, 0.9, '#8fd69b'],
    ['bush', 560, 152, 0.3, '#a3dfab'],
    ['bush', 640, 150, 0.42, '#a3dfab'],
    ['tree', 770, 148, 0.66, '#a3dfab'],
    ['house', 872, 150, 0.86, '#f7988b'],
    ['tree', 958, 156, 0.98, '#8fd69b'],
    ['pine', 1026, 152, 0.66, '#93d8ae'],
  ),
  land(146, GROUND, '#b2e3b4'),
  stand(
    ['fence', -40, 156, 1],
    ['fence', 306, 154, 1],
    ['hay', 712, 150, 0.8],
    ['fence', 1052, 156, 1],
  ),
);

/** A house of the town, its windows in rows; the right quarter lies in the shade. */
function block(x: number, width: number, height: number, color: string, panes = '#fff'): string {
  const top = 152 - height;
  const windows: string[] = [];
  for (let y = top + 16; y < 136; y += 24) {
    for (let pane = x + 12; pane < x + width - 16; pane += 22)
      windows.push(`M${pane} ${y}h9v12h-9z`);
  }
  return `<path d="M${x} 152V${top + 7}q0-7 7-7h${width - 14}q7 0 7 7V152z" fill="${color}"/>
    <path d="M${x + width * 0.74} 152V${top}h${width * 0.26 - 7}q7 0 7 7V152z" fill="#172554" opacity=".08"/>
    <path d="${windows.join('')}" fill="${panes}" opacity=".75"/>`;
}

const bench = (x: number, y: number): string =>
  `<path d="M${x - 34} ${y}v-20M${x + 34} ${y}v-20" stroke="#7c8db0" stroke-width="6" stroke-linecap="round"/><path d="M${x - 42} ${y - 20}h84M${x - 42} ${y - 34}h84M${x - 42} ${y - 46}h84" stroke="#e0a878" stroke-width="8" stroke-linecap="round"/>`;

const CITY = far(
  SUN,
  clouds([236, 30, 0.5], [760, 46, 0.44], [1090, 22, 0.5]),
  `<g opacity=".65">${[
    [30, 84, 128],
    [150, 70, 92],
    [322, 88, 116],
    [560, 64, 84],
    [672, 92, 104],
    [890, 70, 142],
    [1106, 84, 110],
  ]
    .map(([x, width, height]) => block(x!, width!, height!, '#cfdcf2'))
    .join('')}</g>`,
  block(-18, 76, 74, '#f6cfc4'),
  block(92, 84, 96, '#c5d6f3'),
  block(192, 62, 62, '#f7dfb4'),
  block(268, 78, 84, '#cfe6d8'),
  block(770, 74, 66, '#f7dfb4'),
  block(856, 82, 90, '#f6cfc4'),
  block(956, 66, 112, '#c5d6f3'),
  block(1036, 88, 70, '#cfe6d8'),
  block(1140, 80, 96, '#d9d0f2'),
  stand(
    ['tree', 72, 154, 0.56, '#9fdcae'],
    ['tree', 366, 154, 0.62, '#9fdcae'],
    ['bush', 470, 154, 0.42, '#a9e0b4'],
    ['bush', 690, 154, 0.42, '#a9e0b4'],
    ['tree', 746, 154, 0.56, '#9fdcae'],
    ['tree', 1030, 154, 0.5, '#9fdcae'],
  ),
  land(148, GROUND, '#dbe3f0'),
);

const kelp = (x: number, y: number, size: number, color: string): string =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0 0q-16-28 0-54t-4-56M2-24q20-4 24-22M0-58q-20-4-26-22M-2-84q16-6 18-20" fill="none" stroke="${color}" stroke-width="11" stroke-linecap="round"/>`;

const coral = (x: number, y: number, size: number, color: string): string =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="none" stroke-linecap="round"><path d="M0 0v-58M0-22q-30-4-30-34M0-32q28-4 30-32M-30-42v-16M30-50l12-12" stroke="${color}" stroke-width="15"/><path d="M-3-6v-50M-33-42v-14" stroke="#fff" stroke-opacity=".4" stroke-width="4"/></g>`;

const fish = (x: number, y: number, size: number, color: string): string =>
  `<g transform="translate(${x} ${y}) scale(${size} ${Math.abs(size)})"><path d="M26 0l22-15q5 15 0 30z" fill="${color}"/><path d="M-34 0q26-30 64 0q-38 30-64 0z" fill="${color}"/><path d="M-4-17q14 17 0 34q10 0 20-7q5-10 0-20q-10-7-20-7z" fill="#fff" opacity=".55"/><circle cx="-18" cy="-4" r="4.500" fill="#2b4a6f"/></g>`;

const bubbles = (...places: readonly (readonly [x: number, y: number, radius: number])[]): string =>
  places
    .map(
      ([x, y, r]) =>
        `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" fill-opacity=".35" stroke="#fff" stroke-width="2.500"/>`,
    )
    .join('');

const OCEAN = far(
  `<path d="M250-130l-120 282h150l40-282zM520-130l-20 282h130l-40-282zM900-130l60 282h150l-130-282z" fill="#fff" opacity=".16"/>`,
  land(96, 'q90-50 190-14q90-60 200-6q120 34 240 12q130-60 250-8q110-44 320-20', '#a5dfe8'),
  kelp(128, 150, 1, '#8fd3c0'),
  kelp(164, 152, 0.7, '#a3dcc9'),
  kelp(1058, 150, 0.94, '#8fd3c0'),
  kelp(1022, 152, 0.62, '#a3dcc9'),
  land(126, 'q120-40 260-10q160 30 330 8q160-50 330 0q130 20 280-18', '#bce8e6'),
  coral(236, 152, 0.92, '#f8a9a9'),
  coral(296, 154, 0.6, '#fbc99a'),
  coral(900, 152, 0.96, '#c9b3f2'),
  coral(962, 154, 0.6, '#f8a9c4'),
  coral(640, 152, 0.42, '#fbc99a'),
  fish(388, 62, 0.8, '#fcc07a'),
  fish(440, 92, 0.54, '#fcc07a'),
  fish(800, 54, -0.74, '#f7a3b7'),
  bubbles([72, 40, 8], [90, 10, 5], [1130, 46, 9], [1148, 14, 5], [560, 70, 6]),
  land(146, GROUND, '#f5e8c4'),
);

const twinkle = (x: number, y: number, size: number): string =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-12q1.500 10.500 12 12q-10.500 1.500-12 12q-1.500-10.500-12-12q10.500-1.500 12-12z" fill="#fff"/>`;

const SPACE = far(
  [
    [60, 30, 1],
    [170, -30, 0.7],
    [330, 52, 0.8],
    [398, 4, 0.6],
    [536, 60, 0.7],
    [690, 34, 1],
    [742, 76, 0.5],
    [850, 8, 0.8],
    [1010, 46, 0.6],
    [1150, 20, 1],
  ]
    .map(([x, y, size]) => twinkle(x!, y!, size!))
    .join(''),
  stand(['planet', 250, 92, 0.74, '#f5b8d2'], ['planet', 1092, 106, 0.5, '#a9d5f5']),
  land(112, HILLS, '#cdc6f3'),
  land(134, LOW_HILLS, '#c0b8ee'),
  stand(['rocket', 936, 148, 0.92, '#f98a9c']),
  `<g transform="translate(120 152)"><path d="M-54 0q0-52 54-52t54 52z" fill="#eef0ff"/><path d="M18-49q36 8 36 49h-24q2-30-12-49z" fill="#172554" opacity=".1"/><path d="M-12 0v-20a12 12 0 0 1 24 0v20z" fill="#8d86d6"/><circle cx="-30" cy="-20" r="8" fill="#ffe9a8"/><path d="M0-52v-22" stroke="#8d86d6" stroke-width="4"/><circle cy="-78" r="6" fill="#ffe08a"/></g>`,
  land(146, GROUND, '#d9d3f6'),
);

const FOREST = far(
  glowing(452, 60, 36, '#fff8c9', '#fffef2'),
  land(100, HILLS, '#cfeedd'),
  stand(
    ['pine', 40, 124, 0.6, '#b0e2c6'],
    ['pine', 92, 122, 0.74, '#b0e2c6'],
    ['pine', 330, 124, 0.62, '#b0e2c6'],
    ['pine', 380, 126, 0.5, '#b0e2c6'],
    ['pine', 724, 126, 0.58, '#b0e2c6'],
    ['pine', 776, 124, 0.76, '#b0e2c6'],
    ['pine', 1096, 122, 0.7, '#b0e2c6'],
    ['pine', 1150, 124, 0.58, '#b0e2c6'],
  ),
  land(128, LOW_HILLS, '#b5e3c0'),
  stand(
    ['pine', 20, 152, 0.94, '#83cda0'],
    ['pine', 140, 150, 1.04, '#7bc899'],
    ['tree', 212, 154, 0.94, '#95d59c'],
    ['pine', 282, 152, 0.8, '#8cd2a7'],
    ['bush', 520, 152, 0.4, '#9fdaa8'],
    ['mushroom', 580, 152, 0.28, '#f8a29a'],
    ['pine', 880, 152, 0.84, '#8cd2a7'],
    ['tree', 958, 154, 1, '#95d59c'],
    ['pine', 1036, 150, 1.06, '#7bc899'],
    ['pine', 1178, 152, 0.9, '#83cda0'],
  ),
  land(146, GROUND, '#a9dcae'),
);

/** A pine with snow on its branches. */
const snowyPine = (x: number, y: number, size: number): string =>
  `${part('pine', x, y, { size, color: '#9cc9cf' })}<path transform="translate(${x} ${y}) scale(${size})" d="M0-102q6 0 9 8l9 20q-6 6-11 0q-7 7-14 0q-6 6-11 0l9-20q3-8 9-8zM-15-62l-9 17q7 5 13-1zM14-62l10 17q-7 5-13-1z" fill="#fff"/>`;

const snowman = (x: number, y: number, size: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size})"><circle cy="-26" r="28" fill="#cfdcf2"/><circle cx="-2" cy="-28" r="27" fill="#fff"/><circle cy="-68" r="20" fill="#cfdcf2"/><circle cx="-1.500" cy="-69.500" r="19" fill="#fff"/>
  <path d="M-19-58q18 10 38 0l1 8q-20 10-40 0zM8-54l10 22l10-4l-10-22z" fill="#f98a8a"/><circle cx="-8" cy="-74" r="2.600" fill="#2b2150"/><circle cx="6" cy="-74" r="2.600" fill="#2b2150"/><path d="M-1-70l16 4l-16 3z" fill="#fb923c"/>
  <path d="M-28-36l-22-16M28-36l22-18" stroke="#9a7b62" stroke-width="4" stroke-linecap="round"/><circle cx="-2" cy="-34" r="2.600" fill="#7c8db0"/><circle cx="-2" cy="-22" r="2.600" fill="#7c8db0"/></g>`;

/** A peak under snow. */
const mountain = (x: number, height: number): string =>
  `<g transform="translate(${x} 152) scale(${height / 100})"><path d="M-112 0l96-92q16-15 32 0l96 92z" fill="#c9d8f5"/><path d="M20-88l92 88H30q24-40-10-88z" fill="#b5c8ec"/>
  <path d="M-44-65l28-27q16-15 32 0l28 27q-12 9-24 0q-10 14-22 2q-10 12-22 0q-10 8-20-2z" fill="#fff"/></g>`;

const SNOW = far(
  glowing(452, 70, 36, '#fff4e0', '#fffdf8'),
  [
    [40, 96],
    [250, 128],
    [640, 84],
    [800, 110],
    [1130, 134],
  ]
    .map(([x, height]) => mountain(x!, height!))
    .join(''),
  land(124, HILLS, '#dfe9fb'),
  snowyPine(148, 150, 0.9),
  snowyPine(204, 152, 0.66),
  snowyPine(300, 152, 0.78),
  snowyPine(1038, 150, 0.94),
  snowyPine(1096, 152, 0.66),
  stand(['house', 906, 150, 0.84, '#d9a08c']),
  `<path transform="translate(906 150) scale(.84)" d="M-44-46q-4-6 2-10l36-38q6-6 12 0l36 38q6 4 2 10q-6 6-12 0q-8 8-15 0q-8 8-17 0q-8 8-16 0q-8 8-15 0q-7 6-13 0z" fill="#fff"/>`,
  land(146, GROUND, '#eef4fe'),
);

const blooms = (...colors: readonly string[]): string =>
  stand(
    ['flower', 318, 128, 0.74, colors[0]],
    ['flower', 362, 140, 0.5, colors[1]],
    ['flower', 276, 142, 0.44, colors[2]],
    ['flower', 820, 132, 0.62, colors[2]],
    ['flower', 850, 146, 0.4, colors[0]],
  );

const edge = (color: string): string => `<path d="M0 84${NEAR_LINE}V150H0z" fill="${color}"/>`;

const bushes = (color: string): string =>
  stand(['bush', 16, 92, 1.1, color], ['bush', 1188, 92, 1.2, color]);

const meadow = (ground: string, leaves: string, ...flowers: readonly string[]): string =>
  near(edge(ground), bushes(leaves), blooms(...flowers));

const BOARD_PLACES: Readonly<Record<string, readonly [far: string, near: string]>> = {
  none: [PLAIN, meadow('#9ddcae', '#7fcf98', '#fbc0cf', '#c9b8fb', '#fdd4a0')],
  city: [
    CITY,
    near(
      edge('#bccbe2'),
      bushes('#8fd3a4'),
      bench(330, 138),
      stand(
        ['flower', 252, 140, 0.5, '#fb9bb4'],
        ['flower', 226, 146, 0.38, '#fdba74'],
        ['bush', 850, 142, 0.62, '#8fd3a4'],
        ['flower', 792, 144, 0.42, '#b9a2fb'],
      ),
    ),
  ],
  farm: [
    FARM,
    near(
      edge('#7fcf90'),
      bushes('#62c07e'),
      blooms('#fb9bb4', '#b9a2fb', '#fdba74'),
      stand(['mushroom', 772, 142, 0.4, '#f98a8a']),
    ),
  ],
  ocean: [
    OCEAN,
    near(
      edge('#ecd9a4'),
      kelp(34, 128, 0.9, '#86cbb5'),
      kelp(1168, 130, 0.96, '#86cbb5'),
      coral(300, 140, 0.74, '#f79aa0'),
      coral(366, 146, 0.5, '#b9a2f0'),
      coral(850, 142, 0.66, '#fbb878'),
      stand(['star', 772, 146, 0.34, '#fbab7e']),
    ),
  ],
  space: [
    SPACE,
    near(
      edge('#b3a9e8'),
      `<g fill="#9a8fdb"><ellipse cx="318" cy="126" rx="54" ry="11"/><ellipse cx="846" cy="130" rx="40" ry="9"/><ellipse cx="430" cy="142" rx="22" ry="5"/></g>
      <path d="M-20 150q4-66 50-62q52 6 56 62zM1120 150q2-72 54-70q44 2 46 70z" fill="#8f84d4"/><path d="M-6 126q4-26 30-28M1136 122q6-28 32-32" fill="none" stroke="#fff" stroke-opacity=".4" stroke-width="6" stroke-linecap="round"/>`,
    ),
  ],
  forest: [
    FOREST,
    near(
      edge('#7cc68c'),
      bushes('#5fb67a'),
      stand(
        ['mushroom', 300, 138, 0.62, '#f98a8a'],
        ['mushroom', 352, 146, 0.4, '#fbb878'],
        ['bush', 852, 144, 0.6, '#8fd39c'],
        ['mushroom', 796, 144, 0.44, '#f98a8a'],
      ),
    ),
  ],
  snow: [
    SNOW,
    near(
      edge('#d3e0f6'),
      stand(['bush', 16, 96, 1.1, '#bcd0ee'], ['bush', 1188, 96, 1.2, '#bcd0ee']),
      snowman(304, 138, 0.92),
      snowyPine(868, 142, 0.8),
    ),
  ],
};

export const BOARD_PLACE_PICTURES: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(BOARD_PLACES).flatMap(([skin, [horizon, edgeBelow]]) => [
    [`places/${skin}-far.svg`, horizon],
    [`places/${skin}-near.svg`, edgeBelow],
  ]),
);
