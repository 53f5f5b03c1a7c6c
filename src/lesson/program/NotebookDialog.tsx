import { useState } from 'react';
import { useChildState } from '../../account/use-child-state.ts';
import { Dialog } from '../../kit/Dialog.tsx';
import type { Lang } from '../../kit/text.ts';
import { deleteProgram, loadNotebook, type NotebookEntry, saveProgram } from './notebook.ts';
import { ProgramText } from './ProgramText.tsx';
import { downloadProgramText, makeProgramPicture } from './program-picture.ts';
import { canRecordVideo } from './run-recording.ts';

interface Props {
  fa: boolean;
  code: string;
  onLoad: (code: string) => void;
  onClose: () => void;
  onRecordRun?: () => void;
  defaultName?: string;
}

interface Status {
  text: string;
  ok: boolean;
}

const TEXTS = {
  fa: {
    title: '📒 دفترچه‌ی کد من',
    namePlaceholder: 'اسمِ برنامه…',
    defaultName: 'برنامه‌ی من',
    save: 'ذخیره',
    empty: 'برنامه خالی است.',
    refused: 'ذخیره نشد؛ حافظه‌ی دستگاه پُره یا در دسترس نیست.',
    updated: 'به‌روز شد ✓',
    saved: 'ذخیره شد ✓',
    text: 'متن',
    textDone: 'فایل متنی دانلود شد ⬇',
    textFailed: 'دانلود انجام نشد',
    picture: 'عکس',
    pictureDone: 'عکسِ برنامه دانلود شد 🖼',
    pictureFailed: 'ساختِ عکس نشد',
    record: 'فیلمِ اجرا',
    none: 'هنوز برنامه‌ای ذخیره نکرده‌ای.',
    open: 'باز کن',
    remove: 'پاک کردن',
    question: (name: string) => `«${name}» پاک شود؟`,
  },
  en: {
    title: '📒 My code notebook',
    namePlaceholder: 'Program name…',
    defaultName: 'My program',
    save: 'Save',
    empty: 'The program is empty.',
    refused: 'Not saved: the device’s storage is full or out of reach.',
    updated: 'Updated ✓',
    saved: 'Saved ✓',
    text: 'Text',
    textDone: 'Text file downloaded ⬇',
    textFailed: 'Download failed',
    picture: 'Picture',
    pictureDone: 'Program picture downloaded 🖼',
    pictureFailed: 'Could not make the picture',
    record: 'Record run',
    none: 'No saved programs yet.',
    open: 'Open',
    remove: 'Delete',
    question: (name: string) => `Delete “${name}”?`,
  },
} satisfies Record<Lang, unknown>;

/** "My code notebook": keeps programs by name and hands them out as files. */
export function NotebookDialog(props: Props) {
  const { fa, code, onLoad, onClose, onRecordRun, defaultName = '' } = props;
  const lang = fa ? 'fa' : 'en';
  const texts = TEXTS[lang];
  const [name, setName] = useState(defaultName);
  const [entries, setEntries] = useChildState(loadNotebook);
  const [status, setStatus] = useState<Status | null>(null);
  const report = (ok: boolean, done: string, failed: string) =>
    setStatus({ ok, text: ok ? done : failed });

  function save() {
    const result = saveProgram(name.trim() || texts.defaultName, code);
    if (result.ok) {
      setEntries(loadNotebook());
      setStatus({ ok: true, text: result.updated ? texts.updated : texts.saved });
    } else {
      setStatus({ ok: false, text: result.reason === 'empty' ? texts.empty : texts.refused });
    }
  }

  function remove({ id, name: entryName }: NotebookEntry) {
    if (!window.confirm(texts.question(entryName))) return;
    deleteProgram(id);
    setEntries(loadNotebook());
  }

  return (
    <Dialog title={texts.title} onClose={onClose}>
      <form
        className="flex gap-2"
        onSubmit={(event) => {
          event.preventDefault();
          save();
        }}
      >
        <input
          value={name}
          onChange={(event) => setName(event.target.value)}
          placeholder={texts.namePlaceholder}
          aria-label={texts.namePlaceholder}
          dir="auto"
          className="min-h-12 min-w-0 flex-1 rounded-2xl border-2 border-ink/20 px-4"
        />
        <button type="submit" className="btn-main">
          💾 {texts.save}
        </button>
      </form>
      <div className="my-4 grid auto-cols-fr grid-flow-col gap-2">
        <NotebookToolButton
          icon="📄"
          label={texts.text}
          onClick={() => report(downloadProgramText(name, code), texts.textDone, texts.textFailed)}
        />
        <NotebookToolButton
          icon="🖼"
          label={texts.picture}
          onClick={async () =>
            report(
              await makeProgramPicture(name, code, lang),
              texts.pictureDone,
              texts.pictureFailed,
            )
          }
        />
        {onRecordRun && canRecordVideo() && (
          <NotebookToolButton
            icon="🎬"
            label={texts.record}
            onClick={() => {
              onRecordRun();
              onClose();
            }}
          />
        )}
      </div>
      {status && (
        <p
          role="status"
          className={`mb-4 font-semibold ${status.ok ? 'text-emerald-700' : 'text-amber-700'}`}
        >
          {status.text}
        </p>
      )}
      {entries.length === 0 && <p className="text-ink-soft">{texts.none}</p>}
      <ul className="grid grid-cols-1 gap-2">
        {entries.map((entry) => (
          <li key={entry.id} className="flex items-center gap-2 rounded-2xl bg-ink/5 p-2 ps-4">
            <div className="min-w-0 flex-1">
              <strong className="block truncate [text-align:match-parent]" dir="auto">
                {entry.name}
              </strong>
              <code
                className="block truncate text-sm text-ink-soft [text-align:match-parent]"
                dir="ltr"
              >
                <ProgramText code={entry.code.split('\n').slice(0, 2).join(' ⏎ ')} />
              </code>
            </div>
            <button
              type="button"
              className="min-h-12 rounded-full px-4 font-semibold text-sky-800 hover:bg-sky/20"
              onClick={() => {
                onLoad(entry.code);
                onClose();
              }}
            >
              {texts.open}
            </button>
            <button
              type="button"
              aria-label={texts.remove}
              className="size-12 rounded-full hover:bg-bubble/20"
              onClick={() => remove(entry)}
            >
              🗑
            </button>
          </li>
        ))}
      </ul>
    </Dialog>
  );
}

interface ToolProps {
  icon: string;
  label: string;
  onClick: () => void;
}

function NotebookToolButton({ icon, label, onClick }: ToolProps) {
  return (
    <button
      type="button"
      onClick={onClick}
      className="rounded-2xl border-2 border-ink/10 p-3 font-semibold hover:border-sky hover:bg-sky/10"
    >
      <span aria-hidden className="block text-2xl">
        {icon}
      </span>
      {label}
    </button>
  );
}
