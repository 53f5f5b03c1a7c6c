import type { ReactNode } from 'react';
import { formatFaNumber } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { hasGraphicsCard } from '../../models3d/graphics-card.ts';
import { GameCards } from '../GameCards.tsx';
import { HubIcon } from '../HubIcon.tsx';
import type { HubPageProps } from '../hub-props.ts';
import { LevelCards } from '../LevelCards.tsx';
import { MascotPlayground } from '../MascotPlayground.tsx';
import { type LoadMascotScene, pageIsIdle } from '../mascot.ts';
import { ToolCards } from '../ToolCards.tsx';

const TEXTS = {
  learning: {
    label: { fa: '🎓 بخش آموزش', en: '🎓 Learning' },
    title: { fa: 'برنامه‌نویسی یاد بگیر', en: 'Learn to code' },
    text: {
      fa: 'درس‌های مرحله‌به‌مرحله در چهار سطح؛ از اولین دستور تا پایتون. سطح خودت رو انتخاب کن.',
      en: 'Step-by-step lessons in four levels, from first commands to Python. Pick your level.',
    },
  },
  games: {
    label: { fa: '🎮 بخش بازی', en: '🎮 Games' },
    title: { fa: 'بازی‌ها و ماجراجویی', en: 'Games & adventures' },
    text: {
      fa: 'هر کدوم یه بازی جداست؛ با کدی که یاد گرفتی قهرمان شو.',
      en: 'Each one is its own game — be the hero with the code you learned.',
    },
  },
  workshop: {
    label: { fa: '🛠️ کارگاه من', en: '🛠️ My workshop' },
    title: { fa: 'مال خودت کن', en: 'Make it yours' },
  },
  greeting: (name: string) => ({ fa: `👋 سلام ${name}!`, en: `👋 Hello, ${name}!` }),
  question: { fa: 'امروز چی', en: 'What will we' },
  questionEnd: { fa: 'می‌سازیم؟', en: 'create today?' },
  welcome: {
    fa: 'من بکسی‌ام! اول یاد می‌گیریم، بعد با چیزهایی که یاد گرفتیم بازی می‌کنیم. از کجا شروع کنیم؟',
    en: 'I’m Bexi! First we learn, then we play with what we learned. Where shall we start?',
  },
  learn: { fa: 'بریم یاد بگیریم', en: 'Let’s learn' },
  play: { fa: 'بریم بازی', en: 'Let’s play' },
  backToStory: { fa: 'قهرمان، برگرد به قصه!', en: 'Back to the story, hero!' },
  progress: (completed: number) => ({
    fa: `${formatFaNumber(completed)} مرحله رفتی؛ بریم سراغ بعدی.`,
    en: `${completed} missions done. Let’s do the next one.`,
  }),
};

/** The first page: Bexi at home, then everything there is to learn, to play and to make. */
export function HomePage(hub: HubPageProps) {
  return (
    <>
      <Hero {...hub} />
      <div className="hub-page flex flex-col gap-12 pt-2 pb-12">
        <Zone {...TEXTS.learning}>
          <LevelCards {...hub} />
        </Zone>
        <Zone {...TEXTS.games}>
          <GameCards {...hub} />
          {hub.completed > 0 && <ContinueStory {...hub} />}
        </Zone>
        <Zone {...TEXTS.workshop}>
          <ToolCards {...hub} />
        </Zone>
      </div>
    </>
  );
}

/** The island in 3D weighs more than the hub itself, so it is fetched when the page stands. */
const loadIsland: LoadMascotScene = async (insist) => {
  await pageIsIdle();
  if (!insist && !hasGraphicsCard()) return null;
  return (await import('../../models3d/mascot/MascotScene.tsx')).default;
};

function Hero({ name, onView }: HubPageProps) {
  const { lang } = useI18n();
  return (
    <section className="relative overflow-hidden bg-linear-to-b from-sky-300 via-sky-200 to-sky-50">
      <img src="illustrations/hills.svg" alt="" className="absolute bottom-0 h-52 w-full" />
      <img
        src="illustrations/air.svg"
        alt=""
        width={420}
        height={170}
        className="absolute inset-x-0 top-5 mx-auto hidden xl:block"
      />
      <div className="hub-page relative grid items-end gap-x-8 md:grid-cols-[6fr_5fr]">
        <div className="flex flex-col items-start gap-4 pt-6 md:self-center md:pb-20">
          <p className="rounded-full bg-white px-5 py-2 text-lg font-semibold shadow-card">
            {TEXTS.greeting(name)[lang]}
          </p>
          <h1
            tabIndex={-1}
            className="text-4xl leading-tight font-extrabold outline-none lg:text-5xl lg:leading-tight"
          >
            {TEXTS.question[lang]}{' '}
            {/* This half has a line of its own where one of the languages needs two. */}
            <em className="block not-italic xl:inline">{TEXTS.questionEnd[lang]}</em>
          </h1>
          <p className="max-w-lg rounded-3xl bg-white px-5 py-3 text-lg shadow-card">
            {TEXTS.welcome[lang]}
          </p>
          <div className="flex flex-wrap gap-3 self-stretch">
            <button
              type="button"
              onClick={() => onView('learn')}
              className="btn-main min-h-16 px-8 text-xl max-sm:grow"
            >
              <span aria-hidden="true">🎓</span>
              {TEXTS.learn[lang]}
            </button>
            <button
              type="button"
              onClick={() => onView('stories')}
              className="btn-quiet min-h-16 bg-white px-8 text-xl max-sm:grow"
            >
              <span aria-hidden="true">🎮</span>
              {TEXTS.play[lang]}
            </button>
          </div>
        </div>
        <MascotPlayground fa={lang === 'fa'} loadScene={loadIsland} />
      </div>
    </section>
  );
}

interface ZoneProps {
  label: BilingualText;
  title: BilingualText;
  text?: BilingualText;
  children: ReactNode;
}

function Zone({ label, title, text, children }: ZoneProps) {
  const { lang } = useI18n();
  return (
    <section className="flex flex-col gap-5">
      <div className="flex flex-col items-start gap-1">
        <p className="leading-6 font-semibold text-ink-soft">{label[lang]}</p>
        <h2 className="text-3xl leading-tight font-extrabold">{title[lang]}</h2>
        {text && <p className="text-lg text-ink-soft">{text[lang]}</p>}
      </div>
      {children}
    </section>
  );
}

function ContinueStory({ completed, onStory }: HubPageProps) {
  const { lang } = useI18n();
  return (
    <button
      type="button"
      onClick={() => onStory('main')}
      className="flex items-center gap-4 rounded-card bg-sun/60 p-5 text-start hover:bg-sun"
    >
      <span aria-hidden="true" className="text-4xl">
        🚀
      </span>
      <span className="grid grow">
        <strong className="text-xl font-extrabold">{TEXTS.backToStory[lang]}</strong>
        {TEXTS.progress(completed)[lang]}
      </span>
      <HubIcon name="arrow" size={28} />
    </button>
  );
}
