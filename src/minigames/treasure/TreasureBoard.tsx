import { useCallback, useId } from 'react';
import { botLooks, type CellLook, middleOf } from '../teams/board-look.ts';
import { isSameCell, type Position } from '../teams/grid.ts';
import { TeamBoard } from '../teams/TeamBoard.tsx';
import type { TeamBoardProps } from '../teams/team-game.ts';
import type { TreasureFrame } from './rules.ts';
import type { TreasureWorld } from './state.ts';

/** The cells a robot has been on so far, in order; standing still adds none. */
function wayOf(frames: readonly TreasureFrame[], until: number, slot: number): Position[] {
  const way: Position[] = [];
  for (const { bots } of frames.slice(0, until + 1)) {
    const bot = bots[slot];
    const last = way.at(-1);
    if (bot && !(last && isSameCell(last, bot))) way.push(bot);
  }
  return way;
}

export function TreasureBoard(props: TeamBoardProps<TreasureWorld, TreasureFrame>) {
  const { world, frames, i, players, speed, me } = props;
  const frame = frames[i];
  const cell = useCallback(
    (x: number, y: number): CellLook => (world.walls[y]?.[x] ? { wall: true } : {}),
    [world],
  );
  const bots = botLooks(frame, world.starts, players);
  const arrived = bots.flatMap((_, slot) => ((frame?.arrived[slot] ?? -1) === -1 ? [] : [slot]));
  return (
    <TeamBoard
      w={world.size}
      h={world.size}
      cell={cell}
      bots={bots.map((bot, slot) => {
        const place = arrived.indexOf(slot);
        if (place === -1) return bot;
        // Side by side in front of the chest, so as not to hide it, and looking at it.
        const aside = place - (arrived.length - 1) / 2;
        return { ...bot, aside, y: world.target.y + 1.4, dir: 0, crown: true };
      })}
      trails={players.map(({ color }, slot) => ({ color, points: wayOf(frames, i, slot) }))}
      speed={speed}
      me={me}
    >
      <Chest at={world.target} />
    </TeamBoard>
  );
}

const GLOW = [
  [0, 1],
  [0.22, 0.62],
  [0.48, 0.3],
  [0.75, 0.09],
  [1, 0],
] as const;

/** The treasure fills three cells and glows, so that it's found at once. */
function Chest({ at }: { at: Position }) {
  const glow = useId();
  const { x, y } = middleOf(at);
  return (
    <g transform={`translate(${x} ${y - 2}) scale(2.5)`}>
      <radialGradient id={glow}>
        {GLOW.map(([offset, opacity]) => (
          <stop key={offset} offset={offset} stopColor="#ffab2e" stopOpacity={opacity} />
        ))}
      </radialGradient>
      <circle r="62" fill={`url(#${glow})`} style={{ mixBlendMode: 'screen' }} />
      <rect x="-17" y="-3" width="34" height="20" rx="4" fill="#5a2609" />
      <rect x="-15.5" y="-1" width="31" height="16" rx="3" fill="#b45309" />
      <path d="M-12-12l8-8h8l8 8L0 1z" fill="#0369a1" />
      <path d="M-9.6-12l6.6-6h6l6.6 6L0-1z" fill="#67e8f9" />
      <path d="M-3-18h6l1 6h-8z" fill="#ecfeff" />
      <path d="M4-12h5.6L0-1z" fill="#22b8e0" />
      <rect x="-17" y="-4" width="34" height="6" rx="2" fill="#fbbf24" />
      <rect x="-4" y="-2" width="8" height="9" rx="2" fill="#fde68a" />
      <circle cy="2" r="1.7" fill="#78350f" />
    </g>
  );
}
