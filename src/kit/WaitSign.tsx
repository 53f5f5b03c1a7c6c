/**
 * Covers the page while something the child tapped is loading. It blocks further taps, and shows a
 * turning gear if that takes more than a moment.
 */
export const WaitSign = () => (
  <div className="awaits fixed inset-0 z-dialog before:rounded-full before:bg-cream before:p-4 before:shadow-card" />
);
