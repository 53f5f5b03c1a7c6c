import { useThree } from '@react-three/fiber';
import type { ComponentProps } from 'react';
import type { Lang } from '../../kit/text.ts';
import { usePictureShift } from '../../models3d/picture-shift.ts';
import { SceneCamera } from '../../models3d/SceneResolution.tsx';

/** How much of an upright window bars and panels take, above and below the picture. */
const UPRIGHT = {
  bars: [0.16, 0],
  card: [0.1, 0.4],
  console: [0.41, 0],
  program: [0.2, 0.5],
} as const;

/** Other windows have them at the end; only in low ones the console reaches the boss. */
const PROGRAM_WIDTH = 346;
const CONSOLE_REACH = 80;
const LOW_WINDOW = 544;

interface FightCameraProps extends ComponentProps<typeof SceneCamera> {
  phase: string;
  /** What stands there while the fight runs: the arena's console, the turret's program. */
  panel?: 'console' | 'program';
  lang: Lang;
}

/** Keeps the picture's middle in the part of the window that bars and panels leave free. */
export function FightCamera({ phase, panel, lang, ...camera }: FightCameraProps) {
  const { width, height } = useThree((state) => state.size);
  const isUpright = height > width;
  // A lost turret's program stays open.
  const isCard = ['intro', 'won', panel !== 'program' && 'lost'].includes(phase);
  const [above, below] = isUpright ? UPRIGHT[isCard ? 'card' : (panel ?? 'bars')] : [0, 0];
  const share = 1 - above - below;
  let aside = 0;
  if (!isUpright && !isCard) {
    if (panel === 'program') aside = PROGRAM_WIDTH;
    else if (panel === 'console' && height < LOW_WINDOW) aside = CONSOLE_REACH;
  }
  const left = (width * (1 - share) + (lang === 'fa' ? aside : -aside)) / 2;
  usePictureShift(left, above * height, share);
  return <SceneCamera {...camera} />;
}
