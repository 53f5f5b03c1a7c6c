import type { KeyTable } from '../gamekit/use-held-keys.ts';
import type { ForestInput } from './state.ts';

/**
 * The keys and screen buttons that hold each button of the rules; keys by their position on the
 * keyboard. Each counts by itself, so that letting go of A doesn't release a held arrow.
 */
const HOLDERS = {
  left: ['ArrowLeft', 'KeyA', 'padLeft'],
  right: ['ArrowRight', 'KeyD', 'padRight'],
  up: ['ArrowUp', 'KeyW', 'padJump'],
  down: ['ArrowDown', 'KeyS'],
  jump: ['ArrowUp', 'KeyW', 'Space', 'padJump'],
  fire: ['KeyX', 'KeyZ', 'KeyK', 'Enter', 'padFire'],
} as const satisfies Record<keyof ForestInput, readonly string[]>;

export type Holder = (typeof HOLDERS)[keyof ForestInput][number];

export const FOREST_HOLDERS: readonly Holder[] = [...new Set(Object.values(HOLDERS).flat())];

export const FOREST_KEYS: KeyTable<Holder> = Object.fromEntries(
  FOREST_HOLDERS.filter((holder) => !holder.startsWith('pad')).map((code) => [code, code]),
);

/** The buttons of the rules that are held by these keys and screen buttons. */
export function inputOf(held: Readonly<Record<Holder, boolean>>): ForestInput {
  const isHeld = (button: keyof ForestInput) => HOLDERS[button].some((holder) => held[holder]);
  return {
    left: isHeld('left'),
    right: isHeld('right'),
    up: isHeld('up'),
    down: isHeld('down'),
    jump: isHeld('jump'),
    fire: isHeld('fire'),
  };
}
