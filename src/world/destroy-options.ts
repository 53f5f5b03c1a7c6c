import type { DestroyOptions } from 'pixi.js';

/** Destroys a thing with everything it owns: by default PixiJS keeps children and drawings. */
export const WHOLE: DestroyOptions = { children: true, context: true };
