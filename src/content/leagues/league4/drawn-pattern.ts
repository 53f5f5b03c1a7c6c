import { drawnMap } from '../../../engine/drawn-map.ts';
import type { ColoredCell } from '../../lessons/shapes.ts';

/** What the robot has to paint, drawn like a map: B blue, G green, R red, Y yellow. */
export const drawnPattern = (drawing: string): ColoredCell[] =>
  drawnMap(drawing, { signs: { B: 'blue', G: 'green', R: 'red', Y: 'yellow' } }).paint!.map(
    ({ position, color }) => ({ ...position, color }),
  );
