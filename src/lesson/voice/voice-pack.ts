/** The voices the robot can put on when it reads a program's output aloud. */

import { getVoiceSettings, speakWith } from '../../kit/robot-voice.ts';
import { readText, writeText } from '../../kit/storage.ts';
import type { BilingualText, Lang } from '../../kit/text.ts';
import { choiceOf } from '../../looks/choice.ts';

const PACK_KEY = 'bexi:voice:pack:v1';
const SPEAK_PRINT_KEY = 'bexi:voice:speakPrint:v1';

export interface VoicePack extends BilingualText {
  readonly id: string;
  readonly emoji: string;
  readonly pitch: number;
  readonly rate: number;
  readonly volume: number;
  /** What a robot with this voice can't help saying first. */
  readonly prefix?: BilingualText;
}

// biome-ignore format: a table
export const VOICE_PACKS: readonly VoicePack[] = [
  { id: 'normal', emoji: '🙂', fa: 'معمولی', en: 'Normal', pitch: 1.15, rate: 1.1, volume: 1 },
  { id: 'robot', emoji: '🤖', fa: 'رباتی', en: 'Robot', pitch: 0.6, rate: 0.9, volume: 1, prefix: { fa: 'بیپ بوپ!', en: 'Beep boop!' } },
  { id: 'chipmunk', emoji: '🐿️', fa: 'سنجابی', en: 'Chipmunk', pitch: 2, rate: 1.4, volume: 1 },
  { id: 'giant', emoji: '🦖', fa: 'غول', en: 'Giant', pitch: 0.1, rate: 0.75, volume: 1 },
  { id: 'whisper', emoji: '🤫', fa: 'آهسته', en: 'Whisper', pitch: 1.1, rate: 0.85, volume: 0.45 },
  { id: 'space', emoji: '👽', fa: 'فضایی', en: 'Alien', pitch: 1.7, rate: 0.8, volume: 1, prefix: { fa: 'ویووو!', en: 'Weee-ooo!' } },
  { id: 'turbo', emoji: '⚡', fa: 'توربو', en: 'Turbo', pitch: 1.2, rate: 1.9, volume: 1 },
];

export const findVoicePack = (id: string | null): VoicePack => choiceOf(VOICE_PACKS, id);

export const loadVoicePack = (): VoicePack => findVoicePack(readText(PACK_KEY));

export function saveVoicePack(id: string): true {
  writeText(PACK_KEY, findVoicePack(id).id);
  return true;
}

/** Whether the robot reads aloud what a program prints; on until it's switched off. */
export const loadSpeakPrint = (): boolean => readText(SPEAK_PRINT_KEY) !== '0';

export const saveSpeakPrint = (on: boolean): boolean => writeText(SPEAK_PRINT_KEY, on ? '1' : '0');

/** A text as this voice says it; `volume` is the child's own setting, 0 to 1. */
export function packUtterance(pack: VoicePack, text: string, lang: Lang, volume: number) {
  return {
    text: pack.prefix ? `${pack.prefix[lang]} ${text}` : text,
    pitch: pack.pitch,
    rate: pack.rate,
    volume: Math.min(1, Math.max(0, volume * pack.volume)),
  };
}

/**
 * Reads a printed line aloud while both reading aloud and the robot's speech are on. A trial of a
 * voice is heard even while speech is off.
 */
export function speakPrinted(
  text: string,
  lang: Lang = 'fa',
  pack = loadVoicePack(),
  trial = false,
): void {
  if (text.trim() === '' || !loadSpeakPrint()) return;
  const { text: words, ...voice } = packUtterance(pack, text, lang, getVoiceSettings().volume);
  speakWith(words, lang, { ...voice, trial });
}
