import { readText } from './storage.ts';

/** Projector mode enlarges the whole interface, so that a class can read it from the board. */
const PROJECTOR_KEY = 'bitvale:projector:v1';

/** Makes the page as large as this device's setting asks. */
export function applyProjectorMode(): void {
  document.documentElement.classList.toggle('projector', readText(PROJECTOR_KEY) === '1');
}
