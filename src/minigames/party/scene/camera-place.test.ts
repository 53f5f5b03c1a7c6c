import { PerspectiveCamera } from 'three';
import { expect, test } from 'vitest';
import { partyCorners } from '../maze.ts';
import { placeOf } from './board-parts.ts';
import { ANGLES, FIELD_OF_VIEW, fitBoard } from './camera-place.ts';

/** Where the foot and the head of a robot in each corner are on the screen. */
function seenCorners(view: 'over' | 'tilt', size: number, width: number, height: number) {
  const { away, shift, scale } = fitBoard(view, size, width, height);
  const camera = new PerspectiveCamera(FIELD_OF_VIEW, width / height, 0.1, 1000);
  camera.setViewOffset(width, height, -shift[0], -shift[1], width, height);
  camera.position.setFromSphericalCoords(away, ANGLES[view].fromAbove, ANGLES[view].fromSide);
  camera.lookAt(0, 0, 0);
  camera.updateMatrixWorld();
  return partyCorners(size).flatMap((corner) =>
    [0, 1.9 * scale].map((up) => {
      const point = camera.position
        .clone()
        .set(...placeOf(corner, size))
        .setY(up);
      const { x, y } = point.project(camera);
      return { x: ((x + 1) / 2) * width, y: ((1 - y) / 2) * height };
    }),
  );
}

test.each([
  ['a desktop window', 778, 600, 0, 0],
  ['an upright phone', 354, 372, 0, 60],
  ['a phone on its side', 417, 238, 108, 0],
])('%s shows all robots, free of the camera bar', (_, width, height, left, bottom) => {
  for (const view of ['over', 'tilt'] as const) {
    for (const size of [15, 41]) {
      for (const { x, y } of seenCorners(view, size, width, height)) {
        expect(x).toBeGreaterThan(left);
        expect(x).toBeLessThan(width);
        expect(y).toBeGreaterThan(0);
        expect(y).toBeLessThan(height - bottom);
      }
    }
  }
});
