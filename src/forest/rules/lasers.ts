/** In seconds: how often a beam comes, and how long it stays. */
const LASER_EVERY = 2.4;
const LASER_LASTS = 1.1;
/** From then on a faint beam announces the next one. */
const LASER_WARNS_FROM = 2.1;

export const laserOn = (time: number): boolean => time % LASER_EVERY < LASER_LASTS;

export const laserWarns = (time: number): boolean => time % LASER_EVERY > LASER_WARNS_FROM;
