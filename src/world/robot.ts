import { Container, Graphics, type Text } from 'pixi.js';
import type { Direction } from '../engine/world-config.ts';
import { lookColor } from '../looks/robot-colors.ts';
import type { RobotCustomization } from '../looks/robot-customization.ts';
import { ACCESSORY_PAINTERS, type AccessoryId } from './accessories.ts';
import { drawAnimatedSkin } from './animated-skin.ts';
import { cellCenter, type Point } from './camera.ts';
import { WHOLE } from './destroy-options.ts';
import { keepNameBelow, makeNameLabel } from './name-label.ts';
import { drawNightGlow } from './night-light.ts';
import { BLINK_SECONDS, nextBlinkAfter, type RobotFigure } from './robot-face.ts';
import { RobotPictures } from './robot-pictures.ts';
import { buildStandardRobot, drawAntennaOverlay, drawWheels } from './robot-standard.ts';
import { buildStickerRobot, STICKER_SCALE } from './robot-sticker.ts';
import { TILE_SIZE } from './tile-size.ts';
import type { WorldDecor } from './world-decor.ts';

/** The angle of each heading in radians, clockwise from north as seen on screen. */
const DIRECTION_ANGLES: Readonly<Record<Direction, number>> = {
  north: 0,
  east: Math.PI / 2,
  south: Math.PI,
  west: -Math.PI / 2,
};

/** How far a pupil moves, in the design units of the sticker robot. */
const PUPIL_REACH = (0.028 * TILE_SIZE) / STICKER_SCALE;

/**
 * The robot on the stage:
 *
 *     pivot         stands where the robot is, always upright
 *       nightGlow
 *       bob         carries the idle motion
 *         skinFx
 *         heading   turns the way the robot faces
 *           wheels, picture, antenna, accessory
 *       label
 */
export class Robot {
  readonly pivot = new Container();
  private readonly nightGlow = new Graphics();
  private readonly bob = new Container({ isRenderGroup: true });
  private readonly skinFx = new Graphics();
  private readonly heading = new Container();
  private readonly wheels = new Graphics();
  private readonly picture = new Container();
  private readonly antenna = new Graphics();
  private readonly accessory = new Graphics();
  private label: Text | undefined;

  private night = false;
  private figure: RobotFigure = { eyes: [] };
  private readonly pictures = new RobotPictures();

  private nextBlinkAt = 3;
  private blinkUntil = 0;
  /** Where the pupils look and where they are: a direction at most 1 long. */
  private lookTarget: Point = { x: 0, y: 0 };
  private readonly lookNow = { x: 0, y: 0 };
  /** Whether the skin effect has drawn anything. */
  private shines = false;

  constructor(private readonly sticker: boolean) {
    this.heading.addChild(this.wheels, this.picture, this.antenna, this.accessory);
    this.bob.addChild(this.skinFx, this.heading);
    this.pivot.addChild(this.nightGlow, this.bob);
  }

  /** Decodes the pictures that the robot wears; true when it must be drawn for them. */
  loadPictures(customization: RobotCustomization): Promise<boolean> {
    return this.sticker ? Promise.resolve(false) : this.pictures.load(customization);
  }

  draw(customization: RobotCustomization, { theme, ink }: WorldDecor): void {
    const antennaTint = lookColor(customization, 'antennaTint');
    for (const part of this.picture.removeChildren()) part.destroy(WHOLE);
    this.wheels.clear();
    this.antenna.clear();
    this.accessory.clear();
    if (this.sticker) {
      const colors = { ink, body: theme.robotBody, antenna: theme.robotAntenna };
      this.figure = buildStickerRobot(this.picture, customization, colors);
    } else {
      this.figure = buildStandardRobot(
        this.picture,
        customization,
        this.pictures.of(customization),
      );
      this.pictures.freeReplaced();
      drawWheels(this.wheels, lookColor(customization, 'wheelColor'));
      drawAntennaOverlay(this.antenna, antennaTint);
    }
    if (Object.hasOwn(ACCESSORY_PAINTERS, customization.accessory)) {
      ACCESSORY_PAINTERS[customization.accessory as AccessoryId](this.accessory, antennaTint);
    }
    this.label?.destroy();
    this.label = makeNameLabel(customization);
    if (this.label) this.pivot.addChild(this.label);
  }

  /** Puts the robot on a cell without any animation. */
  place(cell: Point, direction: Direction): void {
    this.pivot.position.copyFrom(cellCenter(cell));
    this.angle = DIRECTION_ANGLES[direction];
  }

  get angle(): number {
    return this.heading.rotation;
  }

  set angle(angle: number) {
    this.heading.rotation = angle;
  }

  /** Scales the robot about its middle; the wheels keep their size and stay on the ground. */
  swell(scale: number): void {
    for (const part of [this.picture, this.antenna, this.accessory]) part.scale.set(scale);
  }

  /** Keeps the name below the upper edge of the view, which is at `top`, in renderer units. */
  keepNameBelow(top: number): void {
    if (this.label) keepNameBelow(this.label, top - this.pivot.y);
  }

  setNight(night: boolean): void {
    this.night = night;
    this.nightGlow.clear();
    if (night) drawNightGlow(this.nightGlow);
  }

  lookAt(direction: Point): void {
    this.lookTarget = direction;
  }

  update(customization: RobotCustomization, time: number, dt: number): void {
    if (this.night) this.nightGlow.alpha = 0.85 + 0.15 * Math.sin(2 * time);
    if (this.sticker) {
      const swing = Math.sin(1.25 * time);
      this.bob.y = 3 * swing;
      this.bob.rotation = 0.017 * swing;
      this.movePupils(dt);
    } else {
      this.bob.y = 1.8 * Math.sin(2.2 * time);
    }
    this.updateSkinFx(customization.animatedSkin ?? 'none', time);
    this.blink(time);
  }

  private movePupils(dt: number) {
    const { pupils } = this.figure;
    const { lookNow, lookTarget } = this;
    const step = Math.min(1, 14 * dt);
    lookNow.x += (lookTarget.x - lookNow.x) * step;
    lookNow.y += (lookTarget.y - lookNow.y) * step;
    pupils?.position.set(lookNow.x * PUPIL_REACH, lookNow.y * PUPIL_REACH);
  }

  private updateSkinFx(skin: string, time: number) {
    if (skin === 'none' && !this.shines) return;
    this.shines = skin !== 'none';
    this.picture.tint = drawAnimatedSkin(this.skinFx, skin, time, TILE_SIZE) ?? 0xffffff;
  }

  private blink(time: number) {
    if (time >= this.nextBlinkAt) {
      this.blinkUntil = time + BLINK_SECONDS;
      this.nextBlinkAt = nextBlinkAfter(time);
    }
    const blinking = time < this.blinkUntil;
    for (const eye of this.figure.eyes) eye.scale.y = blinking ? 0.1 : 1;
    if (this.figure.pupils) this.figure.pupils.visible = !blinking;
  }

  /** Frees the pictures it wears; the robot's parts are destroyed with the stage. */
  destroy(): void {
    this.pictures.destroy();
  }
}
