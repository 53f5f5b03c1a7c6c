/*
 * Checks the camera's arithmetic and the state that ViewCamera keeps: the limits of zoom and
 * place, the point that stays put while zooming, what ends following, and the glide to the robot.
 * The first tests call the pure functions with one fixed view; the later ones get a fresh camera
 * from makeCamera, so no state passes between them. The expected numbers assume cells of 72 units
 * and change with TILE_SIZE.
 */
import { expect, test } from 'vitest';
import {
  clampCamera,
  clampZoom,
  fitZoom,
  screenToWorld,
  ViewCamera,
  worldToScreen,
  zoomAbout,
} from './camera.ts';

const VIEW = { width: 600, height: 400 };

test('the fit zoom shows the whole world, and nobody zooms out beyond it', () => {
  // The width decides: (600 - 24) / 720 is 0.8, while the height would allow 376 / 360.
  expect(fitZoom({ width: 10, height: 5 }, VIEW)).toBeCloseTo(576 / 720);
  // A given margin, even 0, also drops the extra room for the board's edge.
  expect(fitZoom({ width: 5, height: 10 }, VIEW, 0)).toBeCloseTo(400 / 720);
  // At a high zoom, the edge of the board needs more room than the margin leaves.
  expect(fitZoom({ width: 2, height: 2 }, VIEW)).toBeCloseTo(400 / (144 + 22));
  // The fit alone would be 400 / 94, about 4.3, so the upper limit applies.
  expect(fitZoom({ width: 1, height: 1 }, VIEW)).toBe(3);
  // A world without cells gets the least zoom before anything is divided by its size.
  expect(fitZoom({ width: 0, height: 4 }, VIEW)).toBe(0.1);
  expect(clampZoom(0.2, { width: 10, height: 5 }, VIEW)).toBeCloseTo(0.8);
  expect(clampZoom(7, { width: 10, height: 5 }, VIEW)).toBe(3);
});

test('a large world fills the view up to its edges, a small one stays in the middle', () => {
  const world = { width: 20, height: 4 };
  // Half the view is 300 by 200 units here. The world is 1440 by 288, so x moves up to 300, while
  // the lower height is centred at 144.
  expect(clampCamera({ x: 0, y: 0, zoom: 1 }, world, VIEW)).toEqual({ x: 300, y: 144, zoom: 1 });
  // At zoom 2 half the view is only 150 by 100, so the height no longer fits and y is clamped,
  // too.
  expect(clampCamera({ x: 9000, y: 9, zoom: 2 }, world, VIEW)).toEqual({
    x: 1440 - 150,
    y: 100,
    zoom: 2,
  });
  const none = clampCamera({ x: 50, y: 50, zoom: 1 }, { width: 0, height: 0 }, VIEW);
  expect(none).toMatchObject({ x: 0, y: 0 });
});

test('zooming about a point keeps the world under it', () => {
  const anchor = { x: 450, y: 90 };
  const camera = { x: 500, y: 300, zoom: 0.8 };
  const under = screenToWorld(camera, VIEW, anchor);
  const zoomed = zoomAbout(camera, VIEW, 2.4, anchor);
  expect(zoomed.zoom).toBe(2.4);
  expect(worldToScreen(zoomed, VIEW, under).x).toBeCloseTo(anchor.x);
  expect(worldToScreen(zoomed, VIEW, under).y).toBeCloseTo(anchor.y);
});

/** A camera over a 20 by 4 world whose robot stands in the last column. */
function makeCamera() {
  // The middle of cell 19, 0: 19.5 * 72 is 1404. The camera reads this object anew for each step,
  // so a test can move the picture without moving the cell.
  const robot = { x: 1404, y: 36 };
  const world = { width: 20, height: 4, robot: { position: { x: 19, y: 0 } } };
  const camera = new ViewCamera(world, robot);
  camera.setViewport(600, 400);
  return { camera, robot };
}

test('moving the camera by hand stops it from following', () => {
  const moves: [name: string, move: (camera: ViewCamera) => void, following: boolean][] = [
    ['zoom', (camera) => camera.setZoom(2), true],
    ['zoom about a point', (camera) => camera.setZoom(2, 10, 10), false],
    ['pan', (camera) => camera.panScreen(5, 0), false],
    ['place', (camera) => camera.setCamera(400, 100), false],
    ['fit', (camera) => camera.fitToViewport(), false],
    ['resize', (camera) => camera.setViewport(500, 300), true],
  ];
  for (const [name, move, following] of moves) {
    const { camera } = makeCamera();
    const told: boolean[] = [];
    camera.onChange = () => told.push(camera.isFollowingRobot());
    move(camera);
    expect(camera.isFollowingRobot(), name).toBe(following);
    // Exactly one call, made after the new state is in place: the callback already reads false.
    if (!following) expect(told, name).toEqual([false]);
  }
  const { camera } = makeCamera();
  camera.fitToViewport();
  camera.zoomToRobot(1.2);
  expect(camera.isFollowingRobot()).toBe(true);
  // At zoom 1.2 half the view is 250 units wide, so the world's right edge stops the camera short
  // of the robot at 1404.
  expect(camera.getCamera()).toEqual({ x: 1440 - 250, y: 144 });
});

test('a resized view keeps its zoom, unless it shows the whole world', () => {
  const { camera } = makeCamera();
  camera.fitToViewport();
  camera.setViewport(500, 200);
  // Compared exactly, because the camera knows a world shown whole by its zoom being equal to the
  // fit zoom.
  expect(camera.getZoom()).toBe(camera.getFitZoom());
  camera.setZoom(1);
  camera.setViewport(600, 400);
  expect(camera.getZoom()).toBe(1);
});

test('zooming about a robot in the corner keeps all of it in sight', () => {
  const { camera } = makeCamera();
  camera.fitToViewport();
  camera.zoomAboutRobot(4);
  // The fit zoom is 576 / 1440, or 0.4, and four times that is 1.6.
  expect(camera.getZoom()).toBeCloseTo(1.6);
  // The right and the upper edge of its cell are those of the world.
  expect(camera.worldToScreen(1440, 0).x).toBeCloseTo(600);
  expect(camera.worldToScreen(1440, 0).y).toBeGreaterThanOrEqual(0);
});

test('a following camera glides to the robot and stops at the edge of the world', () => {
  const { camera, robot } = makeCamera();
  camera.setCamera(300, 144);
  camera.setZoom(1);
  camera.setFollowRobot(false);
  camera.followStep(1);
  expect(camera.getCamera().x).toBe(300);

  camera.zoomToRobot(1);
  robot.x = 400;
  camera.followStep(0.05);
  // One step covers 6 * 0.05, or 0.3, of the remaining way.
  expect(camera.getCamera().x).toBeCloseTo(1140 + (400 - 1140) * 0.3);
  for (let frame = 0; frame < 100; frame++) camera.followStep(0.05);
  // Each step leaves 0.7 of the way, so after 100 steps practically nothing is left.
  expect(camera.getCamera().x).toBeCloseTo(400);
  expect(camera.getRobotScreenPosition().x).toBeCloseTo(300);
});

test('a view is never smaller than 40 pixels, and sizes count as whole pixels', () => {
  const { camera } = makeCamera();
  // Rounded down, this is the 600 by 400 that the camera already has, so nothing changes.
  expect(camera.setViewport(600.7, 400.2)).toBe(false);
  expect(camera.setViewport(10, 500)).toBe(true);
  expect(camera.getViewport()).toEqual({ width: 40, height: 500 });
});
