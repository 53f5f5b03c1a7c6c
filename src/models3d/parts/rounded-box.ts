import { BufferGeometry, Float32BufferAttribute, Matrix4, Vector3 } from 'three';
import type { Triple } from './part.ts';

/** How many steps the quarter turn of an edge takes; a small one needs fewer to look round. */
const stepsFor = (corner: number): number =>
  corner < 0.05 ? 2 : corner <= 0.1 ? 3 : corner < 0.3 ? 4 : 6;

const QUARTER = Math.PI / 2;

const AXES = [new Vector3(1, 0, 0), new Vector3(0, 1, 0), new Vector3(0, 0, 1)] as const;

/**
 * A box with round corners. Along its thinnest side an edge can't be rounder than half of that; a
 * larger corner shows only in the outline, which makes the box a rounded plate.
 */
export function roundedBox(size: Triple, corner: number): BufferGeometry {
  const thin = size.indexOf(Math.min(...size));
  const [u, v] = [(thin + 1) % 3, (thin + 2) % 3];
  const lying = roundedPlate(size[u]!, size[v]!, size[thin]!, corner);
  return lying.applyMatrix4(new Matrix4().makeBasis(AXES[u]!, AXES[v]!, AXES[thin]!));
}

/**
 * The outline is built as rings from the lower face (z below 0) to the upper one. Near both faces
 * the rings get smaller, which rounds the edges.
 */
function roundedPlate(width: number, height: number, thickness: number, corner: number) {
  const radius = Math.min(corner, width / 2, height / 2);
  const edge = Math.min(corner, thickness / 2);
  const steps = stepsFor(radius);
  const levels = stepsFor(edge);
  const positions: number[] = [];
  const normals: number[] = [];
  for (const face of [-1, 1]) {
    for (let level = 0; level <= levels; level++) {
      const slope = (level / levels - (face < 0 ? 1 : 0)) * QUARTER;
      const [out, up] = [Math.cos(slope), Math.sin(slope)];
      const reach = radius - edge + edge * out;
      for (let quarter = 0; quarter < 4; quarter++) {
        const x = (quarter === 0 || quarter === 3 ? 1 : -1) * (width / 2 - radius);
        const y = (quarter < 2 ? 1 : -1) * (height / 2 - radius);
        for (let step = 0; step <= steps; step++) {
          const angle = (quarter + step / steps) * QUARTER;
          const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
          positions.push(
            x + reach * cos,
            y + reach * sin,
            face * (thickness / 2 - edge) + edge * up,
          );
          normals.push(out * cos, out * sin, up);
        }
      }
    }
  }

  const round = 4 * (steps + 1);
  const last = positions.length / 3 - round;
  const faces: number[] = [];
  for (let here = 0; here < last; here++) {
    const next = here % round === round - 1 ? here + 1 - round : here + 1;
    faces.push(here, next, next + round, here, next + round, here + round);
  }
  // The two faces, as fans from their first point.
  for (let point = 1; point < round - 1; point++) {
    faces.push(0, point + 1, point, last, last + point, last + point + 1);
  }
  const geometry = new BufferGeometry();
  geometry.setAttribute('position', new Float32BufferAttribute(positions, 3));
  geometry.setAttribute('normal', new Float32BufferAttribute(normals, 3));
  return geometry.setIndex(faces);
}
