/*
 * Draws the sticker robot in design units and scales the result to the tile. The layers go from
 * back to front: body, eyes, pupils, then mouth, badge and antenna. Eyes and pupils are separate
 * objects and are returned, so that the caller can blink and move them without redrawing the rest.
 */
import { Container, Graphics } from 'pixi.js';
import { chosenTint } from '../looks/robot-colors.ts';
import type { RobotCustomization } from '../looks/robot-customization.ts';
import { darkenColor, lightenColor } from './mix-colors.ts';
import type { RobotFigure } from './robot-face.ts';
import { heart, loneArc } from './shapes.ts';
import { TILE_SIZE } from './tile-size.ts';

/** The figure is drawn on a design grid of 240 by 240, its middle at (120, 121). */
export const STICKER_SCALE = (0.86 * TILE_SIZE) / 240;

const WHITE = 0xffffff;

/**
 * `body` and `antenna` serve only where the customization has no tint of its own; `ink` is always
 * used.
 */
interface StickerTheme {
  ink: number;
  body: number;
  antenna: number;
}

/** The robot of the sticker theme: thick ink outlines, eyes that follow the pointer. */
export function buildStickerRobot(
  picture: Container,
  customization: RobotCustomization,
  theme: StickerTheme,
): RobotFigure {
  const { ink } = theme;
  const body = chosenTint(customization, 'bodyTint') ?? theme.body;
  // The pivot puts the design point (120, 121) on the picture's origin, so the figure turns and
  // swells about its middle.
  const design = new Container({ scale: STICKER_SCALE, pivot: { x: 120, y: 121 } });
  picture.addChild(design);

  const back = new Graphics();
  drawStickerBody(back, body, ink);
  // Each eye is drawn about its own origin and then positioned, so a blink that scales its height
  // flattens it toward its own centre.
  const eyes = [98, 142].map((x) => new Graphics({ x, y: 112 }).circle(0, 0, 15).fill(WHITE));
  // Both pupils share one object drawn at grid coordinates. Its position stays free as an offset:
  // zero is the resting look, and moving it shifts the pair together.
  const pupils = new Graphics();
  for (const x of [98, 142]) {
    if (customization.expression === 'love') {
      heart(pupils, x, 112, 9).fill(0xff5c8a);
    } else {
      pupils.circle(x + 3, 115, 7).fill(ink);
      pupils.circle(x + 6, 109, 2.6).fill(WHITE);
    }
  }
  const front = new Graphics();
  drawStickerFront(front, ink);
  drawStickerAntenna(front, chosenTint(customization, 'antennaTint') ?? theme.antenna, ink);
  design.addChild(back, ...eyes, pupils, front);
  return { eyes, pupils };
}

function drawStickerBody(g: Graphics, body: number, ink: number) {
  // Lies 7 units lower than the body painted over it, so only a dark lower edge shows.
  g.roundRect(44, 53, 152, 150, 46).fill({ color: ink, alpha: 0.9 });
  // Painted before the body, which covers their inner 4 units: the left one ends at 48, the body
  // begins at 44.
  for (const x of [24, 192]) {
    g.roundRect(x, 104, 24, 44, 11).fill(0xffd23f).stroke({ color: ink, width: 6 });
  }
  g.roundRect(44, 46, 152, 150, 46).fill(body).stroke({ color: ink, width: 7 });
  g.roundRect(44, 46, 152, 75, 46).fill({ color: lightenColor(body, 0.2), alpha: 0.45 });
  // Ends at 150 + 46 = 196, level with the body's lower edge.
  g.roundRect(44, 150, 152, 46, 40).fill({ color: darkenColor(body, 0.3), alpha: 0.35 });
  // The marker that points the way the robot faces.
  g.poly([120, 52, 132, 66, 108, 66])
    .fill({ color: WHITE, alpha: 0.95 })
    .stroke({ color: ink, width: 3, join: 'round' });
  g.roundRect(66, 74, 108, 80, 28).fill(0x162540).stroke({ color: ink, width: 6 });
  g.roundRect(66, 74, 108, 40, 28).fill({ color: 0x1b2a4a, alpha: 0.6 });
}

function drawStickerFront(g: Graphics, ink: number) {
  g.moveTo(104, 134)
    .bezierCurveTo(110, 141, 130, 141, 136, 134)
    .stroke({ color: 0x7dd3fc, width: 6, cap: 'round' });
  for (const x of [80, 160]) g.circle(x, 132, 8).fill({ color: 0xff8fab, alpha: 0.9 });
  // The badge on the chest: an arrow that turns round.
  const degrees = Math.PI / 180;
  g.circle(120, 176, 16).fill(0x2dd4a7).stroke({ color: ink, width: 6 });
  // From 108 to 396 degrees the arc sweeps 288 and leaves 72 open. It starts near (118, 182),
  // where the arrowhead goes.
  loneArc(g, 120, 176, 6, 108 * degrees, 396 * degrees).stroke({
    color: WHITE,
    width: 4,
    cap: 'round',
  });
  g.poly([121, 183, 115, 180, 117, 186]).fill(WHITE);
}

function drawStickerAntenna(g: Graphics, color: number, ink: number) {
  // The stalk comes first, so the heart, whose tip is at 30, hides its upper end.
  g.moveTo(120, 46).lineTo(120, 16).stroke({ color: ink, width: 7, cap: 'round' });
  g.moveTo(120, 8)
    .bezierCurveTo(116, 0, 102, 2, 102, 12)
    .bezierCurveTo(102, 19, 113, 25, 120, 30)
    .bezierCurveTo(127, 25, 138, 19, 138, 12)
    .bezierCurveTo(138, 2, 124, 0, 120, 8)
    .closePath()
    .fill(color)
    .stroke({ color: ink, width: 5, join: 'round' });
}
