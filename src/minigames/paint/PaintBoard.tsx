import { useCallback } from 'react';
import { botLooks, CELL, type CellLook } from '../teams/board-look.ts';
import { TeamBoard } from '../teams/TeamBoard.tsx';
import type { TeamBoardProps } from '../teams/team-game.ts';
import { PAPER } from './canvas.ts';
import type { PaintFrame, PaintWorld } from './rules.ts';

/** The edge of a shape, cell side by cell side. */
function outline(shape: NonNullable<PaintWorld['template']>): string {
  const isIn = (x: number, y: number) => shape[y]?.[x] === true;
  return shape
    .flatMap((row, y) =>
      row.flatMap((_, x) => {
        const [left, top] = [x * CELL, y * CELL];
        return [
          isIn(x, y) !== isIn(x - 1, y) ? `M${left} ${top}v${CELL}` : '',
          isIn(x, y) !== isIn(x, y - 1) ? `M${left} ${top}h${CELL}` : '',
        ];
      }),
    )
    .join('');
}

export function PaintBoard(props: TeamBoardProps<PaintWorld, PaintFrame>) {
  const { world, frames, i, players, speed, me } = props;
  const frame = frames[i];
  const painted = frame?.cells;
  const cell = useCallback(
    (x: number, y: number): CellLook => {
      const colour = painted?.[y]?.[x];
      if (colour) return { fill: colour };
      if (world.template?.[y]?.[x]) return { fill: '#d9d2bf', glow: 'rgba(43,33,80,.12)' };
      return {};
    },
    [world, painted],
  );
  return (
    <TeamBoard
      w={world.size}
      h={world.size}
      cell={cell}
      bots={botLooks(frame, world.starts, players)}
      speed={speed}
      floor={PAPER}
      me={me}
    >
      {world.template && (
        <path
          d={outline(world.template)}
          stroke="#2b2150"
          strokeWidth="4"
          strokeLinecap="square"
          fill="none"
        />
      )}
    </TeamBoard>
  );
}
