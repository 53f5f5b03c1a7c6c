import type { LeagueId } from '../../content/leagues/league-id.ts';
import { type BilingualText, makeText } from '../../kit/text.ts';
import { nextRandom } from '../next-random.ts';

/** A question as the card shows it. */
export interface ForestQuestion {
  /** May span several lines; the question itself is the last. */
  readonly q: BilingualText;
  /** How many of its first lines are Python. */
  readonly codeLines: number;
  /** Four, in the order in which they are shown. */
  readonly options: readonly BilingualText[];
  /** The position of the right option. */
  readonly answer: number;
  /** Why the right answer is right; shown after a wrong one. */
  readonly hint: BilingualText;
}

export type Three<Item> = readonly [Item, Item, Item];

/** A question as it is written: the right answer and three slips. */
export interface RawForestQuestion {
  readonly q: BilingualText;
  readonly codeLines?: number;
  readonly ok: BilingualText;
  readonly wrong: Three<BilingualText>;
  readonly hint: BilingualText;
}

export type QuestionGenerator = (seed: number) => RawForestQuestion;

/** The questions of one topic, by league; the seed chooses among the three. */
export type QuestionCell = Readonly<Record<LeagueId, Three<QuestionGenerator>>>;

/** Code, outputs and counted numbers look the same in both languages. */
export const sameText = (text: string): BilingualText => makeText(text, text);

/** A number from `base` to `base + count - 1`. */
export const seededPick = (seed: number, base: number, count: number): number =>
  base + ((7 * seed + 3) % count);

/** What a repeated number gives way to, as distances from it. */
const NEIGHBOURS = [1, -1, 2, -2, 3, 4, 5, 6];

/** Replaces each wrong number that repeats another answer by the nearest free one. */
export function dedupeWrong(raw: RawForestQuestion): RawForestQuestion {
  const seen = new Set([raw.ok.en]);
  const fresh = (answer: BilingualText): BilingualText => {
    if (!seen.has(answer.en)) {
      seen.add(answer.en);
      return answer;
    }
    const number = answer.en.trim() ? Number(answer.en) : Number.NaN;
    if (!Number.isFinite(number)) return answer;
    const free = NEIGHBOURS.map((step) => `${number + step}`).find((text) => !seen.has(text));
    if (free === undefined) return answer;
    seen.add(free);
    return sameText(free);
  };
  const [first, second, third] = raw.wrong;
  return { ...raw, wrong: [fresh(first), fresh(second), fresh(third)] };
}

/** The order in which the four answers stand; 0 is the right one. */
export function shuffleOrder(seed: number): number[] {
  const order = [0, 1, 2, 3];
  let state = (Math.imul(seed, 2654435761) + 12345) >>> 0;
  for (let last = 3; last > 0; last--) {
    state = nextRandom(state);
    const other = state % (last + 1);
    [order[last], order[other]] = [order[other] as number, order[last] as number];
  }
  return order;
}

export function makeQuestion(raw: RawForestQuestion, seed: number): ForestQuestion {
  const { q, codeLines = 0, ok, wrong, hint } = dedupeWrong(raw);
  const answers = [ok, ...wrong];
  const order = shuffleOrder(seed);
  return {
    q,
    codeLines,
    options: order.map((index) => answers[index] as BilingualText),
    answer: order.indexOf(0),
    hint,
  };
}
