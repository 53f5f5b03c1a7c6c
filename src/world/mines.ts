import { Container, Graphics, GraphicsContext, Text, TextStyle } from 'pixi.js';
import { GridWorld } from '../engine/world.ts';
import { cellCenter } from './camera.ts';
import { TILE_SIZE } from './tile-size.ts';
import type { WorldDecor } from './world-decor.ts';

/** The colours of the counts 0 to 8 of mines around a cell; instead of 0 a tick shows. */
const MINE_COUNT_COLORS = [
  '#94a3b8',
  '#2563eb',
  '#16a34a',
  '#dc2626',
  '#7c3aed',
  '#b45309',
  '#0891b2',
  '#111827',
  '#6b7280',
];

const HALF = TILE_SIZE / 2;

/** Where a count stands in its cell, and where it makes room for the robot. */
const MIDDLE = { x: HALF, y: HALF };
const CORNER = { x: 0.78 * TILE_SIZE, y: 0.22 * TILE_SIZE };

/**
 * The counts on visited cells, the flags on defused mines, and the live mines where they show.
 *
 * It is drawn again after every step of a run, so a drawing only adds and moves what the step
 * changed. All cells share four pictures and nine text styles: PixiJS keeps one texture for equal
 * texts of one style.
 */
export class MineLayer {
  readonly container = new Container();

  private readonly pictures = {
    square: new GraphicsContext().roundRect(6, 6, 60, 60, 8).fill(0xffffff),
    flag: drawFlag(new GraphicsContext()),
    live: drawLiveMine(new GraphicsContext()),
    blasted: drawLiveMine(drawBlast(new GraphicsContext())),
  };
  private readonly styles = MINE_COUNT_COLORS.map(
    (fill, count) =>
      new TextStyle({
        fontFamily: 'Vazirmatn, Baloo Bhaijaan 2, sans-serif',
        fontWeight: '900',
        fontSize: (count === 0 ? 0.3 : 0.42) * TILE_SIZE,
        fill,
        stroke: { color: '#ffffff', width: 3 },
      }),
  );

  /** The counts on the stage, by cell key. */
  private readonly counts = new Map<string, Text>();
  private readonly mines = new Map<string, Graphics>();
  private world: GridWorld | undefined;
  private decor: WorldDecor | undefined;

  /** `exposed`: a mine was hit, so every live one is shown. */
  draw(world: GridWorld, decor: WorldDecor, exposed: boolean): void {
    if (world !== this.world || decor !== this.decor) this.clear();
    this.world = world;
    this.decor = decor;
    if (world.mines.size === 0) return;

    const robot = GridWorld.key(world.robot.position.x, world.robot.position.y);
    for (const key of world.visited) {
      if (world.mines.has(key)) continue;
      const count = this.counts.get(key) ?? this.addCount(key, world, decor);
      count.position.copyFrom(key === robot ? CORNER : MIDDLE);
    }

    const { flag, live, blasted } = this.pictures;
    for (const [key, { defused }] of world.mines) {
      const mine = this.mines.get(key) ?? this.addMine(key);
      mine.visible = defused || exposed || world.minesVisible;
      mine.context = defused ? flag : exposed && key === robot ? blasted : live;
    }
  }

  /** The container itself is destroyed with the stage. */
  destroy(): void {
    this.clear();
    for (const picture of Object.values(this.pictures)) picture.destroy();
    for (const style of this.styles) style.destroy();
  }

  private clear(): void {
    for (const child of this.container.removeChildren()) child.destroy({ children: true });
    this.counts.clear();
    this.mines.clear();
  }

  private addCount(key: string, world: GridWorld, decor: WorldDecor): Text {
    const { x, y } = GridWorld.cellOf(key);
    const around = world.minesAround(x, y);
    const square = new Graphics(this.pictures.square);
    square.alpha = decor.sticker ? 0.55 : 0.1;
    const count = new Text({
      text: around === 0 ? '✓' : String(around),
      style: this.styles[around],
      anchor: 0.5,
      resolution: 2 * devicePixelRatio,
      alpha: around === 0 ? 0.75 : 1,
    });
    const cell = new Container({
      x: x * TILE_SIZE,
      y: y * TILE_SIZE,
      children: [square, count],
    });
    // Counts lie under all mines, whenever they appear.
    this.container.addChildAt(cell, this.counts.size);
    this.counts.set(key, count);
    return count;
  }

  private addMine(key: string): Graphics {
    const mine = new Graphics(this.pictures.live);
    mine.position.copyFrom(cellCenter(GridWorld.cellOf(key)));
    this.container.addChild(mine);
    this.mines.set(key, mine);
    return mine;
  }
}

/** The rim around dark things, which keeps them in sight on a dark floor. */
const PALE_RIM = { color: 0xcbd5e1, alpha: 0.8, width: 1 };

const drawFlag = (picture: GraphicsContext): GraphicsContext =>
  picture
    .circle(0, 0, 21.6)
    .fill({ color: 0x22c55e, alpha: 0.22 })
    .rect(-2, -21.6, 4, 40.32)
    .fill(0x334155)
    .stroke(PALE_RIM)
    .poly([2, -21.6, 21.6, -12.96, 2, -4.32])
    .fill(0x22c55e)
    .ellipse(0, 20.16, 11.52, 3.6)
    .fill({ color: 0x000000, alpha: 0.25 });

/** What bursts out behind the mine that the robot stands on. */
const drawBlast = (picture: GraphicsContext): GraphicsContext =>
  picture
    .star(0, 0, 10, 34.56, 18.72)
    .fill({ color: 0xf97316, alpha: 0.85 })
    .star(0, 0, 8, 21.6, 10.08)
    .fill(0xfde047);

const drawLiveMine = (picture: GraphicsContext): GraphicsContext =>
  picture
    .ellipse(1, 14.4, 14.4, 4.32)
    .fill({ color: 0x000000, alpha: 0.3 })
    .circle(0, 2.88, 15.6)
    .stroke(PALE_RIM)
    .circle(0, 2.88, 14.4)
    .fill(0x1f2937)
    .stroke({ color: 0x030712, width: 1.5 })
    .circle(-5.04, -2.16, 4.32)
    .fill({ color: 0xffffff, alpha: 0.3 })
    .rect(-2.52, -15.84, 5.04, 6.48)
    .fill(0x4b5563)
    // Fuse and spark.
    .moveTo(0, -15.84)
    .quadraticCurveTo(5.04, -23.04, 9.36, -19.44)
    .stroke({ color: 0x9ca3af, width: 2 })
    .circle(10.08, -20.16, 2.88)
    .fill(0xfbbf24);
