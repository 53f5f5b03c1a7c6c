/*
 * Shows the child's collected chess pieces in a dialog: a count with a progress bar, and below
 * them the 3D board. The caller owns the pieces and the open state; this part only counts and
 * draws. With no pieces at all, a hint on how to get some takes the board's place.
 */
import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { type BilingualText, makeText } from '../../kit/text.ts';
import type { CollectedPiece } from '../../progress/won-chess-pieces.ts';
import { BackpackIcon } from './BackpackIcon.tsx';
import { InventoryBoard } from './InventoryBoard.tsx';
import { ROAD_PIECES, roadPieces } from './road-pieces.ts';

const TEXTS = {
  ofPieces: (total: number) => makeText(`از ${total} مهره`, `of ${total} pieces`),
  onBoard: makeText('روی صفحه، مهره‌های جمع‌شده‌ات', 'Your recovered pieces, on the board'),
  noPieces: makeText(
    'هنوز مهره‌ای جمع نکردی. توی بازی مهره رو پیدا کن و بردار.',
    'No pieces yet. Find and collect a piece in the game.',
  ),
};

interface BackpackDialogProps {
  pieces: readonly CollectedPiece[];
  onClose: () => void;
  title: BilingualText;
}

/** What the child has won back so far, on its board. */
export function BackpackDialog({ pieces, onClose, title }: BackpackDialogProps) {
  const { lang } = useI18n();
  // Counted by `roadPieces`, while the choice between board and hint goes by `pieces.length`, so
  // the board can show even when this is 0. The bar is the count's share of `ROAD_PIECES`: 8 out
  // of 32, say, would fill 25%.
  const count = roadPieces(pieces);
  return (
    <Dialog
      title={
        <span className="flex items-center gap-2">
          <BackpackIcon /> {title[lang]}
        </span>
      }
      onClose={onClose}
      className="max-w-2xl"
    >
      <p className="flex items-baseline gap-2">
        <b className="text-4xl">{count}</b> {TEXTS.ofPieces(ROAD_PIECES)[lang]}
      </p>
      <p className="text-ink-soft">{TEXTS.onBoard[lang]}</p>
      <div aria-hidden="true" className="my-3 h-3 overflow-hidden rounded-full bg-ink/10">
        <div className="h-full bg-amber-400" style={{ width: `${(100 * count) / ROAD_PIECES}%` }} />
      </div>
      {pieces.length > 0 ? (
        <InventoryBoard pieces={pieces} />
      ) : (
        <p className="py-8 text-center text-lg">{TEXTS.noPieces[lang]}</p>
      )}
    </Dialog>
  );
}
