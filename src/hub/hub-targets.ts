import type { GameId, LevelId } from './hub-cards.ts';

/** What the lesson plan can lead to. */
export type HubTarget =
  | LevelId
  | Exclude<GameId, 'mines' | 'bugs'>
  | 'bexi-ch2'
  | 'customize'
  | 'map'
  | 'mapPicker'
  | 'account'
  | 'help';

/** What lies behind the hub's cards and buttons; it may not be there. */
export type HubPlace = Exclude<HubTarget, 'account' | 'help'> | GameId | 'practice' | 'stats';

export interface HubActions {
  onLevel: (id: LevelId) => void;
  onStory: (id: GameId | 'bexi-ch2') => void;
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
    case 'main':
    case 'bexi-ch2':
    case 'journeys':
    case '3d':
    case 'party':
    case 'vimby3d':
    case 'crashball':
    case 'island':
    case 'treasure':
    case 'football':
    case 'paint':
    case 'blink':
      hub.onStory(key);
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
  }
}
