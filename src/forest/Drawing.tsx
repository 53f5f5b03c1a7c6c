import { useLayoutEffect, useRef } from 'react';
import { freeCanvas } from '../kit/free-canvas.ts';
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
  useLayoutEffect(() => {
    const shown = canvas.current!;
    shown.width = width * SHARP;
    shown.height = height * SHARP;
    const c = shown.getContext('2d');
    if (c) {
      c.scale(SHARP, SHARP);
      c.translate(width / 2, height / 2);
      draw(c);
    }
    return () => freeCanvas(shown);
  }, [draw, width, height]);
  return (
    <canvas
      ref={canvas}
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
