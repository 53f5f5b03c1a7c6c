interface NamedGame {
  readonly icon: string;
  readonly fa: string;
  readonly en: string;
}

/** The games that award points, by the id under which they do. */
// biome-ignore format: a table
const LEADERBOARD_GAMES = new Map<string, NamedGame>(
  Object.entries({
    treasure:  { icon: '💎', fa: 'مسابقه‌ی گنج',  en: 'Treasure Race' },
    football:  { icon: '⚽', fa: 'فوتبال ربات‌ها', en: 'Robot Football' },
    paint:     { icon: '🎨', fa: 'نقاشی تیمی',    en: 'Team Painting' },
    blink:     { icon: '👀', fa: 'چشمک بزن',      en: 'Blink' },
    party:     { icon: '🎉', fa: 'دورهمی',        en: 'Party' },
    mines:     { icon: '🧨', fa: 'مین‌یاب',       en: 'Mine Hunter' },
    bugs:      { icon: '🐞', fa: 'شکارچی باگ',    en: 'Bug Hunter' },
    crashball: { icon: '🏐', fa: 'توپ‌بازی',      en: 'Crash Ball' },
    vimby3d:   { icon: '🏃', fa: 'بکسی می‌دوه',   en: 'Bexi Runs' },
    island:    { icon: '🏝️', fa: 'جزیره',         en: 'Island' },
  }),
);

/** A game that this version doesn't know shows its id. */
export const leaderboardGame = (id: string): NamedGame =>
  LEADERBOARD_GAMES.get(id) ?? { icon: '🎮', fa: id, en: id };
