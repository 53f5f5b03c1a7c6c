import type { Fighter } from './fighter.ts';

/** A fight whose boss runs away once it is beaten. */
interface EscapeFight extends Fighter {
  readonly started: boolean;
  readonly hp: number;
  /** Seconds since the boss was beaten. */
  escapeT: number;
  over: 'none' | 'won' | 'lost';
}

/** Ends a fight when the boss has no hit points left; the end of its escape is reported once. */
export function endWithEscape(
  g: EscapeFight,
  dt: number,
  seconds: number,
  tell: (event: 'defeated' | 'escaped') => void,
): void {
  if (g.started && g.over === 'none' && g.hp <= 0) {
    g.over = 'won';
    tell('defeated');
  }
  if (g.over !== 'won') return;
  const before = g.escapeT;
  g.escapeT += dt;
  if (before <= seconds && g.escapeT > seconds) tell('escaped');
}

/** The phase that the screen shows; the victory comes after the escape. */
export function escapePhase({ started, over, escapeT }: EscapeFight, seconds: number) {
  if (!started) return 'intro';
  if (over === 'lost') return 'lost';
  if (over === 'none') return 'fight';
  return escapeT > seconds ? 'won' : 'escaping';
}
