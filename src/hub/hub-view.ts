/** The hub's sub-pages; "choice" is its home page. */
export type HubView =
  'choice' | 'learn' | 'stories' | 'settings' | 'plan' | 'leaderboard' | 'story-gate';
