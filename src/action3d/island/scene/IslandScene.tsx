/*
 * Runs the island and draws it. Each frame the rules change `world` in place, and React is not
 * asked to render for that. The robot, the arrows, the crabs, the palms and the light's target are
 * moved by frame callbacks that read `world` directly. Boulders, clams, gates and items come from
 * `snapshot` and change only when the owner renders again with a newer one. The link between the
 * two is `onEvents`, called after the frame's steps when something has happened or the arrow count
 * differs.
 */
import { useFrame } from '@react-three/fiber';
import { useMemo, useRef } from 'react';
import { type Group, Vector3 } from 'three';
import { stepFrame } from '../../../gamekit/frame-steps.ts';
import { GoalLight } from '../../../gamekit/GoalLight.tsx';
import type { HeldFlags } from '../../../gamekit/held-flags.ts';
import { useLedCamera } from '../../../gamekit/use-led-camera.ts';
import { RobotShade } from '../../../models3d/ContactDiscs.tsx';
import { LightRig } from '../../../models3d/LightRig.tsx';
import type { Light } from '../../../models3d/light.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { RobotModel } from '../../../models3d/robot/RobotModel.tsx';
import { SkyDome } from '../../../models3d/SkyDome.tsx';
import { nextGoal } from '../goal.ts';
import { ARROW } from '../models/arrow.ts';
import { groundHeightAt, type IslandInput, stepIsland } from '../rules.ts';
import type { IslandEvent, IslandWorld } from '../state.ts';
import { CodeLineItem } from './CodeLineItem.tsx';
import { IslandDecor } from './Decor.tsx';
import { HiddenMark } from './HiddenMark.tsx';
import { IslandPalms } from './Palms.tsx';
import {
  IslandBoulderModel,
  IslandClamModel,
  IslandCrabModel,
  IslandGateModel,
} from './pieces.tsx';
import { IslandSea } from './Sea.tsx';

/**
 * Background, fog and the horizon of the sky dome share this colour, so that distant things fade
 * into the sky without an edge. Change it here and not in one of them.
 */
const HAZE = '#cfeef7';

const LIGHT: Light = {
  sun: '#fff3d6',
  sunPower: 1.6,
  sunFrom: [12, 16, 8],
  sky: '#fff8e1',
  ground: '#d3a869',
  skyPower: 0.8,
  fillPower: 0.45,
  tint: 0.35,
};

interface IslandSceneProps {
  /** Stepped in place, frame by frame. */
  world: IslandWorld;
  input: HeldFlags<keyof IslandInput>;
  /** The world as the screen last saw it: what seldom changes is drawn from it. */
  snapshot: IslandWorld;
  /** Called after a frame in which something has happened or an arrow was shot. */
  onEvents: (events: readonly IslandEvent[]) => void;
}

/**
 * `snapshot.crabs` and `world.crabs` must keep the same order and length: each crab takes `alive`
 * from the snapshot and its live position from the world entry with the same index.
 */
export function IslandScene({ world, input, snapshot, onEvents }: IslandSceneProps) {
  // Jump and shoot as they were held at the step before. The rules get them beside the present
  // ones, which is what it takes to tell a new press from a key that stays down. A ref holds them,
  // so that writing them causes no render.
  const previous = useRef({ jump: false, shoot: false });
  // One vector for the whole visit, moved in place every frame, so the light rig keeps the same
  // target object and no render is needed. A new one is made only when `world` is replaced.
  const heroAt = useMemo(() => new Vector3(world.hero.x, 0, world.hero.z), [world]);
  useFrame((_, delta) => {
    stepFrame(delta, (dt) => {
      stepIsland(world, input.held, dt, previous.current);
      // Stored inside the step, not after the frame: should one frame take several steps, the
      // second already sees the key as held, and one press doesn't count twice.
      previous.current = { jump: input.held.jump, shoot: input.held.shoot };
    });
    // Comes after the steps, since they are what reads `input.held`.
    input.seen();
    heroAt.set(world.hero.x, 0, world.hero.z);
    // The arrow count is compared as well because a shot need not leave an event. With 9 arrows in
    // the world and 10 in the snapshot the callback runs with an empty list, and it does so each
    // frame until a newer snapshot arrives.
    if (world.events.length > 0 || world.vars.tir !== snapshot.vars.tir) {
      // `splice(0)` empties the world's own array and hands over a new one, so no event is
      // reported twice and later steps can't change what the receiver holds.
      onEvents(world.events.splice(0));
    }
  });
  const goal = nextGoal(snapshot);
  return (
    <>
      <color attach="background" args={[HAZE]} />
      <fog attach="fog" args={[HAZE, 30, 90]} />
      <SkyDome top="#5cc0f0" horizon={HAZE} land="#4fb3a6" />
      <LightRig light={LIGHT} target={heroAt} reach={20} />
      <IslandSea />
      <IslandDecor />
      <IslandPalms hero={world.hero} />
      {snapshot.boulders.map((boulder) => (
        <IslandBoulderModel key={boulder.id} {...boulder} />
      ))}
      {snapshot.clams.map((clam) => (
        <IslandClamModel key={clam.id} {...clam} />
      ))}
      {snapshot.gates.map((gate) => (
        <IslandGateModel key={gate.id} {...gate} />
      ))}
      {snapshot.crabs.map(({ id, alive }, index) => (
        <IslandCrabModel key={id} crab={world.crabs[index]!} alive={alive} />
      ))}
      {snapshot.items.map((item) => (
        <CodeLineItem key={item.id} item={item} />
      ))}
      {goal && <GoalLight {...goal} />}
      <IslandArrows world={world} />
      <IslandRobot world={world} />
      <HiddenMark hero={world.hero} />
    </>
  );
}

/** Nobody shoots more than this while the first one is still flying. */
const MOST_ARROWS = 10;

/**
 * Draws the arrows from a fixed set of models, so that shooting mounts nothing. Model 0 shows
 * `world.arrows[0]`, and so on; models without an arrow are hidden. When an arrow leaves the list,
 * the others move to other models, which nobody sees, as all are alike and are placed anew each
 * frame. Arrows beyond `MOST_ARROWS` would fly undrawn.
 */
function IslandArrows({ world }: { world: IslandWorld }) {
  const pool = useRef<Group>(null);
  useFrame(() => {
    pool.current!.children.forEach((model, index) => {
      const arrow = world.arrows[index];
      model.visible = arrow !== undefined;
      if (!arrow) return;
      model.position.set(arrow.x, arrow.y, arrow.z);
      // Takes x before z, because a turn of 0 looks along z: an arrow with dx 1 and dz 0 gets a
      // quarter turn, towards x.
      model.rotation.y = Math.atan2(arrow.dx, arrow.dz);
    });
  });
  return (
    <group ref={pool}>
      {Array.from({ length: MOST_ARROWS }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <Model key={index} parts={ARROW} visible={false} castShadow={false} />
      ))}
    </group>
  );
}

/** How a running robot bobs and how a jumping one stretches. */
function poseOf({ hero }: IslandWorld, time: number): { bob: number; stretch: number } {
  // Slow drifting counts as standing: vx 0.3 and vz 0.4 make a speed of 0.5, which gives no bob.
  const runs = Math.hypot(hero.vx, hero.vz) > 0.6;
  // The absolute value keeps the bob between 0 and 0.18, so the robot never dips below its ground
  // height.
  const bob = runs && hero.ground ? 0.18 * Math.abs(Math.sin(10 * time)) : 0;
  // On the ground the robot is squeezed slightly at the top of its bob, to 0.964 at 0.18. In the
  // air it stretches while rising and shrinks while falling: vy 10 gives 1.12, while vy 20 would
  // give 1.24 and is held at 1.18 below.
  const stretch = hero.ground ? 1 - 0.2 * bob : 1 + 0.012 * hero.vy;
  return { bob, stretch: Math.min(1.18, Math.max(0.8, stretch)) };
}

/** The child's robot, and the camera that follows it. */
function IslandRobot({ world }: { world: IslandWorld }) {
  const robot = useRef<Group>(null);
  const shade = useRef<Group>(null);
  useFrame(({ clock }) => {
    const { hero } = world;
    const { x, y, z } = hero;
    const { bob, stretch } = poseOf(world, clock.elapsedTime);
    robot.current!.position.set(x, y + bob, z);
    robot.current!.rotation.y = hero.facing;
    robot.current!.scale.y = stretch;
    // While the robot is in the air, the shade shows where it will land.
    shade.current!.position.set(x, groundHeightAt(x, z, world) + 0.03, z);
  });
  // The offsets are fixed in the world and don't turn with the hero, so z always runs towards the
  // viewer. For a hero at the origin the camera is at [0, 7.5, 10] and looks at [0, 0.8, -2.5], a
  // point beyond the hero, which leaves more room to see what lies ahead.
  useLedCamera([0, 0.6, 0], () => {
    const { x, y, z } = world.hero;
    return { from: [x, y + 7.5, z + 10], at: [x, y + 0.8, z - 2.5] };
  });
  return (
    <>
      <RobotShade ref={shade} />
      <group ref={robot}>
        <RobotModel />
      </group>
    </>
  );
}
