import { useFrame } from '@react-three/fiber';
import { useMemo, useRef, useState } from 'react';
import { Color, type Fog, Vector3 } from 'three';
import { stepFrame } from '../../../gamekit/frame-steps.ts';
import { GoalLight } from '../../../gamekit/GoalLight.tsx';
import type { HeldFlags } from '../../../gamekit/held-flags.ts';
import { LightRig } from '../../../models3d/LightRig.tsx';
import type { Light } from '../../../models3d/light.ts';
import { WORLDS } from '../../../models3d/worlds.ts';
import { ALL_LEVELS } from '../../levels/all-levels.ts';
import { BRIDGES, CHAPTER_SEGMENTS } from '../../levels/chapters.ts';
import type { AdventureLevel } from '../../levels/level.ts';
import type { RoadStatus } from '../open-levels.ts';
import { levelAt, stepWalk, type WalkEvent, type Walker, type WalkFlag } from '../rules.ts';
import { RoadLand, RoadWater } from './Land.tsx';
import { Pads } from './Pads.tsx';
import { Road } from './Road.tsx';
import { Scenery } from './Scenery.tsx';
import { isInStretch, type Stretch, stretchAt } from './stretch.ts';
import { WalkingRobot } from './WalkingRobot.tsx';

const LIGHT: Light = {
  sun: '#fff1cf',
  sunPower: 1.55,
  sunFrom: [8, 13, 6],
  sky: '#fff6da',
  ground: '#3f6a3f',
  skyPower: 0.75,
  fillPower: 0.5,
  tint: 0.35,
};

interface RoadSceneProps {
  /** Stepped in place, frame by frame. */
  walker: Walker;
  input: HeldFlags<WalkFlag>;
  road: RoadStatus;
  /** The furthest region that the child has come to; what lies beyond shows no levels yet. */
  region: number;
  /** The level on whose pad the robot stands. */
  near: AdventureLevel | undefined;
  onNear: (level: AdventureLevel | undefined) => void;
  onEvent: (event: WalkEvent) => void;
  onEnter: () => void;
}

export function RoadScene({
  walker,
  input,
  road,
  region,
  near,
  onNear,
  onEvent,
  onEnter,
}: RoadSceneProps) {
  const robotAt = useMemo(() => new Vector3(walker.x, 0, walker.z), [walker]);
  const [stretch, setStretch] = useState<Stretch>(() => stretchAt(walker.z));
  const chapters = region + 1;
  const wasEntering = useRef(false);
  const pads = useMemo(
    () =>
      ALL_LEVELS.filter(
        ({ chapter, node }) => chapter <= chapters && isInStretch(node.z, stretch),
      ).map((level) => ({ level, status: road.status.get(level.id)! })),
    [chapters, stretch, road],
  );
  const walkable = useMemo(
    () => road.enterable.filter(({ chapter }) => chapter <= chapters),
    [chapters, road],
  );

  useFrame((_, delta) => {
    const events: WalkEvent[] = [];
    stepFrame(delta, (dt) => {
      events.push(...stepWalk(walker, input.held, dt, road.bridgeOpen));
    });
    const isEntering = input.held.enter && !wasEntering.current;
    wasEntering.current = input.held.enter;
    input.seen();
    robotAt.set(walker.x, 0, walker.z);

    const reached = levelAt(walker, walkable);
    if (reached !== near) onNear(reached);
    const next = stretchAt(walker.z);
    if (next.near !== stretch.near) setStretch(next);
    events.forEach(onEvent);
    if (isEntering) onEnter();
  });

  return (
    <>
      <Air walker={walker} />
      <LightRig light={LIGHT} target={robotAt} reach={22} />
      <RoadWater />
      {CHAPTER_SEGMENTS.map(
        ({ zStart, zEnd }, index) =>
          zEnd <= stretch.near + 6 &&
          zStart >= stretch.far - 6 && <RoadLand key={zStart} index={index} />,
      )}
      <Road region={region} />
      <Scenery chapters={chapters} stretch={stretch} walker={walker} />
      <Pads pads={pads} near={near} walker={walker} />
      {road.next !== near && <NextGoal level={road.next} chapters={chapters} />}
      <WalkingRobot walker={walker} />
    </>
  );
}

/** Lights up the next level or, while that is hidden beyond a river, the bridge to it. */
function NextGoal({ level, chapters }: { level: AdventureLevel | undefined; chapters: number }) {
  if (!level) return null;
  const isHidden = level.chapter > chapters;
  return (
    <group position-y={0.16}>
      {isHidden ? (
        <GoalLight at={{ x: 0, z: BRIDGES[level.chapter - 2]!.z }} />
      ) : (
        <GoalLight at={level.node} width={level.boss ? 1.45 : 1.1} />
      )}
    </group>
  );
}

const FOG = { near: 22, far: 64 };
/** How far from a bridge's middle the haze is that of one land alone. */
const CHANGE = 7;

const HAZES = CHAPTER_SEGMENTS.map(({ theme }) => new Color(WORLDS[theme].haze));

/** The haze of the land in which the robot is; on a bridge it is between two. */
function mixHaze(haze: Color, z: number): void {
  haze.copy(HAZES[0]!);
  BRIDGES.forEach((bridge, index) => {
    const crossed = (bridge.z + CHANGE - z) / (2 * CHANGE);
    haze.lerp(HAZES[index + 1]!, Math.min(1, Math.max(0, crossed)));
  });
}

/** The camera looks down, so there is no sky: the road ends in haze. */
function Air({ walker }: { walker: Walker }) {
  const start = useMemo(() => {
    const haze = new Color();
    mixHaze(haze, walker.z);
    return haze;
  }, [walker]);
  useFrame(({ scene }) => {
    const fog = scene.fog as Fog;
    mixHaze(fog.color, walker.z);
    (scene.background as Color).copy(fog.color);
  });
  return (
    <>
      <color attach="background" args={[start]} />
      <fog attach="fog" args={[start, FOG.near, FOG.far]} />
    </>
  );
}
