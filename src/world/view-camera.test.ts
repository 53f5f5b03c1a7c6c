/*
 * Puts a camera through its controls and checks whether it still follows the robot, which zoom it
 * keeps and where it comes to rest. The world measures 1440 by 288 units, wider than the view at
 * zoom 1, and the robot starts by its right edge, so many expected places are set by the edge and
 * not by the robot.
 */
import { expect, test } from 'vitest';
import { ViewCamera } from './view-camera.ts';

/** A camera over a 20 by 4 world whose robot stands in the last column. */
function makeCamera() {
  // The centre of column 19 in row 0: 19 × 72 + 36 = 1404, and 36.
  const robot = { x: 1404, y: 36 };
  const world = { width: 20, height: 4, robot: { position: { x: 19, y: 0 } } };
  const camera = new ViewCamera(world, robot);
  camera.setViewport(600, 400);
  return { camera, robot };
}

test('whoever moves the camera by hand stops it from following', () => {
  const moves: [name: string, move: (camera: ViewCamera) => void, following: boolean][] = [
    ['zoom', (camera) => camera.setZoom(2), true],
    ['zoom about a point', (camera) => camera.setZoom(2, 10, 10), false],
    ['pan', (camera) => camera.panScreen(5, 0), false],
    ['place', (camera) => camera.setCamera(400, 100), false],
    ['fit', (camera) => camera.fitToViewport(), false],
    ['resize', (camera) => camera.setViewport(500, 300), true],
  ];
  for (const [name, move, following] of moves) {
    // A new camera for each move, as one that has stopped following would spoil the next case.
    const { camera } = makeCamera();
    const told: boolean[] = [];
    camera.onChange = () => told.push(camera.isFollowingRobot());
    move(camera);
    expect(camera.isFollowingRobot(), name).toBe(following);
    // Demands a single call, made when the following has already ended.
    if (!following) expect(told, name).toEqual([false]);
  }
  const { camera } = makeCamera();
  camera.fitToViewport();
  camera.zoomToRobot(1.2);
  expect(camera.isFollowingRobot()).toBe(true);
  // At zoom 1.2 half the view is 300 / 1.2 = 250 units, which keeps the centre that far from the
  // right edge. All 288 units of height fit, so y is the middle.
  expect(camera.getCamera()).toEqual({ x: 1440 - 250, y: 144 });
});

test('a resized view keeps its zoom, unless it shows the whole world', () => {
  const { camera } = makeCamera();
  camera.fitToViewport();
  camera.setViewport(500, 200);
  expect(camera.getZoom()).toBe(camera.getFitZoom());
  // Zoom 1 is far above what shows the whole world here, so the next resize must leave it alone.
  camera.setZoom(1);
  camera.setViewport(600, 400);
  expect(camera.getZoom()).toBe(1);
});

test('zooming about a robot in the corner keeps all of it in sight', () => {
  const { camera } = makeCamera();
  camera.fitToViewport();
  camera.zoomAboutRobot(4);
  expect(camera.getZoom()).toBeCloseTo(1.6);
  // The right and the upper edge of its cell are those of the world.
  expect(camera.worldToScreen(1440, 0).x).toBeCloseTo(600);
  // At zoom 1.6 the world is about 461 pixels high in a view of 400, so its upper edge could slip
  // out of sight.
  expect(camera.worldToScreen(1440, 0).y).toBeGreaterThanOrEqual(0);
});

test('a following camera glides to the robot and stops at the edge of the world', () => {
  const { camera, robot } = makeCamera();
  camera.setCamera(300, 144);
  camera.setZoom(1);
  camera.setFollowRobot(false);
  // A full second would carry a following camera all the way, so an unchanged x proves that it
  // stands still.
  camera.followStep(1);
  expect(camera.getCamera().x).toBe(300);

  camera.zoomToRobot(1);
  robot.x = 400;
  camera.followStep(0.05);
  // The step is 6 × 0.05 = 0.3 of the way from 1140, where the edge held the camera, which gives
  // 918.
  expect(camera.getCamera().x).toBeCloseTo(1140 + (400 - 1140) * 0.3);
  for (let frame = 0; frame < 100; frame++) camera.followStep(0.05);
  expect(camera.getCamera().x).toBeCloseTo(400);
  expect(camera.getRobotScreenPosition().x).toBeCloseTo(300);
});

test('a view is never smaller than 40 pixels, and sizes count as whole pixels', () => {
  const { camera } = makeCamera();
  expect(camera.setViewport(600.7, 400.2)).toBe(false);
  expect(camera.setViewport(10, 500)).toBe(true);
  expect(camera.getViewport()).toEqual({ width: 40, height: 500 });
});
