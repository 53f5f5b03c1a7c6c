/**
 * The places of the typed-code level by night: thin lines to the left and right of the board. The
 * ground lies at y 350, and the middle from 330 to 870 stays free for the board.
 */
import { svg } from './icon.ts';

const CYAN = '#22d3ee';
const EMERALD = '#34d399';
const VIOLET = '#a78bfa';
const AMBER = '#fbbf24';

const lines = (...groups: readonly string[]): string =>
  svg(
    '0 0 1200 420',
    `<g fill="none" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" opacity=".5">${groups.join('')}</g>`,
  );

const ink = (color: string, path: string, x = 0, y = 0, size = 1): string =>
  `<path stroke="${color}" d="${path}" transform="translate(${x} ${y}) scale(${size})" vector-effect="non-scaling-stroke"/>`;

/** Two lines of land from edge to edge. */
const ground = (color: string): string =>
  ink(
    color,
    'M-20 352q190-40 320-14t320 4q220-34 320 0t280-8M-20 392q240-34 400-8t380 0q200-26 460 0',
  );

const PINE = 'M0 0v-22M-40-22h80l-24-36h12l-20-32h10l-18-30l-18 30h10l-20 32h12z';
const STAR = 'M0-9v18M-9 0h18M-6-6l12 12M6-6l-12 12';
const CLOUD =
  'M-44 0h88q14-2 14-14t-16-14q-2-20-22-20q-12 0-18 10q-20-6-26 12q-20-2-26 12q-4 12 6 14z';
const FLOWER =
  'M0 0v-44M0-20q14-2 18-14M0-52a8 8 0 1 1 .1 0M-8-60a7 7 0 1 1 3-10M8-60a7 7 0 1 0-3-10';
const MUSHROOM =
  'M-9 0q-2-18 0-32h18q2 14 0 32zM-32-32q0-34 32-34t32 34zM-12-46h.1M8-52h.1M16-40h.1';

/** A house of the town with rows of windows. */
function tower(x: number, width: number, height: number): string {
  const top = 350 - height;
  const panes: string[] = [];
  for (let y = top + 18; y < 320; y += 30) {
    for (let pane = x + 14; pane < x + width - 16; pane += 24)
      panes.push(`M${pane} ${y}h10v12h-10z`);
  }
  return `M${x} 350v${-height}h${width}v${height}${panes.join('')}`;
}

const KELP =
  'M0 0q-14-40 2-76t-2-74q-8-30 6-58M6-46q22-8 28-28q-24 2-31 14M0-96q-24-4-30-26q24 0 32 12M2-140q20-8 24-28q-22 4-27 14';
const FISH = 'M-20 0q18-18 40 0q-22 18-40 0zM-20 0l-12-9v18zM11-3h.1';

const PLACES: Readonly<Record<string, string>> = {
  none: lines(
    ground(EMERALD),
    ink(EMERALD, PINE, 90, 346, 1.2),
    ink(EMERALD, PINE, 1110, 342, 1),
    ink(EMERALD, PINE, 1040, 346, 0.7),
    ink(CYAN, CLOUD, 240, 110),
    ink(CYAN, CLOUD, 1080, 170, 0.8),
    ink(
      AMBER,
      'M-9 0h18v-16h-18zM-9-16l-16-32M9-16l16-32M-34-78a34 34 0 0 1 68 0q0 22-14 30h-40q-14-8-14-30zM-10-48q-12-36 4-63M10-48q12-36-4-63',
      960,
      180,
    ),
    ink(VIOLET, STAR, 60, 90),
    ink(VIOLET, STAR, 1150, 80),
  ),
  city: lines(
    ground(CYAN),
    ink(CYAN, `${tower(30, 84, 190)}${tower(114, 70, 130)}${tower(208, 78, 230)}`),
    ink(VIOLET, `${tower(900, 76, 150)}${tower(1000, 88, 240)}${tower(1088, 70, 170)}`),
    ink(AMBER, 'M10 0a26 26 0 1 1-22-40a32 32 0 0 0 22 40z', 940, 90),
    ink(EMERALD, 'M0 0v-26M-24-44a24 20 0 1 1 48 0q0 18-24 18t-24-18z', 310, 352),
  ),
  farm: lines(
    ground(EMERALD),
    ink(
      VIOLET,
      'M-34 0l12-130h44l12 130zM-10 0v-28a10 10 0 0 1 20 0v28M-22-130q22-34 44 0',
      130,
      348,
    ),
    ink(
      AMBER,
      'M0 0l14-84h22l-14 86M0 0l84 14v22l-86-14M0 0l-14 84h-22l14-86M0 0l-84-14v-22l86 14',
      130,
      206,
      0.9,
    ),
    ink(
      AMBER,
      'M-70 0v-90l70-48l70 48v90zM-26 0v-56h52v56M-26-56l52 56M26-56l-52 56M-12-86h24v18h-24z',
      1030,
      350,
    ),
    ink(CYAN, 'M-70-30h150M-70-14h150M-60 4v-44M-24 4v-44M12 4v-44M48 4v-44', 260, 350),
    ink(EMERALD, FLOWER, 1140, 352),
    ink(EMERALD, FLOWER, 900, 354, 0.8),
    ink(CYAN, CLOUD, 1090, 110),
  ),
  ocean: lines(
    ground(CYAN),
    ink(EMERALD, KELP, 70, 346),
    ink(EMERALD, KELP, 118, 352, 0.6),
    ink(EMERALD, KELP, 1130, 346),
    ink(
      VIOLET,
      'M-42 0q0-44 42-44t42 44q-10 10-21 0q-10 10-21 0q-10 10-21 0q-11 10-21 0zM-28 8q-10 24 2 44t-4 40M0 8q8 26-2 50t4 46M28 8q10 24-2 44t6 36M-14-18h.1M12-18h.1M-7-10q7 6 14 0',
      990,
      110,
    ),
    ink(
      AMBER,
      'M-84 0q0-34 44-34h74q44 0 52 34q-8 34-52 34h-74q-44 0-44-34zM-22-34v-20q0-8 8-8h24q8 0 8 8v20M-4-62v-16h18M-47 0a11 11 0 1 0 22 0a11 11 0 1 0-22 0M-11 0a11 11 0 1 0 22 0a11 11 0 1 0-22 0M25 0a11 11 0 1 0 22 0a11 11 0 1 0-22 0M86 0h12M98-18q8 18 0 36',
      210,
      120,
    ),
    ink(CYAN, FISH, 950, 262),
    ink(CYAN, FISH, 1010, 306),
  ),
  space: lines(
    ground(VIOLET),
    ink(
      CYAN,
      'M0-190q40 44 34 120q-4 36-16 56h-36q-12-20-16-56q-6-76 34-120zM-32-80q-28 20-24 66l32-18M32-80q28 20 24 66l-32-18M-13-104a13 13 0 1 0 26 0a13 13 0 1 0-26 0M-12-6q-4 24 12 46q16-22 12-46',
      140,
      306,
    ),
    ink(
      AMBER,
      'M-46 0a46 46 0 1 0 92 0a46 46 0 1 0-92 0M-44 14q-40 22-28 30q16 12 80-22t72-46q-6-12-38 2',
      1040,
      130,
    ),
    ink(
      VIOLET,
      'M-60 0q0-60 60-60t60 60M-14 0v-20a14 14 0 0 1 28 0v20M0-60v-30M0-98a6 6 0 1 0 .1 0',
      1080,
      350,
    ),
    ink(CYAN, STAR, 60, 70),
    ink(CYAN, STAR, 250, 150, 0.7),
    ink(CYAN, STAR, 920, 60),
    ink(CYAN, STAR, 1160, 220, 0.7),
    ink(VIOLET, 'M-34 0a34 9 0 1 0 68 0a34 9 0 1 0-68 0', 260, 372),
  ),
  forest: lines(
    ground(EMERALD),
    ink(EMERALD, PINE, 80, 346, 1.7),
    ink(EMERALD, PINE, 180, 350, 1.2),
    ink(EMERALD, PINE, 268, 352, 0.8),
    ink(EMERALD, PINE, 1110, 346, 1.6),
    ink(EMERALD, PINE, 1010, 350, 1.1),
    ink(AMBER, MUSHROOM, 920, 354),
    ink(AMBER, MUSHROOM, 318, 362, 0.6),
    ink(
      VIOLET,
      'M-60 30h120M-26 30q-10-30-6-58l10 8q22-8 44 0l10-8q4 28-6 58M-20-2a9 9 0 1 0 18 0a9 9 0 1 0-18 0M2-2a9 9 0 1 0 18 0a9 9 0 1 0-18 0M-4 10l4 6l4-6',
      960,
      150,
    ),
    ink(CYAN, 'M10 0a26 26 0 1 1-22-40a32 32 0 0 0 22 40z', 240, 110),
  ),
  snow: lines(
    ground(CYAN),
    ink(
      VIOLET,
      'M-20 330l110-150l54 76l30-34l90 108M66 212l14 12l12-14l14 14l12-10M920 336l90-120l44 56l46-70l90 120M1076 236l14 10l12-12l14 12',
    ),
    ink(
      CYAN,
      'M-32-30a32 32 0 1 0 64 0a32 32 0 1 0-64 0M-22-78a22 22 0 1 0 44 0a22 22 0 1 0-44 0M-9-84h.1M7-84h.1M0-78l18 4l-18 2M-30-44l-26-18M30-44l26-20M0-34h.1M0-20h.1',
      260,
      350,
    ),
    ink(EMERALD, PINE, 60, 350, 1.1),
    ink(EMERALD, PINE, 1120, 350, 1.2),
    ink(EMERALD, PINE, 930, 352, 0.8),
    ink(CYAN, STAR, 200, 80),
    ink(CYAN, STAR, 80, 130, 0.7),
    ink(CYAN, STAR, 960, 100),
    ink(CYAN, STAR, 1130, 70, 0.8),
  ),
};

export const NIGHT_PLACE_PICTURES: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(PLACES).map(([skin, drawing]) => [`places/${skin}-night.svg`, drawing]),
);
