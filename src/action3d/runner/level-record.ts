import type { BilingualText } from '../../kit/text.ts';
import type { AdventureTheme } from '../../models3d/adventure-theme.ts';
import type { CritterKind } from '../../models3d/critters/kinds.ts';
import type { SceneryKind } from '../../models3d/decor/standing.ts';
import type { Part } from '../../models3d/parts/part.ts';

export type RunnerThemeId = Exclude<AdventureTheme, 'forest' | 'trash'>;
export type RunnerMode = 'run' | 'autoRun' | 'swim' | 'jetpack' | 'drive';
export type RunnerVehicle = 'kart' | 'cart' | 'sled' | 'hover';

interface Spot {
  readonly x: number;
  readonly z: number;
}

/**
 * One run. The road leads towards negative z and is 11 wide; x points to the player's right, and the
 * road's top is at height 0. The player starts at z 6.
 */
export interface RunnerLevelConfig {
  readonly id: string;
  readonly theme: RunnerThemeId;
  /** On foot if missing. */
  readonly mode?: RunnerMode;
  readonly vehicle?: RunnerVehicle;
  /** The speed at which it first moves by itself; ignored on foot and when driving. */
  readonly speed?: number;
  /** The theme's if missing. */
  readonly fog?: readonly [near: number, far: number];
  readonly chapterLabel: BilingualText;
  readonly title: BilingualText;
  readonly intro: BilingualText;
  readonly endZ: number;
  /** Where the road is missing, from the start towards the finish. */
  readonly pits: readonly (readonly [near: number, far: number])[];
  /** Floors across the whole road: their middle, their top and their length. */
  readonly platforms: readonly { readonly z: number; readonly y: number; readonly w: number }[];
  readonly coins: readonly (Spot & { readonly y: number })[];
  readonly rescues: readonly Spot[];
  /** Those that are not "melee" stand and shoot. */
  readonly enemies: readonly (Spot & { readonly y?: number; readonly kind?: 'melee' })[];
  readonly gate?: { readonly z: number };
  readonly checkpoints: readonly number[];
  readonly enemyKind: CritterKind;
  readonly rescueKind: CritterKind;
  readonly boss: {
    readonly kind: CritterKind;
    readonly hp: number;
    readonly name: BilingualText;
    readonly taunt: BilingualText;
    readonly scale?: number;
  };
  readonly weapons: readonly ('gun' | 'knife')[];
  readonly winText: BilingualText;
  readonly coinLabel: BilingualText;
  readonly own?: RunnerOwn;
}

/** The models of everyone on a run, and of its coins. */
export interface RunnerFigures {
  readonly coin: readonly Part[];
  readonly enemy: readonly Part[];
  /** Cage by cage. */
  readonly captives: readonly (readonly Part[])[];
  readonly friend: readonly Part[];
  readonly boss: readonly Part[];
}

/** One thing beside the road. */
export type Placed = readonly [x: number, z: number, scale: number, height?: number];
export type DecorRow = readonly [kind: SceneryKind, places: readonly Placed[]];

/** What a level shows and says in its own way, where all others are alike. */
export interface RunnerOwn {
  readonly characterKey: 'bexi3d:candyChar';
  readonly signs: Readonly<Record<'coin' | 'freed' | 'boss' | 'gate', string>>;
  readonly figures: RunnerFigures;
  readonly decor: readonly DecorRow[];

  /** The only gear there is, in the order in which it is named. */
  readonly gear: readonly string[];
  readonly examples: readonly string[];
  readonly replies: {
    readonly gun: (ammo: number) => BilingualText;
    readonly open: BilingualText;
    readonly friend: BilingualText;
  };
  readonly hints: Readonly<Record<'gate' | 'boss' | 'gun', BilingualText>>;

  readonly freedLabel: BilingualText;
  readonly introTitle: BilingualText;
  readonly lostText: BilingualText;
  readonly wonTitle: BilingualText;
  readonly freedToo: (count: number) => BilingualText;
  /** The last words on the card after a win. */
  readonly farewell: BilingualText;
}

export const runnerMode = ({ mode = 'run' }: RunnerLevelConfig): RunnerMode => mode;

/** Whether the runner can stay off the ground as long as it likes, and is chased there. */
export const isFlyingMode = (mode: RunnerMode): boolean => mode === 'swim' || mode === 'jetpack';

export const hasKnives = ({ weapons }: RunnerLevelConfig): boolean => weapons.includes('knife');
