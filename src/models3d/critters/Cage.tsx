import { useMemo } from 'react';
import { Model } from '../parts/Model.tsx';
import { cageParts } from './cage-parts.ts';

/** A captive's cage; nothing is left of it once the captive is free. */
export function Cage({ freed, color = '#fb7185' }: { freed: boolean; color?: string }) {
  const parts = useMemo(() => cageParts(color), [color]);
  return freed ? null : <Model parts={parts} />;
}
