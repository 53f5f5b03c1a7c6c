/*
 * Draws the map under construction as a 3D scene, from sky and fog down to tiles, targets, chess
 * pieces and the robot at its start. It keeps no state and reports nothing back: the map and the
 * pointed square arrive as props. Marker, targets, pieces and robot get their places from one
 * `placeOf`, made from the size of the map, so they stay in line when the board is resized. The
 * colours follow from the theme by way of `airOf`, with the time fixed to day.
 */
import { useMemo } from 'react';
import type { GridPos } from '../../engine/world-config.ts';
import { Chessboard } from '../../models3d/chess/Chessboard.tsx';
import { ChessPiece } from '../../models3d/chess/ChessPiece.tsx';
import { LightRig } from '../../models3d/LightRig.tsx';
import { DAYLIGHT, type Light } from '../../models3d/light.ts';
import { Model } from '../../models3d/parts/Model.tsx';
import type { Part } from '../../models3d/parts/part.ts';
import { TileProps } from '../../models3d/props/TileProp.tsx';
import { RobotModel } from '../../models3d/robot/RobotModel.tsx';
import { SceneContactShadows } from '../../models3d/SceneResolution.tsx';
import { SkyDome } from '../../models3d/SkyDome.tsx';
import { contactShadowResolution } from '../../models3d/scene-quality.ts';
import { type PuzzleMap, placedCells } from '../levels/level.ts';
import { SLOTS } from '../puzzle/models/slots.ts';
import { DIRECTION_YAW } from '../puzzle/robot-anim.ts';
import { boardHalf, boardTiles, cellPlace } from '../puzzle/scene/board-place.ts';
import { ForwardArrow } from '../puzzle/scene/ForwardArrow.tsx';
import { Surroundings } from '../puzzle/scene/Surroundings.tsx';
import { airOf, isSkyless } from '../scene-dressing/day-and-night.ts';

const LIGHT: Light = { ...DAYLIGHT, sunFrom: [8, 12, 5] };

/** Lies over the square that the child points at. */
const POINTED: readonly Part[] = [
  { box: [0.98, 0.2, 0.98], at: [0, -0.09, 0], color: '#a7f3d0', glow: 0.5, glowColor: '#34d399' },
];
/**
 * The quarter turn about the x axis lays the ring flat around the robot's feet.
 */
const START_RING: readonly Part[] = [
  { ring: [0.55, 0.03], turn: [Math.PI / 2, 0, 0], color: '#22d3ee', glow: 0.6 },
];

interface MapSceneProps {
  map: PuzzleMap;
  /**
   * Null while no square is pointed at; then no marker is drawn.
   */
  pointed: GridPos | null;
}

/** The map as it is being built, in the world in which it is played. */
export function MapMakerScene({ map, pointed }: MapSceneProps) {
  // A new map from `emptyCustomMap` has no theme, so it is shown as forest.
  const { width, height, robot, theme = 'forest' } = map;
  const placeOf = cellPlace(boardHalf(map));
  const { sky, haze, far, shade, board } = useMemo(() => airOf(theme, 'day'), [theme]);
  // Every move of the pointer renders this again; the memo keeps the same light object until the
  // theme brings another shade.
  const light = useMemo(() => ({ ...LIGHT, ground: shade }), [shade]);
  // The same list while only the pointer moves, or all tiles would be rebuilt.
  const tiles = useMemo(() => boardTiles(map), [map]);
  return (
    <>
      <fog attach="fog" args={[haze, 28, 70]} />
      <SkyDome top={sky} horizon={haze} land={far} bare={isSkyless(theme)} />
      <LightRig light={light} reach={16} />
      <Surroundings width={width} height={height} theme={theme} />
      <Chessboard width={width} height={height} colors={board} />
      {pointed && <Model parts={POINTED} position={placeOf(pointed)} castShadow={false} />}
      <TileProps tiles={tiles} theme={theme} />
      {placedCells(map).map(({ x, y, cell: { kind, pieceType, tone } }) => {
        // There is one cell for each square, so its coordinates serve as the key. Kinds other than
        // target and piece end in `false`, which React draws as nothing.
        const place = placeOf({ x, y });
        if (kind === 'target') {
          return <Model key={`${x},${y}`} parts={SLOTS.free} position={place} castShadow={false} />;
        }
        // Light pieces stand unturned and dark ones are turned by half a circle, so the two
        // colours face opposite ways. Type and tone are optional in a stored cell, hence the
        // fallbacks.
        return (
          kind === 'piece' && (
            <group key={`${x},${y}`} position={place} rotation-y={tone === 'light' ? 0 : Math.PI}>
              <ChessPiece type={pieceType ?? ''} tone={tone ?? 'dark'} position={[0, 0.12, 0]} />
            </group>
          )
        );
      })}
      <group position={placeOf(robot)} rotation-y={DIRECTION_YAW[robot.dir]}>
        <Model parts={START_RING} position-y={0.03} />
        <ForwardArrow />
        <RobotModel position={[0, 0.08, 0]} />
      </group>
      <SceneContactShadows
        // They ground the board on the meadow, so only a board of another size redraws them.
        key={`${width} ${height}`}
        frames={1}
        position={[0, -0.05, 0]}
        opacity={0.5}
        scale={Math.max(20, 2 * width)}
        blur={2.2}
        far={6}
        resolution={contactShadowResolution}
      />
    </>
  );
}
