/** The first path segments of the screens that have an address on the web site. */
export const APP_PATH_SEGMENTS: readonly string[] = [
  'learn',
  'lesson-plan',
  'games',
  'workshop',
  'leaderboard',
  'classroom',
];

/** Whether the pages come from a web site; false in the desktop shell and under plain Node. */
export const isServedOverHttp = (): boolean =>
  typeof window !== 'undefined' && window.location.protocol.startsWith('http');

/** The folder of the site's start page, such as "/play/": what comes before a screen's path. */
export function siteBasePath(): string {
  if (typeof window === 'undefined') return '/';
  const segments = window.location.pathname.split('/').filter(Boolean);
  const screen = segments.findIndex((segment) => APP_PATH_SEGMENTS.includes(segment));
  const base =
    screen < 0 ? segments.filter((segment) => segment === 'play') : segments.slice(0, screen);
  return base.reduce((path, segment) => `${path}${segment}/`, '/');
}
