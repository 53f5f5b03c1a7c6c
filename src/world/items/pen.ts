import type { Graphics } from 'pixi.js';

type Point = readonly [x: number, y: number];

/** How finely curves are cut into lines, 0 to 1: pictures are seen at three times their size. */
const SMOOTHNESS = 0.9;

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
    private readonly sides: readonly (1 | -1)[] = [1],
  ) {}

  /** A pen that draws the same pictures smaller. */
  smaller(scale: number): ItemPen {
    return new ItemPen(this.graphics, this.unit * scale, this.scale * scale, this.sides);
  }

  /** A pen that lays every shape twice, the second time mirrored: one ear becomes a pair. */
  get twin(): ItemPen {
    return new ItemPen(this.graphics, this.unit, this.scale, [1, -1]);
  }

  disc(x: number, y: number, radius: number): this {
    return this.ellipse(x, y, radius, radius);
  }

  /** `turn` is in degrees, clockwise. */
  ellipse(x: number, y: number, radiusX: number, radiusY: number, turn = 0): this {
    const { graphics, unit } = this;
    const cos = Math.cos((turn * Math.PI) / 180);
    const sin = Math.sin((turn * Math.PI) / 180);
    for (const side of this.sides) {
      graphics
        .setTransform(cos, side * sin, -side * sin, cos, side * x * unit, y * unit)
        .ellipse(0, 0, radiusX * unit, radiusY * unit);
    }
    graphics.resetTransform();
    return this;
  }

  box(left: number, top: number, width: number, height: number, corner = 0): this {
    const { graphics, unit } = this;
    for (const side of this.sides) {
      const start = side === 1 ? left : -left - width;
      graphics.roundRect(start * unit, top * unit, width * unit, height * unit, corner * unit);
    }
    return this;
  }

  /** A star with one tip straight up; `waist` is the radius between the tips. */
  star(x: number, y: number, tips: number, radius: number, waist: number): this {
    const { graphics, unit } = this;
    for (const side of this.sides) {
      graphics.star(side * x * unit, y * unit, tips, radius * unit, waist * unit);
    }
    return this;
  }

  /** An open path of lines and curves. */
  line(start: Point, ...steps: readonly Step[]): this {
    for (const side of this.sides) this.trace(side, start, steps);
    return this;
  }

  /** A closed figure of lines and curves. */
  shape(start: Point, ...steps: readonly Step[]): this {
    for (const side of this.sides) {
      this.trace(side, start, steps);
      this.graphics.closePath();
    }
    return this;
  }

  private trace(side: number, start: Point, steps: readonly Step[]): void {
    const { graphics, unit } = this;
    graphics.moveTo(start[0] * unit * side, start[1] * unit);
    for (const step of steps) {
      const at = step.map((value, index) => value * (index % 2 === 0 ? unit * side : unit));
      const [a, b, c, d, e, f] = at as [number, number, number, number, number, number];
      if (step.length === 2) graphics.lineTo(a, b);
      else if (step.length === 4) graphics.quadraticCurveTo(a, b, c, d, SMOOTHNESS);
      else graphics.bezierCurveTo(a, b, c, d, e, f, SMOOTHNESS);
    }
  }

  fill(color: number, alpha = 1): this {
    this.graphics.fill({ color, alpha });
    return this;
  }

  outline(color: number, width = 1.2, alpha = 1): this {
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
