/** The creatures of the adventure. */
export const CRITTER_KINDS = [
  'jellyDog',
  'wolf',
  'candyKid',
  'pirate',
  'captain',
  'parrot',
  'climber',
  'toySoldier',
  'jackInBox',
  'bear',
  'duck',
  'penguin',
  'penguinKing',
  'seal',
  'octopus',
  'fishSoldier',
  'seahorse',
  'rustyRobot',
  'guardBot',
  'tinyBot',
  'shadow',
  'moonBot',
  'astronaut',
] as const;

export type CritterKind = (typeof CRITTER_KINDS)[number];

/** Those that wait to be rescued. They look friendly whatever happens. */
export const FRIENDLY_KINDS: readonly CritterKind[] = [
  'candyKid',
  'climber',
  'duck',
  'seal',
  'seahorse',
  'tinyBot',
  'astronaut',
];

/** A mood decides, if there is one. Without one, all creatures but the friendly look angry. */
export const looksAngry = (kind: CritterKind, mood?: string): boolean =>
  mood ? mood === 'angry' : !FRIENDLY_KINDS.includes(kind);
