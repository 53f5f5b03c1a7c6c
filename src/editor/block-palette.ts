/** The toolbox of the block editor: what each button builds, and the colours of the groups. */
import { loadRobotCustomization } from '../customize/robot-customization.ts';
import type { Lang } from '../kit/text.ts';
import { type BlockNode, newBlockId } from './block.ts';
import { BLOCK_KEYWORDS, COMMAND_WORDS, type CommandName, isDiagonal } from './block-words.ts';

export type BlockGroup = 'move' | 'turn' | 'action' | 'paint' | 'flow' | 'sensor';

export interface PaletteEntry {
  readonly id: string;
  readonly group: BlockGroup;
  readonly emoji: string;
  readonly labelFa: string;
  readonly labelEn: string;
  /** Makes a new block with an id of its own. */
  readonly build: () => BlockNode;
}

export const paletteLabel = (entry: PaletteEntry, lang: Lang): string =>
  lang === 'fa' ? entry.labelFa : entry.labelEn;

const entry = (
  id: string,
  group: BlockGroup,
  emoji: string,
  labelFa: string,
  labelEn: string,
  build: () => BlockNode,
): PaletteEntry => ({ id, group, emoji, labelFa, labelEn, build });

const command = (name: CommandName) => (): BlockNode => ({ id: newBlockId(), kind: 'cmd', name });
const painting = (kind: 'paint' | 'startPaint', color: string) => (): BlockNode => ({
  id: newBlockId(),
  kind,
  color,
});

/** The blocks offered in every mode. */
const BASE_PALETTE: readonly PaletteEntry[] = [
  entry('forward', 'move', '↑', 'جلو', 'forward', command('forward')),
  entry('backward', 'move', '↓', 'عقب', 'back', command('backward')),
  entry('diagonal', 'move', '↗', 'مورب', 'diagonal', command('forwardRight')),
  entry('jump', 'move', '🦘', 'بپر', 'jump', command('jump')),
  entry('turnLeft', 'turn', '↺', 'چپ', 'left', command('left')),
  entry('turnRight', 'turn', '↻', 'راست', 'right', command('right')),
  entry('pickUp', 'action', '✊', 'بردار', 'pick up', command('pick_up')),
  entry('putDown', 'action', '🖐', 'بگذار', 'put down', command('put_down')),
  entry('paint', 'paint', '🎨', 'رنگ', 'paint', painting('paint', 'orange')),
  entry('startPaint', 'paint', '🖌️', 'رنگِ خودکار', 'painting', painting('startPaint', 'red')),
  entry('stopPaint', 'paint', '🛑', 'توقف رنگ', 'stop paint', () => ({
    id: newBlockId(),
    kind: 'stopPaint',
  })),
  entry('erasePaint', 'paint', '🧽', 'پاک', 'erase', command('erase_paint')),
  entry('repeat', 'flow', '⟳', 'تکرار', 'repeat', () => ({
    id: newBlockId(),
    kind: 'repeat',
    count: 3,
    body: [],
  })),
];

/** Decisions, from the primary level on. */
const FLOW_PALETTE: readonly PaletteEntry[] = [
  entry('if', 'flow', '❓', 'اگر', 'if', () => ({
    id: newBlockId(),
    kind: 'if',
    condition: 'frontIsObstacle',
    not: false,
    body: [],
    elseBody: [],
  })),
  entry('while', 'flow', '♾️', 'تا_وقتی', 'while', () => ({
    id: newBlockId(),
    kind: 'while',
    condition: 'frontIsClear',
    not: false,
    body: [],
  })),
];

/** The block that defuses mines is offered only where a level asks for it. */
const DEFUSE_PALETTE: readonly PaletteEntry[] = [
  entry('defuse', 'action', '🧨', 'خنثی کن', 'defuse', command('defuse')),
];

const ALWAYS_ALLOWED = ['paint', 'startPaint', 'stopPaint', 'diagonal'];

/**
 * The entries a level offers, in table order: those its list allows, or else those of its mode.
 * `paintColor` is the colour that new paint blocks start with.
 */
export function paletteForMode(
  mode: string,
  allowed?: readonly string[] | null,
  paintColor?: string | null,
): PaletteEntry[] {
  const offered = allowed
    ? [...BASE_PALETTE, ...FLOW_PALETTE, ...DEFUSE_PALETTE].filter(
        ({ id }) => allowed.includes(id) || ALWAYS_ALLOWED.includes(id),
      )
    : mode === 'firstStep'
      ? [...BASE_PALETTE]
      : [...BASE_PALETTE, ...FLOW_PALETTE];
  if (!paintColor) return offered;
  return offered.map((item) =>
    item.id === 'paint' || item.id === 'startPaint'
      ? { ...item, build: painting(item.id, paintColor) }
      : item,
  );
}

/** Each group's gradient in each block theme, as the utility classes that paint it. */
const BLOCK_THEMES: Record<string, Record<BlockGroup, string>> = {
  classic: {
    move: 'from-cyan-500 to-sky-600',
    turn: 'from-amber-500 to-orange-600',
    action: 'from-emerald-500 to-teal-600',
    paint: 'from-rose-500 to-fuchsia-600',
    flow: 'from-violet-500 to-purple-600',
    sensor: 'from-slate-500 to-slate-700',
  },
  pastel: {
    move: 'from-sky-300 to-sky-400',
    turn: 'from-amber-300 to-amber-400',
    action: 'from-emerald-300 to-emerald-400',
    paint: 'from-pink-300 to-pink-400',
    flow: 'from-violet-300 to-violet-400',
    sensor: 'from-slate-400 to-slate-500',
  },
  neon: {
    move: 'from-cyan-400 to-blue-500',
    turn: 'from-yellow-300 to-orange-500',
    action: 'from-lime-400 to-green-500',
    paint: 'from-pink-400 to-rose-500',
    flow: 'from-fuchsia-400 to-violet-600',
    sensor: 'from-zinc-500 to-zinc-700',
  },
  ocean: {
    move: 'from-sky-500 to-blue-700',
    turn: 'from-cyan-500 to-cyan-700',
    action: 'from-teal-500 to-teal-700',
    paint: 'from-indigo-500 to-indigo-700',
    flow: 'from-blue-500 to-indigo-700',
    sensor: 'from-slate-500 to-slate-700',
  },
  mono: {
    move: 'from-slate-500 to-slate-600',
    turn: 'from-slate-600 to-slate-700',
    action: 'from-zinc-500 to-zinc-600',
    paint: 'from-gray-500 to-gray-600',
    flow: 'from-neutral-600 to-neutral-700',
    sensor: 'from-stone-600 to-stone-700',
  },
};

/** The gradient of a group in the block theme that the child has chosen. */
export function blockGroupColors(group: BlockGroup): string {
  const theme = loadRobotCustomization().blockTheme;
  const colors = theme && Object.hasOwn(BLOCK_THEMES, theme) ? BLOCK_THEMES[theme] : undefined;
  return `bg-linear-to-br ${(colors ?? BLOCK_THEMES.classic)[group]}`;
}

function groupOfCommand(name: CommandName): BlockGroup {
  if (isDiagonal(name)) return 'move';
  switch (name) {
    case 'forward':
    case 'backward':
    case 'jump':
      return 'move';
    case 'left':
    case 'right':
      return 'turn';
    case 'pick_up':
    case 'put_down':
    case 'defuse':
      return 'action';
    case 'erase_paint':
      return 'paint';
  }
}

export function groupOf(block: BlockNode): BlockGroup {
  switch (block.kind) {
    case 'cmd':
      return groupOfCommand(block.name);
    case 'paint':
    case 'startPaint':
    case 'stopPaint':
      return 'paint';
    case 'repeat':
    case 'if':
    case 'while':
      return 'flow';
  }
}

export const blockColor = (block: BlockNode): string => blockGroupColors(groupOf(block));

/** The short text on a block that is being dragged. */
export function blockLabel(block: BlockNode, lang: Lang): string {
  switch (block.kind) {
    case 'cmd':
      return COMMAND_WORDS[block.name][lang];
    case 'repeat':
      return `${BLOCK_KEYWORDS.repeat[lang]} ${block.count}`;
    default:
      return BLOCK_KEYWORDS[block.kind][lang];
  }
}
