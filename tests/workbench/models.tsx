import type { ReactNode } from 'react';
import { ACCESSORIES, BODY_SHAPES, EXPRESSIONS } from '../../src/looks/robot-choices.ts';
import {
  DEFAULT_ROBOT_CUSTOMIZATION,
  type RobotCustomization,
} from '../../src/looks/robot-customization.ts';
import { ADVENTURE_THEMES } from '../../src/models3d/adventure-theme.ts';
import { Chessboard } from '../../src/models3d/chess/Chessboard.tsx';
import { ChessPiece } from '../../src/models3d/chess/ChessPiece.tsx';
import { CHESS_PIECES } from '../../src/models3d/chess/pieces.ts';
import { Cage } from '../../src/models3d/critters/Cage.tsx';
import { Critter } from '../../src/models3d/critters/Critter.tsx';
import { CRITTER_KINDS, FRIENDLY_KINDS } from '../../src/models3d/critters/kinds.ts';
import { createHeroAnim, type HeroAnimState } from '../../src/models3d/hero/anim.ts';
import { HeroModel } from '../../src/models3d/hero/HeroModel.tsx';
import { DEFAULT_HERO_LOOK, HERO_HATS, type HeroLook } from '../../src/models3d/hero/look.ts';
import { ThemeCollectible, ThemeDropSpot } from '../../src/models3d/pickups/Pickups.tsx';
import { GoalArrow } from '../../src/models3d/props/GoalArrow.tsx';
import { Meadow } from '../../src/models3d/props/Meadow.tsx';
import { CrumpledPaper } from '../../src/models3d/props/Props.tsx';
import { TileProp, TileProps } from '../../src/models3d/props/TileProp.tsx';
import { TrashBin } from '../../src/models3d/props/TrashBin.tsx';
import { Tree } from '../../src/models3d/props/Tree.tsx';
import { RobotFigure } from '../../src/models3d/robot/RobotModel.tsx';
import { DECOR_MODELS } from './decor-models.tsx';
import { ISLAND_MODELS } from './island-models.tsx';
import { PICTURE } from './picture.ts';

const robot = (look: Partial<RobotCustomization>) => (
  <RobotFigure look={{ ...DEFAULT_ROBOT_CUSTOMIZATION, ...look }} />
);
const robots = (field: keyof RobotCustomization, table: readonly { readonly id: string }[]) =>
  Object.fromEntries(
    table.map(({ id }): [string, ReactNode] => [`robot ${field} ${id}`, robot({ [field]: id })]),
  );

const chess = Object.entries(CHESS_PIECES).flatMap(([tone, pieces]) =>
  Object.keys(pieces).map((type): [string, ReactNode] => [
    `chess ${tone} ${type}`,
    <ChessPiece key={type} type={type} tone={tone} />,
  ]),
);

const KINDS = ['tree', 'rock', 'wall', 'water', 'bush', 'crystal', 'mushroom', 'house'];
const props = KINDS.map((kind): [string, ReactNode] => [
  `prop ${kind}`,
  <TileProp key={kind} kind={kind} position={[0, 0, 0]} />,
]);

const HERE = ['wall', 'water', 'rock'].map((kind, index) => ({
  kind,
  position: [index - 1, 0, 0] as const,
}));
const tiles = ADVENTURE_THEMES.map((theme): [string, ReactNode] => [
  `tiles ${theme}`,
  <TileProps key={theme} tiles={HERE} theme={theme} />,
]);

const critters = CRITTER_KINDS.flatMap((kind) =>
  (FRIENDLY_KINDS.includes(kind) ? ['happy'] : ['angry', 'happy']).map(
    (mood): [string, ReactNode] => [
      `critter ${mood} ${kind}`,
      <Critter key={kind} kind={kind} mood={mood} />,
    ],
  ),
);

const pickups = ADVENTURE_THEMES.filter((theme) => theme !== 'forest' && theme !== 'trash').flatMap(
  (theme): [string, ReactNode][] => [
    [`pickup ${theme}`, <ThemeCollectible key={theme} theme={theme} />],
    [`drop spot ${theme} empty`, <ThemeDropSpot key={theme} theme={theme} filled={false} />],
    [`drop spot ${theme} filled`, <ThemeDropSpot key={theme} theme={theme} filled />],
  ],
);

const hero = (look: Partial<HeroLook>, anim: Partial<HeroAnimState> = {}) => (
  <HeroModel
    look={{ ...DEFAULT_HERO_LOOK, ...look }}
    anim={{ current: { ...createHeroAnim(), yaw: 0, ...anim } }}
  />
);
const heroes: Readonly<Record<string, ReactNode>> = {
  ...Object.fromEntries(HERO_HATS.map(({ id }) => [`hero hat ${id}`, hero({ hat: id })])),
  'hero runs': hero({ body: '#ff6b6b' }, { run: 1, t: 0.1 }),
  'hero jumps': hero({ body: '#2dd4a7' }, { air: true, vy: 4 }),
  'hero flips': hero({ body: '#9b7bff' }, { air: true, vy: 2, flip: 0.4 }),
  'hero slides': hero({ body: '#f8fafc' }, { slide: 1 }),
  'hero spins': hero({ body: '#ff9f43' }, { spin: 0.5 }),
};

/** What the `models` stage shows, by name. A new model is a line here. */
export const MODELS: Readonly<Record<string, ReactNode>> = {
  ...robots('bodyShape', BODY_SHAPES),
  ...robots('expression', EXPRESSIONS),
  ...robots('accessory', ACCESSORIES),
  'robot photo': robot({ facePhoto: PICTURE }),
  'robot photo shaded': robot({ facePhoto: PICTURE, accessory: 'sunglasses' }),
  'robot full photo': robot({ facePhoto: PICTURE, photoMode: 'full' }),
  'robot name': robot({ robotName: 'بکسی Bexi', bodyTint: '#a855f7', wheelColor: '#dc2626' }),
  ...Object.fromEntries(
    BODY_SHAPES.map(({ id }) => [
      `robot painted ${id}`,
      robot({ bodyShape: id, bodyTexture: PICTURE }),
    ]),
  ),
  ...Object.fromEntries(chess),
  ...Object.fromEntries(props),
  ...Object.fromEntries(tiles),
  'prop tree leafy': <Tree variant={1} />,
  'prop tree slim': <Tree variant={2} />,
  'prop paper': <CrumpledPaper />,
  'prop bin': <TrashBin />,
  ...Object.fromEntries(critters),
  ...Object.fromEntries(
    FRIENDLY_KINDS.map((kind) => [
      `critter aglow ${kind}`,
      <Critter key={kind} kind={kind} glow />,
    ]),
  ),
  ...heroes,
  ...Object.fromEntries(pickups),
  'cage ': (
    <>
      <Cage freed={false} />
      <Critter kind="duck" />
    </>
  ),
  ...DECOR_MODELS,
  ...ISLAND_MODELS,
  'prop arrow': <GoalArrow position={[0, 0.5, 0]} />,
  meadow: <Meadow />,
  'chess board': (
    <group position-y={0.35}>
      <Chessboard width={6} height={4} highlight={{ x: 4, z: 2 }} />
    </group>
  ),
};
