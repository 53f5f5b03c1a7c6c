import {
  type ComponentType,
  type RefObject,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { type BilingualText, makeText } from '../kit/text.ts';

/** What the child can ask of the robot. */
export type MascotCommand = 'forward' | 'jump' | 'spin';

/** What Bexi says at first, and after each command. */
export const MASCOT_SPEECH: Record<'hello' | MascotCommand, BilingualText> = {
  hello: makeText('من بکسی‌ام! بهم بگو چی کار کنم.', 'I’m Bexi! Tell me what to do.'),
  jump: makeText('دیدی چقدر بالا پریدم؟', 'Look how high I can jump!'),
  spin: makeText('یه دور کامل! دستور بعدی چیه؟', 'A full spin! What’s next?'),
  forward: makeText('یک قدم جلوتر؛ تو منو راه انداختی!', 'One step forward. You made me move!'),
};

/** The 3D scene of the mascot corner: the robot on its island. */
export interface MascotSceneProps {
  /** A new id plays the motion once; id 0 is none. */
  action: { readonly id: number; readonly type: MascotCommand };
  /** Redraw all the time; otherwise only when something changes. */
  active: boolean;
  /** Motions end at once. */
  reduced: boolean;
  /** The scene is drawing. */
  onReady: () => void;
  /** The motion of the last action has ended. */
  onDone: () => void;
  /** There is nothing to draw on, or no longer. */
  onFail: () => void;
}

export type LoadMascotScene = () => Promise<{ default: ComponentType<MascotSceneProps> }>;

const REDUCED_MOTION = '(prefers-reduced-motion: reduce)';

function onReducedMotion(listener: () => void): () => void {
  const preference = matchMedia(REDUCED_MOTION);
  preference.addEventListener('change', listener);
  return () => preference.removeEventListener('change', listener);
}

export const useReducedMotion = (): boolean =>
  useSyncExternalStore(onReducedMotion, () => matchMedia(REDUCED_MOTION).matches);

function onPageVisibility(listener: () => void): () => void {
  document.addEventListener('visibilitychange', listener);
  return () => document.removeEventListener('visibilitychange', listener);
}

/** Whether the child can see the element: a twentieth of it in view, and the page not hidden. */
export function useOnScreen(element: RefObject<HTMLElement | null>): boolean {
  const [inView, setInView] = useState(true);
  const pageShows = useSyncExternalStore(onPageVisibility, () => !document.hidden);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => setInView((entries.at(-1)?.intersectionRatio ?? 0) >= 0.05),
      { threshold: 0.05 },
    );
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [element]);
  return inView && pageShows;
}
