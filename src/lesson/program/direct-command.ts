/** One robot command at once on a live world and its view, outside any program. */
import type { PaintColorId } from '../../customize/paint-colors.ts';
import {
  defuseAhead,
  eraseCurrentCell,
  jumpForward,
  moveBackward,
  moveForward,
  moveOffset,
  paintCurrentCell,
  pickUp,
  putDown,
  turnLeft,
  turnRight,
} from '../../engine/actions.ts';
import { DIAGONAL_OFFSETS } from '../../engine/lexicon.ts';
import type { GridWorld } from '../../engine/world.ts';
import type { SparkleColor, WorldRenderer } from '../../engine/world-renderer.ts';
import { speakCommand } from '../../kit/speech.ts';

/** While set, every step of a direct command paints; it outlives screens and worlds. */
let trailColor: PaintColorId | undefined;

/**
 * Performs a command token and completes with its animation. The robot shakes its head at what it
 * can't do; a token that is no command gives nothing.
 */
export async function runDirectCommand(
  world: GridWorld,
  renderer: WorldRenderer,
  token: string,
  color: PaintColorId = 'orange',
): Promise<{ ok: boolean } | undefined> {
  if (token === 'startPaint') {
    trailColor = color;
    paint(world, renderer, color);
    return { ok: true };
  }
  if (token === 'stopPaint') {
    trailColor = undefined;
    return { ok: true };
  }
  speakCommand(token);

  const blocked = async () => {
    await renderer.animateBlocked();
    return { ok: false };
  };
  const moved = async (ok: boolean, jumped = false) => {
    if (!ok) return blocked();
    const { x, y } = world.robot.position;
    await (jumped ? renderer.animateJump(x, y) : renderer.animateMove(x, y));
    if (trailColor) {
      paintCurrentCell(world, trailColor);
      renderer.refreshTiles();
    }
    return { ok: true };
  };
  const handled = async (ok: boolean, sparkle: SparkleColor) => {
    if (!ok) return blocked();
    renderer.refreshItems();
    renderer.spawnSparkle(sparkle);
    await renderer.animateBounce();
    return { ok: true };
  };

  switch (token) {
    case 'forward':
      return moved(moveForward(world).ok);
    case 'backward':
      return moved(moveBackward(world).ok);
    case 'forwardRight':
    case 'forwardLeft':
    case 'backRight':
    case 'backLeft': {
      const [forward, right] = DIAGONAL_OFFSETS[token];
      return moved(moveOffset(world, forward, right).ok);
    }
    case 'jump':
      return moved(jumpForward(world).ok, true);
    case 'turnLeft':
      turnLeft(world);
      await renderer.animateTurn('left');
      return { ok: true };
    case 'turnRight':
      turnRight(world);
      await renderer.animateTurn('right');
      return { ok: true };
    case 'pickUp':
      return handled(pickUp(world).ok, 'gold');
    case 'putDown':
      return handled(putDown(world).ok, 'teal');
    case 'defuse':
      return handled(defuseAhead(world).ok, 'teal');
    case 'paint':
      paint(world, renderer, color);
      return { ok: true };
    case 'erasePaint':
      eraseCurrentCell(world);
      renderer.refreshTiles();
      return { ok: true };
    default:
      return undefined;
  }
}

function paint(world: GridWorld, renderer: WorldRenderer, color: PaintColorId): void {
  paintCurrentCell(world, color);
  renderer.refreshTiles();
  renderer.spawnSparkle('orange');
}
