/** What the block editor offers in the scenes of the main story; it grows with the story. */
export const MOVE_BLOCKS = [
  'repeat',
  'forward',
  'backward',
  'turnLeft',
  'turnRight',
  'pickUp',
  'putDown',
] as const;

/** With a flat wheel Bexi can't turn right. */
export const LEFT_BLOCKS = ['repeat', 'forward', 'turnLeft'] as const;

export const JUMP_BLOCKS = [...MOVE_BLOCKS, 'jump'] as const;
export const IF_BLOCKS = [...JUMP_BLOCKS, 'if'] as const;

/** For when Bexi carries something that mustn't be shaken. */
export const CAREFUL_BLOCKS = [...MOVE_BLOCKS, 'if'] as const;

/** The first `while`, alone with what it repeats. */
export const AHEAD_BLOCKS = ['forward', 'while'] as const;

export const WHILE_BLOCKS = [...MOVE_BLOCKS, 'if', 'while'] as const;
export const ALL_BLOCKS = [...WHILE_BLOCKS, 'jump'] as const;
