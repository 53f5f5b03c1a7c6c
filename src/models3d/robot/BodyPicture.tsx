import { useEffect, useMemo } from 'react';
import { type BufferGeometry, Euler, Mesh, type Texture, Vector3 } from 'three';
import { DecalGeometry } from 'three/examples/jsm/geometries/DecalGeometry.js';
import { mergeParts } from '../parts/merge.ts';
import type { Part } from '../parts/part.ts';

/** A small square on the chest, and a large one on the back, which most games show. */
const SQUARES = [
  { height: -0.29, side: 0.22, front: 1 },
  { height: 0, side: 0.6, front: -1 },
] as const;

/** Sides turned further away than this would smear the picture. */
const FACING = 0.25;

/** The part of a body that looks forward, or with a `front` of -1, backward. */
function halfOf(body: BufferGeometry, front: 1 | -1): BufferGeometry {
  const normals = body.getAttribute('normal');
  const corners = Array.from(body.index!.array);
  const half = body.clone();
  half.setIndex(
    corners.filter((_, index) => {
      const face = corners.slice(index - (index % 3), index - (index % 3) + 3);
      return face.every((corner) => normals.getZ(corner) * front > FACING);
    }),
  );
  return half;
}

/** The picture that the child has painted, laid over the surface of the body. */
export function BodyPicture({ body, picture }: { body: readonly Part[]; picture: Texture }) {
  const squares = useMemo(() => {
    const surface = mergeParts(body).get('solid')!;
    return SQUARES.map(({ height, side, front }) => {
      const turn = new Euler(0, front > 0 ? 0 : Math.PI, 0);
      const at = new Vector3(0, height, 0);
      // As deep as any body.
      return new DecalGeometry(
        new Mesh(halfOf(surface, front)),
        at,
        turn,
        new Vector3(side, side, 2),
      );
    });
  }, [body]);
  useEffect(() => () => squares.forEach((square) => void square.dispose()), [squares]);
  return squares.map((square, index) => (
    <mesh key={SQUARES[index]!.front} geometry={square}>
      <meshStandardMaterial
        map={picture}
        roughness={0.5}
        transparent
        // It lies exactly on the body's surface, which would otherwise flicker through.
        polygonOffset
        polygonOffsetFactor={-4}
      />
    </mesh>
  ));
}
