import { type BilingualText, makeText } from '../../kit/text.ts';
import type { ArenaBossConfig } from './bosses.ts';
import type { ArenaState } from './state.ts';

/** What the hint depends on; the screen's copy of the state has these fields. */
type ArenaGear = Pick<ArenaState, 'hasGun' | 'ammo' | 'shield' | 'canJump' | 'phase2' | 'php'>;

const HINTS = {
  gun: makeText(
    'اول تفنگ رو با کد بیار:  print("gun")',
    'First, summon the gun with code:  print("gun")',
  ),
  bullets: makeText('تیر تموم شد:  bullet = 40', 'Out of bullets:  bullet = 40'),
  charge: makeText(
    'حمله می‌کنه! پرش رو باز کن تا جاخالی بدی:  print("jump")',
    'He charges! Unlock the jump to dodge:  print("jump")',
  ),
  friends: makeText(
    'دوست‌هات از دو طرف کمکت می‌کنن — تو هم شلیک کن!',
    'Your friends are helping from both sides — keep firing too!',
  ),
  jump: makeText(
    'برای جاخالی دادن از تیرها بنویس:  print("jump")',
    'To dodge the shots, type:  print("jump")',
  ),
  lowHearts: makeText(
    'جانت کمه! سپر بگیر:  print("shield")',
    'Low on hearts! Grab a shield:  print("shield")',
  ),
  shield: makeText(
    'یه سپر هم بد نیست:  print("shield")',
    'A shield wouldn’t hurt:  print("shield")',
  ),
};

/** What would help most now. */
export function arenaHint(gear: ArenaGear, { allies }: ArenaBossConfig): BilingualText | undefined {
  if (!gear.hasGun) return HINTS.gun;
  if (gear.ammo === 0) return HINTS.bullets;
  if (!gear.canJump && gear.phase2) return HINTS.charge;
  if (allies && !gear.phase2) return HINTS.friends;
  if (!gear.canJump) return HINTS.jump;
  if (gear.shield > 0) return undefined;
  if (gear.php <= 2) return HINTS.lowHearts;
  return gear.phase2 ? undefined : HINTS.shield;
}
