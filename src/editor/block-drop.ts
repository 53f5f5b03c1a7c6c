/** Where a dragged block may land, and what the program looks like afterwards. */
import {
  appendToBody,
  appendToElse,
  type BlockList,
  type BlockNode,
  findBlock,
  insertNextTo,
  isContainer,
  moveBlock,
  removeBlock,
  type Side,
} from './block.ts';
import type { PaletteEntry } from './block-toolbox.ts';

export type Slot = 'body' | 'else';

export type DragSource =
  | { readonly kind: 'block'; readonly id: string }
  | { readonly kind: 'palette'; readonly entry: PaletteEntry };

export type DropTarget =
  | { readonly type: 'block'; readonly id: string; readonly position: Side | 'inside' }
  | { readonly type: 'slot'; readonly id: string; readonly slot: Slot }
  | { readonly type: 'end' };

export const sameTarget = (one: DropTarget | null, other: DropTarget | null): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/** The middle band of a container's row, where a drop goes inside. */
const INSIDE_FROM = 0.33;
const INSIDE_TO = 0.66;

/** Where a drop goes, by its height within a row: 0 at the top, 1 at the bottom. */
export function positionInRow(fraction: number, container: boolean): Side | 'inside' {
  if (container && fraction > INSIDE_FROM && fraction < INSIDE_TO) return 'inside';
  return fraction > 0.5 ? 'after' : 'before';
}

/** A target takes a block when it's still there, can hold one, and isn't in the block itself. */
export function canDrop(program: BlockList, source: DragSource, target: DropTarget): boolean {
  const moved = source.kind === 'block' ? findBlock(program, source.id) : undefined;
  if (source.kind === 'block' && !moved) return false;
  if (target.type === 'end') return true;
  const anchor = findBlock(program, target.id);
  if (!anchor || (moved && findBlock([moved], target.id))) return false;
  if (target.type === 'slot')
    return target.slot === 'else' ? anchor.kind === 'if' : isContainer(anchor);
  return target.position !== 'inside' || isContainer(anchor);
}

function place(program: BlockList, block: BlockNode, target: DropTarget): BlockList {
  switch (target.type) {
    case 'end':
      return [...program, block];
    case 'slot':
      return target.slot === 'else'
        ? appendToElse(program, block, target.id)
        : appendToBody(program, block, target.id);
    case 'block':
      return target.position === 'inside'
        ? appendToBody(program, block, target.id)
        : insertNextTo(program, target.id, block, target.position);
  }
}

/** The program after a drop; an impossible drop changes nothing. */
export function performDrop(program: BlockList, source: DragSource, target: DropTarget): BlockList {
  if (!canDrop(program, source, target)) return program;
  if (source.kind === 'palette') return place(program, source.entry.build(), target);
  if (target.type === 'block' && target.position !== 'inside') {
    return moveBlock(program, source.id, target.id, target.position);
  }
  const moved = findBlock(program, source.id)!;
  return place(removeBlock(program, source.id), moved, target);
}

/** The list that holds a block, and where that list stands: at the top level or in a slot. */
function siblingsOf(
  list: BlockList,
  id: string,
  owner?: BlockNode,
  slot: Slot = 'body',
): { list: BlockList; index: number; owner?: BlockNode; slot: Slot } | undefined {
  const index = list.findIndex((block) => block.id === id);
  if (index >= 0) return { list, index, owner, slot };
  for (const block of list) {
    if (!isContainer(block)) continue;
    const found =
      siblingsOf(block.body, id, block, 'body') ??
      (block.kind === 'if' ? siblingsOf(block.elseBody, id, block, 'else') : undefined);
    if (found) return found;
  }
  return undefined;
}

/** The block to focus when another is removed: the next, the previous or the container. */
export function neighbourOf(program: BlockList, id: string): string | null {
  const at = siblingsOf(program, id);
  const next = at && (at.list[at.index + 1] ?? at.list[at.index - 1] ?? at.owner);
  return next?.id ?? null;
}

/** Puts a block first in a slot, before whatever is there. */
function placeFirst(program: BlockList, block: BlockNode, owner: BlockNode, slot: Slot): BlockList {
  const first =
    slot === 'else'
      ? owner.kind === 'if' && owner.elseBody[0]
      : isContainer(owner) && owner.body[0];
  return first
    ? insertNextTo(program, first.id, block, 'before')
    : place(program, block, { type: 'slot', id: owner.id, slot });
}

/**
 * Moves a block one place up or down as the eye reads, into and out of the containers on its way,
 * so that the arrow keys reach every place that a drag reaches.
 */
export function nudgeBlock(program: BlockList, id: string, direction: 'up' | 'down'): BlockList {
  const at = siblingsOf(program, id);
  if (!at) return program;
  const { list, index, owner, slot } = at;
  const block = list[index];
  const rest = removeBlock(program, id);
  const neighbour = list[direction === 'up' ? index - 1 : index + 1];
  if (neighbour && isContainer(neighbour)) {
    if (direction === 'down') return placeFirst(rest, block, neighbour, 'body');
    const last = neighbour.kind === 'if' ? 'else' : 'body';
    return place(rest, block, { type: 'slot', id: neighbour.id, slot: last });
  }
  if (neighbour) {
    return insertNextTo(rest, neighbour.id, block, direction === 'up' ? 'before' : 'after');
  }
  if (!owner) return program;
  if (direction === 'up') {
    return slot === 'else'
      ? place(rest, block, { type: 'slot', id: owner.id, slot: 'body' })
      : insertNextTo(rest, owner.id, block, 'before');
  }
  return slot === 'body' && owner.kind === 'if'
    ? placeFirst(rest, block, owner, 'else')
    : insertNextTo(rest, owner.id, block, 'after');
}
