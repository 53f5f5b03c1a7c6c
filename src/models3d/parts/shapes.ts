import {
  BoxGeometry,
  type BufferGeometry,
  CapsuleGeometry,
  CircleGeometry,
  ConeGeometry,
  CylinderGeometry,
  DodecahedronGeometry,
  ExtrudeGeometry,
  IcosahedronGeometry,
  OctahedronGeometry,
  Shape,
  SphereGeometry,
  TorusGeometry,
} from 'three';
import { mergeGeometries, mergeVertices } from 'three/examples/jsm/utils/BufferGeometryUtils.js';
import type { ShapeDetails, ShapeName, ShapeSizes } from './part.ts';
import { roundedBox } from './rounded-box.ts';

/** How many sides a round outline needs to look round: 8 for an eye, 24 for a body. */
const sidesFor = (radius: number): number => 2 * Math.min(12, Math.round(4 + 16 * radius));

const WHOLE = 2 * Math.PI;

/** From pole to pole a ball has fewer steps than round its middle. */
const rowsFor = (sides: number): number => Math.round(0.7 * sides);

type Builders = {
  readonly [Name in ShapeName]: (size: ShapeSizes[Name], details: ShapeDetails) => BufferGeometry;
};

export const SHAPES: Builders = {
  ball: (radius, { sides = sidesFor(radius) }) => new SphereGeometry(radius, sides, rowsFor(sides)),
  dome: (radius, { sides = sidesFor(radius), open }) => {
    const shell = new SphereGeometry(radius, sides, rowsFor(sides / 2), 0, WHOLE, 0, WHOLE / 4);
    if (open) return shell;
    return mergeGeometries([shell, new CircleGeometry(radius, sides).rotateX(WHOLE / 4)]);
  },
  box: (size, { corner }) => (corner ? roundedBox(size, corner) : new BoxGeometry(...size)),
  tube: ([above, below, height], { sides = sidesFor(Math.max(above, below)), open, arc }) =>
    new CylinderGeometry(above, below, height, sides, 1, open, arc && -arc / 2, arc),
  cone: ([radius, height], { sides = sidesFor(radius) }) => new ConeGeometry(radius, height, sides),
  capsule: ([radius, straight], { sides = sidesFor(radius) }) =>
    new CapsuleGeometry(radius, straight, rowsFor(sides / 2), sides),
  ring: ([radius, tube], { sides = 1.4 * sidesFor(radius), arc = WHOLE }) => {
    const steps = Math.ceil((sides * arc) / WHOLE);
    const tubeSides = tube < 0.05 ? 6 : 8;
    const ring = new TorusGeometry(radius, tube, tubeSides, steps, arc);
    if (arc === WHOLE) return ring;
    const end = (angle: number) =>
      new SphereGeometry(tube, tubeSides, 4).translate(
        radius * Math.cos(angle),
        radius * Math.sin(angle),
        0,
      );
    return mergeGeometries([ring, end(0), end(arc)]);
  },
  heart,
  disc: (radius) => new CircleGeometry(radius, sidesFor(radius)),
  lump: (radius) => new IcosahedronGeometry(radius),
  stone: (radius) => new DodecahedronGeometry(radius),
  gem: (radius) => new OctahedronGeometry(radius),
};

/** Plump, with round edges. */
function heart(height: number): BufferGeometry {
  const outline = new Shape()
    .moveTo(0, -0.22)
    .bezierCurveTo(0.26, 0.02, 0.3, 0.22, 0.13, 0.26)
    .bezierCurveTo(0.03, 0.28, 0, 0.18, 0, 0.14)
    .bezierCurveTo(0, 0.18, -0.03, 0.28, -0.13, 0.26)
    .bezierCurveTo(-0.3, 0.22, -0.26, 0.02, 0, -0.22);
  const body = new ExtrudeGeometry(outline, {
    depth: 0.14,
    bevelThickness: 0.05,
    bevelSize: 0.05,
    bevelSegments: 2,
    curveSegments: 5,
  });
  // Vertices at the same place become one; otherwise every face would look flat.
  for (const name of ['normal', 'uv']) body.deleteAttribute(name);
  const smooth = mergeVertices(body, 1e-4);
  smooth.computeVertexNormals();
  smooth.center();
  const { min, max } = smooth.boundingBox!;
  const size = height / (max.y - min.y);
  return smooth.scale(size, size, size);
}
