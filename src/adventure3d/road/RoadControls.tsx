import { DirectionPad } from '../../gamekit/DirectionPad.tsx';
import { HoldButton } from '../../gamekit/HoldButton.tsx';
import type { HeldFlags } from '../../gamekit/held-flags.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { AdventureLevel } from '../levels/level.ts';
import type { WalkFlag } from './rules.ts';
import { TEXTS } from './texts.ts';

interface RoadControlsProps {
  input: HeldFlags<WalkFlag>;
  /** The level on whose pad the robot stands. */
  near: AdventureLevel | undefined;
  isNearDone: boolean;
  /** Whether the first chapter is done and its bridge is still to be crossed. */
  isAtBridge: boolean;
  onPlay: () => void;
}

/** The touch buttons, and between them where the robot is. */
export function RoadControls({ input, near, isNearDone, isAtBridge, onPlay }: RoadControlsProps) {
  const { lang } = useI18n();
  const where = near?.title ?? (isAtBridge ? TEXTS.crossBridge : TEXTS.roam);
  const action = near?.boss ? TEXTS.fight : isNearDone ? TEXTS.replay : TEXTS.enter;
  return (
    <footer className="pointer-events-none relative grid grid-cols-[1fr_auto_1fr] items-end gap-3 max-sm:grid-cols-[1fr_auto]">
      <div className="pointer-events-auto flex w-fit items-end gap-3">
        <DirectionPad flags={input} />
        <HoldButton flags={input} flag="jump" className="game-key size-16 [--key:#67e8f9]">
          <span className="text-2xl leading-none">⤒</span>
          <span className="text-sm">{TEXTS.jump[lang]}</span>
        </HoldButton>
      </div>
      <div className="flex flex-col items-center gap-2 *:pointer-events-auto max-sm:order-first max-sm:col-span-2">
        {near && (
          <button type="button" onClick={onPlay} className="btn-main relative px-8 text-lg">
            <span
              aria-hidden="true"
              className="absolute -inset-1.5 rounded-full border-4 border-white motion-safe:animate-pulse"
            />
            {action[lang]} <span className="text-base rtl:-scale-x-100">▶</span>
          </button>
        )}
        <p className="game-hint">{where[lang]}</p>
        <p className="game-keys pointer-events-none! max-xl:hidden">{TEXTS.keys[lang]}</p>
      </div>
      <button
        type="button"
        disabled={!near}
        onClick={onPlay}
        className="game-key pointer-events-auto size-16 justify-self-end rounded-2xl [--key:var(--color-sun)]"
      >
        {TEXTS.go[lang]}
      </button>
    </footer>
  );
}
