import type { ReactNode } from 'react';
import type { BilingualText } from '../kit/text.ts';
import type { LookDraft, Looks } from './look-draft.ts';
import type { Question } from './question.ts';
import type { RewardLocks } from './reward-locks.ts';
import type { BoardName } from './use-board-name.ts';

export type TabId = 'extras' | 'body' | 'robot' | 'map' | 'editor';

/** What every section of the customizer may show and change. */
export interface SectionProps extends Looks {
  draft: LookDraft;
  locks: RewardLocks;
  board: BoardName;
  onTab: (tab: TabId) => void;
  ask: (question: Question) => void;
}

/** The sections that can be opened directly. */
export type SectionId =
  | 'name'
  | 'face'
  | 'photo'
  | 'tint'
  | 'celebration'
  | 'message'
  | 'sound'
  | 'music'
  | 'trail'
  | 'palette'
  | 'blocks'
  | 'frame'
  | 'flair';

/** One heading of a tab and what stands under it. */
export interface Section {
  readonly id?: SectionId;
  /** An emoji, by which a child finds it. */
  readonly sign: string;
  /** Replaces it in the row of signs, where another heading has the same emoji. */
  readonly jumpSign?: string;
  readonly title: BilingualText;
  readonly show: (props: SectionProps) => ReactNode;
}
