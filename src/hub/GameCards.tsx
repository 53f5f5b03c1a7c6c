import { useI18n } from '../kit/i18n.tsx';
import { GAME_CARDS, SEQUEL_CARDS } from './games.ts';
import type { HubPageProps } from './hub-props.ts';
import { PictureCard } from './PictureCard.tsx';

const PLAY = { fa: 'بزن بریم', en: 'Play' };

interface Props extends Pick<HubPageProps, 'onStory'> {
  withSequels?: boolean;
}

/** The cards of all games and stories. */
export function GameCards({ onStory, withSequels = false }: Props) {
  const { lang } = useI18n();
  const cards = withSequels ? [...GAME_CARDS, ...SEQUEL_CARDS] : GAME_CARDS;
  return (
    <div className="hub-shelf hub-games">
      {cards.map(({ id, tone, img, front, tag, title, desc }, index) => (
        <PictureCard
          key={id}
          picture={img}
          front={front}
          // Bexi is on every picture; what the game is about lies beside her.
          pictureAt="62%"
          tone={tone}
          tag={tag[lang]}
          title={title[lang]}
          text={desc[lang]}
          action={PLAY[lang]}
          isMain={withSequels && index === 0}
          onOpen={() => onStory(id)}
        />
      ))}
    </div>
  );
}
