import { useFrame } from '@react-three/fiber';
import { useLayoutEffect, useMemo, useRef } from 'react';
import { CircleGeometry, DoubleSide, type Group, type Mesh } from 'three';
import { clampValue } from '../../../kit/clamp-number.ts';
import { ContactDiscs } from '../../../models3d/ContactDiscs.tsx';
import { Model } from '../../../models3d/parts/Model.tsx';
import { ACCENT } from '../colors.ts';
import { BALL, BALL_SHADE } from '../models/arena.ts';
import { BALL_RADIUS, MOST_BALLS, secondsToNextBall } from '../rules.ts';
import type { CrashState } from '../state.ts';
import { fadingQuad, useGeometry } from './glows.tsx';

/** How far a ball turns for each unit of its way, in radians. */
const ROLL = 1.2;
/** A ball's streak is as long as its way in this many seconds. */
const STREAK = 0.2;

/** The balls in play; those not yet thrown in wait unseen. */
export function BallsView({ st }: { st: () => CrashState }) {
  const pool = useRef<Group>(null);
  const streak = useMemo(
    () =>
      fadingQuad([
        [-0.6, 0, 0.5],
        [0.6, 0, 0.5],
        [0.2, -1, 0],
        [-0.2, -1, 0],
      ]),
    [],
  );
  useLayoutEffect(() => () => streak.dispose(), [streak]);
  useFrame((_, dt) => {
    const { balls } = st();
    pool.current!.children.forEach((one, index) => {
      const ball = balls[index];
      one.visible = ball !== undefined;
      if (!ball) return;
      one.position.set(ball.x, 0, ball.z);
      const [body, tail] = one.children as [Group, Group];
      body.rotation.x += ROLL * ball.vz * dt;
      body.rotation.z -= ROLL * ball.vx * dt;
      tail.rotation.y = Math.atan2(ball.vx, ball.vz);
      tail.scale.z = STREAK * Math.hypot(ball.vx, ball.vz);
    });
  });
  return (
    <group ref={pool}>
      {Array.from({ length: MOST_BALLS }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <group key={index} visible={false}>
          <Model parts={BALL} position-y={BALL_RADIUS} />
          <mesh geometry={streak} position-y={0.06}>
            <meshBasicMaterial vertexColors transparent depthWrite={false} side={DoubleSide} />
          </mesh>
          <ContactDiscs places={BALL_SHADE} />
        </group>
      ))}
    </group>
  );
}

const SLICES = 48;
/** The ring begins to fill this many seconds before a ball comes. */
const ANNOUNCED = 1.2;

/** The ring in the middle fills before the next ball. */
export function NextBall({ st }: { st: () => CrashState }) {
  const disc = useRef<Mesh>(null);
  const circle = useGeometry(() =>
    new CircleGeometry(1.4, SLICES, Math.PI / 2).rotateX(-Math.PI / 2),
  );
  useFrame(() => {
    const share = clampValue(1 - secondsToNextBall(st()) / ANNOUNCED, 0, 1);
    disc.current!.visible = share > 0;
    circle.setDrawRange(0, 3 * Math.ceil(share * SLICES));
  });
  return (
    <mesh ref={disc} geometry={circle} position-y={0.025}>
      <meshBasicMaterial transparent opacity={0.5} depthWrite={false} color={ACCENT} />
    </mesh>
  );
}
