import { useEffect, useState } from 'react';
import type { SkinId } from '../../content/skin-id.ts';
import './board-place.css';

/** By then the world is visible and the lesson responds. */
const DRAW_DELAY_MS = 300;

interface Props {
  skin: SkinId;
  /** The typed-code level lies in the dark. */
  isNight: boolean;
  /** The world shows. */
  isReady: boolean;
}

/** The place around the board: sky and ground at once, its drawings once the lesson can be played. */
export function BoardPlace({ skin, isNight, isReady }: Props) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => setDrawn(true), DRAW_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReady]);

  return (
    <div aria-hidden="true" className="board-place">
      {isDrawn &&
        (isNight ? ['night'] : ['far', 'near']).map((part) => (
          <img key={`${skin}-${part}`} src={`places/${skin}-${part}.svg`} alt="" className={part} />
        ))}
    </div>
  );
}
