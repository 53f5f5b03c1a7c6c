import { Container, Graphics, type Renderer, type Sprite } from 'pixi.js';
import type { GridWorld } from '../engine/world.ts';
import type { RobotCustomization } from '../looks/robot-customization.ts';
import { cellCenter } from './camera.ts';
import { drawPaintGoal, GroundLayer, type PaintGoal } from './ground-layer.ts';
import { ItemLayer } from './items.ts';
import { MineLayer } from './mines.ts';
import { drawNightPlate, drawUnderglow } from './night-light.ts';
import { Pet } from './pets.ts';
import { Robot } from './robot.ts';
import { Sparkles } from './sparkles.ts';
import { TargetLayer } from './targets.ts';
import { Trail } from './trail.ts';
import { tryDrawing } from './try-drawing.ts';
import type { WorldDecor } from './world-decor.ts';

/** Everything the camera sees, from bottom to top, and its life from frame to frame. */
export class WorldStage {
  readonly ground = new GroundLayer();
  /** All that stands on the ground; the camera moves it. */
  readonly container = new Container();

  private readonly nightPlate = new Graphics();
  private readonly underglow = new Graphics();
  private readonly goalOutlines = new Graphics();
  private readonly mines = new MineLayer();
  readonly targets = new TargetLayer();
  private readonly items: ItemLayer;
  private readonly followerLayer = new Container<Sprite>();
  /** The robot and its pet, the nearer one in front. */
  private readonly walkers = new Container({ sortableChildren: true });
  private readonly pet = new Pet();
  readonly robot: Robot;
  readonly trail = new Trail();
  readonly sparkles = new Sparkles();

  /** `renderer` is not called before something is drawn. */
  constructor(
    sticker: boolean,
    private readonly renderer: () => Renderer,
  ) {
    this.items = new ItemLayer(renderer);
    this.robot = new Robot(sticker);
    this.walkers.addChild(this.pet.container, this.robot.pivot);
    // Counts and flags stand still: in a group of their own, what moves around them costs nothing.
    this.mines.container.enableRenderGroup();
    this.container.addChild(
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

  /** The companion's picture, where the world has one. */
  get follower(): Sprite | undefined {
    return this.followerLayer.children[0];
  }

  drawUnderglow({ sticker, theme }: WorldDecor): void {
    drawUnderglow(this.underglow, sticker ? theme.underglow : undefined);
  }

  drawPaintGoal(goal: PaintGoal | undefined): void {
    drawPaintGoal(this.goalOutlines, goal);
  }

  drawItems(world: GridWorld, decor: WorldDecor): void {
    this.items.draw(world, decor);
    this.follower?.destroy();
    if (!world.follower) return;
    const follower = this.items.makeSprite(world.follower.item, decor);
    follower.position.copyFrom(cellCenter(world.follower.position));
    this.followerLayer.addChild(follower);
  }

  /** `exposed`: a mine was hit, so all of them show. */
  drawMines(world: GridWorld, decor: WorldDecor, exposed: boolean): void {
    this.mines.draw(world, decor, exposed);
  }

  drawNight(night: boolean, world: GridWorld): void {
    this.nightPlate.clear();
    if (night) drawNightPlate(this.nightPlate, world);
    this.robot.setNight(night);
  }

  /** `time` and `dt` in seconds, `now` in milliseconds. */
  update(customization: RobotCustomization, time: number, dt: number, now: number): void {
    const { robot } = this;
    const { position } = robot.pivot;
    const pet = customization.pet ?? 'none';
    this.underglow.position.copyFrom(position);
    this.underglow.scale.set(1 + 0.08 * Math.sin(2 * time));
    tryDrawing('robot', () => robot.update(customization, time, dt));
    tryDrawing('pet', () => this.pet.update(pet, position, robot.angle, time, dt));
    tryDrawing('targets', () => this.targets.update(time));
    tryDrawing('items', () => this.items.update(time));
    tryDrawing('sparkles', () => this.sparkles.update(dt));
    tryDrawing('trail', () => this.trail.update(now));
  }

  /** Brings the ground up to date: the last step before the stage is rendered. */
  takeGround(): void {
    this.container.updateLocalTransform();
    this.ground.takePicture(this.renderer(), this.container.localTransform);
  }

  /** Forgets the pictures that are lost with the GPU; PixiJS restores everything else by itself. */
  forgetPictures(): void {
    this.items.clear();
    this.ground.forgetPicture();
  }

  /** Frees what isn't destroyed with the stage's containers. */
  destroy(): void {
    this.items.clear();
    for (const part of [this.ground, this.mines, this.targets, this.robot, this.sparkles]) {
      part.destroy();
    }
  }
}
