import {
  type BodyDesign,
  type BodyStickerId,
  MOST_STICKERS,
  type PlacedSticker,
} from '../../looks/body-design.ts';

/**
 * Where stickers and the image lie on the body, and which of them a finger takes hold of. Places and
 * sizes are fractions of its square.
 */

/** A sticker by its place in the list, the image, or nothing. */
export type Held = number | 'image' | undefined;

interface Spot {
  readonly x: number;
  readonly y: number;
}

/** Even the smallest sticker can be grabbed this far from its centre. */
const SHORTEST_REACH = 0.08;

/** New stickers lie in rows, as large as this. */
const STICKERS_IN_ROW = 3;
const NEW_STICKER_SIZE = 0.26;

/** What lies on top at a spot. */
export function thingAt(design: BodyDesign, { x, y }: Spot): Held {
  const isNear = (thing: Spot, reach: number) => Math.hypot(thing.x - x, thing.y - y) <= reach;
  const sticker = design.stickers.findLastIndex((placed) =>
    isNear(placed, Math.max(SHORTEST_REACH, placed.size / 2)),
  );
  if (sticker >= 0) return sticker;
  const { image, imageX, imageY, imageScale } = design;
  return image && isNear({ x: imageX, y: imageY }, imageScale / 2) ? 'image' : undefined;
}

/** Where a held thing lies, and how large it is; nothing when it has gone. */
export function placeOf(design: BodyDesign, held: Held): (Spot & { size: number }) | undefined {
  if (held !== 'image') return held === undefined ? undefined : design.stickers[held];
  const { image, imageX: x, imageY: y, imageScale: size } = design;
  return image === undefined ? undefined : { x, y, size };
}

export const changeSticker = (
  { stickers }: BodyDesign,
  index: number,
  change: Partial<PlacedSticker>,
): Pick<BodyDesign, 'stickers'> => ({
  stickers: stickers.with(index, { ...stickers[index]!, ...change }),
});

/** The change that puts a held thing elsewhere. */
export const moveTo = (design: BodyDesign, held: NonNullable<Held>, { x, y }: Spot) =>
  held === 'image' ? { imageX: x, imageY: y } : changeSticker(design, held, { x, y });

/** The change that adds a sticker, where none lies yet. */
export function addSticker({ stickers }: BodyDesign, id: BodyStickerId): Partial<BodyDesign> {
  const count = stickers.length;
  if (count >= MOST_STICKERS) return {};
  const x = 0.3 + 0.2 * (count % STICKERS_IN_ROW);
  const y = 0.3 + 0.25 * Math.floor(count / STICKERS_IN_ROW);
  return { stickers: [...stickers, { id, x, y, size: NEW_STICKER_SIZE, rot: 0 }] };
}
