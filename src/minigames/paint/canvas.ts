/** Its side, in cells. */
export const CANVAS_SIZE = 12;

/** The checkerboard of the paper. */
export const PAPER = ['#fdf6e3', '#f5ecd4'] as const;

/** `cells[y][x]`: a colour like “#22d3ee”, or nothing. */
export type Canvas = readonly (readonly (string | undefined)[])[];
