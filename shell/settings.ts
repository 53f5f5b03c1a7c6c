import { join } from 'node:path';
import { app } from './platform.ts';

/** Where `npm run dev` serves the pages. */
export const DEV_URL = 'http://127.0.0.1:5252/';

/** Unpackaged, the shell shows the development server's pages, unless asked for the built ones. */
export const isDev = !app.isPackaged && !process.argv.includes('--built');

/** The built pages. */
export const DIST = join(app.getAppPath(), 'dist');

export const ICON = join(app.getAppPath(), 'shell', 'icon.png');

/** The private scheme that serves `DIST`. Modules need an origin, which plain files don't have. */
export const SCHEME = 'app';

export const START_PAGE = `${SCHEME}://bundle/index.html`;
