import {
  type GameSound,
  melody,
  noise,
  playGameSound,
  tone,
} from '../../celebration/game-sounds.ts';

const courseSounds = {
  jump: [tone(380, 0.18, 'square', 0.08, 300)],
  flip: [tone(520, 0.22, 'triangle', 0.1, 420), tone(760, 0.15, 'triangle', 0.08, 300, 0.07)],
  land: [noise(0.08, 0.08), tone(120, 0.08, 'sine', 0.12, -40)],
  slide: [noise(0.25, 0.06)],
  coin: [tone(880, 0.09, 'square', 0.07), tone(1320, 0.14, 'square', 0.06, 0, 0.06)],
  spin: [tone(220, 0.35, 'sawtooth', 0.05, 500)],
  crate: [noise(0.18, 0.14), tone(200, 0.12, 'square', 0.08, -120)],
  shoot: [tone(600, 0.12, 'square', 0.06, -300)],
  pound: [noise(0.3, 0.2), tone(70, 0.35, 'sine', 0.25, -40)],
  spring: [tone(300, 0.3, 'sine', 0.12, 700)],
  hurt: [tone(180, 0.25, 'sawtooth', 0.1, -120), noise(0.15, 0.1)],
  checkpoint: melody([523, 659, 784], 0.09, 0.18, 0.1),
  right: melody([523, 659, 784, 1046], 0.08, 0.2, 0.1),
  wrong: [tone(220, 0.3, 'square', 0.07, -80), tone(180, 0.35, 'square', 0.07, -60, 0.15)],
  pickup: melody([660, 880, 1320], 0.07, 0.15, 0.07, 'square'),
  win: melody([523, 659, 784, 1046, 1318], 0.12, 0.35, 0.12),
  pop: [tone(900, 0.06, 'sine', 0.08, 300)],
  whoosh: [noise(0.2, 0.05)],
} as const satisfies Record<string, GameSound>;

export type CourseSound = keyof typeof courseSounds;

/** Until the page is reloaded. */
let isMuted = false;
export const isCourseMuted = (): boolean => isMuted;
export function setCourseMuted(muted: boolean): void {
  isMuted = muted;
}

/** How many hertz higher each step of a sound is than the one before. */
const HIGHER = 60;

export function playCourseSound(sound: CourseSound, step = 0): void {
  if (!isMuted) playGameSound(courseSounds[sound], HIGHER * step);
}
