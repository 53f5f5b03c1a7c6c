import { expect, test } from 'vitest';
import {
  clampCamera,
  clampZoom,
  fitZoom,
  screenToWorld,
  worldToScreen,
  zoomAbout,
} from './camera.ts';

const VIEW = { width: 600, height: 400 };

test('the fit zoom shows the whole world, and nobody zooms out beyond it', () => {
  expect(fitZoom({ width: 10, height: 5 }, VIEW)).toBeCloseTo(576 / 720);
  expect(fitZoom({ width: 5, height: 10 }, VIEW, 0)).toBeCloseTo(400 / 720);
  // At a high zoom, the edge of the board needs more room than the margin leaves.
  expect(fitZoom({ width: 2, height: 2 }, VIEW)).toBeCloseTo(400 / (144 + 22));
  expect(fitZoom({ width: 1, height: 1 }, VIEW)).toBe(3);
  expect(fitZoom({ width: 0, height: 4 }, VIEW)).toBe(0.1);
  expect(clampZoom(0.2, { width: 10, height: 5 }, VIEW)).toBeCloseTo(0.8);
  expect(clampZoom(7, { width: 10, height: 5 }, VIEW)).toBe(3);
});

test('a large world fills the view up to its edges, a small one stays in the middle', () => {
  const world = { width: 20, height: 4 };
  expect(clampCamera({ x: 0, y: 0, zoom: 1 }, world, VIEW)).toEqual({ x: 300, y: 144, zoom: 1 });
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
