/*
 * Puts the shared kit pieces on one page, where they can be tried with keys and gamepad. Pieces
 * holds which card, dialog or toast is open and appends what they report to a log. A result card
 * stands among the buttons, while the small dialog can open a question beside itself, so that two
 * dialogs are open at once.
 */
import { type ReactNode, useState } from 'react';
import { ask } from '../../../src/kit/ask.ts';
import { Dialog } from '../../../src/kit/Dialog.tsx';
import { DIALOG_PROPS, useDialog, useResultKeys } from '../../../src/kit/dialog-keys.ts';
import { useGamepadNavigation } from '../../../src/kit/gamepad.ts';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';
import { SkipButton } from '../../../src/kit/SkipButton.tsx';
import { Toast, type ToastRecord } from '../../../src/kit/Toast.tsx';

/** The shared pieces of the kit, each opened by its button, and a log of what they called. */
export default function KitStage() {
  return (
    <I18nProvider>
      <Pieces />
    </I18nProvider>
  );
}

/**
 * The words serve twice: ResultCard compares them to set up its keys, and shows them as the card's
 * text.
 */
type Card = 'two actions' | 'one action' | 'in the middle of play';

function Pieces() {
  const { lang, setLang, t } = useI18n();
  const [log, setLog] = useState<string[]>([]);
  const [dialog, setDialog] = useState(false);
  const [card, setCard] = useState<Card>();
  const [toast, setToast] = useState<ToastRecord>();
  // The updater form appends to the newest list, so two notes from one event are both kept.
  const note = (text: string) => setLog((lines) => [...lines, text]);
  useGamepadNavigation();
  // Runs on Enter in the name field. The log tells only whether the awaited answer was truthy, not
  // the name itself.
  const rename = async () => note((await ask('A new name?')) ? 'yes' : 'no');

  return (
    <main className="flex flex-wrap items-center gap-4 p-20">
      <Button onClick={() => setLang(lang === 'fa' ? 'en' : 'fa')}>{t('langToggle')}</Button>
      <Button onClick={() => setDialog(true)}>Dialog</Button>
      <Button onClick={() => setCard('two actions')}>Card</Button>
      <Button onClick={() => setCard('one action')}>Small card</Button>
      <Button onClick={() => setCard('in the middle of play')}>Sudden card</Button>
      <Button onClick={() => setToast({ text: 'Saved ✓', kind: 'ok' })}>Good news</Button>
      <Button onClick={() => setToast({ text: 'ذخیره نشد', kind: 'error' })}>Bad news</Button>
      <input
        aria-label="Name"
        className="rounded border px-3 py-2"
        onKeyDown={({ key }) => key === 'Enter' && rename()}
      />
      <output className="w-full whitespace-pre">{log.join('\n')}</output>
      {card && <ResultCard card={card} note={note} onClose={() => setCard(undefined)} />}
      {dialog && <SmallDialog onClose={() => setDialog(false)} />}
      {toast && <Toast message={toast.text} kind={toast.kind} onDone={() => setToast(undefined)} />}
      <SkipButton id="lesson:stage" onSkip={() => note('skipped')} />
    </main>
  );
}

function Button({ onClick, children }: { onClick: () => void; children: ReactNode }) {
  return (
    <button
      type="button"
      onClick={onClick}
      className="min-h-12 rounded-full bg-white px-5 shadow-card"
    >
      {children}
    </button>
  );
}

function ResultCard(props: { card: Card; note: (text: string) => void; onClose: () => void }) {
  const { card, note, onClose } = props;
  // Going on leaves a note but keeps the card open, whereas staying also closes it. With one
  // action this is undefined, which both drops the button and tells the key hook that there is
  // nothing to go on to.
  const next = card === 'one action' ? undefined : () => note('next');
  const stay = () => {
    note('stay');
    onClose();
  };
  // The hook hands back the ref for the card's outer element. Only the sudden card passes 1000 as
  // the last argument; the other two pass 0.
  const panel = useResultKeys(true, next, stay, card === 'in the middle of play' ? 1000 : 0);
  return (
    <div ref={panel} className="rounded-card bg-mint p-6">
      <p>{card}</p>
      {next && <Button onClick={next}>Go on</Button>}
      <Button onClick={stay}>Stay</Button>
    </div>
  );
}

function SmallDialog({ onClose }: { onClose: () => void }) {
  // Held outside the dialog, and the question is rendered as its sibling, so replacing the dialog
  // does not take an open question away.
  const [question, setQuestion] = useState(false);
  // Serves as the dialog's key: going from 1 to 2 makes React unmount the dialog and mount a new
  // one, with an empty word field, while SmallDialog itself stays.
  const [version, setVersion] = useState(1);
  return (
    <>
      <Dialog key={version} title="Settings" onClose={onClose}>
        <input aria-label="Word" className="rounded border px-3 py-2" />
        <Button onClick={() => setVersion(version + 1)}>Replace</Button>
        <Button onClick={() => setQuestion(true)}>Ask</Button>
      </Dialog>
      {question && <Question onClose={() => setQuestion(false)} />}
    </>
  );
}

function Question({ onClose }: { onClose: () => void }) {
  // Built on the hook directly, with no control inside, so closing depends on what the hook does
  // with onClose.
  const panel = useDialog(onClose);
  return (
    <div ref={panel} {...DIALOG_PROPS} className="fixed bottom-0 z-dialog bg-sun p-8">
      Nothing to press here.
    </div>
  );
}
