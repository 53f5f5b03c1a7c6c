/**
 * Call this when a canvas isn't shown any more. Safari would keep its picture, tens of megabytes, until it
 * next tidies up.
 */
export function freeCanvas(canvas: HTMLCanvasElement): void {
  canvas.width = 0;
  canvas.height = 0;
}
