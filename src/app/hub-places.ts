import type { HubPlace } from '../hub/hub-targets.ts';
import type { DialogName } from './root.ts';
import type { Route } from './route.ts';

/** The screen or dialog behind each card and button of the hub. */
export const BEHIND_HUB: Record<HubPlace, Route['name'] | DialogName> = {
  firstStep: 'lessons',
  primary: 'lessons',
  secondary: 'lessons',
  advanced: 'practice',
  practice: 'practice',
  map: 'mapEditor',
  mapPicker: 'mapPicker',
  customize: 'customizationHub',
  stats: 'stats',
  main: 'journey',
  'bexi-ch2': 'journey',
  journeys: 'journeys',
  '3d': 'bexi3d',
  vimby3d: 'vimby3d',
  crashball: 'crashball',
  island: 'island',
  party: 'party',
  treasure: 'treasure',
  football: 'football',
  paint: 'paint',
  blink: 'blink',
  mines: 'mines',
  bugs: 'bugs',
};
