import type { KeyboardEvent } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { BlockContent } from './BlockContent.tsx';
import { type BlockList, type BlockNode, type ContainerBlock, isContainer } from './block.ts';
import { useBlockBoard } from './block-board.ts';
import { blockColor } from './block-palette.ts';
import type { Slot } from './drop.ts';

const TEXTS = {
  addInBlock: {
    fa: 'دکمه‌های جعبه‌ابزار توی این بلوک اضافه می‌شن',
    en: 'Toolbox clicks add inside this block',
  },
  addInSlot: { fa: 'دکمه‌های جعبه‌ابزار این‌جا اضافه می‌شن', en: 'Toolbox clicks add here' },
  emptySlot: { fa: 'برای افزودن کلیک کن', en: 'Click to add inside' },
  remove: { fa: 'حذف', en: 'Remove' },
  drag: { fa: 'نگه دار و برای جابه‌جایی بکش', en: 'Hold and drag to reorder' },
  moveByKeys: {
    fa: 'جابه‌جایی با کلیدهای بالا و پایین',
    en: 'Move with the up and down arrow keys',
  },
};

export function BlockRows({ blocks }: { blocks: BlockList }) {
  return blocks.map((block) => <BlockRow key={block.id} block={block} />);
}

/** One block with everything nested in it. */
function BlockRow({ block }: { block: BlockNode }) {
  const board = useBlockBoard();
  const { disabled, focused, target } = board;
  const { lang } = useI18n();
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
            board.onPress(event, { kind: 'block', id: block.id });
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
          <Grip id={block.id} />
          <span className="flex min-h-11 flex-wrap items-center gap-2 rounded-xl bg-white/95 px-2.5 py-1 font-extrabold text-ink">
            <BlockContent block={block} lang={lang} disabled={disabled} onChange={board.onChange} />
            {!disabled && isContainer(block) && (
              <button
                type="button"
                title={TEXTS.addInBlock[lang]}
                className="min-h-9 whitespace-nowrap rounded-lg bg-violet-100 px-2 text-sm font-semibold text-violet-900 hover:bg-violet-200"
                onClick={() => board.onFocus(isFocused ? null : { id: block.id, slot: 'body' })}
              >
                {isFocused
                  ? { fa: '✓ فعال', en: '✓ active' }[lang]
                  : { fa: 'افزودن داخل', en: 'add inside' }[lang]}
              </button>
            )}
          </span>
          {!disabled && (
            <button
              type="button"
              title={TEXTS.remove[lang]}
              aria-label={TEXTS.remove[lang]}
              className="h-11 w-9 shrink-0 rounded-xl font-extrabold text-white [text-shadow:0_1px_3px_rgb(0_0_0/0.6)] hover:bg-ink/40"
              onClick={() => board.onRemove(block.id)}
            >
              ✕
            </button>
          )}
        </div>
      </div>
      {isContainer(block) && <Slots block={block} />}
    </div>
  );
}

const DropLine = ({ className }: { className: string }) => (
  <span className={`absolute inset-x-0 h-1 rounded-full bg-cyan-500 ${className}`} />
);

/** Held to drag; with the keyboard focus on it, the arrow keys move the block. */
function Grip({ id }: { id: string }) {
  const { disabled, onNudge } = useBlockBoard();
  const { lang } = useI18n();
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
      title={TEXTS.drag[lang]}
      aria-label={TEXTS.moveByKeys[lang]}
      className="size-9 shrink-0 cursor-grab touch-none rounded-xl text-xl text-white [text-shadow:0_1px_3px_rgb(0_0_0/0.6)]"
      onKeyDown={onKeyDown}
    >
      ⠿
    </button>
  );
}

function Slots({ block }: { block: ContainerBlock }) {
  const { lang } = useI18n();
  if (block.kind !== 'if') {
    return (
      <BlockSlot
        owner={block.id}
        slot="body"
        label={{ fa: 'بدنه', en: 'body' }[lang]}
        blocks={block.body}
      />
    );
  }
  return (
    <>
      <BlockSlot
        owner={block.id}
        slot="body"
        label={{ fa: 'اگر …', en: 'then …' }[lang]}
        blocks={block.body}
        toggles
      />
      <BlockSlot
        owner={block.id}
        slot="else"
        label={{ fa: 'وگرنه …', en: 'else …' }[lang]}
        blocks={block.elseBody}
        toggles
      />
    </>
  );
}

interface SlotProps {
  owner: string;
  slot: Slot;
  label: string;
  blocks: BlockList;
  /** The slots of an if block show which of them has the focus, and give it back. */
  toggles?: boolean;
}

function BlockSlot({ owner, slot, label, blocks, toggles = false }: SlotProps) {
  const { disabled, focused, target, onFocus } = useBlockBoard();
  const { lang } = useI18n();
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
            title={TEXTS.addInSlot[lang]}
            className="size-8 rounded-lg bg-ink/8 font-extrabold text-ink hover:bg-ink/15"
            onClick={() => (isFocused ? onFocus(null) : focusHere())}
          >
            {isFocused ? '✓' : '+'}
          </button>
        )}
      </span>
      {blocks.length > 0 ? (
        <BlockRows blocks={blocks} />
      ) : (
        <button
          type="button"
          className={`my-1 min-h-12 w-full max-w-72 rounded-2xl border-2 border-dashed px-3 text-start text-sm ${isTarget ? 'border-cyan-500 bg-cyan-100' : 'border-ink/30 text-ink-soft'}`}
          onClick={focusHere}
        >
          {TEXTS.emptySlot[lang]}
        </button>
      )}
      {isTarget && blocks.length > 0 && <span className="block h-1 rounded-full bg-cyan-500" />}
    </div>
  );
}
