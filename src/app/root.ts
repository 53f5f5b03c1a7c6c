import type { Lang } from '../kit/text.ts';
import type { Route } from './route.ts';

/** The dialogs that lie over any screen. They are independent of each other. */
export type DialogName = 'customizationHub' | 'customizer' | 'mapPicker' | 'about' | 'tour';

export type AccountDialog = 'login' | 'signup' | 'account';

/**
 * What the root offers its screens and the functions behind its menu. No screen changes the route
 * itself: it gets callbacks that use these.
 */
export interface Root {
  readonly lang: Lang;
  readonly route: Route;
  readonly go: (route: Route) => void;
  readonly openDialog: (name: DialogName) => void;
  readonly closeDialog: (name: DialogName) => void;
  readonly openAccountDialog: (dialog: AccountDialog) => void;
  /** Changes whenever the session has been refreshed, or another child has signed in. */
  readonly sessionVersion: number;
  /** Runs an action now, or after the child has signed in; without signing in, it is dropped. */
  readonly requireSignIn: (action: () => void) => void;
  readonly showToast: (text: string, kind: 'ok' | 'error') => void;
}

/** The props of a route's screen, for example `ScreenProps<RouteOf<'lessons'>>`. */
export interface ScreenProps<Shown extends Route = Route> {
  route: Shown;
  root: Root;
}
