/*
 * Shows the won pieces in a dialog: first the count and a progress bar, then either the board or a
 * short text when nothing is won yet. It keeps no state; the caller hands in the list and decides
 * what closing does.
 */
import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { CollectedPiece } from '../../progress/collected-pieces.ts';
import { InventoryBoard } from '../backpack/InventoryBoard.tsx';
import { PiecesBar } from './PiecesBar.tsx';
import { piecesOfText, TEXTS } from './texts.ts';

interface BackpackProps {
  /**
   * The length of this list is the count shown, so a piece that is listed twice counts twice.
   */
  pieces: readonly CollectedPiece[];
  /**
   * Goes to the text and to the bar as it is; nothing here limits the count to it.
   */
  total: number;
  onClose: () => void;
}

/** The chess set, as far as the child has won it back. */
export function Backpack({ pieces, total, onClose }: BackpackProps) {
  const { lang } = useI18n();
  return (
    <Dialog title={TEXTS.chessSet[lang]} onClose={onClose} className="max-w-2xl">
      <p className="font-semibold text-ink-soft">
        <b className="text-3xl text-ink">{pieces.length}</b> {piecesOfText(total)[lang]}
      </p>
      <PiecesBar got={pieces.length} total={total} />
      <div className="mt-4">
        {pieces.length > 0 ? (
          <InventoryBoard pieces={pieces} />
        ) : (
          <p className="rounded-card bg-cream px-4 py-12 text-center text-lg">
            {TEXTS.noPieces[lang]}
          </p>
        )}
      </div>
    </Dialog>
  );
}
