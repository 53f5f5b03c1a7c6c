/*
 * Draws the sign of a tool in a small square, hidden from screen readers because the label stands
 * next to it. A chess piece also gets a ground that contrasts with its tone; other tools ignore
 * `tone`.
 */
import type { PieceTone } from '../../progress/won-chess-pieces.ts';
import { entryOf, isPieceType, type ToolChoice } from './tools.ts';

interface ToolSignProps {
  choice: ToolChoice;
  /** The colour of a piece. */
  tone: PieceTone;
}

/** The picture of a tool. */
export const ToolSign = ({ choice, tone }: ToolSignProps) => (
  <span
    aria-hidden="true"
    className={`inline-grid size-8 shrink-0 place-content-center text-2xl leading-none ${isPieceType(choice) ? `rounded-lg font-[system-ui] ${tone === 'light' ? 'bg-[#6b7b8c] text-[#fff8e6]' : 'bg-[#e7e0cf] text-[#3b2f4a]'}` : ''}`}
  >
    {entryOf(choice).sign}
  </span>
);
