/*
 * Draws the touch controls of a run and the line that names the keys. All buttons write into the
 * one `input` they are given: steering through a pad or side keys, the deeds through `Act`. The
 * mode decides which controls appear, and `view` only how they look and what they are called. A
 * button with a lock on it still passes on its flag, so whether the deed happens is not decided
 * here.
 */
import { useMemo } from 'react';
import { DirectionPad } from '../../gamekit/DirectionPad.tsx';
import { HoldButton } from '../../gamekit/HoldButton.tsx';
import { type HeldFlags, padFlags } from '../../gamekit/held-flags.ts';
import { SideKeys } from '../../gamekit/TouchKeys.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { hasKnives, type RunnerLevelConfig, runnerMode } from './level-record.ts';
import type { RunnerInput } from './rules.ts';
import { KEY_NAMES, keyLine } from './texts.ts';
import type { RunnerView } from './view.ts';

type Flags = HeldFlags<keyof RunnerInput>;

interface RunnerKeysProps {
  cfg: RunnerLevelConfig;
  view: RunnerView;
  /**
   * Must stay the same object from render to render, because the pad is remembered for it.
   */
  input: Flags;
}

/**
 * Swimming and driving give up and down another meaning, so they bring their own signs and names.
 * In other modes the pad gets `undefined` and keeps its own.
 */
const SWIM_PAD = {
  up: { sign: '▲', name: KEY_NAMES.swimUp },
  down: { sign: '▼', name: KEY_NAMES.swimDown },
};
const DRIVE_PAD = {
  up: { sign: '⚡', name: KEY_NAMES.burst },
  down: { sign: '🛑', name: KEY_NAMES.brake },
};

/** The buttons under both thumbs, and the keys that do the same. */
export function RunnerKeys({ cfg, view, input }: RunnerKeysProps) {
  const { lang } = useI18n();
  const mode = runnerMode(cfg);
  // A new pad with every coin would let go of what is held.
  const pad = useMemo(() => padFlags(input), [input]);
  // In these two modes the child steers with the side keys alone, and they take `input` directly
  // instead of the pad's flags.
  const isPadNeeded = mode !== 'autoRun' && mode !== 'jetpack';
  // The knife button is left out where the level has no knives. Where it has them but none is held
  // yet, the button shows a lock and is named after the command `print("knife")`; the gun does
  // likewise. The fire button looks ready only with a gun and ammunition, so an empty gun looks
  // idle but keeps its own sign.
  return (
    <>
      <p className="game-keyline">
        {keyLine(mode, hasKnives(cfg))
          .map((text) => text[lang])
          .join(' · ')}
      </p>
      {isPadNeeded ? (
        <div className="game-hands way">
          <DirectionPad
            flags={pad}
            own={mode === 'swim' ? SWIM_PAD : mode === 'drive' ? DRIVE_PAD : undefined}
          />
        </div>
      ) : (
        <SideKeys flags={input} />
      )}
      <div className="game-hands acts">
        {hasKnives(cfg) && (
          <Act
            input={input}
            flag="knife"
            sign={view.hasKnife ? '🔪' : '🔒'}
            name={view.hasKnife ? KEY_NAMES.knife : 'print("knife")'}
            look={view.hasKnife ? '' : 'idle'}
          />
        )}
        <Act
          input={input}
          flag="fire"
          sign={view.hasGun ? '✦' : '🔒'}
          name={view.hasGun ? KEY_NAMES.fire : 'print("gun")'}
          look={view.hasGun && view.ammo > 0 ? 'ready' : 'idle'}
          isLarge={mode === 'swim'}
        />
        {mode !== 'swim' && <UpKey cfg={cfg} view={view} input={input} />}
      </div>
    </>
  );
}

/** Jumps, or thrusts where there is a jetpack. */
function UpKey({ cfg, view: { canJump, thrusting }, input }: RunnerKeysProps) {
  // Both kinds of key set the same flag, `jump`; only sign, name and look differ. The jetpack key
  // looks ready while it thrusts, and shows a lock as long as `canJump` is false.
  if (cfg.mode === 'jetpack') {
    return (
      <Act
        input={input}
        flag="jump"
        sign={canJump ? '🚀' : '🔒'}
        name={canJump ? KEY_NAMES.thrust : KEY_NAMES.noThrust}
        look={canJump ? (thrusting ? 'ready' : '') : 'idle'}
        isLarge
      />
    );
  }
  // Without `canJump` this is no locked key: it is named a hop and has a smaller sign.
  return (
    <Act
      input={input}
      flag="jump"
      sign={canJump ? '⤒' : '˄'}
      name={canJump ? KEY_NAMES.jump : KEY_NAMES.hop}
      look={canJump ? '' : 'idle'}
      isLarge
    />
  );
}

interface ActProps {
  input: Flags;
  /**
   * Each must also be a key of `RunnerInput`, since it is the flag that the button holds down.
   */
  flag: 'knife' | 'fire' | 'jump';
  sign: string;
  /** A command reads the same in both languages. */
  name: BilingualText | string;
  /**
   * A class name for the button: `ready`, `idle`, or empty for the plain look.
   */
  look: string;
  isLarge?: boolean;
}

/**
 * One button for a deed. A plain string as name is used as it is, and a bilingual one is read in
 * the current language. The sign alone is seen on the key; the name goes to `HoldButton` as its
 * label.
 */
function Act({ input, flag, sign, name, look, isLarge = false }: ActProps) {
  const { lang } = useI18n();
  return (
    <HoldButton
      flags={input}
      flag={flag}
      label={typeof name === 'string' ? name : name[lang]}
      className={look}
    >
      <span className={`game-key sign ${isLarge ? 'large' : ''}`}>{sign}</span>
    </HoldButton>
  );
}
