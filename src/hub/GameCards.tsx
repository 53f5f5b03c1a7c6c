import { useI18n } from '../kit/i18n.tsx';
import { GAME_CARDS, STORY_CARDS } from './hub-cards.ts';
import type { HubPageProps } from './hub-props.ts';
import { PictureCard } from './PictureCard.tsx';

/** The second chapter has no game card of its own, but looks like the first. */
const SECOND_CHAPTER = {
  ...STORY_CARDS.find(({ id }) => id === 'bexi-ch2')!,
  cls: 'game-story',
  img: 'illustrations/home-bexi-stories.png',
} as const;

interface Props extends Pick<HubPageProps, 'isOpen' | 'onStory'> {
  withSecondChapter?: boolean;
}

/** The games and stories that there are. */
export function GameCards({ isOpen, onStory, withSecondChapter = false }: Props) {
  const { lang } = useI18n();
  const cards = withSecondChapter ? [...GAME_CARDS, SECOND_CHAPTER] : GAME_CARDS;
  return (
    <div className="hub-shelf">
      {cards
        .filter(({ id }) => isOpen(id))
        .map(({ id, cls, img, tag, title, desc }, index) => (
          <PictureCard
            key={id}
            picture={img}
            tone={cls}
            badge={
              <p className="font-bold sm:absolute sm:start-3 sm:top-3 sm:rounded-full sm:bg-white/90 sm:px-3 sm:py-1">
                {tag[lang]}
              </p>
            }
            title={title[lang]}
            text={desc[lang]}
            action={lang === 'fa' ? 'بزن بریم' : 'Play'}
            isMain={withSecondChapter && index === 0}
            onOpen={() => onStory(id)}
          />
        ))}
    </div>
  );
}
