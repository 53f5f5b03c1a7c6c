import {
  BufferGeometry,
  Color,
  Float32BufferAttribute,
  type Path,
  Shape,
  ShapeGeometry,
} from 'three';
import type { GroundColors } from './ground.ts';

/** Land that ends in water, seen from above: a path's y is the scene's z. */

/** One point of a coast, with the direction in which the water lies. */
export interface CoastPoint {
  readonly x: number;
  readonly z: number;
  readonly outX: number;
  readonly outZ: number;
}

/** The point at a share of the way along an outline, which has the land on its right. */
export function coastPoint(outline: Path, share: number): CoastPoint {
  const { x, y: z } = outline.getPointAt(share);
  const along = outline.getTangentAt(share);
  return { x, z, outX: -along.y, outZ: along.x };
}

/** A coast along an outline; `waver` tells how far it strays into the water at a place. */
export function coastAlong(outline: Path, waver: (x: number, z: number) => number): CoastPoint[] {
  const count = Math.round(outline.getLength() / 0.8);
  return Array.from({ length: count }, (_, step) => {
    const { x, z, outX, outZ } = coastPoint(outline, step / count);
    const out = waver(x, z);
    return { x: x + out * outX, z: z + out * outZ, outX, outZ };
  });
}

/** How far the water lies below the land. */
export const WATER_BELOW = 0.16;

/** From the land into the water: distance, height, colour and opacity. */
function shoreStops({ color, patch }: GroundColors): [number, number, Color, number][] {
  const lip = new Color(color).lerp(new Color('#1e2a5a'), 0.34);
  const foam = new Color('#ffffff');
  return [
    [-0.4, 0.004, new Color(patch), 1],
    [0, 0.002, new Color(patch), 1],
    [0, 0, lip, 1],
    [0.38, -0.14, lip, 1],
    [0.38, -0.14, foam, 0.95],
    [0.75, -0.14, foam, 0.9],
    [0.95, -0.14, foam, 0],
  ];
}

/** The land within a coast, and its shore from the bright rim to the foam. */
export function landWithin(
  coast: readonly CoastPoint[],
  colors: GroundColors,
): { land: BufferGeometry; shore: BufferGeometry } {
  const shape = new Shape();
  coast.forEach(({ x, z }, step) => void (step ? shape.lineTo(x, -z) : shape.moveTo(x, -z)));
  const stops = shoreStops(colors);
  const positions: number[] = [];
  const paint: number[] = [];
  const faces: number[] = [];
  coast.forEach(({ x, z, outX, outZ }, step) => {
    const next = (step + 1) % coast.length;
    stops.forEach(([out, height, { r, g, b }, opacity], ring) => {
      positions.push(x + out * outX, height, z + out * outZ);
      paint.push(r, g, b, opacity);
      if (ring === 0) return;
      const [a, c] = [step * stops.length + ring, next * stops.length + ring];
      faces.push(a - 1, a, c, a - 1, c, c - 1);
    });
  });
  const shore = new BufferGeometry().setIndex(faces);
  shore.setAttribute('position', new Float32BufferAttribute(positions, 3));
  shore.setAttribute('color', new Float32BufferAttribute(paint, 4));
  shore.computeVertexNormals();
  return { land: new ShapeGeometry(shape).rotateX(-Math.PI / 2), shore };
}
