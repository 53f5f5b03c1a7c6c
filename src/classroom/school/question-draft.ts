import type { NewClassQuestion } from '../../account/class-calls.ts';

/** A question that a teacher is writing. */
export interface QuestionDraft {
  readonly text: string;
  readonly kind: 'choice' | 'free';
  readonly options: readonly string[];
  /** The index of the option marked right. */
  readonly right: number;
}

export const MOST_OPTIONS = 4;
export const FEWEST_OPTIONS = 2;

export const EMPTY_DRAFT: QuestionDraft = { text: '', kind: 'choice', options: ['', ''], right: 0 };

/** Removes an option. The mark stays at the option that had it, or goes to its neighbour. */
export const removeOption = (draft: QuestionDraft, index: number): QuestionDraft => ({
  ...draft,
  options: draft.options.filter((_, other) => other !== index),
  right: draft.right >= index && draft.right > 0 ? draft.right - 1 : draft.right,
});

/** The question to send; nothing while the draft is incomplete. */
export function finishedQuestion({
  text,
  kind,
  options,
  right,
}: QuestionDraft): NewClassQuestion | undefined {
  const question = text.trim();
  if (!question) return undefined;
  if (kind === 'free') return { text: question, options: [], correct: null };
  const texts = options.map((option) => option.trim());
  const written = texts.filter(Boolean);
  if (written.length < FEWEST_OPTIONS || !texts[right]) return undefined;
  // Empty options before the right one don't count.
  return {
    text: question,
    options: written,
    correct: texts.slice(0, right).filter(Boolean).length,
  };
}
