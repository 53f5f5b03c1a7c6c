/**
 * What happens to a value that was made while nobody was signed in, when another child signs in.
 * Only what has changed since the last child left counts as made. It joins the newcomer's value:
 *
 * - `newest`: it replaces the old value; new entries of a list come first
 * - `fields`: the same, for each field of a record separately
 * - `robot`: the same, but a body never replaces one that the newcomer has designed, nor does it bring
 *   along a drawing, photo or text of the last child's
 * - `sum`: numbers add up, lists and records get longer
 * - `most`, `least`: the better number stays
 * - `first`: only where neither child had such a value
 * - `own`: never
 *
 * If the numbers inside a record have different rules, each is given by name.
 */
export type JoinRule =
  | 'newest'
  | 'fields'
  | 'robot'
  | 'sum'
  | 'most'
  | 'least'
  | 'first'
  | 'own'
  | { readonly [field: string]: 'sum' | 'most' | 'least' };

/**
 * Every key of the device's storage, and whose it is: the device's keys stay, the child's change
 * hands (`account/shared-device.ts`) by the rule beside them. A key that ends with a colon stands
 * for all keys that begin with it.
 */
export const STORAGE_KEYS = {
  'bexi:child:v1': 'device',
  'bexi:code-zoom:v1': 'device',
  'bexi:device:v1': 'device',
  'bexi:game-zoom:v1': 'device',
  'bexi:probe:v1': 'device',
  'bexi:session:v1': 'device',
  'bexi:skips:v1': 'device',
  'bexi:voice:speakPrint:v1': 'device',
  'bexi:voice:v1': 'device',
  'bitvale:party-3d': 'device',
  'bitvale:projector:v1': 'device',
  'bitvale:teams:v1': 'device',
  'bitvale:tour:v1': 'device',
  'vimby3d:quality': 'device',
  'vorel-dune:lang': 'device',
  // These name the account after the colon.
  'bexi:league4:palette:v1': 'device',
  'bexi:league4:palette:v1:': 'device',
  'bexi:league4:program-view:v1': 'device',
  'bexi:league4:program-view:v1:': 'device',

  // What the child has achieved.
  'bexi3d:backpack-seen:v1': 'sum',
  'bexi3d:candyChar': 'newest',
  'bexi3d:collected': 'sum',
  'bexi3d:collectedVersion': 'first',
  'bexi3d:done:v1': 'sum',
  'bexi3d:runnerChar': 'newest',
  'bexi3d:story-seen:v1': 'first',
  'bexi:daily-wins:v1': 'sum',
  'bexi:forest:v1': { stars: 'most', time: 'least', hearts: 'most' },
  'bexi:nohint-wins:v1': 'sum',
  'bexi:play-days:v1': 'sum',
  'bexi:play-time:v1': 'sum',
  'bexi:speed-best:v1': 'least',
  'bitvale:attempts:v1': { f: 'sum', s: 'sum', st: 'most' },
  'bitvale:last-lesson:v1': 'newest',
  'bitvale:starWallet:v1': 'sum',
  'bitvale:stars:v1': 'most',
  'island3d:v1': 'first',
  'vimby3d:progress': { stars: 'most', coins: 'most', time: 'least' },
  'vorel-dune:journey-bexi-idx:': 'first',
  'vorel-dune:story-completed': 'sum',
  'vorel-dune:story-progress': 'first',
  'vorel-dune:story-progress:': 'first',
  // Computed from the others, including the last child's. The next win computes them again.
  'bexi:badges:v1': 'own',
  'bitvale:weekly:v1': 'own',

  // What the child has made and chosen.
  'bexi3d:custommap': 'newest',
  'bexi3d:scene-settings:v1': 'newest',
  'bexi:code-font:v1': 'newest',
  'bexi:editor-theme:v1': 'newest',
  'bexi:flair:v1': 'newest',
  'bexi:frame:v1': 'newest',
  'bexi:map-custom:v1': 'fields',
  'bexi:play-mode:v1': 'newest',
  'bexi:program-view-mode:v1': 'newest',
  'bexi:robot-custom:v1': 'robot',
  'bexi:run-speed:v1': 'newest',
  'bexi:voice:pack:v1': 'newest',
  'bitvale:notebook:v1': 'newest',
  'bitvale:party-maps': 'newest',
  'vimby3d:hero': 'fields',
  'vorel-dune:maps': 'newest',
  'vorel-dune:profile': 'first',

  // What passes between the child's account and the service.
  'bexi:seen-questions:v1': 'own',
  'bitvale:progress-queue:v1': 'own',
  'bitvale:progress-sent:v1': 'own',
  'bitvale:xp:queue': 'own',
  'bitvale:xp:total': 'own',
} as const satisfies Record<string, 'device' | JoinRule>;

type Entry = keyof typeof STORAGE_KEYS;

/** The keys that the storage helper accepts. */
export type StorageKey = {
  [Key in Entry]: Key extends `${string}:` ? `${Key}${string}` : Key;
}[Entry];

const PREFIXES = Object.keys(STORAGE_KEYS).filter((key) => key.endsWith(':'));

function ownerOf(key: string): 'device' | JoinRule | undefined {
  const entry = Object.hasOwn(STORAGE_KEYS, key)
    ? key
    : PREFIXES.find((prefix) => key.startsWith(prefix));
  return entry ? STORAGE_KEYS[entry as Entry] : undefined;
}

/** False for the device's keys, and for those that aren't ours. */
export const isChildKey = (key: string): key is StorageKey =>
  (ownerOf(key) ?? 'device') !== 'device';

export const joinRuleOf = (key: StorageKey): JoinRule => ownerOf(key) as JoinRule;
