import { HERO_PALETTE } from '../../../models3d/hero/look.ts';
import { COINS_IF_WRONG, COURSE_CRATE_KINDS } from '../crates.ts';
import { drawCourseQuestion } from '../questions.ts';
import type {
  Cause,
  Checkpoint,
  Coin,
  CourseRun,
  Crate,
  Hazard,
  Heart,
  Pickup,
  Piece,
  Point,
  Spring,
} from '../state.ts';
import { COURSE_WEAPONS } from '../weapons.ts';
import { breakRolling, knockBarrel } from './barrels.ts';
import { later } from './clock.ts';
import { layDebris } from './debris.ts';
import { burst, courseSay, play, raised, ring, shake } from './effects.ts';
import { CHECKPOINT_HEIGHT } from './place-pieces.ts';

const { sun, bubble, grape, mint } = HERO_PALETTE;
/** How long the answer to a question stays. */
const ANSWER_SECONDS = { right: 1.1, wrong: 2.6 } as const;

export const piecesOf = <Kind extends Piece['kind']>(run: Pick<CourseRun, 'pieces'>, kind: Kind) =>
  run.pieces.filter((piece): piece is Extract<Piece, { kind: Kind }> => piece.kind === kind);

/**
 * Visits the pieces within reach of a point. The radius is measured along the ground; up and down
 * the reach is a little longer.
 */
export function forEachTouchableNear(
  run: CourseRun,
  { x, y, z }: Readonly<Point>,
  radius: number,
  visit: (piece: Piece) => void,
): void {
  // A copy, because a barrel or can that breaks leaves the list.
  for (const piece of [...run.pieces]) {
    const reach = radius + piece.r;
    const isNear =
      Math.hypot(piece.x - x, piece.z - z) <= reach && Math.abs(piece.y - y) <= reach + 0.6;
    if (piece.alive && isNear) visit(piece);
  }
}

type Hits = {
  readonly [Kind in Piece['kind']]: (
    run: CourseRun,
    piece: Extract<Piece, { kind: Kind }>,
    cause: Cause,
  ) => void;
};

const HITS: Hits = {
  coin: takeCoin,
  heart: takeHeart,
  pickup: takeWeapon,
  checkpoint: lightCheckpoint,
  spring: throwHero,
  crate: hitCrate,
  hazard: hitHazard,
  finish,
};

export function hitPiece(run: CourseRun, piece: Piece, cause: Cause): void {
  // `HITS` pairs each kind with the function that takes it.
  (HITS[piece.kind] as (run: CourseRun, piece: Piece, cause: Cause) => void)(run, piece, cause);
}

function takeCoin(run: CourseRun, coin: Coin): void {
  coin.alive = false;
  run.state.coins++;
  // Each coin sounds a little higher than the last; after six the notes start over.
  run.hero.coinStep = (run.hero.coinStep + 1) % 6;
  play(run, 'coin', run.hero.coinStep);
  burst(run, coin, sun, 7, 2.5, 4);
}

function takeHeart(run: CourseRun, heart: Heart): void {
  heart.alive = false;
  run.state.hearts = Math.min(run.state.maxHearts, run.state.hearts + 1);
  play(run, 'right');
  courseSay(run, 'یه قلب! 💗', 1.5);
  burst(run, heart, bubble, 16, 3, 5);
}

function takeWeapon(run: CourseRun, pickup: Pickup): void {
  const { weapon } = pickup;
  const { emoji, name } = COURSE_WEAPONS[weapon];
  pickup.alive = false;
  run.state.weapon = weapon;
  if (!run.state.owned.includes(weapon)) run.state.owned = [...run.state.owned, weapon];
  play(run, 'pickup');
  courseSay(run, `${emoji} ${name} گرفتم!`, 2.2);
  burst(run, pickup, grape, 24, 4, 6);
  ring(run, { ...pickup, y: pickup.floor + 0.05 }, grape, 3);
}

function lightCheckpoint(run: CourseRun, checkpoint: Checkpoint): void {
  const { x, floor, z, collider } = checkpoint;
  if (run.state.checkpoint?.z === z) return;
  run.state.checkpoint = { x, y: floor, z };
  if (!checkpoint.isLit) {
    checkpoint.isLit = true;
    const half = CHECKPOINT_HEIGHT.lit / 2;
    collider.setHalfExtents({ x: 0.95, y: half, z: 0.95 });
    collider.setTranslationWrtParent({ x: 0, y: half, z: 0 });
  }
  play(run, 'checkpoint');
  courseSay(run, 'چک‌پوینت! ✅', 1.6);
  burst(run, { x, y: floor + 1, z }, mint, 20, 4, 7);
  ring(run, { x, y: floor + 0.05, z }, mint, 4);
}

function throwHero(run: CourseRun, spring: Spring): void {
  const { hero } = run;
  spring.compression = 1;
  Object.assign(hero, { vy: spring.power, grounded: false, jumps: 1, squash: 1.5, isThrown: true });
  // A jump pressed just before must not replace the throw by a lower one.
  Object.assign(hero, { pound: false, slide: 0, coyote: 0, buffer: 0 });
  play(run, 'spring');
  burst(run, spring, sun, 12, 3, 6);
  shake(run, 0.15);
}

function finish(run: CourseRun): void {
  const { state, hero } = run;
  if (state.finished || !state.started) return;
  state.finished = { coins: state.coins, time: run.time - state.startedAt };
  play(run, 'win');
  courseSay(run, 'رسیدیم! 🏆', 3);
  burst(run, raised(hero.pos, 1), sun, 60, 6, 9);
}

function hitHazard(run: CourseRun, hazard: Hazard, cause: Cause): void {
  if (hazard.type === 'bar') return;
  if (hazard.type === 'roll' && cause === 'spin') knockBarrel(run, hazard);
  else breakRolling(run, hazard);
}

function hitCrate(run: CourseRun, crate: Crate, cause: Cause): void {
  const { type } = crate;
  if (type === 'iron') resist(run, crate, 'این یکی آهنیه! نمی‌شکنه 😅');
  else if (type === 'big' && cause !== 'pound') {
    resist(run, crate, 'خیلی سنگینه! با چکش بکوب 🔨');
  } else if (type === 'question') ask(run, crate);
  else breakCrate(run, crate, COURSE_CRATE_KINDS[type].coins);
}

function ask(run: CourseRun, crate: Crate): void {
  // One question at a time: the other crate stands until it is hit again.
  if (run.state.question) return;
  crate.alive = false;
  run.state.question = { crate, q: drawCourseQuestion() };
  play(run, 'pop');
}

function resist(run: CourseRun, crate: Crate, line: string): void {
  // A spin hits it many times, but it must not sound each time.
  if (crate.wobble < 0.5) play(run, 'pop');
  crate.wobble = 1;
  courseSay(run, line, 1.6);
}

function breakCrate(run: CourseRun, crate: Crate, coins: number): void {
  const { type, size } = crate;
  const { color } = COURSE_CRATE_KINDS[type];
  crate.alive = false;
  crate.isBroken = true;
  run.track.world.removeRigidBody(crate.body);
  layDebris(run, crate, color, size);
  play(run, 'crate');
  burst(run, crate, color, 18 * size, 4, 6);
  shake(run, type === 'big' ? 0.35 : 0.15);
  run.state.coins += coins;
  play(run, 'coin', 2);
  burst(run, raised(crate, 0.3), sun, 2 * coins, 3, 8);
}

/** A question is a present: even after a wrong answer there is something in the crate. */
export function answerCourseQuestion(run: CourseRun, chosen: number): void {
  const { question } = run.state;
  if (!question || question.chosen !== undefined) return;
  const { crate, q } = question;
  const isRight = chosen === q.answer;
  run.state.question = { ...question, chosen };
  play(run, isRight ? 'right' : 'wrong');
  courseSay(run, isRight ? 'آفرین! درست گفتی 🎉' : 'ای بابا… دفعه‌ی بعد!', 2);
  later(run, isRight ? ANSWER_SECONDS.right : ANSWER_SECONDS.wrong, () => {
    run.state.question = null;
    breakCrate(run, crate, isRight ? COURSE_CRATE_KINDS.question.coins : COINS_IF_WRONG);
  });
}
