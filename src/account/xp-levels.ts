/** The XP that lead from level 1 to level 2. */
const FIRST_LEVEL_XP = 100;
/** How much more each level needs than the one before. */
const LEVEL_GROWTH = 1.25;

interface XpLevel {
  /** The level reached, from 1. */
  level: number;
  /** The XP gathered inside the level. */
  into: number;
  /** The XP the level needs in all. */
  need: number;
}

/** Where an XP total stands on the level curve. */
export function xpLevel(total: number): XpLevel {
  let level = 1;
  let into = total;
  let need = FIRST_LEVEL_XP;
  while (into >= need) {
    into -= need;
    level += 1;
    need = Math.round(need * LEVEL_GROWTH);
  }
  return { level, into, need };
}
