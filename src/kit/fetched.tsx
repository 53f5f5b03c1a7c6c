import { Component, type ComponentType, lazy, type ReactNode } from 'react';
import { FetchNotice } from './FetchNotice.tsx';
import { canFetchParts, isSiteReached } from './site-reach.ts';

/**
 * A component that is fetched when it first shows, under the caller's `Suspense`. Unlike with
 * React's `lazy`, a network failure takes nothing around it down: a notice in its place offers to
 * try again. A component with an `onClose` is a dialog, and so is its notice.
 *
 * `leaveOf` finds the way out of a component that has no `onClose`.
 */
export function fetched<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  leaveOf = (props: Props) => (props as { onClose?: () => void }).onClose,
): (props: Props) => ReactNode {
  const fetchPart = () =>
    lazy(async () => {
      const part = loadTwice(load);
      return { default: await Promise.race([part, tooLate(part)]) };
    });
  let Part = fetchPart();
  const fetchAnew = () => {
    Part = fetchPart();
  };
  return (props) => (
    <FetchBoundary onFailure={fetchAnew} onLeave={leaveOf(props)}>
      {() => <Part {...props} />}
    </FetchBoundary>
  );
}

/** A module that didn't arrive, usually because the network is down. */
class FetchError extends Error {
  /** The site is there, but that module isn't any more. */
  isNewVersion = false;
  /** The part that is still loading; it may arrive after all. */
  part?: Promise<unknown>;
}

/** The longest wait before the child is told. A part that arrives later still shows by itself. */
const LONGEST_WAIT_MS = 20_000;

const tooLate = (part: Promise<unknown>) =>
  new Promise<never>((_, fail) => {
    setTimeout(() => {
      fail(Object.assign(new FetchError('A part of the pages is still on its way'), { part }));
    }, LONGEST_WAIT_MS);
  });

/** What browsers say when a module or its styles can't be fetched. */
const NOT_FETCHED = /dynamically imported module|importing a module script|preload css/i;

export const isNotFetched = (error: unknown): boolean =>
  error instanceof Error && NOT_FETCHED.test(error.message);

async function loadTwice<Part>(load: () => Promise<Part>): Promise<Part> {
  if (!(await canFetchParts())) throw new FetchError('The network is down');
  try {
    return await load();
  } catch (cause) {
    if (!isNotFetched(cause)) throw cause;
    const isNewVersion = await isSiteReached();
    // One lost answer doesn't mean a new version.
    return load().catch(() => {
      throw Object.assign(new FetchError('A part of the pages did not come'), { isNewVersion });
    });
  }
}

interface BoundaryProps {
  onFailure: () => void;
  onLeave?: () => void;
  /** A function, so that a retry shows the newly fetched part. */
  children: () => ReactNode;
}

class FetchBoundary extends Component<BoundaryProps, { error: unknown }> {
  override state = { error: null };

  static getDerivedStateFromError = (error: unknown) => ({ error });

  override componentDidCatch(error: unknown) {
    this.props.onFailure();
    if (!(error instanceof FetchError)) return;
    error.part?.then(
      () => this.setState((now) => (now.error === error ? { error: null } : null)),
      () => {}, // The child can try again.
    );
  }

  override render() {
    const error: unknown = this.state.error;
    if (error === null) return this.props.children();
    if (!(error instanceof FetchError)) throw error;
    return (
      <FetchNotice
        isNewVersion={error.isNewVersion}
        onTryAgain={() => this.setState({ error: null })}
        onLeave={this.props.onLeave}
      />
    );
  }
}
