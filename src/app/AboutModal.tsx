import { Dialog } from '../kit/Dialog.tsx';
import { useI18n } from '../kit/i18n.tsx';

/** What the program is and who made it. */
export function AboutModal({ onClose }: { onClose: () => void }) {
  const fa = useI18n().lang === 'fa';
  return (
    <Dialog title={fa ? 'ℹ️ درباره‌ی بکسی' : 'ℹ️ About Bexi'} onClose={onClose} className="max-w-md">
      <div className="flex flex-col gap-4 text-center">
        <p aria-hidden="true" className="text-6xl">
          🤖<span className="align-top text-3xl">✨</span>
        </p>
        {fa ? <PersianText /> : <EnglishText />}
        <p className="mt-2 flex flex-col border-t border-ink/10 pt-4">
          <small className="text-base text-ink-soft uppercase">{fa ? 'ساخته‌ی' : 'Made by'}</small>
          <strong className="text-xl font-extrabold">
            {fa ? 'گروه سازندگان بیتویل' : 'The Bitvale makers'}
          </strong>
        </p>
      </div>
    </Dialog>
  );
}

const CODING = 'font-extrabold text-sky-700';
const ROBOTICS = 'font-extrabold text-pink-700';

function PersianText() {
  return (
    <>
      <p className="text-lg">
        بیتویل یه بازی آموزشیه که به بچه‌ها <b className={CODING}>برنامه‌نویسی</b> و{' '}
        <b className={ROBOTICS}>رباتیک</b> یاد می‌ده. با بکسی، دیدیرود و دوست‌هاشون قدم‌به‌قدم از اولین
        دستور به حلقه‌ها، شرط‌ها و حسگرها می‌رسن.
      </p>
      <p className="text-ink-soft">
        دلمون می‌خواد یاد گرفتنِ کدنویسی شاد و طبیعی باشه؛ مثل بازی، نه مثل تمرین خشک سر کلاس. هر
        مأموریت، تکه‌ای از قصه‌ایه که خود بچه می‌سازه.
      </p>
    </>
  );
}

function EnglishText() {
  return (
    <>
      <p className="text-lg">
        Bitvale is a learning game that teaches children <b className={CODING}>coding</b> and{' '}
        <b className={ROBOTICS}>robotics</b>. With Bexi, Didirud and their friends they go step by
        step from the first command to loops, conditions and sensors.
      </p>
      <p className="text-ink-soft">
        We want learning to code to feel joyful and natural: like a game, not a dry classroom drill.
        Every mission is a piece of a story that the child builds.
      </p>
    </>
  );
}
