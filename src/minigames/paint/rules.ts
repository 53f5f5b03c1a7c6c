import { stepTeamBot, type TeamBot } from '../teams/grid.ts';
import { stepKind, stepsOfRound } from '../teams/round.ts';
import type { TeamEvent, TeamFrame, TeamPrograms } from '../teams/team-game.ts';
import { CANVAS_SIZE, type Canvas } from './canvas.ts';
import { paintSetup } from './setup.ts';
import { PAINT_TEMPLATES, type PaintTemplate } from './templates.ts';

/** What a cell outside the shape takes off the score, as a share of a cell of the shape. */
const STRAY_COST = 0.5;

/** From these scores on, in per cent, the children are praised. */
export const GREAT_SCORE = 90;
export const GOOD_SCORE = 60;

/** Experience points by the score, in per cent. */
const XP_FROM = [
  { percent: 90, xp: 50 },
  { percent: 70, xp: 35 },
  { percent: 40, xp: 20 },
  { percent: 0, xp: 10 },
] as const;
const FREE_XP = 15;

export interface PaintWorld {
  readonly size: number;
  readonly starts: readonly TeamBot[];
  /** The shape to paint; none in free mode. */
  readonly template?: PaintTemplate['cells'];
  readonly templateId: string;
}

const LAST = CANVAS_SIZE - 1;
const STARTS: readonly TeamBot[] = [
  { x: 0, y: LAST, dir: 0 },
  { x: LAST, y: 0, dir: 2 },
  { x: 0, y: 0, dir: 1 },
  { x: LAST, y: LAST, dir: 3 },
];

export function createPaintWorld(players: number, templateId: string): PaintWorld {
  const starts = STARTS.slice(0, Math.max(1, players));
  const shape = Object.hasOwn(PAINT_TEMPLATES, templateId)
    ? PAINT_TEMPLATES[templateId]
    : undefined;
  if (!shape) return { size: CANVAS_SIZE, starts, templateId: 'free' };
  return { size: CANVAS_SIZE, starts, template: shape.cells, templateId };
}

export interface PaintFrame extends TeamFrame {
  readonly cells: Canvas;
}

const channel = (color: string, place: number) =>
  Number.parseInt(color.slice(1 + 2 * place, 3 + 2 * place), 16);

export const mixColours = (one: string, other: string): string =>
  `#${[0, 1, 2]
    .map((place) => Math.round((channel(one, place) + channel(other, place)) / 2))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;

const isOutside = (x: number, y: number) => x < 0 || y < 0 || x > LAST || y > LAST;

/** `colours` are by slot. Robots may share a cell; those that arrive together mix their colours. */
export function runPaint(
  world: PaintWorld,
  programs: TeamPrograms,
  colours: readonly string[],
): PaintFrame[] {
  const bots = [...world.starts];
  const cells: (string | undefined)[][] = Array.from({ length: CANVAS_SIZE }, () =>
    new Array<string | undefined>(CANVAS_SIZE).fill(undefined),
  );
  const paint = (slots: readonly number[]) => {
    for (const slot of slots) {
      const { x, y } = bots[slot] as TeamBot;
      const row = cells[y] as (string | undefined)[];
      const colour = colours[slot] as string;
      row[x] = row[x] && slots.length > 1 ? mixColours(row[x], colour) : colour;
    }
  };
  const picture = (events: TeamEvent[]): PaintFrame => ({
    bots: [...bots],
    cells: cells.map((row) => [...row]),
    events,
  });

  for (const slot of bots.keys()) paint([slot]);
  const frames = [picture([])];
  for (let step = 0; step < stepsOfRound(programs, paintSetup.maxCmds); step++) {
    const events: TeamEvent[] = [];
    /** Who has come to a cell at this step, in the order in which cells were entered. */
    const arrivals = new Map<number, number[]>();
    for (const [slot, bot] of bots.entries()) {
      const command = programs[slot]?.[step];
      if (!command) {
        events.push({ slot, kind: 'idle' });
        continue;
      }
      const result = stepTeamBot(bot, command, isOutside);
      bots[slot] = result.bot;
      events.push({ slot, kind: stepKind(result) });
      if (!result.moved) continue;
      const cell = result.bot.y * CANVAS_SIZE + result.bot.x;
      arrivals.set(cell, [...(arrivals.get(cell) ?? []), slot]);
    }
    for (const slots of arrivals.values()) paint(slots);
    frames.push(picture(events));
  }
  return frames;
}

export interface PaintScore {
  readonly percent: number;
  /** Cells of the shape, painted and not. */
  readonly hit: number;
  readonly miss: number;
  /** Painted cells outside the shape. */
  readonly extra: number;
  readonly total: number;
}

export function scorePainting({ template }: PaintWorld, cells: Canvas): PaintScore {
  let hit = 0;
  let miss = 0;
  let extra = 0;
  for (const [y, row] of (template ?? []).entries()) {
    for (const [x, isShape] of row.entries()) {
      const isPainted = cells[y]?.[x] !== undefined;
      if (isShape && isPainted) hit++;
      else if (isShape) miss++;
      else if (isPainted) extra++;
    }
  }
  const total = hit + miss;
  const percent = total ? Math.max(0, Math.round(((hit - extra * STRAY_COST) / total) * 100)) : 0;
  return { percent, hit, miss, extra, total };
}

export const paintXp = (percent: number, isFree: boolean): number =>
  isFree ? FREE_XP : XP_FROM.find((step) => percent >= step.percent)!.xp;
