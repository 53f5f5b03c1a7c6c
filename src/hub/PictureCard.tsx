import type { CSSProperties, ReactNode } from 'react';
import { HubIcon } from './HubIcon.tsx';

interface Props {
  picture: string;
  /** A drawing of the same size that lies over the picture. */
  front?: string;
  /** Where from the left a picture that is cut to a strip still shows; Bexi stands at 16%. */
  pictureAt?: string;
  /** Lies on the picture. */
  tag?: string;
  /** Stands over the picture, or above the text where there is no room for that. */
  badge?: ReactNode;
  /** Stands above the title, in small type. */
  kicker?: ReactNode;
  emoji?: string;
  title: string;
  text: string;
  /** What a press does, in words. */
  action?: string;
  /** The card is the page's one main action. */
  isMain?: boolean;
  /** The card's dark colour. */
  tone: string;
  onOpen: () => void;
}

/** A card that leads somewhere. All of it is the button that its title names. */
export function PictureCard(card: Props) {
  const { picture, front, badge, kicker, emoji, title, text, action, isMain, tone, onOpen } = card;
  return (
    <article
      style={{ '--tone': tone } as CSSProperties}
      className="hub-card relative overflow-hidden rounded-card bg-white shadow-card ring-(--tone) transition duration-200 hover:ring-4 motion-safe:hover:-translate-y-1"
    >
      <div className="grid size-full *:col-start-1 *:row-start-1">
        {[picture, front].map(
          (source) =>
            source && (
              <img
                key={source}
                src={source}
                alt=""
                loading="lazy"
                width={640}
                height={400}
                style={{ objectPosition: `${card.pictureAt ?? '16%'} 50%` }}
                className="size-full object-cover"
              />
            ),
        )}
        {card.tag && (
          <p className="relative m-3 place-self-start rounded-2xl bg-white/90 px-3 py-1 leading-snug font-semibold text-balance">
            {card.tag}
          </p>
        )}
      </div>
      <div className="flex flex-col items-start justify-center gap-1 p-4 sm:p-5 lg:justify-start">
        {badge}
        {kicker}
        <h3 className="text-2xl leading-snug font-extrabold">
          <button
            type="button"
            onClick={onOpen}
            className="text-start outline-none after:absolute after:inset-0 after:rounded-card focus-visible:after:outline-4 focus-visible:after:-outline-offset-4 focus-visible:after:outline-ink"
          >
            {emoji && <span aria-hidden="true">{emoji} </span>}
            {title}
          </button>
        </h3>
        <p className="mb-2 text-ink-soft">{text}</p>
        {action && (
          <span
            className={`mt-auto ${isMain ? 'btn-main px-5' : 'flex min-h-10 items-center gap-2 font-extrabold text-(--tone)'}`}
          >
            {action}
            <HubIcon name="arrow" size={20} />
          </span>
        )}
      </div>
    </article>
  );
}
