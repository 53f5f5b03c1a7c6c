import { type BlockerKind, cellKey, type EditorState } from './editor-state.ts';
import type { EditorItemKind } from './editor-tools.ts';

/** One cell shown by emoji and plain signs, where the world can't be drawn. */

const BLOCKER_GLYPHS: Record<BlockerKind, string> = {
  tree: '🌳',
  snow: '❄️',
  crate: '🪵',
  rock: '🪨',
};

const ITEM_GLYPHS: Record<EditorItemKind, string> = {
  gem: '◆',
  ball: '●',
  box: '■',
  apple: '🍎',
  carrot: '🥕',
  flower: '🌸',
  star: '⭐',
  candy: '🍬',
  fish: '🐟',
  cherry: '🍒',
  egg: '🥚',
};

/** The colours of the plain signs; emoji have their own. */
const ITEM_COLORS: Record<string, string> = {
  gem: 'text-emerald-500',
  ball: 'text-rose-500',
  box: 'text-violet-500',
};

function groundOf({ walls, water, targets }: EditorState, x: number, y: number): string {
  const key = cellKey(x, y);
  if (walls.has(key)) return 'bg-slate-500';
  if (water.has(key)) return 'bg-sky-500';
  if (targets.has(key)) return 'bg-amber-100 ring-3 ring-amber-400 ring-inset';
  return (x + y) % 2 === 1 ? 'bg-slate-300' : 'bg-slate-200';
}

interface Props {
  state: EditorState;
  x: number;
  y: number;
  /** The side of the cell in pixels. */
  size: number;
}

export function EditorCell({ state, x, y, size }: Props) {
  const key = cellKey(x, y);
  const ground = groundOf(state, x, y);
  const blocker = state.blockers.get(key);
  const item = state.items.get(key) ?? '';
  const hasRobot = state.robotPos.x === x && state.robotPos.y === y;
  const sign = 'absolute inset-0 grid place-content-center leading-none';
  return (
    <span
      className={`relative rounded-md ${ground}`}
      style={{ width: size, height: size, fontSize: size * 0.6 }}
    >
      {ground.includes('amber') && <span className={`${sign} text-amber-500`}>★</span>}
      {blocker && <span className={sign}>{BLOCKER_GLYPHS[blocker]}</span>}
      {Object.hasOwn(ITEM_GLYPHS, item) && (
        <span className={`${sign} ${ITEM_COLORS[item] ?? ''}`}>
          {ITEM_GLYPHS[item as EditorItemKind]}
        </span>
      )}
      {hasRobot && (
        <span className={`${sign} drop-shadow-[0_0_6px_var(--color-cyan-400)]`}>🤖</span>
      )}
    </span>
  );
}
