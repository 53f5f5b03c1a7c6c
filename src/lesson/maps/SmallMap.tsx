import type { Goal } from '../../engine/goal-types.ts';
import { PAINT_COLORS } from '../../engine/paint-colors.ts';
import type { GridPos, WorldConfig } from '../../engine/world-config.ts';

/** One path of squares of side `size`, each in the middle of its cell. */
const squares = (cells: readonly GridPos[], size: number): string =>
  cells
    .map(({ x, y }) => `M${x + (1 - size) / 2} ${y + (1 - size) / 2}h${size}v${size}h${-size}z`)
    .join('');

/** One path of diamonds as high and wide as `size`, each in the middle of its cell. */
const diamonds = (cells: readonly GridPos[], size: number): string =>
  cells
    .map(({ x, y }) => {
      const half = size / 2;
      return `M${x + 0.5} ${y + 0.5 - half}l${half} ${half} ${-half} ${half} ${-half} ${-half}z`;
    })
    .join('');

/** The cells that the goal wants painted, and their colour. */
function paintedCells(goal?: Goal): { cells: readonly GridPos[]; color?: string } {
  if (goal?.kind === 'paintTilesAt') return { cells: goal.positions, color: goal.color };
  if (goal?.kind === 'deliverAndPaint')
    return { cells: goal.paintPositions, color: goal.paintColor };
  return { cells: [] };
}

/** Style classes of the ground around a map, its open cells and its walls. */
export interface MapLook {
  ground: string;
  floor: string;
  wall: string;
}

interface Props {
  config: WorldConfig;
  goal?: Goal;
  look: MapLook;
  className: string;
}

/** A map seen from far above; cells that the goal wants painted are already painted. */
export function SmallMap({ config, goal, look, className }: Props) {
  const { width, height, robot, walls = [], water = [], targets = [], items = [] } = config;
  const floor = Array.from({ length: width * height }, (_, index) => ({
    x: index % width,
    y: Math.floor(index / width),
  }));
  const painted = paintedCells(goal);
  const blocks = squares(walls, 0.94);
  const mines = config.minesVisible ? (config.mines ?? []) : [];
  const gems = items.filter(({ item }) => item.type === 'gem').map(({ position }) => position);
  const { x, y } = robot.position;
  // On a large map, Bexi and what she looks for would be specks.
  const zoom = Math.max(1, height / 8);

  return (
    <svg
      aria-hidden="true"
      viewBox={`-0.3 -0.3 ${width + 0.6} ${height + 0.6}`}
      className={`${look.ground} ${className}`}
    >
      <path d={squares(floor, 0.88)} className={look.floor} />
      <path
        d={squares(painted.cells, 0.88)}
        fill={PAINT_COLORS.find(({ id }) => id === painted.color)?.hex}
      />
      <path d={squares(water, 1)} className="fill-sky-400" />
      <path d={blocks} className={look.wall} />
      <path d={blocks} className="fill-ink/25" />
      <path d={blocks} transform="translate(-0.05 -0.14)" className={look.wall} />
      {targets.map((cell) => (
        <circle
          key={`${cell.x},${cell.y}`}
          cx={cell.x + 0.5}
          cy={cell.y + 0.5}
          r={0.28 * zoom}
          className="fill-orange-200 stroke-orange-500"
          strokeWidth={0.14 * zoom}
        />
      ))}
      <path
        d={diamonds(gems, 0.72 * zoom)}
        className="fill-amber-500 stroke-white"
        strokeWidth="0.08"
      />
      {mines.map((cell) => (
        <g key={`${cell.x},${cell.y}`} transform={`translate(${cell.x + 0.5} ${cell.y + 0.5})`}>
          <path
            d="M0-0.4v0.8M-0.4 0h0.8M-0.28-0.28l0.56 0.56M0.28-0.28l-0.56 0.56"
            stroke="#1e1b4b"
            strokeWidth="0.12"
            strokeLinecap="round"
          />
          <circle r="0.3" fill="#1e1b4b" />
          <circle r="0.27" cx="-0.02" cy="-0.03" fill="#4338ca" />
          <circle r="0.09" fill="#fb7185" />
        </g>
      ))}
      <g transform={`translate(${x + 0.5} ${y + 0.5}) scale(${zoom}) translate(-0.5 -0.5)`}>
        <rect x="0.08" y="0.12" width="0.84" height="0.8" rx="0.26" fill="#0e7490" />
        <rect x="0.08" y="0.12" width="0.84" height="0.72" rx="0.26" fill="#22d3ee" />
        <rect x="0.2" y="0.22" width="0.6" height="0.4" rx="0.16" fill="#082f49" />
        <path
          d="M0.36 0.42h0.001M0.64 0.42h0.001"
          stroke="#e0fbff"
          strokeWidth="0.13"
          strokeLinecap="round"
        />
      </g>
    </svg>
  );
}
