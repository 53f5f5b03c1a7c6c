import { Dialog } from '../../kit/Dialog.tsx';
import { type Lang, makeText } from '../../kit/text.ts';

const TEXTS = {
  ask: makeText('بازی رو ول کنیم؟', 'Leave this game?'),
  leave: makeText('آره، بریم', 'Yes, leave'),
  stay: makeText('نه، بمونیم', 'No, stay'),
};

interface Props {
  lang: Lang;
  /** What would be lost. */
  note: string;
  onStay: () => void;
  onLeave: () => void;
}

/** Asks whether to give up a game that has begun. */
export const LeaveDialog = ({ lang, note, onStay, onLeave }: Props) => (
  <Dialog title={TEXTS.ask[lang]} onClose={onStay}>
    <p>{note}</p>
    <div className="mt-5 flex flex-wrap gap-3">
      <button type="button" onClick={onStay} className="btn-main flex-1 whitespace-nowrap">
        {TEXTS.stay[lang]}
      </button>
      <button type="button" onClick={onLeave} className="btn-quiet flex-1 whitespace-nowrap">
        {TEXTS.leave[lang]}
      </button>
    </div>
  </Dialog>
);
