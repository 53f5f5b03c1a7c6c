import { randomBytes, type ScryptOptions, timingSafeEqual } from 'node:crypto';
import { foldKeyboard } from './clean-text.ts';
import { deriveKey, type Turn } from './password-queue.ts';

export type PasswordCost = Required<Pick<ScryptOptions, 'N' | 'r' | 'p'>>;

/** About a sixth of a second of work and 16 MB for every guess. */
export const PASSWORD_COST: PasswordCost = { N: 2 ** 14, r: 8, p: 5 };
const KEY_BYTES = 32;

/** The stored form of a password: the cost, the salt and the key, so that the cost can grow. */
export async function hashPassword(
  password: string,
  { N, r, p }: PasswordCost,
  turn?: Turn,
): Promise<string> {
  const salt = randomBytes(16);
  const input = { password: foldKeyboard(password), salt, bytes: KEY_BYTES, cost: { N, r, p } };
  const key = await deriveKey(input, turn);
  return [N, r, p, salt.toString('base64'), key.toString('base64')].join(':');
}

export async function checkPassword(
  password: string,
  stored: string,
  turn?: Turn,
): Promise<boolean> {
  const [N, r, p, salt, key] = stored.split(':');
  const expected = Buffer.from(key!, 'base64');
  const input = {
    // The same password may be typed with another keyboard's digits.
    password: foldKeyboard(password),
    salt: Buffer.from(salt!, 'base64'),
    bytes: expected.length,
    cost: { N: Number(N), r: Number(r), p: Number(p) },
  };
  return timingSafeEqual(await deriveKey(input, turn), expected);
}

/** No password gives this key. It is checked where there is no account, to take just as long. */
export const NO_PASSWORD = [
  PASSWORD_COST.N,
  PASSWORD_COST.r,
  PASSWORD_COST.p,
  Buffer.alloc(16).toString('base64'),
  Buffer.alloc(KEY_BYTES).toString('base64'),
].join(':');
