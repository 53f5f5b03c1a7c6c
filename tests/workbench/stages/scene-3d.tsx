import { OrbitControls } from '@react-three/drei';
import { Canvas, useFrame } from '@react-three/fiber';
import { type ReactNode, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { ISLAND_FLAGS } from '../../../src/action3d/island/rules.ts';
import { IslandScene } from '../../../src/action3d/island/scene/IslandScene.tsx';
import { createIslandWorld } from '../../../src/action3d/island/state.ts';
import { ALL_LEVELS } from '../../../src/adventure3d/levels/catalogue.ts';
import { computeLevelStatus } from '../../../src/adventure3d/progress.ts';
import { startWalk, WALK_FLAGS } from '../../../src/adventure3d/road/rules.ts';
import { RoadScene } from '../../../src/adventure3d/road/scene/RoadScene.tsx';
import { ArenaScene } from '../../../src/fights3d/arena/ArenaScene.tsx';
import { ARENA_BOSSES } from '../../../src/fights3d/arena/bosses.ts';
import { ARENA_FLAGS } from '../../../src/fights3d/arena/rules.ts';
import { newArenaState } from '../../../src/fights3d/arena/state.ts';
import { LaneFightScene } from '../../../src/fights3d/lane/LaneFightScene.tsx';
import { LANE_FLAGS } from '../../../src/fights3d/lane/rules.ts';
import { LANE_SKINS } from '../../../src/fights3d/lane/skins.ts';
import { createLaneFightState } from '../../../src/fights3d/lane/state.ts';
import { TURRET_LEVELS } from '../../../src/fights3d/turret/levels.ts';
import { createTurretFightState } from '../../../src/fights3d/turret/state.ts';
import { TurretScene } from '../../../src/fights3d/turret/TurretScene.tsx';
import { heldFlags } from '../../../src/gamekit/held-flags.ts';
import { ContactDiscs } from '../../../src/models3d/ContactDiscs.tsx';
import { Chessboard } from '../../../src/models3d/chess/Chessboard.tsx';
import { ChessPiece } from '../../../src/models3d/chess/ChessPiece.tsx';
import { Ground } from '../../../src/models3d/Ground.tsx';
import { LightRig } from '../../../src/models3d/LightRig.tsx';
import { DAYLIGHT } from '../../../src/models3d/light.ts';
import { ModelInstances } from '../../../src/models3d/parts/ModelInstances.tsx';
import { GoalArrow } from '../../../src/models3d/props/GoalArrow.tsx';
import { Meadow } from '../../../src/models3d/props/Meadow.tsx';
import { treePlaces } from '../../../src/models3d/props/meadow.ts';
import { TileProp } from '../../../src/models3d/props/TileProp.tsx';
import { TREES } from '../../../src/models3d/props/trees.ts';
import { RobotModel } from '../../../src/models3d/robot/RobotModel.tsx';
import {
  SceneCamera,
  SceneContactShadows,
  SceneResolution,
} from '../../../src/models3d/SceneResolution.tsx';
import { SkyDome } from '../../../src/models3d/SkyDome.tsx';
import { contactShadowResolution, sceneCanvasProps } from '../../../src/models3d/scene-quality.ts';
import '../picture-quality.ts';

const SIZE = { width: 8, height: 6 };
const OBSTACLES = ['tree', 'rock', 'wall', 'water', 'bush', 'crystal', 'mushroom', 'house'];

const WOODS = treePlaces(24, 4.5, 14).map(({ at: [x, , z], scale }) => ({
  at: [x, 0, z] as const,
  scale,
}));
const UNDER_WOODS = WOODS.map(({ at: [x, , z], scale }) => ({
  at: [x, 0.01, z] as const,
  scale: 0.85 * scale,
}));

const ISLAND = { world: createIslandWorld(), input: heldFlags(ISLAND_FLAGS) };

/** The fullest stretch of the adventure's road: everything behind is done, sweets all around. */
const ROAD = (() => {
  const done = ALL_LEVELS.slice(0, 22).map(({ id }) => id);
  const near = ALL_LEVELS[22]!;
  return { walker: startWalk(near.node), near, road: computeLevelStatus(new Set(done)) };
})();
const WALK_INPUT = heldFlags(WALK_FLAGS);

/** The last fight, with four friends and the boss's twin. */
const ARENA = {
  config: ARENA_BOSSES['c8-shadow']!,
  state: { ...newArenaState(ARENA_BOSSES['c8-shadow']!), phase2: true, splitT: 7 },
  input: heldFlags(ARENA_FLAGS),
};
const LANE = {
  g: createLaneFightState(),
  input: heldFlags(LANE_FLAGS),
  skin: LANE_SKINS['c6-guards']!,
};
/** As many bots as can be on their way. */
const TURRET = createTurretFightState();
TURRET.bots.forEach((bot, index) => {
  Object.assign(bot, { alive: true, lane: index % 3, dist: 4 + 0.6 * index });
});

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
  horizon: (
    <>
      <SceneCamera position={[0, 1.6, 7]} fov={50} />
      <fog attach="fog" args={['#cdeccf', 16, 48]} />
      <SkyDome top="#5cc0f0" horizon="#cdeccf" land="#5cb36a" />
      <LightRig light={DAYLIGHT} reach={12} />
      <Ground radius={60} color="#5cb36a" patch="#84cd74" flowers={['#fff7d6', '#ffb3cf']} />
      <ModelInstances parts={TREES[1]!} places={WOODS} />
      <ContactDiscs places={UNDER_WOODS} />
      <RobotModel facing={Math.PI - 0.3} />
    </>
  ),
  road: (
    <>
      <SceneCamera position={[ROAD.walker.x, 7.2, ROAD.walker.z + 9.5]} fov={46} />
      <RoadScene
        {...ROAD}
        input={WALK_INPUT}
        region={1}
        onNear={() => {}}
        onEvent={() => {}}
        onEnter={() => {}}
      />
    </>
  ),
  island: (
    <>
      <SceneCamera position={[0, 7.5, 14]} fov={48} />
      <IslandScene {...ISLAND} snapshot={ISLAND.world} onEvents={() => {}} />
    </>
  ),
  arena: (
    <>
      <SceneCamera position={[0, 6, 10]} fov={50} />
      <ArenaScene {...ARENA} waits={false} onFrame={() => {}} />
    </>
  ),
  lane: (
    <>
      <SceneCamera position={[0, 6, 11]} fov={52} />
      <LaneFightScene {...LANE} alerted={false} waits={false} onFrame={() => {}} />
    </>
  ),
  turret: (
    <>
      <SceneCamera position={[0, 10.5, 10.2]} fov={55} />
      <TurretScene
        config={TURRET_LEVELS['c7-turret']!}
        g={TURRET}
        waits={false}
        onFrame={() => {}}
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
