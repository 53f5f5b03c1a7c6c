/** The toolbox of the block editor: what it offers, and what each button builds. */

import type { Lang } from '../kit/text.ts';
import { type BlockNode, newBlockId } from './block.ts';
import { type BlockGroup, blockGroupColors } from './block-colors.ts';
import {
  BLOCK_KEYWORDS,
  COMMAND_WORDS,
  type CommandName,
  DIAGONAL_ARROWS,
  isDiagonal,
} from './block-words.ts';

/** A block that has no id yet. */
type NewBlock<Block = BlockNode> = Block extends BlockNode ? Omit<Block, 'id'> : never;

export interface PaletteEntry {
  readonly id: string;
  readonly group: BlockGroup;
  readonly emoji: string;
  readonly labelFa: string;
  readonly labelEn: string;
  /** What it builds. */
  readonly block: NewBlock;
  /** Makes a new block with an id of its own. */
  readonly build: () => BlockNode;
}

export const paletteLabel = (entry: PaletteEntry, lang: Lang): string =>
  lang === 'fa' ? entry.labelFa : entry.labelEn;

const building = (entry: Omit<PaletteEntry, 'block' | 'build'>, block: NewBlock): PaletteEntry => ({
  ...entry,
  block,
  build: () => ({ ...block, id: newBlockId() }),
});

const entry = (
  id: string,
  group: BlockGroup,
  emoji: string,
  labelFa: string,
  labelEn: string,
  block: NewBlock,
): PaletteEntry => building({ id, group, emoji, labelFa, labelEn }, block);

const command = (name: CommandName): NewBlock => ({ kind: 'cmd', name });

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
  entry('paint', 'paint', '🎨', 'رنگ', 'paint', { kind: 'paint', color: 'orange' }),
  entry('startPaint', 'paint', '🖌️', 'رنگِ خودکار', 'painting', { kind: 'startPaint', color: 'red' }),
  entry('stopPaint', 'paint', '🛑', 'توقف رنگ', 'stop paint', { kind: 'stopPaint' }),
  entry('erasePaint', 'paint', '🧽', 'پاک', 'erase', command('erase_paint')),
  entry('repeat', 'flow', '⟳', 'تکرار', 'repeat', { kind: 'repeat', count: 3, body: [] }),
];

/** Decisions, from the primary level on. */
const FLOW_PALETTE: readonly PaletteEntry[] = [
  entry('if', 'flow', '❓', 'اگر', 'if', {
    kind: 'if',
    condition: 'frontIsObstacle',
    not: false,
    body: [],
    elseBody: [],
  }),
  entry('while', 'flow', '♾️', 'تا_وقتی', 'while', {
    kind: 'while',
    condition: 'frontIsClear',
    not: false,
    body: [],
  }),
];

/** The block that defuses mines is offered only where a level asks for it. */
const DEFUSE_PALETTE: readonly PaletteEntry[] = [
  entry('defuse', 'action', '🧨', 'خنثی کن', 'defuse', command('defuse')),
];

const ALL_ENTRIES = [...BASE_PALETTE, ...FLOW_PALETTE, ...DEFUSE_PALETTE];

const ALWAYS_ALLOWED = ['paint', 'startPaint', 'stopPaint', 'diagonal'];

/**
 * The entries a level offers, in table order: those its list allows or, without one, its mode's.
 * `paintColor` is the colour that new paint blocks start with.
 */
export function paletteForMode(
  mode: string,
  allowed?: readonly string[] | null,
  paintColor?: string | null,
): PaletteEntry[] {
  const offered = allowed
    ? ALL_ENTRIES.filter(({ id }) => allowed.includes(id) || ALWAYS_ALLOWED.includes(id))
    : mode === 'firstStep'
      ? [...BASE_PALETTE]
      : [...BASE_PALETTE, ...FLOW_PALETTE];
  if (!paintColor) return offered;
  return offered.map((item) =>
    'color' in item.block ? building(item, { ...item.block, color: paintColor }) : item,
  );
}

/** What tells an entry's blocks from others; the diagonal commands share one entry. */
const entryKey = (block: NewBlock): string => {
  if (block.kind !== 'cmd') return block.kind;
  return isDiagonal(block.name) ? 'diagonal' : block.name;
};
const ENTRIES_BY_KEY = new Map(ALL_ENTRIES.map((item) => [entryKey(item.block), item]));

/** The entry that a placed block comes from. */
const entryOf = (block: NewBlock): PaletteEntry => ENTRIES_BY_KEY.get(entryKey(block))!;

export const blockColor = (block: NewBlock): string => blockGroupColors(entryOf(block).group);

/** The sign that a block keeps from the toolbox: younger children know it before its word. */
export const blockSign = (block: NewBlock): string =>
  block.kind === 'cmd' && isDiagonal(block.name)
    ? DIAGONAL_ARROWS[block.name]
    : entryOf(block).emoji;

/** A block's short name, for its drag image and for screen readers. */
export function blockLabel(block: NewBlock, lang: Lang): string {
  switch (block.kind) {
    case 'cmd':
      return COMMAND_WORDS[block.name][lang];
    case 'repeat':
      return `${BLOCK_KEYWORDS.repeat[lang]} ${block.count}`;
    default:
      return BLOCK_KEYWORDS[block.kind][lang];
  }
}
