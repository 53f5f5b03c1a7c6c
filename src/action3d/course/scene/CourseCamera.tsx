import { useFrame } from '@react-three/fiber';
import { useEffect, useMemo } from 'react';
import { type PerspectiveCamera, Vector3 } from 'three';
import type { CourseRun } from '../state.ts';
import { between } from './between.ts';
import { blocksOf, freeView, takeView } from './free-view.ts';

const CAMERA = { up: 2.9, back: 6.4, slideBack: 5.6, fov: 55, slideFov: 62 } as const;
/** Degrees added on an upright phone, which would otherwise show only the road. */
const UPRIGHT_MORE = 12;

/** How much lower the camera looks while a card covers half of the picture, or more if upright. */
const CARD_ROOM = { wide: 3.2, upright: 6 } as const;

interface CourseCameraProps {
  run: CourseRun;
  isUpright: boolean;
  isUnderCard: boolean;
}

/** Follows the hero; its height is measured from the ground on which the hero stood last. */
export function CourseCamera({ run, isUpright, isUnderCard }: CourseCameraProps) {
  const eye = useMemo(
    () => ({ at: new Vector3(), look: new Vector3(), floor: 0, lift: 0, share: 1 }),
    [],
  );
  const blocks = useMemo(() => blocksOf(run.level), [run]);
  const isCalm = useMemo(() => matchMedia('(prefers-reduced-motion: reduce)').matches, []);
  useEffect(() => {
    const [x, y, z] = run.level.spawn;
    eye.at.set(x, y + 3, z + 8);
    eye.look.set(x, 1, z - 4.5);
    Object.assign(eye, { floor: 0, lift: 0, share: 1 });
  }, [run, eye]);
  useFrame(({ camera }, delta) => {
    const { x, y, z } = between(run, run.hero);
    const isSliding = run.hero.slide > 0;
    const share = 1 - 0.002 ** Math.min(0.1, delta);
    eye.floor += (run.hero.floor - eye.floor) * share;
    const height = eye.floor + 0.6 * (y - eye.floor);
    const back = isSliding ? CAMERA.slideBack : CAMERA.back;
    eye.at.x += (0.55 * x - eye.at.x) * share;
    eye.at.y += (height + CAMERA.up - eye.at.y) * 0.8 * share;
    eye.at.z += (z + back - eye.at.z) * share;
    const room = isUnderCard ? CARD_ROOM[isUpright ? 'upright' : 'wide'] : 0;
    eye.look.lerp({ x: 0.6 * x, y: height + 1 - room, z: z - 4.5 }, share);
    const shake = isCalm ? 0 : 0.5 * run.hero.shake ** 2;
    // The camera doesn't follow a falling hero down beside the road.
    const free = y < run.hero.floor - 1 ? eye : freeView(blocks, { x, y, z }, eye.at);
    // Unhurried: what hides the hero for a moment doesn't move the camera.
    eye.lift += (free.lift - eye.lift) * 0.4 * share;
    eye.share += (free.share - eye.share) * 0.4 * share;
    takeView(camera.position, { x, y, z }, eye.at, eye);
    camera.position.x += shake * (Math.random() - 0.5);
    camera.position.y += shake * (Math.random() - 0.5);
    // From higher up it looks further down, or the hero would sink out of the picture.
    camera.lookAt(eye.look.x, eye.look.y - 0.6 * eye.lift, eye.look.z);
    const view = camera as PerspectiveCamera;
    const fov = (isSliding ? CAMERA.slideFov : CAMERA.fov) + (isUpright ? UPRIGHT_MORE : 0);
    if (Math.abs(view.fov - fov) < 0.1) return;
    view.fov += (fov - view.fov) * share;
    view.updateProjectionMatrix();
  });
  return null;
}
