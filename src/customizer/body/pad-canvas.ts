/** What the drawing pad does to its canvas, which holds nothing but the drawing. */

export interface Spot {
  readonly x: number;
  readonly y: number;
}

export interface Pen {
  readonly color: string;
  /** The width of its line, in pixels of the canvas. */
  readonly size: number;
  readonly erases: boolean;
}

export function drawSegment(
  context: CanvasRenderingContext2D,
  from: Spot,
  to: Spot,
  { color, size, erases }: Pen,
): void {
  context.save();
  context.globalCompositeOperation = erases ? 'destination-out' : 'source-over';
  context.lineCap = 'round';
  context.lineJoin = 'round';
  context.lineWidth = size;
  context.strokeStyle = color;
  context.beginPath();
  context.moveTo(from.x, from.y);
  context.lineTo(to.x, to.y);
  context.stroke();
  context.restore();
}

/** Draws a tiny line: one without length would leave no mark. */
export const drawDot = (context: CanvasRenderingContext2D, spot: Spot, pen: Pen): void =>
  drawSegment(context, spot, { x: spot.x + 0.01, y: spot.y }, pen);

export const copyCanvas = (context: CanvasRenderingContext2D): ImageData =>
  context.getImageData(0, 0, context.canvas.width, context.canvas.height);

export const clearCanvas = (context: CanvasRenderingContext2D): void =>
  context.clearRect(0, 0, context.canvas.width, context.canvas.height);

/** The drawing as a picture; nothing when the canvas is empty. */
export const drawingOf = (context: CanvasRenderingContext2D): string | undefined =>
  copyCanvas(context).data.some((value, index) => index % 4 === 3 && value > 0)
    ? context.canvas.toDataURL('image/png')
    : undefined;
