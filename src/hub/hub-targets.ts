import { GAMES, type GameId, type PlannedGameId } from './games.ts';
import type { LevelId } from './levels.ts';

/** What the lesson plan can lead to. */
export type HubTarget =
  LevelId | PlannedGameId | 'customize' | 'map' | 'mapPicker' | 'account' | 'help';

export interface HubActions {
  onLevel: (id: LevelId) => void;
  onStory: (id: GameId) => void;
  onCustomize: () => void;
  onMap: () => void;
  onMapPicker: () => void;
  onAccount: () => void;
  onHelp: () => void;
}

/** Leads to a place of the program as the hub's own cards do; nothing happens for any other key. */
export function openHubTarget(key: HubTarget, hub: HubActions): void {
  switch (key) {
    case 'firstStep':
    case 'primary':
    case 'secondary':
    case 'advanced':
      hub.onLevel(key);
      break;
    case 'customize':
      hub.onCustomize();
      break;
    case 'map':
      hub.onMap();
      break;
    case 'mapPicker':
      hub.onMapPicker();
      break;
    case 'account':
      hub.onAccount();
      break;
    case 'help':
      hub.onHelp();
      break;
    default:
      if (GAMES.some((game) => game.id === key && !('isOutsidePlan' in game))) hub.onStory(key);
  }
}
