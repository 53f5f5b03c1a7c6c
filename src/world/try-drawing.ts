/** The names of the parts that failed to draw on this page: each is reported once. */
const told = new Set<string>();

/**
 * Draws a part of the world. One that fails is left out, and the rest plays on: a run waits for the
 * world's frames, and would otherwise never end.
 */
export function tryDrawing(name: string, draw: () => void): void {
  try {
    draw();
  } catch (error) {
    if (told.has(name)) return;
    told.add(name);
    console.error(`The world goes on without its ${name}:`, error);
  }
}
