import { readAchievements } from '../progress/achievements.ts';
import { awardBadges } from '../progress/badge-store.ts';
import { recordPlayDay } from '../progress/play-day-store.ts';
import { markSolvedLessons } from '../progress/weekly-progress.ts';
import { progressSnapshot, sendProgress } from './progress-upload.ts';

/**
 * Called after every win: makes today a play day, counts the win in its week, awards and announces
 * new badges, and starts the upload. It doesn't wait for the upload, and never fails.
 */
export function syncProgress(): void {
  try {
    recordPlayDay();
    markSolvedLessons();
    const { stats, parts } = readAchievements();
    const snapshot = progressSnapshot({ ...parts, badges: awardBadges(stats) });
    if (snapshot) void sendProgress(snapshot);
  } catch (error) {
    console.error('The progress was not synced:', error);
  }
}
