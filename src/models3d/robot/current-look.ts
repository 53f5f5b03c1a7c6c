import { useSyncExternalStore } from 'react';
import {
  loadRobotCustomization,
  ROBOT_CUSTOMIZATION_EVENT,
  type RobotCustomization,
} from '../../looks/robot-customization.ts';

/** The stored look may have changed on this page, in another tab or while the child was away. */
const EVENTS = [ROBOT_CUSTOMIZATION_EVENT, 'storage', 'focus'];

let look = loadRobotCustomization();
const listeners = new Set<() => void>();

/** Keeps the same record while nothing in it changes, so that its model isn't built again. */
function readAgain(): void {
  const stored = loadRobotCustomization();
  const fields = Object.keys({ ...look, ...stored }) as (keyof RobotCustomization)[];
  if (fields.some((field) => stored[field] !== look[field])) look = stored;
}

function notify(): void {
  readAgain();
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  if (listeners.size === 0) for (const event of EVENTS) window.addEventListener(event, notify);
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) for (const event of EVENTS) window.removeEventListener(event, notify);
  };
}

function currentLook(): RobotCustomization {
  if (listeners.size === 0) readAgain();
  return look;
}

/** The robot's look as it is stored, for all robots on the page. */
export const useRobotCustomization = (): RobotCustomization =>
  useSyncExternalStore(subscribe, currentLook);
