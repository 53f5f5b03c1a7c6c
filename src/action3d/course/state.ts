import type {
  Collider,
  KinematicCharacterController,
  RigidBody,
  World,
} from '@dimforge/rapier3d-compat';
import type { HeroAnimState } from '../../models3d/hero/anim.ts';
import type { CourseFlag } from './keys.ts';
import type { CourseDef, CourseItem, CrateKind } from './level-record.ts';
import type { CourseQuestion } from './questions.ts';
import type { CourseSound } from './sounds.ts';
import type { CourseWeapon } from './weapons.ts';

export interface Point {
  x: number;
  y: number;
  z: number;
}

/** Anything that moves; `was` is its place a step ago, for drawing it between two steps. */
export interface Mover {
  readonly pos: Point;
  readonly was: Point;
}

/** Something the hero can touch: its middle, and the radius within which it is touched. */
interface Touch extends Point {
  readonly r: number;
  /** False once it is used up. */
  alive: boolean;
}

export interface Coin extends Touch {
  readonly kind: 'coin';
}

export interface Heart extends Touch {
  readonly kind: 'heart';
}

interface Finish extends Touch {
  readonly kind: 'finish';
}

export interface Pickup extends Touch {
  readonly kind: 'pickup';
  readonly weapon: CourseWeapon;
  readonly floor: number;
}

export interface Checkpoint extends Touch {
  readonly kind: 'checkpoint';
  readonly floor: number;
  readonly collider: Collider;
  isLit: boolean;
}

export interface Spring extends Touch {
  readonly kind: 'spring';
  readonly power: number;
  /** 1 as it throws, then less. */
  compression: number;
}

export interface Crate extends Touch {
  readonly kind: 'crate';
  readonly type: CrateKind;
  readonly size: number;
  readonly body: RigidBody;
  isBroken: boolean;
  wobble: number;
}

/** A bar across the road, to slide under. */
interface Bar extends Touch {
  readonly kind: 'hazard';
  readonly type: 'bar';
  readonly minY: number;
}

/** A barrel or a can on its way down the road. */
export interface Rolling extends Touch, Mover {
  readonly kind: 'hazard';
  readonly type: 'roll' | 'fly';
  readonly from: CourseItem<'barrels'>;
  readonly lane: number;
  /** Which of the drawn instances it is; this decides its colour. */
  readonly slot: number;
  /** It only hits a hero whose head is above this. */
  readonly minY?: number;
  readonly body?: RigidBody;
}

export type Hazard = Bar | Rolling;
export type Piece = Coin | Heart | Finish | Pickup | Checkpoint | Spring | Crate | Hazard;

/** How a piece was hit. */
export type Cause = 'touch' | 'spin' | 'stomp' | 'pound' | 'paint';

export interface Spawner {
  readonly item: CourseItem<'barrels'>;
  /** Seconds until the next one. */
  wait: number;
  spawned: number;
}

export interface Shot extends Mover {
  readonly body: RigidBody;
  /** Which of the drawn instances it is; this decides its colour. */
  readonly slot: number;
  age: number;
}

/** A piece of a broken crate. */
export interface Debris extends Mover {
  readonly body: RigidBody;
  readonly color: string;
  readonly size: number;
  readonly until: number;
}

/** A slab that goes back and forth; its place is the middle of its top. */
export interface MovingPlatform extends Mover {
  readonly item: CourseItem<'platform'>;
  readonly body: RigidBody;
}

/** What is solid. */
export interface Track {
  readonly world: World;
  readonly hero: {
    readonly body: RigidBody;
    readonly collider: Collider;
    readonly controller: KinematicCharacterController;
  };
  readonly platforms: readonly MovingPlatform[];
}

/** What the child has and sees of a run. */
export interface CourseState {
  coins: number;
  hearts: number;
  readonly maxHearts: number;
  weapon: CourseWeapon;
  /** In the order in which they were found. */
  owned: readonly CourseWeapon[];
  /** Where the hero comes back to; null for the start of the level. */
  checkpoint: Readonly<Point> | null;
  question: OpenQuestion | null;
  speech: { readonly text: string; readonly until: number } | null;
  /** `time` is in seconds since the start. */
  finished: { readonly coins: number; readonly time: number } | null;
  started: boolean;
  /** By the clock of the run. */
  startedAt: number;
  /** Whether the child is dressing the hero. */
  customizing: boolean;
  /** Something else lies over the game. */
  paused: boolean;
  /** How often the hearts ran out. */
  deaths: number;
}

export interface OpenQuestion {
  readonly crate: Crate;
  readonly q: CourseQuestion;
  /** The option that was chosen. */
  readonly chosen?: number;
}

/** What the scene shows once and forgets. */
export type CourseEvent =
  | ({ readonly type: 'burst'; readonly color: string; readonly count: number } & Point & {
        readonly speed: number;
        readonly up: number;
      })
  | ({ readonly type: 'ring'; readonly color: string; readonly size: number } & Point)
  | { readonly type: 'sound'; readonly sound: CourseSound; readonly step?: number };

/** The hero; its place is that of its feet. */
export interface CoursePlayerMotion extends Mover {
  vy: number;
  grounded: boolean;
  /** Seconds for which a jump still counts as from the ground. */
  coyote: number;
  /** Seconds for which a press still becomes a jump. */
  buffer: number;
  /** 0 on the ground, 1 after a jump or a bounce, 2 after the one in the air. */
  jumps: number;
  /** Thrown up by a spring, and still rising. */
  isThrown: boolean;
  /** Seconds left of each of these four. */
  slide: number;
  spinCd: number;
  fireCd: number;
  hurt: number;
  /** 1 as the spin begins, 0 when it is over. */
  spin: number;
  pound: boolean;
  flip: number;
  squash: number;
  yaw: number;
  idle: number;
  /** How strongly the camera shakes. */
  shake: number;
  /** The height of the ground it stood on last. */
  floor: number;
  coinStep: number;
}

export type CourseInput = Readonly<Record<CourseFlag, boolean>>;

export interface CourseRun {
  readonly id: number;
  readonly level: CourseDef;
  readonly state: CourseState;
  readonly hero: CoursePlayerMotion;
  readonly anim: HeroAnimState;
  readonly track: Track;
  /** In the order of the level; what rolls and flies comes and goes at the end. */
  readonly pieces: Piece[];
  readonly spawners: readonly Spawner[];
  readonly shots: Shot[];
  readonly debris: Debris[];
  readonly events: CourseEvent[];
  /** What happens later, by the clock of the run. */
  readonly tasks: { readonly at: number; readonly act: () => void }[];
  /** Its physics are gone. */
  isClosed: boolean;
  /** Seconds that this run has been shown. */
  time: number;
  /** The seconds shown since the last step. */
  readonly clock: { left: number };
  previous: CourseInput;
}
