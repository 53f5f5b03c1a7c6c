/** The command blocks of a world with mines. */
export const MINE_COMMANDS = [
  'forward',
  'backward',
  'turnLeft',
  'turnRight',
  'defuse',
  'repeat',
  'if',
  'while',
] as const;
