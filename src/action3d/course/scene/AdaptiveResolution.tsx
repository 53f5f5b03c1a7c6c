import { PerformanceMonitor } from '@react-three/drei';
import { useThree } from '@react-three/fiber';
import { useLayoutEffect, useState } from 'react';
import { NeutralToneMapping } from 'three';
import { type CourseQuality, pixelRatioForBudget } from '../quality.ts';

const LEAST = 0.6;

/** Keeps the picture within its budget of pixels, and below it while frames come too slowly. */
export function AdaptiveResolution({ quality }: { quality: CourseQuality }) {
  const renderer = useThree((state) => state.gl);
  const setDpr = useThree((state) => state.setDpr);
  const { width, height } = useThree((state) => state.size);
  const [share, setShare] = useState(1);
  const ratio = pixelRatioForBudget(width, height, quality.budget, quality.pixelRatio);
  useLayoutEffect(() => setDpr(Math.max(0.5, ratio * share)), [setDpr, ratio, share]);
  useLayoutEffect(() => {
    renderer.toneMapping = NeutralToneMapping;
  }, [renderer]);
  return (
    <PerformanceMonitor
      ms={400}
      iterations={6}
      threshold={0.7}
      flipflops={4}
      onDecline={() => setShare((before) => Math.max(LEAST, before - 0.15))}
      onIncline={() => setShare((before) => Math.min(1, before + 0.1))}
      onFallback={() => setShare(LEAST)}
    />
  );
}
