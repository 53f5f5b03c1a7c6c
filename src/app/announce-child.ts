import { announceXpTotal } from '../account/xp-calls.ts';
import { EDITOR_LOOK_EVENT } from '../editor/editor-settings.ts';
import { ROBOT_CUSTOMIZATION_EVENT } from '../looks/robot-customization.ts';

/** Another child's values have arrived: tells everything that shows them to read them again. */
export function announceChild(): void {
  window.dispatchEvent(new Event(ROBOT_CUSTOMIZATION_EVENT));
  window.dispatchEvent(new Event(EDITOR_LOOK_EVENT));
  announceXpTotal();
}
