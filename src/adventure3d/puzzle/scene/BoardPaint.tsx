import { useMemo } from 'react';
import type { GridWorld } from '../../../engine/world.ts';
import type { GridPos } from '../../../engine/world-config.ts';
import { ModelInstances } from '../../../models3d/parts/ModelInstances.tsx';
import type { Part } from '../../../models3d/parts/part.ts';
import type { PuzzleGame } from '../puzzle-flow.ts';
import { usePuzzle } from '../use-puzzle.ts';
import type { CellPlace } from './board-place.ts';
import { PUZZLE_PAINT_HEX } from './paint-hex.ts';

const THICK = 0.01;

/** Cells of one colour. */
function Squares({ color, cells, side, height, glow, opacity, placeOf }: SquaresProps) {
  const parts = useMemo((): readonly Part[] => {
    return [{ box: [side, THICK, side], color: PUZZLE_PAINT_HEX[color], glow, opacity }];
  }, [color, side, glow, opacity]);
  const places = useMemo(
    () => cells.map((cell) => ({ at: placeOf(cell, height) })),
    [cells, height, placeOf],
  );
  return <ModelInstances parts={parts} places={places} castShadow={false} receiveShadow />;
}

interface SquaresProps {
  color: string;
  cells: readonly GridPos[];
  side: number;
  height: number;
  glow?: number;
  opacity: number;
  placeOf: CellPlace;
}

/** The painted cells as one text, which only a change of them changes. */
const paintText = (world: GridWorld): string =>
  Array.from({ length: world.width * world.height }, (_, index) => {
    const [x, y] = [index % world.width, Math.floor(index / world.width)];
    const paint = world.getTile(x, y)?.paint;
    return paint ? `${paint},${x},${y}` : '';
  })
    .filter(Boolean)
    .join(' ');

/** What is painted, and faintly what is still to be. */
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
          side={0.9}
          height={0.04}
          opacity={0.18}
          placeOf={placeOf}
        />
      )}
      {byColor.map(([color, cells]) => (
        <Squares
          key={color}
          color={color}
          cells={cells}
          side={0.92}
          height={0.06}
          glow={0.25}
          opacity={0.9}
          placeOf={placeOf}
        />
      ))}
    </>
  );
}
