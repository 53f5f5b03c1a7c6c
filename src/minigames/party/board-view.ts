import { readText, writeText } from '../../kit/storage.ts';

const BOARD_KEY = 'bitvale:party-3d';

/** Whether the board is shown in 3D, as it is until somebody chooses the flat one. */
export const isBoard3d = (): boolean => readText(BOARD_KEY) !== '0';
export const setBoard3d = (is3d: boolean): boolean => writeText(BOARD_KEY, is3d ? '1' : '0');

/** Where the 3D board is seen from: above, a corner, or close behind the player on turn. */
export type PartyView = 'over' | 'tilt' | 'chase';
