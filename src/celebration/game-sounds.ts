import { getGameAudioContext, playNoise, playTone } from './sounds.ts';

export interface GameTone {
  readonly frequency: number;
  readonly seconds: number;
  readonly wave: OscillatorType;
  readonly gain: number;
  /** How far the frequency glides on the way. */
  readonly glide?: number;
  /** Seconds from the start of the sound to this tone. */
  readonly after?: number;
}

export interface GameNoise {
  readonly noise: number;
  readonly gain: number;
}

/** A sound of a game: tones and noises that play together or follow each other. */
export type GameSound = readonly (GameTone | GameNoise)[];

export const tone = (
  frequency: number,
  seconds: number,
  wave: OscillatorType,
  gain: number,
  glide?: number,
  after?: number,
): GameTone => ({ frequency, seconds, wave, gain, glide, after });

export const noise = (seconds: number, gain: number): GameNoise => ({ noise: seconds, gain });

/** Tones that differ only in frequency, one every `every` seconds. */
export const melody = (
  frequencies: readonly number[],
  every: number,
  seconds: number,
  gain: number,
  wave: OscillatorType = 'triangle',
): GameTone[] =>
  frequencies.map((frequency, place) => tone(frequency, seconds, wave, gain, 0, place * every));

/** Below this no speaker plays anything. */
const LOWEST_FREQUENCY = 30;

/** Plays a sound at once, its tones raised by `higher` hertz. */
export function playGameSound(sound: GameSound, higher = 0): void {
  for (const piece of sound) {
    if ('noise' in piece) {
      playNoise(getGameAudioContext, piece.noise, piece.gain);
      continue;
    }
    const { seconds, wave, gain, glide, after } = piece;
    const begin = piece.frequency + higher;
    const end = glide ? Math.max(LOWEST_FREQUENCY, begin + glide) : undefined;
    playTone(getGameAudioContext, begin, 1000 * seconds, wave, gain, end, after);
  }
}

const SOUNDS = {
  step: [tone(520, 0.06, 'square', 0.04)],
  bump: [tone(160, 0.12, 'sawtooth', 0.05, -60)],
  wall: [tone(240, 0.1, 'triangle', 0.06, -80)],
  dice: [tone(900, 0.04, 'square', 0.03, 300)],
  turn: [tone(660, 0.08, 'triangle', 0.04, 200)],
  click: [tone(760, 0.04, 'square', 0.03)],
} as const satisfies Record<string, GameSound>;

const WIN_NOTES = [523, 659, 784, 1047];
const WIN_NOTE_EVERY_MS = 110;

export type GameSoundKind = keyof typeof SOUNDS | 'win';

/** One short sound that several games share. */
export function playSfx(kind: GameSoundKind): void {
  if (kind !== 'win') {
    if (Object.hasOwn(SOUNDS, kind)) playGameSound(SOUNDS[kind]);
    return;
  }
  WIN_NOTES.forEach((frequency, index) => {
    const note = tone(frequency, 0.18, 'triangle', 0.06);
    setTimeout(() => playGameSound([note]), index * WIN_NOTE_EVERY_MS);
  });
}
