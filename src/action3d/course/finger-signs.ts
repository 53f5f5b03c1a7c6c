import { useMediaQuery } from '../../kit/window-shape.ts';

/** The touch button for each key; a tap on another weapon changes to it. */
const SIGNS: Readonly<Record<string, string>> = {
  'W / ↑': '▲',
  W: '▲',
  A: '◄',
  S: '▼',
  D: '►',
  Space: 'پرش',
  Shift: 'سُر',
  E: '⚡',
  Q: '🌀',
};

const KEYS = /W \/ ↑|\b(?:Space|Shift|[WASDEQ])\b/g;

const forFingers = (text: string): string => text.replace(KEYS, (key) => SIGNS[key]!);

/** Leaves the keys in a text as they are or, on a touch screen, names the buttons instead. */
export const useKeyNames = (): ((text: string) => string) =>
  useMediaQuery('(pointer: coarse)') ? forFingers : (text) => text;
