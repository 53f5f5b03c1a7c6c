import { getGameAudioContext, playTone } from '../../celebration/sounds.ts';
import type { ForestEventKind } from '../state.ts';

type Tone = readonly [
  frequency: number,
  seconds: number,
  wave: OscillatorType,
  gain: number,
  /** How far the frequency glides on the way. */
  glide?: number,
];

/** Below this a small speaker plays nothing. */
const LOWEST_FREQUENCY = 40;

function beep([frequency, seconds, wave, gain, glide]: Tone, delay = 0): void {
  const end = glide && Math.max(LOWEST_FREQUENCY, frequency + glide);
  playTone(getGameAudioContext, frequency, 1000 * seconds, wave, gain, end, delay);
}

/** Notes that follow each other every so many milliseconds. */
interface Run {
  readonly every: number;
  readonly tones: readonly Tone[];
}

const melody = (
  every: number,
  seconds: number,
  gain: number,
  ...notes: readonly number[]
): Run => ({ every, tones: notes.map((note) => [note, seconds, 'triangle', gain]) });

const SOUNDS: Partial<Record<ForestEventKind, Tone | Run>> = {
  jump: [380, 0.14, 'square', 0.04, 260],
  land: [140, 0.07, 'triangle', 0.05, -60],
  coin: {
    every: 60,
    tones: [
      [1320, 0.07, 'square', 0.04],
      [1760, 0.1, 'square', 0.04],
    ],
  },
  gem: melody(70, 0.12, 0.05, 880, 1100, 1320, 1760),
  ammo: [600, 0.08, 'sine', 0.05, 300],
  key: {
    every: 90,
    tones: [
      [700, 0.1, 'triangle', 0.05],
      [1050, 0.15, 'triangle', 0.05],
    ],
  },
  door: [200, 0.3, 'sawtooth', 0.03, 120],
  stomp: [220, 0.1, 'square', 0.06, -120],
  bounce: [300, 0.18, 'sine', 0.06, 500],
  shoot: [900, 0.06, 'sine', 0.03, -400],
  pop: [500, 0.08, 'square', 0.04, 300],
  hurt: [160, 0.25, 'sawtooth', 0.05, -80],
  gate: [520, 0.12, 'triangle', 0.04],
  gateOpen: melody(80, 0.14, 0.05, 523, 659, 784),
  win: melody(110, 0.2, 0.06, 523, 659, 784, 1047),
  bossHit: [180, 0.12, 'square', 0.05, -60],
  bossStun: [300, 0.4, 'sawtooth', 0.04, -200],
  bossDead: melody(120, 0.25, 0.06, 392, 523, 659, 784, 1047),
  dead: [240, 0.5, 'sawtooth', 0.05, -180],
  splash: [260, 0.15, 'sine', 0.04, -150],
  skid: [240, 0.08, 'sawtooth', 0.02, -100],
  bump: [120, 0.06, 'square', 0.03],
};

const isRun = (sound: Tone | Run): sound is Run => 'tones' in sound;

/** Two of a kind that come closer together, in milliseconds, sound as one. */
const CLOSEST = 40;
const lastPlayed = new Map<ForestEventKind, number>();

/** The sound of something that happened; much of it is silent. */
export function playForestSound(kind: ForestEventKind): void {
  const now = performance.now();
  if (now - (lastPlayed.get(kind) ?? Number.NEGATIVE_INFINITY) < CLOSEST) return;
  lastPlayed.set(kind, now);
  const sound = SOUNDS[kind];
  if (!sound) return;
  if (!isRun(sound)) beep(sound);
  else for (const [place, tone] of sound.tones.entries()) beep(tone, (place * sound.every) / 1000);
}
