import { announceXpTotal } from '../account/xp.ts';
import { EDITOR_LOOK_EVENT } from '../editor/editor-settings.ts';
import { ROBOT_CUSTOMIZATION_EVENT } from '../looks/robot-customization.ts';

/** Another child's values have come: whoever waits for a change of one of them reads it anew. */
export function announceChild(): void {
  window.dispatchEvent(new Event(ROBOT_CUSTOMIZATION_EVENT));
  window.dispatchEvent(new Event(EDITOR_LOOK_EVENT));
  announceXpTotal();
}
