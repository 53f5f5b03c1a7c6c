import { loadRobotCustomization, winMessageOf } from '../looks/robot-customization.ts';
import { celebrationParticles, type Particle } from './celebration-effects.ts';
import { playWinSoundFor } from './win-sounds.ts';

/** A celebration that follows sooner than this, in milliseconds, is left out. */
const PAUSE_MS = 4000;
const OVERLAY_MS = 4500;
const MESSAGE_MS = 3200;

const EASING = 'cubic-bezier(0.2, 0.6, 0.4, 1)';

const MESSAGE =
  'absolute left-1/2 w-max max-w-[90vw] -translate-x-1/2 rounded-card bg-white px-8 py-3 ' +
  'text-center text-[clamp(22px,5vw,40px)] leading-snug font-extrabold text-balance text-ink ' +
  'shadow-card ring-4 ring-sun';

const MESSAGE_PLACE = 'top-[38%] -translate-y-1/2';
/** In the usual place, the message would hide the trophy in all but tall windows. */
const PLACE_OVER_CUP = 'bottom-[calc(50%+110px)]';

let lastTime = Number.NEGATIVE_INFINITY;

/**
 * Celebrates a win over the whole window, with the robot's win sound and the child's own message.
 * Without an effect it takes the stored one.
 */
export function celebrate(effect?: string): void {
  if (typeof document === 'undefined') return;
  if (document.visibilityState === 'hidden') {
    // The child looks elsewhere: the win waits for them.
    document.addEventListener('visibilitychange', () => celebrate(effect), { once: true });
    return;
  }
  const now = performance.now();
  if (now - lastTime < PAUSE_MS) return;
  lastTime = now;

  const look = loadRobotCustomization();
  playWinSoundFor(look.sound, look.winSound); // First, so that drawing doesn't delay it.

  const shown = effect ?? look.celebration;
  const message = winMessageOf(look);
  const particles = celebrationParticles(shown, window.innerWidth, window.innerHeight);
  if (!message && particles.length === 0) return;

  const overlay = showOverlay();
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  for (const particle of particles) launch(overlay, particle, isStill);
  if (message) {
    const place = shown === 'trophy' ? PLACE_OVER_CUP : MESSAGE_PLACE;
    showMessage(overlay, message, place, isStill);
  }
}

/** Covers the whole window, lets every press through, and removes itself. */
function showOverlay(): HTMLElement {
  const overlay = document.createElement('div');
  overlay.className = 'pointer-events-none fixed inset-0 z-celebration overflow-hidden';
  overlay.ariaHidden = 'true';
  document.body.append(overlay);
  setTimeout(() => overlay.remove(), OVERLAY_MS);
  return overlay;
}

function launch(overlay: HTMLElement, particle: Particle, isStill: boolean): void {
  const { text = '', style, x, y, flight, duration, delay } = particle;
  const element = document.createElement('span');
  element.textContent = text;
  Object.assign(element.style, style, {
    position: 'absolute',
    left: `${x}px`,
    top: `${y}px`,
    lineHeight: '1',
    opacity: '0', // Until its flight begins.
  });
  overlay.append(element);
  animate(element, flight, { duration, delay }, isStill ? 0.1 + Math.random() * 0.5 : undefined);
}

function showMessage(overlay: HTMLElement, message: string, place: string, isStill: boolean): void {
  const label = document.createElement('div');
  label.className = `${MESSAGE} ${place}`;
  label.dir = 'auto';
  label.textContent = message;
  overlay.append(label);
  const appearing = [
    { scale: 0.6, opacity: 0 },
    { scale: 1.05, opacity: 1, offset: 0.15 },
    { scale: 1, opacity: 1, offset: 0.8 },
    { scale: 1, opacity: 0 },
  ];
  animate(label, appearing, { duration: MESSAGE_MS }, isStill ? 0.8 : undefined);
}

/** Plays an animation once and holds its end, or shows only its state at `still` (0 to 1). */
function animate(
  element: HTMLElement,
  frames: Keyframe[],
  { duration, delay = 0 }: { duration: number; delay?: number },
  still?: number,
): void {
  const eased = frames.map((frame) => ({ easing: EASING, ...frame }));
  const animation = element.animate(eased, { duration, delay, fill: 'forwards' });
  if (still === undefined) return;
  animation.pause();
  animation.currentTime = delay + duration * still;
}
