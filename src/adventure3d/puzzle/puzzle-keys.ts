import { useEffect } from 'react';
import { isForGame } from '../../gamekit/held-keys.ts';
import { topPanel } from '../../kit/key-layers.ts';
import type { DirectCommand, PuzzleGame } from './puzzle-game.ts';

/** By their places on the keyboard. */
const KEYS: Readonly<Record<string, DirectCommand>> = {
  ArrowUp: 'forward',
  ArrowDown: 'backward',
  ArrowLeft: 'turnLeft',
  ArrowRight: 'turnRight',
  Space: 'pickUp',
  Enter: 'putDown',
  NumpadEnter: 'putDown',
  KeyP: 'paint',
};

/** Held down, these go on and on. */
const MOVES: readonly DirectCommand[] = ['forward', 'backward', 'turnLeft', 'turnRight'];

/** Blocks and text keep every key. */
const EDITORS = '.block-program, .toolbox, .text';

/**
 * A button pressed by finger or mouse gives up the focus: else Space after Run would run again. One
 * reached by the keyboard keeps it, and so do placed blocks, which arrows move.
 */
function leaveButton({ target, detail }: MouseEvent): void {
  const button = target instanceof Element && target.closest<HTMLElement>('button');
  if (detail > 0 && button && !button.closest('.block-program')) button.blur();
}

/** Steers the robot by keys, while nothing lies over the puzzle and nobody writes. */
export function usePuzzleKeys(game: PuzzleGame): void {
  useEffect(() => {
    const onDown = (event: KeyboardEvent) => {
      const command = Object.hasOwn(KEYS, event.code) ? KEYS[event.code] : undefined;
      if (!command || event.defaultPrevented || topPanel()) return;
      if (event.target instanceof Element && event.target.closest(EDITORS)) return;
      if (!isForGame(event)) return;
      event.preventDefault();
      if (!event.repeat || MOVES.includes(command)) game.control(command);
    };
    window.addEventListener('keydown', onDown);
    window.addEventListener('click', leaveButton);
    return () => {
      window.removeEventListener('keydown', onDown);
      window.removeEventListener('click', leaveButton);
    };
  }, [game]);
}
