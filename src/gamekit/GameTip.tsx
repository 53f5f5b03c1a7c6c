import './frame.css';
import { ProgramText } from '../lesson/program/ProgramText.tsx';

/** A sentence with code in it, which stands between two blanks and two blanks. */
export const CodedText = ({ text }: { text: string }) =>
  text.split(/ {2,}/).map((piece, place) =>
    place % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no identity but their place
      <code key={place} dir="ltr">
        <ProgramText code={piece} />
      </code>
    ) : (
      ` ${piece} `
    ),
  );

/** The one hint of a game: what would help most now. */
export const GameTip = ({ text }: { text: string }) => (
  <p className="game-tip" aria-live="polite">
    💡 <CodedText text={text} />
  </p>
);
