import { Canvas, useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { Chessboard } from '../../models3d/chess/Chessboard.tsx';
import { ChessPiece } from '../../models3d/chess/ChessPiece.tsx';
import { LightRig } from '../../models3d/LightRig.tsx';
import type { Light } from '../../models3d/light.ts';
import { RobotModel } from '../../models3d/robot/RobotModel.tsx';
import { SceneCamera, SceneResolution } from '../../models3d/SceneResolution.tsx';
import { sceneCanvasProps } from '../../models3d/scene-quality.ts';
import type { CollectedPiece } from '../../progress/won-chess-pieces.ts';
import { placeFreedPieces } from './victory.ts';

const LIGHT: Light = {
  sun: '#fff3d6',
  sunPower: 1.3,
  sunFrom: [5, 8, 4],
  sky: '#fde7f3',
  ground: '#334155',
  skyPower: 0.5,
  fillPower: 0.65,
  tint: 0.35,
};

export type VictoryMode = 'party' | 'places';

interface VictoryStageProps {
  pieces: readonly CollectedPiece[];
  mode: VictoryMode;
}

/** The freed pieces: first they dance round Bexi, then they go home to their squares. */
export const VictoryStage = ({ pieces, mode }: VictoryStageProps) => (
  <div dir="ltr" className="absolute inset-0">
    {/* Measured without transforms: its card is still growing. */}
    <Canvas
      {...sceneCanvasProps}
      resize={{ offsetSize: true }}
      onCreated={({ camera }) => camera.lookAt(0, 0, 0)}
    >
      <SceneResolution />
      <SceneCamera key={mode} position={[0, 6.2, mode === 'party' ? 7.5 : 8.5]} fov={42} />
      <LightRig light={LIGHT} reach={7} />
      <Chessboard size={8} />
      <Aimed />
      {mode === 'party' ? <Party pieces={pieces} /> : <Places pieces={pieces} />}
    </Canvas>
  </div>
);

const Aimed = () => {
  useFrame(({ camera }) => camera.lookAt(0, 0, 0));
  return null;
};

function Party({ pieces }: Pick<VictoryStageProps, 'pieces'>) {
  const ring = useRef<Group>(null);
  useFrame(({ clock }) => {
    ring.current!.rotation.y = 0.6 * clock.elapsedTime;
  });
  return (
    <>
      <RobotModel position={[0, 0.12, 0]} scale={0.95} />
      <group ref={ring}>
        {pieces.map(({ type, tone, level }, index) => {
          const angle = (2 * Math.PI * index) / pieces.length;
          const place = [2.7 * Math.cos(angle), 0.12, 2.7 * Math.sin(angle)] as const;
          return <ChessPiece key={level} type={type} tone={tone} position={place} glow />;
        })}
      </group>
    </>
  );
}

const Places = ({ pieces }: Pick<VictoryStageProps, 'pieces'>) => (
  <>
    <RobotModel position={[0, 0.12, 1.5]} scale={0.95} />
    {placeFreedPieces(pieces).map(({ x, z, piece: { type, tone, level } }) => (
      <ChessPiece key={level} type={type} tone={tone} position={[x, 0.12, z]} />
    ))}
  </>
);
