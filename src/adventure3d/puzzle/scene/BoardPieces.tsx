import { useMemo } from 'react';
import type { AdventureTheme } from '../../../models3d/adventure-theme.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { ModelInstances } from '../../../models3d/parts/ModelInstances.tsx';
import type { Part } from '../../../models3d/parts/part.ts';
import { collectibleOf } from '../../../models3d/pickups/collectibles.ts';
import { ThemeDropSpot } from '../../../models3d/pickups/Pickups.tsx';
import { CRUMPLED_PAPER } from '../../../models3d/props/props.ts';
import { TrashBin } from '../../../models3d/props/TrashBin.tsx';
import { cellOf } from '../../levels/level.ts';
import { flatRing, SLOTS } from '../models/slots.ts';
import { type PuzzleGame, UNKNOWN_PIECE } from '../puzzle-flow.ts';
import { usePuzzle } from '../use-puzzle.ts';
import type { CellPlace } from './board-place.ts';
import { PieceModel } from './PieceModel.tsx';

interface BoardPartProps {
  game: PuzzleGame;
  placeOf: CellPlace;
}

/** Pieces stand a little above the board. */
const PIECE_HEIGHT = 0.12;

const UNDER_ITEM: readonly Part[] = [
  { parts: [flatRing(0.42, 0.52)], color: '#fde047', glow: 0.8, opacity: 0.85 },
];

/** Where pieces belong, and those that stand there. */
export function BoardSlots({ game, placeOf }: BoardPartProps) {
  const delivered = usePuzzle(game, (state) => state.delivered);
  const { theme } = game.setup.map;
  const slots = [...game.slots.keys()].map((key) => ({
    key,
    at: placeOf(cellOf(key), 0.01),
    piece: delivered.find((piece) => piece.key === key),
  }));
  if (theme) {
    return slots.map(({ key, at, piece }) => (
      <group key={key} position={at}>
        {theme === 'trash' ? (
          <TrashBin filled={piece !== undefined} />
        ) : (
          <ThemeDropSpot theme={theme} filled={piece !== undefined} />
        )}
      </group>
    ));
  }
  return slots.map(({ key, at, piece }) => (
    <group key={key} position={at}>
      <Model parts={SLOTS[piece ? 'filled' : 'free']} castShadow={false} />
      {piece && (
        <group position-y={PIECE_HEIGHT}>
          <PieceModel piece={piece} />
        </group>
      )}
    </group>
  ));
}

/** What there is to collect in a world, or to tidy away. */
const collectedIn = (theme: AdventureTheme): readonly Part[] =>
  theme === 'trash' ? CRUMPLED_PAPER : collectibleOf(theme);

/** What there is to pick up, each in its ring. */
export function BoardItems({ game, placeOf }: BoardPartProps) {
  const world = usePuzzle(game, (state) => state.world);
  const pieces = usePuzzle(game, (state) => state.pieces);
  const { theme } = game.setup.map;
  const items = useMemo(
    () =>
      [...world.items.keys()].map((key) => ({
        key,
        piece: pieces.get(key) ?? UNKNOWN_PIECE,
        at: placeOf(cellOf(key), PIECE_HEIGHT),
      })),
    [world, pieces, placeOf],
  );
  const rings = useMemo(
    () => items.map(({ at: [x, y, z] }) => ({ at: [x, y - 0.05, z] as const })),
    [items],
  );
  if (items.length === 0) return null;
  return (
    <>
      <ModelInstances parts={UNDER_ITEM} places={rings} castShadow={false} />
      {theme ? (
        <ModelInstances parts={collectedIn(theme)} places={items} />
      ) : (
        items.map(({ key, piece, at }) => (
          <group key={key} position={at}>
            <PieceModel piece={piece} glow />
          </group>
        ))
      )}
    </>
  );
}
