import { PerspectiveCamera, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { ALL_LEVELS } from '../../levels/all-levels.ts';
import { BOARD_MIDDLE, FOV, placeFromAbove, TOWARDS_CAMERA, viewOfBoard } from './board-view.ts';
import { heightOver } from './CameraRig.tsx';

/** The views of a roomy window, of two low ones and of a phone. */
const VIEWS = [
  { width: 880, height: 720, above: 146, below: 90, hands: { width: 235, height: 164 } },
  {
    width: 500,
    height: 390,
    above: 104,
    below: 20,
    beside: 95,
    hands: { width: 125, height: 136 },
  },
  {
    width: 396,
    height: 300,
    above: 104,
    below: 20,
    beside: 95,
    hands: { width: 125, height: 136 },
  },
  { width: 390, height: 472, above: 148, below: 84, hands: { width: 125, height: 136 } },
];

const BOARDS = [
  ...new Map(
    ALL_LEVELS.map(({ map: { width, height } }) => [`${width} × ${height}`, { width, height }]),
  ),
];

/** The corners of the board's floor, in pixels of the picture. */
function cornersSeenBy(
  camera: PerspectiveCamera,
  board: { width: number; height: number },
  view: { width: number; height: number },
) {
  camera.updateMatrixWorld();
  return [-1, 1].flatMap((x) =>
    [-1, 1].map((z) => {
      const corner = new Vector3((x * board.width) / 2, 0, (z * board.height) / 2).project(camera);
      return { x: ((corner.x + 1) / 2) * view.width, y: ((1 - corner.y) / 2) * view.height };
    }),
  );
}

test.each(BOARDS)(
  'a board of %s fits between the cards and the controls in every window',
  (_, board) => {
    for (const view of VIEWS) {
      const { width, height, above, below, beside = 0, hands } = view;
      const fits = (camera: PerspectiveCamera, side = 0) => {
        for (const { x, y } of cornersSeenBy(camera, board, view)) {
          expect(x).toBeGreaterThanOrEqual(side);
          expect(x).toBeLessThanOrEqual(width - side);
          expect(y).toBeGreaterThanOrEqual(above);
          expect(y).toBeLessThanOrEqual(height - below);
        }
      };
      const { distance, shift } = viewOfBoard(board, view);
      const aside = new PerspectiveCamera(FOV, width / height);
      aside.position.copy(TOWARDS_CAMERA).multiplyScalar(distance).add(BOARD_MIDDLE);
      aside.lookAt(BOARD_MIDDLE);
      aside.setViewOffset(width, height, -shift.x, -shift.y, width, height);
      fits(aside, beside);

      const overhead = heightOver(Math.max(board.width, board.height));
      const { x, y, share } = placeFromAbove(board, view, overhead, hands);
      const top = new PerspectiveCamera(FOV, width / height);
      top.up.set(0, 0, -1);
      top.position.set(0, overhead, 0);
      top.lookAt(0, 0, 0);
      top.setViewOffset(share * width, share * height, -x, -y, width, height);
      fits(top);
      for (const corner of cornersSeenBy(top, board, view)) {
        const fromSide = Math.min(corner.x, width - corner.x);
        expect(fromSide > hands.width || corner.y < height - hands.height).toBe(true);
      }
    }
  },
);
