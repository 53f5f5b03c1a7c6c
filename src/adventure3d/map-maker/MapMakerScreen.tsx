/*
 * Holds the state of the map maker and joins its parts: the drawing with its undo, the tool in
 * hand, the tone and the pointed square. The panel and the board both alter the map through
 * `change`, which takes a function from the old map to the new one. Pointer and keyboard share
 * `paint` and `setPointed`, so they act alike. The camera writes the side from which the child
 * looks into a ref, and the key handler reads it there, without a render in between. The play
 * button saves the map before it hands it on.
 */
import '../../gamekit/game.css';
import { useRef, useState } from 'react';
import { useChildState } from '../../account/use-child-state.ts';
import type { GridPos } from '../../engine/world-config.ts';
import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { BackButton } from '../../kit/BackButton.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf } from '../../kit/text.ts';
import { useDrawing } from '../../lesson/maps/use-drawing-undo.ts';
import type { PieceTone } from '../../progress/won-chess-pieces.ts';
import type { PuzzleMap } from '../levels/level.ts';
import { BoardHands } from './BoardHands.tsx';
import { useBoardKeys } from './board-keys.ts';
import { emptyCustomMap, loadCustomMap, saveCustomMap } from './custom-map.ts';
import { MakerCamera } from './MakerCamera.tsx';
import { MapMakerScene } from './MapMakerScene.tsx';
import { countPieces, paintEditorCell } from './rules.ts';
import { ToolPanel } from './ToolPanel.tsx';
import { ToolSign } from './ToolSign.tsx';
import { TEXTS } from './texts.ts';
import { entryOf, type ToolChoice, toolOf } from './tools.ts';

interface MapEditor3DProps {
  onExit: () => void;
  /** Plays the map, which is stored by then. */
  onPlay: (map: PuzzleMap) => void;
}

/**
 * Falls back on the empty board if nothing is stored or the stored map fails its checks. It stands
 * outside the component, so `useChildState` gets the same function at each render.
 */
const storedMap = () => loadCustomMap() ?? emptyCustomMap();

/** The screen on which a child builds a board of its own and plays it. */
export function MapEditor3D({ onExit, onPlay }: MapEditor3DProps) {
  const { lang } = useI18n();
  const [stored] = useChildState(storedMap);
  // The map rules return the very same object when nothing changes, so `Object.is` is enough to
  // tell a real change from an idle tap.
  const { map, change, restart, undo } = useDrawing(() => stored, Object.is);
  // Remembers which stored map the drawing began with. If `stored` becomes another object, the
  // drawing restarts from it during the render, before the old map is shown. Setting `opened`
  // first makes both equal in the next pass, which ends the loop.
  const [opened, setOpened] = useState(stored);
  if (opened !== stored) {
    setOpened(stored);
    restart(stored);
  }
  const [choice, choose] = useState<ToolChoice>('tree');
  const [tone, setTone] = useState<PieceTone>('dark');
  const [pointed, setPointed] = useState<GridPos | null>(null);
  /** From which of the board's sides the child looks, in quarter turns. */
  const side = useRef(0);

  // The tool is put together from choice and tone at the moment of use, so a later switch of tone
  // leaves the pieces on the board as they are.
  const paint = ({ x, y }: GridPos) =>
    change((old) => paintEditorCell(old, toolOf(choice, tone), x, y));
  // Holds the role, the tab index and the handlers, and is spread onto the section around the
  // canvas, so the arrows work only while the focus is in there.
  const keys = useBoardKeys({ map, pointed, side, onPoint: setPointed, onPaint: paint });
  // An empty board still gets the general hint. With one tree and no piece this is true; with no
  // cells at all it is false. It only picks the hint and doesn't block the play button.
  const isMissingPiece = countPieces(map) === 0 && Object.keys(map.cells).length > 0;

  return (
    <main
      dir={directionOf(lang)}
      className="map-maker flex h-dvh flex-col bg-cream text-ink select-none"
    >
      <header className="flex shrink-0 items-center gap-2 px-4 py-2 low-game:py-1">
        <div className="me-auto min-w-0 leading-tight">
          <p className="text-sm font-semibold text-ink-soft low-game:hidden">{TEXTS.game[lang]}</p>
          <h1 className="truncate text-lg font-extrabold">{TEXTS.title[lang]}</h1>
        </div>
        <button
          type="button"
          onClick={() => {
            // Has to come before `onPlay`, which promises that the map is stored by then.
            saveCustomMap(map);
            onPlay(map);
          }}
          className="btn-main shrink-0 px-5"
        >
          {TEXTS.test[lang]}
        </button>
        <BackButton onClick={onExit} />
      </header>
      <div className="flex min-h-0 flex-1 flex-col-reverse beside:flex-row">
        <ToolPanel
          map={map}
          onChange={change}
          onUndo={undo}
          choice={choice}
          onChoose={choose}
          tone={tone}
          onTone={setTone}
        />
        <section
          {...keys}
          aria-label={TEXTS.how[lang]}
          className="relative min-h-0 flex-1 cursor-pointer overflow-hidden bg-[#bfe6c2] -outline-offset-4"
        >
          <GameCanvas>
            <MakerCamera width={map.width} height={map.height} side={side} />
            <MapMakerScene map={map} pointed={pointed} />
            <BoardHands map={map} onPoint={setPointed} onTap={paint} />
          </GameCanvas>
          <div className="pointer-events-none absolute inset-x-3 top-3 grid justify-items-center">
            <p className="game-hint max-sm:px-3 max-sm:py-1 max-sm:text-sm">
              {(isMissingPiece ? TEXTS.needsPiece : TEXTS.how)[lang]}
            </p>
          </div>
          {/* On the left in both languages, where the board leaves room. */}
          <p
            aria-live="polite"
            className="pointer-events-none absolute bottom-3 left-3 flex items-center gap-2 rounded-full bg-white/94 py-1 ps-4 pe-3 font-extrabold"
          >
            <span className="font-semibold text-ink-soft">{TEXTS.inHand[lang]}</span>
            <ToolSign choice={choice} tone={tone} /> {entryOf(choice).label[lang]}
          </p>
        </section>
      </div>
    </main>
  );
}
