/** Shots fly over the ground; `y` only tells how high they are drawn. */
export interface ShotSlot {
  alive: boolean;
  x: number;
  y: number;
  z: number;
  vx: number;
  vz: number;
}

/** All the shots that can be under way at once. A new one takes the first free place. */
export type ShotPool = readonly ShotSlot[];

export const makeShotPool = (count: number): ShotPool =>
  Array.from({ length: count }, () => ({ alive: false, x: 0, y: 0, z: 0, vx: 0, vz: 0 }));

/** Fires a shot; returns false if the pool has no free place. */
export function shoot(pool: ShotPool, start: Omit<ShotSlot, 'alive'>): boolean {
  const free = pool.find(({ alive }) => !alive);
  if (free) Object.assign(free, start, { alive: true });
  return free !== undefined;
}

export interface Spot {
  readonly x: number;
  readonly z: number;
}

export const groundDistance = (one: Spot, other: Spot): number =>
  Math.hypot(one.x - other.x, one.z - other.z);

/** The velocity from one spot towards another; 0 if they are the same. */
export function speedTowards(from: Spot, to: Spot, speed: number): { vx: number; vz: number } {
  const way = groundDistance(from, to) || 1;
  return { vx: (speed * (to.x - from.x)) / way, vz: (speed * (to.z - from.z)) / way };
}

/** Moves every shot under way. One that `meets` something, or is out of sight, is gone. */
export function flyShots(
  pool: ShotPool,
  dt: number,
  meets: (shot: ShotSlot) => boolean,
  isGone: (shot: ShotSlot) => boolean,
): void {
  for (const shot of pool) {
    if (!shot.alive) continue;
    shot.x += shot.vx * dt;
    shot.z += shot.vz * dt;
    if (meets(shot) || isGone(shot)) shot.alive = false;
  }
}

export const clearShots = (pool: ShotPool): void => {
  for (const shot of pool) shot.alive = false;
};
