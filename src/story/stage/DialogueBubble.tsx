import type { KeyboardEvent } from 'react';
import { SPEAKER_SIDES, SPEAKERS } from '../../content/story/speakers.ts';
import type { DialogueLine } from '../../content/story/story.ts';
import { type Lang, textWithCode } from '../../kit/text.ts';
import { SpeakerPortrait } from '../portraits/SpeakerPortrait.tsx';

const TEXTS = {
  more: { fa: 'ادامه…', en: 'Continue…' },
  last: { fa: 'کلیک کن برای ادامه', en: 'Click to continue' },
};

interface Props {
  line: DialogueLine;
  onClick: () => void;
  isLast: boolean;
  lang: Lang;
}

/** What is being said, and who says it. */
export function DialogueBubble({ line, onClick, isLast, lang }: Props) {
  const speaker = SPEAKERS[line.speaker];
  const onKey = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    event.stopPropagation();
    // A held key must not skip through the whole scene.
    if (!event.repeat) onClick();
  };
  return (
    // biome-ignore lint/a11y/useSemanticElements: a button would take a held key for many presses
    <div role="button" tabIndex={0} className="talk" onClick={onClick} onKeyDown={onKey}>
      {/* A speaker who goes on with the same words doesn't make another entrance. */}
      <div key={`${line.speaker}-${line.fa.slice(0, 12)}`} className="line">
        <SpeakerPortrait
          speaker={line.speaker}
          size={72}
          beat={line.beat}
          entering
          side={SPEAKER_SIDES[line.speaker]}
          active
        />
        <div className="words">
          <p className={`who ${speaker.color}`}>
            <span aria-hidden="true">{speaker.emoji}</span> <span>{speaker[lang]}</span>
          </p>
          <p className="text" aria-live="polite">
            {textWithCode(line, lang)}
          </p>
          <p className="on">
            <span aria-hidden="true" className="inline-block rtl:-scale-x-100">
              ▸
            </span>{' '}
            {(isLast ? TEXTS.last : TEXTS.more)[lang]}
          </p>
        </div>
      </div>
    </div>
  );
}
