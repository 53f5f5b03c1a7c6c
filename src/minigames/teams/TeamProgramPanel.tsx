/*
 * Shows one player's program and lets it be built by tapping. The program belongs to the parent:
 * each key hands a whole new array to `onChange`, and the panel changes only when that array comes
 * back as `program`. Its own state is just whether the strip is hidden and whether it has
 * scrolled. Once `ready` is set the keys disappear, so the program can't be changed here any more.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { playSfx } from '../../celebration/game-sounds.ts';
import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { CommandSign, CommandStrip, commandKind } from './CommandStrip.tsx';
import { TEAM_COMMAND_WORDS, TEAM_COMMANDS, type TeamCommand } from './commands.ts';
import { playerStyle, type TeamPlayer } from './players.ts';
import { TeamRobotIcon } from './TeamRobotIcon.tsx';

const TEXTS = {
  hint: makeText('بلوک‌ها رو بزن تا برنامه‌ات ساخته بشه', 'Tap the blocks to build your program'),
  ready: makeText('✅ آماده', '✅ Ready'),
  imReady: makeText('✅ آماده‌ام', '✅ Ready'),
  undo: makeText('یکی عقب', 'Undo'),
  clear: makeText('پاک کن', 'Clear'),
  hide: makeText('پنهان / نمایش برنامه', 'Hide / show program'),
};

interface Props {
  lang: Lang;
  player: TeamPlayer;
  program: readonly TeamCommand[];
  /** The longest program. */
  max: number;
  /**
   * Gets the whole new program, not just the command that was added; the old array is left
   * untouched.
   */
  onChange: (program: readonly TeamCommand[]) => void;
  /**
   * Without it there is no button for being done, only the keys that edit.
   */
  onReady?: () => void;
  /** This player has sent the program. */
  ready: boolean;
  readyLabel?: string;
  hint?: string;
  /**
   * Stands between the strip and the keys and stays when these go, so a list of who is ready can
   * still be seen after sending.
   */
  extra?: ReactNode;
  /** Turned round for a child on the other side. */
  flipped?: boolean;
  hideable?: boolean;
  /**
   * Dims the panel and blocks the keys that edit or finish; the key that hides the program still
   * works.
   */
  disabled?: boolean;
  cursor?: number;
}

/** One player's program and the keys that write it. */
export function TeamProgramPanel(props: Props) {
  const { lang, player, program, max, onChange, onReady, ready, hint, extra, cursor } = props;
  const { flipped, hideable, disabled = false } = props;
  // Lasts as long as the mounted panel: new props don't reset it, but another `key` from the
  // parent does.
  const [isHidden, setHidden] = useState(false);
  const strip = useRef<HTMLDivElement>(null);
  // Measured after scrolling rather than worked out from the program, as it depends on how the
  // commands wrap.
  const [isScrolled, setScrolled] = useState(false);

  // The newest command stays in sight, below the others or at the end of one line.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new length scrolls
  useLayoutEffect(() => {
    const box = strip.current;
    if (!box) return;
    // In a right-to-left box the scroll position runs from 0 down to negative values, so the end
    // of the line lies at the negative side.
    const isRtl = getComputedStyle(box).direction === 'rtl';
    // Asks for more than is possible and lets the browser stop at the end: content 300 wide in a
    // box of 200 stops at 100, or at -100 from right to left.
    box.scrollTo({ top: box.scrollHeight, left: (isRtl ? -1 : 1) * box.scrollWidth });
    // Must come after the scroll. A value above 0 means that earlier lines are out of sight at the
    // top. As a layout effect, this settles before the browser paints, so no picture with the old
    // position flashes up.
    setScrolled(box.scrollTop > 0);
  }, [program.length]);

  // Picks the hint instead of the strip, and blocks undo, clear and the button for being done: an
  // empty program can't be handed in from here.
  const isEmpty = program.length === 0;
  const count = `${formatCount(program.length, lang)} / ${formatCount(max, lang)}`;
  return (
    <section
      aria-label={player.name}
      className={`panel ${flipped ? 'flipped' : ''} ${ready ? 'sent' : ''}`}
      style={{ ...playerStyle(player), opacity: disabled ? 0.55 : undefined }}
    >
      <header>
        <span className="face">
          <TeamRobotIcon player={player} size={28} />
        </span>
        <b dir="auto" className="text-match-parent">
          {player.name}
        </b>
        <span className="count">{ready ? TEXTS.ready[lang] : count}</span>
        {hideable && (
          <button
            type="button"
            title={TEXTS.hide[lang]}
            aria-label={TEXTS.hide[lang]}
            aria-pressed={isHidden}
            onClick={() => setHidden(!isHidden)}
            className="eye"
          >
            {isHidden ? '🙈' : '👁️'}
          </button>
        )}
      </header>
      <div
        ref={strip}
        inert={isHidden}
        className={`strip ${isHidden ? 'hidden-program' : ''} ${isScrolled ? 'more' : ''}`}
      >
        {isEmpty ? (
          <p>{hint ?? TEXTS.hint[lang]}</p>
        ) : (
          <CommandStrip program={program} lang={lang} cursor={cursor} />
        )}
      </div>
      {extra}
      {!ready && (
        <>
          <div className="keys">
            {TEAM_COMMANDS.map((command) => (
              <button
                key={command}
                type="button"
                disabled={disabled || program.length >= max}
                onClick={() => {
                  playSfx('click');
                  // Can't exceed `max`, because the key is disabled from that length on: with a
                  // `max` of 8, a program of 7 grows to 8 and then all command keys stop. A new
                  // array is needed, since the parent's one is read-only.
                  onChange([...program, command]);
                }}
                className={`piece ${commandKind(command)}`}
              >
                <CommandSign command={command} />
                <span className="word">{TEAM_COMMAND_WORDS[command][lang]}</span>
              </button>
            ))}
          </div>
          <div className="close">
            <button
              type="button"
              disabled={disabled || isEmpty}
              aria-label={TEXTS.undo[lang]}
              onClick={() => onChange(program.slice(0, -1))}
              className="btn-quiet"
            >
              ↶ <span>{TEXTS.undo[lang]}</span>
            </button>
            <button
              type="button"
              disabled={disabled || isEmpty}
              aria-label={TEXTS.clear[lang]}
              onClick={() => onChange([])}
              className="btn-quiet"
            >
              🗑️ <span>{TEXTS.clear[lang]}</span>
            </button>
            {onReady && (
              <button
                type="button"
                disabled={disabled || isEmpty}
                onClick={onReady}
                className="btn-main"
              >
                {props.readyLabel ?? TEXTS.imReady[lang]}
              </button>
            )}
          </div>
        </>
      )}
    </section>
  );
}
