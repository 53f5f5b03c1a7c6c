import { type ThreeEvent, useThree } from '@react-three/fiber';
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { type InstancedMesh, Object3D } from 'three';
import type { GridPos } from '../../engine/world-config.ts';
import { type MapCellKind, type PuzzleMap, placedCells } from '../levels/level.ts';
import { boardHalf } from '../puzzle/scene/board-place.ts';

/** How wide and high things are to the pointer: a hit on one counts for its square. */
const SIZES: { readonly [Kind in MapCellKind]?: readonly [width: number, height: number] } = {
  tree: [0.7, 1.8],
  house: [0.9, 1.4],
  wall: [0.92, 0.7],
  bush: [0.7, 0.5],
  piece: [0.5, 0.9],
};
const SQUARE = [1, 0.01] as const;

const carrier = new Object3D();

interface BoardHandsProps {
  map: PuzzleMap;
  onPoint: (square: GridPos | null) => void;
  onTap: (square: GridPos) => void;
}

/** Invisible boxes in which mouse and fingers hit the board. */
export function BoardHands({ map, onPoint, onTap }: BoardHandsProps) {
  const boxes = useRef<InstancedMesh>(null);
  const isTap = useTaps();
  const places = useMemo(() => {
    const squares = Array.from({ length: map.width * map.height }, (_, index) => ({
      square: { x: index % map.width, y: Math.floor(index / map.width) },
      size: SQUARE,
    }));
    const things = placedCells(map).flatMap(({ x, y, cell }) => {
      const size = SIZES[cell.kind];
      return size ? [{ square: { x, y }, size }] : [];
    });
    return [...squares, ...things];
  }, [map]);
  useLayoutEffect(() => {
    const half = boardHalf(map);
    places.forEach(({ square, size: [width, height] }, index) => {
      carrier.position.set(square.x - half.x, height / 2, square.y - half.y);
      carrier.scale.set(width, height, width);
      carrier.updateMatrix();
      boxes.current!.setMatrixAt(index, carrier.matrix);
    });
    boxes.current!.computeBoundingSphere();
  }, [map, places]);

  const squareOf = ({ instanceId }: ThreeEvent<PointerEvent>) => places[instanceId!]!.square;
  return (
    <instancedMesh
      key={places.length}
      ref={boxes}
      args={[undefined, undefined, places.length]}
      visible={false}
      onPointerMove={(event) => {
        if (event.pointerType !== 'touch' && event.buttons === 0) onPoint(squareOf(event));
      }}
      onPointerOut={() => onPoint(null)}
      onPointerUp={(event) => {
        if (isTap()) onTap(squareOf(event));
      }}
    >
      <boxGeometry />
    </instancedMesh>
  );
}

/** How far a finger may stray, in pixels, before it turns the view. */
const STRAY = 10;

/**
 * Tells, when a finger or the mouse button is lifted, whether that was a tap. The view doesn't turn
 * until a press turns out not to be one, so that no press does both.
 */
function useTaps(): () => boolean {
  const canvas = useThree((state) => state.gl.domElement);
  const controls = useThree((state) => state.controls) as { enableRotate?: boolean } | null;
  const press = useRef<{ x: number; y: number } | null>(null);
  useEffect(() => {
    if (!controls) return;
    const expect = (tap: { x: number; y: number } | null) => {
      press.current = tap;
      controls.enableRotate = !tap;
    };
    const onDown = ({ target, isPrimary, button, clientX: x, clientY: y }: PointerEvent) => {
      // A second finger comes to turn or to zoom.
      if (target === canvas) expect(isPrimary && button === 0 ? { x, y } : null);
    };
    const onMove = ({ clientX, clientY }: PointerEvent) => {
      if (!press.current) return;
      const { x, y } = press.current;
      if (Math.hypot(clientX - x, clientY - y) > STRAY) expect(null);
    };
    const onEnd = () => expect(null);
    // The window hears of everything last: after the view's controls and after the board.
    const heard = new AbortController();
    const listen = { signal: heard.signal };
    window.addEventListener('pointerdown', onDown, listen);
    window.addEventListener('pointermove', onMove, listen);
    window.addEventListener('pointerup', onEnd, listen);
    window.addEventListener('pointercancel', onEnd, listen);
    return () => heard.abort();
  }, [canvas, controls]);
  return () => press.current !== null;
}
