import type { AdventureTheme } from '../adventure-theme.ts';
import { Model } from '../parts/Model.tsx';
import { collectibleOf } from './collectibles.ts';
import { dropSpotOf } from './drop-spots.ts';

interface ThemeProps {
  theme?: AdventureTheme;
}

/** What the robot collects in a world. */
export const ThemeCollectible = ({ theme, scale }: ThemeProps & { scale?: number }) => (
  <Model parts={collectibleOf(theme)} scale={scale} />
);

/** Where it brings what it has collected. */
export const ThemeDropSpot = ({ theme, filled }: ThemeProps & { filled: boolean }) => (
  <Model parts={dropSpotOf(theme)[filled ? 'filled' : 'empty']} />
);
