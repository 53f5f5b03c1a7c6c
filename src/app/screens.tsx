import { type ComponentType, lazy } from 'react';
import type { ScreenProps } from './root.ts';
import type { Route, RouteOf } from './route.ts';
import { HubScreen } from './screens/HubScreen.tsx';

/**
 * The screen of each route; a route without one shows the hub. All but the hub are fetched on
 * first use.
 */
const SCREENS: { [Name in Route['name']]?: ComponentType<ScreenProps<RouteOf<Name>>> } = {
  splash: HubScreen,
  lessons: lazy(() => import('./screens/LessonsScreen.tsx')),
  lesson: lazy(() => import('./screens/LessonScreen.tsx')),
  special: lazy(() => import('./screens/SpecialScreen.tsx')),
  specialLesson: lazy(() => import('./screens/SpecialLessonScreen.tsx')),
  practice: lazy(() => import('./screens/FreePracticeScreen.tsx')),
  mapEditor: lazy(() => import('./screens/MapEditorScreen.tsx')),
  stats: lazy(() => import('./screens/StatsScreen.tsx')),
  classroom: lazy(() => import('./screens/ClassroomRoute.tsx')),
};

export const hasScreen = (name: string): boolean => name in SCREENS;

export const screenOf = (route: Route): ComponentType<ScreenProps> =>
  // Each screen stands beside the name of the only routes it gets.
  (SCREENS[route.name] as ComponentType<ScreenProps> | undefined) ?? HubScreen;
