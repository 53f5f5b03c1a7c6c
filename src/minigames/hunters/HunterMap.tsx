import '../../lesson/list/level-key.css';
import './hunters.css';
import type { Goal } from '../../engine/goal-types.ts';
import { starText } from '../../engine/stars.ts';
import type { WorldConfig } from '../../engine/world-config.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { formatCount } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { type BilingualText, directionOf } from '../../kit/text.ts';
import { Stars } from '../../lesson/list/Stars.tsx';
import { type MapLook, SmallMap } from '../../lesson/maps/SmallMap.tsx';
import { getStars } from '../../progress/star-store.ts';

export interface HunterTexts {
  /** Also shown before the title. */
  readonly icon: string;
  readonly title: BilingualText;
  readonly introIcon: string;
  readonly intro: BilingualText;
  readonly points: readonly ({ readonly icon: string } & BilingualText)[];
}

export interface HunterLevel {
  readonly id: string;
  readonly title: BilingualText;
  readonly world: WorldConfig;
  readonly goal: Goal;
}

/** The levels are set in the city; each wall is one of its houses. */
const CITY: MapLook = { ground: 'bg-[#d7e6fb]', floor: 'fill-white', wall: 'fill-[#8d9fd6]' };

export interface HunterMapProps<Level extends HunterLevel> {
  texts: HunterTexts;
  levels: readonly Level[];
  /** What a level's card tells beside its title. */
  cardOf: (level: Level, stars: number) => { icon: string; line: BilingualText };
  onPick: (level: Level) => void;
  onExit: () => void;
}

/** All levels of a series, every one of them open. The stars are read anew each time it opens. */
export function HunterMap<Level extends HunterLevel>(props: HunterMapProps<Level>) {
  const { texts, levels, cardOf, onPick, onExit } = props;
  const { lang } = useI18n();
  const stars = levels.map(({ id }) => getStars(id));
  const count = (number: number) => formatCount(number, lang);
  const total = count(stars.reduce((sum: number, own) => sum + own, 0));
  const solved = count(stars.filter((own) => own > 0).length);
  return (
    <div dir={directionOf(lang)} className="hunter-map">
      <header>
        <BackButton onClick={onExit} />
        <h1>
          {texts.icon} {texts.title[lang]}
        </h1>
        <span className="badge">
          ⭐ {total} · {solved}/{count(levels.length)}
        </span>
      </header>
      <main>
        <section className="intro">
          <img src="sprites/bexi-invents.svg" alt="" />
          <div>
            <p className="line">
              {texts.introIcon} {texts.intro[lang]}
            </p>
            <ul>
              {texts.points.map(({ icon, ...point }) => (
                <li key={icon}>
                  <span aria-hidden="true">{icon}</span> {point[lang]}
                </li>
              ))}
            </ul>
          </div>
        </section>
        <ol className="levels">
          {levels.map((level, index) => {
            const own = stars[index] ?? 0;
            const { icon, line } = cardOf(level, own);
            return (
              <li key={level.id}>
                <button
                  type="button"
                  onClick={() => onPick(level)}
                  className={`level-key ${own > 0 ? 'caught' : ''}`}
                >
                  <span className="number">{count(index + 1)}</span>
                  <SmallMap
                    config={level.world}
                    goal={level.goal}
                    look={CITY}
                    className="small-map"
                  />
                  <span className="icon" aria-hidden="true">
                    {icon}
                  </span>
                  <strong>{level.title[lang]}</strong>
                  <span>{line[lang]}</span>
                  <span role="img" aria-label={`${count(own)}/${count(3)}`} title={starText(own)}>
                    <Stars count={own} />
                  </span>
                </button>
              </li>
            );
          })}
        </ol>
      </main>
    </div>
  );
}
