import { syncProgress } from '../account/record-win.ts';
import { celebrate } from './celebration.ts';

/** Called after every win: celebrates, then updates the badges and uploads. It never fails. */
export function celebrateAndSync(): void {
  try {
    celebrate();
  } catch (error) {
    console.error('The celebration failed:', error);
  }
  syncProgress();
}
