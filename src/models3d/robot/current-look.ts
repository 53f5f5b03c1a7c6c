import { useSyncExternalStore } from 'react';
import {
  loadRobotCustomization,
  ROBOT_CUSTOMIZATION_EVENT,
  type RobotCustomization,
} from '../../looks/robot-customization.ts';

/** Whatever may have changed the stored look: this page, another one, one we come back from. */
const EVENTS = [ROBOT_CUSTOMIZATION_EVENT, 'storage', 'focus'];

let look = loadRobotCustomization();
const listeners = new Set<() => void>();

/** The record stays the same while nothing in it changes, and with it the model made from it. */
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
