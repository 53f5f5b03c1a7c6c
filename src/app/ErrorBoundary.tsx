import { Component, type ErrorInfo, type ReactNode } from 'react';

interface Props {
  children: ReactNode;
}

/** What browsers say when a module of the page can't be fetched: as a rule, the site was updated. */
const FAILED_LOAD = /dynamically imported module|Loading chunk|Failed to fetch|import\(/i;

/** Shows one card in place of the whole app when anything in it fails to render. */
export class AppErrorBoundary extends Component<Props, { error: Error | null }> {
  override state = { error: null };

  static getDerivedStateFromError(thrown: unknown) {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    console.error('[Bexi] Render crash:', error, componentStack);
  }

  override render() {
    return this.state.error ? <ErrorCard error={this.state.error} /> : this.props.children;
  }
}

function ErrorCard({ error }: { error: Error }) {
  const isNewVersion = FAILED_LOAD.test(error.message);
  return (
    // Above the boot-error overlay too, so that its button can be reached.
    <div
      dir="rtl"
      lang="fa"
      className="fixed inset-0 z-[1001] flex overflow-auto bg-cream p-4 text-ink"
    >
      <div
        role="alert"
        className="m-auto flex w-full max-w-lg flex-col items-center gap-4 rounded-card bg-white p-6 text-center shadow-card sm:p-8"
      >
        <span aria-hidden="true" className="text-7xl leading-tight">
          🤖
        </span>
        <h1 className="text-2xl font-extrabold">
          {isNewVersion ? 'نسخه‌ی جدید آماده‌ست!' : 'یه مشکلی پیش اومد'}
        </h1>
        <p className="text-lg text-ink-soft">
          {isNewVersion
            ? 'برنامه به‌روز شده؛ یک بار دوباره بارگذاری کن تا نسخه‌ی تازه بیاد.'
            : 'دوباره بارگذاری کن. اگر باز هم شد، به ما خبر بده.'}
        </p>
        <button type="button" onClick={reloadFresh} className="btn-main min-h-14 px-8 text-lg">
          🔄 دوباره بارگذاری
        </button>
        <details dir="ltr" className="w-full text-left text-sm text-ink-soft">
          <summary className="cursor-pointer py-2">details</summary>
          <pre className="max-h-48 overflow-auto font-mono whitespace-pre-wrap wrap-anywhere">
            {`${error.name}: ${error.message}\n${error.stack ?? ''}`}
          </pre>
        </details>
      </div>
    </div>
  );
}

/** Reloads from the network, since the offline cache may hold what failed. Without one it's all there is. */
async function reloadFresh(): Promise<void> {
  if (navigator.onLine) await Promise.allSettled([unregisterOfflineCache(), deleteCaches()]);
  window.location.reload();
}

async function unregisterOfflineCache() {
  const registrations = (await navigator.serviceWorker?.getRegistrations()) ?? [];
  await Promise.all(registrations.map((registration) => registration.unregister()));
}

async function deleteCaches() {
  // Missing on sites without https, whatever its type says.
  const stored: CacheStorage | undefined = globalThis.caches;
  const names = (await stored?.keys()) ?? [];
  await Promise.all(names.map((name) => stored!.delete(name)));
}
