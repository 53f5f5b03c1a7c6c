import { useRef } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { directionOf } from '../kit/text.ts';
import { BlockRows } from './BlockRow.tsx';
import { countBlocks } from './block.ts';
import { useBlockBoard } from './block-board.ts';
import { useRunningBlockInView, useScrollToNewBlock } from './use-block-list.ts';
import { useCodeZoom } from './use-code-zoom.ts';
import { ZoomControl } from './ZoomControl.tsx';
import './blocks.css';

const TEXTS = {
  program: { fa: 'برنامه (بلوک)', en: 'Program (blocks)' },
  empty: {
    fa: 'یک بلوک از پایین کلیک کن (یا بکش) تا اضافه بشه',
    en: 'Click (or drag) a block below to add it',
  },
};

/**
 * The placed blocks and their own header. In a roomy window (`data-window`) they scroll by
 * themselves; elsewhere they grow, and whatever holds them scrolls.
 */
export function BlockProgram() {
  const { program, target, disabled, runningId, list } = useBlockBoard();
  const { lang } = useI18n();
  const area = useRef<HTMLDivElement>(null);
  const [zoom, stepZoom] = useCodeZoom(area);
  const count = countBlocks(program);
  useScrollToNewBlock(list, count);
  useRunningBlockInView(list, runningId);

  return (
    <div ref={area} className="block-program" data-empty={count === 0 || undefined}>
      <header dir={directionOf(lang)}>
        <span aria-hidden className="dots" />
        <h2 className="font-extrabold">📦 {TEXTS.program[lang]}</h2>
        <span className="rounded-full bg-ink/10 px-2 font-semibold tabular-nums">{count}</span>
        <span className="ms-auto">
          <ZoomControl zoom={zoom} onStep={stepZoom} />
        </span>
      </header>
      {/* A box that isn't zoomed: `placeOf` measures by it. */}
      <div ref={list} className="block-room">
        <div className="block-list" data-disabled={disabled || undefined} style={{ zoom }}>
          {program.length === 0 ? (
            <p dir="auto" className="py-6 text-center text-lg text-ink-soft">
              {TEXTS.empty[lang]}
            </p>
          ) : (
            <BlockRows blocks={program} />
          )}
          <div className="end-strip" data-target={target?.type === 'end' || undefined} />
        </div>
      </div>
    </div>
  );
}
