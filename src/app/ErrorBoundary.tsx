import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ReloadButton } from '../kit/ReloadButton.tsx';

interface Props {
  children: ReactNode;
}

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
        <h1 className="text-2xl font-extrabold">یه مشکلی پیش اومد</h1>
        <p className="text-lg text-ink-soft">دوباره بارگذاری کن. اگر باز هم شد، به ما خبر بده.</p>
        <ReloadButton>دوباره بارگذاری</ReloadButton>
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
