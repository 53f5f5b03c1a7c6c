import { useRef, useState } from 'react';
import { playSfx } from '../../celebration/game-sounds.ts';
import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { isSameCell, type Position } from '../teams/grid.ts';
import {
  allReachCentre,
  autoFixMaze,
  cutOffCorners,
  decodeGrid,
  isCorner,
  isEditable,
  isWall,
  partyCentre,
  withCell,
} from './maze.ts';
import { PartyBoard2D } from './PartyBoard2D.tsx';
import type { PartyFlow } from './party-flow.ts';
import {
  deleteMap,
  loadSavedMaps,
  MAX_MAP_NAME,
  type SavedPartyMap,
  saveMap,
} from './saved-maps.ts';
import type { PartyState } from './state.ts';
import { sizeLabel } from './texts.ts';

const TEXTS = {
  valid: makeText(
    '✅ نقشه درسته: هر چهار گوشه به وسط راه دارن.',
    '✅ Map is valid: all four corners reach the centre.',
  ),
  fix: makeText('🪛 درستش کن (خودکار)', '🪛 Fix it (auto)'),
  fresh: makeText('🎲 ماز تازه', '🎲 New maze'),
  clear: makeText('🧹 خالی کن', '🧹 Clear'),
  name: makeText('اسم نقشه…', 'Map name…'),
  save: makeText('💾 ذخیره', '💾 Save'),
  saved: makeText('ذخیره شد ✅', 'Saved ✅'),
  full: makeText('ذخیره نشد؛ این دستگاه جا نداره.', 'Not saved: there’s no room on this device.'),
  remove: makeText('حذف', 'Delete'),
  resume: makeText('▶️ ادامه‌ی بازی', '▶️ Resume game'),
  start: makeText('🚀 شروع بازی', '🚀 Start game'),
  fixed: makeText(' (با اصلاح خودکار)', ' (auto-fixed)'),
  cutOff: (corners: readonly string[]) =>
    makeText(
      `⚠️ گوشه‌ی ${corners.join('، ')} به وسط راه نداره (خانه‌های صورتی بسته‌ان).`,
      `⚠️ Corner ${corners.join(', ')} can’t reach the centre (pink cells are cut off).`,
    ),
};

const cutOffText = (corners: readonly number[], lang: Lang): string =>
  TEXTS.cutOff(corners.map((corner) => formatCount(corner + 1, lang)))[lang];

interface Props {
  lang: Lang;
  race: PartyFlow;
  state: PartyState;
  maps: readonly SavedPartyMap[];
  onMaps: (maps: SavedPartyMap[]) => void;
  /** Starts a game, or resumes the one that was paused. */
  onPlay: () => void;
}

/** The maze editor: a press toggles a cell, and a drag makes all cells on its way the same. */
export function PartyEditor({ lang, race, state, maps, onMaps, onPlay }: Props) {
  const { grid, positions } = state;
  const paint = useRef<boolean>(undefined);
  const [name, setName] = useState('');
  const size = grid.length;
  const cutOff = cutOffCorners(grid);
  const isSound = cutOff.length === 0 && allReachCentre(grid, positions);

  /** The cells of the flag, the corners and the pieces can't be changed. */
  const canPaint = (cell: Position) =>
    isEditable(grid, cell) &&
    !isSameCell(cell, partyCentre(size)) &&
    !isCorner(size, cell) &&
    !positions.some((piece) => isSameCell(piece, cell));
  const setPartyEditorCell = (cell: Position, wall: boolean) => {
    // A fast drag passes several cells at once.
    const { grid: now } = race.state;
    if (canPaint(cell) && isWall(now, cell) !== wall) race.redraw(withCell(now, cell, wall));
  };
  const click = (action: () => void) => () => {
    playSfx('click');
    action();
  };
  const save = () => {
    const isKept = saveMap(name.trim(), cutOff.length === 0 ? grid : autoFixMaze(grid));
    race.showPartyFlash(isKept ? TEXTS.saved : TEXTS.full);
    onMaps(loadSavedMaps());
  };
  const label = positions.length > 0 ? TEXTS.resume[lang] : TEXTS.start[lang];
  return (
    <main className="party-editor">
      <div className="party-table">
        <PartyBoard2D
          lang={lang}
          state={state}
          isEditing
          isGood={() => true}
          onDown={(cell) => {
            playSfx('click');
            paint.current = !isWall(grid, cell);
            setPartyEditorCell(cell, paint.current);
          }}
          onDrag={(cell) => {
            if (paint.current !== undefined) setPartyEditorCell(cell, paint.current);
          }}
          onUp={() => {
            paint.current = undefined;
          }}
        />
      </div>
      <section className="card tools-card">
        <p role="status" className={`note ${cutOff.length === 0 ? 'good' : ''}`}>
          {cutOff.length === 0 ? TEXTS.valid[lang] : cutOffText(cutOff, lang)}
        </p>
        <div className="flex flex-wrap gap-2">
          <button
            type="button"
            onClick={click(() => race.redraw(autoFixMaze(grid, positions)))}
            className="btn-quiet"
          >
            {TEXTS.fix[lang]}
          </button>
          <button type="button" onClick={click(() => race.newMaze(size))} className="btn-quiet">
            {TEXTS.fresh[lang]}
          </button>
          <button
            type="button"
            onClick={() =>
              race.setGrid(grid.map((row, y) => row.map((_, x) => !isEditable(grid, { x, y }))))
            }
            className="btn-quiet"
          >
            {TEXTS.clear[lang]}
          </button>
        </div>
        <form
          className="flex gap-2"
          onSubmit={(event) => {
            event.preventDefault();
            click(save)();
          }}
        >
          <input
            dir="auto"
            value={name}
            maxLength={MAX_MAP_NAME}
            placeholder={TEXTS.name[lang]}
            aria-label={TEXTS.name[lang]}
            autoComplete="off"
            onChange={({ target }) => setName(target.value)}
            className="field min-w-0 flex-1"
          />
          <button type="submit" disabled={!name.trim()} className="btn-quiet">
            {TEXTS.save[lang]}
          </button>
        </form>
        {maps.length > 0 && (
          <ul className="maps">
            {maps.map((map) => (
              <li key={map.id}>
                <button
                  type="button"
                  onClick={() => {
                    const loaded = decodeGrid(map.grid);
                    if (loaded) race.setGrid(loaded);
                  }}
                >
                  <b dir="auto">{map.name}</b> {sizeLabel(map.grid.split('|').length, lang)}
                </button>
                <button
                  type="button"
                  aria-label={`${TEXTS.remove[lang]}: ${map.name}`}
                  onClick={() => {
                    deleteMap(map.id);
                    onMaps(loadSavedMaps());
                  }}
                >
                  ✕
                </button>
              </li>
            ))}
          </ul>
        )}
        <button type="button" onClick={onPlay} className="btn-main">
          {label}
          {!isSound && TEXTS.fixed[lang]}
        </button>
        {state.flash && (
          <p role="alert" className="note">
            {state.flash[lang]}
          </p>
        )}
      </section>
    </main>
  );
}
