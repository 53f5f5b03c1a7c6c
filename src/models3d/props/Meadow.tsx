import { useMemo } from 'react';
import { Ground } from '../Ground.tsx';
import { ModelInstances } from '../parts/ModelInstances.tsx';
import { treePlaces, tuftPlaces } from './meadow.ts';
import { TUFT } from './props.ts';
import { TREES } from './trees.ts';

const GRASS = { color: '#5cb36a', patch: '#84cd74', flowers: ['#fff7d6', '#ffb3cf'] } as const;
/** It lies below the ground of what stands in its middle. */
const HEIGHT = -0.14;

interface MeadowProps {
  radius?: number;
  /** How much of its middle stays free. */
  inner?: number;
  tufts?: number;
  trees?: number;
}

/** A round meadow with grass and trees. */
export function Meadow({ radius = 24, inner = 5.5, tufts = 80, trees = 14 }: MeadowProps) {
  const grass = useMemo(() => tuftPlaces(radius, inner, tufts), [radius, inner, tufts]);
  const woods = useMemo(() => {
    const all = treePlaces(radius, inner, trees);
    return TREES.map((_, variant) => all.filter((tree) => tree.variant === variant));
  }, [radius, inner, trees]);
  return (
    <>
      <Ground height={HEIGHT} radius={radius} {...GRASS} />
      <ModelInstances parts={TUFT} places={grass} />
      {TREES.map((parts, variant) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the three kinds of trees never change
        <ModelInstances key={variant} parts={parts} places={woods[variant]!} />
      ))}
    </>
  );
}
