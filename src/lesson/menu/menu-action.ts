import type { LessonMode } from '../../content/lesson.ts';
import type { WorldConfig } from '../../engine/world-config.ts';

/** What the menu bar asks for. A screen may carry an action out itself; the root takes the rest. */
export type MenuAction =
  | { type: 'home' | 'otherLevels' }
  | { type: 'lessons'; mode: LessonMode }
  | { type: 'mapEditor' | 'newMap' | 'mapPicker' }
  | { type: 'openMap'; file: File }
  | { type: 'loadRecent'; map: { readonly name: string; readonly config: WorldConfig } }
  | { type: 'customize' | 'about' | 'login' | 'tour' }
  | { type: 'resetSettings' | 'resetProfile' }
  /** Done by the screen that shows the menu; nothing is left for the root. */
  | { type: 'saveMap' | 'zoomIn' | 'zoomOut' | 'zoomReset' | 'voice' | 'cheat' };
