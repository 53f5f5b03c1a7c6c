/** One cell is 72 renderer units wide and high; a unit is a pixel of the view at zoom 1. */
export const TILE_SIZE = 72;
