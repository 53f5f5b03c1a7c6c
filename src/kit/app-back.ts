/**
 * The app's own Back. The Back button or gesture of the platform becomes a window event that the
 * open screens may handle (close a sub-page, leave a level) before the root goes back to the hub.
 */
import { useEffect, useEffectEvent } from 'react';
import { closeTopDialog } from './key-layers.ts';

const APP_BACK = 'bitvale:back';

class AppBackEvent extends Event {
  handled = false;

  constructor() {
    super(APP_BACK, { cancelable: true });
  }
}

/**
 * Subscribes to Back while a screen is open; `handler` tells whether it handled it. Subscribers are
 * asked in the order they subscribed, until one handles Back. Returns the function that ends the
 * subscription.
 */
export function onAppBack(handler: () => boolean): () => void {
  if (typeof window === 'undefined') return () => {};
  const listener = (event: Event) => {
    const back = event as AppBackEvent;
    if (!back.handled && handler()) back.handled = true;
  };
  window.addEventListener(APP_BACK, listener);
  return () => window.removeEventListener(APP_BACK, listener);
}

/** Calls the latest `handler` on Back while the calling screen shows. */
export function useAppBack(handler: () => boolean): void {
  const hear = useEffectEvent(handler);
  useEffect(() => onAppBack(() => hear()), []);
}

/**
 * Closes the dialog on top, or else asks every open screen; true when Back was handled. On tablets,
 * a swipe from the edge is the usual way out of a dialog and must not leave the screen beneath.
 */
export function sendAppBack(): boolean {
  if (closeTopDialog()) return true;
  const event = new AppBackEvent();
  window.dispatchEvent(event);
  return event.handled;
}
