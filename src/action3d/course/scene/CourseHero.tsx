import { useFrame } from '@react-three/fiber';
import { useMemo, useRef } from 'react';
import type { Group, Vector3 } from 'three';
import { SceneLabel } from '../../../gamekit/SceneLabel.tsx';
import { ContactDiscs } from '../../../models3d/ContactDiscs.tsx';
import { HeroModel } from '../../../models3d/hero/HeroModel.tsx';
import type { HeroLook } from '../../../models3d/hero/look.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { HAMMER, PAINT_GUN } from '../models/things.ts';
import type { CourseRun } from '../state.ts';
import type { CourseWeapon } from '../weapons.ts';
import { between } from './between.ts';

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
