/** Covers the page while the module of a screen or dialog is fetched. */
export function GameLoading() {
  return (
    <div
      lang="fa"
      dir="rtl"
      role="status"
      className="fixed inset-0 z-dialog grid place-content-center justify-items-center gap-4 bg-cream text-ink"
    >
      <span
        aria-hidden="true"
        className="text-[56px] leading-none motion-safe:animate-[spin_1.2s_linear_infinite]"
      >
        ⚙️
      </span>
      <p className="text-xl font-semibold">در حال بارگذاری بازی…</p>
    </div>
  );
}
