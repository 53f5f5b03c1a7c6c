import { type ComponentType, lazy } from 'react';
import type { ScreenProps } from './root.ts';
import type { Route, RouteOf } from './route.ts';
import { HubScreen } from './screens/HubScreen.tsx';

/**
 * The screen of each route, fetched on first use; the hub is there from the start. A route whose
 * screen isn't built shows the hub, and nothing leads to it.
 */
const SCREENS: { [Name in Route['name']]: ComponentType<ScreenProps<RouteOf<Name>>> | null } = {
  splash: HubScreen,
  lessons: lazy(() => import('./screens/LessonsScreen.tsx')),
  lesson: lazy(() => import('./screens/LessonScreen.tsx')),
  special: lazy(() => import('./screens/SpecialScreen.tsx')),
  specialLesson: lazy(() => import('./screens/SpecialLessonScreen.tsx')),
  practice: lazy(() => import('./screens/FreePracticeScreen.tsx')),
  mapEditor: lazy(() => import('./screens/MapEditorScreen.tsx')),
  stats: lazy(() => import('./screens/StatsScreen.tsx')),
  classroom: lazy(() => import('./screens/ClassroomRoute.tsx')),

  journey: null,
  story: null,
  bexi3d: null,
  vimby3d: null,
  island: null,
  journeys: null,
  party: null,
  treasure: null,
  football: null,
  paint: null,
  blink: null,
  crashball: null,
  mines: null,
  bugs: null,
};

export const hasScreen = (name: string): boolean => Boolean(SCREENS[name as Route['name']]);

export const screenOf = (route: Route): ComponentType<ScreenProps> =>
  // Each screen stands beside the name of the only routes it gets.
  (SCREENS[route.name] as ComponentType<ScreenProps> | null) ?? HubScreen;
