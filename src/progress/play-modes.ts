import { readText, writeText } from '../kit/storage.ts';

const PLAY_MODE_KEY = 'bexi:play-mode:v1';

/** The ways to play a lesson, in the order in which the lesson player offers them. */
export const PLAY_MODES = [
  {
    id: 'normal',
    emoji: '🎮',
    fa: 'عادی',
    en: 'Normal',
    descFa: 'بازی معمولی',
    descEn: 'Regular play',
  },
  {
    id: 'speed',
    emoji: '⏱️',
    fa: 'چالش سرعتی',
    en: 'Speed run',
    descFa: 'با زمان‌سنج؛ رکوردت ثبت می‌شه',
    descEn: 'Timed — your best time is saved',
  },
  {
    id: 'noHint',
    emoji: '🙈',
    fa: 'بدون راهنما',
    en: 'No hints',
    descFa: 'راهنما پنهانه؛ برد = نشان ویژه',
    descEn: 'Hints hidden — win for a special mark',
  },
] as const;

export type PlayMode = (typeof PLAY_MODES)[number];
export type PlayModeId = PlayMode['id'];

/** The mode the child chose last. */
export function loadPlayMode(): PlayModeId {
  const stored = readText(PLAY_MODE_KEY);
  return PLAY_MODES.find(({ id }) => id === stored)?.id ?? 'normal';
}

export const savePlayMode = (mode: PlayModeId): boolean => writeText(PLAY_MODE_KEY, mode);
