import { type RefObject, useEffectEvent, useLayoutEffect, useSyncExternalStore } from 'react';
import { focusInside, keepTabInside, rememberFocus } from './focusable.ts';

/**
 * When dialogs, result cards and the tour overlap, only the topmost one hears the keyboard. Each of
 * them is a layer here for as long as it shows. Layers beneath the topmost one get no keys, and
 * screens get only those that it doesn't take. The focus stays in its panel.
 *
 * Dialogs and result cards come here through `useDialog` and `useResultKeys`, questions through `ask`,
 * anything else that lies over a screen and has keys of its own through `useKeyLayer`.
 */

/** The levels from the lowest to the highest; within a level, the layer opened last is on top. */
const LEVELS = ['skip', 'result', 'dialog', 'signin', 'tour', 'language'] as const;
export type KeyLevel = (typeof LEVELS)[number];

/** Handles a key. True when it took the key: then neither the page nor the browser gets it. */
type KeyHandler = (event: KeyboardEvent) => boolean;

type Panel = RefObject<HTMLElement | null>;

interface KeyLayer {
  level: KeyLevel;
  onKey: KeyHandler;
  panel?: Panel;
}

/** The layers that show now, topmost last. */
let layers: readonly KeyLayer[] = [];

/** Told when a layer comes or goes. */
const watchers = new Set<() => void>();

function showLayers(next: readonly KeyLayer[]): void {
  layers = next;
  for (const watcher of watchers) watcher();
}

function watchLayers(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

/** Whether something lies over the layers of this level; without one, over the screen itself. */
export const useIsCovered = (level?: KeyLevel): boolean =>
  useSyncExternalStore(watchLayers, () =>
    layers.some((layer) => !level || LEVELS.indexOf(layer.level) > LEVELS.indexOf(level)),
  );

/** What lies on top of everything, if anything does: nothing beneath it can be reached. */
export const topPanel = (): HTMLElement | null => layers.at(-1)?.panel?.current ?? null;

/**
 * Remembers what has the focus while a panel takes it. The returned function gives it back, or to what
 * has come beneath the panel meanwhile, such as the card of a win.
 */
export function borrowFocus(): () => void {
  const giveBack = rememberFocus();
  return () => {
    giveBack();
    // Only then: a dialog that replaces this one has to remember the same place.
    queueMicrotask(() => {
      const top = topPanel();
      if (top) focusInside(top);
    });
  };
}

/**
 * Closes the dialog on top, as Escape does; false when there is none. A result card belongs to its
 * screen.
 */
export function closeTopDialog(): boolean {
  const top = layers.at(-1);
  if (!top || top.level === 'result') return false;
  return top.onKey(new KeyboardEvent('keydown', { key: 'Escape' }));
}

function hearKey(event: KeyboardEvent): void {
  const panel = topPanel();
  if (layers.at(-1)?.onKey(event) || (panel && keepTabInside(panel, event))) {
    event.preventDefault();
    event.stopPropagation();
  }
}

/** Puts a layer on the stack; the returned function takes it off again. */
export function addKeyLayer(level: KeyLevel, onKey: KeyHandler, panel?: Panel): () => void {
  // Capturing on the window comes before every other listener of the page.
  if (layers.length === 0) window.addEventListener('keydown', hearKey, true);
  const layer = { level, onKey, panel };
  showLayers([...layers, layer].sort((a, b) => LEVELS.indexOf(a.level) - LEVELS.indexOf(b.level)));
  return () => {
    showLayers(layers.filter((other) => other !== layer));
    if (layers.length === 0) window.removeEventListener('keydown', hearKey, true);
  };
}

/** Passes keys to the latest `onKey` while the calling component is on top. */
export function useKeyLayer(
  level: KeyLevel,
  onKey: KeyHandler,
  active = true,
  panel?: Panel,
): void {
  const hear = useEffectEvent(onKey);
  // A layout effect, so that the layer hears keys as soon as it can be seen.
  useLayoutEffect(
    () => (active ? addKeyLayer(level, (event) => hear(event), panel) : undefined),
    [level, active, panel],
  );
}
