const WALK_BLOCKS = ['forward', 'backward', 'turnLeft', 'turnRight', 'pickUp', 'putDown'] as const;

/** What the block editor offers in the second chapter; it grows with the books. */
export const MOVE_BLOCKS = [...WALK_BLOCKS, 'paint', 'startPaint'] as const;
export const CHAPTER2_BLOCKS = ['repeat', ...MOVE_BLOCKS] as const;
export const CHAPTER2_BLOCKS_JUMP = [...CHAPTER2_BLOCKS, 'jump'] as const;
export const CHAPTER2_BLOCKS_LOGIC = [...CHAPTER2_BLOCKS_JUMP, 'if', 'while'] as const;

/** For dark places, where conditions show the way. */
export const CHAPTER2_BLOCKS_NO_PAINT = ['repeat', ...WALK_BLOCKS, 'if', 'while'] as const;
