import { Container, Graphics } from 'pixi.js';
import type { PETS } from '../looks/robot-choices.ts';
import type { Point } from './camera.ts';
import { edgeRect, mirroredPoly, starPoints } from './shapes.ts';
import { TILE_SIZE } from './tile-size.ts';

export type PetId = Exclude<(typeof PETS)[number]['id'], 'none'>;

const WHITE = 0xffffff;
const DARK = 0x111827;

/** Draws the pet about the origin as it looks at a time in seconds. */
type PetPainter = (g: Graphics, time: number) => void;

const PET_PAINTERS: Readonly<Record<PetId, PetPainter>> = {
  cat(g, time) {
    const fur = 0xf59e0b;
    const wag = 4 * Math.sin(5 * time);
    g.ellipse(0, 4, 9, 7).circle(0, -5, 7).fill(fur);
    mirroredPoly(g, [-6, -9, -4, -16, -1, -10]).fill(fur);
    drawPetEyes(g, 2.5, -6, 1.3, DARK);
    g.circle(0, -3.5, 0.9).fill(0xf472b6);
    g.moveTo(8, 6)
      .quadraticCurveTo(15, 2, 13 + wag, -5)
      .stroke({ color: fur, width: 2.5 });
  },

  dog(g, time) {
    const fur = 0xd6a46b;
    const wag = 3 * Math.sin(12 * time);
    g.ellipse(0, 4, 9, 7).circle(0, -5, 7).fill(fur);
    g.ellipse(-7, -4, 2.5, 5).ellipse(7, -4, 2.5, 5).fill(0x7c4a1e);
    drawPetEyes(g, 2.5, -6, 1.3, DARK);
    g.circle(0, -2.5, 1.6).fill(DARK);
    g.moveTo(8, 4)
      .lineTo(13 + wag, -2)
      .stroke({ color: fur, width: 2.5 });
  },

  bird(g, time) {
    const y = -6 + 2 * Math.sin(3 * time);
    const flap = 5 * Math.sin(14 * time);
    g.ellipse(0, y, 7, 6).fill(0x38bdf8);
    mirroredPoly(g, [-3, y, -13, y - 4 - flap, -5, y + 3]).fill(0x0ea5e9);
    drawPetEyes(g, 2, y - 2, 1.2, DARK);
    g.poly([-1.5, y + 1, 1.5, y + 1, 0, y + 4]).fill(0xf59e0b);
  },

  drone(g, time) {
    const y = -8 + 2 * Math.sin(4 * time);
    const reach = 5 * Math.cos(30 * time);
    edgeRect(g, -7, y - 3, 7, y + 4, 3).fill(0x64748b);
    g.circle(0, y, 2.2).fill(Math.sin(8 * time) > 0 ? 0x22d3ee : 0x0e7490);
    for (const x of [-10, 10]) {
      g.moveTo(x - reach, y - 5)
        .lineTo(x + reach, y - 5)
        .stroke({ color: 0xe2e8f0, width: 1.5 });
      g.moveTo(x, y - 3)
        .lineTo(x, y - 5)
        .stroke({ color: 0x475569, width: 1.5 });
    }
  },

  slime(g, time) {
    const height = 1 + 0.12 * Math.sin(6 * time);
    g.ellipse(0, 5 - 6 * (height - 1), 10 / height, 8 * height).fill({
      color: 0x4ade80,
      alpha: 0.9,
    });
    g.ellipse(-3, 1, 2.5, 1.5).fill({ color: WHITE, alpha: 0.5 });
    drawPetEyes(g, 3, 4, 1.4, 0x14532d);
  },

  star(g, time) {
    const gold = 0xfde047;
    const y = -7 + 2.5 * Math.sin(3 * time);
    g.circle(0, y, 12).fill({ color: gold, alpha: 0.18 + 0.08 * Math.sin(5 * time) });
    const radiusOf = (corner: number) => (corner % 2 === 0 ? 10 : 4);
    g.poly(starPoints(0, y, 10, radiusOf, 1.5 * time - Math.PI / 2))
      .fill(gold)
      .stroke({ color: 0xf59e0b, width: 1.2 });
    drawPetEyes(g, 2, y - 1, 1, 0x78350f);
  },
};

const drawPetEyes = (g: Graphics, x: number, y: number, radius: number, color: number) =>
  g.circle(-x, y, radius).circle(x, y, radius).fill(color);

/** Draws one frame of the pet; an unknown id only shows a shadow. */
export function drawPet(g: Graphics, pet: string, time: number): void {
  g.clear();
  if (pet === 'none') return;
  g.ellipse(0, 13, 10, 3).fill({ color: 0x000000, alpha: 0.25 });
  if (Object.hasOwn(PET_PAINTERS, pet)) PET_PAINTERS[pet as PetId](g, time);
}

/** The pet's home: behind the robot and to its right, in renderer units. */
const HOME_BEHIND = 0.55 * TILE_SIZE;
const HOME_RIGHT = 0.25 * TILE_SIZE;
/** Farther than this from home the pet is on its way, and hops. */
const AT_HOME = 2;
const HOP_HEIGHT = 4;
/** How fast the pet glides home: so many times its way there in a second. */
const FOLLOW_SPEED = 4;

/** The pet that glides and hops along after the robot. */
export class Pet {
  readonly container = new Container({ isRenderGroup: true });
  private readonly picture = new Graphics();
  /** Whether the pet has appeared; from then on it walks. */
  private placed = false;

  constructor() {
    this.container.addChild(this.picture);
  }

  update(pet: string, robot: Point, heading: number, time: number, dt: number): void {
    if (pet === 'none') {
      if (this.placed) this.picture.clear();
      this.placed = false;
      return;
    }
    const { position } = this.container;
    const sin = Math.sin(heading);
    const cos = Math.cos(heading);
    const homeX = robot.x - HOME_BEHIND * sin + HOME_RIGHT * cos;
    const homeY = robot.y + HOME_BEHIND * cos + HOME_RIGHT * sin;
    const step = this.placed ? Math.min(1, FOLLOW_SPEED * dt) : 1;
    this.placed = true;
    position.set(
      position.x + (homeX - position.x) * step,
      position.y + (homeY - position.y) * step,
    );
    // The one lower on the screen is nearer.
    this.container.zIndex = position.y > robot.y ? 1 : -1;
    drawPet(this.picture, pet, time);
    const away = Math.abs(homeX - position.x) + Math.abs(homeY - position.y);
    this.picture.y = away > AT_HOME ? -HOP_HEIGHT * Math.abs(Math.sin(12 * time)) : 0;
  }
}
