import { type ReactNode, useRef, useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import {
  appendToBody,
  appendToElse,
  type BlockList,
  findBlock,
  isContainer,
  removeBlock,
  updateBlock,
} from './block.ts';
import { type BlockBoard, BlockBoardContext, type FocusedSlot } from './block-board.ts';
import {
  blockColor,
  blockGroupColors,
  blockLabel,
  type PaletteEntry,
  paletteForMode,
  paletteLabel,
} from './block-palette.ts';
import { type DragSource, nudgeBlock, performDrop } from './drop.ts';
import { useBlockDrag } from './use-block-drag.ts';
import { useHeldGrip } from './use-block-list.ts';

interface Props {
  mode: string;
  program: BlockList;
  onChange: (program: BlockList) => void;
  /** A run is under way: nothing can be edited. */
  disabled: boolean;
  highlightedBlockId?: string | null;
  allowedBlocks?: readonly string[];
  paintColor?: string;
  /** Somewhere in them stand a `BlockProgram` and a `BlockToolbox`. */
  children: ReactNode;
}

/** The blocks view of a program: holds what the placed blocks and the toolbox have in common. */
export function BlockEditor(props: Props) {
  const { program, onChange, disabled } = props;
  const list = useRef<HTMLDivElement>(null);
  const ghost = useRef<HTMLDivElement>(null);
  const [chosenSlot, setChosenSlot] = useState<FocusedSlot | null>(null);
  const focused = chosenSlot && findBlock(program, chosenSlot.id) ? chosenSlot : null;
  const drag = useBlockDrag({
    list,
    ghost,
    program,
    disabled,
    onDrop: (source, target) => change(performDrop(program, source, target)),
  });
  const holdGrip = useHeldGrip(list);

  function change(next: BlockList) {
    if (next !== program) onChange(next);
  }

  function add(entry: PaletteEntry) {
    if (disabled || drag.endedJustNow()) return;
    const block = entry.build();
    onChange(
      focused?.slot === 'else'
        ? appendToElse(program, block, focused.id)
        : appendToBody(program, block, focused?.id),
    );
    if (isContainer(block)) setChosenSlot({ id: block.id, slot: 'body' });
  }

  const board: BlockBoard = {
    program,
    palette: paletteForMode(props.mode, props.allowedBlocks, props.paintColor),
    disabled,
    runningId: props.highlightedBlockId,
    focused,
    draggedId: drag.dragged?.kind === 'block' ? drag.dragged.id : null,
    target: drag.target,
    list,
    onAdd: add,
    onFocus: setChosenSlot,
    onChange: (block) => change(updateBlock(program, block.id, () => block)),
    onRemove: (id) => change(removeBlock(program, id)),
    onNudge: (id, direction) => {
      holdGrip(id);
      change(nudgeBlock(program, id, direction));
    },
    onPress: drag.press,
  };

  return (
    <BlockBoardContext value={board}>
      {props.children}
      <div ref={ghost} className="pointer-events-none fixed top-0 left-0 z-dialog">
        {drag.dragged && <Ghost source={drag.dragged} program={program} />}
      </div>
    </BlockBoardContext>
  );
}

/** What hangs under the pointer during a drag. */
function Ghost({ source, program }: { source: DragSource; program: BlockList }) {
  const { lang } = useI18n();
  const block = source.kind === 'block' ? findBlock(program, source.id) : undefined;
  const [colors, label] = block
    ? [blockColor(block), blockLabel(block, lang)]
    : source.kind === 'palette'
      ? [blockGroupColors(source.entry.group), paletteLabel(source.entry, lang)]
      : ['', ''];
  return (
    <div className={`rounded-2xl p-1.5 shadow-lg ${colors}`}>
      <span className="block rounded-xl bg-white/95 px-3 py-1.5 font-extrabold">{label}</span>
    </div>
  );
}
