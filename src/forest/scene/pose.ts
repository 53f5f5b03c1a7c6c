import { LANDING_SECONDS } from '../rules/move.ts';
import type { ForestPlayer } from '../state.ts';

/** Angles are in radians from straight down. */
interface Leg {
  a: number;
  /** How far from the middle it hangs. */
  hip: number;
  /** How far the foot is drawn up. */
  lift: number;
}

interface Arm {
  a: number;
  len: number;
}

export interface Pose {
  /** How far the body sinks. */
  bodyY: number;
  /** Stretched across and up. */
  sx: number;
  sy: number;
  tilt: number;
  legs: [Leg, Leg];
  arms: [Arm, Arm];
  eyes: 'open' | 'happy' | 'blink' | 'hurt';
  mouth: 'smile' | 'open' | 'round';
  /** Where the pupils look. */
  lookX: number;
  lookY: number;
  antenna: number;
}

/** The parts of a player that decide its pose. */
type PosedPlayer = Pick<
  ForestPlayer,
  | 'onGround'
  | 'facing'
  | 'climbing'
  | 'walkPhase'
  | 'landTimer'
  | 'landImpact'
  | 'vx'
  | 'vy'
  | 'inWater'
  | 'invuln'
>;

/** Half the distance between the hips. */
const HIP = 6;
const legsOf = (a: number, b: number, lifts: readonly [number, number] = [0, 0]): [Leg, Leg] => [
  { a, lift: lifts[0], hip: a > b ? HIP : -HIP },
  { a: b, lift: lifts[1], hip: a > b ? -HIP : HIP },
];

const RUN_SPEED = 290;
/** Bexi shows pain only at the start of its safe time, while more than this is left of it. */
const PAIN_ENDS = 0.95;

function climb(pose: Pose, { walkPhase }: PosedPlayer): void {
  const s = Math.sin(2 * Math.PI * 1.2 * walkPhase);
  pose.arms = [
    { a: -2.75 + 0.25 * s, len: 30 + 6 * s },
    { a: 2.75 + 0.25 * s, len: 30 - 6 * s },
  ];
  pose.legs = legsOf(-0.1, 0.1, [12 * Math.max(0, s), 12 * Math.max(0, -s)]);
  pose.lookY = -3;
}

function float(pose: Pose, t: number): void {
  const e = 0.12 * Math.sin(5 * t);
  pose.arms = [
    { a: -2.5 + 0.12 * Math.sin(9 * t), len: 34 },
    { a: 2.5 - 0.12 * Math.sin(9 * t + 1), len: 34 },
  ];
  pose.legs = legsOf(-0.08 + e, 0.08 + e);
  pose.eyes = 'happy';
  pose.bodyY = 2 * Math.sin(4 * t);
  pose.antenna = 5 * Math.sin(7 * t);
}

function fly(pose: Pose, { vx, vy, facing }: PosedPlayer, t: number): void {
  pose.lookX = (2 * facing * vx) / RUN_SPEED;
  const limbs = (legs: [number, number], arms: [number, number]) => {
    pose.legs = legsOf(...legs);
    pose.arms = [
      { a: arms[0], len: 34 },
      { a: arms[1], len: 34 },
    ];
  };
  if (vy < -60) {
    limbs([0.45, -0.2], [-2.3, 2.1]);
    Object.assign(pose, { sy: 1.05, sx: 0.96, lookY: -3, antenna: -5, mouth: 'open' });
  } else if (vy > 60) {
    const e = 0.15 * Math.sin(18 * t);
    limbs([-0.14, 0.16], [-1.35 + e, 1.35 - e]);
    Object.assign(pose, { sy: 1.03, sx: 0.98, lookY: 3, antenna: 5, mouth: 'round' });
  } else limbs([0.25, -0.1], [-1.7, 1.7]);
}

function walk(pose: Pose, r: number, walkPhase: number): void {
  const phase = (2 * Math.PI * walkPhase) / 1.4;
  const [s, c] = [Math.sin(phase), Math.cos(phase)];
  // The hips slide with the legs, or the lifted foot would jump from one side to the other.
  pose.legs = [
    { a: 0.55 * r * s, hip: HIP * s, lift: 8 * r * Math.max(0, c) },
    { a: -0.55 * r * s, hip: -HIP * s, lift: 8 * r * Math.max(0, -c) },
  ];
  pose.arms = [
    { a: -0.16 - 0.6 * r * s, len: 34 },
    { a: 0.16 + 0.6 * r * s, len: 34 },
  ];
  pose.bodyY = -4 * r * Math.abs(c);
  pose.tilt = 0.08 * r;
  pose.lookX = 3 * r;
  pose.antenna = -6 * r;
}

/** How Bexi holds itself; `t` in seconds. */
export function robotPose(player: PosedPlayer, t: number): Pose {
  const pose: Pose = {
    bodyY: 0,
    sx: 1,
    sy: 1,
    tilt: 0,
    legs: legsOf(-0.06, 0.06),
    arms: [
      { a: -0.16, len: 34 },
      { a: 0.16, len: 34 },
    ],
    eyes: 'open',
    mouth: 'smile',
    lookX: 0,
    lookY: 0,
    antenna: 0,
  };
  const r = Math.min(1, Math.abs(player.vx) / RUN_SPEED);
  if (player.climbing) climb(pose, player);
  else if (player.inWater) float(pose, t);
  else if (!player.onGround) fly(pose, player, t);
  else if (r > 0.07) walk(pose, r, player.walkPhase);
  else {
    const e = Math.sin(2.4 * t);
    pose.bodyY = 1.2 * e;
    pose.arms = [
      { a: -0.14 - 0.03 * e, len: 34 },
      { a: 0.14 + 0.03 * e, len: 34 },
    ];
  }
  if (player.landTimer > 0 && player.onGround) {
    const k = (player.landTimer / LANDING_SECONDS) * player.landImpact;
    pose.sy *= 1 - 0.2 * k;
    pose.sx *= 1 + 0.15 * k;
    pose.bodyY += 12 * k;
    pose.legs[0].a -= 0.3 * k;
    pose.legs[1].a += 0.3 * k;
    pose.antenna += 7 * k * Math.sin(70 * player.landTimer);
  }
  if (player.invuln > PAIN_ENDS) pose.eyes = 'hurt';
  else if (pose.eyes === 'open' && (t + 0.7) % 3.3 < 0.12) pose.eyes = 'blink';
  return pose;
}
