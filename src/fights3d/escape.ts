import type { Fighter } from './fighter.ts';

/** A fight whose boss takes flight once it is beaten. */
interface EscapeFight extends Fighter {
  readonly started: boolean;
  readonly hp: number;
  /** Seconds since the boss was beaten. */
  escapeT: number;
  over: 'none' | 'won' | 'lost';
}

/** Ends a fight whose boss has no strength left; the end of its flight is told once. */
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

/** What the screen shows of such a fight: the victory comes after the flight. */
export function escapePhase({ started, over, escapeT }: EscapeFight, seconds: number) {
  if (!started) return 'intro';
  if (over === 'lost') return 'lost';
  if (over === 'none') return 'fight';
  return escapeT > seconds ? 'won' : 'escaping';
}
