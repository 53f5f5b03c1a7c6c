/**
 * The address of each screen on the web site: an address opens its screen, and the address, title
 * and description follow the screen. The desktop shell has no such addresses; there, all this
 * does nothing.
 */
import type { HubView } from '../hub/hub-view.ts';
import { isServedOverHttp, siteBasePath } from '../kit/site-base.ts';
import type { Route } from './route.ts';
import { SITE_GAMES, SITE_KEYS, SITE_ROUTES, type SiteKey } from './site-routes.ts';

/** The site route of the current address; null when none has it. */
export function routeFromPath(): SiteKey | null {
  if (!isServedOverHttp()) return null;
  const base = siteBasePath();
  const { pathname } = window.location;
  const rest = pathname.startsWith(base) ? pathname.slice(base.length) : '';
  const path = rest === '' || rest.endsWith('/') ? rest : `${rest}/`;
  return SITE_KEYS.find((key) => SITE_ROUTES[key].path === path) ?? null;
}

/** The screen that the address asks for; null when it names the start page or nothing. */
export function routeFromUrl(): Route | null {
  const key = routeFromPath();
  switch (key) {
    case null:
    case 'home':
      return null;
    case 'learn':
      return { name: 'splash', view: 'learn' };
    case 'games':
      return { name: 'splash', view: 'stories' };
    case 'workshop':
      return { name: 'splash', view: 'settings' };
    case 'plan':
    case 'leaderboard':
      return { name: 'splash', view: key };
    case 'classroom':
      return { name: 'classroom' };
    case 'learn/firstStep':
      return { name: 'lessons', mode: 'firstStep' };
    case 'learn/primary':
      return { name: 'lessons', mode: 'primary' };
    case 'learn/secondary':
      return { name: 'lessons', mode: 'secondary' };
    default:
      return SITE_GAMES.find(({ id }) => key === `games/${id}`)!.route;
  }
}

/** What the root starts with: the screen of the address, or the intro and then the hub. */
export function initialRoute(): { showIntro: boolean; route: Route } {
  const route = routeFromUrl();
  return { showIntro: route === null, route: route ?? { name: 'splash' } };
}

const HUB_KEYS: Record<HubView, SiteKey> = {
  choice: 'home',
  learn: 'learn',
  stories: 'games',
  settings: 'workshop',
  plan: 'plan',
  leaderboard: 'leaderboard',
  'story-gate': 'games',
};

/** The site route whose address a screen shows. */
export function urlKeyForRoute(route: Route): SiteKey {
  switch (route.name) {
    case 'splash':
      return HUB_KEYS[route.view ?? 'choice'];
    case 'lessons':
      return `learn/${route.mode}`;
    case 'lesson':
      return `learn/${route.lesson.mode}`;
    case 'story':
      return 'games/main';
    case 'classroom':
      return 'classroom';
    case 'mapEditor':
    case 'practice':
    case 'special':
    case 'specialLesson':
      return 'workshop';
    case 'stats':
      return 'home';
    default: {
      const game = SITE_GAMES.find(({ route: { name } }) => name === route.name);
      return game ? `games/${game.id}` : 'games';
    }
  }
}

/** Puts a site route's address, title, description and canonical link on the page. */
export function syncUrlToRoute(key: SiteKey): void {
  if (!isServedOverHttp()) return;
  const { path, title, description } = SITE_ROUTES[key];
  const { origin, pathname, search } = window.location;
  const address = siteBasePath() + path;
  if (pathname !== address) {
    try {
      // The entry keeps its state: it may be the one that guards Back.
      history.replaceState(history.state, '', address + search);
    } catch {
      // The title still tells where the child is.
    }
  }
  document.title = title;
  headElement('meta', 'name', 'description').setAttribute('content', description);
  headElement('link', 'rel', 'canonical').setAttribute('href', origin + address);
}

/** The element of the page's head with that attribute, made when it is missing. */
function headElement(tag: string, attribute: string, value: string): Element {
  const found = document.head.querySelector(`${tag}[${attribute}="${value}"]`);
  if (found) return found;
  const element = document.createElement(tag);
  element.setAttribute(attribute, value);
  document.head.append(element);
  return element;
}
