import type { BilingualText } from '../../kit/text.ts';
import { UI_STRINGS } from '../../kit/ui-strings.ts';
import { SHARE_ITEM_TYPES } from './share-code.ts';

/** What the map editor's tools put on a cell; the emoji show where no pictures can be drawn. */

export const BLOCKER_KINDS = ['tree', 'snow', 'crate', 'rock'] as const;
export type BlockerKind = (typeof BLOCKER_KINDS)[number];

/** The items to put on a map: just those that a share code can carry. */
export const EDITOR_ITEM_KINDS = SHARE_ITEM_TYPES;
export type EditorItemKind = (typeof EDITOR_ITEM_KINDS)[number];

export type EditorTool =
  'eraser' | 'wall' | 'water' | 'target' | 'robot' | BlockerKind | EditorItemKind;

export interface ToolEntry {
  readonly tool: EditorTool;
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
