/** The drawings that make up the greeting Bexi, so that antenna, arm and eyes can move. */
const PIECES = ['antenna', 'arm', 'body', 'blink'] as const;

/** A drawing of Bexi in front of its house. */
export const MascotPicture = ({ fa }: { fa: boolean }) => (
  <div className="relative">
    {/* Two drawings: the light stays on the same side when the house changes places. */}
    <img
      src={`illustrations/treehouse-${fa ? 'left' : 'right'}.svg`}
      alt=""
      width={720}
      height={540}
      className="h-auto w-full"
    />
    <div className="absolute start-0 bottom-[5.5%] aspect-[136/110] w-[47%]">
      {PIECES.map((piece) => (
        <img
          key={piece}
          src={`sprites/bexi-${piece}.svg`}
          alt=""
          className={`bexi-${piece} absolute inset-0 size-full`}
        />
      ))}
    </div>
  </div>
);
