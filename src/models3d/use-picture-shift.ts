import { useThree } from '@react-three/fiber';
import { useLayoutEffect } from 'react';
import { PerspectiveCamera } from 'three';

/**
 * Moves the whole picture by so many pixels to the right and down, out from under what covers it,
 * and draws it at this share of its size.
 */
export function usePictureShift(x: number, y: number, scale = 1): void {
  const camera = useThree((state) => state.camera);
  const { width, height } = useThree((state) => state.size);
  useLayoutEffect(() => {
    if (!(camera instanceof PerspectiveCamera)) return;
    camera.setViewOffset(scale * width, scale * height, -x, -y, width, height);
  }, [camera, width, height, x, y, scale]);
}
