import { isSameCell, type Position, type TeamBot } from './grid.ts';
import type { TeamPlayer } from './players.ts';
import type { ReplaySpeed } from './replay-speed.ts';
import type { TeamFrame } from './team-game.ts';

/** A cell's side, in units of the board. */
export const CELL = 40;

/** From this many on, players are told apart by numbers where cells are small. */
export const CROWD = 5;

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
  /** Its place in a row in front of the cell, so that the cell stays in sight; negative is left. */
  readonly aside?: number;
}

/** A robot as it is drawn; places are in cells, and robots on small cells are larger than these. */
export interface PlacedBot extends BotLook {
  /** 1 fills a cell. */
  readonly size: number;
}

export type GlideSpeed = ReplaySpeed | 'none';

const LABEL_LENGTH = 8;
const letters = new Intl.Segmenter('fa', { granularity: 'grapheme' });

/** The first letters of a name, as one reads them: an emoji is one, too. */
const shortName = (name: string): string =>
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

/** How large robots that share a cell are, and how far from its middle, by their number. */
const huddle = (robots: number) => ({
  size: Math.max(0.45, 0.9 - 0.1 * robots),
  away: robots < 5 ? 0.26 : 0.36,
});

interface Places {
  /** The board in cells. */
  readonly w: number;
  readonly h: number;
  /** The size of a robot that has its cell to itself. */
  readonly scale: number;
  /** How many cells two robots in a row need. */
  readonly gap: number;
  /** The robot that is drawn larger. */
  readonly me?: number;
}

const within = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value));

/** Puts each robot where it can be seen: none hides another, and none leaves the board. */
export function placeBots(bots: readonly BotLook[], { w, h, scale, gap, me }: Places): PlacedBot[] {
  const inRow = bots.filter(({ aside }) => aside !== undefined).length;
  const step = Math.min(gap, (w - 1) / inRow);
  return bots.map((bot, slot) => {
    let { x, y } = bot;
    let size = scale;
    const here = bots.filter((other) => other.aside === undefined && isSameCell(other, bot));
    if (bot.aside !== undefined) {
      x += bot.aside * step;
      y += (scale - 1) / 2;
    } else if (here.length > 1) {
      const { size: share, away } = huddle(here.length);
      const angle = (2 * Math.PI * here.indexOf(bot)) / here.length + Math.PI;
      x += away * scale * Math.cos(angle);
      y += away * scale * Math.sin(angle);
      size *= share;
    }
    if (slot === me) size *= 1.3;
    // The player's own robot has a ring.
    const edge = size * (slot === me ? 0.6 : 0.5) - 0.5;
    if (edge > 0) [x, y] = [within(x, edge, w - 1 - edge), within(y, edge, h - 1 - edge)];
    return { ...bot, x, y, size };
  });
}

interface PlacedName {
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
  readonly font: number;
  widthOf(text: string): number;
}

/** The radius of a robot that fills a cell, and how far its pointer reaches from the middle. */
const ROBOT_RADIUS = 18;
const POINTER_REACH = 23;
/** How many names are stacked where robots stand together. */
const MOST_STACKED = 5;

/** The pointer that tells which way a robot looks: up, right, down or left. */
function pointerOf(bot: PlacedBot): Rect {
  const [right, down] = [
    [0, -1],
    [1, 0],
    [0, 1],
    [-1, 0],
  ][bot.dir]!;
  const { x, y } = middleOf(bot);
  const away = ((ROBOT_RADIUS + POINTER_REACH) / 2) * bot.size;
  const long = (POINTER_REACH - ROBOT_RADIUS) * bot.size;
  const wide = 8 * bot.size;
  return {
    x: x + right * away,
    y: y + down * away,
    width: right ? long : wide,
    height: down ? long : wide,
  };
}

/**
 * A name is below its robot, or above it if something else is in the way. It never hides a pointer:
 * a child's first command depends on it.
 */
export function placeNames(
  bots: readonly PlacedBot[],
  sizes: NameSizes,
): (PlacedName | undefined)[] {
  const { font } = sizes;
  const height = font * 1.35;
  const taken: { rect: Rect; owner?: number }[] = bots.flatMap((bot, owner) => [
    {
      rect: {
        ...middleOf(bot),
        width: 1.7 * ROBOT_RADIUS * bot.size,
        height: 1.7 * ROBOT_RADIUS * bot.size,
      },
      owner,
    },
    { rect: pointerOf(bot) },
  ]);
  return bots.map(({ label: text, crown, aside, ...bot }, owner) => {
    if (!text) return undefined;
    const robot = ROBOT_RADIUS * bot.size;
    const width = sizes.widthOf(text) + font * 0.9;
    const middle = middleOf(bot);
    const x = Math.max(width / 2 + 2, Math.min(sizes.width - width / 2 - 2, middle.x));
    const below = middle.y + robot + height / 2;
    const above = middle.y - robot - height / 2 - (crown ? 0.6 * robot : 0);
    const isFree = (y: number) =>
      y > height / 2 &&
      y < sizes.height - height / 2 &&
      !taken.some((other) => other.owner !== owner && meets(other.rect, { x, y, width, height }));
    const further = Array.from(
      { length: MOST_STACKED },
      (_, index) => (index + 1) * height,
    ).flatMap((away) => [below + away, above - away]);
    // Above a row is the thing it stands in front of.
    const places = [below, above, ...further].filter((y) => aside === undefined || y >= below);
    const y = places.find(isFree) ?? below;
    taken.push({ rect: { x, y, width, height }, owner });
    return { text, x, y, width, height };
  });
}
