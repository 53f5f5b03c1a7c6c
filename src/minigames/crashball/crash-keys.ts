import type { HeldFlags } from '../../gamekit/held-flags.ts';
import type { KeyTable } from '../../gamekit/use-held-keys.ts';

export const CRASH_FLAGS = ['left', 'right', 'dash'] as const;
type CrashFlag = (typeof CRASH_FLAGS)[number];
export type CrashKeys = HeldFlags<CrashFlag>;

export const CRASH_KEYS: KeyTable<CrashFlag> = {
  ArrowLeft: 'left',
  KeyA: 'left',
  ArrowRight: 'right',
  KeyD: 'right',
  Space: 'dash',
  KeyE: 'dash',
  ArrowUp: 'dash',
  KeyW: 'dash',
  ShiftLeft: 'dash',
  ShiftRight: 'dash',
};
