/** The web site's pages other than the start page, made from it at build time, and the site map. */
import { SITE_KEYS, SITE_ROUTES, type SiteKey } from '../src/app/site-routes.ts';

/** What search engines and link previews read about a route; `address` is its place on the site. */
export function routeTags(key: SiteKey, address: string): string {
  const { title, description } = SITE_ROUTES[key];
  return [
    `<meta name="description" content="${description}" />`,
    `<link rel="canonical" href="${address}" />`,
    `<meta property="og:type" content="website" />`,
    `<meta property="og:locale" content="fa_IR" />`,
    `<meta property="og:title" content="${title}" />`,
    `<meta property="og:description" content="${description}" />`,
    `<meta property="og:url" content="${address}" />`,
    `<meta name="robots" content="index,follow" />`,
  ].join('\n    ');
}

export const titleTag = (key: SiteKey): string => `<title>${SITE_ROUTES[key].title}</title>`;

/** The start page's address relative to itself, which works on every site and without one. */
export const START_PAGE = './';

/**
 * One page per route, by file name. Each is the built start page with its addresses made absolute
 * and a block of text that shows until the app renders.
 */
export function sitePages(startPage: string, siteUrl: string): Map<string, string> {
  const base = new URL(siteUrl).pathname;
  const pages = new Map<string, string>();
  for (const key of SITE_KEYS) {
    const { path, h1, description } = SITE_ROUTES[key];
    if (path === '') continue;
    const text = `<div dir="rtl" class="page-text">
        <h1>${h1}</h1>
        <p>${description}</p>
        <p><a href="${base}">بیتویل: آموزش برنامه‌نویسی با ربات بکسی</a> · <a href="${base}games/">همه‌ی بازی‌ها</a> · <a href="${base}learn/">درس‌ها</a></p>
      </div>`;
    const page = startPage
      .replace(titleTag('home'), titleTag(key))
      .replace(routeTags('home', START_PAGE), routeTags(key, siteUrl + path))
      .replace('<div id="root"></div>', `<div id="root">${text}</div>`)
      .replace(/(["'(])\.\//g, `$1${base}`);
    pages.set(`${path}index.html`, page);
  }
  return pages;
}

export function siteMap(siteUrl: string): string {
  const entries = SITE_KEYS.map(
    (key) =>
      `  <url><loc>${siteUrl}${SITE_ROUTES[key].path}</loc><changefreq>weekly</changefreq></url>\n`,
  );
  return `<?xml version="1.0" encoding="UTF-8"?>
<urlset xmlns="http://www.sitemaps.org/schemas/sitemap/0.9">
${entries.join('')}</urlset>
`;
}
