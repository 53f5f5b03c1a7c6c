/*
 * Turns the items of a level into the pieces that the touch rules check, and gives crates, springs
 * and checkpoints a box in the physics world as well. One item may yield several pieces, as a row
 * of coins does, or none. An item's y is mostly the floor it stands on, while a piece's y is the
 * middle of its reach, so the cases add an offset.
 */
import type { World } from '@dimforge/rapier3d-compat';
import { COURSE_CRATE_KINDS } from '../crates.ts';
import type { CourseDef, CourseItem } from '../level-record.ts';
import type { Piece } from '../state.ts';
import { standBox } from './track.ts';

/** A checkpoint sinks once it is lit, so that nobody stumbles over it again. */
export const CHECKPOINT_HEIGHT = { dark: 0.6, lit: 0.3 } as const;

/** Every piece of a level that the hero can touch. */
export const placePieces = (level: CourseDef, world: World): Piece[] =>
  level.items.flatMap((item) => piecesFrom(item, world));

function piecesFrom(item: CourseItem, world: World): Piece[] {
  const alive = true;
  switch (item.t) {
    case 'coins':
      return coinRow(item).map(([x, y, z]) => ({ kind: 'coin', x, y, z, r: 0.55, alive }));
    case 'crate': {
      const { kind: type, x, y = 0, z } = item;
      const { size } = COURSE_CRATE_KINDS[type];
      const { body } = standBox(world, { x, y, z }, [size, size, size]);
      // The reach is slightly more than half the side, so that a hero stopped by the box can still
      // touch it: 1.1 for a size of 2.
      const middle = { x, y: y + size / 2, z, r: 0.55 * size };
      return [{ kind: 'crate', ...middle, alive, type, size, body, isBroken: false, wobble: 0 }];
    }
    case 'spring': {
      const { x, y = 0, z, power } = item;
      standBox(world, { x, y, z }, [1.3, 0.2, 1.3]);
      return [{ kind: 'spring', x, y: y + 0.3, z, r: 0.7, alive, power, compression: 0 }];
    }
    case 'bar': {
      const { y = 1.25, z } = item;
      // It hangs 1.25 above its road, and a hero lower than 0.75 passes under it.
      const minY = y - 0.5;
      return [{ kind: 'hazard', type: 'bar', x: 0, y: y + 0.2, z, r: 0.45, alive, minY }];
    }
    case 'checkpoint': {
      const { x = 0, y = 0, z } = item;
      // The collider is kept in the piece because lighting the checkpoint lowers it later.
      const { collider } = standBox(world, { x, y, z }, [1.9, CHECKPOINT_HEIGHT.dark, 1.9]);
      const place = { x, y: y + 0.5, z, r: 1.4 };
      return [{ kind: 'checkpoint', ...place, alive, floor: y, collider, isLit: false }];
    }
    case 'pickup': {
      const { x = 0, y = 0, z, weapon } = item;
      return [{ kind: 'pickup', x, y: y + 1, z, r: 0.9, alive, weapon, floor: y }];
    }
    case 'heart':
      // Here y is the height of the heart itself, not of its floor.
      return [{ kind: 'heart', x: item.x, y: item.y ?? 0.9, z: item.z, r: 0.7, alive }];
    case 'finish':
      return [{ kind: 'finish', x: 0, y: 1, z: item.z, r: 3.6, alive }];
    default:
      // Items such as ground, platforms and barrel spawners give no piece here.
      return [];
  }
}

const ARC = 1.4;

/**
 * Without dx and dz the row leads straight on, towards lower z.
 */
function coinRow({ x, y, z, n, dx = 0, dz = -1.2, arc }: CourseItem<'coins'>) {
  return Array.from({ length: n }, (_, index): [number, number, number] => {
    // Five coins are lifted by 0, 0.99, 1.4, 0.99 and 0. The maximum keeps a single coin from
    // dividing zero by zero, which would make its height NaN.
    const lift = arc ? ARC * Math.sin((Math.PI * index) / Math.max(1, n - 1)) : 0;
    return [x + dx * index, y + lift, z + dz * index];
  });
}
