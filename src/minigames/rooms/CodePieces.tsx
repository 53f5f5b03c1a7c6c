import './room-code.css';

/** A room's code, spelled with pieces of a puzzle; dots until it is known. */
export const CodePieces = ({ code }: { code?: string }) => (
  <p className="letters" dir="ltr">
    <img src="sprites/bexi-points-right.svg" alt="" />
    <span aria-hidden="true">🔑</span>
    {code === undefined ? (
      '…'
    ) : (
      <>
        <span className="sr-only">{code}</span>
        {[...code].map((letter, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: letters go by their place
          <span key={place} aria-hidden="true" className="letter">
            <b>{letter}</b>
          </span>
        ))}
      </>
    )}
  </p>
);
