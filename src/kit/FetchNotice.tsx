import { Dialog } from './Dialog.tsx';
import { useI18n } from './i18n.tsx';
import { ReloadButton } from './ReloadButton.tsx';

const TEXTS = {
  noNetwork: {
    title: { fa: 'این بخش هنوز نرسیده', en: 'This part isn’t here yet' },
    text: {
      fa: 'اینترنت وصل نیست یا خیلی کند شده. یه کم دیگه دوباره امتحان کن.',
      en: 'There is no internet, or it is very slow. Try again in a little while.',
    },
    button: { fa: 'دوباره امتحان کن', en: 'Try again' },
  },
  newVersion: {
    title: { fa: 'نسخه‌ی جدید آماده‌ست!', en: 'A new version is ready!' },
    text: {
      fa: 'برنامه به‌روز شده. اگه داری چیزی می‌سازی، اول تمومش کن. بعد دوباره بارگذاری کن.',
      en: 'The game was updated. If you are making something, finish it first. Then reload.',
    },
    button: { fa: 'دوباره بارگذاری', en: 'Reload' },
  },
};

interface Props {
  isNewVersion: boolean;
  onTryAgain: () => void;
  /** Leaves the dialog or screen. Without it, the notice shows in the missing part's place. */
  onLeave?: () => void;
}

/** Stands in for a part of the pages that could not be fetched. */
export function FetchNotice({ isNewVersion, onTryAgain, onLeave }: Props) {
  const { lang } = useI18n();
  const { title, text, button } = TEXTS[isNewVersion ? 'newVersion' : 'noNetwork'];
  const body = (
    <div className="flex flex-col items-center gap-5 text-center">
      <img
        src="sprites/robot.svg"
        alt=""
        width={96}
        height={96}
        // What keeps the part away may keep the picture away too.
        onError={({ currentTarget }) => {
          currentTarget.hidden = true;
        }}
      />
      <p className="text-lg text-balance">{text[lang]}</p>
      {isNewVersion ? (
        <ReloadButton>{button[lang]}</ReloadButton>
      ) : (
        <button type="button" onClick={onTryAgain} className="btn-main min-h-14 px-8 text-lg">
          {button[lang]}
        </button>
      )}
    </div>
  );
  if (onLeave) {
    return (
      <Dialog title={title[lang]} onClose={onLeave} className="max-w-md">
        {body}
      </Dialog>
    );
  }
  return (
    <section
      role="alert"
      className="grid h-full gap-2 overflow-auto bg-white p-4 text-ink [place-content:safe_center]"
    >
      <h2 className="text-center text-xl font-extrabold">{title[lang]}</h2>
      {body}
    </section>
  );
}
