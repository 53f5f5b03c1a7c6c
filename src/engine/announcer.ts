import type { ActionId } from './program-words.ts';

type Announcer = (action: ActionId) => void;

let announcer: Announcer | undefined;

/** The page sets this to speak each command as the robot starts it. Without it, runs are silent. */
export function setCommandAnnouncer(announce: Announcer | undefined): void {
  announcer = announce;
}

export const announceCommand = (action: ActionId): void => announcer?.(action);
