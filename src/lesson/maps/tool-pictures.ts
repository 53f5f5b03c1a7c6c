import { autoDetectRenderer, Graphics, Rectangle } from 'pixi.js';
import { isSiteLook } from '../../account/site-palettes.ts';
import { loadMapCustomization } from '../../looks/map-customization.ts';
import { drawItemVisual } from '../../world/items.ts';
import { drawTarget } from '../../world/targets.ts';
import { MODE_PALETTES } from '../../world/theme-colors.ts';
import { TILE_SIZE } from '../../world/tile-size.ts';
import { drawTile } from '../../world/tiles.ts';
import type { WorldDecor } from '../../world/world-decor.ts';
import { EDITOR_TOOLS, type EditorTool, EXTRA_TILES } from './editor-tools.ts';

/** The address of each tool's picture; the eraser has none. */
export type ToolPictures = ReadonlyMap<EditorTool, string>;

/** Pictures are drawn at twice their size, so that they are sharp on phones too. */
const RESOLUTION = 2;

const CELL = new Rectangle(0, 0, TILE_SIZE, TILE_SIZE);
/** Items are drawn around the origin and leave much of their cell empty. */
const ITEM = new Rectangle(-22, -19, 44, 44);

/**
 * Pictures of what the tools put down, drawn by the same code as the world: the child picks the
 * very gem that will lie there. Fails where the browser cannot draw on the GPU.
 */
export async function drawToolPictures(): Promise<ToolPictures> {
  const sticker = isSiteLook();
  const theme = MODE_PALETTES[sticker ? 'site' : 'firstStep'];
  const decor: WorldDecor = {
    ...{ theme, sticker, ink: MODE_PALETTES.site.ink, skin: 'none' },
    map: loadMapCustomization(),
  };
  const renderer = await autoDetectRenderer({
    preference: ['webgl', 'webgpu'],
    skipExtensionImports: true,
  });
  try {
    const pictures = new Map<EditorTool, string>([['robot', theme.robotSvgUrl]]);
    for (const { tool } of [...EDITOR_TOOLS, ...EXTRA_TILES]) {
      if (tool === 'eraser' || tool === 'robot') continue;
      const drawing = new Graphics();
      let frame = CELL;
      switch (tool) {
        case 'wall':
        case 'water':
        case 'tree':
        case 'snow':
        case 'crate':
        case 'rock':
          drawTile(drawing, { type: tool, paint: undefined }, 0, 0, decor);
          break;
        case 'target':
          drawTile(drawing, { type: tool, paint: undefined }, 0, 0, decor);
          drawTarget(drawing.translateTransform(TILE_SIZE / 2, TILE_SIZE / 2), decor);
          break;
        default:
          drawItemVisual(drawing, { type: tool }, decor);
          frame = ITEM;
      }
      const options = { target: drawing, frame, resolution: RESOLUTION, antialias: true };
      // The extract's own `base64` waits for an idle moment, and an animated world leaves none.
      pictures.set(tool, renderer.extract.canvas(options).toDataURL!());
      drawing.destroy();
    }
    return pictures;
  } finally {
    renderer.destroy();
  }
}
