/*
 * Draws the controls for the map: its size, the tools, the robot's turn, the colour of pieces, the
 * count, undo and clear. It keeps no state of its own; what it shows comes from the props, and
 * each press goes out through a callback. Changes to the map leave as functions from the old map
 * to the new one, built on `rules.ts`, while a press on a tool or a tone only alters what is in
 * hand. Plain tools and chess pieces are two grids of the same `ToolButtons` that share one
 * choice.
 */
import type { ReactNode } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import { SizeField } from '../../lesson/maps/SizeField.tsx';
import type { PieceTone } from '../../progress/won-chess-pieces.ts';
import type { PuzzleMap } from '../levels/level.ts';
import {
  clearMap,
  countPieces,
  LARGEST_SIDE,
  resizeMap,
  SMALLEST_SIDE,
  turnRobot,
} from './rules.ts';
import { ToolSign } from './ToolSign.tsx';
import { TEXTS } from './texts.ts';
import { PIECE_TOOLS, TOOLS, type ToolChoice, type ToolEntry } from './tools.ts';

/**
 * Spread into both size fields. `resizeMap` holds to the same limits by itself, so a width of 40
 * would still give a board of 12.
 */
const SIDES = { min: SMALLEST_SIDE, max: LARGEST_SIDE };
/**
 * Gives the order of the two buttons; each value is also the key of its label in `TEXTS`.
 */
const TONES: readonly PieceTone[] = ['light', 'dark'];

interface ToolPanelProps {
  map: PuzzleMap;
  /**
   * Takes a function instead of a finished map, so the change is worked out from the map as it is
   * when applied, not from the one last rendered here. A function that returns its argument stands
   * for no change.
   */
  onChange: (change: (map: PuzzleMap) => PuzzleMap) => void;
  /** Missing while there is nothing to take back. */
  onUndo: (() => void) | undefined;
  choice: ToolChoice;
  onChoose: (choice: ToolChoice) => void;
  /** The colour of the pieces that are put down from now on. */
  tone: PieceTone;
  onTone: (tone: PieceTone) => void;
}

/** Everything that changes the map, except the board itself. */
export function ToolPanel({ map, onChange, onUndo, tone, onTone, ...tools }: ToolPanelProps) {
  // What is left in `tools` is `choice` and `onChoose`, which both grids of buttons get unchanged.
  const { lang } = useI18n();
  const { width, height, robot } = map;
  // Each size field changes one side and takes the other from `old`. On a board of 8 by 6, a new
  // width of 10 calls `resizeMap(old, 10, 6)`, so the height stays as it was.
  return (
    <div className="flex min-h-0 shrink-0 flex-col bg-white max-h-[42dvh] beside:max-h-none beside:w-75">
      <div className="grid min-h-0 flex-1 content-start gap-2 overflow-y-auto p-3">
        <Shelf title={TEXTS.size[lang]}>
          <div className="flex items-center gap-2 text-sm font-semibold">
            {TEXTS.width[lang]}
            <SizeField
              label={TEXTS.width[lang]}
              value={width}
              onChange={(next) => onChange((old) => resizeMap(old, next, old.height))}
              {...SIDES}
            />
            {TEXTS.height[lang]}
            <SizeField
              label={TEXTS.height[lang]}
              value={height}
              onChange={(next) => onChange((old) => resizeMap(old, old.width, next))}
              {...SIDES}
            />
          </div>
        </Shelf>
        <Shelf title={TEXTS.tools[lang]}>
          <ToolButtons entries={TOOLS} tone={tone} {...tools} />
          <button
            type="button"
            onClick={() => onChange(turnRobot)}
            className="btn-quiet mt-2 w-full rounded-2xl px-2"
          >
            <span aria-hidden="true">↻</span> {TEXTS.turn(robot.dir)[lang]}
          </button>
        </Shelf>
        <Shelf
          title={TEXTS.pieces[lang]}
          beside={
            <div className="flex rounded-full bg-ink/7">
              {TONES.map((each) => (
                <button
                  key={each}
                  type="button"
                  aria-pressed={each === tone}
                  onClick={() => onTone(each)}
                  className="min-h-12 rounded-full px-4 font-semibold aria-pressed:bg-sun aria-pressed:ring-3 aria-pressed:ring-ink aria-pressed:ring-inset"
                >
                  {TEXTS[each][lang]}
                </button>
              ))}
            </div>
          }
        >
          <ToolButtons entries={PIECE_TOOLS} tone={tone} {...tools} />
        </Shelf>
      </div>
      <footer className="flex items-center gap-1 border-t border-ink/10 px-3 py-2">
        <p className="me-auto font-semibold whitespace-nowrap">
          {TEXTS.count(countPieces(map))[lang]}
        </p>
        <button
          type="button"
          disabled={!onUndo}
          onClick={onUndo}
          className="btn-quiet gap-1 px-2 text-sm whitespace-nowrap"
        >
          ↩ {TEXTS.undo[lang]}
        </button>
        <button
          type="button"
          onClick={() => onChange(clearMap)}
          className="btn-quiet gap-1 px-2 text-sm whitespace-nowrap"
        >
          {TEXTS.clear[lang]}
        </button>
      </footer>
    </div>
  );
}

interface ShelfProps {
  title: string;
  /**
   * Stands at the other end of the title's row. The shelf of chess pieces puts its switch between
   * light and dark here; the other shelves leave it out.
   */
  beside?: ReactNode;
  children: ReactNode;
}

const Shelf = ({ title, beside, children }: ShelfProps) => (
  <section>
    <div className="mb-1 flex items-center justify-between gap-2">
      <h2 className="font-extrabold">{title}</h2>
      {beside}
    </div>
    {children}
  </section>
);

interface ToolButtonsProps {
  entries: readonly ToolEntry<ToolChoice>[];
  /**
   * Only colours the signs of chess pieces; `ToolSign` pays no heed to it for other tools.
   */
  tone: PieceTone;
  choice: ToolChoice;
  onChoose: (choice: ToolChoice) => void;
}

/**
 * The pressed state is derived from `choice` at each render: `aria-pressed` both tells it to
 * screen readers and switches on the highlight through the `aria-pressed:` classes. If the chosen
 * tool belongs to the other grid, no button here matches and none is lit.
 */
function ToolButtons({ entries, tone, choice, onChoose }: ToolButtonsProps) {
  const { lang } = useI18n();
  return (
    <div className="grid grid-cols-2 gap-2">
      {entries.map(({ id, label }) => (
        <button
          key={id}
          type="button"
          aria-pressed={id === choice}
          onClick={() => onChoose(id)}
          className="flex min-h-12 items-center gap-2 rounded-2xl bg-cream px-2 text-start leading-tight font-semibold hover:bg-sun/30 active:scale-95 aria-pressed:bg-sun aria-pressed:ring-3 aria-pressed:ring-ink aria-pressed:ring-inset"
        >
          <ToolSign choice={id} tone={tone} />
          {label[lang]}
        </button>
      ))}
    </div>
  );
}
