import { useMediaQuery } from '../../kit/window-shape.ts';

/** What is pressed on a screen in place of each key; weapons are changed by a tap on another one. */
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

export const forFingers = (text: string): string => text.replace(KEYS, (key) => SIGNS[key]!);

/** How a text names the keys for whoever plays here: as they are, or as they lie under the fingers. */
export const useKeyNames = (): ((text: string) => string) =>
  useMediaQuery('(pointer: coarse)') ? forFingers : (text) => text;
