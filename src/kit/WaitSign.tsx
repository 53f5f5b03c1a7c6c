/**
 * Lies over the page while what was tapped is on its way. It keeps further taps off the page, and
 * turns a gear as soon as that takes more than a moment.
 */
export const WaitSign = () => (
  <div className="awaits fixed inset-0 z-dialog before:rounded-full before:bg-cream before:p-4 before:shadow-card" />
);
