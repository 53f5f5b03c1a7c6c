import { randomBytes, type ScryptOptions, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { foldKeyboard } from './texts.ts';

const deriveKey = promisify<string, Buffer, number, ScryptOptions, Buffer>(scrypt);

/** A password typed on another keyboard, with other digits, is the same one. */
const derive = (password: string, salt: Buffer, bytes: number, cost: PasswordCost) =>
  deriveKey(foldKeyboard(password), salt, bytes, cost);

/** The cost of scrypt. */
export type PasswordCost = Required<Pick<ScryptOptions, 'N' | 'r' | 'p'>>;

/** About a sixth of a second of work and 16 MB for every guess. */
export const PASSWORD_COST: PasswordCost = { N: 2 ** 14, r: 8, p: 5 };
const KEY_BYTES = 32;

/** The stored form of a password: the cost, the salt and the key, so that the cost can grow. */
export async function hashPassword(password: string, { N, r, p }: PasswordCost): Promise<string> {
  const salt = randomBytes(16);
  const key = await derive(password, salt, KEY_BYTES, { N, r, p });
  return [N, r, p, salt.toString('base64'), key.toString('base64')].join(':');
}

export async function checkPassword(password: string, stored: string): Promise<boolean> {
  const [N, r, p, salt, key] = stored.split(':');
  const expected = Buffer.from(key!, 'base64');
  const cost = { N: Number(N), r: Number(r), p: Number(p) };
  const actual = await derive(password, Buffer.from(salt!, 'base64'), expected.length, cost);
  return timingSafeEqual(actual, expected);
}

/** No password gives this key. Checked where there is no account, so that the reply takes as long. */
export const NO_PASSWORD = [
  PASSWORD_COST.N,
  PASSWORD_COST.r,
  PASSWORD_COST.p,
  Buffer.alloc(16).toString('base64'),
  Buffer.alloc(KEY_BYTES).toString('base64'),
].join(':');
