import { type BilingualText, makeText } from '../../kit/text.ts';

export const SETTINGS = makeText('⚙️ تنظیمات', '⚙️ Settings');
export const START = makeText('🚀 شروع بازی', '🚀 Start');

/** What went wrong online. */
export const ONLINE_ERRORS = {
  signInToPlay: makeText('برای بازی آنلاین اول وارد حسابت شو.', 'Sign in to play online.'),
  signInFirst: makeText('اول وارد حسابت شو.', 'Sign in first.'),
  noService: makeText('به سرور وصل نشد. اینترنت رو چک کن.', 'Could not reach the server.'),
  lost: makeText('اتصال قطع شد.', 'Connection lost.'),
  roomClosed: makeText('اتاق بسته شد.', 'Room closed.'),
};

/** What the service's errors mean; any other code is shown as it came. */
export const ROOM_ERRORS: Readonly<Record<string, BilingualText>> = {
  'no-room': makeText('اتاقی با این کد نیست.', 'No room with that code.'),
  'room-full': makeText('اتاق پره.', 'Room is full.'),
  started: makeText('این بازی شروع شده.', 'That game already started.'),
  'room-expired': ONLINE_ERRORS.roomClosed,
  auth: ONLINE_ERRORS.signInFirst,
};
