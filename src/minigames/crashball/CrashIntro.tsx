import type { Lang } from '../../kit/text.ts';
import { useMediaQuery } from '../../kit/window-shape.ts';
import { PickRow } from '../teams/OptionPicker.tsx';
import type { CrashFlow, CrashScreenState } from './crash-flow.ts';
import { OnlinePart } from './OnlinePart.tsx';
import { CHALLENGES, DIFFICULTIES } from './settings.ts';
import { CHALLENGE_NAMES, DIFFICULTY_NAMES, TEXTS } from './texts.ts';

export interface SheetProps {
  flow: CrashFlow;
  state: CrashScreenState;
  lang: Lang;
}

/** The rules, the settings and the two ways to play. */
export function CrashIntro({ flow, state, lang }: SheetProps) {
  const { difficulty, challenge, isOnline } = state;
  // What is pressed for turbo: the key, or the button under the thumb.
  const turbo = useMediaQuery('(pointer: coarse)') ? '🚀' : 'Space';
  return (
    <div className="team-game crash-sheet">
      <section className="card intro">
        <div className="tell">
          <img src="sprites/bexi-waves.svg" alt="" />
          <p className="kind">{TEXTS.badge[lang]}</p>
          <h1>{TEXTS.title[lang]}</h1>
          <p>{TEXTS.rules[lang].replace('Space', turbo)}</p>
          <p className="keys">
            <span dir="ltr">
              <kbd>←</kbd> <kbd>→</kbd>
            </span>
            {TEXTS.move[lang]}
            <kbd>{turbo}</kbd> {TEXTS.turbo[lang]}
          </p>
        </div>
        {!state.room && (
          <div className="settings">
            <PickRow
              label={TEXTS.difficulty[lang]}
              values={DIFFICULTIES.map((v) => ({ v, label: DIFFICULTY_NAMES[v][lang] }))}
              value={difficulty}
              onPick={(picked) => flow.setDifficulty(picked)}
            />
            <PickRow
              label={TEXTS.challenge[lang]}
              values={CHALLENGES.map((v) => ({ v, label: CHALLENGE_NAMES[v][lang] }))}
              value={challenge}
              onPick={(picked) => flow.setChallenge(picked)}
            />
          </div>
        )}
        {isOnline ? (
          <OnlinePart flow={flow} state={state} lang={lang} />
        ) : (
          <div className="go">
            <button type="button" onClick={() => flow.startOffline()} className="btn-main">
              {TEXTS.go[lang]}
            </button>
            <button type="button" onClick={() => void flow.goOnline()} className="btn-quiet">
              {TEXTS.goOnline[lang]}
            </button>
          </div>
        )}
      </section>
    </div>
  );
}
