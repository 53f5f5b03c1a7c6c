/**
 * How a value that was made signed out joins what the child who then signs in has here. What the
 * last child had already is told apart by a copy, and stays out of it.
 *
 * - `own`: it doesn't; a value that the last child didn't have at all goes along
 * - `newest`: it takes the place of the old one; new entries of a list stand first
 * - `fields`: the same, for each field of a record by itself
 * - `sum`: numbers add up, lists and records get longer
 * - `most`, `least`: the better number counts
 *
 * Numbers with different rules inside one record are named.
 */
export type JoinRule =
  | 'own'
  | 'newest'
  | 'fields'
  | 'sum'
  | 'most'
  | 'least'
  | { readonly [field: string]: 'sum' | 'most' | 'least' };

/**
 * Every key of the device's storage and whose it is. The device's own stay. The child's change hands
 * when another account signs in (`account/hand-over.ts`), each by its rule.
 *
 * A key that ends with a colon stands for all keys that begin so.
 */
export const STORAGE_KEYS = {
  'bexi:child:v1': 'device',
  'bexi:code-zoom:v1': 'device',
  'bexi:device:v1': 'device',
  'bexi:game-zoom:v1': 'device',
  'bexi:probe:v1': 'device',
  'bexi:session:v1': 'device',
  'bexi:skips:v1': 'device',
  'bexi:voice:v1': 'device',
  'bexi:voice:speakPrint:v1': 'device',
  'bitvale:projector:v1': 'device',
  'bitvale:tour:v1': 'device',
  'vorel-dune:lang': 'device',
  // These name the account behind the colon.
  'bexi:league4:palette:v1': 'device',
  'bexi:league4:palette:v1:': 'device',
  'bexi:league4:program-view:v1': 'device',
  'bexi:league4:program-view:v1:': 'device',

  'bitvale:attempts:v1': { f: 'sum', s: 'sum', st: 'most' },
  'bitvale:last-lesson:v1': 'newest',
  'bitvale:notebook:v1': 'newest',
  'bitvale:progress-queue:v1': 'own',
  'bitvale:progress-sent:v1': 'own',
  'bitvale:stars:v1': 'most',
  'bitvale:starWallet:v1': 'sum',
  'bitvale:weekly:v1': 'sum',
  'bitvale:xp:queue': 'own',
  'bitvale:xp:total': 'own',
  // Earned with the last child's deeds too: the next win awards what the child has earned itself.
  'bexi:badges:v1': 'own',
  'bexi:code-font:v1': 'newest',
  'bexi:daily-wins:v1': 'sum',
  'bexi:editor-theme:v1': 'newest',
  'bexi:forest:v1': { stars: 'most', time: 'least', hearts: 'most' },
  'bexi:map-custom:v1': 'fields',
  'bexi:nohint-wins:v1': 'sum',
  'bexi:play-days:v1': 'sum',
  'bexi:play-mode:v1': 'newest',
  'bexi:play-time:v1': 'sum',
  'bexi:program-view-mode:v1': 'newest',
  'bexi:robot-custom:v1': 'fields',
  'bexi:run-speed:v1': 'newest',
  'bexi:speed-best:v1': 'least',
  'bexi:voice:pack:v1': 'newest',
  'bexi3d:collected': 'sum',
  'vorel-dune:journey-bexi-idx:': 'own',
  'vorel-dune:maps': 'newest',
  'vorel-dune:profile': 'own',
  'vorel-dune:story-completed': 'sum',
  'vorel-dune:story-progress': 'own',
  'vorel-dune:story-progress:': 'own',
} as const satisfies Record<string, 'device' | JoinRule>;

type Entry = keyof typeof STORAGE_KEYS;

/** What the storage helper takes. */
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
