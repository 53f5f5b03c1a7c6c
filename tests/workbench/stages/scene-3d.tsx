import { OrbitControls } from '@react-three/drei';
import { Canvas, useFrame } from '@react-three/fiber';
import { type ReactNode, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { Chessboard } from '../../../src/models3d/chess/Chessboard.tsx';
import { ChessPiece } from '../../../src/models3d/chess/ChessPiece.tsx';
import { LightRig } from '../../../src/models3d/LightRig.tsx';
import { DAYLIGHT } from '../../../src/models3d/light.ts';
import { GoalArrow } from '../../../src/models3d/props/GoalArrow.tsx';
import { Meadow } from '../../../src/models3d/props/Meadow.tsx';
import { TileProp } from '../../../src/models3d/props/TileProp.tsx';
import { RobotModel } from '../../../src/models3d/robot/RobotModel.tsx';
import {
  SceneCamera,
  SceneContactShadows,
  SceneResolution,
} from '../../../src/models3d/SceneResolution.tsx';
import { contactShadowResolution, sceneCanvasProps } from '../../../src/models3d/scene-quality.ts';

const SIZE = { width: 8, height: 6 };
const OBSTACLES = ['tree', 'rock', 'wall', 'water', 'bush', 'crystal', 'mushroom', 'house'];

/** The busiest scenes, for a look and for the bench: `&scene=puzzle`. */
const SCENES: Readonly<Record<string, ReactNode>> = {
  puzzle: (
    <>
      <SceneCamera position={[6, 6.5, 7.5]} fov={42} />
      <color attach="background" args={['#cdeccf']} />
      <fog attach="fog" args={['#cdeccf', 20, 40]} />
      <LightRig light={DAYLIGHT} reach={12} />
      <Meadow radius={28} inner={6} tufts={90} trees={16} />
      <Chessboard {...SIZE} />
      {Array.from({ length: 20 }, (_, index) => {
        const [x, y] = [
          (index * 3) % SIZE.width,
          Math.floor((index * 3) / SIZE.width) % SIZE.height,
        ];
        return (
          <TileProp
            // biome-ignore lint/suspicious/noArrayIndexKey: the scene never changes
            key={index}
            kind={OBSTACLES[index % OBSTACLES.length]!}
            position={[x - 3.5, 0, y - 2.5]}
            seed={7 * x + y}
          />
        );
      })}
      <RobotModel position={[-0.5, 0, 0.5]} facing={0.5} />
      <ChessPiece type="knight" tone="dark" position={[1.5, 0.12, 1.5]} glow />
      <GoalArrow position={[1.5, 1.5, 1.5]} />
      <SceneContactShadows
        position={[0, -0.05, 0]}
        opacity={0.5}
        scale={28}
        blur={2.2}
        far={6}
        resolution={contactShadowResolution}
        frames={1}
      />
    </>
  ),
};

declare global {
  interface Window {
    scene3d: {
      readonly scenes: readonly string[];
      /** What the last frame took, with its shadows; nothing before the first. */
      cost?: { readonly calls: number; readonly triangles: number };
      /** Takes the scene off the page or puts it back. */
      readonly mount: (shown: boolean) => void;
    };
  }
}

const scenes = Object.keys(SCENES);
const scene = new URLSearchParams(location.search).get('scene') || scenes[0]!;

export default function Scene3dStage() {
  const [shown, setShown] = useState(true);
  useEffect(() => {
    window.scene3d = { scenes, mount: (next) => flushSync(() => setShown(next)) };
  }, []);
  return (
    <main dir="ltr" className="h-dvh">
      {shown && (
        <Canvas {...sceneCanvasProps}>
          <SceneResolution />
          {SCENES[scene]}
          <OrbitControls />
          <Meter />
        </Canvas>
      )}
    </main>
  );
}

function Meter() {
  useFrame(({ gl }) => {
    const { calls, triangles } = gl.info.render;
    if (calls > 0) window.scene3d.cost = { calls, triangles };
    // By itself it counts anew after the shadows.
    gl.info.autoReset = false;
    gl.info.reset();
  });
  return null;
}
