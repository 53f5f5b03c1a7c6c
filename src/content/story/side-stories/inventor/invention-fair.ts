/**
 * The factory's heart lacks a gear, and the only one that fits is the prize of the invention fair.
 *
 * - Dr. Screw has won it for ten years, and has loosened a screw at every stand to win it again.
 * - Beep wears the sock that went round on the factory's belt, and keeps the loose screws in it. Dr.
 *   Screw wears only one sock: the other is this one, which comes out at the end of the journey.
 */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { INVENTOR_CH2_LEVEL } from '../scrollers/invention-fair.ts';
import { DANCE_STAGE_SCENES } from './invention-fair/dance-stage.ts';
import { ENTRANCE_SCENES } from './invention-fair/entrance.ts';
import { GAME_STAND_SCENES } from './invention-fair/game-stands.ts';
import { GEAR_MACHINE_SCENES } from './invention-fair/gear-machine.ts';

export const INVENTOR_CH2_SCENES: readonly StoryScene[] = [
  ...ENTRANCE_SCENES,
  ...GAME_STAND_SCENES,
  ...DANCE_STAGE_SCENES,
  ...GEAR_MACHINE_SCENES,
];

export const INVENTOR_CH2_SECTIONS: readonly StorySection[] = [
  {
    startId: 'inv2-intro',
    title: makeText('ورود به نمایشگاه', 'Into the fair'),
    emoji: '🎟️',
    themeColor: '#9a3412',
    accentColor: '#fb923c',
  },
  {
    startId: 'inv2-g04',
    title: makeText('غرفه‌های بازی', 'The game stands'),
    emoji: '🎡',
    themeColor: '#6b21a8',
    accentColor: '#e879f9',
  },
  {
    startId: 'inv2-g07',
    title: makeText('نقشه‌های رنگی', 'Colour blueprints'),
    emoji: '🎨',
    themeColor: '#0e7490',
    accentColor: '#22d3ee',
  },
  {
    startId: 'inv2-g10',
    title: makeText('چرخ‌دنده‌ی طلایی', 'The Golden Gear'),
    emoji: '🏆',
    themeColor: '#854d0e',
    accentColor: '#facc15',
  },
];

export const INVENTOR_CH2: StoryChapter = {
  id: 'ch2',
  title: makeText('نمایشگاهِ اختراعات', 'The Invention Fair'),
  blurb: makeText(
    'چرخ‌دنده‌ی طلایی، قلبِ تازه‌ی کارخانه‌ست — ولی دکتر پیچ غرفه‌ها رو خراب می‌کنه',
    "The Golden Gear is the factory's new heart — but Dr. Screw is wrecking the stands",
  ),
  emoji: '🎪',
  level: INVENTOR_CH2_LEVEL,
};
