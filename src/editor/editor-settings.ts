import { currentSitePalette, getSitePalette, isSiteLook } from '../account/site-palettes.ts';
import { readText, writeText } from '../kit/storage.ts';
import type { StorageKey } from '../kit/storage-keys.ts';
import { choiceOf } from '../looks/choice.ts';

/** The code area at zoom 1, in pixels. */
export const CODE_FONT_SIZE = 15;
export const CODE_LINE_HEIGHT = 28;

const THEME_KEY = 'bexi:editor-theme:v1';
const FONT_KEY = 'bexi:code-font:v1';

/** Sent to the window whenever an editor theme or a code font was stored. */
export const EDITOR_LOOK_EVENT = 'bexi:editor-theme';

export interface EditorTheme {
  id: string;
  fa: string;
  en: string;
  /** Background of the whole editor. */
  bg: string;
  /** Background of the line numbers. */
  gutter: string;
  text: string;
  lineNo: string;
}

// biome-ignore format: a table
export const EDITOR_THEMES: readonly EditorTheme[] = [
  { id: 'night',   fa: 'شب',       en: 'Night',   bg: '#020617d9', gutter: '#02061766', text: '#f1f5f9', lineNo: '#475569' },
  { id: 'ocean',   fa: 'اقیانوس',  en: 'Ocean',   bg: '#0b2a4a',   gutter: '#082038',   text: '#e0f2fe', lineNo: '#4a7aa8' },
  { id: 'forest',  fa: 'جنگل',     en: 'Forest',  bg: '#0f2a1d',   gutter: '#0a2016',   text: '#dcfce7', lineNo: '#4f8a66' },
  { id: 'candy',   fa: 'آب‌نبات',  en: 'Candy',   bg: '#3b0d3a',   gutter: '#2e0a2d',   text: '#fce7f3', lineNo: '#b86aa8' },
  { id: 'paper',   fa: 'کاغذی',    en: 'Paper',   bg: '#fdf8ee',   gutter: '#f1e9d8',   text: '#1e293b', lineNo: '#a1937a' },
  { id: 'dracula', fa: 'دراکولا',  en: 'Dracula', bg: '#282a36',   gutter: '#21222c',   text: '#f8f8f2', lineNo: '#6272a4' },
  { id: 'sunset',  fa: 'غروب',     en: 'Sunset',  bg: '#3b1d2e',   gutter: '#2c1522',   text: '#ffe4cc', lineNo: '#d97757' },
  { id: 'matrix',  fa: 'ماتریکس',  en: 'Matrix',  bg: '#020a03',   gutter: '#000500',   text: '#4ade80', lineNo: '#166534' },
  { id: 'arctic',  fa: 'قطبی',     en: 'Arctic',  bg: '#eef6fb',   gutter: '#dcebf4',   text: '#0c4a6e', lineNo: '#7aa7c2' },
  { id: 'galaxy',  fa: 'کهکشان',   en: 'Galaxy',  bg: '#160f33',   gutter: '#100a26',   text: '#e9d5ff', lineNo: '#7c6bb8' },
  { id: 'mocha',   fa: 'قهوه',     en: 'Mocha',   bg: '#2b2220',   gutter: '#221b19',   text: '#f5e6d3', lineNo: '#9c8170' },
];

export interface CodeFont {
  id: string;
  fa: string;
  en: string;
  /** The font families, first choice first. */
  css: string;
}

// Fonts without Persian letters borrow Vazirmatn's, as code does everywhere else.
// biome-ignore format: a table
export const CODE_FONTS: readonly CodeFont[] = [
  { id: 'mono',     fa: 'کدی ساده',    en: 'Monospace',  css: '"Persian", ui-monospace, SFMono-Regular, Menlo, Consolas, monospace' },
  { id: 'vazir',    fa: 'وزیر',        en: 'Vazirmatn',  css: 'Vazirmatn, Tahoma, sans-serif' },
  { id: 'cascadia', fa: 'کسکیدیا',     en: 'Cascadia',   css: "'Persian', 'Cascadia Code', 'Cascadia Mono', 'Fira Code', 'JetBrains Mono', Consolas, monospace" },
  { id: 'courier',  fa: 'ماشین‌تحریر', en: 'Typewriter', css: "'Courier New', Courier, monospace" },
  { id: 'round',    fa: 'گرد',         en: 'Rounded',    css: "'Baloo Bhaijaan 2', Vazirmatn, sans-serif" },
];

function storeChoice(key: StorageKey, id: string) {
  if (writeText(key, id)) window.dispatchEvent(new Event(EDITOR_LOOK_EVENT));
}

export const loadEditorTheme = (): string => choiceOf(EDITOR_THEMES, readText(THEME_KEY)).id;
export const saveEditorTheme = (id: string): void => storeChoice(THEME_KEY, id);
export const hasStoredEditorTheme = (): boolean => readText(THEME_KEY) !== null;

export const loadCodeFont = (): string => choiceOf(CODE_FONTS, readText(FONT_KEY)).id;
export const saveCodeFont = (id: string): void => storeChoice(FONT_KEY, id);

/** The font families of the code font in effect. */
export const activeCodeFontCss = (): string => choiceOf(CODE_FONTS, readText(FONT_KEY)).css;

/** The chosen theme; in the site look, where none was chosen, the site's own. */
export const activeEditorTheme = (): EditorTheme =>
  isSiteLook() && !hasStoredEditorTheme()
    ? siteEditorTheme()
    : choiceOf(EDITOR_THEMES, readText(THEME_KEY));

/** The editor in the colours of the current site palette. */
export function siteEditorTheme(): EditorTheme {
  const palette = currentSitePalette();
  const names = { fa: 'سایت', en: 'Site' };
  if (palette === 'night') {
    const colors = { bg: '#332860', gutter: '#2b2150', text: '#fff7e6', lineNo: '#8ad9fb' };
    return { id: 'night', ...names, ...colors };
  }
  const accent = getSitePalette(palette).swatch[0];
  const colors = { bg: '#ffffff', gutter: `${accent}22`, text: '#2b2150', lineNo: accent };
  return { id: 'paper', ...names, ...colors };
}
