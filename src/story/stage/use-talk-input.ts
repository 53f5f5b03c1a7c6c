import { useEffect, useEffectEvent } from 'react';
import { topPanel } from '../../kit/key-layers.ts';

/** Elements that use a press themselves: it doesn't advance the talk. */
const CONTROLS =
  'button, a, input, textarea, select, [role="button"], [contenteditable="true"], [role="dialog"]';

/** Reads the event's path: the pressed element may have left the page by now, as a line does. */
const isOnControl = (event: Event): boolean =>
  event.composedPath().some((node) => node instanceof Element && node.matches(CONTROLS));

/**
 * During a talk, a press anywhere on the screen advances it, and so do Space and Enter. Presses on
 * a panel over the story don't, not even the one that closes it.
 */
export function useTalkInput(isTalking: boolean, onNext: () => void): void {
  const goOn = useEffectEvent(onNext);
  useEffect(() => {
    if (!isTalking) return;
    let wasCovered = false;
    const onPress = () => {
      wasCovered = topPanel() !== null;
    };
    const onClick = (event: MouseEvent) => {
      if (!wasCovered && !topPanel() && !isOnControl(event)) goOn();
      wasCovered = false;
    };
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== ' ' && event.key !== 'Enter') return;
      if (event.ctrlKey || event.altKey || event.metaKey) return;
      if (topPanel() || isOnControl(event)) return;
      event.preventDefault();
      if (!event.repeat) goOn();
    };
    // In the capture phase, before a panel can close on the same press.
    window.addEventListener('pointerdown', onPress, true);
    window.addEventListener('click', onClick);
    window.addEventListener('keydown', onKey);
    return () => {
      window.removeEventListener('pointerdown', onPress, true);
      window.removeEventListener('click', onClick);
      window.removeEventListener('keydown', onKey);
    };
  }, [isTalking]);
}
