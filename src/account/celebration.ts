import { loadRobotCustomization, winMessageOf } from '../customize/robot-look.ts';
import { celebrationParticles, type Particle } from './celebration-effects.ts';
import { syncProgress } from './progress-sync.ts';
import { playWinSoundFor } from './win-sounds.ts';

/** A celebration that follows sooner than this, in milliseconds, is left out. */
const PAUSE_MS = 4000;
const OVERLAY_MS = 4500;
const MESSAGE_MS = 3200;

const EASING = 'cubic-bezier(0.2, 0.6, 0.4, 1)';

const MESSAGE =
  'absolute top-[38%] left-1/2 w-max max-w-[90vw] -translate-1/2 rounded-card bg-white px-8 py-3 ' +
  'text-center text-[clamp(22px,5vw,40px)] leading-snug font-extrabold text-balance text-ink ' +
  'shadow-card ring-4 ring-sun';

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

  const message = winMessageOf(look);
  const particles = celebrationParticles(
    effect ?? look.celebration,
    window.innerWidth,
    window.innerHeight,
  );
  if (message || particles.length > 0) showOverlay(message, particles);
}

/** Follows every win: the celebration, then the badges and the upload. It never fails. */
export function celebrateAndSync(): void {
  try {
    celebrate();
  } catch (error) {
    console.error('The celebration failed:', error);
  }
  syncProgress();
}

function showOverlay(message: string, particles: readonly Particle[]): void {
  const overlay = document.createElement('div');
  overlay.className = 'pointer-events-none fixed inset-0 z-celebration overflow-hidden';
  overlay.ariaHidden = 'true';
  document.body.append(overlay);
  setTimeout(() => overlay.remove(), OVERLAY_MS);

  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  for (const particle of particles) launch(overlay, particle, isStill);
  if (message) showMessage(overlay, message, isStill);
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

function showMessage(overlay: HTMLElement, message: string, isStill: boolean): void {
  const label = document.createElement('div');
  label.className = MESSAGE;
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

/** Plays an animation once and keeps its end, or shows only the moment `still` of it (0 to 1). */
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
