/**
 * Draws the pictures under assets/, and the source of the desktop icons, from the drawings in art/:
 * `npm run pictures`. They are committed, so this runs only after a drawing has changed. With names
 * as arguments (`npm run pictures -- robot`), it draws only files whose path holds one of them.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { ADVENTURE_CARD } from './art/adventure.ts';
import { BEACH_GAME_PICTURES } from './art/beach-games.ts';
import { BEXI_VARIANTS, bexi } from './art/bexi.ts';
import { BOARD_PLACE_PICTURES } from './art/board-places.ts';
import { CERTIFICATE_PICTURES } from './art/certificate.ts';
import { CLASSROOM_PICTURES } from './art/classroom.ts';
import { COURSE_CARD, COURSE_PICTURES } from './art/course.ts';
import { CUP_PICTURES } from './art/cup.ts';
import { DRESSING_ROOM_PICTURES } from './art/dressing-room.ts';
import { FOREST_CARD } from './art/forest-story.ts';
import { GREETING_SPRITES } from './art/greeting.ts';
import { HOME_LEARNING } from './art/home-learning.ts';
import { HOST_PICTURES } from './art/hosts.ts';
import { HUNTER_PICTURES } from './art/hunters.ts';
import { appIcon, BEXI_VIEW, svg } from './art/icon.ts';
import { JOURNEY_PICTURES } from './art/journey.ts';
import { LEVEL_PICTURES } from './art/levels.ts';
import { MEADOW_PICTURES } from './art/meadow.ts';
import { NIGHT_PLACE_PICTURES } from './art/night-places.ts';
import { PLACE_PICTURES } from './art/places.ts';
import { PLAY_WORLD } from './art/play-world.ts';
import { STORY_BACKDROPS } from './art/story/backdrops.ts';
import { STORIES_CARD } from './art/story/card.ts';
import { TEAM_GAME_PICTURES } from './art/team-games.ts';
import { TELLING_SPRITES } from './art/tells.ts';
import { TREEHOUSE_PICTURES } from './art/treehouse.ts';
import { WORKSHOP_PICTURES } from './art/workshop.ts';
import { chromiumPath, renderPng } from './chromium.ts';

const ASSETS = fileURLToPath(new URL('../assets', import.meta.url));

const ROUND_ICON = appIcon({ radius: 22, height: 78 });
/** Phones cut this one to any shape that keeps the middle four fifths. */
const MASKABLE_ICON = appIcon({ radius: 0, height: 62 });

/** SVG pictures by file name, below assets/. */
const DRAWINGS: Record<string, string> = {
  'sprites/robot.svg': svg(BEXI_VIEW, bexi()),
  // Puts its head on one side and shrugs: what went wrong?
  'sprites/bexi-wonders.svg': svg(
    BEXI_VIEW,
    `<g transform="rotate(12 0 80)">${bexi({ gaze: [1, -1.6], antenna: 40, arms: [36, 36] })}</g>`,
  ),
  'sprites/robot-primary.svg': svg(BEXI_VIEW, bexi({ colors: BEXI_VARIANTS.primary })),
  'sprites/robot-secondary.svg': svg(BEXI_VIEW, bexi({ colors: BEXI_VARIANTS.secondary })),
  'sprites/robot-site.svg': svg('-55 -5 110 110', bexi({ colors: BEXI_VARIANTS.site })),
  ...GREETING_SPRITES,
  ...TREEHOUSE_PICTURES,
  ...MEADOW_PICTURES,
  ...LEVEL_PICTURES,
  ...JOURNEY_PICTURES,
  ...STORY_BACKDROPS,
  ...WORKSHOP_PICTURES,
  ...DRESSING_ROOM_PICTURES,
  ...TELLING_SPRITES,
  ...BOARD_PLACE_PICTURES,
  ...CUP_PICTURES,
  ...CLASSROOM_PICTURES,
  ...CERTIFICATE_PICTURES,
  ...PLACE_PICTURES,
  ...HOST_PICTURES,
  ...NIGHT_PLACE_PICTURES,
  ...TEAM_GAME_PICTURES,
  ...HUNTER_PICTURES,
  ...COURSE_PICTURES,
  ...BEACH_GAME_PICTURES,
  // `npm run icons` makes the desktop's icons from it.
  '../shell/icon-source.svg': ROUND_ICON,
};

/** PNG pictures by file name: the drawing, and the width and height in pixels. */
const PICTURES: Record<string, readonly [drawing: string, width: number, height: number]> = {
  'illustrations/home-learning.png': [
    HOME_LEARNING.drawing,
    HOME_LEARNING.width,
    HOME_LEARNING.height,
  ],
  'illustrations/home-bexi-stories.png': [STORIES_CARD, 640, 400],
  'illustrations/home-3d-adventure.png': [ADVENTURE_CARD, 640, 400],
  'illustrations/bexi-activities.png': [COURSE_CARD, 640, 400],
  'illustrations/home-run-and-code.png': [FOREST_CARD, 640, 400],
  'illustrations/bexi-play-world.png': [
    PLAY_WORLD.drawing,
    1.5 * PLAY_WORLD.width,
    1.5 * PLAY_WORLD.height,
  ],
  // A browser tab shows it at 16 pixels: only the head is large enough there.
  'favicon.png': [svg('-40 0 80 80', bexi()), 64, 64],
  'apple-touch-icon.png': [appIcon({ radius: 0, height: 76 }), 180, 180],
  'pwa-192.png': [ROUND_ICON, 192, 192],
  'pwa-512.png': [ROUND_ICON, 512, 512],
  'maskable-512.png': [MASKABLE_ICON, 512, 512],
};

async function save(file: string, data: string | Buffer) {
  const path = join(ASSETS, file);
  await mkdir(dirname(path), { recursive: true });
  await writeFile(path, data);
  console.log(`${(data.length / 1024).toFixed(1).padStart(7)} KB  ${file}`);
}

const wanted = process.argv.slice(2);
const isWanted = (file: string) => !wanted.length || wanted.some((name) => file.includes(name));

for (const [file, drawing] of Object.entries(DRAWINGS)) {
  if (isWanted(file)) await save(file, drawing.replace(/\s*\n\s*/g, ''));
}

// Without WebGL, whose edges are rougher.
const browser = await chromium.launch({ executablePath: chromiumPath() });
for (const [file, [drawing, width, height]] of Object.entries(PICTURES)) {
  if (isWanted(file)) await save(file, await renderPng(browser, drawing, width, height));
}
await browser.close();
