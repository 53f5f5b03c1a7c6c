import { useFrame } from '@react-three/fiber';
import { useMemo, useRef } from 'react';
import type { Group, Object3D } from 'three';
import { CRITTERS } from '../../../models3d/critters/bodies.ts';
import { Critter } from '../../../models3d/critters/Critter.tsx';
import { cageParts } from '../../../models3d/critters/cage-parts.ts';
import { looksAngry } from '../../../models3d/critters/kinds.ts';
import { MovingInstances } from '../../../models3d/parts/MovingInstances.tsx';
import type { InstancePlace } from '../../../models3d/parts/part.ts';
import { isFlyingMode, type RunnerLevelConfig, runnerMode } from '../level.ts';
import { coinParts } from '../models/coins.ts';
import { bossZ, type RunnerState } from '../state.ts';
import type { RunnerTheme } from '../themes.ts';

interface CastProps {
  g: RunnerState;
  cfg: RunnerLevelConfig;
  colors: RunnerTheme;
}

/** Whoever is met on the road, and what lies there. */
export const Cast = ({ freed, ...cast }: CastProps & { freed: number }) => (
  <>
    <Coins {...cast} />
    <Enemies {...cast} />
    <Captives {...cast} freed={freed} />
    <Followers {...cast} />
    <Friend {...cast} />
    <Boss {...cast} />
  </>
);

const places = (things: readonly { x: number; y?: number; z: number }[]): InstancePlace[] =>
  things.map(({ x, y = 0, z }) => ({ at: [x, y, z] }));

const hide = (one: Object3D) => one.scale.setScalar(0);

function Coins({ g, cfg, colors }: CastProps) {
  const parts = useMemo(() => coinParts(cfg.theme, colors), [cfg, colors]);
  const start = useMemo(() => places(cfg.coins), [cfg]);
  return (
    <MovingInstances
      parts={parts}
      places={start}
      pose={(one, index, time) => {
        if (g.coins[index]) return void hide(one);
        const { x, y, z } = cfg.coins[index]!;
        one.position.set(x, y + 0.07 * Math.sin(2.2 * time + index), z);
        one.rotation.set(0, 1.8 * time, 0);
        one.scale.setScalar(1);
      }}
    />
  );
}

function bobOf(index: number, isChaser: boolean, flies: boolean, time: number): number {
  if (flies) return 0.18 * Math.sin(2 * time + index);
  return isChaser
    ? 0.14 * Math.abs(Math.sin(7 * time + index))
    : 0.08 * Math.abs(Math.sin(2.4 * time + index));
}

function Enemies({ g, cfg }: CastProps) {
  const start = useMemo(() => places(cfg.enemies), [cfg]);
  const flies = isFlyingMode(runnerMode(cfg));
  const mood = looksAngry(cfg.enemyKind) ? 'angry' : 'calm';
  return (
    <MovingInstances
      parts={CRITTERS[cfg.enemyKind][mood]}
      places={start}
      pose={(one, index, time) => {
        const { hp, x, y, z, kind } = g.enemies[index]!;
        if (hp <= 0) return void hide(one);
        one.position.set(x, y + bobOf(index, kind === 'melee', flies, time), z);
        one.rotation.set(0, Math.atan2(g.px - x, Math.max(1, g.pz - z)), 0);
        one.scale.setScalar(1);
      }}
    />
  );
}

/** They wait in their cages; once free they shine. */
function Captives({ g, cfg, colors, freed }: CastProps & { freed: number }) {
  const cage = useMemo(() => cageParts(colors.cage), [colors]);
  const start = useMemo(() => places(cfg.rescues), [cfg]);
  const stand = (scale: (isFree: boolean) => number) => (one: Object3D, index: number) => {
    const { x, z } = cfg.rescues[index]!;
    one.position.set(x, 0, z);
    one.scale.setScalar(scale(g.freed[index]!));
  };
  return (
    <>
      <MovingInstances parts={cage} places={start} pose={stand((isFree) => (isFree ? 0 : 1))} />
      <MovingInstances
        parts={CRITTERS[cfg.rescueKind].calm}
        places={start}
        pose={stand((isFree) => (isFree ? 0 : 1))}
      />
      {freed > 0 &&
        cfg.rescues.map(
          ({ x, z }, index) =>
            g.freed[index] && <Critter key={z} kind={cfg.rescueKind} position={[x, 0, z]} glow />,
        )}
    </>
  );
}

function Followers({ g, cfg }: CastProps) {
  const start = useMemo(() => places(cfg.rescues), [cfg]);
  return (
    <MovingInstances
      parts={CRITTERS[cfg.rescueKind].calm}
      places={start}
      pose={(one, index, time) => {
        const follower = g.followers[index];
        if (!follower) return void hide(one);
        const hop = 0.14 * Math.abs(Math.sin(5 * time + 0.9 * index));
        one.position.set(follower.fx, hop, follower.fz);
        one.rotation.set(0, Math.PI, 0);
        one.scale.setScalar(0.8);
      }}
    />
  );
}

function Friend({ g, cfg }: CastProps) {
  const friend = useRef<Group>(null);
  useFrame(({ clock }) => {
    const { visible, position } = friend.current!;
    if (visible !== g.friendT > 0) friend.current!.visible = g.friendT > 0;
    const hop = 0.15 * Math.abs(Math.sin(6 * clock.elapsedTime));
    position.set(g.friendX, g.friendY + hop, g.friendZ);
  });
  return (
    <group ref={friend} visible={false}>
      <Critter kind={cfg.rescueKind} facing={Math.PI} glow />
    </group>
  );
}

function Boss({ g, cfg }: CastProps) {
  const boss = useRef<Group>(null);
  const { kind, scale = 1.8 } = cfg.boss;
  useFrame(({ clock }) => {
    const time = clock.elapsedTime;
    const { position, rotation } = boss.current!;
    if (g.bossHp > 0) {
      position.x = g.bossX;
      position.y = g.bossY + 0.25 + 0.18 * Math.sin(3 * time);
      rotation.y = Math.atan2(g.px - g.bossX, Math.max(2, g.pz - bossZ(cfg)));
      boss.current!.scale.setScalar(scale * (1 + 2.2 * Math.max(0, g.bossHitT)));
    } else {
      position.x = 0.35 * Math.sin(9 * time);
      position.y = 0.3 * Math.abs(Math.sin(8 * time));
      boss.current!.scale.setScalar(scale);
    }
  });
  return (
    <group ref={boss} position={[0, 0, bossZ(cfg)]} scale={scale}>
      <Critter kind={kind} mood="angry" />
    </group>
  );
}
