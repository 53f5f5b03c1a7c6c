import { useEffect } from 'react';
import { isForGame, leaveButton } from '../../gamekit/held-keys.ts';
import { topPanel } from '../../kit/key-layers.ts';
import type { DirectCommand, PuzzleGame } from './puzzle-flow.ts';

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

/** Placed blocks keep the focus after a press: arrows move them. */
function leavePressed(event: MouseEvent): void {
  if (event.target instanceof Element && event.target.closest('.block-program')) return;
  leaveButton(event);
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
    window.addEventListener('click', leavePressed);
    return () => {
      window.removeEventListener('keydown', onDown);
      window.removeEventListener('click', leavePressed);
    };
  }, [game]);
}
