import { getGameAudioContext, playTone } from './sounds.ts';

type GameSound = [
  frequency: number,
  durationMs: number,
  wave: OscillatorType,
  gain: number,
  /** How far the frequency glides on the way. */
  slide?: number,
];

const GAME_SOUNDS = {
  step: [520, 60, 'square', 0.04],
  bump: [160, 120, 'sawtooth', 0.05, -60],
  wall: [240, 100, 'triangle', 0.06, -80],
  dice: [900, 40, 'square', 0.03, 300],
  turn: [660, 80, 'triangle', 0.04, 200],
  click: [760, 40, 'square', 0.03],
} as const satisfies Record<string, GameSound>;

const WIN_NOTES = [523, 659, 784, 1047];
const WIN_NOTE_EVERY_MS = 110;

/** Below this a small speaker plays nothing. */
const LOWEST_FREQUENCY = 40;

export type GameSoundKind = keyof typeof GAME_SOUNDS | 'win';

function play([frequency, durationMs, wave, gain, slide]: GameSound): void {
  const end = slide && Math.max(LOWEST_FREQUENCY, frequency + slide);
  playTone(getGameAudioContext, frequency, durationMs, wave, gain, end);
}

/** One short sound of a game, at once. */
export function playSfx(kind: GameSoundKind): void {
  if (kind !== 'win') {
    if (Object.hasOwn(GAME_SOUNDS, kind)) play(GAME_SOUNDS[kind]);
    return;
  }
  WIN_NOTES.forEach((frequency, index) => {
    setTimeout(() => play([frequency, 180, 'triangle', 0.06]), index * WIN_NOTE_EVERY_MS);
  });
}
