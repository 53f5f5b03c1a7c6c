/*
 * Leaves fading marks behind the robot and recycles their pictures. `drop` shows a mark at a
 * point, and `update`, called with the same clock, fades the live ones and moves those that are
 * done to a pool, from which the next `drop` takes first. Hidden pictures stay in the container
 * until they are reused or destroyed.
 */
import { Container, Graphics, Text } from 'pixi.js';
import type { TRAILS } from '../looks/robot-choices.ts';
import type { Point } from './camera.ts';
import { TILE_SIZE } from './tile-size.ts';

type TrailId = (typeof TRAILS)[number]['id'];

/**
 * An id without a glyph here is written as a star.
 */
const GLYPHS: Readonly<Partial<Record<TrailId, string>>> = {
  stars: '⭐',
  hearts: '💗',
  sparkle: '✨',
  paws: '🐾',
};

const RAINBOW = [0xf43f5e, 0xf59e0b, 0xfde047, 0x22c55e, 0x3b82f6, 0x8b5cf6];

/** A mark fades in this many milliseconds, however fast the program runs. */
const FADE_MS = 1400;

interface Mark {
  readonly kind: string;
  readonly picture: Container;
  start: number;
}

/** The marks the robot leaves on the cells it walks from. Faded ones are used again. */
export class Trail {
  readonly container = new Container({ isRenderGroup: true });
  private readonly marks: Mark[] = [];
  private faded: Mark[] = [];

  /**
   * With `none` nothing new appears, but marks already dropped go on fading.
   */
  drop(kind: string, at: Point, now: number): void {
    if (kind === 'none') return;
    const mark = this.takeFaded(kind) ?? this.makeMark(kind);
    mark.start = now;
    mark.picture.position.copyFrom(at);
    mark.picture.visible = true;
    this.marks.push(mark);
    // A reused picture still has the low alpha and small scale of its last frame; this resets
    // both.
    this.fade(mark, 0);
  }

  /**
   * Closes the gaps in place: `kept` never runs ahead of the mark being read, so no unread mark is
   * overwritten. From [done, A, B], A moves to 0, B to 1, and the length becomes 2.
   */
  update(now: number): void {
    let kept = 0;
    for (const mark of this.marks) {
      const progress = (now - mark.start) / FADE_MS;
      if (progress >= 1) {
        mark.picture.visible = false;
        this.faded.push(mark);
      } else {
        this.marks[kept++] = mark;
        this.fade(mark, progress);
      }
    }
    this.marks.length = kept;
  }

  /**
   * After 700 ms progress is 0.5, which gives alpha 0.5 and scale 0.8.
   */
  private fade({ picture }: Mark, progress: number) {
    picture.alpha = 1 - progress;
    picture.scale.set(1 - 0.4 * progress);
  }

  private makeMark(kind: string): Mark {
    const picture = kind === 'rainbow' ? drawRainbow() : writeGlyph(kind);
    this.container.addChild(picture);
    return { kind, picture, start: 0 };
  }

  /** Marks of a trail that the child no longer wears are thrown away. */
  private takeFaded(kind: string): Mark | undefined {
    // One mark of another kind empties the whole pool, even of marks that would have matched; the
    // caller then makes a new one. Live marks are untouched.
    const mark = this.faded.pop();
    if (!mark || mark.kind === kind) return mark;
    for (const { picture } of [mark, ...this.faded]) picture.destroy();
    this.faded = [];
    return undefined;
  }
}

function drawRainbow(): Graphics {
  const discs = new Graphics();
  RAINBOW.forEach((color, ring) => {
    // Radii shrink from 18.72 to 8.72 units, largest first, so that each smaller disc lies on top.
    discs.circle(0, 0, 0.26 * TILE_SIZE - 2 * ring).fill({ color, alpha: 0.55 });
  });
  return discs;
}

/**
 * The anchor centres the glyph on its point, so it shrinks toward the middle as the rainbow does.
 */
const writeGlyph = (kind: string): Text =>
  new Text({
    text: GLYPHS[kind as TrailId] ?? '⭐',
    anchor: 0.5,
    resolution: 2 * devicePixelRatio,
    style: { fontSize: 0.36 * TILE_SIZE },
  });
