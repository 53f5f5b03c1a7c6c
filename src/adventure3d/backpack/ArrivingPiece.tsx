import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import { type Group, MathUtils } from 'three';
import { CHESS_PIECES } from '../../models3d/chess/pieces.ts';
import { Model } from '../../models3d/parts/Model.tsx';
import type { PlacedPiece } from './place-pieces.ts';

/** Until the first piece comes, and from one to the next. */
const FIRST_WAIT_SECONDS = 0.7;
const NEXT_WAIT_SECONDS = 0.35;
const FALL_SECONDS = 0.6;
const LONGEST_FRAME = 0.05;
const DROP = 4;

/** The height of a falling thing, from 1 to 0, after this share of its time; it bounces once. */
const heightAt = (share: number): number =>
  share < 0.7 ? 1 - (share / 0.7) ** 2 : 0.12 * (1 - ((share - 0.85) / 0.15) ** 2);

interface ArrivingPieceProps {
  piece: PlacedPiece;
  /** How many come before it. */
  turn: number;
  /** It stands there from the start. */
  isStill: boolean;
}

/** A piece won since the last look comes down onto its square, which then shines. */
export function ArrivingPiece({ piece, turn, isStill }: ArrivingPieceProps) {
  const { x, z, tone, type } = piece;
  const model = useRef<Group>(null);
  const ring = useRef<Group>(null);
  const age = useRef(
    isStill ? Number.POSITIVE_INFINITY : -FIRST_WAIT_SECONDS - NEXT_WAIT_SECONDS * turn,
  );
  useFrame((_, delta) => {
    age.current += Math.min(delta, LONGEST_FRAME);
    const share = MathUtils.clamp(age.current / FALL_SECONDS, 0, 1);
    model.current!.visible = age.current > 0;
    model.current!.position.y = 0.12 + DROP * heightAt(share);
    ring.current!.visible = share > 0.7;
  });
  return (
    <group position={[x - 3.5, 0, z - 3.5]}>
      <Model
        ref={model}
        parts={CHESS_PIECES[tone][type]}
        rotation-y={tone === 'dark' ? Math.PI : 0}
        scale={1.05}
      />
      <group ref={ring}>
        <mesh position-y={0.03} rotation-x={-Math.PI / 2}>
          <ringGeometry args={[0.38, 0.48, 32]} />
          <meshBasicMaterial color="#fde047" transparent opacity={0.9} toneMapped={false} />
        </mesh>
      </group>
    </group>
  );
}
