import { readText, removeKey, writeText } from '../kit/storage.ts';
import type { BilingualText } from '../kit/text.ts';

/** How long the hub shows before the tour of a first visit begins. */
export const TOUR_DELAY_MS = 700;

export interface TourStep {
  /** The `data-tour` name of the control to light up; without one the card stands in the middle. */
  readonly anchor?: string;
  readonly emoji?: string;
  readonly title: BilingualText;
  readonly body: BilingualText;
}

export const TOUR_STEPS: readonly TourStep[] = [
  {
    emoji: '👋',
    title: { fa: 'خوش اومدی به بیتویل!', en: 'Welcome to Bitvale!' },
    body: {
      fa: 'این‌جا به یه ربات دستور می‌دی و همین‌طوری برنامه‌نویسی یاد می‌گیری. چند قدم کوتاه نشونت می‌دن از کجا شروع کنی.',
      en: 'Here you learn to program by giving a robot orders. A few quick steps show you where to start.',
    },
  },
  {
    anchor: 'learn',
    emoji: '📚',
    title: { fa: 'بخش آموزشی — از این‌جا شروع کن', en: 'Learn — start here' },
    body: {
      fa: 'آموزش رو باز کن و سطحت رو انتخاب کن: تازه‌وارد، پرایمری، متوسطه یا ادونس.',
      en: 'Open Learn and choose your level: first steps, primary, secondary or the advanced laboratory.',
    },
  },
  {
    anchor: 'story',
    emoji: '🎮',
    title: { fa: 'بخش داستانی', en: 'Story Mode' },
    body: {
      fa: 'به جای درس، دلت قصه می‌خواد؟ «قصه‌های بکسی» این‌جا بین بازی‌هاست: نُه پرده و بیشتر از ۱۰۰ صحنه که همون چیزها رو وسط یه ماجراجویی یادت می‌دن.',
      en: 'Would you rather have a story than lessons? “Bexi stories” is here among the games: nine acts and more than 100 scenes that teach the same ideas inside an adventure.',
    },
  },
  {
    anchor: 'settings',
    emoji: '⚙️',
    title: { fa: 'تنظیمات و زمین آزاد', en: 'Settings & free play' },
    body: {
      fa: 'قیافه‌ی ربات رو عوض کن، نقشه‌ی خودت رو بساز، یا برو زمین آزاد و بدون هیچ هدفی آزمایش کن.',
      en: 'Change how the robot looks, build a map of your own, or go to the free field and experiment with no goal.',
    },
  },
  {
    anchor: 'menu',
    emoji: '🤖',
    title: { fa: 'این دکمه همیشه نجاتت می‌ده', en: 'This button always rescues you' },
    body: {
      fa: 'عکس بکسی دکمه‌ی خانه‌ست و همیشه تو رو به اول کار برمی‌گردونه. اسم خودت بالای صفحه هم حسابت رو باز می‌کنه.',
      en: 'Bexi’s picture is a Home button: it always leads back to the start. Your name at the top of the page opens your account.',
    },
  },
  {
    emoji: '🚀',
    title: { fa: 'همین! آماده‌ای؟', en: "That's it — ready?" },
    body: {
      fa: 'آموزش رو باز کن و سطحی رو انتخاب کن که به سنت می‌خوره.',
      en: 'Open Learn and pick the level that matches your age.',
    },
  },
];

const SEEN_KEY = 'bitvale:tour:v1';

/** Whether the tour was closed on this page; the device may have no room for the mark. */
let closedHere = false;

/** Also true where storage can't be read: otherwise the tour would return at every start. */
export const tourSeen = (): boolean => closedHere || readText(SEEN_KEY, '1') === '1';

export function markTourSeen(): void {
  closedHere = true;
  writeText(SEEN_KEY, '1');
}

export function resetTour(): void {
  closedHere = false;
  removeKey(SEEN_KEY);
}

/** An area in window coordinates, in pixels. */
export interface Box {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

/** How far the light reaches beyond the control on every side. */
const LIGHT_MARGIN = 8;

/** What lights up around a control; nothing for one that isn't drawn, as on a narrow page. */
export const litBox = ({ left, top, width, height }: Box): Box | undefined =>
  width === 0 && height === 0
    ? undefined
    : {
        left: left - LIGHT_MARGIN,
        top: top - LIGHT_MARGIN,
        width: width + 2 * LIGHT_MARGIN,
        height: height + 2 * LIGHT_MARGIN,
      };

const CARD_WIDTH = 320;
/** The least distance between the card and the sides of the window. */
const CARD_MARGIN = 12;
const CARD_GAP = 14;

type Size = Pick<Box, 'width' | 'height'>;

export const cardWidth = (viewWidth: number): number =>
  Math.min(CARD_WIDTH, viewWidth - 2 * CARD_MARGIN);

/**
 * The place of the card's upper left corner: below the light, or above it where there is no room.
 * Without a light, the card is in the middle of the window. A card that fits on neither side covers
 * the light rather than leave the window.
 */
export function placeCard(lit: Box | undefined, card: Size, view: Size): Pick<Box, 'left' | 'top'> {
  const inside = (start: number, length: number, room: number) =>
    Math.max(CARD_MARGIN, Math.min(start, room - length - CARD_MARGIN));
  const { left, top, width, height } = lit ?? { left: 0, top: 0, ...view };
  const below = top + height + CARD_GAP;
  const above = top - CARD_GAP - card.height;
  const isRoomBelow = below + card.height + CARD_MARGIN <= view.height;
  const wanted = !lit
    ? (view.height - card.height) / 2
    : isRoomBelow || above < CARD_MARGIN
      ? below
      : above;
  return {
    left: inside(left + (width - card.width) / 2, card.width, view.width),
    top: inside(wanted, card.height, view.height),
  };
}
