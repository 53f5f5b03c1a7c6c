import { asTextList, readJson, writeJson } from '../kit/storage.ts';
import { showBadgeToast } from './badge-toast.ts';
import { type BadgeStats, earnedBadgeIds, findBadge } from './badges.ts';

const BADGES_KEY = 'bexi:badges:v1';

/** The first toast waits until the celebration has begun; then each gives way to the next. */
const FIRST_TOAST_MS = 900;
const TOAST_EVERY_MS = 2600;

/** The badges earned on this device, in the order earned. None is ever taken away. */
export const loadBadgeIds = (): string[] => readJson(BADGES_KEY, asTextList);

function addBadges(earned: readonly string[], added: readonly string[]): string[] {
  const all = [...earned, ...added];
  if (added.length > 0) writeJson(BADGES_KEY, all);
  return all;
}

/** Announced since the page opened: with storage full, a badge is new again after every win. */
const announced = new Set<string>();

/** Stores and announces what these achievements newly earn; gives all earned badges. */
export function awardBadges(stats: Partial<BadgeStats>): string[] {
  const earned = loadBadgeIds();
  const added = earnedBadgeIds(stats).filter((id) => !earned.includes(id));
  const unheard = added.filter((id) => !announced.has(id));
  unheard.forEach((id, index) => {
    announced.add(id);
    setTimeout(() => showBadgeToast(id), FIRST_TOAST_MS + index * TOAST_EVERY_MS);
  });
  return addBadges(earned, added);
}

/** Takes over the badges that the service holds for the account, without announcing them. */
export function mergeServerBadges(list: unknown): void {
  const earned = loadBadgeIds();
  const added = new Set(asTextList(list).filter((id) => findBadge(id) && !earned.includes(id)));
  addBadges(earned, [...added]);
}
