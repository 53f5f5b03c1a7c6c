import { loadRobotCustomization } from '../looks/robot-customization.ts';

export type BlockGroup = 'move' | 'turn' | 'action' | 'paint' | 'flow' | 'sensor';

/** Each group's two colours in each block theme, as the utility classes that name them. */
const BLOCK_THEMES: Record<string, Record<BlockGroup, string>> = {
  classic: {
    move: 'block-from-cyan-500 block-to-sky-600',
    turn: 'block-from-amber-500 block-to-orange-600',
    action: 'block-from-emerald-500 block-to-teal-600',
    paint: 'block-from-rose-500 block-to-fuchsia-600',
    flow: 'block-from-violet-500 block-to-purple-600',
    sensor: 'block-from-slate-500 block-to-slate-700',
  },
  pastel: {
    move: 'block-from-sky-300 block-to-sky-400',
    turn: 'block-from-amber-300 block-to-amber-400',
    action: 'block-from-emerald-300 block-to-emerald-400',
    paint: 'block-from-pink-300 block-to-pink-400',
    flow: 'block-from-violet-300 block-to-violet-400',
    sensor: 'block-from-slate-400 block-to-slate-500',
  },
  neon: {
    move: 'block-from-cyan-400 block-to-blue-500',
    turn: 'block-from-yellow-300 block-to-orange-500',
    action: 'block-from-lime-400 block-to-green-500',
    paint: 'block-from-pink-400 block-to-rose-500',
    flow: 'block-from-fuchsia-400 block-to-violet-600',
    sensor: 'block-from-zinc-500 block-to-zinc-700',
  },
  ocean: {
    move: 'block-from-sky-500 block-to-blue-700',
    turn: 'block-from-cyan-500 block-to-cyan-700',
    action: 'block-from-teal-500 block-to-teal-700',
    paint: 'block-from-indigo-500 block-to-indigo-700',
    flow: 'block-from-blue-500 block-to-indigo-700',
    sensor: 'block-from-slate-500 block-to-slate-700',
  },
  mono: {
    move: 'block-from-slate-500 block-to-slate-600',
    turn: 'block-from-slate-600 block-to-slate-700',
    action: 'block-from-zinc-500 block-to-zinc-600',
    paint: 'block-from-gray-500 block-to-gray-600',
    flow: 'block-from-neutral-600 block-to-neutral-700',
    sensor: 'block-from-stone-600 block-to-stone-700',
  },
};

/** The colours of a group in the block theme that the child has chosen, for the pieces within. */
export function blockGroupColors(group: BlockGroup): string {
  const theme = loadRobotCustomization().blockTheme;
  const colors = theme && Object.hasOwn(BLOCK_THEMES, theme) ? BLOCK_THEMES[theme] : undefined;
  return `block-colors ${(colors ?? BLOCK_THEMES.classic)[group]}`;
}
