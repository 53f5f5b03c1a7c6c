import '../../gamekit/game.css';
import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf, makeText } from '../../kit/text.ts';
import { nextLine, STORY_ACTS, type StoryPlace } from './acts.ts';
import { StoryStage } from './OpeningScene.tsx';
import { STORY_SPEAKERS } from './speakers.ts';

const TEXTS = {
  caption: makeText('بکسی سه‌بعدی', 'Bexi 3D'),
  act: (number: number) =>
    makeText(`پرده ${number} از ${STORY_ACTS.length}`, `Act ${number} / ${STORY_ACTS.length}`),
  journey: makeText('نقشه‌ی سفر', 'Journey'),
  exit: makeText('خروج', 'Exit'),
  tap: makeText('برای ادامه بزن', 'Tap to continue'),
  next: makeText('ادامه', 'Continue'),
  nextAct: makeText('پرده‌ی بعد', 'Next act'),
  start: makeText('شروع بازی', 'Start playing'),
};

interface OpeningScreenProps {
  line: StoryPlace;
  onNext: () => void;
  onJourney: () => void;
  onExit: () => void;
}

/** The opening story: a stage that turns, and one card to tap. */
export function OpeningScreen({ line, onNext, onJourney, onExit }: OpeningScreenProps) {
  const { lang } = useI18n();
  const act = STORY_ACTS[line.act]!;
  const { who, [lang]: said } = act.dialogue[line.line]!;
  const speaker = STORY_SPEAKERS[who];
  const next = nextLine(line);
  const onwards = !next ? TEXTS.start : next.act === line.act ? TEXTS.next : TEXTS.nextAct;
  return (
    <main dir={directionOf(lang)} className="game bg-night text-ink">
      <GameCanvas>
        <StoryStage key={act.id} scene={act} />
      </GameCanvas>
      <header data-panel className="relative flex items-center gap-2">
        <div className="game-plate me-auto min-w-0 transition duration-500 max-sm:px-4 motion-safe:starting:opacity-0">
          <p className="text-sm font-semibold text-[#d9d0ff]">{TEXTS.caption[lang]}</p>
          <h1 className="text-xl leading-snug font-extrabold max-sm:text-base">
            {act.title[lang]}
          </h1>
        </div>
        <p className="rounded-full bg-night-sheet/80 px-4 py-2 font-semibold text-night-text max-md:hidden">
          {TEXTS.act(line.act + 1)[lang]}
        </p>
        <button type="button" onClick={onJourney} className="game-pill max-sm:px-3">
          {TEXTS.journey[lang]}
        </button>
        <button type="button" onClick={onExit} className="game-pill max-sm:px-3">
          {TEXTS.exit[lang]}
        </button>
      </header>
      <div aria-hidden="true" className="relative flex justify-center gap-2">
        {STORY_ACTS.map(({ id }) => (
          <span
            key={id}
            className={`h-2 rounded-full transition-all ${id === act.id ? 'w-8 bg-cyan-400' : 'w-2 bg-white/60'}`}
          />
        ))}
      </div>
      <button
        type="button"
        onClick={onNext}
        data-panel
        className="relative mx-auto mt-auto w-full max-w-2xl rounded-card bg-night-sheet/94 px-6 py-4 text-start text-night-text shadow-card transition duration-400 low-game:py-2 motion-safe:starting:opacity-0"
      >
        <b style={{ color: speaker.color }}>{speaker.name[lang]}</b>
        <span
          aria-live="polite"
          className="block min-h-[3.2lh] text-xl leading-relaxed font-semibold low-game:min-h-[2lh] low-game:text-lg"
        >
          {said}
        </span>
        <span className="mt-2 flex items-center justify-between gap-4">
          <span className="text-night-soft">{TEXTS.tap[lang]}</span>
          <span className="btn-main [--accent:#67e8f9]">
            {onwards[lang]}{' '}
            <span aria-hidden="true" className="text-2xl leading-none">
              ›
            </span>
          </span>
        </span>
      </button>
    </main>
  );
}
