import { useEffect, useEffectEvent } from 'react';
import { directionOf, type Lang } from '../kit/text.ts';
import './piece-flight.css';

const COLLECTED = { fa: '🎒 رفت تو کوله‌پشتی!', en: '🎒 Into the backpack!' };

/** The piece is in the backpack by then. */
const FLIGHT_MS = 1400;

interface Props {
  open: boolean;
  onCollect: () => void;
  lang: Lang;
}

/** A golden piece flies into the backpack, and the story goes on by itself. */
export function PieceCollectedOverlay({ open, onCollect, lang }: Props) {
  const collect = useEffectEvent(onCollect);
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => collect(), FLIGHT_MS);
    return () => clearTimeout(timer);
  }, [open]);

  if (!open) return null;
  return (
    <div className="piece-flight">
      <div aria-hidden="true" className="prize">
        <span>✨</span>
      </div>
      <p role="status" dir={directionOf(lang)}>
        {COLLECTED[lang]}
      </p>
    </div>
  );
}
