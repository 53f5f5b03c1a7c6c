import type { AdventureTheme } from './adventure-theme.ts';
import type { GroundColors } from './ground.ts';

/** The colours of a place. */
export interface WorldColors {
  /** The top of its sky. */
  readonly sky: string;
  /** The horizon, and the fog in which the land ends. */
  readonly haze: string;
  readonly ground: GroundColors;
  readonly water: string;
}

const FOREST: WorldColors = {
  sky: '#5cc0f0',
  haze: '#cdeccf',
  ground: { color: '#5cb36a', patch: '#84cd74', flowers: ['#fff7d6', '#ffb3cf'] },
  water: '#58b7ee',
};

export const WORLDS: Readonly<Record<AdventureTheme, WorldColors>> = {
  forest: FOREST,
  candy: {
    sky: '#b79cf0',
    haze: '#ffe3ec',
    ground: {
      color: '#f9cfe6',
      patch: '#ffdff0',
      flowers: ['#fb7185', '#38bdf8'],
      fleck: 'sprinkle',
    },
    water: '#9fe3e6',
  },
  mountain: {
    sky: '#4fa3ea',
    haze: '#dcedfc',
    ground: { color: '#cfe0f5', patch: '#e4effc', flowers: ['#7cc48a', '#ffffff'] },
    water: '#bcd8f7',
  },
  toyland: {
    sky: '#4fb0f5',
    haze: '#fff0c9',
    ground: { color: '#ffe6a8', patch: '#fff0c4', flowers: ['#ef4444', '#3b82f6'], fleck: 'dot' },
    water: '#6cc6f5',
  },
  ice: {
    sky: '#6fa4ee',
    haze: '#eef4ff',
    ground: { color: '#e0f2fe', patch: '#f6fcff', flowers: ['#a5d8fb', '#ffffff'], fleck: 'dot' },
    water: '#7cc4ee',
  },
  sea: {
    sky: '#0b6a8c',
    haze: '#3fb6bd',
    ground: { color: '#0e7490', patch: '#1690a6', flowers: ['#fde68a', '#fb7185'], fleck: 'star' },
    water: '#0a5674',
  },
  scrap: {
    sky: '#f08a4b',
    haze: '#ffe0a8',
    ground: { color: '#e7c98a', patch: '#f2d9a0', flowers: ['#b45309', '#9ca3af'], fleck: 'dot' },
    water: '#dda75f',
  },
  moon: {
    sky: '#141238',
    haze: '#4a4a8c',
    ground: { color: '#9ca3af', patch: '#abaec6', flowers: ['#868ca6', '#dfe7f5'], fleck: 'ring' },
    water: '#25245a',
  },
  trash: FOREST,
};
