import type { SpeakerId, StageSide } from '../../content/story/speakers.ts';
import type { DialogueBeat } from '../../content/story/story.ts';
import { SPEAKER_PORTRAITS } from './speaker-portraits.tsx';
import './portraits.css';

interface Props {
  speaker: SpeakerId;
  size?: number;
  beat?: DialogueBeat;
  /** Comes onto the stage, from its side. */
  entering?: boolean;
  side?: StageSide;
  /** Is speaking. */
  active?: boolean;
}

/** A character of the stories in a round frame, moving to suit their mood. */
export function SpeakerPortrait({ speaker, size = 80, beat, entering, side, active }: Props) {
  const Drawing = SPEAKER_PORTRAITS[speaker];
  return (
    <svg
      aria-hidden="true"
      viewBox="-50 -50 100 100"
      data-beat={beat ?? 'calm'}
      data-enters={entering ? (side ?? 'left') : undefined}
      className={`portrait ${active ? 'speaks' : ''}`}
      style={{ width: size, height: size }}
    >
      {Drawing && <Drawing />}
    </svg>
  );
}
