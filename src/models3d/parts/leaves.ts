import { type BufferGeometry, Euler, Matrix4, Quaternion, Vector3 } from 'three';
import type { Part, Placement, ShapeName, SinglePart, Surface } from './part.ts';
import { SHAPES } from './shapes.ts';

/** A single shape of a model, with everything it inherits from its groups. */
export interface Leaf {
  readonly shape: ShapeName;
  readonly part: SinglePart;
  readonly surface: Surface;
  /** From the part to the model. */
  readonly matrix: Matrix4;
  /** Already in the model's coordinates. */
  readonly geometry: BufferGeometry;
}

const MIRROR = new Matrix4().makeScale(-1, 1, 1);
const SHAPE_NAMES = Object.keys(SHAPES) as ShapeName[];

export function leavesOf(
  parts: readonly Part[],
  parent = new Matrix4(),
  inherited: Surface = {},
): Leaf[] {
  return parts.flatMap((part) => {
    const surface = { ...inherited, ...part };
    const place = placementOf(part);
    const places = part.paired ? [place, MIRROR.clone().multiply(place)] : [place];
    return places.flatMap((own) => {
      const matrix = parent.clone().multiply(own);
      if (part.parts) return leavesOf(part.parts, matrix, surface);
      const shape = SHAPE_NAMES.find((name) => name in part)!;
      const geometry = buildShape(shape, part, surface.flat).applyMatrix4(matrix);
      return { shape, part, surface, matrix, geometry };
    });
  });
}

/** From a part to the group that it is in. */
export function placementOf({ at = [0, 0, 0], turn = [0, 0, 0], scale = 1 }: Placement): Matrix4 {
  const size = typeof scale === 'number' ? new Vector3().setScalar(scale) : new Vector3(...scale);
  const rotation = new Quaternion().setFromEuler(new Euler(...turn));
  return new Matrix4().compose(new Vector3(...at), rotation, size);
}

function buildShape(shape: ShapeName, part: SinglePart, flat = false): BufferGeometry {
  // A part holds its size under the name of its shape.
  const build = SHAPES[shape] as (size: unknown, part: SinglePart) => BufferGeometry;
  const geometry = build(part[shape], part);
  if (!flat || !geometry.index) return geometry;
  const faceted = geometry.toNonIndexed();
  faceted.computeVertexNormals();
  return faceted;
}
