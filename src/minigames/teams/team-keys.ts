import { useEffect, useEffectEvent } from 'react';
import { isForGame, leaveButton } from '../../gamekit/held-keys.ts';
import { isTextField } from '../../kit/focusable.ts';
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

interface Keys {
  /** A program can be written by the keyboard now. */
  isWriting: boolean;
  onCommand: (command: TeamCommand) => void;
  onUndo: () => void;
  onSend: () => void;
  /** Escape. */
  onLeave: () => void;
}

/** Whether the event does one of the game's own things. */
function take({ code, repeat }: KeyboardEvent, keys: Keys): boolean {
  if (!keys.isWriting) return false;
  const command = Object.hasOwn(COMMAND_KEYS, code) ? COMMAND_KEYS[code] : undefined;
  if (!command && code !== 'Backspace' && code !== 'Enter' && code !== 'NumpadEnter') return false;
  if (repeat) return true;
  if (command) keys.onCommand(command);
  else if (code === 'Backspace') keys.onUndo();
  else keys.onSend();
  return true;
}

export function useTeamKeys(keys: Keys): void {
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.defaultPrevented || topPanel()) return;
    if (event.code === 'Escape') {
      if (!event.repeat && !isTextField(event.target)) keys.onLeave();
      return;
    }
    if (isForGame(event) && take(event, keys)) event.preventDefault();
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
