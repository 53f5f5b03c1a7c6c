import { lowerLatin } from '../../engine/program-words.ts';
import {
  assignedCount,
  type ConsoleReply,
  normalizeConsoleText,
  printedWord,
} from '../../gamekit/console-text.ts';
import { type BilingualText, type Lang, makeText } from '../../kit/text.ts';
import type { ArenaBossConfig, ArenaFinale } from './bosses.ts';
import { FIRST_BULLETS, MOST_BULLETS, SHIELD_HITS } from './rules.ts';
import type { ArenaState } from './state.ts';

/** What can be typed in an arena: gear while the boss fights, and the answer it waits for. */

const BULLET_WORDS = ['bullet', 'bullets', 'tir', 'تیر'];
const GUN_WORDS = ['gun', 'تفنگ', 'fire', 'شلیک', 'آتش', 'اتش'];
const SHIELD_WORDS = ['shield', 'سپر'];
const JUMP_WORDS = ['jump', 'بپر', 'پرش'];
const GUN_COMMAND = 'print("gun")';

const KIND_REPLY = makeText('💛 چه حرفِ قشنگی!', '💛 What a kind thing to say!');

const TEXTS = {
  loaded: (count: number) =>
    makeText(`🔸 خشاب پر شد: ${count} تیر!`, `🔸 Loaded: ${count} bullets!`),
  loadedWithoutGun: (count: number) =>
    makeText(
      `🔸 ${count} تیر آماده‌ست — حالا تفنگ رو بیار: print("gun")`,
      `🔸 ${count} bullets ready — now get the gun: print("gun")`,
    ),
  jump: makeText('✅ پرش باز شد! (Space / پرش)', '✅ Jump unlocked! (Space / JUMP)'),
  gun: (count: number) =>
    makeText(
      `🔫 تفنگ اومد تو دستت! ${count} تیر داری — با «bullet = 40» بیشترش کن.`,
      `🔫 The blaster is in your hand! ${count} bullets — top up with "bullet = 40".`,
    ),
  shieldUp: makeText('🛡 سپرت هنوز سرِ جاشه!', '🛡 Your shield is still up!'),
  shield: makeText('🛡 سپر روشن شد — 3 تا ضربه رو می‌گیره!', '🛡 Shield up — it absorbs 3 hits!'),
  unknownWord: (word: string) =>
    makeText(
      `«${word}» رو نشناختم. کلمه‌ها: gun ، shield ، jump`,
      `Unknown word "${word}". Try: gun, shield, jump`,
    ),
  unclear: makeText(
    'دستور رو نفهمیدم! مثلا: print("gun") یا bullet = 40',
    'Could not parse! Try: print("gun") or bullet = 40',
  ),
  plates: (done: number, count: number) =>
    makeText(
      `🔧 ${done} از ${count} قطعه باز شد — بقیه‌ش هم!`,
      `🔧 ${done} of ${count} plates off — keep going!`,
    ),
  unkind: (word: string, [fa, en]: ArenaFinale['word']) =>
    makeText(
      `«${word}» مهربون نبود… امتحان کن: print("${fa}")`,
      `"${word}" wasn’t very kind… try: print("${en}")`,
    ),
};

const normalized = (text: string): string => lowerLatin(normalizeConsoleText(text));

/** The command that answers a boss, or the gun's command if the boss asks for nothing. */
export function finaleCommand({ finale }: ArenaBossConfig, lang: Lang): string {
  if (!finale) return GUN_COMMAND;
  const answer = finale.word[lang === 'fa' ? 0 : 1];
  return (finale.mode ?? 'word') === 'word' ? `print("${answer}")` : answer;
}

type Answer = readonly [reply: BilingualText, ok: boolean];

export function runArenaCommand(
  typed: string,
  state: ArenaState,
  lang: Lang,
  config: ArenaBossConfig,
): ConsoleReply {
  const line = normalized(typed);
  const [reply, ok] =
    config.finale && state.finale === 'waiting'
      ? answerBoss(line, state, config, config.finale)
      : callGear(line, state);
  return { text: reply[lang], ok };
}

const VARIABLE = /^(?:lights?|چراغ|چراغ ?ها) ?= ?[1-9]$/;
const UNSCREW = '(?:unscrew|باز[_ ]کن) ?(?:\\( ?\\))?';
const UNSCREW_ONCE = new RegExp(`^${UNSCREW}$`);
const UNSCREW_LOOP = new RegExp(
  `^(?:repeat|تکرار) ?\\(? ?(\\d{1,2}) ?\\)? ?\\{ ?${UNSCREW} ?;? ?\\}$`,
);

function answerBoss(
  line: string,
  state: ArenaState,
  config: ArenaBossConfig,
  finale: ArenaFinale,
): Answer {
  const { mode = 'word', word, count = 3, miss } = finale;
  const accept = (): Answer => {
    state.finale = 'done';
    state.endT = 0;
    return [finale.reply ?? KIND_REPLY, true];
  };
  const said = printedWord(line);
  if (mode === 'variable' && VARIABLE.test(line)) return accept();
  if (mode === 'unscrew') {
    const times = UNSCREW_ONCE.test(line) ? 1 : Number(UNSCREW_LOOP.exec(line)?.[1] ?? 0);
    if (times > 0) {
      unscrew(state, Math.min(count, state.unscrewed + times));
      return state.unscrewed === count ? accept() : [TEXTS.plates(state.unscrewed, count), true];
    }
  }
  if (mode === 'word' && said !== undefined && word.map(normalized).includes(said)) return accept();

  if (miss) return [miss, false];
  if (mode === 'word' && said !== undefined) return [TEXTS.unkind(said, word), false];
  const [fa, en] = [finaleCommand(config, 'fa'), finaleCommand(config, 'en')];
  return [makeText(`امتحان کن: ${fa}`, `Try: ${en}`), false];
}

/** The plates fly off one after another. */
function unscrew(state: ArenaState, upTo: number): void {
  for (let plate = state.unscrewed; plate < upTo; plate++) {
    state.popT[plate] = 0.001 - 0.25 * (plate - state.unscrewed);
  }
  state.unscrewed = upTo;
}

function callGear(line: string, state: ArenaState): Answer {
  const bullets = assignedCount(line, BULLET_WORDS);
  if (bullets !== undefined) {
    state.ammo = Math.min(MOST_BULLETS, bullets);
    return [TEXTS[state.hasGun ? 'loaded' : 'loadedWithoutGun'](state.ammo), true];
  }
  const word = printedWord(line);
  if (word === undefined) return [TEXTS.unclear, false];
  if (JUMP_WORDS.includes(word)) {
    state.canJump = true;
    return [TEXTS.jump, true];
  }
  if (GUN_WORDS.includes(word)) {
    state.hasGun = true;
    state.ammo ||= FIRST_BULLETS;
    return [TEXTS.gun(state.ammo), true];
  }
  if (!SHIELD_WORDS.includes(word)) return [TEXTS.unknownWord(word), false];
  if (state.shield > 0) return [TEXTS.shieldUp, true];
  state.shield = SHIELD_HITS;
  return [TEXTS.shield, true];
}
