import { useThree } from '@react-three/fiber';
import { type RefObject, useLayoutEffect } from 'react';
import type { Object3D } from 'three';

/** Seen by the child's camera, but not by the one that draws the soft shadow under a board. */
const LAYER = 1;

/**
 * Keeps a thing and everything in it out of the soft shadow (`SceneContactShadows`), which is drawn
 * only once, from below: a thing that moves would leave a stain.
 */
export function useNoSoftShadow(thing: RefObject<Object3D | null>): void {
  const camera = useThree((state) => state.camera);
  // At every render, as there may be other meshes within it.
  useLayoutEffect(() => {
    camera.layers.enable(LAYER);
    thing.current!.traverse((child) => child.layers.set(LAYER));
  });
}
