import { useSyncExternalStore } from 'react';
import { readText, writeText } from '../kit/storage.ts';
import type { StorageKey } from '../kit/storage-keys.ts';
import { currentAccount } from './session.ts';

/**
 * The site look: a page that carries data-theme="site" on its root shows the bright sticker look,
 * in one of six colour palettes that the child picks. On any other page `isSiteLook` is false, and
 * the world keeps the colours of the lesson's mode.
 */

type StageColor =
  | 'background'
  | 'tileFill'
  | 'tileFillAlt'
  | 'wallFill'
  | 'wallTop'
  | 'target'
  | 'targetCenter'
  | 'robotBody'
  | 'robotBodyDark'
  | 'robotAntenna'
  | 'underglow';

type NightStageColor = 'tileBorder' | 'wallBorder' | 'ink' | 'shadow';

/** What a palette changes in the colours of the world, as 24-bit numbers. */
type StageColors = Readonly<Record<StageColor, number> & Partial<Record<NightStageColor, number>>>;

export interface SitePalette {
  readonly id: string;
  readonly fa: string;
  readonly en: string;
  /** Two colours that stand for it; the first is the browser's theme colour while it is applied. */
  readonly swatch: readonly [string, string];
  readonly stage: StageColors;
}

export const SITE_PALETTES = [
  {
    id: 'sky',
    fa: 'آسمانی',
    en: 'Sky',
    swatch: ['#38bdf8', '#ffd23f'],
    stage: {
      background: 0xdff3fe,
      tileFill: 0xffffff,
      tileFillAlt: 0xe6f6fe,
      wallFill: 0x9b7bff,
      wallTop: 0xc4b3ff,
      target: 0xfbb615,
      targetCenter: 0xffd23f,
      robotBody: 0x5ecbf5,
      robotBodyDark: 0x2a9fe0,
      robotAntenna: 0xff5c8a,
      underglow: 0x38bdf8,
    },
  },
  {
    id: 'grape',
    fa: 'انگوری',
    en: 'Grape',
    swatch: ['#9b7bff', '#ff5c8a'],
    stage: {
      background: 0xece6ff,
      tileFill: 0xffffff,
      tileFillAlt: 0xefe9ff,
      wallFill: 0xff5c8a,
      wallTop: 0xff9fbb,
      target: 0xfbb615,
      targetCenter: 0xffd23f,
      robotBody: 0xa98cff,
      robotBodyDark: 0x7c5cf0,
      robotAntenna: 0xff5c8a,
      underglow: 0x9b7bff,
    },
  },
  {
    id: 'sun',
    fa: 'آفتابی',
    en: 'Sunny',
    swatch: ['#ffd23f', '#ff9f43'],
    stage: {
      background: 0xfff1c2,
      tileFill: 0xfffdf5,
      tileFillAlt: 0xfff1c2,
      wallFill: 0xff9f43,
      wallTop: 0xffc48a,
      target: 0x0ea5e9,
      targetCenter: 0x38bdf8,
      robotBody: 0xffd23f,
      robotBodyDark: 0xfbb615,
      robotAntenna: 0xff6b6b,
      underglow: 0xffd23f,
    },
  },
  {
    id: 'mint',
    fa: 'نعنایی',
    en: 'Mint',
    swatch: ['#2dd4a7', '#38bdf8'],
    stage: {
      background: 0xdcf7ee,
      tileFill: 0xffffff,
      tileFillAlt: 0xe3faf2,
      wallFill: 0x38bdf8,
      wallTop: 0x8ad9fb,
      target: 0xfbb615,
      targetCenter: 0xffd23f,
      robotBody: 0x4fe0bb,
      robotBodyDark: 0x14b88a,
      robotAntenna: 0xff5c8a,
      underglow: 0x2dd4a7,
    },
  },
  {
    id: 'bubble',
    fa: 'صورتی',
    en: 'Bubble',
    swatch: ['#ff5c8a', '#9b7bff'],
    stage: {
      background: 0xffe4ec,
      tileFill: 0xffffff,
      tileFillAlt: 0xffe6ee,
      wallFill: 0x9b7bff,
      wallTop: 0xc4b3ff,
      target: 0x14b88a,
      targetCenter: 0x2dd4a7,
      robotBody: 0xff7fa3,
      robotBodyDark: 0xec3a72,
      robotAntenna: 0xffd23f,
      underglow: 0xff5c8a,
    },
  },
  {
    id: 'night',
    fa: 'شب',
    en: 'Night',
    swatch: ['#2b2150', '#38bdf8'],
    stage: {
      background: 0x2b2150,
      tileFill: 0x3a2e6a,
      tileFillAlt: 0x332860,
      tileBorder: 0x140e2c,
      wallFill: 0x38bdf8,
      wallTop: 0x8ad9fb,
      wallBorder: 0x140e2c,
      target: 0xfbb615,
      targetCenter: 0xffd23f,
      robotBody: 0x5ecbf5,
      robotBodyDark: 0x2a9fe0,
      robotAntenna: 0xff5c8a,
      underglow: 0x38bdf8,
      ink: 0x140e2c,
      shadow: 0x140e2c,
    },
  },
] as const satisfies readonly SitePalette[];

/** Names the palette on the page's root; the page's styles follow it. */
export const PALETTE_ATTRIBUTE = 'data-palette';

/** Sent to the window, with the palette's id, when a palette was chosen for good. */
export const SITE_PALETTE_EVENT = 'bexi:site-palette';

const STORAGE_KEY = 'bexi:league4:palette:v1';

/** Every account on a shared device keeps its own palette. */
function storageKey(): StorageKey {
  const account = currentAccount();
  return account ? `${STORAGE_KEY}:${account.id}` : STORAGE_KEY;
}

const pageRoot = (): HTMLElement | undefined =>
  typeof document === 'undefined' ? undefined : document.documentElement;

export const isSiteLook = (): boolean => pageRoot()?.getAttribute('data-theme') === 'site';

/** The theme of a world view: "site" in the site look, otherwise the lesson's mode. */
export const siteThemeOr = <Mode extends string>(mode: Mode): Mode | 'site' =>
  isSiteLook() ? 'site' : mode;

/** The palette with this id; the first for anything else. */
export const getSitePalette = (id: unknown): SitePalette =>
  SITE_PALETTES.find((palette) => palette.id === id) ?? SITE_PALETTES[0];

/** The id of the palette that the current account chose. */
export const loadSitePalette = (): string => getSitePalette(readText(storageKey())).id;

/** Dresses the page in a palette; `persist` keeps it, without it the palette is only tried on. */
export function applySitePalette(id: string, persist: boolean): void {
  const root = pageRoot();
  if (!root) return;
  root.setAttribute(PALETTE_ATTRIBUTE, id);
  document
    .querySelector('meta[name="theme-color"]')
    ?.setAttribute('content', getSitePalette(id).swatch[0]);
  if (!persist) return;
  writeText(storageKey(), id);
  window.dispatchEvent(new CustomEvent(SITE_PALETTE_EVENT, { detail: id }));
}

/** The id of the palette that the page wears at this moment, tried on or chosen. */
export const currentSitePalette = (): string =>
  getSitePalette(pageRoot()?.getAttribute(PALETTE_ATTRIBUTE)).id;

/** What the chosen palette changes in the world's "site" theme; nothing outside the site look. */
export const siteStageColors = (): StageColors | undefined =>
  isSiteLook() ? getSitePalette(loadSitePalette()).stage : undefined;

function onPaletteChosen(listener: () => void): () => void {
  window.addEventListener(SITE_PALETTE_EVENT, listener);
  return () => window.removeEventListener(SITE_PALETTE_EVENT, listener);
}

/** The id of the chosen palette, kept live. */
export const useSitePalette = (): string => useSyncExternalStore(onPaletteChosen, loadSitePalette);
