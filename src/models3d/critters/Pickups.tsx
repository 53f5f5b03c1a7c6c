import { useMemo } from 'react';
import type { AdventureTheme } from '../adventure-theme.ts';
import { Model } from '../parts/Model.tsx';
import { cageParts } from './cage-parts.ts';
import { BATTERY, COLLECTIBLES } from './collectibles.ts';
import { CRATE, DROP_SPOTS } from './drop-spots.ts';

/** A captive's cage; nothing is left of it once the captive is free. */
export function Cage({ freed, color = '#fb7185' }: { freed: boolean; color?: string }) {
  const parts = useMemo(() => cageParts(color), [color]);
  return freed ? null : <Model parts={parts} />;
}

interface ThemeProps {
  /** Worlds without a thing of their own get the common one. */
  theme?: AdventureTheme;
}

/** Themes come from maps, which children make too. */
const ofTheme = <Thing,>(things: Readonly<Record<string, Thing>>, theme = '', common: Thing) =>
  Object.hasOwn(things, theme) ? things[theme]! : common;

/** What the robot collects in a world. */
export const ThemeCollectible = ({ theme, scale }: ThemeProps & { scale?: number }) => (
  <Model parts={ofTheme(COLLECTIBLES, theme, BATTERY)} scale={scale} />
);

/** Where it brings what it has collected. */
export const ThemeDropSpot = ({ theme, filled }: ThemeProps & { filled: boolean }) => (
  <Model parts={ofTheme(DROP_SPOTS, theme, CRATE)[filled ? 'filled' : 'empty']} />
);
