import type { ComponentType } from 'react';
import { fetched } from '../kit/fetched.tsx';
import type { ScreenProps } from './root.ts';
import type { Route, RouteOf } from './route.ts';
import { HubScreen } from './screens/HubScreen.tsx';

/** A screen that doesn't come leaves the way back to the hub. */
const fetchedScreen = <Shown extends Route>(
  load: () => Promise<{ default: ComponentType<ScreenProps<Shown>> }>,
) => {
  const leaveOf = ({ root }: ScreenProps<Shown>) => {
    return () => root.go({ name: 'splash' });
  };
  return fetched(async () => (await load()).default, leaveOf);
};

/** The screen of each route, fetched on first use; the hub is there from the start. */
const SCREENS: { [Name in Route['name']]: ComponentType<ScreenProps<RouteOf<Name>>> } = {
  splash: HubScreen,
  lessons: fetchedScreen(() => import('./screens/LessonsScreen.tsx')),
  lesson: fetchedScreen(() => import('./screens/LessonScreen.tsx')),
  special: fetchedScreen(() => import('./screens/SpecialScreen.tsx')),
  specialLesson: fetchedScreen(() => import('./screens/SpecialLessonScreen.tsx')),
  practice: fetchedScreen(() => import('./screens/FreePracticeScreen.tsx')),
  mapEditor: fetchedScreen(() => import('./screens/MapEditorScreen.tsx')),
  stats: fetchedScreen(() => import('./screens/StatsScreen.tsx')),
  classroom: fetchedScreen(() => import('./screens/ClassroomRoute.tsx')),
  journey: fetchedScreen(() => import('./screens/JourneyScreen.tsx')),
  story: fetchedScreen(() => import('./screens/StoryScreen.tsx')),

  bexi3d: fetchedScreen(() => import('./screens/AdventureScreen.tsx')),
  vimby3d: fetchedScreen(() => import('./screens/CourseScreen.tsx')),
  island: fetchedScreen(() => import('./screens/IslandScreen.tsx')),
  journeys: fetchedScreen(() => import('./screens/ForestScreen.tsx')),
  party: fetchedScreen(() => import('./screens/PartyScreen.tsx')),
  treasure: fetchedScreen(() => import('./screens/TreasureScreen.tsx')),
  football: fetchedScreen(() => import('./screens/FootballScreen.tsx')),
  paint: fetchedScreen(() => import('./screens/PaintScreen.tsx')),
  blink: fetchedScreen(() => import('./screens/BlinkScreen.tsx')),
  crashball: fetchedScreen(() => import('./screens/CrashBallScreen.tsx')),
  mines: fetchedScreen(() => import('./screens/MineHunterScreen.tsx')),
  bugs: fetchedScreen(() => import('./screens/BugHunterScreen.tsx')),
};

export const screenOf = (route: Route): ComponentType<ScreenProps> =>
  // Each screen stands beside the name of the only routes it gets.
  SCREENS[route.name] as ComponentType<ScreenProps>;
