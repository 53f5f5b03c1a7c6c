import { useI18n } from '../../kit/i18n.tsx';
import type { IslandWorld } from './state.ts';
import { bagText, TEXTS } from './texts.ts';
import { VarChip } from './VarChip.tsx';

interface IslandBarProps {
  world: Pick<IslandWorld, 'vars' | 'abilities' | 'program'>;
  onBag: () => void;
  onExit?: () => void;
}

/** The island's name, the variables with their values, and the buttons. */
export function IslandBar({ world: { vars, abilities, program }, onBag, onExit }: IslandBarProps) {
  const { lang } = useI18n();
  const canJump = abilities.has('jump');
  return (
    <header className="relative flex items-center gap-2 max-md:flex-wrap">
      <div className="game-plate me-auto min-w-0 max-md:px-4 max-md:low-game:sr-only">
        <h1 className="text-xl leading-snug font-extrabold max-sm:text-base">
          {TEXTS.title[lang]}
        </h1>
        <p className="font-semibold text-[#8ff0ea] max-sm:sr-only md:max-lg:sr-only low-game:sr-only">
          {TEXTS.region[lang]}
        </p>
      </div>
      <div
        dir="ltr"
        className="flex shrink-0 justify-center gap-2 max-md:gap-1.5 max-md:portrait:order-last max-md:portrait:w-full"
      >
        <VarChip name="tir" value={vars.tir} color="#f59e0b" icon="➶" />
        <VarChip name="javaher" value={vars.javaher} color="#38bdf8" icon="◆" />
        <VarChip name="sorat" value={vars.sorat} color="#a855f7" icon="»" />
        <p
          className={`flex h-12 items-center rounded-full border-2 bg-night-sheet/95 px-3 font-mono text-lg whitespace-pre max-xl:hidden ${canJump ? 'border-cyan-400 text-cyan-300' : 'border-night-line text-night-soft'}`}
        >
          jump() <span className="font-sans">{canJump ? '✓' : '🔒'}</span>
        </p>
      </div>
      <button
        type="button"
        onClick={onBag}
        className="game-pill max-md:px-3 max-md:low-game:ms-auto"
      >
        {bagText(program.length)[lang]}
      </button>
      {onExit && (
        <button type="button" onClick={onExit} className="game-pill max-md:px-3">
          {TEXTS.exit[lang]}
        </button>
      )}
    </header>
  );
}
