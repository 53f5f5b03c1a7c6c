import { loadRobotCustomization } from '../customize/robot-look.ts';

/** Sounds are made of oscillators: no files. Frequencies are in hertz, gains linear amplitudes. */

let uiAudio: AudioContext | undefined;

/** The one audio context of the interface; browsers keep it suspended until a first press. */
function getUiAudioContext(): AudioContext {
  uiAudio ??= new AudioContext();
  if (uiAudio.state === 'suspended') uiAudio.resume().catch(() => {});
  return uiAudio;
}

/** One tone that fades out, gliding to `endFrequency` where one is given; silent without audio. */
export function playUiTone(
  frequency: number,
  durationMs: number,
  wave: OscillatorType,
  gain = 0.06,
  endFrequency?: number,
  delaySeconds = 0,
): void {
  try {
    const audio = getUiAudioContext();
    const start = audio.currentTime + delaySeconds;
    const end = start + durationMs / 1000;

    const oscillator = audio.createOscillator();
    oscillator.type = wave;
    oscillator.frequency.setValueAtTime(frequency, start);
    if (endFrequency) oscillator.frequency.exponentialRampToValueAtTime(endFrequency, end);

    const volume = audio.createGain();
    volume.gain.setValueAtTime(gain, start);
    volume.gain.exponentialRampToValueAtTime(0.0001, end);

    oscillator.connect(volume).connect(audio.destination);
    oscillator.start(start);
    oscillator.stop(end + 0.02);
  } catch {
    // No audio on this device: the program goes on without sound.
  }
}

type ClickSound = [
  frequency: number,
  endFrequency: number | undefined,
  durationMs: number,
  wave: OscillatorType,
  gain: number,
];

/** The robot's sound for each command, by the style chosen for it. */
const CLICK_SOUNDS = new Map<string, ClickSound>([
  ['beep', [660, undefined, 70, 'square', 0.035]],
  ['chirp', [1400, 2200, 90, 'sine', 0.05]],
  ['arcade', [520, 780, 60, 'square', 0.04]],
  ['bubble', [300, 700, 110, 'sine', 0.07]],
  ['drum', [140, 60, 120, 'triangle', 0.12]],
]);

/** Plays the command sound of the stored robot; one without a sound is silent. */
export function playClickSound(): void {
  const sound = CLICK_SOUNDS.get(loadRobotCustomization().sound);
  if (!sound) return;
  const [frequency, endFrequency, durationMs, wave, gain] = sound;
  playUiTone(frequency, durationMs, wave, gain, endFrequency);
}
