import { drawnMap } from '../../../engine/drawn-map.ts';
import type { ItemType } from '../../../engine/item-types.ts';
import type { PaintColorId } from '../../../engine/paint-colors.ts';
import type { StoryChallenge, StoryScene } from '../story.ts';

/** A scene of the second chapter, which has one act, and whose scenes are lessons of their own. */
export type ChapterScene = Omit<StoryScene, 'act' | 'lesson'>;

type MapSigns = NonNullable<NonNullable<Parameters<typeof drawnMap>[1]>['signs']>;
type Thing = Exclude<MapSigns[string], readonly unknown[]>;

/** What is on a cell; `mark` is a tile that the task is about. */
type Signs = Readonly<Record<string, Thing | 'mark' | readonly (Thing | 'mark')[]>>;

/** The signs of all drawings here, besides those of all drawn maps. */
const SIGNS: Signs = { 1: 'red', 2: 'blue', 4: 'yellow', 5: 'white', '+': 'mark' };

const each = (signs: Signs, keep: (things: readonly (Thing | 'mark')[]) => readonly Thing[]) =>
  Object.fromEntries(
    Object.entries({ ...SIGNS, ...signs }).map(([sign, things]) => [sign, keep([things].flat())]),
  );

const worldOf = (drawing: string, signs: Signs) =>
  drawnMap(drawing, {
    signs: each(signs, (things) => things.filter((thing) => thing !== 'mark')),
  });

const markedTiles = (drawing: string, signs: Signs) =>
  drawnMap(drawing, {
    signs: each({ '*': [], ...signs }, (things) => (things.includes('mark') ? ['target'] : [])),
  }).targets ?? [];

export const goalTask = (
  kind: 'reachTarget' | 'collectAllItems' | 'reachTargetAndCollect',
  drawing: string,
  signs: Signs = {},
) => ({ world: worldOf(drawing, signs), goal: { kind } }) satisfies StoryChallenge;

/** A task to paint the marked tiles. */
export const paintTask = (color: PaintColorId, drawing: string, signs: Signs = {}) =>
  ({
    world: worldOf(drawing, signs),
    goal: { kind: 'paintTilesAt', positions: markedTiles(drawing, signs), color },
    paintColor: color,
  }) satisfies StoryChallenge;

/** A task to bring everything to its place and end there, painting the marked tiles on the way. */
export const deliveryTask = (drawing: string, signs: Signs, paintColor: PaintColorId = 'red') =>
  ({
    world: worldOf(drawing, signs),
    goal: { kind: 'deliverAndPaint', paintPositions: markedTiles(drawing, signs), paintColor },
    paintColor,
  }) satisfies StoryChallenge;

/** A task to lead the follower at `@` to the target; it walks where Bexi has just been. */
export const leadTask = (type: ItemType, drawing: string) => {
  const [position] = markedTiles(drawing, { '@': 'mark' });
  return {
    world: { ...worldOf(drawing, {}), follower: { position, item: { type } } },
    goal: { kind: 'followerReachTarget' },
  } satisfies StoryChallenge;
};
