import { useI18n } from '../kit/i18n.tsx';
import { LanguageToggle } from '../kit/LanguageToggle.tsx';
import { type BilingualText, directionOf } from '../kit/text.ts';
import type { HubView } from './hub-view.ts';

interface HomeHubProps {
  view: HubView;
  onView: (view: HubView) => void;
  /** How to greet the child; the hub has a greeting of its own for one it doesn't know. */
  name?: string;
  /** The account's name, or what a press on the account button does. */
  accountLabel: string;
  onAccount: () => void;
  onHelp: () => void;
  onAbout: () => void;
}

/** The navigation; `tour` is the name under which the guided tour finds a button. */
const HUB_NAV: { id: HubView; emoji: string; label: BilingualText; tour?: string }[] = [
  { id: 'choice', emoji: '🏠', label: { fa: 'خانه', en: 'Home' } },
  { id: 'learn', emoji: '🎓', label: { fa: 'آموزش', en: 'Learn' }, tour: 'learn' },
  { id: 'stories', emoji: '🎮', label: { fa: 'بازی‌ها', en: 'Games' }, tour: 'story' },
  { id: 'settings', emoji: '🛠️', label: { fa: 'کارگاه من', en: 'My workshop' }, tour: 'settings' },
];

const GAMES: BilingualText = { fa: 'بازی‌ها و ماجراجویی‌ها', en: 'Games & adventures' };

const TITLES: Record<HubView, BilingualText> = {
  choice: { fa: 'امروز چی می‌سازیم؟', en: 'What will we create today?' },
  learn: { fa: 'آموزش برنامه‌نویسی', en: 'Learn programming' },
  stories: GAMES,
  'story-gate': GAMES,
  settings: { fa: 'این‌جا، تو مخترعی!', en: 'You’re the inventor here!' },
  plan: { fa: 'طرح درس کامل ویمبی', en: 'The full Vimby lesson plan' },
  leaderboard: { fa: 'لیدربورد و ایکسپی', en: 'Leaderboard & XP' },
};

/** Where the child's day with Bexi starts. */
export function HomeHub({
  view,
  onView,
  name,
  accountLabel,
  onAccount,
  onHelp,
  onAbout,
}: HomeHubProps) {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  const greetingName = name || (fa ? 'کاوشگر کوچولو' : 'little explorer');
  const current = view === 'story-gate' ? 'stories' : view;

  return (
    <div dir={directionOf(lang)} className="flex min-h-dvh flex-col bg-cream text-ink">
      <header className="sticky top-0 z-10 flex flex-wrap items-center gap-x-6 gap-y-2 bg-white/95 px-4 py-2 shadow-card sm:px-8">
        <button
          type="button"
          data-tour="menu"
          onClick={() => onView('choice')}
          className="flex min-h-12 items-center gap-2 text-lg font-extrabold"
        >
          <img src="sprites/robot.svg" alt="" width={40} height={40} />
          {fa ? 'آکادمی بکسی' : 'Bexi Zidedir'}
        </button>
        <nav
          aria-label={fa ? 'منوی اصلی' : 'Main navigation'}
          className="order-last flex w-full justify-between gap-1 md:order-none md:w-auto md:justify-start md:gap-2"
        >
          {HUB_NAV.map(({ id, emoji, label, tour }) => (
            <button
              key={id}
              type="button"
              data-tour={tour}
              aria-current={id === current ? 'page' : undefined}
              onClick={() => onView(id)}
              className="flex min-h-12 flex-col items-center justify-center rounded-2xl px-3 text-sm font-bold whitespace-nowrap hover:bg-sky/10 aria-[current=page]:bg-sky/20 md:flex-row md:gap-2 md:px-4 md:text-base"
            >
              <span aria-hidden="true">{emoji}</span>
              {label[lang]}
            </button>
          ))}
        </nav>
        <div className="ms-auto flex items-center gap-2">
          <LanguageToggle />
          <button
            type="button"
            onClick={onHelp}
            aria-label={fa ? 'راهنما' : 'Help'}
            className="size-12 rounded-full bg-sky/15 text-xl font-extrabold hover:bg-sky/30"
          >
            {fa ? '؟' : '?'}
          </button>
          <button
            type="button"
            onClick={onAccount}
            aria-label={accountLabel}
            className="flex h-12 min-w-12 items-center justify-center gap-2 rounded-full bg-sky/15 px-3 font-bold hover:bg-sky/30"
          >
            <span aria-hidden="true">👤</span>
            <span className="hidden max-w-40 truncate md:inline">{accountLabel}</span>
          </button>
        </div>
      </header>

      <main className="mx-auto grid w-full max-w-5xl flex-1 items-center justify-items-center gap-8 px-6 py-8 md:grid-cols-[3fr_2fr]">
        <div className="flex flex-col items-start gap-5">
          <p className="rounded-full bg-white px-5 py-2 text-lg font-bold shadow-card">
            {fa ? `👋 سلام ${greetingName}!` : `👋 Hello, ${greetingName}!`}
          </p>
          <h1 className="text-4xl leading-tight font-extrabold sm:text-5xl">
            {TITLES[view][lang]}
          </h1>
          <p className="max-w-prose text-lg text-ink-soft">
            {fa
              ? 'من بکسی‌ام! اول یاد می‌گیریم، بعد با چیزهایی که یاد گرفتیم بازی می‌کنیم.'
              : 'I’m Bexi! First we learn, then we play with what we learned.'}
          </p>
        </div>
        <img src="sprites/robot.svg" alt="" className="w-56 md:w-72" />
      </main>

      <footer className="px-6 py-4 text-center">
        <button type="button" onClick={onAbout} className="min-h-12 px-4 text-ink-soft">
          {fa ? 'آکادمی بکسی' : 'Bexi Zidedir'} · <bdi className="font-bold">Bitvale</bdi>
        </button>
      </footer>
    </div>
  );
}
