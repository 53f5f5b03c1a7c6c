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
 * Makes the scene's camera follow the player: it glides to the `from` of `aim`, and turns from
 * `lookFrom` to its `at`. `glide` and `turn` are shares of the way, as in `easedShare`.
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
