import { useEffect, useRef } from 'react';
import type { Brush } from './scene/brush.ts';
import { drawThing, type Thing } from './scene/things.ts';

interface DrawingProps {
  /** Draws around the middle of the picture. Has to be the same function at every render. */
  draw: (c: Brush) => void;
  /** The part of the drawing that shows, in the drawing's units. */
  width: number;
  height: number;
  /** What the picture means; without a label it is only decoration. */
  label?: string;
  className?: string;
}

/** Canvas pixels per unit: sharp on the finest screens, and when the page is enlarged. */
const SHARP = 3;

/** Something from the game's world as a picture on the page. */
export function Drawing({ draw, width, height, label, className }: DrawingProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    const c = canvas.current?.getContext('2d');
    if (!c) return;
    c.setTransform(SHARP, 0, 0, SHARP, 0, 0);
    c.clearRect(0, 0, width, height);
    c.translate(width / 2, height / 2);
    draw(c);
  }, [draw, width, height]);
  return (
    <canvas
      ref={canvas}
      width={width * SHARP}
      height={height * SHARP}
      role={label && 'img'}
      aria-label={label}
      aria-hidden={label ? undefined : true}
      className={className}
    />
  );
}

const drawings = new Map<Thing, (c: Brush) => void>();

function drawingOf(thing: Thing): (c: Brush) => void {
  const known = drawings.get(thing) ?? ((c: Brush) => drawThing(c, thing));
  drawings.set(thing, known);
  return known;
}

/** A coin, a heart, a shot: as large as the text beside it. */
export const ThingIcon = ({ thing, label }: { thing: Thing; label?: string }) => (
  <Drawing draw={drawingOf(thing)} width={38} height={38} label={label} className="thing" />
);
