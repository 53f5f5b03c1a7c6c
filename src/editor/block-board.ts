/** What the pieces of the block editor share, wherever on the page they stand. */
import { createContext, type PointerEvent, type RefObject, useContext } from 'react';
import type { BlockList, BlockNode } from './block.ts';
import type { DragSource, DropTarget, Slot } from './block-drop.ts';
import type { PaletteEntry } from './block-toolbox.ts';

/** A container's slot into which the toolbox puts its blocks. */
export interface FocusedSlot {
  readonly id: string;
  readonly slot: Slot;
}

export interface BlockBoard {
  program: BlockList;
  /** What the toolbox offers. */
  palette: readonly PaletteEntry[];
  /** A run is under way: nothing can be edited. */
  disabled: boolean;
  runningId?: string | null;
  focused: FocusedSlot | null;
  /** The block being dragged to another place. */
  draggedId: string | null;
  /** Where a dragged thing would land. */
  target: DropTarget | null;
  /** The block that the arrow keys move. */
  liftedId: string | null;
  /** The element that holds the placed blocks. */
  list: RefObject<HTMLDivElement | null>;
  toolbox: RefObject<HTMLDivElement | null>;
  /** Puts a new block into the focused slot, or at the end of the program. */
  onAdd: (entry: PaletteEntry) => void;
  onFocus: (slot: FocusedSlot | null) => void;
  onChange: (block: BlockNode) => void;
  onRemove: (id: string) => void;
  onLift: (id: string | null) => void;
  onNudge: (id: string, direction: 'up' | 'down') => void;
  /** A press on a block or a toolbox button, which may become a drag. */
  onPress: (event: PointerEvent, source: DragSource) => void;
}

export const BlockBoardContext = createContext<BlockBoard | null>(null);

export function useBlockBoard(): BlockBoard {
  const board = useContext(BlockBoardContext);
  if (!board) throw new Error('useBlockBoard must be used within BlockEditor');
  return board;
}
