import type { Position, TeamBot } from './grid.ts';
import type { TeamPlayer } from './players.ts';
import type { ReplaySpeed, TeamFrame } from './team-game.ts';

/** A cell's side, in units of the board. */
export const CELL = 40;

export interface CellLook {
  readonly wall?: boolean;
  readonly fill?: string;
  readonly dim?: boolean;
  readonly glow?: string;
  /** A sign in its middle, usually an emoji. */
  readonly glyph?: string;
}

export interface BotLook extends TeamBot {
  readonly color: string;
  readonly hue: number;
  readonly label?: string;
  readonly ghost?: boolean;
  readonly crown?: boolean;
  /** A cross over the robot: it has lost its way. */
  readonly bad?: boolean;
}

export type GlideSpeed = ReplaySpeed | 'none';

const LABEL_LENGTH = 8;
const letters = new Intl.Segmenter('fa', { granularity: 'grapheme' });

/** The first letters of a name, as one reads them: an emoji is one, too. */
export const shortName = (name: string): string =>
  [...letters.segment(name)]
    .slice(0, LABEL_LENGTH)
    .map(({ segment }) => segment)
    .join('');

/** The robots of a frame, or of the start, in their players' colours. */
export const botLooks = (
  frame: TeamFrame | undefined,
  starts: readonly TeamBot[],
  players: readonly TeamPlayer[],
): BotLook[] =>
  (frame?.bots ?? starts).flatMap((bot, slot) => {
    const player = players[slot];
    if (!player) return [];
    return [{ ...bot, color: player.color, hue: player.hue, label: shortName(player.name) }];
  });

/** Where the middle of a cell lies. */
export const middleOf = ({ x, y }: Position): Position => ({
  x: (x + 0.5) * CELL,
  y: (y + 0.5) * CELL,
});

/** How far robots on one cell stand from its middle. */
const HUDDLE = 0.28;

/** Robots that share a cell stand around its middle, so that each of them can be seen. */
export function spreadOut<Bot extends TeamBot>(bots: readonly Bot[]): Bot[] {
  return bots.map((bot) => {
    const here = bots.filter(({ x, y }) => x === bot.x && y === bot.y);
    if (here.length < 2) return bot;
    const angle = (2 * Math.PI * here.indexOf(bot)) / here.length + Math.PI;
    return { ...bot, x: bot.x + HUDDLE * Math.cos(angle), y: bot.y + HUDDLE * Math.sin(angle) };
  });
}

export interface PlacedName {
  readonly text: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface Rect {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const meets = (one: Rect, other: Rect): boolean =>
  Math.abs(one.x - other.x) < (one.width + other.width) / 2 &&
  Math.abs(one.y - other.y) < (one.height + other.height) / 2;

interface NameSizes {
  /** The board in units. */
  readonly width: number;
  readonly height: number;
  /** The radius of a robot. */
  readonly robot: number;
  readonly font: number;
  widthOf(text: string): number;
}

/** A name stands below its robot, or above it where something else is in the way. */
export function placeNames(bots: readonly BotLook[], sizes: NameSizes): (PlacedName | undefined)[] {
  const { robot, font } = sizes;
  const height = font * 1.35;
  const taken: { rect: Rect; owner: number }[] = bots.map((bot, owner) => ({
    rect: { ...middleOf(bot), width: 1.7 * robot, height: 1.7 * robot },
    owner,
  }));
  return bots.map(({ label: text, crown, dir, ...bot }, owner) => {
    if (!text) return undefined;
    const width = sizes.widthOf(text) + font * 0.9;
    const middle = middleOf(bot);
    const x = Math.max(width / 2 + 2, Math.min(sizes.width - width / 2 - 2, middle.x));
    const below = middle.y + robot + height / 2;
    const above = middle.y - robot - height / 2 - (crown ? 0.6 * robot : 0);
    const isFree = (y: number) =>
      y > height / 2 &&
      y < sizes.height - height / 2 &&
      !taken.some((other) => other.owner !== owner && meets(other.rect, { x, y, width, height }));
    // The pointer of a robot that looks down would lie under its name.
    const y = (dir === 2 ? [above, below] : [below, above]).find(isFree) ?? below;
    taken.push({ rect: { x, y, width, height }, owner });
    return { text, x, y, width, height };
  });
}
