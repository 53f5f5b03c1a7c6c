/*
 * Draws the clams, crabs, boulders and gates that play can change. Their props say which state
 * they are in, and frame callbacks move the groups towards that state through refs, without
 * rendering. Clams and gates ease between two poses, and a boulder shakes when its `hp` differs
 * from the last one seen. Only the crab reads a live object each frame; the others wait for new
 * props.
 */
import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { eased } from '../../../gamekit/frame-steps.ts';
import { ContactDiscs } from '../../../models3d/ContactDiscs.tsx';
import { Model } from '../../../models3d/parts/Model.tsx';
import { CLAM_ABOVE, CLAM_BELOW, CLAM_HINGE, CRAB, CRAB_FLIPPED } from '../models/animals.ts';
import { BOULDER_BY_HP } from '../models/boulder.ts';
import { GATE_BOARD, GATE_DOOR, GATE_HINGE, GATE_POSTS } from '../models/gate.ts';
import type { IslandBoulder, IslandClam, IslandCrab, IslandGate } from '../state.ts';

/** What changes on the island, as the screen last saw it. */

const CLAM_OPEN = -1.9;

/**
 * The lid starts shut and eases to its pose, so a clam that is already open when it mounts is seen
 * to open.
 */
export function IslandClamModel({ pos, facing, open }: IslandClam) {
  const shell = useRef<Group>(null);
  useFrame((_, delta) => {
    const { rotation } = shell.current!;
    rotation.x = eased(rotation.x, open ? CLAM_OPEN : 0, 0.12, delta);
  });
  return (
    <group position={[pos.x, 0, pos.z]} rotation-y={facing}>
      <Model parts={CLAM_BELOW} glow={open} />
      <group ref={shell} position={[0, CLAM_HINGE.height, CLAM_HINGE.back]}>
        <Model parts={CLAM_ABOVE} />
      </group>
    </group>
  );
}

/** The height of a flipped crab, which lies on its back where it was hit. */
const ON_ITS_BACK = 0.66;

/** It follows the live crab, which the rules move. */
export function IslandCrabModel({ crab, alive }: { crab: IslandCrab; alive: boolean }) {
  const body = useRef<Group>(null);
  useFrame(({ clock }) => {
    const { position, rotation } = body.current!;
    // Stays between 0 and 0.05, so a walking crab never sinks into the sand.
    const hop = 0.05 * Math.abs(Math.sin(9 * clock.elapsedTime));
    position.set(crab.pos.x, alive ? hop : ON_ITS_BACK, crab.pos.z);
    // Crabs walk sideways.
    rotation.set(alive ? 0 : Math.PI, -crab.dir, 0);
  });
  return (
    <group ref={body}>
      <Model parts={alive ? CRAB : CRAB_FLIPPED} />
    </group>
  );
}

const SHAKE_SECONDS = 0.35;
/** For a boulder of radius 1. */
const BOULDER_SHADE = [{ at: [0, 0.015, 0], scale: 1.5 }] as const;

export function IslandBoulderModel({ pos, r, hp }: IslandBoulder) {
  const rock = useRef<Group>(null);
  // The `hp` last seen and when it changed. The infinite past makes the age of a new boulder
  // infinite, so it doesn't shake before its first hit.
  const last = useRef({ hp, hitAt: Number.NEGATIVE_INFINITY });
  useFrame(({ clock }) => {
    if (last.current.hp !== hp) last.current = { hp, hitAt: clock.elapsedTime };
    const age = clock.elapsedTime - last.current.hitAt;
    // The swing fades evenly, from at most 0.0875 to nothing at 0.35 seconds, so the boulder comes
    // to rest at its place without a jump.
    const shift = age < SHAKE_SECONDS ? Math.sin(60 * age) * (SHAKE_SECONDS - age) * 0.25 : 0;
    // Without parts for its `hp` the boulder draws nothing and the ref is null, yet this callback
    // goes on running; hence the question marks.
    rock.current?.position.setX(pos.x + shift);
    rock.current?.rotation.set(0, 0, 0.4 * shift);
  });
  const parts = BOULDER_BY_HP[hp];
  return (
    parts && (
      <group ref={rock} position={[pos.x, 0, pos.z]}>
        <Model parts={parts} receiveShadow />
        <group scale={[r, 1, r]}>
          <ContactDiscs places={BOULDER_SHADE} />
        </group>
      </group>
    )
  );
}

/** An open gate's free end sinks into the sand, and most of the door with it. */
const DOOR_OPEN = -1.25;
/**
 * How far the hinge drops per radian of swing: fully open, 0.6 times -1.25 lowers it by 0.75.
 */
const DOOR_SINKS = 0.6;

export function IslandGateModel({ pos, facing, open }: IslandGate) {
  const door = useRef<Group>(null);
  useFrame((_, delta) => {
    const { position, rotation } = door.current!;
    rotation.z = eased(rotation.z, open ? DOOR_OPEN : 0, 0.08, delta);
    // Worked out from the eased angle instead of being eased itself, so sinking and swinging can't
    // get out of step.
    position.y = GATE_HINGE.height + DOOR_SINKS * rotation.z;
  });
  // The minus is needed because a positive turn about y carries the x axis towards negative z,
  // while `facing` counts towards positive z. With a facing of a quarter turn the gate thus spans
  // along positive z.
  return (
    <group position={[pos.x, 0, pos.z]} rotation-y={-facing}>
      <Model parts={GATE_POSTS} glow={open} />
      {!open && <Model parts={GATE_BOARD} />}
      <group ref={door} position={[GATE_HINGE.side, GATE_HINGE.height, 0]}>
        <Model parts={GATE_DOOR} />
      </group>
    </group>
  );
}
