import { WAY_KEYS } from '../../gamekit/game-keys.ts';
import '../../gamekit/game.css';
import { type ReactNode, useMemo, useState } from 'react';
import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { heldFlags } from '../../gamekit/held-flags.ts';
import { type KeyTable, useHeldKeys } from '../../gamekit/use-held-keys.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { useIsCovered } from '../../kit/key-layers.ts';
import { type BilingualText, directionOf } from '../../kit/text.ts';
import { useBriefly } from '../../kit/use-briefly.ts';
import { loadCollected } from '../../progress/won-chess-pieces.ts';
import { BackpackDialog } from '../backpack/BackpackDialog.tsx';
import { ROAD_PIECES, roadPieces } from '../backpack/road-pieces.ts';
import { ALL_LEVELS } from '../levels/all-levels.ts';
import { chapterRegionAt } from '../levels/chapters.ts';
import type { AdventureLevel } from '../levels/level.ts';
import { computeLevelStatus } from './open-levels.ts';
import { RoadBar } from './RoadBar.tsx';
import { RoadControls } from './RoadControls.tsx';
import {
  levelBehindBridge,
  startWalk,
  WALK_FLAGS,
  type WalkEvent,
  type WalkFlag,
} from './rules.ts';
import { RoadCamera } from './scene/RoadCamera.tsx';
import { RoadScene } from './scene/RoadScene.tsx';
import { stoppedText, TEXTS } from './texts.ts';

const KEYS: KeyTable<WalkFlag> = {
  ...WAY_KEYS,
  Space: 'jump',
  Enter: 'enter',
  NumpadEnter: 'enter',
};

const TOAST_MS = 2200;

interface JourneyScreenProps {
  /** The ids of the finished levels. */
  done: ReadonlySet<string>;
  /** The level on whose pad the walk begins; by default the next one to play. */
  startFrom?: string | undefined;
  onPlay: (level: AdventureLevel) => void;
  onOpenEditor: () => void;
  onExit: () => void;
  /** What else the road offers, at the start side under the bar. */
  children?: ReactNode;
}

/** The map of the adventure: the child's robot walks along a road of levels through eight worlds. */
export function JourneyScreen({
  done,
  startFrom,
  onPlay,
  onOpenEditor,
  onExit,
  children,
}: JourneyScreenProps) {
  const { lang } = useI18n();
  const road = useMemo(() => computeLevelStatus(done), [done]);
  const [walker] = useState(() => {
    const level = ALL_LEVELS.find(({ id }) => id === startFrom) ?? road.next ?? ALL_LEVELS[0]!;
    return startWalk(level.node);
  });
  const [startRegion] = useState(() => chapterRegionAt(walker.z));
  const [region, setRegion] = useState(startRegion);
  const [near, setNear] = useState<AdventureLevel>();
  const [toast, showToast] = useBriefly<BilingualText>(TOAST_MS);
  const [isPackOpen, openPack] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: pieces are won where levels are done
  const pieces = useMemo(loadCollected, [done, isPackOpen]);
  const [canvas, setCanvas] = useState(0);
  const input = useMemo(() => heldFlags(WALK_FLAGS), []);
  useHeldKeys(KEYS, input, !useIsCovered('skip'));

  const play = () => {
    if (near) onPlay(near);
  };

  const handleWalkEvent = (event: WalkEvent) => {
    if (event.kind !== 'region') return showToast({ ...stoppedText(event.kind, event.bridge) });
    setRegion(event.region);
    const next = levelBehindBridge(startRegion, event.region, done);
    if (next) onPlay(next);
  };

  return (
    <main dir={directionOf(lang)} className="game bg-[#cdeccf] text-ink">
      <GameCanvas key={canvas}>
        <RoadCamera walker={walker} />
        <RoadScene
          walker={walker}
          input={input}
          road={road}
          region={region}
          near={near}
          onNear={setNear}
          onEvent={handleWalkEvent}
          onEnter={play}
        />
      </GameCanvas>
      <RoadBar
        chapter={region}
        pieces={roadPieces(pieces)}
        total={ROAD_PIECES}
        onBackpack={() => openPack(true)}
        // A canvas keeps the quality with which it was made.
        onQuality={() => setCanvas(canvas + 1)}
        onOpenEditor={onOpenEditor}
        onExit={onExit}
      />
      <div className="pointer-events-none relative flex min-h-0 flex-1 flex-col items-start gap-2 *:pointer-events-auto">
        {children}
        <div
          role="status"
          className="pointer-events-none! absolute inset-x-0 top-0 flex justify-center"
        >
          {toast && (
            <p className="max-w-md rounded-2xl border-2 border-sky bg-night-sheet px-5 py-2 text-center leading-snug font-semibold text-balance text-night-text transition duration-250 ease-[cubic-bezier(0.3,1.5,0.6,1)] motion-safe:starting:scale-75 motion-safe:starting:opacity-0">
              {toast[lang]}
            </p>
          )}
        </div>
      </div>
      <RoadControls
        input={input}
        near={near}
        isNearDone={near !== undefined && done.has(near.id)}
        isAtBridge={region === 0 && road.bridgeOpen[0]!}
        onPlay={play}
      />
      {isPackOpen && (
        <BackpackDialog pieces={pieces} title={TEXTS.chessSet} onClose={() => openPack(false)} />
      )}
    </main>
  );
}
