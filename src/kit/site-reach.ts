import { isServedOverHttp } from './site-base.ts';

/** How long the site may take to answer. */
const PATIENCE_MS = 5000;

/** A message that the script of the offline cache understands. */
const OWN_WORD = 'SKIP_WAITING';

/**
 * Whether the site itself can be reached. The offline cache can answer in its place, and so can the
 * log-in page of a network; only the cache's own script always comes from the site.
 */
export async function isSiteReached(): Promise<boolean> {
  try {
    const signal = AbortSignal.timeout(PATIENCE_MS);
    const answer = await fetch('sw.js', { cache: 'no-store', signal });
    return answer.ok && (await answer.text()).includes(OWN_WORD);
  } catch {
    return false;
  }
}

/**
 * Whether a part of the pages can be fetched now. A browser may remember a failed module until the
 * next reload, so it is asked for one only when this is true.
 */
export async function canFetchParts(): Promise<boolean> {
  // The desktop program and the offline cache hold all parts; a page still loading has a network.
  const isSure = !isServedOverHttp() || navigator.serviceWorker?.controller;
  if (isSure || document.readyState !== 'complete') return true;
  try {
    const answer = await fetch(import.meta.url, { method: 'HEAD', cache: 'no-store' });
    const isLogInPage = answer.ok && answer.headers.get('content-type')?.includes('text/html');
    return !isLogInPage;
  } catch {
    return false;
  }
}

/** Reloads the page, entirely from the site if that can be reached. */
export async function reloadFresh(): Promise<void> {
  // The offline cache may hold what failed. Without the site, it is all there is of the game.
  if (await isSiteReached()) await Promise.allSettled([unregisterOfflineCache(), deleteCaches()]);
  window.location.reload();
}

async function unregisterOfflineCache() {
  const registrations = (await navigator.serviceWorker?.getRegistrations()) ?? [];
  await Promise.all(registrations.map((registration) => registration.unregister()));
}

async function deleteCaches() {
  // Missing on sites without https, whatever its type says.
  const stored: CacheStorage | undefined = globalThis.caches;
  const names = (await stored?.keys()) ?? [];
  await Promise.all(names.map((name) => stored!.delete(name)));
}
