import { useEffect, useEffectEvent } from 'react';
import { sendAppBack } from '../kit/app-back.ts';
import { isTextField } from '../kit/focusable.ts';
import { topPanel } from '../kit/key-layers.ts';

/**
 * Escape, and Back on a gamepad, go one step back, as the platform's Back does, unless the child
 * would lose work. A handler with its own use for the key prevents the key's default.
 */
export function useEscapeBack(holdsWork: boolean, goBack: () => boolean): void {
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.repeat || event.defaultPrevented) return;
    if (topPanel() || isTextField(event.target) || holdsWork) return;
    event.preventDefault();
    if (!sendAppBack()) goBack();
  });
  useEffect(() => {
    const hear = (event: KeyboardEvent) => onKey(event);
    window.addEventListener('keydown', hear);
    return () => window.removeEventListener('keydown', hear);
  }, []);
}
