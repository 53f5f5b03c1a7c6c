import { OrbitControls } from '@react-three/drei';
import type { ReactNode } from 'react';
import { useFreeRoom } from '../../gamekit/use-free-room.ts';
import { useReducedMotion } from '../../kit/window-shape.ts';
import { Chessboard } from '../../models3d/chess/Chessboard.tsx';
import { ChessPiece } from '../../models3d/chess/ChessPiece.tsx';
import { Floating } from '../../models3d/decor/Moving.tsx';
import { Ground } from '../../models3d/Ground.tsx';
import { LightRig } from '../../models3d/LightRig.tsx';
import { Model } from '../../models3d/parts/Model.tsx';
import type { Triple } from '../../models3d/parts/part.ts';
import { Rock } from '../../models3d/props/Props.tsx';
import { Tree } from '../../models3d/props/Tree.tsx';
import { RobotModel } from '../../models3d/robot/RobotModel.tsx';
import { SceneCamera, SceneContactShadows } from '../../models3d/SceneResolution.tsx';
import { SkyDome } from '../../models3d/SkyDome.tsx';
import { contactShadowResolution } from '../../models3d/scene-quality.ts';
import { WORLDS } from '../../models3d/worlds.ts';
import type { StoryAct } from './acts.ts';
import { BED, MORNING_CLOUD, TERRACE } from './models/bedroom.ts';

const CLOUDS: readonly Triple[] = [
  [-5, 3.2, -4],
  [4.5, 4, -5],
  [-1, 5, -7],
];

const StoryBedroomScene = () => (
  <>
    <Model parts={TERRACE} receiveShadow />
    <group position={[0, 0, 0.2]}>
      <Model parts={BED} receiveShadow />
      <RobotModel position={[-0.55, 0.58, 0]} facing={1.5} scale={0.92} />
    </group>
    <Tree position={[-2.6, 0.05, 1.8]} variant={1} scale={0.8} />
    {CLOUDS.map((at) => (
      <Floating key={at[0]} position={at} speed={0.5} rise={0.7}>
        <Model parts={MORNING_CLOUD} castShadow={false} />
      </Floating>
    ))}
  </>
);

const StoryEmptyBoardScene = () => (
  <>
    <Chessboard />
    <RobotModel position={[-2.5, 0.1, 2.5]} facing={-2.3} />
    <Rock position={[-4.9, 0, 3]} scale={0.8} />
    <Rock position={[5, 0, -3.4]} scale={1.1} />
  </>
);

const StorySoldiersScene = () => (
  <>
    <Chessboard />
    <ChessPiece type="pawn" tone="light" position={[1.4, 0.12, 2.6]} glow />
    <ChessPiece type="pawn" tone="dark" position={[2.6, 0.12, 2.6]} glow />
    <RobotModel position={[-0.5, 0.1, 0.4]} facing={1.2} />
    <Tree position={[5, 0, -3.4]} variant={2} scale={1.2} />
    <Tree position={[6.2, 0, -1.5]} variant={0} scale={1} />
    <Tree position={[5.6, 0, 0.6]} variant={1} scale={1.1} />
    <Tree position={[-5.4, 0, 3.4]} variant={0} scale={0.9} />
    <Rock position={[4.8, 0, 3.6]} scale={0.9} />
  </>
);

const SCENES: Readonly<Record<StoryAct['id'], () => ReactNode>> = {
  s1: StoryBedroomScene,
  s2: StoryEmptyBoardScene,
  s3: StorySoldiersScene,
};

/** The bed stands high over the land. */
const GROUND = { s1: -0.9, s2: -0.36, s3: -0.36 } as const;

/** The part of the picture in which all who speak stay, however far it turns. */
const SPEAKERS = { from: 0.26, to: 0.8 };
/** Three need more room at the sides than Bexi alone. */
const SLIM = { s1: 2.4, s2: 2.4, s3: 1.25 } as const;

/** One act's small stage, which turns slowly; the child may turn it, too. */
export function StoryStage({ scene }: { scene: StoryAct }) {
  const isStill = useReducedMotion();
  useFreeRoom({ ...SPEAKERS, slim: SLIM[scene.id] });
  const Scene = SCENES[scene.id];
  return (
    <>
      <SceneCamera position={scene.camera} fov={42} />
      <OrbitControls
        target={[...scene.target]}
        enablePan={false}
        minDistance={4}
        maxDistance={12}
        maxPolarAngle={Math.PI / 2.15}
        autoRotate={!isStill}
        autoRotateSpeed={0.35}
      />
      <color attach="background" args={[scene.fog]} />
      <fog attach="fog" args={[scene.fog, 14, 34]} />
      <SkyDome top={scene.sky} horizon={scene.fog} land={scene.sky} />
      <LightRig light={scene.light} reach={10} />
      <Ground height={GROUND[scene.id]} radius={40} {...WORLDS.forest.ground} />
      <Scene />
      <SceneContactShadows
        position={[0, -0.18, 0]}
        opacity={0.5}
        scale={24}
        blur={2.4}
        far={6}
        resolution={contactShadowResolution}
        frames={1}
      />
    </>
  );
}
