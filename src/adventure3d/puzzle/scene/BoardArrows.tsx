import { GoalArrow, GoalArrows } from '../../../models3d/props/GoalArrow.tsx';
import { cellOf } from '../../levels/level.ts';
import type { PuzzleGame } from '../puzzle-flow.ts';
import { usePuzzle, useTutorialStep } from '../use-puzzle.ts';
import type { CellPlace } from './board-place.ts';

interface BoardArrowsProps {
  game: PuzzleGame;
  placeOf: CellPlace;
  showsWay: boolean;
}

/** How high an arrow hovers over what it points at. */
const OVER_ITEM = { height: 1.55, color: '#fde047' };
const OVER_SLOT = { height: 1.1, color: '#fb923c' };

/** Yellow arrows over what to take, orange ones over where to bring it; a tutorial has just one. */
export function BoardArrows({ game, placeOf, showsWay }: BoardArrowsProps) {
  const { world, delivered } = usePuzzle(game, (state) => state);
  const step = useTutorialStep(game);
  if (step) {
    const { height, color } = step.isCarrying ? OVER_SLOT : OVER_ITEM;
    return <GoalArrow color={color} position={placeOf(step.goal, height)} />;
  }
  if (!showsWay || game.setup.isTutorial) return null;
  const filled = new Set(delivered.map(({ key }) => key));
  const free = [...game.slots.keys()].filter((key) => !filled.has(key));
  return [
    { keys: [...world.items.keys()], ...OVER_ITEM },
    { keys: free, ...OVER_SLOT },
  ].map(
    ({ keys, height, color }) =>
      keys.length > 0 && (
        <GoalArrows
          key={color}
          color={color}
          places={keys.map((key) => placeOf(cellOf(key), height))}
        />
      ),
  );
}
