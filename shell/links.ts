import type { WebContents } from 'electron';
import { shell } from './platform.ts';
import { DEV_URL, isDev, START_PAGE } from './settings.ts';

/** The schemes of outside links that the system opens in its own programs. */
const EXTERNAL_SCHEMES = new Set(['http:', 'https:', 'mailto:', 'tg:']);

const parseAddress = (address: string): URL | undefined =>
  URL.canParse(address) ? new URL(address) : undefined;

/** Hands an address to the system; false when it is not one for the system. */
export function openExternal(address: string): boolean {
  const url = parseAddress(address);
  if (!url || !EXTERNAL_SCHEMES.has(url.protocol)) return false;
  shell.openExternal(url.href).catch((error) => console.error('No program for', address, error));
  return true;
}

const isSamePlace = (url: URL, place: string): boolean => {
  const { protocol, host } = new URL(place);
  return url.protocol === protocol && url.host === host;
};

export function isOwnPage(address: string): boolean {
  const url = parseAddress(address);
  return (
    url !== undefined && (isSamePlace(url, START_PAGE) || (isDev && isSamePlace(url, DEV_URL)))
  );
}

/** The page contents that already have handlers; a window's contents arrive here twice. */
const wired = new WeakSet<WebContents>();

/** Makes outside links leave the program for the system's browser. */
export function attachExternalLinkHandlers(contents: WebContents): void {
  if (wired.has(contents)) return;
  wired.add(contents);

  contents.setWindowOpenHandler(({ url }) => {
    openExternal(url);
    return { action: 'deny' };
  });

  contents.on('will-navigate', (event) => {
    if (isOwnPage(event.url)) return;
    event.preventDefault();
    openExternal(event.url);
  });
}
