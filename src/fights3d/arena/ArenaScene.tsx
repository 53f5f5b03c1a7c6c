import { useFrame } from '@react-three/fiber';
import { type RefObject, useMemo, useRef } from 'react';
import type { Group } from 'three';
import { eased, stepFrame } from '../../gamekit/frame-steps.ts';
import type { HeldFlags } from '../../gamekit/held-flags.ts';
import { Critter } from '../../models3d/critters/Critter.tsx';
import type { CritterKind } from '../../models3d/critters/kinds.ts';
import { Model } from '../../models3d/parts/Model.tsx';
import { materialsOf } from '../../models3d/parts/materials.ts';
import { ArenaDecor, LAND } from '../scene/ArenaDecor.tsx';
import { arenaFloor } from '../scene/arena-floor.ts';
import { useFightLead } from '../scene/FightCamera.tsx';
import { FightPlace } from '../scene/FightPlace.tsx';
import { FightRobot } from '../scene/FightRobot.tsx';
import { arenaGround } from '../scene/grounds.ts';
import { Shots } from '../scene/Shots.tsx';
import { BUBBLE_SHOT, FOE_SHOT, FRIEND_SHOT, ROBOT_SHOT } from '../scene/shot-models.ts';
import {
  bossRings,
  LAMP_BULB,
  LAMP_LIT,
  LAMP_POST,
  PLATES,
  SHIELD,
  TEAR,
  WHITE_BOT,
} from './arena-parts.ts';
import type { ArenaBossConfig } from './bosses.ts';
import {
  type ArenaInput,
  grownBy,
  HOME_Z,
  isTwinThere,
  PLAYER_Z,
  stepArena,
  TWIN_SECONDS,
} from './rules.ts';
import { ALLY_SPOTS, LAMP_SPOTS, PLATE_SPOTS } from './spots.ts';
import type { ArenaState } from './state.ts';
import { ARENA_THEMES } from './themes.ts';

const LIGHT = { sunFrom: [4, 12, 7], sunPower: 1.25, skyPower: 0.65, fillPower: 0.5 } as const;

/** How high the tall bosses reach at size 1. */
const HEADS: Readonly<Partial<Record<CritterKind, number>>> = { rustyRobot: 1.75, shadow: 2.05 };

interface ArenaSceneProps {
  config: ArenaBossConfig;
  state: ArenaState;
  input: HeldFlags<keyof ArenaInput>;
  /** The fight pauses while the child types or something covers it. */
  waits: boolean;
  /** Called after every frame. */
  onFrame: () => void;
}

export function ArenaScene({ config, state, input, waits, onFrame }: ArenaSceneProps) {
  const { theme, allies = [], finale, phase2Split } = config;
  const colors = ARENA_THEMES[theme];
  // This clock stops while the fight pauses; otherwise the boss would jump to another place.
  const time = useRef(0);
  const boss = useRef<Group>(null);
  useFrame((_, delta) => {
    if (!waits) {
      stepFrame(delta, (dt) => {
        time.current += dt;
        stepArena(state, config, input.held, dt, time.current, () => {});
        state.popT.forEach((since, plate) => {
          if (since !== 0) state.popT[plate] = since + dt || dt;
        });
      });
    }
    input.seen();
    onFrame();
  });
  useFightLead([0, 1, -1.5], () => {
    // The camera draws back from tall bosses, or bars and hint would hide their faces.
    const back = Math.max(0, (HEADS[config.kind] ?? 0) * sizeOf(config, state) - 3.9);
    return {
      from: [0.4 * state.px, 6 + 0.35 * back, 10 + 1.6 * back],
      at: [0.25 * state.px, 1 + 0.5 * back, -1.5],
    };
  });
  return (
    <>
      <FightPlace
        colors={colors}
        light={LIGHT}
        haze={[16, 40]}
        ground={arenaGround(theme)}
        floor={arenaFloor(colors, theme === 'mountain')}
      />
      <Dimmer state={state} />
      <ArenaDecor theme={theme} />
      {finale?.effect === 'lightsUp' && <Lamps isLit={state.finale === 'done'} />}
      {allies.map((kind, index) => (
        <Friend key={kind} state={state} kind={kind} index={index} />
      ))}
      <Boss ref={boss} config={config} state={state} time={time} />
      {phase2Split && <Twin config={config} state={state} />}
      <BossRing state={state} boss={boss} accent={colors.accent} />
      <FightRobot
        fighter={state}
        depth={() => PLAYER_Z}
        input={input.held}
        isFighting={state.over === 'none' && state.finale === 'none'}
      />
      <Shield state={state} />
      <Shots pool={state.pShots} parts={ROBOT_SHOT} />
      <Shots pool={state.bShots} parts={theme === 'sea' ? BUBBLE_SHOT : FOE_SHOT} />
      {allies.length > 0 && <Shots pool={state.aShots} parts={FRIEND_SHOT} />}
    </>
  );
}

/** Darkens the last fight and lights up the city by exposure, so that no light is rebuilt. */
function Dimmer({ state }: { state: ArenaState }) {
  const exposure = useRef<number | null>(null);
  useFrame(({ gl }) => {
    exposure.current ??= gl.toneMappingExposure;
    const share = (1 - 0.62 * state.darkK) * (1 + 0.35 * state.lightK);
    gl.toneMappingExposure = exposure.current * share;
    materialsOf(gl).glowPower.value = 0.5 + 0.8 * state.darkK;
  });
  return null;
}

const Lamps = ({ isLit }: { isLit: boolean }) =>
  LAMP_SPOTS.map(({ x, z }) => (
    <group key={`${x} ${z}`} position={[x, LAND, z]}>
      <Model parts={LAMP_POST} />
      <Model parts={isLit ? LAMP_LIT : LAMP_BULB} position={[0, 1.95, 0]} castShadow={false} />
    </group>
  ));

interface FriendProps {
  state: ArenaState;
  kind: ArenaBossConfig['kind'];
  index: number;
}

function Friend({ state, kind, index }: FriendProps) {
  const figure = useRef<Group>(null);
  const { x, z } = ALLY_SPOTS[index % ALLY_SPOTS.length]!;
  useFrame(({ clock }) => {
    const time = clock.elapsedTime;
    const cheers = state.finale === 'done' || state.over === 'won';
    const { position, rotation } = figure.current!;
    const hop = cheers
      ? 0.45 * Math.abs(Math.sin(7 * time + 1.3 * index))
      : 0.04 * Math.sin(2 * time + index);
    position.y = LAND + hop;
    rotation.y = cheers
      ? 0.35 * Math.sin(5 * time + index)
      : Math.atan2(state.bx - x, state.bz - z);
  });
  return (
    <group ref={figure} position={[x, 0, z]} scale={1.1}>
      <Critter kind={kind} glow mood="happy" />
    </group>
  );
}

interface BossProps {
  config: ArenaBossConfig;
  state: ArenaState;
}

/** The boss's current size, without the brief growth after a hit. */
function sizeOf(config: ArenaBossConfig, state: ArenaState): number {
  const { scale, finale } = config;
  if (state.finale === 'none') return scale * grownBy(config, state);
  if (finale?.mode === 'unscrew') return scale * (1 - 0.18 * state.unscrewed);
  if (finale?.effect === 'whiteBot') return scale * (state.finale === 'done' ? 0.5 : 0.55);
  return scale * grownBy(config, state);
}

interface SwayingBossProps extends BossProps {
  ref: RefObject<Group | null>;
  time: { readonly current: number };
}

function Boss({ ref: boss, config, state, time }: SwayingBossProps) {
  const isWhiteBot = config.finale?.effect === 'whiteBot';
  const isFriendly = state.finale !== 'none';
  useFrame(({ clock }, delta) => {
    const now = clock.elapsedTime;
    const { position, rotation, scale } = boss.current!;
    const size = sizeOf(config, state);
    rotation.z = 0;
    if (state.finale !== 'none') {
      const waits = state.finale === 'waiting';
      position.x = eased(position.x, 0, 0.05, delta);
      position.z = HOME_Z + 0.6;
      position.y = waits ? -0.22 : 0.16 + 0.25 * Math.abs(Math.sin(6 * now));
      rotation.x = waits ? 0.35 : 0;
      rotation.y = 0.15 * Math.sin(0.8 * now);
      scale.setScalar(eased(scale.x, size, 0.1, delta));
    } else if (state.over === 'won') {
      const fallen = Math.min(1, state.endT / 1.2);
      position.y = 0.16 - 0.3 * fallen;
      rotation.x = 0.5 * fallen;
      rotation.y += 8 * (1 - fallen) * delta;
      rotation.z = 0.1 * Math.sin(6 * now) * (1 - fallen);
      scale.setScalar(eased(scale.x, 0.95 * size, 0.05, delta));
    } else {
      const bob = state.dashing
        ? 0.35 * Math.abs(Math.sin(16 * time.current))
        : 0.1 * Math.sin(3 * time.current);
      position.set(state.bx, 0.16 + bob, state.bz);
      rotation.x = state.windT > 0 ? -0.2 : 0;
      rotation.y = Math.atan2(state.px - state.bx, PLAYER_Z - state.bz);
      scale.setScalar(eased(scale.x, size * (state.bflash > 0 ? 1.06 : 1), 0.15, delta));
    }
  });
  return (
    <group ref={boss} position={[0, 0.16, HOME_Z]} scale={config.scale}>
      {isWhiteBot && state.finale === 'done' ? (
        <Model parts={WHITE_BOT} />
      ) : (
        <Critter kind={config.kind} mood={isFriendly ? 'happy' : 'angry'} />
      )}
      {isWhiteBot && state.finale === 'waiting' && <Tears />}
      {config.finale?.mode === 'unscrew' && <Plates state={state} />}
    </group>
  );
}

const TEAR_SECONDS = 1 / 1.4;

function Tears() {
  const drops = useRef<Group>(null);
  useFrame(({ clock }) => {
    drops.current!.children.forEach((drop, index) => {
      const fallen = (clock.elapsedTime / TEAR_SECONDS + 0.5 * index) % 1;
      drop.position.y = 1.15 - 0.9 * fallen;
      drop.scale.setScalar(1 - 0.5 * fallen);
    });
  });
  return (
    <group ref={drops}>
      {[-0.22, 0.22].map((x) => (
        <Model key={x} parts={TEAR} position={[x, 1.15, 0.5]} castShadow={false} />
      ))}
    </group>
  );
}

/** Unscrewed, they fly off in an arc. */
function Plates({ state }: Pick<BossProps, 'state'>) {
  const plates = useRef<Group>(null);
  useFrame(() => {
    plates.current!.children.forEach((plate, index) => {
      const flight = Math.max(0, state.popT[index]!);
      const [x, y, z] = PLATE_SPOTS[index]!.at;
      const side = index === 1 ? 1 : -1;
      plate.position.set(
        x + side * 2.2 * flight,
        y + 1.6 * flight - 1.1 * flight ** 2,
        z + 0.6 * flight,
      );
      plate.rotation.set(6 * flight, 4 * flight, 0);
      plate.scale.setScalar(Math.max(0.01, 1 - 0.6 * flight));
      plate.visible = flight <= 1.4;
    });
  });
  return (
    <group ref={plates}>
      {PLATES.map((parts, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: each has its own place on the robot
        <Model key={index} parts={parts} />
      ))}
    </group>
  );
}

function Twin({ config, state }: BossProps) {
  const twin = useRef<Group>(null);
  useFrame(({ clock }) => {
    const figure = twin.current!;
    const { splitT, bhp, finale, over } = state;
    figure.visible = isTwinThere(state) && bhp > 0 && finale === 'none' && over === 'none';
    if (!figure.visible) return;
    figure.position.set(-state.bx, 0.16 + 0.1 * Math.sin(3 * clock.elapsedTime + 1.5), state.bz);
    figure.rotation.y = Math.atan2(state.px + state.bx, PLAYER_Z - state.bz);
    const grown = Math.max(0.01, Math.min(1, (TWIN_SECONDS - splitT) / 0.6, splitT / 0.6));
    figure.scale.setScalar(config.scale * grownBy(config, state) * grown);
  });
  return (
    <group ref={twin} visible={false}>
      <Critter kind={config.kind} mood="angry" />
    </group>
  );
}

interface BossRingProps extends Pick<BossProps, 'state'> {
  boss: RefObject<Group | null>;
  accent: string;
}

/** Under the boss: it turns red before a dash. */
function BossRing({ state, boss, accent }: BossRingProps) {
  const rings = useRef<Group>(null);
  const looks = useMemo(() => bossRings(accent), [accent]);
  useFrame(() => {
    const group = rings.current!;
    const isAttacking = state.windT > 0 || state.dashing;
    group.visible = state.over !== 'won';
    const { x, z } = boss.current!.position;
    group.position.set(x, 0.06, z);
    group.scale.setScalar((state.phase2 ? 1.25 : 1) * (isAttacking ? 1.35 : 1));
    const shown = isAttacking ? 1 : state.bflash > 0 ? 2 : 0;
    group.children.forEach((ring, index) => {
      ring.visible = index === shown;
    });
  });
  return (
    <group ref={rings}>
      {looks.map((parts, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are the ring's three looks
        <Model key={index} parts={parts} castShadow={false} />
      ))}
    </group>
  );
}

function Shield({ state }: Pick<BossProps, 'state'>) {
  const bubble = useRef<Group>(null);
  useFrame(({ clock }) => {
    bubble.current!.visible = state.shield > 0;
    bubble.current!.position.set(state.px, state.py + 0.55, PLAYER_Z);
    bubble.current!.scale.setScalar(1 + 0.04 * Math.sin(4 * clock.elapsedTime));
  });
  return <Model ref={bubble} parts={SHIELD} castShadow={false} visible={false} />;
}
