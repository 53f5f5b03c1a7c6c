import { readText, removeKey, writeText } from './storage.ts';

/** Projector mode enlarges the whole interface, so that a class can read it from the board. */
const PROJECTOR_KEY = 'bitvale:projector:v1';

export const isProjectorMode = (): boolean => readText(PROJECTOR_KEY) === '1';

/** Keeps the setting, and makes the page as large as it asks. */
export function setProjectorMode(isOn: boolean): void {
  if (isOn) writeText(PROJECTOR_KEY, '1');
  else removeKey(PROJECTOR_KEY);
  applyProjectorMode();
}

/** Makes the page as large as this device's setting asks. */
export function applyProjectorMode(): void {
  if (typeof document === 'undefined') return;
  document.documentElement.classList.toggle('projector', isProjectorMode());
}
