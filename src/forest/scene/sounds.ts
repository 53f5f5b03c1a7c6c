import { type GameSound, melody, playGameSound, tone } from '../../celebration/game-sounds.ts';
import type { ForestEventKind } from '../state.ts';

const SOUNDS: Partial<Record<ForestEventKind, GameSound>> = {
  jump: [tone(380, 0.14, 'square', 0.04, 260)],
  land: [tone(140, 0.07, 'triangle', 0.05, -60)],
  coin: [tone(1320, 0.07, 'square', 0.04), tone(1760, 0.1, 'square', 0.04, 0, 0.06)],
  gem: melody([880, 1100, 1320, 1760], 0.07, 0.12, 0.05),
  ammo: [tone(600, 0.08, 'sine', 0.05, 300)],
  key: [tone(700, 0.1, 'triangle', 0.05), tone(1050, 0.15, 'triangle', 0.05, 0, 0.09)],
  door: [tone(200, 0.3, 'sawtooth', 0.03, 120)],
  stomp: [tone(220, 0.1, 'square', 0.06, -120)],
  bounce: [tone(300, 0.18, 'sine', 0.06, 500)],
  shoot: [tone(900, 0.06, 'sine', 0.03, -400)],
  pop: [tone(500, 0.08, 'square', 0.04, 300)],
  hurt: [tone(160, 0.25, 'sawtooth', 0.05, -80)],
  gate: [tone(520, 0.12, 'triangle', 0.04)],
  gateOpen: melody([523, 659, 784], 0.08, 0.14, 0.05),
  win: melody([523, 659, 784, 1047], 0.11, 0.2, 0.06),
  bossHit: [tone(180, 0.12, 'square', 0.05, -60)],
  bossStun: [tone(300, 0.4, 'sawtooth', 0.04, -200)],
  bossDead: melody([392, 523, 659, 784, 1047], 0.12, 0.25, 0.06),
  dead: [tone(240, 0.5, 'sawtooth', 0.05, -180)],
  splash: [tone(260, 0.15, 'sine', 0.04, -150)],
  skid: [tone(240, 0.08, 'sawtooth', 0.02, -100)],
  bump: [tone(120, 0.06, 'square', 0.03)],
};

/** Two sounds of a kind that are closer together play as one. */
const CLOSEST_MS = 40;
const lastPlayed = new Map<ForestEventKind, number>();

/** Plays the sound of an event; some events are silent. */
export function playForestSound(kind: ForestEventKind): void {
  const now = performance.now();
  if (now - (lastPlayed.get(kind) ?? Number.NEGATIVE_INFINITY) < CLOSEST_MS) return;
  lastPlayed.set(kind, now);
  playGameSound(SOUNDS[kind] ?? []);
}
