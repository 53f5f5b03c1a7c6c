/*
 * Shows how a run stands: hearts, coins, freed ones, weapons and, in some modes, a badge or a
 * meter. It keeps no state; `cfg` gives what is fixed for the level and `view` what changes in
 * play. Signs and labels that the level brings in `own` win over the general ones.
 */
import type { CSSProperties, ReactNode } from 'react';
import { FoeBar, GameHud, Gear, Hearts } from '../../gamekit/GameHud.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { hasKnives, type RunnerLevelConfig, runnerMode } from './level-record.ts';
import { heartsOf } from './rules.ts';
import { BADGES, TEXTS } from './texts.ts';
import { RUNNER_THEMES } from './themes.ts';
import type { RunnerView } from './view.ts';

interface RunnerHudProps {
  cfg: RunnerLevelConfig;
  view: RunnerView;
  skip?: ReactNode;
  onExit: () => void;
}

/**
 * Every use of `own` needs a fallback, since a level may have none. A gun not yet found shows a
 * lock and no count, whereas knives stay hidden until the level has them and one is held.
 */
export function RunnerHud({ cfg, view, skip, onExit }: RunnerHudProps) {
  const { lang } = useI18n();
  const { own } = cfg;
  const mode = runnerMode(cfg);
  // The mode comes before the vehicle: a level in swim mode shows the swim badge even if its
  // vehicle is `hover`. Otherwise only `hover` earns a badge, and all else has none.
  const badge =
    mode === 'autoRun' || mode === 'swim'
      ? BADGES[mode]
      : cfg.vehicle === 'hover'
        ? BADGES.hover
        : undefined;
  return (
    <GameHud
      where={cfg.chapterLabel[lang]}
      title={cfg.title[lang]}
      foe={
        view.isBossNear && (
          <FoeBar
            name={`${own?.signs.boss ?? '😈'} ${cfg.boss.name[lang]}`}
            left={view.bossHp}
            of={cfg.boss.hp}
          />
        )
      }
      skip={skip}
      onExit={onExit}
      exitLabel={TEXTS.map}
    >
      <Hearts left={view.hp} of={heartsOf('bexi')} label={TEXTS.hearts[lang]} />
      <Gear
        sign={own?.signs.coin ?? RUNNER_THEMES[cfg.theme].coinIcon}
        count={view.coins}
        label={cfg.coinLabel[lang]}
      />
      <Gear
        sign={own?.signs.freed ?? '🔓'}
        count={`${view.freed}/${cfg.rescues.length}`}
        label={(own?.freedLabel ?? TEXTS.rescued)[lang]}
      />
      <Gear
        sign={view.hasGun ? '🔸' : '🔒'}
        count={view.hasGun ? view.ammo : ''}
        label={TEXTS.bullets[lang]}
        isMissing={!view.hasGun}
      />
      {hasKnives(cfg) && view.hasKnife && (
        <Gear sign="🔪" count={view.knives} label={TEXTS.knives[lang]} />
      )}
      {badge && (
        <span title={badge.name[lang]} className="mode">
          {badge.sign} {badge.short[lang]}
          {view.hasFins && ' 🐬'}
        </span>
      )}
      {mode === 'jetpack' && (
        <Meter sign="🚀" share={view.fuel} isHot={view.thrusting} label={TEXTS.fuel} />
      )}
      {mode === 'drive' && (
        <Meter
          sign={view.turbo ? '🚀' : '🏎️'}
          share={view.speed}
          isHot={view.turbo}
          label={TEXTS.speed}
        />
      )}
    </GameHud>
  );
}

/**
 * What `Meter` needs to draw one bar, used for fuel and for speed.
 */
interface MeterProps {
  sign: string;
  /** Per cent. */
  share: number;
  /**
   * Adds the class `hot`: while thrusting for fuel, while in turbo for speed.
   */
  isHot: boolean;
  label: BilingualText;
}

/**
 * The whole meter counts as one image with a spoken label, such as the label followed by ": 40%",
 * so a screen reader gets the value instead of the emoji.
 */
function Meter({ sign, share, isHot, label }: MeterProps) {
  const { lang } = useI18n();
  // The bar's length reaches the style sheet as the custom property `--share`. The cast is there
  // because `CSSProperties` doesn't know custom properties.
  return (
    <span role="img" aria-label={`${label[lang]}: ${share}%`} title={label[lang]}>
      <span>{sign}</span>
      <span
        className={`meter ${isHot ? 'hot' : ''}`}
        style={{ '--share': `${share}%` } as CSSProperties}
      />
    </span>
  );
}
