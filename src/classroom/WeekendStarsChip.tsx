import { isWeekend } from '../progress/star-wallet.ts';

/** Tells on the days off that stars count double. */
export function WeekendStarsChip({ fa }: { fa: boolean }) {
  if (!isWeekend(new Date(), fa ? 'fa' : 'en')) return null;
  return (
    <span className="relative inline-block rounded-full bg-amber-200 px-3 py-1 font-semibold text-ink">
      {/* Only the gold pulses: the words stay easy to read. */}
      <span className="absolute inset-0 rounded-full bg-sun motion-safe:animate-pulse" />
      <span className="relative">⭐×2 {fa ? 'آخرِ هفته‌ی دوبرابر!' : 'Double-star weekend!'}</span>
    </span>
  );
}
