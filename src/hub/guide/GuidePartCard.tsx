import type { ReactNode } from 'react';
import { BulletList, NumberedList } from '../../classroom/plan/lists.tsx';
import { formatFaNumber } from '../../kit/digits.ts';
import type { HubTarget } from '../hub-targets.ts';
import { GUIDE_KIND_LABELS, type GuideKind, type GuidePart } from './guide-texts.ts';

const KIND_COLORS: Readonly<Record<GuideKind, string>> = {
  start: 'bg-amber-200 text-amber-950',
  learn: 'bg-sky-200 text-sky-950',
  '2d': 'bg-rose-200 text-rose-950',
  '3d': 'bg-violet-200 text-violet-950',
  make: 'bg-emerald-200 text-emerald-950',
  social: 'bg-orange-200 text-orange-950',
};

export const KindChip = ({ kind }: { kind: GuideKind }) => (
  <span className={`rounded-full px-3 font-semibold whitespace-nowrap ${KIND_COLORS[kind]}`}>
    {GUIDE_KIND_LABELS[kind]}
  </span>
);

interface Props {
  part: GuidePart;
  /** Its place in the guide, from 1. */
  n: number;
  isOpen: boolean;
  onToggle: () => void;
  onGo: (target: HubTarget) => void;
}

/** One area of the program. */
export function GuidePartCard({ part, n, isOpen, onToggle, onGo }: Props) {
  const { id, emoji, title, kind, chips } = part;
  return (
    <section
      id={`guide-${id}`}
      className="scroll-mt-[90px] break-inside-avoid rounded-card bg-white shadow-card print:shadow-none print:border print:border-ink/30"
    >
      <h3>
        <button
          type="button"
          aria-expanded={isOpen}
          onClick={onToggle}
          className="flex w-full items-center gap-4 rounded-card p-4 text-start"
        >
          <span className="text-xl font-extrabold">{formatFaNumber(n)}</span>
          <span
            aria-hidden
            className={`grid size-14 shrink-0 place-items-center rounded-2xl text-3xl ${KIND_COLORS[kind]}`}
          >
            {emoji}
          </span>
          <span className="grid grow gap-1">
            <b className="text-xl font-extrabold">{title}</b>
            <span className="flex flex-wrap gap-1.5">
              <KindChip kind={kind} />
              {chips.map((chip) => (
                <span key={chip} className="rounded-full bg-ink/7 px-3">
                  {chip}
                </span>
              ))}
            </span>
          </span>
          <span aria-hidden className="print:hidden">
            {isOpen ? '▲' : '▼'}
          </span>
        </button>
      </h3>
      {isOpen && <PartBody part={part} onGo={onGo} />}
    </section>
  );
}

function PartBody({ part, onGo }: Pick<Props, 'part' | 'onGo'>) {
  const { what, where, todo, how, why, time, tip, go = [] } = part;
  return (
    <div className="grid gap-4 px-5 pb-5">
      <p className="max-w-prose text-lg">{what}</p>
      <p>
        <b>📍 از کجا باز می‌شود:</b> {where}
      </p>
      <div className="grid gap-4 lg:grid-cols-[1.3fr_1fr_1fr] print:grid-cols-[1.3fr_1fr_1fr]">
        <Column title="✅ چه کار کنیم؟ (قدم‌به‌قدم)">
          <NumberedList items={todo} />
        </Column>
        <Column title="🕹️ چطور استفاده کنیم؟">
          <BulletList items={how} />
        </Column>
        <Column title="💡 به چه دردی می‌خورد؟">
          <BulletList items={why} />
        </Column>
      </div>
      {(time || tip) && (
        <div className="rounded-2xl bg-amber-50 px-4 py-3">
          {time && (
            <p>
              <b>⏱️ زمان پیشنهادی:</b> {time}
            </p>
          )}
          {tip && (
            <p>
              <b>💬 نکته:</b> {tip}
            </p>
          )}
        </div>
      )}
      {go.length > 0 && (
        <div className="flex flex-wrap gap-2 print:hidden">
          {go.map(({ to, label }) => (
            <button key={label} type="button" onClick={() => onGo(to)} className="btn-quiet">
              {label} ›
            </button>
          ))}
        </div>
      )}
    </div>
  );
}

const Column = ({ title, children }: { title: string; children: ReactNode }) => (
  <div className="break-inside-avoid rounded-2xl bg-ink/4 p-4">
    <h4 className="mb-1 font-extrabold">{title}</h4>
    {children}
  </div>
);
