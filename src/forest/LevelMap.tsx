import './map.css';
import { type CSSProperties, useMemo } from 'react';
import { directionOf, type Lang } from '../kit/text.ts';
import {
  type ForestProgress,
  forestChapterStars,
  forestLevelKey,
  isForestLevelUnlocked,
} from '../progress/forest-progress.ts';
import { BexiPicture } from './BexiPicture.tsx';
import { FOREST_CHAPTER_THEMES } from './chapters.ts';
import { Drawing } from './Drawing.tsx';
import { ForestHeader } from './ForestHeader.tsx';
import { Land } from './Land.tsx';
import { getForestLevel } from './levels/get-level.ts';
import type { ForestEnemyKind, ForestLevel } from './levels/level.ts';
import { drawBossFigure } from './scene/bosses.ts';
import type { Brush } from './scene/brush.ts';
import { drawEnemyFigure } from './scene/enemies.ts';
import { drawMushroom } from './scene/furniture.ts';
import { TEXTS } from './texts.ts';

const LEVELS = Array.from({ length: 10 }, (_, index) => index + 1);
const BOSS_LEVEL = 10;
const STARS = [1, 2, 3];

function BossHead({ chapter }: { chapter: number }) {
  const draw = useMemo(
    () => (c: Brush) => {
      c.translate(0, 64);
      drawBossFigure(c, chapter, 0.4);
    },
    [chapter],
  );
  return <Drawing draw={draw} width={170} height={160} className="boss" />;
}

/** The most common kind among a level's enemies. */
function dwellerOf({ enemies }: ForestLevel): ForestEnemyKind | undefined {
  const kinds = enemies.map(({ kind }) => kind);
  const count = (wanted: ForestEnemyKind) => kinds.filter((kind) => kind === wanted).length;
  return kinds.toSorted((one, other) => count(other) - count(one))[0];
}

/** Who or what lives in a level. */
function Dweller({ level }: { level: ForestLevel }) {
  const draw = useMemo(() => {
    // Without enemies, the forest has its mushrooms, and the city its drones.
    const kind = dwellerOf(level) ?? (level.chapter === 1 ? undefined : 'drone');
    return (c: Brush) => {
      if (kind) drawEnemyFigure(c, kind);
      else {
        c.translate(-24, -24);
        drawMushroom(c);
      }
    };
  }, [level]);
  return <Drawing draw={draw} width={60} height={56} className="dweller" />;
}

interface LevelMapProps {
  lang: Lang;
  chapter: number;
  progress: ForestProgress;
  onPlay: (index: number) => void;
  onBack: () => void;
}

/** The way through a chapter. */
export function LevelMap({ lang, chapter, progress, onPlay, onBack }: LevelMapProps) {
  const { sky, accent, name, emoji } = FOREST_CHAPTER_THEMES[chapter - 1]!;
  return (
    <main
      dir={directionOf(lang)}
      className="forest-page map"
      style={{ '--top': sky[0], '--foot': sky[1], '--accent': accent } as CSSProperties}
    >
      <Land chapter={chapter} ground={0.82} className="land" />
      <ForestHeader
        lang={lang}
        onBack={onBack}
        title={`${emoji} ${name[lang]}`}
        right={`⭐ ${forestChapterStars(progress, chapter)}/30`}
      />
      <ol>
        {LEVELS.map((index) => {
          const record = progress.levels[forestLevelKey(chapter, index)];
          const isOpen = isForestLevelUnlocked(progress, chapter, index);
          const state = record ? 'isWon' : isOpen ? 'isOpen' : 'isLocked';
          const stars = record?.stars ?? 0;
          const level = getForestLevel(chapter, index);
          return (
            <li key={index} className={index === BOSS_LEVEL ? 'last' : ''}>
              <button
                type="button"
                disabled={!isOpen}
                onClick={() => onPlay(index)}
                style={{ '--drop': index % 3 } as CSSProperties}
              >
                <span className="icon">
                  {index === BOSS_LEVEL && <BossHead chapter={chapter} />}
                  {index !== BOSS_LEVEL && state === 'isOpen' && <BexiPicture mood="run" />}
                  {index !== BOSS_LEVEL && state !== 'isOpen' && (
                    <>
                      <Dweller level={level} />
                      <span className="state">{record ? '✅' : '🔒'}</span>
                    </>
                  )}
                </span>
                <span className="sr-only">{TEXTS[state][lang]}</span>
                <b>{index}</b>
                <span className="name">{level.name[lang]}</span>
                <span role="img" aria-label={`${TEXTS.stars[lang]}: ${stars}/3`} className="stars">
                  {STARS.map((star) => (
                    <span key={star} className={star <= stars ? 'earned' : ''}>
                      ★
                    </span>
                  ))}
                </span>
              </button>
            </li>
          );
        })}
      </ol>
    </main>
  );
}
