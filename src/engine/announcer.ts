import type { ActionId } from './lexicon.ts';

type Announcer = (action: ActionId) => void;

let announcer: Announcer | undefined;

/** The page speaks each command as the robot starts it; without a page nobody does. */
export function setCommandAnnouncer(announce: Announcer | undefined): void {
  announcer = announce;
}

export const announceCommand = (action: ActionId): void => announcer?.(action);
