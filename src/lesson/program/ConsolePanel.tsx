import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  freeDistanceToward,
  isCarrying,
  itemHere,
  onPaint,
  onTarget,
  wallAhead,
  wallLeft,
  wallRight,
} from '../../engine/sensors.ts';
import type { GridWorld } from '../../engine/world.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { ConsoleLine } from '../run/console-line.ts';
import './console-panel.css';
import { useWorldReading } from './use-world-reading.ts';

interface Props {
  world: GridWorld | null | undefined;
  lines: readonly ConsoleLine[];
  isRunning: boolean;
  onClear: () => void;
  bumped: boolean;
}

const TEXTS = {
  title: { fa: 'ترمینال', en: 'Console' },
  live: { fa: 'زنده', en: 'LIVE' },
  clear: { fa: 'پاک کن', en: 'Clear' },
};

const EMPTY = {
  fa: (
    <>
      — هیچ خروجی نیست. از <bdi>print("…")</bdi> استفاده کن —
    </>
  ),
  en: '— No output yet. Use print("…") —',
};

/** The terminal of the typed-code level: live sensors above, what the program said below. */
export function ConsolePanel({ world, lines, isRunning, onClear, bumped }: Props) {
  const { lang } = useI18n();
  // A run moves the robot between renders of the panel; any other move renders it again.
  useWorldReading(world, isRunning, readSensors);
  const reading = world && readSensors(world);
  // Once used, the console keeps its room, so that the board doesn't jump with every run.
  const [isUsed, setUsed] = useState(false);
  if (lines.length > 0 && !isUsed) setUsed(true);

  return (
    <section className="console" data-used={isUsed || undefined}>
      <header className="flex items-center gap-3 px-4">
        <h2 className="font-semibold">▌ {TEXTS.title[lang]}</h2>
        {isRunning && (
          <span className="text-sm font-semibold text-emerald-400">● {TEXTS.live[lang]}</span>
        )}
        {lines.length > 0 && (
          <button
            type="button"
            onClick={onClear}
            className="ms-auto min-h-12 rounded-lg px-3 font-semibold text-night-soft hover:bg-slate-800"
          >
            {TEXTS.clear[lang]}
          </button>
        )}
      </header>
      {reading && (
        <div dir="ltr" className="readings">
          <ConsoleStat k="pos" v={reading.pos} color="cyan" />
          <ConsoleStat k="dir" v={reading.dir} color="cyan" />
          <ConsoleStat k="Front" v={reading.front} color={reading.frontWall ? 'rose' : 'emerald'} />
          <ConsoleStat k="Left" v={reading.left} color={reading.leftWall ? 'rose' : 'emerald'} />
          <ConsoleStat k="Right" v={reading.right} color={reading.rightWall ? 'rose' : 'emerald'} />
          <ConsoleStat k="bumper" v={bumped ? '1' : '0'} color={bumped ? 'rose' : 'muted'} />
          <ConsoleFlag k="onTarget" on={reading.onTarget} />
          <ConsoleFlag k="onItem" on={reading.onItem} />
          <ConsoleFlag k="holding" on={reading.holding} />
          <ConsoleFlag k="onPaint" on={reading.onPaint} />
        </div>
      )}
      <ConsoleOutput lines={lines} empty={EMPTY[lang]} />
    </section>
  );
}

const LINE_LOOKS = {
  print: { mark: '› ', tone: 'text-slate-200' },
  bump: { mark: '💥 ', tone: 'text-amber-300' },
  error: { mark: '✖ ', tone: 'text-rose-400' },
};

function ConsoleOutput({ lines, empty }: { lines: readonly ConsoleLine[]; empty: ReactNode }) {
  const area = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new line scrolls to the end
  useEffect(() => {
    area.current?.scrollTo({ top: area.current.scrollHeight });
  }, [lines]);

  return (
    <div ref={area} dir="ltr" className="output">
      {lines.length === 0 && <bdi className="text-slate-400">{empty}</bdi>}
      {lines.map(({ id, text, kind, line }) => (
        <div key={id} className={`flex gap-2 ${LINE_LOOKS[kind].tone}`}>
          {line !== undefined && <span className="w-6 shrink-0 text-slate-500">{line}</span>}
          <span>{LINE_LOOKS[kind].mark}</span>
          <span className="min-w-0 whitespace-pre-wrap [overflow-wrap:anywhere]" dir="auto">
            {text}
          </span>
        </div>
      ))}
    </div>
  );
}

const TONES = {
  cyan: 'text-cyan-300',
  emerald: 'text-emerald-400',
  rose: 'text-rose-400',
  amber: 'text-amber-300',
  muted: 'text-slate-400',
};

function ConsoleStat({
  k,
  v,
  color,
}: {
  k: string;
  v: string | number;
  color: keyof typeof TONES;
}) {
  return (
    <span>
      <span className="text-slate-400">{k}</span>
      <span className={`tabular-nums ${TONES[color]}`}>{v}</span>
    </span>
  );
}

const ConsoleFlag = ({ k, on }: { k: string; on: boolean }) => (
  <ConsoleStat k={k} v={String(on)} color={on ? 'amber' : 'muted'} />
);

function readSensors(world: GridWorld) {
  const { position, direction } = world.robot;
  return {
    pos: `(${position.x}, ${position.y})`,
    dir: direction,
    front: freeDistanceToward(world, 'front'),
    left: freeDistanceToward(world, 'left'),
    right: freeDistanceToward(world, 'right'),
    frontWall: wallAhead(world),
    leftWall: wallLeft(world),
    rightWall: wallRight(world),
    onTarget: onTarget(world),
    onItem: itemHere(world),
    holding: isCarrying(world),
    onPaint: onPaint(world),
  };
}
