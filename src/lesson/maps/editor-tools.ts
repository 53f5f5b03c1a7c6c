import type { BilingualText } from '../../kit/text.ts';
import { UI_STRINGS } from '../../kit/ui-strings.ts';
import { type BlockerKind, cellKey, type EditorState } from './editor-state.ts';
import { SHARE_ITEM_TYPES } from './share-code.ts';

/** The items to put on a map: just those that a share code can carry. */
export const EDITOR_ITEM_KINDS = SHARE_ITEM_TYPES;
export type EditorItemKind = (typeof EDITOR_ITEM_KINDS)[number];

export type EditorTool =
  'eraser' | 'wall' | 'water' | 'target' | 'robot' | BlockerKind | EditorItemKind;

export interface ToolEntry {
  readonly tool: EditorTool;
  /** Shows where no pictures can be drawn. */
  readonly emoji: string;
  readonly label: BilingualText;
}

export const EDITOR_TOOLS: readonly ToolEntry[] = [
  { tool: 'eraser', emoji: '🧽', label: UI_STRINGS.toolEmpty },
  { tool: 'wall', emoji: '🧱', label: UI_STRINGS.toolWall },
  { tool: 'water', emoji: '🌊', label: UI_STRINGS.toolWater },
  { tool: 'target', emoji: '🎯', label: UI_STRINGS.toolTarget },
  { tool: 'gem', emoji: '💎', label: UI_STRINGS.toolGem },
  { tool: 'ball', emoji: '🔴', label: UI_STRINGS.toolBall },
  { tool: 'box', emoji: '📦', label: UI_STRINGS.toolBox },
  { tool: 'robot', emoji: '🤖', label: UI_STRINGS.toolRobot },
];

export const EXTRA_TILES: readonly ToolEntry[] = [
  { tool: 'tree', emoji: '🌳', label: { fa: 'درخت', en: 'Tree' } },
  { tool: 'snow', emoji: '❄️', label: { fa: 'برف', en: 'Snow' } },
  { tool: 'crate', emoji: '🪵', label: { fa: 'جعبه‌چوبی', en: 'Crate' } },
  { tool: 'rock', emoji: '🪨', label: { fa: 'سنگ', en: 'Rock' } },
  { tool: 'apple', emoji: '🍎', label: { fa: 'سیب', en: 'Apple' } },
  { tool: 'carrot', emoji: '🥕', label: { fa: 'هویج', en: 'Carrot' } },
  { tool: 'flower', emoji: '🌸', label: { fa: 'گل', en: 'Flower' } },
  { tool: 'star', emoji: '⭐', label: { fa: 'ستاره', en: 'Star' } },
  { tool: 'candy', emoji: '🍬', label: { fa: 'آبنبات', en: 'Candy' } },
  { tool: 'fish', emoji: '🐟', label: { fa: 'ماهی', en: 'Fish' } },
  { tool: 'cherry', emoji: '🍒', label: { fa: 'گیلاس', en: 'Cherry' } },
  { tool: 'egg', emoji: '🥚', label: { fa: 'تخم‌مرغ', en: 'Egg' } },
];

/** A copy to change. */
const copyOf = (state: EditorState) => ({
  ...state,
  walls: new Set(state.walls),
  water: new Set(state.water),
  targets: new Set(state.targets),
  items: new Map(state.items),
  blockers: new Map(state.blockers),
});

/** Takes everything off a cell but the robot. */
export function clearCell(state: EditorState, x: number, y: number): EditorState {
  const next = copyOf(state);
  for (const layer of [next.walls, next.water, next.targets, next.items, next.blockers]) {
    layer.delete(cellKey(x, y));
  }
  return next;
}

/**
 * Uses a tool on a cell; using it again takes away what it put there. A cell holds either one thing
 * that blocks the way, or any of a target, an item and the robot.
 */
export function paintCell(state: EditorState, tool: EditorTool, x: number, y: number): EditorState {
  const key = cellKey(x, y);
  const hasRobot = key === cellKey(state.robotPos.x, state.robotPos.y);
  /** Puts down what blocks the way, in place of everything else. */
  const block = (was: boolean, put: (next: ReturnType<typeof copyOf>) => void) => {
    if (hasRobot) return state;
    const next = copyOf(clearCell(state, x, y));
    if (!was) put(next);
    return next;
  };

  switch (tool) {
    case 'eraser':
      return clearCell(state, x, y);
    case 'wall':
      return block(state.walls.has(key), (next) => next.walls.add(key));
    case 'water':
      return block(state.water.has(key), (next) => next.water.add(key));
    case 'tree':
    case 'snow':
    case 'crate':
    case 'rock':
      return block(state.blockers.get(key) === tool, (next) => next.blockers.set(key, tool));
  }

  const next = copyOf(state);
  next.walls.delete(key);
  next.water.delete(key);
  next.blockers.delete(key);
  if (tool === 'robot') next.robotPos = { x, y };
  else if (tool === 'target') {
    if (!next.targets.delete(key)) next.targets.add(key);
  } else if (next.items.get(key) === tool) next.items.delete(key);
  else next.items.set(key, tool);
  return next;
}
