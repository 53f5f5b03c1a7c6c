import { useFrame } from '@react-three/fiber';
import { useState } from 'react';
import { Vector3 } from 'three';
import type { Triple } from '../models3d/parts/part.ts';
import { easedShare } from './frame-steps.ts';

export interface CameraAim {
  readonly from: Triple;
  readonly at: Triple;
}

/**
 * Leads the scene's camera after the player: it glides to where `aim` wants it, and turns from
 * `lookFrom` to what that looks at, by these shares of the way (`easedShare`).
 */
export function useLedCamera(
  lookFrom: Triple,
  aim: (time: number) => CameraAim,
  { glide = 0.08, turn = 0.1 } = {},
): void {
  const [{ look, goal }] = useState(() => ({
    look: new Vector3(...lookFrom),
    goal: new Vector3(),
  }));
  useFrame(({ camera, clock }, delta) => {
    const { from, at } = aim(clock.elapsedTime);
    camera.position.lerp(goal.set(...from), easedShare(glide, delta));
    camera.lookAt(look.lerp(goal.set(...at), easedShare(turn, delta)));
  });
}
