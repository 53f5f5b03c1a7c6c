import { useThree } from '@react-three/fiber';
import { useLayoutEffect } from 'react';
import { PerspectiveCamera } from 'three';

/** Moves the whole picture by so many pixels to the right and down, out from under what covers it. */
export function usePictureShift(x: number, y: number): void {
  const camera = useThree((state) => state.camera);
  const { width, height } = useThree((state) => state.size);
  useLayoutEffect(() => {
    if (!(camera instanceof PerspectiveCamera)) return;
    camera.setViewOffset(width, height, -x, -y, width, height);
  }, [camera, width, height, x, y]);
}
