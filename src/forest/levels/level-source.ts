import type { BilingualText } from '../../kit/text.ts';
import type { FlyerKind, SignDiagram, WalkerKind } from './level.ts';

/** A stretch of a level; they are laid out from left to right. Heights are in rows, `n` in columns. */
export type ForestSegment =
  | { readonly t: 'run'; readonly n: number; readonly coins?: boolean }
  | { readonly t: 'gap' | 'mud' | 'ice' | 'train' | 'icicles' | 'spikes'; readonly n: number }
  /** Steps up, or down when negative. */
  | { readonly t: 'stairs' | 'wall'; readonly dh: number }
  /** `n` platforms, each `rise` rows above the one before. */
  | { readonly t: 'platforms'; readonly n: number; readonly rise?: number }
  | { readonly t: 'clouds'; readonly n: number }
  /** With a cliff of `wall` rows behind it. */
  | { readonly t: 'mushroom'; readonly wall?: number }
  /** `current`: 1 flows right, -1 left. */
  | {
      readonly t: 'water';
      readonly n: number;
      readonly current?: number;
      readonly logs?: boolean;
    }
  | { readonly t: 'ladder' | 'elevator'; readonly h: number }
  | { readonly t: 'enemy'; readonly kind: WalkerKind; readonly range?: number }
  | { readonly t: 'fly'; readonly kind: FlyerKind; readonly h?: number }
  | { readonly t: 'sign'; readonly text: BilingualText; readonly diagram?: SignDiagram }
  | { readonly t: 'owl'; readonly text: BilingualText; readonly extra: BilingualText }
  | { readonly t: 'gate'; readonly slot: number }
  | { readonly t: 'gem'; readonly h?: number }
  /** `dir`: positive runs right, otherwise left. */
  | { readonly t: 'belt'; readonly n: number; readonly dir: number }
  | { readonly t: 'boss'; readonly slots: readonly number[] }
  | { readonly t: 'ammo' | 'key' | 'door' | 'secret' | 'laser' | 'goal' };

/** A level as it is written. */
export interface ForestLevelSource {
  readonly name: BilingualText;
  readonly segments: readonly ForestSegment[];
  /** Only the surroundings of the robot can be seen. */
  readonly dark?: boolean;
}

export const GOAL_SEGMENT: ForestSegment = { t: 'goal' };
