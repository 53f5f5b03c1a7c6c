import { type BilingualText, makeText } from '../../kit/text.ts';

interface Speaker {
  readonly name: BilingualText;
  readonly color: string;
}

export const STORY_SPEAKERS = {
  narrator: { name: makeText('راوی', 'Narrator'), color: '#cbd5e1' },
  bexi: { name: makeText('بکسی', 'Bexi'), color: '#67e8f9' },
  pawn: { name: makeText('سربازِ سفید', 'White Soldier'), color: '#fde68a' },
  pawn2: { name: makeText('سربازِ سیاه', 'Black Soldier'), color: '#c4b5fd' },
} as const satisfies Record<string, Speaker>;
