/** In seconds: how often a beam comes, and how long it stays. */
const LASER_EVERY = 2.4;
const LASER_LASTS = 1.1;

export const laserOn = (time: number): boolean => time % LASER_EVERY < LASER_LASTS;
