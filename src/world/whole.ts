import type { DestroyOptions } from 'pixi.js';

/** Destroys a thing with all that is its own: by itself PixiJS keeps children and drawings. */
export const WHOLE: DestroyOptions = { children: true, context: true };
