import { asTextList, readJson, writeJson } from '../kit/storage.ts';
import { announceBadges } from './badge-toast.ts';
import { type BadgeStats, earnedBadgeIds, findBadge } from './badges.ts';

const BADGES_KEY = 'bexi:badges:v1';

/** The badges earned on this device, in the order earned. None is ever taken away. */
export const loadBadgeIds = (): string[] => readJson(BADGES_KEY, asTextList);

function addBadges(earned: readonly string[], added: readonly string[]): string[] {
  const all = [...earned, ...added];
  if (added.length > 0) writeJson(BADGES_KEY, all);
  return all;
}

/** Stores and announces what these achievements newly earn; gives all earned badges. */
export function awardBadges(stats: Partial<BadgeStats>): string[] {
  const earned = loadBadgeIds();
  const added = earnedBadgeIds(stats).filter((id) => !earned.includes(id));
  announceBadges(added);
  return addBadges(earned, added);
}

/** Takes over the badges that the service holds for the account, without announcing them. */
export function mergeServerBadges(list: unknown): void {
  const earned = loadBadgeIds();
  const added = new Set(asTextList(list).filter((id) => findBadge(id) && !earned.includes(id)));
  addBadges(earned, [...added]);
}
