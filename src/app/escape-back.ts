import { useEffect, useEffectEvent } from 'react';
import { sendAppBack } from '../kit/app-back.ts';
import { isTextField } from '../kit/focusable.ts';
import { topPanel } from '../kit/key-layers.ts';
import type { Route } from './route.ts';

/**
 * On these a child writes a program or draws a map, which would go with the screen: only their Back
 * button leaves them, and no slip of a finger.
 */
const WORK_SCREENS: readonly Route['name'][] = [
  'lesson',
  'specialLesson',
  'practice',
  'mapEditor',
  'story',
  'mines',
  'bexi3d',
];

/**
 * Escape, and Back on a gamepad, lead one step back, as the platform's Back does. Whatever has a use
 * of its own for the key prevents its default.
 */
export function useEscapeBack(screen: Route['name'], goBack: () => boolean): void {
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.repeat || event.defaultPrevented) return;
    if (topPanel() || isTextField(event.target) || WORK_SCREENS.includes(screen)) return;
    event.preventDefault();
    if (!sendAppBack()) goBack();
  });
  useEffect(() => {
    const hear = (event: KeyboardEvent) => onKey(event);
    window.addEventListener('keydown', hear);
    return () => window.removeEventListener('keydown', hear);
  }, []);
}
