/*
 * Plays one story scene as a sequence of phases: talk, briefing, task or quiz, closing talk, end.
 * The step state holds the phase, the current line and whether the task was solved, and the
 * helpers from scene-phases compute its next value. Talk input and bubble clicks go through
 * advance, while a solved task goes through solve, which reports completion at once and moves on
 * after a pause. The scene is left through onNext, called by the end card, the piece overlay or
 * the skip button.
 */
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import type { StoryScene } from '../content/story/story.ts';
import { SkipButton } from '../kit/SkipButton.tsx';
import type { Lang } from '../kit/text.ts';
import { useWindowShape } from '../kit/window-shape.ts';
import type { SpeedStore } from '../lesson/run/grid-run.ts';
import { ArcadeTask } from './challenge/ArcadeTask.tsx';
import { OutputTask } from './challenge/OutputTask.tsx';
import { lastWords, storyGoalText } from './challenge/texts.ts';
import { WorldTask } from './challenge/WorldTask.tsx';
import { NextButton } from './NextButton.tsx';
import { PieceCollectedOverlay } from './PieceFlight.tsx';
import { StoryQuiz } from './quiz/StoryQuiz.tsx';
import { advanceTalk, finishTask, linesOf, SCENE_START } from './scene-phases.ts';
import { CastStage } from './stage/CastStage.tsx';
import { DialogueBubble } from './stage/DialogueBubble.tsx';
import { MissionBanner } from './stage/MissionBanner.tsx';
import { SceneBackdrop } from './stage/SceneBackdrop.tsx';
import { useTalkInput } from './stage/use-talk-input.ts';

/** What comes after a scene, and what its last card and button say about that. */
const FOLLOWS = {
  scene: {
    card: { fa: 'ادامه‌ی داستان…', en: 'Continue the story…' },
    button: { fa: 'صحنه‌ی بعد', en: 'Next scene' },
  },
  more: {
    card: { fa: 'ادامه‌ی داستان…', en: 'Continue the story…' },
    button: { fa: 'ادامه', en: 'Continue' },
  },
  nothing: {
    card: { fa: 'قصه‌ی ما به سر رسید!', en: 'And that was our story!' },
    button: { fa: 'پایان داستان (فعلاً)', en: 'End of story (for now)' },
  },
};

/** A solved world is seen for a moment before the story goes on. */
const WORLD_PAUSE_MS = 700;
const OUTPUT_PAUSE_MS = 800;

interface Props {
  scene: StoryScene;
  level: number;
  lang: Lang;
  /** The stage stays empty: the speaker shows only beside the words. */
  inlineCast: boolean;
  speed: SpeedStore;
  /** Names the scene among all that can be skipped. */
  skipId: string;
  /**
   * Makes the skip button treat the scene as solved; it has no effect on the phases.
   */
  wasCompleted: boolean;
  /** The scene is done, maybe not for the first time. */
  onComplete: () => void;
  /**
   * Tells whether the task was solved in this run, not in an earlier one: skipping before solving
   * passes false.
   */
  onNext: (isSolved: boolean) => void;
  follows: keyof typeof FOLLOWS;
  /** Something else is being celebrated: the piece waits. */
  isHeld: boolean;
}

/** One scene, from its first word to the way on. Each scene mounts a new one. */
export function ScenePlay(props: Props) {
  const { scene, lang, follows } = props;
  const isRoomy = useWindowShape() === 'roomy';
  // The start value is used only on mounting, so a new scene in the same instance would keep the
  // old phase and line.
  const [step, setStep] = useState(SCENE_START);
  const { phase } = step;
  const onNext = () => props.onNext(step.isSolved);
  // Holds the timer that solve starts, so that leaving during the pause cancels the pending
  // finish.
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const isTalking = phase === 'intro' || phase === 'outro';
  // An index without a line gives undefined, and the stage then shows no bubble.
  const line = linesOf(scene, phase)[step.line];
  const advance = () => {
    const next = advanceTalk(step, scene);
    // A scene that goes from its intro straight to the end has no task to call solve, so its
    // completion is reported here. An outro that reaches the end doesn't report again.
    if (phase === 'intro' && next.phase === 'done') props.onComplete();
    setStep(next);
  };
  useTalkInput(isTalking, advance);

  // Runs from a timer, when the step of the render that started it is out of date. The updater
  // form receives the current step, with isSolved already true.
  const finish = () => setStep((now) => finishTask(now, scene));
  const solve = (pauseMs: number) => {
    // A further solved signal during the pause would report completion again and start a second
    // timer.
    if (step.isSolved) return;
    setStep((now) => ({ ...now, isSolved: true }));
    props.onComplete();
    // Even a pause of 0, as for a quiz, ends the task in a later turn, after isSolved is set.
    pause.current = setTimeout(finish, pauseMs);
  };

  // Shown in one place at a time: inside the program task when the window is not roomy, otherwise
  // on the stage.
  const skipButton = (
    <SkipButton
      key={scene.id}
      id={props.skipId}
      isSolved={() => props.wasCompleted}
      onSkip={onNext}
      inline
    />
  );
  const { challenge, quiz } = scene;
  // A stylesheet resolves a relative address from its own folder, not from the page's.
  const backdrop = new URL(scene.background, document.baseURI).href;
  // A quiz runs in this phase too, so the phase alone doesn't mean that there is a challenge to
  // show.
  const isTask = phase === 'challenge' && Boolean(challenge);
  const hasProgram = isTask && scene.kind !== 'arcade';
  const nextLabel = FOLLOWS[follows].button[lang];
  // Here onNext is finish, not the prop: the task's button leads on within the scene instead of
  // leaving it.
  const programTask = {
    scene,
    lang,
    onNext: finish,
    nextLabel,
    skip: isRoomy ? undefined : skipButton,
  };

  // In the done phase, a solved scene that isn't cinematic opens the piece overlay, which leads on
  // by itself, and any other scene shows the end card and waits for its button. While isHeld is
  // true, a solved scene shows neither, and the overlay's timer starts only once the hold ends.
  return (
    <main className="contents" style={{ '--scene': `url("${backdrop}")` } as CSSProperties}>
      <SceneBackdrop src={scene.background} />
      <div className="stage">
        {isTalking && line && (
          <>
            {!props.inlineCast && <CastStage beat={line.beat} speaker={line.speaker} />}
            <DialogueBubble
              line={line}
              isLast={step.line === linesOf(scene, phase).length - 1}
              lang={lang}
              onClick={advance}
            />
          </>
        )}
        {phase === 'briefing' && (
          <MissionBanner
            missionNumber={props.level}
            title={scene.title[lang]}
            kind={scene.kind === 'quiz' ? 'quiz' : 'code'}
            goalText={challenge && storyGoalText(challenge, lang)}
            lang={lang}
            onStart={() => setStep({ ...step, phase: 'challenge' })}
          />
        )}
        {phase === 'challenge' && quiz && <StoryQuiz quiz={quiz} onCorrect={() => solve(0)} />}
        {phase === 'done' && !(step.isSolved && scene.kind !== 'cinematic') && (
          <section className="end-card">
            <span aria-hidden="true" className="sign">
              🌟
            </span>
            <p className="goes-on">{FOLLOWS[follows].card[lang]}</p>
            <NextButton onClick={onNext}>
              {nextLabel}{' '}
              {follows !== 'nothing' && (
                <span aria-hidden="true" className="inline-block rtl:-scale-x-100">
                  →
                </span>
              )}
            </NextButton>
          </section>
        )}
        {(isRoomy || !hasProgram) && <div className="skip">{skipButton}</div>}
      </div>
      {hasProgram && !challenge?.world && (
        <div className="task">
          <p className="goal">🎯 {lastWords(scene, lang)}</p>
          <CastStage speaker="bexi" />
        </div>
      )}
      {isTask && !hasProgram && (
        <ArcadeTask challenge={challenge!} lang={lang} onSolved={() => solve(WORLD_PAUSE_MS)} />
      )}
      {hasProgram &&
        (challenge?.world ? (
          <WorldTask {...programTask} speed={props.speed} onSolved={() => solve(WORLD_PAUSE_MS)} />
        ) : (
          <OutputTask
            {...programTask}
            speed={props.speed}
            onSolved={() => solve(OUTPUT_PAUSE_MS)}
          />
        ))}
      <PieceCollectedOverlay
        open={phase === 'done' && step.isSolved && scene.kind !== 'cinematic' && !props.isHeld}
        onCollect={onNext}
        lang={lang}
      />
    </main>
  );
}
