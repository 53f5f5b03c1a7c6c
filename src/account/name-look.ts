import { readText, writeText } from '../kit/storage.ts';
import { findBadge } from '../progress/badges.ts';
import { isTaken, postToService } from './service-call.ts';
import { APP_ID, sessionAuth } from './session.ts';

/**
 * How a child's name looks on the boards: a flair before it, and the frame around both. The device
 * keeps the choice, and the web service shows it to the others.
 */

/** The id of every badge is a flair too. */
// biome-ignore format: a table
export const FLAIRS = [
  { id: 'star',   emoji: '⭐', fa: 'ستاره', en: 'Star' },
  { id: 'crown',  emoji: '👑', fa: 'تاج',   en: 'Crown' },
  { id: 'gem',    emoji: '💎', fa: 'الماس', en: 'Gem' },
  { id: 'fire',   emoji: '🔥', fa: 'آتش',   en: 'Fire' },
  { id: 'rocket', emoji: '🚀', fa: 'موشک',  en: 'Rocket' },
  { id: 'heart',  emoji: '💖', fa: 'قلب',   en: 'Heart' },
] as const;

export interface Frame {
  readonly id: string;
  readonly emoji: string;
  readonly fa: string;
  readonly en: string;
  /** The chip's background, see-through so that it suits light and dark boards. */
  readonly bg: string;
  /** #rrggbb. */
  readonly ring: string;
}

const across = (...colors: string[]) => `linear-gradient(90deg,${colors.join()})`;

// biome-ignore format: a table
export const FRAMES = [
  { id: 'gold',    emoji: '👑', fa: 'طلایی',      en: 'Gold',    ring: '#fbbf24', bg: across('rgba(251,191,36,.25)', 'rgba(217,70,239,.12)') },
  { id: 'rainbow', emoji: '🌈', fa: 'رنگین‌کمان', en: 'Rainbow', ring: '#f472b6', bg: across('rgba(244,63,94,.3)', 'rgba(250,204,21,.3)', 'rgba(34,197,94,.3)', 'rgba(59,130,246,.3)', 'rgba(139,92,246,.3)') },
  { id: 'fire',    emoji: '🔥', fa: 'آتشین',      en: 'Fire',    ring: '#f97316', bg: across('rgba(239,68,68,.35)', 'rgba(249,115,22,.3)', 'rgba(250,204,21,.25)') },
  { id: 'ice',     emoji: '❄️', fa: 'یخی',        en: 'Ice',     ring: '#38bdf8', bg: across('rgba(186,230,253,.45)', 'rgba(125,211,252,.25)') },
  { id: 'galaxy',  emoji: '🌌', fa: 'کهکشانی',    en: 'Galaxy',  ring: '#a78bfa', bg: `radial-gradient(circle at 20% 50%,rgba(255,255,255,.5) 0 1px,transparent 2px),${across('rgba(49,46,129,.55)', 'rgba(126,34,206,.45)')}` },
  { id: 'neon',    emoji: '💡', fa: 'نئون',       en: 'Neon',    ring: '#22d3ee', bg: across('rgba(34,211,238,.25)', 'rgba(240,171,252,.25)') },
  { id: 'nature',  emoji: '🌿', fa: 'جنگلی',      en: 'Forest',  ring: '#22c55e', bg: across('rgba(34,197,94,.3)', 'rgba(132,204,22,.2)') },
  { id: 'royal',   emoji: '💎', fa: 'سلطنتی',     en: 'Royal',   ring: '#eab308', bg: across('rgba(30,58,138,.4)', 'rgba(234,179,8,.25)') },
] as const satisfies readonly Frame[];

const FLAIR_KEY = 'bexi:flair:v1';
const FRAME_KEY = 'bexi:frame:v1';

/** Nothing for no flair, a star for one that this version doesn't know. */
export function flairEmoji(id: string | undefined): string {
  if (!id) return '';
  return (FLAIRS.find((flair) => flair.id === id) ?? findBadge(id) ?? FLAIRS[0]).emoji;
}

export const frameStyle = (id: string | undefined): Frame =>
  FRAMES.find((frame) => frame.id === id) ?? FRAMES[0];

export const loadFlair = (): string => readText(FLAIR_KEY) || FLAIRS[0].id;
export const loadFrame = (): string => readText(FRAME_KEY) || FRAMES[0].id;

/** A device on which the child has chosen nothing yet takes over what the boards show. */
export function adoptNameLook({ flair, frame }: { flair?: unknown; frame?: unknown }): void {
  if (typeof flair === 'string' && !readText(FLAIR_KEY)) writeText(FLAIR_KEY, flair);
  if (typeof frame === 'string' && !readText(FRAME_KEY)) writeText(FRAME_KEY, frame);
}

/** Quick choices go out one after the other, so that the last one is what the boards show. */
let lastPost: Promise<boolean> = Promise.resolve(true);

function tellBoards(path: string, choice: object): Promise<boolean> {
  // Read now, because another child may sign in before this post's turn comes.
  const auth = sessionAuth();
  if (!auth) return Promise.resolve(false);
  lastPost = lastPost.then(async () =>
    isTaken(await postToService(path, { app: APP_ID, ...auth, ...choice })),
  );
  return lastPost;
}

/** Keeps the flair on this device; true when the boards have it too. It never fails. */
export function saveFlair(flair: string): Promise<boolean> {
  writeText(FLAIR_KEY, flair);
  return tellBoards('/api/account/flair', { flair });
}

/** The same for the frame. */
export function saveFrame(frame: string): Promise<boolean> {
  writeText(FRAME_KEY, frame);
  return tellBoards('/api/account/frame', { frame });
}
