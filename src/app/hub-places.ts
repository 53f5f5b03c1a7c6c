import { GAMES, type GameId } from '../hub/games.ts';
import type { HubPlace } from '../hub/hub-targets.ts';
import type { DialogName } from './root.ts';
import type { Route } from './route.ts';

type Behind = Route['name'] | DialogName;

/** The screen or dialog behind each card and button of the hub; nothing, as long as it isn't built. */
export const BEHIND_HUB: Record<HubPlace, Behind | undefined> = {
  firstStep: 'lessons',
  primary: 'lessons',
  secondary: 'lessons',
  advanced: 'practice',
  practice: 'practice',
  map: 'mapEditor',
  mapPicker: 'mapPicker',
  customize: 'customizationHub',
  stats: 'stats',
  ...(Object.fromEntries(GAMES.map(({ id, route }) => [id, route.name])) as Record<GameId, Behind>),
};
