import { starText } from '../../engine/stars.ts';

/** One of three stars, on a field of 24 by 24. */
const STAR = 'l2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.1-5.9 3.1 1.2-6.5-4.8-4.6 6.6-.9z';

/** The stars of a solved level as a drawing; screen readers get them as emoji. */
export const Stars = ({ count }: { count: number }) => (
  <span className="inline-flex">
    <span className="sr-only">{starText(count)}</span>
    <svg
      aria-hidden="true"
      viewBox="0 0 72 24"
      strokeWidth="1.2"
      strokeLinejoin="round"
      className="h-[1.375rem]"
    >
      {[0, 1, 2].map((place) => (
        <path
          key={place}
          d={`M${place * 24 + 12} 2.5${STAR}`}
          className={
            place < count ? 'fill-[#ffc21a] stroke-[#b87800]' : 'fill-ink/8 stroke-ink-soft/60'
          }
        />
      ))}
    </svg>
  </span>
);
