/** Runs a single robot command on a live world and its view, outside any program. */

import { speakCommand } from '../../celebration/speak-command.ts';
import { paintCurrentCell } from '../../engine/actions.ts';
import { DEFAULT_PAINT, type PaintColorId } from '../../engine/paint-colors.ts';
import type { ActionId } from '../../engine/program-words.ts';
import { ROBOT_COMMANDS } from '../../engine/robot-commands.ts';
import type { GridWorld } from '../../engine/world.ts';
import type { WorldRenderer } from '../../engine/world-renderer.ts';

/** While set, every step of a direct command paints; it outlives screens and worlds. */
let trailColor: PaintColorId | undefined;

/**
 * Performs a command token and resolves when its animation ends. The robot shakes its head at what
 * it can't do; an unknown token returns undefined.
 */
export async function runDirectCommand(
  world: GridWorld,
  renderer: WorldRenderer,
  token: string,
  color: PaintColorId = DEFAULT_PAINT,
): Promise<{ ok: boolean } | undefined> {
  if (token === 'startPaint') {
    trailColor = color;
    paintCurrentCell(world, color);
    ROBOT_COMMANDS.paint.show(renderer, world);
    return { ok: true };
  }
  if (token === 'stopPaint') {
    trailColor = undefined;
    return { ok: true };
  }

  speakCommand(token);
  if (!Object.hasOwn(ROBOT_COMMANDS, token)) return undefined;
  const command = ROBOT_COMMANDS[token as ActionId];
  if (!command.act(world, color).ok) {
    await renderer.animateBlocked();
    return { ok: false };
  }
  const trail = command.kind === 'step' || command.kind === 'jump' ? trailColor : undefined;
  // Before the animation: at its end the next command may have moved the robot on.
  if (trail) paintCurrentCell(world, trail);
  await command.show(renderer, world);
  if (trail) renderer.refreshTiles();
  return { ok: true };
}
