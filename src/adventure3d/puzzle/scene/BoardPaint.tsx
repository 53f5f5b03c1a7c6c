import { useMemo } from 'react';
import type { GridWorld } from '../../../engine/world.ts';
import type { GridPos } from '../../../engine/world-config.ts';
import { ModelInstances } from '../../../models3d/parts/ModelInstances.tsx';
import { around, type Part } from '../../../models3d/parts/part.ts';
import type { PuzzleGame } from '../puzzle-flow.ts';
import { usePuzzle } from '../use-puzzle.ts';
import type { CellPlace } from './board-place.ts';
import { PUZZLE_PAINT_HEX } from './paint-hex.ts';

const THICK = 0.01;
const RIM = 0.05;

/** A square that lies on the board, with a rim where it is only a faint sign. */
function squareOf({ side, rim, ...look }: SquareLook): readonly Part[] {
  const edge: Part = { box: [side, THICK, RIM], at: [0, 0, (side - RIM) / 2] };
  return [
    { box: [side, THICK, side], ...look },
    ...(rim ? [{ ...look, opacity: rim, parts: around(4, edge) }] : []),
  ];
}

interface SquareLook {
  side: number;
  glow?: number;
  opacity: number;
  /** The opacity of the rim. */
  rim?: number;
}

/** Cells still to be painted: the rim shows on squares of any colour. */
const WANTED: SquareLook = { side: 0.9, opacity: 0.18, rim: 0.75 };
const PAINTED: SquareLook = { side: 0.92, glow: 0.25, opacity: 0.9 };

interface SquaresProps {
  color: string;
  cells: readonly GridPos[];
  look: SquareLook;
  height: number;
  placeOf: CellPlace;
}

/** Cells of one colour. */
function Squares({ color, cells, look, height, placeOf }: SquaresProps) {
  const parts = useMemo(
    (): readonly Part[] => [{ parts: squareOf(look), color: PUZZLE_PAINT_HEX[color] }],
    [color, look],
  );
  const places = useMemo(
    () => cells.map((cell) => ({ at: placeOf(cell, height) })),
    [cells, height, placeOf],
  );
  return <ModelInstances parts={parts} places={places} castShadow={false} receiveShadow />;
}

/** The painted cells as one string, which changes only when they do. */
const paintText = (world: GridWorld): string =>
  Array.from({ length: world.width * world.height }, (_, index) => {
    const [x, y] = [index % world.width, Math.floor(index / world.width)];
    const paint = world.getTile(x, y)?.paint;
    return paint ? `${paint},${x},${y}` : '';
  })
    .filter(Boolean)
    .join(' ');

/** The painted cells and, faintly, those still to be painted. */
export function BoardPaint({ game, placeOf }: { game: PuzzleGame; placeOf: CellPlace }) {
  const text = usePuzzle(game, ({ world }) => paintText(world));
  const byColor = useMemo(() => {
    const cells = new Map<string, GridPos[]>();
    for (const entry of text ? text.split(' ') : []) {
      const [color, x, y] = entry.split(',');
      cells.set(color!, [...(cells.get(color!) ?? []), { x: Number(x), y: Number(y) }]);
    }
    return [...cells];
  }, [text]);
  const { paintGoal } = game.setup.map;
  return (
    <>
      {paintGoal && (
        <Squares
          color={paintGoal.color}
          cells={paintGoal.positions}
          look={WANTED}
          height={0.04}
          placeOf={placeOf}
        />
      )}
      {byColor.map(([color, cells]) => (
        <Squares
          key={color}
          color={color}
          cells={cells}
          look={PAINTED}
          height={0.06}
          placeOf={placeOf}
        />
      ))}
    </>
  );
}
