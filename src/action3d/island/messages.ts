import { toPersianDigits } from '../../kit/digits.ts';
import { type BilingualText, makeText } from '../../kit/text.ts';
import { itemKindColor } from './code-line-colors.ts';
import { GEM_LINE } from './code-lines.ts';
import type { IslandEvent } from './state.ts';

/** What the island tells the child. */
export interface IslandMessage {
  /** The line of code it is about, always written from the left. */
  readonly code?: string;
  readonly text: BilingualText;
  readonly color: string;
  readonly showsMs: number;
  /** Seconds of the island for which the same message isn't told again. */
  readonly pause?: number;
}

const AMBER = '#f59e0b';
const CYAN = '#22d3ee';
const BLUE = '#38bdf8';
const GREEN = '#4ade80';

function messageOf(event: IslandEvent): IslandMessage {
  switch (event.kind) {
    case 'pickup': {
      const { code, meaning } = event.item;
      return { code, text: meaning, color: itemKindColor(event.item), showsMs: 4200 };
    }
    case 'clamOpen':
      return {
        text: makeText(
          event.gem ? '🐚 صدف باز شد — یه چیزی توشه!' : '🐚 صدف باز شد — یه خط کد توشه!',
          '🐚 The clam opened!',
        ),
        color: '#f472b6',
        showsMs: 2200,
      };
    case 'crabDown':
      return {
        code: GEM_LINE,
        text: makeText('خرچنگ چپه شد — یه جواهر!', 'Crab flipped — a gem!'),
        color: BLUE,
        showsMs: 2600,
      };
    case 'boulderHit':
      return {
        text: makeText(
          `🪨 ترک خورد! ${toPersianDigits(event.hp)} تیر دیگه`,
          `🪨 Cracked! ${event.hp} more`,
        ),
        color: AMBER,
        showsMs: 1500,
      };
    case 'boulderCrack':
      return {
        text: makeText(
          '🪨 صخره شکست — کپسول افتاد پایین!',
          '🪨 The boulder broke — the capsule dropped!',
        ),
        color: CYAN,
        showsMs: 3000,
      };
    case 'gateOpen':
      return {
        text: makeText('🚪 دروازه‌ی جنگل باز شد (به‌زودی)', '🚪 The jungle gate is open (soon)'),
        color: GREEN,
        showsMs: 3500,
      };
    case 'gateLocked':
      return {
        code: 'dar == false',
        text: makeText(
          'دروازه بسته‌ست — یه جایی تو ساحل «dar = true» افتاده',
          'The gate is shut — find «dar = true» on the beach',
        ),
        color: GREEN,
        showsMs: 3200,
        pause: 3,
      };
    case 'arrowsBack':
      return {
        code: 'tir == 0',
        text: makeText(
          'تیرهات تموم شد. کریستالِ «tir = 10» دوباره سرِ جاشه',
          'Your arrows are gone. The «tir = 10» crystal is back in its place',
        ),
        color: AMBER,
        showsMs: 3200,
      };
    case 'noArrows':
      return {
        code: 'tir == 0',
        text: event.hasTargets
          ? makeText(
              'تیر نداری! کریستالِ «tir = 10» رو پیدا کن',
              'No arrows! Find the «tir = 10» crystal',
            )
          : makeText(
              'تیر نداری، ولی دیگه چیزی هم برای زدن نمونده!',
              'No arrows, but nothing is left to shoot either!',
            ),
        color: AMBER,
        showsMs: 3200,
        pause: 2.5,
      };
    case 'noJump':
      return {
        code: 'jump()  ← نداری',
        text: makeText(
          'هنوز پرش نداری — کپسولِ jump() بالای صخره‌ست، با تیر بشکنش',
          'No jump yet — the jump() capsule is on the boulder; shoot it',
        ),
        color: CYAN,
        showsMs: 3200,
        pause: 2.5,
      };
    case 'hurt':
      return {
        text: makeText('🦀 آخ! خرچنگ‌ها رو با تیر بزن', '🦀 Ouch! Shoot the crabs'),
        color: '#ef4444',
        showsMs: 1800,
        pause: 1.5,
      };
    case 'edge':
      return {
        text: makeText('🌊 دریا عمیقه!', '🌊 Deep water!'),
        color: BLUE,
        showsMs: 1500,
        pause: 3,
      };
  }
}

/** Leaves out what was told a moment ago. */
export function messageFilter() {
  const toldAt = new Map<IslandEvent['kind'], number>();
  return (events: readonly IslandEvent[], time: number): IslandMessage[] =>
    events.flatMap((event) => {
      const message = messageOf(event);
      const { pause = 0 } = message;
      const age = time - (toldAt.get(event.kind) ?? Number.NEGATIVE_INFINITY);
      // Below 0 it was told on another child's visit, before this one began.
      if (age >= 0 && age < pause) return [];
      toldAt.set(event.kind, time);
      return [message];
    });
}
