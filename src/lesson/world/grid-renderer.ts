import { Application, Container, Graphics } from 'pixi.js';
import { backgroundCss } from '../../customize/map-backgrounds.ts';
import {
  isNightNow,
  loadMapCustomization,
  type MapCustomization,
} from '../../customize/map-look.ts';
import { loadRobotCustomization, type RobotCustomization } from '../../customize/robot-look.ts';
import type { GridWorld } from '../../engine/world.ts';
import type { SparkleColor, WorldRenderer } from '../../engine/world-renderer.ts';
import { type Camera, cellCenter, clampValue, type Point, type Size } from './camera.ts';
import { drawPaintGoal, GroundLayer, type PaintGoal } from './ground-layer.ts';
import { ItemLayer } from './item-layer.ts';
import type { WorldLook } from './layers.ts';
import { MineLayer } from './mines.ts';
import {
  ANIM_TIMINGS,
  BLOCKED_MS,
  BUMP_MS,
  bounceScale,
  bumpPath,
  easeOutBack,
  easeOutCubic,
  followerPath,
  JUMP_STRETCH,
  jumpPath,
  STICKER_ANIM_TIMINGS,
  shakePath,
  stepPath,
  type Timings,
} from './motion.ts';
import { drawNightPlate, drawUnderglow } from './night.ts';
import { Pet } from './pets.ts';
import { lookToward, watchPointer } from './pointer-look.ts';
import { Robot } from './robot.ts';
import {
  isSkinId,
  MODE_PALETTES,
  type ModePalette,
  type SkinId,
  type WorldTheme,
} from './skins.ts';
import { Sparkles } from './sparkles.ts';
import { TargetLayer } from './target-layer.ts';
import { loadTextFont } from './text-font.ts';
import { Trail } from './trail.ts';
import { TweenPlayer, type TweenUpdate } from './tween.ts';
import { ViewCamera } from './view-camera.ts';
import { WHOLE } from './whole.ts';

const DEFAULT_INK = 0x2b2150;

/** Seconds between two looks at the clock, where night comes by itself. */
const NIGHT_CHECK_GAP = 60;

/**
 * Draws one world and plays the animations that a run waits for. It is made with its view, started
 * once and destroyed with it. Before it has started, and once it is destroyed, every operation
 * only keeps what it is given, and every animation is over at once.
 */
export class GridRenderer extends ViewCamera implements WorldRenderer {
  private readonly app = new Application();
  private initialized = false;
  private destroyRequested = false;
  private stopWatching: (() => void) | undefined;

  private look: WorldLook;
  private customization = loadRobotCustomization();
  private paintGoal: PaintGoal | undefined;
  /** A mine was hit, so all of them show. */
  private minesExposed = false;

  private readonly timings: Timings;
  private readonly tweens: TweenPlayer;
  private speed = 1;
  /** Seconds of frame time since the start. */
  private time = 0;
  private night = false;
  private nightCheckAt = 0;

  private readonly cameraLayer = new Container();
  private readonly ground = new GroundLayer();
  private readonly nightPlate = new Graphics();
  private readonly underglow = new Graphics();
  private readonly goalOutlines = new Graphics();
  private readonly mines = new MineLayer();
  private readonly targets = new TargetLayer();
  private readonly items = new ItemLayer(() => this.app.renderer);
  private readonly followerLayer = new Container();
  /** The robot and its pet, the nearer one in front. */
  private readonly walkers = new Container({ sortableChildren: true });
  private readonly pet = new Pet();
  private readonly robot: Robot;
  private readonly trail = new Trail();
  private readonly sparkles = new Sparkles();

  constructor(
    private shownWorld: GridWorld,
    mode: WorldTheme = 'firstStep',
    themeOverride: Partial<ModePalette> = {},
  ) {
    super();
    const theme: ModePalette = { ...MODE_PALETTES[mode], ...themeOverride };
    const sticker = theme.sticker ?? false;
    const ink = theme.ink ?? DEFAULT_INK;
    this.look = { theme, sticker, ink, skin: 'none', map: loadMapCustomization() };
    this.timings = sticker ? STICKER_ANIM_TIMINGS : ANIM_TIMINGS;
    this.tweens = new TweenPlayer(sticker ? easeOutBack : easeOutCubic);
    this.robot = new Robot(sticker);
    // Counts and flags stand still: what moves around them must cost them nothing.
    this.mines.container.enableRenderGroup();
    this.walkers.addChild(this.pet.container, this.robot.pivot);
    this.app.stage.addChild(this.cameraLayer);
    this.cameraLayer.addChild(
      this.ground.container,
      this.nightPlate,
      this.underglow,
      this.goalOutlines,
      this.mines.container,
      this.targets.container,
      this.items.container,
      this.followerLayer,
      this.walkers,
      this.trail.container,
      this.sparkles.container,
    );
  }

  // Start and end

  /** Starts the renderer; fails where the browser cannot draw on the GPU. */
  async init(size?: Size, zoom?: number): Promise<void> {
    if (this.destroyRequested) return;
    if (size) this.setViewport(size.width, size.height);
    await this.app.init({
      ...this.getViewport(),
      antialias: true,
      backgroundAlpha: 0,
      resolution: window.devicePixelRatio,
      autoDensity: true,
      preference: ['webgl', 'webgpu'],
      autoStart: false,
      // PixiJS's own pointer, keyboard and page services stay out: nothing here needs them.
      skipExtensionImports: true,
    });
    await Promise.all([this.robot.loadPictures(this.customization), loadTextFont()]);
    if (this.destroyRequested) {
      this.safeDestroyApp();
      return;
    }
    // From here on everything draws, beginning with the latest world, looks and size.
    this.initialized = true;
    drawUnderglow(this.underglow, this.look.sticker ? this.look.theme.underglow : undefined);
    this.drawRobot();
    this.drawWorld();
    this.startCamera(zoom);
    this.resizeStage();
    // A GPU that went away and came back draws all shapes anew, but has lost the items' pictures.
    this.app.canvas.addEventListener('webglcontextrestored', () => {
      this.items.clear();
      this.refreshItems();
    });
    this.app.ticker.add(({ elapsedMS }) => this.update(elapsedMS));
    this.app.start();
    if (this.look.sticker) this.stopWatching = watchPointer((pointer) => this.turnEyes(pointer));
  }

  /** May come at any time; during the start it is carried out when the start has ended. */
  destroy(): void {
    if (this.destroyRequested) return;
    this.destroyRequested = true;
    this.stopWatching?.();
    this.tweens.abandon();
    if (this.initialized) this.safeDestroyApp();
  }

  private safeDestroyApp() {
    try {
      this.app.stop();
      this.items.clear();
      for (const part of [this.mines, this.targets, this.robot, this.sparkles]) part.destroy();
      this.app.destroy({ removeView: true }, WHOLE);
    } catch {
      // The GPU may have gone before us; there is nothing left to free then.
    }
  }

  private get ready(): boolean {
    return this.initialized && !this.destroyRequested;
  }

  /** The drawing surface, while there is one. */
  get canvas(): HTMLCanvasElement | undefined {
    return this.ready ? this.app.canvas : undefined;
  }

  // What is shown

  get world(): GridWorld {
    return this.shownWorld;
  }

  setWorld(world: GridWorld): void {
    this.tweens.finish();
    this.shownWorld = world;
    this.minesExposed = false;
    if (!this.ready) return;
    this.drawWorld();
    this.reclampCamera();
  }

  setCustomization(customization: RobotCustomization): void {
    this.customization = customization;
    this.drawRobot();
    void this.robot.loadPictures(customization).then((news) => {
      if (news && customization === this.customization) this.drawRobot();
    });
  }

  setMapCustomization(map: MapCustomization): void {
    this.look = { ...this.look, map };
    this.refreshTiles();
    this.drawEnvironment();
  }

  setSkin(id: SkinId): void {
    const skin = isSkinId(id) ? id : 'none';
    if (skin === this.look.skin) return;
    this.look = { ...this.look, skin };
    this.refreshTiles();
  }

  getSkin(): SkinId {
    return this.look.skin;
  }

  /** The cells to be painted, with their own colours or a common one; an empty list clears them. */
  setPaintGoal(positions?: PaintGoal['positions'], color?: string): void {
    this.paintGoal = positions?.length ? { positions, color } : undefined;
    if (this.ready) drawPaintGoal(this.goalOutlines, this.paintGoal);
  }

  refresh(): void {
    if (!this.ready) return;
    this.refreshTiles();
    this.targets.draw(this.world, this.look);
    this.refreshItems();
    this.placeRobotInstant();
  }

  refreshTiles(): void {
    if (this.ready) this.ground.draw(this.world, this.look);
  }

  refreshItems(): void {
    if (!this.ready) return;
    this.items.draw(this.world, this.look);
    this.mines.draw(this.world, this.look, this.minesExposed);
    this.drawFollower();
  }

  /** After a lost run: shows where the mines were. */
  exposeMines(): void {
    if (!this.ready) return;
    this.minesExposed = true;
    this.mines.draw(this.world, this.look, true);
    this.spawnSparkle('orange');
  }

  private drawWorld() {
    this.drawEnvironment();
    drawPaintGoal(this.goalOutlines, this.paintGoal);
    this.refresh();
  }

  private drawRobot() {
    if (this.ready) this.robot.draw(this.customization, this.look);
  }

  private placeRobotInstant() {
    const { position, direction } = this.world.robot;
    this.robot.place(position, direction);
  }

  private drawFollower() {
    for (const picture of this.followerLayer.removeChildren()) picture.destroy();
    const { follower } = this.world;
    if (!follower) return;
    const picture = this.items.makeSprite(follower.item, this.look);
    picture.position.copyFrom(cellCenter(follower.position));
    this.followerLayer.addChild(picture);
  }

  /** Day or night: the background seen through the stage, the dimmed floor, the robot's light. */
  private drawEnvironment() {
    if (!this.ready) return;
    const { map, sticker } = this.look;
    this.night = isNightNow(map.dayNight);
    const bare = sticker && !this.night && (map.background ?? 'none') === 'none';
    this.app.canvas.style.background = bare ? '' : backgroundCss(map.background, this.night);
    this.nightPlate.clear();
    if (this.night) drawNightPlate(this.nightPlate, this.world);
    this.robot.setNight(this.night);
  }

  // Camera

  override setViewport(width: number, height: number): void {
    const before = this.getViewport();
    super.setViewport(width, height);
    if (this.getViewport() !== before) this.resizeStage();
  }

  private resizeStage() {
    if (!this.ready) return;
    const { width, height } = this.getViewport();
    this.app.renderer.resize(width, height);
    this.applyCamera();
    // A resized surface is empty: without this the view would flicker until the next frame.
    this.app.render();
  }

  protected get robotPoint(): Point {
    return this.robot.pivot.position;
  }

  protected showCamera({ x, y, zoom }: Camera, { width, height }: Size): void {
    if (!this.ready) return;
    this.cameraLayer.scale.set(zoom);
    this.cameraLayer.position.set(width / 2 - x * zoom, height / 2 - y * zoom);
  }

  // Life on the stage

  private update(elapsedMs: number) {
    const dt = elapsedMs / 1000;
    const now = performance.now();
    this.time += dt;
    const { time, customization } = this;
    // The robot moves first: light, pet and camera follow the place where it is shown.
    this.tweens.step(now);
    this.watchNightfall();
    this.robot.update(customization, time, dt);
    this.pet.update(customization.pet ?? 'none', this.robotPoint, this.robot.angle, time, dt);
    this.underglow.position.copyFrom(this.robotPoint);
    this.underglow.scale.set(1 + 0.08 * Math.sin(2 * time));
    this.targets.update(time);
    this.items.update(time);
    this.followStep(dt);
    this.sparkles.update(dt);
    this.trail.update(now);
  }

  private watchNightfall() {
    const { dayNight } = this.look.map;
    if (dayNight !== 'auto' || this.time < this.nightCheckAt) return;
    this.nightCheckAt = this.time + NIGHT_CHECK_GAP;
    if (isNightNow(dayNight) !== this.night) this.drawEnvironment();
  }

  private turnEyes(pointer: Point | undefined) {
    if (!pointer) {
      this.robot.lookAt({ x: 0, y: 0 });
      return;
    }
    const box = this.app.canvas.getBoundingClientRect();
    const { x, y } = this.getRobotScreenPosition();
    const robot = { x: box.left + x, y: box.top + y };
    this.robot.lookAt(lookToward(pointer, robot, box, this.robot.angle));
  }

  spawnSparkle(color: SparkleColor): void {
    if (this.ready) this.sparkles.spawn(color, this.robotPoint);
  }

  // Animations: the world has already changed when one is asked for

  setSpeed(speed: number): void {
    this.speed = clampValue(speed, 0.1, 10);
  }

  getSpeed(): number {
    return this.speed;
  }

  animateMove(x: number, y: number): Promise<void> {
    return this.runTween(this.timings.moveMs, () => {
      const { trail = 'none' } = this.customization;
      this.trail.drop(trail, this.robotPoint, performance.now());
      return this.walk(cellCenter({ x, y }), stepPath);
    });
  }

  animateJump(x: number, y: number): Promise<void> {
    const duration = this.timings.moveMs * JUMP_STRETCH;
    return this.runTween(duration, () => this.walk(cellCenter({ x, y }), jumpPath));
  }

  animateTurn(side: 'left' | 'right'): Promise<void> {
    return this.runTween(this.timings.turnMs, () => {
      const start = this.robot.angle;
      const turn = side === 'right' ? Math.PI / 2 : -Math.PI / 2;
      return (eased) => {
        this.robot.angle = start + turn * eased;
      };
    });
  }

  animateBounce(): Promise<void> {
    return this.runTween(this.timings.bounceMs, () => (eased) => {
      this.robot.swell(bounceScale(eased));
    });
  }

  animateBlocked(): Promise<void> {
    return this.runTween(BLOCKED_MS, () =>
      this.moveRobot((start, eased) => shakePath(start, eased)),
    );
  }

  animateBump(side: 'forward' | 'backward'): Promise<void> {
    const { direction } = this.world.robot;
    return this.runTween(BUMP_MS, () =>
      this.moveRobot((start, eased) => bumpPath(start, direction, side, eased)),
    );
  }

  /** Takes the robot along a path to its new cell, and its companion to the one it has left. */
  private walk(end: Point, path: typeof stepPath): TweenUpdate {
    const moveRobot = this.moveRobot((start, eased) => path(start, end, eased));
    const [picture] = this.followerLayer.children;
    const { follower } = this.world;
    if (!picture || !follower) return moveRobot;
    const from = { x: picture.x, y: picture.y };
    const to = cellCenter(follower.position);
    return (eased) => {
      moveRobot(eased);
      picture.position.copyFrom(followerPath(from, to, eased));
    };
  }

  private moveRobot(path: (start: Point, eased: number) => Point): TweenUpdate {
    const { position } = this.robot.pivot;
    const start = { x: position.x, y: position.y };
    return (eased) => position.copyFrom(path(start, eased));
  }

  /** `prepare` reads where things stand, once the animation before has come to its end. */
  private async runTween(durationMs: number, prepare: () => TweenUpdate): Promise<void> {
    if (!this.ready) return;
    this.tweens.finish();
    await this.tweens.play(durationMs / this.speed, prepare(), performance.now());
  }
}
