/** From above, from a corner, or close behind the player on turn. */
export type PartyView = 'over' | 'tilt' | 'chase';
