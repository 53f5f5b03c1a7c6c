import { Dialog } from '../kit/Dialog.tsx';
import { useI18n } from '../kit/i18n.tsx';

const TEXTS = {
  title: { fa: 'ℹ️ درباره‌ی بکسی', en: 'ℹ️ About Bexi' },
  /** Words between stars stand out. */
  about: {
    fa: 'بیتویل یه بازی آموزشیه که به بچه‌ها *برنامه‌نویسی* و *رباتیک* یاد می‌ده. با بکسی، پشمک و دوست‌هاشون قدم‌به‌قدم از اولین دستور به حلقه‌ها، شرط‌ها و حسگرها می‌رسن.',
    en: 'Bitvale is a learning game that teaches children *coding* and *robotics*. With Bexi, Didirud and their friends they go step by step from the first command to loops, conditions and sensors.',
  },
  wish: {
    fa: 'دلمون می‌خواد یاد گرفتنِ کدنویسی شاد و طبیعی باشه؛ مثل بازی، نه مثل تمرین خشک سر کلاس. هر مأموریت، تکه‌ای از قصه‌ایه که خود بچه می‌سازه.',
    en: 'We want learning to code to feel joyful and natural: like a game, not a dry classroom drill. Every mission is a piece of a story that the child builds.',
  },
  madeBy: { fa: 'ساخته‌ی', en: 'Made by' },
  makers: { fa: 'گروه سازندگان بیتویل', en: 'The Bitvale makers' },
};

/** The colours of the words that stand out, in their order. */
const STANDING_OUT = ['text-sky-700', 'text-pink-700'];

/** What the program is and who made it. */
export function AboutModal({ onClose }: { onClose: () => void }) {
  const { lang } = useI18n();
  return (
    <Dialog title={TEXTS.title[lang]} onClose={onClose} className="max-w-md">
      <div className="flex flex-col gap-4 text-center">
        <p aria-hidden="true" className="text-6xl">
          🤖<span className="align-top text-3xl">✨</span>
        </p>
        <p className="text-lg">
          {TEXTS.about[lang].split('*').map((part, index) =>
            index % 2 ? (
              <b key={part} className={`font-extrabold ${STANDING_OUT[(index - 1) / 2]}`}>
                {part}
              </b>
            ) : (
              part
            ),
          )}
        </p>
        <p className="text-ink-soft">{TEXTS.wish[lang]}</p>
        <p className="mt-2 flex flex-col border-t border-ink/10 pt-4">
          <small className="text-base text-ink-soft uppercase">{TEXTS.madeBy[lang]}</small>
          <strong className="text-xl font-extrabold">{TEXTS.makers[lang]}</strong>
        </p>
      </div>
    </Dialog>
  );
}
