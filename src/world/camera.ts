import { clampValue } from '../kit/clamp-number.ts';
import { TILE_SIZE } from './colors.ts';

export const MIN_ZOOM = 0.1;
export const MAX_ZOOM = 3;

/** The pixels that a fitted world leaves free in the view, both edges together. */
export const FIT_MARGIN = 24;

/** How far the board reaches beyond its cells, both edges together, in renderer units. */
const BOARD_EDGES = 22;

export interface Point {
  readonly x: number;
  readonly y: number;
}

export interface Size {
  readonly width: number;
  readonly height: number;
}

/** What the view shows: the renderer units at its middle, and how many pixels a unit takes. */
export interface CameraState extends Point {
  readonly zoom: number;
}

export const cellCenter = (cell: Point): Point => ({
  x: (cell.x + 0.5) * TILE_SIZE,
  y: (cell.y + 0.5) * TILE_SIZE,
});

/** The middle of a world of so many cells. */
export const worldCenter = (world: Size): Point => ({
  x: (world.width * TILE_SIZE) / 2,
  y: (world.height * TILE_SIZE) / 2,
});

/**
 * The zoom at which the whole world just fits. Unless the caller gives a margin, the edge of the
 * board fits, too: at a high zoom it is wider than the usual margin.
 */
export function fitZoom(world: Size, view: Size, margin?: number): number {
  if (world.width === 0 || world.height === 0) return MIN_ZOOM;
  const zoomFor = (pixels: number, cells: number) => {
    const extent = cells * TILE_SIZE;
    if (margin !== undefined) return (pixels - margin) / extent;
    return Math.min((pixels - FIT_MARGIN) / extent, pixels / (extent + BOARD_EDGES));
  };
  const zoom = Math.min(zoomFor(view.width, world.width), zoomFor(view.height, world.height));
  return clampValue(zoom, MIN_ZOOM, MAX_ZOOM);
}

/** Nobody zooms out beyond the whole world. */
export const clampZoom = (zoom: number, world: Size, view: Size): number =>
  clampValue(zoom, fitZoom(world, view), MAX_ZOOM);

/** A world smaller than the view stays in its middle; a larger one fills it up to the edges. */
export function clampCamera(camera: CameraState, world: Size, view: Size): CameraState {
  const { zoom } = camera;
  return {
    x: clampAxis(camera.x, world.width * TILE_SIZE, view.width / 2 / zoom),
    y: clampAxis(camera.y, world.height * TILE_SIZE, view.height / 2 / zoom),
    zoom,
  };
}

const clampAxis = (center: number, extent: number, halfView: number): number =>
  extent <= 2 * halfView ? extent / 2 : clampValue(center, halfView, extent - halfView);

export const screenToWorld = (camera: CameraState, view: Size, { x, y }: Point): Point => ({
  x: (x - view.width / 2) / camera.zoom + camera.x,
  y: (y - view.height / 2) / camera.zoom + camera.y,
});

export const worldToScreen = (camera: CameraState, view: Size, { x, y }: Point): Point => ({
  x: (x - camera.x) * camera.zoom + view.width / 2,
  y: (y - camera.y) * camera.zoom + view.height / 2,
});

/** Zooms so that what lies under the anchor, a point of the view, stays there. */
export function zoomAbout(
  camera: CameraState,
  view: Size,
  zoom: number,
  anchor: Point,
): CameraState {
  const zoomed = { ...camera, zoom };
  const before = screenToWorld(camera, view, anchor);
  const after = screenToWorld(zoomed, view, anchor);
  return { x: camera.x + before.x - after.x, y: camera.y + before.y - after.y, zoom };
}
