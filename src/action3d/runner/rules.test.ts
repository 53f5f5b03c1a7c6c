/*
 * Plays runs without a scene and checks the rules by their outcome. Whole runs go through `play`,
 * which asks `sensible` for the held keys in every frame and hands them to `stepRunner` by way of
 * `stepFrame`. Single situations are set up by writing positions and hit points straight into a
 * new state, and console commands are typed into one. Many numbers are places in the level
 * c2-dogs, so moving its pit, gate or platforms means changing them here too.
 */
import { describe, expect, test } from 'vitest';
import { stepFrame } from '../../gamekit/frame-steps.ts';
import { CANDY_LEVEL } from './candy/level.ts';
import { runnerChips } from './chips.ts';
import { runRunnerCommand } from './console.ts';
import { runnerHint } from './hints.ts';
import { hasKnives, type RunnerLevelConfig, runnerMode } from './level-record.ts';
import { RUNNER_LEVELS } from './levels.ts';
import { isOverPit, runnerFloorAt } from './road.ts';
import {
  newRunnerState,
  RUNNER_FLAGS,
  type RunnerInput,
  respawnAtFlag,
  runnerHitTest,
  stepRunner,
} from './rules.ts';
import type { RunnerState } from './state.ts';

const LEVELS = Object.values(RUNNER_LEVELS);
/**
 * The candy level is kept apart from the record of levels, so its id is matched first.
 */
const levelOf = (id: string) => (id === CANDY_LEVEL.id ? CANDY_LEVEL : RUNNER_LEVELS[id]!);
const IDLE = Object.fromEntries(RUNNER_FLAGS.map((flag) => [flag, false])) as RunnerInput;

/** A child who has called its gear looks ahead a little, jumps what is low and shoots what it meets. */
function sensible(g: RunnerState, cfg: RunnerLevelConfig): RunnerInput {
  const mode = runnerMode(cfg);
  // Takes the first match in the order of the list, from half a cell behind to 7 ahead. Listing
  // enemies in road order, as tested below, makes that the nearest one as long as none has moved.
  const threat = g.enemies.find(({ hp, z }) => hp > 0 && g.pz - z > -0.5 && g.pz - z < 7);
  const isBossNear = g.pz < cfg.endZ + 8 && g.bossHp > 0;
  // Bolts leave 0.42 to the right of the runner, so it stands that much to the left of its target.
  // For an enemy at x 1 it aims for 0.58. The slack of 0.25 in the steering still lies well within
  // the 0.85 at which a bolt hits.
  const aim = isBossNear ? g.bossX - 0.42 : threat ? threat.x - 0.42 : 0;
  // Elsewhere this is the way covered in 0.16 seconds, 1.44 cells at speed 9. On foot the speed is
  // 0 while the runner waits, so a fixed cell is used.
  const lookAhead = mode === 'run' ? 1 : 0.16 * g.speed;
  const pitAhead = isOverPit(cfg, g.pz - lookAhead) || isOverPit(cfg, g.pz);
  const bolt = g.eBolts.some(
    ({ live, x, z }) => live && Math.abs(x - g.px) < 0.7 && g.pz - z > 0 && g.pz - z < 2.4,
  );
  const height = isBossNear ? g.bossY : threat ? threat.y : pitAhead ? 1.6 : 0.8;
  const input: Record<string, boolean> = {
    ...IDLE,
    left: g.px > aim + 0.25,
    right: g.px < aim - 0.25,
    fire: true,
    jump: pitAhead || bolt,
  };
  // On foot it stops to shoot an enemy nearer than 3.4, unless it is at least 1 above the road,
  // where stopping could drop it into a pit. Near the boss it stands still until the boss is
  // beaten, then walks to the finish.
  if (mode === 'run') {
    const waits = threat && g.pz - threat.z < 3.4 && g.py < 1;
    input.fwd = !waits && !isBossNear;
  }
  if (mode === 'drive') input.back = threat !== undefined;
  // Here the forward and back keys mean up and down. Near a pit the target is at least 1.6, as a
  // swimmer below 0.6 over a pit is dragged down. The margin of 0.15 keeps it from switching keys
  // at every step.
  if (mode === 'swim') {
    const target = pitAhead || isOverPit(cfg, g.pz - 3) ? Math.max(1.6, height) : height;
    input.fwd = g.py < target - 0.15;
    input.back = g.py > target + 0.15;
  }
  // Thrust burns fuel, which only comes back on the ground, so it is held just near a pit and
  // below height 2, or to rise over a bolt.
  if (mode === 'jetpack') {
    const isPitNear = isOverPit(cfg, g.pz - 2.5) || isOverPit(cfg, g.pz);
    input.jump = isPitNear ? g.py < 2 : bolt;
  }
  return input as RunnerInput;
}

interface Outcome {
  readonly won: boolean;
  readonly retries: number;
}

function play(cfg: RunnerLevelConfig, fps: number, isIdle = false): Outcome {
  const g = newRunnerState('bexi', cfg);
  const call = (command: string) => runRunnerCommand(command, g, 'en', cfg);
  let retries = 0;
  if (!isIdle) {
    // One list serves all levels: a level refuses the gear it doesn't have, and the answer is
    // ignored here.
    for (const command of ['print("jump")', 'print("jetpack")', 'print("fins")', 'print("fuel")']) {
      call(command);
    }
    call('print("gun")');
    call('print("friend")');
  }
  // Gives up after 240 seconds of play, which is 14400 frames at 60 a second.
  for (let frame = 0; frame < 240 * fps && g.phase !== 'boss'; frame++) {
    if (g.phase === 'down') {
      // An idle run ends with its first defeat; the sensible player may go on from a flag 8 times.
      if (isIdle || retries === 8) break;
      retries++;
      respawnAtFlag(g);
    }
    if (!isIdle && g.ammo < 10) call('bullet = 40');
    // Called in every frame, since the gate refuses until the runner is within `CALL_REACH`.
    if (!isIdle && cfg.gate && !g.doorOpen) call('print("open")');
    const input = isIdle ? IDLE : sensible(g, cfg);
    stepFrame(1 / fps, (dt) => stepRunner(g, cfg, input, dt, frame / fps));
  }
  return { won: g.phase === 'boss', retries };
}

describe.each([...LEVELS, CANDY_LEVEL])('$id', (cfg) => {
  test.each([30, 60, 144])('is won by a sensible child at %i frames a second', (fps) => {
    expect(play(cfg, fps)).toMatchObject({ won: true });
  });

  test('is not won by doing nothing, and has nothing standing over a pit', () => {
    expect(play(cfg, 60, true).won).toBe(false);
    // Enemies with a height above 0 are left out, as they may hover over a pit. The last place is
    // where the boss's barrier holds the runner.
    const standing = [
      ...cfg.checkpoints,
      ...cfg.rescues.map(({ z }) => z),
      ...cfg.enemies.filter(({ y }) => !y).map(({ z }) => z),
      cfg.endZ + 2.4,
    ];
    expect(standing.filter((z) => isOverPit(cfg, z))).toEqual([]);
    // The way ahead leads to lower z, so road order is descending.
    const inOrder = (places: readonly number[]) => [...places].sort((a, b) => b - a);
    for (const places of [cfg.coins, cfg.enemies].map((all) => all.map(({ z }) => z))) {
      expect(places).toEqual(inOrder(places));
    }
  });
});

test('intros, taunts and endings are neither cut short nor too long to be read', () => {
  const lengths = (pick: (cfg: RunnerLevelConfig) => { fa: string; en: string }) =>
    LEVELS.flatMap((cfg) => Object.values(pick(cfg)).map((text) => text.length));
  const [intro, taunt, won] = [
    lengths(({ intro: text }) => text),
    lengths(({ boss }) => boss.taunt),
    lengths(({ winText }) => winText),
  ];
  expect(Math.min(...intro)).toBeGreaterThanOrEqual(200);
  expect(Math.max(...intro)).toBeLessThanOrEqual(520);
  expect(Math.max(...taunt)).toBeLessThanOrEqual(210);
  expect(Math.max(...won)).toBeLessThanOrEqual(300);
  expect(Math.min(...taunt, ...won)).toBeGreaterThanOrEqual(85);
});

test('a platform is a floor from above, but no ceiling from below', () => {
  const cfg = levelOf('c2-dogs');
  // The platform still carries at -25.95 but not at -25.96: the 0.25 allowed beyond its end is
  // inclusive.
  expect([-25.95, -25.96, -22.05].map((z) => runnerFloorAt(cfg, z, 2))).toEqual([1.4, 0, 1.4]);
  expect(runnerFloorAt(cfg, -24, 1.3)).toBe(0);
  // Over the pit neither road nor platform is left, and the maximum of an empty list is minus
  // infinity.
  expect(runnerFloorAt(cfg, -31, 5)).toBe(Number.NEGATIVE_INFINITY);
  expect([-30, -30.01, -33.2].map((z) => isOverPit(cfg, z))).toEqual([false, true, false]);
});

test('a pit costs a heart and doesn’t set the checkpoint beyond it', () => {
  // The second flag stands 0.1 beyond the pit, which ends at -33.2. Falling 4 below the road takes
  // about 0.6 seconds, or 3.6 cells at speed 6, so the runner does pass this flag, but beneath the
  // road, where flags don't count.
  const cfg = { ...levelOf('c2-dogs'), checkpoints: [-16, -33.3] };
  const g = newRunnerState('bexi', cfg);
  Object.assign(g, { pz: -29.5, respawnZ: -16 });
  const ahead = { ...IDLE, fwd: true };
  // Stops in the very step that takes the heart, before the runner can walk on from the flag.
  for (let step = 0; step < 90 && g.hp === 5; step++) stepRunner(g, cfg, ahead, 1 / 60, 0);
  expect(g).toMatchObject({ hp: 4, pz: -16, py: 0, respawnZ: -16 });
});

test('a shut gate and the boss stop the runner, who wins once the boss is beaten', () => {
  const cfg = levelOf('c2-dogs');
  const g = newRunnerState('bexi', cfg);
  const ahead = { ...IDLE, fwd: true };
  // Unhindered, 60 steps would lead 6 cells on to -68; the gate holds the runner 1.1 before
  // itself.
  g.pz = -62;
  for (let step = 0; step < 60; step++) stepRunner(g, cfg, ahead, 1 / 60, 0);
  expect(g.pz).toBeCloseTo(-62.9);
  // The gate must be open here, or it would pull the runner back, and the long protection keeps
  // the boss's bolts from hurting it.
  Object.assign(g, { pz: cfg.endZ + 3, invuln: 99, doorOpen: true });
  for (let step = 0; step < 60; step++) stepRunner(g, cfg, ahead, 1 / 60, 0);
  expect(g.pz).toBeCloseTo(cfg.endZ + 2.4);
  const phases: string[] = [];
  // One step covers 0.1, from 2.05 to 1.95 before the end, just past the finish at 2. The bolt
  // placed below would hit in the same step, but victory is settled before bolts move.
  Object.assign(g, { bossHp: 0, hp: 1, invuln: 0, pz: cfg.endZ + 2.05 });
  // The last heart can't be lost any more in the step that wins.
  Object.assign(g.eBolts[0]!, { live: true, x: g.px, y: 0.8, z: g.pz - 0.1, dir: 1, vx: 0 });
  stepRunner(g, cfg, ahead, 1 / 60, 0, (phase) => phases.push(phase));
  expect([phases, g.hp]).toEqual([['boss'], 1]);
});

test('one shot hits one thing, the boss first', () => {
  const cfg = levelOf('c2-dogs');
  const g = newRunnerState('bexi', cfg);
  const [first] = g.enemies;
  const at = { x: first!.x, y: 1, z: first!.z };
  // Passing the enemy's z as the boss's place puts both targets at the same depth. Only the boss
  // loses the 2 points.
  expect(runnerHitTest(g, at.z, { ...at, x: 0.8 }, 2, 2.2)).toBe(true);
  expect([g.bossHp, first!.hp]).toEqual([8, 2]);
  // With the boss far off, the same shot takes the enemy's 2 points, and the next finds nobody, as
  // a beaten enemy no longer stops shots.
  expect(runnerHitTest(g, cfg.endZ, at, 2, 2.2)).toBe(true);
  expect(runnerHitTest(g, cfg.endZ, at, 2, 2.2)).toBe(false);
});

/**
 * Each row starts from a new state. Amounts above the limit are cut down to it, as 150 bullets
 * become 99, though 1000 is refused outright. For a refused command the last column names what
 * must stay unchanged.
 */
const COMMANDS: readonly [id: string, typed: string, ok: boolean, change: Partial<RunnerState>][] =
  [
    ['c2-dogs', 'bullet=150', true, { ammo: 99 }],
    ['c2-dogs', 'bullet = 1000', false, { ammo: 0 }],
    ['c2-dogs', 'تیر = ۴۰', true, { ammo: 40 }],
    ['c2-dogs', 'تير = ٤٠', true, { ammo: 40 }],
    ['c2-dogs', 'PRINT(gun)', true, { hasGun: true, ammo: 6 }],
    ['c2-dogs', 'چاپ(«تفنگ»)', true, { hasGun: true }],
    ['c2-dogs', 'print("")', false, {}],
    ['c2-dogs', 'knife = 10', false, { knives: 0 }],
    ['c2-dogs', 'print("open")', false, { doorOpen: false }],
    ['c3-chase', 'print("open")', false, {}],
    ['c3-chase', 'knife = 40', true, { knives: 30 }],
    ['c6-dive', 'print("jump")', false, { canJump: false }],
    ['c6-dive', 'چاپ("باله‌ها")', true, { hasFins: true }],
    ['c8-jetpack', 'print("jump")', true, { canJump: true }],
    ['c8-jetpack', 'print("جت‌پک")', true, { canJump: true }],
    ['c8-jetpack', 'print("fuel")', true, { fuelMax: 6 }],
    ['c4-train', 'print("turbo")', true, { turboT: 4, turboCd: 12 }],
    ['c5-slope', 'print("turbo")', false, { turboT: 0 }],
    ['candy', 'چاپ(پرش)', true, { canJump: true }],
    ['candy', 'knife = 10', false, { knives: 0 }],
  ];

test.each(COMMANDS)('%s: %s', (id, typed, ok, change) => {
  const g = newRunnerState('bexi', levelOf(id));
  expect(runRunnerCommand(typed, g, 'fa', levelOf(id)).ok).toBe(ok);
  expect(g).toMatchObject(change);
});

test('an unknown word is answered with the words of the level', () => {
  const texts = ['c6-dive', 'c3-cart'].map((id) => {
    const g = newRunnerState('bexi', levelOf(id));
    return runRunnerCommand('print("cake")', g, 'en', levelOf(id)).text;
  });
  expect(texts).toEqual([
    'Unknown word "cake". Try: fins, gun, friend',
    'Unknown word "cake". Try: jump, gun, friend, knife, open, turbo',
  ]);
});

test('at a shut gate the hint speaks of the gate, whatever else is missing', () => {
  const cfg = levelOf('c2-dogs');
  const g = newRunnerState('bexi', cfg);
  // Moves the one shared state, so gear given later in the test counts for the hints after it.
  const hintAt = (pz: number) => runnerHint(Object.assign(g, { pz }), cfg)?.en;
  expect(hintAt(6)).toContain('print("jump") · print("gun")');
  expect(hintAt(-20)).toContain('small');
  expect(hintAt(-60)).toContain('gate');
  expect(hintAt(cfg.endZ + 10)).toContain('The Greedy Wolf is HERE!');
  Object.assign(g, { canJump: true, hasGun: true, ammo: 5, doorOpen: true });
  expect(hintAt(-60)).toBeUndefined();
  // The state has no knives either, yet no hint asked for them, because this level has none.
  expect(hasKnives(cfg)).toBe(false);
});

test('the False King chase has its own words for its gear, and accepts no others', () => {
  const g = newRunnerState('bexi', CANDY_LEVEL);
  const say = (typed: string) => runRunnerCommand(typed, g, 'en', CANDY_LEVEL);
  expect(say('print("gun")').text).toContain('The candy blaster');
  for (const word of ['turbo', 'fins', 'jetpack', 'knife']) {
    expect(say(`print("${word}")`)).toEqual({
      ok: false,
      text: `Unknown word "${word}". Try: jump, gun, open, friend`,
    });
  }
  expect(say('knife = 10').text).toContain('Could not parse!');
  expect(say('print("open")')).toMatchObject({ ok: false });
  // Just within the 8 cells at which the gate hears; the same command was refused from the start.
  g.pz = CANDY_LEVEL.gate!.z + 7.9;
  expect(runnerHint(g, CANDY_LEVEL)?.fa).toContain('درِ شکلاتی');
  expect(say('print("open")').text).toBe('🍫 The chocolate gate opens!');
  // Collected with the gun in hand and the gate open; every command offered must then be accepted.
  const commands = runnerChips(g, CANDY_LEVEL).map(({ command }) => command);
  expect(commands.every((command) => say(command).ok)).toBe(true);
  expect(g.enemies.every(({ kind }) => kind === 'shooter')).toBe(true);
});
