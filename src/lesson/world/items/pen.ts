import type { Graphics } from 'pixi.js';

type Point = readonly [x: number, y: number];

/** Where a path goes next: a straight line, a curve by its control point, or one by two of them. */
type Step =
  | Point
  | readonly [controlX: number, controlY: number, x: number, y: number]
  | readonly [number, number, number, number, x: number, y: number];

/**
 * Draws item pictures in the item unit u: a picture reaches about 1 u from its middle, which is
 * the origin. Lay one or more shapes, then `fill` or `outline` them; an outline right after a fill
 * goes round the same shapes. Outline widths are renderer units at the picture's full size.
 */
export class ItemPen {
  constructor(
    private readonly graphics: Graphics,
    private readonly unit: number,
    private readonly scale = 1,
  ) {}

  /** A pen that draws the same pictures smaller. */
  smaller(scale: number): ItemPen {
    return new ItemPen(this.graphics, this.unit * scale, this.scale * scale);
  }

  disc(x: number, y: number, radius: number): this {
    this.graphics.circle(x * this.unit, y * this.unit, radius * this.unit);
    return this;
  }

  /** `turn` is in degrees, clockwise. */
  ellipse(x: number, y: number, radiusX: number, radiusY: number, turn = 0): this {
    const { graphics, unit } = this;
    const cos = Math.cos((turn * Math.PI) / 180);
    const sin = Math.sin((turn * Math.PI) / 180);
    graphics
      .setTransform(cos, sin, -sin, cos, x * unit, y * unit)
      .ellipse(0, 0, radiusX * unit, radiusY * unit)
      .resetTransform();
    return this;
  }

  box(left: number, top: number, width: number, height: number, corner = 0): this {
    const { unit } = this;
    this.graphics.roundRect(left * unit, top * unit, width * unit, height * unit, corner * unit);
    return this;
  }

  /** With one tip straight up; `waist` is the radius between the tips. */
  star(x: number, y: number, tips: number, radius: number, waist: number): this {
    const { unit } = this;
    this.graphics.star(x * unit, y * unit, tips, radius * unit, waist * unit);
    return this;
  }

  /** A closed figure of lines and curves. */
  shape(start: Point, ...steps: readonly Step[]): this {
    this.line(start, ...steps);
    this.graphics.closePath();
    return this;
  }

  /** An open line of lines and curves. */
  line(start: Point, ...steps: readonly Step[]): this {
    const { graphics, unit: u } = this;
    graphics.moveTo(start[0] * u, start[1] * u);
    for (const step of steps) {
      const [a, b, c, d, e, f] = step;
      if (step.length === 2) graphics.lineTo(a * u, b * u);
      else if (step.length === 4) graphics.quadraticCurveTo(a * u, b * u, c! * u, d! * u);
      else graphics.bezierCurveTo(a * u, b * u, c! * u, d! * u, e! * u, f! * u);
    }
    return this;
  }

  fill(color: number, alpha = 1): this {
    this.graphics.fill({ color, alpha });
    return this;
  }

  outline(color: number, width = 1.5, alpha = 1): this {
    this.graphics.stroke({
      color,
      alpha,
      width: width * this.scale,
      cap: 'round',
      join: 'round',
    });
    return this;
  }
}

/** Two dark eyes with a glint each, `apart` u from each other around x. */
export function drawEyes(
  pen: ItemPen,
  x: number,
  y: number,
  apart: number,
  radius: number,
  color = 0x1f2937,
): void {
  const left = x - apart / 2;
  const right = x + apart / 2;
  pen.disc(left, y, radius).disc(right, y, radius).fill(color);
  const glint = 0.35 * radius;
  pen
    .disc(left - glint, y - glint, glint)
    .disc(right - glint, y - glint, glint)
    .fill(0xffffff);
}
