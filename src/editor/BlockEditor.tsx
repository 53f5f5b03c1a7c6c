import { useRef, useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { directionOf, type Lang } from '../kit/text.ts';
import { type BlockBoard, BlockRows, type FocusedSlot } from './BlockRow.tsx';
import {
  appendToBody,
  appendToElse,
  type BlockList,
  countBlocks,
  findBlock,
  isContainer,
  removeBlock,
  updateBlock,
} from './block.ts';
import {
  blockColor,
  blockGroupColors,
  blockLabel,
  type PaletteEntry,
  paletteForMode,
} from './block-palette.ts';
import { type DragSource, nudgeBlock, performDrop } from './drop.ts';
import { useBlockDrag } from './use-block-drag.ts';
import { useHeldGrip, useRunningBlockInView, useScrollToNewBlock } from './use-block-list.ts';
import { useCodeZoom } from './use-code-zoom.ts';
import { ZoomControl } from './ZoomControl.tsx';

interface Props {
  mode: string;
  program: BlockList;
  onChange: (program: BlockList) => void;
  /** A run is under way: nothing can be edited. */
  disabled: boolean;
  highlightedBlockId?: string | null;
  allowedBlocks?: readonly string[];
  paintColor?: string;
}

const TITLE = { fa: 'برنامه (بلوک)', en: 'Program (blocks)' };
const NO_BLOCKS = {
  fa: 'یک بلوک از پایین کلیک کن (یا بکش) تا اضافه بشه',
  en: 'Click (or drag) a block below to add it',
};

/** The blocks view of a program: the program above, the toolbox below. */
export function BlockEditor(props: Props) {
  const { mode, program, onChange, disabled, highlightedBlockId } = props;
  const { lang } = useI18n();
  const list = useRef<HTMLDivElement>(null);
  const ghost = useRef<HTMLDivElement>(null);
  const [zoom, stepZoom] = useCodeZoom(list);
  const [chosenSlot, setChosenSlot] = useState<FocusedSlot | null>(null);
  const focused = chosenSlot && findBlock(program, chosenSlot.id) ? chosenSlot : null;
  const drag = useBlockDrag({
    list,
    ghost,
    program,
    disabled,
    onDrop: (source, target) => change(performDrop(program, source, target)),
  });
  useScrollToNewBlock(list, countBlocks(program));
  useRunningBlockInView(list, highlightedBlockId);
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
    lang,
    disabled,
    runningId: highlightedBlockId,
    focused,
    draggedId: drag.dragged?.kind === 'block' ? drag.dragged.id : null,
    target: drag.target,
    onFocus: setChosenSlot,
    onChange: (block) => change(updateBlock(program, block.id, () => block)),
    onRemove: (id) => change(removeBlock(program, id)),
    onNudge: (id, direction) => {
      holdGrip(id);
      change(nudgeBlock(program, id, direction));
    },
    onPress: (event, id) => drag.press(event, { kind: 'block', id }),
  };

  return (
    <div className="flex h-full min-h-0 flex-col">
      {/* Only a list that runs left to right scrolls to what sticks out on the right. */}
      <div ref={list} dir="ltr" className="relative min-h-0 flex-1 overflow-auto bg-slate-50">
        <header
          dir={directionOf(lang)}
          className="sticky top-0 left-0 z-10 flex items-center gap-2 bg-slate-50 px-3 py-2"
        >
          <span aria-hidden className="text-xs tracking-widest text-ink/35 max-sm:hidden">
            ●●●
          </span>
          <h2 className="font-extrabold">📦 {TITLE[lang]}</h2>
          <span className="rounded-full bg-ink/10 px-2 text-sm font-semibold tabular-nums">
            {countBlocks(program)}
          </span>
          <span className="ms-auto">
            <ZoomControl zoom={zoom} onStep={stepZoom} />
          </span>
        </header>
        <div className="px-3 pb-3" style={{ zoom }}>
          {program.length === 0 ? (
            <p dir="auto" className="py-6 text-center text-ink-soft">
              {NO_BLOCKS[lang]}
            </p>
          ) : (
            <BlockRows blocks={program} board={board} />
          )}
          <div
            className={`mt-1 h-2 rounded-full ${drag.target?.type === 'end' ? 'bg-cyan-500' : ''}`}
          />
        </div>
      </div>
      <Toolbox
        {...{ mode, disabled, focused }}
        allowed={props.allowedBlocks}
        paintColor={props.paintColor}
        onAdd={add}
        onPress={(event, entry) => drag.press(event, { kind: 'palette', entry })}
        onUnfocus={() => setChosenSlot(null)}
      />
      <div ref={ghost} className="pointer-events-none fixed top-0 left-0 z-dialog">
        {drag.dragged && <Ghost source={drag.dragged} program={program} />}
      </div>
    </div>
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

const paletteLabel = (entry: PaletteEntry, lang: Lang) =>
  lang === 'fa' ? entry.labelFa : entry.labelEn;

interface ToolboxProps {
  mode: string;
  disabled: boolean;
  focused: FocusedSlot | null;
  allowed?: readonly string[];
  paintColor?: string;
  onAdd: (entry: PaletteEntry) => void;
  onPress: (event: React.PointerEvent, entry: PaletteEntry) => void;
  onUnfocus: () => void;
}

const TOOLBOX = { fa: 'جعبه‌ابزار', en: 'Toolbox' };
const TO_ROOT = { fa: 'برگشت به برنامه اصلی', en: 'Back to root program' };
const INSIDE_BLOCK = {
  body: { fa: 'داخل بلوک — بدنه', en: 'Inside block — body' },
  else: { fa: 'داخل بلوک — وگرنه', en: 'Inside block — else' },
};
const HOW_TO_ADD = {
  fa: 'کلیک کن تا اضافه بشه، یا بکش و بنداز. روی تبلت: بلوک رو کمی نگه دار، بعد بکش.',
  en: 'Click to add, or drag & drop. On touch: hold a block briefly, then drag.',
};

function Toolbox(props: ToolboxProps) {
  const { disabled, focused } = props;
  const { lang } = useI18n();
  return (
    <section className="max-h-[45%] shrink-0 overflow-y-auto border-t border-ink/10 p-3">
      <div className="mb-2 flex min-h-9 items-center gap-3">
        <h2 className="font-extrabold">🧩 {TOOLBOX[lang]}</h2>
        {focused && (
          <button
            type="button"
            title={TO_ROOT[lang]}
            className="min-h-9 rounded-full bg-cyan-100 px-3 text-sm font-semibold text-cyan-900"
            onClick={props.onUnfocus}
          >
            ↩ {INSIDE_BLOCK[focused.slot][lang]}
          </button>
        )}
      </div>
      <div className="flex flex-wrap gap-2">
        {paletteForMode(props.mode, props.allowed, props.paintColor).map((entry) => (
          <button
            key={entry.id}
            type="button"
            disabled={disabled}
            title={paletteLabel(entry, lang)}
            onClick={() => props.onAdd(entry)}
            onPointerDown={(event) => props.onPress(event, entry)}
            className={`select-none rounded-2xl p-1 shadow-sm transition-transform hover:-translate-y-0.5 disabled:translate-y-0 disabled:opacity-50 ${blockGroupColors(entry.group)}`}
          >
            <span className="flex min-h-10 items-center gap-1.5 rounded-xl bg-white/95 px-2.5 font-semibold text-ink">
              <span aria-hidden>{entry.emoji}</span>
              {paletteLabel(entry, lang)}
            </span>
          </button>
        ))}
      </div>
      <p className="mt-2 text-sm text-ink-soft">{HOW_TO_ADD[lang]}</p>
    </section>
  );
}
