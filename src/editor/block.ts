/**
 * A block program is a tree of plain values. Every edit yields a new list and leaves the old one
 * as it was; parts that did not change are shared between the two.
 */
import type { ConditionName } from './block-conditions.ts';
import type { CommandName } from './block-words.ts';

interface BlockBase {
  /** The id is unique in the program. */
  readonly id: string;
}

export type BlockNode = BlockBase &
  (
    | { readonly kind: 'cmd'; readonly name: CommandName }
    | { readonly kind: 'paint' | 'startPaint'; readonly color: string }
    | { readonly kind: 'stopPaint' }
    | { readonly kind: 'repeat'; readonly count: number; readonly body: BlockList }
    | {
        readonly kind: 'if';
        readonly condition: ConditionName;
        readonly not: boolean;
        readonly body: BlockList;
        readonly elseBody: BlockList;
      }
    | {
        readonly kind: 'while';
        readonly condition: ConditionName;
        readonly not: boolean;
        readonly body: BlockList;
      }
  );

export type BlockList = readonly BlockNode[];
type BlockKind = BlockNode['kind'];
export type BlockOf<K extends BlockKind> = Extract<BlockNode, { kind: K }>;
export type ContainerBlock = BlockOf<'repeat' | 'if' | 'while'>;
export type Side = 'before' | 'after';

let idsGiven = 0;
export const newBlockId = (): string => `b-${++idsGiven}-${Date.now() % 100_000}`;

export const isContainer = (block: BlockNode): block is ContainerBlock => 'body' in block;

/** The lists a block holds: its body, then its else part. */
const partsOf = (block: BlockNode): BlockList[] =>
  block.kind === 'if' ? [block.body, block.elseBody] : isContainer(block) ? [block.body] : [];

/** The same block with each list it holds passed through `edit`. */
function withParts(block: BlockNode, edit: (list: BlockList) => BlockList): BlockNode {
  if (!isContainer(block)) return block;
  const body = edit(block.body);
  if (block.kind !== 'if') return body === block.body ? block : { ...block, body };
  const elseBody = edit(block.elseBody);
  const same = body === block.body && elseBody === block.elseBody;
  return same ? block : { ...block, body, elseBody };
}

/** Maps a list, giving back the same list when no block changed. */
function mapBlocks(list: BlockList, change: (block: BlockNode) => BlockNode): BlockList {
  const next = list.map(change);
  return next.some((block, index) => block !== list[index]) ? next : list;
}

/** Passes the list that holds the block `id` through `edit`, wherever it is in the tree. */
function editListOf(
  list: BlockList,
  id: string,
  edit: (list: BlockList, index: number) => BlockList,
): BlockList {
  const index = list.findIndex((block) => block.id === id);
  if (index >= 0) return edit(list, index);
  return mapBlocks(list, (block) => withParts(block, (part) => editListOf(part, id, edit)));
}

/** The first block with the id, depth first, or undefined. */
export function findBlock(list: BlockList, id: string): BlockNode | undefined {
  for (const block of list) {
    if (block.id === id) return block;
    for (const part of partsOf(block)) {
      const found = findBlock(part, id);
      if (found) return found;
    }
  }
  return undefined;
}

/** Every block counts one, nested ones included. */
export const countBlocks = (list: BlockList): number =>
  list.reduce(
    (count, block) => count + 1 + partsOf(block).reduce((sum, part) => sum + countBlocks(part), 0),
    0,
  );

/** Drops a block together with everything in it. */
export const removeBlock = (list: BlockList, id: string): BlockList =>
  editListOf(list, id, (siblings, index) => siblings.toSpliced(index, 1));

/** Replaces a block with the result of `change`, which returns unsuitable blocks as they are. */
export const updateBlock = (
  list: BlockList,
  id: string,
  change: (block: BlockNode) => BlockNode,
): BlockList =>
  editListOf(list, id, (siblings, index) => siblings.with(index, change(siblings[index])));

/** Adds a block at the end of a container's body, or of the program when no container is named. */
export const appendToBody = (
  list: BlockList,
  block: BlockNode,
  containerId?: string | null,
): BlockList =>
  containerId == null
    ? [...list, block]
    : updateBlock(list, containerId, (container) =>
        isContainer(container) ? { ...container, body: [...container.body, block] } : container,
      );

/** Adds a block at the end of an if block's else part. */
export const appendToElse = (list: BlockList, block: BlockNode, ifId: string): BlockList =>
  updateBlock(list, ifId, (container) =>
    container.kind === 'if'
      ? { ...container, elseBody: [...container.elseBody, block] }
      : container,
  );

/** Places a block beside the anchor, in the anchor's own list; without an anchor, at the end. */
export function insertNextTo(
  list: BlockList,
  anchorId: string,
  block: BlockNode,
  side: Side,
): BlockList {
  if (!findBlock(list, anchorId)) return [...list, block];
  return editListOf(list, anchorId, (siblings, index) =>
    siblings.toSpliced(side === 'before' ? index : index + 1, 0, block),
  );
}

/** Takes a block out and places it beside the anchor; an unknown block changes nothing. */
export function moveBlock(
  list: BlockList,
  movedId: string,
  anchorId: string,
  side: Side,
): BlockList {
  const moved = findBlock(list, movedId);
  return moved ? insertNextTo(removeBlock(list, movedId), anchorId, moved, side) : list;
}
