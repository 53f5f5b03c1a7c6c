import { mkdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export interface Settings {
  /** Where the records are kept: "file:PATH", or the address of a libSQL server. */
  databaseUrl: string;
  /** The secret that a libSQL server asks for. */
  databaseToken?: string;
  /** The web site whose pages may call from another origin. */
  siteOrigin: string;
  /** Whether the caller's address is read from the headers that a proxy in front sets. */
  trustProxy: boolean;
  /** Whether a new account waits for `npm run account approve`. */
  requireApproval: boolean;
  /** How long a sign-in lasts. */
  sessionDays: number;
  /** On how many devices a student may be signed in at a time. */
  devicesPerAccount: number;
}

const DATA_FOLDER = fileURLToPath(new URL('../data/', import.meta.url));

/** The settings of the environment; README.md lists them. */
export function readSettings(env = process.env): Settings {
  if (!env.DATABASE_URL) mkdirSync(DATA_FOLDER, { recursive: true });
  return {
    databaseUrl: env.DATABASE_URL || `file:${DATA_FOLDER}bitvale.db`,
    databaseToken: env.DATABASE_TOKEN,
    siteOrigin: new URL(env.SITE_URL || 'http://localhost:5250').origin,
    trustProxy: env.TRUST_PROXY === '1',
    requireApproval: env.REQUIRE_APPROVAL === '1',
    sessionDays: Number(env.SESSION_DAYS || 90),
    devicesPerAccount: Number(env.DEVICES_PER_ACCOUNT || 1),
  };
}
