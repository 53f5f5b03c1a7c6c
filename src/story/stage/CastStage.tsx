import type { SpeakerId } from '../../content/story/speakers.ts';
import type { DialogueBeat } from '../../content/story/story.ts';
import { SpeakerPortrait } from '../portraits/SpeakerPortrait.tsx';

interface Props {
  speaker: SpeakerId;
  beat?: DialogueBeat;
}

/** Bexi and the character who speaks with her. The narrator is never seen here. */
export function CastStage({ speaker, beat }: Props) {
  const isBexi = speaker === 'bexi';
  return (
    <div aria-hidden="true" className="cast">
      {!['bexi', 'narrator', 'didirud'].includes(speaker) && (
        <div key={speaker} className="from-left">
          <SpeakerPortrait speaker={speaker} size={92} beat={beat} side="left" />
        </div>
      )}
      <div key="bexi" className="from-right">
        <SpeakerPortrait
          speaker="bexi"
          size={120}
          beat={isBexi ? beat : 'pause'}
          side="right"
          active={isBexi}
        />
      </div>
      {speaker === 'didirud' && (
        <div key="didirud" className="popping">
          <SpeakerPortrait speaker="didirud" size={88} beat={beat} side="center" active />
        </div>
      )}
    </div>
  );
}
