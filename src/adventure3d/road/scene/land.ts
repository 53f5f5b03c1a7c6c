import { BufferGeometry, Color, Float32BufferAttribute, Path } from 'three';
import { type CoastPoint, coastAlong, WATER_BELOW } from '../../../models3d/coast.ts';
import { WORLDS } from '../../../models3d/worlds.ts';
import { BRIDGES, CHAPTER_SEGMENTS } from '../../levels/chapters.ts';
import { JOURNEY_BOUNDS } from '../rules.ts';

/** The shapes of the eight lands and of the water between them. */

/** The land lies a little lower than the road's boards. */
export const LAND_HEIGHT = -0.14;

/** How far a bank lies from the middle of its bridge. */
const BANK = 2.85;
const CORNER = 3;
/** The woods hide where the first land ends. */
const HALF_WIDTH = { forest: 34, others: 14 };

/** How far the coast strays from a straight line; near a bridge it doesn't. */
function waver(x: number, z: number): number {
  const free = Math.min(1, Math.max(0, (Math.abs(x) - 1.6) / 2));
  return free * (0.28 * Math.sin(0.9 * x + z) + 0.22 * Math.sin(0.55 * z + 1.3 * x) - 0.3);
}

/** The coast of one of the lands. */
export function coastOf(index: number): CoastPoint[] {
  const half = index === 0 ? HALF_WIDTH.forest : HALF_WIDTH.others;
  const near = index === 0 ? 14 : BRIDGES[index - 1]!.z - BANK;
  const far = index === BRIDGES.length ? JOURNEY_BOUNDS.zFar - 4 : BRIDGES[index]!.z + BANK;
  const outline = new Path()
    .moveTo(-half + CORNER, near)
    .lineTo(half - CORNER, near)
    .quadraticCurveTo(half, near, half, near - CORNER)
    .lineTo(half, far + CORNER)
    .quadraticCurveTo(half, far, half - CORNER, far)
    .lineTo(-half + CORNER, far)
    .quadraticCurveTo(-half, far, -half, far + CORNER)
    .lineTo(-half, near - CORNER)
    .quadraticCurveTo(-half, near, -half + CORNER, near);
  return coastAlong(outline, waver);
}

export const WATER_HEIGHT = LAND_HEIGHT - WATER_BELOW;
const RIVER = '#3b82f6';
const WATER = { half: 90, near: 30, far: JOURNEY_BOUNDS.zFar - 80, cell: 5 };

/** The colour of the water at a place along the road: blue rivers between the seas of two lands. */
function waterColorAt(z: number): Color {
  const land = CHAPTER_SEGMENTS.findLast(({ zStart }) => z <= zStart) ?? CHAPTER_SEGMENTS[0]!;
  const away = Math.min(...BRIDGES.map((bridge) => Math.abs(bridge.z - z)));
  const river = Math.min(1, Math.max(0, (9 - away) / 4));
  return new Color(WORLDS[land.theme].water).lerp(new Color(RIVER), river);
}

/** One sheet for the whole journey, with soft patches of light. */
export function waterSheet(): BufferGeometry {
  const { half, near, far, cell } = WATER;
  const [columns, rows] = [Math.ceil((2 * half) / cell), Math.ceil((near - far) / cell)];
  const positions: number[] = [];
  const colors: number[] = [];
  const faces: number[] = [];
  for (let row = 0; row <= rows; row++) {
    const z = near - row * cell;
    const color = waterColorAt(z);
    for (let column = 0; column <= columns; column++) {
      const x = column * cell - half;
      const light = 1 + 0.07 * Math.sin(0.31 * x + 0.2 * z) + 0.05 * Math.sin(0.23 * z - 0.47 * x);
      positions.push(x, 0, z);
      colors.push(color.r * light, color.g * light, color.b * light);
      if (row === 0 || column === 0) continue;
      const corner = row * (columns + 1) + column;
      const above = corner - columns - 1;
      faces.push(above - 1, corner, corner - 1, above - 1, above, corner);
    }
  }
  const sheet = new BufferGeometry().setIndex(faces);
  sheet.setAttribute('position', new Float32BufferAttribute(positions, 3));
  sheet.setAttribute('color', new Float32BufferAttribute(colors, 3));
  sheet.computeVertexNormals();
  return sheet;
}
