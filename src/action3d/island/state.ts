import type { BilingualText } from '../../kit/text.ts';

/**
 * The state of one visit to the island. Lengths are cells of the world: x to the right, z towards
 * the camera, y up. Times are seconds, angles radians.
 */
export interface IslandWorld {
  readonly hero: IslandHero;
  readonly vars: IslandVars;
  /** `jump` is the only one to gain. */
  readonly abilities: Set<string>;
  /** Before this time the hero may jump `count` times without landing. */
  multiJump: { readonly count: number; readonly until: number };
  /** The collected lines of code, oldest first. */
  readonly program: string[];
  /** What still lies on the island. The first in reach is picked up first. */
  items: IslandItem[];
  readonly clams: readonly IslandClam[];
  readonly crabs: readonly IslandCrab[];
  readonly boulders: readonly IslandBoulder[];
  readonly gates: readonly IslandGate[];
  /** Those in flight. */
  arrows: IslandArrow[];
  /** Since the visit began. */
  time: number;
  /** What has happened since the screen last looked. */
  events: IslandEvent[];
}

/** A place on the ground. */
export interface Spot {
  readonly x: number;
  readonly z: number;
}

export interface IslandHero {
  x: number;
  z: number;
  /** How high its feet are. */
  y: number;
  vx: number;
  vz: number;
  vy: number;
  /** It looks along (sin, cos) of this in x and z. */
  facing: number;
  /** It stands on sand, a terrace or a boulder. */
  ground: boolean;
  /** How often it has jumped since it last landed. */
  jumps: number;
  /** How long it is still thrown back and can't be steered. */
  stun: number;
}

/** The variables of the child's program: arrows left, gems, running speed. */
export interface IslandVars {
  tir: number;
  javaher: number;
  sorat: number;
}

/** What a line of code does when it is picked up. */
export type CodeLineEffect =
  | { readonly kind: 'arrows'; readonly set?: number; readonly add?: number }
  | { readonly kind: 'ability'; readonly ability: string }
  | { readonly kind: 'speed'; readonly value: number }
  | { readonly kind: 'multiJump'; readonly count: number; readonly seconds: number }
  | { readonly kind: 'gate'; readonly gate: string }
  | { readonly kind: 'gems'; readonly add: number };

export type EffectKind = CodeLineEffect['kind'];

/** A line of code that lies on the island. */
export interface IslandItem {
  readonly id: string;
  readonly code: string;
  readonly pos: Spot;
  /** How high it floats; 0 on the sand. */
  y: number;
  /** The clam or boulder that still holds it. */
  lockedIn?: string;
  readonly meaning: BilingualText;
  readonly effect: CodeLineEffect;
}

export interface IslandClam {
  readonly id: string;
  readonly pos: Spot;
  readonly facing: number;
  open: boolean;
}

export interface IslandCrab {
  readonly id: string;
  readonly pos: { x: number; z: number };
  /** It never walks far from here. */
  readonly home: Spot;
  /** It walks along (cos, sin) of this in x and z. */
  dir: number;
  alive: boolean;
  /** Its own clock, so that crabs don't wander in step. */
  t: number;
}

export interface IslandBoulder {
  readonly id: string;
  readonly pos: Spot;
  /** How many arrows it still withstands; broken at 0. */
  hp: number;
  readonly r: number;
  readonly h: number;
}

export interface IslandGate {
  readonly id: string;
  readonly pos: Spot;
  /** It spans (cos, sin) of this in x and z. */
  readonly facing: number;
  open: boolean;
}

export interface IslandArrow {
  x: number;
  z: number;
  readonly y: number;
  readonly dx: number;
  readonly dz: number;
  /** Seconds it still flies. */
  life: number;
}

export type IslandEvent =
  | { readonly kind: 'pickup'; readonly item: IslandItem }
  | { readonly kind: 'clamOpen'; readonly id: string; readonly gem: boolean }
  | { readonly kind: 'crabDown'; readonly id: string }
  | { readonly kind: 'boulderHit'; readonly id: string; readonly hp: number }
  | { readonly kind: 'boulderCrack'; readonly id: string }
  | { readonly kind: 'gateOpen'; readonly id: string }
  | { readonly kind: 'gateLocked'; readonly id: string }
  /** The arrows were spent too early, so the first ones are back in their place. */
  | { readonly kind: 'arrowsBack' }
  | { readonly kind: 'noArrows'; readonly hasTargets: boolean }
  | { readonly kind: 'noJump' }
  | { readonly kind: 'hurt' }
  | { readonly kind: 'edge' };
