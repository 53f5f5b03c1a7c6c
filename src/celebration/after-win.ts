import { syncProgress } from '../account/record-win.ts';
import { celebrate } from './celebration.ts';

/** Follows every win: the celebration, then the badges and the upload. It never fails. */
export function celebrateAndSync(): void {
  try {
    celebrate();
  } catch (error) {
    console.error('The celebration failed:', error);
  }
  syncProgress();
}
