import { Model } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { CRITTERS } from './bodies.ts';
import { type CritterKind, looksAngry } from './kinds.ts';

interface CritterProps extends PlacedProps {
  kind: CritterKind;
  /** 0 looks towards +z. */
  facing?: number;
  glow?: boolean;
  /** "angry", or anything else for a calm face. Without one, only the friendly kinds are calm. */
  mood?: string;
}

/** One of the adventure's creatures. The caller moves it. */
export function Critter({ kind, position, scale, facing = 0, glow, mood }: CritterProps) {
  // Kinds come from level records, which may name an unknown one.
  if (!Object.hasOwn(CRITTERS, kind)) return null;
  return (
    <Model
      parts={CRITTERS[kind][looksAngry(kind, mood) ? 'angry' : 'calm']}
      position={position}
      scale={scale}
      rotation-y={facing}
      glow={glow}
    />
  );
}
