import type { BilingualText } from '../../kit/text.ts';
import type { SceneryKind } from '../../models3d/decor/standing.ts';
import type { Part } from '../../models3d/parts/part.ts';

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
