import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import type { CollectedPiece } from '../../progress/chess-pieces.ts';
import { InventoryBoard } from '../backpack/InventoryBoard.tsx';
import { ROAD_PIECES, roadPieces } from '../backpack/road-pieces.ts';
import { BackpackIcon } from './BackpackIcon.tsx';
import { TEXTS } from './texts.ts';

interface BackpackDialogProps {
  pieces: readonly CollectedPiece[];
  onClose: () => void;
  title?: BilingualText;
}

/** What the child has won back so far, on its board. */
export function BackpackDialog({ pieces, onClose, title = TEXTS.backpack }: BackpackDialogProps) {
  const { lang } = useI18n();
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
