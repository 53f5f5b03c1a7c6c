import { useFrame } from '@react-three/fiber';
import { useState } from 'react';
import { Vector3 } from 'three';
import { easedShare } from '../../gamekit/frame-steps.ts';
import type { Triple } from '../../models3d/parts/part.ts';

/** Leads the camera after the player: slowly where it stands, a little sooner where it looks. */
export function useFightCamera(
  lookFrom: Triple,
  aim: (time: number) => { readonly from: Triple; readonly at: Triple },
): void {
  const [{ look, goal }] = useState(() => ({
    look: new Vector3(...lookFrom),
    goal: new Vector3(),
  }));
  useFrame(({ camera, clock }, delta) => {
    const { from, at } = aim(clock.elapsedTime);
    camera.position.lerp(goal.set(...from), easedShare(0.08, delta));
    camera.lookAt(look.lerp(goal.set(...at), easedShare(0.1, delta)));
  });
}
