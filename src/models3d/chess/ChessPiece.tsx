import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import type { PieceType } from '../../progress/won-chess-pieces.ts';
import { Model } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { BARE_BASES, CHESS_PIECES } from './pieces.ts';

interface ChessPieceProps extends PlacedProps {
  /** A `PieceType`; for any other value only the base is drawn. */
  type: string;
  /** Dark, unless it is "light". */
  tone?: string;
  /** Makes the piece hover, so that it stands out. */
  glow?: boolean;
}

const HOVER = 0.06;

export function ChessPiece({
  type,
  tone = 'light',
  position,
  scale,
  glow = false,
}: ChessPieceProps) {
  const piece = useRef<Group>(null);
  const shade = tone === 'light' ? 'light' : 'dark';
  const parts = Object.hasOwn(CHESS_PIECES[shade], type)
    ? CHESS_PIECES[shade][type as PieceType]
    : BARE_BASES[shade];
  useFrame(({ clock }) => {
    piece.current!.position.y = glow ? HOVER * (1 + Math.sin(2 * clock.elapsedTime)) : 0;
  });
  return (
    <group position={position}>
      <Model ref={piece} parts={parts} scale={scale} />
    </group>
  );
}
