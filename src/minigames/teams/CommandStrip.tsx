import { formatCount } from '../../kit/digits.ts';
import type { Lang } from '../../kit/text.ts';
import { TEAM_COMMAND_WORDS, type TeamCommand } from './commands.ts';

/** Drawn, since emoji arrows look different on every machine. */
const ARROWS: Readonly<Record<TeamCommand, string>> = {
  F: 'M16 27V6M7 14l9-9 9 9',
  B: 'M16 5v21M7 18l9 9 9-9',
  L: 'M25 27V17q0-7-7-7H7M13 3l-7 7 7 7',
  R: 'M7 27V17q0-7 7-7h11M19 3l7 7-7 7',
};

export const CommandSign = ({ command }: { command: TeamCommand }) => (
  <svg viewBox="0 0 32 32" aria-hidden="true" className="sign">
    <path d={ARROWS[command]} />
  </svg>
);

/** Steps and turns have colours of their own, as in the lessons' blocks. */
export const commandKind = (command: TeamCommand): string =>
  command === 'F' || command === 'B' ? 'moves' : 'turns';

interface Props {
  program: readonly TeamCommand[];
  lang: Lang;
  /** The command that is being run. */
  cursor?: number;
}

/** A program as a row of numbered blocks. */
export const CommandStrip = ({ program, lang, cursor }: Props) => (
  <ol className="commands">
    {program.map((command, index) => {
      const number = formatCount(index + 1, lang);
      const isDone = cursor !== undefined && index < cursor;
      return (
        <li
          // biome-ignore lint/suspicious/noArrayIndexKey: commands have no name but their place
          key={index}
          aria-current={index === cursor ? 'step' : undefined}
          className={`command ${commandKind(command)} ${isDone ? 'done' : ''}`}
        >
          <b>{number}</b>
          <CommandSign command={command} />
          <span className="sr-only">{TEAM_COMMAND_WORDS[command][lang]}</span>
        </li>
      );
    })}
  </ol>
);
