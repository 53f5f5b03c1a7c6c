import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { PASSWORD_COST, type PasswordCost } from './password-hash.ts';

export interface Settings {
  /** Where the records are kept: "file:PATH", or the address of a libSQL server. */
  databaseUrl: string;
  /** The secret that a libSQL server asks for. */
  databaseToken?: string;
  /** The web site whose pages may call from another origin. */
  siteOrigin: string;
  /** How many proxies stand in front; each adds the caller's address to a header. */
  proxies: number;
  /** Whether a new account plays alone until `npm run account -- approve`. */
  requireApproval: boolean;
  /** How long a sign-in lasts. */
  sessionDays: number;
  /** On how many devices a student may be signed in at a time; teachers have `TEACHER_DEVICES`. */
  devicesPerAccount: number;
  /**
   * How long after its last use a device still keeps others out of a student's account. The sign-in
   * dialog speaks of half an hour.
   */
  activeMinutes: number;
  /** How much work checking a password takes; only tests lower it. */
  passwordCost: PasswordCost;
}

/** Where the service listens, as the environment says. */
export const HOST = process.env.HOST || '127.0.0.1';
export const { PORT } = process.env;
export const DEFAULT_PORT = 5250;
/** Where no port is set, taken ones are passed over, up to this one. */
export const LAST_PORT = DEFAULT_PORT + 20;

const DATA_FOLDER = fileURLToPath(new URL('../data/', import.meta.url));

/** The settings of the environment; README.md lists them. */
export function readSettings(env = process.env): Settings {
  const numberOf = (name: string, otherwise: number): number => {
    const value = Number(env[name] || otherwise);
    if (!(value >= 0)) throw new Error(`${name} has to be a number, not "${env[name]}"`);
    return value;
  };
  if (!env.DATABASE_URL) mkdirSync(DATA_FOLDER, { recursive: true, mode: 0o700 });
  return {
    databaseUrl: env.DATABASE_URL || `file:${DATA_FOLDER}bitvale.db`,
    databaseToken: env.DATABASE_TOKEN,
    siteOrigin: new URL(env.SITE_URL || 'http://localhost:5250').origin,
    proxies: numberOf('PROXIES', 0),
    requireApproval: env.REQUIRE_APPROVAL === '1',
    sessionDays: numberOf('SESSION_DAYS', 90),
    devicesPerAccount: numberOf('DEVICES_PER_ACCOUNT', 1),
    activeMinutes: numberOf('ACTIVE_MINUTES', 30),
    passwordCost: PASSWORD_COST,
  };
}
