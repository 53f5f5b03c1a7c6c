import { formatCount } from '../../kit/digits.ts';
import type { Lang } from '../../kit/text.ts';
import { NextButton } from '../NextButton.tsx';

const TEXTS = {
  quiz: { fa: 'سؤال داستانی', en: 'Story question' },
  code: { fa: 'مرحله‌ی کدی', en: 'Code level' },
  level: { fa: 'مرحله', en: 'Level' },
  start: { fa: 'شروع', en: 'Start' },
};

interface Props {
  missionNumber: number;
  title: string;
  kind: 'quiz' | 'code';
  goalText?: string;
  lang: Lang;
  onStart: () => void;
}

/** Announces a task before it begins. */
export const MissionBanner = (props: Props) => {
  const { missionNumber, title, kind, goalText, lang, onStart } = props;
  return (
    <div className="briefing">
      <section className="mission">
        <p className="kind">{TEXTS[kind][lang]}</p>
        <p className="number">
          {TEXTS.level[lang]} <span>{formatCount(missionNumber, lang)}</span>
        </p>
        <h2>{title}</h2>
        {goalText && <p className="aim">🎯 {goalText}</p>}
        <NextButton onClick={onStart}>🎮 {TEXTS.start[lang]}</NextButton>
      </section>
    </div>
  );
};
