import { useEffect, useState } from 'react';
import type { SkinId } from '../../content/skin-id.ts';
import './board-place.css';

/** The world shows and the lesson answers by then. */
const DRAW_DELAY_MS = 300;

/** The place around the board: sky and ground at once, its drawings once the lesson can be played. */
export function BoardPlace({ skin, isReady }: { skin: SkinId; isReady: boolean }) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => setDrawn(true), DRAW_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReady]);

  return (
    <div aria-hidden="true" className="board-place">
      {isDrawn && (
        <>
          <img key={`${skin}-far`} src={`places/${skin}-far.svg`} alt="" className="far" />
          <img key={`${skin}-near`} src={`places/${skin}-near.svg`} alt="" className="near" />
        </>
      )}
    </div>
  );
}
