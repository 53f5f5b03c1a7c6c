import type { KeyboardEvent, PointerEvent } from 'react';
import type { Lang } from '../kit/text.ts';
import { BlockContent } from './BlockContent.tsx';
import { type BlockList, type BlockNode, type ContainerBlock, isContainer } from './block.ts';
import { blockColor } from './block-palette.ts';
import type { DropTarget, Slot } from './drop.ts';

/** A container's slot into which the toolbox puts its blocks. */
export interface FocusedSlot {
  readonly id: string;
  readonly slot: Slot;
}

/** What every row and slot of the program needs of the editor around it. */
export interface BlockBoard {
  lang: Lang;
  disabled: boolean;
  runningId?: string | null;
  focused: FocusedSlot | null;
  /** The block under way to another place. */
  draggedId: string | null;
  /** Where that block would land. */
  target: DropTarget | null;
  onFocus: (slot: FocusedSlot | null) => void;
  onChange: (block: BlockNode) => void;
  onRemove: (id: string) => void;
  onNudge: (id: string, direction: 'up' | 'down') => void;
  onPress: (event: PointerEvent, id: string) => void;
}

export function BlockRows({ blocks, board }: { blocks: BlockList; board: BlockBoard }) {
  return blocks.map((block) => <BlockRow key={block.id} block={block} board={board} />);
}

const ADDS_INSIDE = {
  fa: 'دکمه‌های جعبه‌ابزار توی این بلوک اضافه می‌شن',
  en: 'Toolbox clicks add inside this block',
};
const ADD_INSIDE = { fa: 'افزودن داخل', en: 'add inside' };
const ACTIVE = { fa: '✓ فعال', en: '✓ active' };
const REMOVE = { fa: 'حذف', en: 'Remove' };

/** One block with everything nested in it. */
function BlockRow({ block, board }: { block: BlockNode; board: BlockBoard }) {
  const { lang, disabled, focused, target } = board;
  const mark = target?.type === 'block' && target.id === block.id ? target.position : null;
  const isFocused = focused?.id === block.id;
  const running = board.runningId === block.id;

  return (
    <div className={board.draggedId === block.id ? 'opacity-40' : undefined}>
      {/* The padding belongs to the row, so that no drop falls between two blocks. */}
      <div
        data-block-row={block.id}
        className={`relative py-1 ${disabled ? 'opacity-85' : 'cursor-grab'}`}
        onPointerDown={(event) => {
          const control = (event.target as Element).closest('button, select, input');
          if (!control || 'grip' in (control as HTMLElement).dataset)
            board.onPress(event, block.id);
        }}
      >
        {mark === 'before' && <DropLine className="top-0" />}
        {mark === 'after' && <DropLine className="bottom-0" />}
        <div
          data-running={running || undefined}
          className={`flex w-fit items-center gap-1.5 rounded-2xl p-1.5 shadow-sm ${blockColor(block)} ${
            mark === 'inside' || isFocused ? 'ring-4 ring-cyan-400' : ''
          } ${running ? 'block-running' : ''}`}
        >
          <Grip id={block.id} board={board} />
          <span className="flex min-h-11 flex-wrap items-center gap-2 rounded-xl bg-white/95 px-2.5 py-1 font-extrabold text-ink">
            <BlockContent block={block} lang={lang} disabled={disabled} onChange={board.onChange} />
            {!disabled && isContainer(block) && (
              <button
                type="button"
                title={ADDS_INSIDE[lang]}
                className="min-h-9 whitespace-nowrap rounded-lg bg-violet-100 px-2 text-sm font-semibold text-violet-900 hover:bg-violet-200"
                onClick={() => board.onFocus(isFocused ? null : { id: block.id, slot: 'body' })}
              >
                {(isFocused ? ACTIVE : ADD_INSIDE)[lang]}
              </button>
            )}
          </span>
          {!disabled && (
            <button
              type="button"
              title={REMOVE[lang]}
              aria-label={REMOVE[lang]}
              className="h-11 w-9 shrink-0 rounded-xl font-extrabold text-white [text-shadow:0_1px_3px_rgb(0_0_0/0.6)] hover:bg-ink/40"
              onClick={() => board.onRemove(block.id)}
            >
              ✕
            </button>
          )}
        </div>
      </div>
      {isContainer(block) && <Slots block={block} board={board} />}
    </div>
  );
}

const DropLine = ({ className }: { className: string }) => (
  <span className={`absolute inset-x-0 h-1 rounded-full bg-cyan-500 ${className}`} />
);

const DRAG = { fa: 'نگه دار و برای جابه‌جایی بکش', en: 'Hold and drag to reorder' };
const MOVE_BY_KEYS = {
  fa: 'جابه‌جایی با کلیدهای بالا و پایین',
  en: 'Move with the up and down arrow keys',
};

/** The grip is held to drag the block; with the focus on it, the arrow keys move the block. */
function Grip({ id, board: { lang, disabled, onNudge } }: { id: string; board: BlockBoard }) {
  function onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
    event.preventDefault();
    onNudge(id, event.key === 'ArrowUp' ? 'up' : 'down');
  }
  return (
    <button
      type="button"
      data-grip=""
      disabled={disabled}
      title={DRAG[lang]}
      aria-label={MOVE_BY_KEYS[lang]}
      className="size-9 shrink-0 cursor-grab touch-none rounded-xl text-xl text-white [text-shadow:0_1px_3px_rgb(0_0_0/0.6)]"
      onKeyDown={onKeyDown}
    >
      ⠿
    </button>
  );
}

const BODY = { fa: 'بدنه', en: 'body' };
const THEN = { fa: 'اگر …', en: 'then …' };
const ELSE = { fa: 'وگرنه …', en: 'else …' };

function Slots({ block, board }: { block: ContainerBlock; board: BlockBoard }) {
  if (block.kind !== 'if') {
    return (
      <BlockSlot
        owner={block.id}
        slot="body"
        label={BODY[board.lang]}
        blocks={block.body}
        board={board}
      />
    );
  }
  return (
    <>
      <BlockSlot
        owner={block.id}
        slot="body"
        label={THEN[board.lang]}
        blocks={block.body}
        board={board}
        toggles
      />
      <BlockSlot
        owner={block.id}
        slot="else"
        label={ELSE[board.lang]}
        blocks={block.elseBody}
        board={board}
        toggles
      />
    </>
  );
}

const ADDS_HERE = {
  fa: 'دکمه‌های جعبه‌ابزار این‌جا اضافه می‌شن',
  en: 'Toolbox clicks add here',
};
const EMPTY = { fa: 'برای افزودن کلیک کن', en: 'Click to add inside' };

interface SlotProps {
  owner: string;
  slot: Slot;
  label: string;
  blocks: BlockList;
  board: BlockBoard;
  /** The slots of an if block show which of them has the focus, and give it back. */
  toggles?: boolean;
}

function BlockSlot({ owner, slot, label, blocks, board, toggles = false }: SlotProps) {
  const { lang, disabled, focused, target, onFocus } = board;
  const isFocused = toggles && focused?.id === owner && focused.slot === slot;
  const isTarget = target?.type === 'slot' && target.id === owner && target.slot === slot;
  const edge = isFocused
    ? 'border-cyan-400'
    : slot === 'else'
      ? 'border-rose-400'
      : 'border-violet-400';
  const focusHere = () => onFocus({ id: owner, slot });
  return (
    <div
      data-block-slot={owner}
      data-slot={slot}
      className={`ms-3 border-s-4 py-1 ps-2 sm:ms-5 sm:ps-3 ${edge}`}
    >
      <span className="flex items-center gap-2 text-sm font-semibold text-ink-soft">
        <bdi>{label}</bdi>
        {!disabled && (
          <button
            type="button"
            title={ADDS_HERE[lang]}
            className="size-8 rounded-lg bg-ink/8 font-extrabold text-ink hover:bg-ink/15"
            onClick={() => (isFocused ? onFocus(null) : focusHere())}
          >
            {isFocused ? '✓' : '+'}
          </button>
        )}
      </span>
      {blocks.length > 0 ? (
        <BlockRows blocks={blocks} board={board} />
      ) : (
        <button
          type="button"
          className={`my-1 min-h-12 w-full max-w-72 rounded-2xl border-2 border-dashed px-3 text-start text-sm ${isTarget ? 'border-cyan-500 bg-cyan-100' : 'border-ink/30 text-ink-soft'}`}
          onClick={focusHere}
        >
          {EMPTY[lang]}
        </button>
      )}
      {isTarget && blocks.length > 0 && <span className="block h-1 rounded-full bg-cyan-500" />}
    </div>
  );
}
