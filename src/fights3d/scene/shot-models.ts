import type { Part } from '../../models3d/parts/part.ts';

/** What flies through the fights. */

const ball = (radius: number, color: string, glowColor: string): readonly Part[] => [
  { ball: radius, sides: 10, color, glow: 1, glowColor },
];

const stone = (radius: number): readonly Part[] => [
  { lump: radius, flat: true, color: '#fb7185', glow: 1, glowColor: '#f43f5e' },
];

export const ROBOT_SHOT = ball(0.16, '#67e8f9', '#22d3ee');
export const FRIEND_SHOT = ball(0.14, '#e0fbff', '#67e8f9');
export const FOE_SHOT = stone(0.22);
export const BUBBLE_SHOT: readonly Part[] = [
  { ball: 0.24, sides: 14, color: '#cffafe', opacity: 0.55, rough: 0.2 },
  { ball: 0.06, sides: 8, at: [-0.08, 0.1, 0.16], color: '#ffffff', glow: 1 },
];
