import { createHash } from 'node:crypto';
import { SERVICE_BASE_URL } from '../src/account/service-call.ts';

/** The scripts that the build writes into the page. */
const INLINE_SCRIPT = /<script>(.*?)<\/script>/gs;

const hashOf = (script: string): string =>
  `'sha256-${createHash('sha256').update(script).digest('base64')}'`;

/** What a page of the program may load, run and call: its own files and the web service. */
export function pagePolicy(html: string): string {
  const scripts = Array.from(html.matchAll(INLINE_SCRIPT), ([, script]) => hashOf(script!));
  const made = 'data: blob:';
  return Object.entries({
    'default-src': `'self' ${made}`,
    // PixiJS writes the code that feeds its shaders while it runs.
    'script-src': `'self' 'unsafe-eval' ${scripts.join(' ')}`,
    'worker-src': `'self' blob:`,
    'style-src': `'self' 'unsafe-inline'`,
    'connect-src': `'self' ${made} ${SERVICE_BASE_URL} ${SERVICE_BASE_URL.replace('http', 'ws')}`,
    'frame-src': `'self'`,
    'object-src': `'none'`,
    'base-uri': `'self'`,
    'form-action': `'none'`,
  })
    .map(([what, sources]) => `${what} ${sources}`)
    .join('; ');
}
