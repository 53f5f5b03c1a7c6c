import { withCode } from '../../gamekit/code-in-text.ts';
import { DirectionPad } from '../../gamekit/DirectionPad.tsx';
import { HoldButton } from '../../gamekit/HoldButton.tsx';
import type { HeldFlags } from '../../gamekit/held-flags.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { taskOf } from './goal.ts';
import { type IslandInput, linesFound } from './rules.ts';
import type { IslandWorld } from './state.ts';
import { hintText, shootText, TEXTS } from './texts.ts';

interface IslandControlsProps {
  world: IslandWorld;
  input: HeldFlags<keyof IslandInput>;
}

/** The touch buttons, and between them what there is to do. */
export function IslandControls({ world, input }: IslandControlsProps) {
  const { lang } = useI18n();
  const { tir } = world.vars;
  const canJump = world.abilities.has('jump');
  return (
    <footer className="pointer-events-none relative flex items-end gap-3 *:pointer-events-auto max-sm:flex-wrap">
      <DirectionPad flags={input} />
      <div className="pointer-events-none! flex flex-1 flex-col items-center gap-2 max-sm:order-first max-sm:w-full max-sm:flex-none">
        <p className="game-hint">{withCode(hintText(taskOf(world), linesFound(world))[lang])}</p>
        <p className="game-keys max-xl:hidden">{TEXTS.keys[lang]}</p>
      </div>
      <div className="flex gap-3 max-sm:ms-auto">
        <HoldButton
          flags={input}
          flag="shoot"
          disabled={tir <= 0}
          className="game-key size-16 [--key:var(--color-sun)]"
        >
          <span className="text-2xl leading-none">➶</span>
          <span className="text-sm whitespace-nowrap">{shootText(tir)[lang]}</span>
        </HoldButton>
        <HoldButton
          flags={input}
          flag="jump"
          className={`game-key size-16 ${canJump ? '[--key:#67e8f9]' : '[--key:#d6d1e2]'}`}
        >
          <span className="text-2xl leading-none">{canJump ? '⤒' : '🔒'}</span>
          <span className="text-sm">{TEXTS.jump[lang]}</span>
        </HoldButton>
      </div>
    </footer>
  );
}
