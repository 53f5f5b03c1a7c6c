import { useEffect, useEffectEvent } from 'react';
import { isForGame, leaveButton } from '../../gamekit/held-keys.ts';
import { topPanel } from '../../kit/key-layers.ts';
import type { TeamCommand } from './commands.ts';

/** By the keys' places, so that they work on a Persian keyboard. */
const COMMAND_KEYS: Readonly<Record<string, TeamCommand>> = {
  ArrowUp: 'F',
  KeyW: 'F',
  ArrowDown: 'B',
  KeyS: 'B',
  ArrowLeft: 'L',
  KeyA: 'L',
  ArrowRight: 'R',
  KeyD: 'R',
};
const SEND_KEYS = ['Enter', 'NumpadEnter'];

interface Keys {
  /** A program can be written by the keyboard now. */
  isWriting: boolean;
  onCommand: (command: TeamCommand) => void;
  onUndo: () => void;
  onSend: () => void;
}

export function useTeamKeys(keys: Keys): void {
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    // Where nothing is written, as in the menu, the keys lead through the buttons.
    if (!keys.isWriting || event.defaultPrevented || topPanel()) return;
    const { code, repeat } = event;
    const command = Object.hasOwn(COMMAND_KEYS, code) ? COMMAND_KEYS[code] : undefined;
    const isOwn = command || code === 'Backspace' || SEND_KEYS.includes(code);
    if (!isOwn || !isForGame(event)) return;
    event.preventDefault();
    if (repeat) return;
    if (command) keys.onCommand(command);
    else if (code === 'Backspace') keys.onUndo();
    else keys.onSend();
  });
  useEffect(() => {
    const onDown = (event: KeyboardEvent) => onKey(event);
    window.addEventListener('keydown', onDown);
    window.addEventListener('click', leaveButton);
    return () => {
      window.removeEventListener('keydown', onDown);
      window.removeEventListener('click', leaveButton);
    };
  }, []);
}
