import { loadRobotCustomization, ROBOT_CUSTOMIZATION_EVENT } from '../looks/robot-customization.ts';
import { playUiTone, prepareSounds } from './sounds.ts';

interface Track {
  /** Frequencies in hertz, one a beat; 0 is a rest. */
  steps: readonly number[];
  beatMs: number;
  wave: OscillatorType;
  gain: number;
}

const MUSIC_TRACKS = new Map<string, Track>([
  [
    'calm',
    {
      steps: [262, 330, 392, 330, 294, 349, 440, 349, 262, 330, 392, 523, 494, 392, 330, 0],
      beatMs: 550,
      wave: 'sine',
      gain: 0.025,
    },
  ],
  [
    'happy',
    {
      steps: [523, 659, 784, 659, 587, 698, 880, 698, 523, 659, 784, 1046, 988, 784, 659, 0],
      beatMs: 280,
      wave: 'triangle',
      gain: 0.022,
    },
  ],
  [
    'space',
    {
      steps: [220, 0, 330, 0, 294, 0, 392, 0, 220, 0, 349, 0, 330, 0, 262, 0],
      beatMs: 500,
      wave: 'sine',
      gain: 0.03,
    },
  ],
]);

/** Notes end a little before the next beat. */
const SOUNDING_PART = 0.9;

let playing = 'none';
let loop: ReturnType<typeof setInterval> | undefined;

export function stopMusic(): void {
  clearInterval(loop);
  playing = 'none';
}

/** Plays the music of the stored robot; if it is already playing, it goes on undisturbed. */
export function syncMusic(): void {
  const wanted = loadRobotCustomization().music ?? 'none';
  if (wanted === playing) return;
  stopMusic();
  const track = MUSIC_TRACKS.get(wanted);
  if (!track || typeof window === 'undefined') return;

  playing = wanted;
  const { steps, beatMs, wave, gain } = track;
  let position = 0;
  loop = setInterval(() => {
    if (document.hidden) return;
    const frequency = steps[position % steps.length];
    position++;
    if (frequency) playUiTone(frequency, beatMs * SOUNDING_PART, wave, gain);
  }, beatMs);
}

let isInitialized = false;

/** Browsers allow sound only after a first press: the music begins then, and follows the look. */
export function initMusic(): void {
  if (isInitialized || typeof window === 'undefined') return;
  isInitialized = true;

  const firstPress = new AbortController();
  const start = () => {
    firstPress.abort();
    prepareSounds();
    syncMusic();
  };
  for (const press of ['pointerdown', 'keydown']) {
    window.addEventListener(press, start, { signal: firstPress.signal });
  }
  window.addEventListener(ROBOT_CUSTOMIZATION_EVENT, syncMusic);
}
