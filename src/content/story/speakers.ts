/** Everybody who speaks in the stories. */
import type { BilingualText } from '../../kit/text.ts';

export interface StorySpeaker extends BilingualText {
  /** The class that colours the name. */
  readonly color: string;
  readonly emoji: string;
}

const speaker = (fa: string, en: string, color: string, emoji: string): StorySpeaker => ({
  fa,
  en,
  color,
  emoji,
});

export const SPEAKERS = {
  narrator: speaker('راوی', 'Narrator', 'text-slate-400', '✦'),
  bexi: speaker('بکسی', 'Bexi', 'text-cyan-300', '🤖'),
  grandma: speaker('مادربزرگ', 'Grandma', 'text-amber-300', '👵'),
  didirud: speaker('پشمک', 'Didirud', 'text-yellow-200', '🐱'),
  noghreh: speaker('نُقره', 'Noghreh', 'text-slate-200', '✨'),
  grandpa: speaker('پدربزرگ', 'Grandpa', 'text-blue-300', '👴'),
  wolf: speaker('گرگ', 'Wolf', 'text-zinc-400', '🐺'),
  crow: speaker('کلاغ', 'Crow', 'text-purple-300', '🐦'),
  butterfly: speaker('پروانه', 'Butterfly', 'text-pink-300', '🦋'),
  farmer: speaker('کشاورز', 'Farmer', 'text-orange-300', '🧑‍🌾'),
  boatman: speaker('قایقران', 'Boatman', 'text-teal-300', '⛵'),
  snail: speaker('حلزون', 'Snail', 'text-lime-300', '🐌'),
  rabbit: speaker('خرگوش', 'Rabbit', 'text-rose-200', '🐰'),
  bird: speaker('پرنده', 'Bird', 'text-sky-300', '🐦'),
  cat: speaker('نبات', 'Nabat', 'text-orange-300', '🐱'),
  pigeon: speaker('کبوتر', 'Pigeon', 'text-slate-300', '🕊️'),
  bear: speaker('خرس', 'Bear', 'text-amber-400', '🐻'),
  dog: speaker('هاپو', 'Doggo', 'text-yellow-300', '🐶'),
  panda: speaker('پاندا', 'Panda', 'text-slate-200', '🐼'),
  frog: speaker('قورباغه', 'Frog', 'text-green-300', '🐸'),
  moon: speaker('ماه', 'Moon', 'text-yellow-200', '🌙'),
  chick: speaker('جوجه', 'Chick', 'text-yellow-300', '🐤'),
  child: speaker('کوچولو', 'Child', 'text-sky-200', '🧒'),
  mother: speaker('مادر', 'Mother', 'text-pink-300', '🧑‍🍼'),
  zombie: speaker('زامبی', 'Zombie', 'text-green-300', '🧟'),
  beep: speaker('بیپ', 'Beep', 'text-lime-300', '🛸'),
  pixel: speaker('پیکسل', 'Pixel', 'text-emerald-300', '🖥️'),
  pich: speaker('دکتر پیچ', 'Dr. Screw', 'text-orange-300', '🔩'),
  captain: speaker('کاپیتان مروارید', 'Captain Pearl', 'text-sky-200', '⚓'),
  // The guests, who also appear in the 2D world.
  messenger: speaker('پیک', 'Messenger', 'text-red-300', '📮'),
  gardener: speaker('باغبون', 'Gardener', 'text-stone-300', '🐿️'),
  drummer: speaker('طبل‌زن', 'Drummer', 'text-amber-300', '🥁'),
  diver: speaker('غواص', 'Diver', 'text-blue-300', '🐟'),
  farmhand: speaker('شاگرد مزرعه', 'Farmhand', 'text-yellow-300', '🌻'),
  pilot: speaker('خلبان', 'Pilot', 'text-red-300', '🐞'),
  vur: speaker('وور', 'Vur', 'text-lime-300', '👽'),
} as const satisfies Record<string, StorySpeaker>;

export type SpeakerId = keyof typeof SPEAKERS;

export type StageSide = 'left' | 'right' | 'center';

/** Where a speaker's portrait comes in from; all others come from the left. */
const SIDES: { readonly [Id in SpeakerId]?: StageSide } = {
  narrator: 'center',
  bexi: 'right',
  noghreh: 'right',
  didirud: 'right',
  cat: 'right',
  beep: 'right',
};

export const SPEAKER_SIDES = Object.fromEntries(
  Object.keys(SPEAKERS).map((id) => [id, SIDES[id as SpeakerId] ?? 'left']),
) as Readonly<Record<SpeakerId, StageSide>>;
