import { useMemo } from 'react';
import type { AdventureTheme } from '../adventure-theme.ts';
import { Model } from '../parts/Model.tsx';
import { cageParts } from './cage-parts.ts';
import { collectibleOf } from './collectibles.ts';
import { dropSpotOf } from './drop-spots.ts';

/** A captive's cage; nothing is left of it once the captive is free. */
export function Cage({ freed, color = '#fb7185' }: { freed: boolean; color?: string }) {
  const parts = useMemo(() => cageParts(color), [color]);
  return freed ? null : <Model parts={parts} />;
}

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
