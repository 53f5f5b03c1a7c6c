/*
 * Makes a sheet of pictures of small grid worlds. Each scene couples a world configuration with a
 * decor, is drawn off screen by one shared Pixi renderer and ends up on the page as a named image.
 * The table of sections is built at load; after mounting, the component works through it one scene
 * at a time and shows a section once its pictures are all there. `data-ready` turns true when the
 * last section is in.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { autoDetectRenderer, Container, Graphics, Rectangle, type Renderer } from 'pixi.js';
import { useEffect, useState } from 'react';
import { SKIN_IDS } from '../../../src/content/skin-id.ts';
import { ITEM_PICKABLE } from '../../../src/engine/item-types.ts';
import { PAINT_COLORS } from '../../../src/engine/paint-colors.ts';
import { GridWorld } from '../../../src/engine/world.ts';
import type { GridPos, WorldConfig } from '../../../src/engine/world-config.ts';
import { FLOOR_TEXTURES, MAP_PALETTES } from '../../../src/looks/map-choices.ts';
import {
  DEFAULT_MAP_CUSTOMIZATION,
  type MapCustomization,
} from '../../../src/looks/map-customization.ts';
import { ANIMATED_SKINS } from '../../../src/looks/robot-choices.ts';
import { drawAnimatedSkin } from '../../../src/world/animated-skin.ts';
import { drawItemVisual } from '../../../src/world/items.ts';
import { MineLayer } from '../../../src/world/mines.ts';
import { drawNightPlate } from '../../../src/world/night-light.ts';
import { drawTarget } from '../../../src/world/targets.ts';
import { loadTextFont } from '../../../src/world/text-font.ts';
import { MODE_PALETTES, type WorldTheme } from '../../../src/world/theme-colors.ts';
import { TILE_SIZE } from '../../../src/world/tile-size.ts';
import { drawBoard, drawPaintGoalCell, drawTile } from '../../../src/world/tiles.ts';
import type { WorldDecor } from '../../../src/world/world-decor.ts';

/** Every tile, item, target and mine in every decor, for people to judge. */

interface Scene {
  readonly name: string;
  readonly config: WorldConfig;
  readonly decor: WorldDecor;
  readonly night?: boolean;
  readonly exposed?: boolean;
  /** What happens in the world before it is shown. */
  readonly play?: (world: GridWorld) => void;
  readonly goal?: readonly GridPos[];
  /** The robot's animated skin in the middle of the first cell, without the robot. */
  readonly shine?: { readonly id: string; readonly seconds: number };
  /** Pixels per renderer unit. */
  readonly zoom?: number;
}

/**
 * Splits `skin` off and lays the other options over the default map, so `{ palette: 'meadow' }`
 * changes the palette alone. `sticker` is on for 'site' only, while `ink` comes from the site
 * palette in every mode.
 */
function decorOf(
  mode: WorldTheme,
  { skin = 'none', ...map }: Partial<MapCustomization> & { skin?: WorldDecor['skin'] } = {},
): WorldDecor {
  const theme = MODE_PALETTES[mode];
  const sticker = mode === 'site';
  const ink = MODE_PALETTES.site.ink;
  return { theme, sticker, ink, skin, map: { ...DEFAULT_MAP_CUSTOMIZATION, ...map } };
}

/** The robot isn't drawn; it stands outside the grid where it doesn't matter. */
const AWAY = { position: { x: -1, y: -1 }, direction: 'east' } as const;

/**
 * Takes the row first and then the columns: `row(1, 0, 7)` gives the cells (0, 1) and (7, 1).
 */
const row = (y: number, ...xs: number[]) => xs.map((x) => ({ x, y }));

/**
 * No cell is in two lists, so no kind hides another. The four paints go to columns 3 to 6 of the
 * bottom row, clear of the water in columns 0 and 1.
 */
const EVERY_TILE: WorldConfig = {
  width: 8,
  height: 4,
  robot: AWAY,
  walls: [...row(0, 0, 1, 2), ...row(1, 0, 7)],
  trees: row(0, 4, 5),
  snow: row(0, 6),
  crates: row(0, 7),
  rocks: row(1, 6),
  water: [...row(3, 0, 1), ...row(2, 0)],
  targets: row(2, 7),
  paint: (['green', 'yellow', 'red', 'rainbow'] as const).map((color, x) => ({
    position: { x: x + 3, y: 3 },
    color,
  })),
};

/**
 * Taken from the engine's table, so an item added there gets its pictures without a change here.
 */
const ITEM_TYPES = Object.keys(ITEM_PICKABLE);

const itemScenes = (decor: WorldDecor, zoom: number): Scene[] =>
  ITEM_TYPES.map((type) => ({
    name: type,
    decor,
    zoom,
    config: {
      width: 1,
      height: 1,
      robot: AWAY,
      items: [{ position: { x: 0, y: 0 }, item: { type } }],
    },
  }));

/**
 * Colours fill rows of seven from the top left: index 9 lands at x 2, y 1. The grid has room for
 * 35; further ones would fall outside it.
 */
const PAINTED: WorldConfig = {
  width: 7,
  height: 5,
  robot: AWAY,
  paint: PAINT_COLORS.map(({ id }, index) => ({
    position: { x: index % 7, y: Math.floor(index / 7) },
    color: id,
  })),
};

/**
 * Here the robot starts inside the grid, as the mine scenes depend on where it stands.
 */
const MINED: WorldConfig = {
  width: 6,
  height: 4,
  robot: { position: { x: 0, y: 0 }, direction: 'east' },
  mines: [...row(0, 2, 4), ...row(2, 1, 2, 3), ...row(3, 5)],
};

/**
 * Marks six cells as visited, none of them mined, and defuses one of the three mines in row 2. The
 * robot is put at (3, 1) directly, without taking steps, so the visits have to be marked by hand.
 */
function walkThroughMines(world: GridWorld): void {
  for (const x of [1, 2, 3]) world.markVisited(x, 1);
  world.markVisited(0, 1);
  world.markVisited(5, 0);
  world.markVisited(4, 1);
  world.defuseMine(2, 2);
  world.robot.position = { x: 3, y: 1 };
}

/**
 * A title is also the heading, the element's id and the value that `?only=` must equal. Scene
 * names serve as React keys, so they have to differ within a section, which is why the day and
 * night variants carry the word in their names.
 */
const SECTIONS: Record<string, Scene[]> = {
  items: itemScenes(decorOf('firstStep'), 2),
  'items-small': itemScenes(decorOf('firstStep', { palette: 'meadow' }), 1),
  'items-sticker': itemScenes(decorOf('site'), 1.5),
  skins: SKIN_IDS.flatMap((skin) =>
    [false, true].map((night) => ({
      name: `${skin}, ${night ? 'night' : 'day'}`,
      decor: decorOf('firstStep', { skin }),
      config: EVERY_TILE,
      night,
    })),
  ),
  sticker: SKIN_IDS.map((skin) => ({
    name: `sticker, ${skin}`,
    decor: decorOf('site', { skin }),
    config: EVERY_TILE,
  })),
  floors: [
    ...FLOOR_TEXTURES.map(({ id }) => ({ floor: id })),
    ...MAP_PALETTES.map(({ id }) => ({ palette: id })),
    { groundColor: '#0f766e', wallColor: '#f59e0b' },
    { gridStrength: 0.2 },
  ].flatMap((map) =>
    [false, true].map((night) => ({
      name: `${Object.entries(map).join(', ')}, ${night ? 'night' : 'day'}`,
      decor: decorOf('firstStep', map),
      config: EVERY_TILE,
      night,
    })),
  ),
  paints: (['firstStep', 'site'] as const).map((mode) => ({
    name: `paints, ${mode}`,
    decor: decorOf(mode),
    config: PAINTED,
  })),
  targets: (['firstStep', 'primary', 'secondary', 'site'] as const).map((mode) => ({
    name: `target, paint goal and basic items, ${mode}`,
    decor: decorOf(mode),
    config: {
      width: 6,
      height: 2,
      robot: AWAY,
      walls: row(1, 0, 1),
      targets: row(0, 0, 1),
      paint: [{ position: { x: 1, y: 0 }, color: 'blue' }],
      items: ['ball', 'box', 'gem', 'carrot'].map((type, x) => ({
        position: { x: x + 2, y: 0 },
        item: { type },
      })),
    },
    goal: row(1, 2, 3, 4),
  })),
  shines: ANIMATED_SKINS.flatMap(({ id }) =>
    [0.4, 1.1, 1.5].map((seconds) => ({
      name: `${id}, ${seconds} s`,
      decor: decorOf('firstStep'),
      config: { width: 1, height: 1, robot: AWAY },
      shine: { id, seconds },
      zoom: 1.5,
    })),
  ),
  mines: (['firstStep', 'site'] as const).flatMap((mode) => [
    { name: `walked, ${mode}`, decor: decorOf(mode), config: MINED, play: walkThroughMines },
    {
      name: `mines visible, ${mode}`,
      decor: decorOf(mode),
      config: { ...MINED, minesVisible: true },
      play: walkThroughMines,
    },
    {
      name: `hit, ${mode}`,
      decor: decorOf(mode),
      config: MINED,
      exposed: true,
      play(world: GridWorld) {
        walkThroughMines(world);
        // One cell on from where the walk ends, onto a mine that wasn't defused.
        world.robot.position = { x: 3, y: 2 };
      },
    },
  ]),
};

/** Draws a scene as a picture and gives its data address. */
async function takePicture(renderer: Renderer, scene: Scene): Promise<string> {
  const { decor, config, zoom = 1 } = scene;
  const world = new GridWorld(config);
  // Has to come before the drawing below, which reads the world's state once.
  scene.play?.(world);
  const stage = new Container();
  // Every call lays a new Graphics over the earlier ones, so the order of the steps below is the
  // stacking order.
  const add = () => stage.addChild(new Graphics());

  drawBoard(add(), world.width, world.height, decor);
  for (const [y, tiles] of world.tiles.entries()) {
    for (const [x, tile] of tiles.entries()) drawTile(add(), tile, x, y, decor);
  }
  // Lies over the tiles but under the paint goals, mines, targets and items, which are added later
  // and so aren't covered by it.
  if (scene.night) drawNightPlate(add(), world);
  for (const cell of scene.goal ?? []) drawPaintGoalCell(add(), cell, undefined);

  const mines = new MineLayer();
  mines.draw(world, decor, scene.exposed ?? false);
  stage.addChild(mines.container);

  // For drawings made round their own origin: the Graphics is moved to the middle of its cell, for
  // column 2 to 2.5 tiles. Tiles and paint goals are told their cell instead.
  const addAt = (x: number, y: number) => {
    const graphics = add();
    graphics.position.set((x + 0.5) * TILE_SIZE, (y + 0.5) * TILE_SIZE);
    return graphics;
  };
  // A second pass over the tiles, so that targets come to lie above the night plate and the mines.
  for (const [y, tiles] of world.tiles.entries()) {
    for (const [x, { type }] of tiles.entries())
      if (type === 'target') drawTarget(addAt(x, y), decor);
  }
  for (const { x, y, item } of world.snapshot().items) drawItemVisual(addAt(x, y), item, decor);

  if (scene.shine) {
    // The returned tint colours a square of 36 units centred in the cell, added last and so on top
    // of the skin's own drawing; without a tint the square is white.
    const tint = drawAnimatedSkin(addAt(0, 0), scene.shine.id, scene.shine.seconds, TILE_SIZE);
    addAt(0, 0)
      .roundRect(-18, -18, 36, 36, 9)
      .fill(tint ?? 0xffffff);
  }

  // A world one column wide, as for items and shines, gets a narrow border of 2 units; the others
  // get 20 on each side.
  const margin = config.width === 1 ? 2 : 20;
  // The device's pixel ratio is multiplied in here and divided out by the image's CSS zoom: at
  // zoom 2 and ratio 2 a unit gets 4 pixels and takes up 2 CSS pixels, which keeps the picture
  // sharp.
  const address = await renderer.extract.base64({
    target: stage,
    resolution: zoom * devicePixelRatio,
    antialias: true,
    frame: new Rectangle(
      -margin,
      -margin,
      world.width * TILE_SIZE + 2 * margin,
      world.height * TILE_SIZE + 2 * margin,
    ),
  });
  // The extraction has to be finished before its objects go. Destroying them for each scene keeps
  // them from piling up over the sheet.
  mines.destroy();
  stage.destroy({ children: true });
  return address;
}

/** `?only=items` shows one section alone. */
const only = new URLSearchParams(location.search).get('only');
/**
 * An unknown title leaves nothing to draw, and the page then counts as ready at once, with 0 of 0
 * sections.
 */
const shown = Object.entries(SECTIONS).filter(([title]) => !only || title === only);

interface Picture {
  readonly name: string;
  readonly address: string;
}

export default function ContactItems() {
  const [sections, setSections] = useState<Record<string, Picture[]>>({});

  useEffect(() => {
    // Set by the cleanup and looked at before each picture, since a running async function can't
    // be stopped from outside.
    let left = false;
    void (async () => {
      // Text drawn before its font is loaded would come out in a fallback font and stay that way
      // in the picture.
      await loadTextFont();
      const renderer = await autoDetectRenderer({ preference: 'webgl', antialias: true });
      for (const [title, scenes] of shown) {
        const pictures: Picture[] = [];
        for (const scene of scenes) {
          // Leaves the inner loop only; the outer one runs on without taking pictures until it
          // reaches the renderer's destruction.
          if (left) break;
          pictures.push({ name: scene.name, address: await takePicture(renderer, scene) });
        }
        // Builds on the latest state, because `sections` in this closure is still the empty object
        // of the first render. A section cut short by leaving is dropped.
        if (!left) setSections((before) => ({ ...before, [title]: pictures }));
      }
      // Also reached after leaving. Done here and not in the cleanup, it can't pull the renderer
      // away from an extraction under way.
      renderer.destroy();
    })();
    return () => {
      left = true;
    };
  }, []);

  const done = Object.keys(sections).length === shown.length;
  return (
    <main dir="ltr" className="bg-slate-300 p-4" data-ready={done}>
      {Object.entries(sections).map(([title, pictures]) => (
        <section key={title} id={title}>
          <h2 className="py-3 text-2xl font-extrabold">{title}</h2>
          <ul className="flex flex-wrap gap-3">
            {pictures.map(({ name, address }) => (
              <li key={name}>
                <figure>
                  <img src={address} alt={name} style={{ zoom: 1 / devicePixelRatio }} />
                  <figcaption className="text-center text-sm">{name}</figcaption>
                </figure>
              </li>
            ))}
          </ul>
        </section>
      ))}
    </main>
  );
}
