import { useLayoutEffect, useMemo } from 'react';
import { BufferAttribute, BufferGeometry, CircleGeometry, Color, DoubleSide } from 'three';
import { ARENA_HALF, GOAL_HALF } from '../rules.ts';

type Corner = readonly [x: number, z: number, alpha: number];

/** A flat shape with four corners, each with its own opacity. */
export function fadingQuad(corners: readonly [Corner, Corner, Corner, Corner]): BufferGeometry {
  const quad = new BufferGeometry().setIndex([0, 1, 2, 0, 2, 3]);
  const places = corners.flatMap(([x, z]) => [x, 0, z]);
  const colors = corners.flatMap(([, , alpha]) => [1, 1, 1, alpha]);
  quad.setAttribute('position', new BufferAttribute(new Float32Array(places), 3));
  quad.setAttribute('color', new BufferAttribute(new Float32Array(colors), 4));
  return quad;
}

export function useGeometry(make: () => BufferGeometry): BufferGeometry {
  // biome-ignore lint/correctness/useExhaustiveDependencies: made once
  const geometry = useMemo(make, []);
  useLayoutEffect(() => () => geometry.dispose(), [geometry]);
  return geometry;
}

const GLOW_DEPTH = 4;

/** The floor in front of a goal shines in its colour, most of all before the player's own. */
export function GoalGlow({ color, isOwn }: { color: string; isOwn: boolean }) {
  const quad = useGeometry(() =>
    fadingQuad([
      [-GOAL_HALF, ARENA_HALF, 1],
      [GOAL_HALF, ARENA_HALF, 1],
      [GOAL_HALF, ARENA_HALF - GLOW_DEPTH, 0],
      [-GOAL_HALF, ARENA_HALF - GLOW_DEPTH, 0],
    ]),
  );
  return (
    <mesh geometry={quad} position-y={0.03}>
      <meshBasicMaterial
        vertexColors
        transparent
        depthWrite={false}
        side={DoubleSide}
        color={color}
        opacity={isOwn ? 0.75 : 0.45}
      />
    </mesh>
  );
}

/** Violet light under the arena, which would otherwise float in the dark. */
export function Halo({ background }: { background: string }) {
  const disc = useGeometry(() => {
    const circle = new CircleGeometry(34, 48).rotateX(-Math.PI / 2);
    const [middle, rim] = [new Color('#4b3bb8'), new Color(background)];
    const colors = Array.from({ length: circle.getAttribute('position').count }, (_, index) =>
      (index === 0 ? middle : rim).toArray(),
    );
    return circle.setAttribute('color', new BufferAttribute(new Float32Array(colors.flat()), 3));
  });
  return (
    <mesh geometry={disc} position-y={-1.2}>
      <meshBasicMaterial vertexColors toneMapped={false} />
    </mesh>
  );
}
