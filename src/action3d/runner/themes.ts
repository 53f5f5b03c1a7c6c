/*
 * Gives each run theme its full set of colours, its default fog range and its coin icon. The
 * themes are written as short rows of paints, which one helper turns into objects with named
 * fields. The rows are matched by position alone, so their order has to agree with the helper's
 * parameters. Since the table is a record over the theme ids, an id without a theme doesn't
 * compile.
 */
import type { RunnerThemeId } from './level-record.ts';

/** The colours of a run. */
export interface RunnerTheme {
  readonly bg: string;
  readonly fog: string;
  /** Unless the level has its own. */
  readonly fogRange: readonly [near: number, far: number];
  readonly hemiSky: string;
  readonly hemiGround: string;
  /** The colour of the chapter's name. */
  readonly accent: string;
  readonly flagPole: string;
  /**
   * An emoji, unlike the other strings here, which are colours.
   */
  readonly coinIcon: string;
  readonly roadBody: string;
  readonly roadTop: string;
  readonly roadEdge: string;
  readonly platBody: string;
  readonly platTop: string;
  readonly coin: string;
  readonly coinEmissive: string;
  readonly arch: string;
  readonly cage: string;
  /**
   * One colour for each of the gate's four parts; `theme` fills them from its last row, in this
   * order.
   */
  readonly gate: Readonly<Record<'post' | 'beam' | 'slab' | 'tile', string>>;
}

/**
 * A tuple of fixed length, so a row with a colour too few or too many is a type error.
 */
type Four = readonly [string, string, string, string];

/**
 * Names the paints of a row by their place. All of them are plain strings, so two swapped colours
 * still compile and show only on the screen. In "candy", for example, the second row starts with
 * '#f472b6' and '#fdf2f8', which become `roadBody` and `roadTop`.
 */
const theme = (
  [bg, fog, hemiSky, hemiGround, accent, flagPole]: readonly [...Four, string, string],
  fogRange: RunnerTheme['fogRange'],
  coinIcon: string,
  [roadBody, roadTop, roadEdge, platBody, platTop]: readonly [...Four, string],
  [coin, coinEmissive, arch, cage]: Four,
  [post, beam, slab, tile]: Four,
): RunnerTheme => ({
  bg,
  fog,
  fogRange,
  hemiSky,
  hemiGround,
  accent,
  flagPole,
  coinIcon,
  roadBody,
  roadTop,
  roadEdge,
  platBody,
  platTop,
  coin,
  coinEmissive,
  arch,
  cage,
  gate: { post, beam, slab, tile },
});

// biome-ignore format: each line holds the paints of one thing
export const RUNNER_THEMES: Readonly<Record<RunnerThemeId, RunnerTheme>> = {
  candy: theme(
    ['#ffd9ec', '#ffc9e5', '#fff1f7', '#b45309', '#f9a8d4', '#f472b6'], [30, 78], '🍬',
    ['#f472b6', '#fdf2f8', '#fbcfe8', '#c084fc', '#f3e8ff'],
    ['#f472b6', '#be185d', '#fbbf24', '#fb7185'],
    ['#7c3f13', '#92400e', '#5b2d0c', '#6f3a12'],
  ),
  mountain: theme(
    ['#bfe3ff', '#cfe9ff', '#e0f2fe', '#475569', '#7dd3fc', '#1d4ed8'], [30, 78], '🪙',
    ['#64748b', '#94a3b8', '#cbd5e1', '#475569', '#e2e8f0'],
    ['#fbbf24', '#b45309', '#cbd5e1', '#78350f'],
    ['#5b3a1e', '#7c4a21', '#8b5a2b', '#a16a35'],
  ),
  toyland: theme(
    ['#fef3c7', '#fde68a', '#fef9c3', '#1d4ed8', '#fde047', '#ef4444'], [30, 78], '⭐',
    ['#3b82f6', '#facc15', '#ef4444', '#22c55e', '#bbf7d0'],
    ['#facc15', '#ca8a04', '#ef4444', '#3b82f6'],
    ['#ef4444', '#3b82f6', '#facc15', '#22c55e'],
  ),
  ice: theme(
    ['#e8f6ff', '#eef8ff', '#f0f9ff', '#64748b', '#7dd3fc', '#0ea5e9'], [30, 78], '🐟',
    ['#7dd3fc', '#bae6fd', '#f8fafc', '#dbe7f0', '#f8fafc'],
    ['#38bdf8', '#0ea5e9', '#7dd3fc', '#7dd3fc'],
    ['#bae6fd', '#7dd3fc', '#e0f2fe', '#bae6fd'],
  ),
  sea: theme(
    ['#0f4c5c', '#135e6e', '#67e8f9', '#083344', '#67e8f9', '#e879f9'], [12, 46], '🫧',
    ['#c2a878', '#e9d8a6', '#fb7185', '#fb923c', '#fdba74'],
    ['#f8fafc', '#a5f3fc', '#22d3ee', '#67e8f9'],
    ['#0e7490', '#155e75', '#164e63', '#0891b2'],
  ),
  scrap: theme(
    ['#fdba74', '#fbbf7a', '#ffedd5', '#7c2d12', '#fdba74', '#a16207'], [22, 66], '⚙️',
    ['#b45309', '#f5d08a', '#9a3412', '#78350f', '#d6a25b'],
    ['#d1d5db', '#6b7280', '#9ca3af', '#b45309'],
    ['#4b5563', '#6b7280', '#7c2d12', '#b45309'],
  ),
  moon: theme(
    ['#020308', '#05070f', '#94a3b8', '#0f172a', '#a5f3fc', '#ef4444'], [34, 96], '✨',
    ['#64748b', '#9aa5b6', '#475569', '#475569', '#cbd5e1'],
    ['#fef08a', '#facc15', '#e2e8f0', '#a5f3fc'],
    ['#475569', '#94a3b8', '#1e293b', '#334155'],
  ),
};
