import { useCallback } from 'react';
import { botLooks, type CellLook, middleOf } from '../teams/board-look.ts';
import { isSameCell, neighbour, type Position } from '../teams/grid.ts';
import { TeamBoard } from '../teams/TeamBoard.tsx';
import type { TeamBoardProps } from '../teams/team-game.ts';
import type { BlinkFrame } from './rules.ts';
import type { BlinkWorld } from './state.ts';

export function BlinkBoard(props: TeamBoardProps<BlinkWorld, BlinkFrame>) {
  const { world, frames, i, players, reveal, showAnswer, speed, me } = props;
  const frame = frames[i];
  const isShown = reveal || showAnswer;
  const cell = useCallback(
    (x: number, y: number): CellLook => {
      if (world.walls[y]?.[x]) return { wall: true };
      if (isSameCell(world.start, { x, y })) return { glow: 'rgba(56,189,248,.5)' };
      return {};
    },
    [world],
  );
  const bots = botLooks(
    frame,
    players.map(() => world.start),
    players,
  ).map((bot, slot) => ({
    ...bot,
    // Names would hide the path.
    label: isShown ? undefined : bot.label,
    crown: (frame?.arrived[slot] ?? -1) !== -1,
    bad: frame?.onPath[slot] === false,
  }));
  // All robots start on one cell, where a player who looks alone sees only their own.
  const own = frame || me === undefined ? undefined : bots[me];
  return (
    <TeamBoard
      w={world.size}
      h={world.size}
      cell={cell}
      bots={own ? [own] : bots}
      speed={speed}
      // Alone it needs no mark, which would cover arrows of the path beside it.
      me={own ? undefined : me}
    >
      {isShown && <PathBand path={world.path} />}
      <Flag at={world.target} />
    </TeamBoard>
  );
}

/** One band over all cells: single squares would hide their order where the path touches itself. */
function PathBand({ path }: { path: readonly Position[] }) {
  const line = `M${path
    .map(middleOf)
    .map(({ x, y }) => `${x} ${y}`)
    .join('L')}`;
  return (
    <g fill="none" strokeLinecap="round" strokeLinejoin="round">
      <path d={line} stroke="#fde047" strokeWidth="38" opacity=".2" />
      <path d={line} stroke="#a16207" strokeWidth="29" />
      <path d={line} stroke="#fde047" strokeWidth="26" />
      {path.slice(1, -1).map((cell, index) => {
        const { x, y } = middleOf(cell);
        const next = path[index + 2] as Position;
        const dir = [0, 1, 2, 3].findIndex((way) => isSameCell(neighbour(cell, way), next));
        return (
          <path
            key={`${x} ${y}`}
            d="M-5 3l5-6 5 6"
            transform={`translate(${x} ${y}) rotate(${dir * 90})`}
            stroke="#854d0e"
            strokeWidth="4"
          />
        );
      })}
    </g>
  );
}

function Flag({ at }: { at: Position }) {
  const { x, y } = middleOf(at);
  return (
    <g transform={`translate(${x} ${y})`}>
      <circle r="17" fill="#fff" stroke="#fde047" strokeWidth="3" />
      <path d="M-7 11v-21" stroke="#78350f" strokeWidth="3" strokeLinecap="round" />
      <path d="M-6-11h16v12H-6z" fill="#fff" stroke="#2b2150" strokeWidth="1" />
      <path
        d="M-6-11h4v4h-4zM2-11h4v4H2zM-2-7h4v4h-4zM6-7h4v4H6zM-6-3h4v4h-4zM2-3h4v4H2z"
        fill="#2b2150"
      />
    </g>
  );
}
