/*
 * Builds the day and night CSS of every map background from generated SVG. Small helpers return
 * SVG fragments as text, `layer` wraps a fragment into a data URL, and `layers` joins such
 * pictures with gradients in stacking order. This happens once, while the module loads, so the
 * helpers must stand above the constants and the table that call them. Afterwards `backgroundCss`
 * merely picks a finished string.
 */
import { choiceOf, type NamedChoice } from './choice.ts';

/**
 * What shows behind the grid, as CSS backgrounds: vector pictures stretched over the whole view,
 * the first on top, over a gradient from top to bottom. The pictures share a box of 400 by 300.
 */

export interface MapBackground extends NamedChoice {
  readonly day: string;
  readonly night: string;
}

/**
 * Joins without a separator, so each piece must be a whole SVG element or path data that starts
 * with its own M.
 */
const each = (count: number, draw: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

const disc = (x: number, y: number, radius: number, color: string): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

const shape = (path: string, color: string): string => `<path d="${path}" fill="${color}"/>`;

/**
 * Remainders scatter the stars without chance, so the sky is the same at every load. Star 5 lands
 * at x = 485 % 400 = 85 and y = 305 % 300 = 5, with the larger radius and opacity 0.9.
 */
const stars = (): string =>
  each(40, (i) => {
    const opacity = (0.5 + 0.2 * (i % 3)).toFixed(1);
    const star = disc((97 * i) % 400, (61 * i) % 300, i % 5 === 0 ? 1.6 : 0.9, '#fff');
    return `<g opacity="${opacity}">${star}</g>`;
  });

const sun = (color: string): string => disc(330, 60, 26, color);

/** A crescent; the dark part of the moon hides the stars behind it. */
const moon = (): string =>
  disc(330, 60, 22, '#0b1437') +
  shape('M327.9 38.1A22 22 0 1 0 348.3 72.2A20 20 0 0 1 327.9 38.1z', '#f1f5f9');

const clouds = (): string => {
  // Centre x and y, then the two radii. Rows one and two overlap into one cloud, rows three and
  // four into another.
  const puffs = [
    [80, 70, 40, 14],
    [105, 60, 26, 14],
    [240, 110, 46, 13],
    [262, 100, 24, 12],
  ];
  const drawn = puffs.map(
    ([x, y, rx, ry]) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"/>`,
  );
  // `fill-opacity` acts on each ellipse by itself, so the overlap of two puffs is denser than the
  // rest.
  return `<g fill="#fff" fill-opacity="0.85">${drawn.join('')}</g>`;
};

/**
 * Triangles 36 units wide, side by side on the lower edge, 60 to 99 high. Tree 1 is "M40 300l18
 * -97 18 97z".
 */
const trees = (color: string): string =>
  shape(
    each(12, (n) => `M${36 * n + 4} 300l18 ${-(60 + ((37 * n) % 40))} 18 ${60 + ((37 * n) % 40)}z`),
    color,
  );

/**
 * Both outlines run down to the lower edge and close there; the front one is drawn second to cover
 * the foot of the back one.
 */
const hills = (back: string, front: string): string =>
  shape('M0 226C50 178 100 176 160 216S260 238 310 212S380 190 400 200V300H0z', back) +
  shape('M0 262C60 233 110 236 180 258S300 270 400 244V300H0z', front);

/** A wavy band down to the lower edge, one wave every 100 units. */
const wave = (y: number, height: number): string =>
  `M0 ${y}q25 ${-height} 50 0${'t50 0'.repeat(7)}V300H0z`;

/** The farther band lets the sky through; otherwise the two would look like one. */
const waves = (color: string): string =>
  `<g opacity="0.7">${shape(wave(240, 12), color)}</g>${shape(wave(265, -10), color)}`;

const dunes = (back: string, front: string): string =>
  shape('M0 246C70 204 120 204 190 240S310 262 400 222V300H0z', back) +
  shape('M0 268C90 287 140 285 220 264S350 260 400 274V300H0z', front);

/**
 * Towers stand 40 units apart and are 36 wide, which leaves gaps of 4. Tower 1 is 70 + 53 = 123
 * high, so its top is at y = 177, and it gets floor(123 / 22) = 5 rows of two windows.
 */
const city = (building: string, window: string): string =>
  each(10, (n) => {
    const left = 40 * n + 2;
    const height = 70 + ((53 * n) % 90);
    const top = 300 - height;
    const panes = each(Math.floor(height / 22), (row) => {
      const y = top + 10 + 22 * row;
      return `M${left + 8} ${y}h6v8h-6zM${left + 20} ${y}h6v8h-6z`;
    });
    // The windows come after the wall, or it would hide them.
    return shape(`M${left} 300v${-height}h36v${height}z`, building) + shape(panes, window);
  });

/** A picture as one background layer. */
const layer = (picture: string): string => {
  const svg =
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300" preserveAspectRatio="none">' +
    `${picture}</svg>`;
  // Encoding is needed because a raw # in a colour would start a URL fragment and a double quote
  // would end the `url("...")`.
  return `url("data:image/svg+xml,${encodeURIComponent(svg)}") center / 100% 100% no-repeat`;
};

/**
 * Fades to nothing at 40%, so the layers beneath stay visible outside the glow.
 */
const violetGlow = (color: string): string =>
  `radial-gradient(circle at 80% 20%, ${color}, transparent 40%)`;

/**
 * Opaque with the colours used here, so it must be the last layer; anything after it would be
 * hidden.
 */
const sky = (top: string, bottom: string): string => `linear-gradient(${top}, ${bottom})`;

const layers = (...parts: string[]): string => parts.join(', ');

/**
 * Shared by several backgrounds, so each picture is encoded just once.
 */
const STARS = layer(stars());
const MOON = layer(moon());
const CLOUDS = layer(clouds());

/**
 * "none" must stay first, since an unknown id shows the first entry. `as const` keeps the ids
 * literal, while `satisfies` still checks the shape of each entry.
 */
export const MAP_BACKGROUNDS = [
  {
    id: 'none',
    emoji: '⬛',
    fa: 'ساده',
    en: 'Plain',
    // The view keeps its own background.
    day: '',
    night: layers(STARS, sky('#020617', '#0b1437')),
  },
  {
    id: 'sky',
    emoji: '☁️',
    fa: 'آسمان',
    en: 'Sky',
    day: layers(layer(sun('#fde047')), CLOUDS, sky('#38bdf8', '#bae6fd')),
    night: layers(MOON, STARS, sky('#0b1437', '#1e3a8a')),
  },
  {
    id: 'space',
    emoji: '🚀',
    fa: 'فضا',
    en: 'Space',
    day: layers(STARS, violetGlow('#a855f7aa'), sky('#1e1b4b', '#312e81')),
    night: layers(STARS, violetGlow('#7c3aed66'), sky('#020617', '#0f0a2e')),
  },
  {
    id: 'forest',
    emoji: '🌲',
    fa: 'جنگل',
    en: 'Forest',
    day: layers(
      layer(trees('#166534')),
      layer(hills('#4ade80', '#22c55e')),
      layer(sun('#fef08a')),
      sky('#7dd3fc', '#bbf7d0'),
    ),
    night: layers(layer(trees('#052e16')), MOON, STARS, sky('#020617', '#14532d')),
  },
  {
    id: 'ocean',
    emoji: '🌊',
    fa: 'دریا',
    en: 'Ocean',
    day: layers(layer(waves('#0284c7')), layer(sun('#fde047')), sky('#7dd3fc', '#0ea5e9')),
    night: layers(layer(waves('#0c4a6e')), MOON, STARS, sky('#020617', '#082f49')),
  },
  {
    id: 'desert',
    emoji: '🏜️',
    fa: 'بیابان',
    en: 'Desert',
    day: layers(
      layer(dunes('#f59e0b', '#d97706')),
      layer(sun('#fff7ed')),
      sky('#fdba74', '#fde68a'),
    ),
    night: layers(layer(dunes('#78350f', '#451a03')), MOON, STARS, sky('#0f172a', '#3b0764')),
  },
  {
    id: 'city',
    emoji: '🏙️',
    fa: 'شهر',
    en: 'City',
    day: layers(layer(city('#475569', '#cbd5e1')), CLOUDS, sky('#93c5fd', '#e0f2fe')),
    night: layers(layer(city('#0f172a', '#fde047')), STARS, sky('#020617', '#1e293b')),
  },
] as const satisfies readonly MapBackground[];

/** The background for a map customization's choice; empty when the view keeps its own. */
export const backgroundCss = (id: unknown, night: boolean): string => {
  const background = choiceOf<MapBackground>(MAP_BACKGROUNDS, id);
  return night ? background.night : background.day;
};
