import type { ComponentType } from 'react';
import { fetched } from '../kit/fetched.tsx';
import type { ScreenProps } from './root.ts';
import type { Route, RouteOf } from './route.ts';
import { HubRoute } from './routes/HubRoute.tsx';

/** A screen that can't be fetched offers the way back to the hub. */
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
  splash: HubRoute,
  lessons: fetchedScreen(() => import('./routes/LessonListRoute.tsx')),
  lesson: fetchedScreen(() => import('./routes/LessonRoute.tsx')),
  special: fetchedScreen(() => import('./routes/SpecialLevelsRoute.tsx')),
  specialLesson: fetchedScreen(() => import('./routes/SpecialLessonRoute.tsx')),
  practice: fetchedScreen(() => import('./routes/PracticeRoute.tsx')),
  mapEditor: fetchedScreen(() => import('./routes/MapEditorRoute.tsx')),
  stats: fetchedScreen(() => import('./routes/StatsRoute.tsx')),
  classroom: fetchedScreen(() => import('./routes/ClassroomRoute.tsx')),
  journey: fetchedScreen(() => import('./routes/StoryMapRoute.tsx')),
  story: fetchedScreen(() => import('./routes/StoryRoute.tsx')),

  bexi3d: fetchedScreen(() => import('./routes/AdventureRoute.tsx')),
  vimby3d: fetchedScreen(() => import('./routes/CourseRoute.tsx')),
  island: fetchedScreen(() => import('./routes/IslandRoute.tsx')),
  journeys: fetchedScreen(() => import('./routes/ForestRoute.tsx')),
  party: fetchedScreen(() => import('./routes/PartyRoute.tsx')),
  treasure: fetchedScreen(() => import('./routes/TreasureRoute.tsx')),
  football: fetchedScreen(() => import('./routes/FootballRoute.tsx')),
  paint: fetchedScreen(() => import('./routes/PaintRoute.tsx')),
  blink: fetchedScreen(() => import('./routes/BlinkRoute.tsx')),
  crashball: fetchedScreen(() => import('./routes/CrashBallRoute.tsx')),
  mines: fetchedScreen(() => import('./routes/MineHunterRoute.tsx')),
  bugs: fetchedScreen(() => import('./routes/BugHunterRoute.tsx')),
};

/** What a child would lose by leaving a screen. */
type AtStake =
  | 'nothing'
  /** A game under way: its own screen handles Back, and asks first where needed. */
  | 'game'
  /** A program or map that the child has made: Escape, which is easily hit, doesn't leave it. */
  | 'work';

export const AT_STAKE: Readonly<Record<Route['name'], AtStake>> = {
  splash: 'nothing',
  lessons: 'nothing',
  lesson: 'work',
  special: 'nothing',
  specialLesson: 'work',
  practice: 'work',
  mapEditor: 'work',
  stats: 'nothing',
  classroom: 'nothing',
  journey: 'nothing',
  story: 'work',

  bexi3d: 'work',
  vimby3d: 'game',
  island: 'nothing',
  journeys: 'game',
  party: 'game',
  treasure: 'game',
  football: 'game',
  paint: 'game',
  blink: 'game',
  crashball: 'game',
  mines: 'work',
  bugs: 'game',
};

export const screenOf = (route: Route): ComponentType<ScreenProps> =>
  // The table pairs each screen with the name of the only routes it gets.
  SCREENS[route.name] as ComponentType<ScreenProps>;
