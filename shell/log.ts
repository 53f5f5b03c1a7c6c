import { appendFileSync } from 'node:fs';
import { join } from 'node:path';
import { app } from './platform.ts';

/**
 * Session data travels in the queries of service calls, which failed requests show in full. A line
 * number may follow the address.
 */
const QUERY = /\?[^\s?'"<>()]*=[^\s'"<>()]*?(?=(:\d+)?([\s'"<>()]|$))/g;
const SESSION_FIELD =
  /(\b(?:token|deviceId|accountId)\b\\*["']?\s*[:=]\s*)\\*["']?[^\s"',&}\\]+\\*["']?/g;

/** Appends one line to the launch log; the program never stops for its log. */
export function logLine(text: string): void {
  const line = text
    .replace(QUERY, '?…')
    .replace(SESSION_FIELD, '$1…')
    .replace(/\r/g, '\\r')
    .replace(/\n/g, '\\n');
  try {
    const file = join(app.getPath('userData'), 'bitvale-debug.log');
    appendFileSync(file, `[${new Date().toISOString()}] ${line}\n`);
  } catch {
    // A full or read-only disk.
  }
}
