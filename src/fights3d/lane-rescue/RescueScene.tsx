import { useFrame } from '@react-three/fiber';
import { useMemo, useRef } from 'react';
import type { Group } from 'three';
import { eased, stepFrame } from '../../gamekit/frame-steps.ts';
import type { HeldFlags } from '../../gamekit/held-flags.ts';
import { ChessPiece } from '../../models3d/chess/ChessPiece.tsx';
import { Critter } from '../../models3d/critters/Critter.tsx';
import { Model } from '../../models3d/parts/Model.tsx';
import { useFightLead } from '../scene/FightCamera.tsx';
import { FightPlace } from '../scene/FightPlace.tsx';
import { FightRobot } from '../scene/FightRobot.tsx';
import { arenaGround } from '../scene/grounds.ts';
import { Shots } from '../scene/Shots.tsx';
import { FOE_SHOT, ROBOT_SHOT } from '../scene/shot-models.ts';
import type { LaneSkin } from './levels.ts';
import { LaneSideScenery } from './RescueScenery.tsx';
import {
  ALERTED_HAT,
  ALERTED_LAMP,
  CAGE_POSTS,
  CALM_HAT,
  CALM_LAMP,
  CAPTIVE_RING,
  KING_ORB,
  laneRoad,
  NOISE_RING,
} from './rescue-parts.ts';
import {
  LANE_CAGE_Z,
  LANE_VILLAIN_Z,
  type LaneInput,
  lanePlayerZ,
  NOISE_SECONDS,
  SPAWN_SECONDS,
  updateLaneFight,
} from './rules.ts';
import type { LaneFightState } from './state.ts';
import { LANE_PALETTES } from './themes.ts';

const LIGHT = { sunFrom: [5, 13, 8], sunPower: 1.25, skyPower: 0.7, fillPower: 0.55 } as const;

interface LaneFightSceneProps {
  g: LaneFightState;
  input: HeldFlags<keyof LaneInput>;
  /** The fight pauses while something covers it. */
  waits: boolean;
  /** The guards look as if they knew of the player. */
  alerted: boolean;
  skin: LaneSkin;
  /** Called after every frame. */
  onFrame: () => void;
}

export function LaneFightScene({ g, input, waits, alerted, skin, onFrame }: LaneFightSceneProps) {
  const palette = LANE_PALETTES[skin.theme];
  const road = useMemo(() => laneRoad(palette), [palette]);
  useFrame(({ clock }, delta) => {
    if (!waits) {
      stepFrame(delta, (dt) => updateLaneFight(g, input.held, dt, clock.elapsedTime, () => {}));
    }
    input.seen();
    onFrame();
  });
  useFightLead([0, 1, 0], () => ({
    from: [0.35 * g.px, 5.6, lanePlayerZ(g) + 7.2],
    at: [0.2 * g.px, 1, lanePlayerZ(g) - 4],
  }));
  return (
    <>
      <FightPlace
        colors={palette}
        light={LIGHT}
        haze={[20, 48]}
        ground={arenaGround(skin.theme)}
        hillsFrom={26}
      />
      <Model parts={road} position={[0, -0.18, 0]} castShadow={false} receiveShadow />
      <LaneSideScenery theme={skin.theme} />
      <Captive g={g} kind={skin.captive} />
      <Villain g={g} kind={skin.villain} />
      {g.fakes.map((guard, index) => (
        <Guard key={guard.patrolPhase} g={g} index={index} alerted={alerted} kind={skin.enemy} />
      ))}
      <Noise g={g} />
      <FightRobot
        fighter={g}
        depth={() => lanePlayerZ(g)}
        input={input.held}
        isFighting={g.over === 'none'}
        size={() => (g.sneaking ? 0.86 : 1)}
      />
      <Shots pool={g.pShots} parts={ROBOT_SHOT} />
      <Shots pool={g.eShots} parts={FOE_SHOT} />
    </>
  );
}

interface GuardProps {
  g: LaneFightState;
  index: number;
  alerted: boolean;
  kind: LaneSkin['enemy'];
}

function Guard({ g, index, alerted, kind }: GuardProps) {
  const figure = useRef<Group>(null);
  useFrame(({ clock }, delta) => {
    const guard = g.fakes[index]!;
    const { position, rotation, scale } = figure.current!;
    figure.current!.visible = guard.alive;
    if (!guard.alive) return;
    const time = clock.elapsedTime;
    const risen = Math.min(1, Math.max(0, 1 - guard.spawnT / SPAWN_SECONDS));
    const bob = guard.alerted
      ? 0.18 * Math.abs(Math.sin(8 * time + guard.patrolPhase))
      : 0.05 * Math.sin(1.6 * time + guard.patrolPhase);
    position.set(guard.x, -0.4 + 0.4 * risen + bob, guard.z);
    rotation.y = Math.atan2(g.px - guard.x, lanePlayerZ(g) - guard.z);
    const size = 1.7 * (guard.alerted ? 1.04 : 1) * (guard.flash > 0 ? 1.12 : 1);
    scale.setScalar(eased(scale.x, size, 0.25, delta));
  });
  return (
    <group ref={figure} scale={1.7} visible={false}>
      <LaneGuardModel alerted={alerted} kind={kind} />
    </group>
  );
}

export const LaneGuardModel = ({ alerted, kind }: Pick<GuardProps, 'alerted' | 'kind'>) => (
  <>
    {kind === 'chessPawn' ? (
      <>
        <ChessPiece type="pawn" tone="light" />
        <Model parts={alerted ? ALERTED_HAT : CALM_HAT} />
      </>
    ) : (
      <Critter kind={kind} scale={0.75} mood={alerted ? 'angry' : 'happy'} />
    )}
    <Model
      parts={alerted ? ALERTED_LAMP : CALM_LAMP}
      position={[0, kind === 'chessPawn' ? 1.04 : 1.3, 0]}
      castShadow={false}
    />
  </>
);

/** It lies tired in its cage, and stands up when the guards are gone. */
function Captive({ g, kind }: { g: LaneFightState; kind: LaneSkin['captive'] }) {
  const figure = useRef<Group>(null);
  useFrame(({ clock }, delta) => {
    const { position, rotation, scale } = figure.current!;
    const isFree = g.over === 'won';
    rotation.z = isFree ? 0 : 0.5;
    position.y = isFree ? 0.06 + 0.07 * Math.sin(2 * clock.elapsedTime) : 0;
    scale.setScalar(eased(scale.x, isFree ? 1.7 : 1.5, 0.08, delta));
  });
  return (
    <group position={[0, 0, LANE_CAGE_Z]}>
      <group scale={1.6}>
        <Model parts={CAGE_POSTS} visible={g.over !== 'won'} />
      </group>
      <Model parts={CAPTIVE_RING} position={[0, 0.08, 0]} scale={1.6} castShadow={false} />
      <group ref={figure} scale={1.5}>
        {kind === 'chessPawn' ? (
          <ChessPiece type="pawn" tone="light" glow />
        ) : (
          <Critter kind={kind} scale={0.75} glow mood="happy" />
        )}
      </group>
    </group>
  );
}

const RISE_SECONDS = 1;
const STAND_SECONDS = 2.2;

/** The villain who posted the guards shows up when they are gone, and runs. */
function Villain({ g, kind }: { g: LaneFightState; kind: LaneSkin['villain'] }) {
  const figure = useRef<Group>(null);
  useFrame(({ clock }, delta) => {
    const { position, rotation, scale } = figure.current!;
    figure.current!.visible = g.over === 'won';
    if (g.over !== 'won') return;
    const time = clock.elapsedTime;
    if (g.endT < STAND_SECONDS) {
      const risen = Math.min(1, g.endT / RISE_SECONDS);
      position.set(0, -1.2 + 1.36 * risen, LANE_VILLAIN_Z);
      rotation.y = 0.2 * Math.sin(2 * time);
      scale.setScalar(2);
      return;
    }
    position.x = eased(position.x, -11, 0.05, delta);
    position.z = eased(position.z, -25, 0.05, delta);
    position.y = 0.16 + 0.5 * Math.abs(Math.sin(10 * time));
    rotation.y += 7 * delta;
    scale.setScalar(eased(scale.x, 1, 0.04, delta));
  });
  return (
    <group ref={figure} position={[0, -1.2, LANE_VILLAIN_Z]} scale={2} visible={false}>
      {kind === 'chessKing' ? (
        <>
          <ChessPiece type="king" tone="dark" />
          <Model parts={KING_ORB} castShadow={false} />
        </>
      ) : (
        <Critter kind={kind} mood="angry" />
      )}
    </group>
  );
}

/** How far the last shot was heard. */
function Noise({ g }: { g: LaneFightState }) {
  const ring = useRef<Group>(null);
  useFrame(() => {
    const spread = 1 - g.noise / NOISE_SECONDS;
    ring.current!.visible = g.noise > 0;
    ring.current!.position.set(g.px, 0.05, lanePlayerZ(g));
    ring.current!.scale.set(0.6 + 3.2 * spread, Math.max(0.05, 1 - spread), 0.6 + 3.2 * spread);
  });
  return <Model ref={ring} parts={NOISE_RING} castShadow={false} visible={false} />;
}
