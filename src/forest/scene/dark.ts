import type { ForestState } from '../state.ts';
import type { Brush } from './brush.ts';
import type { View } from './view.ts';

/** How far around the player everything can be seen, and how far anything. */
const LIT = { bright: 60, dim: 260 } as const;

/** A dark level is seen only around the player. */
export function drawDark(c: Brush, view: View, { player }: ForestState): void {
  const x = player.x + player.w / 2 - view.x;
  const y = player.y + player.h / 2 - view.y;
  const light = c.createRadialGradient(x, y, LIT.bright, x, y, LIT.dim);
  light.addColorStop(0, 'rgba(2,6,23,0)');
  light.addColorStop(0.6, 'rgba(2,6,23,.55)');
  light.addColorStop(1, 'rgba(2,6,23,.92)');
  c.fillStyle = light;
  c.fillRect(0, 0, view.w, view.h);
}
