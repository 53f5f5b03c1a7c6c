import { isRecord, readJson, writeJson } from '../../kit/storage.ts';
import { FIRST_HERO_LOOK } from '../../looks/first-hero-look.ts';
import { hexColorOr } from '../../looks/hex-color.ts';

/** How a hero looks. Colours are #rrggbb. */
export interface HeroLook {
  /** The shell, and the band of the headphones. */
  readonly body: string;
  readonly eyes: string;
  readonly heart: string;
  readonly hat: HeroHat;
  readonly arms: string;
}

/** The named colours of the hero's world. */
export const HERO_PALETTE = {
  ink: '#2b2150',
  soft: '#5b5180',
  cream: '#fff7e6',
  creamDark: '#f3e3c3',
  sky: '#38bdf8',
  skyLight: '#bde9ff',
  skyPale: '#e7f6ff',
  bubble: '#ff5c8a',
  bubbleLight: '#ffd6e1',
  sun: '#ffd23f',
  sunLight: '#ffe9a8',
  mint: '#2dd4a7',
  mintLight: '#c9f5e8',
  grape: '#9b7bff',
  grapeLight: '#e4daff',
  orange: '#ff9f43',
  white: '#ffffff',
} as const;

export const HERO_BODY_COLORS = [
  { id: 'sky', hex: '#38bdf8', fa: 'آبی' },
  { id: 'bubble', hex: '#ff5c8a', fa: 'صورتی' },
  { id: 'sun', hex: '#ffd23f', fa: 'زرد' },
  { id: 'mint', hex: '#2dd4a7', fa: 'نعنایی' },
  { id: 'grape', hex: '#9b7bff', fa: 'بنفش' },
  { id: 'orange', hex: '#ff9f43', fa: 'نارنجی' },
  { id: 'red', hex: '#ff6b6b', fa: 'قرمز' },
  { id: 'white', hex: '#f8fafc', fa: 'سفید' },
] as const;

export const HERO_EYE_COLORS = [
  '#2b2150',
  '#38bdf8',
  '#2dd4a7',
  '#ff5c8a',
  '#9b7bff',
  '#ff9f43',
] as const;

export const HERO_HATS = [
  { id: 'none', fa: 'هیچی' },
  { id: 'cap', fa: 'کلاه کپ' },
  { id: 'crown', fa: 'تاج' },
  { id: 'propeller', fa: 'ملخ' },
  { id: 'bow', fa: 'پاپیون' },
  { id: 'headphones', fa: 'هدفون' },
] as const;

export type HeroHat = (typeof HERO_HATS)[number]['id'];

export const DEFAULT_HERO_LOOK: HeroLook = FIRST_HERO_LOOK;

const STORAGE_KEY = 'vimby3d:hero';

/** The look that the child has chosen; missing or damaged fields get their defaults. */
export const loadHeroLook = (): HeroLook =>
  readJson(STORAGE_KEY, (stored) => {
    const { body, eyes, heart, hat, arms } = isRecord(stored) ? stored : {};
    return {
      body: hexColorOr(body, DEFAULT_HERO_LOOK.body),
      eyes: hexColorOr(eyes, DEFAULT_HERO_LOOK.eyes),
      heart: hexColorOr(heart, DEFAULT_HERO_LOOK.heart),
      hat: HERO_HATS.find(({ id }) => id === hat)?.id ?? DEFAULT_HERO_LOOK.hat,
      arms: hexColorOr(arms, DEFAULT_HERO_LOOK.arms),
    };
  });

export function saveHeroLook(look: HeroLook): void {
  writeJson(STORAGE_KEY, look);
}
