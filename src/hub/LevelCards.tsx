import { toPersianDigits } from '../kit/digits.ts';
import { useI18n } from '../kit/i18n.tsx';
import { currentLevel } from './current-level.ts';
import { LEVEL_CARDS } from './hub-cards.ts';
import type { HubPageProps } from './hub-props.ts';
import { PictureCard } from './PictureCard.tsx';

const TEXTS = {
  exploreLessons: { fa: 'دیدن درس‌ها', en: 'Explore lessons' },
  enterLaboratory: { fa: 'ورود به آزمایشگاه', en: 'Enter laboratory' },
};

/** The dark colour of each card, from the first level on. */
const TONES = [
  'var(--color-amber-700)',
  'var(--color-purple-700)',
  'var(--color-teal-700)',
  'var(--color-indigo-700)',
];

interface Props extends Pick<HubPageProps, 'onLevel'> {
  /** Makes the child's level the page's main action. */
  isMain?: boolean;
}

/** The levels from the first steps to the open laboratory. */
export function LevelCards({ onLevel, isMain = false }: Props) {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  const main = isMain && currentLevel();
  return (
    <div className="hub-shelf">
      {LEVEL_CARDS.map(({ id, emoji, name, age, tag, desc }, index) => {
        const number = index + 1;
        return (
          <PictureCard
            key={id}
            picture={`illustrations/level-${id}.svg`}
            tone={TONES[index]}
            badge={
              <p className="flex w-full items-center justify-between gap-2 font-semibold sm:absolute sm:inset-x-3 sm:top-3 sm:w-auto">
                <span className="leading-tight sm:rounded-2xl sm:bg-white/90 sm:px-3 sm:py-1.5">
                  {age[lang]}
                </span>
                <span className="grid size-9 place-items-center rounded-full bg-(--tone) text-lg font-extrabold text-white">
                  {fa ? toPersianDigits(number) : number}
                </span>
              </p>
            }
            kicker={
              <p className="flex items-center gap-2 leading-snug font-semibold text-(--tone)">
                <span aria-hidden="true" className="text-3xl">
                  {emoji}
                </span>
                {tag[lang]}
              </p>
            }
            title={name[lang]}
            text={desc[lang]}
            action={(id === 'advanced' ? TEXTS.enterLaboratory : TEXTS.exploreLessons)[lang]}
            isMain={id === main}
            onOpen={() => onLevel(id)}
          />
        );
      })}
    </div>
  );
}
