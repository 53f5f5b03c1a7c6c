import { useEffect, useId, useRef } from 'react';
import { version } from '../../package.json';
import { ACADEMY } from '../kit/academy.ts';
import { useI18n } from '../kit/i18n.tsx';
import { LanguageToggle } from '../kit/LanguageToggle.tsx';
import { type BilingualText, directionOf, makeText } from '../kit/text.ts';

const WORLDS: { glyph: string; name: BilingualText; color: string }[] = [
  { glyph: '⌘', name: makeText('آموزش برنامه‌نویسی', 'Learn programming'), color: 'bg-sky/25' },
  { glyph: '◇', name: makeText('ماجراجویی سه‌بعدی', '3D adventure'), color: 'bg-mint/25' },
  { glyph: '✦', name: makeText('قصه‌های بکسی', 'Bexi stories'), color: 'bg-bubble/20' },
  { glyph: '↗', name: makeText('بدو و کدنویسی کن', 'Run and code'), color: 'bg-sun/40' },
];

/** The welcome page. Its one button leads into the hub. */
export function IntroScreen({ onEnter }: { onEnter: () => void }) {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  const titleId = useId();
  return (
    <div dir={directionOf(lang)} className="flex min-h-dvh flex-col bg-cream text-ink">
      <header className="flex items-center justify-between px-5 py-3 sm:px-10">
        <div className="flex items-center gap-3">
          <img src="sprites/robot.svg" alt="" width={44} height={44} />
          <p className="flex flex-col leading-tight">
            <strong className="text-xl font-extrabold">{ACADEMY[lang]}</strong>
            <small lang="en" className="text-xs font-semibold tracking-widest text-ink-soft">
              BEXI DERUZIR
            </small>
          </p>
        </div>
        <LanguageToggle />
      </header>

      <main className="mx-auto grid w-full max-w-7xl flex-1 content-center items-start gap-6 px-5 sm:px-10 wide:grid-cols-[5fr_6fr] lg:items-center lg:gap-12 2xl:max-w-[96rem]">
        <section
          aria-labelledby={titleId}
          className="flex flex-col items-start gap-[min(1rem,3dvh)] rounded-[28px] bg-white p-5 shadow-card sm:p-[min(2.25rem,5dvh)]"
        >
          <p className="flex items-center gap-2 font-semibold text-ink-soft">
            <span aria-hidden="true" className="size-2.5 rounded-full bg-bubble" />
            {fa ? 'یک دنیای تازه، با ایده‌های تو' : 'A new world, powered by your ideas'}
          </p>
          <h1
            id={titleId}
            className="text-3xl leading-tight font-extrabold sm:text-5xl sm:leading-tight wide:text-[clamp(1.875rem,min(6dvh,3.6vw),3rem)]"
          >
            {fa ? 'با قدم‌های کوچک' : 'With small steps,'} <br />
            <em className="-mx-1 box-decoration-clone bg-[linear-gradient(to_top,transparent_15%,var(--color-sun)_15%_42%,transparent_42%)] px-1 not-italic">
              {fa ? 'کارهای بزرگ انجام بده' : 'do great things'}
            </em>
          </h1>
          <p className="text-lg text-ink-soft">
            {fa
              ? 'با بکسی بازی کن، کدنویسی یاد بگیر و دنیای خودت رو بساز. ماجراجویی از همین‌جا شروع می‌شه.'
              : 'Play with Bexi, learn to code and create your own world. Your adventure starts right here.'}
          </p>
          <StartButton onEnter={onEnter} />
          <ul
            aria-label={fa ? 'بخش‌های برنامه' : 'Explore four worlds'}
            className="mt-1 grid gap-x-4 gap-y-2 self-stretch sm:grid-cols-2"
          >
            {WORLDS.map(({ glyph, name, color }) => (
              <li key={glyph} className="flex items-center gap-2 font-semibold">
                <span
                  aria-hidden="true"
                  className={`grid size-9 shrink-0 place-items-center rounded-xl ${color}`}
                >
                  {glyph}
                </span>
                {name[lang]}
              </li>
            ))}
          </ul>
        </section>
        <Picture />
      </main>

      <footer className="flex flex-wrap items-center justify-between gap-x-6 px-5 py-3 text-ink-soft sm:px-10">
        <p>{fa ? 'برای ذهن‌های کنجکاو و ایده‌های بزرگ' : 'For curious minds and big ideas'}</p>
        <p dir="ltr">
          Bitvale <b>v{version}</b>
        </p>
      </footer>
    </div>
  );
}

function StartButton({ onEnter }: { onEnter: () => void }) {
  const fa = useI18n().lang === 'fa';
  const button = useRef<HTMLButtonElement>(null);
  const entered = useRef(false);
  useEffect(() => button.current?.focus({ preventScroll: true }), []);

  const enter = () => {
    // A double tap is one start.
    if (entered.current) return;
    entered.current = true;
    onEnter();
  };
  return (
    <div className="flex flex-col items-center gap-2 max-sm:self-stretch">
      <button
        ref={button}
        type="button"
        onClick={enter}
        className="btn-main min-h-16 self-stretch px-4 text-[17px] sm:px-8 sm:text-xl"
      >
        {fa ? 'شروع اولین برنامه‌نویسی' : 'Start your first coding adventure'}
        <span aria-hidden="true">{fa ? '←' : '→'}</span>
      </button>
      <p className="text-ink-soft">
        {fa ? 'لمس کن یا کلید Enter رو بزن' : 'Tap or press Enter to begin'}
      </p>
    </div>
  );
}

function Picture() {
  const fa = useI18n().lang === 'fa';
  return (
    <div className="contents wide:relative wide:block">
      <img
        src="illustrations/home-learning.png"
        alt={fa ? 'بکسی در دنیای رنگارنگ برنامه‌نویسی' : 'Bexi in a colorful coding world'}
        width={1280}
        height={1220}
        fetchPriority="high"
        className="order-first h-[min(15rem,34dvh)] w-full rounded-[28px] object-cover object-[50%_88%] shadow-card sm:h-96 wide:h-auto wide:max-h-[max(18rem,100dvh-12rem)]"
      />
      <div
        aria-hidden="true"
        dir="ltr"
        className="absolute -top-3 -left-5 hidden -rotate-3 flex-col rounded-2xl bg-ink px-5 py-3 font-mono text-white shadow-card lg:wide:flex"
      >
        <span className="text-xs tracking-widest text-sun">● ● ●</span>
        <span className="font-semibold">start adventure</span>
        <span className="text-sm text-white/80">imagine · code · create</span>
      </div>
      <p className="flex items-center justify-center gap-3 rounded-2xl bg-white px-5 py-3 shadow-card wide:absolute wide:right-4 wide:-bottom-4">
        <span aria-hidden="true" className="text-2xl text-pink-600">
          ✦
        </span>
        <span className="flex flex-col leading-snug">
          <strong className="font-extrabold">
            {fa ? 'هر ایده، یک ماجراجویی' : 'Every idea, an adventure'}
          </strong>
          <small className="text-base text-ink-soft">
            {fa ? 'یاد بگیر. امتحان کن. دوباره بساز.' : 'Learn. Experiment. Create again.'}
          </small>
        </span>
      </p>
    </div>
  );
}
