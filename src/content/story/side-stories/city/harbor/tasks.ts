/** What the children's own functions are called in Persian. */
export const NAMES = { trip: 'سفر', crane: 'جرثقیل', deliver: 'تحویل', stairs: 'پلکان' };

/** The goal of tasks that bring everything to its place. */
export const DELIVERED = {
  kind: 'deliverAndPaint',
  paintPositions: [],
  paintColor: 'yellow',
} as const;
