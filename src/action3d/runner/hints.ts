import { type BilingualText, makeText } from '../../kit/text.ts';
import { firstGear } from './console.ts';
import { hasKnives, type RunnerLevelConfig, runnerMode } from './level-record.ts';
import { BOSS_RANGE } from './rules.ts';
import type { RunnerState } from './state.ts';

/** Two spaces before and after a command set it apart from the text. */

const GEAR_NAMES = { fins: 'باله', jetpack: 'جت‌پک', jump: 'پرش' };

const HINTS = {
  gate: makeText(
    'در بسته‌ست! نزدیکش شو و بنویس:  print("open")',
    'The gate is shut! Get close and type:  print("open")',
  ),
  jetpack: makeText(
    'برای پرواز جت‌پک لازم داری! بنویس:  print("jetpack")',
    'You need the jetpack to fly! Type:  print("jetpack")',
  ),
  jump: makeText(
    'پرشت کوچیکه! برای پرشِ بلند بنویس:  print("jump")',
    'Your hop is small! For the BIG jump type:  print("jump")',
  ),
  fins: makeText(
    'ماهی‌ها بالا و پایینن! تندتر شنا کن:  print("fins")',
    'The fish are high and low! Swim faster:  print("fins")',
  ),
  fuel: makeText(
    'سوخت زود تموم می‌شه؟ باک رو دو برابر کن:  print("fuel")',
    'Running out of fuel? Double the tank:  print("fuel")',
  ),
  gun: makeText('دشمن‌ها جلوترن! بنویس:  print("gun")', 'Enemies ahead! Type:  print("gun")'),
  knife: makeText(
    'چاقوی پرتابی قوی‌تره — با یه ضربه دشمن رو می‌ندازه! بنویس:  print("knife")',
    'Throwing knives hit harder — one throw drops an enemy! Type:  print("knife")',
  ),
  bullets: makeText('تیرهات تموم شد! بنویس:  bullet = 40', 'Out of bullets! Type:  bullet = 40'),
  knives: makeText('چاقوهات تموم شد! بنویس:  knife = 10', 'Out of knives! Type:  knife = 10'),
  turbo: makeText(
    'می‌خوای تندتر بری؟ بنویس:  print("turbo")',
    'Want to go faster? Type:  print("turbo")',
  ),
};

const atStart = (cfg: RunnerLevelConfig): BilingualText => {
  const first = firstGear(cfg);
  const knife = hasKnives(cfg) ? makeText('  ·  print("knife") → چاقو', ' · print("knife")') : null;
  return makeText(
    `هرچی می‌خوای همین‌جا صدا بزن!  print("${first}") → ${GEAR_NAMES[first]}  ·  print("gun") → تفنگ  ·  bullet = 40${knife?.fa ?? ''}  ·  print("friend")`,
    `Summon your gear right here!  print("${first}") · print("gun") · bullet = 40${knife?.en ?? ''} · print("friend")`,
  );
};

const atBoss = ({ boss: { name } }: RunnerLevelConfig): BilingualText =>
  makeText(
    `${name.fa} این‌جاست! سلاح لازم داری:  print("gun")`,
    `${name.en} is HERE! You need a weapon:  print("gun")`,
  );

/** What would help most just now. */
export function runnerHint(g: RunnerState, cfg: RunnerLevelConfig): BilingualText | undefined {
  const mode = runnerMode(cfg);
  const { pz } = g;
  const hints = { ...HINTS, ...cfg.own?.hints };
  const isBetween = (far: number, near: number) => far < pz && pz < near;
  const canLeaveGround = mode === 'swim' || g.canJump;
  if (pz > -6 && !(g.hasGun && canLeaveGround)) return atStart(cfg);
  // Hints about what stops the runner come before those that only help it.
  if (cfg.gate && !g.doorOpen && isBetween(cfg.gate.z - 3, cfg.gate.z + 9)) return hints.gate;
  if (pz < cfg.endZ + BOSS_RANGE && g.bossHp > 0 && !g.hasGun && !g.hasKnife) {
    return cfg.own?.hints.boss ?? atBoss(cfg);
  }
  if (pz < -6 && !canLeaveGround) return hints[mode === 'jetpack' ? 'jetpack' : 'jump'];
  if (mode === 'swim' && !g.hasFins && isBetween(-70, -40)) return hints.fins;
  if (mode === 'jetpack' && !g.fuelBoosted && isBetween(-70, -40)) return hints.fuel;
  if (!g.hasGun && isBetween(-50, -26)) return hints.gun;
  if (hasKnives(cfg) && !g.hasKnife && isBetween(-75, -50)) return hints.knife;
  if (g.hasGun && g.ammo === 0 && !(g.hasKnife && g.knives > 0)) return hints.bullets;
  if (g.hasKnife && g.knives === 0 && g.ammo === 0) return hints.knives;
  if (mode === 'drive' && !g.turboUsed && isBetween(-60, -30)) return hints.turbo;
  return undefined;
}
