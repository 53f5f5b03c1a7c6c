import { isWeekend } from '../../progress/weekend-stars.ts';

const DOUBLE_STARS = { fa: 'آخرِ هفته‌ی دوبرابر!', en: 'Double-star weekend!' };

/** Says, on days off, that stars count double. */
export function WeekendStarsChip({ fa }: { fa: boolean }) {
  const lang = fa ? 'fa' : 'en';
  if (!isWeekend(new Date(), lang)) return null;
  return (
    <span className="relative inline-block rounded-full bg-amber-200 px-3 py-1 font-semibold text-ink">
      {/* Only the gold pulses: the words stay easy to read. */}
      <span className="absolute inset-0 rounded-full bg-sun motion-safe:animate-pulse" />
      <span className="relative">⭐×2 {DOUBLE_STARS[lang]}</span>
    </span>
  );
}
