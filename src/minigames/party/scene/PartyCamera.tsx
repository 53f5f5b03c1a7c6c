import { OrbitControls } from '@react-three/drei';
import { useFrame, useThree } from '@react-three/fiber';
import { type ComponentRef, useLayoutEffect, useMemo, useRef } from 'react';
import { type PerspectiveCamera, Vector3 } from 'three';
import { usePictureShift } from '../../../models3d/use-picture-shift.ts';
import type { Position } from '../../teams/grid.ts';
import type { PartyView } from '../board-view.ts';
import { placeOf } from './board-parts.ts';
import { ANGLES, FIELD_OF_VIEW, type Fit } from './camera-place.ts';

/** By what factor a press of “+” or “−” changes the camera's distance. */
const NEARER = 0.8;
const FARTHER = 1.25;
/** In cells. */
const NEAREST = 4;
/** In lengths of the board's side. */
const FARTHEST = 2.53;
/** The share of the gap to the followed piece that closes in each frame, at 60 frames a second. */
const FOLLOW = 0.2;

interface CameraProps {
  view: PartyView;
  zoomTick: number;
  size: number;
  fit: Fit;
  follow?: Position;
}

export function PartyCamera({ view, zoomTick, size, fit: { away, shift }, follow }: CameraProps) {
  const camera = useThree((three) => three.camera) as PerspectiveCamera;
  const controls = useRef<ComponentRef<typeof OrbitControls>>(null);
  const shown = useRef<{ view?: PartyView; away: number; zoom: number }>({ away, zoom: 0 });
  const target = useMemo(() => new Vector3(), []);
  usePictureShift(...shift);

  useLayoutEffect(() => {
    camera.fov = FIELD_OF_VIEW;
    camera.updateProjectionMatrix();
  }, [camera]);
  useFrame((_, dt) => {
    const orbit = controls.current;
    if (!orbit) return;
    const last = shown.current;
    const followed = view === 'chase' && follow ? placeOf(follow, size) : undefined;
    const zoom = (share: number) =>
      camera.position.sub(orbit.target).multiplyScalar(share).add(orbit.target);
    if (last.view !== view) {
      const { fromAbove, fromSide } = ANGLES[view];
      target.set(...(followed ?? [0, 0, 0]));
      orbit.target.copy(target);
      camera.position.setFromSphericalCoords(away, fromAbove, fromSide).add(target);
    } else if (last.away !== away) {
      // The picture has changed its shape; the angle to which players have turned the board stays.
      zoom(away / last.away);
    }
    if (last.zoom !== zoomTick) zoom(zoomTick > last.zoom ? NEARER : FARTHER);
    shown.current = { view, away, zoom: zoomTick };
    if (followed) {
      target.set(...followed).sub(orbit.target);
      if (target.length() > 0.01) {
        target.multiplyScalar(1 - (1 - FOLLOW) ** (60 * dt));
        orbit.target.add(target);
        camera.position.add(target);
      }
    }
    orbit.update();
  });
  return (
    <OrbitControls
      ref={controls}
      enablePan={false}
      minDistance={NEAREST}
      maxDistance={Math.max(FARTHEST * size, FARTHER * away)}
      maxPolarAngle={1.35}
      dampingFactor={0.12}
    />
  );
}
