/*
 * Draws the collected pieces on a chessboard in a small forest scene that the child can turn and
 * zoom. The pieces are split into those seen on an earlier visit, which simply stand there, and
 * new ones, which fall into place one after another. What is new is read from storage once on
 * opening, and only afterwards are the current pieces stored as seen. That order matters, as the
 * other way round nothing would ever arrive.
 */
import { OrbitControls } from '@react-three/drei';
import { useEffect, useMemo, useState } from 'react';
import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { useReducedMotion } from '../../kit/window-shape.ts';
import { Chessboard } from '../../models3d/chess/Chessboard.tsx';
import { CHESS_PIECES } from '../../models3d/chess/pieces.ts';
import { Ground } from '../../models3d/Ground.tsx';
import { LightRig } from '../../models3d/LightRig.tsx';
import { DAYLIGHT, type Light } from '../../models3d/light.ts';
import { ModelInstances } from '../../models3d/parts/ModelInstances.tsx';
import type { InstancePlace } from '../../models3d/parts/part.ts';
import { SceneCamera, SceneContactShadows } from '../../models3d/SceneResolution.tsx';
import { SkyDome } from '../../models3d/SkyDome.tsx';
import { contactShadowResolution } from '../../models3d/scene-quality.ts';
import { WORLDS } from '../../models3d/worlds.ts';
import { type CollectedPiece, PIECE_TYPES } from '../../progress/won-chess-pieces.ts';
import { ArrivingPiece } from './ArrivingPiece.tsx';
import { newPieces, rememberPieces } from './new-pieces.ts';
import { type PlacedPiece, placePiecesOnBoard } from './place-pieces.ts';

/**
 * Spread first, so that the fields below replace those of the daylight and the rest stays.
 */
const LIGHT: Light = {
  ...DAYLIGHT,
  sunFrom: [5, 9, 4],
  sunPower: 1.4,
  ground: '#3a5a3a',
  skyPower: 0.85,
  fillPower: 0.55,
};

/** The lower side of the board's frame. */
const FLOOR = -0.35;
const FOREST = WORLDS.forest;

/** Its place in the scene; both sides face each other. */
const standing = ({ x, z, tone }: PlacedPiece) =>
  ({
    at: [x - 3.5, 0.12, z - 3.5],
    turn: [0, tone === 'dark' ? Math.PI : 0, 0],
    scale: 1.05,
  }) as const satisfies InstancePlace;

/** The chess set that the child has won back so far; what is new comes down onto its square. */
export function InventoryBoard({ pieces }: { pieces: readonly CollectedPiece[] }) {
  // Reduced motion stops both the turning of the board and the fall of new pieces.
  const isStill = useReducedMotion();
  // Kept as state for as long as the board is shown. Worked out again after the effect below, it
  // would be empty, and pieces would change from falling to standing halfway.
  const [news] = useState(() => newPieces(pieces));
  // `void` drops the boolean, since an effect may return only a cleanup function or nothing.
  useEffect(() => void rememberPieces(pieces), [pieces]);
  // All pieces are placed together before the split, so old and new ones share out the squares
  // between them. The order within `arriving` sets the turns: the third piece has turn 2 and
  // starts to fall after 0.7 + 2 × 0.35 = 1.4 seconds.
  const { old, arriving } = useMemo(() => {
    const placed = placePiecesOnBoard(pieces);
    return {
      old: placed.filter(({ level }) => !news.has(level)),
      arriving: placed.filter(({ level }) => news.has(level)),
    };
  }, [pieces, news]);
  return (
    <div className="relative aspect-7/5 max-h-[50dvh] w-full overflow-hidden rounded-card">
      <GameCanvas>
        {/* No corner leaves the picture while the board turns. */}
        <SceneCamera position={[0, 10.2, 12.1]} fov={40} />
        <OrbitControls
          enablePan={false}
          autoRotate={!isStill}
          autoRotateSpeed={0.7}
          minDistance={7}
          maxDistance={16}
          maxPolarAngle={Math.PI / 2.2}
          target={[0, 0.3, 0]}
        />
        <fog attach="fog" args={[FOREST.haze, 22, 52]} />
        <SkyDome top={FOREST.sky} horizon={FOREST.haze} land={FOREST.ground.color} />
        <LightRig light={LIGHT} reach={8} shadowMap={1024} />
        <Ground height={FLOOR} radius={60} {...FOREST.ground} />
        <Chessboard />
        <StandingPieces pieces={old} />
        {arriving.map((piece, index) => (
          <ArrivingPiece key={piece.level} piece={piece} turn={index} isStill={isStill} />
        ))}
        <SceneContactShadows
          position={[0, -0.05, 0]}
          opacity={0.5}
          scale={14}
          blur={2}
          far={5}
          resolution={contactShadowResolution}
          frames={1}
        />
      </GameCanvas>
    </div>
  );
}

/** All pieces of one kind and colour are drawn as one. */
function StandingPieces({ pieces }: { pieces: readonly PlacedPiece[] }) {
  // Makes one group for each tone and type, empty ones included. `standing` moves the columns 0 to
  // 7 to -3.5 to 3.5, which centres the board on the origin.
  const kinds = useMemo(
    () =>
      (['light', 'dark'] as const).flatMap((tone) =>
        PIECE_TYPES.map((type) => ({
          kind: `${tone} ${type}`,
          parts: CHESS_PIECES[tone][type],
          places: pieces
            .filter((piece) => piece.tone === tone && piece.type === type)
            .map(standing),
        })),
      ),
    [pieces],
  );
  // Groups without places are skipped, so nothing is drawn for a kind that hasn't been won.
  return kinds.map(
    ({ kind, ...instances }) =>
      instances.places.length > 0 && <ModelInstances key={kind} {...instances} />,
  );
}
