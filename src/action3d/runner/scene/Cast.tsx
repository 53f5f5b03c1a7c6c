import { useFrame } from '@react-three/fiber';
import { useMemo, useRef } from 'react';
import type { Group, Object3D } from 'three';
import { cageParts } from '../../../models3d/critters/cage-parts.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { MovingInstances } from '../../../models3d/parts/MovingInstances.tsx';
import type { InstancePlace, Part } from '../../../models3d/parts/part.ts';
import {
  isFlyingMode,
  type RunnerFigures,
  type RunnerLevelConfig,
  runnerMode,
} from '../level-record.ts';
import { figuresOf } from '../models/figures.ts';
import { bossZ } from '../road.ts';
import type { RunnerState } from '../state.ts';
import type { RunnerTheme } from '../themes.ts';

interface CastProps {
  g: RunnerState;
  cfg: RunnerLevelConfig;
  colors: RunnerTheme;
  freed: number;
  isBossUp: boolean;
}

type FiguresProps = Pick<CastProps, 'g' | 'cfg'> & { figures: RunnerFigures };

/** Everyone and everything met on the road. */
export function Cast({ g, cfg, colors, freed, isBossUp }: CastProps) {
  const figures = useMemo(() => figuresOf(cfg, colors), [cfg, colors]);
  const cast = { g, cfg, figures };
  return (
    <>
      <Coins {...cast} />
      <Enemies {...cast} />
      <Cages g={g} cfg={cfg} colors={colors} />
      <Captives {...cast} freed={freed} />
      <Friend {...cast} />
      <Boss {...cast} isUp={isBossUp} />
    </>
  );
}

const places = (things: readonly { x: number; y?: number; z: number }[]): InstancePlace[] =>
  things.map(({ x, y = 0, z }) => ({ at: [x, y, z] }));

const hide = (one: Object3D) => one.scale.setScalar(0);

function Coins({ g, cfg, figures }: FiguresProps) {
  const start = useMemo(() => places(cfg.coins), [cfg]);
  return (
    <MovingInstances
      parts={figures.coin}
      places={start}
      pose={(one, index, time) => {
        const { x, y, z } = cfg.coins[index]!;
        // A coin left behind would hide the runner from the camera.
        if (g.coins[index] || z > g.pz + 1.5) return void hide(one);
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

function Enemies({ g, cfg, figures }: FiguresProps) {
  const start = useMemo(() => places(cfg.enemies), [cfg]);
  const flies = isFlyingMode(runnerMode(cfg));
  return (
    <MovingInstances
      parts={figures.enemy}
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

function Cages({ g, cfg, colors }: Pick<CastProps, 'g' | 'cfg' | 'colors'>) {
  const cage = useMemo(() => cageParts(colors.cage), [colors]);
  const start = useMemo(() => places(cfg.rescues), [cfg]);
  return (
    <MovingInstances
      parts={cage}
      places={start}
      pose={(one, index) => {
        const { x, z } = cfg.rescues[index]!;
        one.position.set(x, 0, z);
        one.scale.setScalar(g.freed[index] ? 0 : 1);
      }}
    />
  );
}

/** They wait in their cages. A freed one shines there, and a second copy runs behind the child. */
function Captives({ freed, ...cast }: FiguresProps & { freed: number }) {
  const { g, cfg, figures } = cast;
  const alike = useMemo(() => {
    const groups = new Map<readonly Part[], number[]>();
    figures.captives.forEach((parts, cage) => {
      groups.set(parts, [...(groups.get(parts) ?? []), cage]);
    });
    return [...groups];
  }, [figures]);
  return (
    <>
      {alike.map(([parts, cages]) => (
        <AlikeCaptives key={cages[0]} {...cast} parts={parts} cages={cages} />
      ))}
      {freed > 0 &&
        cfg.rescues.map(
          ({ x, z }, cage) =>
            g.freed[cage] && (
              <Model key={z} parts={figures.captives[cage]!} position={[x, 0, z]} glow />
            ),
        )}
    </>
  );
}

interface AlikeProps {
  g: RunnerState;
  cfg: RunnerLevelConfig;
  parts: readonly Part[];
  /** The indexes of their cages. */
  cages: readonly number[];
}

function AlikeCaptives({ g, cfg, parts, cages }: AlikeProps) {
  const start = useMemo(() => places(cages.map((cage) => cfg.rescues[cage]!)), [cfg, cages]);
  return (
    <MovingInstances
      parts={parts}
      places={start}
      pose={(one, index, time) => {
        const cage = cages[index]!;
        const { x, z } = cfg.rescues[cage]!;
        const place = g.followers.findIndex((follower) => follower.cage === cage);
        if (place < 0) {
          one.position.set(x, 0, z);
          one.rotation.set(0, 0, 0);
          one.scale.setScalar(1);
          return;
        }
        const { fx, fz } = g.followers[place]!;
        one.position.set(fx, 0.14 * Math.abs(Math.sin(5 * time + 0.9 * place)), fz);
        one.rotation.set(0, Math.PI, 0);
        one.scale.setScalar(0.8);
      }}
    />
  );
}

function Friend({ g, figures }: FiguresProps) {
  const friend = useRef<Group>(null);
  useFrame(({ clock }) => {
    const { visible, position } = friend.current!;
    if (visible !== g.friendT > 0) friend.current!.visible = g.friendT > 0;
    const hop = 0.15 * Math.abs(Math.sin(6 * clock.elapsedTime));
    position.set(g.friendX, g.friendY + hop, g.friendZ);
  });
  return (
    <group ref={friend} visible={false}>
      <Model parts={figures.friend} rotation-y={Math.PI} glow />
    </group>
  );
}

/** It glows until it is beaten. */
function Boss({ g, cfg, figures, isUp }: FiguresProps & { isUp: boolean }) {
  const boss = useRef<Group>(null);
  const { scale = 1.8 } = cfg.boss;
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
      <Model parts={figures.boss} glow={isUp} />
    </group>
  );
}
