import {
  GAME_ZOOM_MAX,
  GAME_ZOOM_MIN,
  loadGameZoom,
  saveGameZoom,
} from '../editor/zoom-settings.ts';
import { clampValue } from '../kit/clamp-number.ts';
import { TILE_SIZE } from './tile-size.ts';

const MIN_ZOOM = 0.1;
const MAX_ZOOM = 3;

/** The pixels that a fitted world leaves free in the view, both edges together. */
export const FIT_MARGIN = 24;

/** How far the board reaches beyond its cells, both edges together, in renderer units. */
const BOARD_EDGES = 22;

const DEFAULT_VIEWPORT: Size = { width: 640, height: 480 };

/**
 * The view's least width and height in pixels. A flat world on a phone gets no more room: a larger
 * view would hide the robot.
 */
export const SMALLEST_SIDE = 40;

/** How fast a following camera glides: so many times its way to the robot in a second. */
const FOLLOW_SPEED = 6;

export interface Point {
  readonly x: number;
  readonly y: number;
}

export interface Size {
  readonly width: number;
  readonly height: number;
}

/** What the view shows: the renderer units at its middle, and how many pixels a unit takes. */
interface CameraState extends Point {
  readonly zoom: number;
}

export const cellCenter = (cell: Point): Point => ({
  x: (cell.x + 0.5) * TILE_SIZE,
  y: (cell.y + 0.5) * TILE_SIZE,
});

/** The middle of a world of so many cells. */
const worldCenter = (world: Size): Point => ({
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

/** What the camera needs to know of a `GridWorld`. */
interface Scenery extends Size {
  readonly robot: { readonly position: Point };
}

/**
 * The camera of a renderer: the size of its view, its zoom and place, and whether it follows the
 * robot. Moving it by hand stops it from following. Points are renderer units, screen points
 * pixels of the view. The renderer shows with every frame what the camera sees.
 */
export class ViewCamera {
  /** Called when the zoom changes, and when the camera starts or stops following the robot. */
  onChange: (() => void) | undefined;

  private viewport = DEFAULT_VIEWPORT;
  private state: CameraState = { x: 0, y: 0, zoom: 1 };
  private followRobot = true;

  /** `robot` is where the robot's picture is at any time, half-way through a step included. */
  constructor(
    private world: Scenery,
    private readonly robot: Point,
  ) {}

  getViewport(): Size {
    return this.viewport;
  }

  /** True when the view has another size now. */
  setViewport(width: number, height: number): boolean {
    const viewport = {
      width: Math.max(SMALLEST_SIDE, Math.floor(width)),
      height: Math.max(SMALLEST_SIDE, Math.floor(height)),
    };
    if (viewport.width === this.viewport.width && viewport.height === this.viewport.height) {
      return false;
    }
    this.changeSize(() => {
      this.viewport = viewport;
    });
    return true;
  }

  setWorld(world: Scenery): void {
    this.changeSize(() => {
      this.world = world;
    });
  }

  getZoom(): number {
    return this.state.zoom;
  }

  getFitZoom(margin?: number): number {
    return fitZoom(this.world, this.viewport, margin);
  }

  /** Zooms about a point of the screen; without one, about the middle, and keeps following. */
  setZoom(zoom: number, anchorX?: number, anchorY?: number): void {
    const next = clampZoom(zoom, this.world, this.viewport);
    if (anchorX === undefined || anchorY === undefined) {
      this.move({ ...this.state, zoom: next }, this.followRobot);
    } else {
      const anchor = { x: anchorX, y: anchorY };
      this.move(zoomAbout(this.state, this.viewport, next, anchor), false);
    }
  }

  /** Zooms about the robot, and keeps all of its cell in sight: it may stand at the edge. */
  zoomAboutRobot(factor: number): void {
    const { x, y } = this.getRobotScreenPosition();
    this.setZoom(this.state.zoom * factor, x, y);
    const { state, robotCell, viewport } = this;
    const keep = (center: number, cell: number, pixels: number) => {
      const reach = Math.max(0, pixels / state.zoom - TILE_SIZE) / 2;
      return clampValue(center, cell - reach, cell + reach);
    };
    this.setCamera(
      keep(state.x, robotCell.x, viewport.width),
      keep(state.y, robotCell.y, viewport.height),
    );
  }

  /** The point in the middle of the view. */
  getCamera(): Point {
    return { x: this.state.x, y: this.state.y };
  }

  setCamera(x: number, y: number): void {
    this.move({ x, y, zoom: this.state.zoom }, false);
  }

  /** Drags the picture along with the pointer. */
  panScreen(dx: number, dy: number): void {
    const { x, y, zoom } = this.state;
    this.setCamera(x - dx / zoom, y - dy / zoom);
  }

  isFollowingRobot(): boolean {
    return this.followRobot;
  }

  /** Once on, the view jumps to the robot with the next frame and stays with it. */
  setFollowRobot(on: boolean): void {
    this.take(on ? { ...this.state, ...this.robotCell } : this.state, on);
  }

  /** Shows the whole world; a world without cells changes nothing. */
  fitToViewport(margin?: number): void {
    if (this.world.width === 0 || this.world.height === 0) return;
    this.take({ ...worldCenter(this.world), zoom: this.getFitZoom(margin) }, false);
  }

  zoomToRobot(zoom = 1): void {
    const next = clampZoom(zoom, this.world, this.viewport);
    this.move({ ...this.robotCell, zoom: next }, true);
  }

  screenToWorld(x: number, y: number): Point {
    return screenToWorld(this.state, this.viewport, { x, y });
  }

  worldToScreen(x: number, y: number): Point {
    return worldToScreen(this.state, this.viewport, { x, y });
  }

  getRobotScreenPosition(): Point {
    return this.worldToScreen(this.robot.x, this.robot.y);
  }

  /** Centres the view on the world, at a zoom that need not show all of it. */
  start(zoom = this.state.zoom): void {
    const start = clampValue(zoom, MIN_ZOOM, MAX_ZOOM);
    this.take({ ...worldCenter(this.world), zoom: start }, this.followRobot);
  }

  /**
   * The first view of a world: the zoom and camera of an earlier view, if they are given. Otherwise
   * the whole world or, if the child prefers another zoom, the robot at that zoom.
   */
  showFirstView(zoom?: number, camera?: Point): void {
    if (zoom !== undefined || camera) {
      if (zoom !== undefined) this.setZoom(zoom);
      if (camera) this.setCamera(camera.x, camera.y);
      return;
    }
    this.fitToViewport();
    const liked = loadGameZoom();
    if (liked === 1) return;
    this.setZoom(this.getFitZoom() * liked);
    this.setCamera(this.robotCell.x, this.robotCell.y);
  }

  /** Later first views will open as close as this view is now. */
  rememberZoom(): void {
    const liked = Math.round((this.state.zoom / this.getFitZoom()) * 100) / 100;
    saveGameZoom(clampValue(liked, GAME_ZOOM_MIN, GAME_ZOOM_MAX));
  }

  /** Glides toward the robot for `dt` seconds, where the camera follows it. */
  followStep(dt: number): void {
    if (!this.followRobot) return;
    const { x, y, zoom } = this.state;
    const step = Math.min(1, FOLLOW_SPEED * dt);
    this.move({ x: x + (this.robot.x - x) * step, y: y + (this.robot.y - y) * step, zoom }, true);
  }

  /**
   * Gives the view or the world another size, and brings zoom and place back into their range. A
   * world that was shown whole stays whole.
   */
  private changeSize(change: () => void) {
    const wasWhole = this.state.zoom === this.getFitZoom();
    change();
    this.setZoom(wasWhole ? this.getFitZoom() : this.state.zoom);
  }

  private move(state: CameraState, followRobot: boolean) {
    this.take(clampCamera(state, this.world, this.viewport), followRobot);
  }

  private take(state: CameraState, followRobot: boolean) {
    const changed = state.zoom !== this.state.zoom || followRobot !== this.followRobot;
    this.state = state;
    this.followRobot = followRobot;
    if (changed) this.onChange?.();
  }

  private get robotCell(): Point {
    return cellCenter(this.world.robot.position);
  }
}
