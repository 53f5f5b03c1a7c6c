/*
 * Pairs each action of the robot with a function that changes the world and one that plays the
 * result in a view. The table at the end is indexed by action id, and small builders fill the rows
 * that share a kind and a way of being shown. The change has to come before the show, because the
 * views of moves read the robot's position from the world.
 */
import {
  type ActionResult,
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
} from './actions.ts';
import { DEFAULT_PAINT, type PaintColorId } from './paint-colors.ts';
import type { ActionId } from './program-words.ts';
import type { GridWorld } from './world.ts';
import type { SparkleColor, WorldRenderer } from './world-renderer.ts';

/** What a command of the robot does in the world, and how a view shows that it succeeded. */
interface RobotCommand {
  readonly kind: 'step' | 'jump' | 'turn' | 'handling' | 'painting';
  readonly act: (world: GridWorld, color?: PaintColorId) => ActionResult;
  readonly show: (renderer: WorldRenderer, world: GridWorld) => Promise<void> | void;
}

const step = (act: RobotCommand['act']): RobotCommand => ({
  kind: 'step',
  act,
  // The position is read when show runs, so the animation ends on the cell that act has already
  // moved the robot to.
  show: (renderer, { robot }) => renderer.animateMove(robot.position.x, robot.position.y),
});

/** The steps of the diagonal commands: along the robot's facing, then to its right. */
const DIAGONAL_OFFSETS = {
  forwardRight: [1, 1],
  forwardLeft: [1, -1],
  backRight: [-1, 1],
  backLeft: [-1, -1],
} as const satisfies Partial<Record<ActionId, readonly [forward: number, right: number]>>;

function diagonal(id: keyof typeof DIAGONAL_OFFSETS): RobotCommand {
  const [forward, right] = DIAGONAL_OFFSETS[id];
  // For backRight this passes -1 and 1: one cell against the facing and one to its right.
  return step((world) => moveOffset(world, forward, right));
}

const handling = (act: RobotCommand['act'], sparkle: SparkleColor): RobotCommand => ({
  kind: 'handling',
  act,
  // Only the promise of the bounce is returned, so a caller can wait for the bounce but not for
  // the sparkle.
  show: (renderer) => {
    renderer.refreshItems();
    renderer.spawnSparkle(sparkle);
    return renderer.animateBounce();
  },
});

export const ROBOT_COMMANDS: Readonly<Record<ActionId, RobotCommand>> = {
  forward: step(moveForward),
  backward: step(moveBackward),
  forwardRight: diagonal('forwardRight'),
  forwardLeft: diagonal('forwardLeft'),
  backRight: diagonal('backRight'),
  backLeft: diagonal('backLeft'),
  jump: {
    kind: 'jump',
    act: jumpForward,
    show: (renderer, { robot }) => renderer.animateJump(robot.position.x, robot.position.y),
  },
  turnLeft: { kind: 'turn', act: turnLeft, show: (renderer) => renderer.animateTurn('left') },
  turnRight: { kind: 'turn', act: turnRight, show: (renderer) => renderer.animateTurn('right') },
  pickUp: handling(pickUp, 'gold'),
  putDown: handling(putDown, 'teal'),
  defuse: handling(defuseAhead, 'teal'),
  paint: {
    kind: 'painting',
    // The default applies when the caller passes no colour.
    act: (world, color = DEFAULT_PAINT) => paintCurrentCell(world, color),
    show: (renderer) => {
      renderer.refreshTiles();
      renderer.spawnSparkle('orange');
    },
  },
  erasePaint: {
    kind: 'painting',
    act: eraseCurrentCell,
    show: (renderer) => renderer.refreshTiles(),
  },
};
