import { formatCount } from '../../kit/digits.ts';
import { type BilingualText, isolated, type Lang, makeText } from '../../kit/text.ts';
import type { CrashBallRoom } from './room-messages.ts';
import type { CrashChallenge, CrashDifficulty } from './settings.ts';
import type { Side } from './sides.ts';

export const TEXTS = {
  badge: makeText('بازی سه‌بعدی بکسی', 'Bexi 3D game'),
  title: makeText('⚽ توپ‌بازی بکسی', '⚽ Bexi Crash Ball'),
  rules: makeText(
    'چهار ربات، چهار دروازه. هر کس با ۱۵ امتیاز شروع می‌کنه؛ هر توپی که از دروازه‌ات رد شه یک امتیاز کم می‌شه و با صفر حذف می‌شی. توپ فقط وقتی برمی‌گرده که به ربات تو بخوره؛ با Space توربو بزن تا سریع‌تر برسی. آخرین نفر برنده‌ست!',
    'Four robots, four goals. Everyone starts with 15 points; each ball past your goal costs one, at zero you’re out. A ball only bounces when it hits your robot; press Space for turbo to get there faster. Last one standing wins!',
  ),
  difficulty: makeText('ربات‌ها', 'Bots'),
  challenge: makeText('چالش', 'Challenge'),
  move: makeText('حرکت', 'move'),
  turbo: makeText('توربو', 'turbo'),
  go: makeText('بزن بریم! ▶', 'Let’s go! ▶'),
  goOnline: makeText('🌐 آنلاین با دوست', '🌐 Online with a friend'),
  connecting: makeText('در حال اتصال…', 'Connecting…'),
  createOrJoin: makeText(
    'یک اتاق بساز و کدش رو برای دوستت بفرست، یا کد اتاق دوستت رو وارد کن. (تا ۴ نفر؛ جاهای خالی رو ربات پر می‌کنه)',
    'Create a room and send the code to a friend, or enter their code. (Up to 4 players; bots fill empty seats)',
  ),
  create: makeText('➕ ساخت اتاق', '➕ Create room'),
  join: makeText('پیوستن', 'Join'),
  start: makeText('شروع بازی ▶', 'Start ▶'),
  startAlone: makeText('شروع (فعلاً فقط تو + ربات‌ها) ▶', 'Start (just you + bots) ▶'),
  waiting: makeText('منتظر میزبان… 👑', 'Waiting for the host… 👑'),
  leaveRoom: makeText('خروج از اتاق', 'Leave room'),
  offline: makeText('بازی آفلاین', 'Offline game'),
  home: makeText('خانه', 'Home'),
  out: makeText('حذف شد', 'out'),
  turboOn: makeText('🚀 توربو !!!', '🚀 Turbo !!!'),
  turboReady: makeText('🚀 توربو آماده', '🚀 Turbo ready'),
  keys: makeText(
    // The marks keep the left arrow left.
    '\u2066← →\u2069 حرکت · Space توربو (با توربو به توپ بزن تا محکم پرت شه)',
    '← → move · Space turbo (hit the ball with turbo to smash it)',
  ),
  left: makeText('چپ', 'Left'),
  right: makeText('راست', 'Right'),
  you: makeText('تو', 'You'),
  bot: makeText('ربات', 'Bot'),
  timeUp: makeText('وقت تموم شد', 'Time’s up'),
  gameOver: makeText('بازی تموم شد', 'Game over'),
  won: makeText('🏆 تو بردی!', '🏆 You win!'),
  draw: makeText('🤝 مساوی!', '🤝 Draw!'),
  again: makeText('🔁 دوباره', '🔁 Again'),
  hostAgain: makeText('میزبان می‌تونه دوباره شروع کنه', 'The host can start again'),
  leaveRoomNow: makeText('🚪 خروج از اتاق', '🚪 Leave room'),
  settings: makeText('⚙️ تنظیمات', '⚙️ Settings'),
  goHome: makeText('🏠 خانه', '🏠 Home'),
};

export const DIFFICULTY_NAMES: Readonly<Record<CrashDifficulty, BilingualText>> = {
  easy: makeText('آسون', 'Easy'),
  normal: makeText('معمولی', 'Normal'),
  hard: makeText('سخت', 'Hard'),
};

/** In a room the first one says whose difficulty it is. */
export const ROOM_DIFFICULTY_NAMES: typeof DIFFICULTY_NAMES = {
  ...DIFFICULTY_NAMES,
  easy: makeText('ربات‌ها آسون', 'Easy bots'),
};

export const CHALLENGE_NAMES: Readonly<Record<CrashChallenge, BilingualText>> = {
  trophy: makeText('🏆 جام: بازی عادی', '🏆 Trophy: normal'),
  gem: makeText('💎 الماس: تو با ۹، بقیه ۱۵', '💎 Gem: you start at 9'),
  crystal: makeText('🔮 کریستال: بدون توربو', '🔮 Crystal: no turbo'),
};

/** What went wrong online, by the service's code or the reason of a failed attempt. */
export const ONLINE_ERRORS = {
  login: makeText('برای بازی آنلاین اول وارد اکانتت شو.', 'Log in to play online.'),
  auth: makeText('اکانتت تأیید نشد؛ دوباره وارد شو.', 'Account not verified; log in again.'),
  connect: makeText('به سرور وصل نشد.', 'Could not reach the server.'),
  closed: makeText('ارتباط قطع شد.', 'Connection lost.'),
  'no-room': makeText('اتاقی با این کد نیست.', 'No room with that code.'),
  'room-full': makeText('اتاق پره.', 'Room is full.'),
  'room-expired': makeText('اتاق منقضی شد.', 'Room expired.'),
} as const satisfies Record<string, BilingualText>;

export const concededText = (goals: number, lang: Lang): string =>
  lang === 'fa' ? `${formatCount(goals, lang)} گل خورده` : `${goals} conceded`;

export const resultText = (
  { score, conceded, alive }: { score: number; conceded: number; alive: boolean },
  lang: Lang,
): string => {
  const points = formatCount(score, lang);
  const goals = concededText(conceded, lang);
  if (lang === 'fa') return `امتیاز ${points} · ${goals}${alive ? '' : ' · حذف'}`;
  return `${points} pts · ${goals}${alive ? '' : ' · out'}`;
};

export const winnerText = (name: string, lang: Lang): string =>
  lang === 'fa' ? `🏆 ${isolated(name)} برد` : `🏆 ${isolated(name)} wins`;

/** Who keeps each goal. */
export interface Places {
  readonly own: Side;
  readonly isOnline: boolean;
  /** The room whose players keep them. */
  readonly cast?: CrashBallRoom;
}

export function sideName(side: Side, { own, isOnline, cast }: Places, lang: Lang): string {
  if (side === own) return TEXTS.you[lang];
  if (!isOnline) return `${TEXTS.bot[lang]} ${formatCount(side + 1, lang)}`;
  return cast?.players.find((player) => player.side === side)?.name ?? TEXTS.bot[lang];
}
