import { useFrame } from '@react-three/fiber';
import { useEffect, useMemo, useRef } from 'react';
import { type Group, type PerspectiveCamera, Vector3 } from 'three';
import { SceneLabel } from '../../../gamekit/SceneLabel.tsx';
import { ContactDiscs } from '../../../models3d/ContactDiscs.tsx';
import { HeroModel } from '../../../models3d/hero/HeroModel.tsx';
import type { HeroLook } from '../../../models3d/hero/look.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import type { CourseWeapon } from '../level-record.ts';
import { HAMMER, PAINT_GUN } from '../models/things.ts';
import type { CourseRun } from '../state.ts';
import { between } from './between.ts';
import { blocksOf, freeView, takeView } from './free-view.ts';

/** The physics keep the hero this far above what it stands on. */
const HOVER = 0.04;
const SHADE = [{ at: [0, 0, 0], scale: 0.6 }] as const;

interface CourseHeroProps {
  run: CourseRun;
  look: HeroLook;
  weapon: CourseWeapon;
  speech?: string;
  /** Where the shadows of the scene are drawn. */
  shadeAt: Vector3;
}

export function CourseHero({ run, look, weapon, speech, shadeAt }: CourseHeroProps) {
  const hero = useRef<Group>(null);
  const shade = useRef<Group>(null);
  const anim = useMemo(() => ({ current: run.anim }), [run]);
  useFrame(() => {
    const { x, y, z } = between(run, run.hero);
    const { floor } = run.hero;
    hero.current!.position.set(x, y - HOVER, z);
    // While the hero is in the air, the shade shows where it will land.
    shade.current!.position.set(x, floor + 0.02, z);
    shade.current!.visible = y > floor - 0.3;
    // The sun comes from the upper left, so the shadow of high roads falls further away.
    shadeAt.set(x + 0.43 * floor, 0, z - 3 - 0.43 * floor);
  });
  return (
    <>
      <group ref={shade}>
        <ContactDiscs places={SHADE} />
      </group>
      <group ref={hero}>
        <HeroModel look={look} anim={anim} />
        <HeldWeapon run={run} weapon={weapon} />
        {speech && (
          <SceneLabel position={[0, 2.35, 0]}>
            <p dir="rtl" className="course-bubble hero">
              {speech}
            </p>
          </SceneLabel>
        )}
      </group>
    </>
  );
}

function HeldWeapon({ run, weapon }: { run: CourseRun; weapon: CourseWeapon }) {
  const hand = useRef<Group>(null);
  useFrame(() => {
    if (!hand.current) return;
    const { yaw, slide, hurt, t } = run.anim;
    hand.current.rotation.y = yaw;
    hand.current.position.y = slide > 0 ? -0.05 : 0.2;
    hand.current.visible = hurt <= 0 || Math.floor(18 * t) % 2 === 0;
  });
  return (
    weapon !== 'spin' && (
      <group ref={hand}>
        <group position={[-0.62, 0.55, 0.25]} rotation-z={0.2} scale={0.7}>
          <Model parts={weapon === 'paint' ? PAINT_GUN : HAMMER} />
        </group>
      </group>
    )
  );
}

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
