import type { CourseRun } from '../state.ts';
import { courseSay, oneOf } from './effects.ts';

/** The share of the coins that is left when the hearts run out. */
const KEPT_COINS = 0.7;
/** How long nothing hurts a hero that has come back. */
const SAFE_SECONDS = 1.4;

/** Without a heart left the run goes on, but costs some coins. */
export function loseHeart(run: CourseRun): void {
  const { state } = run;
  state.hearts--;
  if (state.hearts > 0) {
    courseSay(run, oneOf('آخ!', 'اوه اوه!', 'دوباره!'), 1.4);
    return;
  }
  state.hearts = state.maxHearts;
  state.coins = Math.floor(KEPT_COINS * state.coins);
  state.deaths++;
  courseSay(run, 'از اول چک‌پوینت! 💪', 2);
}

/** To the last checkpoint, or the start. */
export function comeBack({ hero, state, level, track }: CourseRun): void {
  const { checkpoint } = state;
  const [x, y, z] = level.spawn;
  const place = checkpoint
    ? { x: 0, y: checkpoint.y + 1.5, z: checkpoint.z + 1.5 }
    : { x, y: y + 0.3, z };
  Object.assign(hero.pos, place);
  // So that nothing is drawn between the old place and the new one.
  Object.assign(hero.was, place);
  Object.assign(hero, { vy: 0, slide: 0, spin: 0, flip: 0, pound: false, hurt: SAFE_SECONDS });
  hero.floor = place.y;
  track.hero.body.setTranslation(place, true);
}
