import { describe, expect, test } from 'vitest';
import { TILE } from '../levels/level.ts';
import type { ForestInput, ForestState } from '../state.ts';
import { answerQuestion } from './answer.ts';
import { hold, standing } from './fake-play.ts';
import { reachGate } from './gates.ts';
import { laserOn } from './lasers.ts';

const kindsOf = ({ events }: ForestState) => events.map(({ kind }) => kind);

describe('pickups', () => {
  test('count once', () => {
    const { state } = standing('run 2');
    const there = hold(state, { right: true }, 40);
    const back = hold(state, { left: true }, 60);
    expect([...there, ...back].filter((kind) => kind === 'coin')).toHaveLength(1);
    expect(state.coins).toBe(1);
  });

  test('nobody carries more than nine shots', () => {
    const { state, player } = standing('ammo', 4, { ammo: 8 });
    expect(hold(state, {})).toEqual(['ammo']);
    expect(player.ammo).toBe(9);
  });

  test('only the key opens the door', () => {
    const { state, player, level } = standing('door, key, run 9');
    const door = level.rows[11]!.indexOf('D');
    hold(state, { right: true }, 90);
    expect(player.x).toBeLessThan(door * TILE);
    player.hasKey = true;
    expect(hold(state, { right: true }, 60).filter((kind) => kind === 'door')).toHaveLength(2);
    expect(player.x).toBeGreaterThan(door * TILE);
  });

  test.each([
    ['its foot', 0],
    ['its top', -1.5 * TILE],
  ])('the flag is won at %s', (_, higher) => {
    const { state, player, level } = standing('goal');
    player.x = level.rows[11]!.indexOf('G') * TILE;
    player.y += higher;
    expect(hold(state, {})).toContain('win');
    expect(state.status).toBe('win');
    expect(hold(state, { right: true }, 9)).toEqual([]);
  });

  test('a last heart lost on the way leaves the flag untouched', () => {
    const { state, player, level } = standing('spikes 1, goal', 4, { hearts: 1 });
    player.x = level.rows[12]!.indexOf('^') * TILE;
    player.y += 9;
    expect(hold(state, {})).toEqual(['hurt', 'dead']);
    expect(state.status).toBe('dead');
  });

  test('lasers switch on and off', () => {
    expect([0, 1, 1.2, 2.3, 2.5].map(laserOn)).toEqual([true, true, false, false, true]);
  });
});

describe('gates', () => {
  const way = 'run 12, gate 3, run 12';

  test('no jump clears a closed gate', () => {
    for (let run = 0; run < 130; run++) {
      const { state, player, level } = standing(way, 5);
      hold(state, { right: true }, run);
      hold(state, { right: true, jump: true }, 240);
      expect(state).toMatchObject({ status: 'gate', pendingGate: 0 });
      expect(player.x).toBeLessThan(level.gates[0]!.x * TILE);
    }
  });

  test.each([
    [119, 'gate'],
    [121, 'play'],
    [-121, 'play'],
  ])('reaching a gate %i px above the ground leaves the game in “%s”', (height, status) => {
    const { state, player, level } = standing(way);
    player.x = level.gates[0]!.x * TILE - player.w - 3;
    player.y -= height;
    reachGate(state);
    expect(state.status).toBe(status);
  });

  const asked = (hearts = 3) => {
    const play = standing(way, 12, { hearts, ammo: 7 });
    hold(play.state, { right: true }, 120);
    return play;
  };

  test('a right answer opens the way and moves the checkpoint behind it', () => {
    const { state, player, level } = asked();
    const { x } = level.gates[0]!;
    answerQuestion(state, true);
    expect(kindsOf(state)).toEqual(['gateOpen']);
    expect(state).toMatchObject({
      ...{ status: 'play', pendingGate: -1, wrong: 0 },
      checkpoint: { x: (x + 1.5) * TILE, y: 516 },
      player: { ammo: 9 },
    });
    hold(state, { right: true }, 60);
    expect(player.x).toBeGreaterThan(x * TILE);
  });

  test('a wrong answer costs a heart and a step back, and the gate asks again', () => {
    const { state, player } = asked();
    const { x } = player;
    answerQuestion(state, false);
    expect(player).toMatchObject({ x: x - 57.6, vx: -200, hearts: 2, invuln: 0.8 });
    expect(state).toMatchObject({ status: 'play', wrong: 1 });
    expect(hold(state, { right: true }, 60).at(-1)).toBe('gate');
  });

  test('a wrong answer with the last heart ends the attempt', () => {
    const { state } = asked(1);
    answerQuestion(state, false);
    expect(state.status).toBe('dead');
    answerQuestion(state, true);
    expect(state.status).toBe('dead');
  });
});

test('a player who has jumped past an owl comes back beside it, not inside the ground', () => {
  const { state, player, level } = standing('run 9, owl, stairs -1, run 9');
  const [owl] = level.signs;
  player.x = (owl!.x + 5) * TILE;
  player.y += TILE;
  expect(hold(state, {})).toEqual(['checkpoint']);
  expect(state.checkpoint).toEqual({ x: owl!.x * TILE + 4, y: owl!.y * TILE - player.h });
});

describe('shots', () => {
  test('need a press each', () => {
    const { state, player } = standing('run 9');
    expect(hold(state, { fire: true }, 60)).toEqual(['shoot']);
    hold(state, {});
    expect(hold(state, { fire: true })).toEqual(['shoot']);
    hold(state, {});
    expect(hold(state, { fire: true })).toEqual([]);
    expect(player.ammo).toBe(1);
  });

  test.each(['bug', 'snowball', 'crab', 'bot'])('hit a %s from afar', (kind) => {
    const { state, player } = standing(`run 9, enemy ${kind}`);
    const [enemy] = state.enemies;
    player.x = enemy!.x - 320;
    hold(state, { fire: true });
    expect(hold(state, {}, 60)).toEqual(['pop']);
    expect(enemy!.alive).toBe(false);
  });

  test.each([
    ['a closed gate', 'run 2, gate 0, run 20', true],
    ['a door', 'run 2, door, run 20', false],
  ])('%s', (_, way, lets) => {
    const { state } = standing(way, 4);
    hold(state, { fire: true });
    hold(state, {}, 45);
    expect(state.shots.length > 0).toBe(lets);
  });
});

describe('enemies', () => {
  test.each([
    ['the end of their range', 'enemy bug, run 9', 3],
    ['a pit', 'run 9, enemy bug 9, gap 3, run 9', 3],
    ['a closed gate', 'run 9, enemy bug 9, gate 0', 5],
  ])('turn round at %s', (_, way, columns) => {
    const { state } = standing(way);
    const [bug] = state.enemies;
    const { y } = bug!;
    let end = 0;
    for (let step = 0; step < 1500; step++) {
      hold(state, {});
      end = Math.max(end, bug!.x + bug!.w);
    }
    expect(end).toBeCloseTo((bug!.def.x + columns) * TILE, -1);
    expect(bug!.y).toBe(y);
  });

  test.each<[string, Partial<ForestInput>, number]>([
    ['bounces', {}, -430],
    ['bounces higher with Jump held', { jump: true }, -580.5],
  ])('a player landing on one %s', (_, held, vy) => {
    const { state, player } = standing('enemy bug', 1, { wasJump: true, onGround: false });
    const [enemy] = state.enemies;
    Object.assign(player, { x: enemy!.x, y: enemy!.y - player.h - 2, vy: 400 });
    expect(hold(state, held)).toEqual(['stomp']);
    expect(player).toMatchObject({ vy, hearts: 3 });
  });

  test('any other touch hurts, and then nothing does for a while', () => {
    const { state, player } = standing('enemy bug');
    player.x = state.enemies[0]!.x;
    expect(hold(state, {})).toEqual(['hurt']);
    expect(player).toMatchObject({ hearts: 2, vy: -380 });
    for (let step = 0; step < 80; step++) {
      player.x = state.enemies[0]!.x;
      expect(hold(state, {})).not.toContain('hurt');
    }
  });

  test('icicles fall, break and hang again', () => {
    const { state, player } = standing('icicles 1, run 9', 5);
    const [icicle] = state.enemies;
    const { y } = icicle!;
    expect(player.y - y).toBeLessThan(7 * TILE);
    expect(hold(state, {}, 60)).toEqual(['pop']);
    player.x += 300;
    hold(state, {}, 240);
    expect(icicle).toMatchObject({ alive: true, mode: 0, y });
  });
});

describe('the boss', () => {
  const fighting = (hearts = 3) => {
    const play = standing('boss 5 4 3', 8, { hearts });
    const boss = play.state.boss!;
    const shoot = () => {
      play.state.shots.push({
        ...{ x: boss.x + 50, y: boss.y + 50, vx: 0, vy: 0, life: 1, hostile: false },
      });
      return hold(play.state, {});
    };
    return { ...play, boss, shoot };
  };

  test('falls after three rounds of three shots and an answer', () => {
    const { state, boss, level, player, shoot } = fighting();
    for (const hp of [3, 2, 1]) {
      expect(boss.hp).toBe(hp);
      expect([shoot(), shoot(), shoot()].flat()).toEqual([
        ...['bossHit', 'bossHit', 'bossHit', 'bossStun'],
      ]);
      expect(state.status).toBe('boss');
      answerQuestion(state, true);
    }
    expect(kindsOf(state).slice(-2)).toEqual(['bossHit', 'bossDead']);
    player.x = (level.boss!.x + 2) * TILE;
    hold(state, { right: true }, 60);
    expect(state.status).toBe('win');
  });

  test('needs two more shots after a wrong answer', () => {
    const { state, boss, shoot, player } = fighting();
    for (let shot = 0; shot < 3; shot++) shoot();
    answerQuestion(state, false);
    expect(boss).toMatchObject({ hp: 3, hits: 1, mode: 'attack', throwT: 1.5 });
    expect(player).toMatchObject({ hearts: 2, invuln: 1 });
    shoot();
    expect(shoot()).toContain('bossStun');
  });

  test('stays in its arena, and nobody jumps over the wall', () => {
    const { state, boss, level, player } = fighting();
    const wall = (level.boss!.x + 3) * TILE;
    for (let step = 0; step < 2400; step++) {
      Object.assign(player, { invuln: 1, x: Math.max(player.x, wall - 60) });
      hold(state, { right: true, jump: step % 60 < 40 });
      expect(boss.x + boss.w).toBeLessThanOrEqual(wall);
      expect(player.x + player.w).toBeLessThan(wall);
    }
  });

  test('throws 1.2 seconds after it sees the player', () => {
    const { state, player, boss } = fighting();
    player.x = boss.x - 900;
    hold(state, {}, 60);
    expect(state.shots).toEqual([]);
    player.x = boss.x - 300;
    hold(state, {}, 70);
    expect(state.shots).toEqual([]);
    hold(state, {}, 4);
    expect(state.shots).toMatchObject([{ hostile: true }]);
  });

  test('leaves nobody without shots for long', () => {
    const { state, player } = fighting();
    player.ammo = 0;
    player.invuln = 99;
    hold(state, {}, 178);
    expect(player.ammo).toBe(0);
    expect(hold(state, {}, 4)).toContain('ammo');
    expect(player.ammo).toBe(3);
  });
});
