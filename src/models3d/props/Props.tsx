import { modelOf } from '../parts/Model.tsx';
import { BUSH, CRUMPLED_PAPER, CRYSTALS, HOUSE, MUSHROOM, ROCK } from './props.ts';
import { WATERS } from './waters.ts';

export const Rock = modelOf(ROCK);
export const Bush = modelOf(BUSH);
export const CrystalCluster = modelOf(CRYSTALS);
export const Mushroom = modelOf(MUSHROOM);
export const CrumpledPaper = modelOf(CRUMPLED_PAPER);
export const House = modelOf(HOUSE);
export const WaterTile = modelOf(WATERS.forest);
