import { useFrame } from '@react-three/fiber';
import { type ReactNode, useRef } from 'react';
import type { Group } from 'three';
import { RobotShade } from '../../../models3d/ContactDiscs.tsx';
import { Model } from '../../../models3d/parts/Model.tsx';
import { RobotModel } from '../../../models3d/robot/RobotModel.tsx';
import { type RunnerLevelConfig, runnerMode } from '../level-record.ts';
import { CAT, CAT_TAIL } from '../models/figures.ts';
import {
  BLASTER,
  DIVE_GEAR,
  HOLSTERED_KNIFE,
  JET_FLAMES,
  JETPACK,
  KNIFE_SIDE,
} from '../models/gear.ts';
import { runnerFloorAt } from '../road.ts';
import type { RunnerState } from '../state.ts';
import { BubbleTrail } from './BubbleTrail.tsx';
import { VehicleRig } from './VehicleRig.tsx';

const clamp = (value: number, most: number) => Math.min(most, Math.max(-most, value));

interface RunnerProps {
  g: RunnerState;
  cfg: RunnerLevelConfig;
  hasGun: boolean;
  hasKnife: boolean;
  hasJetpack: boolean;
}

/** How the body leans forwards and backwards. */
function pitchOf({ vy, thrusting, grounded }: RunnerState, cfg: RunnerLevelConfig): number {
  const mode = runnerMode(cfg);
  if (mode === 'swim') return -1.05 - clamp(0.08 * vy, 0.3);
  if (mode === 'jetpack') return thrusting ? -0.14 : -clamp(0.02 * vy, 0.2);
  return cfg.vehicle && !grounded ? -clamp(0.03 * vy, 0.25) : 0;
}

/** The child's robot with all its gear, seen from behind. */
export function Runner({ g, cfg, hasGun, hasKnife, hasJetpack }: RunnerProps) {
  const runner = useRef<Group>(null);
  const body = useRef<Group>(null);
  const shade = useRef<Group>(null);
  const mode = runnerMode(cfg);
  useFrame(({ clock }) => {
    const { px, py, pz, vy, lean, invuln, grounded } = g;
    runner.current!.position.set(px, py + (mode === 'swim' ? 0.45 : 0), pz);
    const isHidden =
      g.phase === 'play' && invuln > 0 && Math.floor(14 * clock.elapsedTime) % 2 === 0;
    runner.current!.visible = !isHidden;
    body.current!.rotation.set(pitchOf(g, cfg), 0, -lean);
    const stretches = !cfg.vehicle && !grounded && mode !== 'swim';
    body.current!.scale.y = 1 + (stretches ? Math.min(0.16, 0.012 * Math.abs(vy)) : 0);
    const floor = runnerFloorAt(cfg, pz, py + 0.01);
    shade.current!.visible = Number.isFinite(floor);
    if (Number.isFinite(floor)) shade.current!.position.set(px, floor + 0.03, pz);
  });

  const gear = (
    <>
      {g.char === 'cat' ? <CatRunner /> : <RobotModel facing={Math.PI} />}
      {hasGun && <Model parts={BLASTER} />}
      {hasKnife && <Model parts={HOLSTERED_KNIFE} position-x={KNIFE_SIDE[g.char]} />}
    </>
  );
  return (
    <>
      <group ref={shade}>
        <RobotShade />
        <OwnRing radius={cfg.vehicle ? 1.1 : 0.62} />
      </group>
      <group ref={runner}>
        <group ref={body}>
          {cfg.vehicle ? (
            <VehicleRig kind={cfg.vehicle} g={g}>
              {gear}
            </VehicleRig>
          ) : (
            <group scale={0.85}>
              {gear}
              {mode === 'swim' && <Model parts={DIVE_GEAR} />}
              {hasJetpack && <Jetpack g={g} />}
            </group>
          )}
        </group>
        {mode === 'swim' && <BubbleTrail g={g} />}
      </group>
    </>
  );
}

/** Tells the child's robot from the road, whatever colours both have. */
const OwnRing = ({ radius }: { radius: number }) => (
  <mesh position-y={0.02} rotation-x={-Math.PI / 2}>
    <ringGeometry args={[radius, radius + 0.1, 40]} />
    <meshBasicMaterial color="#7c3aed" transparent opacity={0.75} depthWrite={false} />
  </mesh>
);

function Jetpack({ g }: { g: RunnerState }) {
  const flames = useRef<Group>(null);
  useFrame(({ clock }) => {
    const time = clock.elapsedTime;
    const across = 0.8 + 0.2 * Math.sin(45 * time);
    flames.current!.visible = g.thrusting;
    flames.current!.scale.set(across, 1 + 0.25 * Math.sin(30 * time), across);
  });
  return (
    <>
      <Model parts={JETPACK} />
      <Model
        ref={flames}
        parts={JET_FLAMES}
        position={[0, 0.18, 0.32]}
        castShadow={false}
        visible={false}
      />
    </>
  );
}

function CatRunner(): ReactNode {
  const tail = useRef<Group>(null);
  useFrame(({ clock }) => {
    tail.current!.rotation.x = 0.5 + 0.25 * Math.sin(4 * clock.elapsedTime);
  });
  return (
    <>
      <Model parts={CAT} />
      <Model ref={tail} parts={CAT_TAIL} position={[0, 0.5, 0.3]} />
    </>
  );
}
