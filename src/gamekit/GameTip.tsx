import './panels.css';
import { ProgramText } from '../lesson/program/ProgramText.tsx';

/** A sentence with code in it; the code stands between double spaces. */
export const CodedText = ({ text }: { text: string }) =>
  text.split(/ {2,}/).map((piece, place) =>
    place % 2
      ? piece.split(/( · )/).map((code) =>
          code === ' · ' ? (
            code
          ) : (
            <code key={code} dir="ltr">
              <ProgramText code={code} />
            </code>
          ),
        )
      : ` ${piece} `,
  );

/** The one hint of a game: what would help most now. */
export const GameTip = ({ text }: { text: string }) => (
  <p className="game-tip" aria-live="polite">
    💡 <CodedText text={text} />
  </p>
);
