import { useI18n } from '../kit/i18n.tsx';
import { directionOf } from '../kit/text.ts';
import { BlockRows } from './BlockRow.tsx';
import { countBlocks } from './block.ts';
import { useBlockBoard } from './block-board.ts';
import { useRunningBlockInView, useScrollToNewBlock } from './use-block-list.ts';
import { useCodeZoom } from './use-code-zoom.ts';
import { ZoomControl } from './ZoomControl.tsx';

const TEXTS = {
  program: { fa: 'برنامه (بلوک)', en: 'Program (blocks)' },
  empty: {
    fa: 'یک بلوک از پایین کلیک کن (یا بکش) تا اضافه بشه',
    en: 'Click (or drag) a block below to add it',
  },
};

/** The placed blocks, under their own header. */
export function BlockProgram() {
  const { program, target, runningId, list } = useBlockBoard();
  const { lang } = useI18n();
  const [zoom, stepZoom] = useCodeZoom(list);
  const count = countBlocks(program);
  useScrollToNewBlock(list, count);
  useRunningBlockInView(list, runningId);

  return (
    // Only a list that runs left to right scrolls to what sticks out on the right.
    <div ref={list} dir="ltr" className="relative min-h-0 flex-1 overflow-auto bg-slate-50">
      <header
        dir={directionOf(lang)}
        className="sticky top-0 left-0 z-10 flex items-center gap-2 bg-slate-50 px-3 py-2"
      >
        <span aria-hidden className="text-xs tracking-widest text-ink/35 max-sm:hidden">
          ●●●
        </span>
        <h2 className="font-extrabold">📦 {TEXTS.program[lang]}</h2>
        <span className="rounded-full bg-ink/10 px-2 text-sm font-semibold tabular-nums">
          {count}
        </span>
        <span className="ms-auto">
          <ZoomControl zoom={zoom} onStep={stepZoom} />
        </span>
      </header>
      <div className="px-3 pb-3" style={{ zoom }}>
        {program.length === 0 ? (
          <p dir="auto" className="py-6 text-center text-ink-soft">
            {TEXTS.empty[lang]}
          </p>
        ) : (
          <BlockRows blocks={program} />
        )}
        <div className={`mt-1 h-2 rounded-full ${target?.type === 'end' ? 'bg-cyan-500' : ''}`} />
      </div>
    </div>
  );
}
