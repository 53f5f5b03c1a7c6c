import type { LeagueId } from '../../content/leagues/league-id.ts';
import { toPersianDigits } from '../../kit/digits.ts';
import { type BilingualText, makeText } from '../../kit/text.ts';
import { codeText } from '../code-text.ts';
import {
  type QuestionCell,
  type QuestionGenerator,
  type RawForestQuestion,
  sameText,
  type Three,
} from './question.ts';

/**
 * Persian and English, with backticks round code. A single text is code or what it prints, and
 * looks the same in both languages. A number isn't code, so Persian writes it with its own digits.
 */
type Words = readonly [fa: string, en: string] | string | number;

interface WrittenQuestion {
  /** Python above the question, line by line; a line with a Persian word has two versions. */
  readonly code?: readonly (string | readonly [fa: string, en: string])[];
  /** Without it, the question is what the code prints. */
  readonly q?: Words;
  readonly ok: Words;
  readonly wrong: Three<Words>;
  readonly hint: Words;
}

/** A question that never changes, or one that the seed fills in. */
type CellEntry = WrittenQuestion | ((seed: number) => WrittenQuestion);

const WHAT_IS_PRINTED: Words = ['چی چاپ می‌شه؟', 'What does it print?'];

/** A text takes its direction from its first letter, so Persian beginning with code needs this. */
const RIGHT_TO_LEFT = '\u200f';
const BEGINS_WITH_CODE = /^[^\p{L}]*[a-z].*\p{Script=Arabic}/isu;

function toText(words: Words): BilingualText {
  if (typeof words === 'string') return sameText(words);
  if (typeof words === 'number') return makeText(toPersianDigits(words), `${words}`);
  const { fa, en } = codeText(...words);
  return makeText(BEGINS_WITH_CODE.test(fa) ? RIGHT_TO_LEFT + fa : fa, en);
}

function toRaw({ code = [], q, ok, wrong, hint }: WrittenQuestion): RawForestQuestion {
  const lines = code.map((line) => (typeof line === 'string' ? sameText(line) : makeText(...line)));
  const prompt = [...lines, toText(q ?? WHAT_IS_PRINTED)];
  const [first, second, third] = wrong;
  return {
    q: makeText(prompt.map(({ fa }) => fa).join('\n'), prompt.map(({ en }) => en).join('\n')),
    codeLines: code.length,
    ok: toText(ok),
    wrong: [toText(first), toText(second), toText(third)],
    hint: toText(hint),
  };
}

function toGenerator(entry: CellEntry): QuestionGenerator {
  if (typeof entry === 'function') return (seed) => toRaw(entry(seed));
  const raw = toRaw(entry);
  return () => raw;
}

/** Reads a table of written questions: three for each league, asked in turn. */
export function makeCell(table: Readonly<Record<LeagueId, Three<CellEntry>>>): QuestionCell {
  const toGenerators = ([first, second, third]: Three<CellEntry>): Three<QuestionGenerator> => [
    toGenerator(first),
    toGenerator(second),
    toGenerator(third),
  ];
  return {
    league1: toGenerators(table.league1),
    league2: toGenerators(table.league2),
    league3: toGenerators(table.league3),
    league4: toGenerators(table.league4),
  };
}
