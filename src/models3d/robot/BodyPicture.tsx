import { useEffect, useMemo } from 'react';
import { Euler, Mesh, type Texture, Vector3 } from 'three';
import { DecalGeometry } from 'three/examples/jsm/geometries/DecalGeometry.js';
import { mergeParts } from '../parts/merge.ts';
import type { Part } from '../parts/part.ts';

/** A small square on the chest, and a large one on the back, which most games show. */
const SQUARES = [
  { height: -0.29, side: 0.22, turn: 0 },
  { height: 0, side: 0.6, turn: Math.PI },
];
/** Each square reaches through one half of the body. */
const REACH = 1;

/** The picture that the child has painted, laid over the surface of the body. */
export function BodyPicture({ body, picture }: { body: readonly Part[]; picture: Texture }) {
  const squares = useMemo(() => {
    const surface = new Mesh(mergeParts(body).get('solid'));
    return SQUARES.map(({ height, side, turn }) => {
      const at = new Vector3(0, height, (Math.cos(turn) * REACH) / 2);
      const size = new Vector3(side, side, REACH);
      return new DecalGeometry(surface, at, new Euler(0, turn, 0), size);
    });
  }, [body]);
  useEffect(() => () => squares.forEach((square) => void square.dispose()), [squares]);
  return squares.map((square, index) => (
    <mesh key={SQUARES[index]!.turn} geometry={square}>
      <meshStandardMaterial
        map={picture}
        roughness={0.5}
        transparent
        // It lies in the very surface of the body.
        polygonOffset
        polygonOffsetFactor={-4}
      />
    </mesh>
  ));
}
