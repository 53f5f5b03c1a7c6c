/**
 * Draws a backpack as line art in the colour of the surrounding text, hidden from screen readers
 * as mere decoration.
 */
export const BackpackIcon = () => (
  <svg
    aria-hidden="true"
    viewBox="0 0 18 18"
    className="size-[18px] shrink-0"
    fill="none"
    stroke="currentColor"
    strokeWidth="1.6"
    strokeLinejoin="round"
  >
    <path d="M6.5 4.5V3.2a2.5 2.5 0 0 1 5 0v1.3M3.5 8.5a4 4 0 0 1 4-4h3a4 4 0 0 1 4 4v6a2 2 0 0 1-2 2h-7a2 2 0 0 1-2-2z" />
    <path d="M6 16.5v-5h6v5M6.8 8h4.4" />
  </svg>
);
