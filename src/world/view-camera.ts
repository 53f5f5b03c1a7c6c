import {
  type Camera,
  cellCenter,
  clampCamera,
  clampValue,
  clampZoom,
  fitZoom,
  MAX_ZOOM,
  MIN_ZOOM,
  type Point,
  type Size,
  screenToWorld,
  worldCenter,
  worldToScreen,
  zoomAbout,
} from './camera.ts';

const DEFAULT_VIEWPORT: Size = { width: 640, height: 480 };
const SMALLEST_SIDE = 120;

/** What the camera needs to know of a `GridWorld`. */
interface Scenery extends Size {
  readonly robot: { readonly position: Point };
}

/**
 * The camera of a view on a world: its size, zoom and place, and whether it follows the robot.
 * Whoever moves it by hand stops it from following. Points are renderer units, screen points
 * pixels of the view.
 */
export abstract class ViewCamera {
  /** Told when the zoom changes, and when the camera begins or ends to follow the robot. */
  onViewChange: (() => void) | undefined;

  private viewport = DEFAULT_VIEWPORT;
  private camera: Camera = { x: 0, y: 0, zoom: 1 };
  private followRobot = true;

  abstract get world(): Scenery;
  /** Where the robot's picture is now, half-way through a step included. */
  protected abstract get robotPoint(): Point;
  /** Called after every change that the view has to show. */
  protected abstract showCamera(camera: Camera, viewport: Size): void;

  getViewport(): Size {
    return this.viewport;
  }

  setViewport(width: number, height: number): void {
    const viewport = {
      width: Math.max(SMALLEST_SIDE, Math.floor(width)),
      height: Math.max(SMALLEST_SIDE, Math.floor(height)),
    };
    if (viewport.width === this.viewport.width && viewport.height === this.viewport.height) return;
    this.changeSize(() => {
      this.viewport = viewport;
    });
  }

  getZoom(): number {
    return this.camera.zoom;
  }

  getFitZoom(margin?: number): number {
    return fitZoom(this.world, this.viewport, margin);
  }

  /** Zooms about a point of the screen, or else about the middle, which lets the camera follow on. */
  setZoom(zoom: number, anchorX?: number, anchorY?: number): void {
    const next = clampZoom(zoom, this.world, this.viewport);
    if (anchorX === undefined || anchorY === undefined) {
      this.moveCamera({ ...this.camera, zoom: next }, this.followRobot);
    } else {
      const anchor = { x: anchorX, y: anchorY };
      this.moveCamera(zoomAbout(this.camera, this.viewport, next, anchor), false);
    }
  }

  getCamera(): Point {
    return { x: this.camera.x, y: this.camera.y };
  }

  setCamera(x: number, y: number): void {
    this.moveCamera({ x, y, zoom: this.camera.zoom }, false);
  }

  /** Drags the picture along with the pointer. */
  panScreen(dx: number, dy: number): void {
    const { x, y, zoom } = this.camera;
    this.setCamera(x - dx / zoom, y - dy / zoom);
  }

  isFollowingRobot(): boolean {
    return this.followRobot;
  }

  /** Once on, the view jumps to the robot with the next frame and stays with it. */
  setFollowRobot(on: boolean): void {
    this.take(on ? { ...this.camera, ...this.robotCell } : this.camera, on);
  }

  /** Shows the whole world; a world without cells changes nothing. */
  fitToViewport(margin?: number): void {
    if (this.world.width === 0 || this.world.height === 0) return;
    this.take({ ...worldCenter(this.world), zoom: this.getFitZoom(margin) }, false);
    this.applyCamera();
  }

  zoomToRobot(zoom = 1): void {
    const next = clampZoom(zoom, this.world, this.viewport);
    this.moveCamera({ ...this.robotCell, zoom: next }, true);
  }

  screenToWorld(x: number, y: number): Point {
    return screenToWorld(this.camera, this.viewport, { x, y });
  }

  getRobotScreenPosition(): Point {
    return worldToScreen(this.camera, this.viewport, this.robotPoint);
  }

  /** The view as it starts: the world's middle, at a zoom that need not show all of it. */
  protected startCamera(zoom = this.camera.zoom): void {
    const start = clampValue(zoom, MIN_ZOOM, MAX_ZOOM);
    this.take({ ...worldCenter(this.world), zoom: start }, this.followRobot);
  }

  /**
   * Gives the view or the world another size, and brings zoom and place back into their range. A
   * world that was shown whole stays whole.
   */
  protected changeSize(change: () => void): void {
    const wasWhole = this.camera.zoom === this.getFitZoom();
    change();
    this.setZoom(wasWhole ? this.getFitZoom() : this.camera.zoom);
  }

  /** Glides toward the robot for `dt` seconds, where the camera follows it. */
  protected followStep(dt: number): void {
    if (!this.followRobot) return;
    const { x, y, zoom } = this.camera;
    const step = Math.min(1, 6 * dt);
    const robot = this.robotPoint;
    this.moveCamera({ x: x + (robot.x - x) * step, y: y + (robot.y - y) * step, zoom }, true);
  }

  protected applyCamera(): void {
    this.showCamera(this.camera, this.viewport);
  }

  private moveCamera(camera: Camera, followRobot: boolean) {
    this.take(clampCamera(camera, this.world, this.viewport), followRobot);
    this.applyCamera();
  }

  private take(camera: Camera, followRobot: boolean) {
    const changed = camera.zoom !== this.camera.zoom || followRobot !== this.followRobot;
    this.camera = camera;
    this.followRobot = followRobot;
    if (changed) this.onViewChange?.();
  }

  private get robotCell(): Point {
    return cellCenter(this.world.robot.position);
  }
}
