import { useThree } from '@react-three/fiber';
import type { ComponentProps } from 'react';
import { type CameraAim, useLedCamera } from '../../gamekit/use-led-camera.ts';
import type { Lang } from '../../kit/text.ts';
import type { Triple } from '../../models3d/parts/part.ts';
import { usePictureShift, useWindowShape } from '../../models3d/picture-shift.ts';
import { SceneCamera } from '../../models3d/SceneResolution.tsx';

type Cover = 'bars' | 'card' | 'console' | 'program';

/** What covers a window, and where its picture begins and how high it is, as shares of the height. */
type Rooms = Readonly<Partial<Record<Cover, readonly [top: number, height: number]>>>;
const ROOMS: Readonly<Record<ReturnType<typeof useWindowShape>, Rooms>> = {
  upright: {
    bars: [0.2, 0.68],
    card: [0.16, 0.48],
    console: [0.43, 0.5],
    program: [0.2, 0.3],
  },
  low: { bars: [0.18, 0.8], console: [0.25, 0.72] },
  wide: {},
};

/** Higher for its width, a picture would lose whoever is at the end of a line. */
const HIGHEST = 1.17;

/** What stands at the end takes so much of a window's width. */
const TAKEN: Readonly<Partial<Record<Cover, number>>> = { program: 346, console: 180 };

interface FightCameraProps extends ComponentProps<typeof SceneCamera> {
  phase: string;
  /** What stands there while the fight runs: the arena's console, the turret's program. */
  panel?: 'console' | 'program';
  lang: Lang;
}

/** Keeps the picture's middle in the part of the window that bars and panels leave free. */
export function FightCamera({ phase, panel, lang, ...camera }: FightCameraProps) {
  const { width, height } = useThree((state) => state.size);
  const shape = useWindowShape();
  // A lost turret's program stays open.
  const isCard = ['intro', 'won', panel !== 'program' && 'lost'].includes(phase);
  const cover = isCard ? 'card' : (panel ?? 'bars');
  const [above, room] = ROOMS[shape][cover] ?? [0, 1];
  const share = shape === 'upright' ? Math.min(room, (HIGHEST * width) / height) : room;
  // Only in low windows the console reaches the boss.
  const isBeside = shape === 'low' || (shape === 'wide' && cover === 'program');
  const aside = isBeside ? (TAKEN[cover] ?? 0) : 0;
  const left = (width * (1 - share) + (lang === 'fa' ? aside : -aside)) / 2;
  usePictureShift(left, above * height, share);
  return <SceneCamera {...camera} />;
}

/**
 * Leads the camera after the robot. In an upright window it looks straight ahead: turned aside, it
 * would lose whoever is at the end of a line.
 */
export function useFightLead(lookFrom: Triple, aim: () => CameraAim): void {
  const isUpright = useWindowShape() === 'upright';
  useLedCamera(lookFrom, () => {
    const { from, at } = aim();
    return { from, at: isUpright ? [from[0], at[1], at[2]] : at };
  });
}
