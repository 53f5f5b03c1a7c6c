import type { IslandBoulder, IslandClam, IslandCrab, IslandGate, Spot } from './state.ts';

/** Where everything lies when nobody has been on the island yet. */

/** The hero can't get further from the middle than this. */
export const ISLAND_EDGE = 25;

export const HERO_START: Spot = { x: 0, z: 4 };

/** Each clam lies in the same place as the line it holds. */
export const ISLAND_CLAMS: readonly Omit<IslandClam, 'open'>[] = [
  { id: 'clam1', pos: { x: 6, z: 3 }, facing: 2.4 },
  { id: 'clam2', pos: { x: 8, z: -9 }, facing: 0.6 },
  { id: 'clam3', pos: { x: -3, z: -15 }, facing: 3.4 },
  { id: 'clam4', pos: { x: -11, z: 2 }, facing: 1.2 },
];

export const ISLAND_CRABS: readonly Pick<IslandCrab, 'id' | 'home' | 'dir' | 't'>[] = [
  { id: 'crab1', home: { x: 4, z: -13 }, dir: 0, t: 0 },
  { id: 'crab2', home: { x: -9, z: -5 }, dir: 2, t: 1.3 },
  { id: 'crab3', home: { x: 14, z: -3 }, dir: 4, t: 2.1 },
];

export const ISLAND_BOULDERS: readonly Readonly<IslandBoulder>[] = [
  { id: 'boulder1', pos: { x: -7, z: -10 }, hp: 3, r: 1.3, h: 2.8 },
];

export const ISLAND_GATES: readonly Omit<IslandGate, 'open'>[] = [
  { id: 'gate1', pos: { x: -16, z: -17 }, facing: Math.PI / 4 },
];

export interface IslandObstacle {
  readonly id: string;
  readonly pos: Spot;
  readonly r: number;
  readonly kind: 'palm' | 'rock' | 'chest' | 'sign';
}

/** They stop the hero and arrows. */
export const ISLAND_OBSTACLES: readonly IslandObstacle[] = [
  { id: 'palm1', pos: { x: 5, z: 7 }, r: 0.5, kind: 'palm' },
  { id: 'palm2', pos: { x: -6, z: 6 }, r: 0.5, kind: 'palm' },
  { id: 'palm3', pos: { x: 11, z: -1 }, r: 0.5, kind: 'palm' },
  { id: 'palm4', pos: { x: -12, z: -8 }, r: 0.5, kind: 'palm' },
  { id: 'palm5', pos: { x: 16, z: -11 }, r: 0.5, kind: 'palm' },
  { id: 'palm6', pos: { x: -4, z: -6 }, r: 0.5, kind: 'palm' },
  { id: 'palm7', pos: { x: 7.5, z: -20.5 }, r: 0.5, kind: 'palm' },
  { id: 'rock1', pos: { x: 9, z: -14 }, r: 0.7, kind: 'rock' },
  { id: 'rock2', pos: { x: -15, z: -2 }, r: 0.8, kind: 'rock' },
  { id: 'rock3', pos: { x: 2, z: -9 }, r: 0.55, kind: 'rock' },
  { id: 'chest', pos: { x: 15, z: -18 }, r: 0.8, kind: 'chest' },
  { id: 'sign', pos: { x: -1.6, z: 1.5 }, r: 0.3, kind: 'sign' },
];

/** A raised block: half its width, half its depth, and its height. */
export interface IslandTerrace {
  readonly id: string;
  readonly pos: Spot;
  readonly hw: number;
  readonly hd: number;
  readonly h: number;
}

/** They carry the hero and stop it at their sides. Arrows pass through. */
export const ISLAND_TERRACES: readonly IslandTerrace[] = [
  { id: 'step1', pos: { x: 3.5, z: -21 }, hw: 1.4, hd: 1.4, h: 1.1 },
  { id: 'step2', pos: { x: 1.8, z: -23 }, hw: 1.4, hd: 1.2, h: 2.2 },
  { id: 'cliff', pos: { x: -0.5, z: -21.5 }, hw: 2.2, hd: 2, h: 3.4 },
  { id: 'ledge', pos: { x: 12, z: -16 }, hw: 1.6, hd: 1.3, h: 1.8 },
];
