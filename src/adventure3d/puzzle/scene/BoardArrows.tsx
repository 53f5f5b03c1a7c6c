import { GoalArrow } from '../../../models3d/props/GoalArrow.tsx';
import { cellKey, cellOf } from '../../levels/level.ts';
import type { PuzzleGame } from '../puzzle-flow.ts';
import { usePuzzle, useTutorialStep } from '../use-puzzle.ts';
import type { CellPlace } from './board-place.ts';

interface BoardArrowsProps {
  game: PuzzleGame;
  placeOf: CellPlace;
  showsWay: boolean;
}

/** Arrows over what to take, yellow, and over where to bring it, orange; a tutorial has just one. */
export function BoardArrows({ game, placeOf, showsWay }: BoardArrowsProps) {
  const { world, delivered } = usePuzzle(game, (state) => state);
  const step = useTutorialStep(game);
  const overItem = (key: string) => (
    <GoalArrow key={`item ${key}`} color="#fde047" position={placeOf(cellOf(key), 1.55)} />
  );
  const overSlot = (key: string) => (
    <GoalArrow key={`slot ${key}`} color="#fb923c" position={placeOf(cellOf(key), 1.1)} />
  );
  if (step) return (step.isCarrying ? overSlot : overItem)(cellKey(step.goal.x, step.goal.y));
  if (!showsWay || game.setup.isTutorial) return null;
  const filled = new Set(delivered.map(({ key }) => key));
  return [
    ...[...world.items.keys()].map(overItem),
    ...[...game.slots.keys()].filter((key) => !filled.has(key)).map(overSlot),
  ];
}
