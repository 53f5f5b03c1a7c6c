import { lowerLatin } from '../../engine/program-words.ts';
import {
  assignedCount,
  type ConsoleReply,
  normalizeConsoleText,
  printedWord,
} from '../../gamekit/console-text.ts';
import { type BilingualText, type Lang, makeText } from '../../kit/text.ts';
import { hasKnives, type RunnerLevelConfig, runnerMode } from './level-record.ts';
import {
  BIG_TANK_SECONDS,
  CALL_REACH,
  FIRST_BULLETS,
  FIRST_KNIVES,
  FRIEND_SECONDS,
  MOST_BULLETS,
  MOST_KNIVES,
  TURBO_SECONDS,
  TURBO_WAIT_SECONDS,
} from './rules.ts';
import type { RunnerState } from './state.ts';

/** What can be typed on a run: gear is called by its name. */

type Answer = readonly [reply: BilingualText, ok: boolean];

const yes = (fa: string, en: string): Answer => [makeText(fa, en), true];
const no = (fa: string, en: string): Answer => [makeText(fa, en), false];

/** The word for the gear that this way of moving needs first. */
export const firstGear = (cfg: RunnerLevelConfig): 'fins' | 'jetpack' | 'jump' => {
  const mode = runnerMode(cfg);
  return mode === 'swim' ? 'fins' : mode === 'jetpack' ? 'jetpack' : 'jump';
};

function wordsOf(cfg: RunnerLevelConfig): readonly string[] {
  if (cfg.own) return cfg.own.gear;
  const mode = runnerMode(cfg);
  return [
    firstGear(cfg),
    'gun',
    'friend',
    ...(hasKnives(cfg) ? ['knife'] : []),
    ...(cfg.gate ? ['open'] : []),
    ...(mode === 'drive' ? ['turbo'] : []),
    ...(mode === 'jetpack' ? ['fuel'] : []),
  ];
}

export function runRunnerCommand(
  typed: string,
  g: RunnerState,
  lang: Lang,
  cfg: RunnerLevelConfig,
): ConsoleReply {
  const [reply, ok] = answer(lowerLatin(normalizeConsoleText(typed)), g, cfg);
  return { text: reply[lang], ok };
}

function answer(line: string, g: RunnerState, cfg: RunnerLevelConfig): Answer {
  const bullets = assignedCount(line, ['bullet', 'bullets', 'tir', 'تیر']);
  if (bullets !== undefined) return loadBullets(bullets, g);
  const knives = assignedCount(line, ['knife', 'knives', 'چاقو', 'چاقوها']);
  if (knives !== undefined && !cfg.own) return loadKnives(knives, g, cfg);

  const word = printedWord(line);
  if (word === undefined) {
    return no(
      'دستور رو نفهمیدم! مثلا: print("jump") یا bullet = 40',
      'Could not parse! Try: print("jump") or bullet = 40',
    );
  }
  const isJetLevel = runnerMode(cfg) === 'jetpack';
  const called = GEAR.find(
    ({ words, jetWords = [] }) =>
      (!cfg.own || cfg.own.gear.includes(words[0]!)) &&
      (words.includes(word) || (isJetLevel && jetWords.includes(word))),
  );
  if (called) return called.call(g, cfg);
  const known = wordsOf(cfg);
  return no(
    `«${word}» رو نشناختم. کلمه‌ها: ${known.join(' ، ')}`,
    `Unknown word "${word}". Try: ${known.join(', ')}`,
  );
}

function loadBullets(count: number, g: RunnerState): Answer {
  g.ammo = Math.min(MOST_BULLETS, count);
  return g.hasGun
    ? yes(`🔸 خشاب پر شد: ${g.ammo} تیر!`, `🔸 Loaded: ${g.ammo} bullets!`)
    : yes(
        `🔸 ${g.ammo} تیر آماده‌ست — حالا تفنگ رو بیار: print("gun")`,
        `🔸 ${g.ammo} bullets ready — now get the gun: print("gun")`,
      );
}

const NO_KNIVES = no(
  '❗ تو این مرحله چاقو نداریم — از تفنگ استفاده کن!',
  '❗ No knives on this level — use the gun!',
);

function loadKnives(count: number, g: RunnerState, cfg: RunnerLevelConfig): Answer {
  if (!hasKnives(cfg)) return NO_KNIVES;
  g.knives = Math.min(MOST_KNIVES, count);
  return g.hasKnife
    ? yes(`🔪 ${g.knives} تا چاقو تو کیفته!`, `🔪 ${g.knives} knives in your pouch!`)
    : yes(
        `🔪 ${g.knives} چاقو آماده‌ست — حالا کیفِ چاقو رو بیار: print("knife")`,
        `🔪 ${g.knives} knives ready — now get the pouch: print("knife")`,
      );
}

interface Gear {
  readonly words: readonly string[];
  /** More words for it where there is a jetpack. */
  readonly jetWords?: readonly string[];
  readonly call: (g: RunnerState, cfg: RunnerLevelConfig) => Answer;
}

const JUMP_WORDS = ['jump', 'بپر', 'پرش'];

/** The first that has the word answers. */
const GEAR: readonly Gear[] = [
  {
    words: ['jetpack', 'jet', 'جت پک', 'جتپک', 'جت'],
    jetWords: JUMP_WORDS,
    call: (g, cfg) => {
      if (runnerMode(cfg) !== 'jetpack') {
        return no('جت‌پک فقط رو ماه کار می‌کنه! 😄', 'The jetpack only works on the moon! 😄');
      }
      if (g.canJump) {
        return yes('جت‌پک که رو پشتته! 🚀', 'The jetpack is already on your back! 🚀');
      }
      g.canJump = true;
      return yes(
        '🚀 جت‌پک بسته شد! Space رو نگه دار تا بالا بری — سوخت رو ماه پر می‌شه.',
        '🚀 Jetpack strapped on! Hold Space to fly up — fuel refills on the ground.',
      );
    },
  },
  {
    words: JUMP_WORDS,
    call: (g, cfg) => {
      if (runnerMode(cfg) === 'swim') {
        return no(
          'زیرِ آب پریدن نداریم! 😄 با ▲▼ شنا کن — برای تندتر: print("fins")',
          'No jumping underwater! 😄 Swim with ▲▼ — to go faster: print("fins")',
        );
      }
      if (g.canJump) {
        return yes('فنرها که پاته! ⤒', 'The springs are already on your boots! ⤒');
      }
      g.canJump = true;
      return yes(
        '✅ فنرها رسیدن — حالا خیلی بلندتر می‌پری! (Space / ⤒)',
        '✅ Springs delivered — now you jump MUCH higher! (Space / ⤒)',
      );
    },
  },
  {
    words: ['fins', 'fin', 'باله', 'باله ها'],
    call: (g, cfg) => {
      if (runnerMode(cfg) !== 'swim') {
        return no('باله فقط زیرِ آب به درد می‌خوره! 😄', 'Fins only help underwater! 😄');
      }
      if (g.hasFins) return yes('باله‌ها که پاته! 🐬', 'You already have the fins on! 🐬');
      g.hasFins = true;
      return yes(
        '🐬 باله‌ها رو پوشیدی! حالا ۱٫۶ برابر تندتر بالا و پایین می‌ری.',
        '🐬 Fins on! You now swim up and down ×1.6 faster.',
      );
    },
  },
  {
    words: ['fuel', 'سوخت', 'بنزین'],
    call: (g, cfg) => {
      if (runnerMode(cfg) !== 'jetpack') {
        return no('سوخت فقط برای جت‌پکه! 😄', 'Fuel is only for the jetpack! 😄');
      }
      if (g.fuelBoosted) {
        return yes('باکِ سوخت همین الانشم دو برابره! ⛽', 'The tank is already doubled! ⛽');
      }
      Object.assign(g, { fuelBoosted: true, fuelMax: BIG_TANK_SECONDS, fuel: BIG_TANK_SECONDS });
      return yes(
        `⛽ باکِ بزرگ‌تر! حالا ${BIG_TANK_SECONDS} ثانیه سوخت داری.`,
        `⛽ Bigger tank! You now have ${BIG_TANK_SECONDS}s of fuel.`,
      );
    },
  },
  {
    words: ['gun', 'تفنگ', 'fire', 'شلیک', 'آتش', 'اتش'],
    call: (g, { own }) => {
      g.hasGun = true;
      g.ammo ||= FIRST_BULLETS;
      if (own) return [own.replies.gun(g.ammo), true];
      return yes(
        `🔫 تفنگ اومد تو دستت! ${g.ammo} تیر داری — با «bullet = 40» بیشترش کن.`,
        `🔫 The blaster is in your hand! ${g.ammo} bullets — top up with "bullet = 40".`,
      );
    },
  },
  {
    words: ['knife', 'dagger', 'چاقو', 'خنجر'],
    call: (g, cfg) => {
      if (!hasKnives(cfg)) return NO_KNIVES;
      g.hasKnife = true;
      g.knives ||= FIRST_KNIVES;
      return yes(
        `🔪 کیفِ چاقوپرتابی رسید! ${g.knives} تا چاقو داری — با «knife = 10» بیشترش کن. (K / 🔪)`,
        `🔪 Throwing knives delivered! ${g.knives} knives — top up with "knife = 10". (K / 🔪)`,
      );
    },
  },
  {
    words: ['open', 'باز', 'بازشو', 'باز شو'],
    call: (g, { gate, own }) => {
      if (!gate) return no('این‌جا دری نیست که باز بشه! 😄', 'There is no gate here to open! 😄');
      if (g.doorOpen) return yes('در که بازه! 😄', 'It is already open! 😄');
      if (Math.abs(g.pz - gate.z) >= CALL_REACH) {
        return no(
          '❗ باید نزدیکِ در باشی تا صداتو بشنوه!',
          '❗ Get closer to the gate so it hears you!',
        );
      }
      g.doorOpen = true;
      if (own) return [own.replies.open, true];
      return yes('🚪 در باز شد!', '🚪 The gate opens!');
    },
  },
  {
    words: ['turbo', 'boost', 'nitro', 'توربو', 'نیترو', 'بوست'],
    call: (g, cfg) => {
      if (runnerMode(cfg) !== 'drive') {
        return no(
          'توربو فقط وقتی سوارِ ماشینی کار می‌کنه! 😄 این‌جا با پای خودت می‌ری.',
          'Turbo only works when you are driving! 😄 Here you go on foot.',
        );
      }
      if (g.turboT > 0) return yes('🚀 توربو همین الان روشنه!', '🚀 Turbo is already on!');
      if (g.turboCd > 0) {
        const wait = Math.ceil(g.turboCd);
        return no(
          `⏳ موتور داغه! ${wait} ثانیه صبر کن تا توربو دوباره آماده شه.`,
          `⏳ Engine is hot! Wait ${wait}s for turbo to recharge.`,
        );
      }
      Object.assign(g, { turboT: TURBO_SECONDS, turboCd: TURBO_WAIT_SECONDS, turboUsed: true });
      return yes(
        `🚀 توربو! ${TURBO_SECONDS} ثانیه با سرعتِ ۱٫۵ برابر — محکم بشین!`,
        `🚀 TURBO! ${TURBO_SECONDS}s at ×1.5 speed — hold on tight!`,
      );
    },
  },
  {
    words: ['friend', 'دوست', 'یار'],
    call: (g, { own }) => {
      Object.assign(g, { friendT: FRIEND_SECONDS, friendX: g.px + 1.8, friendZ: g.pz + 1 });
      if (own) return [own.replies.friend, true];
      return yes(
        `🤝 یه دوست اومد کنارت و کمکت می‌کنه (${FRIEND_SECONDS} ثانیه)!`,
        `🤝 A friend runs beside you and helps (${FRIEND_SECONDS}s)!`,
      );
    },
  },
];
