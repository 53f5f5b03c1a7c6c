/**
 * The second chapter. New Year is in two weeks, seven guests are coming, and Grandma has shaken the
 * house so well that it broke again. Nobody minds: they know how it goes.
 *
 * - Each scene gives back a piece of the board; its outro tells where it was, and who had a use for it.
 * - Didirud, who was to have a bath, has left with his cushion and the sugared almonds. He is grey with
 *   dust, and seen as a cushion, as paw prints and as almonds on the way, until the summit.
 * - The guests of the last book stand in for the chess figures that are missing, and each brings one of
 *   the seven things with S for the New Year's table. The snail, who set off in the third scene, comes
 *   last, with the king.
 * - The books teach steps and blocks; repeat; repeat in repeat and the jump; questions; all of it.
 */
import { CLEVER_SCENES } from './chapter2/clever.ts';
import { FIRST_STEPS_SCENES } from './chapter2/first-steps.ts';
import { FRIENDS_SCENES } from './chapter2/friends.ts';
import { REPEAT_SCENES } from './chapter2/repeat.ts';
import { SPECIAL_SCENES } from './chapter2/special.ts';
import type { StoryAct, StoryScene, StorySection } from './story.ts';

export const CHAPTER2_ACT: StoryAct = {
  number: 1,
  title: { fa: 'فصل ۱ — ماجرای دوباره', en: 'Chapter 1 — Take Two' },
  description: {
    fa: 'یه شروع از نو — بکسی، مادربزرگ، و قطعه‌هایی که گم می‌شن.',
    en: 'A fresh beginning — Bexi, Grandma, and the pieces that get lost.',
  },
  emoji: '🌅',
  themeColor: '#1e3a8a',
};

export const CHAPTER2_SECTIONS: readonly StorySection[] = [
  {
    startId: 'r1-shatter',
    title: { fa: 'قدم‌های اول', en: 'First Steps' },
    emoji: '🌊',
    themeColor: '#0c4a6e',
    accentColor: '#22d3ee',
  },
  {
    startId: 'r1-pigeon-eggs',
    title: { fa: 'دوستان و ماجراها', en: 'Friends & Adventures' },
    emoji: '🌇',
    themeColor: '#4c1d95',
    accentColor: '#e879f9',
  },
  {
    startId: 'r1-rectangle',
    title: { fa: 'قدرتِ تکرار', en: 'The Power of Repeat' },
    emoji: '🌴',
    themeColor: '#14532d',
    accentColor: '#4ade80',
  },
  {
    startId: 'r1-cave-rock',
    title: { fa: 'بکسیِ باهوش', en: 'Smart Bexi' },
    emoji: '🌌',
    themeColor: '#1e1b4b',
    accentColor: '#fbbf24',
  },
  {
    startId: 'sp-plant',
    title: { fa: 'مراحل ویژه', en: 'Special Levels' },
    emoji: '🎬',
    themeColor: '#7f1d1d',
    accentColor: '#fb7185',
  },
];

export const CHAPTER2_SCENES: readonly StoryScene[] = [
  ...FIRST_STEPS_SCENES,
  ...FRIENDS_SCENES,
  ...REPEAT_SCENES,
  ...CLEVER_SCENES,
  ...SPECIAL_SCENES,
].map((scene, index) => ({ ...scene, act: 1, lesson: index + 1 }));
