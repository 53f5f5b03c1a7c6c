import type { BilingualText } from '../../kit/text.ts';
import { PIECE_TYPES, type PieceTone, type PieceType } from '../../progress/won-chess-pieces.ts';
import type { EditorTool, ToolKind } from './rules.ts';

export interface ToolEntry<Id> {
  readonly id: Id;
  readonly sign: string;
  readonly label: BilingualText;
}

export const TOOLS: readonly ToolEntry<ToolKind>[] = [
  { id: 'robot', sign: '🤖', label: { fa: 'ربات (شروع)', en: 'Robot (start)' } },
  { id: 'target', sign: '🟧', label: { fa: 'هدف (نارنجی)', en: 'Target slot' } },
  { id: 'tree', sign: '🌳', label: { fa: 'درخت', en: 'Tree' } },
  { id: 'bush', sign: '🌿', label: { fa: 'بوته', en: 'Bush' } },
  { id: 'rock', sign: '🪨', label: { fa: 'سنگ', en: 'Rock' } },
  { id: 'crystal', sign: '💎', label: { fa: 'کریستال', en: 'Crystal' } },
  { id: 'mushroom', sign: '🍄', label: { fa: 'قارچ', en: 'Mushroom' } },
  { id: 'water', sign: '🌊', label: { fa: 'آب', en: 'Water' } },
  { id: 'wall', sign: '🧱', label: { fa: 'دیوار', en: 'Wall' } },
  { id: 'eraser', sign: '🧽', label: { fa: 'پاک‌کن', en: 'Eraser' } },
];

/** The signs are text rather than emoji, so that they can have the colour of the piece. */
export const PIECE_TOOLS: readonly ToolEntry<PieceType>[] = [
  { id: 'pawn', sign: '♟\ufe0e', label: { fa: 'سرباز', en: 'Pawn' } },
  { id: 'rook', sign: '♜', label: { fa: 'رخ', en: 'Rook' } },
  { id: 'knight', sign: '♞', label: { fa: 'اسب', en: 'Knight' } },
  { id: 'bishop', sign: '♝', label: { fa: 'فیل', en: 'Bishop' } },
  { id: 'queen', sign: '♛', label: { fa: 'وزیر', en: 'Queen' } },
  { id: 'king', sign: '♚', label: { fa: 'شاه', en: 'King' } },
];

/** What the child has in hand: a tool, or a kind of piece. */
export type ToolChoice = ToolKind | PieceType;

export const isPieceType = (choice: ToolChoice): choice is PieceType =>
  PIECE_TYPES.some((type) => type === choice);

const ENTRIES: readonly ToolEntry<ToolChoice>[] = [...TOOLS, ...PIECE_TOOLS];

export const entryOf = (choice: ToolChoice): ToolEntry<ToolChoice> =>
  ENTRIES.find(({ id }) => id === choice)!;

export const toolOf = (choice: ToolChoice, tone: PieceTone): EditorTool =>
  isPieceType(choice) ? { kind: 'piece', pieceType: choice, tone } : { kind: choice };
