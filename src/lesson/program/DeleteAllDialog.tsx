import { DialogBackdrop } from '../../kit/Dialog.tsx';
import { DIALOG_PROPS, useDialog } from '../../kit/dialog-keys.ts';
import { useI18n } from '../../kit/i18n.tsx';

const TEXTS = {
  title: { fa: 'همه‌ی کد رو می‌خوای حذف کنی؟', en: 'Delete all your code?' },
  note: {
    fa: 'همه‌ی بلوک‌ها و همه‌ی کد نوشته‌شده پاک می‌شن.',
    en: 'All blocks and all typed code will be erased.',
  },
  yes: { fa: 'بله، حذف کن', en: 'Yes, delete' },
  no: { fa: 'نه', en: 'No' },
};

/** Asks before a whole program goes. */
export function DeleteAllDialog({
  onDelete,
  onClose,
}: {
  onDelete: () => void;
  onClose: () => void;
}) {
  const { lang } = useI18n();
  const panel = useDialog(onClose);
  return (
    <div className="fixed inset-0 z-dialog grid place-items-center p-4">
      <DialogBackdrop onClose={onClose} />
      <div
        {...DIALOG_PROPS}
        ref={panel}
        role="dialog"
        aria-label={TEXTS.title[lang]}
        className="relative max-w-sm rounded-card bg-white p-6 text-center shadow-card"
      >
        <div aria-hidden className="text-5xl">
          🗑
        </div>
        <h2 className="mt-3 text-xl font-extrabold">{TEXTS.title[lang]}</h2>
        <p className="mt-2 text-ink-soft">{TEXTS.note[lang]}</p>
        <div className="mt-5 flex justify-center gap-3">
          <button
            type="button"
            className="btn-main [--accent:#ff8fae]"
            onClick={() => {
              onDelete();
              onClose();
            }}
          >
            {TEXTS.yes[lang]}
          </button>
          <button type="button" className="btn-quiet" onClick={onClose}>
            {TEXTS.no[lang]}
          </button>
        </div>
      </div>
    </div>
  );
}
