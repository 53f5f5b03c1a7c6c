import { type MouseEvent, useId, useMemo, useRef, useState } from 'react';
import type { Lang } from '../../kit/text.ts';
import { isSameCell, type Position } from '../teams/grid.ts';
import { BoardRobot } from '../teams/TeamRobotIcon.tsx';
import { useWidth } from '../teams/use-width.ts';
import { mazeDistanceField, type PartyGrid, partyCentre, partyCorners } from './maze.ts';
import { cellKey } from './rules.ts';
import type { PartyState } from './state.ts';

export const PARTY_BOARD_COLORS = {
  bg: '#0b1020',
  tile: '#1e293b',
  tileAlt: '#172033',
  border: '#334155',
  wall: '#64748b',
  wallTop: '#94a3b8',
  wallBorder: '#334155',
  target: '#fbbf24',
  targetCenter: '#fde047',
} as const;
const BOARD = { fa: 'زمین ماز', en: 'Maze board' };
const CUT_OFF = '#7f1d1d';
const GOOD = '#34d399';
const BAD = '#fb7185';
/** Robots are never drawn smaller than they would be in a cell of this many pixels. */
const SMALLEST_CELL_PX = 25;

/** A rounded box, in cells. */
const box = (x: number, y: number, w: number, h: number, r: number): string =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1-${r} ${r}h-${w - 2 * r}a${r} ${r} 0 0 1-${r}-${r}v-${h - 2 * r}a${r} ${r} 0 0 1 ${r}-${r}z`;

const block = (x: number, y: number) => box(x + 0.06, y + 0.06, 0.88, 0.88, 0.12);
const shine = (x: number, y: number) => box(x + 0.1, y + 0.1, 0.8, 0.28, 0.08);

/** The cell under a pointer, or none. */
function partyCellFromPointer(
  { clientX, clientY, currentTarget }: MouseEvent<Element>,
  size: number,
): Position | undefined {
  const frame = currentTarget.getBoundingClientRect();
  const x = Math.floor(((clientX - frame.left) / frame.width) * size);
  const y = Math.floor(((clientY - frame.top) / frame.height) * size);
  return x >= 0 && y >= 0 && x < size && y < size ? { x, y } : undefined;
}

/** The cells on the straight way from one to another, without the first. */
function cellsBetween(from: Position, to: Position): Position[] {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const steps = Math.max(Math.abs(dx), Math.abs(dy));
  return Array.from({ length: steps }, (_, step) => ({
    x: Math.round(from.x + (dx * (step + 1)) / steps),
    y: Math.round(from.y + (dy * (step + 1)) / steps),
  }));
}

interface Props {
  lang: Lang;
  state: PartyState;
  /** For the editor and the menu's preview: no pieces, and cells that are cut off in red. */
  isEditing?: boolean;
  /** On a click; scrolling the page past the board with a finger doesn't count. */
  onCell?: (cell: Position) => void;
  onDown?: (cell: Position) => void;
  /** Called for every cell on the way. */
  onDrag?: (cell: Position) => void;
  onUp?: () => void;
  /** Says whether a press on the cell would do something; without it no cell is outlined. */
  isGood?: (cell: Position) => boolean;
}

/** The maze from above, one unit a cell. It never mirrors. */
export function PartyBoard2D({ lang, state, isEditing = false, isGood, ...props }: Props) {
  const { grid, positions, players, playerWalls, turn, winner, isWaiting, count } = state;
  const size = grid.length;
  const [frame, width] = useWidth<HTMLDivElement>();
  const [pointed, setPointed] = useState<Position>();
  /** Where a drag has got to. */
  const dragged = useRef<Position>(undefined);
  const scale = Math.max(1, (SMALLEST_CELL_PX * size) / (width || 600));
  const centre = partyCentre(size);

  const end = () => {
    if (dragged.current) props.onUp?.();
    dragged.current = undefined;
  };
  return (
    <div ref={frame} className={`party-board ${isGood ? 'aim' : ''}`}>
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: the whole screen listens to the keys */}
      <svg
        viewBox={`0 0 ${size} ${size}`}
        role="img"
        aria-label={BOARD[lang]}
        onClick={(event) => {
          const cell = partyCellFromPointer(event, size);
          if (cell) props.onCell?.(cell);
        }}
        onPointerDown={(event) => {
          const cell = partyCellFromPointer(event, size);
          if (!cell || !props.onDown) return;
          dragged.current = cell;
          props.onDown(cell);
        }}
        onPointerMove={(event) => {
          const cell = partyCellFromPointer(event, size);
          if (!pointed || !cell || !isSameCell(pointed, cell)) setPointed(cell);
          if (!dragged.current || !cell) return;
          for (const passed of cellsBetween(dragged.current, cell)) props.onDrag?.(passed);
          dragged.current = cell;
        }}
        onPointerUp={end}
        onPointerCancel={end}
        onPointerLeave={() => {
          end();
          setPointed(undefined);
        }}
      >
        <MazeCells grid={grid} playerWalls={playerWalls} players={players} isEditing={isEditing} />
        {partyCorners(size)
          .slice(0, count)
          .map(({ x, y }, player) => (
            <path
              key={`${x} ${y}`}
              d={box(x + 0.1, y + 0.1, 0.8, 0.8, 0.15)}
              fill={players[player]?.color}
              opacity=".3"
            />
          ))}
        <Flag at={centre} scale={scale} />
        {isGood && pointed && winner === undefined && (
          <path
            d={box(pointed.x, pointed.y, 1, 1, 0.15)}
            fill="none"
            stroke={isGood(pointed) ? GOOD : BAD}
            strokeWidth=".12"
          />
        )}
        {!isEditing &&
          positions.map(({ x, y }, player) => {
            const { color, hue } = players[player] ?? { color: '#fff', hue: 0 };
            return (
              <g
                // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its player
                key={player}
                className="piece"
                style={{ translate: `${x + 0.5}px ${y + 0.5}px` }}
              >
                <g transform={`scale(${scale})`}>
                  {player === turn && winner === undefined && (
                    <circle
                      r=".62"
                      fill="none"
                      stroke={color}
                      strokeWidth=".1"
                      className={isWaiting ? 'waits' : 'plays'}
                    />
                  )}
                  <circle r=".5" fill={PARTY_BOARD_COLORS.bg} />
                  <circle r=".48" fill={color} opacity=".35" />
                  <BoardRobot hue={hue} size={1.2} />
                </g>
              </g>
            );
          })}
      </svg>
    </div>
  );
}

interface CellsProps extends Pick<PartyState, 'grid' | 'playerWalls' | 'players'> {
  isEditing: boolean;
}

/** All cells of a kind are one path: the largest maze has 1,681 of them. */
function MazeCells({ grid, playerWalls, players, isEditing }: CellsProps) {
  const drawn = useMemo(
    () => drawCells(grid, playerWalls, isEditing),
    [grid, playerWalls, isEditing],
  );
  const { bg, tile, tileAlt, border, wall, wallTop, wallBorder } = PARTY_BOARD_COLORS;
  return (
    <>
      <path fill={bg} d={`M0 0h${grid.length}v${grid.length}H0z`} />
      <g stroke={border} strokeWidth=".03">
        <path fill={tile} d={drawn.even} />
        <path fill={tileAlt} d={drawn.odd} />
        <path fill={CUT_OFF} d={drawn.cutOff} />
      </g>
      <path d={drawn.shadows} opacity=".45" />
      <path fill={wall} d={drawn.walls} stroke={wallBorder} strokeWidth=".04" />
      <path fill={wallTop} d={drawn.shines} opacity=".7" />
      {drawn.dropped.map(({ x, y, owner }) => (
        <g key={`${x} ${y}`}>
          <path d={block(x, y)} fill={players[owner]?.color} stroke={bg} strokeWidth=".04" />
          <path d={shine(x, y)} fill="#fff" opacity=".35" />
        </g>
      ))}
    </>
  );
}

function drawCells(grid: PartyGrid, playerWalls: PartyState['playerWalls'], isEditing: boolean) {
  const field = isEditing ? mazeDistanceField(grid, partyCentre(grid.length)) : [];
  const drawn = { even: '', odd: '', cutOff: '', shadows: '', walls: '', shines: '' };
  const dropped: { x: number; y: number; owner: number }[] = [];
  for (const [y, row] of grid.entries()) {
    for (const [x, wall] of row.entries()) {
      if (!wall) {
        const path = box(x + 0.03, y + 0.03, 0.94, 0.94, 0.08);
        if (field[y]?.[x] === -1) drawn.cutOff += path;
        else if ((x + y) % 2) drawn.odd += path;
        else drawn.even += path;
        continue;
      }
      drawn.shadows += box(x + 0.08, y + 0.14, 0.84, 0.84, 0.1);
      const owner = playerWalls.get(cellKey({ x, y }));
      if (owner === undefined) {
        drawn.walls += block(x, y);
        drawn.shines += shine(x, y);
      } else dropped.push({ x, y, owner });
    }
  }
  return { ...drawn, dropped };
}

/** How the flag's light fades outwards. */
const GLOW = [
  [0, 0.8],
  [0.25, 0.5],
  [0.5, 0.24],
  [0.75, 0.07],
  [1, 0],
] as const;

function Flag({ at, scale }: { at: Position; scale: number }) {
  const glow = useId();
  return (
    <g transform={`translate(${at.x + 0.5} ${at.y + 0.5})`}>
      <radialGradient id={glow}>
        {GLOW.map(([offset, opacity]) => (
          <stop key={offset} offset={offset} stopColor="#ffab2e" stopOpacity={opacity} />
        ))}
      </radialGradient>
      <circle r="2.6" fill={`url(#${glow})`} style={{ mixBlendMode: 'screen' }} />
      <g transform={`scale(${scale})`}>
        <circle
          r=".44"
          fill={PARTY_BOARD_COLORS.target}
          stroke={PARTY_BOARD_COLORS.bg}
          strokeWidth=".06"
        />
        <circle r=".24" fill={PARTY_BOARD_COLORS.targetCenter} />
        <path d="M-.22.3v-.62" stroke="#f8fafc" strokeWidth=".07" strokeLinecap="round" />
        <path d="M-.19-.34h.48v.36h-.48z" fill="#fff" />
        <path
          d="M-.19-.34h.12v.09h-.12zM.05-.34h.12v.09H.05zM-.07-.25h.12v.09h-.12zM.17-.25h.12v.09H.17zM-.19-.16h.12v.09h-.12zM.05-.16h.12v.09H.05zM-.07-.07h.12v.09h-.12zM.17-.07h.12v.09H.17z"
          fill="#1e1b4b"
        />
      </g>
    </g>
  );
}
