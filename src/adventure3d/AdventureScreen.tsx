/*
 * Runs the whole 3D adventure as one component that shows the opening story, the road of levels,
 * or one opened thing in place of the road. Two states decide which: `isOnRoad` comes first, then
 * `opened`, and closing what is open leads back to the road. A level goes to the game screen
 * passed in for it, or else to the puzzle screen. Winning or skipping adds the level to the stored
 * set of done levels, which the road and the skip button read.
 */
import { type ReactNode, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { syncProgress } from '../account/record-win.ts';
import { useChildState } from '../account/use-child-state.ts';
import { onAppBack, sendAppBack } from '../kit/app-back.ts';
import { fetched } from '../kit/fetched.tsx';
import { useI18n } from '../kit/i18n.tsx';
import { SkipButton } from '../kit/SkipButton.tsx';
import { usePageStart } from '../kit/use-page-start.ts';
import {
  hasAdventureProgress,
  loadDoneLevels,
  saveDoneLevels,
} from '../progress/adventure-progress.ts';
import { awardPiece, migrateCollectedPieces } from '../progress/won-chess-pieces.ts';
import { AdventureLoading } from './AdventureLoading.tsx';
import { gameOfLevel, type LevelScreens } from './level-screens.ts';
import { ALL_LEVELS, BONUS_LEVELS } from './levels/all-levels.ts';
import { type AdventureLevel, type PuzzleMap, pickLevelVariant } from './levels/level.ts';
import { nextLine, STORY_START } from './opening/acts.ts';
import { OpeningScreen } from './opening/OpeningScreen.tsx';
import { clearStorySeen, isStorySeen, markStorySeen } from './opening/story-seen.ts';
import { BonusLevelsPanel } from './road/BonusLevelsPanel.tsx';
import { JourneyScreen } from './road/RoadScreen.tsx';

/**
 * Hands `fetched` the way out that the screen itself gets in its props.
 */
const leaveOf = ({ onExit }: { onExit: () => void }) => onExit;
/**
 * The dynamic import keeps the puzzle's code out of the first load; it is fetched separately, as
 * is the map maker's.
 */
const Bexi3DPlayground = fetched(
  async () => (await import('./puzzle/PuzzleScreen.tsx')).Bexi3DPlayground,
  leaveOf,
);
const MapEditor3D = fetched(
  async () => (await import('./map-maker/MapMakerScreen.tsx')).MapEditor3D,
  leaveOf,
);

const TEXTS = {
  replay: { fa: 'بازپخش داستان', en: 'Replay story' },
  ownMap: { fa: 'نقشه‌ی تو', en: 'Your map' },
};

/** What is open instead of the road. */
type Opened =
  /** The board is picked when the level opens, and stays until the child leaves it. */
  | { readonly kind: 'level'; readonly level: AdventureLevel; readonly map: PuzzleMap }
  | { readonly kind: 'mapMaker' }
  | { readonly kind: 'ownMap'; readonly map: PuzzleMap };

interface Bexi3DViewProps {
  screens: LevelScreens;
  onExit: () => void;
}

/** The 3D adventure: its opening story, the road of levels, and whatever is played from there. */
export function Bexi3DView({ screens, onExit }: Bexi3DViewProps) {
  const { lang } = useI18n();
  const [done, setDone] = useChildState(loadDoneLevels);
  // The story is skipped at the start if it was seen before, or if there is progress already. The
  // function runs on the first render only, so later changes go through `showRoad`.
  const [isOnRoad, showRoad] = useState(() => isStorySeen() || hasAdventureProgress());
  const [line, setLine] = useState(STORY_START);
  const [opened, open] = useState<Opened>();
  // The level last played from the road or reached through "next"; the road gets it as `startFrom`
  // when it is shown again. Bonus levels leave it alone, as they call `play` directly.
  const [startLevel, setStartLevel] = useState<string>();
  const close = () => open(undefined);
  usePageStart(opened);

  useEffect(migrateCollectedPieces, []);
  // Back closes what is open, and otherwise leaves the adventure. The road's own exit differs: it
  // goes to the opening.
  useAppBackLast(() => (opened ? close() : onExit()));

  // The variant is picked here and kept in `opened`. Picked while rendering, the board could
  // change in the middle of a game, for instance when `done` is updated.
  const play = (level: AdventureLevel) =>
    open({ kind: 'level', level, map: pickLevelVariant(level) });
  const playFromRoad = (level: AdventureLevel) => {
    setStartLevel(level.id);
    play(level);
  };
  const markDone = ({ id }: AdventureLevel) => {
    // Another window may have added some.
    const next = new Set([...loadDoneLevels(), ...done, id]);
    // Saves the union of the stored levels, those in memory and the new one, so no side's levels
    // are lost. Marking a level twice changes nothing, as it is a set.
    saveDoneLevels(next);
    setDone(next);
  };
  const startJourney = () => {
    markStorySeen();
    showRoad(true);
  };

  if (!isOnRoad) {
    return (
      <OpeningScreen
        line={line}
        onNext={() => {
          // After the last line there is no next one, and the journey starts just as if the story
          // had been skipped.
          const next = nextLine(line);
          if (next) setLine(next);
          else startJourney();
        }}
        onJourney={startJourney}
        onExit={onExit}
      />
    );
  }
  if (!opened) {
    return (
      <JourneyScreen
        done={done}
        startFrom={startLevel}
        onPlay={playFromRoad}
        onOpenEditor={() => open({ kind: 'mapMaker' })}
        onExit={() => showRoad(false)}
      >
        <button
          type="button"
          onClick={() => {
            clearStorySeen();
            // Without this the story would reopen at the line where it was left, which is what
            // happens on the road's own exit.
            setLine(STORY_START);
            showRoad(false);
          }}
          className="game-pill"
        >
          {TEXTS.replay[lang]}
        </button>
        <BonusLevelsPanel fa={lang === 'fa'} levels={BONUS_LEVELS} done={done} onPlay={play} />
      </JourneyScreen>
    );
  }
  return <Suspense fallback={<AdventureLoading />}>{renderOpened(opened)}</Suspense>;

  // Takes the opened thing as a parameter because the check above doesn't narrow `opened` inside a
  // hoisted function.
  function renderOpened(shown: Opened): ReactNode {
    if (shown.kind === 'mapMaker') {
      // The drawn map replaces the map maker in `opened`, so leaving the game leads to the road
      // and not back to the maker.
      return <MapEditor3D onExit={close} onPlay={(map) => open({ kind: 'ownMap', map })} />;
    }
    if (shown.kind === 'ownMap') {
      return <Bexi3DPlayground map={shown.map} title={TEXTS.ownMap} onExit={close} />;
    }
    const { level, map } = shown;
    const piece = level.pieces[0];
    // False for a level that is done, so no button is shown; it also goes away once a win has been
    // marked.
    const skip = !done.has(level.id) && (
      <SkipButton
        id={`3d:${level.id}`}
        onSkip={() => {
          markDone(level);
          close();
        }}
        inline
      />
    );
    const played = gameOfLevel(level);
    // Undefined if the level names no game or `screens` has none for it; both cases fall through
    // to the puzzle below.
    const LevelScreen = played && screens[played.game];
    if (LevelScreen) {
      const win = () => {
        // The key joins level and award, so that one level can give pieces for different awards.
        // `syncProgress` comes last, after the piece and the level have been recorded.
        if (piece && played.award) awardPiece(piece, `${level.id}:${played.award}`);
        markDone(level);
        syncProgress();
      };
      return <LevelScreen key={level.id} level={level} onWin={win} onExit={close} skip={skip} />;
    }
    // Past the end of the list this is undefined, and a level of another chapter doesn't count
    // either, so the end of a chapter offers no "next".
    const next = ALL_LEVELS[ALL_LEVELS.indexOf(level) + 1];
    return (
      <Bexi3DPlayground
        key={level.id}
        map={map}
        levelId={level.id}
        title={level.title}
        awardOnWin={piece}
        solution={level.solution}
        onWin={() => markDone(level)}
        onNext={next?.chapter === level.chapter ? () => playFromRoad(next) : undefined}
        onExit={close}
        skip={skip}
      />
    );
  }
}

/** Hears the app's Back only if no screen or dialog on top of the calling one has handled it. */
function useAppBackLast(goBack: () => void): void {
  // Calls the newest `goBack`, although the listener below is registered just once, on mounting.
  const back = useEffectEvent(goBack);
  useEffect(() => {
    let isAsking = false;
    return onAppBack(() => {
      // The others are asked by the Back sent below, which this listener ignores.
      if (isAsking) return false;
      // Raised only while the other listeners are being asked. Without it, the Back sent here
      // would reach this listener again and repeat without end.
      isAsking = true;
      const isHandled = sendAppBack();
      isAsking = false;
      if (!isHandled) back();
      return true;
    });
  }, []);
}
