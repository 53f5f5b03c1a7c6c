import type { ReactNode } from 'react';
import type { HubActions } from './hub-targets.ts';
import type { HubView } from './hub-view.ts';

export interface HomeHubProps extends HubActions {
  view: HubView;
  onView: (view: HubView) => void;
  /** How to greet the child; the hub has a greeting of its own for one it doesn't know. */
  name?: string;
  /** The account's name, or what a press on the account button does. */
  accountLabel: string;
  /** Scenes of the main story that the child has completed, and pieces collected in them. */
  completed: number;
  pieces: number;
  /** The leaderboard's page. */
  leaderboard: ReactNode;
  onContinue: () => void;
  onRestart: () => void;
  onPractice: () => void;
  onToggleLang: () => void;
  onAbout: () => void;
  onReset: () => void;
  onStats: () => void;
}

/** What each page of the hub gets. */
export interface HubPageProps extends HomeHubProps {
  name: string;
}
